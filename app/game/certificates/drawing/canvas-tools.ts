import { starPath } from '../../../ui/art/star';

export const width = 1754;
export const height = 1240;
export const middle = width / 2;

// The font Unbounded lacks Қ, Ғ and Ҳ, which many names have: Onest fills in.
export const displayFont =
  '"Unbounded Variable", "Unbounded", "Onest Variable", "Segoe UI", sans-serif';
export const textFont = '"Onest Variable", "Onest", "Segoe UI", sans-serif';

type Context = CanvasRenderingContext2D;

/** A gradient from (x0, y0) to (x1, y1), its colours at even distances. */
export function gradient(
  context: Context,
  [x0, y0, x1, y1]: [number, number, number, number],
  ...colors: string[]
): CanvasGradient {
  const result = context.createLinearGradient(x0, y0, x1, y1);
  for (const [i, color] of colors.entries()) {
    result.addColorStop(i / (colors.length - 1), color);
  }
  return result;
}

/** Sets the largest font size, from `from` down to 20 px, at which the line fits `maxWidth`. */
export function fitFont(
  context: Context,
  line: string,
  font: (size: number) => string,
  from: number,
  maxWidth: number,
): number {
  let size = from;
  context.font = font(size);
  while (context.measureText(line).width > maxWidth && size > 20) {
    size -= 2;
    context.font = font(size);
  }
  return size;
}

export function wrapText(
  context: Pick<Context, 'measureText'>,
  words: string,
  maxWidth: number,
): string[] {
  const lines: string[] = [];
  let line = '';
  for (const word of words.split(' ')) {
    const longer = line ? `${line} ${word}` : word;
    if (line && context.measureText(longer).width > maxWidth) {
      lines.push(line);
      line = word;
    } else {
      line = longer;
    }
  }
  if (line) lines.push(line);
  return lines;
}

export function starStamp(
  context: Context,
  x: number,
  y: number,
  radius: number,
  fill: string,
  outline?: string,
) {
  const star = new Path2D(starPath(x, y, radius, 0.72));
  context.fillStyle = fill;
  context.fill(star);
  if (!outline) return;
  context.strokeStyle = outline;
  context.lineWidth = 2;
  context.stroke(star);
}

export function disc(context: Context, x: number, y: number, radius: number) {
  context.beginPath();
  context.arc(x, y, radius, 0, 2 * Math.PI);
}

// Browsers have their own `roundRect` only since 2023.
export function roundRectPath(
  context: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
) {
  context.beginPath();
  context.moveTo(x + radius, y);
  context.arcTo(x + w, y, x + w, y + h, radius);
  context.arcTo(x + w, y + h, x, y + h, radius);
  context.arcTo(x, y + h, x, y, radius);
  context.arcTo(x, y, x + w, y, radius);
  context.closePath();
}

/** Runs `draw` with (x, y) as the origin, turned by `angle`. */
export function turned(context: Context, x: number, y: number, angle: number, draw: () => void) {
  context.save();
  context.translate(x, y);
  context.rotate(angle);
  draw();
  context.restore();
}

/** Null if the image can't be loaded: the drawing does without it. */
export function loadImage(address: string): Promise<HTMLImageElement | null> {
  return new Promise((resolve) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => resolve(null);
    image.src = address;
  });
}

export const loadMark = () => loadImage('img/mark.webp');
