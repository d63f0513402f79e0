import type { SpeechLang } from '../../content/dsl';

export const speechLangs = [
  'en-US',
  'zh-CN',
  'ru-RU',
  'uz-UZ',
] as const satisfies readonly SpeechLang[];

/** Sample phrases to try out a language's voice. */
export const voiceSamples: Record<SpeechLang, { text: string; note?: string }[]> = {
  'en-US': [{ text: 'Good morning!' }, { text: 'Thank you very much.' }],
  'zh-CN': [
    { text: '你好！', note: 'nǐ hǎo' },
    { text: '谢谢你。', note: 'xièxie nǐ' },
  ],
  'ru-RU': [{ text: 'Доброе утро!' }, { text: 'Большое спасибо.' }],
  'uz-UZ': [{ text: 'Assalomu alaykum!' }, { text: 'Katta rahmat.' }],
};

const taughtLangs: Record<string, SpeechLang> = {
  english: 'en-US',
  chinese: 'zh-CN',
  russian: 'ru-RU',
  uzbek: 'uz-UZ',
};

/** The language that a language course teaches; other courses have none. */
export function courseSpeechLang(courseId: string): SpeechLang | undefined {
  const track = /^(english|russian|uzbek)(-[abc][12])?$|^(chinese)(-hsk[2-6])?$/.exec(courseId);
  return track ? taughtLangs[track[1] ?? track[3]!] : undefined;
}

/** For a language without a voice: the languages whose voices can read it, the best first. */
export const fallbackVoiceLangs: Record<string, string[]> = { uz: ['tr-TR', 'ru-RU'] };

// Some systems tag their voices `eng-usa` or `cmn-Hans-CN`.
const langAliases: Record<string, string> = {
  eng: 'en',
  zho: 'zh',
  cmn: 'zh',
  chi: 'zh',
  rus: 'ru',
  uzb: 'uz',
  tur: 'tr',
};

const regionAliases: Record<string, string> = {
  usa: 'US',
  gbr: 'GB',
  chn: 'CN',
  twn: 'TW',
  hkg: 'HK',
  rus: 'RU',
  uzb: 'UZ',
  tur: 'TR',
  aus: 'AU',
  ind: 'IN',
};

export function parseLangTag(tag: string): { lang: string; region: string } {
  const [first = '', ...parts] = tag.trim().toLowerCase().split(/[-_]/);
  let region = '';
  for (const part of parts) {
    if (/^[a-z]{2}$/.test(part)) region = part.toUpperCase();
    else if (/^[a-z]{3}$/.test(part)) region = regionAliases[part] ?? '';
  }
  return { lang: langAliases[first] ?? first, region };
}

export const baseLang = (tag: string) => parseLangTag(tag).lang;

const noveltyVoice =
  /^(albert|bad news|bahh|bells|boing|bubbles|cellos|wobble|zarvox|trinoids|superstar|organ|jester|hysterical|good news|deranged|whisper|fred|junior|ralph|kathy)\b/i;

const cantoneseVoice = /yue|cantonese|hong\s?kong|sin-?ji|粤|粵|廣東|广东话/i;

const namePoints: [pattern: RegExp, points: number][] = [
  [/natural|neural/i, 40],
  [/google/i, 30],
  [/enhanced|premium|siri/i, 25],
  [/online/i, 10],
  [/microsoft/i, 5],
  [/espeak|compact|festival|flite/i, -60],
  // Voices made for fun. They are better than silence, but only just.
  [noveltyVoice, -500],
];

type Voice = Pick<SpeechSynthesisVoice, 'name' | 'lang' | 'default' | 'localService'>;

/** How well a voice reads the language; minus infinity when it doesn't. */
export function scoreVoice(voice: Voice, lang: string): number {
  const want = parseLangTag(lang);
  const have = parseLangTag(voice.lang);
  if (!have.lang || have.lang !== want.lang) return Number.NEGATIVE_INFINITY;
  if (want.lang === 'zh' && want.region !== 'HK') {
    // Cantonese is written in the same characters, but sounds like another language.
    if (have.region === 'HK' || cantoneseVoice.test(voice.name)) return Number.NEGATIVE_INFINITY;
  }
  const region = !want.region || !have.region ? 70 : want.region === have.region ? 100 : 50;
  const name = voice.name.trim();
  const quality = namePoints.reduce(
    (sum, [made, points]) => sum + (made.test(name) ? points : 0),
    0,
  );
  return region + quality + (voice.default ? 3 : 0) + (voice.localService ? 2 : 0);
}

export function pickVoice<V extends Voice>(voices: readonly V[], lang: string): V | undefined {
  let best: V | undefined;
  let bestScore = Number.NEGATIVE_INFINITY;
  for (const voice of voices) {
    const score = scoreVoice(voice, lang);
    if (score > bestScore) [best, bestScore] = [voice, score];
  }
  return best;
}
