import type { MatchExercise } from '../../content/dsl';
import { looksLikeCode } from '../exercise/looks-like-code';
import { MissedSign } from '../exercise/missed-sign';
import styles from './pairs-answer.module.css';

interface PairsAnswerProps {
  ex: MatchExercise;
  missed: number[];
}

/** The right pairs, first those that were not found at once. */
export function PairsAnswer({ ex: { pairs }, missed }: PairsAnswerProps) {
  const order = [...new Set([...missed, ...pairs.keys()])];
  return (
    <ul className={styles.pairs} data-mono={looksLikeCode(pairs.flat()) || undefined}>
      {order.map((pair) => {
        const isMissed = missed.includes(pair);
        return (
          <li key={pair} data-missed={isMissed || undefined}>
            {pairs[pair]!.join(' — ')} {isMissed && <MissedSign pair={pair} missed={missed} />}
          </li>
        );
      })}
    </ul>
  );
}
