import type { HeroId, LocalizedText } from '../../../content/dsl';
import { tableOf } from '../table-of';
import { levelInfo } from './levels';

export const heroDefs = tableOf<{
  name: LocalizedText;
  role: LocalizedText;
  /** From this level on the hero is the learner's without paying. */
  unlockLevel: number;
  price: number;
  color: string;
}>()([
  {
    id: 'humo',
    name: { ru: 'Хумо', uz: 'Humo', en: 'Humo' },
    role: {
      ru: 'Золотая птица-проводник',
      uz: 'Yo‘l ko‘rsatuvchi oltin qush',
      en: 'Golden guide bird',
    },
    unlockLevel: 1,
    price: 0,
    color: '#F4B942',
  },
  {
    id: 'bitbek',
    name: { ru: 'Битбек', uz: 'Bitbek', en: 'Bitbek' },
    role: { ru: 'Робот-программист', uz: 'Dasturchi robot', en: 'Coder robot' },
    unlockLevel: 3,
    price: 250,
    color: '#4D8BFF',
  },
  {
    id: 'lola',
    name: { ru: 'Лола', uz: 'Lola', en: 'Lola' },
    role: { ru: 'Лиса-маркетолог', uz: 'Marketolog tulki', en: 'Marketing fox' },
    unlockLevel: 6,
    price: 350,
    color: '#F28C28',
  },
  {
    id: 'pixel',
    name: { ru: 'Пиксель', uz: 'Piksel', en: 'Pixel' },
    role: { ru: 'Кот-дизайнер', uz: 'Dizayner mushuk', en: 'Designer cat' },
    unlockLevel: 9,
    price: 450,
    color: '#A27BFF',
  },
  {
    id: 'irbis',
    name: { ru: 'Ирбис', uz: 'Irbis', en: 'Irbis' },
    role: {
      ru: 'Барс, страж киберпространства',
      uz: 'Kibermakonni qo‘riqlaydigan qoplon',
      en: 'Cyber guardian leopard',
    },
    unlockLevel: 14,
    price: 600,
    color: '#9FB3C8',
  },
  {
    id: 'toti',
    name: { ru: 'Тоти', uz: 'To‘ti', en: 'Toti' },
    role: { ru: 'Попугай-полиглот', uz: 'Poliglot to‘tiqush', en: 'Polyglot parrot' },
    unlockLevel: 18,
    price: 600,
    color: '#22B573',
  },
]);
export type HeroDef = (typeof heroDefs)[number];

/** One of these is free to choose before the first lesson. */
export const starterHeroes: readonly HeroId[] = ['humo', 'bitbek', 'lola'];

export const outfitDefs = tableOf<{ name: LocalizedText; price: number; unlockLevel?: number }>()([
  { id: 'doppi', name: { ru: 'Тюбетейка', uz: 'Do‘ppi', en: 'Doppi cap' }, price: 200 },
  {
    id: 'glasses',
    name: { ru: 'Умные очки', uz: 'Aqlli ko‘zoynak', en: 'Smart glasses' },
    price: 150,
  },
  { id: 'headphones', name: { ru: 'Наушники', uz: 'Quloqchin', en: 'Headphones' }, price: 220 },
  {
    id: 'gradcap',
    name: { ru: 'Шапка выпускника', uz: 'Bitiruvchi qalpog‘i', en: 'Graduation cap' },
    price: 0,
    unlockLevel: 10,
  },
  { id: 'bowtie', name: { ru: 'Бабочка', uz: 'Kapalak galstuk', en: 'Bow tie' }, price: 120 },
  { id: 'crown', name: { ru: 'Корона', uz: 'Toj', en: 'Crown' }, price: 0, unlockLevel: 25 },
]);
export type OutfitDef = (typeof outfitDefs)[number];
export type OutfitId = OutfitDef['id'];

/** Whether a learner with this XP gets the hero or outfit without paying. */
export function isUnlocked({ unlockLevel }: { unlockLevel?: number }, xp: number): boolean {
  return unlockLevel !== undefined && levelInfo(xp).level >= unlockLevel;
}
