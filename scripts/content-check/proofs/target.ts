import type { Proof, Proofs } from '../proof';

/** Calculates the answer from the numbers of the prompt, in their order. */
const result =
  (solve: (...figures: number[]) => number): Proof =>
  ({ figures }) =>
    String(solve(...figures));

/** 1 250 in Russian and Uzbek is 1,250 in English. */
function numbers(text: string): number[] {
  return (text.replace(/(?<=\d)[ ,](?=\d{3}(?!\d))/g, '').match(/\d+/g) ?? []).map(Number);
}

/** The option whose only number is the calculated one. */
const showing =
  (solve: (...figures: number[]) => number): Proof =>
  ({ figures, parts }) =>
    parts.filter((part) => numbers(part).join() === `${solve(...figures)}`).join('\n');

/** The options whose own numbers fit. `rows` has the numbers of all options. */
const choosing =
  (fits: (row: number[], rows: number[][]) => boolean): Proof =>
  ({ parts }) => {
    const rows = parts.map(numbers);
    return parts.filter((_, i) => fits(rows[i] ?? [], rows)).join('\n');
  };

/** Recalculates the example's `9000 : 3000 = 3` and throws if it is wrong. */
const frequency: Proof = ({ snippet }) => {
  const [shown = 0, people = 0, times = 0] = numbers(snippet);
  if (shown / people !== times) throw new Error(`a wrong sum in «${snippet}»`);
  return '';
};

/** Recalculates the budgets after the example's first arrow, each a fifth higher than the last. */
const steps: Proof = ({ snippet }) => {
  let [budget = 0] = numbers(snippet);
  const [, ...shown] = snippet.split(' → ');
  return shown.join(' → ').replace(/\d+/g, () => {
    const now = budget;
    budget = Math.round(now * 1.2);
    return String(now);
  });
};

const costPerResult = ([, spent = 0, results = 0]: number[]) => spent / results;

export const proofs: Proofs = {
  '0/1': choosing(([, booked], rows) => booked === Math.max(...rows.map(([, other = 0]) => other))),
  '2/1': ({ figures: [pupils = 0, passed = 0], parts }) => {
    const share = parts.filter((part) => {
      const [few = 0, all = 0] = numbers(part).sort();
      return few / all === passed / pupils;
    });
    // Another option has the same share, but of something that the prompt says nothing about.
    return share.filter((part) => /сдают|o‘tadi|pass/.test(part)).join('\n');
  },
  '3/0': showing((budget, price, leads) => budget / (price * leads)),
  '3/1': result((budget, reserve, groups) => (budget - reserve) / groups),
  '3/2': choosing(([spent = 0, leads]) => spent >= 25 && leads === 0),
  '3/3': result((price, budget) => budget / price),
  '4': frequency,
  '4/0': result((shown, people) => shown / people),
  '4/1': choosing(([before = 0, after = 0, leads = 0, now = 0]) => after > before && now < leads),
  '4/3': result((people, times) => people * times),
  '5/1': ({ figures: [forms = 0, messages = 0, formsNow = 0, messagesNow = 0], parts }) => {
    const change = formsNow + messagesNow - forms - messages;
    return parts.filter((part) => (numbers(part)[0] ?? 0) === Math.abs(change)).join('\n');
  },
  '7': steps,
  '7/1': ({ figures: [, spare = 0], parts }) =>
    parts.filter((part) => numbers(part)[0] === spare && /нов|Yangi|new/.test(part)).join('\n'),
  '7/4': result((before, after) => ((after - before) / before) * 100),
  '8/5': result((visitors, share) => (visitors * share) / 100),
  '12/0': ({ figures: [afterClick = 0, afterView = 0], parts }) =>
    parts
      .filter((part) => {
        const [seen = 0, bought = 0] = numbers(part);
        const clicked = /Нажал|bosdi|Clicked/.test(part);
        return bought - seen > (clicked ? afterClick : afterView);
      })
      .join('\n'),
  '12/1': ({ figures: [clicks = 0, opened = 0, sent = 0, paid = 0, enough = 0], parts }) => {
    const events: [RegExp, number][] = [
      [/Оплат|to‘lash|Paying/, paid],
      [/Отправ|yuborish|Sending/, sent],
      [/Открыт|ochish|Opening/, opened],
      [/Клик|bosish|Clicking/, clicks],
    ];
    const closest = events.find(([, count]) => count >= enough)?.[0] ?? /^$/;
    return parts.filter((part) => closest.test(part)).join('\n');
  },
  '12/5': ({ figures: [sets = 0, leads = 0, enough = 0], parts }) =>
    parts
      .filter((part) => {
        const merged = [/в одну|bitta|into one/, /в две|ikkita|into two/];
        const left = merged.findIndex((count) => count.test(part)) + 1 || sets;
        return (sets * leads) / left >= enough;
      })
      .join('\n'),
  '13/1': choosing((row, rows) => costPerResult(row) === Math.min(...rows.map(costPerResult))),
  '13/3': result((spent, sales) => spent / sales),
  '14/3': ({ figures: [cost = 0], parts }) =>
    parts
      .filter((part) => /предел|chegara|cap/i.test(part) && (numbers(part)[0] ?? 0) >= cost)
      .join('\n'),
  '15/0': choosing(([cost = 0, profit = 0]) => profit > cost),
  '15/3': showing((budget, raised, students, now) => (raised - budget) / (now - students)),
  '15/5': ({ figures: [cost = 0, profit = 0, purchases = 0], parts }) =>
    parts
      .filter((part) => profit * purchases > cost && numbers(part)[0] === profit * purchases)
      .join('\n'),
  '15/6': result((cost, profit) => cost - profit),
};
