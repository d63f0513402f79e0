import {
  type ContentLocale,
  type Course,
  type Exercise,
  type Lesson,
  makeLesson,
  makeUnit,
  type SpeechLang,
} from './dsl';
import { type LanguageKit, languageKit, makeVocabEntry, type Triple, type VocabEntry } from './kit';

/** The languages of the translations in a track's texts, in their order. */
type LadderFormat = 'ru-uz' | 'ru-uz-en' | 'ru-en' | 'uz-en';

export interface LadderTrack {
  fmt: LadderFormat;
  sayLang: SpeechLang;
  /** The pieces of a built phrase are joined with this when it is spoken. */
  join: string;
  /** Every word line carries a reading aid after the word. */
  note?: true;
}

export const ladderTracks = {
  english: { fmt: 'ru-uz', sayLang: 'en-US', join: ' ' },
  chinese: { fmt: 'ru-uz-en', sayLang: 'zh-CN', join: '', note: true },
  uzbek: { fmt: 'ru-en', sayLang: 'uz-UZ', join: ' ' },
  russian: { fmt: 'uz-en', sayLang: 'ru-RU', join: ' ' },
} as const satisfies Record<string, LadderTrack>;

export type LadderTrackId = keyof typeof ladderTracks;

/** One text in every language that the track offers: `по-русски | o‘zbekcha`. */
export type LadderText = string;

export interface LadderLesson {
  /** Title. */
  t: LadderText;
  /** Theory paragraphs. */
  th: LadderText[];
  /** At least six lines of `word | [note |] translations`. */
  w: string;
  /** The phrase to build; its answer and the distractors are cut at the spaces. */
  b: [phrase: LadderText, answer: string, distractors: string, explanation: LadderText];
  /** Gap sentences, with one `___`; the right option comes first. */
  g?: [sentence: string, options: string[], explanation: LadderText][];
  /** Further questions; the right option comes first. */
  q?: [prompt: LadderText, options: string[], explanation: LadderText][];
  tf?: [statement: LadderText, truth: boolean, explanation: LadderText][];
}

export interface LadderUnit {
  t: LadderText;
  l: LadderLesson[];
}

export interface LadderLevel {
  track: LadderTrackId;
  units: LadderUnit[];
}

/** Fetches the data of each level by the level's id. */
export type LadderLevels = Record<string, () => Promise<{ default: LadderLevel }>>;

const fieldsPerFormat: Record<LadderFormat, number> = {
  'ru-uz': 2,
  'ru-uz-en': 3,
  'ru-en': 2,
  'uz-en': 2,
};

const pairsTip: Triple = [
  'Повтори пары вслух: так они запоминаются быстрее.',
  'Juftliklarni ovoz chiqarib takrorla: shunda tezroq yodda qoladi.',
  'Say the pairs out loud: they stick faster that way.',
];

function splitFields(line: string): string[] {
  return line.split('|').map((field) => field.trim());
}

/** Languages that the track isn't offered in get another language's text, which is never shown. */
function orderFields(format: LadderFormat, fields: string[]): Triple {
  const [first = '', second = '', third = ''] = fields;
  if (format === 'uz-en') return [second, first, second];
  return [first, second, format === 'ru-uz-en' ? third : second];
}

/** Reads the texts of one level and names the place of a malformed one. */
function ladderReader(levelId: string, track: LadderTrack) {
  const translations = fieldsPerFormat[track.fmt];
  const wordFields = translations + (track.note ? 2 : 1);

  return {
    text(text: LadderText, place: string): Triple {
      const fields = splitFields(text);
      if (fields.length !== translations) {
        throw new Error(
          `${levelId}: «${text.slice(0, 60)}» — нужно ${translations} текста(ов) через « | » (${place})`,
        );
      }
      return orderFields(track.fmt, fields);
    },

    word(line: string, place: string): VocabEntry {
      const fields = splitFields(line);
      if (fields.length !== wordFields) {
        throw new Error(
          `${levelId}: «${line}» — в строке слова должно быть ${wordFields} поля(ей) через « | » (${place})`,
        );
      }
      const [word = '', ...rest] = fields;
      const note = track.note ? rest.shift() : undefined;
      return makeVocabEntry(word, note, ...orderFields(track.fmt, rest));
    },
  };
}

