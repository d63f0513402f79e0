import { call } from '../../core/api/call';
import { cleanLoginPrefix, transliterateLogin } from '../../core/engine/account/login-prefix';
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
  const start = cleanLoginPrefix(prefix);
  return (
    <NewAccountSheet
      {...rest}
      title={t('teacher.addStudent')}
      nameLabel={t('auth.name')}
      loginHint={`${start}.01 · ${t('errors.badLogin')}`}
      loginPlaceholder={(name) => `${start}.${transliterateLogin(name).split('.')[0] || '01'}`}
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
