export const python = {
  units: [
    {
      title: { ru: 'Основы', uz: 'Asoslar', en: 'The basics' },
      lessons: [
        { ru: 'Первая программа', uz: 'Birinchi dastur', en: 'Your first program' },
        { ru: 'Переменные', uz: 'O‘zgaruvchilar', en: 'Variables' },
        { ru: 'Условия', uz: 'Shartlar', en: 'Conditions' },
        { ru: 'Циклы', uz: 'Sikllar', en: 'Loops' },
      ],
    },
    {
      title: { ru: 'Данные и функции', uz: 'Ma’lumotlar va funksiyalar', en: 'Data and functions' },
      lessons: [
        { ru: 'Списки и словари', uz: 'Ro‘yxat va lug‘at', en: 'Lists and dictionaries' },
        { ru: 'Функции', uz: 'Funksiyalar', en: 'Functions' },
        { ru: 'Строки', uz: 'Matnlar', en: 'Strings' },
        { ru: 'Ошибки', uz: 'Xatolar', en: 'Errors' },
      ],
    },
    {
      title: {
        ru: 'Модули, файлы и объекты',
        uz: 'Modullar, fayllar va obyektlar',
        en: 'Modules, files and objects',
      },
      lessons: [
        { ru: 'Модули', uz: 'Modullar', en: 'Modules' },
        { ru: 'Файлы', uz: 'Fayllar', en: 'Files' },
        { ru: 'JSON', uz: 'JSON', en: 'JSON' },
        { ru: 'Классы и объекты', uz: 'Klass va obyekt', en: 'Classes and objects' },
      ],
    },
    {
      title: { ru: 'Приёмы на каждый день', uz: 'Har kungi usullar', en: 'Everyday Python' },
      lessons: [
        { ru: 'Списки в одну строчку', uz: 'Bir qatorda ro‘yxat', en: 'Lists in one line' },
        { ru: 'Кортежи и множества', uz: 'Kortej va to‘plam', en: 'Tuples and sets' },
        { ru: 'Сортировка', uz: 'Tartiblash', en: 'Sorting' },
        { ru: 'Дата и время', uz: 'Sana va vaqt', en: 'Dates and times' },
      ],
    },
    {
      title: { ru: 'Мастерство', uz: 'Mahorat', en: 'Going further' },
      lessons: [
        { ru: 'Гибкие параметры', uz: 'Moslashuvchan parametrlar', en: 'Flexible parameters' },
        { ru: 'Свои исключения', uz: 'O‘z istisnolaring', en: 'Your own exceptions' },
        { ru: 'Генераторы', uz: 'Generatorlar', en: 'Generators' },
        { ru: 'Декораторы', uz: 'Dekoratorlar', en: 'Decorators' },
      ],
    },
  ],
  lessonCount: 20,
  exercises: 116,
};
