import { Check, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { MatchExercise } from '../../content/dsl';
import { hapticFeedback } from '../../core/device/bridge';
import { useI18n } from '../../core/text';
import { sfx } from '../../ui/sounds';
import spoken from '../../ui/spoken.module.css';
import { normalRate } from '../speech/speak-button';
import { speak } from '../speech/speech';
import { VoiceNote } from '../speech/voice-note';
import { BreakableText, longestPartWidth } from './breakable-text';
import styles from './match-widget.module.css';
import { MissedSign } from './missed-sign';
import { isPair, type Match } from './pairing';
import { shuffleIndices } from './shuffle';
import type { WidgetProps } from './widget';

type Side = keyof Match;
const sides: Side[] = ['left', 'right'];

export function MatchWidget({
  ex,
  setAnswer,
  status,
  onMistake,
  missed = [],
  mono,
  lang,
}: WidgetProps<MatchExercise>) {
  const { t } = useI18n();
  const { pairs, sayLang } = ex;
  const [orders] = useState(() => ({
    left: shuffleIndices(pairs.length),
    right: shuffleIndices(pairs.length),
  }));
  const [picked, setPicked] = useState<Partial<Match>>({});
  const [matched, setMatched] = useState<Match[]>([]);
  const [wrong, setWrong] = useState<Partial<Match>>({});
  // Announces a wrong pair to screen readers. The next press clears it, so that the next wrong pair
  // is announced again.
  const [isMistaken, setMistaken] = useState(false);

  useEffect(() => {
    if (wrong.left === undefined) return;
    const timer = setTimeout(() => setWrong({}), 500);
    return () => clearTimeout(timer);
  }, [wrong]);

  const pick = (side: Side, index: number) => {
    sfx.select();
    setMistaken(false);
    if (side === 'left' && ex.sayLeft && sayLang) speak(pairs[index]![0], sayLang, normalRate);
    const { left, right }: Partial<Match> = { ...picked, [side]: index };
    if (left === undefined || right === undefined) {
      setPicked({ left, right });
      return;
    }
    setPicked({});
    if (!isPair(pairs, matched, { left, right })) {
      sfx.wrong();
      hapticFeedback('bad');
      setWrong({ left, right });
      setMistaken(true);
      // The mistake counts for the pair of the text that was picked first.
      onMistake?.(side === 'left' ? right : left);
      return;
    }
    sfx.correct();
    hapticFeedback('ok');
    const all = [...matched, { left, right }];
    setMatched(all);
    if (all.length === pairs.length) setAnswer(pairs);
  };

  const stateOf = (side: Side, index: number) => {
    if (status === 'wrong') return missed.includes(index) ? 'missed' : 'rest';
    if (matched.some((match) => match[side] === index)) return 'done';
    if (wrong[side] === index) return 'bad';
    return picked[side] === index ? 'sel' : undefined;
  };

  const left = pairs.length - matched.length;
  return (
    <>
      <div
        className={styles.columns}
        data-fast
        data-mono={mono || undefined}
        style={{ '--rows': pairs.length, '--longest': longestPartWidth(pairs.flat(), mono) }}
      >
        {sides.map((side) =>
          orders[side].map((index) => {
            const state = stateOf(side, index);
            const done = state === 'done';
            return (
              <button
                key={`${side}${index}`}
                type="button"
                className={styles.item}
                lang={side === 'left' ? lang : undefined}
                data-state={state}
                aria-pressed={state === 'sel'}
                disabled={status !== 'idle'}
                // Not `disabled`: that would take the keyboard focus from a pair just matched.
                aria-disabled={done}
                tabIndex={done ? -1 : undefined}
                onClick={() => done || pick(side, index)}
              >
                <span>
                  <BreakableText text={pairs[index]![side === 'left' ? 0 : 1]} />
                </span>
                {(done || state === 'rest') && <Check />}
                {state === 'missed' && <MissedSign pair={index} missed={missed} />}
                {state === 'bad' && <X />}
              </button>
            );
          }),
        )}
      </div>
      <p className={styles.left} role="status">
        {isMistaken && <span className={spoken.only}>{t('lesson.wrong')}. </span>}
        {left > 0 && t('ex.pairsLeft', { n: left })}
      </p>
      {ex.sayLeft && <VoiceNote lang={sayLang} />}
    </>
  );
}