type LadderReader = ReturnType<typeof ladderReader>;

function splitPieces(text: string): string[] {
  return text ? text.split(' ') : [];
}

function buildLesson(
  data: LadderLesson,
  levelId: string,
  place: string,
  track: LadderTrack,
  read: LadderReader,
  kit: LanguageKit,
): Lesson {
  const text = (value: LadderText) => kit.tr(read.text(value, place));

  const words = data.w
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line !== '')
    .map((line) => read.word(line, place));
  const [w1, w2, w3, w4, w5, w6] = words;
  if (!w1 || !w2 || !w3 || !w4 || !w5 || !w6) {
    throw new Error(`${levelId} ${place}: слов должно быть не меньше шести`);
  }

  const explain = ({ text: word, note, m }: VocabEntry): Triple => {
    const head = note ? `${word} (${note})` : word;
    return [`${head} — ${m[0]}`, `${head} — ${m[1]}`, `${head} — ${m[2]}`];
  };

  const [phrase, answer, distractors, tip] = data.b;
  const pieces = splitPieces(answer);
  const build = kit.build(
    read.text(phrase, place),
    pieces,
    splitPieces(distractors),
    pieces.join(track.join),
    read.text(tip, place),
  );
  const gaps = (data.g ?? []).map(([sentence, options, explanation]) =>
    kit.G(kit.P.complete, sentence, options, 0, text(explanation)),
  );
  const questions = (data.q ?? []).map(([prompt, options, explanation]) =>
    kit.Q(text(prompt), options, 0, text(explanation)),
  );
  const statements = (data.tf ?? []).map(([statement, truth, explanation]) =>
    kit.T(text(statement), truth, text(explanation)),
  );

  // Mistakes and exams name an exercise by its position, so this order is fixed for good.
  const exercises: Exercise[] = [
    kit.match([w1, w2, w3, w4, w5], pairsTip),
    kit.listen(w1, [w2, w3, w4], explain(w1)),
    kit.whatMeans(w2, [w3, w4, w5], explain(w2)),
    build,
    ...gaps,
    kit.howSay(w3, [w1, w4, w5], explain(w3)),
    ...questions,
    kit.listenWord(w4, [w1, w2, w5], explain(w4)),
    ...statements,
  ];

  const title = text(data.t);
  const theory = data.th.map(text);
  const example = words.map((word) => `${kit.label(word)} — ${kit.tr(word.m)}`).join('\n');
  return makeLesson(title, theory, example, exercises);
}

export function buildLadderCourse(
  id: string,
  locale: ContentLocale,
  units: LadderUnit[],
  track: LadderTrack,
): Course {
  const kit = languageKit(locale, track.sayLang);
  const read = ladderReader(id, track);
  return {
    id,
    units: units.map((unit, u) => {
      const place = `блок ${u + 1}`;
      const title = kit.tr(read.text(unit.t, place));
      const lessons = unit.l.map((lesson, n) =>
        buildLesson(lesson, id, `${place} урок ${n + 1}`, track, read, kit),
      );
      return makeUnit(title, lessons);
    }),
  };
}

export async function buildLevel(
  id: string,
  locale: ContentLocale,
  levels: LadderLevels,
): Promise<Course> {
  const load = Object.hasOwn(levels, id) ? levels[id] : undefined;
  if (!load) throw new Error(`нет описания уровня ${id}`);
  const { track, units } = (await load()).default;
  return buildLadderCourse(id, locale, units, ladderTracks[track]);
}
