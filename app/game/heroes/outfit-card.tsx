import { isUnlocked, type OutfitDef } from '../../core/engine/progress/heroes';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { buy } from '../buy';
import { focusRow } from '../focus-row';
import { PriceButton } from '../price-button';
import { LevelNote } from './level-note';
import styles from './outfit-card.module.css';

export function OutfitCard({ outfit }: { outfit: OutfitDef }) {
  const { t, L } = useI18n<'game'>();
  const { id, price, unlockLevel } = outfit;
  const name = L(outfit.name);
  const hero = useAppStore((state) => state.game.hero);
  const isWorn = useAppStore(({ game }) => game.outfit === id);
  const isOpen = useAppStore(
    ({ game }) => game.outfits.includes(id) || isUnlocked(outfit, game.xp),
  );
  const wear = (next: OutfitDef['id'] | null) =>
    useAppStore.getState().dispatch({ t: 'outfit', outfit: next });
  const buyAndWear = (button: Element) => {
    if (!buy(`outfit:${id}`, price)) return;
    focusRow(button);
    wear(id);
  };
  const action = t(isWorn ? 'heroes.takeOff' : 'heroes.wear');
  return (
    <li
      className={styles.card}
      tabIndex={-1}
      data-worn={isWorn || undefined}
      data-locked={!(isOpen || isWorn) || undefined}
    >
      <Hero className={styles.hero} id={hero} outfit={id} size={88} label="" still />
      <b>{name}</b>
      {isWorn || isOpen ? (
        <Button
          variant="secondary"
          size="sm"
          aria-label={`${action}: ${name}`}
          onClick={() => wear(isWorn ? null : id)}
        >
          {action}
        </Button>
      ) : price > 0 ? (
        <PriceButton
          name={name}
          price={price}
          onClick={(event) => buyAndWear(event.currentTarget)}
        />
      ) : (
        <LevelNote level={unlockLevel ?? 1} />
      )}
    </li>
  );
}
