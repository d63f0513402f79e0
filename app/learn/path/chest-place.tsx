import { useId, useState } from 'react';
import { hapticFeedback } from '../../core/device/bridge';
import type { ChestId } from '../../core/engine/progress/chests';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Chest } from '../../ui/art/chest';
import { Sparks } from '../../ui/art/sparks';
import { Rays } from '../../ui/art/star-plate';
import { sfx } from '../../ui/sounds';
import { motionAllowed, perfTier } from '../../ui/theme-motion';
import { usePendingAnimations } from '../session/pending-animations';
import styles from './chest-place.module.css';
import { FlyingCoins } from './flying-coins';
import { PathBubble } from './path-bubble';
import { chestSize, type PathPlace, placeStyle } from './path-layout';
import { PathNode } from './path-node';
import { playSteps } from './play-steps';
import unit from './unit-path.module.css';

const coins = gameConfig.unitChestCoins;
const closed = <Chest className={styles.chest} />;

interface ChestPlaceProps {
  place: PathPlace;
  id: ChestId;
  unitDone: boolean;
  /** A lesson of this unit was finished just now, and the path animates the change. */
  isAfterLesson: boolean;
}

export function ChestPlace({ place, id, unitDone, isAfterLesson }: ChestPlaceProps) {
  const { t } = useI18n();
  const nodeId = useId();
  const opened = useAppStore((state) => state.game.chests.includes(id));
  const [opening, setOpening] = useState(false);
  const state = !unitDone ? 'locked' : opened ? 'done' : 'current';

  const open = () => {
    const { dispatch, toast, game } = useAppStore.getState();
    const tell = () => toast(t('quests.chestReward', { n: coins }), 'xp');
    const moves = motionAllowed();
    if (moves) usePendingAnimations.setState({ counts: { coins: game.coins } });
    const showCount = () => usePendingAnimations.setState({ counts: undefined });
    if (!dispatch({ t: 'chest', chest: id, coins })) {
      showCount();
      return;
    }
    sfx.coin();
    if (!moves) {
      tell();
      return;
    }
    setOpening(true);
    playSteps([
      [600, showCount],
      [1400, () => setOpening(false)],
      // Earlier, the toast would cover the coin count in the top bar.
      [1500, tell],
    ]);
  };

  const press = () => {
    sfx.select();
    hapticFeedback('tap');
    if (state === 'current') open();
    else useAppStore.getState().toast(t(opened ? 'learn.chestOpened' : 'learn.locked'));
  };

  const before = opening ? 'current' : isAfterLesson && state === 'current' ? 'locked' : undefined;
  return (
    <li
      className={unit.place}
      style={placeStyle(place)}
      data-news={before && (opening ? 'opening' : 'next')}
    >
      {opening && perfTier() === 'high' && (
        <>
          <span className={styles.rays}>
            <Rays />
          </span>
          <Sparks />
          <FlyingCoins count={5} delay={200} jump />
        </>
      )}
      {state === 'current' && <PathBubble of={nodeId}>{t('learn.chestOpen')}</PathBubble>}
      <PathNode
        id={nodeId}
        state={state}
        size={chestSize}
        label={t('learn.chest')}
        hint={state === 'current' ? undefined : t(opened ? 'learn.chestOpened' : 'learn.locked')}
        icon={state !== 'done' && closed}
        was={before && { state: before, icon: closed }}
        onClick={press}
      >
        {state === 'done' && <Chest open className={styles.open} />}
      </PathNode>
    </li>
  );
}
