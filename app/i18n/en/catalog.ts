import type { catalog as ru } from '../ru/catalog';

export const catalog: typeof ru = {
  introTitle: 'A first look at {level}',
  introText:
    '{n} {lw} with the key words, phrases and grammar of {level}. It doesn’t cover the whole level, but it’s a strong start.',
  introWords: 'New words: {w}.',
  title: 'Courses',
  my: 'My courses',
  all: 'All courses',
  start: 'Start course',
  open: 'Continue',
  soonHint: 'This course is opening soon',
  notify: 'Tell me when it opens',
  notified: 'We’ll let you know',
  hours: '≈ {h} h',
  lessons: '{n} {w}',
  forKids: 'For kids',
  audience: 'Who it’s for',
  skills: 'What you’ll learn',
  units: 'What’s in the course',
  switched: 'You’re now learning {name}',
};
