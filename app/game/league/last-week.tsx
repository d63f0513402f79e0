import { Gift } from 'lucide-react';
import { call } from '../../core/api/call';
import type { LeagueResult } from '../../core/engine/calls';
import { leagueTiers } from '../../core/engine/game/league';
import { useFetched } from '../../core/fetched';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { formatNumber } from '../../ui/format';
import { focusRow } from '../focus-row';
import { useReloadAfter } from '../use-reload-after';
import styles from './last-week.module.css';
import { LeagueBadge } from './league-badge';
import { sendWaiting } from './send-waiting';

const outcomes = {
  up: 'league.resultUp',
  down: 'league.resultDown',
  stay: 'league.resultStay',
} as const;

/** The learner's result in last week's league, until the reward is collected. */
export function useLastWeek(endsAt: number | undefined) {
  const isOnServer = useAppStore((state) => state.session?.mode === 'server');
  const { data, replace, retry } = useFetched(isOnServer ? 'last week' : undefined, async () => {
    await sendWaiting();
    return (await call('GET /api/league/result')).result;
  });
  useReloadAfter(endsAt, retry);
  return { result: data?.claimed === false ? data : undefined, drop: () => replace(null) };
}

interface LastWeekProps {
  result: LeagueResult;
  /** Says whether the learner has moved up. */
  onClaimed: (isUp: boolean) => void;
}

export function LastWeek({ result, onClaimed }: LastWeekProps) {
  const { t, L } = useI18n<'game'>();
  const toast = useAppStore((state) => state.toast);
  const { busy, run } = useOneRequest();
  const { outcome, newTier, rank, size, xp, coins } = result;

  const claim = (button: Element) =>
    run(
      async () => {
        const { result: claimed } = await call('POST /api/league/claim');
        await useAppStore.getState().sync(true);
        return claimed;
      },
      ({ outcome, coins: n }) => {
        toast(n > 0 ? t('quests.chestReward', { n }) : t('league.claimed'), 'success');
        focusRow(button);
        onClaimed(outcome === 'up');
      },
      () => toast(t('errors.generic'), 'error'),
    );

  return (
    <section className={styles.card}>
      <h2>
        <Gift size={20} aria-hidden="true" />
        {t('league.resultTitle')}
      </h2>
      <div className={styles.result}>
        <LeagueBadge tier={newTier} size={64} />
        <p>
          <b>{t(outcomes[outcome] ?? outcomes.stay, { league: L(leagueTiers[newTier]?.title) })}</b>
          <small>{t('league.resultPlace', { n: rank + 1, size, xp: formatNumber(xp) })}</small>
        </p>
      </div>
      <Button
        block
        loading={busy}
        icon={coins > 0 && <CoinIcon size={22} />}
        onClick={(event) => claim(event.currentTarget)}
      >
        {coins > 0 ? t('league.claim', { n: coins }) : t('league.claimNoCoins')}
      </Button>
    </section>
  );
}
