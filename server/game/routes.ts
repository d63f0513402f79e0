import { address, type Route, route } from '../route';
import { listCertificates, showCertificate } from './certificates';

export const gameRoutes: Route[] = [
  route('GET /api/certificates', 'user', listCertificates),
  address('GET', '/verify/:number', showCertificate('ru')),
  address('GET', '/uz/verify/:number', showCertificate('uz')),
  address('GET', '/en/verify/:number', showCertificate('en')),
];
