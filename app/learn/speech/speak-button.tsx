import { Snail, Volume2 } from 'lucide-react';
import { useState } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './speak-button.module.css';
import { speak } from './speech';
import { isSpeakable } from './speech-text';

export const normalRate = 0.95;
export const slowRate = 0.6;

/** Reads a text aloud, or shows a message if this device has no voice for it. */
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
  /** Size of the icon. The button itself is always large enough for a finger. */
  size?: number;
  className?: string;
  /** The button's name for screen readers; the text follows it, unless it is `secret`. */
  label?: string;
  /** The text is the answer to the exercise, so the button's name must not contain it. */
  secret?: boolean;
};

/** Speaks slowly if it is tapped again within five seconds. */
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
