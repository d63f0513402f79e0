import type { kidsGate as ru } from '../ru/kids-gate';

export const kidsGate: typeof ru = {
  title: 'Come here with a grown-up',
  text: 'This page is for parents. Your lessons and heroes are waiting!',
  back: 'Back to lessons',
};
