/** The sections of the administration, in the groups of its navigation. */
export const adminNavGroups = [
  { id: 'overview', sections: ['overview'] },
  { id: 'people', sections: ['users', 'schools', 'authors', 'fraud'] },
  { id: 'money', sections: ['payments', 'payouts'] },
  { id: 'content', sections: ['content', 'studio', 'certificates'] },
  { id: 'growth', sections: ['leads', 'offers', 'ads'] },
  { id: 'system', sections: ['audit', 'errors', 'settings'] },
] as const;

export type AdminNavGroup = (typeof adminNavGroups)[number];
export type AdminSection = AdminNavGroup['sections'][number];

export const adminSections: readonly AdminSection[] = adminNavGroups.flatMap(
  ({ sections }) => sections as readonly AdminSection[],
);

/** The address that opens a person's card. */
export const adminUserPath = (id: string) => `/admin/users?open=${encodeURIComponent(id)}`;

export function adminGroupOf(section: string): AdminNavGroup {
  const holds = ({ sections }: AdminNavGroup) => sections.some((id) => id === section);
  return adminNavGroups.find(holds) ?? adminNavGroups[0];
}
