import { useState } from 'react';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { Hero } from '../../ui/art/hero';
import { durationText } from '../../ui/format';
import page from '../../ui/page.module.css';
import { DailyChest } from './daily-chest';
import { DailyQuests } from './daily-quests';
import { MonthChallenge } from './month-challenge';
import styles from './quests-screen.module.css';
import { WeekPathCard } from './week-path-card';

/** Short goals and their rewards: of the day, the week and the month. */
export default function QuestsScreen() {
  const { t, locale } = useI18n<'game'>();
  const now = useAppStore((state) => state.now);
  const hero = useAppStore((state) => state.game.hero);
  const outfit = useAppStore((state) => state.game.outfit);
  const { today, streak, quests } = useGameSummary();
  const [openedAt, setOpenedAt] = useState(0);
  const celebrate = () => setOpenedAt(Date.now());
  const isAllDone = quests.every(({ claimed }) => claimed);
  return (
    <div className={page.page}>
      <Confetti run={openedAt} />
      <header className={styles.head}>
        <h1>{t('quests.title')}</h1>
        <p>{t('quests.resets', { t: durationText(nextMidnight(now) - now, locale) })}</p>
      </header>
      <DailyQuests />
      <DailyChest onOpen={celebrate} />
      <MonthChallenge />
      <WeekPathCard today={today} streak={streak.streak} onOpen={celebrate} />
      <Hero
        className={styles.hero}
        id={hero}
        outfit={outfit}
        mood={isAllDone ? 'happy' : 'idle'}
        size={96}
        label=""
      />
    </div>
  );
}

/** By the calendar: where clocks change, a day has 23 or 25 hours. */
function nextMidnight(now: number): number {
  return new Date(now).setHours(24, 0, 0, 0);
}
