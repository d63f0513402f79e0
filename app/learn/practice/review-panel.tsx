import { Play } from 'lucide-react';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { GoSign } from '../../ui/go-sign';
import styles from './review-panel.module.css';

/** Leads to the review of mistakes. Stands above all other practice, if there are any mistakes. */
export function ReviewPanel() {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const { mistakesDue, mistakesTotal } = useGameSummary();
  if (mistakesTotal === 0) return null;
  return (
    <a className={styles.panel} href="#/practice/review">
      <Hero id={hero} outfit={outfit} mood="think" size={88} label="" />
      <span className={styles.words}>
        <b>{t('practice.review')}</b>
        <small>{t('practice.reviewHint', { n: mistakesDue || mistakesTotal })}</small>
      </span>
      <GoSign>
        <Play size={24} fill="currentColor" aria-hidden="true" />
      </GoSign>
    </a>
  );
}
