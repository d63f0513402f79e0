import { apiBase } from '../../core/device/page-config';
import { isChild, type Profile } from '../../core/engine/account/profile';
import type { PartnerOffer } from '../../core/engine/server-config';
import { useAppStore } from '../../core/store';

/** What a partner offers to somebody of this age who is at this course. */
export function findOffer(
  offers: PartnerOffer[] | undefined,
  profile: Profile | null,
  courseId: string | undefined,
): PartnerOffer | undefined {
  const group = profile?.ageGroup;
  return offers?.find(
    ({ courses, audience }) =>
      (courses.length === 0 || (!!courseId && courses.includes(courseId))) &&
      // Children only see what was made for them.
      (audience.length === 0 ? !isChild(profile) : !!group && audience.includes(group)),
  );
}

export function usePartnerOffer(courseId: string | undefined): PartnerOffer | undefined {
  const offers = useAppStore((state) => state.serverConfig?.offers);
  const profile = useAppStore((state) => state.profile);
  return apiBase() === null ? undefined : findOffer(offers, profile, courseId);
}
