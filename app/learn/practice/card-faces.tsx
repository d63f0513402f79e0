import { RotateCw } from 'lucide-react';
import type { GlossaryTerm } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import { longestPart } from '../exercise/breakable-text';
import styles from './card-faces.module.css';

interface CardFacesProps {
  card: GlossaryTerm;
  flipped: boolean;
}

/** The term on the night side, its definition on the paper side. */
export function CardFaces({ card: { term, def }, flipped }: CardFacesProps) {
  const { t } = useI18n();
  return (
    <span className={styles.card} data-flipped={flipped || undefined}>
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
      <span className={styles.back} lang="ru">
        <b>{term}</b>
        <span className={styles.text}>
          <span>{def}</span>
        </span>
      </span>
    </span>
  );
}
