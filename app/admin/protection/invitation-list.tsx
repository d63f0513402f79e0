import type { ReferralCaseList } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { PageWait, type usePageData } from '../../ui/page-data';
import { InvitationCard } from './invitation-card';

type InvitationListProps = ReturnType<typeof usePageData<ReferralCaseList>> & {
  /** Also what has been decided. */
  staysInList: boolean;
};

export function InvitationList({
  data,
  replace,
  reload,
  staysInList,
  ...fetching
}: InvitationListProps) {
  const { t } = useI18n<'staff'>();
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) return <EmptyState title={t('fraud.empty')} hero="irbis" />;
  return data.items.map((item) => (
    <InvitationCard
      // With another status it is a new card: the old one may have faded.
      key={`${item.invitee.id} ${item.status}`}
      item={item}
      leaves={!staysInList}
      onDecided={() => {
        if (!staysInList) {
          replace({ ...data, items: data.items.filter((other) => other !== item) });
        }
        reload();
      }}
    />
  ));
}
