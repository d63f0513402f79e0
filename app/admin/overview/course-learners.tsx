import { catalogEntry } from '../../core/catalog/catalog';
import { courseTitleOf } from '../../core/course-title';
import type { AdminStats } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { formatNumber } from '../../ui/format';
import { Panel } from '../panel';
import styles from './course-learners.module.css';

export function CourseLearners({ courses }: Pick<AdminStats, 'courses'>) {
  const { t, L, locale } = useI18n<'staff'>();
  return (
    <Panel title={t('catalog.title')} wide>
      <ul className={styles.courses}>
        {courses.map(({ id, title, learners }) => {
          const { icon = 'book-open', color = '#888888' } = catalogEntry(id) ?? {};
          return (
            <li key={id}>
              <IconTile icon={icon} color={color} size="sm" />
              <span>
                {L(courseTitleOf(id, title))}
                {title && <small>{`\u00a0· ${t('admin.studio')}`}</small>}
              </span>
              <b>{formatNumber(learners, locale)}</b>
            </li>
          );
        })}
      </ul>
    </Panel>
  );
}
