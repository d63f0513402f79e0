import { Bell, Check } from 'lucide-react';
import { useState } from 'react';
import type { CatalogEntry } from '../../content/catalog-row';
import { courseWishes, wishForCourse } from '../../core/course-wishes';
import { withCourse } from '../../core/engine/account/profile';
import { courseLocales } from '../../core/engine/learn/course-tools';
import { contentLocaleFor } from '../../core/engine/learn/refs';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { LangNote } from '../../ui/course-languages';
import { CourseStart } from '../../ui/course-start';
import { toastError } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import styles from './course-detail.module.css';

export function BeginCourse({ entry }: { entry: CatalogEntry }) {
  const { t, L, locale } = useI18n();
  const { id, title } = entry;
  const record = useAppStore((state) => state.game.courses[id]);
  const begin = () => {
    const { profile, updateProfile, toast } = useAppStore.getState();
    updateProfile(withCourse(profile?.courses, id));
    toast(t('catalog.switched', { name: L(title) }), 'success');
    navigate('/learn');
  };
  return (
    <>
      <LangNote langs={courseLocales(entry)} main={contentLocaleFor(entry, locale)} />
      <CourseStart progress={courseProgress(id, record)} onStart={begin} />
    </>
  );
}

/** Lets learners ask to be told when the course opens. Needs the course's id as its `key`. */
export function WishForCourse({ courseId }: { courseId: string }) {
  const { t } = useI18n();
  const userId = useAppStore((state) => state.session?.userId ?? '');
  const toast = useAppStore((state) => state.toast);
  const [isBusy, setIsBusy] = useState(false);
  const isWished = courseWishes(userId).includes(courseId);

  const wish = async () => {
    setIsBusy(true);
    try {
      await wishForCourse(courseId);
      toast(t('catalog.notified'), 'success');
    } catch (error) {
      toastError(t, error);
    }
    setIsBusy(false);
  };
  return (
    <>
      <p className={styles.hint}>{t('catalog.soonHint')}</p>
      {isWished ? (
        <Button variant="secondary" size="lg" block icon={<Check size={20} />} disabled>
          {t('catalog.notified')}
        </Button>
      ) : (
        <Button size="lg" block icon={<Bell size={20} />} loading={isBusy} onClick={wish}>
          {t('catalog.notify')}
        </Button>
      )}
    </>
  );
}
