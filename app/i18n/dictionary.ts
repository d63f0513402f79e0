import type { texts as first } from './ru-first';
import type { texts as learner } from './ru-learner';
import type { texts as start } from './ru-start';

// The Russian texts define the keys. A section may be spread over two groups: the welcome screen
// needs three texts of the settings, not all of them.
export type Texts = typeof first & typeof start & typeof learner;

type TextPath<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${TextPath<T[K]>}`;
}[keyof T & string];

export type TextKey = TextPath<Texts>;
export type PluralWord = keyof Texts['plural'];

const groups = {
  ru: {
    first: () => import('./ru-first'),
    start: () => import('./ru-start'),
    learner: () => import('./ru-learner'),
  },
  uz: {
    first: () => import('./uz-first'),
    start: () => import('./uz-start'),
    learner: () => import('./uz-learner'),
  },
  en: {
    first: () => import('./en-first'),
    start: () => import('./en-start'),
    learner: () => import('./en-learner'),
  },
};

export type TextLocale = keyof typeof groups;

// `first`: the welcome screen. `start`: accounts, onboarding and what every framed screen shows.
// `learner`: everything else a learner meets.
export type TextGroup = keyof (typeof groups)['ru'];

type Section = Record<string, unknown>;
const loaded: Record<TextLocale, Record<string, Section>> = { ru: {}, uz: {}, en: {} };

// Resolves to all texts of the language that have been loaded so far, the asked group included.
export async function loadTexts(locale: TextLocale, group: TextGroup): Promise<Partial<Texts>> {
  const { texts } = await groups[locale][group]();
  const known = loaded[locale];
  for (const [name, section] of Object.entries<Section>(texts)) {
    known[name] = { ...known[name], ...section };
  }
  return { ...known } as Partial<Texts>;
}
