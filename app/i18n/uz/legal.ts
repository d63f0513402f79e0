import type { legal as ru } from '../ru/legal';

export const legal: typeof ru = {
  doc: {
    terms: 'Foydalanish shartlari',
    privacy: 'Maxfiylik siyosati',
    consent: 'Shaxsiy ma’lumotlarni qayta ishlashga rozilik',
    offer: 'Ommaviy oferta',
    authors: 'Muallif bilan shartnoma',
    parents: 'Ota-ona roziligi',
    schools: 'Tashkilotlar uchun shartlar',
    content: 'Materiallarga qo‘yiladigan talablar',
    cookies: 'Cookie siyosati',
  },
  regNote:
    '«{btn}» tugmasini bossang, {terms} va {privacy} qabul qilgan bo‘lasan hamda {consent} berasan.',
  termsLink: 'foydalanish shartlarini',
  privacyLink: 'maxfiylik siyosatini',
  consentLink: 'ma’lumotlaringni qayta ishlashga rozilik',
  parentsLink: 'Ota-onalar uchun',
  payNote: 'To‘lov tugmasini bossang, {offer} qabul qilgan bo‘lasan.',
  offerLink: 'ommaviy ofertani',
  updTitle: 'Hujjatlarni yangiladik',
  updText: 'O‘qib chiqib, qabul qil — keyin o‘qishda davom etasan.',
  accept: 'Qabul qilish',
  logout: 'Akkauntdan chiqish',
  journal: 'Qabul qilingan hujjatlar',
  ed: 'tahrir: {v}',
  m_register: 'ro‘yxatdan o‘tishda',
  m_checkout: 'to‘lovda',
  m_author_apply: 'muallif arizasida',
  m_update: 'yangilangandan keyin',
  m_guardian: 'ota-ona yoki vasiy roziligi',
};
