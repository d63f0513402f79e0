import { apiBase } from '../../core/device/page-config';
import { isChild, type Profile } from '../../core/engine/account/profile';
import type { PartnerOffer } from '../../core/engine/server-config';
import { useAppStore } from '../../core/store';

/** The first offer that fits the person's age group and course. */
export function findOffer(
  offers: PartnerOffer[] | undefined,
  profile: Profile | null,
  courseId: string | undefined,
): PartnerOffer | undefined {
  const group = profile?.ageGroup;
  return offers?.find(
    ({ courses, audience }) =>
      (courses.length === 0 || (!!courseId && courses.includes(courseId))) &&
      // An offer without an audience is for everybody except children.
      (audience.length === 0 ? !isChild(profile) : !!group && audience.includes(group)),
  );
}

export function usePartnerOffer(courseId: string | undefined): PartnerOffer | undefined {
  const offers = useAppStore((state) => state.serverConfig?.offers);
  const profile = useAppStore((state) => state.profile);
  return apiBase() === null ? undefined : findOffer(offers, profile, courseId);
}
