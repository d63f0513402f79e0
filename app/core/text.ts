import type { LocalizedText } from '../content/dsl';
import type { AnyTextKey, KeyedGroup, PluralWord, TextKey, UnitTitles } from '../i18n/dictionary';
import type { UiLocale } from './engine/account/profile';
import { useAppStore } from './store';
import {
  localized,
  pickVariant,
  pluralForm,
  type TextValues,
  translate,
  unitTitles,
} from './text-lookup';

export type { PluralWord, TextKey, Texts } from '../i18n/dictionary';
export { pluralIndex } from './engine/plural-index';
export {
  hasTextGroups,
  loadTextGroups,
  pluralForm,
  setStarMode,
  translate,
  uiLocales,
  xpLabel,
} from './text-lookup';

/** The functions by which a screen gets its texts, typed with the keys that it may use. */
export interface I18n<Key = TextKey> {
  locale: UiLocale;
  /** The text of a key. */
  t: (key: Key, values?: TextValues) => string;
  /** The form of a counted word that goes with the number, without the number. */
  p: (word: PluralWord, number: number) => string;
  /** The text of a field that carries all languages. */
  L: (text: Partial<LocalizedText> | null | undefined) => string;
  /** The titles of a course's units, each followed by those of its lessons. */
  titles: (courseId: string) => UnitTitles[];
  /** One of a text's variants, chosen at random. */
  pick: (key: Key) => string;
}

const textsIn = (locale: UiLocale): I18n<AnyTextKey> => ({
  locale,
  t: (key, values) => translate(locale, key, values),
  p: (word, number) => pluralForm(locale, word, number),
  L: (text) => localized(locale, text),
  titles: (courseId) => unitTitles(locale, courseId),
  pick: (key) => pickVariant(locale, key),
});

// Made once, so that effects and memos may depend on `t`.
const lookups = { ru: textsIn('ru'), uz: textsIn('uz'), en: textsIn('en') };

/** Screens of the game, the studio and staff say whose texts they use: `useI18n<'game'>()`. */
export function useI18n<Group extends KeyedGroup = 'learner'>(): I18n<TextKey<Group>> {
  return lookups[useAppStore((state) => state.locale)];
}
