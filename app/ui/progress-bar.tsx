import type { CSSProperties } from 'react';
import { useAppStore } from '../core/store';
import { translate } from '../core/text';
import styles from './progress-bar.module.css';

type ProgressBarProps = {
  value: number;
  max?: number;
  /** Turquoise unless told otherwise; `course` takes the colour of the enclosing element. */
  color?: 'turq' | 'gold' | 'course';
  thin?: boolean;
  label?: string;
  className?: string;
  style?: CSSProperties;
};

export function ProgressBar({
  value,
  max = 1,
  color = 'turq',
  thin,
  label,
  className,
  style,
}: ProgressBarProps) {
  const locale = useAppStore((s) => s.locale);
  const fraction = max > 0 ? Math.min(1, Math.max(0, value / max)) : 0;
  return (
    <div
      className={className ? `${styles.bar} ${className}` : styles.bar}
      data-color={color}
      data-thin={thin || undefined}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      aria-label={label ?? translate(locale, 'common.progress')}
      style={style}
    >
      <div className={styles.fill} style={{ transform: `translateX(${(fraction - 1) * 100}%)` }} />
    </div>
  );
}
