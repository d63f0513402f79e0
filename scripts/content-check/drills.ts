import type { Exercise, Lesson } from '../../app/content/dsl';
import { parseVocabLine } from '../../app/learn/speech/speech-text';
import { type Edition, findingIn, lessonsOf } from './edition';
import type { Finding } from './finding';

/** A word or phrase of a language course, with its reading aid and its meaning. */
export interface VocabRow {
  text?: string;
  note?: string;
  meaning?: string;
}

/** A lesson's vocabulary: the lines of its example and the pairs of spoken matching exercises. */
export function vocabularyOf({ example = '', exercises }: Lesson): VocabRow[] {
  return [
    ...example.split('\n').map(parseVocabLine),
    ...exercises.flatMap((exercise) => pairRows(exercise) ?? []),
  ];
}

function pairRows(exercise: Exercise): VocabRow[] | undefined {
  if (exercise.type !== 'match' || !exercise.sayLeft) return undefined;
  return exercise.pairs.map(([left, meaning]) => {
    const [text, note] = left.split(' · ');
    return { text, note, meaning };
  });
}

/** Words of one exercise must not share a meaning or a sound: several answers would be right. */
export function checkDrills(edition: Edition): Finding[] {
  const lessons = lessonsOf(edition);
  const vocabulary = lessons.flatMap(({ lesson }) => vocabularyOf(lesson));
  return lessons.flatMap(({ n, lesson }) => {
    const rows = [...vocabularyOf(lesson), ...vocabulary];
    const faults = lesson.exercises.flatMap((exercise) => drillFaults(drilled(exercise, rows)));
    return [...new Set(faults)].map((fault) => findingIn(edition, { lesson: n }, fault));
  });
}

function drilled(exercise: Exercise, rows: VocabRow[]): VocabRow[] {
  if (exercise.type !== 'listen' && exercise.type !== 'choice') return pairRows(exercise) ?? [];
  const { say, options } = exercise;
  if (!say) return [];
  const key = options.includes(say) ? 'text' : 'meaning';
  return options.map((option) => rows.find((row) => row[key] === option) ?? { [key]: option });
}

export function drillFaults(rows: VocabRow[]): string[] {
  return rows.flatMap((row, i) =>
    rows.slice(i + 1).flatMap((other) => {
      // Sorted: two rows that meet in several exercises give the same text and are reported once.
      const names = [row, other].map(({ text, meaning }) => `«${text ?? meaning}»`).sort();
      const shared = meaningsOf(row).filter((meaning) => meaningsOf(other).includes(meaning));
      return [
        ...shared.map((meaning) => `${names.join(' and ')} both mean «${meaning}»`),
        ...(row.note && row.note.toLowerCase() === other.note?.toLowerCase()
          ? [`${names.join(' and ')} are both pronounced «${row.note}»`]
          : []),
      ];
    }),
  );
}

function meaningsOf({ meaning = '' }: VocabRow): string[] {
  return meaning
    .toLowerCase()
    .split(/[,;]/)
    .map((part) => part.trim().replace(/[.!?]$/, ''))
    .filter((part) => part !== '');
}
