import type { ContentLocale } from '../../../content/dsl';
import { isRecord } from '../read-data';
import { cleanDoc, cleanMeta, cleanTranslations } from './clean-doc';
import type { StudioChanges } from './course-card';
import type { MadePart } from './course-doc';
import { normalizeTranslation } from './translations';

// Somebody writes on a phone and goes on at a computer, where the course still stands as it was before.
// What both have changed is joined, down to the letters of one paragraph.

export type WrittenCourse = Required<StudioChanges>;

type Fields = Record<string, unknown>;

/** A unit, a lesson or an exercise with its texts, those of its translations beside the original's. */
interface Part {
  /** The same on every device. */
  name: string;
  made: MadePart;
  texts: Record<string, Fields>;
  parts: Part[];
}

const lists = ['units', 'lessons', 'exercises', ''] as const;

/** One of a few values, or nothing without its other half. */
const wholes = new Set(['type', 'exampleLang', 'video', 'answer', 'truth']);

const isSame = (a: unknown, b: unknown): boolean => {
  if (a === b) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, at) => isSame(item, b[at]));
  }
  if (!isRecord(a) || !isRecord(b)) return false;
  return [...new Set([...Object.keys(a), ...Object.keys(b)])].every((key) =>
    isSame(a[key], b[key]),
  );
};

interface Edit<T> {
  from: number;
  /** In the list as it was before. */
  to: number;
  put: T[];
}

function editOf<T>(before: readonly T[], after: readonly T[]): Edit<T> {
  const shorter = Math.min(before.length, after.length);
  let from = 0;
  while (from < shorter && isSame(before[from], after[from])) from++;
  let rest = 0;
  while (rest < shorter - from && isSame(before.at(-1 - rest), after.at(-1 - rest))) rest++;
  return { from, to: before.length - rest, put: after.slice(from, after.length - rest) };
}

/** Both edits, if they are in different places. What was added in the same place stands one after the other. */
function withBoth<T>(before: readonly T[], own: Edit<T>, other: Edit<T>): T[] | undefined {
  const isOwnFirst = own.from < other.from || (own.from === other.from && own.to < other.to);
  const [first, second] = isOwnFirst ? [own, other] : [other, own];
  if (first.to > second.from) return undefined;
  return [
    ...before.slice(0, first.from),
    ...first.put,
    ...before.slice(first.to, second.from),
    ...second.put,
    ...before.slice(second.to),
  ];
}

function mergeTexts(before: string, own: string, other: string): string {
  const letters = [...before];
  const [ownEdit, otherEdit] = [editOf(letters, [...own]), editOf(letters, [...other])];
  // Of two versions of the same words the one in which more was written.
  const longer = ownEdit.put.length < otherEdit.put.length ? other : own;
  return withBoth(letters, ownEdit, otherEdit)?.join('') ?? longer;
}

function mergeLists(before: unknown[], own: unknown[], other: unknown[]): unknown[] {
  const both = withBoth(before, editOf(before, own), editOf(before, other));
  if (both) return both;
  const longer = own.length < other.length ? other : own;
  return longer.map((item, at) =>
    at < own.length && at < other.length ? merge(before[at], own[at], other[at]) : item,
  );
}

function merge(before: unknown, own: unknown, other: unknown): unknown {
  if (isSame(own, before) || isSame(own, other)) return other;
  if (isSame(other, before)) return own;
  if (typeof own === 'string' && typeof other === 'string') {
    return mergeTexts(typeof before === 'string' ? before : '', own, other);
  }
  if (Array.isArray(own) && Array.isArray(other)) {
    // The numbers of right options
    if (typeof own[0] === 'number') return own;
    return mergeLists(Array.isArray(before) ? before : [], own, other);
  }
  if (isRecord(own) && isRecord(other))
    return mergeFields(isRecord(before) ? before : {}, own, other);
  return own;
}

function mergeFields(before: Fields, own: Fields, other: Fields): Fields {
  const merged: Fields = {};
  for (const key of new Set([...Object.keys(own), ...Object.keys(other)])) {
    const isWhole = wholes.has(key) && !isSame(own[key], before[key]);
    const value = isWhole ? own[key] : merge(before[key], own[key], other[key]);
    if (value !== undefined) merged[key] = value;
  }
  return merged;
}

