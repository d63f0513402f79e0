import type { GlossaryTerm } from '../../../app/content/dsl';

export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'variable',
    course: 'python',
    term: 'Переменная',
    match: ['переменн'],
    def: 'Имя, под которым программа хранит значение. После age = 12 имя age означает число 12.',
  },
  {
    id: 'str',
    course: 'python',
    term: 'Строка (str)',
    match: ['строк'],
    def: 'Текст в кавычках: слово, целая фраза или даже один символ.',
  },
  {
    id: 'list',
    course: 'python',
    term: 'Список (list)',
    match: ['список', 'списк'],
    def: 'Несколько значений по порядку, в квадратных скобках: [3, 5, 8]. Список можно менять.',
  },
  {
    id: 'dict',
    course: 'python',
    term: 'Словарь (dict)',
    match: ['словар'],
    def: 'Пары «ключ — значение», как имена и номера в записной книжке. Значение находят по ключу.',
  },
  {
    id: 'loop',
    course: 'python',
    term: 'Цикл',
    match: ['цикл'],
    def: 'Команды, которые повторяются. Цикл for перебирает значения, а while работает, пока условие верно.',
  },
  {
    id: 'function',
    course: 'python',
    term: 'Функция',
    match: ['функци'],
    def: 'Команды под общим именем. Функцию создают один раз и вызывают, когда она нужна.',
  },
  {
    id: 'index',
    course: 'python',
    term: 'Индекс',
    match: ['индекс'],
    def: 'Номер элемента в списке или символа в строке. Индексы считают с нуля.',
  },
  {
    id: 'exception',
    course: 'python',
    term: 'Исключение',
    match: ['исключени'],
    def: 'Ошибка, которая случилась, пока программа работала. Её можно поймать с помощью try и except.',
  },
  {
    id: 'fstring',
    course: 'python',
    term: 'f-строка',
    match: ['f-строк'],
    def: 'Строка с буквой f перед кавычками. Вместо имени в фигурных скобках в ней появляется значение.',
  },
];

export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'module',
    course: 'python',
    term: 'Модуль',
    match: ['модул'],
    def: 'Файл с готовым кодом. Его подключают командой import и пользуются тем, что внутри.',
  },
  {
    id: 'json',
    course: 'python',
    term: 'JSON',
    match: ['JSON'],
    def: 'Способ записать данные текстом, чтобы сохранить их или передать другой программе.',
  },
  {
    id: 'class',
    course: 'python',
    term: 'Класс',
    match: ['класс'],
    def: 'Чертёж, по которому создают объекты. Он говорит, что они хранят и что умеют.',
  },
];
