import { baseLang } from './speech-voices';

/** Removes marks and signs that a voice would read out or stumble over. */
export function cleanSpeechText(text: string): string {
  return (
    text
      // The part after the dot is a reading aid, such as pinyin.
      .split(' · ')[0]!
      .replace(/[`*_#>]+/g, ' ')
      // Not \p{Emoji}: that takes digits too.
      .replace(/\p{Extended_Pictographic}|\p{Emoji_Modifier}/gu, ' ')
      .replace(/[\u200B-\u200F]|\uFE0F/g, '')
      .replace(/[\u2018\u2019\u00B4]/g, "'")
      .replace(/\s+/g, ' ')
      .trim()
  );
}

export function isSpeakable(text: string): boolean {
  return /[\p{L}\p{N}]/u.test(cleanSpeechText(text));
}

/** `via`: the language of the voice that reads Uzbek when there is no Uzbek one. */
export function prepareSpeechText(text: string, lang: string, via?: 'tr' | 'ru'): string {
  const clean = cleanSpeechText(text);
  switch (baseLang(lang)) {
    case 'uz': {
      const uzbek = normalizeUzApostrophes(clean);
      return via ? transliterate(uzbek, via === 'tr' ? turkish : cyrillic) : uzbek;
    }
    case 'zh':
      return tidy(clean.replace(/\(.*?\)|（.*?）/g, ''));
    case 'en':
      return tidy(clean.replace(/&/g, ' and ').replace(/%/g, ' percent'));
    default:
      return clean;
  }
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

/** ʻ belongs to the letters oʻ and gʻ; ʼ stands between letters. People type other signs. */
function normalizeUzApostrophes(text: string): string {
  return text.replace(/([og])[ʻʼ'ʹ′]/gi, '$1ʻ').replace(/[ʼ'ʹ′]/g, 'ʼ');
}

// Letters and what replaces them. The order matters: in `yoʻl`, `oʻ` must be found before `yo`.
const turkish = 'oʻ ö gʻ g sh ş ch ç j c x h q k ʼ  ʻ ';
const cyrillic =
  'oʻ у gʻ г sh ш ch ч ng нг ya я yo ё yu ю ye е a а b б d д e э f ф g г h х i и j дж k к l л ' +
  'm м n н o о p п q к r р s с t т u у v в x х y й z з ʼ  ʻ ';

function transliterate(text: string, table: string): string {
  return table
    .match(/\S+ \S*/g)!
    .map((pair) => pair.split(' '))
    .reduce((result, [from, to]) => result.replaceAll(from!, to!), text.toLowerCase());
}

/** The file name of a text's recording. A change here would lose all existing recordings. */
export function audioKey(lang: string, text: string): string {
  const base = baseLang(lang);
  return `${base}/${hash53(`${base}|${prepareSpeechText(text, lang)}`)}`;
}

/** cyrb53 over the UTF-16 units, as 14 hexadecimal digits. */
function hash53(text: string): string {
  let a = 0xdeadbeef;
  let b = 0x41c6ce57;
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    a = Math.imul(a ^ unit, 2654435761);
    b = Math.imul(b ^ unit, 1597334677);
  }
  a = Math.imul(a ^ (a >>> 16), 2246822507) ^ Math.imul(b ^ (b >>> 13), 3266489909);
  b = Math.imul(b ^ (b >>> 16), 2246822507) ^ Math.imul(a ^ (a >>> 13), 3266489909);
  return (4294967296 * (2097151 & b) + (a >>> 0)).toString(16).padStart(14, '0');
}

export type VocabLine =
  { text: string; note?: string; meaning?: string } | { text: string; plain: true };

/** Splits `word · reading aid — meaning`. Formulas and lines of another form stay whole. */
export function parseVocabLine(line: string): VocabLine {
  const rest = line.replace(/^[AB]:\s*/, '');
  const parts = /[=+→]/.test(rest) ? null : /^(.+?)(?:\s·\s(.+?))?(?:\s[—–]\s(.+))?$/.exec(rest);
  if (!parts) return { text: line, plain: true };
  const [, text, note, meaning] = parts.map((part) => part?.trim());
  return { text: text!, ...(note && { note }), ...(meaning && { meaning }) };
}
