import { call } from '../../core/api/call';
import type { AdminStats } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { ButtonLink } from '../../ui/button';
import { DayBars } from '../../ui/day-bars';
import { FigureRow } from '../../ui/figure-row';
import { formatNumber } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { HeadTools } from '../head-tools';
import { MoneyAmount } from '../money-amount';
import { Panel } from '../panel';
import { withCount } from '../with-count';
import { Audience } from './audience';
import { CourseLearners } from './course-learners';
import { Funnel } from './funnel';
import styles from './overview-section.module.css';
import { ProductFigures } from './product-figures';
import { Retention } from './retention';

const minHeight = 3;

export function OverviewSection() {
  const { data, ...fetching } = usePageData('admin-stats', () => call('GET /api/admin/stats'));
  return data ? <Figures stats={data} /> : <PageWait {...fetching} />;
}

function Figures({ stats }: { stats: AdminStats }) {
  const { t, locale } = useI18n<'staff'>();
  const { leadsNew = 0, audience, funnel30, retention = [], revenue30 } = stats;
  const figure = (n: number) => formatNumber(n, locale);
  return (
    <>
      <HeadTools>
        <ButtonLink size="sm" variant="secondary" href="#/admin/schools">
          {t('admin.newSchool')}
        </ButtonLink>
        <ButtonLink size="sm" variant={leadsNew > 0 ? 'primary' : 'secondary'} href="#/admin/leads">
          {withCount(t('admin.leads'), leadsNew)}
        </ButtonLink>
      </HeadTools>
      <FigureRow
        large
        spread
        figures={[
          { label: t('admin.totalUsers'), value: figure(stats.totalUsers) },
          { label: t('admin.newToday'), value: figure(stats.newToday) },
          { label: t('admin.dau'), value: figure(stats.dau) },
          { label: t('admin.wau'), value: figure(stats.wau) },
          { label: t('admin.lessonsToday'), value: figure(stats.lessonsToday) },
          { label: t('admin.revenueMonth'), value: <MoneyAmount n={stats.revenueMonth} /> },
        ]}
      />
      <div className={styles.panels}>
        {audience && <Audience audience={audience} />}
        <ProductFigures stats={stats} />
        <Panel title={t('admin.registrations')}>
          <DayBars days={stats.registrations} color="gold" minHeight={minHeight} />
        </Panel>
        {funnel30 && <Funnel funnel={funnel30} />}
        {retention.length > 0 && <Retention weeks={retention} />}
        <Panel title={t('admin.lessons30')}>
          <DayBars days={stats.lessons} color="turq" minHeight={minHeight} />
        </Panel>
        {revenue30 && (
          <Panel title={t('admin.revenue30')}>
            <DayBars days={revenue30} color="gold" minHeight={minHeight} />
          </Panel>
        )}
        <CourseLearners courses={stats.courses} />
      </div>
    </>
  );
}
