// See app/game/screens.ts.
export const editor = () => import('./editor/course-editor');
