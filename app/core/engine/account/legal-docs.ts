/** In the order in which the settings list them. */
export const legalDocs = [
  'terms',
  'privacy',
  'consent',
  'offer',
  'authors',
  'parents',
  'schools',
  'content',
  'cookies',
] as const;

export type LegalDoc = (typeof legalDocs)[number];
