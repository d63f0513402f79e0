import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useI18n, xpLabel } from '../../core/text';
import styles from './xp-days.module.css';

/** Days without XP keep a stub, so that the gap shows. */
const smallestBar = 4;

const monthAndDay = (day: string) => day.slice(5);

export function XpDays({ days }: Pick<StudentDetail, 'days'>) {
  const { t } = useI18n<'staff'>();
  const top = Math.max(1, ...days.map(({ xp }) => xp));
  const active = days.filter(({ xp }) => xp > 0);
  const spoken = active.map(({ day, xp }) => `${monthAndDay(day)}: ${xp}`).join(', ');
  return (
    <section className={styles.card}>
      <h2>{t('teacher.last14')}</h2>
      <div className={styles.chart} role="img" aria-label={spoken || t('teacher.noActivity')}>
        {days.map(({ day, xp }, i) => (
          // By place: stepping to the next pupil lets the bars grow from where they are.
          <span key={i} title={`${day}: ${xp} ${xpLabel()}`}>
            <i
              data-empty={xp === 0}
              style={{
                transform: `translateY(${100 - Math.max(smallestBar, (xp / top) * 100)}%)`,
              }}
            />
          </span>
        ))}
      </div>
      {days.length > 0 && (
        <p className={styles.ends}>
          <span>{monthAndDay(days[0]!.day)}</span>
          <span>{monthAndDay(days.at(-1)!.day)}</span>
        </p>
      )}
    </section>
  );
}
