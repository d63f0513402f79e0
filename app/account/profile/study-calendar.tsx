import { monthOf } from '../../core/engine/progress/figures';
import { useGameSummary } from '../../core/selectors';
import { useI18n } from '../../core/text';
import { StudyDay } from '../../ui/study-day';
import styles from './study-calendar.module.css';

export function StudyCalendar() {
  const { t } = useI18n();
  const { today } = useGameSummary();
  const { empty, days } = monthOf(today);
  return (
    <section className={styles.card}>
      <h3>{t('profile.calendar')}</h3>
      <ol className={styles.month}>
        {days.map((day, i) => (
          <StudyDay
            key={day}
            day={day}
            today={today}
            style={i === 0 ? { gridColumnStart: empty + 1 } : undefined}
          />
        ))}
      </ol>
    </section>
  );
}
