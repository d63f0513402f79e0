import type { GlossaryTerm } from '../../../app/content/dsl';

export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'ctr',
    course: 'ads',
    term: 'CTR',
    match: ['CTR'],
    def: 'Сколько процентов показов рекламы закончились кликом.',
  },
  {
    id: 'cpc',
    course: 'ads',
    term: 'CPC',
    match: ['CPC'],
    def: 'Сколько в среднем стоит один клик по рекламе.',
  },
  {
    id: 'cpa',
    course: 'ads',
    term: 'CPA',
    match: ['CPA'],
    def: 'Во сколько обошлось одно целевое действие: заказ, запись или заявка.',
  },
  {
    id: 'roas',
    course: 'ads',
    term: 'ROAS',
    match: ['ROAS'],
    def: 'Во сколько раз выручка от рекламы больше расхода на неё.',
  },
  {
    id: 'utm',
    course: 'ads',
    term: 'UTM-метки',
    match: ['UTM'],
    def: 'Пометки в ссылке: с какой площадки, рекламы и кампании пришёл человек.',
  },
  {
    id: 'landing',
    course: 'ads',
    term: 'Посадочная страница',
    match: ['посадочн'],
    def: 'Страница с одной целью, на которую ведёт реклама.',
  },
  {
    id: 'negative',
    course: 'ads',
    term: 'Минус-слова',
    match: ['минус-слов'],
    def: 'Слова, при которых рекламу в поиске не показывают.',
  },
  {
    id: 'mediaplan',
    course: 'ads',
    term: 'Медиаплан',
    match: ['медиаплан'],
    def: 'План рекламы: каналы, аудитория, сроки, бюджет и ожидаемый результат.',
  },
  {
    id: 'attribution',
    course: 'ads',
    term: 'Атрибуция',
    match: ['атрибуци'],
    def: 'Правило, по которому продажу делят между каналами.',
  },
  {
    id: 'cac',
    course: 'ads',
    term: 'CAC',
    match: ['CAC'],
    def: 'Расходы на рекламу, которые пришлись на одного нового клиента.',
  },
  {
    id: 'ltv',
    course: 'ads',
    term: 'LTV',
    match: ['LTV'],
    def: 'Сколько прибыли клиент приносит, пока остаётся с тобой.',
  },
];

export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'cpm',
    course: 'ads',
    term: 'CPM',
    match: ['CPM'],
    def: 'Цена тысячи показов рекламы.',
  },
];
