// Why this is a file of its own: see app/game/screens.ts.
export const classList = () => import('./classes/class-list');
export const classScreen = () => import('./class/class-screen');
export const studentCard = () => import('./student/student-card');
export const schoolScreen = () => import('./overview/school-screen');
