import { gameConfig } from '../../../app/core/engine/progress/game-config';
import type { Proof, Proofs } from '../proof';

/** Calculates the answer from the numbers of the prompt, in their order. */
const result =
  (solve: (...figures: number[]) => number | boolean): Proof =>
  ({ figures }) => {
    const value = solve(...figures);
    return typeof value === 'boolean' ? value : String(value);
  };

/** The options whose own numbers are exactly the calculated ones. */
const showing =
  (solve: (...figures: number[]) => number[]): Proof =>
  ({ figures, parts }) =>
    parts.filter((part) => numbers(part).join() === solve(...figures).join()).join('\n');

function numbers(text: string): number[] {
  return (text.match(/\d+(?:[ ,]\d{3})*/g) ?? []).map((n) => Number(n.replace(/\D/g, '')));
}

/** The option for the highest value. `words` has a pattern for each option, in the same order. */
const highest =
  (words: RegExp[], values: (...figures: number[]) => number[]): Proof =>
  ({ figures, parts }) => {
    const found = values(...figures);
    const word = words[found.indexOf(Math.max(...found))];
    return parts.filter((part) => word?.test(part)).join('\n');
  };

/** The option whose own numbers give the highest value. */
const topOption =
  (value: (...own: number[]) => number): Proof =>
  ({ parts }) => {
    const values = parts.map((part) => value(...numbers(part)));
    return parts.filter((_, i) => values[i] === Math.max(...values)).join('\n');
  };

export const proofs: Proofs = {
  '2/1': result((visitors, buyers) => (buyers / visitors) * 100),
  '2/3': result((visitors, enquiries) => (enquiries / visitors) * 100),
  '3/1': topOption((_views, bookings) => bookings),
  '6/0': result((september, _october, returned) => (returned / september) * 100),
  '6/1': result((weekly, once) => weekly * 52 > once),
  '8/0': result((spent, customers) => spent / customers),
  '8/1': topOption((cac, ltv) => ltv / cac),
  '8/2': result((cost, profit) => profit < cost),
  '8/3': result((visitors, buyers) => (buyers / visitors) * 100),
  '9/4': showing((_all, newcomers, active) => [newcomers + active]),
  // The reward must cost less than the profit, and only come with a haircut.
  '10/0': ({ figures: [profit = 0], parts }) =>
    parts
      .filter((part) => Math.max(...numbers(part)) < profit && /стриж|soch|haircut/.test(part))
      .join('\n'),
  // One lesson more than the prompt counts, which must also be the number in the app's own rule.
  '10/3': result((finished) => finished + 1 === gameConfig.referralLessons && finished + 1),
  '11/2': result((limit, first, second) => Math.min(first, second) <= limit),
  '11/4': result((budget, enquiries) => budget / enquiries),
  '11/5': ({ figures: [limit = 0], parts }) =>
    parts
      .filter((part) => {
        const [spent = 0, enquiries = 0] = numbers(part);
        return spent / enquiries > limit;
      })
      .join('\n'),
  '13/0': showing((cost, _neighbours, value) => [cost, value]),
  '13/1': result((cost, markup) => cost + (cost * markup) / 100),
  '13/2': result((low, high, nightsAtLow, nightsAtHigh) => high * nightsAtHigh > low * nightsAtLow),
  '13/3': showing((month, year) => [100 - (year / (month * 12)) * 100]),
  '15/4': result((signedUp, _opened, finished) => (finished / signedUp) * 100),
  '15/6': highest(
    [/выбор|tanlash|Choosing/i, /адрес|Manzil|address/, /Оплат|To‘lov|Payment/],
    (opened, chose, addressed, paid) => [
      1 - chose / opened,
      1 - addressed / chose,
      1 - paid / addressed,
    ],
  ),
};
