import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'russian',
  units: [
    {
      t: 'Тонкая настройка | Fine tuning',
      l: [
        {
          t: 'Приставки глаголов движения | Prefixes of motion',
          th: [
            'Harakat fe’lida yo‘nalishni old qo‘shimcha (приставка) aytadi. **При-** — kelish, **у-** — ketish: **прилететь, улететь**. **В-** — ichkariga, **вы-** — tashqariga: **въехать в гараж, выехать из гаража**. | With verbs of motion the prefix gives the direction. **При-** is arriving and **у-** going away: **прилететь, улететь**. **В-** goes in and **вы-** comes out: **въехать в гараж, выехать из гаража**.',
            '**Под-** — biror joyga yaqinlashish, **от-** — undan uzoqlashish: **подъехать к дому, отъехать от дома**. **Пере-** — narigi tomonga o‘tish: **переплыть реку**. **До-** — manzilga yetish, joy nomi oldida ham **до** turadi: **доехать до границы**. | **Под-** brings you right up to something, **от-** a little away from it: **подъехать к дому, отъехать от дома**. **Пере-** takes you across: **переплыть реку**, to swim across a river. **До-** gets you as far as your goal and is followed by another **до**: **доехать до границы**.',
          ],
          w: `
            прийти | kelmoq | to come, to arrive
            уйти | ketmoq | to leave, to go away
            войти | kirmoq | to go in
            выйти | chiqmoq | to go out
            подойти | yaqin kelmoq | to come up to
            отойти | nari turmoq | to step away
            перейти | kesib o‘tmoq | to cross
            дойти | yetib bormoq | to get as far as
          `,
          b: [
            'Eng tepasigacha yetib chiqdik | We made it to the very top',
            'Дошли до самой вершины',
            'перешли дойти',
            'Manzilga yetishni до- bildiradi: дошли до вершины. | Reaching a goal is до-: дошли до вершины.',
          ],
          g: [
            [
              'Выключи плиту, прежде чем ___ из дома.',
              ['выйти', 'войти', 'подойти', 'перейти'],
              'Ichkaridan tashqariga — вы-: выйти из дома. | From inside to outside is вы-: выйти из дома.',
            ],
            [
              'Помоги бабушке ___ дорогу.',
              ['перейти', 'подойти', 'войти', 'отойти'],
              'Narigi tomonga o‘tish — пере-: перейти дорогу. | From one side to the other is пере-: перейти дорогу.',
            ],
          ],
        },
        {
          t: 'Когда неважно кто | When it doesn’t matter who',
          th: [
            'Rus tilida egasiz gap ko‘p. Holat: **Мне скучно, ей жарко** — odam jo‘nalish kelishigida, so‘z esa **-о** bilan tugaydi. Taqiq va zarurat: **нельзя, нужно** va fe’lning asl shakli. Mish-mish: **Говорят, он женился** — uylanganmish. | Many Russian sentences have no subject. A feeling: **Мне скучно, ей жарко**, with the person in the dative and a word in **-о**. A ban or a need: **нельзя** or **нужно** with the base form. Hearsay: **Говорят, он женился**, “they say he got married”.',
            'Kim qilgani muhim bo‘lmasa, qisqa sifatdosh yetadi: **Дверь открыта, окно разбито, хлеб съеден**. U egaga moslashadi. Yil ko‘rsatilsa ham shunday: **Дом построен в 1950 году**. E’lonlarda esa ko‘pincha fe’lning asl shakli turadi: **Не курить**. | If the doer doesn’t matter, a short participle is enough: **Дверь открыта, окно разбито, хлеб съеден**. It agrees with the subject. You can add a date: **Дом построен в 1950 году**. Notices often use the bare infinitive: **Не курить**.',
          ],
          w: `
            Мне холодно | Sovqotyapman | I’m cold
            Здесь нельзя курить | Bu yerda chekish mumkin emas | You can’t smoke here
            Нужно подождать | Kutish kerak | We have to wait
            Говорят, будет снег | Qor yog‘armish | They say it’s going to snow
            Магазин закрыт | Do‘kon yopiq | The shop is closed
            Письмо отправлено | Xat jo‘natilgan | The letter has been sent
            Вход воспрещён | Kirish taqiqlanadi | No entry
            Не прислоняться | Suyanmang | Do not lean on the doors
          `,
          b: [
            'U ajoyib shifokor bo‘libdi, deyishadi | They say he became an excellent doctor',
            'Говорят он стал отличным врачом',
            'говорит врач',
            'Kim aytgani noma’lum, shuning uchun fe’l ko‘plikda: говорят. | Nobody in particular says it, so the verb is plural: говорят.',
          ],
          g: [
            [
              'Закрой, пожалуйста, окно: мне ___.',
              ['холодно', 'холодный', 'холод', 'холодная'],
              'Holatni oxiri -о bo‘lgan so‘z bildiradi: мне холодно. | A feeling takes a word in -о: мне холодно.',
            ],
            [
              'Наша школа ___ в 1980 году.',
              ['построена', 'построила', 'строит', 'построившая'],
              'Maktabni qurishgan, u o‘zi hech narsa qurmagan: построена. | The school didn’t build anything. It was built: построена.',
            ],
          ],
        },
        {
          t: 'Как рождаются слова | How words are born',
          th: [
            'Yangi so‘zni qismlaridan tanisa bo‘ladi. **-тель** ishni bajaruvchini bildiradi: учить — **учитель**. **-ость** sifatdan mavhum ot yasaydi: гордый — **гордость**, o‘zbekcha **-lik** kabi. **-ние** esa jarayon nomi: рисовать — **рисование**. | You can often recognise a new word by its parts. **-тель** names the doer: учить — **учитель**, a teacher. **-ость** turns an adjective into a quality: гордый — **гордость**, pride. **-ние** names a process: рисовать — **рисование**, drawing.',
            'Old qo‘shimcha fe’lning ma’nosini o‘zgartiradi: **дописать** — oxirigacha yozmoq, **записать** — yozib olmoq, **переписать** — qayta yozmoq, **подписать** — imzolamoq. O‘zagi bitta, ma’nosi har xil. | A prefix gives a verb a new turn: **дописать** is to finish writing, **записать** to write down, **переписать** to write again, **подписать** to sign. One root, four different jobs.',
          ],
          w: `
            писатель | yozuvchi | writer
            строитель | quruvchi | builder
            смелость | jasorat | courage
            вежливость | xushmuomalalik | politeness
            обучение | o‘qitish | teaching, training
            подписать | imzolamoq | to sign
            переписать | qayta yozmoq | to rewrite
            соавтор | hammuallif | co-author
          `,
          b: [
            'Jasorat yangi imkoniyatlar ochadi | Courage opens up new opportunities',
            'Смелость открывает новые возможности',
            'возможность открывают',
            'Смелость birlikda, shuning uchun открывает, imkoniyatlar esa ko‘plikda: возможности. | Смелость is singular, so it takes открывает, but the opportunities are plural: возможности.',
          ],
          g: [
            [
              'Мой сосед сочиняет романы, он известный ___.',
              ['писатель', 'читатель', 'строитель', 'соавтор'],
              'Roman yozadigan odam — писатель. Читатель esa o‘qiydi. | Somebody who writes novels is a писатель. A читатель reads them.',
            ],
            [
              'Если вы со всем согласны, ___ договор.',
              ['подпишите', 'перепишите', 'подпись', 'подпишут'],
              'Rozi bo‘lsangiz, imzo qo‘yasiz: подпишите. Перепишите — «qayta yozing». | If you agree, you sign: подпишите. Перепишите means “write it again”.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Слово к месту | The right word in the right place',
      l: [
        {
          t: 'Язык науки | The language of research',
          th: [
            'Tadqiqot (**исследование**) savoldan boshlanadi. Taxminiy javob — **гипотеза**, uni dalil (**доказательство**) tasdiqlaydi yoki rad etadi. Oxirida xulosa chiqariladi: **сделать вывод**. Boshqa asardan olingan ma’lumotning manbasi (**источник**) ko‘rsatiladi. | Research (**исследование**) starts with a question. A possible answer is a **гипотеза**, and the **доказательство**, the evidence, confirms it or not. At the end you draw a conclusion: **сделать вывод**. If you borrow a fact, name your **источник**, your source.',
            'Tayyor iboralar ishni yengillashtiradi: **Статья посвящена проблеме…** («maqola … muammosiga bag‘ishlangan»), **Результаты показали, что…**, **Отсюда следует вывод**. Bugun muhim bo‘lgan mavzu haqida **актуальный** deyiladi, bu so‘z ham otga moslashadi: **актуальный вопрос, актуальное исследование**. | Ready phrases help: **Статья посвящена проблеме…** (“this article deals with…”), **Результаты показали, что…**, **Отсюда следует вывод**. A topic that matters right now is **актуальный**, and the word agrees with its noun: **актуальный вопрос, актуальное исследование**.',
          ],
          w: `
            исследование | tadqiqot | research, study
            гипотеза | faraz | hypothesis
            вывод | xulosa | conclusion
            источник | manba | source
            доказательство | dalil, isbot | evidence, proof
            цитата | iqtibos | quotation
            данные | ma’lumotlar | data
            актуальный | dolzarb | topical, relevant
          `,
          b: [
            'Tajriba natijalari farazni tasdiqladi | The results of the experiment confirmed the hypothesis',
            'Результаты опыта подтвердили гипотезу',
            'подтвердил гипотез',
            'Результаты ko‘plikda: подтвердили. Nimani? — гипотезу. | Результаты is plural, so подтвердили. What did they confirm? Гипотезу.',
          ],
          g: [
            [
              'На последней странице Мадина делает ___: метод работает.',
              ['вывод', 'источник', 'цитату', 'гипотезу'],
              'Ish oxirida xulosa chiqariladi: делать вывод. | At the end you draw a conclusion: делать вывод.',
            ],
            [
              'Вода — очень ___ тема для нашего региона.',
              ['актуальная', 'актуальный', 'актуальное', 'актуальны'],
              'Тема — она, shuning uchun актуальная. | Тема is она, so it takes актуальная.',
            ],
          ],
        },
        {
          t: 'Фразеологизмы | Idioms',
          th: [
            'Iborani so‘zma-so‘z tushunib bo‘lmaydi. **Бить баклуши** — bekor yurish, **водить за нос** — laqillatish, **держать язык за зубами** — tilini tiyish, so‘zma-so‘z tilni tishlar orqasida ushlash. Bittagina so‘zini almashtirsang, ibora buziladi. | You can’t work out an idiom word by word. **Бить баклуши** is to idle about, **водить за нос** to string somebody along, **держать язык за зубами** to keep your tongue behind your teeth, so to keep quiet. Change a single word and the idiom is gone.',
            'Tong qorong‘isida turganlar haqida **ни свет ни заря** deyiladi: hali na yorug‘lik, na tong bor. To‘satdan bo‘lgan ish haqida **как снег на голову** deyiladi: boshga qor tushgandek. Uyalgan odam **готов провалиться сквозь землю**. | People who are up before dawn get up **ни свет ни заря**: no light yet and no sunrise. A surprise comes **как снег на голову**, like snow on your head. And somebody who is embarrassed is **готов провалиться сквозь землю**, ready to sink into the ground.',
          ],
          w: `
            бить баклуши | bekor yurmoq | to idle about
            водить за нос | laqillatmoq | to string along
            держать язык за зубами | tilini tiymoq | to keep your mouth shut
            как снег на голову | kutilmaganda | out of the blue
            ни свет ни заря | tong qorong‘isida | at the crack of dawn
            провалиться сквозь землю | yerga kirib ketmoq (uyatdan) | to sink into the ground (with shame)
            делать из мухи слона | pashshadan fil yasamoq | to make a mountain out of a molehill
            жить душа в душу | ahil yashamoq | to live in perfect harmony
          `,
          b: [
            'Kutilmaganda kelib qolma | Don’t turn up out of the blue',
            'Не приезжай как снег на голову',
            'снега голова',
            'Ibora o‘zgarmaydi: как снег на голову. | The idiom never changes: как снег на голову.',
          ],
          g: [
            [
              'Это секрет, так что держи язык за ___.',
              ['зубами', 'ушами', 'носами', 'головами'],
              'Til tishlar orqasida tursa, sir ochilmaydi: за зубами. | A secret is safe while your tongue stays behind your teeth: за зубами.',
            ],
            [
              'На рыбалку мы встали ни свет ни ___.',
              ['заря', 'утро', 'ночь', 'вечер'],
              'Ibora tayyor: ни свет ни заря. Заря — tong shafag‘i. | The idiom is fixed: ни свет ни заря. Заря is the glow of dawn.',
            ],
          ],
        },
        {
          t: 'Стили речи | Registers',
          th: [
            'Rus tilida beshta uslub farqlanadi: so‘zlashuv (**разговорный**), ilmiy (**научный**), rasmiy (**официально-деловой**), publitsistik (**публицистический**) va badiiy (**художественный**). Do‘stga **Привет!** yoziladi, ilmiy maqolada esa bu so‘z bo‘lmaydi. | Russian distinguishes five styles: conversational (**разговорный**), scientific (**научный**), official (**официально-деловой**), journalistic (**публицистический**) and literary (**художественный**). You text a friend **Привет!**, but no scientific article opens with it.',
            'Ariza, buyruq va shartnoma rasmiy uslubda yoziladi. Gazeta maqolasi o‘quvchini ishontirmoqchi bo‘ladi: bu — publitsistik uslub. Notanish kishiga **вы** deyiladi, yaqin odamga **ты**. | Applications, orders and contracts are written in the official style. A newspaper column wants to convince you, and that is the journalistic style. With strangers people say **вы**, with those close to them **ты**.',
          ],
          w: `
            разговорный стиль | so‘zlashuv uslubi | conversational style
            научный стиль | ilmiy uslub | scientific style
            официально-деловой стиль | rasmiy uslub | official style
            художественный стиль | badiiy uslub | literary style
            устная речь | og‘zaki nutq | spoken language
            публицистический стиль | publitsistik uslub | journalistic style
            жаргон | jargon | jargon, slang
            термин | atama | technical term
          `,
          b: [
            'Rasmiy uslubda siz deyishadi | In the official style people say вы',
            'В деловом стиле говорят вы',
            'стили говорит',
            'Hamma shunday deydi, ega kerak emas: говорят. | People in general say it, and no subject is needed: говорят.',
          ],
          g: [
            [
              'Сообщение «Привет, ты где?» — это ___ стиль.',
              ['разговорный', 'научный', 'официально-деловой', 'публицистический'],
              'Do‘stlar orasidagi yozishma — so‘zlashuv uslubi: разговорный. | A text between friends is conversational: разговорный.',
            ],
          ],
          q: [
            [
              'Ishga kirish uchun ariza yozyapsan. Qaysi uslub kerak? | You are writing a job application. Which style do you need?',
              ['официально-деловой', 'публицистический', 'художественный', 'разговорный'],
              'Ariza — hujjat, u rasmiy uslubda yoziladi. | An application is a document and takes the official style.',
            ],
          ],
        },
        {
          t: 'Числительные в падежах | Numerals in cases',
          th: [
            'O‘zbekchada «uchta do‘st bilan» desak, son o‘zgarmaydi. Ruschada son ham, ot ham turlanadi: **три друга**, lekin **с тремя друзьями**; **шесть книг**, lekin **с шестью книгами**. Qaratqich kelishigida: **около двухсот, около четырёхсот** — ikki yuzga, to‘rt yuzga yaqin. | In Russian the number changes its case together with the noun: **три друга**, but **с тремя друзьями**; **шесть книг**, but **с шестью книгами**. In the genitive: **около двухсот, около четырёхсот**, about two hundred, about four hundred.',
            '«Ikkalasi» — erkak va o‘rta rodda **оба**, ayol rodida **обе**: **оба друга, обе подруги**. **Двое, трое** erkaklar, bolalar, juft narsalar va faqat ko‘plikda keladigan boshqa so‘zlar bilan ishlatiladi: **двое мальчиков, трое детей, двое ножниц**. Oddiy narsalar uchun **два, три** bor: **два стула**. | “Both” is **оба** for masculine and neuter words and **обе** for feminine ones: **оба друга, обе подруги**. **Двое** and **трое** go with men, children, paired things and other words that have only a plural: **двое мальчиков, трое детей, двое ножниц** (scissors). Ordinary things take **два, три**: **два стула**.',
          ],
          w: `
            с двумя детьми | ikki bola bilan | with two children
            с тремя друзьями | uch do‘st bilan | with three friends
            двое суток | ikki kecha-kunduz | two days and nights
            оба брата | ikkala aka | both brothers
            обе сестры | ikkala opa | both sisters
            трое детей | uch farzand | three children
            около ста человек | yuzga yaqin odam | about a hundred people
            в пятистах метрах | besh yuz metr narida | five hundred metres away
          `,
          b: [
            'Uchta katta chamadon bilan kelishdi | They arrived with three big suitcases',
            'Приехали с тремя большими чемоданами',
            'три чемоданов',
            'С so‘zidan keyin son ham, ot ham vosita kelishigida: с тремя чемоданами. | After с both the number and the noun take the instrumental: с тремя чемоданами.',
          ],
          g: [
            [
              'В зале было около ___ зрителей.',
              ['трёхсот', 'триста', 'тремстам', 'тремястами'],
              'Около so‘zidan keyin qaratqich kelishigi keladi: трёхсот. | Около takes the genitive: трёхсот.',
            ],
            ['___ мои сестры живут в Бухаре.', ['Обе', 'Оба', 'Двое', 'Обеих'], 'Сестра — она, shuning uchun обе. | Сестра is она, so it is обе.'],
          ],
          q: [
            [
              '«Beshta kitob bilan» qanday aytiladi? | How do you say “with five books”?',
              ['с пятью книгами', 'с пять книгами', 'с пятью книг', 'с пятьюдесятью книгами'],
              'Son ham, ot ham vosita kelishigida turadi: с пятью книгами. Пятьюдесятью — ellik. | The number and the noun both take the instrumental: с пятью книгами. Пятьюдесятью is fifty.',
            ],
          ],
          tf: [
            [
              '«Двое студентов» desa bo‘ladi. Demak, «двое столов» ham to‘g‘ri. | You can say «двое студентов». So «двое столов» is right as well.',
              false,
              'Двое erkaklar, bolalar, juft narsalar va faqat ko‘plikda keladigan boshqa so‘zlar uchun. Stollar haqida два стола deyiladi. | Двое is for men, children, paired things and other words that have only a plural. Tables take два: два стола.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
