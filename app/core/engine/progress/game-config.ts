import type { LocalizedText } from '../../../content/dsl';
import type { DayKey } from '../days';

/** Makes a table whose ids stay literal types while its other fields keep their plain ones. */
function tableOf<Fields>() {
  return <const Id extends string>(
    rows: readonly (Fields & { id: Id })[],
  ): readonly (Fields & { id: Id })[] => rows;
}

export const gameConfig = {
  heartsMax: 5,
  heartRegenMin: 120,
  dailyGoals: [10, 20, 30, 50],
  boostMinutes: 15,
  freezeMax: 2,
  repairCost: 350,
  repairMaxGap: 5,
  repairMinStreak: 2,
  passScore: 0.8,
  examQuestions: 20,
  testQuestions: 10,
  referralLessons: 4,
  adReward: { seconds: 15, hearts: 2, dailyHearts: 4 },
  /** What one event may bring when it comes from outside. */
  caps: {
    lessonXp: 120,
    lessonCoins: 100,
    questCoins: 30,
    chestCoins: 80,
    eventsPerDay: 400,
    importXp: 50_000,
    importCoins: 5000,
    /** Exercises that a lesson names as missed, and as repaired. */
    lessonRefs: 30,
  },
  levelMax: 100,
  coinsPerLevel: 20,
  unitChestCoins: 25,
} as const;

export const leagueConfig = {
  groupSize: 30,
  promote: 7,
  demote: 5,
  /** Smaller boards send nobody down. */
  minGroupForDemotion: 15,
  /** Rows of a board that computer opponents fill up. */
  fill: 20,
  /** Coins for the first places, for a promotion and for taking part. */
  rewards: [60, 40, 25],
  promoted: 15,
  base: 5,
} as const;

export const levelRanks = tableOf<{ minLevel: number; color: string; title: LocalizedText }>()([
  {
    id: 'novice',
    minLevel: 1,
    color: '#9AA6C8',
    title: { ru: 'Новичок', uz: 'Yangi boshlovchi', en: 'Newbie' },
  },
  {
    id: 'trainee',
    minLevel: 5,
    color: '#2CC5B4',
    title: { ru: 'Стажёр', uz: 'Stajyor', en: 'Trainee' },
  },
  {
    id: 'junior',
    minLevel: 10,
    color: '#4D8BFF',
    title: { ru: 'Джуниор', uz: 'Junior', en: 'Junior' },
  },
  {
    id: 'middle',
    minLevel: 20,
    color: '#8E6CFF',
    title: { ru: 'Мидл', uz: 'Middle', en: 'Middle' },
  },
  {
    id: 'senior',
    minLevel: 35,
    color: '#E2415A',
    title: { ru: 'Сеньор', uz: 'Senior', en: 'Senior' },
  },
  { id: 'lead', minLevel: 50, color: '#F28C28', title: { ru: 'Тимлид', uz: 'Timlid', en: 'Lead' } },
  {
    id: 'architect',
    minLevel: 70,
    color: '#F4B942',
    title: { ru: 'Архитектор', uz: 'Arxitektor', en: 'Architect' },
  },
  {
    id: 'legend',
    minLevel: 90,
    color: '#7FE3FF',
    title: { ru: 'Легенда', uz: 'Afsona', en: 'Legend' },
  },
]);
export type LevelRank = (typeof levelRanks)[number];

/** The Russian titles go with the word «лига». */
export const leagueTiers = tableOf<{ tier: number; color: string; title: LocalizedText }>()([
  {
    tier: 0,
    id: 'bronze',
    color: '#C9824A',
    title: { ru: 'Бронзовая', uz: 'Bronza', en: 'Bronze' },
  },
  {
    tier: 1,
    id: 'silver',
    color: '#B4BFD0',
    title: { ru: 'Серебряная', uz: 'Kumush', en: 'Silver' },
  },
  { tier: 2, id: 'gold', color: '#F4B942', title: { ru: 'Золотая', uz: 'Oltin', en: 'Gold' } },
  {
    tier: 3,
    id: 'turquoise',
    color: '#2CC5B4',
    title: { ru: 'Бирюзовая', uz: 'Feruza', en: 'Turquoise' },
  },
  {
    tier: 4,
    id: 'lapis',
    color: '#5B7CFF',
    title: { ru: 'Лазуритовая', uz: 'Lojuvard', en: 'Lapis' },
  },
  { tier: 5, id: 'ruby', color: '#E8415C', title: { ru: 'Рубиновая', uz: 'Yoqut', en: 'Ruby' } },
  {
    tier: 6,
    id: 'emerald',
    color: '#22B573',
    title: { ru: 'Изумрудная', uz: 'Zumrad', en: 'Emerald' },
  },
  {
    tier: 7,
    id: 'amethyst',
    color: '#A27BFF',
    title: { ru: 'Аметистовая', uz: 'Ametist', en: 'Amethyst' },
  },
  {
    tier: 8,
    id: 'pearl',
    color: '#EDE6F7',
    title: { ru: 'Жемчужная', uz: 'Marvarid', en: 'Pearl' },
  },
  {
    tier: 9,
    id: 'diamond',
    color: '#86E8FF',
    title: { ru: 'Алмазная', uz: 'Olmos', en: 'Diamond' },
  },
]);
export type LeagueTier = (typeof leagueTiers)[number];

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
export type HeroId = HeroDef['id'];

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

