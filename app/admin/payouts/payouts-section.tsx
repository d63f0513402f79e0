import { useState } from 'react';
import { call } from '../../core/api/call';
import type { AdminEarningsReport } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import { formatMoney } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { AuthorBalances } from './author-balances';
import { OpenPools } from './open-pools';
import { PayoutHistory } from './payout-history';
import { PayoutSheet } from './payout-sheet';

const figures = [
  ['salesGross', 'astudio.kSales'],
  ['authorsTotal', 'astudio.kAuthors'],
  ['salesPlatform', 'astudio.kPlatform'],
  ['poolAuthors', 'astudio.kPool'],
  ['toPay', 'astudio.kToPay'],
  ['paid', 'astudio.kPaid'],
] as const;

/** What authors have earned, and how much of that has been paid out. */
export function PayoutsSection() {
  const { t, locale } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('studio-earnings', () =>
    call('GET /api/admin/studio-earnings'),
  );
  const [paid, setPaid] = useState<AdminEarningsReport['authors'][number]>();
  if (!data) return <PageWait {...fetching} />;
  return (
    <>
      <FigureRow
        spread="columns"
        figures={figures.map(([figure, label]) => ({
          label: t(label),
          value: formatMoney(data.totals[figure], locale),
        }))}
      />
      <OpenPools totals={data.totals} />
      <AuthorBalances
        authors={data.authors}
        onPay={(author) => {
          setPaid(author);
          // The page may be hours old, and a colleague may have sent the money since.
          fetching.retry();
        }}
      />
      <PayoutHistory payouts={data.payouts} />
      {paid && (
        <PayoutSheet
          key={paid.id}
          author={data.authors.find(({ id }) => id === paid.id) ?? paid}
          onClose={() => setPaid(undefined)}
        />
      )}
    </>
  );
}
