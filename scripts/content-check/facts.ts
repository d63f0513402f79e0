import type { Exercise } from '../../app/content/dsl';

/**
 * What must be the same for an exercise in every language. A number counts what its name says:
 * `4 options`. A text is the value itself: `right option 2`. Positions are counted from 1.
 */
export type Facts = Record<string, string | number>;

export function factsOf(exercise: Exercise): Facts {
  return {
    ...keyFacts(exercise),
    snippet: snippetOf(exercise),
    speech: speechOf(exercise),
    explanation: exercise.explanation ? 'yes' : 'none',
  };
}

function keyFacts(exercise: Exercise): Facts {
  switch (exercise.type) {
    case 'choice':
    case 'listen':
      return { options: exercise.options.length, 'right option': String(exercise.answer + 1) };
    case 'gap':
      return {
        options: exercise.options.length,
        'right option': String(exercise.answer + 1),
        'set as code': exercise.code ? 'yes' : 'no',
      };
    case 'multi':
      return {
        options: exercise.options.length,
        'right options': positions([...exercise.answers].sort((a, b) => a - b)),
      };
    case 'tf':
      return { 'right answer': String(exercise.truth) };
    case 'input':
      return { placeholder: exercise.placeholder ? 'yes' : 'none' };
    case 'order':
      return { items: exercise.items.length };
    case 'match':
      return { pairs: exercise.pairs.length };
    case 'build':
      return {
        tiles: exercise.tokens.length,
        distractors: exercise.distractors.length,
        'set as code': exercise.code ? 'yes' : 'no',
      };
    case 'sort':
      return {
        categories: exercise.categories.length,
        'right categories': positions(exercise.items.map(([, category]) => category)),
      };
  }
}

function positions(indexes: number[]): string {
  return indexes.map((index) => index + 1).join(', ');
}

function snippetOf(exercise: Exercise): string {
  if (!('code' in exercise) || typeof exercise.code !== 'string') return 'none';
  return (exercise.type === 'choice' && exercise.lang) || 'yes';
}

function speechOf(exercise: Exercise): string {
  if (exercise.type === 'match') return exercise.sayLeft ? 'yes' : 'none';
  if (!exercise.say) return 'none';
  return exercise.sayAfter ? 'after the answer' : 'yes';
}

/** `3 options`, `right option 2` */
export function sayFact(name: string, value: string | number): string {
  return typeof value === 'number' ? `${value} ${name}` : `${name} ${value}`;
}
