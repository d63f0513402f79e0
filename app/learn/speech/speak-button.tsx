import { Snail, Volume2 } from 'lucide-react';
import { useState } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './speak-button.module.css';
import { speak } from './speech';
import { isSpeakable } from './speech-text';

export const normalRate = 0.95;
export const slowRate = 0.6;

/** Reads a text aloud, or says that nobody here can. */
export function useSpeaking() {
  const { t } = useI18n();
  return (text: string, lang: string, rate: number) => {
    if (!speak(text, lang, rate).ok) {
      useAppStore.getState().toast(t('voices.toastNone'), 'error');
    }
  };
}

type SpeakButtonProps = {
  text: string;
  lang: string;
  /** Of the icon; the button has room for a finger. */
  size?: number;
  className?: string;
  /** Stands before the text in the button's name. */
  label?: string;
  /** The text is what the learner has to find out: nothing but the sound may tell it. */
  secret?: boolean;
};

/** Tapped again soon, it speaks slowly. */
export function SpeakButton({ text, lang, size = 20, className, label, secret }: SpeakButtonProps) {
  const { t } = useI18n();
  const say = useSpeaking();
  const [last, setLast] = useState({ at: Number.NEGATIVE_INFINITY, slow: false });
  if (!isSpeakable(text)) return null;
  const name = label ?? t('voices.hear');
  const Icon = last.slow ? Snail : Volume2;
  return (
    <button
      type="button"
      className={className ? `${styles.speak} ${className}` : styles.speak}
      aria-label={secret ? name : `${name}: ${text}`}
      title={last.slow ? t('voices.hearSlow') : undefined}
      onClick={(event) => {
        event.stopPropagation();
        const at = Date.now();
        const slow = at - last.at < 5000 && !last.slow;
        setLast({ at, slow });
        say(text, lang, slow ? slowRate : normalRate);
      }}
    >
      <Icon size={size} strokeWidth={2.2} />
    </button>
  );
}
