import { useState } from 'react';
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
  // The awaited heart is drawn larger, and stays so after it has come.
  const [awaited] = useState(hearts);
  const share = (now - heartsAt) / (heartsNextAt - heartsAt);
  return (
    <div className={styles.hearts} aria-hidden="true">
      {Array.from({ length: gameConfig.heartsMax }, (_, k) => {
        const size = k === awaited ? 44 : 32;
        return (
          <BumpOnChange key={k} value={k < hearts ? 1 : 0}>
            <span className={styles.heart}>
              <HeartIcon size={size} empty={k >= hearts} />
              {k === hearts && (
                <span className={styles.filling} style={{ '--share': share }}>
                  <HeartIcon size={size} />
                </span>
              )}
            </span>
          </BumpOnChange>
        );
      })}
    </div>
  );
}
