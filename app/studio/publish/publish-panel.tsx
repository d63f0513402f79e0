import { ExternalLink, Eye, EyeOff, Hourglass, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { untilGone } from '../../core/api/until-gone';
import { studioPathFor } from '../../core/engine/account/profile';
import { exerciseCount, lessonCount } from '../../core/engine/studio/course-doc';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { FigureRow } from '../../ui/figure-row';
import { errorCode } from '../../ui/form/form-errors';
import { formatNumber } from '../../ui/format';
import { navigate } from '../../ui/router';
import panel from '../panel.module.css';
import { Checklist } from './checklist';
import { PublishLanguages } from './publish-languages';
import styles from './publish-panel.module.css';
import type { PublishProps } from './publish-props';

/** The tab in which an author publishes, hides or deletes the course. */
export function PublishPanel(props: PublishProps) {
  const { t, locale } = useI18n<'studio'>();
  const { id, card, changeCard, meta, doc, tr, openLangs } = props;
  const videos = doc.units.flatMap(({ lessons }) => lessons).filter(({ video }) => video);
  return (
    <div className={styles.page}>
      <FigureRow
        figures={[
          { label: t('studio.kLessons'), value: lessonCount(doc) },
          { label: t('studio.kExercises'), value: exerciseCount(doc) },
          { label: t('studio.kVideos'), value: videos.length },
          meta.price > 0
            ? { label: t('studio.fPrice'), value: formatNumber(meta.price, locale) }
            : { label: t('studio.kPrice'), value: t('common.free') },
        ]}
      />
      {card.state === 'rejected' && card.reviewNote && (
        <section className={`${panel.panel} ${styles.rejected}`}>
          <h2>{t('studio.rejectedTitle')}</h2>
          <p>{card.reviewNote}</p>
        </section>
      )}
      {card.state === 'review' && (
        <section className={`${panel.panel} ${styles.review}`}>
          <h2>
            <Hourglass size={22} aria-hidden="true" />
            {t('studio.inReview')}
          </h2>
          <p>{t(card.live ? 'studio.unpublishedEdits' : 'studio.inReviewText')}</p>
        </section>
      )}
      <PublishLanguages doc={doc} main={meta.locale} tr={tr} onManage={openLangs} />
      <Checklist {...props} />
      {card.live && <Visibility id={id} card={card} changeCard={changeCard} />}
      <DeleteCourse {...props} />
    </div>
  );
}

/** Hides a published course from new learners, or shows it again. */
function Visibility({ id, card, changeCard }: Pick<PublishProps, 'id' | 'card' | 'changeCard'>) {
  const { t } = useI18n<'studio'>();
  const { busy, run } = useOneRequest();
  const { toast } = useAppStore.getState();
  const willHide = !card.hidden;
  const Icon = willHide ? EyeOff : Eye;
  const change = () =>
    run(
      async () => {
        await studioApi.hide(id, willHide);
        changeCard({ hidden: willHide });
      },
      () => toast(t('admin.saved'), 'success'),
      (error) => {
        const isRefused = errorCode(error) === 'forbidden';
        toast(t(isRefused ? 'studio.hiddenByAdmin' : 'errors.generic'), 'error');
      },
    );
  return (
    <section className={panel.panel}>
      <h2>{t(card.hidden ? 'studio.hiddenNow' : 'studio.visibleNow')}</h2>
      <p className={styles.text}>{t('studio.hideText')}</p>
      <div className={styles.actions}>
        <Button
          variant="secondary"
          icon={<Icon size={20} aria-hidden="true" />}
          loading={busy}
          onClick={change}
        >
          {t(willHide ? 'studio.hide' : 'studio.unhide')}
        </Button>
        <Button
          variant="ghost"
          icon={<ExternalLink size={20} aria-hidden="true" />}
          onClick={() => navigate(`/x/${id}`)}
        >
          {t('studio.openPage')}
        </Button>
      </div>
    </section>
  );
}

function DeleteCourse({ id, onDeleted }: Pick<PublishProps, 'id' | 'onDeleted'>) {
  const { t } = useI18n<'studio'>();
  const [isAsking, setAsking] = useState(false);
  const { busy, run } = useOneRequest();
  const remove = () => {
    setAsking(false);
    return run(
      async () => {
        await untilGone(studioApi.remove(id));
        onDeleted();
      },
      () => {
        const { profile } = useAppStore.getState();
        navigate(studioPathFor(profile?.role), { replace: true });
      },
      (error) => {
        const isSold = errorCode(error) === 'studioSold';
        useAppStore.getState().toast(t(isSold ? 'studio.cantDelete' : 'errors.generic'), 'error');
      },
    );
  };
  return (
    <>
      <Button
        className={styles.delete}
        variant="ghost"
        icon={<Trash2 size={20} aria-hidden="true" />}
        loading={busy}
        onClick={() => setAsking(true)}
      >
        {t('studio.deleteCourse')}
      </Button>
      <ConfirmDialog
        open={isAsking}
        danger
        title={t('studio.deleteCourse')}
        text={t('studio.deleteText')}
        confirm={t('common.delete')}
        cancel={t('common.cancel')}
        onConfirm={remove}
        onCancel={() => setAsking(false)}
      />
    </>
  );
}
