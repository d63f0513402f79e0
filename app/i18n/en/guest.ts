import type { guest as ru } from '../ru/guest';

export const guest: typeof ru = {
  say: 'Let’s start right now!',
  tryTitle: 'What would you like to learn?',
  tryText: 'You don’t need an account for the first lessons.',
  ageQ: 'Who’s learning?',
  firstTitle: 'Your first lesson is waiting',
  saveTitle: 'Save your progress',
  saveText: 'Create an account and keep everything you’ve learned, on any device.',
  saveHereText: 'Create an account to go on learning. What you’ve learned stays on this device.',
  heartsText:
    'With an account you don’t have to wait: a video brings {n} {hw}. And your progress is with you on any device.',
  limitText: 'You’ve finished {n} {lw}! Create an account to go on. Your progress comes with you.',
  lockedTitle: 'You need an account for this',
  lockedText: 'It takes a minute, and your progress comes with you.',
  create: 'Create account',
  more: 'Do one more lesson',
  back: 'Back to lessons',
  done: 'Finished: {n} {lw}',
  banner: 'Your progress is only on this device.',
  bannerWeek: 'Stay away for a week and this browser deletes your progress.',
  bannerForgets:
    'This browser doesn’t remember anything: close the page and your progress is gone.',
  waitsForgets:
    'This device can’t store your lessons. Go online before you close the page, or they will be lost.',
  bannerCta: 'Save it',
  saved: 'Account created, your progress is here',
};
