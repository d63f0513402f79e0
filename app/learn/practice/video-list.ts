export interface VideoEntry {
  /** On YouTube. */
  id: string;
  course: string;
  title: string;
  /** The speaker or the channel. */
  by: string;
  /** The approximate duration, as it is displayed. */
  length?: string;
  about: string;
}

/**
 * Lectures in Russian. Add one only if a public source names its id together with title and author:
 * a wrong id would open somebody else's film.
 */
export const videoList: readonly VideoEntry[] = [
  {
    id: 'W5DgVWtitjQ',
    course: 'web',
    title: 'Семантика для циников',
    by: 'Вадим Макеев',
    about: 'Зачем выбирать подходящие теги, если страница и так выглядит как надо.',
  },
  {
    id: 'zmFW-OJbQ_0',
    course: 'web',
    title: 'Grid Layout как основа современной раскладки веб-страницы',
    by: 'Сергей Попов',
    about: 'Как строить страницу на сетке CSS Grid.',
  },
  {
    id: 'H0TDsCsirUs',
    course: 'web',
    title: 'Чистый CSS для грязных трюков',
    by: 'Вадим Макеев',
    about: 'Чего можно добиться одними стилями, без скриптов.',
  },
  {
    id: 'K0-45ltxyM0',
    course: 'web',
    title: 'Анимация по-новому — лень, гордыня и нетерпимость',
    by: 'Андрей Ситник',
    about: 'Как оживлять страницу и когда это к месту.',
  },
  {
    id: 'P29Ib2XuPDQ',
    course: 'web',
    title: 'ECMAScript 6 — будущее JavaScript',
    by: 'Алексей Симоненко',
    about: 'Доклад 2013 года о возможностях языка, без которых сегодня не пишут.',
  },
  {
    id: 'KdZ4HF1SrFs',
    course: 'python',
    title: 'Алгоритмы на Python 3. Лекция №1',
    by: 'Тимофей Хирьянов',
    about: 'Введение и первые конструкции языка.',
  },
  {
    id: 'DvsCUI5FNnI',
    course: 'python',
    title: 'Алгоритмы на Python 3. Лекция №4',
    by: 'Тимофей Хирьянов',
    about: 'Функции с параметрами и программа, которую придумывают сверху вниз.',
  },
  {
    id: 'qf82-r9hl2Y',
    course: 'python',
    title: 'Алгоритмы на Python 3. Лекция №9',
    by: 'Тимофей Хирьянов',
    about: 'Рекурсивные сортировки, среди них сортировка слиянием.',
  },
  {
    id: 'EdhN_gEDfUM',
    course: 'python',
    title: 'Алгоритмы на Python 3. Лекция №10',
    by: 'Тимофей Хирьянов',
    about: 'Двоичный поиск в отсортированном массиве и динамическое программирование.',
  },
  {
    id: 'fgf57Sa5A-A',
    course: 'python',
    title: 'Практика программирования на Python 3',
    by: 'Тимофей Хирьянов',
    about: 'Курс о том, как писать программы на деле.',
  },
  {
    id: 'fXspplVnrEM',
    course: 'marketing',
    title: 'Акция не сработает, если не думать как маркетолог',
    by: 'Дмитрий Бартошевич',
    length: '31 мин',
    about: 'Что значит думать как маркетолог и почему это важно.',
  },
  {
    id: 'vB8dnq84RZ8',
    course: 'design',
    title: 'Прототипируй это',
    by: 'Антон Шеин',
    about: 'О прототипах — пробных версиях, с которых начинается интерфейс.',
  },
  {
    id: 'ssJsjGZE2sc',
    course: 'design',
    title: 'Людоедский интерфейс',
    by: 'Вадим Макеев',
    about: 'Чем ссылка отличается от кнопки и кому мешает, когда их путают.',
  },
  {
    id: '3EZIKII6SKg',
    course: 'analytics',
    title: 'Реляционная модель данных',
    by: 'aristov.tech',
    about: 'Как данные раскладывают по таблицам и связывают между собой.',
  },
  {
    id: 'H9z4LHy7Rp4',
    course: 'analytics',
    title: 'Основы проектирования — 3 нормальная форма',
    by: 'aristov.tech',
    about: 'Как устроить таблицы, чтобы данные в них не повторялись.',
  },
  {
    id: 'sDRJOdYVn6M',
    course: 'analytics',
    title: 'Первичный ключ и внешний ключ',
    by: 'aristov.tech',
    about: 'По чему узнают строку таблицы и как на неё ссылаются из другой.',
  },
  {
    id: 'AVfTJXLBLLw',
    course: 'analytics',
    title: 'Язык SQL и его основные конструкции',
    by: 'aristov.tech',
    about: 'Из чего состоят запросы к базе данных.',
  },
  {
    id: 'r6JhBFXoEOE',
    course: 'analytics',
    title: 'Типы данных',
    by: 'aristov.tech',
    about: 'Какие значения хранит база данных PostgreSQL.',
  },
  {
    id: 'zjiye4UGl9w',
    course: 'analytics',
    title: 'Варианты SELECT',
    by: 'aristov.tech',
    about: 'Команда, которой данные достают из таблицы.',
  },
  {
    id: 'dZENrioANIc',
    course: 'analytics',
    title: 'WHERE, ORDER BY, LIMIT',
    by: 'aristov.tech',
    about: 'Как отобрать нужные строки, упорядочить их и взять только первые.',
  },
  {
    id: 'c7VUzWKFECg',
    course: 'ai',
    title: 'Введение в большие языковые модели',
    by: 'Миша Хрущёв',
    about: 'Первая лекция интенсива GPT Week: что такое языковая модель.',
  },
  {
    id: 'xAQoZflquMw',
    course: 'ai',
    title: 'Про претрейн LLM, часть 1',
    by: 'Миша Хрущёв',
    about: 'Первый этап обучения языковой модели.',
  },
  {
    id: 'mu2JJEzK5ik',
    course: 'ai',
    title: 'Подготовка данных и замер качества больших языковых моделей',
    by: 'Лёша Зотов',
    about: 'На каких текстах учат модель и как узнают, что она стала лучше.',
  },
  {
    id: 'f5JFXvX7FLE',
    course: 'ai',
    title: 'Alignment',
    by: 'Паша Темирчев',
    about: 'Как модель учат отвечать полезно, честно и безвредно.',
  },
  {
    id: 'AnAR1QcP-QQ',
    course: 'ai',
    title: 'Ускорение инференса LLM',
    by: 'Рома Горб',
    about: 'Как сделать так, чтобы обученная модель отвечала быстрее.',
  },
];
