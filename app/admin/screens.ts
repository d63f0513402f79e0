import type { ComponentType } from 'react';
import type { AdminSection } from '../core/admin-sections';
import { AdsSection } from './ads/ads-section';
import { AuditSection } from './audit/audit-section';
import { AuthorsSection } from './authors/authors-section';
import { CertificatesSection } from './certificates/certificates-section';
import { ContentSection } from './content/content-section';
import { ErrorsSection } from './errors/errors-section';
import { LeadsSection } from './leads/leads-section';
import { OffersSection } from './offers/offers-section';
import { OverviewSection } from './overview/overview-section';
import { PaymentsSection } from './payments/payments-section';
import { PayoutsSection } from './payouts/payouts-section';
import { ProtectionSection } from './protection/protection-section';
import { SchoolsSection } from './schools/schools-section';
import { SettingsSection } from './settings/settings-section';
import { StudioSection } from './studio/studio-section';
import { UsersSection } from './users/users-section';

/** One bundle for all sections: its few users work here all day, and each section opens at once. */
export const sectionScreens: Record<AdminSection, ComponentType> = {
  overview: OverviewSection,
  users: UsersSection,
  schools: SchoolsSection,
  authors: AuthorsSection,
  fraud: ProtectionSection,
  payments: PaymentsSection,
  payouts: PayoutsSection,
  content: ContentSection,
  studio: StudioSection,
  certificates: CertificatesSection,
  leads: LeadsSection,
  offers: OffersSection,
  ads: AdsSection,
  audit: AuditSection,
  errors: ErrorsSection,
  settings: SettingsSection,
};