function mergeParts(before: Part[], own: Part[], other: Part[]): Part[] {
  const find = (parts: Part[], { name }: Part) => parts.find((part) => part.name === name);
  const order = (parts: Part[], among: Part[]) =>
    parts.filter((part) => find(among, part)).map(({ name }) => name);
  const isMoved = !isSame(order(own, before), order(before, own));
  const [lead, follow] = isMoved ? [own, other] : [other, own];
  // Deleted there, unless somebody has written in it here.
  const isGone = (part: Part) => {
    const known = find(before, part);
    return known !== undefined && isSame([known.texts, known.parts], [part.texts, part.parts]);
  };
  const merged = lead.filter((part) => find(follow, part) || !isGone(part));
  for (const [at, part] of follow.entries()) {
    if (find(lead, part) || isGone(part)) continue;
    const previous = follow[at - 1];
    const place = previous ? merged.findIndex(({ name }) => name === previous.name) + 1 : 0;
    merged.splice(previous && place === 0 ? merged.length : place, 0, part);
  }
  return merged.map((part) => {
    const [mine, theirs] = [find(own, part), find(other, part)];
    if (!mine || !theirs) return part;
    const known = find(before, part);
    return {
      ...part,
      made: { ...mine.made, ...theirs.made },
      texts: mergeFields(known?.texts ?? {}, mine.texts, theirs.texts) as Part['texts'],
      parts: mergeParts(known?.parts ?? [], mine.parts, theirs.parts),
    };
  });
}

/** `keys` tells the numbers of parts that this page has made. */
function readPart(
  original: Fields,
  translated: Record<string, Fields>,
  keys: Record<string, number>,
  depth = 0,
): Part {
  const list = lists[depth]!;
  const split = ({ n, key, [list]: parts = [], ...texts }: Fields) => ({
    made: { n, key } as MadePart,
    parts: parts as Fields[],
    // Where a film plays is the server's to say.
    texts: isRecord(texts.video) ? { ...texts, video: { ...texts.video, src: undefined } } : texts,
  });
  const { made, parts, texts } = split(original);
  const others = Object.entries(translated).map(([lang, own]) => [lang, split(own)] as const);
  const { key = '', n = keys[key] } = made;
  return {
    name: String(n ?? key),
    made: { ...(n !== undefined && { n }), ...(key && { key }) },
    texts: {
      original: texts,
      ...Object.fromEntries(others.map(([lang, own]) => [lang, own.texts])),
    },
    parts: parts.map((part, at) =>
      readPart(
        part,
        Object.fromEntries(others.map(([lang, own]) => [lang, own.parts[at] ?? {}])),
        keys,
        depth + 1,
      ),
    ),
  };
}

function writePart({ made, texts, parts }: Part, lang: string, depth = 0): Fields {
  const list = lists[depth]!;
  return {
    ...(lang === 'original' && made),
    ...texts[lang],
    ...(list && { [list]: parts.map((part) => writePart(part, lang, depth + 1)) }),
  };
}

function readCourse({ doc, tr }: WrittenCourse, keys: Record<string, number>): Part {
  const translated = Object.entries(tr).map(([lang, own]) => [
    lang,
    normalizeTranslation(doc, own.doc),
  ]);
  return readPart({ units: doc.units }, Object.fromEntries(translated), keys);
}

function mergeMeta(before: Fields, own: Fields, other: Fields): Fields {
  const merged = Object.keys(own).map((key) => [
    key,
    isSame(own[key], before[key]) ? other[key] : own[key],
  ]);
  const meta = Object.fromEntries(merged);
  return meta.visibility === 'school' ? { ...meta, price: 0 } : meta;
}

function cardsOf({ tr }: WrittenCourse): Record<string, Fields> {
  const cards = Object.entries(tr).map(([lang, { title, description }]) => [
    lang,
    { title, description },
  ]);
  return Object.fromEntries(cards);
}

/** Whether both say the same, whatever the numbers of their parts. */
export function isSameCourse(a: WrittenCourse, b: WrittenCourse): boolean {
  const written = ({ texts, parts }: Part): unknown[] => [texts, parts.map(written)];
  const all = (course: WrittenCourse) => [
    course.meta,
    cardsOf(course),
    written(readCourse(course, {})),
  ];
  return isSame(all(a), all(b));
}

/** Both changed it since it was as `before`. `keys` tells the numbers of parts that this page has made. */
export function mergeCourses(
  before: WrittenCourse,
  own: WrittenCourse,
  other: WrittenCourse,
  keys: Record<string, number>,
): WrittenCourse {
  const [root] = mergeParts(
    [readCourse(before, keys)],
    [readCourse(own, keys)],
    [readCourse(other, keys)],
  );
  const tr = mergeFields(cardsOf(before), cardsOf(own), cardsOf(other)) as Record<string, Fields>;
  const films = { has: () => true } as unknown as ReadonlySet<string>;
  try {
    const meta = cleanMeta(mergeMeta({ ...before.meta }, { ...own.meta }, { ...other.meta }), true);
    const doc = cleanDoc(writePart(root!, 'original'), films);
    const translations = Object.entries(tr).map(([lang, card]) => [
      lang,
      { ...card, doc: writePart(root!, lang) },
    ]);
    return {
      meta,
      doc,
      tr: cleanTranslations(
        Object.fromEntries(translations),
        doc,
        meta.locale as ContentLocale,
        films,
      ),
    };
  } catch {
    // Together they are more than a course may hold. What somebody is writing right now stays.
    return own;
  }
}
