import { useLayoutEffect, useState } from 'react';
import { courseOutlines } from '../../core/catalog/outlines';
import { ageGroups } from '../../core/engine/account/age';
import { isGuest } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { navigate } from '../../ui/router';
import { AuthFrame } from '../sign-in/auth-frame';
import { CourseChoice, firstCourses, visitorsOrder } from './course-choice';
import { startGuestCourse } from './guest-course';
import styles from './try-screen.module.css';

interface TryScreenProps {
  /** From a link to one course, which then begins at once. */
  course?: string;
  /** The age group that was chosen on the public site. */
  group?: string | null;
}

export default function TryScreen({ course, group: givenGroup }: TryScreenProps) {
  const { t, locale } = useI18n();
  const [group, setGroup] = useState(() => {
    const { profile } = useAppStore.getState();
    if (isGuest(profile)) return profile?.ageGroup ?? null;
    return ageGroups.find((id) => id === givenGroup) ?? null;
  });
  const [startsAtOnce] = useState(
    () => course !== undefined && Object.hasOwn(courseOutlines, course),
  );

  useLayoutEffect(() => {
    const { session, profile } = useAppStore.getState();
    if (startsAtOnce) startGuestCourse(course!);
    else if (session && !isGuest(profile)) navigate('/learn', { replace: true });
  }, []);

  if (startsAtOnce) return null;
  return (
    <AuthFrame
      title={t('guest.tryTitle')}
      text={t('guest.tryText')}
      says={t('guest.say')}
      // The layout must not depend on the chosen age group, or the page would jump.
      choice={firstCourses(locale, null, visitorsOrder).length > 1 ? 'tiles' : 'panel'}
    >
      <fieldset className={styles.groups}>
        <legend>{t('guest.ageQ')}</legend>
        {ageGroups.map((id) => (
          <label key={id}>
            <input
              type="radio"
              name="group"
              checked={id === group}
              onChange={() => setGroup(id)}
              // Pressing the chosen age group again clears the choice.
              onClick={() => id === group && setGroup(null)}
              onKeyDown={(event) => {
                if (event.key !== ' ' || id !== group) return;
                event.preventDefault();
                setGroup(null);
              }}
            />
            <b>{t(`grp.${id}`)}</b>
            <small>{t(`grp.${id}Age`)}</small>
          </label>
        ))}
      </fieldset>
      <CourseChoice
        key={group}
        courses={firstCourses(locale, group, visitorsOrder)}
        onPick={(id) => startGuestCourse(id, group)}
      />
      <a className={styles.account} href="#/auth/login">
        {t('welcome.haveAccount')}
      </a>
    </AuthFrame>
  );
}
