// Single texts that the welcome screen needs out of larger sections.
export const firstView = {
  common: {
    retry: 'Попробовать снова',
    close: 'Закрыть',
    back: 'Назад',
  },
  errors: {
    generic: 'Что-то пошло не так. Попробуй ещё раз.',
    network: 'Не удалось связаться с сервером. Проверь интернет и попробуй ещё раз.',
  },
  settings: {
    language: 'Язык',
    toLight: 'Включить светлую тему',
    toDark: 'Включить тёмную тему',
  },
  install: {
    short: 'Установить',
  },
};
