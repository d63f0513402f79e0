import { type Route, route } from '../route';
import { sendTest, subscribe, subscribeBody, testBody } from './reminders';

export const reminderRoutes: Route[] = [
  route('POST /api/push/subscribe', 'user', subscribe, { body: subscribeBody }),
  route('POST /api/push/test', 'user', sendTest, { body: testBody }),
];
