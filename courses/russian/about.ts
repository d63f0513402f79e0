import type { CatalogRow, TrackLevels } from '../../app/core/catalog/catalog';

export const russian: CatalogRow = {
  id: 'russian',
  category: 'languages',
  track: 'russian',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['uz', 'en'],
  color: '#5B7CFF',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Русский с нуля', uz: 'Rus tili noldan', en: 'Russian from scratch' },
  description: {
    ru: 'Кириллица и первые разговоры: приветствия, числа, семья, еда, город и покупки, с произношением каждой фразы.',
    uz: 'Kirill alifbosi va ilk suhbatlar: salomlashish, sonlar, oila, taom, shahar va xarid, har bir iboraning talaffuzi bilan.',
    en: 'The Cyrillic alphabet and first conversations: greetings, numbers, family, food, the town and shopping, with every phrase spoken aloud.',
  },
};

export const russianLevels: TrackLevels = {
  track: 'russian',
  locales: ['uz', 'en'],
  word: ['Русский', 'Rus tili', 'Russian'],
  levels: [
    {
      id: 'russian-a2',
      cefr: 'A2',
      label: 'A2',
      skills: [
        ['Времена', 'Zamonlar', 'Tenses'],
        ['Падежи', 'Kelishiklar', 'Cases'],
        ['Город', 'Shahar', 'In town'],
      ],
      description: [
        'Прошедшее и будущее время, винительный и родительный падежи, возвратные глаголы, покупки и дорога по городу.',
        'O‘tgan va kelasi zamon, tushum va qaratqich kelishiklari, o‘zlik fe’llari, xarid va shaharda yo‘l topish.',
        'Past and future, the accusative and genitive cases, reflexive verbs, shopping and finding your way.',
      ],
    },
    {
      id: 'russian-b1',
      cefr: 'B1',
      label: 'B1',
      skills: [
        ['Вид глагола', 'Fe’l turlari', 'Verb aspect'],
        ['Глаголы движения', 'Harakat fe’llari', 'Verbs of motion'],
        ['Работа и учёба', 'Ish va o‘qish', 'Work and study'],
      ],
      description: [
        'Дательный и творительный падежи, вид глагола, глаголы движения, условия и сравнения, слова для работы и учёбы.',
        'Jo‘nalish va vosita kelishiklari, tugallangan va tugallanmagan fe’llar, harakat fe’llari, shart va qiyoslash, ish va o‘qishga oid so‘zlar.',
        'The dative and instrumental cases, verb aspect, verbs of motion, conditions and comparison, and words for work and study.',
      ],
    },
    {
      id: 'russian-b2',
      cefr: 'B2',
      label: 'B2',
      skills: [
        ['Причастия', 'Sifatdoshlar', 'Participles'],
        ['Общество и СМИ', 'Jamiyat va OAV', 'Society and media'],
        ['Деловое письмо', 'Rasmiy xat', 'Business letters'],
      ],
      description: [
        'Причастия, деепричастия и косвенная речь, слова об обществе и СМИ, связки и деловые письма.',
        'Sifatdosh, ravishdosh va o‘zlashtirma gap, jamiyat va OAVga oid so‘zlar, bog‘lovchi iboralar va rasmiy xatlar.',
        'Participles and reported speech, words for society and the media, linking phrases and business letters.',
      ],
    },
    {
      id: 'russian-c1',
      cefr: 'C1',
      label: 'C1',
      skills: [
        ['Приставки', 'Old qo‘shimchalar', 'Prefixes'],
        ['Идиомы', 'Iboralar', 'Idioms'],
        ['Стили речи', 'Nutq uslublari', 'Registers'],
      ],
      description: [
        'Глаголы движения с приставками, безличные предложения, научная лексика, фразеологизмы, стили речи и склонение числительных.',
        'Old qo‘shimchali harakat fe’llari, shaxssiz gaplar, ilmiy lug‘at, iboralar, nutq uslublari va sonlarning turlanishi.',
        'Prefixed verbs of motion, impersonal sentences, academic vocabulary, idioms, registers and the declension of numerals.',
      ],
    },
    {
      id: 'russian-c2',
      cefr: 'C2',
      label: 'C2',
      skills: [
        ['Пословицы', 'Maqollar', 'Proverbs'],
        ['Паронимы', 'Paronimlar', 'Paronyms'],
        ['Риторика', 'Notiqlik', 'Rhetoric'],
      ],
      description: [
        'Частицы, пословицы и паронимы, язык литературы, права и экономики, искусство спора и живой стиль вместо канцелярита.',
        'Yuklamalar, maqollar va paronimlar, adabiyot, huquq va iqtisodiyot tili, bahs san’ati va quruq rasmiyatchilik o‘rniga jonli uslub.',
        'Particles, proverbs and paronyms, the language of literature, law and economics, the art of argument, and plain style in place of officialese.',
      ],
    },
  ],
};
