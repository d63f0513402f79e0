import {
  type ContentLocale,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeListen,
  makeMatch,
  makeOrder,
  makeSort,
  makeSpokenMatch,
  makeTrueFalse,
  type SpeechLang,
  withSpeech,
} from './dsl';

/** One text in Russian, Uzbek and English, in this order. */
export type Triple = readonly [ru: string, uz: string, en: string];

export const localeIndex = { ru: 0, uz: 1, en: 2 } as const satisfies Record<ContentLocale, number>;

export interface VocabEntry {
  /** The word or phrase in the taught language, as it is spoken. */
  text: string;
  /** A reading aid shown beside the word, such as pinyin. */
  note?: string;
  m: Triple;
}

export function makeVocabEntry(
  text: string,
  note: string | undefined,
  ru: string,
  uz: string,
  en: string,
): VocabEntry {
  return { text, ...(note && { note }), m: [ru, uz, en] };
}

export function stripDiacritics(text: string): string {
  return text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
}

const fixedPrompts = {
  match: [
    'Сопоставь слово и перевод.',
    'So‘z va tarjimani moslashtir.',
    'Match the word and its translation.',
  ],
  listen: [
    'Послушай и выбери перевод.',
    'Eshit va tarjimani tanla.',
    'Listen and choose the translation.',
  ],
  listenWord: ['Послушай и выбери слово.', 'Eshit va so‘zni tanla.', 'Listen and choose the word.'],
  complete: ['Дополни.', 'To‘ldir.', 'Complete.'],
  sort: ['Раздели по группам.', 'Guruhlarga ajrat.', 'Sort into groups.'],
  order: ['Расставь по порядку.', 'Tartibga sol.', 'Put in order.'],
} as const satisfies Record<string, Triple>;

/** Turns vocabulary entries into exercises of one content locale. The right option comes first. */
export function languageKit(locale: ContentLocale, sayLang: SpeechLang) {
  const at = localeIndex[locale];
  const tr = (texts: Triple) => texts[at];
  const t = (ru: string, uz: string, en: string) => tr([ru, uz, en]);
  const label = (entry: VocabEntry) => (entry.note ? `${entry.text} · ${entry.note}` : entry.text);
  const meanings = (entries: VocabEntry[]) => entries.map((entry) => tr(entry.m));
  const texts = (entries: VocabEntry[]) => entries.map((entry) => entry.text);

  const P = {
    match: tr(fixedPrompts.match),
    listen: tr(fixedPrompts.listen),
    listenWord: tr(fixedPrompts.listenWord),
    complete: tr(fixedPrompts.complete),
    sort: tr(fixedPrompts.sort),
    order: tr(fixedPrompts.order),
    translate: (meaning: string) =>
      t(
        `Как сказать «${meaning}»?`,
        `«${meaning}» qanday aytiladi?`,
        `How do you say “${meaning}”?`,
      ),
    meaning: (word: string) =>
      t(`Что значит «${word}»?`, `«${word}» nimani anglatadi?`, `What does “${word}” mean?`),
    build: (text: string) => {
      // A hint in brackets after the phrase isn't part of it.
      const hint = text.match(/ \([^)]+\)$/)?.[0] ?? '';
      const phrase = text.slice(0, text.length - hint.length);
      return t(
        `Собери фразу «${phrase}»${hint}.`,
        `«${phrase}» iborasini yig‘${hint}.`,
        `Build the phrase “${phrase}”${hint}.`,
      );
    },
  };

  return {
    t,
    tr,
    label,
    P,
    sayLang,
    match: (entries: VocabEntry[], explanation: Triple) =>
      makeSpokenMatch(
        P.match,
        entries.map((entry) => [label(entry), tr(entry.m)]),
        sayLang,
        tr(explanation),
      ),
    listen: (entry: VocabEntry, others: VocabEntry[], explanation: Triple) =>
      makeListen(P.listen, entry.text, meanings([entry, ...others]), 0, tr(explanation), sayLang),
    listenWord: (entry: VocabEntry, others: VocabEntry[], explanation: Triple) =>
      makeListen(P.listenWord, entry.text, texts([entry, ...others]), 0, tr(explanation), sayLang),
    howSay: (entry: VocabEntry, others: VocabEntry[], explanation: Triple) =>
      withSpeech(
        makeChoice(P.translate(tr(entry.m)), texts([entry, ...others]), 0, tr(explanation)),
        entry.text,
        sayLang,
        true,
      ),
    whatMeans: (entry: VocabEntry, others: VocabEntry[], explanation: Triple) =>
      withSpeech(
        makeChoice(P.meaning(entry.text), meanings([entry, ...others]), 0, tr(explanation)),
        entry.text,
        sayLang,
      ),
    build: (
      phrase: Triple,
      tokens: string[],
      distractors: string[],
      say: string,
      explanation: Triple,
    ) => makeBuild(P.build(tr(phrase)), tokens, distractors, tr(explanation), { say, sayLang }),
    Q: makeChoice,
    T: makeTrueFalse,
    F: makeInput,
    M: makeMatch,
    G: makeGap,
    S: makeSort,
    O: makeOrder,
    B: makeBuild,
    LI: makeListen,
  };
}

export type LanguageKit = ReturnType<typeof languageKit>;
