export const repair = {
  title: 'title',
  text: 'text',
  buy: 'buy',
  need: 'need',
  getCoins: 'getCoins',
  later: 'later',
  done: 'done',
};
