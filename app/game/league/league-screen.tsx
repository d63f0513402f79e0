import { useState } from 'react';
import { isChild } from '../../core/engine/account/profile';
import type { LeagueScope } from '../../core/engine/calls';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { ButtonLink } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { SegmentedControl } from '../../ui/form/segmented';
import page from '../../ui/page.module.css';
import { PageSpinner } from '../../ui/spinner';
import { tabId } from '../../ui/tabs';
import { LastWeek, useLastWeek } from './last-week';
import { LeagueHead } from './league-head';
import styles from './league-screen.module.css';
import { LeagueTable } from './league-table';
import { useLeagueBoard } from './use-league-board';

const panelId = 'league-table';

/** This week's ranking by XP: in the learner's group, in the class and among friends. */
export default function LeagueScreen() {
  const { t } = useI18n<'game'>();
  const [scope, setScope] = useState<LeagueScope>('league');
  const [promotions, setPromotions] = useState(0);
  const { board, waiting } = useLeagueBoard(scope);
  const { result, drop } = useLastWeek(board?.endsAt);
  const isLeague = scope === 'league';
  return (
    <div className={`${page.page} ${styles.page}`}>
      <Confetti run={promotions} count={140} />
      <SegmentedControl
        label={t('league.title')}
        panel={panelId}
        value={scope}
        onChange={setScope}
        options={[
          { value: 'league', label: t('league.tabLeague') },
          { value: 'class', label: t('league.tabClass') },
          { value: 'friends', label: t('league.tabFriends') },
        ]}
      />
      <div
        className={styles.panel}
        id={panelId}
        role="tabpanel"
        aria-labelledby={tabId(panelId, scope)}
        tabIndex={-1}
      >
        {result && (
          // Only hidden on the other tabs: the answer to its button may still be on its way.
          <div hidden={!isLeague}>
            <LastWeek
              result={result}
              onClaimed={(isUp) => {
                if (isUp) setPromotions((count) => count + 1);
                drop();
              }}
            />
          </div>
        )}
        {isLeague && board && <LeagueHead board={board} />}
        {isLeague && board?.preview && <p className={styles.note}>{t('league.previewHint')}</p>}
        {isLeague && board?.demo && (
          <p className={styles.note} data-demo>
            {t('league.demo')}
          </p>
        )}
        {waiting ? (
          <PageSpinner />
        ) : board && board.rows.length > 0 ? (
          <LeagueTable board={board} />
        ) : (
          <NobodyThere scope={scope} />
        )}
        {isLeague && board?.rows.some(({ bot }) => bot) && (
          <p className={styles.note}>{t('league.botNote')}</p>
        )}
      </div>
    </div>
  );
}

function NobodyThere({ scope }: { scope: LeagueScope }) {
  const { t } = useI18n<'game'>();
  const child = useAppStore(({ profile }) => isChild(profile));
  if (scope === 'class') return <EmptyState title={t('league.noClass')} />;
  if (scope === 'friends') {
    // Children get no button to invite others: their profile has none either.
    if (child) return <EmptyState title={t('league.noFriendsYet')} />;
    const invite = <ButtonLink href="#/invite">{t('profile.invite')}</ButtonLink>;
    return <EmptyState title={t('league.noFriends')} action={invite} />;
  }
  return (
    <EmptyState
      title={t('league.empty')}
      action={<ButtonLink href="#/learn">{t('nav.learn')}</ButtonLink>}
    />
  );
}
