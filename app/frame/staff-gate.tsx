import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { EmptyState } from '../ui/empty-state';
import { useRoute } from '../ui/router';

/** Shown in place of the school's and the administrators' screens to everybody who isn't let in. */
export default function StaffGate() {
  const { t } = useI18n<'staff'>();
  const { path } = useRoute();
  const onServer = useAppStore(({ session }) => session?.mode === 'server');
  if (onServer) return <EmptyState page title={t('errors.forbidden')} />;
  return (
    <EmptyState
      page
      title={t(path.startsWith('/admin') ? 'admin.title' : 'teacher.title')}
      text={t('errors.needServer')}
    />
  );
}
