import { Swords, Trophy } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import { isOnPodium } from '../../core/engine/game/arena';
import type { ArenaLogEntry } from '../../core/engine/game/arena-record';
import { useI18n } from '../../core/text';
import { formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { RatingDelta } from './rating-delta';
import styles from './recent-games.module.css';

export function RecentGames({ games }: { games: readonly ArenaLogEntry[] }) {
  const { t } = useI18n<'game'>();
  return (
    <section className={page.section}>
      <h2>{t('arena.recent')}</h2>
      {games.length === 0 ? (
        <p className={styles.empty}>{t('arena.empty')}</p>
      ) : (
        <ul className={page.card}>
          {games.map((game) => (
            <RecentGame key={game.id} game={game} />
          ))}
        </ul>
      )}
    </section>
  );
}

function RecentGame({ game }: { game: ArenaLogEntry }) {
  const { t, L } = useI18n<'game'>();
  const { kind, course, place, score, oppScore, delta } = game;
  const isTourney = kind === 'tourney';
  const result = isTourney ? (isOnPodium(place) ? 'win' : 'draw') : (game.result ?? 'draw');
  const Icon = isTourney ? Trophy : Swords;
  const title = catalogEntry(course)?.title;
  const points = isTourney
    ? t('arena.tourney.score', { n: formatNumber(score) })
    : `${formatNumber(score)} : ${formatNumber(oppScore ?? 0)}`;
  return (
    <li className={styles.game}>
      <span className={styles.tile} data-result={result}>
        <Icon size={20} strokeWidth={2.2} aria-hidden="true" />
      </span>
      <span className={styles.words}>
        <b>{isTourney ? t('arena.placeN', { n: place ?? 0 }) : t(`arena.${result}`)}</b>
        <small>
          {title ? L(title) : course}
          {`\u00a0· ${points}`}
        </small>
      </span>
      {!!delta && <RatingDelta delta={delta} />}
    </li>
  );
}
