import { useLayoutEffect } from 'react';
import { apiBase } from '../../core/device/page-config';
import { isGuest } from '../../core/engine/account/profile';
import { rewardedSettings } from '../../core/rewarded-settings';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useNextHeart } from '../../ui/next-heart';
import { navigate } from '../../ui/router';
import { AuthFrame } from '../sign-in/auth-frame';
import styles from '../sign-in/sign-in.module.css';
import { nextLessonIndex } from './guest-course';
import { guestLessonLimit, guestLessonsDone } from './guest-limit';

interface GuestSaveScreenProps {
  /**
   * `limit`: no more lessons without an account; `locked`: the page needs an account; null: the
   * guest has finished or left a lesson.
   */
  reason: string | null;
}

export default function GuestSaveScreen({ reason }: GuestSaveScreenProps) {
  const { t, p } = useI18n();
  const done = useAppStore((state) => guestLessonsDone(state.game.courses));
  const course = useAppStore((state) => state.profile?.course) ?? 'python';
  const guest = useAppStore((state) => isGuest(state.profile));
  const serverConfig = useAppStore((state) => state.serverConfig);
  const { hearts } = useGameSummary();
  const nextHeart = useNextHeart();
  const isLocked = reason === 'locked';
  const isAtLimit = reason === 'limit' || done >= guestLessonLimit;
  const mayLearn = !isAtLimit && !isLocked;
  // Without hearts, a lesson would end at the first mistake.
  const mustWait = mayLearn && hearts <= 0;
  // There is nothing to save yet: the lesson comes before the account.
  const isFirst = mayLearn && !mustWait && done === 0;
  const lessons = { n: done, lw: p('lesson', done) };

  // The browser's back button leads here again after the account has been made.
  useLayoutEffect(() => {
    if (!guest) navigate('/learn', { replace: true });
  }, [guest]);

  // Only a server carries an account to other devices.
  const saveText = t(apiBase() === null ? 'guest.saveHereText' : 'guest.saveText');
  // With an account, people can watch an ad to get hearts at once.
  const adReward = rewardedSettings({ serverConfig });
  const accountText =
    adReward.enabled && adReward.daily > 0
      ? t('guest.heartsText', { n: adReward.hearts, hw: p('heart', adReward.hearts) })
      : saveText;
  const [title, text] = isLocked
    ? [t('guest.lockedTitle'), t('guest.lockedText')]
    : isAtLimit
      ? [t('guest.saveTitle'), t('guest.limitText', lessons)]
      : mustWait
        ? [t('hearts.outTitle'), nextHeart]
        : isFirst
          ? [t('guest.firstTitle'), t('guest.tryText')]
          : [t('guest.saveTitle'), saveText];
  const toLesson = mayLearn && !mustWait && (
    <Button
      variant={isFirst ? 'primary' : 'secondary'}
      size={isFirst ? 'lg' : 'md'}
      block
      onClick={() => navigate(`/lesson/${course}/${nextLessonIndex(course)}`, { replace: true })}
    >
      {t(isFirst ? 'learn.start' : 'guest.more')}
    </Button>
  );
  return (
    <AuthFrame title={title} text={text} mood={mustWait ? 'sad' : 'happy'} noBack>
      {done > 0 && <p className={styles.done}>{t('guest.done', lessons)}</p>}
      {mustWait && <p className={styles.done}>{accountText}</p>}
      <div className={styles.actions}>
        {isFirst && toLesson}
        <Button
          variant={isFirst ? 'secondary' : 'primary'}
          size="lg"
          block
          onClick={() => navigate('/auth/register')}
        >
          {t('guest.create')}
        </Button>
        {!isFirst && toLesson}
        {(isLocked || mustWait) && (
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
