import { transposeOverlay } from '../../app/content/explain';

export default transposeOverlay({
  easy: [
    {
      ru: [
        'Узбекские буквы тебе помогут: каждая почти всегда читается одинаково. А иногда две буквы держатся за руки и дают один звук: **ch** — «ч», **sh** — «ш». В слове **shahar** («город») букв шесть, а звуков пять!',
        'Буква **x** дышит: «х-х-х», как в слове **xona** («комната»). А у буквы **o‘** есть хвостик, и это уже другая буква! **Bor** — «есть, имеется», **bo‘r** — «мел». Десять — **o‘n**, тоже с хвостиком.',
      ],
      en: [
        'Uzbek letters are helpful: each one nearly always keeps its sound. Sometimes two of them hold hands and make one sound: **ch** and **sh**. **Shahar** (“city”) has six letters but only five sounds!',
        'The letter **x** breathes like the end of “loch”: **xona** (“room”). And **o‘** has a little tail, which makes it another letter! **Bor** is “there is”, **bo‘r** is “chalk”. Ten is **o‘n**, with a tail too.',
      ],
    },
    {
      ru: [
        'Увидишь друга — крикни **Salom!** Уходишь — помаши: **Xayr!** Наступишь кому-то на ногу — скажи **Kechirasiz**, «извините».',
        'Дали конфету? **Rahmat!** Дали две? **Katta rahmat!** — «большое спасибо». А если благодарят тебя, ответь **Arzimaydi**, «не за что». **Iltimos** («пожалуйста») говори, когда просишь.',
      ],
      en: [
        'See a friend? Shout **Salom!** Leaving? Wave and say **Xayr!** Stepped on somebody’s foot? Say **Kechirasiz**, “excuse me”.',
        'Somebody gives you a sweet? **Rahmat!** Two sweets? **Katta rahmat!**, “thank you very much”. If they thank you, say **Arzimaydi**, “you’re welcome”. **Iltimos** (“please”) is for when you ask.',
      ],
    },
    {
      ru: [
        'Давай знакомиться! **Mening ismim Lola** — «меня зовут Лола». Поставь сюда своё имя. Хочешь узнать чужое? Спроси: **Isming nima?**',
        'О себе говори с хвостиком **-man**: **Men o‘qituvchiman** — «я учитель». Другу достанется **-san**: **Sen o‘qituvchisan**. А **u** — это и он, и она, и хвостик ему не нужен.',
      ],
      en: [
        'Let’s get to know each other! **Mening ismim Lola** means “my name is Lola”. Put your own name there. Want to know somebody else’s? Ask **Isming nima?**',
        'For yourself use the tail **-man**: **Men o‘qituvchiman**, “I’m a teacher”. A friend gets **-san**: **Sen o‘qituvchisan**. And **u** is both “he” and “she”, with no tail at all.',
      ],
    },
    {
      ru: [
        'Считай на пальцах: **bir, ikki, uch, to‘rt, besh, olti, yetti, sakkiz, to‘qqiz, o‘n**. Двадцать — **yigirma**, сто — **yuz**. Дальше просто ставь рядом: **yigirma besh** — 25, **yuz o‘n** — 110.',
        'Сколько яблок? **Beshta olma** — «пять яблок». К числу прилипло **-ta**, а яблоко осталось как было: узбекский считает, что «пять» уже всё сказало.',
      ],
      en: [
        'Count on your fingers: **bir, ikki, uch, to‘rt, besh, olti, yetti, sakkiz, to‘qqiz, o‘n**. Twenty is **yigirma**, a hundred **yuz**. Then just put them side by side: **yigirma besh** is 25, **yuz o‘n** is 110.',
        'How many apples? **Beshta olma**, “five apples”. A little **-ta** sticks to the number, and the apple stays as it was: “five” has already said it all.',
      ],
    },
    {
      ru: [
        'Папа — **ota**, мама — **ona**. Брат постарше — **aka**, помладше — **uka**. Сестра постарше — **opa**, помладше — **singil**. Бабушка — **buvi**, дедушка — **bobo**.',
        'Есть старшая сестра? Похвастайся: **Mening opam bor!** Буква **-m** на конце говорит «моя». Брат: **aka** — **akam**. А если кого-то нет, скажи **yo‘q**.',
      ],
      en: [
        'Dad is **ota**, mum is **ona**. An older brother is **aka**, a younger one **uka**. An older sister is **opa**, a younger one **singil**. Grandma is **buvi**, grandpa **bobo**.',
        'Got an older sister? Show off: **Mening opam bor!** The **-m** at the end says “my”. With a brother: **aka**, **akam**. And if you have none, say **yo‘q**.',
      ],
    },
    {
      ru: [
        'Хочешь пить? **Suv bering** — «дайте воды». Хочешь хлеба? **Non bering, iltimos.** «Мне» — **menga**: **Menga non bering**. А если угощаешь ты, говори **oling** — «берите».',
        'Глагол любит стоять последним. **Men osh yeyman** — «я ем плов», **Men suv ichaman** — «я пью воду». О еде говори **yeyman**, о напитках — **ichaman**.',
      ],
      en: [
        'Thirsty? **Suv bering**, “give me some water”. Want bread? **Non bering, iltimos.** “To me” is **menga**: **Menga non bering**. And when you are the one offering, say **oling**, “take some”.',
        'The verb loves to stand last. **Men osh yeyman** is “I eat pilaf”, **Men suv ichaman** “I drink water”. Food goes with **yeyman**, drinks with **ichaman**.',
      ],
    },
    {
      ru: [
        'Вчера — **kecha**, сегодня — **bugun**, завтра — **ertaga**. Неделя начинается с **dushanba** (понедельник). **Juma** — пятница, **shanba** — суббота, **yakshanba** — воскресенье. Сегодня пятница? **Bugun juma!**',
        'Который час? **Soat necha?** Посмотри на стрелку и ответь: **Soat uch** — три часа.',
      ],
      en: [
        'Yesterday is **kecha**, today **bugun**, tomorrow **ertaga**. The week begins with **dushanba**, Monday. **Juma** is Friday, **shanba** Saturday and **yakshanba** Sunday. Is it Friday today? **Bugun juma!**',
        'What time is it? **Soat necha?** Look at the clock and answer: **Soat uch**, three o’clock.',
      ],
    },
    {
      ru: [
        'У слов есть волшебные хвостики. **-lar** делает из одного много: **bola** — ребёнок, **bolalar** — дети. **-da** говорит, где ты: **uyda** — дома. **-dan** говорит, откуда идёшь: **uydan** — из дома.',
        'Открываешь шкаф, а хлеба нет? Скажи **Non yo‘q**. Сначала то, чего нет, потом **yo‘q**.',
      ],
      en: [
        'Words have magic tails. **-lar** turns one into many: **bola**, a child, **bolalar**, children. **-da** says where you are: **uyda**, at home. **-dan** says where you are coming from: **uydan**, from home.',
        'You look in the cupboard and there is no bread? Say **Non yo‘q**: first the thing that isn’t there, then **yo‘q**.',
      ],
    },
    {
      ru: [
        'Ищем рынок! **Bozor qayerda?** — «где рынок?» Сначала место, потом **qayerda**. Может, он рядом со школой? **Maktab yonida** — «рядом со школой».',
        'Идёшь куда-то — нужен хвостик **-ga**: **Men bozorga boraman** — «я пойду на рынок». Ты уже там — хвостик **-da**: **bozorda**, «на рынке».',
      ],
      en: [
        'Let’s find the market! **Bozor qayerda?**, “where is the market?” First the place, then **qayerda**. Maybe it’s next to the school? **Maktab yonida**, “next to the school”.',
        'Going somewhere? You need the tail **-ga**: **Men bozorga boraman**, “I’ll go to the market”. Already there? Then it’s **-da**: **bozorda**, “at the market”.',
      ],
    },
    {
      ru: [
        'Играем в рынок! Покупатель спрашивает: **Bu qancha turadi?** — «сколько это стоит?» Продавец отвечает: **O‘n ming so‘m!** **Ming** — это тысяча, а **so‘m** — деньги.',
        '**Qimmat!** — «дорого!» Тогда спроси: **Arzonroq bo‘ladimi?** — «можно подешевле?» Уступили? **Mayli, olaman!** — «ладно, беру!»',
      ],
      en: [
        'Let’s play market! The customer asks **Bu qancha turadi?**, “how much is this?” The seller says **O‘n ming so‘m!** **Ming** is a thousand, and **so‘m** is the money.',
        '**Qimmat!**, “expensive!” So ask **Arzonroq bo‘ladimi?**, “can you make it cheaper?” It worked? **Mayli, olaman!**, “all right, I’ll take it!”',
      ],
    },
    {
      ru: [
        'Хвостик глагола показывает пальцем, кто это делает. **-man** — я: **yozaman**, «я пишу». **-san** — ты: **yozasan**. **-di** — он или она: **yozadi**.',
        'Не хочешь — спрячь внутрь **-ma-**: **yozmayman** — «я не пишу», **yemayman** — «я не ем». Маленькое «ма», а всё наоборот!',
      ],
      en: [
        'The tail of a verb points at who is doing it. **-man** is me: **yozaman**, “I write”. **-san** is you: **yozasan**. **-di** is he or she: **yozadi**.',
        'Don’t want to? Hide **-ma-** inside: **yozmayman**, “I don’t write”, **yemayman**, “I don’t eat”. A tiny “ma”, and everything is the other way round!',
      ],
    },
    {
      ru: [
        'Ты сыщик! **Kim?** — кто? **Nima?** — что? **Qayerda?** — где? **Qachon?** — когда? **Nega?** — почему? Поставь такое слово перед глаголом: **Sen qayerda yashaysan?** — «где ты живёшь?»',
        'Проверяешь догадку? Добавь в конец **-mi**: **Bu choymi?** — «это чай?» Скажут **ha** («да») или **yo‘q** («нет»). А **Necha yoshdasan?** — это «сколько тебе лет?» Ответ: **O‘n yoshdaman** — «мне десять».',
      ],
      en: [
        'You are a detective! **Kim?** Who? **Nima?** What? **Qayerda?** Where? **Qachon?** When? **Nega?** Why? Put the word before the verb: **Sen qayerda yashaysan?**, “where do you live?”',
        'Checking a guess? Add **-mi** at the end: **Bu choymi?**, “is this tea?” They will say **ha**, “yes”, or **yo‘q**, “no”. And **Necha yoshdasan?** means “how old are you?” Answer: **O‘n yoshdaman**, “I’m ten”.',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Пары **sh**, **ch** и **ng** обозначают по одному звуку. Если s и h всё же читаются отдельно, между ними ставят знак ’: имя **Is’hoq** — «Ис-хак». После гласной тот же знак слегка её удлиняет: **ma’no** — «смысл».',
        'К слову одно за другим прибавляются окончания, и ударение переезжает вместе с ними: shahár — город, shahardá — в городе, shaharlardá — в городах. Поэтому длинное узбекское слово удобнее читать с конца: там сказано, какую роль оно играет.',
      ],
      en: [
        'The pairs **sh**, **ch** and **ng** stand for one sound each. Where s and h are read apart, the sign ’ separates them: the name **Is’hoq** is “Is-hoq”. After a vowel the same sign makes it a little longer: **ma’no**, “meaning”.',
        'Endings are added one after another, and the stress moves along with them: shahár, “city”, shahardá, “in the city”, shaharlardá, “in cities”. So it pays to read a long Uzbek word from its end, which tells you what the word is doing.',
      ],
    },
    {
      ru: [
        'На **Assalomu alaykum** отвечают **Vaalaykum assalom**. После этого принято расспросить о делах: **Yaxshimisiz?** — «как вы?», **Ishlar qalay?** — «как дела?» Отвечают коротко: **Rahmat, yaxshi**. Пропустить расспросы и сразу перейти к делу — почти невежливо.',
        'К старшим обращаются на **siz**, в том числе к родителям во многих семьях. К имени добавляют **aka** или **opa**: **Sardor aka**, **Malika opa**. В ответ на спасибо можно услышать и **Sog‘ bo‘ling** — «будьте здоровы».',
      ],
      en: [
        'The reply to **Assalomu alaykum** is **Vaalaykum assalom**. Then people ask how you are: **Yaxshimisiz?**, “are you well?”, **Ishlar qalay?**, “how are things?” A short answer will do: **Rahmat, yaxshi**. Skipping this and getting straight to business feels abrupt.',
        'Older people are addressed with **siz**, in many families parents too. **Aka** or **opa** follows the name: **Sardor aka**, **Malika opa**. Thank somebody and you may also hear **Sog‘ bo‘ling**, “be well”.',
      ],
    },
    {
      ru: [
        'Полный набор окончаний: **shifokorman** — я врач, **shifokorsan** — ты врач, **shifokormiz** — мы врачи, **shifokorsiz** — вы врач. Частица вопроса встаёт перед окончанием: **Siz shifokormisiz?** — «вы врач?»',
        'Так же говорят, откуда вы родом: **Men Moskvadanman** — «я из Москвы». Спрашивают об этом **Qayerdansiz?**, а о профессии — **Kasbingiz nima?**',
      ],
      en: [
        'The full set of endings: **shifokorman**, I am a doctor, **shifokorsan**, you are (to a friend), **shifokormiz**, we are, **shifokorsiz**, you are (polite). The question particle comes before the ending: **Siz shifokormisiz?**, “are you a doctor?”',
        'The same endings tell where you are from: **Men Londondanman**, “I’m from London”. The question is **Qayerdansiz?** To ask what somebody does, say **Kasbingiz nima?**',
      ],
    },
    {
      ru: [
        'Остальные десятки: **o‘ttiz** — 30, **qirq** — 40, **ellik** — 50, **oltmish** — 60, **yetmish** — 70, **sakson** — 80, **to‘qson** — 90. Тысяча — **ming**: **ikki ming besh yuz** — 2500.',
        'Порядковые числительные получают **-nchi** после гласной и **-inchi** после согласной: **ikkinchi** — «второй», **uchinchi** — «третий». Половина — **yarim**, четверть — **chorak**: **bir yarim kilo** — «полтора кило».',
      ],
      en: [
        'The other tens: **o‘ttiz** is 30, **qirq** 40, **ellik** 50, **oltmish** 60, **yetmish** 70, **sakson** 80, **to‘qson** 90. A thousand is **ming**: **ikki ming besh yuz** is 2,500.',
        'For “second” and “third” add **-nchi** after a vowel and **-inchi** after a consonant: **ikkinchi**, **uchinchi**. A half is **yarim** and a quarter **chorak**: **bir yarim kilo**, “a kilo and a half”.',
      ],
    },
    {
      ru: [
        'Чьё это, говорит окончание: **kitobim** — моя книга, **kitobing** — твоя, **kitobi** — его или её, **kitobimiz** — наша, **kitobingiz** — ваша. После гласной оно короче: **onam**, **onang**, а в третьем лице **onasi**. Иногда меняется и само слово: **singil** — **singlim**.',
        'Глагола «иметь» в таких фразах нет. Дословно говорят «моя сестра есть» и «моя сестра нет»: **opam bor**, **opam yo‘q**. Слово **mening** можно опустить: окончание уже назвало владельца.',
      ],
      en: [
        'An ending says whose it is: **kitobim**, my book, **kitobing**, your book, **kitobi**, his or her book, **kitobimiz**, our book, **kitobingiz**, your book (polite). After a vowel it is shorter: **onam**, **onang**, but **onasi** for his or her mother. Sometimes the word changes too: **singil**, **singlim**.',
        'There is no verb “to have” here. Word for word you say “my sister exists”, **opam bor**, or “my sister does not exist”, **opam yo‘q**. You can leave out **mening**, as the ending has already named the owner.',
      ],
    },
    {
      ru: [
        'Порядок слов: кто — что — делает. Если речь об определённом предмете, он получает **-ni**: **Men non yeyman** — «я ем хлеб» вообще, **Men nonni yeyman** — «я съем этот хлеб».',
        'Лепёшку за столом ломают руками и не кладут лицевой стороной вниз. Чай наливают в пиалу понемногу: так он не остывает, а у хозяина есть повод подлить ещё и поухаживать за гостем. Полная до краёв пиала может показаться намёком, что пора домой.',
      ],
      en: [
        'The order is doer, object, verb. A particular thing takes **-ni**: **Men non yeyman**, “I eat bread” in general, but **Men nonni yeyman**, “I’ll eat the bread”.',
        'Bread is broken by hand and never laid face down. Tea is poured a little at a time: it stays hot, and the host has a reason to come back and look after you. A bowl filled to the brim can look like a hint that it’s time to go.',
      ],
    },
    {
      ru: [
        'Названия дней пришли из персидского: там **shanba** — суббота, а дальше дни просто считают. **Yakshanba** — «один после субботы», **dushanba** — «два», и так до **payshanba**, «пять». **Juma** — арабское слово, день общей молитвы.',
        'Части суток: **ertalab** — утром, **kunduzi** — днём, **kechqurun** — вечером. Половина шестого — **besh yarim**, то есть «пять с половиной»: по-русски считают к следующему часу, а по-узбекски от прошедшего. Месяцы узнать легко: **yanvar**, **fevral**, **mart**.',
      ],
      en: [
        'The names of the days came from Persian: **shanba** is Saturday, and the next days are counted from it. **Yakshanba** is “one after Saturday”, **dushanba** “two”, and so on up to **payshanba**, “five”. **Juma** is Arabic, the day of common prayer.',
        'Parts of the day: **ertalab**, in the morning, **kunduzi**, in the daytime, **kechqurun**, in the evening. Half past five is **besh yarim**, “five and a half”. The months are easy to recognise: **yanvar**, **fevral**, **mart**.',
      ],
    },
    {
      ru: [
        'Падежей шесть, и у каждого одно окончание почти на все слова: **uy** — дом, **uyning** — дома (чего?), **uyni** — дом (что?), **uyga** — домой, **uyda** — дома (где?), **uydan** — из дома. Родов и склонений учить не придётся.',
        'Окончания идут в твёрдом порядке: сначала число, потом владелец, потом падеж. **Do‘stlarimda** — «у моих друзей»: do‘st + lar + im + da. Вместо предлогов есть слова, которые стоят после: **do‘stim bilan** — «с моим другом», **sen uchun** — «для тебя».',
      ],
      en: [
        'There are six cases, and each has one ending for nearly all words: **uy**, house, **uyning**, of the house, **uyni**, the house (as an object), **uyga**, home (where to), **uyda**, at home, **uydan**, from home. No genders, no irregular tables.',
        'The endings keep a fixed order: first number, then owner, then case. **Do‘stlarimda**, “my friends have it”, is do‘st + lar + im + da. Instead of prepositions, words stand after the noun: **do‘stim bilan**, “with my friend”, **sen uchun**, “for you”.',
      ],
    },
    {
      ru: [
        'Слова места сделаны из существительных: **yon** — «бок», **yonida** — «рядом», дословно «сбоку от него». Так же устроены **oldida** — «перед», **orqasida** — «за», **ustida** — «на», **ichida** — «внутри».',
        'Три вопроса — три окончания: **qayerga?** — куда, **qayerda?** — где, **qayerdan?** — откуда. После **k** окончание -ga превращается в -ka, а после **q** — в -qa: **parkka** — «в парк», **qishloqqa** — «в кишлак».',
      ],
      en: [
        'Words of place are made from nouns: **yon** is “side”, and **yonida** “next to” is literally “at its side”. Others are **oldida**, “in front of”, **orqasida**, “behind”, **ustida**, “on top of”, and **ichida**, “inside”.',
        'Three questions, three endings: **qayerga?**, where to, **qayerda?**, where, **qayerdan?**, where from. After **k** the ending -ga becomes -ka, and after **q** it becomes -qa: **parkka**, “to the park”, **qishloqqa**, “to the village”.',
      ],
    },
    {
      ru: [
        'После числа вещь остаётся в единственном числе: **uchta olma**. Для товара на вес называют меру, и -ta уже не нужно: **ikki kilo olma** — «два кило яблок». Спросить цену можно и иначе: **Necha pul?** Так на рынке говорят чаще всего.',
        'Торг — это разговор, а не спор. Похвалите товар, спросите цену, назовите свою чуть ниже и улыбнитесь. Продавец скорее уступит, если взять побольше: **Ikki kilo olsam-chi?** — «а если возьму два кило?» В супермаркете и аптеке не торгуются.',
      ],
      en: [
        'After a number the thing stays singular: **uchta olma**. With goods by weight you name the measure and drop -ta: **ikki kilo olma**, “two kilos of apples”. There is another way to ask the price, the commonest one at the market: **Necha pul?**',
        'Bargaining is a conversation, not a quarrel. Praise the goods, ask the price, offer a little less and smile. Buying more helps: **Ikki kilo olsam-chi?**, “what if I take two kilos?” Nobody bargains in supermarkets or pharmacies.',
      ],
    },
    {
      ru: [
        'Внутри глагола порядок всегда один: основа, отрицание, время, лицо. **Ishlamaysiz**: ishla + ma + y + siz, «вы не работаете». Зная это, можно разобрать и незнакомую форму.',
        'Настоящее время на -a и -y говорит и о привычке, и о будущем: **Men ertaga ishlayman** — «завтра я работаю». С **siz** глагол кончается на **-siz**: **Qayerda ishlaysiz?** Такой вопрос взрослому незнакомцу прозвучит вежливо.',
      ],
      en: [
        'Inside a verb the order never changes: stem, “not”, tense, person. **Ishlamaysiz** is ishla + ma + y + siz, “you don’t work”. Once you know that, you can take apart a form you have never seen.',
        'This tense covers both habits and the future: **Men ertaga ishlayman**, “I’m working tomorrow”. With **siz** the verb ends in **-siz**: **Qayerda ishlaysiz?** That is the polite way to ask an adult you don’t know.',
      ],
    },
    {
      ru: [
        'Частица **-mi** стоит после сказуемого: **Siz ishlaysizmi?** — «вы работаете?» У существительных и прилагательных она встаёт перед окончанием лица: **Siz talabamisiz?** — «вы студент?» С вопросительным словом -mi не нужна.',
        'Вопросом удобно просить: **Yordam bera olasizmi?** — «вы можете помочь?» О разрешении спрашивают словом **mumkinmi**: **Kirish mumkinmi?** — «можно войти?» Так просьба звучит мягче, чем приказ с iltimos.',
      ],
      en: [
        'The particle **-mi** follows the verb: **Siz ishlaysizmi?**, “do you work?” With nouns and adjectives it comes before the personal ending: **Siz talabamisiz?**, “are you a student?” Next to a question word you don’t need it.',
        'Questions make good requests: **Yordam bera olasizmi?**, “can you help?” To ask permission use **mumkinmi**: **Kirish mumkinmi?**, “may I come in?” It sounds softer than a command with iltimos.',
      ],
    },
  ],
});
