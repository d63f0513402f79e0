import { Check, ChevronRight } from 'lucide-react';
import { catalogEntry } from '../core/catalog/catalog';
import { withCourse } from '../core/engine/account/profile';
import { roleMayOpenCourse } from '../core/engine/learn/access';
import { courseProgress } from '../core/engine/progress/course-progress';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { accentColorVars, IconTile } from '../ui/art/icons';
import { Button } from '../ui/button';
import { ProgressBar } from '../ui/progress-bar';
import { navigate } from '../ui/router';
import { Sheet } from '../ui/sheet';
import styles from './course-switcher.module.css';

export function CourseSwitcher({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t, L } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const records = useAppStore((state) => state.game.courses);
  if (!open) return null;

  const ids = [profile?.course, ...(profile?.courses ?? []), ...Object.keys(records)];
  const courses = [...new Set(ids)]
    .filter((id) => id && roleMayOpenCourse(profile?.role, id))
    .flatMap((id) => catalogEntry(id!) ?? []);

  const choose = (id: string) => {
    const { profile, updateProfile } = useAppStore.getState();
    updateProfile(withCourse(profile?.courses, id));
    onClose();
    navigate('/learn');
  };

  return (
    <Sheet open onClose={onClose} closeButton label={t('catalog.my')}>
      <h2>{t('catalog.my')}</h2>
      <ul className={styles.list}>
        {courses.map(({ id, icon, color, title }) => {
          const { done, total } = courseProgress(id, records[id]);
          const current = id === profile?.course;
          return (
            <li key={id}>
              <button
                type="button"
                style={accentColorVars(color)}
                aria-current={current || undefined}
                onClick={() => choose(id)}
              >
                <IconTile icon={icon} color={color} />
                <span className={styles.facts}>
                  <b>{L(title)}</b>
                  <ProgressBar value={done} max={total} color="course" thin />
                  <small>{t('learn.courseProgress', { done, total })}</small>
                </span>
                {current ? (
                  <Check size={22} aria-hidden="true" />
                ) : (
                  <ChevronRight size={22} aria-hidden="true" />
                )}
              </button>
            </li>
          );
        })}
      </ul>
      <Button
        variant="secondary"
        block
        onClick={() => {
          onClose();
          navigate('/courses');
        }}
      >
        {t('catalog.all')}
      </Button>
    </Sheet>
  );
}
