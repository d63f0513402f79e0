import { Check, X } from 'lucide-react';
import { hapticFeedback } from '../../core/bridge';
import { sfx } from '../sounds';
import styles from './option-list.module.css';
import { useDigitKeys } from './use-digit-keys';
import type { ExerciseStatus } from './widget';

type OptionListProps = {
  options: string[];
  /** Indexes of the options in the order shown. */
  order: number[];
  selected: number[];
  onPick: (option: number) => void;
  status: ExerciseStatus;
  /** The right options; shown once the answer is checked. */
  correct: number[];
  disabled: boolean;
  multi?: boolean;
  /** Enter on the option that is already chosen. */
  onSubmit?: () => void;
};

const longOption = 28;

export function OptionList({
  options,
  order,
  selected,
  onPick,
  status,
  correct,
  disabled,
  multi,
  onSubmit,
}: OptionListProps) {
  const pick = (option: number) => {
    sfx.select();
    hapticFeedback('tap');
    onPick(option);
  };
  useDigitKeys(order.length, (place) => pick(order[place]!), !disabled);

  const markOf = (option: number) => {
    if (status === 'idle') return selected.includes(option) ? 'sel' : undefined;
    if (correct.includes(option)) return 'ok';
    return selected.includes(option) ? 'bad' : 'rest';
  };

  return (
    <div
      className={styles.options}
      data-long={options.some((text) => text.length > longOption) || undefined}
      role={multi ? 'group' : 'radiogroup'}
    >
      {order.map((option, place) => {
        const mark = markOf(option);
        return (
          <button
            key={option}
            type="button"
            className={styles.option}
            {...{ role: multi ? 'checkbox' : 'radio', 'aria-checked': selected.includes(option) }}
            data-state={mark}
            disabled={disabled}
            onClick={() => pick(option)}
            onKeyDown={(event) => {
              if (event.key !== 'Enter' || multi || !selected.includes(option)) return;
              event.preventDefault();
              onSubmit?.();
            }}
          >
            <span className={styles.hint} aria-hidden="true">
              {mark === 'ok' ? <Check /> : mark === 'bad' ? <X /> : place + 1}
            </span>
            <span>{options[option]}</span>
          </button>
        );
      })}
    </div>
  );
}
