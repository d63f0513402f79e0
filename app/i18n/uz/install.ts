import type { install as ru } from '../ru/install';

export const install: typeof ru = {
  title: 'Orvix Learningni o‘rnat',
  lead: 'Ekrandagi belgini bossang, dars darrov ochiladi.',
  button: 'O‘rnatish',
  buttonHint: 'Brauzer ruxsat so‘raydi',
  done: 'Orvix Learning o‘rnatildi',
  installed: 'Ilova allaqachon o‘rnatilgan',
  open: 'Orvix Learningni ochish',
  ios1: 'Ekran pastidagi «Ulashish» (Share) tugmasini bos',
  ios1any: 'Brauzer menyusidagi «Ulashish» (Share) tugmasini bos',
  ios2: '«Bosh ekranga qo‘shish» (Add to Home Screen) bandini tanla',
  ios3: '«Qo‘shish» (Add) tugmasini bos — belgi ekranda chiqadi',
  iosAccount:
    'Bosh ekrandagi ilova noldan boshlanadi. Shu joydan davom etish uchun avval akkaunt och.',
  iosOther:
    'Bu brauzerga iOS 16.4 yoki yangirog‘i kerak. Versiyang eskiroq bo‘lsa, sahifani Safari brauzerida och.',
  inapp:
    'Sahifa boshqa ilova ichida ochilgan, bu yerdan o‘rnatib bo‘lmaydi. Uni oddiy brauzerda och.',
  inapp1: 'Burchakdagi uch nuqtani bos',
  inapp2: '«Brauzerda ochish» bandini tanla',
  copy: 'Havoladan nusxa olish',
  copied: 'Havoladan nusxa olindi',
  android1: 'Uch nuqtani bosib, brauzer menyusini och',
  android2: '«Ilovani o‘rnatish» yoki «Bosh ekranga qo‘shish» bandini tanla',
  android3: 'Tasdiqla — belgi ekranda chiqadi',
  desktop1: 'Manzil qatoridagi o‘rnatish belgisini bos',
  desktop2: 'Tasdiqla — Orvix Learning alohida oynada ochiladi',
  unsupported: 'Bu brauzer ilova o‘rnata olmaydi. Sahifani Chrome yoki Edge brauzerida och.',
  perk1: 'Bosh ekrandan ochiladi',
  perk2: 'Internetsiz ishlaydi',
  perk3: 'Dars vaqtini eslatadi',
  perk4: 'Taxminan 2 MB joy oladi',
  other: 'Boshqa usullarni ko‘rish',
  nudgeTitle: 'Orvixni bosh ekranga qo‘sh',
  nudgeText: 'Darrov ochiladi va internetsiz ishlaydi',
};
