/** Opens the person's card, from wherever in the panel. */
export const userLink = (id: string) => `#/admin/users?open=${encodeURIComponent(id)}`;
