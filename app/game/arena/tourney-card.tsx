import { Clock, ListOrdered, Medal, Trophy, Users } from 'lucide-react';
import type { TourneyInfo } from '../../core/engine/game/arena-status';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { durationText, formatNumber } from '../../ui/format';
import { navigate } from '../../ui/router';
import { GameCard } from './game-card';
import { MiniBoard } from './mini-board';
import styles from './tourney-card.module.css';

interface TourneyCardProps {
  course: string;
  tourney: TourneyInfo | null;
}

export function TourneyCard({ course, tourney }: TourneyCardProps) {
  const { t } = useI18n<'game'>();
  return (
    <GameCard icon="trophy" course={course} title={t('arena.tourney.title')}>
      {tourney ? <Tourney course={course} tourney={tourney} /> : <p>{t('arena.online')}</p>}
    </GameCard>
  );
}

function Tourney({ course, tourney }: { course: string; tourney: TourneyInfo }) {
  const { t, locale } = useI18n<'game'>();
  const now = useAppStore((state) => state.now);
  const { unitTitle, total, endsAt, players, state, mine, top } = tourney;
  const toBoard = () => navigate(`/arena/board/${course}`);
  const isDone = state === 'done';
  return (
    <>
      <b>{t('arena.unitLabel', { unit: unitTitle ?? '' })}</b>
      <p>{t('arena.tourney.text', { n: total })}</p>
      <ul className={styles.facts}>
        <li>
          <Clock size={18} aria-hidden="true" />
          {t('arena.tourney.ends', { t: durationText(endsAt - now, locale) })}
        </li>
        <li>
          <Users size={18} aria-hidden="true" />
          {t('arena.tourney.players', { n: formatNumber(players, locale) })}
        </li>
        {isDone && mine && (
          <li className={styles.mine}>
            <Medal size={18} aria-hidden="true" />
            <span>
              <b>{t('arena.tourney.place', { n: mine.place })}</b>
              {`\u00a0· ${t('arena.tourney.score', { n: formatNumber(mine.score) })}`}
            </span>
          </li>
        )}
      </ul>
      <MiniBoard rows={top} />
      {isDone ? (
        <>
          <Button block variant="secondary" onClick={toBoard}>
            {t('arena.tourney.board')}
          </Button>
          <p>{t('arena.tourney.done')}</p>
        </>
      ) : (
        <div className={styles.ways}>
          <Button
            block
            size="lg"
            variant="secondary"
            icon={<Trophy size={22} aria-hidden="true" />}
            onClick={() => navigate(`/arena/play/tourney/${course}`)}
          >
            {t(state === 'open' ? 'arena.tourney.cont' : 'arena.tourney.btn')}
          </Button>
          <Button
            size="lg"
            variant="secondary"
            aria-label={t('arena.tourney.board')}
            title={t('arena.tourney.board')}
            onClick={toBoard}
          >
            <ListOrdered size={22} aria-hidden="true" />
          </Button>
        </div>
      )}
    </>
  );
}
