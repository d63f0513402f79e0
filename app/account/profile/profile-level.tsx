import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { accentColorVars } from '../../ui/art/icons';
import { formatNumber } from '../../ui/format';
import { ProgressBar } from '../../ui/progress-bar';
import styles from './profile-level.module.css';

export function ProfileLevel() {
  const { t, L } = useI18n();
  const xp = useAppStore((state) => state.game.xp);
  const { level, rank } = useGameSummary();
  const missing = Math.max(0, level.to - xp);
  return (
    <section className={styles.level}>
      <p>
        {t('profile.level')} {level.level} ·{' '}
        <span className={styles.rank} style={accentColorVars(rank.color)}>
          {L(rank.title)}
        </span>
      </p>
      <p>
        {formatNumber(xp)} {xpLabel()}
      </p>
      <ProgressBar value={level.progress} color="gold" label={t('profile.level')} />
      {level.to > level.from && (
        <small>{t('profile.toNext', { n: level.level + 1, xp: formatNumber(missing) })}</small>
      )}
    </section>
  );
}
