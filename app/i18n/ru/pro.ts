export const pro = {
  paying: 'Открываем страницу оплаты…',
  payClick: 'Оплатить через Click',
  payPayme: 'Оплатить через Payme',
};
