import { type Edition, findingIn } from './edition';
import type { Finding } from './finding';
import { textsOf } from './texts';

/** How well one colour stands out on another, from 1 to 21, as the WCAG rules measure it. */
export function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

function luminance(hex: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
    const part = Number.parseInt(hex.slice(start, start + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Recalculates every contrast that a text states, such as “#F4B942 on #FFFFFF is 1.8:1”. */
export function checkContrasts(edition: Edition): Finding[] {
  return textsOf(edition).flatMap(({ place, name, text }) =>
    contrastFaults(text).map((fault) => findingIn(edition, place, `${name}: ${fault}`)),
  );
}

export function contrastFaults(text: string): string[] {
  const stated = text.matchAll(/(#[\da-f]{6})[^#]*(#[\da-f]{6})[^#:]*?(\d+(?:[.,]\d+)?):1/gi);
  return [...stated].flatMap(([, one = '', other = '', ratio = '']) => {
    const real = contrast(one, other).toFixed(1);
    const same = Number(ratio.replace(',', '.')).toFixed(1) === real;
    return same ? [] : [`the contrast of ${one} and ${other} is ${real}:1, not ${ratio}:1`];
  });
}
