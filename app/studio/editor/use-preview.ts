import type { UiLocale } from '../../core/engine/account/profile';
import type { LessonPlace } from '../../core/engine/studio/translations';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { navigate } from '../../ui/router';
import type { EditedCourse } from './use-course';

interface Previewed {
  id: string;
  place: LessonPlace;
  /** The language, if the preview began in a translation. */
  translation?: UiLocale;
}

let previewed: Previewed | undefined;

/** Where a preview of this course began, so that the editor opens there again. Returned once. */
export function takePreviewed(id: string): Previewed | undefined {
  const found = previewed?.id === id ? previewed : undefined;
  previewed = undefined;
  return found;
}

/** Opens a lesson as learners see it, in the course's main language or in that of a translation. */
export function usePreview(id: string, { meta, save }: EditedCourse) {
  const { t } = useI18n<'studio'>();
  const { loadStudioCourse, toast } = useAppStore.getState();
  const { run } = useOneRequest();

  return (place: LessonPlace, translation?: UiLocale) =>
    run(
      async () => {
        if (!(await save())) return undefined;
        // Puts the draft where lessons look for the course, whatever its language.
        const course = await loadStudioCourse(id, true, true, translation ?? meta.locale);
        // Another device may have deleted the lesson.
        return course.units[place.u]?.lessons[place.l]?.n;
      },
      (n) => {
        if (n === undefined) return;
        toast(
          translation
            ? t('studio.tr.previewNote', { l: t(`langs.in_${translation}`) })
            : t('studio.previewNote'),
        );
        previewed = { id, place, translation };
        navigate(`/lesson/${id}/${n}`);
      },
      () => toast(t('errors.generic'), 'error'),
    );
}
