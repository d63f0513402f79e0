import type { ReactNode } from 'react';
import type { AdminStats } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { formatNumber } from '../../ui/format';
import { MoneyAmount } from '../money-amount';
import { Panel } from '../panel';
import styles from './product-figures.module.css';
import { share } from './share';

const kinds = ['studio', 'coins'] as const;

/** This month's revenue by product, and figures on leads, ads, certificates and exams. */
export function ProductFigures({ stats }: { stats: AdminStats }) {
  const { t, locale } = useI18n<'staff'>();
  const { revenueByKind, leadsNew = 0, leadsMonth = 0, certificates, exams30 } = stats;
  const { impressions, clicks } = stats.ads30 ?? { impressions: 0, clicks: 0 };
  const { views, users } = stats.rewarded30 ?? { views: 0, users: 0 };
  const figure = (n: number) => formatNumber(n, locale);
  return (
    <Panel title={t('admin.revenueByKind')}>
      <dl className={styles.figures}>
        {kinds.map((kind) => {
          const { sum, count } = revenueByKind[kind] ?? { sum: 0, count: 0 };
          return (
            <Figure key={kind} label={`${t(`admin.kind_${kind}`)}\u00a0· ${figure(count)}`}>
              <MoneyAmount n={sum} />
            </Figure>
          );
        })}
        <Figure label={t('admin.leadsKpi')}>{`${figure(leadsNew)} / ${figure(leadsMonth)}`}</Figure>
        <Figure label={t('admin.adsKpi', { c: figure(clicks) })}>{figure(impressions)}</Figure>
        <Figure label={t('admin.rewardedKpi', { u: figure(users) })}>{figure(views)}</Figure>
        {certificates && (
          <Figure label={t('admin.certsKpi')}>
            {`${figure(certificates.month)} / ${figure(certificates.total)}`}
          </Figure>
        )}
        {exams30 && (
          <Figure label={t('admin.examsKpi', { n: figure(exams30.taken) })}>
            {share(exams30.passed, exams30.taken)}
          </Figure>
        )}
      </dl>
    </Panel>
  );
}

function Figure({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </div>
  );
}
