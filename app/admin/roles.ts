import type { Role } from '../core/engine/account/profile';
import type { I18n, TextKey } from '../core/text';

/** In the order of the filter and of the buttons that set a role. */
export const staffRoles: readonly Role[] = ['student', 'teacher', 'owner', 'admin'];

export function roleLabel(t: I18n<TextKey<'staff'>>['t'], role: Role): string {
  switch (role) {
    case 'student':
      return t('admin.student');
    case 'teacher':
      return t('admin.teacherRole');
    case 'owner':
      return t('admin.ownerRole');
    default:
      return t('admin.adminRole');
  }
}
