import type { CategoryId } from '../../../content/catalog-row';
import type { CodeLang, ContentLocale, Exercise, ExerciseType, Lesson } from '../../../content/dsl';
import type { CourseOutline } from '../../catalog/outlines';
import type { StudioVideo } from './video-link';

/** Any author's exercise may have an explanation, and code unless it is an `order` or a `match`. */
export type StudioExercise = Extract<Exercise, { type: (typeof studioExerciseTypes)[number] }> &
  PartIds;

/** Every unit, lesson and exercise keeps the number `n` that the server gives it. */
export interface PartIds {
  n?: number;
  /** Made up by the page that adds the part, and used by it until it loads the number. */
  key?: string;
}

/** Only the server has these: the number that the next new unit, lesson or exercise gets. */
export interface NextNumbers {
  units: number;
  lessons: number;
  /** By the number of the lesson. */
  exercises: number[];
  /** Which number each key stands for, deleted parts included. */
  keys: Record<string, number>;
}

/** A lesson as it is learnt; only authors' lessons have a video. */
export type PlayedLesson = Lesson & { video?: StudioVideo };

export interface StudioLesson extends PlayedLesson, PartIds {
  exercises: StudioExercise[];
}

export interface StudioUnit extends PartIds {
  title: string;
  lessons: StudioLesson[];
}

/** The content of an author's course. It can be played as it is, like that of built-in courses. */
export interface StudioCourseDoc {
  units: StudioUnit[];
  given?: NextNumbers;
}

/** The course's texts in another language, each at the place of its original. */
export interface StudioTranslation {
  title: string;
  description: string;
  doc: StudioCourseDoc;
}

/** By language; the course's main language isn't among them. */
export type StudioTranslations = Partial<Record<ContentLocale, StudioTranslation>>;

export const studioSizeLimits = {
  units: 30,
  lessonsPerUnit: 30,
  /** In the whole course. */
  lessons: 150,
  /** In a lesson. */
  exercises: 25,
  /** Paragraphs of a lesson, and the characters of one. */
  theory: 30,
  theoryLen: 4000,
  title: 120,
  desc: 1500,
  prompt: 600,
  option: 200,
  options: 8,
  answers: 10,
  pairs: 8,
  items: 8,
  example: 4000,
  explanation: 600,
  docBytes: 800_000,
  minLessons: 3,
  minExercises: 2,
  minDesc: 20,
} as const;

/** The only prices of a paid course, in sums. */
export const priceSteps = [
  10_000, 15_000, 20_000, 30_000, 50_000, 70_000, 100_000, 150_000, 200_000, 300_000, 500_000,
  1_000_000,
] as const;

/** A course that costs `bigPrice` or more needs at least `bigCourseLessons` lessons. */
export const bigPrice = 70_000;
export const bigCourseLessons = 20;

/** Characters of an exercise's code, and of an answer that learners type. */
export const longestCode = 1500;
export const longestAnswer = 120;

export const studioColors = [
  '#4C7DFF',
  '#8E6CFF',
  '#E8415C',
  '#F28C28',
  '#1FA463',
  '#17A589',
  '#3AA8F0',
  '#FF6FA8',
] as const;

export const studioIcons = [
  'book-open',
  'code',
  'terminal',
  'sparkles',
  'bar-chart',
  'pen-tool',
  'megaphone',
  'languages',
  'brain',
  'globe',
  'wallet',
  'rocket',
  'graduation-cap',
  'puzzle',
  'trophy',
  'target',
] as const;

export const studioCategories = [
  'programming',
  'security',
  'ai',
  'data',
  'design',
  'marketing',
  'logic',
  'finance',
  'kids',
  'languages',
  'exams',
] as const satisfies readonly CategoryId[];

export const studioExerciseTypes = [
  'choice',
  'multi',
  'tf',
  'input',
  'order',
  'match',
] as const satisfies readonly ExerciseType[];

export const codeLanguages = [
  'text',
  'python',
  'js',
  'html',
  'css',
  'sql',
  'bash',
] as const satisfies readonly CodeLang[];

export function priceStepsIn(lowest: number, highest: number): number[] {
  return priceSteps.filter((price) => price >= lowest && price <= highest);
}

/** The author's part of one sale in whole sums; the platform keeps at least 5 %. */
export function authorShare(price: number, percent: number): number {
  return Math.floor((price * Math.min(95, Math.max(0, percent))) / 100);
}

export function blankLesson(title = ''): StudioLesson {
  return { title, theory: [''], exercises: [] };
}

const blankExercises: { [T in StudioExercise['type']]: Extract<StudioExercise, { type: T }> } = {
  choice: { type: 'choice', prompt: '', options: ['', ''], answer: 0 },
  multi: { type: 'multi', prompt: '', options: ['', '', ''], answers: [0] },
  tf: { type: 'tf', prompt: '', truth: true },
  input: { type: 'input', prompt: '', answers: [''] },
  order: { type: 'order', prompt: '', items: ['', '', ''] },
  match: {
    type: 'match',
    prompt: '',
    pairs: [
      ['', ''],
      ['', ''],
    ],
  },
};

/** Returns the same object every time, as edits never change objects in place. */
export function blankExercise(type: StudioExercise['type']): StudioExercise {
  return blankExercises[type];
}

export function lessonCount(doc: StudioCourseDoc): number {
  return doc.units.reduce((sum, { lessons }) => sum + lessons.length, 0);
}

export function exerciseCount(doc: StudioCourseDoc): number {
  const lessons = doc.units.flatMap((unit) => unit.lessons);
  return lessons.reduce((sum, { exercises }) => sum + exercises.length, 0);
}

export function outlineFromDoc(doc: StudioCourseDoc): CourseOutline {
  const { units, given } = doc;
  const isNumbered = units[0]?.n !== undefined;
  return {
    units: units.map(({ lessons }) => lessons.length),
    lessonCount: lessonCount(doc),
    exercises: exerciseCount(doc),
    ...(isNumbered && {
      numbers: units.map(({ n, lessons }) => ({ n: n!, lessons: lessons.map(({ n }) => n!) })),
    }),
    ...(given && {
      given: { lessons: given.lessons, exercises: Math.max(0, ...given.exercises) },
    }),
  };
}

export function isBlank(text: string | undefined): boolean {
  return !text?.trim();
}

/** A blank translation falls back to the text in the course's main language. */
export function nonBlankOr(text: string | undefined, fallback: string | undefined): string {
  return (isBlank(text) ? fallback : text) ?? '';
}
