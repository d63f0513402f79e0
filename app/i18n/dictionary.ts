import { texts as enFirst } from './en-first';
import type { titles } from './ru/titles';
import { texts as ruFirst } from './ru-first';
import type * as game from './ru-game';
import type * as learner from './ru-learner';
import type * as staff from './ru-staff';
import type * as start from './ru-start';
import type * as studio from './ru-studio';
import { texts as uzFirst } from './uz-first';

/** The Russian texts define the keys: one that another language lacks doesn't compile. */
interface GroupTexts {
  /** Accounts, guests and onboarding. */
  start: typeof start;
  /** Needed by every learner. */
  learner: typeof learner;
  game: typeof game;
  /** Needed by authors; learners never load it. */
  studio: typeof studio;
  /** Schools and administration. */
  staff: typeof staff;
  /** The units and lessons of all courses. */
  titles: { titles: typeof titles };
}

export type TextGroup = keyof GroupTexts;

const files = {
  ru: {
    start: () => import('./ru-start'),
    learner: () => import('./ru-learner'),
    game: () => import('./ru-game'),
    studio: () => import('./ru-studio'),
    staff: () => import('./ru-staff'),
    titles: () => import('./ru/titles'),
  },
  uz: {
    start: () => import('./uz-start'),
    learner: () => import('./uz-learner'),
    game: () => import('./uz-game'),
    studio: () => import('./uz-studio'),
    staff: () => import('./uz-staff'),
    titles: () => import('./uz/titles'),
  },
  en: {
    start: () => import('./en-start'),
    learner: () => import('./en-learner'),
    game: () => import('./en-game'),
    studio: () => import('./en-studio'),
    staff: () => import('./en-staff'),
    titles: () => import('./en/titles'),
  },
} satisfies Record<string, { [G in TextGroup]: () => Promise<GroupTexts[G]> }>;

export type TextLocale = keyof typeof files;

/** The other group that a group's screens need: both are loaded together. */
const restsOn: Partial<Record<TextGroup, TextGroup>> = {
  learner: 'start',
  game: 'learner',
  studio: 'learner',
  staff: 'learner',
};

export function withItsBasis(group: TextGroup): TextGroup[] {
  const basis = restsOn[group];
  return basis ? [...withItsBasis(basis), group] : [group];
}

// A section may be spread over two groups: the welcome screen needs three texts of the settings,
// not all of them.
export type Texts = typeof ruFirst & typeof start & typeof learner;

type TextPath<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${TextPath<T[K]>}`;
}[keyof T & string];

interface GroupKeys {
  learner: TextPath<Texts>;
  game: TextPath<Texts & typeof game>;
  studio: TextPath<Texts & typeof studio>;
  staff: TextPath<Texts & typeof staff>;
}

export type KeyedGroup = keyof GroupKeys;

/** The text keys for screens whose row names the group. */
export type TextKey<Group extends KeyedGroup = 'learner'> = GroupKeys[Group];
export type AnyTextKey = TextKey<KeyedGroup>;

export type PluralWord = keyof (Texts & typeof staff)['plural'];

/** The title of a course's unit, then those of its lessons. */
export type UnitTitles = string[];

// The welcome screen's texts are part of the first script, in every language: they are smaller than
// the headers of a request for them, which would also cost time.
export const loadedTexts: Record<TextLocale, Record<string, object>> = {
  ru: { ...ruFirst },
  uz: { ...uzFirst },
  en: { ...enFirst },
};

// Resolves to all texts of the language that have been loaded so far, the asked group included.
export async function loadTexts(locale: TextLocale, group: TextGroup) {
  const texts: object = await files[locale][group]();
  const known = loadedTexts[locale];
  for (const [name, section] of Object.entries(texts)) {
    known[name] = { ...known[name], ...section };
  }
  return known;
}
