import { accountRoutes } from './account/routes';
import { adminRoutes } from './admin/routes';
import { adRoutes } from './ads/routes';
import { billingRoutes } from './billing/routes';
import { courseRoutes } from './courses/routes';
import { examRoutes } from './exam/routes';
import { gameRoutes } from './game/routes';
import { pageRoutes } from './page/routes';
import { progressRoutes } from './progress/routes';
import { reminderRoutes } from './reminders/routes';
import type { Route } from './route';
import { schoolRoutes } from './school/routes';
import { studioRoutes } from './studio/routes';

/** Every call there is, and who may make it. */
export const routes: Route[] = [
  ...accountRoutes,
  ...progressRoutes,
  ...courseRoutes,
  ...examRoutes,
  ...gameRoutes,
  ...billingRoutes,
  ...adRoutes,
  ...reminderRoutes,
  ...schoolRoutes,
  ...studioRoutes,
  ...adminRoutes,
  ...pageRoutes,
];
