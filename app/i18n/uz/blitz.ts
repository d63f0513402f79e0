import type { blitz as ru } from '../ru/blitz';

export const blitz: typeof ru = {
  time: 'Vaqt',
  score: 'To‘g‘ri javob: {n}',
  best: 'Rekord:\u00a0{n}',
  start: 'Boshlash',
  over: 'Blits tugadi!',
  intro: 'Vaqt tugaguncha javob beraver. Xato qilsang ham yurak ketmaydi.',
};
