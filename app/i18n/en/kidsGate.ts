import type { kidsGate as ru } from '../ru/kidsGate';

export const kidsGate: typeof ru = {
  title: 'title',
  text: 'text',
  back: 'back',
};
