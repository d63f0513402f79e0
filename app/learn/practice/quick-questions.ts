import type { CourseExercise } from '../../core/engine/learn/refs';

const mostCharacters = 140;
/** With fewer, the same questions come back within the minute. */
const fewest = 10;

/** Those that can be read within a few seconds; where they are too few, the shortest. */
export function quickQuestions(questions: readonly CourseExercise[]): CourseExercise[] {
  const sorted = questions
    .map((question) => ({ question, length: readingLength(question) }))
    .sort((a, b) => a.length - b.length);
  return sorted
    .filter(({ length }, i) => i < fewest || length <= mostCharacters)
    .map(({ question }) => question);
}

function readingLength({ ex }: CourseExercise): number {
  // Of a listening question nothing is shown.
  if (ex.type === 'listen') return 0;
  const sentence = ex.type === 'gap' ? ex.text : '';
  const snippet = 'code' in ex && typeof ex.code === 'string' ? ex.code : '';
  return `${ex.prompt}${sentence}${snippet}`.length;
}
