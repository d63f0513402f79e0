import { courseColor, useCourseContent } from '../../core/course-content';
import { leagueTiers } from '../../core/engine/game/league';
import { currentCourseId } from '../../core/engine/learn/current-course';
import { begunLanguages } from '../../core/engine/progress/course-progress';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { useRewardWaits } from '../../core/waiting-rewards';

export interface PracticeTile {
  to: string;
  icon: string;
  color: string;
  title: string;
  hint: string;
  /** Something waits there to be collected. */
  dot?: boolean;
}

/** For everybody. */
export function usePracticeTiles(): PracticeTile[] {
  const { t, locale } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const hasLanguage = useAppStore((state) => begunLanguages(state.game.courses).length > 0);
  const { course } = useCourseContent(profile?.course ?? 'python');
  const { quests, weekXp, heartsFree } = useGameSummary();
  const dot = useRewardWaits();
  const claimed = quests.filter((quest) => quest.claimed).length;
  const tiles: PracticeTile[] = [
    {
      to: '/quests',
      icon: 'check-circle',
      color: '#22B573',
      title: t('quests.title'),
      hint: `${claimed}/${quests.length}`,
      dot,
    },
    {
      to: '/league',
      icon: 'trophy',
      color: leagueTiers[0]!.color,
      title: t('league.title'),
      hint: `${t('league.week')}: ${weekXp}`,
    },
    {
      to: '/practice/mix',
      icon: 'puzzle',
      color: courseColor(currentCourseId(profile, locale)),
      title: t('practice.mix'),
      hint: t(heartsFree ? 'practice.mixHintKids' : 'practice.mixHint'),
    },
  ];
  // Most courses have no glossary, so their deck of cards would be empty.
  if (!course || course.glossary?.length) {
    tiles.push({
      to: '/practice/cards',
      icon: 'layers',
      color: '#A27BFF',
      title: t('practice.cards'),
      hint: t('practice.cardsHint'),
    });
  }
  if (hasLanguage) {
    tiles.push({
      to: '/practice/listen',
      icon: 'book-open-text',
      color: '#3AA8F0',
      title: t('practice.listen'),
      hint: t('practice.listenHint'),
    });
  }
  return tiles;
}

/** For everybody but children. */
export function useMoreTiles(): PracticeTile[] {
  const { t } = useI18n();
  const best = useAppStore((state) => state.game.stats.blitzBest);
  const record = best > 0 ? `\u00a0· ${t('blitz.best', { n: best })}` : '';
  return [
    {
      to: '/arena',
      icon: 'swords',
      color: '#E8415C',
      title: t('practice.arena'),
      hint: t('practice.arenaHint'),
    },
    {
      to: '/practice/blitz',
      icon: 'zap',
      color: '#F28C28',
      title: t('practice.blitz'),
      hint: t('practice.blitzHint') + record,
    },
    {
      to: '/sandbox',
      icon: 'terminal',
      color: '#5B7CFF',
      title: t('practice.sandbox'),
      hint: t('practice.sandboxHint'),
    },
    {
      to: '/videos',
      icon: 'target',
      color: '#FF6FA3',
      title: t('practice.videos'),
      hint: t('practice.videosHint'),
    },
    {
      to: '/glossary',
      icon: 'book-a',
      color: '#17A589',
      title: t('practice.glossary'),
      hint: t('practice.glossaryHint'),
    },
  ];
}
