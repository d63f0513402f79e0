import { type ContentLocale, makeLesson, makeUnit, type Unit } from '../../app/content/dsl';
import { languageKit, makeVocabEntry, type Triple } from '../../app/content/kit';

const word = (text: string, ru: string, uz: string) => makeVocabEntry(text, undefined, ru, uz, text);
const number = (text: string, digits: string) => word(text, digits, digits);

const family = {
  mother: word('mother', 'мама', 'ona'),
  father: word('father', 'папа', 'ota'),
  sister: word('sister', 'сестра', 'opa, singil'),
  brother: word('brother', 'брат', 'aka, uka'),
  son: word('son', 'сын', 'o‘g‘il'),
  daughter: word('daughter', 'дочь', 'qiz'),
  grandmother: word('grandmother', 'бабушка', 'buvi'),
  grandfather: word('grandfather', 'дедушка', 'bobo'),
  parents: word('parents', 'родители', 'ota-ona'),
};

const days = {
  yesterday: word('yesterday', 'вчера', 'kecha'),
  today: word('today', 'сегодня', 'bugun'),
  tomorrow: word('tomorrow', 'завтра', 'ertaga'),
  weekend: word('weekend', 'выходные', 'dam olish kunlari'),
  morning: word('morning', 'утро', 'tong'),
  evening: word('evening', 'вечер', 'oqshom'),
  night: word('night', 'ночь', 'tun'),
  week: word('week', 'неделя', 'hafta'),
};

const food = {
  bread: word('bread', 'хлеб', 'non'),
  water: word('water', 'вода', 'suv'),
  milk: word('milk', 'молоко', 'sut'),
  apple: word('apple', 'яблоко', 'olma'),
  juice: word('juice', 'сок', 'sharbat'),
  tea: word('tea', 'чай', 'choy'),
  soup: word('soup', 'суп', 'sho‘rva'),
};

const routine = {
  getUp: word('get up', 'вставать', 'o‘rnidan turmoq'),
  work: word('work', 'работать', 'ishlamoq'),
  cook: word('cook', 'готовить еду', 'ovqat pishirmoq'),
  sleep: word('sleep', 'спать', 'uxlamoq'),
  study: word('study', 'учиться', 'o‘qimoq'),
};

const town = {
  shop: word('shop', 'магазин', 'do‘kon'),
  school: word('school', 'школа', 'maktab'),
  hospital: word('hospital', 'больница', 'kasalxona'),
  market: word('market', 'рынок, базар', 'bozor'),
  pharmacy: word('pharmacy', 'аптека', 'dorixona'),
  library: word('library', 'библиотека', 'kutubxona'),
  street: word('street', 'улица', 'ko‘cha'),
  station: word('station', 'вокзал, станция', 'vokzal, bekat'),
};

const transport = {
  train: word('train', 'поезд', 'poyezd'),
  car: word('car', 'машина', 'mashina'),
  plane: word('plane', 'самолёт', 'samolyot'),
  bike: word('bike', 'велосипед', 'velosiped'),
  bus: word('bus', 'автобус', 'avtobus'),
  ship: word('ship', 'корабль', 'kema'),
};

const prices = {
  price: word('price', 'цена', 'narx'),
  money: word('money', 'деньги', 'pul'),
  cheap: word('cheap', 'дешёвый', 'arzon'),
  expensive: word('expensive', 'дорогой', 'qimmat'),
  fifty: number('fifty', '50'),
  thirty: number('thirty', '30'),
  ninety: number('ninety', '90'),
  hundred: number('a hundred', '100'),
};

const weather = {
  rain: word('rain', 'дождь', 'yomg‘ir'),
  snow: word('snow', 'снег', 'qor'),
  wind: word('wind', 'ветер', 'shamol'),
  sun: word('sun', 'солнце', 'quyosh'),
  warm: word('warm', 'тёплый', 'iliq'),
  hot: word('hot', 'жаркий, горячий', 'issiq'),
  cold: word('cold', 'холодный', 'sovuq'),
};

const hobbies = {
  dancing: word('dancing', 'танцы', 'raqsga tushish'),
  drawing: word('drawing', 'рисование', 'rasm chizish'),
  swimming: word('swimming', 'плавание', 'suzish'),
  singing: word('singing', 'пение', 'qo‘shiq aytish'),
  reading: word('reading', 'чтение', 'kitob o‘qish'),
  cooking: word('cooking', 'приготовление еды', 'ovqat pishirish'),
};

const belongings = {
  dog: word('dog', 'собака', 'it'),
  cat: word('cat', 'кошка', 'mushuk'),
  key: word('key', 'ключ', 'kalit'),
  watch: word('watch', 'наручные часы', 'qo‘l soati'),
  fish: word('fish', 'рыба, рыбка', 'baliq'),
};

const abilities = {
  help: word('help', 'помогать', 'yordam bermoq'),
  speak: word('speak', 'говорить', 'gapirmoq'),
  play: word('play', 'играть', 'o‘ynamoq'),
  wait: word('wait', 'ждать', 'kutmoq'),
  drive: word('drive', 'водить машину', 'mashina haydamoq'),
};

const questions = {
  who: word('who', 'кто', 'kim'),
  where: word('where', 'где, куда', 'qayerda, qayerga'),
  when: word('when', 'когда', 'qachon'),
  why: word('why', 'почему, зачем', 'nega, nima uchun'),
  how: word('how', 'как', 'qanday'),
  what: word('what', 'что', 'nima'),
};

