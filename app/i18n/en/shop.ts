import type { shop as ru } from '../ru/shop';

export const shop: typeof ru = {
  coinsTitle: 'Coins',
  coinsNote: 'Spend coins on hearts, streak freezes, heroes and streak repairs.',
  packTitle: '{n} coins',
  packText: 'You get the coins right after paying.',
  title: 'Shop',
  buy: 'Buy for {n}',
  notEnough: 'Not enough coins',
  earn: 'You earn coins for lessons, daily quests and new levels.',
  boostActive: 'Double XP for another {t}',
  max: 'Maximum',
};
