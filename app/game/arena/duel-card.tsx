import { Swords } from 'lucide-react';
import { arenaConfig } from '../../core/engine/game/arena';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { GameCard } from './game-card';

const { duelQuestions, dailyRewarded } = arenaConfig;

export function DuelCard({ course, rewardedLeft }: { course: string; rewardedLeft: number }) {
  const { t } = useI18n<'game'>();
  return (
    <GameCard icon="swords" course={course} title={t('arena.duel.title')}>
      <p>{t('arena.duel.text', { n: duelQuestions })}</p>
      <Button
        block
        size="lg"
        icon={<Swords size={22} aria-hidden="true" />}
        onClick={() => navigate(`/arena/play/duel/${course}`)}
      >
        {t('arena.duel.btn')}
      </Button>
      <p>
        {rewardedLeft > 0
          ? t('arena.duel.left', { n: dailyRewarded - rewardedLeft, max: dailyRewarded })
          : t('arena.duel.noLeft')}
      </p>
    </GameCard>
  );
}