/** Units 3 to 5: everyday life, the town and the learner's own story. */
export function englishStarterUnits(locale: ContentLocale): Unit[] {
  const kit = languageKit(locale, 'en-US');
  const { Q, T, F, G } = kit;
  const pick = (ru: string, uz: string) => kit.t(ru, uz, uz);
  const both = (ru: string, uz: string): Triple => [ru, uz, uz];
  const fill = pick('Дополни предложение.', 'Gapni to‘ldir.');
  const placeholder = pick('По-английски', 'Inglizcha');

  return [
    makeUnit(
      'Every day',
      [
        makeLesson(
          pick('Моя семья', 'Mening oilam'),
          [
            pick(
              'Мама — mother, папа — father, сестра — sister, брат — brother. Бабушка — grandmother, дедушка — grandfather. Дочь — daughter, сын — son, а родители вместе — parents.',
              'Ona — mother, ota — father, birga esa parents. Buvi — grandmother, bobo — grandfather, o‘g‘il — son, qiz — daughter. Inglizlar katta-kichikni ajratmaydi: opa ham, singil ham sister, aka ham, uka ham brother.',
            ),
            pick(
              'Слова my («мой») и your («твой») не меняются: my brother, my sister, my parents. Одного человека представляй словами This is, нескольких — These are: These are my parents.',
              'Mening — my, sening — your: my brother, your sister. Bir kishini This is deb tanishtir, bir nechta kishini esa These are deb: These are my parents.',
            ),
          ],
          ['This is my mother.', 'These are my parents.', 'My brother is ten.', 'Is this your sister?'].join('\n'),
          [
            kit.match(
              [family.mother, family.father, family.sister, family.brother],
              both(
                'Mother, father и brother кончаются одинаково, на -ther. Их различает начало слова.',
                'Mother, father va brother bir xil tugaydi: -ther. Ularni so‘zning boshidan ajratasan.',
              ),
            ),
            kit.listen(
              family.son,
              [family.daughter, family.grandfather, family.parents],
              both('Son — это сын. Пишется с o, а слышится почти «сан».', 'Son — o‘g‘il. O harfi bilan yoziladi, lekin «san»ga yaqin eshitiladi.'),
            ),
            kit.build(
              both('Это мой папа', 'Bu mening otam'),
              ['This', 'is', 'my', 'father'],
              ['your', 'are'],
              'This is my father.',
              both('Папа один, поэтому This is. «Мой» — my, а your значит «твой».', 'Ota bitta, shuning uchun This is. Mening — my, your esa — sening.'),
            ),
            kit.howSay(
              family.grandfather,
              [family.grandmother, family.father, family.mother],
              both(
                'Grand добавляют к father и mother: grandfather — дедушка, grandmother — бабушка.',
                'Father va mother oldiga grand qo‘shiladi: grandfather — bobo, grandmother — buvi.',
              ),
            ),
            G(
              fill,
              'Malika is ten. She is my ___.',
              ['sister', 'brother', 'mother', 'father'],
              0,
              pick(
                'She — это «она», но маме не может быть десять лет. Значит, sister.',
                'She ayol yoki qiz haqida aytiladi. O‘n yoshli qiz ona bo‘lolmaydi, demak, sister.',
              ),
            ),
            F(
              pick(
                'У вас с ним одни родители. Кто он тебе? Напиши одно английское слово.',
                'U o‘g‘il bola, ikkalangizning ota-onangiz bitta. U senga kim bo‘ladi? Bitta inglizcha so‘z yoz.',
              ),
              ['brother', 'my brother'],
              pick('Это брат — brother. О девочке было бы sister.', 'Aka ham, uka ham brother. Qiz bola bo‘lsa, sister bo‘lardi.'),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Дни недели и время', 'Hafta kunlari va vaqt'),
          [
            pick(
              'С днём недели говори on, с часом — at: on Sunday («в воскресенье»), at seven («в семь»). Суббота и воскресенье вместе называются weekend — «выходные».',
              'Hafta kuni bilan on, soat bilan at de: on Sunday («yakshanba kuni»), at seven («soat yettida»). Shanba va yakshanba birga weekend deyiladi — «dam olish kunlari».',
            ),
            pick(
              'Yesterday — «вчера», today — «сегодня», tomorrow — «завтра». Перед ними нет ни on, ни at: See you tomorrow! («До завтра!») Неделя — week, утро — morning, вечер — evening, ночь — night.',
              'Yesterday — «kecha», today — «bugun», tomorrow — «ertaga». Ularning oldida on ham, at ham turmaydi: See you tomorrow! («Ertaga ko‘rishguncha!») Hafta — week, tong — morning, oqshom — evening, tun — night.',
            ),
          ],
          ['Today is Friday.', 'See you tomorrow!', 'The film is on Sunday.', 'What time is the film? — At seven.'].join('\n'),
          [
            kit.match(
              [days.yesterday, days.today, days.tomorrow, days.weekend],
              both(
                'В yesterday и today слышно day — «день». В weekend спрятаны week («неделя») и end («конец»).',
                'Yesterday va today ichida day («kun») bor. Weekend esa week («hafta») va end («oxir») so‘zlaridan tuzilgan.',
              ),
            ),
            kit.listen(
              days.evening,
              [days.morning, days.night, days.week],
              both(
                'Evening — вечер. Слово morning («утро») звучит похоже в конце, но начинается с m.',
                'Evening — oqshom. Morning («tong») so‘zining oxiri ham shunday eshitiladi, lekin u m bilan boshlanadi.',
              ),
            ),
            Q(
              pick('Today is Tuesday. Какой день был yesterday?', 'Today is Tuesday. Yesterday qaysi kun edi?'),
              ['Monday', 'Wednesday', 'Thursday', 'Sunday'],
              0,
              pick(
                'Yesterday — вчера. Перед вторником идёт понедельник, Monday, а Wednesday наступит завтра.',
                'Yesterday — kecha. Seshanbadan oldin dushanba keladi: Monday. Wednesday esa ertaga bo‘ladi.',
              ),
            ),
            kit.build(
              both('Увидимся в воскресенье', 'Yakshanba kuni ko‘rishamiz'),
              ['See', 'you', 'on', 'Sunday'],
              ['at', 'in'],
              'See you on Sunday.',
              both(
                'Воскресенье — день недели, поэтому on. At нужно для часа: at nine.',
                'Yakshanba — hafta kuni, shuning uchun on. At soat bilan aytiladi: at nine.',
              ),
            ),
            G(
              fill,
              'The film is on Friday ___ seven.',
              ['at', 'on', 'in', 'to'],
              0,
              pick(
                'Seven — это час, а перед часом стоит at. On говорят о дне: on Friday.',
                'Seven bu yerda soatni bildiradi, soat oldida at turadi. On kun bilan aytiladi: on Friday.',
              ),
            ),
            F(
              pick(
                'Как назвать субботу и воскресенье вместе? Напиши одно английское слово.',
                'Shanba va yakshanba birga nima deyiladi? Bitta inglizcha so‘z yoz.',
              ),
              ['weekend', 'weekends'],
              pick('Это weekend, «конец недели». Пишется слитно.', 'Bu weekend, ya’ni «hafta oxiri». Qo‘shib yoziladi.'),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Еда и напитки', 'Taom va ichimliklar'),
          [
            pick(
              'Хлеб — bread, суп — soup, яблоко — apple. Пить можно water («воду»), tea («чай»), milk («молоко») и juice («сок»). Немного чего-то — some: some bread, some water.',
              'Non — bread, sho‘rva — soup, olma — apple. Ichimliklar: water («suv»), tea («choy»), milk («sut») va juice («sharbat»). Bir oz narsa so‘rasang, some de: some bread, some water.',
            ),
            pick(
              'В кафе проси так: Can I have some tea, please? («Можно мне чаю?») Слово please делает просьбу вежливой. Предлагают так: Would you like some juice? («Хочешь соку?»)',
              'Kafeda shunday so‘ra: Can I have some tea, please? («Menga choy bersangiz») Please iltimosni muloyim qiladi. Biror narsa taklif qilsang, bunday de: Would you like some juice? («Sharbat ichasanmi?»)',
            ),
          ],
          ['Can I have some soup, please?', 'I like apples.', 'Would you like some tea? — Yes, please.'].join('\n'),
          [
            kit.match(
              [food.bread, food.water, food.milk, food.apple],
              both(
                'Bread едят с супом, water пьют из стакана, milk даёт корова, а apple растёт на дереве.',
                'Bread tandirda yopiladi, water buloqdan chiqadi, milk sigirdan olinadi, apple daraxtda o‘sadi.',
              ),
            ),
            kit.listen(
              food.juice,
              [food.tea, food.soup, food.water],
              both('Juice — сок. Буква i в нём не слышна: «джус».', 'Juice — sharbat. Undagi i harfi o‘qilmaydi: «jus».'),
            ),
            kit.build(
              both('Немного хлеба и молока, пожалуйста (сначала хлеб)', 'Bir oz non va sut bering, iltimos (avval non)'),
              ['Some', 'bread', 'and', 'milk', 'please'],
              ['a', 'apple'],
              'Some bread and milk, please.',
              both(
                '«Немного» — some. Артикль a не подходит: хлеб и молоко по-английски не считают штуками.',
                '«Bir oz» — some. Bu yerda a artikli bo‘lmaydi: inglizchada non bilan sut donalab sanalmaydi.',
              ),
            ),
            Q(
              pick('К тебе пришёл гость. Как предложить ему сок?', 'Uyingga mehmon keldi. Unga sharbatni qanday taklif qilasan?'),
              ['Would you like some juice?', 'Can I have some juice, please?', 'Would you like some water?', 'Can I have some water, please?'],
              0,
              pick(
                'Угощают словами Would you like …? А Can I have …? просит сок для себя.',
                'Mehmonga Would you like …? deb taklif qilasan. Can I have …? desang, sharbatni o‘zingga so‘ragan bo‘lasan.',
              ),
            ),
            G(
              fill,
              'Can I ___ an apple, please?',
              ['have', 'like', 'open', 'close'],
              0,
              pick(
                'Просят словами Can I have. Like значит «нравиться», в такой просьбе его нет.',
                'Biror narsani Can I have deb so‘raysan. Like — yoqtirmoq, bunday iltimosda u ishlatilmaydi.',
              ),
            ),
            F(
              pick('По-русски хлеб, по-узбекски non. А по-английски?', 'O‘zbekcha non, ruscha xleb. Inglizcha-chi?'),
              ['bread'],
              pick('Это bread. Пишется ea, а слышится короткое «э».', 'Bu bread. Yozuvda ea, aytganda qisqa «e».'),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Мой день', 'Mening kunim'),
          [
            pick(
              'О том, что делаешь каждый день, говори просто глаголом: I get up at seven («я встаю в семь»). Study — «учиться», work — «работать», cook — «готовить еду», sleep — «спать».',
              'Har kuni qiladigan ishingni oddiy fe’l bilan ayt: I get up at seven («soat yettida turaman»). Study — «o‘qimoq», work — «ishlamoq», cook — «ovqat pishirmoq», sleep — «uxlamoq».',
            ),
            pick(
              'Если говоришь об одном человеке или звере, но не о себе и не о собеседнике, добавь к глаголу -s: My father cooks. My cat sleeps. С I, you, we и they глагол не меняется: We work every day.',
              'Boshqa bir kishi yoki hayvon haqida gapirsang, fe’lga -s qo‘sh: My father cooks. My cat sleeps. I, you, we va they bilan fe’l o‘zgarmaydi: We work every day.',
            ),
          ],
          ['I get up at seven.', 'My father cooks dinner.', 'My cat sleeps all day.', 'What time do you get up? — At seven.'].join('\n'),
          [
            kit.match(
              [routine.getUp, routine.work, routine.cook, routine.sleep],
              both(
                'Get up состоит из двух слов. Up значит «вверх»: вставая, мы поднимаемся с кровати.',
                'Get up ikki so‘zdan iborat: up — «yuqoriga». Uyg‘onib, yotgan joyingdan turasan.',
              ),
            ),
            kit.listen(
              routine.study,
              [routine.work, routine.cook, routine.sleep],
              both('Study — учиться. Похоже на student: это тот, кто учится.', 'Study — o‘qimoq. Student so‘ziga o‘xshaydi: student o‘qiydi.'),
            ),
            kit.build(
              both('Я встаю в шесть', 'Men soat oltida turaman'),
              ['I', 'get', 'up', 'at', 'six'],
              ['gets', 'on'],
              'I get up at six.',
              both('С I глагол без -s: get up. Час называют с at.', 'I bilan fe’l -s olmaydi: get up. Soat oldida at turadi.'),
            ),
            G(
              fill,
              'My grandmother ___ soup every day.',
              ['cooks', 'cook', 'works', 'work'],
              0,
              pick(
                'Бабушка — это «она», поэтому к cook добавляется -s. Works значит «работает».',
                'Gap bitta kishi haqida, shuning uchun cook -s oladi. Works esa «ishlaydi» degani.',
              ),
            ),
            Q(
              pick('Как сказать «Они учатся каждый день»?', '«Ular har kuni o‘qiydi» qanday aytiladi?'),
              ['They study every day.', 'We study every day.', 'They work every day.', 'We work every day.'],
              0,
              pick('Они — they, учиться — study. We значит «мы», а work — «работать».', 'Ular — they, o‘qimoq — study. We — «biz», work esa «ishlamoq».'),
            ),
            T(
              pick('В предложении «My dog sleep all day» не хватает одной буквы.', '«My dog sleep all day» gapida bitta harf yetishmaydi.'),
              true,
              pick('Собака одна, значит, нужна буква s: My dog sleeps all day.', 'Gap bitta it haqida, demak, s harfi kerak: My dog sleeps all day.'),
            ),
          ],
        ),
      ],
      [
        pick('This is my sister. These are my parents: так представляют семью', 'This is my sister. These are my parents: oilang shunday tanishtiriladi'),
        pick('on Sunday, но at seven', 'on Sunday, lekin at seven'),
        pick('Can I have some tea, please? — вежливая просьба', 'Can I have some tea, please? — muloyim iltimos'),
        pick('I work, но he works и she works', 'I work, lekin he works va she works'),
      ],
    ),
    makeUnit(
      'Around town',
      [
        makeLesson(
          pick('Где это в городе?', 'Bu shaharning qayerida?'),
          [
            pick(
              'Школа — school, магазин — shop, рынок — market, больница — hospital, аптека — pharmacy, библиотека — library, вокзал — station, улица — street. К прохожему обращайся так: Excuse me, where is the market?',
              'Maktab — school, do‘kon — shop, bozor — market, kasalxona — hospital, dorixona — pharmacy, kutubxona — library, vokzal — station, ko‘cha — street. O‘tkinchidan shunday so‘ra: Excuse me, where is the market?',
            ),
            pick(
              'Next to — «рядом с», opposite — «напротив»: The shop is next to the school. The library is opposite the park. После next стоит to, а после opposite ничего добавлять не надо.',
              'Next to — «yonida», opposite — «ro‘parasida»: The shop is next to the school. The library is opposite the park. Next so‘zidan keyin to keladi, opposite so‘zidan keyin esa hech narsa qo‘shilmaydi.',
            ),
          ],
          ['Excuse me, where is the station?', 'The shop is next to the school.', 'The library is opposite the park.'].join('\n'),
          [
            kit.match(
              [town.shop, town.school, town.hospital, town.market],
              both(
                'Shop — обычный магазин, а market — рынок с рядами прилавков. В hospital лечат, в school учат.',
                'Shop — oddiy do‘kon, market — rastalari ko‘p bozor. Hospital — davolanadigan, school — o‘qiydigan joy.',
              ),
            ),
            kit.listen(
              town.pharmacy,
              [town.library, town.street, town.station],
              both(
                'Pharmacy — аптека. Буквы ph читаются как «ф», поэтому слово похоже на «фармацевт».',
                'Pharmacy — dorixona. Ph harflari «f» deb o‘qiladi: «farmatsevt» so‘ziga o‘xshaydi.',
              ),
            ),
            kit.build(
              both('Где библиотека?', 'Kutubxona qayerda?'),
              ['Where', 'is', 'the', 'library'],
              ['are', 'what'],
              'Where is the library?',
              both('О месте спрашивают where. Библиотека одна, поэтому is.', 'Joyni where bilan so‘raysan. Kutubxona bitta, shuning uchun is.'),
            ),
            Q(
              pick(
                'Скоро твой поезд, а дороги ты не знаешь. Что спросить у прохожего?',
                'Poyezding hademay jo‘naydi, yo‘lni esa bilmaysan. O‘tkinchidan nima deb so‘raysan?',
              ),
              ['Excuse me, where is the station?', 'Excuse me, where is the market?', 'Excuse me, where is the library?', 'Excuse me, where is the pharmacy?'],
              0,
              pick('Поезд уходит с вокзала, а вокзал — station. Market — это рынок.', 'Poyezd vokzaldan jo‘naydi, vokzal esa station. Market — bozor.'),
            ),
            G(
              fill,
              'The pharmacy is ___ the hospital.',
              ['opposite', 'next', 'to', 'from'],
              0,
              pick(
                'Opposite («напротив») обходится без to. А после next здесь нужно to: next to the hospital.',
                'Opposite («ro‘parasida») to so‘zisiz keladi. Next esa to bilan birga aytiladi: next to the hospital.',
              ),
            ),
            F(
              pick(
                'Здесь есть классы, звонки и перемены. Напиши это место по-английски.',
                'Bu yerda sinflar, qo‘ng‘iroq va tanaffus bor. Shu joyni inglizcha yoz.',
              ),
              ['school'],
              pick('Это school. После s стоит ch, а читается «к».', 'Bu school. S dan keyin ch yoziladi, lekin «k» deb o‘qiladi.'),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Транспорт и дорога', 'Transport va yo‘l'),
          [
            pick(
              'На чём едешь, говори с by и без the: by bus («на автобусе»), by train («на поезде»), by car («на машине»). Ещё есть bike («велосипед»), plane («самолёт») и ship («корабль»).',
              'Nimada borishingni by bilan ayt, the qo‘shma: by bus («avtobusda»), by train («poyezdda»), by car («mashinada»). Yana bike («velosiped»), plane («samolyot») va ship («kema») bor.',
            ),
            pick(
              'Дорогу узнают так: How do I get to the station? («Как мне дойти до вокзала?») Тебе ответят: Go straight («иди прямо»), turn left («поверни налево»), turn right («поверни направо»).',
              'Yo‘lni shunday so‘ra: How do I get to the station? («Vokzalga qanday boraman?») Javobi shunday bo‘ladi: Go straight («to‘g‘riga yur»), turn left («chapga buril»), turn right («o‘ngga buril»).',
            ),
          ],
          ['I go to work by train.', 'How do I get to the market?', 'Go straight and turn left.'].join('\n'),
          [
            kit.match(
              [transport.train, transport.car, transport.plane, transport.bike],
              both(
                'Plane и train похожи буквами, но plane летит, а train едет по рельсам.',
                'Plane bilan trainning harflari o‘xshash, lekin plane uchadi, train relsda yuradi.',
              ),
            ),
            kit.listen(
              transport.bus,
              [transport.ship, transport.train, transport.car],
              both('Bus — автобус. Английское слово короче нашего: в нём нет «авто».', 'Bus — avtobus. Inglizchasi qisqaroq: so‘zning faqat oxiri qolgan.'),
            ),
            kit.build(
              both('Я езжу домой на автобусе', 'Men uyga avtobusda boraman'),
              ['I', 'go', 'home', 'by', 'bus'],
              ['goes', 'with'],
              'I go home by bus.',
              both('«На автобусе» — by bus. Перед home не нужен to: go home.', '«Avtobusda» — by bus. Home oldiga to qo‘yilmaydi: go home.'),
            ),
            Q(
              pick(
                'Туристу надо сначала повернуть налево, а потом идти прямо. Что ты ему скажешь?',
                'Sayyoh avval chapga burilib, keyin to‘g‘riga yurishi kerak. Unga nima deysan?',
              ),
              ['Turn left and go straight.', 'Turn right and go straight.', 'Go straight and turn left.', 'Go straight and turn right.'],
              0,
              pick('Налево — turn left, прямо — go straight. Right — это уже направо.', 'Chapga — turn left, to‘g‘riga — go straight. Right esa o‘ng tomon.'),
            ),
            G(
              fill,
              'How do I get to the market? — Go to the station and ___ right.',
              ['turn', 'get', 'have', 'like'],
              0,
              pick(
                'Поверни направо — turn right. Слово get нужно в вопросе о дороге: How do I get to …?',
                'O‘ngga buril — turn right. Get yo‘l so‘raganda kerak: How do I get to …?',
              ),
            ),
            T(
              pick('В предложении «She goes to school by the car» есть лишнее слово.', '«She goes to school by the car» gapida ortiqcha so‘z bor.'),
              true,
              pick('Лишнее слово — the. После by сразу идёт транспорт: by car.', 'Ortiqcha so‘z — the. By dan keyin darrov transport keladi: by car.'),
            ),
          ],
        ),
        makeLesson(
          pick('Покупки и цены', 'Xarid va narxlar'),
          [
            pick(
              'Цену (price) узнают так: How much is it? Десятки кончаются на -ty: twenty — 20, thirty — 30, forty — 40, fifty — 50, sixty — 60, seventy — 70, eighty — 80, ninety — 90. Сто — a hundred.',
              'Narxni (price) How much is it? deb so‘ra. O‘nliklar -ty bilan tugaydi: twenty — 20, thirty — 30, forty — 40, fifty — 50, sixty — 60, seventy — 70, eighty — 80, ninety — 90. Yuz — a hundred.',
            ),
            pick(
              'Дешёвый — cheap, дорогой — expensive, слишком дорого — too expensive. Деньги — money. Если хочешь заплатить картой, спроси: Can I pay by card? Наличными — in cash.',
              'Arzon — cheap, qimmat — expensive, haddan tashqari qimmat — too expensive. Pul — money. Karta bilan to‘lamoqchi bo‘lsang, so‘ra: Can I pay by card? Naqd pul bilan — in cash.',
            ),
          ],
          ['How much is this bag? — It’s thirty dollars.', 'This phone is too expensive.', 'Can I pay by card?'].join('\n'),
          [
            kit.match(
              [prices.price, prices.money, prices.cheap, prices.expensive],
              both(
                'Cheap и expensive — противоположности. Price — цена вещи, money — то, чем платишь.',
                'Cheap bilan expensive — teskari ma’noli so‘zlar. Price — narsaning narxi, money — to‘laydigan puling.',
              ),
            ),
            kit.listen(
              prices.fifty,
              [prices.thirty, prices.ninety, prices.hundred],
              both('Fifty — 50. Начало похоже на five, только вместо v стоит f.', 'Fifty — 50. U five so‘ziga o‘xshab boshlanadi, faqat v o‘rnida f bor.'),
            ),
            kit.build(
              both('Сколько это стоит?', 'Bu qancha turadi?'),
              ['How', 'much', 'is', 'it'],
              ['many', 'are'],
              'How much is it?',
              both('О цене спрашивают how much. How many — это «сколько штук».', 'Narxni how much bilan so‘raysan. How many esa «nechta» degani.'),
            ),
            Q(
              pick(
                'На ценнике $40. Покупатель спрашивает: How much is it? Что ответить?',
                'Narx yorlig‘ida $40 yozilgan. Xaridor so‘radi: How much is it? Nima deysan?',
              ),
              ['It’s forty dollars.', 'It’s fourteen dollars.', 'It’s fifty dollars.', 'It’s fifteen dollars.'],
              0,
              pick('Forty — 40, ведь десятки кончаются на -ty. Fourteen — это 14.', 'Forty — 40, chunki o‘nliklar -ty bilan tugaydi. Fourteen esa 14.'),
            ),
            G(
              fill,
              'I have ten dollars, and this bag is thirty. It’s too ___.',
              ['expensive', 'cheap', 'old', 'new'],
              0,
              pick(
                'Сумка стоит 30, а денег только 10. Это слишком дорого: too expensive. Cheap — «дёшево».',
                'Sumka 30 turadi, pul esa atigi 10. Bu haddan tashqari qimmat: too expensive. Cheap — «arzon».',
              ),
            ),
            F(
              pick('Сколько будет thirty + thirty? Напиши ответ английским словом.', 'Thirty + thirty necha bo‘ladi? Javobni inglizcha so‘z bilan yoz.'),
              ['sixty'],
              pick('30 + 30 = 60, то есть sixty: six и -ty. Sixteen — это 16.', '30 + 30 = 60, ya’ni sixty: six va -ty. Sixteen esa 16.'),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Погода', 'Ob-havo'),
          [
            pick(
              'О погоде говори с it: It’s hot («жарко»), It’s warm («тепло»), It’s cold («холодно»). Просто cold сказать нельзя: предложению нужно слово it. Солнце — sun, дождь — rain, снег — snow, ветер — wind.',
              'Ob-havo haqidagi gapni inglizcha it so‘zi bilan boshla: It’s hot («issiq»), It’s warm («iliq»), It’s cold («sovuq»). Bu so‘z tarjima qilinmaydi, lekin usiz gap tuzilmaydi. Quyosh — sun, yomg‘ir — rain, qor — snow, shamol — wind.',
            ),
            pick(
              'Времена года: winter («зима»), spring («весна»), summer («лето»), autumn («осень»). «Зимой» — in winter. Градусы называют так: It’s 30 degrees. Если идёт дождь, It’s raining, возьми umbrella — «зонт».',
              'Fasllar: winter («qish»), spring («bahor»), summer («yoz»), autumn («kuz»). «Qishda» — in winter. Darajani shunday ayt: It’s 30 degrees. Yomg‘ir yog‘ayotgan bo‘lsa, It’s raining de va umbrella («soyabon») ol.',
            ),
          ],
          ['It’s hot in summer.', 'It’s 30 degrees today.', 'It’s raining. Take an umbrella.'].join('\n'),
          [
            kit.match(
              [weather.rain, weather.snow, weather.wind, weather.sun],
              both('Sun светит, wind дует, а с неба падают rain и snow.', 'Sun isitadi, wind esadi, osmondan esa rain va snow yog‘adi.'),
            ),
            kit.listen(
              weather.warm,
              [weather.hot, weather.cold, weather.snow],
              both('Warm — тёплый: уже не cold, но ещё не hot.', 'Warm — iliq: endi cold emas, lekin hali hot ham emas.'),
            ),
            kit.howSay(
              weather.cold,
              [weather.hot, weather.sun, weather.snow],
              both('Cold — холодный. Hot — наоборот: жаркий, горячий.', 'Cold — sovuq. Hot esa buning aksi: issiq.'),
            ),
            kit.build(
              both('Очень жарко', 'Havo juda issiq'),
              ['It', 'is', 'very', 'hot'],
              ['are', 'cold'],
              'It is very hot.',
              both(
                'Фраза о погоде начинается с it, а с it говорят is. Very («очень») стоит перед hot.',
                'Ob-havo haqidagi gap it so‘zi bilan boshlanadi, undan keyin is keladi. Very («juda») hot oldida turadi.',
              ),
            ),
            G(
              fill,
              'Look! The ___ is white and cold.',
              ['snow', 'rain', 'sun', 'wind'],
              0,
              pick(
                'Белый и холодный — это снег, snow. Дождь, rain, тоже бывает холодным, но он не белый.',
                'Oq va sovuq narsa — qor, ya’ni snow. Rain ham sovuq bo‘ladi, lekin u oq emas.',
              ),
            ),
            F(
              pick('Июнь, июль и август — какое это время года? Напиши по-английски.', 'Iyun, iyul va avgust — qaysi fasl? Inglizcha yoz.'),
              ['summer'],
              pick('Это лето — summer. В слове две m.', 'Bu yoz — summer. So‘zda ikkita m bor.'),
              placeholder,
            ),
          ],
        ),
      ],
      [
        pick('Excuse me, where is …? — «Извините, где …?»', 'Excuse me, where is …? — «Kechirasiz, … qayerda?»'),
        pick('by bus, by train, by car — без the', 'by bus, by train, by car: the qo‘shilmaydi'),
        pick('How much is it? — «Сколько это стоит?»', 'How much is it? — «Bu qancha turadi?»'),
        pick('О погоде — с it: It’s cold', 'Ob-havo it so‘zi bilan aytiladi: It’s cold'),
      ],
    ),
    makeUnit(
      'About me',
      [
        makeLesson(
          pick('Что мне нравится', 'Menga nima yoqadi'),
          [
            pick(
              'I like — «мне нравится», I love — «обожаю», I don’t like — «мне не нравится». О брате или сестре говори с -s: She likes music. Вопрос начинается с do: Do you like tea? Ответ: Yes, I do или No, I don’t.',
              'I like — «menga yoqadi», I love — «juda yaxshi ko‘raman», I don’t like — «menga yoqmaydi». Akang yoki singling haqida -s bilan ayt: She likes music. Savol do bilan boshlanadi: Do you like tea? Javobi: Yes, I do yoki No, I don’t.',
            ),
            pick(
              'Занятия после like и love обычно кончаются на -ing: I like reading («мне нравится читать»). Танцы — dancing, рисование — drawing, плавание — swimming, пение — singing, приготовление еды — cooking.',
              'Like va love bilan mashg‘ulot nomi odatda -ing oladi: I like reading («kitob o‘qishni yoqtiraman»). Raqsga tushish — dancing, rasm chizish — drawing, suzish — swimming, qo‘shiq aytish — singing, ovqat pishirish — cooking.',
            ),
          ],
          ['I love swimming.', 'My sister likes drawing.', 'Do you like cooking? — Yes, I do.'].join('\n'),
          [
            kit.match(
              [hobbies.dancing, hobbies.drawing, hobbies.swimming, hobbies.singing],
              both(
                'Singing и swimming начинаются похоже: sing — петь, swim — плавать.',
                'Singing bilan swimming o‘xshash boshlanadi: sing — kuylamoq, swim — suzmoq.',
              ),
            ),
            kit.listen(
              hobbies.reading,
              [hobbies.cooking, hobbies.singing, hobbies.drawing],
              both(
                'Reading — чтение: read значит «читать». Cooking — это уже кухня.',
                'Reading — kitob o‘qish: read «o‘qimoq» degani. Cooking esa oshxonadagi ish.',
              ),
            ),
            kit.build(
              both('Мне нравится танцевать', 'Menga raqsga tushish yoqadi'),
              ['I', 'like', 'dancing'],
              ['likes', 'me'],
              'I like dancing.',
              both(
                'По-русски «мне», а по-английски I: I like dancing. С I глагол без -s.',
                'O‘zbekchada «menga», inglizchada esa I: I like dancing. I bilan fe’l -s olmaydi.',
              ),
            ),
            Q(
              pick(
                'Тебя спрашивают: Do you like singing? Тебе нравится петь. Что ответить?',
                'Sendan so‘rashdi: Do you like singing? Qo‘shiq aytish senga yoqadi. Nima deysan?',
              ),
              ['Yes, I do.', 'No, I don’t.', 'Yes, I am.', 'No, I’m not.'],
              0,
              pick(
                'Вопрос начинается с do, поэтому и в ответе do. Yes, I am отвечает на вопрос с are.',
                'Savol do bilan boshlangan, javobda ham do bo‘ladi. Yes, I am esa are bilan berilgan savolga javob.',
              ),
            ),
            G(
              fill,
              'It’s hot! I love ___ in cold water.',
              ['swimming', 'singing', 'reading', 'cooking'],
              0,
              pick(
                'В холодной воде плавают: swimming. Singing звучит похоже, но это пение.',
                'Sovuq suvda suzishadi: swimming. Singing shunga o‘xshaydi, lekin u qo‘shiq aytish.',
              ),
            ),
            T(
              pick(
                'О подруге, которая любит рисовать, можно сказать: «She like drawing».',
                'Rasm chizishni yoqtiradigan dugonang haqida «She like drawing» desang, to‘g‘ri bo‘ladi.',
              ),
              false,
              pick('С she глагол получает -s: She likes drawing.', 'She bilan fe’l -s oladi: She likes drawing.'),
            ),
          ],
        ),
        makeLesson(
          pick('Что у меня есть', 'Menda nima bor'),
          [
            pick(
              'I have a cat — «у меня есть кошка». С he и she говори has: She has a dog («у неё есть собака»). Спроси друга: Do you have a pet? («У тебя есть питомец?») Рыба — fish, ключ — key, наручные часы — watch.',
              'I have a cat — «mening mushugim bor». He va she bilan has de: She has a dog («uning iti bor»). Do‘stingdan so‘ra: Do you have a pet? («Uy hayvoning bormi?») Baliq — fish, kalit — key, qo‘l soati — watch.',
            ),
            pick(
              'Об одном предмете говори a: a key. Если следующее слово начинается с гласного звука, нужно an: an apple, an old watch. Предметов несколько — добавь -s: two dogs, three keys.',
              'Bitta narsa haqida a de: a key. Keyingi so‘z unli tovush bilan boshlansa, an bo‘ladi: an apple, an old watch. Narsa ko‘p bo‘lsa, -s qo‘sh: two dogs, three keys.',
            ),
          ],
          ['I have two cats.', 'She has a dog.', 'He has an old watch.', 'Do you have a pet?'].join('\n'),
          [
            kit.match(
              [belongings.dog, belongings.cat, belongings.key, belongings.watch],
              both(
                'Watch носят на руке, key открывает дверь, а dog и cat — самые частые питомцы.',
                'Watch qo‘lga taqiladi, key eshikni ochadi, dog bilan cat esa uyda boqiladi.',
              ),
            ),
            kit.listen(
              belongings.fish,
              [belongings.cat, belongings.key, belongings.dog],
              both('Fish — рыба, и та, что в аквариуме, и та, что на тарелке.', 'Fish — baliq: akvariumdagisi ham, likopchadagisi ham.'),
            ),
            kit.build(
              both('У неё есть собака', 'Uning iti bor'),
              ['She', 'has', 'a', 'dog'],
              ['have', 'an'],
              'She has a dog.',
              both(
                'С she говорят has. Dog начинается с согласного звука, поэтому a.',
                'She bilan has deyiladi. Dog undosh tovush bilan boshlanadi, shuning uchun a.',
              ),
            ),
            G(
              fill,
              'I have ___ new orange bag.',
              ['a', 'an', 'two', 'three'],
              0,
              pick(
                'Сумка одна, а следующее слово, new, начинается с согласного звука, поэтому a. Сразу перед orange было бы an: an orange bag.',
                'Sumka bitta, keyingi so‘z esa new: u undosh tovush bilan boshlanadi, shuning uchun a. Orange oldida an bo‘lardi: an orange bag.',
              ),
            ),
            Q(
              pick('Как спросить друга, есть ли у него собака?', 'Do‘stingdan iti bor-yo‘qligini qanday so‘raysan?'),
              ['Do you have a dog?', 'Do you like dogs?', 'Do you have a cat?', 'Do you like cats?'],
              0,
              pick(
                'Have — «иметь», поэтому Do you have a dog? А Do you like dogs? спросит, нравятся ли ему собаки.',
                'Nimasi borligi have bilan so‘raladi: Do you have a dog? Do you like dogs? desang, itlarni yoqtirishini so‘ragan bo‘lasan.',
              ),
            ),
            F(
              pick(
                'У Лолы one cat, а у Сардора их две. Допиши одно слово: Sardor has two …',
                'Lolada one cat bor, Sardorda esa ikkita. Bitta so‘z yozib, gapni tugat: Sardor has two …',
              ),
              ['cats', 'two cats'],
              pick(
                'Кошек две, поэтому к cat добавляется -s: two cats.',
                'Mushuk ikkita, shuning uchun cat -s oladi: two cats. O‘zbekchada sondan keyin bunday qo‘shimcha yo‘q.',
              ),
              placeholder,
            ),
          ],
        ),
        makeLesson(
          pick('Я умею и могу: can', 'Qo‘limdan keladi: can'),
          [
            pick(
              'Can — «умею» или «могу»: I can swim. Глагол после can не меняется, и -s не нужно даже с she: She can drive («она умеет водить машину»). Отрицание — can’t: I can’t wait here («я не могу ждать здесь»).',
              'Can qo‘lingdan kelishini bildiradi: I can swim («suza olaman»). Can bilan fe’l o‘zgarmaydi, hatto she bilan ham -s kerak emas: She can drive («u mashina hayday oladi»). Inkori — can’t: I can’t wait here («bu yerda kuta olmayman»).',
            ),
            pick(
              'В вопросе can встаёт вперёд. Просьба: Can you help me? («Поможешь мне?») Разрешение: Can I open the window? («Можно открыть окно?») Играть — play, говорить — speak: Can you speak English?',
              'Savolda can oldinga o‘tadi. Iltimos: Can you help me? («Menga yordam berasanmi?») Ruxsat: Can I open the window? («Derazani ochsam maylimi?») O‘ynamoq — play, gapirmoq — speak: Can you speak English?',
            ),
          ],
          ['I can speak English.', 'She can’t drive.', 'Can you help me? — Yes, of course.', 'Can I open the window?'].join('\n'),
          [
            kit.match(
              [abilities.help, abilities.speak, abilities.play, abilities.wait],
              both(
                'Speak — говорить на языке, play — играть в футбол или на гитаре.',
                'Speak — biror tilda gapirmoq, play — futbol o‘ynamoq yoki gitara chalmoq.',
              ),
            ),
            kit.listen(
              abilities.drive,
              [abilities.wait, abilities.play, abilities.help],
              both('Drive — водить машину. Отсюда driver — «водитель».', 'Drive — mashina haydamoq. Driver («haydovchi») so‘zi shundan chiqqan.'),
            ),
            kit.build(
              both('Он умеет плавать', 'U suza oladi'),
              ['He', 'can', 'swim'],
              ['swims', 'to'],
              'He can swim.',
              both('После can нужен глагол без -s и без to: can swim.', 'Can bilan kelgan fe’l -s ham, to ham olmaydi: can swim.'),
            ),
            G(
              fill,
              'My brother can ___ football.',
              ['play', 'plays', 'speak', 'speaks'],
              0,
              pick(
                'В футбол играют: play. Брат один, но после can глагол всегда без -s.',
                'Futbolni o‘ynashadi: play. Gap bitta kishi haqida bo‘lsa ham, can bor joyda -s kerak emas.',
              ),
            ),
            Q(
              pick(
                'Дует из окна, а рядом с ним сидит Лола. Как попросить её закрыть окно?',
                'Derazadan sovuq kiryapti, yonida Lola o‘tiribdi. Undan derazani yopib qo‘yishni qanday so‘raysan?',
              ),
              ['Can you close the window?', 'Can I close the window?', 'Can you open the window?', 'Can I open the window?'],
              0,
              pick(
                'Закрыть окно должна Лола, поэтому Can you. Словами Can I спрашивают разрешения для себя.',
                'Derazani Lola yopadi, shuning uchun Can you. Can I deb esa o‘zing uchun ruxsat so‘raysan.',
              ),
            ),
            T(
              pick(
                'Из «You can play chess» выйдет вопрос, если поменять местами you и can.',
                '«You can play chess» gapida you bilan can o‘rnini almashtirsang, savol chiqadi.',
              ),
              true,
              pick('Получится Can you play chess? Слово do здесь не нужно.', 'Can you play chess? degan savol chiqadi. Bu yerda do kerak emas.'),
            ),
          ],
        ),
        makeLesson(
          pick('Задаём вопросы', 'Savol beramiz'),
          [
            pick(
              'Вопросительное слово стоит первым. Who — «кто», what — «что», where — «где» и «куда», when — «когда», how — «как», why — «почему». На why отвечают because — «потому что».',
              'So‘roq so‘z gap boshida turadi. Who — «kim», what — «nima», where — «qayerda» va «qayerga», when — «qachon», how — «qanday», why — «nega». Why bilan berilgan savolga because («chunki») deb javob qilinadi.',
            ),
            pick(
              'После вопросительного слова идёт is или are: Who is this? («Кто это?») С другими глаголами нужно do: Where do you live? («Где ты живёшь?») А с he и she — does: Where does she live?',
              'So‘roq so‘zdan keyin is yoki are keladi: Who is this? («Bu kim?») Boshqa fe’llar bilan do kerak: Where do you live? («Qayerda yashaysan?») He va she bilan esa does: Where does she live?',
            ),
          ],
          ['Who is this?', 'How are you?', 'Where do you live? — In Bukhara.', 'Why are you happy? — Because it’s Friday!'].join('\n'),
          [
            kit.match(
              [questions.who, questions.where, questions.when, questions.why],
              both('Who — о человеке, where — о месте, when — о времени, why — о причине.', 'Who odamni, where joyni, when vaqtni, why sababni so‘raydi.'),
            ),
            kit.listen(
              questions.how,
              [questions.who, questions.what, questions.when],
              both('How — как, звучит «хау». Who — кто, оно слышится «ху».', 'How — qanday, «hau» deb aytiladi. Who — kim, u «hu» deb eshitiladi.'),
            ),
            kit.build(
              both('Где ты живёшь?', 'Qayerda yashaysan?'),
              ['Where', 'do', 'you', 'live'],
              ['does', 'are'],
              'Where do you live?',
              both('Сначала where, потом do: с you и глаголом live нужно именно оно.', 'Avval where, keyin do: you va live bor savolda aynan do kerak.'),
            ),
            Q(
              pick('Тебе ответили: «At seven o’clock». Какой был вопрос?', 'Senga «At seven o’clock» deb javob berishdi. Savol qanday edi?'),
              ['When do you get up?', 'Where do you live?', 'Who is your teacher?', 'Why are you happy?'],
              0,
              pick('В ответе назван час, значит, спросили о времени: when.', 'Javobda soat aytilgan, demak, vaqtni so‘rashgan: when.'),
            ),
            G(
              pick('Дополни вопрос.', 'Savolni to‘ldir.'),
              '___ is at the station? — My brother.',
              ['Who', 'Where', 'When', 'Why'],
              0,
              pick(
                'В ответе назван человек, поэтому who. Место, at the station, уже есть в самом вопросе.',
                'Javobda odam aytilgan, shuning uchun who. At the station joyni bildiradi, u savolning o‘zida bor.',
              ),
            ),
            F(
              pick(
                'Каким английским словом начать вопрос, чтобы услышать в ответ because?',
                'Javobda because eshitish uchun savolni qaysi inglizcha so‘z bilan boshlaysan?',
              ),
              ['why'],
              pick('Because — «потому что», а перед ним звучит вопрос why — «почему».', 'Because — «chunki», uning savoli esa why — «nega».'),
              placeholder,
            ),
          ],
        ),
      ],
      [
        pick('I like reading — «мне нравится читать»', 'I like reading — «kitob o‘qish yoqadi»'),
        pick('I have, но he has и she has', 'I have, lekin he has va she has'),
        pick('Can you help me? — «Поможешь мне?»', 'Can you help me? — «Yordam berasanmi?»'),
        pick('Where do you live? Вопросительное слово — первое', 'Where do you live? So‘roq so‘z birinchi turadi'),
      ],
    ),
  ];
}
