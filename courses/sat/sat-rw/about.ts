/*
 * Describes one course for the catalog as a single typed constant: its id, filter-like attributes,
 * and the title, skills and description in three languages, with the disclaimer text pulled in
 * from the folder above instead of being written here.
 */
import type { CatalogRow } from '../../../app/content/catalog-row';
import { satDisclaimer } from '../disclaimer';

/**
 * The title, the description and each skill carry the same three keys that `locales` lists: ru, uz
 * and en. Adding a fourth locale to the list therefore means adding its text in all of those
 * places as well. The id is the same string that the course object in en.ts carries, so change the
 * two together. Each description also says that this is a start and not a full course; keep that
 * limit when you edit one language.
 */
export const satRw: CatalogRow = {
  id: 'sat-rw',
  category: 'exams',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#8E6CFF',
  icon: 'book-open-text',
  hero: 'humo',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Грамматика', uz: 'Grammatika', en: 'Grammar' },
    { ru: 'Чтение', uz: 'O‘qish', en: 'Reading' },
    { ru: 'Лексика', uz: 'Lug‘at', en: 'Vocabulary' },
  ],
  title: {
    ru: 'Основы SAT Reading and Writing',
    uz: 'SAT Reading and Writing asoslari',
    en: 'SAT Reading and Writing foundations',
  },
  description: {
    ru: 'Грамматика, пунктуация, чтение и логика текста в стиле Digital SAT на коротких английских отрывках. Это начало подготовки, а не полный курс.',
    uz: 'Qisqa inglizcha parchalar asosida Digital SAT uslubida grammatika, tinish belgilari, o‘qish va matn mantig‘i. Bu tayyorgarlikning boshlanishi, to‘liq kurs emas.',
    en: 'Grammar, punctuation, reading and the logic of a text in the style of the Digital SAT, on short passages. A start to your preparation, not a full course.',
  },
  disclaimer: satDisclaimer,
};
