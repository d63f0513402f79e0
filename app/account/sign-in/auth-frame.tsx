import { ArrowLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import { Hero, type HeroMood } from '../../ui/art/hero';
import { IconButton } from '../../ui/button';
import { goBack } from '../../ui/router';
import styles from './auth-frame.module.css';

interface AuthFrameProps {
  title: string;
  text?: string;
  hero?: string;
  mood?: HeroMood;
  /** The mascot's words, in a speech bubble. */
  says?: string;
  /** Leaves out the back arrow, for screens that must be completed. */
  noBack?: boolean;
  /** For a choice as wide as the window. With one panel the mascot is larger than with tiles. */
  choice?: 'panel' | 'tiles';
  children?: ReactNode;
}

/** The frame of the screens for signing in, signing up and choosing the first course. */
export function AuthFrame({
  title,
  text,
  hero = 'humo',
  mood = 'happy',
  says,
  noBack,
  choice,
  children,
}: AuthFrameProps) {
  const { t } = useI18n();
  return (
    <div className={styles.page}>
      <TileFrieze id="auth-tiles" />
      <main className={styles.main} data-choice={choice}>
        {!noBack && (
          <IconButton
            className={styles.back}
            label={t('common.back')}
            onClick={() => goBack('/welcome')}
          >
            <ArrowLeft size={24} aria-hidden="true" />
          </IconButton>
        )}
        <header className={styles.head}>
          <div className={styles.mascot}>
            <Hero id={hero} mood={mood} size={96} label="" />
            {says && <p className={styles.says}>{says}</p>}
          </div>
          <h1>{title}</h1>
          {text && <p className={styles.text}>{text}</p>}
        </header>
        {children}
      </main>
    </div>
  );
}
