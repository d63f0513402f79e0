// See app/game/screens.ts.
export const panel = () => import('./admin-panel');
