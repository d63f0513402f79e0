/*
 * Supplies seven Uzbek lessons, in two units, as one constant object, with each explanation given
 * in Russian and in English. Nothing is computed here: the strings are written out in full, the
 * type import is used for checking, and the default export hands the finished object to whoever
 * imports it. Within a lesson the parts lean on each other: a rule is explained, a word list
 * follows, and the exercises then test those same forms. A change to a taught form therefore has
 * to be carried through the explanation, the list, the answers and the notes on the answers.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * Order carries meaning in this literal. Russian stands before the bar and English after it, and
 * word rows run Uzbek, Russian, English. In g and q the right option comes first: 'o‘yna___' plus
 * 'yapti' gives o‘ynayapti, the form its note confirms, so reordering the options would make the
 * note disagree with the first one. In b the second string is the full Uzbek answer, without
 * punctuation, and the third holds words that don't belong in it, such as 'yozaman yozdim' beside
 * 'Hozir onamga xat yozyapman'. The w strings are template literals, so their line breaks and
 * indentation are part of the value.
 */
const level: LadderLevel = {
  track: 'uzbek',
  units: [
    {
      t: 'Сейчас и если | Now and if',
      l: [
        {
          t: 'Что ты сейчас делаешь? | What are you doing now?',
          th: [
            'О том, что идёт прямо сейчас, говорят с **-yap-**: **ichyapman** — «я пью», **ichyapsan** — «ты пьёшь», **ichyapti** — «он или она пьёт», **ichyapmiz** — «мы пьём», **ichyapsiz** — «вы пьёте». | For what is going on right now, put **-yap-** into the verb: **ichyapman**, “I’m drinking”, **ichyapsan**, “you’re drinking”, **ichyapti**, “he or she is drinking”, **ichyapmiz**, “we are”, **ichyapsiz**, “you are” (polite).',
            'Обычное настоящее — о привычке: **Men choy ichaman** — «я (вообще) пью чай». А **Men choy ichyapman** — «я пью чай, и чашка у меня в руке». С «они» чаще всего хватает -yapti: **Mehmonlar choy ichyapti**. | The plain present is for habits: **Men choy ichaman**, “I drink tea”. **Men choy ichyapman** is “I’m drinking tea”, with the cup in your hand. With several people -yapti is usually enough: **Mehmonlar choy ichyapti**, “the guests are drinking tea”.',
          ],
          w: `
            kutyapman | я жду | I’m waiting
            o‘qiyapman | я читаю | I’m reading
            yozyapman | я пишу | I’m writing
            uxlayapti | он спит, она спит | he’s asleep, she’s asleep
            ovqat pishiryapman | я готовлю еду | I’m cooking
            Yomg‘ir yog‘yapti | идёт дождь | it’s raining
            hozir | сейчас | now
            Hozir nima qilyapsan? | что ты сейчас делаешь? | what are you doing now?
          `,
          b: [
            'Сейчас я пишу маме письмо | I’m writing a letter to my mum now',
            'Hozir onamga xat yozyapman',
            'yozaman yozdim',
            'Hozir — «сейчас», поэтому -yap-: yozyapman. Yozaman — «я напишу» или «я пишу иногда». | Hozir is “now”, so the verb has -yap-: yozyapman. Yozaman is “I’ll write” or “I write now and then”.',
          ],
          g: [
            [
              'Qara, bolalar hovlida o‘yna___!',
              ['yapti', 'yapman', 'yapmiz', 'yapsan'],
              'Играют дети, а не я и не мы: o‘ynayapti. | It’s the children who are playing, not me or us: o‘ynayapti.',
            ],
            [
              'Tezroq kel! Men seni bir soatdan beri kut___.',
              ['yapman', 'yapsan', 'yapti', 'ding'],
              'Жду я, и жду до сих пор: kutyapman. | I’m the one waiting, and I still am: kutyapman.',
            ],
          ],
        },
        {
          t: 'Если будет время | If there’s time',
          th: [
            'Условие — это **-sa** на глаголе: **kelsa** — «если он придёт». Дальше идёт окончание лица: **kelsam** — «если я приду», **kelsang** — «если ты», **kelsak** — «если мы», **kelsangiz** — «если вы». Слово **agar** («если») можно не говорить. | A condition is **-sa** on the verb: **kelsa**, “if he comes”. Then comes the ending for the person: **kelsam**, “if I come”, **kelsang**, “if you come”, **kelsak**, “if we come”, **kelsangiz**, “if you come” (polite). You can leave out **agar**, “if”.',
            '«Если есть» — **bo‘lsa**: **Pulim bo‘lsa, olaman** — «если у меня будут деньги, куплю». С этим словом удобно просить: **Iloji bo‘lsa, ertaroq keling** — «если можно, приходите пораньше». | “If there is” is **bo‘lsa**: **Pulim bo‘lsa, olaman**, “if I have the money, I’ll buy it”. It’s handy for requests: **Iloji bo‘lsa, ertaroq keling**, “if possible, come a little earlier”.',
          ],
          w: `
            iloji bo‘lsa | если возможно | if possible
            agar | если | if
            bo‘lsa | если будет | if there is
            bo‘lmasa | если не будет | if there isn’t
            xohlasangiz | если хотите | if you like
            yomg‘ir yog‘sa | если пойдёт дождь | if it rains
            qiyin bo‘lmasa | если нетрудно | if it’s no trouble
            yanglishmasam | если не ошибаюсь | if I’m not mistaken
          `,
          b: [
            'Если у меня будет время, я приду | If I have time, I’ll come',
            'Agar vaqtim bo‘lsa kelaman',
            'borsa yozdim',
            'Vaqtim bo‘lsa — «если моё время будет». Borsa — «если он пойдёт». | Vaqtim bo‘lsa is “if my time is there”. Borsa is “if he goes”.',
          ],
          g: [
            [
              'Ertaga havo ochiq bo‘l___, tog‘ga chiqamiz.',
              ['sa', 'di', 'gan', 'yapti'],
              'Поход зависит от погоды, это условие: bo‘lsa. | The hike depends on the weather, so it’s a condition: bo‘lsa.',
            ],
            [
              'Iloji ___, majlisni ertaga o‘tkazaylik.',
              ['bo‘lsa', 'bo‘ldi', 'bo‘ladi', 'bo‘lgan'],
              'Iloji bo‘lsa — готовая вежливая фраза: «если возможно». | Iloji bo‘lsa is a ready-made polite phrase: “if possible”.',
            ],
          ],
        },
        {
          t: 'Два глагола вместо одного | Two verbs that work as one',
          th: [
            'Узбекский любит пары глаголов: первый, с **-ib**, говорит, как делают, второй — что делают. **Olib kelmoq** — «взяв, прийти», то есть «принести». **Olib ketmoq** — «взяв, уйти», то есть «унести». Меняется только второй: **olib keldim** — «я принёс». | Uzbek loves pairs of verbs: the first, with **-ib**, says how, and the second says what. **Olib kelmoq** is “to take and come”, in other words “to bring”. **Olib ketmoq** is “to take and leave”: “to take away”. Only the second one changes: **olib keldim**, “I brought”.',
            'Иногда второй глагол лишь добавляет оттенок. **Bermoq** — сделать для другого: **ochib bering** — «откройте мне». **Olmoq** — для себя: **yozib oldim** — «я записал себе». **Chiqmoq** — до конца: **ko‘rib chiqdim** — «я всё просмотрел». | Sometimes the second verb only adds a shade. **Bermoq** adds “for somebody else”: **ochib bering**, “open it for me”. **Olmoq** adds “for yourself”: **yozib oldim**, “I noted it down”. **Chiqmoq** adds “to the end”: **ko‘rib chiqdim**, “I looked through it all”.',
          ],
          w: `
            yozib olmoq | записать | to write down
            olib kelmoq | принести | to bring
            olib ketmoq | унести | to take away
            aytib bermoq | рассказать | to tell
            o‘qib chiqmoq | прочитать до конца | to read through
            kutib olmoq | встретить гостя | to meet a guest
            kirib o‘tmoq | заглянуть по пути | to drop in
            uxlab qolmoq | заснуть | to fall asleep
          `,
          b: [
            'Принеси мне воды | Bring me some water',
            'Menga suv olib kel',
            'ket kelib',
            'Принести — olib kel: взять и прийти. С ket воду унесут. | To bring is olib kel: take and come. With ket the water would leave.',
          ],
          g: [
            [
              'Ko‘zoynagim uyda qoldi. Shu xatni menga o‘qib ___.',
              ['bering', 'oling', 'keling', 'turdi'],
              'Прочитать надо для другого, поэтому o‘qib bering. O‘qib oling — «прочитайте для себя». | The reading is for somebody else, so o‘qib bering. O‘qib oling is “read it for yourself”.',
            ],
            [
              'Kamola romanni boshidan oxirigacha o‘qib ___.',
              ['chiqdi', 'tushdi', 'kirdi', 'yetdi'],
              '«От начала до конца» — это оттенок глагола chiqmoq: o‘qib chiqdi. | “From beginning to end” is the shade that chiqmoq adds: o‘qib chiqdi.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Работа и дорога | Work and travel',
      l: [
        {
          t: 'На работе | At work',
          th: [
            'О работе спрашивают **Qayerda ishlaysiz?** — «где вы работаете?» Начальник — **boshliq**, коллега — **hamkasb**, зарплата — **maosh**. Она растёт — **oshadi**. Совещание — **majlis**, отпуск — **ta’til**. | To ask about work say **Qayerda ishlaysiz?**, “where do you work?” A boss is **boshliq**, a colleague **hamkasb**, and pay is **maosh**. When it goes up, it **oshadi**. A meeting is **majlis**, a holiday from work **ta’til**.',
            'На работу поступают — **ishga kirmoq**, с окончанием -ga. С работы увольняются — **ishdan ketmoq**, с окончанием -dan. **Jahongir bankka ishga kirdi** — «Джахонгир устроился в банк». | You “enter” a job: **ishga kirmoq**, with -ga. You “leave from” it: **ishdan ketmoq**, with -dan. **Jahongir bankka ishga kirdi**, “Jahongir got a job at a bank”.',
          ],
          w: `
            hamkasb | коллега | colleague
            maosh | зарплата | salary
            majlis | совещание | meeting
            boshliq | начальник | boss
            ta’til | отпуск | holiday from work
            ish vaqti | рабочее время | working hours
            ishga kirmoq | устроиться на работу | to get a job
            Qayerda ishlaysiz? | где вы работаете? | where do you work?
          `,
          b: [
            'Я собираюсь устроиться на работу | I’m going to get a job',
            'Men ishga kirmoqchiman',
            'ishdan ketdim',
            'На работу — ishga, а намерение — -moqchi. Ishdan ketdim — «я уволился». | “Into a job” is ishga, and the plan is -moqchi. Ishdan ketdim is “I left my job”.',
          ],
          g: [
            [
              'Bu oydan ___ oshdi, juda xursandman.',
              ['maoshim', 'majlisim', 'boshlig‘im', 'hamkasbim'],
              'Расти и радовать может зарплата: maoshim oshdi. | What goes up and makes you happy is your pay: maoshim oshdi.',
            ],
          ],
          q: [
            [
              'Камола две недели гуляет по горам, а зарплата идёт. Что у неё? | Kamola is walking in the mountains for two weeks and still gets paid. What does she have?',
              ['ta’til', 'majlis', 'hamkasb', 'maosh'],
              'Ta’til — отпуск, время, когда на работу не ходят. | Ta’til is a holiday: you stay away from work.',
            ],
          ],
        },
        {
          t: 'Билет до Ферганы | A ticket to Fergana',
          th: [
            'В кассе назови число, вещь и просьбу: **Uchta chipta bering** — «дайте три билета». На чём едешь, говорит слово **bilan** после транспорта: **avtobus bilan** — «автобусом». Так же часто говорят с -da: **avtobusda**. | At the ticket office give the number, the thing and the request: **Uchta chipta bering**, “three tickets, please”. “By” is the word **bilan** after the transport: **avtobus bilan**, “by bus”. The ending -da is just as common: **avtobusda**.',
            '«Остановиться» в гостинице — **turmoq** или **yashamoq**: **Mehmonxonada turdik** — «мы жили в гостинице». Уезжающему желают **Oq yo‘l!** — «светлой дороги!» | To stay at a hotel is **turmoq** or **yashamoq**: **Mehmonxonada turdik**, “we stayed at a hotel”. To somebody leaving say **Oq yo‘l!**, literally “a white road”: have a safe journey.',
          ],
          w: `
            samolyot | самолёт | plane
            poyezd | поезд | train
            chipta | билет | ticket
            aeroport | аэропорт | airport
            mehmonxona | гостиница | hotel
            yo‘lovchi | пассажир | passenger
            safar | поездка | trip
            yo‘l | дорога | road
          `,
          b: [
            'Дайте один билет | One ticket, please',
            'Bitta chipta bering',
            'ikkita bordi',
            'Bitta — «один», ikkita — «два». Просьба bering стоит в конце. | Bitta is “one”, ikkita “two”. The request, bering, comes last.',
          ],
          g: [
            [
              'Biz Farg‘onaga ___ bilan bordik.',
              ['poyezd', 'chipta', 'aeroport', 'mehmonxona'],
              'Перед bilan стоит то, на чём едут: poyezd. | Before bilan comes what carries you: poyezd.',
            ],
            [
              'Xivada uch kun shinam ___ yashadik.',
              ['mehmonxonada', 'samolyotda', 'poyezdda', 'aeroportda'],
              'Три дня в Хиве живут в гостинице: mehmonxonada. | For three days in Khiva you stay at a hotel: mehmonxonada.',
            ],
          ],
        },
        {
          t: 'Давайте вместе! | Let’s do it together',
          th: [
            'Позвать с собой помогает **-aylik**: **ketaylik** — «давайте уйдём». После гласной остаётся **-ylik**: **o‘ynaylik** — «давайте играть». Часто впереди стоит **keling** или **kel**: **Keling, kutaylik** — «давайте подождём». | To invite somebody along use **-aylik**: **ketaylik**, “let’s leave”. After a vowel it’s **-ylik**: **o‘ynaylik**, “let’s play”. Often **keling** or **kel** comes first: **Keling, kutaylik**, “let’s wait”.',
            'Совет дают словом **kerak** после глагола на **-ish**: **Dam olish kerak** — «нужно отдохнуть». Мнение спрашивают так: **Sizningcha qanday?** — «как по-вашему?» Согласие — **roziman**. | For advice put **kerak** after a verb in **-ish**: **Dam olish kerak**, “you need to rest”. To ask what somebody thinks, say **Sizningcha qanday?** If you agree, say **roziman**.',
          ],
          w: `
            maslahat | совет | advice
            yaxshisi | лучше всего | the best thing is
            kerak | нужно | it’s necessary
            taklif | предложение | suggestion
            ketaylik | давайте уйдём | let’s leave
            Sizningcha qanday? | как по-вашему? | what do you think?
            roziman | я за | I agree
            ehtimol | возможно | perhaps
          `,
          b: [
            'Давайте пойдём вместе | Let’s go together',
            'Keling birga boraylik',
            'bordik borasan',
            'Приглашение — это -aylik: boraylik. Bordik — «мы уже сходили». | An invitation is -aylik: boraylik. Bordik is “we went”.',
          ],
          g: [
            [
              'Havo ajoyib! Kel, sayr qil___!',
              ['aylik', 'dik', 'gan', 'sa'],
              'Kel зовёт с собой, и глагол тоже: qilaylik. | Kel, “come”, is an invitation, so qilaylik.',
            ],
            [
              'Issiqda ko‘p suv ichish ___.',
              ['kerak', 'taklif', 'maslahat', 'roziman'],
              'После -ish совет даёт kerak: «в жару нужно много пить». Maslahat — само слово «совет». | Advice takes kerak after -ish: “you need to drink a lot in the heat”. Maslahat is the noun, “advice”.',
            ],
          ],
        },
        {
          t: 'Могу и можно | Can and may',
          th: [
            '«Могу» — это глагол на **-a** (после гласной **-y**) и **olmoq**: **yoza olaman** — «я могу написать», **o‘qiy olaman** — «я могу прочитать». Отрицание стоит на втором: **yoza olmayman** — «не могу написать». | “Can” is a verb in **-a** (**-y** after a vowel) and **olmoq**: **yoza olaman**, “I can write”, **o‘qiy olaman**, “I can read”. “Not” goes on the second verb: **yoza olmayman**, “I can’t write”.',
            'Разрешение — **mumkin**: **Olish mumkinmi?** — «можно взять?», **mumkin emas** — «нельзя». После **-ishi** это слово часто значит «возможно»: **Qor yog‘ishi mumkin** — «может пойти снег», а может и не пойти. | Permission is **mumkin**: **Olish mumkinmi?**, “may I take it?”, **mumkin emas**, “it’s not allowed”. After **-ishi** the same word often means “might”: **Qor yog‘ishi mumkin**, “it might snow”, or it might not.',
          ],
          w: `
            qila olaman | я могу сделать | I can do it
            mumkin emas | нельзя | it’s not allowed
            mumkin | можно | it’s allowed
            qila olmayman | я не могу сделать | I can’t do it
            Kirish mumkinmi? | можно войти? | may I come in?
            kechikishi mumkin | он может опоздать | he might be late
            Qila olasizmi? | вы можете это сделать? | can you do it?
            Men inglizcha gapira olaman | я умею говорить по-английски | I can speak English
          `,
          b: [
            'Я не могу прийти завтра | I can’t come tomorrow',
            'Men ertaga kela olmayman',
            'kelaman olaman',
            'Не могу прийти — kela olmayman: «не» на втором глаголе. | “Can’t come” is kela olmayman: “not” sits on the second verb.',
          ],
          g: [
            [
              'Men suzishni bilmayman, daryodan suzib o‘ta ___.',
              ['olmayman', 'olaman', 'olmaydi', 'oldim'],
              'Кто не умеет плавать, реку не переплывёт: o‘ta olmayman. | If you can’t swim, you can’t cross the river: o‘ta olmayman.',
            ],
            [
              'Osmonni qora bulut qopladi, yomg‘ir yog‘ishi ___.',
              ['mumkin', 'mumkin emas', 'maslahat', 'oladi'],
              'Небо в тучах, дождь возможен: yog‘ishi mumkin. | The sky is full of clouds, so rain is possible: yog‘ishi mumkin.',
            ],
          ],
          q: [
            [
              'Дверь кабинета приоткрыта. Как попросить разрешения войти? | The office door is half open. How do you ask for permission to enter?',
              ['Kirish mumkinmi?', 'Kira olasizmi?', 'Kirish mumkin emas.', 'Kirishingiz kerakmi?'],
              'Разрешения просят словом mumkinmi. Kira olasizmi? — «вы можете войти?» | For permission ask mumkinmi. Kira olasizmi? is “can you come in?”',
            ],
          ],
          tf: [
            [
              'Начальник пишет: Kechikishim mumkin. Он точно опоздает. | Your boss texts: Kechikishim mumkin. He will definitely be late.',
              false,
              'После kechikishim слово mumkin значит «возможно»: он может опоздать, а может успеть. | After kechikishim the word mumkin means “might”: perhaps he’ll be late, perhaps not.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * A default export has no fixed name outside, so the importer picks one, and the local name level
 * can be reused in another module without a clash. The module is evaluated once, so importers
 * share this single object, and const protects the binding but not the contents: a change made to
 * a nested array by one user would be seen by the others. Copy before shuffling options or sorting
 * words, because an in-place shuffle would lose the rule that the right option stands first, as
 * 'olmayman' does for 'suzib o‘ta ___'.
 */
export default level;
