import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { StarPlate } from '../../ui/art/star-plate';
import { Chip } from '../../ui/chip';
import { CountUp } from '../../ui/count-up';
import type { SessionSummary } from '../session/finish-session';
import type { StageProps } from './result-stage';
import styles from './result-streak.module.css';

export function StreakResult({ summary, headingId }: StageProps) {
  const { t, p } = useI18n();
  const { streak, streakReward } = summary;
  return (
    <>
      <StarPlate tone="gold" rays>
        <div className={styles.flame} data-digits={String(streak).length}>
          <svg viewBox="-1.5 -1.5 83 110.5" aria-hidden="true">
            <path
              d="M43.5 0C46 14 58 24 66 35c9 11 14 20 14 32.5a40 40 0 0 1-80 0C0 54 6 43 14.75 35 17 43 21 47 26 50 23 27 29 10 43.5 0Z"
              fill="var(--flame)"
              stroke="#d9601c"
              strokeWidth="2.6"
              strokeLinejoin="round"
            />
            <path
              d="M41.5 41.75C44 50 51 56 57 61c5 4 8 8 8 13.5 0 13.5-10 24-25 24s-25.25-10.5-25.25-24.5C14.75 68 18 64 24 60c7-4 15-10 17.5-18.25Z"
              fill="#ffd27a"
            />
          </svg>
          <CountUp to={streak} duration={700} />
        </div>
      </StarPlate>
      <h1 id={headingId}>{t('result.streakTitle', { n: streak, w: p('day', streak) })}</h1>
      <p>{t('result.streakText')}</p>
      {streakReward && <StreakReward reward={streakReward} />}
    </>
  );
}

export function StreakReward({ reward }: { reward: NonNullable<SessionSummary['streakReward']> }) {
  const { t } = useI18n();
  return (
    <Chip tone="gold" icon={<CoinIcon size={18} />}>
      {t('result.streakReward', { n: reward.n, c: reward.coins })}
    </Chip>
  );
}
