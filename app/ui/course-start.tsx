import { Play } from 'lucide-react';
import type { CourseProgress } from '../core/engine/progress/course-progress';
import { useI18n } from '../core/text';
import { Button } from './button';
import styles from './course-start.module.css';
import { ProgressBar } from './progress-bar';

interface CourseStartProps {
  progress: CourseProgress;
  /** The bar has the course's colour. */
  tinted?: boolean;
  busy?: boolean;
  onStart: () => void;
}

/** The progress in a course, and the button that starts or continues it. */
export function CourseStart({ progress, tinted, busy, onStart }: CourseStartProps) {
  const { t } = useI18n();
  const { done, total, complete } = progress;
  return (
    <>
      {done > 0 && (
        <div className={styles.progress}>
          <span>{t('profile.lessons')}</span>
          <b>{`${done}/${total}`}</b>
          <ProgressBar value={done} max={total} color={tinted && !complete ? 'course' : 'turq'} />
        </div>
      )}
      <Button
        size="lg"
        block
        icon={<Play size={20} fill="currentColor" aria-hidden="true" />}
        loading={busy}
        onClick={onStart}
      >
        {t(done > 0 ? 'catalog.open' : 'catalog.start')}
      </Button>
    </>
  );
}
