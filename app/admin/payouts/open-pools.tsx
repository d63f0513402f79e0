import { call } from '../../core/api/call';
import type { AdminEarningsReport } from '../../core/engine/studio/market';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { toastError } from '../../ui/form/form-errors';
import { formatMoney } from '../../ui/format';
import styles from './open-pools.module.css';

/** Months of subscriptions whose share hasn't been credited to the authors yet. */
export function OpenPools({ totals }: Pick<AdminEarningsReport, 'totals'>) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { busy, run } = useOneRequest();
  const { openPools, openPoolAmount, duePools } = totals;

  const settle = () =>
    run(
      () => call('POST /api/admin/studio-settle'),
      ({ settled }) => toast(t('astudio.settled', { n: settled }), 'success'),
      (error) => toastError(t, error),
    );

  return (
    <section className={styles.pools}>
      <div>
        <h2>
          {t('astudio.kPoolOpen')}: {openPools} · {formatMoney(openPoolAmount, locale)}
        </h2>
        <p>
          {t('astudio.kDue')}: {duePools}. {t('astudio.settleHint')}
        </p>
      </div>
      <Button size="sm" variant="secondary" loading={busy} onClick={settle}>
        {t('astudio.settle')}
      </Button>
    </section>
  );
}
