import type { AgeGroup, ContentLocale, Course, Lesson } from './dsl';

/** The paragraphs of one lesson in the languages that the course is offered in. */
export type ExplainSlot = Partial<Record<ContentLocale, string[]>>;

/** One slot per lesson, counted over the whole course. */
export interface ExplainSource {
  easy?: (ExplainSlot | null | undefined)[];
  deep?: (ExplainSlot | null | undefined)[];
}

type ParagraphsByLesson = Partial<Record<ContentLocale, Record<number, string[]>>>;

export interface ExplainOverlay {
  easy: ParagraphsByLesson | undefined;
  deep: ParagraphsByLesson | undefined;
}

export function transposeOverlay(source: ExplainSource): ExplainOverlay {
  return { easy: transpose(source.easy), deep: transpose(source.deep) };
}

function transpose(slots: ExplainSource['easy']): ParagraphsByLesson | undefined {
  if (!slots) return undefined;
  const table: ParagraphsByLesson = {};
  slots.forEach((slot, n) => {
    for (const [locale, paragraphs] of Object.entries(slot ?? {})) {
      table[locale as ContentLocale] = { ...table[locale as ContentLocale], [n]: paragraphs };
    }
  });
  return table;
}

/** Writes the explanations into the course that it is given, and returns it. */
export function applyOverlay(
  course: Course,
  locale: ContentLocale,
  overlay: ExplainOverlay,
): Course {
  const lessons = course.units.flatMap((unit) => unit.lessons);
  lessons.forEach((lesson, n) => {
    const easy = overlay.easy?.[locale]?.[n];
    const deep = overlay.deep?.[locale]?.[n];
    if (easy?.length) lesson.easy = easy;
    if (deep?.length) lesson.deep = deep;
  });
  return course;
}

/** What a learner of an age group reads: `main` first, `more` after it. */
export function pickTheory(
  lesson: Lesson,
  ageGroup?: AgeGroup | null,
): { main: string[]; more: string[] } {
  if (ageGroup === 'kids') {
    return { main: lesson.easy?.length ? lesson.easy : lesson.theory, more: [] };
  }
  return { main: lesson.theory, more: (ageGroup === 'adults' && lesson.deep) || [] };
}
