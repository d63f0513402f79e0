import { useState } from 'react';
import { heroDefs } from '../../core/engine/progress/heroes';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Arch } from '../../ui/art/arch';
import { Hero, type HeroMood } from '../../ui/art/hero';
import { SegmentedControl } from '../../ui/form/segmented';
import styles from './hero-preview.module.css';

const moods: { value: HeroMood; label: string }[] = [
  { value: 'happy', label: '😄' },
  { value: 'idle', label: '🙂' },
  { value: 'think', label: '🤔' },
  { value: 'wow', label: '😮' },
  { value: 'sad', label: '😢' },
];

/** The chosen hero as it is dressed now, in any mood. */
export function HeroPreview() {
  const { t, L } = useI18n<'game'>();
  const id = useAppStore((state) => state.game.hero);
  const outfit = useAppStore((state) => state.game.outfit);
  const [mood, setMood] = useState<HeroMood>('happy');
  const hero = heroDefs.find((row) => row.id === id);
  return (
    <div className={styles.preview}>
      <Arch className={styles.arch} height={120} color={hero?.color}>
        {/* The keys replay the animations whenever hero, outfit or mood changes. */}
        <div key={id} className={styles.hero}>
          <Hero
            key={`${outfit} ${mood}`}
            id={id}
            outfit={outfit}
            mood={mood}
            size={180}
            label={L(hero?.name)}
          />
        </div>
      </Arch>
      <div className={styles.moods}>
        <SegmentedControl
          label={t('heroes.moods')}
          value={mood}
          options={moods}
          onChange={setMood}
        />
      </div>
    </div>
  );
}
