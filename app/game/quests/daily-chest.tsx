import { Gift } from 'lucide-react';
import { useGameSummary } from '../../core/selectors';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import page from '../../ui/page.module.css';
import { collect } from './collect';
import styles from './daily-chest.module.css';

export function DailyChest({ onOpen }: { onOpen: () => void }) {
  const { t } = useI18n<'game'>();
  const { chestId, chestCoins, chestReady, chestOpened } = useGameSummary();
  const open = (button: Element) => {
    if (collect(button, { t: 'chest', chest: chestId, coins: chestCoins })) onOpen();
  };
  return (
    <section
      className={`${page.card} ${styles.card}`}
      tabIndex={-1}
      data-ready={chestReady || undefined}
    >
      <span className={styles.tile} data-opened={chestOpened || undefined}>
        <Gift size={30} aria-hidden="true" />
      </span>
      <div className={styles.words}>
        <h2>{t('quests.chest')}</h2>
        <p data-opened={chestOpened || undefined}>
          {t(chestOpened ? 'quests.claimed' : 'quests.chestHint')}
        </p>
      </div>
      {!chestOpened && (
        <Button
          variant={chestReady ? 'primary' : 'secondary'}
          size="sm"
          disabled={!chestReady}
          onClick={(event) => open(event.currentTarget)}
        >
          {t('quests.chestOpen')}
        </Button>
      )}
    </section>
  );
}
