import { Check, type LucideIcon, X } from 'lucide-react';
import { useMemo, useRef } from 'react';
import { hapticFeedback } from '../../core/device/bridge';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { sfx } from '../../ui/sounds';
import { BreakableText, longestPartWidth, longestTileCode } from './breakable-text';
import styles from './option-list.module.css';
import { useDigitKeys } from './use-digit-keys';
import type { ExerciseStatus } from './widget';

type OptionListProps = {
  options: string[];
  /** Indexes of the options as they are shown; a digit key picks by this place. */
  order: number[];
  selected: number[];
  onPick: (option: number) => void;
  status: ExerciseStatus;
  /** The right options; shown once the answer is checked. */
  correct: number[];
  /** Any number of options can be picked. */
  multi?: boolean;
  mono?: boolean;
  lang?: string | undefined;
  /** Short options stand in rows too, not in tiles. */
  rows?: boolean;
  /** By option index. */
  icons?: LucideIcon[];
};

/** Longest text and longest word for a tile, in characters. Children's type is larger. */
const tileText = { text: 28, word: 13 };
const kidsTileText = { text: 20, word: 11 };
const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

export function OptionList({
  options,
  order,
  selected,
  onPick,
  status,
  correct,
  multi,
  mono,
  lang,
  rows,
  icons,
}: OptionListProps) {
  const { t } = useI18n();
  const kids = useAppStore((state) => state.profile?.ageGroup === 'kids');
  const fits = kids ? kidsTileText : tileText;
  const [longest, longestShown] = useMemo(
    () => [longestPartWidth(options), longestPartWidth(options, mono)],
    [options, mono],
  );
  const room = mono ? longestTileCode : fits.text;
  const isLong = longest > fits.word || options.some((text) => text.length > room);
  const disabled = status !== 'idle';
  const pick = (option: number) => {
    sfx.select();
    hapticFeedback('tap');
    onPick(option);
  };
  const group = useRef<HTMLFieldSetElement>(null);
  const pickByKey = (place: number) => {
    pick(order[place]!);
    // Otherwise Enter would press again what was clicked before: another option, or "Listen".
    if (!multi) (group.current!.children[place] as HTMLElement).focus({ preventScroll: true });
  };
  useDigitKeys(order.length, pickByKey, !disabled);

  const stateOf = (option: number) => {
    if (!disabled) return selected.includes(option) ? 'sel' : undefined;
    if (correct.includes(option)) return 'ok';
    return selected.includes(option) ? 'bad' : 'rest';
  };

  return (
    <fieldset
      ref={group}
      className={styles.options}
      data-long={rows || isLong || undefined}
      data-rows={rows || undefined}
      data-mono={mono || undefined}
      role={multi ? undefined : 'radiogroup'}
      aria-label={t('ex.options')}
      style={{ '--longest': longestShown }}
    >
      {order.map((option, place) => {
        const state = stateOf(option);
        const checked = selected.includes(option);
        const Icon = icons?.[option];
        return (
          <button
            key={option}
            type="button"
            {...{ role: multi ? 'checkbox' : 'radio', 'aria-checked': checked }}
            className={styles.option}
            lang={lang}
            data-state={state}
            disabled={disabled}
            onClick={({ currentTarget, detail }) => {
              pick(option);
              // After a click, the next Enter is meant to check, and would choose this one again.
              if (multi && checked && detail > 0) currentTarget.blur();
            }}
            onKeyDown={(event) => {
              const step = steps[event.key];
              if (!step) return;
              event.preventDefault();
              const all = event.currentTarget.parentElement!.children;
              const next = all[(place + step + all.length) % all.length];
              (next as HTMLElement).focus();
            }}
          >
            <span className={styles.top} aria-hidden="true">
              <span className={styles.hint}>
                {state === 'ok' ? <Check /> : state === 'bad' ? <X /> : place + 1}
              </span>
              {Icon && <Icon className={styles.icon} />}
            </span>
            <span className={styles.text}>
              <BreakableText text={options[option]!} />
            </span>
          </button>
        );
      })}
    </fieldset>
  );
}
