import { Check, Gift, Lock, Snowflake } from 'lucide-react';
import type { WeekSummary } from '../../core/engine/progress/quests';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { countText } from '../../ui/format';
import { collect } from './collect';
import styles from './week-chests.module.css';

interface WeekChestsProps extends Pick<WeekSummary, 'chests' | 'active'> {
  onOpen: (() => void) | undefined;
}

export function WeekChests({ chests, active, onOpen }: WeekChestsProps) {
  const { t, p, locale } = useI18n<'game'>();
  return (
    <ul className={styles.chests}>
      {chests.map(({ id, days, coins, freeze, claimed, ready }) => {
        const Icon = claimed ? Check : ready ? Gift : Lock;
        const left = days - active;
        return (
          <li key={id} tabIndex={-1} data-state={claimed ? 'claimed' : ready ? 'ready' : undefined}>
            <Icon size={26} aria-hidden="true" />
            <b>{countText(locale, days, 'day')}</b>
            <span className={styles.coins}>
              <CoinIcon size={18} />
              {coins}
            </span>
            {freeze > 0 && (
              <small>
                <Snowflake size={16} aria-hidden="true" />
                {t('quests.weekFreeze')}
              </small>
            )}
            <div className={styles.foot}>
              {claimed ? (
                t('quests.claimed')
              ) : ready ? (
                <Button
                  size="sm"
                  block
                  onClick={({ currentTarget }) =>
                    collect(currentTarget, { t: 'chest', chest: id, coins }) && onOpen?.()
                  }
                >
                  {t('quests.weekChestOpen')}
                </Button>
              ) : (
                t('quests.weekChestLocked', { n: left, w: p('day', left) })
              )}
            </div>
          </li>
        );
      })}
    </ul>
  );
}
