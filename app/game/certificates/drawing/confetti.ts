import { fnv1a } from '../../../core/engine/random';
import { starPath } from '../../../ui/art/star';
import { disc, turned } from './canvas-tools';

const confettiColors = ['#2CC5B4', '#FFC93C', '#FF6B81', '#4C7DFF', '#34C77B', '#B26CFF'];

/** Random numbers from 0 to 1. The id is their seed: every device draws the same confetti. */
export function certificateRandom(id: string): () => number {
  let state = fnv1a(id) || 1;
  return () => {
    state = (state ^ (state << 13)) >>> 0;
    state = (state ^ (state >>> 17)) >>> 0;
    state = (state ^ (state << 5)) >>> 0;
    return (state % 10000) / 10000;
  };
}

const isFree = (x: number, y: number) =>
  y < 250 ? Math.abs(x - 877) > 150 : y < 880 && (x < 300 || x > 1454);

export function drawConfetti(context: CanvasRenderingContext2D, id: string) {
  const random = certificateRandom(id);
  let drawn = 0;
  for (let attempt = 0; attempt < 1500 && drawn < 56; attempt++) {
    const x = 90 + random() * 1574;
    const y = 90 + random() * 800;
    if (!isFree(x, y)) continue;
    drawn += 1;
    const color = confettiColors[Math.floor(random() * 6)]!;
    const size = 8 + random() * 14;
    const shape = shapes[Math.floor(random() * 4)]!;
    turned(context, x, y, random() * Math.PI, () => {
      context.globalAlpha = 0.9;
      context.fillStyle = color;
      context.strokeStyle = color;
      shape(context, size);
    });
  }
}

const shapes: ((context: CanvasRenderingContext2D, size: number) => void)[] = [
  (context, size) => {
    disc(context, 0, 0, 0.6 * size);
    context.fill();
  },
  (context, size) => context.fill(new Path2D(starPath(0, 0, size, 0.6))),
  (context, size) => context.fillRect(-size, -0.3 * size, 2 * size, 0.6 * size),
  (context, size) => {
    context.beginPath();
    for (let t = -size; t <= size; t += 2) context.lineTo(t, 4 * Math.sin(t / 3));
    context.lineWidth = 4;
    context.lineCap = 'round';
    context.stroke();
  },
];
