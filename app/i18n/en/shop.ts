import type { shop as ru } from '../ru/shop';

export const shop: typeof ru = {
  coinsTitle: 'Монеты',
  coinsNote: 'Монеты тратятся на сердца, заморозки, героев и восстановление серии.',
  packTitle: '{n} монет',
  packText: 'Монеты зачислятся сразу после оплаты.',
  title: 'Магазин',
  balance: 'Твои монеты',
  buy: 'buy',
  notEnough: 'notEnough',
  bought: 'Готово!',
  have: 'Есть: {n}',
  earn: 'Монеты дают за уроки, задания дня и новые уровни.',
  boostActive: 'Двойной опыт активен ещё {t}',
  max: 'Максимум',
};
