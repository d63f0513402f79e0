import type { offer as ru } from '../ru/offer';

export const offer: typeof ru = {
  check: 'Isming va telefon raqamingni tekshir',
  sent: 'Ariza yuborildi',
  sentText: '{partner} sen bilan bog‘lanadi.',
  city: 'Shahar',
  cityPh: 'Toshkent',
  consent: 'Ismim, telefonim va shahrim «{partner}» hamkoriga berilishiga roziman',
  send: 'Ariza yuborish',
};
