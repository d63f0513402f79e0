import { useI18n } from '../../core/text';
import styles from './question-tiles.module.css';

interface QuestionTilesProps {
  /** One entry for each question. */
  answered: boolean[];
  index: number;
  /** Index of the furthest question that was shown so far. */
  reached: number;
}

/** A tile for each question: shows the current one, and earlier ones without an answer. */
export function QuestionTiles({ answered, index, reached }: QuestionTilesProps) {
  const { t } = useI18n();
  return (
    <div
      className={styles.tiles}
      role="progressbar"
      aria-label={t('common.progress')}
      aria-valuemin={1}
      aria-valuemax={answered.length}
      aria-valuenow={index + 1}
    >
      {answered.map((isAnswered, i) => (
        <i
          key={i}
          data-state={isAnswered ? 'answered' : i <= reached ? 'open' : undefined}
          data-shown={i === index || undefined}
        />
      ))}
    </div>
  );
}
