import { useLayoutEffect } from 'react';
import { isGuest } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { AuthFrame } from '../sign-in/auth-frame';
import styles from '../sign-in/sign-in.module.css';
import { nextLessonIndex } from './guest-course';
import { guestLessonLimit, guestLessonsDone } from './guest-limit';

interface GuestSaveScreenProps {
  /** Why the guest is asked for an account: after a lesson, at the limit, or where one is needed. */
  reason: 'lesson' | 'limit' | 'locked';
}

export default function GuestSaveScreen({ reason }: GuestSaveScreenProps) {
  const { t, p } = useI18n();
  const done = useAppStore((state) => guestLessonsDone(state.game.courses));
  const course = useAppStore((state) => state.profile?.course) ?? 'python';
  const guest = useAppStore((state) => isGuest(state.profile));
  const isLocked = reason === 'locked';
  const isAtLimit = reason === 'limit' || done >= guestLessonLimit;
  const lessons = { n: done, lw: p('lesson', done) };

  // The browser's back button leads here again after the account has been made.
  useLayoutEffect(() => {
    if (!guest) navigate('/learn', { replace: true });
  }, [guest]);

  const text = isLocked
    ? t('guest.lockedText')
    : isAtLimit
      ? t('guest.limitText', lessons)
      : t('guest.saveText');
  return (
    <AuthFrame title={t(isLocked ? 'guest.lockedTitle' : 'guest.saveTitle')} text={text} noBack>
      {done > 0 && <p className={styles.done}>{t('guest.done', lessons)}</p>}
      <div className={styles.actions}>
        <Button size="lg" block onClick={() => navigate('/auth/register')}>
          {t('guest.create')}
        </Button>
        {!isAtLimit && !isLocked && (
          <Button
            variant="secondary"
            block
            onClick={() =>
              navigate(`/lesson/${course}/${nextLessonIndex(course)}`, { replace: true })
            }
          >
            {t('guest.more')}
          </Button>
        )}
        {isLocked && (
          <Button variant="secondary" block onClick={() => navigate('/learn', { replace: true })}>
            {t('guest.back')}
          </Button>
        )}
        <a className={styles.link} href="#/auth/login">
          {t('welcome.haveAccount')}
        </a>
      </div>
    </AuthFrame>
  );
}
