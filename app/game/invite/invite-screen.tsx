import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import page from '../../ui/page.module.css';
import { PageSpinner } from '../../ui/spinner';
import { CodeCard } from './code-card';
import { InviteRules } from './invite-rules';
import styles from './invite-screen.module.css';
import { InvitedFriends } from './invited-friends';
import { PhoneVerifyCard } from './phone-verify-card';
import { useLessonsNeeded, useReferral } from './use-referral';

const mascots = [
  { id: 'lola', size: 92 },
  { id: 'humo', size: 110 },
  { id: 'bitbek', size: 92 },
];

/** The learner's invitation link, and how far the invited friends have come. */
export default function InviteScreen() {
  const { t } = useI18n<'game'>();
  const isOnServer = useAppStore((state) => state.session?.mode === 'server');
  const need = useLessonsNeeded();
  const referral = useReferral();
  if (!referral) return <PageSpinner />;
  const { code, link, invited, rules, verify } = referral;
  return (
    <div className={page.page}>
      <header className={styles.head}>
        <div>
          {mascots.map(({ id, size }) => (
            <Hero key={id} id={id} mood="happy" size={size} label="" />
          ))}
        </div>
        <h1>{t('ref.title')}</h1>
        <p>{t('ref.text', { n: need })}</p>
      </header>
      {!isOnServer && <p className={styles.needServer}>{t('errors.needServer')}</p>}
      {verify?.on && !verify.verified && <PhoneVerifyCard canSms={verify.canSms} />}
      <div className={styles.cards}>
        <CodeCard code={code} link={link} />
        <InviteRules need={need} rules={rules} />
      </div>
      {invited && <InvitedFriends friends={invited} need={need} rules={rules} />}
    </div>
  );
}
