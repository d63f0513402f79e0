import { achievementDefs } from '../../core/engine/progress/achievements';
import { useI18n } from '../../core/text';
import { Medal } from '../../ui/art/medal';
import styles from './result-achievements.module.css';
import type { StageProps } from './result-stage';

export function AchievementsResult({ summary, headingId }: StageProps) {
  const { t, L } = useI18n();
  const earned = summary.achievements.flatMap(
    (id) => achievementDefs.find((a) => a.id === id) ?? [],
  );
  return (
    <>
      <h1 id={headingId}>{t('result.achievement')}</h1>
      <ul className={styles.achievements}>
        {earned.map(({ id, icon, tier, title, desc }) => (
          <li key={id}>
            <Medal icon={icon} tier={tier} iconSize={28} />
            <div>
              <h2>{L(title)}</h2>
              <p>{L(desc)}</p>
            </div>
          </li>
        ))}
      </ul>
    </>
  );
}
