import type { HeroId } from '../../../content/dsl';
import { heroDefs, type OutfitId } from '../progress/heroes';
import { hash32, rand01 } from '../random';

/** A computer opponent. Everything about it follows from its id, so every device sees the same. */
export interface Bot {
  id: string;
  name: { ru: string; lat: string };
  hero: HeroId;
  outfit: OutfitId | null;
  /** The chance of a right answer. */
  skill: number;
  /** The usual time for an answer, in ms. */
  speed: number;
  /** How much and how often it learns in a week. */
  diligence: number;
  rating: number;
}

type NamePair = readonly [ru: string, lat: string];

/** The order matters: bot number `n` has the `n`th name. */
const botFirstNames: readonly NamePair[] = [
  ['Азиз', 'Aziz'],
  ['Малика', 'Malika'],
  ['Темур', 'Temur'],
  ['Дилноза', 'Dilnoza'],
  ['Артём', 'Artyom'],
  ['Нигора', 'Nigora'],
  ['Жасур', 'Jasur'],
  ['Анна', 'Anna'],
  ['Бекзод', 'Bekzod'],
  ['Севара', 'Sevara'],
  ['Максим', 'Maksim'],
  ['Зулфия', 'Zulfiya'],
  ['Шерзод', 'Sherzod'],
  ['Мария', 'Mariya'],
  ['Отабек', 'Otabek'],
  ['Гулноза', 'Gulnoza'],
  ['Даниил', 'Daniil'],
  ['Камила', 'Kamila'],
  ['Сардор', 'Sardor'],
  ['Полина', 'Polina'],
  ['Улугбек', 'Ulug‘bek'],
  ['Мадина', 'Madina'],
  ['Илья', 'Ilya'],
  ['Лола', 'Lola'],
  ['Дониёр', 'Doniyor'],
  ['Ксения', 'Kseniya'],
  ['Жамшид', 'Jamshid'],
  ['Феруза', 'Feruza'],
  ['Никита', 'Nikita'],
  ['Шоира', 'Shoira'],
  ['Бобур', 'Bobur'],
  ['Алина', 'Alina'],
  ['Фаррух', 'Farrux'],
  ['Ситора', 'Sitora'],
  ['Роман', 'Roman'],
  ['Нодира', 'Nodira'],
  ['Санжар', 'Sanjar'],
  ['Вероника', 'Veronika'],
  ['Хуршид', 'Xurshid'],
  ['Барно', 'Barno'],
  ['Кирилл', 'Kirill'],
  ['Умида', 'Umida'],
  ['Ислом', 'Islom'],
  ['София', 'Sofiya'],
  ['Равшан', 'Ravshan'],
  ['Зарина', 'Zarina'],
  ['Егор', 'Yegor'],
  ['Холида', 'Xolida'],
];

const botInitials: readonly NamePair[] = [
  ['А', 'A'],
  ['Б', 'B'],
  ['Р', 'R'],
  ['С', 'S'],
  ['К', 'K'],
  ['Т', 'T'],
  ['Х', 'X'],
  ['М', 'M'],
  ['Н', 'N'],
  ['Ш', 'Sh'],
  ['Д', 'D'],
  ['Ю', 'Yu'],
];

const botOutfits: readonly OutfitId[] = ['doppi', 'glasses', 'headphones', 'bowtie'];

export function makeBot(index: number): Bot {
  const id = `bot${String(index).padStart(2, '0')}`;
  const first = botFirstNames[index]!;
  const initial = botInitials[(index * 5 + 3) % botInitials.length]!;
  const skill = 0.35 + 0.6 * rand01(`${id}s`);
  return {
    id,
    name: { ru: `${first[0]} ${initial[0]}.`, lat: `${first[1]} ${initial[1]}.` },
    hero: heroDefs[hash32(`${id}h`) % heroDefs.length]!.id,
    outfit: rand01(`${id}o`) < 0.4 ? botOutfits[hash32(`${id}f`) % botOutfits.length]! : null,
    skill,
    speed: Math.round(4000 + 6000 * rand01(`${id}v`)),
    diligence: 0.25 + 1.35 * rand01(`${id}d`),
    rating: Math.round(600 + 800 * skill),
  };
}

export const bots: readonly Bot[] = botFirstNames.map((_, index) => makeBot(index));

export function botById(id: string): Bot | undefined {
  return bots.find((bot) => bot.id === id);
}

export function botName(bot: Bot, locale: string): string {
  return locale === 'ru' ? bot.name.ru : bot.name.lat;
}
