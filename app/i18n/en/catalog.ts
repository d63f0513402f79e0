import type { catalog as ru } from '../ru/catalog';

export const catalog: typeof ru = {
  introTitle: 'introTitle',
  introText: 'introText',
  introWords: 'introWords',
  title: 'Курсы',
  my: 'my',
  all: 'all',
  start: 'Начать курс',
  open: 'Продолжить',
  soonHint: 'soonHint',
  notify: 'notify',
  notified: 'notified',
  hours: 'hours',
  lessons: 'lessons',
  forKids: 'forKids',
  audience: 'audience',
  skills: 'skills',
  units: 'Программа курса',
  switched: 'switched',
};
