import type { ContentLocale, Exercise } from '../../app/content/dsl';
import { type Edition, exercisesOf, findingIn, lessonsOf } from './edition';
import { factsOf, sayFact } from './facts';
import type { Finding, Place } from './finding';
import shapesFile from './shapes.json';
import { textsOf } from './texts';
import { typedAnswerFault } from './typed-answers';

type Range = [least: number, most: number];

/** What every edition of a course has to look like, whatever its language. */
export interface CourseShape {
  /** Lessons per unit. */
  units: number[];
  /**
   * Per lesson one text per exercise: its type and key, then what it carries. `choice:0` has the
   * first option right, `input:1|2` one or two accepted answers, `build:3+2` three tiles and two
   * distractors, `sort:0011` the category of each item; `?` leaves the key open.
   */
  lessons: string[][];
  /** Options of every exercise that has some. */
  options?: number;
  /** Theory paragraphs per lesson. */
  theory?: number;
  /** Per lesson: lines, language or both; null for none. */
  example?: (string | null)[];
  /** Summary lines per unit. */
  summary?: number[];
  /** Explanations beside the theory, two paragraphs in every lesson: `easy`, `deep`. */
  overlay: string[];
  /** Terms in the first and in the second glossary table. */
  glossary?: number[];
  /** Vocabulary lines per lesson. */
  words?: number[];
  /** Forms of accepted answers, by lesson and exercise. */
  typed?: Record<string, string>;
  /** How often each value of a fact occurs among the exercises of a type; units are counted from 1. */
  totals?: { type: string; units?: number[]; fact: string; count: Record<string, number> }[];
  /** Characters of a text. */
  lengths?: Record<string, Range | Partial<Record<ContentLocale, Range>>>;
}

export const courseShapes = shapesFile as unknown as Readonly<Record<string, CourseShape>>;

export function checkShape(edition: Edition, shape: CourseShape): Finding[] {
  const findings: Finding[] = [];
  const expect = (place: Place, name: string, actual: string | number, wanted: unknown[]) => {
    if (wanted.some((value) => String(value) === String(actual))) return;
    const text = `${sayFact(name, actual)}, should be ${wanted.join(' or ')}`;
    findings.push(findingIn(edition, place, text));
  };

  const { units } = edition.course;
  expect({}, 'units', units.length, [shape.units.length]);
  units.forEach(({ lessons, summary = [] }, unit) => {
    expect({ unit }, 'lessons', lessons.length, [shape.units[unit] ?? 0]);
    if (shape.summary) expect({ unit }, 'summary lines', summary.length, [shape.summary[unit]]);
  });

  for (const { n, lesson } of lessonsOf(edition)) {
    const place = { lesson: n };
    const exercises = shape.lessons[n] ?? [];
    expect(place, 'exercises', lesson.exercises.length, [exercises.length]);
    if (shape.theory) expect(place, 'theory paragraphs', lesson.theory.length, [shape.theory]);
    const explained = (kind: string) => [shape.overlay.includes(kind) ? 2 : 0];
    expect(place, 'simpler paragraphs', lesson.easy?.length ?? 0, explained('easy'));
    expect(place, 'deeper paragraphs', lesson.deep?.length ?? 0, explained('deep'));
    const lines = lesson.example?.split('\n').length ?? 0;
    if (shape.words) expect(place, 'vocabulary lines', lines, [shape.words[n]]);
    const example = shape.example?.[n];
    if (example !== undefined) {
      const [, wantedLines, wantedLang] = /^(\d*) ?(.*)$/.exec(example ?? '0') ?? [];
      if (wantedLines) expect(place, 'example lines', lines, [wantedLines]);
      if (wantedLang) expect(place, 'example in', lesson.exampleLang ?? 'none', [wantedLang]);
    }
    lesson.exercises.forEach((exercise, i) => {
      const pattern = exercises[i];
      if (!pattern) return;
      const at = { lesson: n, exercise: i };
      const { type, facts } = readPattern(pattern);
      expect(at, 'type', exercise.type, [type]);
      if (exercise.type !== type) return;
      const actual = factsOf(exercise);
      if (shape.options && 'options' in actual) facts.options = [shape.options];
      for (const [name, wanted] of Object.entries(facts)) {
        expect(at, name, actual[name] ?? 'none', wanted);
      }
      const form = shape.typed?.[`${n}/${i}`];
      const fault = form && exercise.type === 'input' && typedAnswerFault(form, exercise, edition);
      if (fault) findings.push(findingIn(edition, at, fault));
    });
  }

  return [...findings, ...checkTotals(edition, shape), ...checkLengths(edition, shape)];
}

