import { useRef } from 'react';
import type { ReferralCaseList } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { PageWait, type usePageData } from '../../ui/page-data';
import { InvitationCard } from './invitation-card';

type InvitationListProps = ReturnType<typeof usePageData<ReferralCaseList>> & {
  /** The list shows decided cases too, so cards stay after a decision. */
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
  /** The latest list: others may have been decided while an answer was on its way. */
  const latest = useRef(data);
  latest.current = data;
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) return <EmptyState title={t('fraud.empty')} hero="irbis" />;
  return data.items.map((item) => (
    <InvitationCard
      // A new status gets a new card, because the old one may have faded out.
      key={`${item.invitee.id} ${item.status}`}
      item={item}
      leaves={!staysInList}
      onDecided={() => {
        const { current: shown = data } = latest;
        if (!staysInList) {
          const isOther = ({ invitee }: typeof item) => invitee.id !== item.invitee.id;
          replace({ ...shown, items: shown.items.filter(isOther) });
        }
        reload();
      }}
    />
  ));
}
