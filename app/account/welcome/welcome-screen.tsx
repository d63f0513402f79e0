import { Download } from 'lucide-react';
import { useSyncExternalStore } from 'react';
import { courseCount, lessonCount } from '../../core/catalog/course-facts';
import { isInstalledApp } from '../../core/device/bridge';
import { apiBase, appVersion } from '../../core/device/page-config';
import { installStore } from '../../core/install-prompt';
import { useAppStore } from '../../core/store';
import { uiLocales, useI18n } from '../../core/text';
import { Mark } from '../../ui/art/mark';
import { ButtonLink } from '../../ui/button';
import { SegmentedControl } from '../../ui/form/segmented';
import { ThemeToggle } from '../../ui/theme-toggle';
import styles from './welcome-screen.module.css';
import { WelcomeStage } from './welcome-stage';

const languages = uiLocales.map(({ id, short }) => ({ value: id, label: short, lang: id }));

/** The build renders this screen too, where there is no `window`. */
const isInstalled = () =>
  installStore.getState().installed || (typeof window !== 'undefined' && isInstalledApp());

function InstallLink() {
  const { t } = useI18n();
  if (useSyncExternalStore(installStore.subscribe, isInstalled)) return null;
  return (
    <a className={styles.install} href="#/install">
      <Download size={20} aria-hidden="true" />
      {t('install.short')}
    </a>
  );
}

export default function WelcomeScreen() {
  const { t, p, locale } = useI18n();
  const setLocale = useAppStore((state) => state.setLocale);

  return (
    <div className={styles.screen}>
      <header className={styles.head}>
        <Mark size={36} />
        <b>Orvix Learning</b>
        <SegmentedControl
          label={t('settings.language')}
          value={locale}
          options={languages}
          onChange={setLocale}
        />
        <ThemeToggle />
      </header>
      <main className={styles.main}>
        <WelcomeStage />
        <div className={styles.words}>
          <h1>{t('welcome.title')}</h1>
          <p className={styles.text}>{t('welcome.text')}</p>
          <p className={styles.stats}>
            {t('welcome.stats', {
              courses: courseCount,
              cw: p('course', courseCount),
              lessons: lessonCount,
              lw: p('lesson', lessonCount),
            })}
          </p>
          <div className={styles.actions}>
            <ButtonLink href="#/try" size="lg" block>
              {t('welcome.start')}
            </ButtonLink>
            <a className={styles.account} href="#/auth/login">
              {t('welcome.haveAccount')}
            </a>
          </div>
          <footer className={styles.foot}>
            <InstallLink />
            {apiBase() === null && <p>{t('welcome.demo')}</p>}
            <p>
              {t('app.by')} · {t('app.version', { v: appVersion.replace(/-beta$/, '') })}
            </p>
          </footer>
        </div>
      </main>
    </div>
  );
}
