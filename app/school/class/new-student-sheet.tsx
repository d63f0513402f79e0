import { call } from '../../core/api/call';
import { cleanLoginPrefix } from '../../core/engine/account/login-prefix';
import type { ClassDetail, IssuedCredentials } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { ageGroupLabel } from '../../ui/age-group';
import { NewAccountSheet } from '../../ui/new-account-sheet';

interface NewStudentSheetProps {
  open: boolean;
  detail: ClassDetail;
  prefix: string;
  onCreated: (credentials: IssuedCredentials) => void;
  onClose: () => void;
}

export function NewStudentSheet({ detail: { class: own }, prefix, ...rest }: NewStudentSheetProps) {
  const { t, locale } = useI18n<'staff'>();
  const login = `${cleanLoginPrefix(prefix)}.01`;
  return (
    <NewAccountSheet
      {...rest}
      title={t('teacher.addStudent')}
      nameLabel={t('auth.name')}
      loginHint={`${login} · ${t('errors.badLogin')}`}
      loginPlaceholder={login}
      birthHint={t('teacher.birthHint', { group: ageGroupLabel(own.ageGroup, locale) })}
      create={async ({ request, ...student }) => {
        const { created } = await call('POST /api/teacher/classes/:id/students', {
          params: { id: own.id },
          body: { request, students: [student], prefix },
        });
        return created[0]!;
      }}
    />
  );
}
