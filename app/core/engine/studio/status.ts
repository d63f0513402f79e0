import type { StudioCourseCard } from './course-card';

/** The status shown on a course: the first condition that is true decides. */
export function statusOf({
  hidden,
  state,
  live,
  visibility,
  approvedPublic,
}: Pick<StudioCourseCard, 'hidden' | 'state' | 'live' | 'visibility' | 'approvedPublic'>) {
  if (hidden) return { key: 'studio.st.hidden', tone: 'soft' } as const;
  if (state === 'review') return { key: 'studio.st.review', tone: 'warn' } as const;
  if (state === 'rejected') return { key: 'studio.st.rejected', tone: 'bad' } as const;
  if (!live) return { key: 'studio.st.draft', tone: 'soft' } as const;
  if (state === 'draft') return { key: 'studio.st.edits', tone: 'warn' } as const;
  if (visibility === 'school' || !approvedPublic) {
    return { key: 'studio.st.school', tone: 'ok' } as const;
  }
  return { key: 'studio.st.live', tone: 'ok' } as const;
}
