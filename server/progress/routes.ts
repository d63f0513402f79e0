import { type Route, route } from '../route';
import { sync, syncBody } from './sync';

export const progressRoutes: Route[] = [route('POST /api/sync', 'user', sync, { body: syncBody })];
