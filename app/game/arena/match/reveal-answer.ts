import type { Exercise } from '../../../content/dsl';

/** A question with its right answer put back, so that its widget can mark it. */
export function revealAnswer(ex: Exercise, text: string): Exercise {
  if (ex.type === 'tf') return { ...ex, truth: text === '✓' };
  if (ex.type !== 'choice' && ex.type !== 'gap' && ex.type !== 'listen') return ex;
  const answer = ex.options.indexOf(text);
  return answer < 0 ? ex : { ...ex, answer };
}
