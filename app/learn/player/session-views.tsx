import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { navigate } from '../../ui/router';
import { Spinner } from '../../ui/spinner';
import styles from './session-views.module.css';

/** While a session is being put together. */
export function SessionLoading() {
  const { t } = useI18n();
  return (
    <div className={styles.loading}>
      <Spinner size={36} />
      <p>{t('lesson.loading')}</p>
    </div>
  );
}

/** What a session needs comes over the network, unless the device has it from an earlier time. */
export function SessionLoadError() {
  const { t } = useI18n();
  const toLearn = () => navigate('/learn', { replace: true });
  return (
    <main className={styles.error}>
      <EmptyState
        mood="sad"
        title={t('errors.network')}
        action={
          <>
            <Button block onClick={() => location.reload()}>
              {t('common.retry')}
            </Button>
            {/* The installed app has no back button of its own. */}
            <Button variant="ghost" block onClick={toLearn}>
              {t('guest.back')}
            </Button>
          </>
        }
      />
    </main>
  );
}

/** Stands above what a test or an exam is about to ask. */
export function IntroHero({ id }: { id: string }) {
  return <Hero id={id} size={160} mood="think" label="" />;
}
