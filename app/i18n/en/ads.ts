import type { ads as ru } from '../ru/ads';

export const ads: typeof ru = {
  more: 'Learn more',
  label: 'Ad',
  skip: 'Close ad',
  skipIn: 'Close in {n} s',
  reward: 'Hearts in {n} s',
  rewardReady: 'Your hearts: +{n}',
  rewardDone: 'You got {n}',
  claim: 'Collect hearts: +{n}',
  giveUp: 'Close without the reward',
  loading: 'Loading the video…',
  unavailable: 'No video right now. Try again later.',
  claimFailed: 'We couldn’t add your hearts. Please try again.',
  soundOn: 'Turn sound on',
  soundOff: 'Turn sound off',
  houseSchoolTitle: 'OVX School — an Orvix partner school in Tashkent',
  houseSchoolText: 'Classes with a teacher, for those who like learning together.',
  houseSchoolCta: 'See the school',
  houseRefTitle: 'Learning is more fun together',
  houseRefText: 'Invite a friend: they start learning and you get a reward.',
  houseRefCta: 'Invite a friend',
};
