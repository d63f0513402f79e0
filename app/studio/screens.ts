// See app/game/screens.ts.
export const home = () => import('./home/studio-home');
export const earnings = () => import('./earnings/earnings-screen');
export const becomeAuthor = () => import('./joining/become-author');
export const editor = () => import('./editor/course-editor');
