import type { ServerConfig } from '../../app/core/engine/server-config';
import { sendsSms, verifiesPhones } from '../account/codes';
import { botIdOf } from '../account/telegram';
import { listOffers } from '../ads/offers';
import { listSponsors } from '../ads/sponsors';
import { openProviders } from '../billing/providers';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import { pushKey } from '../reminders/push';
import type { Call } from '../route';
import { countOffers } from '../studio/market';
import { authorTerms } from '../studio/terms';

/** What every page may know. Never a secret. */
export function readConfig(server: Server, { origin }: Call<'anyone'>): ServerConfig {
  const { heartRegenMin, showUpcoming, supportTelegram, telegramBot } = server.settings;
  return {
    heartRegenMin,
    showUpcoming,
    otp: sendsSms(server),
    push: { key: pushKey(server) },
    auth: {
      phoneVerify: verifiesPhones(server),
      ...(telegramBot && { telegram: { botId: botIdOf(telegramBot) } }),
    },
    ...(supportTelegram && { support: { telegram: supportTelegram } }),
    ads: adsConfig(server),
    sponsors: listSponsors(server, origin),
    offers: listOffers(server),
    referral: { lessons: server.settings.referralLessons },
    studio: {
      enabled: server.settings.studioEnabled,
      ...authorTerms(server),
      courses: countOffers(server),
    },
    ...billingConfig(server),
  };
}

function adsConfig({ settings }: Server): ServerConfig['ads'] {
  const { schoolSite, yandexBlockId, yandexRewardedDesktop, yandexRewardedTouch } = settings;
  return {
    enabled: settings.adsEnabled,
    ...(schoolSite && { schoolSite }),
    ...(yandexBlockId && { provider: 'yandex', yandexBlockId }),
    rewarded: {
      enabled: settings.rewardedEnabled,
      seconds: settings.rewardedSeconds,
      hearts: settings.rewardedHearts,
      daily: settings.rewardedDailyHearts,
      ...(yandexRewardedDesktop && { yandexDesktop: yandexRewardedDesktop }),
      ...(yandexRewardedTouch && { yandexTouch: yandexRewardedTouch }),
    },
  };
}

function billingConfig(server: Server): Pick<ServerConfig, 'payments' | 'shop'> {
  const payments = openProviders(server);
  const canPay = payments.click || payments.payme;
  // Without a payment provider no coins are for sale, because nobody could pay for them.
  return { payments, shop: { coinPacks: canPay ? server.settings.coinPacks : [] } };
}

/** The script `config.js`. It tells a page that comes from this server to call its own origin. */
export function readPageConfig({ settings }: Server): Answer {
  // An empty `api` is the page's own origin, and so is the site when none is set.
  const config = { api: '', ...(settings.site && { site: settings.site }), platform: 'web' };
  return new Answer(`window.OVX_CONFIG = ${JSON.stringify(config)};\n`, 'text/javascript', 200, {
    'Cache-Control': 'no-cache',
  });
}
