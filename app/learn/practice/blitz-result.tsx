import { useEffect } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { Hero } from '../../ui/art/hero';
import { Rays } from '../../ui/art/star-plate';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { CountUp } from '../../ui/count-up';
import { focusTitle } from '../../ui/focus-title';
import { StagePage } from '../../ui/stage-page';
import styles from './blitz-result.module.css';
import { leavePractice } from './leave-practice';
import type { BlitzScore } from './use-blitz';

interface BlitzResultProps {
  color: string;
  score: BlitzScore;
  /** The record before this game. */
  best: number;
  onRetry: () => void;
}

export function BlitzResult({ color, score, best, onRetry }: BlitzResultProps) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const { right, answered } = score;
  const isRecord = right > best;
  useEffect(() => void focusTitle(), []);
  return (
    <>
      <Confetti run={isRecord} />
      <StagePage
        late
        color={color}
        footer={
          <>
            <Button block size="lg" onClick={onRetry}>
              {t('common.retry')}
            </Button>
            <Button block variant="ghost" onClick={leavePractice}>
              {t('common.continue')}
            </Button>
          </>
        }
      >
        <div className={styles.score} style={{ '--digits': String(right).length }}>
          <Rays />
          <Hero
            id={hero}
            outfit={outfit}
            mood="happy"
            size={160}
            label=""
            className={styles.hero}
          />
          <b>
            <CountUp to={right} />
          </b>
        </div>
        <h1>{t('blitz.over')}</h1>
        <p>
          {t('blitz.score', { n: right })}/{answered}
        </p>
        {isRecord && <Chip tone="gold">🏆 {t('blitz.best', { n: right })}</Chip>}
      </StagePage>
    </>
  );
}
