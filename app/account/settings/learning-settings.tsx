import { forwardReminder, remindersSupported } from '../../core/device/bridge';
import { pad2 } from '../../core/engine/days';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { Switch } from '../../ui/form/switch';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import styles from './learning-settings.module.css';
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
      {remindersSupported() && <ReminderRow />}
    </section>
  );
}

/** The window or wrapper around the page reminds, also while the page is closed. */
function applyReminder(on: boolean, h: number, m: number) {
  useAppStore.getState().setSettings({ reminder: { on, h, m } });
  forwardReminder(on, h, m);
}

function ReminderRow() {
  const { t } = useI18n();
  const { on, h, m } = useAppStore((state) => state.settings.reminder);
  return (
    <ListRow label={t('settings.reminder')} hint={t('settings.reminderHint')}>
      {on && (
        <input
          type="time"
          className={styles.time}
          aria-label={t('settings.reminder')}
          // Not `value`: a redraw would put the stored time over one that is half typed.
          defaultValue={`${pad2(h)}:${pad2(m)}`}
          onInput={(event) => {
            const [hour, minute] = event.currentTarget.value.split(':').map(Number);
            if (hour !== undefined && minute !== undefined) applyReminder(true, hour, minute);
          }}
        />
      )}
      <Switch
        label={t('settings.reminder')}
        checked={on}
        onChange={(on) => applyReminder(on, h, m)}
      />
    </ListRow>
  );
}
