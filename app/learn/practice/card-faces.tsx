import { RotateCw } from 'lucide-react';
import type { GlossaryTerm } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import spoken from '../../ui/spoken.module.css';
import { longestPartWidth } from '../exercise/breakable-text';
import styles from './card-faces.module.css';

/** `new` is the front of a card that has just come up: it shows without a turning animation. */
export type CardSide = 'new' | 'front' | 'back';

interface CardFacesProps {
  card: GlossaryTerm;
  side: CardSide;
  /** The card leaves the deck and can't be turned any more, so its other side isn't rendered. */
  leaving?: boolean;
}

/** The term on the dark front, its definition on the light back. */
export function CardFaces({ card: { term, def }, side, leaving }: CardFacesProps) {
  const { t } = useI18n();
  return (
    <span className={styles.card} data-side={side}>
      {!(leaving && side === 'back') && (
        <span className={styles.front}>
          <TileFrieze id="card-top" />
          <b lang="ru" style={{ '--longest': longestPartWidth([term]) }}>
            {term}
          </b>
          <small>
            <RotateCw size={20} strokeWidth={2.2} />
            {t('cards.flip')}
          </small>
          <TileFrieze id="card-bottom" />
        </span>
      )}
      {!(leaving && side !== 'back') && (
        <span className={styles.back}>
          <b lang="ru">{term}</b>
          <span className={styles.text} lang="ru">
            <span>{def}</span>
          </span>
          <span className={spoken.only}>{t('cards.flip')}</span>
        </span>
      )}
    </span>
  );
}
