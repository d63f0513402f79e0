import { Plus, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import { courseTitleOf } from '../../core/course-title';
import type { AdminOffer } from '../../core/engine/admin-panel';
import { useOneRequest } from '../../core/one-request';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { toastError } from '../../ui/form/form-errors';
import { Switch } from '../../ui/form/switch';
import { PageWait, usePageData } from '../../ui/page-data';
import { Hint } from '../hint';
import { OfferEditor } from './offer-editor';
import styles from './offers-section.module.css';

/** Partners' offers, which learners see beside the courses. */
export function OffersSection() {
  const { t, L } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('offers', () => call('GET /api/admin/offers'));
  const { run } = useOneRequest();
  /** The id of the offer in the editor; empty for a new one. */
  const [editedId, setEdited] = useState<string>();
  const edited = data?.items.find(({ id }) => id === editedId);
  const change = (id: string, ask: () => Promise<unknown>) =>
    run(
      ask,
      () => {},
      (error) => toastError(t, error),
      id,
    );
  const setActive = ({ id }: AdminOffer, active: boolean) =>
    change(id, () => call('PATCH /api/admin/offers/:id', { params: { id }, body: { active } }));
  const remove = ({ id }: AdminOffer) =>
    change(id, () => untilGone(call('DELETE /api/admin/offers/:id', { params: { id } })));

  return (
    <>
      <Hint>{t('admin.offersHint')}</Hint>
      <div>
        <Button
          size="sm"
          icon={<Plus size={18} aria-hidden="true" />}
          onClick={() => setEdited('')}
        >
          {t('admin.newOffer')}
        </Button>
      </div>
      {!data && <PageWait {...fetching} />}
      {data?.items.map((offer) => {
        const { id, partner, title, priceNote, courses, leads, active } = offer;
        return (
          <article key={id} className={styles.offer} data-paused={!active}>
            <div className={styles.text}>
              <p>{[partner, priceNote].filter(Boolean).join(' · ')}</p>
              <h2>{L(title)}</h2>
              <p>
                {courses.map((course) => L(courseTitleOf(course))).join(', ') ||
                  t('admin.allCourses')}
                {` · ${t('admin.leadsCount', { n: leads })}`}
              </p>
            </div>
            <Switch
              label={`${t('admin.active')}: ${L(title)}`}
              checked={active}
              onChange={(next) => setActive(offer, next)}
            />
            <Button
              size="sm"
              variant="secondary"
              aria-label={`${t('common.edit')}: ${L(title)}`}
              onClick={() => {
                setEdited(id);
                // The list may be hours old, and others may have changed something since.
                fetching.retry();
              }}
            >
              {t('common.edit')}
            </Button>
            <IconButton label={`${t('common.delete')}: ${L(title)}`} onClick={() => remove(offer)}>
              <Trash2 size={20} aria-hidden="true" />
            </IconButton>
          </article>
        );
      })}
      {(edited || editedId === '') && (
        <OfferEditor offer={edited} onClose={() => setEdited(undefined)} />
      )}
    </>
  );
}
