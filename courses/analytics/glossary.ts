import type { GlossaryTerm } from '../../app/content/dsl';

export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'metric',
    course: 'analytics',
    term: 'Метрика',
    match: ['метрик'],
    def: 'Показатель с точным правилом подсчёта: например, доля оплаченных заказов за месяц.',
  },
  {
    id: 'event',
    course: 'analytics',
    term: 'Событие',
    match: ['событи'],
    def: 'Одно записанное действие: вход, просмотр, оплата. Один человек создаёт много событий.',
  },
  {
    id: 'mean',
    course: 'analytics',
    term: 'Среднее арифметическое',
    match: ['среднее'],
    def: 'Сумма чисел, разделённая на их количество. Одно огромное число сильно меняет среднее.',
  },
  {
    id: 'median',
    course: 'analytics',
    term: 'Медиана',
    match: ['медиан'],
    def: 'Число посередине, когда все числа стоят по порядку. Выбросы её почти не трогают.',
  },
  {
    id: 'sql',
    course: 'analytics',
    term: 'SQL',
    match: ['SQL'],
    def: 'Язык запросов к базе данных. Говорит, что нужно найти, а как искать, решает база.',
  },
  {
    id: 'groupby',
    course: 'analytics',
    term: 'GROUP BY',
    match: ['GROUP BY'],
    def: 'Часть запроса SQL, которая собирает в группы строки с одинаковым значением, чтобы посчитать итог для каждой группы.',
  },
  {
    id: 'join',
    course: 'analytics',
    term: 'JOIN',
    match: ['JOIN'],
    def: 'Соединение таблиц: рядом встают строки, у которых совпал ключ.',
  },
  {
    id: 'correlation',
    course: 'analytics',
    term: 'Корреляция',
    match: ['корреляц'],
    def: 'Связь двух чисел, которые меняются вместе. Причину она не доказывает.',
  },
  {
    id: 'cohort',
    course: 'analytics',
    term: 'Когорта',
    match: ['когорт'],
    def: 'Люди, у которых одно и то же событие случилось в один период, например регистрация в марте.',
  },
  {
    id: 'abtest',
    course: 'analytics',
    term: 'A/B-тест',
    match: ['A/B'],
    def: 'Эксперимент, в котором случайные половины людей видят разные версии, а результаты сравнивают.',
  },
];

export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'null',
    course: 'analytics',
    term: 'NULL',
    match: ['NULL'],
    def: 'Знак того, что значения нет. Это не ноль и не пустой текст.',
  },
  {
    id: 'dau',
    course: 'analytics',
    term: 'DAU',
    match: ['DAU'],
    def: 'Сколько разных людей пользовались продуктом за день. За месяц — MAU.',
  },
  {
    id: 'pandas',
    course: 'analytics',
    term: 'pandas',
    match: ['pandas'],
    def: 'Библиотека Python для работы с таблицами.',
  },
];
