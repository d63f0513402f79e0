import type { AdminStats } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { formatNumber } from '../../ui/format';
import { Panel } from '../panel';
import styles from './funnel.module.css';
import { share } from './share';

const steps = ['registered', 'lesson', 'twoDays', 'paid'] as const;

export function Funnel({ funnel }: { funnel: NonNullable<AdminStats['funnel30']> }) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <Panel title={t('admin.funnel')} hint={t('admin.funnelHint')}>
      <dl className={styles.steps}>
        {steps.map((step) => (
          <div key={step}>
            <dt>{t(`admin.funnel_${step}`)}</dt>
            <dd>
              <b>{formatNumber(funnel[step], locale)}</b>
            </dd>
            <dd>{funnel.registered > 0 ? share(funnel[step], funnel.registered) : '0%'}</dd>
          </div>
        ))}
      </dl>
    </Panel>
  );
}
