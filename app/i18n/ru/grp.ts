export const grp = {
  kids: 'kids',
  kidsAge: 'kidsAge',
  teens: 'teens',
  teensAge: 'teensAge',
  adults: 'adults',
  adultsAge: 'adultsAge',
  forKids: 'forKids',
  chosen: 'chosen',
  locked: 'locked',
  level_easy: 'level_easy',
  level_standard: 'level_standard',
  level_deep: 'level_deep',
};
