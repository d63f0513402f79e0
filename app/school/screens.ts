// See app/game/screens.ts.
export const studentCard = () => import('./student/student-card');
