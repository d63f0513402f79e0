import type { SpeechLang } from '../../content/dsl';
import { SpeakButton } from '../speech/speak-button';
import styles from './spoken-row.module.css';

type SpokenRowProps = {
  text: string;
  lang: SpeechLang;
  /** The text may not be seen yet: an empty row keeps its place, so that nothing moves later. */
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
