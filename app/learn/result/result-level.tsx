import { gameConfig } from '../../core/engine/progress/game-config';
import { rankForLevel } from '../../core/engine/progress/levels';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Arch } from '../../ui/art/arch';
import { Hero } from '../../ui/art/hero';
import { CoinIcon } from '../../ui/art/icons';
import { starPath } from '../../ui/art/star';
import { Rays } from '../../ui/art/star-plate';
import { Chip } from '../../ui/chip';
import styles from './result-level.module.css';
import type { StageProps } from './result-stage';

export function LevelResult({ summary, headingId }: StageProps) {
  const { t, L } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const { level, levelBefore } = summary;
  const { title } = rankForLevel(level);
  return (
    <>
      <div className={styles.stage}>
        <Rays />
        <Arch height={110} color="var(--c)">
          <Hero className={styles.hero} id={hero} outfit={outfit} mood="wow" size={160} label="" />
        </Arch>
      </div>
      <h1 id={headingId}>{t('result.levelUp')}</h1>
      <div className={styles.badge}>
        <svg viewBox="0 0 94 100" aria-hidden="true">
          <path d={starPath(47, 53, 45, 0.8)} fill="var(--c-deep)" />
          <path d={starPath(47, 47, 45, 0.8)} fill="var(--c)" />
          <path className={styles.inner} d={starPath(47, 47, 37, 0.8)} />
        </svg>
        <b aria-hidden="true">{level}</b>
      </div>
      <p>{t('result.levelText', { n: level, rank: L(title) })}</p>
      <Chip tone="gold" icon={<CoinIcon size={18} />}>
        {`+${(level - levelBefore) * gameConfig.coinsPerLevel}`}
      </Chip>
    </>
  );
}
