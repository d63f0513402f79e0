import { Check, TriangleAlert } from 'lucide-react';
import { useMemo } from 'react';
import type { StudioLesson } from '../../core/engine/studio/course-doc';
import type { StudioIssue } from '../../core/engine/studio/issues';
import { useI18n } from '../../core/text';
import styles from './lesson-issues.module.css';

interface LessonIssuesProps {
  lesson: StudioLesson;
  issues: readonly StudioIssue[];
}

/**
 * What the lesson still lacks. A solved issue keeps its line, with a check, until a paragraph or an
 * exercise is added or removed: otherwise the fields below would jump while somebody types.
 */
export function LessonIssues({ lesson: { theory, exercises }, issues }: LessonIssuesProps) {
  const { t } = useI18n<'studio'>();
  const codes = [...new Set(issues.map(({ code }) => code))];
  const shown = useMemo(() => codes, [theory.length, exercises.length]);
  if (shown.length === 0) return null;
  return (
    <ul className={styles.issues}>
      {shown.map((code) => {
        const isMended = !codes.includes(code);
        const Icon = isMended ? Check : TriangleAlert;
        return (
          <li key={code} data-mended={isMended}>
            <Icon size={18} aria-hidden="true" />
            {t(`studio.issue.${code}`)}
          </li>
        );
      })}
    </ul>
  );
}
