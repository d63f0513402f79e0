import type { bd as ru } from '../ru/bd';

export const bd: typeof ru = {
  title: 'Qachon tug‘ilgansan?',
  text: 'Darslar yoshingga moslashadi.',
  label: 'Tug‘ilgan sana',
  day: 'Kun',
  month: 'Oy',
  year: 'Yil',
  hint: 'Sanani tekshirib ol: keyin o‘zgartirib bo‘lmaydi',
  guardian: 'Hali 14 yoshga to‘lmaganman. Ota-onam yoki vasiyim bu yerda o‘qishimga rozi.',
  save: 'Saqlash',
  changed: 'Endi guruhing — {group}',
  saved: 'Tug‘ilgan sana saqlandi',
};
