import { useEffect } from 'react';
import { loadJson, saveJson, userKey } from '../../core/device/storage';
import { useFetched } from '../../core/fetched';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { LoadError } from '../../ui/load-error';
import { navigate } from '../../ui/router';
import { type PracticeMode, planPractice } from '../session/practice-config';
import { SessionPlayer } from './session-player';
import { SessionLoading, SessionNotice } from './session-views';

const reviewsPerDay = 2;
const titles = {
  review: 'lesson.review',
  mix: 'lesson.practice',
  listen: 'lesson.listen',
} as const;

export default function PracticeSession({ mode }: { mode: PracticeMode }) {
  const { t } = useI18n();
  const { today, heartsFree } = useGameSummary();

  // Planned once: midnight, another language or new progress must not replace a running session.
  const {
    data: plan,
    error,
    waiting,
    retry,
  } = useFetched(mode, async (signal) => {
    // Counted for each user, because several may share the device.
    const key = userKey(useAppStore.getState().session?.userId ?? '', `reviews.${today}`);
    const isLimited = mode === 'review' && !heartsFree;
    const started = isLimited ? Number(loadJson<unknown>(key, 0)) || 0 : 0;
    if (started >= reviewsPerDay) return 'limit';
    const plan = await planPractice(mode);
    if (!plan) return 'empty';
    if (isLimited && !signal.aborted) saveJson(key, started + 1);
    return { ...plan, title: t(titles[mode]) };
  });

  // The next morning, a page that was left open must offer the new day's reviews.
  useEffect(() => {
    if (plan === 'limit') navigate('/practice', { replace: true });
  }, [today]);

  if (error) return <LoadError cause="network" busy={waiting} onRetry={retry} />;
  if (!plan) return <SessionLoading />;
  if (typeof plan === 'object') return <SessionPlayer cfg={plan} />;
  const toLearn = (
    <Button variant="secondary" block onClick={() => navigate('/learn')}>
      {t('nav.learn')}
    </Button>
  );
  return (
    <SessionNotice>
      {plan === 'limit' ? (
        <EmptyState
          page
          title={t('practice.reviewLimitTitle')}
          text={t('practice.reviewLimitText')}
          action={toLearn}
        />
      ) : (
        <EmptyState
          page
          mood="happy"
          title={t(mode === 'review' ? 'practice.reviewEmpty' : 'practice.needLessons')}
          action={toLearn}
        />
      )}
    </SessionNotice>
  );
}
