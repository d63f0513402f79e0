import type { market as ru } from '../ru/market';

export const market: typeof ru = {
  mine: 'Mine',
  title: 'Teacher courses',
  subtitle: 'Author courses with video and practice',
  search: 'Find a course',
  empty: 'Nothing found yet',
  emptyText: 'Try another search or category.',
  promoTitle: 'Courses by teachers',
  promoText: 'Their own lessons, with videos and exercises',
  open: 'Take a look',
  gone: 'This course is unavailable or has been removed',
  off: 'The course marketplace is switched off right now.',
  schoolOnly: 'School course',
  edit: 'Edit',
  free: 'Free',
  examTitle: 'Final exam and certificate',
  examText:
    '{n} questions across the whole course, {p}% correct to pass. Exam and certificate are {l}.',
  examDone: 'Exam passed with {p}%. The certificate is in “Certificates”.',
  school: 'School',
  yours: 'Your course',
};
