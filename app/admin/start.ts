// Why this is a file of its own: see app/game/screens.ts.
export const panel = () => import('./admin-panel');
