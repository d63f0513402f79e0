import type { ReactNode } from 'react';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Spinner } from '../../ui/spinner';
import styles from './session-views.module.css';

export function SessionLoading() {
  const { t } = useI18n();
  return (
    <div className={styles.loading}>
      <Spinner size={36} />
      <p>{t('lesson.loading')}</p>
    </div>
  );
}

/** Shown instead of a session that can't start. Holds an `EmptyState` that says why. */
export function SessionNotice({ children }: { children: ReactNode }) {
  return <main className={styles.notice}>{children}</main>;
}

/** The mascot above the intro of a test or an exam. */
export function IntroHero({ id }: { id: string }) {
  return <Hero id={id} size={160} mood="think" label="" />;
}
