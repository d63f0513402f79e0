import type { Course } from '../../app/content/dsl';
import type { UiLocale } from '../../app/core/engine/account/profile';
import type { AuthorsCourse } from '../data/certificates';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { Refusal } from '../http/refusal';
import { playCourse } from '../studio/play';

/** An author's course as this learner gets it, and what a certificate for it will say. */
export function openAuthorsCourse(
  server: Server,
  user: User,
  id: string,
  lang: UiLocale,
): { course: Course; about: AuthorsCourse } {
  const { doc, meta } = playCourse(server, { user, params: { id }, query: { lang } });
  const published = server.db.all<{ lang: UiLocale; title: string }>(
    'SELECT lang, title FROM marketTexts WHERE courseId = ?',
    id,
  );
  // Not published yet: its author can play the course, but nobody gets a certificate for it.
  if (published.length === 0) throw new Refusal('noExam');
  const titles = Object.fromEntries(published.map((text) => [text.lang, text.title]));
  return {
    course: { id, units: doc.units },
    about: { titles, author: meta.authorName, locale: meta.lang, hours: meta.hours },
  };
}
