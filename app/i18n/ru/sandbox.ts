export const sandbox = {
  run: 'Запустить',
  reset: 'Сбросить',
  output: 'Результат',
  console: 'Консоль',
  pyLoading: 'Загружаем Python: около 10 МБ, только в первый раз…',
  pyOffline: 'Python ещё не загружен. Подключись к интернету и запусти код снова.',
  examples: 'Примеры',
  preview: 'Просмотр страницы',
  empty: 'Здесь появится результат',
};
