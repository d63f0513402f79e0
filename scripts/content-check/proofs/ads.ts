import type { Proof, Proofs } from '../proof';

/** Calculates the answer from the numbers of the prompt, in their order. */
const result =
  (solve: (...figures: number[]) => number | boolean): Proof =>
  ({ figures }) => {
    const value = solve(...figures);
    return typeof value === 'boolean' ? value : String(value);
  };

/** The options whose only number is the calculated one. */
const showing =
  (solve: (...figures: number[]) => number): Proof =>
  ({ figures, parts }) =>
    parts.filter((part) => numbers(part).join() === `${solve(...figures)}`).join('\n');

/** 1 250,5 in Russian and Uzbek and 1,250.5 in English are both 1250.5. */
function plain(text: string): string {
  return text.replace(/(?<=\d)[ ,](?=\d{3}(?!\d))/g, '').replace(/(?<=\d),(?=\d)/g, '.');
}

function numbers(text: string): number[] {
  return (plain(text).match(/\d+(?:\.\d+)?/g) ?? []).map(Number);
}

/** The option whose own numbers score best: «Tables: revenue $500, margin 40%». */
const best =
  (score: (...figures: number[]) => number): Proof =>
  ({ parts }) => {
    const scores = parts.map((part) => score(...numbers(part)));
    return parts.filter((_, i) => scores[i] === Math.max(...scores)).join('\n');
  };

/** The options whose own numbers pass the test. */
const passing =
  (test: (...figures: number[]) => boolean): Proof =>
  ({ parts }) =>
    parts.filter((part) => test(...numbers(part))).join('\n');

/** For a matching exercise: calculates a value for each left text and finds its right text. */
const values =
  (solve: (...figures: number[]) => number[]): Proof =>
  ({ figures, parts, given }) =>
    solve(...figures)
      .map((value, i) => {
        const money = i === 1 || i === 2;
        const fits = (part: string) =>
          !given.includes(part) &&
          numbers(part).join() === `${value}` &&
          part.includes('$') === money;
        return parts.filter(fits).join(' or ');
      })
      .join('\n');

/** The channels that a text names, in its order. */
function channels(text: string): string[] {
  return text.toLowerCase().match(/instagram|telegram|youtube|поиск|qidiruv|search/g) ?? [];
}

/** Recalculates lines such as `200 : 5000 × 100 = 4` in the example and throws if one is wrong. */
const sums: Proof = ({ snippet }) => {
  const shown = [...plain(snippet).matchAll(/(\d+) [:/] (\d+)(?: × (\d+))? = \$?([\d.]+)/g)];
  const wrong = shown.filter(
    ([, a, b, c = '1', d]) => (Number(a) / Number(b)) * Number(c) !== Number(d),
  );
  if (shown.length === 0 || wrong.length > 0) throw new Error(`a wrong sum in «${snippet}»`);
  return '';
};

