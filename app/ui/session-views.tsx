import { useI18n } from '../core/text';
import { Button } from './button';
import { EmptyState } from './empty-state';
import { Hero } from './hero';
import styles from './session-views.module.css';
import { Spinner } from './spinner';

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

export function SessionLoadError() {
  const { t } = useI18n();
  return (
    <main className={styles.error}>
      <EmptyState
        mood="sad"
        title={t('errors.generic')}
        action={<Button onClick={() => location.reload()}>{t('common.retry')}</Button>}
      />
    </main>
  );
}

/** Stands above what a test or an exam is about to ask. */
export function IntroHero({ id }: { id: string }) {
  return <Hero id={id} size={160} mood="think" label="" />;
}
