import { ChevronRight, Link2, Settings } from 'lucide-react';
import { apiBase } from '../../core/device/page-config';
import type { Profile } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Chip } from '../../ui/chip';
import { maskPhone } from '../../ui/format';
import page from '../../ui/page.module.css';
import { MoreStats } from './more-stats';
import { ProfileAchievements } from './profile-achievements';
import { ProfileCourses } from './profile-courses';
import { ProfileLevel } from './profile-level';
import { ProfileLinks } from './profile-links';
import styles from './profile-screen.module.css';
import { ProfileTiles } from './profile-tiles';

export default function ProfileScreen() {
  const profile = useAppStore((state) => state.profile);
  if (!profile) return null;
  return (
    <div className={page.page}>
      <ProfileHead profile={profile} />
      <DeviceOnlyNote profile={profile} />
      <ProfileLevel />
      <ProfileCourses />
      <ProfileTiles />
      {profile.ageGroup !== 'kids' && <MoreStats />}
      <ProfileAchievements />
      <ProfileLinks profile={profile} />
    </div>
  );
}

function ProfileHead({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const hero = useAppStore((state) => state.game.hero);
  const outfit = useAppStore((state) => state.game.outfit);
  const { name, login, phone, school } = profile;
  const account = login ?? (phone && maskPhone(phone));
  return (
    <header className={styles.head}>
      <Hero id={hero} outfit={outfit} mood="happy" size={112} label="" />
      <div className={styles.person}>
        <h1>{name}</h1>
        {account && <p>{account}</p>}
        {school?.className && <Chip>{school.className}</Chip>}
      </div>
      <a className={styles.settings} href="#/settings" aria-label={t('profile.settings')}>
        <Settings size={24} aria-hidden="true" />
      </a>
    </header>
  );
}

/**
 * Offers an account to people whose progress is only on this device. Without a server, people who
 * have an account on this device can't get a better one.
 */
function DeviceOnlyNote({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const isLocal = useAppStore((state) => state.session?.mode === 'local');
  if (!isLocal || (profile.phone && apiBase() === null)) return null;
  return (
    <a className={styles.note} href="#/auth/register">
      <Link2 size={24} aria-hidden="true" />
      <span>
        <b>{t('profile.local')}</b>
        {t('profile.linkText')}
      </span>
      <ChevronRight size={20} aria-hidden="true" />
    </a>
  );
}
