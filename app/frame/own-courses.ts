import { useEffect } from 'react';
import { idleMoment } from '../core/device/idle-moment';
import { isStudioCourseId } from '../core/engine/studio/course-id';
import { useAppStore } from '../core/store';

/** Courses begun on another device can be gone on with here, also without a network. */
export function useOwnCourses() {
  const courses = useAppStore((state) => state.profile?.courses);
  const locale = useAppStore((state) => state.locale);
  useEffect(() => {
    let isLeft = false;
    const load = async () => {
      // Authors' courses aren't kept on the device.
      for (const id of courses?.filter((id) => !isStudioCourseId(id)) ?? []) {
        await idleMoment(5000);
        if (isLeft) return;
        // What fails is asked for again when it is opened.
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
