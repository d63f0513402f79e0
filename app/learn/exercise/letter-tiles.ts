import type { Exercise, InputExercise } from '../../content/dsl';
import { shuffleIndices } from './shuffle';

// Characters for wrong tiles; in Russian without those that look alike or begin no word.
const alphabets: [pattern: RegExp, letters: string][] = [
  [/^\d+$/, '0123456789'],
  [/^[a-z]+$/i, 'abcdefghijklmnopqrstuvwxyz'],
  [/^[а-яё]+$/i, 'абвгдежзийклмнопрстуфхцчшэюя'],
];

/** The letters for a word's wrong tiles; undefined for signs and mixed scripts. */
function tileAlphabet(word: string): string | undefined {
  return alphabets.find(([pattern]) => pattern.test(word))?.[1];
}

/** Whether children can put the answer together from letters instead of typing it. */
export function fitsLetterTiles(exercise: Exercise): boolean {
  if (exercise.type !== 'input') return false;
  const answer = exercise.answers[0] ?? '';
  const { length } = [...answer];
  if (length < 1 || length > 9 || /\s/.test(answer)) return false;
  return length > 1 || tileAlphabet(answer) !== undefined;
}

/** The answer's letters and a few that don't belong to it. */
export function letterTiles({ answers: [answer = ''] }: InputExercise): string[] {
  const letters = [...answer];
  const [first = ''] = letters;
  const isCapital = first !== first.toLowerCase();
  const alphabet = tileAlphabet(answer) ?? '';
  const others = [...(isCapital ? alphabet.toUpperCase() : alphabet)].filter(
    (letter) => !letters.includes(letter),
  );
  const count = letters.length <= 2 ? 3 : 2;
  const wrong = shuffleIndices(others.length).slice(0, count);
  return [...letters, ...wrong.map((index) => others[index]!)];
}
