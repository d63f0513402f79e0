import { useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { CoinIcon } from '../../ui/art/icons';
import styles from './flying-coins.module.css';

type Point = [x: number, y: number];

/** Where coins jump to when they leave a chest, in pixels from its middle. From there they fly. */
const fan: Point[] = [
  [-14, -100],
  [20, -86],
  [-44, -76],
  [52, -64],
  [2, -58],
];

const at = ([x, y]: Point, scale: number) => `translate(${x}px, ${y}px) scale(${scale})`;

/** An arc that reaches its end from below. */
function flight([x, y]: Point, [toX, toY]: Point): Keyframe[] {
  return Array.from({ length: 9 }, (_, i) => {
    const t = Math.sin(((i / 8) * Math.PI) / 2);
    const bow = 2 * t * (1 - t);
    const along = (from: number, over: number, to: number) =>
      (1 - t) ** 2 * from + bow * over + t * t * to;
    const point: Point = [along(x, toX, toX), along(y, y + (toY - y) * 0.45, toY)];
    return { transform: at(point, 1 - t / 4), opacity: 1 };
  });
}

interface FlyingCoinsProps {
  count: number;
  /** Milliseconds until the coins leave the middle of the parent element. */
  delay: number;
  /** The coins jump up first, as if out of a chest. */
  jump?: boolean;
}

/** Coins on their way to the count in the top bar. */
export function FlyingCoins({ count, delay, jump }: FlyingCoinsProps) {
  const middle = useRef<HTMLSpanElement>(null);
  const sky = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const timer = setTimeout(() => {
      const purse = document.querySelector('[data-coins]')?.getBoundingClientRect();
      if (!purse) return;
      const { x, y } = middle.current!.getBoundingClientRect();
      const end: Point = [purse.x + purse.height / 2, purse.y + purse.height / 2];
      for (const [i, coin] of [...sky.current!.children].entries()) {
        if (!jump) {
          coin.animate(flight([x, y], end), { duration: 550 + 250 * i, delay: 60 * i });
          continue;
        }
        const top: Point = [x + fan[i]![0], y + fan[i]![1]];
        const wait = 200 + 70 * i;
        const duration = wait + 440;
        const frames = flight(top, end).map((frame, k, { length }) => ({
          ...frame,
          offset: (wait + (440 * k) / (length - 1)) / duration,
        }));
        const start = { transform: at([x, y], 0.4), opacity: 1, easing: 'ease-out' };
        const peak = { transform: at(top, 1.25), opacity: 1, offset: 120 / duration };
        coin.animate([start, peak, ...frames], duration);
      }
    }, delay);
    return () => clearTimeout(timer);
  }, []);

  return (
    <span ref={middle} className={styles.start}>
      {createPortal(
        <div ref={sky} className={styles.sky} aria-hidden="true">
          {Array.from({ length: count }, (_, i) => (
            <span key={i}>
              <CoinIcon />
            </span>
          ))}
        </div>,
        document.body,
      )}
    </span>
  );
}
