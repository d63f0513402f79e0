export const onb = {
  course: 'course',
  courseHint: 'courseHint',
  sayCourse: 'sayCourse',
  showAll: 'showAll',
};
