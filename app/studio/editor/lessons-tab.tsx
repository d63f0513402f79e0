import { useMemo, useRef, useState } from 'react';
import type { StudioLimits } from '../../core/engine/studio/course-card';
import { changeLesson } from '../../core/engine/studio/edits';
import type { LessonPlace } from '../../core/engine/studio/translations';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { LessonEditor } from './lesson-editor';
import styles from './lessons-tab.module.css';
import { StructureTree } from './structure-tree';
import type { EditedCourse } from './use-course';

interface LessonsTabProps {
  id: string;
  course: EditedCourse;
  limits: StudioLimits;
  sel: LessonPlace;
  setSel: (place: LessonPlace) => void;
  /** The titles of the units are in sight from the start, also on phones. */
  atUnits: boolean;
}

/** The course's structure beside the lesson that is being written. */
export function LessonsTab({ id, course, limits, sel, setSel, atUnits }: LessonsTabProps) {
  const { t } = useI18n<'studio'>();
  const { doc, edit, issues, media, setMedia } = course;
  // Another lesson gets a new editor by this key: no text or upload of the old one reaches it.
  const [lessonNo, setLessonNo] = useState(0);
  const lesson = doc.units[sel.u]?.lessons[sel.l];
  // A ref, because memoised parts of the editor keep old callbacks after the lesson was moved.
  const place = useRef(sel);
  place.current = sel;
  const ownIssues = useMemo(
    () => issues.filter(({ unit, lesson, lang }) => unit === sel.u && lesson === sel.l && !lang),
    [issues, sel],
  );

  return (
    <div className={styles.columns}>
      <StructureTree
        doc={doc}
        sel={sel}
        setSel={(place, isOther) => {
          if (isOther) setLessonNo((no) => no + 1);
          setSel(place);
        }}
        edit={edit}
        both={(change) => edit(change, change)}
        issues={issues}
        startsOpen={atUnits}
      />
      {lesson ? (
        <LessonEditor
          key={lessonNo}
          lesson={lesson}
          set={(change, mirrored) => {
            const { current } = place;
            edit(changeLesson(current, change), mirrored && changeLesson(current, mirrored));
          }}
          courseId={id}
          limits={limits}
          media={media}
          setMedia={setMedia}
          issues={ownIssues}
        />
      ) : (
        <EmptyState hero="bitbek" title={t('studio.pickLesson')} />
      )}
    </div>
  );
}
