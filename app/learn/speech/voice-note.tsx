import { Info } from 'lucide-react';
import type { MouseEvent } from 'react';
import type { SpeechLang } from '../../content/dsl';
import { isGuest } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './voice-note.module.css';
import { useVoiceStatus } from './voice-status';

const voicesPath = '/voices';

/** In a running session, the link asks before the session is left, then opens the voices screen. */
function askSession(event: MouseEvent) {
  const { ovxSessionBack } = globalThis as { ovxSessionBack?: (wayOn: string) => void };
  if (!ovxSessionBack) return;
  event.preventDefault();
  ovxSessionBack(voicesPath);
}

/** A note that a language is read by the voice of a similar one, or can't be read at all. */
export function VoiceNote({ lang }: { lang: SpeechLang | undefined }) {
  const { t } = useI18n();
  const mode = useVoiceStatus(lang)?.mode;
  // The voices screen needs an account, so guests don't get the link.
  const hasAccount = useAppStore((state) => !isGuest(state.profile));
  if (!lang || (mode !== 'approx' && mode !== 'none')) return null;
  return (
    <p className={styles.note} role="note">
      <Info size={18} strokeWidth={2.2} aria-hidden="true" />
      <span>
        {t(`voices.${mode}Note`, { lang: t(`voices.lang.${lang}`) })}
        {hasAccount && (
          <>
            {' '}
            <a href={`#${voicesPath}`} onClick={askSession}>
              {t('voices.check')}
            </a>
          </>
        )}
      </span>
    </p>
  );
}
