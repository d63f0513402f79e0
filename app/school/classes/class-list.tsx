import { Plus } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import page from '../../ui/page.module.css';
import { usePageData } from '../../ui/page-data';
import { PageHead } from '../../ui/page-head';
import { useQueryAction } from '../../ui/use-query-action';
import { NotYet } from '../not-yet';
import { SchoolTabs } from '../school-tabs';
import { ClassCard } from './class-card';
import styles from './class-list.module.css';
import { NewClassSheet } from './new-class-sheet';
import { TeacherLearning } from './teacher-learning';

/** The first screen of teachers; owners see every class of the school here. */
export default function ClassList() {
  const { t } = useI18n<'staff'>();
  const isOwner = useAppStore((state) => state.profile?.role === 'owner');
  const [isCreating, setCreating] = useState(false);
  const { data, ...fetching } = usePageData('classes', () => call('GET /api/teacher/classes'));
  useQueryAction('new', () => setCreating(true));
  if (!data && fetching.error) return <NotYet {...fetching} />;

  const newClass = (
    <Button icon={<Plus size={20} aria-hidden="true" />} onClick={() => setCreating(true)}>
      {t('teacher.newClass')}
    </Button>
  );
  const isEmpty = data?.classes.length === 0;
  return (
    <div className={page.page}>
      <PageHead
        title={t(isOwner ? 'teacher.titleOwner' : 'teacher.title')}
        note={data?.school && `${t('teacher.school')}: ${data.school.name}`}
      >
        {!isEmpty && newClass}
      </PageHead>
      {isOwner && <SchoolTabs active="classes" />}
      {!data && <NotYet {...fetching} />}
      {isEmpty && (
        <EmptyState
          hero="bitbek"
          title={t('teacher.classes')}
          text={t('teacher.noClasses')}
          action={newClass}
        />
      )}
      {data && !isEmpty && (
        <ul className={styles.classes}>
          {data.classes.map((summary) => (
            <ClassCard key={summary.id} summary={summary} showsTeacher={isOwner} />
          ))}
        </ul>
      )}
      <TeacherLearning />
      <NewClassSheet open={isCreating} isOwner={isOwner} onClose={() => setCreating(false)} />
    </div>
  );
}
