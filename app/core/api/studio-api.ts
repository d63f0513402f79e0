import type { UiLocale } from '../engine/account/profile';
import type { NewThing } from '../engine/calls';
import type { NewStudioCourse, StudioSave } from '../engine/studio/course-card';
import { call } from './call';
import { uploadVideo } from './upload-video';

const course = (id: string) => ({ params: { id } });

/** The server calls of the authors' studio. */
export const studioApi = {
  mine: () => call('GET /api/studio/mine'),
  create: (body: NewStudioCourse & NewThing) => call('POST /api/studio/courses', { body }),
  get: (id: string) => call('GET /api/studio/courses/:id', course(id)),
  /** Longer timeout: a course with its translations takes a while on a slow connection. */
  save: (id: string, body: StudioSave) =>
    call('PUT /api/studio/courses/:id', { ...course(id), body, timeout: 30_000 }),
  submit: (id: string) => call('POST /api/studio/courses/:id/submit', course(id)),
  hide: (id: string, hidden: boolean) =>
    call('POST /api/studio/courses/:id/hide', { ...course(id), body: { hidden } }),
  remove: (id: string) => call('DELETE /api/studio/courses/:id', course(id)),
  market: (q: string, category: string, lang: UiLocale) =>
    call('GET /api/studio/market', { query: { q, category, lang } }),
  course: (id: string, lang: UiLocale) =>
    call('GET /api/studio/course/:id', { ...course(id), query: { lang } }),
  play: (id: string, draft: boolean, lang: UiLocale) =>
    call('GET /api/studio/play/:id', {
      ...course(id),
      query: { lang, draft: draft ? 1 : undefined },
    }),
  earnings: () => call('GET /api/studio/earnings'),
  setPayoutInfo: (info: string) => call('PUT /api/studio/payout-info', { body: { info } }),
  school: () => call('GET /api/studio/school'),
  upload: uploadVideo,
};
