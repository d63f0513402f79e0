import type { author as ruAuthor, studio as ruStudio } from '../ru/author-words';

export const author: typeof ruAuthor = {
  title: 'Become an author',
  pending: 'Application under review',
  myStudio: 'My studio',
  rowText: 'Create courses for Orvix learners',
  tab: 'Studio',
};

export const studio: typeof ruStudio = {
  subtitle: 'Your courses, videos and earnings',
};
