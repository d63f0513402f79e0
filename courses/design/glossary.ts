/*
 * Holds the Russian-language terms of the design course as two constant arrays of plain records.
 * Each record pairs a displayed term and its definition with the text fragments in match that tie
 * it to wording elsewhere. Both arrays share one record shape and one course value, 'design', and
 * no id occurs in both. Nothing is computed here, so an edit to a record changes only data.
 */
import type { GlossaryTerm } from '../../app/content/dsl';

/**
 * The Russian match entries are lowercase and some are cut before the ending: 'иерархи' is the
 * part shared by иерархия, иерархии and иерархией, while the full nominative would not be
 * contained in the other two. Keep the stem when rewording term. The 21:1 limit in the contrast
 * entry comes from the WCAG ratio of luminances, (1 + 0.05) / (0 + 0.05) = 21 for white against
 * black; equal colours give 1.
 */
export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'ux',
    course: 'design',
    term: 'UX',
    match: ['UX'],
    def: 'Пользовательский опыт: весь путь человека к своей цели и то, насколько он лёгок.',
  },
  {
    id: 'ui',
    course: 'design',
    term: 'UI',
    match: ['UI'],
    def: 'Интерфейс: всё, что человек видит и нажимает на экране.',
  },
  {
    id: 'hierarchy',
    course: 'design',
    term: 'Визуальная иерархия',
    match: ['иерархи'],
    def: 'Порядок, в котором взгляд замечает вещи на экране. Его задают размер, контраст и место.',
  },
  {
    id: 'contrast',
    course: 'design',
    term: 'Контраст',
    match: ['контраст'],
    def: 'Разница в яркости двух цветов: от 1:1 у одинаковых до 21:1 у чёрного с белым.',
  },
  {
    id: 'a11y',
    course: 'design',
    term: 'Доступность',
    match: ['доступност'],
    def: 'Свойство продукта, с которым справляется каждый: на слух, с клавиатуры, со слабым зрением.',
  },
  {
    id: 'prototype',
    course: 'design',
    term: 'Прототип',
    match: ['прототип'],
    def: 'Экраны, между которыми уже можно переходить, хотя за ними ещё ничего не работает.',
  },
  {
    id: 'wireframe',
    course: 'design',
    term: 'Вайрфрейм',
    match: ['вайрфрейм'],
    def: 'Экран из серых рамок: видно, где что стоит, а цветов и картинок ещё нет.',
  },
  {
    id: 'component',
    course: 'design',
    term: 'Компонент',
    match: ['компонент'],
    def: 'Готовая часть интерфейса, например кнопка. Меняешь её в одном месте, и она меняется на всех экранах.',
  },
  {
    id: 'token',
    course: 'design',
    term: 'Токен',
    match: ['токен'],
    def: 'Имя для решения в дизайне: цвета, отступа, шрифта. Экраны берут значение по имени.',
  },
  {
    id: 'breakpoint',
    course: 'design',
    term: 'Брейкпоинт',
    match: ['брейкпоинт'],
    def: 'Ширина экрана, с которой меняется раскладка страницы.',
  },
];

/**
 * These entries match on the full Latin name, capitals included, because such names take no
 * Russian ending inside the word itself. An id added here must also be absent from glossaryTerms,
 * or two definitions would share one key.
 */
export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'wcag',
    course: 'design',
    term: 'WCAG',
    match: ['WCAG'],
    def: 'Международные правила доступности сайтов. Уровни — A, AA и самый строгий AAA.',
  },
  {
    id: 'autolayout',
    course: 'design',
    term: 'Auto Layout',
    match: ['Auto Layout'],
    def: 'Функция Figma, которая ставит элементы в ряд или столбик и сама держит отступы.',
  },
  {
    id: 'sus',
    course: 'design',
    term: 'SUS',
    match: ['SUS'],
    def: 'Балл удобства от 0 до 100 по ответам на десять вопросов. Средний — около 68.',
  },
];
