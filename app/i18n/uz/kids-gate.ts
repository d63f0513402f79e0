import type { kidsGate as ru } from '../ru/kids-gate';

export const kidsGate: typeof ru = {
  title: 'Bu yerga kattalar bilan kir',
  text: 'Bu sahifa ota-onang uchun. Seni esa darslar va qahramonlar kutyapti!',
  back: 'Darslarga qaytish',
};
