import { Gift, Star, Target, Timer, Zap } from 'lucide-react';
import type { ReactNode } from 'react';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useAppStore } from '../../core/store';
import { type TextKey, useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { CoinIcon, HeartIcon } from '../../ui/art/icons';
import { StarPlate } from '../../ui/art/star-plate';
import { Chip } from '../../ui/chip';
import { CountUp } from '../../ui/count-up';
import { clockText } from '../../ui/format';
import type { SessionSummary } from '../session/finish-session';
import type { StageProps } from './result-stage';
import { StreakReward } from './result-streak';
import styles from './result-summary.module.css';

function titleKey({ kind, summary }: StageProps, isKid: boolean): TextKey {
  const { passed, mistakes, total } = summary;
  if (kind === 'test') return passed ? 'result.passedTest' : 'result.failedTest';
  if (kind !== 'lesson') return 'result.practiceDone';
  if (mistakes === 0 && total >= 4) return 'result.perfect';
  return isKid ? 'result.kidsTitle' : 'result.title';
}

export function SummaryResult(props: StageProps) {
  const { kind, summary, headingId } = props;
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const isKid = useAppStore((state) => state.profile?.ageGroup === 'kids');
  const XpIcon = isKid ? Star : Zap;
  const failed = summary.passed === false;
  const percent = Math.round((summary.correct / summary.total) * 100);

  return (
    <>
      <StarPlate rays={!failed} small={summary.weekChest}>
        <Hero
          className={styles.hero}
          id={hero}
          outfit={outfit}
          mood={failed ? 'sad' : 'happy'}
          size={170}
          label=""
        />
      </StarPlate>
      <h1 id={headingId}>{t(titleKey(props, isKid))}</h1>
      {kind === 'test' && (
        <p>{t('result.score', { p: percent, need: gameConfig.passScore * 100 })}</p>
      )}
      <dl className={styles.figures}>
        <Figure icon={<XpIcon fill="currentColor" />} tone="gold" label={t('result.xp')}>
          +<CountUp to={summary.xp} />
        </Figure>
        <Figure icon={<Target />} tone="turq" label={t('result.accuracy')}>
          <CountUp to={percent} />%
        </Figure>
        <Figure icon={<Timer />} tone="lapis" label={t('result.time')}>
          {clockText(summary.sec)}
        </Figure>
      </dl>
      <Chips summary={summary} />
    </>
  );
}

interface FigureProps {
  icon: ReactNode;
  tone: 'gold' | 'turq' | 'lapis';
  label: string;
  children: ReactNode;
}

function Figure({ icon, tone, label, children }: FigureProps) {
  return (
    <div className={styles.figure}>
      <dt>{label}</dt>
      <dd>
        <span className={styles.icon} data-tone={tone} aria-hidden="true">
          {icon}
        </span>
        <span>{children}</span>
      </dd>
    </div>
  );
}

function Chips({ summary }: { summary: SessionSummary }) {
  const { t } = useI18n();
  const { coins, boosted, heartBonus, goalReached, streakReward, weekChest, combo } = summary;
  return (
    <div className={styles.chips}>
      {coins > 0 && <Chip icon={<CoinIcon size={18} />}>{t('result.coins', { n: coins })}</Chip>}
      {boosted && <Chip icon={<Zap className={styles.boost} />}>{t('result.boosted')}</Chip>}
      {heartBonus && <Chip icon={<HeartIcon size={18} />}>{t('result.heartBonus')}</Chip>}
      {goalReached && <Chip>🎯 {t('result.goalReached')}</Chip>}
      {/* With the first XP of the day there is a stage for the streak, which shows this reward. */}
      {streakReward && !summary.firstToday && <StreakReward reward={streakReward} />}
      {weekChest && (
        <Chip icon={<Gift className={styles.chest} />}>{t('result.weekChestReady')}</Chip>
      )}
      {combo >= 5 && (
        <Chip icon={<Zap className={styles.combo} />}>{t('result.comboBest', { n: combo })}</Chip>
      )}
    </div>
  );
}
