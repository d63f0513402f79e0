/*
 * Supplies the marketing course's glossary as two constant lists of plain data, with
 * learner-facing text in Russian. Each entry ties an id and display term to a short definition and
 * to the text fragments in `match` that stand for the term in prose. Nothing is computed here, and
 * the type import is erased at compile time, so loading the module only builds the two arrays.
 */
import type { GlossaryTerm } from '../../../app/content/dsl';

/**
 * Inflected Russian words are listed in `match` as lowercase stems without their case ending:
 * 'конверси' is the shared start of конверсия, конверсии and конверсию, whereas the full
 * nominative would miss the other forms. Abbreviations such as SEO, CAC and LTV don't inflect, so
 * they appear whole and in capitals. `readonly` blocks pushes and reassigned elements at compile
 * time only; the array isn't frozen at run time.
 */
export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'segment',
    course: 'marketing',
    term: 'Сегмент',
    match: ['сегмент'],
    def: 'Группа клиентов с похожей потребностью, например родители, которые ищут детского стоматолога.',
  },
  {
    id: 'funnel',
    course: 'marketing',
    term: 'Воронка',
    match: ['воронк'],
    def: 'Путь человека к покупке по шагам. На каждом шаге людей становится меньше.',
  },
  {
    id: 'conversion',
    course: 'marketing',
    term: 'Конверсия',
    match: ['конверси'],
    def: 'Доля людей, которые сделали нужный шаг: купили, записались, оставили заявку.',
  },
  {
    id: 'contentplan',
    course: 'marketing',
    term: 'Контент-план',
    match: ['контент-план'],
    def: 'Таблица будущих публикаций: тема, сегмент, формат, канал, дата и целевое действие.',
  },
  {
    id: 'seo',
    course: 'marketing',
    term: 'SEO',
    match: ['SEO'],
    def: 'Работа над сайтом, чтобы люди находили его через поиск.',
  },
  {
    id: 'hypothesis',
    course: 'marketing',
    term: 'Гипотеза',
    match: ['гипотез'],
    def: 'Догадка, которую можно проверить: что меняем, какого результата ждём и почему.',
  },
  {
    id: 'abtest',
    course: 'marketing',
    term: 'A/B-тест',
    match: ['A/B'],
    def: 'Проверка двух версий на случайных группах людей. Побеждает та, у которой лучше заранее выбранная метрика.',
  },
  {
    id: 'retention',
    course: 'marketing',
    term: 'Удержание',
    match: ['удержани'],
    def: 'Доля клиентов, которые вернулись через выбранный срок.',
  },
  {
    id: 'positioning',
    course: 'marketing',
    term: 'Позиционирование',
    match: ['позиционировани'],
    def: 'Ответ на вопрос, почему человеку выбрать именно тебя, а не соседей.',
  },
  {
    id: 'cac',
    course: 'marketing',
    term: 'CAC',
    match: ['CAC'],
    def: 'Сколько стоит привести одного нового клиента.',
  },
  {
    id: 'ltv',
    course: 'marketing',
    term: 'LTV',
    match: ['LTV'],
    def: 'Прибыль, которую клиент приносит за всё время.',
  },
];

/**
 * Kept as a separate export, so importing `glossaryTerms` alone doesn't bring these entries in.
 * The ids don't repeat any from that list, which lets the two be joined without id clashes. For
 * the two-word term, `match` holds just the adjective stem 'ценностн', which fits ценностное and
 * ценностного but also the same adjective beside a different noun.
 */
export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'value',
    course: 'marketing',
    term: 'Ценностное предложение',
    match: ['ценностн'],
    def: 'Для кого товар, какую проблему он решает и чем лучше того, что есть у людей сейчас.',
  },
  {
    id: 'intent',
    course: 'marketing',
    term: 'Намерение',
    match: ['намерени'],
    def: 'Чего человек хочет от поиска: узнать, сравнить, купить или попасть на определённый сайт.',
  },
  {
    id: 'smart',
    course: 'marketing',
    term: 'SMART',
    match: ['SMART'],
    def: 'Пять проверок для цели: конкретная, измеримая, достижимая, важная и со сроком.',
  },
];
