import { type RefObject, useEffect, useRef, useState } from 'react';
import { useAppStore } from '../../core/store';
import { Hero, type HeroMood } from '../../ui/art/hero';
import { nodeEdge } from './path-layout';
import styles from './path-mascot.module.css';

interface PathMascotProps {
  /** The `x` of the star beside it. */
  x: number;
  mood?: HeroMood;
  /** `hopping`: hidden while LeavingMascot hops to this place. `fading`: fades in. */
  arrives?: 'hopping' | 'fading' | undefined;
  ref?: RefObject<HTMLSpanElement | null>;
}

export function PathMascot({ x, mood, arrives, ref }: PathMascotProps) {
  const hero = useAppStore((state) => state.game.hero);
  const outfit = useAppStore((state) => state.game.outfit);
  return (
    <span
      ref={ref}
      className={styles.mascot}
      data-live
      data-left={x < 0 || undefined}
      data-arrives={arrives}
      style={{ top: nodeEdge / 2, '--out': `${Math.abs(x)}px` }}
    >
      <Hero id={hero} outfit={outfit} mood={mood} size={76} label="" />
    </span>
  );
}

/** Rejoices beside the finished star, then hops to the next one, or fades if that is far away. */
export function LeavingMascot({ x }: { x: number }) {
  const place = useRef<HTMLSpanElement>(null);
  const [mood, setMood] = useState<HeroMood>('idle');
  useEffect(() => {
    const leave = () => {
      const here = place.current;
      // The timer can fire just after the mascot was removed, when the learner leaves the path.
      if (!here) return;
      const next = here.closest('ol')!.querySelector('[data-arrives="hopping"]');
      if (next) hop(here, next);
      else here.animate({ opacity: 0 }, { duration: 220, fill: 'forwards' });
    };
    const timers = [
      setTimeout(() => setMood('happy'), 150),
      setTimeout(leave, 1000),
      setTimeout(() => setMood('idle'), 1500),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);
  return <PathMascot ref={place} x={x} mood={mood} />;
}

const hopTime = 500;
const hopHeight = 50;

function hop(mascot: Element, target: Element) {
  const from = mascot.getBoundingClientRect();
  const to = target.getBoundingClientRect();
  const [right, down] = [to.x - from.x, to.y - from.y];
  const frames = Array.from({ length: 13 }, (_, i) => {
    const t = i / 12;
    const x = right * Math.sin((t * Math.PI) / 2);
    const y = down * t * t - hopHeight * 4 * t * (1 - t);
    const turn = Math.sign(right) * 10 * Math.sin(t * Math.PI);
    return { transform: `translate(${x}px, ${y}px) rotate(${turn}deg)` };
  });
  mascot.animate(frames, { duration: hopTime, fill: 'forwards' });
  mascot
    .querySelector('[class="hero-shadow"]')
    ?.animate([{}, { transform: 'scale(0.5)', opacity: 0.5 }, {}], hopTime);
}
