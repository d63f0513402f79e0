import type { CodeLang, Course } from '../content/dsl';
import { catalogEntry } from './catalog/catalog';
import { courseCacheKey } from './engine/learn/refs';
import type { ErrorCode } from './engine/refusals';
import { useFetched } from './fetched';
import { useAppStore } from './store';

/** The course in the user's language, or in its fallback language. Loaded on demand. */
export function useCourseContent(courseId: string | undefined): {
  course: Course | undefined;
  err: 'network' | 'notFound' | undefined;
  /** Also true during a retry. */
  waiting: boolean;
  retry: () => void;
} {
  const locale = useAppStore((state) => state.locale);
  const key = courseId && courseCacheKey(courseId, locale);
  const course = useAppStore((state) => (key ? state.courses[key] : undefined));
  const { error, waiting, retry } = useFetched(course ? undefined : key, () =>
    useAppStore.getState().loadCourse(courseId!),
  );
  const code = (error as { code?: ErrorCode } | undefined)?.code;
  const err = error ? (code === 'notFound' ? 'notFound' : 'network') : undefined;

  return { course, err, waiting, retry };
}

const defaultColor = '#4C7DFF';

export function courseColor(courseId: string): string {
  const color =
    catalogEntry(courseId)?.color ?? useAppStore.getState().studio[courseId]?.meta.color;
  return typeof color === 'string' && /^#[\da-f]{6}$/i.test(color) ? color : defaultColor;
}

const codeLangs: Record<string, CodeLang> = {
  python: 'python',
  web: 'js',
  analytics: 'sql',
  kids: 'text',
  'sat-rw': 'passage',
};

/** The language of a course's code, for exercises that name none. */
export function courseCodeLang(courseId: string): CodeLang | undefined {
  return Object.hasOwn(codeLangs, courseId) ? codeLangs[courseId] : undefined;
}
