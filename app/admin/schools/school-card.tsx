import { GraduationCap, KeyRound, Pencil, Plus } from 'lucide-react';
import type { AdminSchool } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { formatNumber } from '../../ui/format';
import { LoginText } from '../../ui/login-text';
import page from '../../ui/page.module.css';
import styles from './school-card.module.css';

interface SchoolCardProps {
  school: AdminSchool;
  onEdit: () => void;
  onHire: () => void;
  onPassword: (teacher: AdminSchool['teachers'][number]) => void;
}

export function SchoolCard({ school, onEdit, onHire, onPassword }: SchoolCardProps) {
  const { t, locale } = useI18n<'staff'>();
  const { name, kind, listed, classes, students, teachers } = school;
  return (
    <li className={page.card}>
      <div className={styles.head}>
        <div>
          <h2>{name}</h2>
          <Chip>{t(`admin.org_${kind}`)}</Chip>
          {listed && <Chip tone="ok">{t('admin.onSite')}</Chip>}
          <p>
            {t('admin.classes')}: {formatNumber(classes, locale)}
            {` · ${t('teacher.students')}: ${formatNumber(students, locale)}`}
          </p>
        </div>
        <Button
          size="sm"
          variant="secondary"
          icon={<Pencil size={18} aria-hidden="true" />}
          aria-label={`${t('common.edit')}: ${name}`}
          onClick={onEdit}
        >
          {t('common.edit')}
        </Button>
        <Button
          size="sm"
          variant="secondary"
          icon={<Plus size={18} aria-hidden="true" />}
          aria-label={`${t('admin.newTeacher')}: ${name}`}
          onClick={onHire}
        >
          {t('admin.newTeacher')}
        </Button>
      </div>
      {teachers.length > 0 && (
        <ul className={styles.staff}>
          {teachers.map((teacher) => (
            <li key={teacher.id}>
              <GraduationCap size={20} data-role={teacher.role} aria-hidden="true" />
              <div>
                <span>
                  {teacher.name}
                  <small>
                    {'\u00a0· '}
                    <LoginText login={teacher.login} />
                  </small>
                </span>
                {teacher.role === 'owner' && <Chip>{t('teacher.ownerRole')}</Chip>}
                {teacher.blocked && <Chip tone="bad">{t('admin.blocked')}</Chip>}
              </div>
              <IconButton
                label={`${t('admin.resetPassword')}: ${teacher.name}`}
                onClick={() => onPassword(teacher)}
              >
                <KeyRound size={20} aria-hidden="true" />
              </IconButton>
            </li>
          ))}
        </ul>
      )}
    </li>
  );
}
