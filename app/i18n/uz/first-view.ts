import type { firstView as ru } from '../ru/first-view';

export const firstView: typeof ru = {
  common: {
    retry: 'Qayta urinish',
    close: 'Yopish',
    back: 'Orqaga',
  },
  errors: {
    generic: 'Nimadir xato ketdi. Yana urinib ko‘r.',
    network: 'Serverga ulanib bo‘lmadi. Internetni tekshirib, yana urinib ko‘r.',
  },
  settings: {
    language: 'Til',
    toLight: 'Kunduzgi mavzuni yoqish',
    toDark: 'Tungi mavzuni yoqish',
  },
  install: {
    short: 'O‘rnatish',
  },
};
