import type { CodeLang, Exercise } from '../../app/content/dsl';
import { type Edition, lessonsOf } from './edition';
import type { Place } from './finding';

/**
 * `prose` is always written in the edition's language. A `part` of an exercise (an option, a tile)
 * may be a sentence, a word in the taught language or code. `code` is shown as it is typed.
 */
export type TextKind = 'prose' | 'part' | 'code';

export interface CourseText {
  place: Place;
  /** The same text has the same name in every edition: `option 2`. */
  name: string;
  kind: TextKind;
  text: string;
  /** The language of code in the text: that of the exercise, or else that of the lesson. */
  lang: CodeLang;
}

type NamedText = Omit<CourseText, 'place' | 'lang'>;

export function textsOf(edition: Edition): CourseText[] {
  const units = edition.course.units.flatMap(({ title, summary = [] }, unit) =>
    [prose('title', title), ...numbered('summary line', 'prose', summary)].map(
      (text): CourseText => ({ place: { unit }, lang: 'text', ...text }),
    ),
  );
  const lessons = lessonsOf(edition).flatMap(({ n, lesson }) => {
    const lang = lesson.exampleLang ?? 'text';
    const own: NamedText[] = [
      prose('title', lesson.title),
      ...numbered('theory paragraph', 'prose', lesson.theory),
      ...numbered('simpler paragraph', 'prose', lesson.easy ?? []),
      ...numbered('deeper paragraph', 'prose', lesson.deep ?? []),
    ];
    if (lesson.example) own.push({ name: 'example', kind: 'code', text: lesson.example });
    return [
      ...own.map((text): CourseText => ({ place: { lesson: n }, lang, ...text })),
      ...lesson.exercises.flatMap((exercise, i) => {
        const place = { lesson: n, exercise: i };
        const ownLang = (exercise.type === 'choice' && exercise.lang) || lang;
        return exerciseTexts(exercise).map(
          (text): CourseText => ({ place, lang: ownLang, ...text }),
        );
      }),
    ];
  });
  return [...units, ...lessons];
}

export function exerciseTexts(exercise: Exercise): NamedText[] {
  const texts = [prose('prompt', exercise.prompt), ...partsOf(exercise)];
  if (exercise.explanation) texts.push(prose('explanation', exercise.explanation));
  if ('code' in exercise && typeof exercise.code === 'string') {
    texts.push({ name: 'snippet', kind: 'code', text: exercise.code });
  }
  return texts;
}

function partsOf(exercise: Exercise): NamedText[] {
  switch (exercise.type) {
    case 'choice':
    case 'multi':
    case 'listen':
      return numbered('option', 'part', exercise.options);
    case 'gap':
      return [
        { name: 'sentence', kind: exercise.code ? 'code' : 'part', text: exercise.text },
        ...numbered('option', 'part', exercise.options),
      ];
    case 'input':
      return [
        // Only the first answer is ever shown. The others are spelled as people may type them.
        ...numbered('accepted answer', 'part', exercise.answers.slice(0, 1)),
        ...(exercise.placeholder ? [prose('placeholder', exercise.placeholder)] : []),
      ];
    case 'order':
      return numbered('item', 'part', exercise.items);
    case 'build':
      return [
        ...numbered('tile', 'part', exercise.tokens),
        ...numbered('distractor', 'part', exercise.distractors),
      ];
    case 'match':
      return [
        ...numbered(
          'left text',
          'part',
          exercise.pairs.map(([left]) => left),
        ),
        ...numbered(
          'right text',
          'part',
          exercise.pairs.map(([, right]) => right),
        ),
      ];
    case 'sort':
      return [
        ...numbered('category', 'part', exercise.categories),
        ...numbered(
          'item',
          'part',
          exercise.items.map(([text]) => text),
        ),
      ];
    case 'tf':
      return [];
  }
}

function prose(name: string, text: string): NamedText {
  return { name, kind: 'prose', text };
}

function numbered(name: string, kind: TextKind, texts: string[]): NamedText[] {
  return texts.map((text, i) => ({ name: `${name} ${i + 1}`, kind, text }));
}
