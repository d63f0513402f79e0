import type { Proof, Proofs } from '../proof';

/** The second number of the prompt as a percentage of the first. */
const share: Proof = ({ figures: [all = 0, right = 0] }) => String((100 * right) / all);

/** The chance of the likeliest of three tokens at this temperature. */
function favourite(temperature: number): number {
  const weights = [3, 2, 1].map((score) => Math.exp(score / Math.max(temperature, 0.01)));
  return (weights[0] ?? 0) / weights.reduce((sum, weight) => sum + weight, 0);
}

const numberOf = (part: string) => Number(part.replace(',', '.'));

function byTemperature(parts: string[]): string[] {
  return [...parts].sort((a, b) => favourite(numberOf(a)) - favourite(numberOf(b)));
}

export const proofs: Proofs = {
  '5/0': ({ figures: [alone = 0, prompt = 0, corrections = 0] }) =>
    String(alone - prompt - corrections),
  '5/4': share,
  '12/2': ({ figures: [window = 0, ...taken] }) =>
    String(taken.reduce((left, tokens) => left - tokens, window)),
  '12/3': ({ figures: [characters = 0, inToken = 0] }) => String(characters / inToken),
  '13': ({ snippet }) => JSON.stringify(JSON.parse(snippet)),
  '13/0': ({ parts }) => byTemperature(parts).at(-1) ?? '',
  '13/1': ({ parts }) => byTemperature(parts)[0] ?? '',
  '13/4': ({ parts }) => byTemperature(parts.filter((part) => /^\d$/.test(part))).at(-1) ?? '',
  '15/0': ({ figures, parts }) => {
    // The largest number is how many letters of each kind there are. The others are the right
    // answers, first of the old and then of the new prompt.
    const all = Math.max(...figures);
    const [complaints = 0, questions = 0, ...after] = figures.filter((n) => n !== all);
    const gain = after.reduce((sum, right) => sum + right, -complaints - questions);
    const better = gain > 0 ? /^(Новый|Yangisi|The new)/ : /^(Старый|Eskisi|The old)/;
    return parts.find((part) => better.test(part) && part.includes(`${Math.abs(gain)}`)) ?? '';
  },
  '15/1': share,
};
