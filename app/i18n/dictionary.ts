import { texts as enFirst } from './en-first';
import { texts as ruFirst } from './ru-first';
import type * as learner from './ru-learner';
import type * as start from './ru-start';
import { texts as uzFirst } from './uz-first';

// The Russian texts define the keys. A section may be spread over two groups: the welcome screen
// needs three texts of the settings, not all of them.
export type Texts = typeof ruFirst & typeof start & typeof learner;

type TextPath<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${TextPath<T[K]>}`;
}[keyof T & string];

export type TextKey = TextPath<Texts>;
export type PluralWord = keyof Texts['plural'];

/** The title of a course's unit, then those of its lessons. */
export type UnitTitles = string[];

// Every learner's screen may also use what the account screens say.
const groups = {
  ru: {
    start: () => [import('./ru-start')],
    learner: () => [import('./ru-start'), import('./ru-learner')],
    titles: () => [import('./ru/titles')],
  },
  uz: {
    start: () => [import('./uz-start')],
    learner: () => [import('./uz-start'), import('./uz-learner')],
    titles: () => [import('./uz/titles')],
  },
  en: {
    start: () => [import('./en-start')],
    learner: () => [import('./en-start'), import('./en-learner')],
    titles: () => [import('./en/titles')],
  },
};

export type TextLocale = keyof typeof groups;

// `start`: accounts, guests and onboarding. `learner`: everything that a learner meets.
// `titles`: the units and lessons of all courses.
export type TextGroup = keyof (typeof groups)['ru'];

// The welcome screen's few texts are there from the start, in every language: fetching them would
// cost a round trip, and they are smaller than its headers.
export const loadedTexts: Record<TextLocale, Record<string, object>> = {
  ru: { ...ruFirst },
  uz: { ...uzFirst },
  en: { ...enFirst },
};

// Resolves to all texts of the language that have been loaded so far, the asked group included.
export async function loadTexts(locale: TextLocale, group: TextGroup) {
  const files: object[] = await Promise.all(groups[locale][group]());
  const known = loadedTexts[locale];
  for (const texts of files) {
    for (const [name, section] of Object.entries(texts)) {
      known[name] = { ...known[name], ...section };
    }
  }
  return known;
}
