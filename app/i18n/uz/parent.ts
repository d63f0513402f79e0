import type { parent as ru } from '../ru/parent';

export const parent: typeof ru = {
  title: 'Ota-onalar uchun havola',
  text: 'Shu havola orqali ota-onang yutuqlaringni ko‘radi. Hech narsani o‘zgartira olmaydi.',
  create: 'Havola yaratish',
  renew: 'Havolani almashtirish',
  revoke: 'Havolani o‘chirish',
};