export const proofs: Proofs = {
  '0': sums,
  '0/0': result((shown, clicks) => (clicks / shown) * 100),
  '0/1': best((_ctr, orders) => 60 / orders),
  '0/2': result((spent, clicks) => spent / clicks),
  '0/3': result((spent, _shown, _clicks, booked) => spent / booked),
  '0/4': values((spent, shown, clicks, contracts) => [
    (clicks / shown) * 100,
    spent / clicks,
    spent / contracts,
    (contracts / clicks) * 100,
  ]),
  '3/1': showing((first, second, _facebook, third) => first + second + third),
  '4': sums,
  '4/0': result((spent, revenue) => revenue / spent),
  '4/1': showing((revenue, goods, spent) => revenue - goods - spent),
  '4/2': best((revenue, margin) => revenue * margin),
  '4/3': result((spent, revenue) => revenue / spent),
  '4/4': result((roas, cents) => (roas * cents) / 100 < 1),
  '5/1': result((budget, price) => budget / price),
  '5/2': showing((budget, _expected, spent, orders) => budget / (spent / orders)),
  '6': sums,
  '6/0': ({ prompt, parts }) =>
    parts.filter((part) => channels(part)[0] === channels(prompt)[0]).join('\n'),
  // The ways to credit a sale to channels: all of it to the first, all to the last, equal parts, or
  // two fifths each to the first and the last and the rest to the others.
  '6/1': ({ prompt, figures: [paid = 0], parts }) => {
    const visits = channels(prompt);
    const [first, last] = [visits[0], visits.at(-1)];
    return [
      `${first}: ${paid}`,
      `${last}: ${paid}`,
      `: ${paid / visits.length}`,
      `${first},${last}: ${(paid * 2) / 5},${paid / 5 / (visits.length - 2)}`,
    ]
      .map((shares) => parts.filter((part) => `${channels(part)}: ${numbers(part)}` === shares))
      .join('\n');
  },
  '6/3': result((price) => price / 4),
  '6/4': ({ prompt, parts }) => {
    const last = prompt.split(';').map((path) => channels(path).at(-1));
    const sales = parts.map((part) => last.filter((end) => end === channels(part)[0]).length);
    return parts.filter((_, i) => sales[i] === Math.max(...sales)).join('\n');
  },
  '7': sums,
  '7/0': result((spent, newcomers) => spent / newcomers),
  '7/1': ({ figures: [orders = 0, profit = 0, cac = 0], parts }) => {
    const ratios = parts.map((part) => {
      const [n = 0] = numbers(part);
      if (/CAC/.test(part)) return (orders * profit) / n;
      if (part.includes('$')) return (orders * n) / cac;
      return ((n || orders) * profit) / cac;
    });
    return parts[ratios.indexOf(Math.max(...ratios))] ?? '';
  },
  '7/3': result((cac, ltv) => ltv > cac),
  '7/4': result((cac, profit) => (4 * profit) / cac),
  '8/1': result((before, after, orders) => orders / after > orders / before),
  '8/3': result((budget, price) => budget / price),
  '8/4': passing((spent, orders) => spent / orders > 60_000),
  '9': sums,
  '9/0': best((price, views) => price / views),
  '9/1': result((price, _subscribers, views) => (price / views) * 1000),
  '9/2': result((_large, seenInLarge, _small, seenInSmall) => seenInSmall > seenInLarge),
  '9/3': passing((subscribers, views) => views / subscribers >= 1 / 5),
  '9/4': result((price, _views, joined) => price / joined),
  '10/0': ({ figures, parts }) => {
    const [clicks = 0, leads = 0, sales = 0, clicksNow = 0, leadsNow = 0, salesNow = 0] = figures;
    const worse: [RegExp, boolean][] = [
      [/текст|matn|wording/, clicksNow < clicks],
      [/страниц|sahifa|page/, leadsNow / clicksNow < leads / clicks],
      [/ответ|javob|answered/, salesNow / leadsNow < sales / leads],
    ];
    return parts.filter((part) => worse.some(([step, is]) => is && step.test(part))).join('\n');
  },
  '10/1': result((spent, _clicks, leads) => spent / leads),
  '10/2': result(
    (instagram, outOf, buys, search, searchOutOf, searchBuys) =>
      search * Math.max(searchOutOf, searchBuys) < instagram * Math.max(outOf, buys),
  ),
  // Money should move from the channel with the more expensive leads to the other one.
  '10/5': ({ prompt, figures: [first = 0, second = 0], parts }) => {
    const priced = channels(prompt).slice(-2);
    const move = (first > second ? priced : priced.reverse()).join();
    return parts.filter((part) => channels(part).join() === move).join('\n');
  },
  // A high return from only a few orders may be luck.
  '11/0': passing((roas, orders) => roas > 4 && orders >= 10),
  '11/1': result((budget, raise) => budget + (budget * raise) / 100),
  '11/3': result((before, after, leads, leadsNow) => after / leadsNow < before / leads),
  '11/4': best((spent, booked) => (spent / booked <= 12_000 ? booked : 0)),
  '12/0': best((withAd, without) => withAd - without),
  '12/1': result(
    (shown, bought, hidden, boughtAnyway) => (100 * bought) / shown - (100 * boughtAnyway) / hidden,
  ),
  '12/3': best((booked) => -Math.abs(booked - 100)),
  '12/5': showing((_shown, bought, _hidden, boughtAnyway) => bought - boughtAnyway),
  '13/0': best((spent, profit) => spent - profit),
  '13/1': result((cac, _fee, profit) => cac / profit),
  '13/3': ({ figures, parts }) => {
    const returned = figures.filter((_, i) => i % 2 === 1);
    const paid = 2 * returned.findIndex((share) => share >= 100);
    const between = [figures[paid - 2], figures[paid]].join();
    return parts.filter((part) => numbers(part).join() === between).join('\n');
  },
  // Sorted by their number: the cohort, which has none, the months, the monthly profit and the CAC,
  // which is the product of both.
  '13/4': ({ given, parts }) => {
    const figure = (part: string) => numbers(part)[0] ?? 0;
    const lines = parts.filter((part) => !given.includes(part));
    const [cohort = '', months = '', profit = '', cac = ''] = lines.sort(
      (a, b) => figure(a) - figure(b),
    );
    if (figure(months) * figure(profit) !== figure(cac)) throw new Error('a wrong payback');
    return [cohort, cac, months, profit].join('\n');
  },
  '13/6': passing((months) => months <= 4),
  '14/5': best((leads) => leads),
  '14/6': showing((server, pixel) => Math.max(server, pixel)),
  '15/0': result((shown, people) => shown / people),
  '15/1': result((shown, cpm) => (shown / 1000) * cpm),
  '15/3': passing((shown, people) => shown / people >= 3 && shown / people <= 5),
};
