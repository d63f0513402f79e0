import type { LocalizedText } from '../../../content/dsl';
import type { Profile } from '../account/profile';
import { tableOf } from '../table-of';

export const shopItems = tableOf<{ price: number; title: LocalizedText; desc: LocalizedText }>()([
  {
    id: 'heart',
    price: 30,
    title: { ru: 'Одно сердце', uz: 'Bitta yurak', en: 'One heart' },
    desc: { ru: '+1 сердце прямо сейчас', uz: 'Hoziroq +1 yurak', en: '+1 heart right now' },
  },
  {
    id: 'refill',
    price: 110,
    title: { ru: 'Все сердца', uz: 'Barcha yuraklar', en: 'Full refill' },
    desc: { ru: 'Сразу все 5 сердец', uz: 'Birdaniga 5 ta yurak', en: 'All 5 hearts' },
  },
  {
    id: 'freeze',
    price: 120,
    title: { ru: 'Заморозка серии', uz: 'Seriyani muzlatish', en: 'Streak freeze' },
    desc: {
      ru: 'Сохранит серию, если пропустишь день. Можно держать до 2 штук.',
      uz: 'Bir kun o‘tkazib yuborsang ham, seriyang saqlanadi. 2 tagacha olib qo‘yish mumkin.',
      en: 'Keeps your streak if you miss a day. Hold up to 2.',
    },
  },
  {
    id: 'boost',
    price: 80,
    title: { ru: 'Двойной XP', uz: 'Ikki baravar XP', en: 'Double XP' },
    desc: { ru: '15 минут XP ×2', uz: '15 daqiqa XP ×2', en: '15 minutes of XP ×2' },
  },
]);
export type ShopItem = (typeof shopItems)[number];
export type ShopItemId = ShopItem['id'];

export const freezeItem = shopItems.find(({ id }) => id === 'freeze')!;

/** Coins are sold for money only to accounts on the server, and never to children. */
export function canBuyCoins(
  session: { mode: 'server' | 'local' } | null | undefined,
  profile: Profile | null | undefined,
): boolean {
  return session?.mode === 'server' && profile?.ageGroup !== 'kids';
}
