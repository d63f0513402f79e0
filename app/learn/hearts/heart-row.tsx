import { gameConfig } from '../../core/engine/progress/game-config';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { HeartIcon } from '../../ui/art/icons';
import { BumpOnChange } from '../../ui/bump-on-change';
import styles from './heart-row.module.css';

/** All hearts; the one that comes next fills from below while time passes. */
export function HeartRow() {
  const now = useAppStore((state) => state.now);
  const { hearts, heartsAt, heartsNextAt } = useGameSummary();
  const share = (now - heartsAt) / (heartsNextAt - heartsAt);
  return (
    <div className={styles.hearts} aria-hidden="true">
      {Array.from({ length: gameConfig.heartsMax }, (_, k) => (
        <BumpOnChange key={k} value={k < hearts ? 1 : 0}>
          {k === hearts ? (
            <span className={styles.next} style={{ '--share': share }}>
              <HeartIcon size={44} empty />
              <HeartIcon size={44} />
            </span>
          ) : (
            <HeartIcon size={32} empty={k > hearts} />
          )}
        </BumpOnChange>
      ))}
    </div>
  );
}
