import { PenLine } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import { withCourse } from '../../core/engine/account/profile';
import { isPlayable } from '../../core/engine/learn/current-course';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import { navigate } from '../../ui/router';
import styles from './teacher-learning.module.css';

/** Links for staff: the security course, and the studio. */
export function TeacherLearning() {
  const { t, L } = useI18n<'staff'>();
  const record = useAppStore((state) => state.game.courses.security);
  const hasStudio = useAppStore((state) => state.serverConfig?.studio?.enabled !== false);
  const course = catalogEntry('security');
  if (!isPlayable(course)) return null;

  const { done, total } = courseProgress(course.id, record);
  const learn = () => {
    const { profile, updateProfile } = useAppStore.getState();
    void updateProfile(withCourse(profile?.courses, course.id));
    navigate('/learn');
  };
  return (
    <section className={page.section} aria-labelledby="my-learning">
      <h2 id="my-learning">{t('teacher.learnTitle')}</h2>
      <div className={page.card}>
        <ListRow
          icon={<IconTile icon={course.icon} color={course.color} />}
          label={L(course.title)}
          hint={total > 0 ? t('learn.courseProgress', { done, total }) : t('teacher.secText')}
          onClick={learn}
        >
          <span className={styles.go}>{t(done > 0 ? 'learn.continue' : 'learn.start')}</span>
        </ListRow>
        {hasStudio && (
          <ListRow
            icon={<PenLine size={24} aria-hidden="true" />}
            label={t('author.tab')}
            hint={t('studio.subtitle')}
            to="/teacher/studio"
          />
        )}
      </div>
    </section>
  );
}