export interface WeekChest {
  /** Active days of the week that open it. */
  days: number;
  coins: number;
  freeze: number;
}

export const weekChests: readonly WeekChest[] = [
  { days: 3, coins: 25, freeze: 0 },
  { days: 5, coins: 50, freeze: 0 },
  { days: 7, coins: 100, freeze: 1 },
];

export interface StreakChest {
  /** Length of the streak in days. */
  n: number;
  coins: number;
}

export const streakChests: readonly StreakChest[] = [
  { n: 7, coins: 30 },
  { n: 14, coins: 50 },
  { n: 30, coins: 120 },
  { n: 50, coins: 200 },
  { n: 100, coins: 400 },
  { n: 200, coins: 700 },
  { n: 365, coins: 1000 },
];

export function weekChestId(week: DayKey, days: number): string {
  return `week:${week}:${days}`;
}

export function streakChestId(n: number): string {
  return `streak:${n}`;
}
export function unitChestId(courseId: string, unit: number): string {
  return `unit:${courseId}:${unit}`;
}

/** What a quest counts: a counter of the day, or `goal`, the learner's own daily XP goal. */
export type QuestMetric =
  'xp' | 'goal' | 'lessons' | 'perfect' | 'combo' | 'practice' | 'sec' | 'correct' | 'fresh';

export const questPool = tableOf<{
  metric: QuestMetric;
  target: number;
  coins: number;
  title: LocalizedText;
}>()([
  {
    id: 'xp30',
    metric: 'xp',
    target: 30,
    coins: 10,
    title: { ru: 'Набери 30 XP', uz: '30 XP to‘pla', en: 'Earn 30 XP' },
  },
  {
    id: 'xp60',
    metric: 'xp',
    target: 60,
    coins: 20,
    title: { ru: 'Набери 60 XP', uz: '60 XP to‘pla', en: 'Earn 60 XP' },
  },
  {
    id: 'goal',
    metric: 'goal',
    target: 1,
    coins: 15,
    title: { ru: 'Выполни цель дня', uz: 'Kunlik maqsadingga yet', en: 'Hit your daily goal' },
  },
  {
    id: 'lessons2',
    metric: 'lessons',
    target: 2,
    coins: 10,
    title: { ru: 'Пройди 2 урока', uz: '2 ta dars o‘t', en: 'Finish 2 lessons' },
  },
  {
    id: 'lessons3',
    metric: 'lessons',
    target: 3,
    coins: 15,
    title: { ru: 'Пройди 3 урока', uz: '3 ta dars o‘t', en: 'Finish 3 lessons' },
  },
  {
    id: 'perfect',
    metric: 'perfect',
    target: 1,
    coins: 15,
    title: {
      ru: 'Пройди урок без ошибок',
      uz: 'Bitta darsni xatosiz o‘t',
      en: 'Finish a lesson with no mistakes',
    },
  },
  {
    id: 'combo8',
    metric: 'combo',
    target: 8,
    coins: 15,
    title: {
      ru: 'Дай 8 верных ответов подряд',
      uz: 'Ketma-ket 8 ta to‘g‘ri javob ber',
      en: 'Get 8 right in a row',
    },
  },
  {
    id: 'practice',
    metric: 'practice',
    target: 1,
    coins: 10,
    title: {
      ru: 'Потренируйся или повтори ошибки',
      uz: 'Mashq qil yoki xatolaringni takrorla',
      en: 'Do a practice or review',
    },
  },
  {
    id: 'min10',
    metric: 'sec',
    target: 600,
    coins: 15,
    title: { ru: 'Позанимайся 10 минут', uz: '10 daqiqa shug‘ullan', en: 'Study for 10 minutes' },
  },
  {
    id: 'correct20',
    metric: 'correct',
    target: 20,
    coins: 10,
    title: {
      ru: 'Дай 20 верных ответов',
      uz: '20 ta to‘g‘ri javob ber',
      en: 'Give 20 correct answers',
    },
  },
  {
    id: 'fresh',
    metric: 'fresh',
    target: 1,
    coins: 10,
    title: { ru: 'Пройди новый урок', uz: 'Yangi dars o‘t', en: 'Finish a new lesson' },
  },
]);
export type DailyQuest = (typeof questPool)[number];
export type QuestId = DailyQuest['id'];
