import type { grp as ru } from '../ru/grp';

export const grp: typeof ru = {
  kids: 'Kids',
  kidsAge: 'ages 6–11',
  teens: 'Teens',
  teensAge: 'ages 12–17',
  adults: 'Adults',
  adultsAge: '18 and over',
  forKids: 'For kids',
  chosen: 'Group: {group}',
  locked: 'Your group depends on your birth date',
  bySchool: 'Your school chooses your group',
  level_easy: 'Simple explanations',
  level_standard: 'Clear explanations',
  level_deep: 'In-depth explanations',
};
