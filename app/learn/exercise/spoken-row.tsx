import type { SpeechLang } from '../../content/dsl';
import { SpeakButton } from '../speech/speak-button';
import styles from './spoken-row.module.css';

type SpokenRowProps = {
  text: string;
  lang: SpeechLang;
  /** Keeps the place free until the text may be seen, so that nothing moves then. */
  hidden?: boolean;
};

/** A phrase in the taught language, with its sound. */
export function SpokenRow({ text, lang, hidden }: SpokenRowProps) {
  if (hidden) return <div className={styles.row} data-text={text} aria-hidden="true" />;
  return (
    <div className={styles.row}>
      <SpeakButton text={text} lang={lang} size={24} />
      <b lang={lang.slice(0, 2)}>{text}</b>
    </div>
  );
}
