import type { ComponentType } from 'react';
import type { AdminSection } from '../core/admin-sections';
import { AdsSection } from './ads/ads-section';
import { OffersSection } from './offers/offers-section';
import { AdminOverview } from './overview/overview';
import { ProtectionSection } from './protection/protection-section';
import { SchoolsSection } from './schools/schools-section';
import { SettingsSection } from './settings/settings-section';
import { UsersSection } from './users/users-section';

/** All in one file: a few people use them, all day long, and every section is there at once. */
export const sectionScreens: Partial<Record<AdminSection, ComponentType>> = {
  overview: AdminOverview,
  users: UsersSection,
  schools: SchoolsSection,
  fraud: ProtectionSection,
  offers: OffersSection,
  ads: AdsSection,
  settings: SettingsSection,
};
