import type { ads as ru } from '../ru/ads';

export const ads: typeof ru = {
  more: 'more',
  label: 'label',
  skip: 'skip',
  skipIn: 'skipIn',
  reward: 'reward',
  rewardReady: 'rewardReady',
  rewardDone: 'rewardDone',
  claim: 'claim',
  giveUp: 'giveUp',
  loading: 'loading',
  unavailable: 'unavailable',
  claimFailed: 'claimFailed',
  soundOn: 'soundOn',
  soundOff: 'soundOff',
  houseSchoolTitle: 'houseSchoolTitle',
  houseSchoolText: 'houseSchoolText',
  houseSchoolCta: 'houseSchoolCta',
  houseRefTitle: 'houseRefTitle',
  houseRefText: 'houseRefText',
  houseRefCta: 'houseRefCta',
};
