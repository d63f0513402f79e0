import { Eye, EyeOff, GraduationCap } from 'lucide-react';
import { useState } from 'react';
import type { ContentLocale } from '../../content/dsl';
import { call } from '../../core/api/call';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import { nonBlankOr } from '../../core/engine/studio/course-doc';
import { useFetched } from '../../core/fetched';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { type TextKey, useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { errorCode, errorText } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { SheetWait } from '../sheet-wait';
import { CourseContent } from './course-content';
import { Decision } from './decision';
import styles from './review-dialog.module.css';
import { ReviewHead } from './review-head';

interface ReviewDialogProps {
  /** The course's row in the list, shown until the details are loaded. */
  row: StudioCourseCard;
  onClose: () => void;
}

/** A course as its author has sent it, with all its content, and the buttons that decide. */
export function ReviewDialog({ row, onClose }: ReviewDialogProps) {
  const { t } = useI18n<'staff' | 'studio'>();
  const { toast } = useAppStore.getState();
  const { id } = row;
  // Not loaded again by itself: the decision must be about the version that was read.
  const { data, error, ...fetching } = useFetched(id, () =>
    call('GET /api/admin/studio/:id', { params: { id } }),
  );
  const course = data?.course ?? row;
  const [chosen, setLang] = useState<ContentLocale>();
  const lang = chosen ?? course.locale;
  const { busy, run } = useOneRequest();
  const translation = data?.tr[lang];

  const decide = (ask: () => Promise<unknown>, done: TextKey<'staff'>) =>
    run(
      ask,
      () => {
        toast(t(done), 'success');
        onClose();
      },
      (error) => {
        const code = errorCode(error);
        // Somebody else has decided, or there is a newer version.
        if (code === 'changed') {
          toast(t('astudio.changed'), 'error');
          fetching.retry();
          return;
        }
        // The author has deleted the course.
        if (code === 'notFound') onClose();
        // Refusals such as `studioIssues` have no text, so their code is shown.
        const isRefused = code !== 'network' && code !== 'generic';
        toast(isRefused ? code : errorText(t, error), 'error');
      },
    );

  return (
    <Sheet
      open
      wide
      closeButton
      label={course.title || t('studio.untitled')}
      onClose={busy ? undefined : onClose}
    >
      <div className={styles.review}>
        <ReviewHead
          course={course}
          title={nonBlankOr(translation?.title, course.title)}
          description={nonBlankOr(translation?.description, course.description)}
          lang={lang}
        />
        {data && (
          <>
            <div className={styles.tools}>
              <Button
                size="sm"
                variant="secondary"
                icon={<GraduationCap size={18} aria-hidden="true" />}
                disabled={busy}
                onClick={() => {
                  onClose();
                  navigate(`/x/${id}`);
                }}
              >
                {t('astudio.asStudent')}
              </Button>
              <Button
                size="sm"
                variant="secondary"
                icon={
                  course.hidden ? (
                    <Eye size={18} aria-hidden="true" />
                  ) : (
                    <EyeOff size={18} aria-hidden="true" />
                  )
                }
                disabled={busy}
                onClick={() =>
                  decide(
                    () =>
                      call('POST /api/admin/studio/:id/hide', {
                        params: { id },
                        body: { hidden: !course.hidden },
                      }),
                    course.hidden ? 'astudio.unhide' : 'astudio.hidden',
                  )
                }
              >
                {t(course.hidden ? 'astudio.unhide' : 'astudio.hide')}
              </Button>
            </div>
            <CourseContent detail={data} lang={lang} onLang={setLang} />
            <Decision detail={data} busy={busy} decide={decide} />
          </>
        )}
        {!data && <SheetWait failure={error ? t('astudio.loadFail') : undefined} {...fetching} />}
      </div>
    </Sheet>
  );
}
