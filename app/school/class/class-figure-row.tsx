import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import { averageProgress, courseColumns } from './student-rows';

export function ClassFigures({ detail }: { detail: ClassDetail }) {
  const { t } = useI18n<'staff'>();
  const { class: own, students } = detail;
  return (
    <FigureRow
      large
      figures={[
        { label: t('teacher.students'), value: students.length },
        { label: t('teacher.active7'), value: own.active7 },
        {
          label: t('teacher.avgDone'),
          value: `${averageProgress(students, courseColumns(detail))}%`,
        },
      ]}
    />
  );
}
