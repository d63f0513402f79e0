// All in one file for the reason given in app/game/screens.ts. Lessons aren't here: routes.tsx
// imports them directly, which saves them a request.
export const blitz = () => import('./practice/blitz-screen');
export const cards = () => import('./practice/cards-screen');
export const practiceHub = () => import('./practice/practice-hub');
export const videos = () => import('./practice/videos-screen');
export const glossary = () => import('./practice/glossary-screen');
export const courseList = () => import('./catalog/course-list');
export const courseDetail = () => import('./catalog/course-detail');
export const guide = () => import('./guide/guide-screen');
export const sandbox = () => import('./sandbox/sandbox-screen');
export const exam = () => import('./exam/exam-screen');
export const voices = () => import('./speech/voices-screen');
