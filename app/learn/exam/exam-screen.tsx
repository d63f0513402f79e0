import { useLayoutEffect, useState } from 'react';
import { catalogEntry } from '../../core/catalog/catalog';
import { outlineOf } from '../../core/catalog/outlines';
import { courseColor, useCourseContent } from '../../core/course-content';
import type { ExamResult } from '../../core/engine/calls';
import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { accentColorVars } from '../../ui/art/icons';
import { leaveTo } from '../player/lesson-home';
import { SessionLoading } from '../player/session-views';
import { ExamIntro } from './exam-intro';
import { ExamPage } from './exam-page';
import { ExamResultPage } from './exam-result-page';
import { type Exam, takeKeptExam } from './take-exam';

/** The final exam: what it is about, the questions, the result. */
export default function ExamScreen({ courseId }: { courseId: string }) {
  const isAuthors = isStudioCourseId(courseId);
  const [exam, setExam] = useState<Exam | undefined>(() => takeKeptExam(courseId));
  // Only the intro needs the course. A new session drops it, which mustn't end a running exam.
  const { course, err } = useCourseContent(isAuthors && !exam ? courseId : undefined);
  const [result, setResult] = useState<ExamResult>();

  const exit = isAuthors ? `/x/${courseId}` : '/learn';
  const isMissing = isAuthors ? err !== undefined : !catalogEntry(courseId) || !outlineOf(courseId);
  useLayoutEffect(() => {
    if (isMissing) leaveTo(exit);
  }, [isMissing, exit]);
  if (isMissing) return null;
  if (isAuthors && !exam && !course) return <SessionLoading />;

  const again = () => {
    setExam(undefined);
    setResult(undefined);
  };
  return (
    <div style={accentColorVars(courseColor(courseId))}>
      {result ? (
        <ExamResultPage courseId={courseId} result={result} exit={exit} onRetry={again} />
      ) : exam ? (
        <ExamPage exam={exam} exit={exit} onResult={setResult} />
      ) : (
        <ExamIntro courseId={courseId} course={course} exit={exit} onStart={setExam} />
      )}
    </div>
  );
}
