import { namedPathIn } from '../http/web-page';
import { externalRoute, inEachLanguage, type Route, route } from '../route';
import { courseQuery, showArena, showTourneyBoard } from './arena';
import { answerBody, answerQuestion, startBody, startMatch } from './arena-matches';
import { listCertificates, showCertificate } from './certificates';
import { followLink, readReferral } from './invitations';
import { boardQuery, claimResult, showBoard, showResult } from './league';

export const gameRoutes: Route[] = [
  route('GET /api/arena/status', 'user', showArena, { query: courseQuery }),
  route('GET /api/arena/board', 'user', showTourneyBoard, { query: courseQuery }),
  route('POST /api/arena/start', 'user', startMatch, { body: startBody }),
  route('POST /api/arena/answer', 'user', answerQuestion, { body: answerBody }),
  route('GET /api/certificates', 'user', listCertificates),
  route('GET /api/referral', 'user', readReferral),
  route('GET /api/leaderboard', 'user', showBoard, { query: boardQuery }),
  route('GET /api/league/result', 'user', showResult),
  route('POST /api/league/claim', 'user', claimResult),
  externalRoute('GET', '/r/:code', followLink),
  externalRoute('GET', '/verify/:number', showCertificate()),
  ...inEachLanguage('/verify/:number', showCertificate, namedPathIn),
];
