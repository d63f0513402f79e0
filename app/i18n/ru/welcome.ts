export const welcome = {
  start: 'start',
  haveAccount: 'haveAccount',
  title: 'title',
  text: 'text',
  stats: 'stats',
  demo: 'demo',
};
