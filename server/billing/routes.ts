import { externalRoute, inEachLanguage, type Route, route } from '../route';
import { checkoutBody, orderQuery, readOrder, startCheckout } from './checkout';
import { clickCallback } from './click';
import { paymeCallback } from './payme';
import { leadBack } from './return-page';
import { pressTrialButton, showTrialPage } from './trial-page';

export const billingRoutes: Route[] = [
  route('POST /api/billing/checkout', 'user', startCheckout, { body: checkoutBody }),
  route('GET /api/billing/order', 'user', readOrder, { query: orderQuery }),

  externalRoute('POST', '/api/billing/callback/click', clickCallback, { body: 'text' }),
  externalRoute('POST', '/api/billing/callback/payme', paymeCallback, { body: 'text' }),
  externalRoute('GET', '/pay/back/:order', leadBack),
  ...inEachLanguage('/pay/trial/:order', showTrialPage),
  externalRoute('POST', '/pay/trial/:order', pressTrialButton, { body: 'text' }),
];
