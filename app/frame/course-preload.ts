import { useEffect } from 'react';
import { idleMoment } from '../core/device/idle-moment';
import { isStudioCourseId } from '../core/engine/studio/course-id';
import { useAppStore } from '../core/store';

/** Preloads the user's courses: those begun on another device must work offline here, too. */
export function useCoursePreload() {
  const courses = useAppStore((state) => state.profile?.courses);
  const locale = useAppStore((state) => state.locale);
  useEffect(() => {
    let isLeft = false;
    const load = async () => {
      // Authors' courses aren't kept on the device.
      for (const id of courses?.filter((id) => !isStudioCourseId(id)) ?? []) {
        await idleMoment(5000);
        if (isLeft) return;
        // A course that fails to load is fetched again when it is opened.
        await useAppStore
          .getState()
          .loadCourse(id)
          .catch(() => {});
      }
    };
    void load();
    return () => {
      isLeft = true;
    };
  }, [courses, locale]);
}
