import { Archive, Check, Lock, PackageOpen, Play, Star } from 'lucide-react';
import type { KeyboardEvent } from 'react';
import { hapticFeedback } from '../../core/device/bridge';
import { type LessonId, lessonId } from '../../core/engine/learn/refs';
import { unitChestId } from '../../core/engine/progress/chests';
import { gameConfig } from '../../core/engine/progress/game-config';
import type { CourseRecord } from '../../core/engine/progress/game-state';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { sfx } from '../../ui/sounds';
import { PathBand } from './path-band';
import { chestSize, layOutUnit, nodeEdge, type PathPlace } from './path-layout';
import { type NodeState, PathNode } from './path-node';
import styles from './unit-path.module.css';

const { unitChestCoins } = gameConfig;

interface UnitPathProps {
  courseId: string;
  /** Counted from 0. */
  index: number;
  /** Number of the unit's first lesson. */
  first: number;
  /** Of the lessons. */
  titles: string[];
  record: CourseRecord | undefined;
  /** Number of the first lesson that isn't done. */
  next: number;
  isDone: (n: number) => boolean;
  /** The done lesson whose card is open. */
  openLesson: number | undefined;
  onOpenLesson: (n: number | undefined) => void;
}

const at = ({ x, y, size }: PathPlace) => ({ top: y, left: `calc(50% + ${x - size / 2}px)` });

function tap() {
  sfx.select();
  hapticFeedback('tap');
}

export function UnitPath(props: UnitPathProps) {
  const { courseId, index, first, titles, record, next, isDone, openLesson, onOpenLesson } = props;
  const { t } = useI18n();
  const chestId = unitChestId(courseId, index);
  const opened = useAppStore((state) => state.game.chests.includes(chestId));
  const lessons = titles.map((title, i) => ({ n: first + i, title }));
  const unitDone = lessons.every(({ n }) => isDone(n));
  const { places, height } = layOutUnit(first, lessons.length, next);
  // The band is filled up to the first node that is neither done nor current.
  const ahead = lessons.findIndex(({ n }) => !isDone(n) && n !== next);
  const reached = ahead >= 0 ? ahead : unitDone ? lessons.length + 1 : lessons.length;

  const openChest = () => {
    tap();
    const { dispatch, toast } = useAppStore.getState();
    if (!unitDone) toast(t('learn.locked'));
    else if (opened) toast(t('learn.chestOpened'));
    else if (dispatch({ t: 'chest', chest: chestId, coins: unitChestCoins })) {
      sfx.coin();
      toast(t('quests.chestReward', { n: unitChestCoins }), 'xp');
    }
  };

  const chestState: NodeState = !unitDone ? 'locked' : opened ? 'done' : 'current';
  const chestHint = !unitDone ? t('learn.locked') : opened ? t('learn.chestOpened') : undefined;
  const ChestIcon = opened ? PackageOpen : Archive;

  const closeCard = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== 'Escape' || openLesson === undefined) return;
    // The card takes its button, and the focus on it, away with it.
    event.currentTarget.querySelector<HTMLElement>('[aria-expanded="true"]')?.focus();
    onOpenLesson(undefined);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of the buttons inside
    <div className={styles.path} style={{ height }} onKeyDown={closeCard}>
      <PathBand places={places} height={height} reached={reached} />
      <ol>
        {lessons.map(({ n, title }, i) => {
          const state = isDone(n) ? 'done' : n === next ? 'current' : 'locked';
          const name = `${t('learn.lesson', { n: n + 1 })}: ${title}`;
          const place = places[i]!;
          return (
            <li
              key={n}
              className={styles.place}
              style={at(place)}
              data-current={state === 'current' || undefined}
              data-open={openLesson === n || undefined}
            >
              {state === 'current' && (
                <>
                  <span className={styles.bubble}>
                    {t(n === 0 ? 'learn.start' : 'learn.continue')}
                  </span>
                  <PathMascot x={place.x} />
                </>
              )}
              <PathNode
                state={state}
                label={name}
                hint={state === 'locked' ? t('learn.locked') : undefined}
                icon={
                  <LessonIcon state={state} flawless={flawless(record, lessonId(courseId, n))} />
                }
                expanded={state === 'done' ? openLesson === n : undefined}
                onClick={() => {
                  tap();
                  if (state === 'current') navigate(`/lesson/${courseId}/${n}`);
                  else if (state === 'locked') useAppStore.getState().toast(t('learn.locked'));
                  else onOpenLesson(openLesson === n ? undefined : n);
                }}
              />
              {openLesson === n && (
                <div className={styles.card} role="dialog" aria-label={name}>
                  <small>{t('learn.lesson', { n: n + 1 })}</small>
                  <b>{title}</b>
                  <Button
                    variant="secondary"
                    size="sm"
                    block
                    onClick={() => navigate(`/lesson/${courseId}/${n}`)}
                  >
                    {t('learn.repeat')}
                  </Button>
                </div>
              )}
            </li>
          );
        })}
        <li className={styles.place} style={at(places.at(-1)!)}>
          <PathNode
            state={chestState}
            size={chestSize}
            label={t('learn.chest')}
            hint={chestHint}
            icon={<ChestIcon size={28} strokeWidth={2.2} />}
            onClick={openChest}
          />
        </li>
      </ol>
    </div>
  );
}

function flawless(record: CourseRecord | undefined, id: LessonId): boolean {
  return (record?.done[id]?.best ?? 0) >= 1;
}

function LessonIcon({ state, flawless }: { state: NodeState; flawless: boolean }) {
  if (state === 'locked') return <Lock size={30} strokeWidth={2.2} />;
  if (state === 'current') return <Play size={32} fill="currentColor" />;
  return flawless ? <Star size={28} fill="currentColor" /> : <Check size={32} strokeWidth={3.2} />;
}

function PathMascot({ x }: { x: number }) {
  const hero = useAppStore((state) => state.game.hero);
  const outfit = useAppStore((state) => state.game.outfit);
  return (
    <span
      className={styles.mascot}
      data-left={x < 0 || undefined}
      style={{ top: nodeEdge / 2, '--out': `${Math.abs(x)}px` }}
    >
      <Hero id={hero} outfit={outfit} size={76} label="" />
    </span>
  );
}
