import {
  Ban,
  BookOpen,
  CircleCheck,
  CircleX,
  Clock,
  Hourglass,
  type LucideIcon,
} from 'lucide-react';
import type { InvitedFriend, ReferralInfo } from '../../core/engine/calls';
import type { InvitationStatus } from '../../core/engine/game/invitation';
import { useI18n } from '../../core/text';
import page from '../../ui/page.module.css';
import { ProgressBar } from '../../ui/progress-bar';
import { defaultMinDays } from './invite-rules';
import styles from './invited-friends.module.css';

const icons: Record<InvitationStatus, LucideIcon> = {
  pending: BookOpen,
  rewarded: CircleCheck,
  review: Hourglass,
  rejected: CircleX,
  capped: Ban,
};

interface InvitedFriendsProps {
  friends: InvitedFriend[];
  /** Lessons that each friend has to finish. */
  need: number;
  rules?: ReferralInfo['rules'];
}

export function InvitedFriends({ friends, need, rules }: InvitedFriendsProps) {
  const { t } = useI18n<'game'>();
  const { monthlyCap: cap = 0, usedThisMonth = 0, minDays = defaultMinDays } = rules ?? {};
  return (
    <section className={page.section}>
      <header>
        <h2>{t('ref.invited')}</h2>
        {cap > 0 && <p className={styles.note}>{t('ref.monthUsed', { n: usedThisMonth, cap })}</p>}
      </header>
      {friends.length === 0 ? (
        <p className={styles.empty}>{t('ref.empty')}</p>
      ) : (
        <ul className={page.card}>
          {friends.map((friend, i) => (
            <FriendRow key={i} friend={friend} need={need} minDays={minDays} />
          ))}
        </ul>
      )}
    </section>
  );
}

interface FriendRowProps {
  friend: InvitedFriend;
  need: number;
  minDays: number;
}

function FriendRow({ friend, need, minDays }: FriendRowProps) {
  const { t } = useI18n<'game'>();
  const { name, status, reason } = friend;
  const lessons = Math.min(friend.lessons, need);
  const isPending = status === 'pending';
  const hasLearnt = lessons === need;
  const Icon = isPending && hasLearnt ? Clock : icons[status];
  const progress = [
    t('ref.progress', { n: lessons, need }),
    // With a `reason` the days are done too, and only a confirmed phone number is missing.
    hasLearnt && !reason && t('ref.waitDays', { m: minDays }),
  ];
  return (
    <li className={styles.friend} data-status={status}>
      <Icon size={24} aria-hidden="true" />
      <div>
        <b>{name}</b>
        {isPending && (
          <>
            <ProgressBar thin value={lessons} max={need} label={progress[0] as string} />
            <p className={styles.note}>{progress.filter(Boolean).join('\u00a0· ')}</p>
          </>
        )}
        {(!isPending || reason) && (
          <p className={styles.state}>
            {[t(`ref.st_${status}`), reason && t(`ref.why_${reason}`)]
              .filter(Boolean)
              .join('\u00a0— ')}
          </p>
        )}
      </div>
    </li>
  );
}
