import type { AuthorTerms } from '../../app/core/engine/studio/course-card';
import type { Server } from '../data/server';

export function authorTerms({ settings }: Pick<Server, 'settings'>): AuthorTerms {
  return {
    salePct: settings.studioSalePct,
    poolPct: settings.studioPoolPct,
    lessonRate: settings.studioLessonRate,
    minPayout: settings.studioMinPayout,
    minPrice: settings.studioMinPrice,
    maxPrice: settings.studioMaxPrice,
  };
}
