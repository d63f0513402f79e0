/*
 * Supplies one Uzbek course level as plain data, with prose in Russian and English and no logic of
 * its own. The level runs from units to lessons, and each lesson moves from a title and two theory
 * paragraphs to a word list, a sentence to build and two gap exercises; the last lesson adds a
 * choice question and a true-or-false statement. Bilingual strings hold Russian first and English
 * second, split by " | ", so swapping the halves would show learners the wrong language. Exercises
 * lean on their own lesson's theory, so a change to a rule or form there should be carried into
 * the tasks and explanations below it.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * In gap and choice exercises the right option stands first: "Kecha men qiziq film ___." takes
 * ko‘rdim, at index 0, so reordering options changes the answer. A gap can sit inside a word, and
 * its option then carries no hyphen or space: "daftar___" plus "im" gives daftarim. Word rows have
 * three fields, Uzbek, Russian, English, and the template text keeps its line breaks and
 * indentation. The sentence to build is stored without commas or end marks, followed by
 * space-separated extra words that are not in it, such as "boraman bordi" beside "Kecha Buxoroga
 * bordim". Uzbek letters use ‘, since a straight apostrophe would close the single-quoted strings.
 */
const level: LadderLevel = {
  track: 'uzbek',
  units: [
    {
      t: 'Когда и куда | When and where to',
      l: [
        {
          t: 'Что было вчера | What happened yesterday',
          th: [
            'Прошедшее время собирают из трёх частей: основа, **-di** и окончание лица. **Yozdim** — это и «я написал», и «я написала». Дальше меняется только лицо: **yozding** (ты), **yozdi** (он, она), **yozdik** (мы), **yozdingiz** (вы), **yozdilar** (они). | The past is built from three parts: the stem, **-di** and the ending of the person. **Yozdim** is “I wrote”, **yozding** “you wrote”, **yozdi** “he or she wrote”, **yozdik** “we wrote”, **yozdingiz** “you wrote” (polite), **yozdilar** “they wrote”.',
            '«Не» встаёт перед -di: **Bormadim** — «я не ездил», **Yemadi** — «он не ел». «Было» — это **edi**, оно стоит в конце: **Film qiziq edi** — «фильм был интересный». | “Not” goes before -di: **Bormadim**, “I didn’t go”, **Yemadi**, “he didn’t eat”. “Was” is **edi**, and it comes last: **Film qiziq edi**, “the film was interesting”.',
          ],
          w: `
            ko‘rdim | я увидел(а) | I saw
            ichdim | я выпил(а) | I drank
            bordim | я съездил(а) | I went
            yozdim | я написал(а) | I wrote
            uxladim | я поспал(а) | I slept
            bormadim | я не ездил(а) | I didn’t go
            Havo issiq edi | было жарко | it was hot
            hozirgina | только что | just now
          `,
          b: [
            'Вчера я съездил(а) в Бухару | Yesterday I went to Bukhara',
            'Kecha Buxoroga bordim',
            'boraman bordi',
            'О себе в прошлом — -dim. Bordi — это «он съездил», а boraman — «я поеду». | For yourself in the past it’s -dim. Bordi is “he went”, and boraman “I’ll go”.',
          ],
          g: [
            [
              'Kecha men qiziq film ___.',
              ['ko‘rdim', 'ko‘raman', 'ko‘rding', 'ko‘rasan'],
              'Kecha — это прошлое, men — это я: ko‘rdim. | Kecha is “yesterday” and men “I”: ko‘rdim.',
            ],
            [
              'Otabek ertalab ikkita tuxum ___.',
              ['yedi', 'yedim', 'yeding', 'yeyman'],
              'Утро прошло, а ел Отабек, третье лицо: yedi, без окончания после -di. | Somebody else did the eating, so nothing follows -di: yedi.',
            ],
          ],
        },
        {
          t: 'Планы на неделю | Plans for the week',
          th: [
            'Одна форма говорит и о привычке, и о будущем: **Men har kuni ishlayman** — «я работаю каждый день», **Ertaga ishlayman** — «завтра я работаю». Основа, потом **-a-** (после гласной **-y-**), потом лицо: **kutaman** — «я подожду», **kutasan**, **kutadi**, **kutamiz**, **kutasiz**, **kutadilar**. | One form covers habits and the future: **Men har kuni ishlayman**, “I work every day”, **Ertaga ishlayman**, “I’m working tomorrow”. Take the stem, then **-a-** (**-y-** after a vowel), then the person: **kutaman**, “I’ll wait”, **kutasan**, **kutadi**, **kutamiz**, **kutasiz**, **kutadilar**.',
            'Намерение — это **-moqchi** и лицо: **Uxlamoqchiman** — «я собираюсь спать», **Uxlamoqchimiz** — «мы собираемся». Это план, а не обещание. Если точно, скажи **albatta**, если нет — **balki**. | An intention is **-moqchi** and the person: **Uxlamoqchiman**, “I’m going to sleep”, **Uxlamoqchimiz**, “we’re going to”. It’s a plan, not a promise. If it’s certain, say **albatta**, if not, **balki**.',
          ],
          w: `
            kelaman | я приду, я прихожу | I’ll come, I come
            ertaga kelaman | я приду завтра | I’ll come tomorrow
            kelmoqchiman | я собираюсь прийти | I’m going to come
            rejalashtirmoq | планировать | to plan
            kelasi hafta | на следующей неделе | next week
            albatta | обязательно | certainly
            balki | может быть | maybe
            tez orada | скоро | soon
          `,
          b: [
            'На следующей неделе мы поедем в Хиву | Next week we’ll go to Khiva',
            'Kelasi hafta Xivaga boramiz',
            'bordik boraman',
            'Мы в будущем — boramiz. Bordik значило бы, что поездка уже была. | “We” in the future is boramiz. Bordik would mean that the trip is over.',
          ],
          g: [
            [
              'Ertaga biz seni vokzalda ___.',
              ['kutamiz', 'kutdik', 'kutaman', 'kutasiz'],
              'Biz — «мы», ertaga — «завтра»: kutamiz. Kutdik — «мы ждали». | Biz is “we” and ertaga “tomorrow”: kutamiz. Kutdik is “we waited”.',
            ],
            [
              'Men yozda suzishni o‘rganmoqchi___.',
              ['man', 'miz', 'san', 'siz'],
              'Планирует men, поэтому -man: «летом я собираюсь научиться плавать». | The plan is mine, so -man: “I’m going to learn to swim in summer”.',
            ],
          ],
        },
        {
          t: 'Домой, дома, из дома | To, at and from',
          th: [
            'Куда и кому — **-ga**: **bozorga** — «на рынок», **onamga** — «маме». Где — **-da**: **bozorda**. Откуда — **-dan**: **bozordan**. После k пишут **-ka**, после q — **-qa**: **parkka** — «в парк», **qishloqqa** — «в кишлак». | “To” is **-ga**: **bozorga**, “to the market”, **onamga**, “to my mum”. “At” or “in” is **-da**: **bozorda**. “From” is **-dan**: **bozordan**. After k, **-ga** is **-ka**, and after q **-qa**: **parkka**, “to the park”, **qishloqqa**, “to the village”.',
            'Определённый предмет, с которым что-то делают, получает **-ni**: **Eshikni yop** — «закрой дверь». Чьё — это **-ning**: **Nodiraning uyi** — «дом Нодиры». | A particular thing that you do something to takes **-ni**: **Eshikni yop**, “close the door”. The owner takes **-ning**: **Nodiraning uyi**, “Nodira’s house”.',
          ],
          w: `
            uyda | дома | at home
            uyga | домой | home (where to)
            uydan | из дома | from home
            kitobni | книгу | the book (with a verb)
            do‘stimga | моему другу | to my friend
            maktabdan | из школы | from school
            qayerga | куда | where to
            qayerdan | откуда | where from
          `,
          b: [
            'Мы вернёмся домой | We’ll go back home',
            'Biz uyga qaytamiz',
            'uyda uydan',
            'Возвращаются куда? Нужно -ga: uyga. | Back to where? You need -ga: uyga.',
          ],
          g: [
            [
              'Bobom tog‘ qishlog‘i___ yashaydi.',
              ['da', 'ga', 'dan', 'ni'],
              'Живут где? Поэтому -da: «дедушка живёт в горном кишлаке». | Where does he live? So -da: “my grandfather lives in a mountain village”.',
            ],
            [
              'Nodira singlisi___ xat yozdi.',
              ['ga', 'ni', 'da', 'dan'],
              'Письмо пишут кому? Поэтому -ga: singlisiga, «сестрёнке». | A letter is written to somebody, so -ga: singlisiga, “to her little sister”.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Моё и твоё, магазин и врач | Mine and yours, shops and doctors',
      l: [
        {
          t: 'Чей это телефон? | Whose phone is this?',
          th: [
            'Владельца называет окончание: **ko‘zim** — «мой глаз», **ko‘zing** — «твой», **ko‘zi** — «его или её», **ko‘zimiz** — «наш», **ko‘zingiz** — «ваш». После гласной оно короче: **bolam** — «мой ребёнок», **bolang** — «твой». Только в третьем лице прибавляется s: **bolasi**. Конечные k и q часто переходят в g и g‘: **yurak** — **yuragim**, «моё сердце». | The ending names the owner: **ko‘zim**, “my eye”, **ko‘zing**, “your eye”, **ko‘zi**, “his or her eye”, **ko‘zimiz**, “our”, **ko‘zingiz**, “your” (polite). After a vowel it’s shorter: **bolam**, “my child”, **bolang**, “your child”. Only “his or her” adds an s: **bolasi**. Final k or q often becomes g or g‘: **yurak**, “heart”, **yuragim**, “my heart”.',
            'Если вещей много, **-lar** идёт раньше владельца: **do‘stlarim** — «мои друзья». **Mening** («мой») и **sening** («твой») добавляют, когда важно, чьё это, но окончание остаётся: **Bu mening uyim** — «это мой дом». | In the plural, **-lar** comes before the owner: **do‘stlarim**, “my friends”. Add **mening** (“my”) or **sening** (“your”) when it matters whose it is, but keep the ending: **Bu mening uyim**, “this is my house”.',
          ],
          w: `
            kalitim | мой ключ | my key
            sumkam | моя сумка | my bag
            xonam | моя комната | my room
            ishim | моя работа | my job
            pasportim | мой паспорт | my passport
            sumkang | твоя сумка | your bag
            uyimiz | наш дом | our house
            kitoblarim | мои книги | my books
          `,
          b: [
            'Это мой телефон | This is my phone',
            'Bu mening telefonim',
            'sening telefoning',
            'Mening и -im говорят об одном владельце. Telefoning — «твой телефон». | Mening and -im go together. Telefoning is “your phone”.',
          ],
          g: [
            [
              'Bu mening daftar___, seniki stolda.',
              ['im', 'ing', 'imiz', 'ingiz'],
              'С mening идёт -im: это моя тетрадь, а твоя на столе. | Mening goes with -im: this notebook is mine, and yours is on the table.',
            ],
            [
              'Sening mashina___ qayerda?',
              ['ng', 'm', 'si', 'miz'],
              'Sening — «твой», а после гласной окончание короткое: mashinang. | Sening is “your”, and after a vowel the ending is short: mashinang.',
            ],
          ],
        },
        {
          t: 'Покупаем и платим | Buying and paying',
          th: [
            'Цену узнают двумя способами: **Bu qancha turadi?** и короче, по-базарному, **Necha pul?** Ответ — число и сумы: **Ellik ming so‘m**. Дорого? Попроси скидку: **Chegirma bormi?** — «скидка есть?» | There are two ways to ask a price: **Bu qancha turadi?** and, at the market, the shorter **Necha pul?** The answer is a number and soums: **Ellik ming so‘m**. Too much? Ask for a discount: **Chegirma bormi?**',
            '«Купить» — два слова, **sotib olmoq**, и меняется второе: **Non sotib oldim** — «я купил хлеб». Без olmoq остаётся «продать», **sotmoq**. На кассе спросят: **Naqdmi, kartami?** — «наличные или карта?» Сдача — **qaytim**. | “To buy” is two words, **sotib olmoq**, and the second one changes: **Non sotib oldim**, “I bought bread”. Without olmoq it’s “to sell”, **sotmoq**. At the till they ask **Naqdmi, kartami?**, “cash or card?” Your change is **qaytim**.',
          ],
          w: `
            sotib olmoq | покупать | to buy
            sotmoq | продавать | to sell
            chegirma | скидка | discount
            qaytim | сдача | change (money back)
            Necha pul? | сколько стоит? | how much is it?
            naqd pul | наличные | cash
            karta | карта | card
            to‘lov | оплата | payment
          `,
          b: [
            'Сколько это стоит? | How much does this cost?',
            'Bu qancha turadi',
            'qachon sotadi',
            'Qancha — «сколько», turadi — «стоит». Qachon — «когда». | Qancha is “how much”, turadi “costs”. Qachon is “when”.',
          ],
          g: [
            [
              'Bu ko‘ylak menga yoqdi, men uni sotib ___.',
              ['olaman', 'qilaman', 'olasan', 'qilasan'],
              '«Купить» — sotib olmoq: рубашка понравилась, и я её беру. | “To buy” is sotib olmoq: I like the shirt, so I’ll take it.',
            ],
            [
              'Bu juda qimmat. Ozgina ___ qilib bering!',
              ['chegirma', 'qaytim', 'to‘lov', 'karta'],
              'Когда дорого, просят скидку: chegirma. Qaytim — это сдача. | When it’s expensive, you ask for a discount: chegirma. Qaytim is the change you get back.',
            ],
          ],
        },
        {
          t: 'Что болит? | What hurts?',
          th: [
            'О боли говорят так: моя часть тела и **og‘riyapti** («болит»). **Tishim og‘riyapti** — «у меня болит зуб». В слове **qorin** («живот») при этом выпадает гласная: **qornim og‘riyapti**. | To say what hurts, name a part of your body and add **og‘riyapti**, “is aching”. **Tishim og‘riyapti** is “I have a toothache”. The word **qorin**, “belly”, loses a vowel: **qornim og‘riyapti**.',
            'О температуре говорят со словом **bor**: **Isitmam bor** — «у меня температура». К врачу — **shifokorga**, с окончанием -ga. Лекарство — **dori**, а «выпью лекарство» — **dori ichaman**. | For a fever use **bor**: **Isitmam bor**, “I have a temperature”. “To the doctor” is **shifokorga**, with -ga. Medicine is **dori**, and in Uzbek you drink it, even a pill: **dori ichaman**.',
          ],
          w: `
            tomoq | горло | throat
            qorin | живот | belly
            bosh | голова | head
            og‘riq | боль | pain
            isitma | жар, температура | fever
            shifokor | врач | doctor
            dori | лекарство | medicine
            Boshim og‘riyapti | у меня болит голова | I have a headache
          `,
          b: [
            'У меня болит голова | I have a headache',
            'Boshim og‘riyapti',
            'qo‘lim bor',
            'Boshim — «моя голова», og‘riyapti — «болит». Qo‘lim — «моя рука». | Boshim is “my head”, og‘riyapti “is aching”. Qo‘lim is “my hand”.',
          ],
          g: [
            [
              'Bolaning isitmasi ___, shifokor chaqiring.',
              ['bor', 'og‘riyapti', 'ichadi', 'turadi'],
              'О температуре говорят bor, «есть»: isitmasi bor. Og‘riyapti подходит только к части тела. | A fever goes with bor, “there is”: isitmasi bor. Og‘riyapti is only for a part of the body.',
            ],
            ['Men bugun shifokorga bora___.', ['man', 'san', 'di', 'siz'], 'Иду я, поэтому boraman. | It’s me who is going, so boraman.'],
          ],
        },
        {
          t: 'Просим и запрещаем | Do this, don’t do that',
          th: [
            'Другу хватит основы глагола: **Kel!** — «приходи!» Вежливо — с **-ing**: **Keling**, ещё почтительнее — **Kelingiz**. О ком-то другом говорят с **-sin**: **Lola kelsin** — «пусть Лола придёт». | With a friend the bare stem is enough: **Kel!**, “come!” To be polite add **-ing**: **Keling**, and **Kelingiz** is more respectful still. For somebody else use **-sin**: **Lola kelsin**, “let Lola come”.',
            'Запрет — это **-ma**, вежливо **-mang**: **Kirma!** — «не входи!», **Kirmang** — «не входите». Просьбу смягчают **iltimos** или **bering** после глагола на -b: **Eshikni ochib bering** — «откройте, пожалуйста, дверь». | To forbid something add **-ma**, politely **-mang**: **Kirma!**, “don’t come in!”, **Kirmang**, the same to an adult. Soften a request with **iltimos**, or with **bering** after a verb in -b: **Eshikni ochib bering**, “would you open the door?”',
          ],
          w: `
            O‘tiring | садитесь | sit down
            Shoshilmang | не спешите | don’t hurry
            Kiring | входите | come in
            Xavotir olmang | не волнуйтесь | don’t worry
            Qo‘ng‘iroq qiling | позвоните | give me a call
            Kelsin | пусть придёт | let him come, let her come
            Iltimos, yordam bering | помогите, пожалуйста | please help
            Sekinroq gapiring | говорите помедленнее | speak more slowly
          `,
          b: [
            'Пожалуйста, подождите минуту | Please wait a minute',
            'Iltimos bir daqiqa kuting',
            'kutaman kutdi',
            'Вежливая просьба кончается на -ing: kuting. Kutaman — «я подожду». | A polite request ends in -ing: kuting. Kutaman is “I’ll wait”.',
          ],
          g: [
            [
              'Bu yerda havo yetishmayapti. Iltimos, derazani ___.',
              ['oching', 'ochaman', 'ochdi', 'ochmang'],
              'Воздуха не хватает, и окно просят открыть: oching. Ochmang — «не открывайте». | There isn’t enough air, so you want the window open: oching. Ochmang is “don’t open it”.',
            ],
            [
              'Bu kasalxona. Iltimos, bu yerda ___.',
              ['chekmang', 'cheking', 'chekaman', 'chekdi'],
              'Это больница, здесь не курят: вежливый запрет chekmang. | This is a hospital, so it’s a polite ban: chekmang, “don’t smoke”.',
            ],
          ],
          q: [
            [
              'В автобус вошла пожилая женщина, и ты уступаешь ей место. Как сказать «садитесь»? | An old lady gets on the bus and you offer her your seat. What do you say?',
              ['O‘tiring', 'O‘tir', 'O‘tirsin', 'O‘tirmang'],
              'Вежливо — с -ing: O‘tiring. O‘tir говорят другу. | The polite form has -ing: O‘tiring. O‘tir is for a friend.',
            ],
          ],
          tf: [
            [
              'Друг стоит у двери. Чтобы он вошёл и подошёл к тебе, скажи ему Kelsin! | Your friend is at the door. To get him to come over, you tell him Kelsin!',
              false,
              'Kelsin говорят о третьем: «пусть придёт». Самому другу скажи Kel! | Kelsin is about somebody else: “let him come”. To your friend say Kel!',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * The importer chooses the name, because this is a default export. A module is evaluated once, so
 * importers within one running program share this same object, and const stops only reassignment:
 * sorting or shuffling an options array in place would change it for everyone and lose the
 * answer-first order, so copy an array before reordering it. Strings leave here unsplit, with both
 * languages and the ** marks still inside, and word lists leave as one block of text whose first
 * and last lines are blank. A consumer therefore has to cut " | " into two parts for prose but
 * three for word rows.
 */
export default level;
