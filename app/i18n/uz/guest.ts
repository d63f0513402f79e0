import type { guest as ru } from '../ru/guest';

export const guest: typeof ru = {
  say: 'Hoziroq boshlaymiz!',
  tryTitle: 'Nimani o‘rganasan?',
  tryText: 'Birinchi darslarga akkaunt kerak emas.',
  ageQ: 'Kim o‘qiydi?',
  firstTitle: 'Birinchi dars seni kutyapti',
  saveTitle: 'Natijalaringni saqlab qol',
  saveText: 'Akkaunt och — o‘rganganlaring istalgan qurilmada sen bilan bo‘ladi.',
  saveHereText: 'Akkaunt och va o‘qishda davom et. O‘rganganlaring shu qurilmada saqlanadi.',
  heartsText:
    'Akkaunting bo‘lsa, kutish shart emas: video ko‘rib, {n} ta {hw} olasan. Natijalaring ham istalgan qurilmada sen bilan bo‘ladi.',
  limitText: '{n} ta {lw} o‘tding! Davom etish uchun akkaunt och: natijalaring saqlanadi.',
  lockedTitle: 'Bu yerga kirish uchun akkaunt kerak',
  lockedText: 'Uni bir daqiqada ochasan, natijalaring saqlanadi.',
  create: 'Akkaunt yaratish',
  more: 'Yana bitta dars o‘tish',
  back: 'Darslarga qaytish',
  done: 'O‘tganing: {n} ta {lw}',
  banner: 'Natijalaring faqat shu qurilmada turibdi.',
  bannerWeek: 'Bir hafta kirmasang, bu brauzer natijalaringni o‘chiradi.',
  bannerForgets: 'Bu brauzer hech narsani saqlamaydi: sahifani yopsang, natijalaring yo‘qoladi.',
  waitsForgets:
    'Qurilma darslaringni saqlay olmayapti. Sahifani yopishdan oldin internetga ulan, aks holda ular yo‘qoladi.',
  bannerCta: 'Saqlab qolish',
  saved: 'Akkaunt ochildi, natijalaring joyida',
};
