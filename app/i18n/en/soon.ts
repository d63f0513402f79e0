import type { soon as ru } from '../ru/soon';

export const soon: typeof ru = {
  notify: 'Tell me when it’s ready',
  subscribed: 'We’ll let you know',
  pilot: 'This is a trial run, so things may change',
  thanks: 'Thank you! You’re helping us make the app better.',
  schoolCoursesTitle: 'Your school’s courses',
  schoolCoursesText: 'Courses made by your teachers will appear here.',
  studioTitle: 'Author studio',
  studioText: 'Soon you’ll be able to create your own courses in Orvix Learning.',
  studio1: 'Build lessons from ready-made exercises',
  studio2: 'Add videos and examples',
  studio3: 'Share your course with Orvix Learning students',
  studio4: 'See how they’re getting on',
};
