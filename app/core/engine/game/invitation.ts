export type InvitationStatus = 'pending' | 'rewarded' | 'review' | 'rejected' | 'capped';

/** Reasons against rewarding an invitation automatically, the most serious first. */
export const invitationReasons = [
  'sameDevice',
  'deviceReused',
  'phoneUsed',
  'inviterBlocked',
  'sameNetwork',
  'vpn',
  'unverified',
  'burst',
  'noDevice',
  'inviterUnverified',
] as const;

export type InvitationReason = (typeof invitationReasons)[number];
