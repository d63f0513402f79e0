import type { ContentLocale } from '../../../content/dsl';
import type { StudioCourseDetail, StudioCourseMeta, StudioLimits } from './course-card';
import {
  bigCourseLessons,
  bigPrice,
  isBlank,
  lessonCount,
  priceSteps,
  type StudioCourseDoc,
  type StudioExercise,
  type StudioLesson,
  type StudioTranslations,
  studioSizeLimits,
} from './course-doc';
import type { StudioIssue, StudioIssueCode } from './issues';
import { unfinishedVideos } from './lesson-videos';
import { applyTranslation, completeLanguages, translationStatus } from './translations';

const mostIssues = 60;

function hasDuplicates(texts: readonly string[]): boolean {
  return new Set(texts.map((text) => text.trim())).size < texts.length;
}

/** Finds lists with too few texts or blank ones, and lists in which a text stands twice. */
function checkTexts(fewest: number, ...lists: string[][]): StudioIssueCode[] {
  const codes: StudioIssueCode[] = [];
  if (lists.some((texts) => texts.length < fewest || texts.some(isBlank))) codes.push('exOptions');
  if (lists.some(hasDuplicates)) codes.push('exDuplicate');
  return codes;
}

function checkAnswers(exercise: StudioExercise): StudioIssueCode[] {
  const checkMarks = (marked: readonly number[], { length }: readonly string[]) =>
    marked.every((index) => index >= 0 && index < length) ? [] : (['exAnswer'] as const);
  switch (exercise.type) {
    case 'choice': {
      const { options, answer } = exercise;
      return [...checkTexts(2, options), ...checkMarks([answer], options)];
    }
    case 'multi': {
      const { options, answers } = exercise;
      const someAreRight = answers.length > 0 && answers.length < options.length;
      return [
        ...checkTexts(3, options),
        ...(someAreRight ? checkMarks(answers, options) : (['exAnswer'] as const)),
      ];
    }
    case 'input':
      return exercise.answers.length === 0 || exercise.answers.some(isBlank) ? ['exAnswer'] : [];
    case 'order':
      return checkTexts(2, exercise.items);
    case 'match': {
      const { pairs } = exercise;
      return checkTexts(
        2,
        pairs.map(([left]) => left),
        pairs.map(([, right]) => right),
      );
    }
    default:
      return [];
  }
}

export function validateExercise(exercise: StudioExercise): StudioIssueCode[] {
  return [...(isBlank(exercise.prompt) ? ['exPrompt' as const] : []), ...checkAnswers(exercise)];
}

function checkPrice(
  price: number,
  lessons: number,
  { minPrice, maxPrice }: Partial<Pick<StudioLimits, 'minPrice' | 'maxPrice'>>,
): StudioIssueCode[] {
  if (price <= 0) return [];
  const codes: StudioIssueCode[] = [];
  if (minPrice && price < minPrice) codes.push('priceLow');
  if (maxPrice && price > maxPrice) codes.push('priceHigh');
  else if (!priceSteps.some((step) => step === price)) codes.push('priceStep');
  if (price >= bigPrice && lessons < bigCourseLessons) codes.push('priceBig');
  return codes;
}

function checkLesson({ title, theory, video, exercises }: StudioLesson): StudioIssueCode[] {
  const codes: StudioIssueCode[] = [];
  if (isBlank(title)) codes.push('lessonTitle');
  if (theory.every(isBlank) && !video) codes.push('lessonNoContent');
  if (exercises.length < studioSizeLimits.minExercises) codes.push('lessonFewExercises');
  return codes;
}

/** What is missing before a course can be submitted, up to `mostIssues` things. */
export function validateStudioCourse(
  meta: Pick<StudioCourseMeta, 'title' | 'description' | 'price'>,
  doc: StudioCourseDoc,
  terms: Partial<Pick<StudioLimits, 'minPrice' | 'maxPrice'>> = {},
): StudioIssue[] {
  const lessons = lessonCount(doc);
  const issues: StudioIssue[] = [];
  const add = (codes: readonly StudioIssueCode[], place: Omit<StudioIssue, 'code'> = {}) =>
    issues.push(...codes.map((code) => ({ code, ...place })));

  if (meta.title.trim().length < 3) add(['title']);
  if (meta.description.trim().length < studioSizeLimits.minDesc) add(['description']);
  add(checkPrice(meta.price, lessons, terms));
  if (lessons < studioSizeLimits.minLessons) add(['fewLessons']);
  for (const [unit, { title, lessons }] of doc.units.entries()) {
    if (isBlank(title)) add(['unitTitle'], { unit });
    if (lessons.length === 0) add(['unitEmpty'], { unit });
    for (const [lesson, content] of lessons.entries()) {
      add(checkLesson(content), { unit, lesson });
      for (const [ex, exercise] of content.exercises.entries()) {
        add(validateExercise(exercise), { unit, lesson, ex });
      }
    }
  }
  return issues.slice(0, mostIssues);
}

/** Published translations that lack texts which were added to the course since. */
export function translationsBehind(
  doc: StudioCourseDoc,
  main: ContentLocale,
  translations: StudioTranslations,
  published: readonly ContentLocale[],
): StudioIssue[] {
  return published.flatMap((lang): StudioIssue[] => {
    const translation = translations[lang];
    if (lang === main || !translation) return [];
    const { status, left } = translationStatus(doc, translation, true);
    return status === 'behind' ? [{ code: 'trMissing', lang, n: left }] : [];
  });
}

/** Finds options that a translation makes the same: nobody could tell which one is right. */
export function sameInTranslation(
  doc: StudioCourseDoc,
  main: ContentLocale,
  translations: StudioTranslations,
): StudioIssue[] {
  const issues: StudioIssue[] = [];
  // Incomplete translations aren't published.
  for (const lang of completeLanguages(doc, main, translations)) {
    if (lang === main) continue;
    const { units } = applyTranslation(doc, translations[lang]?.doc);
    for (const [unit, { lessons }] of units.entries()) {
      for (const [lesson, { exercises }] of lessons.entries()) {
        for (const [ex, exercise] of exercises.entries()) {
          if (!('options' in exercise) || !hasDuplicates(exercise.options)) continue;
          issues.push({ code: 'exDuplicate', lang, unit, lesson, ex });
        }
      }
    }
  }
  return issues;
}

/** All that keeps a course from being published, for the editor's list and the server's check. */
export function publishIssues(
  { meta, doc, tr, media, publishedLangs }: Omit<StudioCourseDetail, 'course' | 'issues'>,
  terms: Partial<Pick<StudioLimits, 'minPrice' | 'maxPrice'>>,
): StudioIssue[] {
  return [
    ...validateStudioCourse(meta, doc, terms),
    ...translationsBehind(doc, meta.locale, tr, publishedLangs),
    ...sameInTranslation(doc, meta.locale, tr),
    ...unfinishedVideos(doc, tr, media),
  ];
}
