import { Swords } from 'lucide-react';
import type { LeagueBoard } from '../../core/engine/calls';
import { leagueConfig, leagueTiers } from '../../core/engine/game/league';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { ButtonLink } from '../../ui/button';
import { durationText } from '../../ui/format';
import { LeagueBadge } from './league-badge';
import styles from './league-head.module.css';

/** The learner's league of this week among all leagues, and the time left. */
export function LeagueHead({ board }: { board: LeagueBoard }) {
  const { t, L, locale } = useI18n<'game'>();
  const { tier, endsAt } = board;
  const now = useAppStore((state) => state.now);
  const { promote: p, demote: d } = leagueConfig;
  const left = t('league.ends', { t: durationText(endsAt - now, locale) });
  return (
    <header className={styles.head}>
      <div className={styles.tiers}>
        {leagueTiers.map((row) => (
          <LeagueBadge
            key={row.id}
            tier={row.tier}
            size={row.tier === tier ? 52 : 26}
            dim={row.tier !== tier}
          />
        ))}
      </div>
      <h1>
        {L(leagueTiers[tier]?.title)} {t('league.title').toLowerCase()}
      </h1>
      <p>
        {endsAt > 0 && left.replace(/\.?$/, '. ')}
        {t('league.rules', { p, d })}
      </p>
      <ButtonLink href="#/arena" variant="secondary" size="sm">
        <Swords size={20} aria-hidden="true" />
        {t('league.arenaBtn')}
      </ButtonLink>
    </header>
  );
}
