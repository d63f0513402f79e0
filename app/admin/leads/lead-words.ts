import type { LeadKind, LeadStatus } from '../../core/engine/admin-panel';

export const leadKinds: readonly LeadKind[] = ['b2b', 'partner'];

/** In the order in which a lead goes through them. */
export const leadStatuses: readonly LeadStatus[] = ['new', 'work', 'won', 'lost'];
