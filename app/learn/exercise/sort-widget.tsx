import { Check, X } from 'lucide-react';
import { useState } from 'react';
import type { SortExercise } from '../../content/dsl';
import { sfx } from '../../ui/sounds';
import { longestPartWidth } from './breakable-text';
import { shuffleIndices } from './shuffle';
import styles from './sort-widget.module.css';
import type { WidgetProps } from './widget';

const none = -1;

export function SortWidget({ ex, setAnswer, status }: WidgetProps<SortExercise>) {
  const [order] = useState(() => shuffleIndices(ex.items.length));
  const [chosen, setChosen] = useState(() => ex.items.map(() => none));

  const choose = (item: number, category: number) => {
    sfx.select();
    const next = chosen.map((old, i) => (i === item ? category : old));
    setChosen(next);
    setAnswer(next.includes(none) ? null : next);
  };

  const stateOf = (item: number, category: number) => {
    const isChosen = chosen[item] === category;
    if (status === 'idle') return isChosen ? 'sel' : undefined;
    if (ex.items[item]![1] === category) return 'ok';
    return isChosen ? 'bad' : 'rest';
  };

  return (
    <ul
      className={styles.items}
      style={{ '--columns': ex.categories.length, '--longest': longestPartWidth(ex.categories) }}
    >
      {order.map((item) => {
        const [text] = ex.items[item]!;
        return (
          <li key={item}>
            <span id={`sort-${item}`} className={styles.text}>
              {text}
            </span>
            <fieldset className={styles.categories} aria-labelledby={`sort-${item}`}>
              {ex.categories.map((name, category) => {
                const state = stateOf(item, category);
                const isChosen = chosen[item] === category;
                return (
                  <button
                    key={name}
                    type="button"
                    data-state={state}
                    aria-pressed={isChosen}
                    disabled={status !== 'idle'}
                    onClick={() => choose(item, category)}
                  >
                    <span>{name}</span>
                    {state === 'ok' && <Check />}
                    {state === 'bad' && <X />}
                  </button>
                );
              })}
            </fieldset>
          </li>
        );
      })}
    </ul>
  );
}
