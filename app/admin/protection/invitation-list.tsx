import type { ReferralCaseList } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { PageWait, type usePageData } from '../../ui/page-data';
import { InvitationCard } from './invitation-card';

export function InvitationList({
  data,
  ...fetching
}: ReturnType<typeof usePageData<ReferralCaseList>>) {
  const { t } = useI18n<'staff'>();
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) return <EmptyState title={t('fraud.empty')} hero="irbis" />;
  return data.items.map((item) => <InvitationCard key={item.invitee.id} item={item} />);
}
