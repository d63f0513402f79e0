import type { LocalizedText } from '../content/dsl';
import type { PluralWord, TextKey } from '../i18n/dictionary';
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

function textsIn(locale: UiLocale) {
  return {
    locale,
    /** The text of a key. */
    t: (key: TextKey, values?: TextValues) => translate(locale, key, values),
    /** The form of a counted word that goes with the number, without the number. */
    p: (word: PluralWord, number: number) => pluralForm(locale, word, number),
    /** The text of a field that carries all languages. */
    L: (text: Partial<LocalizedText> | null | undefined) => localized(locale, text),
    /** The titles of a course's units, each followed by those of its lessons. */
    titles: (courseId: string) => unitTitles(locale, courseId),
    /** One of a text's variants, another one each time. */
    pick: (key: TextKey) => pickVariant(locale, key),
  };
}

// Made once, so that effects and memos may depend on `t`.
const lookups = { ru: textsIn('ru'), uz: textsIn('uz'), en: textsIn('en') };

export function useI18n() {
  return lookups[useAppStore((state) => state.locale)];
}
