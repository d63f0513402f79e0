import { appVersion } from '../../core/device/page-config';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { FoldOut } from '../../ui/fold-out';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { AboutSettings } from './about-settings';
import { AccountSettings } from './account-settings';
import { InstallSettings } from './install-settings';
import { LearningSettings } from './learning-settings';
import { LookSettings } from './look-settings';
import { ParentLinkCard } from './parent-link-card';
import styles from './settings-screen.module.css';
import { SignOutButton, sharesDevice } from './sign-out-button';

export default function SettingsScreen() {
  const { t } = useI18n();
  const profile = useAppStore((state) => state.profile);
  if (!profile) return null;
  const rest = (
    <>
      <LearningSettings />
      <AccountSettings profile={profile} />
      <InstallSettings />
      <AboutSettings />
    </>
  );
  return (
    // The key clears what was typed or fetched here if another window signs somebody else in.
    <div className={page.page} key={profile.id}>
      <ScreenHead title={t('settings.title')} back="/profile" />
      {sharesDevice(profile) && (
        <div className={page.card}>
          <div className={styles.pupil}>
            <p>
              <b>{profile.name}</b>
              <small>{profile.login}</small>
            </p>
            <SignOutButton />
          </div>
        </div>
      )}
      <LookSettings isChild={profile.ageGroup === 'kids'} />
      {profile.role === 'student' && <ParentLinkCard />}
      {profile.ageGroup === 'kids' ? (
        // Settings for parents, folded away so that children don't change them by accident.
        <FoldOut title={t('settings.parents')} hint={t('settings.parentsHint')}>
          {rest}
        </FoldOut>
      ) : (
        rest
      )}
      <footer className={styles.foot}>
        Orvix Learning · {t('app.version', { v: appVersion })}
        <br />
        {t('app.by')}
      </footer>
    </div>
  );
}
