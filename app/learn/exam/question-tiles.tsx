import { useI18n } from '../../core/text';
import styles from './question-tiles.module.css';

interface QuestionTilesProps {
  /** By question. */
  answered: boolean[];
  index: number;
  /** The last question that was shown so far. */
  reached: number;
}

/** How far the learner is, and which questions are still open behind them. */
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
