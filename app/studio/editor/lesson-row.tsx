import { TriangleAlert, Video } from 'lucide-react';
import type { ReactNode } from 'react';
import type { StudioLesson } from '../../core/engine/studio/course-doc';
import type { LessonPlace } from '../../core/engine/studio/translations';
import { useI18n } from '../../core/text';
import styles from './structure-tree.module.css';

interface LessonRowProps {
  place: LessonPlace;
  lesson: StudioLesson;
  /** Something in the lesson keeps the course from being published. */
  hasIssues: boolean;
  onOpen: () => void;
  /** Only for the lesson that is being written. */
  tools: ReactNode;
}

export function LessonRow({ place: { u, l }, lesson, hasIssues, onOpen, tools }: LessonRowProps) {
  const { t } = useI18n<'studio'>();
  const isSelected = Boolean(tools);
  return (
    <div className={styles.lesson} data-item data-selected={isSelected}>
      <button type="button" aria-current={isSelected} onClick={onOpen}>
        <small>
          {u + 1}.{l + 1}
        </small>
        {lesson.title ? <span>{lesson.title}</span> : <i>{t('studio.untitled')}</i>}
        {lesson.video && <Video size={18} role="img" aria-label={t('studio.video')} />}
        {hasIssues && <TriangleAlert size={18} role="img" aria-label="!" data-wrong />}
      </button>
      {tools}
    </div>
  );
}
