import type { guest as ru } from '../ru/guest';

export const guest: typeof ru = {
  say: 'say',
  tryTitle: 'tryTitle',
  tryText: 'tryText',
  ageQ: 'ageQ',
  saveTitle: 'saveTitle',
  saveText: 'saveText',
  limitText: 'limitText',
  lockedTitle: 'lockedTitle',
  lockedText: 'lockedText',
  create: 'create',
  more: 'more',
  back: 'back',
  done: 'done',
  banner: 'banner',
  bannerCta: 'bannerCta',
  saved: 'saved',
};
