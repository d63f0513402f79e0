import type { ComponentType } from 'react';
import type { AdminSection } from '../core/admin-sections';
import { AdminOverview } from './overview/overview';

/** All in one file: a few people use them, all day long, and every section is there at once. */
export const sectionScreens: Partial<Record<AdminSection, ComponentType>> = {
  overview: AdminOverview,
};
