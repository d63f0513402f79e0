import { call } from '../../core/api/call';
import type { IssuedCredentials } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { NewAccountSheet } from '../../ui/new-account-sheet';

interface NewTeacherSheetProps {
  open: boolean;
  onCreated: (credentials: IssuedCredentials) => void;
  onClose: () => void;
}

export function NewTeacherSheet(props: NewTeacherSheetProps) {
  const { t } = useI18n<'staff'>();
  return (
    <NewAccountSheet
      {...props}
      title={t('teacher.newTeacher')}
      nameLabel={t('teacher.teacherName')}
      loginHint={t('teacher.teacherLoginHint')}
      create={async (body) => {
        const { teacher, password } = await call('POST /api/teacher/teachers', { body });
        return { ...teacher, password };
      }}
    />
  );
}
