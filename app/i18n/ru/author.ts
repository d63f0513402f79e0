export const author = {
  title: 'title',
  pending: 'pending',
  myStudio: 'myStudio',
  rowText: 'rowText',
  tab: 'tab',
};
