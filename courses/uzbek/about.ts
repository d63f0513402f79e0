import type { CatalogRow, TrackLevels } from '../../app/core/catalog/catalog';

export const uzbek: CatalogRow = {
  id: 'uzbek',
  category: 'languages',
  track: 'uzbek',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['ru', 'en'],
  color: '#22B573',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Узбекский с нуля', uz: 'O‘zbek tili noldan', en: 'Uzbek from scratch' },
  description: {
    ru: 'Узбекский на латинице: приветствия, знакомство, числа, семья, еда и покупки, с произношением каждой фразы.',
    uz: 'Lotin yozuvidagi o‘zbek tili: salomlashish, tanishuv, sonlar, oila, taom va xarid, har bir iboraning talaffuzi bilan.',
    en: 'Uzbek in Latin script: greetings, introductions, numbers, family, food and shopping, with every phrase spoken aloud.',
  },
};

export const uzbekLevels: TrackLevels = {
  track: 'uzbek',
  locales: ['ru', 'en'],
  word: ['Узбекский', 'O‘zbek tili', 'Uzbek'],
  levels: [
    {
      id: 'uzbek-a2',
      cefr: 'A2',
      label: 'A2',
      skills: [
        ['Времена', 'Zamonlar', 'Tenses'],
        ['Падежи', 'Kelishiklar', 'Cases'],
        ['Покупки', 'Xarid', 'Shopping'],
      ],
      description: [
        'Прошедшее и будущее, основные падежи и принадлежность, чтобы делать покупки, говорить о здоровье и вежливо просить.',
        'O‘tgan va kelasi zamon, asosiy kelishiklar va egalik qo‘shimchalari: xarid, salomatlik va muloyim iltimoslar uchun.',
        'Past and future, the main cases and possessives, put to use in shopping, health and polite requests.',
      ],
    },
    {
      id: 'uzbek-b1',
      cefr: 'B1',
      label: 'B1',
      skills: [
        ['Условия', 'Shart mayli', 'Conditionals'],
        ['Работа', 'Ish', 'Work'],
        ['Путешествия', 'Sayohat', 'Travel'],
      ],
      description: [
        'Что происходит сейчас, что было бы и что можно: формы глагола для советов, разрешений, работы и поездок.',
        'Hozir nima bo‘lyapti, nima bo‘lardi va nima mumkin: maslahat, ruxsat, ish va safar uchun fe’l shakllari.',
        'What is going on, what would happen and what is allowed: verb forms for advice, permission, work and travel.',
      ],
    },
    {
      id: 'uzbek-b2',
      cefr: 'B2',
      label: 'B2',
      skills: [
        ['Причастия', 'Sifatdoshlar', 'Participles'],
        ['Общество и СМИ', 'Jamiyat va OAV', 'Society and media'],
        ['Официальное письмо', 'Rasmiy xat', 'Formal letters'],
      ],
      description: [
        'Причастия, залоги и косвенная речь, слова об обществе и СМИ, пословицы и официальные письма.',
        'Sifatdoshlar, fe’l nisbatlari va o‘zlashtirma gap, jamiyat va OAVga oid so‘zlar, maqollar va rasmiy xatlar.',
        'Participles, voices and reported speech, words for society and the media, proverbs and formal letters.',
      ],
    },
    {
      id: 'uzbek-c1',
      cefr: 'C1',
      label: 'C1',
      skills: [
        ['Словообразование', 'So‘z yasalishi', 'Word formation'],
        ['Идиомы', 'Iboralar', 'Idioms'],
        ['Литература', 'Adabiyot', 'Literature'],
      ],
      description: [
        'Сложные предложения и словообразование, академическая лексика, фразеологизмы, аргументы и разговор о литературе.',
        'Qo‘shma gaplar va so‘z yasalishi, ilmiy lug‘at, iboralar, dalillar va adabiyot haqida suhbat.',
        'Complex sentences and word formation, academic vocabulary, idioms, argument and talking about literature.',
      ],
    },
    {
      id: 'uzbek-c2',
      cefr: 'C2',
      label: 'C2',
      skills: [
        ['Стили речи', 'Nutq uslublari', 'Registers'],
        ['Поэзия', 'She’riyat', 'Poetry'],
        ['Переговоры', 'Muzokaralar', 'Negotiation'],
      ],
      description: [
        'Стили речи, язык классической поэзии и пословицы, лексика переговоров, права и дебатов.',
        'Nutq uslublari, mumtoz she’riyat tili va maqollar, muzokara, huquq va bahs-munozara lug‘ati.',
        'Registers of speech, the language of classical poetry and proverbs, and the vocabulary of negotiation, law and debate.',
      ],
    },
  ],
};
