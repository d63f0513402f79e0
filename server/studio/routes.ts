import { externalRoute, type Route, route } from '../route';
import { applicationBody, applyAsAuthor, showAuthor } from './author';
import {
  changesBody,
  createCourse,
  deleteCourse,
  hideBody,
  hideCourse,
  newCourseBody,
  saveCourse,
  saveLimit,
  showCourse,
  showMine,
  showSchoolCourses,
  submitCourse,
} from './courses';
import { payoutInfoBody, savePayoutInfo, showEarnings } from './earnings';
import {
  deleteFilm,
  filmBody,
  partQuery,
  partSize,
  sendFilm,
  showFilm,
  startFilm,
  takePart,
} from './films';
import { listMarket, marketQuery } from './market';
import { courseQuery, playCourse, playQuery, showMarketCourse } from './play';

export const studioRoutes: Route[] = [
  route('GET /api/studio/mine', 'author', showMine),
  route('POST /api/studio/courses', 'author', createCourse, { body: newCourseBody }),
  route('GET /api/studio/courses/:id', 'author', showCourse),
  route('PUT /api/studio/courses/:id', 'author', saveCourse, {
    body: changesBody,
    limit: saveLimit,
    tooLong: 'docTooLarge',
  }),
  route('POST /api/studio/courses/:id/submit', 'author', submitCourse),
  route('POST /api/studio/courses/:id/hide', 'author', hideCourse, { body: hideBody }),
  route('DELETE /api/studio/courses/:id', 'author', deleteCourse),
  route('GET /api/studio/market', 'user', listMarket, { query: marketQuery }),
  route('GET /api/studio/course/:id', 'user', showMarketCourse, { query: courseQuery }),
  route('GET /api/studio/play/:id', 'user', playCourse, { query: playQuery }),

  route('POST /api/studio/media', 'author', startFilm, { body: filmBody }),
  route('PUT /api/studio/media/:id/chunk', 'author', takePart, {
    query: partQuery,
    body: 'bytes',
    limit: partSize,
  }),
  route('GET /api/studio/media/:id', 'author', showFilm),
  route('DELETE /api/studio/media/:id', 'author', deleteFilm),
  externalRoute('GET', '/films/:address', sendFilm),

  route('GET /api/studio/earnings', 'author', showEarnings),
  route('PUT /api/studio/payout-info', 'author', savePayoutInfo, { body: payoutInfoBody }),
  route('GET /api/studio/school', 'school', showSchoolCourses),

  route('GET /api/author/me', 'user', showAuthor),
  route('POST /api/author/apply', 'user', applyAsAuthor, { body: applicationBody }),
];
