import { Info } from 'lucide-react';
import type { SpeechLang } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { hasScreen } from '../../ui/router';
import styles from './voice-note.module.css';
import { useVoiceStatus } from './voice-status';

/** Says so when a language is read by a similar one's voice, or by none. */
export function VoiceNote({ lang }: { lang: SpeechLang | undefined }) {
  const { t } = useI18n();
  const mode = useVoiceStatus(lang)?.mode;
  if (!lang || (mode !== 'approx' && mode !== 'none')) return null;
  return (
    <p className={styles.note} role="note">
      <Info size={18} strokeWidth={2.2} aria-hidden="true" />
      <span>
        {t(`voices.${mode}Note`, { lang: t(`voices.lang.${lang}`) })}
        {hasScreen('/voices') && (
          <>
            {' '}
            <a href="#/voices">{t('voices.check')}</a>
          </>
        )}
      </span>
    </p>
  );
}
