import { useRef, useState } from 'react';
import type { ArenaStatus } from '../../core/engine/game/arena-status';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { accentColorVars } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { FilterRow } from '../../ui/filter-chips';
import page from '../../ui/page.module.css';
import { Spinner } from '../../ui/spinner';
import { tabId } from '../../ui/tabs';
import { useReloadAfter } from '../use-reload-after';
import { useArenaCourses } from './arena-courses';
import styles from './arena-screen.module.css';
import { loadArena } from './arena-side';
import { BotNote } from './bot-note';
import { DuelCard } from './duel-card';
import { RatingPanel } from './rating-panel';
import { RecentGames } from './recent-games';
import { TourneyCard } from './tourney-card';

const panelId = 'arena-games';

/**
 * The course chosen last, for those who come back from a match. `current` is what the current
 * course was then: once the learner has another one, the choice no longer counts.
 */
let choice = { current: '', id: '' };

/** Where duels and the day's tournament begin. */
export default function ArenaScreen() {
  const { t, L } = useI18n<'game'>();
  const courses = useArenaCourses();
  const locale = useAppStore((state) => state.locale);
  const first = courses[0]!.id;
  const [chosen, setChosen] = useState(choice.current === first ? choice.id : first);
  const choose = (id: string) => {
    choice = { current: first, id };
    setChosen(id);
  };
  const course = courses.find(({ id }) => id === chosen) ?? courses[0]!;
  const { data, error, waiting, retry } = useFetched(`${course.id} ${locale}`, () =>
    loadArena(course.id),
  );
  // The last course stays on screen until the next one is there.
  const latest = useRef<ArenaStatus>(undefined);
  latest.current = data ?? latest.current;
  const status = latest.current;
  useReloadAfter(status?.tourney?.endsAt, retry);

  if (error) {
    return (
      <EmptyState
        page
        title={t('arena.online')}
        mood="sad"
        action={
          <Button block loading={waiting} onClick={retry}>
            {t('common.retry')}
          </Button>
        }
      />
    );
  }
  return (
    <div className={page.page} style={accentColorVars(course.color)}>
      <header className={styles.head}>
        <h1>{t('arena.title')}</h1>
        <p>{t('arena.subtitle')}</p>
      </header>
      {status ? <RatingPanel status={status} /> : <Spinner />}
      {courses.length > 1 && (
        <FilterRow
          label={t('arena.course')}
          panel={panelId}
          value={course.id}
          onChange={choose}
          options={courses.map(({ id, title }) => ({ value: id, label: L(title) }))}
        />
      )}
      {status && (
        <>
          <div
            className={styles.games}
            id={panelId}
            role="tabpanel"
            aria-labelledby={tabId(panelId, course.id)}
            aria-busy={!data}
            tabIndex={-1}
          >
            <DuelCard course={course.id} rewardedLeft={status.rewardedLeft} />
            <TourneyCard course={course.id} tourney={status.tourney} />
          </div>
          <RecentGames games={status.recent} />
          <BotNote />
          {status.demo && <p className={styles.demo}>{t('arena.demoNote')}</p>}
        </>
      )}
    </div>
  );
}
