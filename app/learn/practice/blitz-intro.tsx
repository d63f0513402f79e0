import { useEffect, useRef } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { StagePage } from '../../ui/stage-page';
import { leavePractice } from './leave-practice';

interface BlitzIntroProps {
  color: string;
  best: number;
  onStart: () => void;
}

export function BlitzIntro({ color, best, onStart }: BlitzIntroProps) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const button = useRef<HTMLButtonElement>(null);
  // With the focus on the button, Enter starts the game.
  useEffect(() => button.current?.focus({ preventScroll: true }), []);
  return (
    <StagePage
      color={color}
      footer={
        <>
          <Button ref={button} block size="lg" onClick={onStart}>
            {t('blitz.start')}
          </Button>
          <Button block variant="ghost" onClick={leavePractice}>
            {t('common.back')}
          </Button>
        </>
      }
    >
      <Hero id={hero} outfit={outfit} mood="wow" size={160} label="" />
      <h1>{t('practice.blitz')}</h1>
      <p>{t('blitz.intro')}</p>
      {best > 0 && <Chip>{t('blitz.best', { n: best })}</Chip>}
    </StagePage>
  );
}
