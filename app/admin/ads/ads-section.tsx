import { Pause, Play, Plus, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import type { AdminAd } from '../../core/engine/admin-panel';
import { useOneRequest } from '../../core/one-request';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { toastError } from '../../ui/form/form-errors';
import { formatDate, formatNumber } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { Hint } from '../hint';
import { AdDialog } from './ad-dialog';
import styles from './ads-section.module.css';
import { clickRate } from './new-ad';

/** The sponsors' ads, with their impressions and clicks. */
export function AdsSection() {
  const { t, locale } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('ads', () => call('GET /api/admin/ads'));
  const { run } = useOneRequest();
  const [isAdding, setAdding] = useState(false);
  const change = (id: string, ask: () => Promise<unknown>) =>
    run(
      ask,
      () => {},
      (error) => toastError(t, error),
      id,
    );
  const setActive = ({ id, active }: AdminAd) =>
    change(id, () =>
      call('PATCH /api/admin/ads/:id', { params: { id }, body: { active: !active } }),
    );
  const remove = ({ id }: AdminAd) =>
    change(id, () => untilGone(call('DELETE /api/admin/ads/:id', { params: { id } })));
  const day = (at: number | null) =>
    at === null ? '…' : formatDate(at, locale, { day: 'numeric', month: 'short' });

  return (
    <>
      <Hint>{t('admin.adsHint')}</Hint>
      <div>
        <Button
          size="sm"
          icon={<Plus size={18} aria-hidden="true" />}
          onClick={() => setAdding(true)}
        >
          {t('admin.newAd')}
        </Button>
      </div>
      {!data && <PageWait {...fetching} />}
      {data?.items.length === 0 && <EmptyState title={t('admin.ads')} text={t('admin.adsEmpty')} />}
      {data && data.items.length > 0 && (
        <table className={styles.table} aria-label={t('admin.ads')}>
          <thead>
            <tr>
              <th>{t('admin.sponsor')}</th>
              <th data-cell="title">{t('admin.adTitle')}</th>
              <th data-cell="placement">{t('admin.placement')}</th>
              <th data-cell="number">{t('admin.impressions')}</th>
              <th data-cell="number">{t('admin.clicks')}</th>
              <th data-cell="number">CTR</th>
              <th data-cell="period">{t('admin.period')}</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {data.items.map((ad) => (
              <tr key={ad.id} data-paused={!ad.active}>
                <th scope="row">{ad.sponsor}</th>
                <td data-cell="title">{ad.title}</td>
                <td data-cell="placement">{t(`admin.pl_${ad.placement}`)}</td>
                <td data-cell="number" data-label={t('admin.impressions')}>
                  {formatNumber(ad.impressions, locale)}
                </td>
                <td data-cell="number" data-label={t('admin.clicks')}>
                  {formatNumber(ad.clicks, locale)}
                </td>
                <td data-cell="number" data-label="CTR">
                  {clickRate(ad)}
                </td>
                <td data-cell="period" data-always={ad.startsAt === null && ad.endsAt === null}>
                  {`${day(ad.startsAt)} — ${day(ad.endsAt)}`}
                </td>
                <td data-cell="actions">
                  <IconButton
                    label={`${t(ad.active ? 'admin.pause' : 'admin.resume')}: ${ad.title}`}
                    onClick={() => setActive(ad)}
                  >
                    {ad.active ? (
                      <Pause size={20} aria-hidden="true" />
                    ) : (
                      <Play size={20} aria-hidden="true" />
                    )}
                  </IconButton>
                  <IconButton
                    label={`${t('common.delete')}: ${ad.title}`}
                    onClick={() => remove(ad)}
                  >
                    <Trash2 size={20} aria-hidden="true" />
                  </IconButton>
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
      {isAdding && <AdDialog onClose={() => setAdding(false)} />}
    </>
  );
}
