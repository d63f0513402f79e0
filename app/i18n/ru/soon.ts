export const soon = {
  notify: 'notify',
  subscribed: 'subscribed',
  pilot: 'pilot',
  thanks: 'thanks',
  schoolCoursesTitle: 'schoolCoursesTitle',
  schoolCoursesText: 'schoolCoursesText',
  studioTitle: 'studioTitle',
  studioText: 'studioText',
  studio1: 'studio1',
  studio2: 'studio2',
  studio3: 'studio3',
  studio4: 'studio4',
};
