import { Check } from 'lucide-react';
import { type HeroDef, isUnlocked } from '../../core/engine/progress/heroes';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Arch } from '../../ui/art/arch';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { sfx } from '../../ui/sounds';
import { buy } from '../buy';
import { focusRow } from '../focus-row';
import { PriceButton } from '../price-button';
import styles from './hero-card.module.css';
import { LevelNote } from './level-note';

export function HeroCard({ hero }: { hero: HeroDef }) {
  const { t, L } = useI18n<'game'>();
  const { id, unlockLevel, price, color } = hero;
  const name = L(hero.name);
  const isChosen = useAppStore(({ game }) => game.hero === id);
  const isOpen = useAppStore(({ game }) => game.heroes.includes(id) || isUnlocked(hero, game.xp));
  const choose = (button: Element) => {
    if (!useAppStore.getState().dispatch({ t: 'hero', hero: id })) return;
    focusRow(button);
    sfx.correct();
  };
  return (
    <li className={styles.card} tabIndex={-1} data-locked={!isOpen || undefined}>
      <Arch className={styles.arch} height={115} color={isChosen ? color : undefined}>
        <Hero
          className={styles.hero}
          id={id}
          mood={isChosen ? 'happy' : 'idle'}
          still={!isChosen}
          size={96}
          label=""
        />
      </Arch>
      <h2>{name}</h2>
      <p>{L(hero.role)}</p>
      <div className={styles.control}>
        {isChosen ? (
          <Chip tone="ok" icon={<Check size={18} aria-hidden="true" />}>
            {t('heroes.selected')}
          </Chip>
        ) : isOpen ? (
          <Button
            variant="secondary"
            size="sm"
            aria-label={`${t('heroes.select')}: ${name}`}
            onClick={(event) => choose(event.currentTarget)}
          >
            {t('heroes.select')}
          </Button>
        ) : (
          <>
            <PriceButton
              name={name}
              price={price}
              onClick={(event) => buy(`hero:${id}`, price) && choose(event.currentTarget)}
            />
            <LevelNote level={unlockLevel} />
          </>
        )}
      </div>
    </li>
  );
}
