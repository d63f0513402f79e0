import { ArrowLeft, Pencil } from 'lucide-react';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { AgeGroupChip } from '../../ui/age-group-chip';
import { IconButton } from '../../ui/button';
import { navigate } from '../../ui/router';
import styles from './class-head.module.css';

interface ClassHeadProps {
  detail: ClassDetail;
  onEdit: () => void;
}

export function ClassHead({ detail: { class: own }, onEdit }: ClassHeadProps) {
  const { t } = useI18n<'staff'>();
  const isTeacher = useAppStore((state) => state.profile?.role === 'teacher');
  return (
    <header className={styles.head}>
      <IconButton label={t('common.back')} onClick={() => navigate('/teacher')}>
        <ArrowLeft size={24} aria-hidden="true" />
      </IconButton>
      <h1>{own.name}</h1>
      <IconButton label={t('teacher.edit')} onClick={onEdit}>
        <Pencil size={20} aria-hidden="true" />
      </IconButton>
      <div className={styles.facts}>
        <AgeGroupChip group={own.ageGroup} />
        {!isTeacher && own.teacher && <span>{own.teacher}</span>}
        {own.note && <span>{own.note}</span>}
      </div>
    </header>
  );
}
