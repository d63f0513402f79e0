import { RotateCw } from 'lucide-react';
import type { GlossaryTerm } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import spoken from '../../ui/spoken.module.css';
import { longestPart } from '../exercise/breakable-text';
import styles from './card-faces.module.css';

/** A new card shows its front without having been turned. */
export type CardSide = 'new' | 'front' | 'back';

interface CardFacesProps {
  card: GlossaryTerm;
  side: CardSide;
  /** Nobody turns it any more: the other side isn't drawn. */
  leaving?: boolean;
}

/** The term on the night side, its definition on the paper side. */
export function CardFaces({ card: { term, def }, side, leaving }: CardFacesProps) {
  const { t } = useI18n();
  return (
    <span className={styles.card} data-side={side}>
      {!(leaving && side === 'back') && (
        <span className={styles.front}>
          <TileFrieze id="card-top" />
          <b lang="ru" style={{ '--longest': longestPart([term]) }}>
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
