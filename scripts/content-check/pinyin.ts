import { customPinyin, pinyin } from 'pinyin-pro';
import { stripDiacritics } from '../../app/content/kit';
import { vocabularyOf } from './drills';
import { type Edition, findingIn, lessonsOf } from './edition';
import type { Finding } from './finding';
import { textsOf } from './texts';

// The package's dictionary reads 虎 as hǔ, «tiger», here.
customPinyin({ 马马虎虎: 'mǎ mǎ hū hū' });

/** Checks the pinyin of vocabulary rows, and in texts the pinyin after a word: 你好 (nǐ hǎo). */
export function checkPinyin(edition: Edition): Finding[] {
  const rows = lessonsOf(edition).flatMap(({ n, lesson }) =>
    vocabularyOf(lesson).map(({ text = '', note = '' }) => ({ place: { lesson: n }, text, note })),
  );
  const noted = textsOf(edition).flatMap(({ place, text }) =>
    [...text.matchAll(/([\p{Script=Han}，。？！、]+)\** \(([^)]+)\)/gu)]
      .filter(([, , note = '']) => isPinyin(note))
      .map(([, word = '', note = '']) => ({ place, text: word, note })),
  );
  const faults = [...rows, ...noted]
    .filter(({ text, note }) => note && /\p{Script=Han}/u.test(text))
    .flatMap(({ place, text, note }) => {
      const fault = pinyinFault(text, note);
      return fault ? [findingIn(edition, place, fault)] : [];
    });
  return faults.filter(
    ({ lesson, text }, i) => faults.findIndex((f) => f.lesson === lesson && f.text === text) === i,
  );
}

/** The brackets may also hold a translation, which has no tone marks. */
function isPinyin(note: string): boolean {
  return /[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]/i.test(note) && !/\p{Script=Cyrillic}/u.test(note);
}

/** Expects the tones of 一 and 不 as they are spoken: yí gè, bú shì. */
export function pinyinFault(text: string, note: string): string | undefined {
  const read = (surname: 'off' | 'all') =>
    pinyin(text, { type: 'array', nonZh: 'removed', surname });
  const readings = read('off');
  // 单 is dān, but as a family name Shàn.
  const names = /\p{Lu}/u.test(note) ? read('all') : readings;
  let next = 0;
  const parts = text.match(/\p{Script=Han}|\p{Script=Latin}+/gu) ?? [];
  const syllables = parts.map((part) => {
    if (!/\p{Script=Han}/u.test(part)) return part;
    const i = next++;
    const full = parts.length === 1 ? pinyin(part, { type: 'array', multiple: true }) : [];
    const spellings = [...full, readings[i] ?? '', names[i] ?? ''];
    // Dictionaries differ on which syllables lose their tone inside a word: péngyou, péngyǒu.
    const light = toneless(readings[i] ?? '');
    if (i > 0) spellings.push('不得上里'.includes(part) ? light : `(?<=\\p{L})${light}`);
    if (i > 0 && part === '儿') spellings.push('r');
    return `(?:${spellings.join('|')})`;
  });
  const pattern = new RegExp(`^\\P{L}*${syllables.join('\\P{L}*')}\\P{L}*$`, 'iu');
  if (pattern.test(note.normalize('NFC'))) return undefined;
  return `the pinyin of «${text}» is «${readings.join(' ')}», not «${note}»`;
}

function toneless(syllable: string): string {
  return syllable.replace(/[ǖǘǚǜ]/g, 'ü').replace(/[^ü]/g, stripDiacritics);
}
