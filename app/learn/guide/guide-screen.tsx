import { useLayoutEffect } from 'react';
import { catalogEntry } from '../../core/catalog/catalog';
import { useCourseContent } from '../../core/course-content';
import { isPlayable } from '../../core/engine/learn/current-course';
import { LoadError } from '../../ui/load-error';
import { navigate } from '../../ui/router';
import { PageSpinner } from '../../ui/spinner';
import { UnitGuide } from './unit-guide';

interface GuideScreenProps {
  courseId: string;
  /** Counted from 0. */
  unit: number;
}

export default function GuideScreen({ courseId, unit }: GuideScreenProps) {
  const isCourse = isPlayable(catalogEntry(courseId));
  const { course, err, waiting, retry } = useCourseContent(isCourse ? courseId : undefined);
  const isMissing = course !== undefined && !course.units[unit];

  useLayoutEffect(() => {
    if (!isCourse) navigate('/courses', { replace: true });
    else if (isMissing) navigate('/learn', { replace: true });
  }, [isCourse, isMissing]);

  if (err) return <LoadError cause="network" busy={waiting} onRetry={retry} />;
  if (course && !isMissing) return <UnitGuide course={course} index={unit} />;
  return <PageSpinner />;
}
