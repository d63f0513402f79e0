import { useLayoutEffect, useState } from 'react';
import { useCourseContent } from '../../core/course-content';
import { useAppStore } from '../../core/store';
import { LoadError } from '../../ui/load-error';
import { buildLesson, type SessionConfig } from '../session/session-config';
import { leaveTo, lessonHome } from './lesson-home';
import { SessionPlayer } from './session-player';
import { SessionLoading } from './session-views';

interface LessonSessionProps {
  courseId: string;
  /** Counted from 0 over the whole course. */
  n: number;
}

export default function LessonSession({ courseId, n }: LessonSessionProps) {
  const [cfg, setCfg] = useState<SessionConfig>();
  // Once built, the lesson keeps its language: a change of the language loads no other course.
  const { course, err, waiting, retry } = useCourseContent(cfg ? undefined : courseId);

  useLayoutEffect(() => {
    if (err === 'notFound') leaveTo(lessonHome(courseId));
    if (!course || cfg) return;
    const lesson = buildLesson(course, n, useAppStore.getState().game.mistakes, Date.now());
    if (lesson) setCfg(lesson);
    else leaveTo(lessonHome(courseId));
  }, [course, err, cfg, n]);

  if (cfg) return <SessionPlayer cfg={cfg} />;
  if (!err) return <SessionLoading />;
  return <LoadError cause="network" busy={waiting} onRetry={retry} />;
}
