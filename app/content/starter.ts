import {
  type ContentLocale,
  type Exercise,
  type Lesson,
  makeLesson,
  makeUnit,
  type SpeechLang,
} from './dsl';
import { languageKit, type Triple, type VocabEntry } from './kit';

/**
 * Functions for writing the lessons of a starter course. The course gives each text in the
 * languages that it is offered in; `toTriple` puts them in the kit's order. A phrase's tiles are
 * joined with `join` when it is spoken.
 */
export function starterKit<Text>(
  locale: ContentLocale,
  sayLang: SpeechLang,
  toTriple: (text: Text) => Triple,
  join = ' ',
) {
  const kit = languageKit(locale, sayLang);
  const text = (value: Text) => kit.tr(toTriple(value));

  return {
    text,
    unit: (title: Text, lessons: Lesson[]) => makeUnit(text(title), lessons),
    lesson: (title: Text, theory: Text[], example: string, exercises: Exercise[]) =>
      makeLesson(text(title), theory.map(text), example, exercises),
    vocabLines: (...entries: VocabEntry[]) =>
      entries.map((entry) => `${kit.label(entry)} — ${kit.tr(entry.m)}`).join('\n'),

    match: (entries: VocabEntry[], why: Text) => kit.match(entries, toTriple(why)),
    listen: (entry: VocabEntry, others: VocabEntry[], why: Text) =>
      kit.listen(entry, others, toTriple(why)),
    howSay: (entry: VocabEntry, others: VocabEntry[], why: Text) =>
      kit.howSay(entry, others, toTriple(why)),
    whatMeans: (entry: VocabEntry, others: VocabEntry[], why: Text) =>
      kit.whatMeans(entry, others, toTriple(why)),
    build: (phrase: Text, tokens: string[], distractors: string[], why: Text) =>
      kit.build(toTriple(phrase), tokens, distractors, tokens.join(join), toTriple(why)),

    choice: (prompt: Text, options: string[], why: Text) =>
      kit.Q(text(prompt), options, 0, text(why)),
    gap: (prompt: Text, sentence: string, options: string[], why: Text) =>
      kit.G(text(prompt), sentence, options, 0, text(why)),
    truth: (statement: Text, holds: boolean, why: Text) => kit.T(text(statement), holds, text(why)),
    input: (prompt: Text, answers: string[], why: Text, placeholder?: Text) =>
      kit.F(text(prompt), answers, text(why), placeholder && text(placeholder)),
  };
}
