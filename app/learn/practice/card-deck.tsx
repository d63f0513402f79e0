import { X } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { GlossaryTerm } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { accentColorVars } from '../../ui/art/icons';
import { Button, IconButton } from '../../ui/button';
import { ProgressBar } from '../../ui/progress-bar';
import { sfx } from '../../ui/sounds';
import spoken from '../../ui/spoken.module.css';
import styles from './card-deck.module.css';
import { CardFaces, type CardSide } from './card-faces';
import { leavePractice } from './leave-practice';
import { useCardKeys } from './use-card-keys';

interface CardDeckProps {
  color: string;
  cards: readonly GlossaryTerm[];
  onDone: () => void;
}

/** A deck of flash cards. A card that the learner knows leaves it, any other goes to its end. */
export function CardDeck({ color, cards, onDone }: CardDeckProps) {
  const { t } = useI18n();
  const [queue, setQueue] = useState(cards);
  const [side, setSide] = useState<CardSide>('new');
  const [left, setLeft] = useState<{ card: GlossaryTerm; side: CardSide; known: boolean }>();
  const [turn, setTurn] = useState(0);
  const button = useRef<HTMLButtonElement>(null);
  const [card] = queue as [GlossaryTerm];

  const flip = () => {
    sfx.select();
    setSide(side === 'back' ? 'front' : 'back');
  };
  const mark = (known: boolean) => {
    const rest = queue.slice(1);
    if (known) sfx.correct();
    else sfx.tap();
    if (known && rest.length === 0) return onDone();
    setQueue(known ? rest : [...rest, card]);
    setLeft({ card, side, known });
    setSide('new');
    setTurn(turn + 1);
  };
  useCardKeys({ flip, again: () => mark(false), know: () => mark(true), close: leavePractice });
  useEffect(() => button.current?.focus({ preventScroll: true }), []);

  return (
    <main className={styles.page} style={accentColorVars(color)}>
      <h1 className={spoken.only}>{t('practice.cards')}</h1>
      <header className={styles.header}>
        <IconButton label={t('common.close')} onClick={leavePractice}>
          <X size={28} strokeWidth={2.4} />
        </IconButton>
        <ProgressBar
          className={styles.progress}
          value={cards.length - queue.length}
          max={cards.length}
          label={t('practice.cards')}
        />
        <p>{t('cards.left', { n: queue.length })}</p>
      </header>
      <div className={styles.deck} data-below={Math.min(2, queue.length - 1)}>
        {/* The terms are Russian in every language. */}
        <p className={spoken.only} lang="ru" aria-live="polite">
          {side === 'back' ? card.def : card.term}
        </p>
        <button ref={button} type="button" className={styles.card} onClick={flip}>
          <CardFaces card={card} side={side} />
        </button>
        {left && (
          <div
            key={turn}
            className={styles.left}
            data-way={left.known ? 'know' : 'again'}
            aria-hidden="true"
          >
            <CardFaces card={left.card} side={left.side} leaving />
          </div>
        )}
      </div>
      <footer className={styles.footer}>
        <Button variant="secondary" size="lg" quiet onClick={() => mark(false)}>
          {t('cards.again')}
        </Button>
        <Button variant="success" size="lg" quiet onClick={() => mark(true)}>
          {t('cards.know')}
        </Button>
      </footer>
    </main>
  );
}
