import { Snowflake } from 'lucide-react';
import { addDays } from '../core/engine/days';
import { gameConfig } from '../core/engine/progress/game-config';
import { freezeItem } from '../core/engine/progress/shop';
import { freezesHeld } from '../core/engine/progress/streak';
import { useGameSummary } from '../core/selectors';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { buy } from '../game/buy';
import { PriceButton } from '../game/price-button';
import { FlameIcon } from '../ui/art/icons';
import { Sheet } from '../ui/sheet';
import { StudyDay } from '../ui/study-day';
import styles from './streak-sheet.module.css';

export function StreakSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t, p, L } = useI18n();
  const { today, streak } = useGameSummary();
  const held = useAppStore(({ game }) => freezesHeld(game));
  const week = Array.from({ length: 7 }, (_, i) => addDays(today, i - 6));

  return (
    <Sheet open={open} onClose={onClose} closeButton label={t('profile.streak')}>
      <div className={styles.body}>
        <FlameIcon size={88} off={!streak.doneToday} />
        <p className={styles.number}>{streak.streak}</p>
        <p className={styles.best}>
          {p('day', streak.streak)} · {t('profile.bestStreak')}: {streak.best}
        </p>
        <ol className={styles.week}>
          {week.map((day) => (
            <StudyDay
              key={day}
              day={day}
              today={today}
              frozenSign={<Snowflake size={18} aria-hidden="true" />}
            />
          ))}
        </ol>
        <p>{t(streak.doneToday ? 'result.streakText' : 'learn.heroTipContinue')}</p>
        <div className={styles.freeze}>
          <Snowflake size={24} aria-hidden="true" />
          <div>
            <b>
              {t('shop.have', { n: held })} / {gameConfig.freezeMax}
            </b>
            <p>{L(freezeItem.desc)}</p>
          </div>
          <PriceButton
            name={L(freezeItem.title)}
            price={freezeItem.price}
            disabled={held >= gameConfig.freezeMax}
            onClick={() => buy(freezeItem.id, freezeItem.price)}
          />
        </div>
      </div>
    </Sheet>
  );
}
