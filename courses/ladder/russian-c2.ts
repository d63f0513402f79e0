import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'russian',
  units: [
    {
      t: 'Оттенки | Shades of meaning',
      l: [
        {
          t: 'Частицы | Particles',
          th: [
            'Yuklama (частица) gapga his va ohang beradi. **Неужели** hayratni bildiradi: **Неужели ты сдал?** — nahotki topshirding? **Ведь** suhbatdoshga ma’lum narsani eslatadi: **Ты ведь знаешь**. **Даже** — hatto, **именно** — aynan. | A particle gives a sentence its tone. **Неужели** shows surprise: **Неужели ты сдал?**, “you really passed?” **Ведь** reminds people of what they know: **Ты ведь знаешь**. **Даже** is “even”, **именно** “exactly”.',
            '**Вряд ли** shubhani bildiradi: **Он вряд ли придёт**. **Вовсе не** bilan butunlay inkor qilasan: **Это вовсе не трудно** — aslo qiyin emas. **Лишь** — kitobiy «faqat». **Же** ta’kidlaydi: **Я же говорил!** — aytgandim-ku! Bu so‘zlar tarjimada ba’zan yo‘qoladi, lekin ularsiz gap quruq chiqadi. | **Вряд ли** doubts: **Он вряд ли придёт**, “he is unlikely to come”. **Вовсе не** denies altogether: **Это вовсе не трудно**, “it isn’t hard at all”. **Лишь** is a bookish “only”. **Же** insists: **Я же говорил!**, “I told you!” Translations may lose these words, but without them Russian sounds flat.',
          ],
          w: `
            неужели | nahotki | can it really be? (surprise)
            вряд ли | dargumon | hardly, unlikely
            ведь | axir | after all, you know
            даже | hatto | even
            именно | aynan | exactly, precisely
            лишь | faqat (kitobiy) | only (bookish)
            вовсе не | aslo … emas | not … at all
            же | -ku (ta’kid) | stress on what was said (I told you!)
          `,
          b: [
            'Nahotki bu sening rasming? | Is this really your drawing?',
            'Неужели это твой рисунок',
            'даже лишь',
            'Hayrat savoli неужели bilan boshlanadi. | A surprised question begins with неужели.',
          ],
          g: [
            [
              '___ автобус уже ушёл? Не может быть!',
              ['Неужели', 'Именно', 'Лишь', 'Вовсе'],
              'Не может быть — hayrat, unga неужели mos keladi. | Не может быть is surprise, and неужели fits it.',
            ],
            ['Сосед ___ не злой, он просто стеснительный.', ['вовсе', 'именно', 'лишь', 'неужели'], '«Aslo emas» — вовсе не. | “Not at all” is вовсе не.'],
          ],
        },
        {
          t: 'Пословицы | Proverbs',
          th: [
            'Maqol o‘zgartirilmaydi: ohangi va qofiyasi tufayli u yodda qoladi. Ikki til bir fikrni ko‘pincha har xil tasvir bilan aytadi. Rus baliq tutadi: **Без труда не вытащишь и рыбку из пруда** — «hovuzdan baliqchani ham mehnatsiz tutolmaysan». O‘zbek esa **Mehnatning tagi rohat** deydi. | Nobody changes a proverb: its rhythm and rhyme keep it in your memory. Two languages often say the same thing with different pictures. English says “no pain, no gain”, and a Russian goes fishing: **Без труда не вытащишь и рыбку из пруда**, “without work you won’t even get a little fish out of a pond”.',
            '**Тише едешь, дальше будешь** — sekinroq yursang, uzoqroqqa borasan. **Что посеешь, то и пожнёшь** — nima eksang, shuni o‘rasan. **Лучше поздно, чем никогда** — hechdan ko‘ra kech yaxshi. **Век живи, век учись** — bir umr yasha, bir umr o‘rgan. Suhbatda ko‘pincha boshini aytish yetadi, qolganini hamma biladi. | **Тише едешь, дальше будешь**: drive more slowly and you will get further. **Что посеешь, то и пожнёшь**: what you sow, you will reap. **Лучше поздно, чем никогда**: better late than never. **Век живи, век учись**: live for an age, learn for an age. In conversation the first half is often enough, as everybody knows the rest.',
          ],
          w: `
            Семь раз отмерь, один раз отрежь | Yetti o‘lchab, bir kes | Measure twice, cut once
            Что посеешь, то и пожнёшь | Nima eksang, shuni o‘rasan | You reap what you sow
            Лучше поздно, чем никогда | Hechdan ko‘ra kech yaxshi | Better late than never
            Друзья познаются в беде | Do‘st kulfatda bilinadi | A friend in need is a friend indeed
            Без труда не вытащишь и рыбку из пруда | Mehnatning tagi rohat | No pain, no gain
            Век живи, век учись | Beshikdan qabrgacha ilm izla | You live and learn
            Тише едешь, дальше будешь | sekinroq yurgan uzoqroqqa boradi (so‘zma-so‘z) | Slow and steady wins the race
          `,
          b: [
            'Beshikdan qabrgacha ilm izla | You live and learn',
            'Век живи век учись',
            'сегодня всегда',
            'Maqol ikki teng qismdan iborat, ikkalasi ham век bilan boshlanadi. | The proverb has two equal halves, and each begins with век.',
          ],
          g: [
            [
              '___ поздно, чем никогда.',
              ['Лучше', 'Хуже', 'Дальше', 'Тише'],
              'Kech bo‘lsa ham, yaxshiroq: лучше поздно, чем никогда. | Late is still better: лучше поздно, чем никогда.',
            ],
            [
              'Тише едешь, ___ будешь.',
              ['дальше', 'ближе', 'раньше', 'тише'],
              'Shoshmagan odam uzoqroqqa yetadi: дальше. | Those who don’t hurry get further: дальше.',
            ],
          ],
        },
        {
          t: 'Разговор о книге | Talking about a book',
          th: [
            'Asar haqida gapirish uchun bir nechta atama yetadi. **Сюжет** — voqealar zanjiri, **герой** — qahramon, **рассказчик** — voqeani aytib beruvchi. Qahramonning uzun nutqi — **монолог**, bitta voqea — **эпизод**. | A few terms are enough to talk about a book. **Сюжет** is the chain of events, **герой** the character or hero, **рассказчик** the one who tells the story. A long speech is a **монолог**, a single event an **эпизод**.',
            '**Пейзаж** — tabiat tasviri. **Метафора** bir narsani boshqasining nomi bilan ataydi: «quyosh — oltin tanga». **Подтекст** esa aytilmagan, lekin seziladigan ma’no: qahramon ob-havo haqida gapiradi, biz uning qo‘rqayotganini sezamiz. | A **пейзаж** describes nature. A **метафора** calls one thing by the name of another: “the sun is a gold coin”. The **подтекст** is what isn’t said but felt: somebody talks about the weather, and we sense that he is afraid.',
          ],
          w: `
            сюжет | voqealar rivoji | plot
            метафора | metafora | metaphor
            подтекст | yashirin ma’no | subtext
            пейзаж | tabiat tasviri | description of nature
            рассказчик | hikoya qiluvchi | narrator
            герой | qahramon | hero, character
            эпизод | epizod | episode
            монолог | monolog | monologue
          `,
          b: [
            'Bu hikoyaning syujeti juda oddiy | The plot of this story is very simple',
            'Сюжет этого рассказа очень прост',
            'рассказ сюжета',
            'Nimaning syujeti? — рассказа: qaratqich kelishigi. | The plot of what? Рассказа, in the genitive.',
          ],
          g: [
            [
              'Главный ___ повести — мальчик, который мечтает о море.',
              ['герой', 'сюжет', 'пейзаж', 'подтекст'],
              'Bola — asar qahramoni: герой. | A boy in a story is a character: герой.',
            ],
            [
              'Поэт использует яркую ___: луна у него — фонарь.',
              ['метафору', 'метафора', 'метафоры', 'метафорой'],
              'Использует tushum kelishigini talab qiladi: яркую метафору. | Использует takes the accusative: яркую метафору.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Точность и сила | Precision and power',
      l: [
        {
          t: 'Право и экономика | Law and economics',
          th: [
            'Sudga da’vo arizasi (**иск**) beriladi: **подать иск к соседу**. Sud (**суд**) uni qonun (**закон**) asosida ko‘radi. Zarar yetkazgan odam javob beradi: bu — **ответственность**, ba’zan **штраф**, ya’ni jarima to‘laydi. | If somebody owes you money, you can file a lawsuit, an **иск**: **подать иск к соседу**. The court (**суд**) decides by the law (**закон**). Whoever did the damage bears the **ответственность**, and sometimes pays a **штраф**, a fine.',
            'Soliq — **налог**, davlat xazinasining rejasi — **бюджет**. Pul qayerga tushadi? — **в бюджет**, tushum kelishigi. Narxlarning umumiy o‘sishi — **инфляция**. **Называть** fe’lidan keyin vosita kelishigi turadi: **называть штраф наказанием** («jazo»). | A tax is a **налог**, and the state plans its money in the **бюджет**. Money goes into it: **в бюджет**, with the accusative. A general rise in prices is **инфляция**. **Называть**, to call something by a name, takes the instrumental: **называть штраф наказанием** (“a punishment”).',
          ],
          w: `
            закон | qonun | law
            суд | sud | court
            иск | da’vo | lawsuit
            ответственность | javobgarlik | responsibility, liability
            налог | soliq | tax
            бюджет | budjet | budget
            инфляция | inflyatsiya | inflation
            штраф | jarima | fine
          `,
          b: [
            'Soliqlar budjetga tushadi | Taxes go into the budget',
            'Налоги поступают в бюджет',
            'налогов бюджете',
            'Qayerga? — в бюджет: yo‘nalish bo‘lsa, tushum kelishigi. | Where to? В бюджет, with the accusative for direction.',
          ],
          g: [
            [
              'Покупатель подал ___ к магазину, и суд вернул ему деньги.',
              ['иск', 'налог', 'закон', 'бюджет'],
              'Sudga da’vo beriladi: подать иск. | What you file against a shop is a lawsuit: подать иск.',
            ],
            [
              'Общий рост цен экономисты называют ___.',
              ['инфляцией', 'бюджетом', 'налогом', 'штрафом'],
              'Narxlar umuman o‘ssa, bu — inflyatsiya. Называть vosita kelishigini talab qiladi. | When prices rise in general, that is inflation, and называть takes the instrumental.',
            ],
          ],
        },
        {
          t: 'Паронимы | Words that look alike',
          th: [
            'Paronimlar o‘xshash, lekin ma’nosi boshqa. **Одеть** — kimnidir kiyintirish: **одеть куклу**. **Надеть** — biror narsani kiyish: **надеть шапку**. Rus bolalari buni qofiya bilan yodlaydi: **надеть одежду, одеть Надежду** (kiyim kiymoq, Nadejdani kiyintirmoq). | Paronyms look alike but mean different things. **Одеть** is to dress somebody: **одеть куклу**, a doll. **Надеть** is to put something on: **надеть шапку**. Russian children learn it with a rhyme: **надеть одежду, одеть Надежду** (put on clothes, dress Nadezhda).',
            '**Эффектный** — ko‘zga tashlanadigan, **эффективный** — natija beradigan. **Представить** — tanishtirmoq, **предоставить** — bermoq: **предоставить скидку**. **Абонент** — aloqa xizmatidan foydalanadigan odam, **абонемент** — basseyn yoki teatrga ko‘p martalik chipta. | **Эффектный** catches the eye, **эффективный** gets results. **Представить** is to introduce, **предоставить** to provide: **предоставить скидку**. An **абонент** is a phone customer, an **абонемент** a season ticket for a pool or a theatre.',
          ],
          w: `
            одеть ребёнка | bolani kiyintirmoq | to dress a child
            надеть пальто | palto kiymoq | to put on a coat
            эффектный | ko‘zga tashlanadigan | striking
            эффективный | samarali | effective
            представить | tanishtirmoq | to introduce
            предоставить | taqdim etmoq | to provide
            абонент | aloqa mijozi | phone subscriber
            абонемент | abonement chiptasi | season ticket
          `,
          b: [
            'Kurtkangni kiy, sovuq | Put on your jacket, it’s cold',
            'Надень куртку холодно',
            'одень куртка',
            'Kiyim haqida надеть deyiladi, odam haqida одеть. | Надеть is for clothes, одеть for people.',
          ],
          g: [
            [
              'Мама тепло ___ малыша и вышла с ним во двор.',
              ['одела', 'надела', 'одел', 'оделась'],
              'Bolani kiyintirdi — одела. Надела esa kiyim haqida. | She dressed the little one: одела. Надела is for clothes.',
            ],
            [
              'Лекарство оказалось ___: через час температура упала.',
              ['эффективным', 'эффектным', 'эффективной', 'эффектной'],
              'Dori natija berdi: эффективным. Эффектный — ko‘zga tashlanadigan. | The medicine worked: эффективным. Эффектный only looks good.',
            ],
          ],
        },
        {
          t: 'Искусство спора | The art of argument',
          th: [
            'Bahsda har qadamning o‘z iborasi bor. E’tirozni **позвольте возразить** boshlaydi, misolni **приведу пример**, yakunni **подведём итоги**. O‘z fikringni **с моей точки зрения** deb boshla: muloyim va aniq. | Every step of a debate has its phrase. **Позвольте возразить** opens an objection, **приведу пример** an example, **подведём итоги** the summing-up. Mark your own view with **с моей точки зрения**: polite and clear.',
            '**Следовательно** sababdan natijaga olib boradi, **напротив** qarama-qarshi fikrni keltiradi. **Другими словами** aytilganini soddaroq takrorlaydi. Shubhang bo‘lmasa, **несомненно** deysan, lekin undan keyin dalil kutishadi. | **Следовательно** leads from a cause to its result, and **напротив** brings in the opposite. **Другими словами** repeats a thought in simpler words. If you have no doubt, say **несомненно**, but then people expect proof.',
          ],
          w: `
            позвольте возразить | e’tiroz bildirishga ruxsat bering | allow me to disagree
            приведу пример | misol keltiraman | let me give an example
            подведём итоги | yakun yasaylik | let’s sum up
            другими словами | boshqacha aytganda | in other words
            с моей точки зрения | mening nazarimda | from my point of view
            следовательно | demak | consequently
            несомненно | shubhasiz | undoubtedly
            напротив | aksincha | on the contrary
          `,
          b: [
            'Boshqacha aytganda, bu bizning imkoniyatimiz | In other words, this is our chance',
            'Другими словами это наш шанс',
            'слова шанса',
            'Ibora vosita kelishigida qotib qolgan: другими словами. | The phrase is frozen in the instrumental: другими словами.',
          ],
          g: [
            [
              '___, это лучший фильм года: он получил все призы.',
              ['Несомненно', 'Другими', 'Приведу', 'Подведём'],
              'Gapda shubhaga o‘rin yo‘q: несомненно. Qolganlari davomini kutadi: приведу пример. | There is no room for doubt: несомненно. The others need another word: приведу пример.',
            ],
            [
              'Все билеты проданы, ___, зал будет полон.',
              ['следовательно', 'напротив', 'с моей точки зрения', 'позвольте возразить'],
              'Chipta qolmagan — sabab, to‘la zal — natija: следовательно. | No tickets left is the cause, a full hall the result: следовательно.',
            ],
          ],
        },
        {
          t: 'Канцелярит и живая речь | Officialese and plain words',
          th: [
            'Kantselyarit (канцелярит) — hujjat tilining kundalik gapga kirib qolishi. Belgilari: fe’l o‘rnida ot (**осуществление оплаты**), «bu» o‘rnida **данный**, «uchun» o‘rnida **в целях**. **Являться** ham rasmiy, undan keyin vosita kelishigi turadi: **Он является студентом**. | Officialese is the language of documents that has crept into everyday speech. Its signs: a noun in place of a verb (**осуществление оплаты**), **данный** for “this”, **в целях** for “to”. The formal **являться**, to be, takes the instrumental: **Он является студентом**.',
            'Tuzatish oson: fe’lni joyiga qaytar, keraksiz so‘zni o‘chir, ishni kim qilishini ayt. «Осуществляем доставку» o‘rniga **доставляем**. Shartnoma va buyruqda esa rasmiy uslub o‘z joyida: **в связи с праздником** u yerda xato emas. | The cure is simple: bring back the verb, drop the empty words, say who does it. Not «осуществляем доставку», but **доставляем**. In contracts and orders the official style is at home: there, **в связи с праздником** (“in connection with the holiday”) is no mistake.',
          ],
          w: `
            являться | bo‘lmoq (rasmiy) | to be (formal)
            осуществлять | amalga oshirmoq (rasmiy) | to carry out (formal)
            данный | ushbu (rasmiy) | this, the given (formal)
            в связи с | … munosabati bilan | in connection with
            в целях | … maqsadida | for the purpose of
            осуществление оплаты | to‘lovni amalga oshirish | the making of a payment
            простыми словами | oddiy so‘zlar bilan | in plain words
            Напишите проще | Soddaroq yozing | Write it more simply
          `,
          b: [
            'Oyiga bir marta to‘lash kerak | You have to pay once a month',
            'Платить нужно раз в месяц',
            'осуществление оплаты',
            'Fe’lning o‘zi yetadi: платить. Осуществление оплаты — hujjat tili. | The verb is enough: платить. Осуществление оплаты belongs in documents.',
          ],
          g: [
            [
              'Записка другу: «Завтра я тебе ___».',
              ['помогу', 'окажу содействие', 'осуществлю помощь', 'произведу поддержку'],
              'Do‘stga oddiy fe’l bilan yoziladi: помогу. | To a friend you write a plain verb: помогу.',
            ],
            [
              'Данный документ ___ частью договора.',
              ['является', 'осуществляет', 'производит', 'находится'],
              'Vosita kelishigini (частью) rasmiy «bo‘lmoq» fe’li talab qiladi: является. | The instrumental частью goes with the formal “to be”: является.',
            ],
          ],
          q: [
            [
              'Uy eshigiga e’lon yozyapsan. Qaysi gap jonli va sodda? | You are writing a note for the front door of your house. Which wording is plain and natural?',
              [
                'Закрывайте дверь, чтобы не уходило тепло.',
                'В целях сохранения тепла осуществляйте закрытие двери.',
                'Закрытие двери производится в целях сохранения тепла.',
                'Закрытие данной двери является мерой сохранения тепла.',
              ],
              'Fe’llar joyida: закрывайте, не уходило. Qolganlarida fe’l o‘rnini ot egallagan: закрытие. | The verbs are back: закрывайте, не уходило. The others hide them in a noun, закрытие.',
            ],
          ],
          tf: [
            [
              'Direktor buyrug‘ida «В связи с ремонтом школа закрыта» deb yozish — uslubiy xato. | In a headmaster’s order, «В связи с ремонтом школа закрыта» is a mistake of style.',
              false,
              'Buyruq — hujjat, rasmiy в связи с u yerda o‘z o‘rnida. | An order is a document, and the formal в связи с is at home there.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
