import type { AgeGroup, ContentLocale, HeroId, LocalizedText } from './dsl';
import type { Triple } from './kit';

/** The order of the filter chips. */
export const courseCategories = [
  category('programming', 'Программирование', 'Dasturlash', 'Programming'),
  category('security', 'Безопасность', 'Xavfsizlik', 'Security'),
  category('ai', 'Искусственный интеллект', 'Sun’iy intellekt', 'Artificial intelligence'),
  category('data', 'Данные', 'Ma’lumotlar', 'Data'),
  category('design', 'Дизайн', 'Dizayn', 'Design'),
  category(
    'marketing',
    'Маркетинг и продвижение',
    'Marketing va targ‘ibot',
    'Marketing & promotion',
  ),
  category('logic', 'Логика и мышление', 'Mantiq va tafakkur', 'Logic & thinking'),
  category('finance', 'Финансы', 'Moliya', 'Finance'),
  category('kids', 'Для детей', 'Bolalar uchun', 'For kids'),
  category('languages', 'Языки', 'Tillar', 'Languages'),
  category('exams', 'Экзамены', 'Imtihonlar', 'Exams'),
];

export type CourseCategory = (typeof courseCategories)[number];
export type CategoryId = CourseCategory['id'];

function category<Id extends string>(id: Id, ru: string, uz: string, en: string) {
  return { id, title: { ru, uz, en } };
}

export const cefrLevels = ['A1', 'A2', 'B1', 'B2', 'C1', 'C2'] as const;
export type CefrLevel = (typeof cefrLevels)[number];

export type TrackId = 'english' | 'chinese' | 'uzbek' | 'russian';

/** A language: its starter course and the levels that follow it. */
export interface LanguageTrack {
  id: TrackId;
  title: LocalizedText;
  color: string;
  icon: string;
  hero: HeroId;
  /** Chinese levels are named by HSK instead of CEFR. */
  scale?: 'hsk';
}

export const languageTracks: readonly LanguageTrack[] = [
  {
    id: 'english',
    title: { ru: 'Английский', uz: 'Ingliz tili', en: 'English' },
    color: '#2CC5B4',
    icon: 'languages',
    hero: 'toti',
  },
  {
    id: 'chinese',
    title: { ru: 'Китайский', uz: 'Xitoy tili', en: 'Chinese' },
    color: '#E8415C',
    icon: 'book-a',
    hero: 'toti',
    scale: 'hsk',
  },
  {
    id: 'uzbek',
    title: { ru: 'Узбекский', uz: 'O‘zbek tili', en: 'Uzbek' },
    color: '#22B573',
    icon: 'book-a',
    hero: 'toti',
  },
  {
    id: 'russian',
    title: { ru: 'Русский', uz: 'Rus tili', en: 'Russian' },
    color: '#5B7CFF',
    icon: 'book-a',
    hero: 'toti',
  },
];

export interface CatalogEntry {
  id: string;
  category: CategoryId;
  track?: TrackId;
  level?: { cefr: CefrLevel; label: string };
  /** An announced course (`soon`) has no content yet. */
  status: 'live' | 'soon';
  /** The languages that the course is written in; without them, all three. */
  locales?: readonly ContentLocale[];
  /** The course is only an introduction to its level. Its page says so. */
  intro?: boolean;
  color: string;
  icon: string;
  hero: HeroId;
  hours: number;
  /** How many words a language level introduces. */
  words?: number;
  audience: readonly AgeGroup[];
  title: LocalizedText;
}

/** The texts about a course that only the catalogue's pages show. */
export interface CourseDetails {
  skills: readonly LocalizedText[];
  description: LocalizedText;
  disclaimer?: LocalizedText;
}

/** A row as it is written in a course's `about.ts`; hours and words are in `courseDurations`. */
export type CatalogRow = Omit<CatalogEntry, 'hours' | 'words'> & CourseDetails;

/** What the levels of one language have in common, and the texts of each. */
export interface TrackLevels {
  track: TrackId;
  locales: readonly ContentLocale[];
  /** The language's name in the title of a level. */
  word: Triple;
  levels: readonly {
    id: string;
    cefr: CefrLevel;
    label: string;
    skills: readonly Triple[];
    description: Triple;
  }[];
}

export function trackById(id: string | undefined): LanguageTrack | undefined {
  return languageTracks.find((track) => track.id === id);
}

export function localizedFromTriple([ru, uz, en]: Triple): LocalizedText {
  return { ru, uz, en };
}

export function languageCourseEntry(
  trackId: TrackId,
  id: string,
  cefr: CefrLevel,
  label: string,
  locales: readonly ContentLocale[],
  skills: readonly Triple[],
  title: Triple,
  description: Triple,
): CatalogRow {
  const { color, icon, hero } = trackById(trackId)!;
  return {
    id,
    category: 'languages',
    track: trackId,
    level: { cefr, label },
    status: 'live',
    locales: [...locales],
    ...(cefr !== 'A1' && { intro: true }),
    color,
    icon,
    hero,
    audience: ['teens', 'adults'],
    skills: skills.map(localizedFromTriple),
    title: localizedFromTriple(title),
    description: localizedFromTriple(description),
  };
}

export function soonCourse(
  id: string,
  categoryId: CategoryId,
  color: string,
  icon: string,
  hero: HeroId,
  title: LocalizedText,
  description: LocalizedText,
): CatalogRow {
  return {
    id,
    category: categoryId,
    status: 'soon',
    color,
    icon,
    hero,
    audience: ['kids', 'teens', 'adults'],
    skills: [],
    title,
    description,
  };
}

export function levelRows({ track, locales, word, levels }: TrackLevels): CatalogRow[] {
  return levels.map(({ id, cefr, label, skills, description }) => {
    const title: Triple = [
      `${word[0]} ${label}: вводный курс`,
      `${word[1]} ${label}: kirish kursi`,
      `${word[2]} ${label}: introductory course`,
    ];
    return languageCourseEntry(track, id, cefr, label, locales, skills, title, description);
  });
}
