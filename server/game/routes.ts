import { address, type Route, route } from '../route';
import { listCertificates, showCertificate } from './certificates';
import { followLink, readReferral } from './invitations';

export const gameRoutes: Route[] = [
  route('GET /api/certificates', 'user', listCertificates),
  route('GET /api/referral', 'user', readReferral),
  address('GET', '/r/:code', followLink),
  address('GET', '/verify/:number', showCertificate('ru')),
  address('GET', '/uz/verify/:number', showCertificate('uz')),
  address('GET', '/en/verify/:number', showCertificate('en')),
];
