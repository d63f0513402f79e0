import type { hearts as ru } from '../ru/hearts';

export const hearts: typeof ru = {
  title: 'Hearts',
  outTitle: 'You’re out of hearts',
  outText: 'They come back on their own. Or top them up right now.',
  outWait: 'They come back on their own.',
  refill: 'Refill for {n}',
  ad: 'Hearts for a video',
  adBtn: 'Watch a {s}-second video: hearts +{n}',
  adLeft: 'Videos left today: {n} of {m}',
  adLimitReached: 'No more videos today. New ones tomorrow.',
  adLimit: 'Videos can bring you up to {n} hearts a day',
  practice: 'Practise for +1 heart',
  next: 'Next heart in {t}',
  full: 'Your hearts are full',
  unlimited: 'You have endless hearts',
  lose: 'A mistake costs one heart',
};
