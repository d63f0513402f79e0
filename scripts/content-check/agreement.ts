import type { Exercise, Lesson, Unit } from '../../app/content/dsl';
import { codeSkeleton, codeSpans, figuresOf, formulaSkeleton } from './code-text';
import { type Edition, findingIn, lessonsOf } from './edition';
import { type Facts, factsOf, sayFact } from './facts';
import type { Finding, Place } from './finding';
import { type CourseText, textsOf } from './texts';

/**
 * Progress refers to exercises by their place in the course, so each place must have the same
 * exercise in every language. `model` is the edition that the others are compared with.
 */
export function checkAgreement(edition: Edition, model: Edition): Finding[] {
  const differ = (place: Place, mine: Facts, theirs: Facts): Finding[] =>
    Object.keys({ ...theirs, ...mine })
      .filter((name) => mine[name] !== theirs[name])
      .map((name) => {
        const text = `${sayFact(name, mine[name] ?? 'none')}, ${model.locale} has ${theirs[name] ?? 'none'}`;
        return findingIn(edition, place, text);
      });

  const findings = differ(
    {},
    { units: edition.course.units.length },
    { units: model.course.units.length },
  );
  edition.course.units.forEach((unit, u) => {
    const other = model.course.units[u];
    if (other) findings.push(...differ({ unit: u }, unitFacts(unit), unitFacts(other)));
  });
  const modelLessons = lessonsOf(model);
  for (const { n, lesson } of lessonsOf(edition)) {
    const other = modelLessons[n]?.lesson;
    if (!other) continue;
    findings.push(...differ({ lesson: n }, lessonFacts(lesson), lessonFacts(other)));
    // With one exercise missing, every later one would be compared with its neighbour.
    if (lesson.exercises.length !== other.exercises.length) continue;
    lesson.exercises.forEach((exercise, i) => {
      const same = other.exercises[i] as Exercise;
      const place = { lesson: n, exercise: i };
      if (exercise.type === same.type) {
        findings.push(...differ(place, factsOf(exercise), factsOf(same)));
      } else {
        findings.push(...differ(place, { type: exercise.type }, { type: same.type }));
      }
    });
  }
  return [...findings, ...checkTexts(edition, model)];
}

function unitFacts({ lessons, summary = [] }: Unit): Facts {
  return { lessons: lessons.length, 'summary lines': summary.length };
}

function lessonFacts(lesson: Lesson): Facts {
  return {
    exercises: lesson.exercises.length,
    'theory paragraphs': lesson.theory.length,
    'simpler paragraphs': lesson.easy?.length ?? 0,
    'deeper paragraphs': lesson.deep?.length ?? 0,
    'example lines': lesson.example?.split('\n').length ?? 0,
    'example in': lesson.exampleLang ?? 'none',
  };
}

/** Texts are translated; the figures and the code in them are not. */
function checkTexts(edition: Edition, model: Edition): Finding[] {
  const keyOf = ({ place, name }: CourseText) => JSON.stringify([place, name]);
  const others = new Map(textsOf(model).map((text) => [keyOf(text), text]));
  return textsOf(edition).flatMap((text) => {
    const other = others.get(keyOf(text));
    if (!other) return [];
    const differ = (what: string, mine: string[], theirs: string[], least: number) => {
      const sides = [without(mine, theirs), without(theirs, mine)];
      if (sides.filter(({ length }) => length > 0).length < least) return [];
      const [added, missing] = sides.map(list);
      const fault = `${text.name}: ${what} ${added}, ${model.locale} has ${missing}`;
      return [findingIn(edition, text.place, fault)];
    };
    // If only one side has extra figures, the other one has written the number as a word: no fault.
    const figures = differ('figures', figuresOf(text.text), figuresOf(other.text), 2);
    const code = hasFixedCode(other, model) ? differ('code', codeIn(text), codeIn(other), 1) : [];
    return [...figures, ...code];
  });
}

function codeIn({ kind, text, lang }: CourseText): string[] {
  if (kind === 'prose' && lang === 'text') return codeSpans(text).map(formulaSkeleton);
  return (kind === 'prose' ? codeSpans(text) : [text]).map((code) => codeSkeleton(code, lang));
}

/**
 * Whether the code of this text must be the same in every language. An option or tile without a
 * letter of the edition's own script is code, a name or in the taught language.
 */
function hasFixedCode({ kind, text, lang }: CourseText, { locale }: Edition): boolean {
  if (kind === 'prose') return true;
  if (kind === 'code') return lang !== 'text' && lang !== 'passage';
  const own = locale === 'ru' ? /\p{Script=Cyrillic}/u : /\p{Script=Latin}/u;
  const skeleton = codeSkeleton(text, lang);
  return /\p{L}/u.test(skeleton) && !own.test(skeleton);
}

function without(texts: string[], others: string[]): string[] {
  const rest = [...others];
  return texts.filter((text) => {
    const index = rest.indexOf(text);
    if (index >= 0) rest.splice(index, 1);
    return index < 0;
  });
}

function list(texts: string[]): string {
  return texts.length > 0 ? texts.map((text) => `«${text}»`).join(', ') : 'none';
}
