import type { CourseExercise } from '../../core/engine/learn/refs';

const mostCharacters = 140;
/** With fewer questions than this, they would repeat within a game of a minute. */
const fewest = 10;

/** The questions that can be read within a few seconds; if these are too few, the shortest ones. */
export function quickQuestions(questions: readonly CourseExercise[]): CourseExercise[] {
  const sorted = questions
    .map((question) => ({ question, length: readingLength(question) }))
    .sort((a, b) => a.length - b.length);
  return sorted
    .filter(({ length }, i) => i < fewest || length <= mostCharacters)
    .map(({ question }) => question);
}

function readingLength({ ex }: CourseExercise): number {
  // A listening question has no text to read.
  if (ex.type === 'listen') return 0;
  const sentence = ex.type === 'gap' ? ex.text : '';
  const snippet = 'code' in ex && typeof ex.code === 'string' ? ex.code : '';
  return `${ex.prompt}${sentence}${snippet}`.length;
}
