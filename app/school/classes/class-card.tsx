import { TriangleAlert, Users } from 'lucide-react';
import type { ClassSummary } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { countText } from '../../ui/format';
import styles from './class-card.module.css';

interface ClassCardProps {
  summary: ClassSummary;
  showsTeacher: boolean;
}

export function ClassCard({ summary, showsTeacher }: ClassCardProps) {
  const { t, locale } = useI18n<'staff'>();
  const { id, name, students, active7, idle7, teacher } = summary;
  const size = countText(locale, students, 'student');
  const isIdle = idle7 > 0 && active7 === 0;
  return (
    <li className={styles.card} data-idle={isIdle}>
      <span className={styles.tile}>
        <Users size={24} aria-hidden="true" />
      </span>
      <h2>
        <a href={`#/teacher/class/${encodeURIComponent(id)}`}>{name}</a>
      </h2>
      <p>{showsTeacher && teacher ? `${size} · ${teacher}` : size}</p>
      {isIdle && (
        <Chip tone="bad" icon={<TriangleAlert size={16} aria-hidden="true" />}>
          {t('teacher.inactive')}
        </Chip>
      )}
      {active7 > 0 && (
        <p className={styles.active}>{t('teacher.activeOf', { a: active7, n: students })}</p>
      )}
    </li>
  );
}
