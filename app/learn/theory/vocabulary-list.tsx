import { SpeakButton } from '../speech/speak-button';
import { parseVocabLine } from '../speech/speech-text';
import { courseSpeechLang } from '../speech/speech-voices';
import { VoiceNote } from '../speech/voice-note';
import { useVoiceStatus } from '../speech/voice-status';
import styles from './vocabulary-list.module.css';

type VocabularyListProps = {
  /** The lesson's example, with one word or phrase per line. */
  code: string;
  courseId: string;
};

export function VocabularyList({ code, courseId }: VocabularyListProps) {
  const lang = courseSpeechLang(courseId);
  const status = useVoiceStatus(lang);
  const canSpeak = status !== undefined && status.mode !== 'none';
  const lines = code.split('\n').filter((line) => line.trim() !== '');
  return (
    <div className={styles.vocabulary}>
      <VoiceNote lang={lang} />
      <ul className={styles.list}>
        {lines.map((line, i) => {
          const entry = parseVocabLine(line);
          if ('plain' in entry) return <li key={i}>{entry.text}</li>;
          return (
            <li key={i}>
              {lang && canSpeak ? (
                <SpeakButton text={entry.text} lang={lang} />
              ) : (
                <span className={styles.place} />
              )}
              <span className={styles.entry}>
                <b lang={lang?.slice(0, 2)}>{entry.text}</b>
                {entry.note && <i>{entry.note}</i>}
                {entry.meaning && <span>{entry.meaning}</span>}
              </span>
            </li>
          );
        })}
      </ul>
    </div>
  );
}
