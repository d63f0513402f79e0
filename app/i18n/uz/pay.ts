import type { pay as ru } from '../ru/pay';

export const pay: typeof ru = {
  owned: 'Allaqachon sotib olingan',
  notForSale: 'Bu hozir sotuvda yo‘q',
  changed: 'To‘plam hozirgina o‘zgardi. Yangi narxni ko‘rib, yana bir marta bos.',
  disabled: 'To‘lov vaqtincha ishlamayapti — yordam xizmatiga yoz',
  paidCoins: 'Tangalar tushdi: +{n}',
  needAccount:
    'Xarid uchun onlayn akkaunt kerak. Kir yoki ro‘yxatdan o‘t — shu qurilmadagi natijalaring ham o‘tadi.',
  signIn: 'Kirish',
  secure: 'Click va Payme orqali xavfsiz to‘lov',
  thanks: 'To‘lov o‘tdi',
  thanksText: 'Xariding tayyor. Orvix Learningni qo‘llab-quvvatlaganing uchun rahmat!',
  cancelled: 'To‘lov bekor bo‘ldi',
  cancelledText: 'Puling yechilmadi. Istagan payting yana urinib ko‘r.',
  checking: 'To‘lovni tekshiryapmiz',
  checkingText: 'To‘lov tizimi tasdiqlayapti. Odatda bir daqiqadan oshmaydi.',
  noNeedToWait: 'Bu yerda kutish shart emas: to‘lov tasdiqlansa, tangalar o‘zi tushadi.',
  elsewhere: 'Xaridga qayt',
  elsewhereText:
    'To‘lov natijasi xarid boshlangan joyda: ilovada yoki boshqa brauzerda. Bu varaqni yopsang bo‘ladi.',
};
