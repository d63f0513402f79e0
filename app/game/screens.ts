// The start page's bundle names this file alone. With an `import()` for each screen it would list
// all files that these screens need.
export const quests = () => import('./quests/quests-screen');
export const match = () => import('./arena/match/match-screen');
export const arena = () => import('./arena/arena-screen');
export const board = () => import('./arena/board-screen');
export const league = () => import('./league/league-screen');
export const heroes = () => import('./heroes/heroes-screen');
export const achievements = () => import('./achievements/achievements-screen');
export const shop = () => import('./shop/shop-screen');
export const invite = () => import('./invite/invite-screen');
export const paymentResult = () => import('./shop/payment-result-screen');
export const certificates = () => import('./certificates/certificates-screen');
export const certificate = () => import('./certificates/certificate-screen');
