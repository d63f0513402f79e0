import { useLayoutEffect } from 'react';
import { isGuest } from '../../core/engine/account/profile';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { HeartIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { durationText } from '../../ui/format';
import { navigate } from '../../ui/router';
import { AuthFrame } from '../sign-in/auth-frame';
import styles from '../sign-in/sign-in.module.css';
import { nextLessonIndex } from './guest-course';
import { guestLessonLimit, guestLessonsDone } from './guest-limit';

interface GuestSaveScreenProps {
  /** `limit` at the limit, `locked` where an account is needed; anything else is after a lesson. */
  reason: string | null;
}

export default function GuestSaveScreen({ reason }: GuestSaveScreenProps) {
  const { t, p, locale } = useI18n();
  const done = useAppStore((state) => guestLessonsDone(state.game.courses));
  const course = useAppStore((state) => state.profile?.course) ?? 'python';
  const guest = useAppStore((state) => isGuest(state.profile));
  const now = useAppStore((state) => state.now);
  const { hearts, heartsNextAt } = useGameSummary();
  const isLocked = reason === 'locked';
  const isAtLimit = reason === 'limit' || done >= guestLessonLimit;
  const mayLearn = !isAtLimit && !isLocked;
  // There is nothing to save yet: the lesson comes before the account.
  const isFirst = mayLearn && done === 0;
  const lessons = { n: done, lw: p('lesson', done) };

  // The browser's back button leads here again after the account has been made.
  useLayoutEffect(() => {
    if (!guest) navigate('/learn', { replace: true });
  }, [guest]);

  const title = isLocked ? 'guest.lockedTitle' : isFirst ? 'guest.firstTitle' : 'guest.saveTitle';
  const text = isLocked
    ? t('guest.lockedText')
    : isAtLimit
      ? t('guest.limitText', lessons)
      : t(isFirst ? 'guest.tryText' : 'guest.saveText');
  const toLesson =
    mayLearn &&
    (hearts > 0 ? (
      <Button
        variant={isFirst ? 'primary' : 'secondary'}
        size={isFirst ? 'lg' : 'md'}
        block
        onClick={() => navigate(`/lesson/${course}/${nextLessonIndex(course)}`, { replace: true })}
      >
        {t(isFirst ? 'learn.start' : 'guest.more')}
      </Button>
    ) : (
      // The lesson would end at the next mistake.
      <p className={styles.done}>
        <Chip icon={<HeartIcon size={18} />}>
          {t('hearts.next', { t: durationText(heartsNextAt - now, locale) })}
        </Chip>
      </p>
    ));
  return (
    <AuthFrame title={t(title)} text={text} noBack>
      {done > 0 && <p className={styles.done}>{t('guest.done', lessons)}</p>}
      <div className={styles.actions}>
        {isFirst && toLesson}
        <Button
          variant={isFirst && hearts > 0 ? 'secondary' : 'primary'}
          size="lg"
          block
          onClick={() => navigate('/auth/register')}
        >
          {t('guest.create')}
        </Button>
        {!isFirst && toLesson}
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
