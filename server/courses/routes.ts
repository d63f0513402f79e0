import { type Route, route } from '../route';
import { keepWish, wishBody } from './wishes';

export const courseRoutes: Route[] = [
  route('POST /api/notify', 'user', keepWish, { body: wishBody }),
];
