import { Check } from 'lucide-react';
import { useState } from 'react';
import type { QuestProgress } from '../../core/engine/progress/quests';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Sparks } from '../../ui/art/sparks';
import { Button } from '../../ui/button';
import page from '../../ui/page.module.css';
import { ProgressBar } from '../../ui/progress-bar';
import { collect } from './collect';
import styles from './daily-quests.module.css';

export function DailyQuests() {
  const { t } = useI18n<'game'>();
  const { today, quests } = useGameSummary();
  const claimed = quests.filter((quest) => quest.claimed).length;
  return (
    <section className={page.card}>
      <header className={styles.head}>
        <h2>{t('quests.daily')}</h2>
        <span>
          {claimed}/{quests.length}
        </span>
      </header>
      <ul className={styles.list}>
        {quests.map((quest) => (
          <QuestRow key={`${today} ${quest.id}`} quest={quest} />
        ))}
      </ul>
    </section>
  );
}

function QuestRow({ quest }: { quest: QuestProgress }) {
  const { t, p, L } = useI18n<'game'>();
  const [collected, setCollected] = useState(false);
  const { id, coins, value, target, done, claimed } = quest;

  const take = (button: Element) => {
    // Counts for the day on screen: the store's clock may be a minute behind the real one.
    const { now } = useAppStore.getState();
    if (collect(button, { t: 'quest', quest: id, coins }, now)) setCollected(true);
  };

  return (
    <li className={styles.row} tabIndex={-1}>
      <span className={styles.tile} data-claimed={claimed || undefined}>
        {claimed ? (
          <Check size={24} strokeWidth={2.6} aria-hidden="true" />
        ) : (
          <CoinIcon size={24} />
        )}
        {collected && <Sparks />}
      </span>
      <div className={styles.words}>
        <b>{L(quest.title)}</b>
        <div className={styles.progress}>
          <ProgressBar
            value={value}
            max={target}
            color={done ? 'turq' : 'gold'}
            thin
            label={L(quest.title)}
          />
          <span>
            {quest.metric === 'sec'
              ? `${Math.floor(value / 60)}/${target / 60} ${t('common.min')}`
              : `${value}/${target}`}
          </span>
        </div>
      </div>
      {claimed ? (
        <span className={styles.claimed}>{t('quests.claimed')}</span>
      ) : (
        <Button
          variant={done ? 'primary' : 'secondary'}
          size="sm"
          icon={<CoinIcon size={18} />}
          disabled={!done}
          aria-label={`${t('quests.claim')}: ${coins} ${p('coin', coins)}`}
          onClick={(event) => take(event.currentTarget)}
        >
          {coins}
        </Button>
      )}
    </li>
  );
}
