import type { AgeGroup, LocalizedText } from '../../content/dsl';
import type { AuthorTerms } from './studio/course-card';

/** Coins for money. The price is in whole Uzbek sums, the bonus a percentage shown as a badge. */
export interface CoinPack {
  id: string;
  coins: number;
  price: number;
  bonus?: number;
}

export interface SponsorAd {
  id: string;
  /** The advertiser's name. */
  sponsor: string;
  title: string;
  text?: string;
  cta?: string;
  url: string;
  image?: string;
  video?: string;
  color?: string;
  placement: 'banner' | 'interstitial' | 'rewarded' | 'both';
  /** Empty: every course. */
  courses: string[];
  weight?: number;
}

export interface PartnerOffer {
  id: string;
  partner: string;
  title: LocalizedText;
  text: LocalizedText;
  cta: LocalizedText;
  /** Empty: every course. */
  courses: string[];
  /** Empty: everyone. */
  audience: AgeGroup[];
  priceNote?: string;
}

/** What the server tells every page. Each field may be missing: its reader has a default. */
export interface ServerConfig {
  heartRegenMin?: number;
  /** A forgotten password can be reset by a code. */
  otp?: boolean;
  push?: { key?: string };
  showUpcoming?: boolean;
  auth?: { phoneVerify?: boolean; telegram?: { botId?: string } };
  support?: { telegram?: string };
  payments?: { click?: boolean; payme?: boolean };
  ads?: {
    enabled?: boolean;
    provider?: string;
    yandexBlockId?: string;
    /** Web site of the partner school, for the ads that are built into the page. */
    schoolSite?: string;
    rewarded?: {
      enabled?: boolean;
      seconds?: number;
      hearts?: number;
      daily?: number;
      yandexDesktop?: string;
      yandexTouch?: string;
    };
  };
  sponsors?: SponsorAd[];
  offers?: PartnerOffer[];
  shop?: { coinPacks?: CoinPack[] };
  referral?: { lessons?: number };
  studio?: Partial<AuthorTerms> & {
    enabled?: boolean;
    /** Number of courses in the market. */
    courses?: number;
  };
  prices?: { partnerMonth?: number };
}
