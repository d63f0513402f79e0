import { courseTitleOf } from '../../core/course-title';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { formatDate } from '../../ui/format';
import page from '../../ui/page.module.css';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import styles from './student-certificates.module.css';

export function StudentCertificates({ certificates }: Pick<StudentDetail, 'certificates'>) {
  const { t, L, locale } = useI18n<'staff'>();
  return (
    <section className={page.section}>
      <h2 id="certificates">{t('profile.certificates')}</h2>
      <table className={styles.table} aria-labelledby="certificates">
        <thead>
          <tr>
            <th>{t('admin.course')}</th>
            <th data-cell="number">№</th>
            <th data-cell="score">%</th>
            <th data-cell="date">{t('admin.date')}</th>
          </tr>
        </thead>
        <tbody>
          {certificates.map(({ id, course, title, score, issuedAt }) => (
            <tr key={id}>
              <th scope="row">{withSoftHyphens(L(courseTitleOf(course, title)))}</th>
              <td data-cell="number">
                <code>{id}</code>
              </td>
              <td data-cell="score">{Math.round(score * 100)}%</td>
              <td data-cell="date">{formatDate(issuedAt, locale)}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}
