import type { CatalogRow, TrackLevels } from '../../app/core/catalog/catalog';

export const chinese: CatalogRow = {
  id: 'chinese',
  category: 'languages',
  track: 'chinese',
  level: { cefr: 'A1', label: 'HSK 1' },
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#E8415C',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Пиньинь и тоны', uz: 'Pinyin va tonlar', en: 'Pinyin and tones' },
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Иероглифы', uz: 'Iyerogliflar', en: 'Characters' },
  ],
  title: { ru: 'Китайский с нуля', uz: 'Xitoy tili noldan', en: 'Chinese from scratch' },
  description: {
    ru: 'Пиньинь, тоны и первые иероглифы: приветствия, числа, семья, еда и покупки, с произношением каждой фразы.',
    uz: 'Pinyin, tonlar va ilk iyerogliflar: salomlashish, sonlar, oila, taom va xarid, har bir iboraning talaffuzi bilan.',
    en: 'Pinyin, tones and your first characters: greetings, numbers, family, food and shopping, with every phrase spoken aloud.',
  },
};

export const chineseLevels: TrackLevels = {
  track: 'chinese',
  locales: ['ru', 'uz', 'en'],
  word: ['Китайский', 'Xitoy tili', 'Chinese'],
  levels: [
    {
      id: 'chinese-hsk2',
      cefr: 'A2',
      label: 'HSK 2',
      skills: [
        ['Время и даты', 'Vaqt va sanalar', 'Time and dates'],
        ['Город', 'Shahar', 'In town'],
        ['Здоровье', 'Salomatlik', 'Health'],
      ],
      description: [
        'Назвать время и дату, сравнить, спросить дорогу, сказать, что болит, и объяснить почему.',
        'Vaqt va sanani aytish, taqqoslash, yo‘l so‘rash, nima og‘riyotganini aytish va sababini tushuntirish.',
        'Tell the time and date, compare things, ask the way, say what hurts and explain why.',
      ],
    },
    {
      id: 'chinese-hsk3',
      cefr: 'B1',
      label: 'HSK 3',
      skills: [
        ['Конструкция 把', '把 qurilmasi', 'The 把 pattern'],
        ['Работа', 'Ish', 'Work'],
        ['Мнения', 'Fikrlar', 'Opinions'],
      ],
      description: [
        'Конструкции 把 и 被, дополнения результата и направления, разговор о работе, увлечениях и чувствах.',
        '把 va 被 qurilmalari, natija va yo‘nalish to‘ldiruvchilari, ish, qiziqish va his-tuyg‘ular haqida suhbat.',
        'The 把 and 被 patterns, result and direction complements, and talking about work, interests and feelings.',
      ],
    },
    {
      id: 'chinese-hsk4',
      cefr: 'B2',
      label: 'HSK 4',
      skills: [
        ['Парные союзы', 'Juft bog‘lovchilar', 'Paired connectors'],
        ['Технологии', 'Texnologiya', 'Technology'],
        ['Общество', 'Jamiyat', 'Society'],
      ],
      description: [
        'Парные союзы и речевые обороты, слова о технологиях, природе и экономике и способы выделить главное.',
        'Juft bog‘lovchilar va nutq qoliplari, texnologiya, tabiat va iqtisodiyotga oid so‘zlar hamda asosiy fikrni ta’kidlash.',
        'Paired connectors and speech patterns, words for technology, nature and the economy, and ways to stress a point.',
      ],
    },
    {
      id: 'chinese-hsk5',
      cefr: 'C1',
      label: 'HSK 5',
      skills: [
        ['Книжный стиль', 'Kitobiy uslub', 'Formal style'],
        ['Чэнъюи', 'Chengyu iboralari', 'Chengyu idioms'],
        ['Деловые письма', 'Ish xatlari', 'Business letters'],
      ],
      description: [
        'Книжные союзы и первые чэнъюи, слова для рассуждений, учёба и карьера, культура и деловая переписка.',
        'Kitobiy bog‘lovchilar va ilk chengyu iboralari, mulohaza uchun so‘zlar, o‘qish va mansab, madaniyat va ish yozishmalari.',
        'Formal connectors and first chengyu idioms, words for reasoning, study and careers, culture and business letters.',
      ],
    },
    {
      id: 'chinese-hsk6',
      cefr: 'C2',
      label: 'HSK 6',
      skills: [
        ['Письменный стиль', 'Yozma uslub', 'Written style'],
        ['Новости и наука', 'Yangiliklar va fan', 'News and science'],
        ['Синонимы', 'Sinonimlar', 'Near-synonyms'],
      ],
      description: [
        'Чэнъюи из истории и притч, слова классического языка, лексика новостей, литературы и науки и тонкости синонимов.',
        'Tarix va rivoyatlardan chengyu iboralari, mumtoz til so‘zlari, yangiliklar, adabiyot va fan lug‘ati, sinonimlar nozikligi.',
        'Chengyu from history and fables, words from the classical language, the vocabulary of news, literature and science, and fine distinctions between synonyms.',
      ],
    },
  ],
};
