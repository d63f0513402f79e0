import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useI18n, xpLabel } from '../../core/text';
import { DayBars } from '../../ui/day-bars';
import styles from './xp-days.module.css';

const monthAndDay = (day: string) => day.slice(5);

export function XpDays({ days }: Pick<StudentDetail, 'days'>) {
  const { t } = useI18n<'staff'>();
  return (
    <section className={styles.card}>
      <h2>{t('teacher.last14')}</h2>
      <DayBars
        days={days.map(({ day, xp }) => ({ day, n: xp }))}
        color="turq"
        unit={xpLabel()}
        none={t('teacher.noActivity')}
        stub={4}
      />
      {days.length > 0 && (
        <p className={styles.ends}>
          <span>{monthAndDay(days[0]!.day)}</span>
          <span>{monthAndDay(days.at(-1)!.day)}</span>
        </p>
      )}
    </section>
  );
}
