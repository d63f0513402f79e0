import { useMemo, useRef } from 'react';
import type { StudioLimits } from '../../core/engine/studio/course-card';
import type { StudioLesson } from '../../core/engine/studio/course-doc';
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
  /** Another lesson gets a new editor by this key: no text or upload of the old one reaches it. */
  lessonKey: string | number | undefined;
  choose: (lesson: StudioLesson | undefined) => void;
  /** The titles of the units are in sight from the start, also on phones. */
  atUnits: boolean;
}

/** The course's structure beside the lesson that is being written. */
export function LessonsTab(props: LessonsTabProps) {
  const { id, course, limits, sel, lessonKey, choose, atUnits } = props;
  const { t } = useI18n<'studio'>();
  const { doc, edit, issues, media, setMedia } = course;
  const lesson = doc.units[sel.u]?.lessons[sel.l];
  // A ref, because memoised parts of the editor keep old callbacks after the lesson was moved.
  const place = useRef(sel);
  place.current = sel;
  const ownIssues = useMemo(
    () => issues.filter(({ unit, lesson, lang }) => unit === sel.u && lesson === sel.l && !lang),
    [issues, sel.u, sel.l],
  );

  return (
    <div className={styles.columns}>
      <StructureTree
        doc={doc}
        sel={sel}
        choose={choose}
        edit={edit}
        both={(change) => edit(change, change)}
        issues={issues}
        startsOpen={atUnits}
      />
      {lesson ? (
        <LessonEditor
          key={lessonKey}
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
