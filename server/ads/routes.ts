import { type Route, route } from '../route';
import { claimBody, claimReward, startBody, startReward } from './rewards';

export const adRoutes: Route[] = [
  route('POST /api/ads/reward/start', 'user', startReward, { body: startBody }),
  route('POST /api/ads/reward/claim', 'user', claimReward, { body: claimBody }),
];
