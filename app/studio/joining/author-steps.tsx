import { useI18n } from '../../core/text';
import { starPath } from '../../ui/art/star';
import styles from './author-steps.module.css';

const size = 54;

/** The steps to the studio as stars; the applicant's current one is gold. */
export function AuthorSteps({ current }: { current: 1 | 2 }) {
  const { t } = useI18n<'studio'>();
  return (
    <ol className={styles.steps}>
      {([1, 2, 3] as const).map((step) => (
        <li key={step} aria-current={step === current ? 'step' : undefined}>
          <Star step={step} />
          <div>
            <b>{t(`author.s${step}`)}</b>
            <p>{t(`author.s${step}t`)}</p>
          </div>
        </li>
      ))}
    </ol>
  );
}

function Star({ step }: { step: number }) {
  const middle = size / 2;
  const radius = middle - 2;
  return (
    <span className={styles.star} aria-hidden="true">
      <svg width={size} height={size + 5} viewBox={`0 0 ${size} ${size + 5}`} aria-hidden="true">
        <path className={styles.edge} d={starPath(middle, middle + 5, radius, 0.8)} />
        <path className={styles.top} d={starPath(middle, middle, radius, 0.8)} />
        <path className={styles.inner} d={starPath(middle, middle, radius * 0.82, 0.8)} />
      </svg>
      {step}
    </span>
  );
}
