export const glossary = {
  search: 'Найти термин',
  empty: 'Терминов не нашлось',
};
