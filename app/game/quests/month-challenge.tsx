import { Trophy } from 'lucide-react';
import { monthXp, monthXpGoal } from '../../core/engine/progress/figures';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { ProgressBar } from '../../ui/progress-bar';
import styles from './month-challenge.module.css';

export function MonthChallenge() {
  const { t } = useI18n<'game'>();
  const game = useAppStore((state) => state.game);
  const { today } = useGameSummary();
  const xp = Math.min(monthXp(game, today), monthXpGoal);
  const goal = formatNumber(monthXpGoal);
  return (
    <section className={`${page.card} ${styles.card}`}>
      <h2>
        <Trophy size={22} aria-hidden="true" />
        {t('quests.month')}
      </h2>
      <p>{t('quests.monthText', { n: goal })}</p>
      <ProgressBar value={xp} max={monthXpGoal} color="gold" label={t('quests.month')} />
      <small>
        {formatNumber(xp)} / {goal} {xpLabel()}
      </small>
    </section>
  );
}
