import { studioApi } from '../../core/api/studio-api';
import { studioPathFor } from '../../core/engine/account/profile';
import type { StudioEarningsReport } from '../../core/engine/studio/course-card';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import { formatMoney } from '../../ui/format';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { EarnRules } from '../income/earn-rules';
import { NotYet } from '../not-yet';
import panel from '../panel.module.css';
import { CourseIncome } from './course-income';
import styles from './earnings-screen.module.css';
import { Ledger } from './ledger';
import { PayoutInfo } from './payout-info';
import { Payouts } from './payouts';

/** All that the platform has credited to the author and paid out. */
export default function EarningsScreen() {
  const { data, ...fetching } = useFetched('earnings', () => studioApi.earnings());
  return data ? <Earnings report={data} /> : <NotYet {...fetching} />;
}

function Earnings({ report }: { report: StudioEarningsReport }) {
  const { t, locale } = useI18n<'studio'>();
  const root = useAppStore((state) => studioPathFor(state.profile?.role));
  const { balance, pending } = report;
  const money = (sum: number) => formatMoney(sum, locale);
  return (
    <div className={page.page}>
      <ScreenHead title={t('studio.earnings')} back={root} />
      <dl className={styles.balance}>
        <dt>{t('studio.toPay')}</dt>
        <dd>{money(balance.balance)}</dd>
      </dl>
      <FigureRow
        figures={[
          { label: t('studio.earnedAll'), value: money(balance.earned) },
          { label: t('studio.paid'), value: money(balance.paid) },
          { label: t('studio.pending'), value: money(pending) },
        ]}
      />
      <div className={panel.panel}>
        <EarnRules terms={report} />
      </div>
      <CourseIncome courses={report.byCourse} />
      <Ledger rows={report.ledger} />
      <Payouts payouts={report.payouts} />
      <PayoutInfo stored={report.payoutInfo} />
    </div>
  );
}
