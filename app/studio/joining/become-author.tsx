import { useEffect } from 'react';
import { call } from '../../core/api/call';
import { isGuest, type Profile } from '../../core/engine/account/profile';
import type { AuthorStatus } from '../../core/engine/studio/author';
import { useFetched } from '../../core/fetched';
import { onReturn } from '../../core/on-return';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { Spinner } from '../../ui/spinner';
import { EarnRules } from '../income/earn-rules';
import panel from '../panel.module.css';
import { ApplicationForm } from './application-form';
import { ApplicationNews } from './application-news';
import { AuthorLanding, leaveForAccount } from './author-landing';
import { AuthorSteps } from './author-steps';
import styles from './become-author.module.css';

/** Says what authors get, takes the application, and shows its status. */
export default function BecomeAuthor() {
  const { t } = useI18n<'studio'>();
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  if (!session || !profile) return <AuthorLanding />;
  return (
    <div className={`${page.page} ${styles.page}`}>
      <ScreenHead title={t('author.title')} back="/profile" />
      <p className={styles.note}>{t('author.subtitle')}</p>
      {session.mode === 'server' && <Application profile={profile} />}
      {session.mode === 'local' &&
        (isGuest(profile) ? (
          <GuestOffer />
        ) : (
          <p className={styles.note}>{t('errors.needServer')}</p>
        ))}
    </div>
  );
}

/** A guest has no account yet, and comes back here with one. */
function GuestOffer() {
  const { t } = useI18n<'studio'>();
  return (
    <>
      <div className={panel.panel}>
        <EarnRules />
      </div>
      <Button size="lg" block onClick={() => leaveForAccount('/auth/register')}>
        {t('author.register')}
      </Button>
    </>
  );
}

function Application({ profile }: { profile: Profile }) {
  const { status, note } = useAuthorStatus(profile);
  if (status === undefined) {
    return (
      <div className={styles.waiting}>
        <Spinner />
      </div>
    );
  }
  const mayApply = status !== 'approved' && status !== 'pending';
  return (
    <>
      {status && <ApplicationNews status={status} note={note} role={profile.role} />}
      {status !== 'approved' && <AuthorSteps current={status === 'pending' ? 2 : 1} />}
      <div className={panel.panel}>
        <EarnRules />
      </div>
      {mayApply && <ApplicationForm profile={profile} />}
    </>
  );
}

/** The application's status from the server, or from the profile while there is no answer. */
function useAuthorStatus(profile: Profile) {
  const setProfile = useAppStore((state) => state.setProfile);
  const { author } = profile;
  const { data, error, retry } = useFetched<AuthorStatus>(`author ${author}`, () =>
    call('GET /api/author/me'),
  );

  // Asks again when the applicant comes back to this window: there may be a decision.
  useEffect(() => onReturn(retry), []);

  // The studio opens by the stored profile, which may not know of the decision yet.
  useEffect(() => {
    const known = data?.status ?? undefined;
    if (data && known !== author) setProfile({ ...profile, author: known });
  }, [data]);

  const status = data?.staff ? 'approved' : data ? data.status : author;
  return { status: status ?? (data || error ? null : undefined), note: data?.note ?? null };
}
