export const bd = {
  title: 'title',
  text: 'text',
  label: 'label',
  day: 'day',
  month: 'month',
  year: 'year',
  hint: 'hint',
  guardian: 'guardian',
  save: 'save',
  changed: 'changed',
  saved: 'saved',
};
