import { useEffect } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { StarPlate } from '../../ui/art/star-plate';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { focusTitle } from '../../ui/focus-title';
import { StagePage } from '../../ui/stage-page';
import styles from './cards-done.module.css';
import { leavePractice } from './leave-practice';

export function CardsDone({ color, xp }: { color: string; xp: number }) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  useEffect(() => void focusTitle(), []);
  return (
    <StagePage
      color={color}
      footer={
        <Button block size="lg" onClick={leavePractice}>
          {t('common.continue')}
        </Button>
      }
    >
      <StarPlate rays>
        <Hero className={styles.hero} id={hero} outfit={outfit} mood="happy" size={160} label="" />
      </StarPlate>
      <h1>{t('cards.done')}</h1>
      <Chip tone="gold">
        +{xp} {xpLabel()}
      </Chip>
    </StagePage>
  );
}
