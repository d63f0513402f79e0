import { TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { SearchField } from '../../ui/form/search-field';
import { SegmentedControl } from '../../ui/form/segmented';
import page from '../../ui/page.module.css';
import { Printout } from '../../ui/printout';
import { tabId } from '../../ui/tabs';
import { ClassFigures } from './class-figure-row';
import { courseColumns, foundStudents, idleSince, isIdle } from './class-figures';
import { ClassReport } from './class-report';
import styles from './class-students.module.css';
import { ProgressTable } from './progress-table';
import { type StudentActions, StudentTable } from './student-table';

const panel = 'class-students';
const searchFrom = 9;

interface ClassStudentsProps extends StudentActions {
  detail: ClassDetail;
}

export function ClassStudents({ detail, ...actions }: ClassStudentsProps) {
  const { t } = useI18n<'staff'>();
  const { students } = detail;
  const [tab, setTab] = useState<'students' | 'progress'>('students');
  const [search, setSearch] = useState('');
  const [onlyIdle, setOnlyIdle] = useState(false);
  const idle = students.filter((student) => isIdle(idleSince(student))).length;
  const found = foundStudents(students, search, onlyIdle && idle > 0);

  const table = (pressable?: StudentActions) =>
    tab === 'students' ? (
      <StudentTable students={found} actions={pressable} />
    ) : (
      <ProgressTable students={found} columns={courseColumns(detail)} />
    );

  return (
    <>
      <div className={styles.filters}>
        <SegmentedControl
          label={t('teacher.students')}
          panel={panel}
          value={tab}
          options={[
            { value: 'students', label: t('teacher.students') },
            { value: 'progress', label: t('teacher.progress') },
          ]}
          onChange={setTab}
        />
        {idle > 0 && (
          <button
            type="button"
            className={styles.idle}
            aria-pressed={onlyIdle}
            onClick={() => setOnlyIdle(!onlyIdle)}
          >
            <TriangleAlert size={16} aria-hidden="true" />
            {t('teacher.idleChip', { n: idle })}
          </button>
        )}
        {students.length >= searchFrom && (
          <div className={styles.search}>
            <SearchField label={t('teacher.findInClass')} value={search} onChange={setSearch} />
          </div>
        )}
      </div>
      <div id={panel} role="tabpanel" aria-labelledby={tabId(panel, tab)}>
        {found.length > 0 ? (
          <div className={page.card}>{table(actions)}</div>
        ) : (
          <p role="status">{t('find.empty')}</p>
        )}
      </div>
      <Printout
        content={() => (
          <ClassReport detail={detail}>
            <ClassFigures detail={detail} />
            {table()}
          </ClassReport>
        )}
      />
    </>
  );
}
