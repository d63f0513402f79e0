export type InvitationStatus = 'pending' | 'rewarded' | 'review' | 'rejected' | 'capped';

/** Why an invitation isn't counted by itself, the gravest first. */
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
