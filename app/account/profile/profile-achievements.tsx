import { useMemo } from 'react';
import { achievementDefs } from '../../core/engine/progress/achievements';
import { shownAchievements } from '../../core/engine/progress/figures';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Medal } from '../../ui/art/medal';
import page from '../../ui/page.module.css';
import styles from './profile-achievements.module.css';

export function ProfileAchievements() {
  const { t, L } = useI18n();
  const game = useAppStore((state) => state.game);
  const shown = useMemo(() => shownAchievements(game), [game]);
  const isEarned = ({ id }: { id: string }) => Object.hasOwn(game.achievements, id);
  const earned = achievementDefs.filter(isEarned).length;
  return (
    <section className={page.section}>
      <header className={page.head}>
        <h2>{t('profile.achievements')}</h2>
        <a href="#/achievements">
          {t('profile.unlocked', { n: earned, total: achievementDefs.length })}
        </a>
      </header>
      <ul className={styles.medals}>
        {shown.map((achievement) => (
          <li key={achievement.id} data-locked={!isEarned(achievement) || undefined}>
            <Medal
              icon={achievement.icon}
              tier={achievement.tier}
              locked={!isEarned(achievement)}
            />
            {L(achievement.title)}
          </li>
        ))}
      </ul>
    </section>
  );
}
