import { ChevronDown, Infinity as InfinityIcon, Zap } from 'lucide-react';
import { useState } from 'react';
import { catalogEntry, courseCatalog } from '../core/catalog/catalog';
import { isTeacherOrOwner } from '../core/engine/learn/access';
import { currentCourseId } from '../core/engine/learn/current-course';
import { useGameSummary } from '../core/selectors';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import HeartsSheet from '../learn/hearts/hearts-sheet';
import { CoinIcon, FlameIcon, HeartIcon, IconTile } from '../ui/art/icons';
import { durationText, formatNumber } from '../ui/format';
import { hasScreen } from '../ui/router';
import { BumpOnChange } from './bump-on-change';
import { CourseSwitcher } from './course-switcher';
import { StreakSheet } from './streak-sheet';
import styles from './top-bar.module.css';

export function TopBar() {
  const { t, L, locale } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const coins = useAppStore((state) => state.game.coins);
  const { streak, hearts, heartsFree, boostLeft } = useGameSummary();
  const [sheet, setSheet] = useState<'course' | 'hearts' | 'streak'>();
  const close = () => setSheet(undefined);

  const course = catalogEntry(currentCourseId(profile, locale)) ?? courseCatalog[0]!;
  const tile = <IconTile icon={course.icon} color={course.color} size="sm" />;
  const isSchoolStaff = isTeacherOrOwner(profile?.role);
  const balance = formatNumber(coins);

  return (
    <header className={styles.bar}>
      {isSchoolStaff ? (
        tile
      ) : (
        <button
          type="button"
          className={styles.course}
          aria-label={`${L(course.title)}: ${t('learn.changeCourse')}`}
          onClick={() => setSheet('course')}
        >
          {tile}
          <span className={styles.name}>{L(course.title)}</span>
          <ChevronDown size={18} aria-hidden="true" />
        </button>
      )}
      <div className={styles.spacer} />
      <button
        type="button"
        className={styles.count}
        aria-label={`${t('profile.streak')}: ${streak.streak}`}
        onClick={() => setSheet('streak')}
      >
        <FlameIcon size={22} off={!streak.doneToday} />
        <BumpOnChange value={streak.streak}>{streak.streak}</BumpOnChange>
      </button>
      <button
        type="button"
        className={styles.count}
        aria-label={`${t('hearts.title')}: ${heartsFree ? '∞' : hearts}`}
        onClick={() => setSheet('hearts')}
      >
        <HeartIcon size={22} />
        {heartsFree ? (
          <InfinityIcon size={20} aria-hidden="true" />
        ) : (
          <BumpOnChange value={hearts}>{hearts}</BumpOnChange>
        )}
      </button>
      {!isSchoolStaff && <CoinCount balance={balance} coins={coins} />}
      {boostLeft > 0 && (
        <span className={styles.boost}>
          <Zap size={14} fill="currentColor" aria-hidden="true" />
          {` ×2 · ${durationText(boostLeft, locale)}`}
        </span>
      )}
      <span className={styles.hidden}>{L(course.title)}</span>
      <CourseSwitcher open={sheet === 'course'} onClose={close} />
      <HeartsSheet open={sheet === 'hearts'} onClose={close} />
      <StreakSheet open={sheet === 'streak'} onClose={close} />
    </header>
  );
}

function CoinCount({ balance, coins }: { balance: string; coins: number }) {
  const { t } = useI18n();
  const content = (
    <>
      <CoinIcon size={20} />
      <BumpOnChange value={coins}>{balance}</BumpOnChange>
    </>
  );
  const name = `${t('shop.balance')}: ${balance}`;
  return hasScreen('/shop') ? (
    <a className={styles.count} href="#/shop" aria-label={name}>
      {content}
    </a>
  ) : (
    <span className={styles.count} role="img" aria-label={name}>
      {content}
    </span>
  );
}
