import type { AgeGroup } from '../../content/dsl';
import { isGuest } from '../../core/engine/account/profile';
import { firstOpenLesson, isLessonDone } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { navigate } from '../../ui/router';
import { guestLessonLimit, guestLessonsDone } from './guest-limit';

/** The first lesson that isn't done; a finished course begins again. */
export function nextLessonIndex(courseId: string): number {
  return firstOpenLesson(courseId, useAppStore.getState().game.courses[courseId]) ?? 0;
}

/** Opens the next lesson without an account, unless the guest has reached the limit. */
export function startGuestCourse(courseId: string, ageGroup?: AgeGroup | null) {
  const { session, profile, startGuest } = useAppStore.getState();
  if (session && !isGuest(profile)) {
    navigate(`/course/${courseId}`, { replace: true });
    return;
  }
  startGuest(courseId, ageGroup ?? profile?.ageGroup);
  const { courses } = useAppStore.getState().game;
  const n = nextLessonIndex(courseId);
  const mayGoOn =
    guestLessonsDone(courses) < guestLessonLimit || isLessonDone(courseId, courses[courseId], n);
  navigate(mayGoOn ? `/lesson/${courseId}/${n}` : '/guest/save?r=limit', { replace: true });
}
