import { useEffect, useRef } from 'react';
import { motionAllowed, perfTier } from '../theme-motion';
import styles from './confetti.module.css';
import { starPath } from './star';

const colors = ['#F4B942', '#2CC5B4', '#5B7CFF', '#EF5466', '#A27BFF', '#FFE38A'];
const burstFrames = 200;

type ConfettiProps = {
  /** Each new value sets off a burst; a false or empty one ends it. */
  run: boolean | number | string | null | undefined;
  /** The number of pieces. Weak devices always get 40. */
  count?: number;
};

export function Confetti({ run, count = 120 }: ConfettiProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    if (!run || !motionAllowed()) return undefined;
    return burst(canvas.current!, perfTier() === 'low' ? 40 : count);
  }, [run, count]);
  return <canvas ref={canvas} className={styles.confetti} />;
}

const between = (from: number, to: number) => from + Math.random() * (to - from);

function newPiece() {
  return {
    x: innerWidth / 2 + between(-60, 60),
    y: innerHeight * 0.35,
    vx: between(-6, 6),
    vy: between(-18, -5),
    size: between(4, 10),
    angle: between(0, 6),
    spin: between(-0.15, 0.15),
    color: colors[Math.floor(Math.random() * colors.length)]!,
    isStar: Math.random() < 0.5,
  };
}

/** Returns a function that ends the burst early. */
function burst(canvas: HTMLCanvasElement, count: number): (() => void) | undefined {
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  const ratio = perfTier() === 'low' ? 1 : Math.min(2, devicePixelRatio || 1);
  canvas.width = innerWidth * ratio;
  canvas.height = innerHeight * ratio;

  const star = new Path2D(starPath(0, 0, 0.9));
  const pieces = Array.from({ length: count }, newPiece);
  let drawn = 0;
  let frame = requestAnimationFrame(draw);

  function draw() {
    clear();
    if (drawn === burstFrames) return;
    drawn += 1;
    for (const piece of pieces) {
      piece.vy += 0.32;
      piece.vx *= 0.99;
      piece.x += piece.vx;
      piece.y += piece.vy;
      piece.angle += piece.spin;
      drawPiece(context!, piece, star, ratio);
    }
    frame = requestAnimationFrame(draw);
  }

  function clear() {
    context!.setTransform(1, 0, 0, 1, 0, 0);
    context!.clearRect(0, 0, canvas.width, canvas.height);
  }

  return () => {
    cancelAnimationFrame(frame);
    clear();
  };
}

function drawPiece(
  context: CanvasRenderingContext2D,
  { x, y, size, angle, color, isStar }: ReturnType<typeof newPiece>,
  star: Path2D,
  ratio: number,
) {
  context.setTransform(ratio, 0, 0, ratio, x * ratio, y * ratio);
  context.rotate(angle);
  context.fillStyle = color;
  if (!isStar) {
    context.fillRect(-size / 2, -size / 4, size, size / 2);
    return;
  }
  context.scale(size, size);
  context.fill(star);
}
