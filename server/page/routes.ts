import { externalRoute, inEachLanguage, type Route, route } from '../route';
import { clientErrorBody, reportClientError } from './client-errors';
import { readConfig, readPageConfig } from './config';
import { showLegalPage } from './legal-page';
import { showPicture } from './pictures';

export const pageRoutes: Route[] = [
  route('GET /api/config', 'anyone', readConfig),
  route('POST /api/client-error', 'anyone', reportClientError, { body: clientErrorBody }),

  externalRoute('GET', '/config.js', readPageConfig),
  externalRoute('GET', '/pictures/:id', showPicture),
  ...inEachLanguage('/legal/:doc', showLegalPage),
];
