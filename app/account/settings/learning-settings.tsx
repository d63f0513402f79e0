import { gameConfig } from '../../core/engine/progress/game-config';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import page from '../../ui/page.module.css';
import { ReminderRow } from './reminder-row';
import { SettingsChoice } from './settings-choice';

export function LearningSettings() {
  const { t } = useI18n();
  const { goal } = useGameSummary();
  return (
    <section className={page.card}>
      <SettingsChoice
        label={t('settings.goal')}
        value={goal}
        options={gameConfig.dailyGoals.map((xp) => ({ value: xp, label: `${xp} ${xpLabel()}` }))}
        onChange={(goal) => void useAppStore.getState().updateProfile({ goal })}
      />
      <ReminderRow />
    </section>
  );
}
