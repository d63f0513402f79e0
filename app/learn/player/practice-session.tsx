import { useEffect, useState } from 'react';
import { loadJson, saveJson, userKey } from '../../core/device/storage';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { navigate } from '../../ui/router';
import { type PracticeMode, planPractice } from '../session/practice-config';
import type { SessionConfig } from '../session/session-config';
import styles from './practice-session.module.css';
import { SessionPlayer } from './session-player';
import { SessionLoadError, SessionLoading } from './session-views';

const reviewsPerDay = 2;
const titles = {
  review: 'lesson.review',
  mix: 'lesson.practice',
  listen: 'lesson.listen',
} as const;

type Outcome = SessionConfig | 'loading' | 'failed' | 'empty' | 'limit';

export default function PracticeSession({ mode }: { mode: PracticeMode }) {
  const { t } = useI18n();
  const { today, heartsFree } = useGameSummary();
  const [outcome, setOutcome] = useState<Outcome>('loading');

  // Once only: a running session outlasts midnight, another language and all that happens in it.
  useEffect(() => {
    // Everybody who shares the device has reviews of their own.
    const key = userKey(useAppStore.getState().session?.userId ?? '', `reviews.${today}`);
    const isLimited = mode === 'review' && !heartsFree;
    const started = isLimited ? Number(loadJson<unknown>(key, 0)) || 0 : 0;
    if (started >= reviewsPerDay) {
      setOutcome('limit');
      return undefined;
    }
    let isShown = true;
    planPractice(mode).then(
      (plan) => {
        if (!isShown) return;
        if (plan && isLimited) saveJson(key, started + 1);
        setOutcome(plan ? { ...plan, title: t(titles[mode]) } : 'empty');
      },
      () => isShown && setOutcome('failed'),
    );
    return () => {
      isShown = false;
    };
  }, []);

  if (outcome === 'loading') return <SessionLoading />;
  if (outcome === 'failed') return <SessionLoadError />;
  if (typeof outcome === 'object') return <SessionPlayer cfg={outcome} />;
  const toLearn = (
    <Button variant="secondary" block onClick={() => navigate('/learn')}>
      {t('nav.learn')}
    </Button>
  );
  return (
    <main className={styles.notice}>
      {outcome === 'limit' ? (
        <EmptyState
          title={t('practice.reviewLimitTitle')}
          text={t('practice.reviewLimitText')}
          action={toLearn}
        />
      ) : (
        <EmptyState
          mood="happy"
          title={t(mode === 'review' ? 'practice.reviewEmpty' : 'practice.needLessons')}
          action={toLearn}
        />
      )}
    </main>
  );
}
