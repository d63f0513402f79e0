import type { ContentLocale, Course } from '../../app/content/dsl';
import type { Triple } from '../../app/content/kit';
import { starterKit } from '../../app/content/starter';
import { uzbekVocabulary as v } from './vocabulary';

/** The course isn't offered in Uzbek: the English text fills that place and is never shown. */
function ruEnTriple([ru, en]: readonly [ru: string, en: string]): Triple {
  return [ru, en, en];
}

const inUzbek = ['O‘zbekcha', 'O‘zbekcha'] as const;

export function uzbekStarterCourse(locale: ContentLocale): Course {
  const { unit, lesson, vocabLines, match, listen, howSay, whatMeans, build, choice, gap, truth, input } = starterKit(locale, 'uz-UZ', ruEnTriple);

  return {
    id: 'uzbek',
    units: [
      unit(
        ['Первые слова', 'First words'],
        [
          lesson(
            ['Буквы и звуки', 'Letters and sounds'],
            [
              [
                'По-узбекски пишут латинскими буквами, и каждая почти всегда читается одинаково. Две буквы могут быть одним звуком: **sh** — «ш», **ch** — «ч». В слове **shahar** («город») шесть букв, а звуков пять. Ударение обычно в конце: shahár.',
                'Uzbek is written in Latin letters, and each one nearly always keeps its sound. Two letters can make one sound: **sh** and **ch** work as in English. **Shahar** (“city”) has six letters but five sounds. The stress is usually at the end: shahár.',
              ],
              [
                'Буква **x** — это «х»: **xona** («комната»). Буквы **o** и **o‘** разные: **bor** («есть, имеется») звучит почти как «бар», а **bo‘r** («мел») ближе к «бур». С **o‘** начинается и **o‘n** — «десять». Буква **g‘** на конце слова **bog‘** («сад») похожа на французское «р».',
                'The letter **x** is the “ch” of Scottish “loch”: **xona** (“room”). **O** and **o‘** are two letters: **bor** (“there is”) has the vowel of British “hot”, **bo‘r** (“chalk”) that of “more”. **O‘n**, “ten”, begins with **o‘** too. The **g‘** in **bog‘** (“garden”) is like a French r.',
              ],
            ],
            vocabLines(v.tea, v.city, v.garden, v.room, v.snow, v.tenInWords),
            [
              match(
                [v.tea, v.city, v.garden, v.room],
                ['Choy похоже на «чай» не случайно: оба слова пришли из Китая.', 'Choy and “chai” sound alike for a reason: both words came from China.'],
              ),
              listen(
                v.city,
                [v.tea, v.garden, v.room],
                ['Shahar — город. Ударение на последнем слоге.', 'Shahar means “city”. The stress is on the last syllable.'],
              ),
              choice(
                ['Какое слово начинается с того же звука, что и «хор»?', 'Which word begins with the sound at the end of Scottish “loch”?'],
                ['xona', 'shahar', 'qor', 'choy'],
                [
                  'X читается как «х»: xona. Q в слове qor — это «к», только глубже в горле.',
                  'X is that sound: xona. The q in qor is a k made further back in the throat.',
                ],
              ),
              choice(
                ['Сколько звуков в слове choy?', 'How many sounds are there in the word choy?'],
                ['3', '4', '2', '5'],
                [
                  'Ch — один звук, дальше o и y: всего три. Букв в слове четыре.',
                  'Ch is one sound, then come o and y: three in all. The word has four letters.',
                ],
              ),
              truth(['На доске написано: bor, bo‘r. Эти два слова читаются одинаково.', 'The board says: bor, bo‘r. These two words sound the same.'], false, [
                'O и o‘ — разные буквы: bor — «есть, имеется», а bo‘r — «мел».',
                'O and o‘ are different letters: bor is “there is”, and bo‘r is “chalk”.',
              ]),
              input(
                [
                  'Напиши по-узбекски «десять». Знак можно набрать обычным апострофом.',
                  'Type the Uzbek word for “ten”. A plain apostrophe will do for the sign.',
                ],
                ['o‘n', 'ўн'],
                ['O‘n — десять. Без знака получится другая буква.', 'O‘n is “ten”. Without the sign it would be another letter.'],
                inUzbek,
              ),
            ],
          ),
          lesson(
            ['Привет и спасибо', 'Hello and thank you'],
            [
              [
                'Другу говорят **Salom!**, старшим и незнакомым — **Assalomu alaykum!** На прощание — **Xayr!** Чтобы извиниться или обратиться к прохожему, скажи **Kechirasiz**.',
                'Say **Salom!** to a friend and **Assalomu alaykum!** to older people and strangers. When you leave, say **Xayr!** To apologise or to stop a passer-by, say **Kechirasiz**.',
              ],
              [
                '**Rahmat** — «спасибо», **katta rahmat** — «большое спасибо». В ответ говорят **Arzimaydi**, «не за что». **Iltimos** — это «пожалуйста» только в просьбе, на спасибо так не отвечают.',
                '**Rahmat** is “thank you”, and **katta rahmat** is “thank you very much”. The reply is **Arzimaydi**, “you’re welcome”. **Iltimos**, “please”, is only for asking.',
              ],
            ],
            vocabLines(v.hi, v.hello, v.goodbye, v.seeYou, v.thanks, v.welcome, v.sorry, v.please),
            [
              match(
                [v.hi, v.thanks, v.sorry, v.goodbye],
                ['С этими четырьмя словами можно зайти в любую лавку и вежливо выйти.', 'With these four you can walk into any shop and leave it politely.'],
              ),
              listen(
                v.sorry,
                [v.hi, v.thanks, v.goodbye],
                [
                  'Kechirasiz — «извините». С этого слова начинают и вопрос к прохожему.',
                  'Kechirasiz means “excuse me”. It also opens a question to a stranger.',
                ],
              ),
              build(
                ['Большое спасибо!', 'Thank you very much!'],
                ['Katta', 'rahmat'],
                ['salom', 'iltimos'],
                ['Katta — «большой», rahmat — «спасибо».', 'Katta is “big”, and rahmat is “thanks”.'],
              ),
              howSay(
                v.goodbye,
                [v.hi, v.thanks, v.welcome],
                ['Xayr говорят, когда уходят, Salom — когда встречаются.', 'Xayr is for leaving, Salom for meeting.'],
              ),
              gap(
                ['Соседка благодарит тебя за помощь. Дополни ответ.', 'A neighbour thanks you for your help. Complete your reply.'],
                '— Katta rahmat! — ___!',
                ['Arzimaydi', 'Iltimos', 'Kechirasiz', 'Salom'],
                [
                  'На спасибо отвечают Arzimaydi. Iltimos говорят, когда сами о чём-то просят.',
                  'The answer to thanks is Arzimaydi. Iltimos is what you say when you ask for something.',
                ],
              ),
              input(
                ['Тебе подали чай. Напиши по-узбекски «спасибо», одним словом.', 'Somebody hands you tea. Type “thank you” in Uzbek, in one word.'],
                ['rahmat', 'раҳмат', 'рахмат'],
                ['Rahmat подходит всегда: и другу, и продавцу, и учителю.', 'Rahmat always works: for a friend, a shopkeeper or a teacher.'],
                inUzbek,
              ),
            ],
          ),
          lesson(
            ['Кто ты?', 'Who are you?'],
            [
              [
                '**Mening ismim Lola** — «меня зовут Лола», а дословно «моё имя — Лола». **Ismim** — «моё имя», **isming** — «твоё имя». Поэтому ребёнка спрашивают **Isming nima?**, а взрослого — **Ismingiz nima?**',
                '**Mening ismim Lola** means “my name is Lola”. **Ismim** is “my name” and **isming** “your name”. So you ask a child **Isming nima?** and an adult **Ismingiz nima?**',
              ],
              [
                'По-русски говорят просто «я врач», а по-узбекски нужно окончание: **Men shifokorman** — «я врач», **Sen shifokorsan** — «ты врач». После **u** окончания нет, и рода тоже: **U shifokor** — это и «он врач», и «она врач».',
                'There is no separate word for “am” or “are”, only an ending: **Men shifokorman**, “I’m a doctor”, **Sen shifokorsan**, “you’re a doctor”. **U** is both “he” and “she” and takes no ending: **U shifokor** fits a man and a woman.',
              ],
            ],
            vocabLines(v.i, v.you, v.heOrShe, v.we, v.youPolite, v.they),
            [
              build(
                ['Меня зовут Лола', 'My name is Lola'],
                ['Mening', 'ismim', 'Lola'],
                ['isming', 'sen'],
                ['Mening и ismim оба говорят «моё». Isming было бы «твоё имя».', 'Mening and ismim both say “my”. Isming would be “your name”.'],
              ),
              match([v.i, v.you, v.heOrShe, v.we], ['U — и он, и она: рода в узбекском нет.', 'U is both “he” and “she”: Uzbek has no gender.']),
              choice(
                ['В классе новая девочка. Как узнать её имя?', 'There is a new girl in class. How do you find out her name?'],
                ['Isming nima?', 'Ismim nima?', 'Isming Lola.', 'Ismim Lola.'],
                [
                  'Окончание -ing значит «твой»: isming — «твоё имя». Ismim nima? — «как меня зовут?»',
                  'The ending -ing means “your”: isming, “your name”. Ismim nima? would ask for your own.',
                ],
              ),
              truth(
                [
                  'Азиза — учительница, Тимур — учитель. О каждом из них можно сказать U o‘qituvchi.',
                  'Aziza is a teacher, and so is Temur. You can say U o‘qituvchi about either of them.',
                ],
                true,
                ['U значит и «он», и «она», а слово o‘qituvchi одно на всех.', 'U means both “he” and “she”, and o‘qituvchi is the same word for everybody.'],
              ),
              build(
                ['Я учитель', 'I’m a teacher'],
                ['Men', 'o‘qituvchiman'],
                ['o‘qituvchisan', 'mening'],
                ['О себе говорят с окончанием -man, о собеседнике — с -san.', 'You take -man for yourself and -san for the person you talk to.'],
              ),
              input(
                ['Sen talaba___ — «ты студент». Напиши только окончание.', 'Sen talaba___ means “you’re a student”. Type only the ending.'],
                ['san', 'talabasan', 'сан'],
                ['С sen окончание -san: talabasan. С men было бы talabaman.', 'Sen takes -san: talabasan. For “I” it would be talabaman.'],
              ),
            ],
          ),
          lesson(
            ['Числа', 'Numbers'],
            [
              [
                'Сначала идут сотни, потом десятки, потом единицы: **o‘n uch** — 13, **yigirma besh** — 25, **yuz o‘n** — 110. Никакого «и» между ними нет.',
                'Hundreds come first, then tens, then ones: **o‘n uch** is 13, **yigirma besh** 25, **yuz o‘n** 110. There is no “and” in between.',
              ],
              [
                'Когда считают вещи, к числу добавляют **-ta**, а вещь остаётся в единственном числе: **ikkita olma** — «два яблока», **beshta olma** — «пять яблок».',
                'When you count things, add **-ta** to the number and leave the thing in the singular: **ikkita olma**, “two apples”, **beshta olma**, “five apples”.',
              ],
            ],
            vocabLines(v.one, v.two, v.three, v.four, v.five, v.six, v.seven, v.eight, v.nine, v.ten, v.twenty, v.hundred),
            [
              match(
                [v.two, v.four, v.six, v.hundred],
                ['Yuz — сто. То же слово значит «лицо», но в счёте их не спутать.', 'Yuz is a hundred. The same word means “face”, but not when you count.'],
              ),
              listen(
                v.eight,
                [v.nine, v.seven, v.two],
                ['Sakkiz — 8. В to‘qqiz, девяти, слышно to‘q в начале.', 'Sakkiz is 8. Nine, to‘qqiz, begins with to‘q.'],
              ),
              input(
                ['Азиза живёт в квартире номер to‘qqiz. Какая цифра на двери?', 'Aziza lives in flat number to‘qqiz. Which digit is on the door?'],
                ['9'],
                ['To‘qqiz — 9. Восемь — sakkiz.', 'To‘qqiz is 9. Eight is sakkiz.'],
              ),
              choice(
                ['Малике сегодня 23 года. Какое число она назовёт?', 'Malika turns 23 today. Which number does she say?'],
                ['yigirma uch', 'uch yigirma', 'yigirma va uch', 'o‘n uch'],
                [
                  'Сначала двадцать, потом три: yigirma uch. Слово va («и») здесь лишнее.',
                  'First twenty, then three: yigirma uch. You don’t need va, “and”, here.',
                ],
              ),
              choice(
                ['К остановке едет автобус номер yuz yigirma. Что на нём написано?', 'Bus number yuz yigirma is coming. What does the sign on it say?'],
                ['120', '102', '100', '112'],
                ['Yuz — сто, yigirma — двадцать. 102 было бы yuz ikki.', 'Yuz is a hundred and yigirma twenty. 102 would be yuz ikki.'],
              ),
              gap(
                ['В пекарне ты берёшь три лепёшки. Дополни просьбу.', 'You are buying three loaves at a bakery. Complete the request.'],
                'Uchta ___, iltimos.',
                ['non', 'nonlar', 'nonda', 'nondan'],
                ['После числа слово стоит в единственном числе: uchta non.', 'After a number the word stays in the singular: uchta non.'],
              ),
            ],
          ),
        ],
      ),
      unit(
        ['Каждый день', 'Every day'],
        [
          lesson(
            ['Моя семья', 'My family'],
            [
              [
                'В узбекской семье важно, кто старше. Старший брат — **aka**, младший — **uka**. Старшая сестра — **opa**, младшая — **singil**. Отец — **ota**, мать — **ona**.',
                'In an Uzbek family it matters who is older. An older brother is **aka**, a younger one **uka**. An older sister is **opa**, a younger one **singil**. Father is **ota** and mother **ona**.',
              ],
              [
                '«Мой» — это **-m** на конце: **ona** — «мать», **onam** — «моя мама». А «у меня есть» — это **bor**: **Mening opam bor** — «у меня есть старшая сестра». Если нет, скажи **yo‘q**.',
                '“My” is an **-m** at the end: **ona**, “mother”, **onam**, “my mother”. To say that you have somebody, add **bor**: **Mening opam bor**, “I have an older sister”. If you don’t, say **yo‘q**.',
              ],
            ],
            vocabLines(v.father, v.mother, v.olderBrother, v.youngerBrother, v.olderSister, v.youngerSister, v.grandmother, v.grandfather),
            [
              match(
                [v.father, v.mother, v.olderBrother, v.youngerSister],
                ['Ota и ona отличаются одной буквой: t — папа, n — мама.', 'Ota and ona differ in one letter: t for dad, n for mum.'],
              ),
              listen(
                v.olderSister,
                [v.youngerSister, v.mother, v.olderBrother],
                ['Opa — старшая сестра. Так зовут и просто женщину постарше.', 'Opa is an older sister. It is also a friendly way to address an older woman.'],
              ),
              whatMeans(
                v.youngerBrother,
                [v.olderBrother, v.youngerSister, v.olderSister],
                ['Uka младше, aka старше: слова похожи, а роли разные.', 'An uka is younger, an aka is older: similar words, different roles.'],
              ),
              build(
                ['У меня есть старший брат', 'I have an older brother'],
                ['Mening', 'akam', 'bor'],
                ['akang', 'yo‘q'],
                ['Akam — «мой старший брат», akang — «твой».', 'Akam is “my older brother”, akang is “your older brother”.'],
              ),
              truth(['Лоле 10 лет, её сестре Малике 15. Лола зовёт Малику opa.', 'Lola is 10 and her sister Malika is 15. Lola calls Malika opa.'], true, [
                'Малика старше, поэтому она opa. Лола для неё — singil.',
                'Malika is older, so she is opa. To her, Lola is singil.',
              ]),
              input(
                ['Как по-узбекски «младший брат»? Напиши одно слово.', 'What is “younger brother” in Uzbek? Type one word.'],
                ['uka', 'ука'],
                ['Младший брат — uka, старший — aka.', 'A younger brother is uka, an older one aka.'],
                inUzbek,
              ),
            ],
          ),
          lesson(
            ['За столом', 'At the table'],
            [
              [
                'Назови, что тебе нужно, и добавь **bering** — «дайте»: **Suv bering** — «дайте воды». «Мне» — **menga**: **Menga non bering**. Со словом **iltimos** просьба звучит ещё мягче. А **oling** — «берите»: так угощают.',
                'Name what you need and add **bering**, “give”: **Suv bering**, “give me some water”. “To me” is **menga**: **Menga non bering**. The word **iltimos** makes it softer. **Oling** is “take some”: that is how people offer food.',
              ],
              [
                'Глагол ждёт до конца предложения. **Men non yeyman** — «я ем хлеб», дословно «я хлеб ем». **Men suv ichaman** — «я пью воду».',
                'The verb waits until the end of the sentence. **Men non yeyman** is “I eat bread”, word for word “I bread eat”. **Men suv ichaman** is “I drink water”.',
              ],
            ],
            vocabLines(v.tea, v.bread, v.water, v.milk, v.pilaf, v.apple),
            [
              match(
                [v.bread, v.water, v.milk, v.pilaf],
                ['Suv — вода, sut — молоко: различает их последний звук.', 'Suv is water and sut is milk: listen for the last sound.'],
              ),
              listen(v.tea, [v.water, v.milk, v.bread], ['Choy — чай. С него начинается любое гостеприимство.', 'Choy is tea. Every visit begins with it.']),
              build(
                ['Дайте мне чаю', 'Give me some tea'],
                ['Menga', 'choy', 'bering'],
                ['men', 'oling'],
                ['Menga — «мне», а глагол bering стоит в конце.', 'Menga is “to me”, and the verb bering comes last.'],
              ),
              choice(
                ['Хлеб лежит на другом конце стола. Как его попросить?', 'The bread is at the other end of the table. How do you ask for it?'],
                ['Non bering, iltimos.', 'Non oling, iltimos.', 'Suv bering, iltimos.', 'Suv oling, iltimos.'],
                [
                  'Bering — «дайте». Oling значит «берите», так предлагают хлеб другому.',
                  'Bering is “give”. Oling is “take some”, which offers the bread to somebody else.',
                ],
              ),
              gap(
                ['Что ты делаешь с чаем? Дополни.', 'What do you do with tea? Complete the sentence.'],
                'Men choy ___.',
                ['ichaman', 'yeyman', 'ichasan', 'yeysan'],
                ['Чай пьют: ichaman. Yeyman — «я ем», а ichasan говорят с sen.', 'You drink tea: ichaman. Yeyman is “I eat”, and ichasan goes with sen.'],
              ),
              truth(['В предложении «Men yeyman osh» слова стоят в обычном порядке.', 'The words in “Men yeyman osh” are in the usual order.'], false, [
                'Глагол обычно в конце: Men osh yeyman — «я ем плов».',
                'The verb usually comes last: Men osh yeyman, “I eat pilaf”.',
              ]),
            ],
          ),
          lesson(
            ['Дни и часы', 'Days and hours'],
            [
              [
                '**Kecha** — «вчера», **bugun** — «сегодня», **ertaga** — «завтра». Дни недели: **dushanba**, **seshanba**, **chorshanba**, **payshanba**, **juma**, **shanba**, **yakshanba**. Глагол не нужен: **Bugun juma** — «сегодня пятница».',
                '**Kecha** is “yesterday”, **bugun** “today” and **ertaga** “tomorrow”. The days from Monday to Sunday: **dushanba**, **seshanba**, **chorshanba**, **payshanba**, **juma**, **shanba**, **yakshanba**. You need no verb: **Bugun juma**, “today is Friday”.',
              ],
              [
                '«Который час?» — **Soat necha?** В ответе после **soat** стоит число: **Soat uch** — «три часа». «В три часа» — **soat uchda**.',
                '“What time is it?” is **Soat necha?** In the answer the number comes after **soat**: **Soat uch**, “it’s three o’clock”. “At three o’clock” is **soat uchda**.',
              ],
            ],
            vocabLines(v.yesterday, v.today, v.tomorrow, v.monday, v.friday, v.sunday),
            [
              match(
                [v.yesterday, v.today, v.tomorrow, v.friday],
                ['В слове bugun спрятаны bu («этот») и gun, то есть kun («день»).', 'Bugun hides bu, “this”, and kun, “day”, softened to -gun.'],
              ),
              listen(
                v.sunday,
                [v.friday, v.tomorrow, v.yesterday],
                ['Yakshanba — воскресенье, последний день недели.', 'Yakshanba is Sunday, the last day of the week.'],
              ),
              choice(
                ['Телефон разрядился. Как узнать у прохожего, который час?', 'Your phone is dead. How do you ask a passer-by for the time?'],
                ['Soat necha?', 'Soat qayerda?', 'Bugun soat uch.', 'Soat uchda?'],
                ['Necha — «сколько». Soat qayerda? значит «где часы?»', 'Necha is “how many”. Soat qayerda? asks where the clock is.'],
              ),
              build(
                ['Сегодня понедельник', 'Today is Monday'],
                ['Bugun', 'dushanba'],
                ['kecha', 'shanba'],
                ['Bugun — «сегодня», dushanba — «понедельник», а shanba — «суббота».', 'Bugun is “today” and dushanba “Monday”. Shanba is “Saturday”.'],
              ),
              truth(['Завтра dushanba. Значит, сегодня juma.', 'Tomorrow is dushanba, so today is juma.'], false, [
                'Перед понедельником идёт воскресенье, yakshanba. Juma — пятница.',
                'The day before Monday is Sunday, yakshanba. Juma is Friday.',
              ]),
              input(
                ['Ты зовёшь друга в гости на завтра. Напиши по-узбекски «завтра».', 'You are inviting a friend for tomorrow. Type “tomorrow” in Uzbek.'],
                ['ertaga', 'эртага'],
                ['Ertaga — «завтра». А «вчера» — kecha.', 'Ertaga is “tomorrow”. “Yesterday” is kecha.'],
                inUzbek,
              ),
            ],
          ),
          lesson(
            ['Сколько, где и откуда', 'How many, where and from where'],
            [
              [
                'Короткие окончания говорят, сколько, где и откуда. **-lar** — «много»: **bola** — «ребёнок», **bolalar** — «дети». **-da** — «где»: **uyda** — «дома». **-dan** — «откуда»: **uydan** — «из дома».',
                'Short endings do the work of small words. **-lar** makes many: **bola**, “child”, **bolalar**, “children”. **-da** says where: **uyda**, “at home”. **-dan** says from where: **uydan**, “from home”.',
              ],
              [
                'Место обычно стоит перед глаголом: **Lola maktabda o‘qiydi** — «Лола учится в школе». А о том, чего нет, говорят **yo‘q**: **Non yo‘q** — «хлеба нет».',
                'The place usually comes before the verb: **Lola maktabda o‘qiydi**, “Lola studies at school”. If something isn’t there, say **yo‘q**: **Non yo‘q**, “there is no bread”.',
              ],
            ],
            ['kitob → kitoblar', 'uy → uyda → uydan', 'Bolalar maktabda.'].join('\n'),
            [
              choice(
                ['Gul — «цветок». У тебя в руках целый букет. Как сказать «цветы»?', 'Gul is “flower”. You are holding a whole bunch. What is “flowers”?'],
                ['gullar', 'gulda', 'guldan', 'gulim'],
                ['Много — это -lar: gullar. Gulda значит «на цветке».', 'For more than one, add -lar: gullar. Gulda means “on a flower”.'],
              ),
              choice(
                ['Уроки кончились, и Тимур вышел на улицу. Откуда он идёт?', 'Lessons are over and Temur walks out. Where is he coming from?'],
                ['maktabdan', 'maktabda', 'maktablar', 'maktabim'],
                [
                  'Откуда — это -dan: maktabdan, «из школы». Maktabda он был до звонка.',
                  '“From” is -dan: maktabdan, “from school”. He was maktabda until the bell rang.',
                ],
              ),
              build(
                ['Дети дома', 'The children are at home'],
                ['Bolalar', 'uyda'],
                ['uydan', 'bola'],
                ['Детей несколько — -lar, а где они, говорит -da.', 'There are several children, so -lar, and -da says where they are.'],
              ),
              truth(['Официант отвечает: Osh yo‘q. Плов сегодня не закажешь.', 'The waiter says: Osh yo‘q. You can’t order pilaf today.'], true, [
                'Yo‘q — «нет», поэтому плова сегодня не будет.',
                'Yo‘q means “there isn’t any”, so no pilaf today.',
              ]),
              gap(
                ['Где работает Азиза? Дополни.', 'Where does Aziza work? Complete the word.'],
                'Aziza bank___ ishlaydi.',
                ['da', 'dan', 'lar', 'im'],
                ['На вопрос «где?» отвечает -da: bankda.', '“Where?” is answered with -da: bankda.'],
              ),
              input(
                ['Do‘st — «друг», do‘st___ — «друзья». Напиши только окончание.', 'Do‘st is “friend”, do‘st___ is “friends”. Type only the ending.'],
                ['lar', 'do‘stlar', 'лар'],
                ['Друзей много, поэтому -lar: do‘stlar.', 'There is more than one friend, so -lar: do‘stlar.'],
              ),
            ],
          ),
        ],
      ),
      unit(
        ['В городе', 'Around town'],
        [
          lesson(
            ['Где рынок?', 'Where is the market?'],
            [
              [
                'Слово **qayerda** («где») стоит после места: **Metro qayerda?** — «где метро?» В ответе часто звучит **yonida** — «рядом», и оно тоже стоит после: **Do‘kon metro yonida** — «магазин рядом с метро».',
                '**Qayerda**, “where”, comes after the place: **Metro qayerda?**, “where is the metro?” The answer often has **yonida**, “next to”, and it comes after the place too: **Do‘kon metro yonida**, “the shop is next to the metro”.',
              ],
              [
                'Куда — это окончание **-ga**: **Men bozorga boraman** — «я пойду на рынок». Не спутай его с **-da**: **Men bozordaman** — «я на рынке». Таксисту хватит одного слова: **Bozorga!**',
                '“To” is the ending **-ga**: **Men bozorga boraman**, “I’ll go to the market”. Don’t mix it up with **-da**: **Men bozordaman**, “I’m at the market”. One word is enough for a taxi driver: **Bozorga!**',
              ],
            ],
            `Bozor qayerda?\nDorixona metro yonida.\nMen mehmonxonaga boraman.\n${vocabLines(v.market, v.shop, v.pharmacy, v.hotel, v.stop)}`,
            [
              match(
                [v.market, v.shop, v.pharmacy, v.stop],
                ['В dorixona слышно dori («лекарство») и xona («комната»).', 'Dorixona is made of dori, “medicine”, and xona, “room”.'],
              ),
              listen(
                v.hotel,
                [v.pharmacy, v.market, v.shop],
                ['Mehmon — «гость», xona — «комната»: вместе гостиница.', 'Mehmon is “guest” and xona “room”: together a hotel.'],
              ),
              build(
                ['Где остановка?', 'Where is the bus stop?'],
                ['Bekat', 'qayerda'],
                ['bekatga', 'yonida'],
                ['Сначала место, потом qayerda.', 'First the place, then qayerda.'],
              ),
              choice(
                ['Такси остановилось. Как попросить отвезти тебя в гостиницу?', 'A taxi has stopped. How do you ask for a ride to the hotel?'],
                ['Mehmonxonaga, iltimos.', 'Mehmonxonada, iltimos.', 'Mehmonxonadan, iltimos.', 'Mehmonxona yonida.'],
                ['Куда — -ga: mehmonxonaga. С -dan тебя повезли бы из гостиницы.', '“To” is -ga: mehmonxonaga. With -dan you would be leaving the hotel.'],
              ),
              gap(
                [
                  'Ты объясняешь, где аптека: до школы два шага. Дополни.',
                  'You explain where the pharmacy is: two steps from the school. Complete the sentence.',
                ],
                'Dorixona maktab ___.',
                ['yonida', 'qayerda', 'boraman', 'bering'],
                ['Yonida — «рядом», и стоит оно после слова maktab.', 'Yonida is “next to”, and it comes after maktab.'],
              ),
              truth(
                [
                  'Друг пишет: Men bozorga boraman. Он уже стоит на рынке и выбирает дыню.',
                  'A friend texts: Men bozorga boraman. He is already at the market choosing a melon.',
                ],
                false,
                [
                  '-ga — «куда»: он только собирается туда. На рынке было бы bozorda.',
                  '-ga is “where to”: he isn’t there yet. At the market would be bozorda.',
                ],
              ),
            ],
          ),
          lesson(
            ['На рынке', 'At the market'],
            [
              [
                '**Bu qancha turadi?** — «сколько это стоит?» Цены на рынке считают тысячами, **ming**, а деньги называются **so‘m**: **o‘n ming so‘m** — «десять тысяч сумов».',
                '**Bu qancha turadi?** is “how much is this?” Prices come in thousands, **ming**, and the money is called **so‘m**: **o‘n ming so‘m**, “ten thousand soums”.',
              ],
              [
                '**Qimmat** — «дорого», **arzon** — «дёшево». Торговаться здесь нормально: **Arzonroq bo‘ladimi?** — «можно подешевле?» Если цена подошла, скажи **Mayli, olaman** — «ладно, беру».',
                '**Qimmat** is “expensive” and **arzon** “cheap”. Bargaining is normal here: **Arzonroq bo‘ladimi?**, “can you make it cheaper?” If the price suits you, say **Mayli, olaman**, “all right, I’ll take it”.',
              ],
            ],
            ['Bu qancha turadi?', 'O‘n ming so‘m.', 'Qimmat! Arzonroq bo‘ladimi?', 'Mayli, olaman.'].join('\n'),
            [
              match(
                [v.expensive, v.cheap, v.money, v.thousand],
                ['Qimmat и arzon — противоположности, их удобно учить парой.', 'Qimmat and arzon are opposites, so learn them as a pair.'],
              ),
              listen(v.price, [v.expensive, v.cheap, v.money], ['Narx — цена. Pul — сами деньги.', 'Narx is the price. Pul is the money itself.']),
              build(
                ['Сколько стоит?', 'How much is it?'],
                ['Qancha', 'turadi'],
                ['qayerda', 'olaman'],
                ['Qancha — «сколько», turadi — «стоит».', 'Qancha is “how much”, and turadi is “costs”.'],
              ),
              choice(
                ['Дыня хорошая, но дорогая. Как попросить уступить?', 'The melon is good, but expensive. How do you ask for a lower price?'],
                ['Arzonroq bo‘ladimi?', 'Qimmatroq bo‘ladimi?', 'Qancha turadi?', 'Mayli, olaman.'],
                [
                  'Arzonroq — «дешевле». Qimmatroq значит «дороже»: продавец удивится.',
                  'Arzonroq is “cheaper”. Qimmatroq is “more expensive”: the seller will be surprised.',
                ],
              ),
              gap(
                ['Продавец называет цену. Дополни.', 'The seller names the price. Complete the sentence.'],
                'Bu olma o‘n ming ___ turadi.',
                ['so‘m', 'narx', 'arzon', 'qimmat'],
                ['Цену называют в сумах: o‘n ming so‘m.', 'Prices are in soums: o‘n ming so‘m.'],
              ),
              input(
                [
                  'Лепёшка стоит besh ___ so‘m, то есть пять тысяч сумов. Напиши слово, которого не хватает.',
                  'A loaf costs besh ___ so‘m, which is five thousand soums. Type the missing word.',
                ],
                ['ming', 'besh ming', 'минг'],
                ['Ming — «тысяча»: besh ming so‘m.', 'Ming is “thousand”: besh ming so‘m.'],
                inUzbek,
              ),
            ],
          ),
          lesson(
            ['Что я делаю', 'What I do'],
            [
              [
                'Кто это делает, говорит конец глагола: **ishlayman** — «я работаю», **ishlaysan** — «ты работаешь», **ishlaydi** — «он или она работает». Перед окончанием стоит **-a-**, а после гласной **-y-**: **yozaman**, но **ishlayman**.',
                'The end of the verb says who is doing it: **ishlayman**, “I work”, **ishlaysan**, “you work”, **ishlaydi**, “he or she works”. Before the ending comes **-a-**, or **-y-** after a vowel: **yozaman**, but **ishlayman**.',
              ],
              [
                'Отрицание прячется внутри слова: **-ma-**. **Ishlamayman** — «я не работаю», **yozmayman** — «я не пишу». Отдельное слово не нужно.',
                '“Not” hides inside the word: **-ma-**. **Ishlamayman** is “I don’t work”, **yozmayman** “I don’t write”. No separate word is needed.',
              ],
            ],
            vocabLines(v.work, v.live, v.write, v.read, v.sleep),
            [
              match([v.work, v.live, v.write, v.sleep], ['Везде -man: это делаю я.', 'They all end in -man: I am the one doing it.']),
              listen(
                v.read,
                [v.write, v.sleep, v.work],
                ['O‘qiyman — «я читаю». Об учёбе говорят тем же словом.', 'O‘qiyman is “I read”. The same word is used for studying.'],
              ),
              build(
                ['Я живу в городе', 'I live in the city'],
                ['Men', 'shaharda', 'yashayman'],
                ['shahardan', 'yashaysan'],
                ['Где — -da, а глагол с окончанием -man стоит в конце.', '“In” is -da, and the verb with -man comes last.'],
              ),
              choice(
                ['Kunduzi … — «днём я не сплю». Какого слова не хватает?', 'Kunduzi … means “I don’t sleep in the daytime”. Which word is missing?'],
                ['uxlamayman', 'uxlayman', 'uxlamaysan', 'uxlaysan'],
                ['-ma- — это «не», -man — «я». Uxlamaysan — «ты не спишь».', '-ma- is “not”, and -man is “I”. Uxlamaysan is “you don’t sleep”.'],
              ),
              gap(
                ['Ты знакомишься с ровесником и спрашиваешь о работе. Дополни.', 'You meet somebody your age and ask about work. Complete the question.'],
                'Sen qayerda ___?',
                ['ishlaysan', 'ishlayman', 'ishlaydi', 'ishlamayman'],
                ['С sen глагол кончается на -san: ishlaysan.', 'With sen the verb ends in -san: ishlaysan.'],
              ),
              truth(['Сардор говорит: Men osh yemayman. Плов ему лучше не предлагать.', 'Sardor says: Men osh yemayman. Better not offer him pilaf.'], true, [
                'Yemayman — «не ем»: внутри слова стоит -ma-.',
                'Yemayman is “I don’t eat”: there is a -ma- inside.',
              ]),
            ],
          ),
          lesson(
            ['Вопросы', 'Questions'],
            [
              [
                'Вопросительное слово занимает место будущего ответа: **Sen qayerda yashaysan?** — **Men Buxoroda yashayman.** Так же работают **kim** («кто»), **nima** («что»), **qachon** («когда»), **nega** («почему»).',
                'A question word stands where the answer will be: **Sen qayerda yashaysan?**, “where do you live?”, **Men Buxoroda yashayman**, “I live in Bukhara”. **Kim** (“who”), **nima** (“what”), **qachon** (“when”) and **nega** (“why”) work the same way.',
              ],
              [
                'Чтобы спросить «да или нет», добавь **-mi**: **Bu choymi?** — «это чай?» Отвечают **ha** («да») или **yo‘q** («нет»). О возрасте: **Necha yoshdasan?** — «сколько тебе лет?», **O‘n yoshdaman** — «мне десять лет».',
                'For a yes-or-no question add **-mi**: **Bu choymi?**, “is this tea?” The answer is **ha**, “yes”, or **yo‘q**, “no”. To ask somebody’s age, say **Necha yoshdasan?** The answer: **O‘n yoshdaman**, “I’m ten”.',
              ],
            ],
            `Bu choymi? — Ha, choy.\nNecha yoshdasan? — O‘n ikki yoshdaman.\nSen nima o‘qiysan?\n${vocabLines(v.who, v.what, v.where, v.when, v.why, v.howMuch)}`,
            [
              match([v.who, v.what, v.when, v.why], ['Kim спрашивает о человеке, nima — о вещи.', 'The question about a person is kim, about a thing nima.']),
              listen(
                v.where,
                [v.when, v.howMuch, v.what],
                ['Qayerda — «где». В конце слышно знакомое -da.', 'Qayerda is “where”. You can hear the ending -da in it.'],
              ),
              build(
                ['Где ты живёшь?', 'Where do you live?'],
                ['Sen', 'qayerda', 'yashaysan'],
                ['yashayman', 'qachon'],
                ['Qayerda стоит на месте ответа, перед глаголом.', 'Qayerda takes the place of the answer, before the verb.'],
              ),
              choice(
                ['В чайнике что-то тёмное. Как уточнить, чай ли это?', 'There is something dark in the pot. How do you check whether it’s tea?'],
                ['Bu choymi?', 'Bu choy.', 'Bu choy qayerda?', 'Choy qancha turadi?'],
                [
                  '-mi превращает слова в вопрос «да или нет». Bu choy без него — утверждение.',
                  '-mi turns it into a yes-or-no question. Without it, Bu choy says that it is tea.',
                ],
              ),
              gap(
                ['По ответу пойми вопрос. Дополни.', 'The answer tells you what was asked. Complete the question.'],
                '— ___ kelasan? — Ertaga.',
                ['Qachon', 'Qancha', 'Kim', 'Nega'],
                ['Ertaga — «завтра», значит, спросили «когда?»: qachon.', 'Ertaga is “tomorrow”, so the question was “when?”: qachon.'],
              ),
              truth(
                [
                  'Тебя спросили: Necha yoshdasan? Если тебе пятнадцать, подойдёт ответ O‘n besh yoshdaman.',
                  'Somebody asks: Necha yoshdasan? If you are fifteen, you can say O‘n besh yoshdaman.',
                ],
                true,
                ['Спрашивают возраст, а o‘n besh — это пятнадцать.', 'They want to know your age, and o‘n besh is fifteen.'],
              ),
            ],
          ),
        ],
      ),
    ],
  };
}
