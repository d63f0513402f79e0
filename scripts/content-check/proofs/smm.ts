import type { Proof, Proofs } from '../proof';

type Figures = [number, number, number, number, number];

/** Calculates the number to type in from the numbers of the prompt, in their order. */
const result =
  (formula: (...figures: Figures) => number): Proof =>
  ({ figures }) =>
    String(formula(...(figures as Figures)));

/** Recalculates lines such as `200 / 500 × 100 = 40` in the example and throws if one is wrong. */
const sums: Proof = ({ snippet }) => {
  const shown = [...snippet.matchAll(/(\d+) \/ (\d+) × 100 = (\d+)/g)];
  const wrong = shown.filter(([, part, all, share]) => Number(part) * 100 !== +all! * +share!);
  if (shown.length === 0 || wrong.length > 0) throw new Error(`a wrong sum in «${snippet}»`);
  return '';
};

export const proofs: Proofs = {
  '2/2': result((posts, selling) => (100 * selling) / posts),
  '5': sums,
  '5/0': result((subscribers, views) => (100 * views) / subscribers),
  '5/2': ({ figures: [subscribers = 0, views = 0, bots = 0] }) =>
    views / (subscribers + bots) > views / subscribers,
  '6': sums,
  '6/0': result((reach, ...actions) => (100 * actions.reduce((a, b) => a + b)) / reach),
  '7/0': result((_orders, telegram, instagram) => telegram + instagram),
  '7/5': ({ parts }) => {
    const orders = parts.map((part) => Number(/(\d+)\D*$/.exec(part)?.[1]));
    return parts.filter((_, i) => orders[i] === Math.max(...orders)).join('\n');
  },
  '8/1': ({ figures }) => {
    const [singers = 0, mums = 0] = figures.slice(-2);
    return 1 / singers < 1 / mums;
  },
  '8/2': result((price, _visitors, customers) => price / customers),
  '10/4': result((enquiries, _bills, payments) => (100 * payments) / enquiries),
  '11/1': ({ figures: [reachA = 0, savesA = 0, reachB = 0, savesB = 0], parts }) => {
    const shares = { A: (100 * savesA) / reachA, B: (100 * savesB) / reachB };
    const [best, other] = shares.A > shares.B ? (['A', 'B'] as const) : (['B', 'A'] as const);
    const right = new RegExp(`^${best}: ${shares[best]} ?%\\D+${shares[other]} ?%$`);
    return parts.filter((part) => right.test(part)).join('\n');
  },
  '11/3': result((began, finished) => (100 * finished) / began),
};
