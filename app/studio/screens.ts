// Why this is a file of its own: see app/game/screens.ts.
export const home = () => import('./home/studio-home');
export const earnings = () => import('./earnings/earnings-screen');
export const becomeAuthor = () => import('./joining/become-author');
export const editor = () => import('./editor/course-editor');
export const market = () => import('./market/market-screen');
export const marketCourse = () => import('./market/market-course');