/** `build:2|3+2 code` wants a build with two or three tiles, two distractors and code tiles. */
function readPattern(pattern: string): { type: string; facts: Record<string, unknown[]> } {
  const [head = '', ...flags] = pattern.split(' ');
  const [type = '', key = '?'] = head.split(':');
  const facts = key === '?' ? {} : keyPattern(type as Exercise['type'], key);
  const snippet = flags.find((flag) => flag.startsWith('+'))?.slice(1);
  facts.snippet = [snippet === 'code' ? 'yes' : (snippet ?? 'none')];
  if (type === 'gap' || type === 'build') {
    facts['set as code'] = [flags.includes('code') ? 'yes' : 'no'];
  }
  if (type !== 'listen') {
    const speech = flags.includes('say') ? 'yes' : 'none';
    facts.speech = [flags.includes('sayAfter') ? 'after the answer' : speech];
  }
  if (flags.includes('placeholder')) facts.placeholder = ['yes'];
  facts.explanation = [flags.includes('noexplanation') ? 'none' : 'yes'];
  return { type, facts };
}

function keyPattern(type: Exercise['type'], key: string): Record<string, unknown[]> {
  const choices = key.split('|');
  const positions = (digits: string) => [...digits].map((digit) => Number(digit) + 1).join(', ');
  switch (type) {
    case 'choice':
    case 'listen':
    case 'gap':
      return { 'right option': choices.map(positions) };
    case 'multi':
      return { 'right options': choices.map(positions) };
    case 'sort':
      return { 'right categories': choices.map(positions) };
    case 'tf':
      return { 'right answer': choices.map((truth) => truth === 'T') };
    case 'input':
      return { 'accepted answers': choices };
    case 'order':
      return { items: choices };
    case 'match':
      return { pairs: choices };
    case 'build': {
      const [tiles = '', distractors] = key.split('+');
      return { tiles: tiles.split('|'), distractors: [distractors] };
    }
  }
}

function checkTotals(edition: Edition, { totals = [] }: CourseShape): Finding[] {
  return totals.flatMap(({ type, units, fact, count }) => {
    const values = exercisesOf(edition)
      .filter(({ unit }) => !units || units.includes(unit + 1))
      .filter(({ exercise }) => exercise.type === type)
      .map(({ exercise }) => String(factsOf(exercise)[fact]));
    return [...new Set([...Object.keys(count), ...values])].flatMap((value) => {
      const actual = values.filter((other) => other === value).length;
      const wanted = count[value] ?? 0;
      if (actual === wanted) return [];
      const where = units ? ` in unit ${units.join(' and ')}` : '';
      const text = `${type} exercises with ${fact} ${value}${where}: ${actual}, should be ${wanted}`;
      return [findingIn(edition, {}, text)];
    });
  });
}

const lengthNames: Record<string, string> = {
  'theory paragraph': 'theory',
  'simpler paragraph': 'easy',
  'deeper paragraph': 'deep',
  'summary line': 'summary',
};

function checkLengths(edition: Edition, { lengths }: CourseShape): Finding[] {
  if (!lengths) return [];
  return textsOf(edition).flatMap(({ place, name, text }) => {
    const kind = name.replace(/ \d+$/, '');
    const wanted = lengths[lengthNames[kind] ?? kind];
    const range = Array.isArray(wanted) ? wanted : wanted?.[edition.locale];
    if (!range || (text.length >= range[0] && text.length <= range[1])) return [];
    const fault = `${name} has ${text.length} characters, should have ${range[0]} to ${range[1]}`;
    return [findingIn(edition, place, fault)];
  });
}
