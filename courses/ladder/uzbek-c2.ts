import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'uzbek',
  units: [
    {
      t: 'Стиль, поэзия, мудрость | Style, poetry, wisdom',
      l: [
        {
          t: 'Пять стилей речи | Five styles of speech',
          th: [
            'Один вопрос звучит по-разному. Другу: **Qayoqqa?** Старшему коллеге: **Qayerga ketyapsiz?** В письме учреждению уместно только **siz**. Разговорный стиль — **so‘zlashuv uslubi**, им говорят дома. Официальный, **rasmiy uslub**, живёт в заявлениях и договорах и не терпит шуток. | One question sounds different each time. To a friend: **Qayoqqa?** To an older colleague: **Qayerga ketyapsiz?** In a letter to an office only **siz** will do. The style of conversation is **so‘zlashuv uslubi**. The formal one, **rasmiy uslub**, lives in applications and contracts and leaves no room for jokes.',
            'Научный, **ilmiy uslub**, объясняет и доказывает: это язык учебников. Художественный, **badiiy uslub**, рисует словами в стихах и романах. Публицистический, **publitsistik uslub**, убеждает читателя газеты. Тон речи — **ohang**. | The academic style, **ilmiy uslub**, explains and proves: it is the language of textbooks. The literary one, **badiiy uslub**, paints with words in poems and novels. The journalistic one, **publitsistik uslub**, wants to convince a newspaper’s readers. The tone of speech is **ohang**.',
          ],
          w: `
            so‘zlashuv uslubi | разговорный стиль | conversational style
            badiiy uslub | художественный стиль | literary style
            ilmiy uslub | научный стиль | academic style
            publitsistik uslub | публицистический стиль | journalistic style
            rasmiy uslub | официальный стиль | formal style
            ibora | устойчивое выражение | set phrase
            ohang | тон | tone
            lug‘at boyligi | словарный запас | range of vocabulary
          `,
          b: [
            'Официальный стиль требует точности | Formal style requires precision',
            'Rasmiy uslub aniqlikni talab qiladi',
            'talabni qildi uslubi',
            'Требует чего? По-узбекски «что»: aniqlikni. А глагол составной: talab qiladi. | What it requires takes -ni: aniqlikni. The verb is made of two words: talab qiladi.',
          ],
          g: [
            [
              'Hurmatli Nilufar Karimovna, ___ yig‘ilishga taklif qilinasiz.',
              ['siz', 'sen', 'u', 'biz'],
              'В официальном письме уместно только siz, и глагол это подтверждает: -siz. | A formal letter allows only siz, and the verb agrees: -siz.',
            ],
          ],
          q: [
            [
              'Что такое «publitsistik uslub»? | What is “publitsistik uslub”?',
              ['gazeta maqolalari tili', 'darsliklar va tajribalar tili', 'she’r va romanlar tili', 'ariza va shartnomalar tili'],
              'Это язык газетных статей, который убеждает читателя. Язык учебников — ilmiy uslub. | It is the language of newspaper articles, which want to convince. Textbooks have ilmiy uslub.',
            ],
          ],
        },
        {
          t: 'Слова поэзии | The words of poetry',
          th: [
            'В газелях Навои и его наследников у любви свой словарь. **Ishq** — страсть, которая сильнее человека, а не обычная симпатия. **Hijron** — разлука с любимой, **visol** — долгожданная встреча с ней. | In the ghazals of Navoiy and those who followed him, love has a vocabulary of its own. **Ishq** is passion stronger than the person who feels it, not a mere liking. **Hijron** is separation from the beloved, and **visol** the long-awaited meeting.',
            '**Dil** — сразу и сердце, и душа; в обычной речи сердце — **yurak**. **Sog‘inch** — тоска по тому, кто далеко. **Vafo** — верность, её «делают»: **vafo qilmoq** — «быть верным». | **Dil** is heart and soul in one; in everyday speech the heart is **yurak**. **Sog‘inch** is longing for somebody far away. **Vafo** is faithfulness, and you “do” it: **vafo qilmoq**, “to be faithful”.',
          ],
          w: `
            ishq | страстная любовь | passionate love
            hijron | разлука | separation
            dil | сердце и душа | heart and soul
            visol | встреча с любимой | union with the beloved
            sog‘inch | тоска | longing
            vafo | верность | faithfulness
            tuyg‘u | чувство | feeling
            orzu | мечта | dream
          `,
          b: [
            'Разлука усиливает любовь | Separation makes love stronger',
            'Hijron ishqni kuchaytiradi',
            'visolni tuyg‘u',
            'Усиливает что? Ishqni. Visol, встреча, разлуку как раз прекращает. | What does it make stronger? Ishqni. Visol, the meeting, is what ends a separation.',
          ],
          g: [
            [
              'Yetti yillik ___ tugadi: ular yana uchrashdi.',
              ['hijron', 'visol', 'vafo', 'dil'],
              'Семь лет они были врозь, и встреча это закончила: hijron. | For seven years they were apart, and the meeting ended it: hijron.',
            ],
            [
              'Chin do‘st og‘ir kunda ham ___ qiladi.',
              ['vafo', 'visol', 'hijron', 'dil'],
              'Верный друг остаётся и в трудный день: vafo qiladi. | A true friend stays on a hard day too: vafo qiladi.',
            ],
          ],
        },
        {
          t: 'Пословицы в рифму | Proverbs that rhyme',
          th: [
            'Узбекскую пословицу держит в памяти рифма. Часто в ней две одинаково построенные части: **Birlashgan o‘zar, birlashmagan to‘zar** — «кто вместе, тот обгонит, а кто врозь, тот пропадёт». Пересказывать её своими словами нельзя: исчезнет рифма, а с ней и вес. | Rhyme keeps an Uzbek proverb in your memory. Many have two parts of the same build: **Birlashgan o‘zar, birlashmagan to‘zar**, “the united get ahead, the divided are scattered”. Don’t put it in your own words: without the rhyme it loses its weight.',
            'Иногда созвучны слова рядом: **olim** («учёный») и **olam** («мир»), **yoshda** («в годах») и **boshda** («в голове»). А иногда повторяется целое слово: **Qo‘shni haqqi — tangri haqqi**, «право соседа — право Бога»: обидеть соседа — большой грех. | Sometimes two words sound alike: **olim**, “scholar”, and **olam**, “world”, or **yoshda**, “in age”, and **boshda**, “in the head”. Sometimes a whole word comes back: **Qo‘shni haqqi — tangri haqqi**, “a neighbour’s due is God’s due”. To wrong a neighbour is a great sin.',
          ],
          w: `
            Kengashli to‘y tarqamas | посоветуйся с людьми, и праздник удастся | a feast planned together won’t fall apart
            Olim bo‘lsang, olam seniki | кто учён, тому открыт весь мир | be learned and the world is yours
            Aql yoshda emas, boshda | ум не в годах, а в голове | wisdom is in the head and not in the years
            Birlashgan o‘zar, birlashmagan to‘zar | вместе обгонят, врозь пропадут | the united get ahead, the divided are scattered
            Sabr qilsang, g‘o‘radan holva bitar | с терпением и из кислого винограда выйдет халва | with patience even unripe grapes turn into halva
            O‘ynab gapirsang ham, o‘ylab gapir | даже в шутке думай, что говоришь | think before you speak, even when you joke
          `,
          b: [
            'С терпением и из кислого винограда выйдет халва | With patience even unripe grapes turn into halva',
            'Sabr qilsang g‘o‘radan holva bitar',
            'shirin ko‘p',
            'Sabr qilsang — «если потерпишь». В пословице все слова стоят намертво. | Sabr qilsang is “if you are patient”. The words of a proverb never change.',
          ],
          g: [
            [
              'Birlashgan o‘zar, birlashmagan ___.',
              ['to‘zar', 'o‘zar', 'yozar', 'kular'],
              'To‘zar — «пропадёт», и оно рифмуется с o‘zar, «обгонит». | To‘zar, “is scattered”, rhymes with o‘zar, “gets ahead”.',
            ],
            [
              'Qo‘shni haqqi — ___ haqqi.',
              ['tangri', 'mehmon', 'ota', 'do‘st'],
              'Право соседа сравнивают с правом Бога: tangri. | A neighbour’s due is compared with God’s: tangri.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Переговоры, закон, спор | Negotiation, law, debate',
      l: [
        {
          t: 'За столом переговоров | At the negotiating table',
          th: [
            'Переговоры — **muzokara**. Стороны называют условия, **shart**, и сроки, **muddat**, идут на уступки, **yon berish**, и подписывают соглашение: **kelishuvni imzolamoq**. Предложить договориться помогает -aylik: **Narx bo‘yicha kelishib olaylik** — «давайте договоримся о цене». | Negotiations are **muzokara**. The sides name terms, **shart**, and deadlines, **muddat**, make concessions, **yon berish**, and sign an agreement: **kelishuvni imzolamoq**. To propose a deal use -aylik: **Narx bo‘yicha kelishib olaylik**, “let’s agree on the price”.',
            'Отказ здесь не бросают в лицо. **Rad etmoq** («отклонить») оставляют для документов, а за столом говорят: **Afsuski, bu shartni qabul qila olmaymiz** — «к сожалению, мы не можем принять это условие». **Bo‘yicha** («по, о») стоит после слова. | You don’t throw a refusal in somebody’s face. **Rad etmoq**, “to reject”, is for documents. At the table people say **Afsuski, bu shartni qabul qila olmaymiz**, “unfortunately we can’t accept this condition”. **Bo‘yicha**, “regarding”, comes after its word.',
          ],
          w: `
            muzokara | переговоры | negotiations
            kelishuv | соглашение | agreement
            shart | условие | condition
            muddat | срок | deadline
            yon berish | уступка | concession
            kelishib olmoq | договориться | to come to terms
            rad etmoq | отклонить | to reject
            qabul qilmoq | принять | to accept
          `,
          b: [
            'Давайте договоримся об условиях | Let’s agree on the terms',
            'Keling shartlar bo‘yicha kelishib olaylik',
            'olaman rad',
            'Предложение обращено ко всем: olaylik, «давайте». Olaman — «я возьму». | The proposal includes everybody: olaylik, “let’s”. Olaman is “I’ll take”.',
          ],
          g: [
            [
              'Uch kunlik muzokaradan keyin tomonlar ___ imzoladi.',
              ['kelishuvni', 'muddatni', 'muzokarani', 'yon berishni'],
              'Подписывают соглашение: kelishuvni. Срок и уступка в нём только записаны. | What gets signed is the agreement: kelishuvni. A deadline and a concession are only written in it.',
            ],
          ],
          q: [
            [
              'Что значит «taklifni rad etmoq»? | What does “taklifni rad etmoq” mean?',
              ['taklifga yo‘q demoq', 'taklifga rozi bo‘lmoq', 'taklifni o‘qib chiqmoq', 'taklifni yozib bermoq'],
              'Rad etmoq — отклонить, сказать «нет». Согласиться — rozi bo‘lmoq. | Rad etmoq is to reject, to say no. To agree is rozi bo‘lmoq.',
            ],
          ],
        },
        {
          t: 'Закон и государство | Law and the state',
          th: [
            'Закон — **qonun**, право человека — **huquq**, а обязанность — **burch**. Государство — **davlat**, правительство — **hukumat**, гражданин — **fuqaro**. Спор решает суд, **sud**. Основной закон — **konstitutsiya**. | A law is **qonun**, a person’s right **huquq** and a duty **burch**. The state is **davlat**, the government **hukumat** and a citizen **fuqaro**. A dispute goes to court, **sud**. The basic law is the **konstitutsiya**.',
            'Две готовые фразы из новостей. **Qaror qabul qilmoq** — «принять решение»: **Sud qaror qabul qildi**. **Qonun oldida** — «перед законом»: слово **oldida** стоит после. | Two ready-made phrases from the news. **Qaror qabul qilmoq** is “to take a decision”: **Sud qaror qabul qildi**, “the court took a decision”. **Qonun oldida** is “before the law”: **oldida** comes after its word.',
          ],
          w: `
            davlat | государство | the state
            huquq | право | right
            qonun | закон | law
            hukumat | правительство | government
            sud | суд | court
            fuqaro | гражданин | citizen
            qaror | решение | decision
            konstitutsiya | конституция | constitution
          `,
          b: [
            'Все граждане равны перед законом | All citizens are equal before the law',
            'Barcha fuqarolar qonun oldida teng',
            'huquq davlat',
            'Перед законом — qonun oldida. Слово «перед» здесь стоит после. | “Before the law” is qonun oldida, with the word for “before” after it.',
          ],
          g: [
            [
              'Hukumat yangi ___ qabul qildi.',
              ['qaror', 'sud', 'huquq', 'davlat'],
              'Правительство принимает решения: qaror qabul qildi. | What a government takes is a decision: qaror qabul qildi.',
            ],
            [
              'Soliq to‘lash — har bir ___ burchi.',
              ['fuqaroning', 'qarorning', 'huquqning', 'qonunning'],
              'Обязанность платить налоги бывает у человека: fuqaroning burchi. | Paying taxes is a person’s duty: fuqaroning burchi.',
            ],
          ],
        },
        {
          t: 'Искусство спора | The art of argument',
          th: [
            'Дебаты — **munozara**. У каждого шага свой глагол: мысль «двигают вперёд» — **ilgari surmoq**, довод «приносят» — **dalil keltirmoq**, возражение «сообщают» — **e’tiroz bildirmoq**. Доказать — **isbotlamoq**, отрицать — **inkor etmoq**. | A debate is **munozara**. Each move has its verb: you “push forward” an idea, **ilgari surmoq**, “bring” an argument, **dalil keltirmoq**, and “make known” an objection, **e’tiroz bildirmoq**. To prove is **isbotlamoq**, to deny **inkor etmoq**.',
            'Сильный спорщик умеет уступить: **To‘g‘ri aytasiz, lekin…** — «вы правы, но…» А внимание он привлекает так: **Shunga e’tibor bering** — «обратите на это внимание». | A strong speaker knows how to give way: **To‘g‘ri aytasiz, lekin…**, “you’re right, but…”. And this is how to draw attention: **Shunga e’tibor bering**, “notice this”.',
          ],
          w: `
            ilgari surmoq | выдвинуть идею | to put forward
            isbotlamoq | доказать | to prove
            inkor etmoq | отрицать | to deny
            dalil keltirmoq | привести довод | to give an argument
            e’tiroz bildirmoq | возразить | to object
            munozara | дебаты | debate
            to‘g‘ri aytasiz | вы правы | you’re right
            e’tibor bering | обратите внимание | notice this
          `,
          b: [
            'Я хочу возразить на это | I’d like to object to this',
            'Men bunga e’tiroz bildirmoqchiman',
            'bildirdim dalil',
            'Возражение — e’tiroz, намерение — -moqchi. Bildirdim — «я уже возразил». | An objection is e’tiroz, and the intention is -moqchi. Bildirdim is “I have objected”.',
          ],
          g: [
            [
              'Fikringizni himoya qilish uchun dalil ___ kerak.',
              ['keltirish', 'surish', 'bildirish', 'etish'],
              'Довод «приносят»: dalil keltirish. Bildirish подходит к возражению. | You “bring” an argument: dalil keltirish. Bildirish goes with an objection.',
            ],
            [
              'Bekzodning taklifiga darhol e’tiroz ___.',
              ['bildirdim', 'keltirdim', 'surdim', 'isbotladim'],
              'Возражение «сообщают»: e’tiroz bildirdim. Keltirdim сказали бы о доводе. | An objection is “made known”: e’tiroz bildirdim. Keltirdim is for an argument.',
            ],
          ],
        },
        {
          t: 'Гости из арабского и персидского | Guests from Arabic and Persian',
          th: [
            'В литературном узбекском много слов из арабского: **adolat** («справедливость»), **hukumat** («правительство»), **vaqt** («время»). Один корень даёт семью: **kitob** — «книга», **maktab** — «школа», **kotib** — «секретарь»: во всех k-t-b, «писать». Персидские слова ближе к дому: **bahor** («весна»), **non**, **do‘st**. | Literary Uzbek is full of words from Arabic: **adolat**, “justice”, **hukumat**, “government”, **vaqt**, “time”. One root makes a family: **kitob**, “book”, **maktab**, “school”, **kotib**, “secretary”, all with k-t-b, “to write”. Persian words are closer to home: **bahor**, “spring”, **non**, “bread”, **do‘st**, “friend”.',
            'Персидские части работают до сих пор. **be-** — «без»: **begunoh** — «невиновный». **-xona** — место: **choyxona** — «чайная». **-kor** — кто делает: **san’atkor** — «артист». В слове **kutubxona** («библиотека») к арабскому kutub, «книги», прибавлено персидское xona, «дом». | Persian parts are still at work. **be-** is “without”: **begunoh**, “innocent”. **-xona** is a place: **choyxona**, “teahouse”. **-kor** is the doer: **san’atkor**, “artist”. In **kutubxona**, “library”, Persian xona, “house”, follows Arabic kutub, “books”.',
          ],
          w: `
            adolat | справедливость | justice
            hukumat | правительство | government
            olim | учёный | scholar
            kutubxona | библиотека | library
            beg‘araz | бескорыстный | selfless
            gulzor | цветник | flower garden
            ijodkor | творческий человек | creative person
            Kuch adolatda | сила в справедливости | strength lies in justice
          `,
          b: [
            'Учёный работает в библиотеке | The scholar works in the library',
            'Olim kutubxonada ishlaydi',
            'kitob olimlar',
            'Где работает? Kutubxonada, с -da. Olimlar было бы «учёные». | Where does he work? Kutubxonada, with -da. Olimlar would be “scholars”.',
          ],
          g: [
            [
              'O‘qib bo‘lgan kitobimni ___ qaytardim.',
              ['kutubxonaga', 'choyxonaga', 'oshxonaga', 'dorixonaga'],
              'Все четыре слова — места на -xona, но книги возвращают в kutubxona. | All four are places in -xona, but books go back to the kutubxona.',
            ],
            [
              'Bekzod yordami uchun hech narsa kutmaydi, u ___ odam.',
              ['beg‘araz', 'begunoh', 'bexabar', 'betoqat'],
              'Кто не ждёт выгоды, тот beg‘araz, «без корысти». Begunoh — «невиновный». | Somebody who wants nothing in return is beg‘araz, “without gain”. Begunoh is “innocent”.',
            ],
          ],
          q: [
            [
              'Какое из этих слов пришло из персидского? | Which of these words came from Persian?',
              ['bahor', 'adolat', 'hukumat', 'vaqt'],
              'Bahor, «весна», — персидское слово. Adolat, hukumat и vaqt — арабские. | Bahor, “spring”, is Persian. Adolat, hukumat and vaqt are Arabic.',
            ],
          ],
          tf: [
            [
              'В слове kutubxona встретились два языка: арабский и персидский. | Two languages meet in the word kutubxona: Arabic and Persian.',
              true,
              'Kutub — арабские «книги», xona — персидская «комната, дом». | Kutub is Arabic for “books”, and xona is Persian for “room, house”.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
