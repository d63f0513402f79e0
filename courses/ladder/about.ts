/*
 * Supplies fixed descriptive text for four language courses: one exported object per track, each
 * listing five levels in rising order from A2 to C2. Nothing is computed or fetched here; a reader
 * goes from a track to one of its levels and then picks one string out of each three-part text.
 * Those texts share one order, Russian, Uzbek, English, so position alone says which language a
 * string is in. The locales list stands apart from that order and leaves out the taught language,
 * except in the Chinese track, where the taught language is none of the three. The import brings
 * in a type that is erased on compilation, so the module loads no other code at run time.
 */
import type { TrackLevels } from '../../app/content/catalog-row';

/**
 * Each id is the track name, a hyphen and the label in lower case, so english with B1 gives
 * english-b1; changing one part alone breaks that pattern. The word entry repeats the same string
 * three times because position picks the language, and a shorter list would leave an index empty.
 * In the A2 skills, index 0 of the second entry is the Russian for travel, index 1 is Sayohat and
 * index 2 is Travel. Uzbek text uses curly marks, as in o‘zini and e’tiroz; a straight apostrophe
 * there would end the single-quoted string early unless escaped.
 */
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
        ['Времена', 'Zamonlar', 'Tenses'],
        ['Путешествия', 'Sayohat', 'Travel'],
        ['Покупки', 'Xarid', 'Shopping'],
      ],
      description: [
        'Рассказать, что было и что запланировано, забронировать номер, описать самочувствие и сделать покупки.',
        'Bo‘lib o‘tgan ishlar va rejalar haqida gapirish, xona band qilish, o‘zini qanday his qilayotganini aytish va xarid qilish.',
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

/**
 * Here label and cefr differ, unlike the other three tracks, where both hold the same string. The
 * label carries the HSK number and cefr holds the matching step on the common scale: HSK 2 sits
 * with A2, HSK 3 with B1, and so on up to HSK 6 with C2. The number is therefore one more than the
 * place of the level counted from one, since the list starts at HSK 2. Ids follow the label with
 * its space dropped, so HSK 4 becomes chinese-hsk4, and code that needs a level comparable across
 * tracks has to read cefr rather than label or id. Chinese characters such as 把 stay as they are
 * in all three languages.
 */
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
        ['Даты', 'Sanalar', 'Dates'],
        ['Город', 'Shahar', 'In town'],
        ['Здоровье', 'Salomatlik', 'Health'],
      ],
      description: [
        'Назвать время и дату, сравнить, сказать, далеко ли метро, рассказать о простуде и объяснить почему.',
        'Vaqt va sanani aytish, taqqoslash, metro uzoq yoki yaqinligini aytish, shamollash haqida gapirish va sababini tushuntirish.',
        'Tell the time and date, compare things, say if the metro is far, talk about having a cold and give reasons.',
      ],
    },
    {
      id: 'chinese-hsk3',
      cefr: 'B1',
      label: 'HSK 3',
      skills: [
        ['Конструкция 把', '把 qolipi', '把 sentences'],
        ['Работа', 'Ish', 'Work'],
        ['Мнения', 'Fikrlar', 'Opinions'],
      ],
      description: [
        'Конструкции 把 и 被, дополнения результата и направления, разговор о работе, увлечениях и чувствах.',
        '把 va 被 qoliplari, natija va yo‘nalishni bildiruvchi so‘zlar, ish, qiziqish va his-tuyg‘ular haqida suhbat.',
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
        'Kitobiy bog‘lovchilar va ilk chengyu iboralari, mulohaza uchun so‘zlar, o‘qish va martaba, madaniyat va ish yozishmalari.',
        'Formal connectors and first chengyu idioms, words for reasoning, study and careers, culture and business letters.',
      ],
    },
    {
      id: 'chinese-hsk6',
      cefr: 'C2',
      label: 'HSK 6',
      skills: [
        ['Письменный стиль', 'Yozma uslub', 'Written style'],
        ['Новости', 'Yangiliklar', 'News'],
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

/**
 * With uz left out of locales, the list has two entries while each text keeps three, so a position
 * in locales can't serve as an index into the texts. For example, en is at index 1 of locales, but
 * index 1 of word is O‘zbek tili and the English name Uzbek is at index 2. The Uzbek strings stay
 * in place even though uz is not listed, because removing them would move English into the Uzbek
 * slot. Skill names shared with other tracks are separate copies: the Работа, Ish, Work entry
 * appears once in each of the four tracks, so rewording it in one leaves the others unchanged.
 */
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
        ['Общество', 'Jamiyat', 'Society'],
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

/**
 * Leaving out ru shifts both remaining locales against the texts: uz is at index 0 of locales but
 * index 1 of each text, and en is at 1 but 2. Using the locales position directly would give
 * Русский for uz and Rus tili for en, where Rus tili and Russian are wanted. Wording is set per
 * track, so equal Russian strings need not have equal translations: Деловое письмо is Business
 * letters here at B2 and Formal letters in the English track's B2. A lookup keyed by the Russian
 * text would merge the two. The const keyword fixes the binding but does not freeze the object,
 * and importers share one instance, so a change made through one reference shows up in the others.
 */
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
        ['Глаголы движения', 'Harakat fe’llari', 'Motion verbs'],
        ['Работа', 'Ish', 'Work'],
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
        ['Общество', 'Jamiyat', 'Society'],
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
