import type { StudioEarningsReport } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import { formatMoney, formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import styles from './money-table.module.css';

export function CourseIncome({ courses }: { courses: StudioEarningsReport['byCourse'] }) {
  const { t, locale } = useI18n<'studio'>();
  return (
    <section className={page.section}>
      <h2 id="by-course">{t('studio.byCourse')}</h2>
      {courses.length === 0 ? (
        <p className={styles.none}>{t('studio.noEarnings')}</p>
      ) : (
        <table className={styles.table} aria-labelledby="by-course">
          <thead>
            <tr>
              <th>{t('studio.course')}</th>
              <th data-number>{t('studio.salesN')}</th>
              <th data-number>{t('studio.earn.rSales')}</th>
              <th data-number>{t('studio.src.pool')}</th>
              <th data-number>{t('studio.lessonsDone')}</th>
            </tr>
          </thead>
          <tbody>
            {courses.map(({ id, title, sales, saleSum, poolSum, lessons }) => (
              <tr key={id}>
                <th scope="row">{title}</th>
                <td data-number data-label={t('studio.salesN')}>
                  {formatNumber(sales, locale)}
                </td>
                <td data-number data-label={t('studio.earn.rSales')}>
                  {formatMoney(saleSum, locale)}
                </td>
                <td data-number data-label={t('studio.src.pool')}>
                  {formatMoney(poolSum, locale)}
                </td>
                <td data-number data-label={t('studio.lessonsDone')}>
                  {formatNumber(lessons, locale)}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
    </section>
  );
}
