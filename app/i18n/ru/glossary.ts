export const glossary = {
  search: 'search',
  empty: 'empty',
};
