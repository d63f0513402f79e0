import { Check, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { hapticFeedback } from '../../core/device/bridge';
import { useI18n } from '../../core/text';
import { sfx } from '../../ui/sounds';
import { shuffleIndices } from './shuffle';
import styles from './tile-picker.module.css';
import { useGliding } from './use-gliding';
import type { ExerciseStatus } from './widget';

type TilePickerProps = {
  /** Must not change while the tiles are shown. Equal texts are separate tiles. */
  tokens: string[];
  /** Indexes of the placed tokens, in the order of the answer. */
  picked: number[];
  setPicked: (picked: number[]) => void;
  status: ExerciseStatus;
  mono?: boolean;
  lang?: string | undefined;
  /** Long texts, one below the other. */
  vertical?: boolean;
  numbered?: boolean;
};

export function TilePicker({
  tokens,
  picked,
  setPicked,
  status,
  mono,
  lang,
  vertical,
  numbered,
}: TilePickerProps) {
  const { t } = useI18n();
  const [order] = useState(() => shuffleIndices(tokens.length));
  const picker = useRef<HTMLDivElement>(null);
  const pool = useRef<HTMLFieldSetElement>(null);
  const glide = useGliding(picker);
  const disabled = status !== 'idle';
  const sign = status === 'correct' ? <Check /> : <X />;
  // Invisible copies of all tiles reserve the answer's space from the start, so that the pool below
  // never moves. In a column, the copies of placed tiles come first and the free rows after them.
  const free = order.filter((token) => !picked.includes(token));
  const placeholders = vertical ? [...picked, ...free] : order;

  const place = (token: number) => {
    sfx.select();
    hapticFeedback('tap');
    glide();
    setPicked([...picked, token]);
  };
  const takeBack = (token: number, isByKey: boolean) => {
    sfx.tap();
    glide();
    // The placed tile disappears together with the focus, so its twin in the pool gets the focus.
    // Not after a click: the next Enter is meant to check the answer, and would place it again.
    const tiles = pool.current!.querySelectorAll('button');
    if (isByKey) tiles[order.indexOf(token)]!.focus({ preventScroll: true });
    setPicked(picked.filter((index) => index !== token));
  };

  return (
    <div
      ref={picker}
      className={styles.picker}
      data-fast
      data-vertical={vertical || undefined}
      data-mono={mono || undefined}
    >
      <fieldset className={styles.line} data-state={status} aria-label={t('ex.yourOrder')}>
        {picked.length === 0 && (
          <span className={styles.empty}>{t(vertical ? 'ex.order' : 'ex.build')}</span>
        )}
        <div className={styles.placeholder} aria-hidden="true">
          {placeholders.map((token) => (
            <span
              key={token}
              className={styles.tile}
              data-text={tokens[token]}
              data-free={free.includes(token) || undefined}
            />
          ))}
        </div>
        <div className={styles.placed}>
          {picked.map((token, i) => (
            <button
              key={token}
              type="button"
              className={styles.tile}
              data-glide={token}
              title={t('ex.tapToRemove')}
              disabled={disabled}
              onClick={({ detail }) => takeBack(token, detail === 0)}
            >
              {numbered && <span className={styles.number}>{disabled ? sign : i + 1}</span>}
              <span lang={lang}>{tokens[token]}</span>
            </button>
          ))}
        </div>
        {disabled && !numbered && <span className={styles.sign}>{sign}</span>}
      </fieldset>
      <fieldset ref={pool} className={styles.pool} aria-label={t('ex.options')}>
        {order.map((token) => {
          const used = picked.includes(token);
          return (
            <button
              key={token}
              type="button"
              className={styles.tile}
              lang={lang}
              data-glide={used ? undefined : token}
              data-used={used || undefined}
              disabled={disabled}
              // Not `disabled`: that would take the keyboard focus from a tile just placed.
              aria-disabled={used}
              tabIndex={used ? -1 : undefined}
              onClick={() => used || place(token)}
            >
              {tokens[token]}
            </button>
          );
        })}
      </fieldset>
    </div>
  );
}
