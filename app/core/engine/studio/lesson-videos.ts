import type { ContentLocale } from '../../../content/dsl';
import type { StudioMedia } from './course-card';
import type { StudioCourseDoc, StudioTranslations } from './course-doc';
import type { StudioIssue } from './issues';

type Place = Pick<StudioIssue, 'unit' | 'lesson' | 'lang'>;

/** The uploaded films that a course and its translations show, each with its place. */
export function usedFiles(
  doc: StudioCourseDoc,
  tr: StudioTranslations,
): (Place & { id: string })[] {
  const filesIn = ({ units }: StudioCourseDoc, lang?: ContentLocale) =>
    units.flatMap(({ lessons }, unit) =>
      lessons.flatMap(({ video }, lesson) =>
        video?.kind === 'file' ? [{ id: video.ref, unit, lesson, ...(lang && { lang }) }] : [],
      ),
    );
  const translated = Object.entries(tr).flatMap(([lang, own]) =>
    own ? filesIn(own.doc, lang as ContentLocale) : [],
  );
  return [...filesIn(doc), ...translated];
}

/** Lessons whose film isn't fully uploaded. */
export function unfinishedVideos(
  doc: StudioCourseDoc,
  tr: StudioTranslations,
  media: readonly Pick<StudioMedia, 'id' | 'status'>[],
): StudioIssue[] {
  const ready = new Set(media.filter(({ status }) => status === 'ready').map(({ id }) => id));
  return usedFiles(doc, tr)
    .filter(({ id }) => !ready.has(id))
    .map(({ id: _, ...place }) => ({ code: 'videoMissing', ...place }));
}
