import type { Exercise } from '../../app/content/dsl';
import { checkAnswer, normalizeAnswer } from '../../app/core/engine/learn/answers';
import { type Edition, exercisesOf, findingIn } from './edition';
import type { Finding } from './finding';

/** The app's own answer check must accept the right answer, and nothing else that can be chosen. */
export function checkKeys(edition: Edition): Finding[] {
  return exercisesOf(edition).flatMap(({ place, exercise }) =>
    keyFaults(exercise).map((fault) => findingIn(edition, place, fault)),
  );
}

export function keyFaults(exercise: Exercise): string[] {
  const refused = rightAnswers(exercise)
    .filter((answer) => !checkAnswer(exercise, answer))
    .map((answer) => `the right answer is refused: ${JSON.stringify(answer)}`);
  return [...refused, ...ambiguities(exercise)];
}

/** Every right answer, in the form in which the exercise's widget hands it to the answer check. */
function rightAnswers(exercise: Exercise): unknown[] {
  switch (exercise.type) {
    case 'choice':
    case 'listen':
    case 'gap':
      return [exercise.answer];
    case 'multi':
      return [[...exercise.answers].reverse()];
    case 'tf':
      return [exercise.truth];
    case 'input':
      return exercise.answers.length > 0 ? exercise.answers : [''];
    case 'order':
      return [exercise.items];
    case 'build':
      return [exercise.tokens];
    case 'match':
      return [exercise.pairs];
    case 'sort':
      return [exercise.items.map(([, category]) => category)];
  }
}

function ambiguities(exercise: Exercise): string[] {
  switch (exercise.type) {
    case 'choice':
    case 'listen':
      return [...sameTexts('options', exercise.options), ...outside([exercise.answer], exercise)];
    case 'multi':
      return [
        ...sameTexts('options', exercise.options),
        ...outside(exercise.answers, exercise),
        ...(exercise.answers.length === 0 ? ['no option is right'] : []),
      ];
    case 'gap': {
      const blanks = exercise.text.split('___').length - 1;
      return [
        ...(blanks === 1 ? [] : [`${blanks} blanks in the sentence, should be 1`]),
        ...sameTexts('options', exercise.options),
        ...outside([exercise.answer], exercise),
      ];
    }
    case 'input':
      return sameTexts('accepted answers', exercise.answers, (text) => text);
    case 'order':
      return sameTexts('items', exercise.items);
    case 'build': {
      // A word that the phrase needs twice has two equal tiles; a distractor must be another word.
      const tiles = new Set(exercise.tokens.map(normalizeAnswer));
      return [
        ...exercise.distractors
          .filter((text) => tiles.has(normalizeAnswer(text)))
          .map((text) => `the distractor «${text}» is also a tile of the answer`),
        ...sameTexts('distractors', exercise.distractors),
      ];
    }
    case 'match':
      return [
        ...sameTexts(
          'left texts',
          exercise.pairs.map(([left]) => left),
        ),
        ...sameTexts(
          'right texts',
          exercise.pairs.map(([, right]) => right),
        ),
      ];
    case 'sort': {
      const used = new Set(exercise.items.map(([, category]) => category));
      return [
        ...sameTexts(
          'items',
          exercise.items.map(([text]) => text),
        ),
        ...exercise.categories
          .filter((_, category) => !used.has(category))
          .map((name) => `no item belongs to «${name}»`),
        ...[...used]
          .filter((category) => exercise.categories[category] === undefined)
          .map((category) => `an item belongs to category ${category + 1}, which is not there`),
      ];
    }
    case 'tf':
      return [];
  }
}

function outside(answers: number[], { options }: { options: string[] }): string[] {
  return answers
    .filter((answer) => options[answer] === undefined)
    .map((answer) => `option ${answer + 1} should be right, but there are ${options.length}`);
}

/** Finds equal texts. A last `.`, `!` or `?` only counts if the exercise is about punctuation. */
function sameTexts(
  name: string,
  texts: string[],
  normalize = asksForSigns(texts) ? exactly : looks,
): string[] {
  const seen = new Set<string>();
  return texts.flatMap((text) => {
    const key = normalize(text);
    if (seen.has(key)) return [`two ${name} are the same: «${text}»`];
    seen.add(key);
    return [];
  });
}

function exactly(text: string): string {
  return text.trim().replace(/\s+/g, ' ');
}

function looks(text: string): string {
  return exactly(text).replace(/[.!?]$/, '');
}

/**
 * Whether the exercise is about punctuation: all options begin with the same words, as in «museum»,
 * «museum.», «museum, which».
 */
function asksForSigns(texts: string[]): boolean {
  const words = texts.map(
    (text) =>
      text
        .toLowerCase()
        .match(/[\p{L}\d]+/gu)
        ?.join(' ') ?? '',
  );
  const shortest = words.reduce((a, b) => (b.length < a.length ? b : a), words[0] ?? '');
  return shortest !== '' && words.every((text) => `${text} `.startsWith(`${shortest} `));
}
