import { useEffect, useId, useRef } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { StagePage } from '../../ui/stage-page';
import { leaveTo } from './lesson-home';
import styles from './session-intro.module.css';
import { IntroHero } from './session-views';

interface SessionIntroProps {
  title: string;
  /** Stands above the title. */
  kicker?: string;
  text: string;
  /** Stands out below the text. */
  note?: string;
  /** A hero's id, or `self` for the learner's own. */
  hero?: string;
  onStart: () => void;
  /** What `onStart` has asked for is still loading. */
  busy?: boolean;
  /** Where the back button leads. */
  exit?: string;
}

/** Says what is about to be asked, before a test or an exam begins. */
export function SessionIntro({
  title,
  kicker,
  text,
  note,
  hero = 'humo',
  onStart,
  busy,
  exit = '/learn',
}: SessionIntroProps) {
  const { t } = useI18n();
  const ownHero = useAppStore((state) => state.game.hero);
  const button = useRef<HTMLButtonElement>(null);
  const heading = useId();

  // With the focus on the button, Enter starts, and screen readers read title and text too.
  useEffect(() => button.current?.focus({ preventScroll: true }), []);

  return (
    <StagePage
      footer={
        <>
          <Button
            ref={button}
            block
            size="lg"
            loading={busy}
            aria-describedby={`${heading} ${heading}-text`}
            onClick={onStart}
          >
            {t('common.continue')}
          </Button>
          <Button block variant="ghost" onClick={() => leaveTo(exit)}>
            {t('common.back')}
          </Button>
        </>
      }
    >
      <IntroHero id={hero === 'self' ? ownHero : hero} />
      {kicker && <div className={styles.kicker}>{kicker}</div>}
      <h1 id={heading}>{title}</h1>
      <p id={`${heading}-text`}>{text}</p>
      {note && <div className={styles.note}>{note}</div>}
    </StagePage>
  );
}
