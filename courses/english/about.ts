import type { CatalogRow, TrackLevels } from '../../app/core/catalog/catalog';

export const english: CatalogRow = {
  id: 'english',
  category: 'languages',
  track: 'english',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['ru', 'uz'],
  color: '#2CC5B4',
  icon: 'languages',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Английский с нуля', uz: 'Ingliz tili noldan', en: 'English from scratch' },
  description: {
    ru: 'Первые слова и простые разговоры: знакомство, семья, еда, время и покупки, с произношением каждой фразы.',
    uz: 'Ilk so‘zlar va oddiy suhbatlar: tanishuv, oila, taom, vaqt va xarid, har bir iboraning talaffuzi bilan.',
    en: 'First words and simple conversations: introductions, family, food, time and shopping, with every phrase spoken aloud.',
  },
};

export const englishLevels: TrackLevels = {
  track: 'english',
  locales: ['ru', 'uz'],
  word: ['English', 'English', 'English'],
  levels: [
    {
      id: 'english-a2',
      cefr: 'A2',
      label: 'A2',
      skills: [
        ['Прошлое и планы', 'O‘tmish va rejalar', 'Past and plans'],
        ['Путешествия', 'Sayohat', 'Travel'],
        ['Покупки', 'Xarid', 'Shopping'],
      ],
      description: [
        'Рассказать, что было и что запланировано, забронировать номер, описать самочувствие и сделать покупки.',
        'Nima bo‘lganini va nima rejalashtirilganini aytish, xona band qilish, ahvolni tasvirlash va xarid qilish.',
        'Talk about what happened and what you plan, book a room, describe how you feel and go shopping.',
      ],
    },
    {
      id: 'english-b1',
      cefr: 'B1',
      label: 'B1',
      skills: [
        ['Опыт', 'Tajriba', 'Experience'],
        ['Условия', 'Shartlar', 'Conditionals'],
        ['Работа', 'Ish', 'Work'],
      ],
      description: [
        'Present Perfect, условия и пассив, а ещё английский для работы: собеседование, мнения и вежливое несогласие.',
        'Present Perfect, shart gaplar va majhul nisbat hamda ish uchun ingliz tili: suhbatdan o‘tish, fikr bildirish va muloyim e’tiroz.',
        'The present perfect, conditionals and the passive, plus English for work: interviews, opinions and polite disagreement.',
      ],
    },
    {
      id: 'english-b2',
      cefr: 'B2',
      label: 'B2',
      skills: [
        ['Косвенная речь', 'O‘zlashtirma gap', 'Reported speech'],
        ['Фразовые глаголы', 'Frazali fe’llar', 'Phrasal verbs'],
        ['Деловое письмо', 'Rasmiy xat', 'Formal letters'],
      ],
      description: [
        'Связный рассказ о прошлом, сожаления и догадки, официальные письма и лексика о технологиях и обществе.',
        'O‘tmish haqida ravon hikoya, afsus va taxminlar, rasmiy xatlar hamda texnologiya va jamiyatga oid lug‘at.',
        'Fluent stories about the past, regrets and deductions, formal letters, and words for technology and society.',
      ],
    },
    {
      id: 'english-c1',
      cefr: 'C1',
      label: 'C1',
      skills: [
        ['Точность речи', 'Aniq nutq', 'Precision'],
        ['Академический стиль', 'Ilmiy uslub', 'Academic style'],
        ['Переговоры', 'Muzokaralar', 'Negotiation'],
      ],
      description: [
        'Инверсия, смешанные условия и оттенки модальных глаголов, язык исследований, идиомы, презентации и переговоры.',
        'Inversiya, aralash shart gaplar va modal fe’llar nozikliklari, tadqiqot tili, idiomalar, taqdimot va muzokaralar.',
        'Inversion, mixed conditionals and shades of modal verbs, the language of research, idioms, presentations and negotiation.',
      ],
    },
    {
      id: 'english-c2',
      cefr: 'C2',
      label: 'C2',
      skills: [
        ['Стиль', 'Uslub', 'Style'],
        ['Идиоматика', 'Idiomatika', 'Idiomatic speech'],
        ['Дебаты', 'Bahs-munozara', 'Debate'],
      ],
      description: [
        'Редкие слова, ирония и выбор регистра, пословицы, устойчивые сочетания и искусство спора.',
        'Kam uchraydigan so‘zlar, kinoya va uslub tanlash, maqollar, turg‘un birikmalar va bahslashish san’ati.',
        'Rare words, irony and the right register, proverbs, collocations and the art of argument.',
      ],
    },
  ],
};
