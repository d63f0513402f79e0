import { isStaffRole } from '../../app/core/engine/account/profile';
import type { AuthorTerms, StudioLimits } from '../../app/core/engine/studio/course-card';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { megabyte, storedBytes } from './films';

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

/** Whether this author may write courses that only their own school gets. */
export function canSchool({ role, schoolId }: Pick<User, 'role' | 'schoolId'>): boolean {
  return isStaffRole(role) && schoolId !== null;
}

export function authorLimits(server: Server, author: User): StudioLimits {
  const { settings } = server;
  return {
    ...authorTerms(server),
    maxCourses: settings.studioMaxCourses,
    maxVideoMb: settings.studioMaxVideoMb,
    usedMb: Math.round(storedBytes(server, author.id) / megabyte),
    quotaMb: settings.studioQuotaMb,
    canSchool: canSchool(author),
  };
}
