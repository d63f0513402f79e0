import { type Route, route } from '../route';
import { keepLead, leadBody } from './offers';
import { claimBody, claimReward, startBody, startReward } from './rewards';
import { countAdEvents, eventsBody } from './sponsors';

export const adRoutes: Route[] = [
  route('POST /api/ads/reward/start', 'user', startReward, { body: startBody }),
  route('POST /api/ads/reward/claim', 'user', claimReward, { body: claimBody }),
  route('POST /api/ads/events', 'anyone', countAdEvents, { body: eventsBody }),
  route('POST /api/leads', 'anyone', keepLead, { body: leadBody }),
];
