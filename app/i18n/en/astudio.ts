import type { astudio as ru } from '../ru/astudio';

export const astudio: typeof ru = {
  gStudio: 'Studio and shares',
  studioEnabled: 'Studio and course marketplace enabled',
  studioAutoApprove: 'Publish courses without review',
  studioSalePct: 'Author’s share of a sale, %',
  studioLessonRate: 'Author’s rate per completed lesson, UZS',
  studioPoolPct: 'Authors’ share per subscriber, at most, %',
  studioMinPayout: 'Minimum author payout, UZS',
  studioMinPrice: 'Minimum course price, UZS',
  studioMaxPrice: 'Maximum course price, UZS',
  studioMaxCourses: 'Maximum courses per author',
  studioMaxVideoMb: 'Maximum video size, MB',
  studioQuotaMb: 'Video storage per author, MB',
};
