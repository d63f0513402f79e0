import { type Route, route } from '../route';
import { contentQuery, showContent } from './content';
import { showOverview } from './overview';

export const adminRoutes: Route[] = [
  route('GET /api/admin/stats', 'admin', showOverview),
  route('GET /api/admin/content', 'admin', showContent, { query: contentQuery }),
];
