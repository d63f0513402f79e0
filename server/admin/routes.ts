import { type Route, route } from '../route';
import { contentQuery, showContent } from './content';
import { showOverview } from './overview';
import {
  addStaff,
  changeSchool,
  createSchool,
  listSchools,
  schoolBody,
  schoolChangesBody,
  staffBody,
} from './schools';
import { showUser } from './user-card';
import {
  changeAccount,
  deleteAccount,
  giveUserPassword,
  listUsers,
  userChangeBody,
  usersQuery,
} from './users';

export const adminRoutes: Route[] = [
  route('GET /api/admin/stats', 'admin', showOverview),
  route('GET /api/admin/content', 'admin', showContent, { query: contentQuery }),

  route('GET /api/admin/users', 'admin', listUsers, { query: usersQuery }),
  route('GET /api/admin/users/:id', 'admin', showUser),
  route('PATCH /api/admin/users/:id', 'admin', changeAccount, { body: userChangeBody }),
  route('DELETE /api/admin/users/:id', 'admin', deleteAccount),
  route('POST /api/admin/users/:id/password', 'admin', giveUserPassword),

  route('GET /api/admin/schools', 'admin', listSchools),
  route('POST /api/admin/schools', 'admin', createSchool, { body: schoolBody }),
  route('PATCH /api/admin/schools/:id', 'admin', changeSchool, { body: schoolChangesBody }),
  route('POST /api/admin/teachers', 'admin', addStaff, { body: staffBody }),
];
