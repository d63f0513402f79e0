import type { firstView as ru } from '../ru/first-view';

// Single texts that the welcome screen needs out of larger sections.
export const firstView: typeof ru = {
  common: {
    retry: 'Попробовать снова',
    close: 'close',
    back: 'Назад',
  },
  errors: {
    generic: 'Что-то пошло не так. Попробуй ещё раз.',
    network: 'Не удалось связаться с сервером. Проверь интернет и попробуй ещё раз.',
  },
  settings: {
    language: 'language',
    toLight: 'toLight',
    toDark: 'toDark',
  },
  install: {
    short: 'short',
  },
};
