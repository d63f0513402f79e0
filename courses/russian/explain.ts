import { transposeOverlay } from '../../app/content/explain';

export default transposeOverlay({
  easy: [
    {
      uz: [
        'Rus harflari niqob kiyib oladi! **С** — bu «s», **Р** — «r», **Н** — «n», **В** — «v». Niqobini yechsang, **сок** «sok» bo‘lib chiqadi. Bu — sharbat!',
        '**О** harfi erinchoq. Urg‘u tushsa, baland ovozda «o» deydi, tushmasa, «a» deb qo‘ya qoladi: **вода** — «vadá», suv. **Дом** esa qisqa: unda «o» aniq eshitiladi.',
      ],
      en: [
        'Some Russian letters wear masks! **С** is really s, **Р** is r, **Н** is n and **В** is v. Take off the masks, and **сок** turns out to be “sok”. That’s juice!',
        'The letter **о** is lazy. With stress it says a loud “o”. Without stress, it only mumbles “a”: **вода** is “vadá”, water. In the short word **дом**, a house, you hear a clear “o”.',
      ],
    },
    {
      uz: [
        'Do‘sting keldi — **привет**! Ketdi — **пока**! O‘qituvching keldi — **здравствуйте**, ketdi — **до свидания**. Ertalab esa hammaga **доброе утро** de.',
        '**Спасибо** deyishsa, unga doim sherik kerak: **пожалуйста** — «arzimaydi». Sehrli «iltimos» ham shu so‘z. Birovning oyog‘ini bosib oldingmi? **Извините**!',
      ],
      en: [
        'A friend comes: **привет**! A friend goes: **пока**! With your teacher it’s **здравствуйте** and **до свидания**. In the morning, everybody gets a **доброе утро**.',
        '**Спасибо** never walks alone. Its partner is **пожалуйста**, “you’re welcome”. That is also the magic word “please”. Stepped on somebody’s foot? **Извините**!',
      ],
    },
    {
      uz: [
        'Ismingni ayt: **Меня зовут Лола**. Keyin jilmayib, **Очень приятно** de. Qisqasi ham bor: **Я Лола**. Ikki so‘z — tayyor gap! «Emas» kerakmi? **Не** qo‘y: **Он не студент**.',
        'Qizlarning so‘zida ko‘pincha dumcha bor. Yigit — **он**, qiz — **она**. Yigit **студент** bo‘lsa, qiz **студентка**: oxirida **-ка** bor.',
      ],
      en: [
        'Say your name: **Меня зовут Лола**. Then smile and say **Очень приятно**. There is a short way too: **Я Лола**. Two words make a sentence! For “not”, add **не**: **Он не студент**.',
        'Words for girls often have a little tail. A boy is **он**, a girl **она**. He is a **студент**, she is a **студентка**, with **-ка** at the end.',
      ],
    },
    {
      uz: [
        'Barmoqlaringni sana: **один, два, три, четыре, пять**! **Пять** so‘ziga **-надцать** vagonini ulasang, **ь** tushib qoladi va **пятнадцать** chiqadi: 15. **Двадцать** — 20, yoniga **семь** qo‘ysang, 27.',
        'Ikkita aka — **два брата**, ikkita opa — **две сестры**. Qizlarga **две**, o‘g‘il bolalarga **два**. Uch esa injiqlik qilmaydi: **три брата, три сестры**.',
      ],
      en: [
        'Count your fingers: **один, два, три, четыре, пять**! Hook the wagon **-надцать** onto **пять**, drop the **ь**, and you get **пятнадцать**, 15. **Двадцать** is 20. Put **семь** next to it for 27.',
        'Two brothers are **два брата**, but two sisters are **две сестры**. Girls get **две**, boys get **два**. Three doesn’t care: **три брата, три сестры**.',
      ],
    },
    {
      uz: [
        'Ruslarda aka ham, uka ham **брат**, opa ham, singil ham **сестра**. Oson-a? Buvijon — **бабушка**, bobojon — **дедушка**. Hammasi birga — **семья**!',
        'Maqtanamizmi? **У меня есть брат!** Ikkita bo‘lsa: **У меня два брата!** Aka-uka yo‘q bo‘lsa: **У меня нет брата**.',
      ],
      en: [
        'Big or little, a brother is a **брат** and a sister a **сестра**. Granny is **бабушка**, Grandpa is **дедушка**. All together they are a **семья**!',
        'Want to show off? **У меня есть брат!** Two of them? **У меня два брата!** And if there is no brother at all: **У меня нет брата**.',
      ],
    },
    {
      uz: [
        'Choy kerakmi? **Чай, пожалуйста!** Suv kerakmi? **Воду, пожалуйста!** Shakarini olib tashla: **чай без сахара**. Osh oldingda turibdi: **Я ем плов**. Mazza!',
        '**Есть** — yemoq, **пить** — ichmoq. Qorning qulduradi: **Я хочу есть**. Yugurib chanqading: **Я хочу пить**. Adashtirsang, suv o‘rniga non berishadi!',
      ],
      en: [
        'Tea? **Чай, пожалуйста!** Water? **Воду, пожалуйста!** No sugar in it? **Чай без сахара**. Is there a plate of pilaf in front of you? **Я ем плов**. Yum!',
        '**Есть** is to eat, **пить** is to drink. Your tummy rumbles: **Я хочу есть**. You have run a race: **Я хочу пить**. Mix them up and you get bread instead of water!',
      ],
    },
    {
      uz: [
        'Kecha **вчера**, bugun **сегодня**, ertaga **завтра**. **Пятница** — juma, **суббота** — shanba, **воскресенье** — yakshanba. Kunlar kamtar: kichik harf bilan yoziladi.',
        'Soat necha? **Час** — bitta. Ikki, uch, to‘rtga **часа**: **Сейчас три часа**. Beshdan boshlab **часов**: **пять часов**.',
      ],
      en: [
        '**Вчера** is yesterday, **сегодня** today, **завтра** tomorrow. **Пятница** is Friday, then come **суббота** and **воскресенье**. Days are modest: they take a small letter.',
        'What does the clock say? One is **час**. Two, three and four take **часа**: **Сейчас три часа**. From five on it’s **часов**: **пять часов**.',
      ],
    },
    {
      uz: [
        'So‘zning dumiga qara! Dumi yo‘q — **он**: стол. Dumi **-а** — **она**: книга. Dumi **-о** yoki **-е** — **оно**: яблоко. Ko‘p bo‘lsa: **столы**, lekin **книги**. Г va к harflaridan keyin **ы** emas, **и**!',
        'Shahar ichidasanmi? **Я в Ташкенте**. U yerdan kelganmisan? **Я из Ташкента**. **В** — ichida, **из** — ichidan. Shahar nomi ham dumini almashtiradi: Бухара — **из Бухары**.',
      ],
      en: [
        'Look at the tail! No tail is **он**: стол. The tail **-а** is **она**: книга. The tail **-о** or **-е** is **оно**: яблоко. Many of them? **Столы**, but **книги**: after г and к it’s **и**, not **ы**!',
        'Are you in the city? **Я в Ташкенте**. Do you come from it? **Я из Ташкента**. **В** is in, **из** is out of. The name changes its tail too: Бухара, but **из Бухары**.',
      ],
    },
    {
      uz: [
        'Adashib qoldingmi? **Где?** deb so‘ra: **Где аптека?** Yoningda bo‘lsa, **здесь** deyishadi. Qo‘li bilan uzoqni ko‘rsatishsa, **там**.',
        'Maktabdasan — **в школе**, do‘kondasan — **в магазине**. Bozor esa o‘zgacha: **на рынке**! Hammasining oxirida **-е** bor.',
      ],
      en: [
        'Lost? Ask **Где?**, “where?”: **Где аптека?** If it’s right here, you hear **здесь**. If a finger points into the distance, it’s **там**.',
        'You are at school: **в школе**. You are in a shop: **в магазине**. The market wants something special: **на рынке**! They all end in **-е**.',
      ],
    },
    {
      uz: [
        'Bozorda sehrli savol: **Сколько стоит?** — qancha turadi? Narx osmonda: **Это очень дорого!** Narx yerda: **дёшево**! Endi puling — **деньги** — yetadi.',
        '«Menga kerak»: **мне нужен чай**, lekin **мне нужна книга**. Dumi **-а** bo‘lgan narsa **нужна** so‘zini yaxshi ko‘radi: ikkalasida ham **-а** bor!',
      ],
      en: [
        'The magic question at the market is **Сколько стоит?**, “how much is it?” Too much: **Это очень дорого!** Very little: **дёшево**! Now you have enough **деньги**, money.',
        'To say “I need”: **мне нужен чай**, but **мне нужна книга**. Things that end in **-а** love **нужна**: the two tails match!',
      ],
    },
    {
      uz: [
        'Fe’l har kimga boshqa shapka kiyadi: **я читаю, ты читаешь, мы читаем, они читают**. Shapkaga qarab, kim o‘qiyotganini bilasan!',
        'Oldiga kichkina **не** qo‘ysang, ma’nosi teskari bo‘ladi: **Я не понимаю** — «tushunmayapman». Do‘stingdan so‘ra: **Ты говоришь по-русски?** Sen esa maqtan: **Я говорю!**',
      ],
      en: [
        'A verb puts on a new hat for everybody: **я читаю, ты читаешь, мы читаем, они читают**. Look at the hat and you know who is reading!',
        'Put a tiny **не** in front and it says no: **Я не понимаю**, “I don’t understand”. Ask a friend: **Ты говоришь по-русски?** And show off: **Я говорю!**',
      ],
    },
    {
      uz: [
        'Izquvar bo‘lamiz! **Кто** — kim? **Что** — nima? **Где** — qayerda? **Когда** — qachon? **Почему** — nega? Javobi: **потому что** — «chunki».',
        'Ba’zi savolga faqat ovoz kerak, so‘zlar joyidan qimirlamaydi: **Лола дома?** Yoshing nechada? **Мне десять лет**. **Я** emas, **мне**!',
      ],
      en: [
        'Let’s be detectives! **Кто** is who, **что** what, **где** where, **когда** when. **Почему** is why, and the answer starts with **потому что**, “because”.',
        'Some questions need only your voice, and the words don’t move: **Лола дома?** How old are you? **Мне десять лет**. Not **я**, but **мне**!',
      ],
    },
  ],
  deep: [
    {
      uz: [
        'Urg‘u yozuvda belgilanmaydi, uni so‘z bilan birga yodlaysiz. U ma’noni ham o‘zgartiradi: **за́мок** — qasr, **замо́к** — qulf. Faqat **ё** harfi deyarli har doim urg‘uli, lekin matnlarda uning o‘rniga ko‘pincha **е** yoziladi.',
        'So‘z oxirida **б, в, г, д, ж, з** jarangsiz o‘qiladi: **хлеб** — «xlep», **друг** («do‘st») — «druk». O‘zbekcha «kitob» ham «kitop» bo‘lib eshitiladi. Qo‘shimcha qo‘shilsa, jarang qaytadi: **хлеба** so‘zida aniq «b» bor.',
      ],
      en: [
        'Stress isn’t marked in ordinary writing, so learn it with the word. It can even change the meaning: **за́мок** is a castle, **замо́к** a lock. Only **ё** nearly always carries the stress, though many texts print it as plain **е**.',
        'At the end of a word, **б, в, г, д, ж, з** lose their voice: **хлеб** sounds like “khlep”, **друг** (“friend”) like “druk”. Before an ending, the voice comes back: in **хлеба** you hear a clear “b”.',
      ],
    },
    {
      uz: [
        'Kun vaqtiga qarab ham salomlashish mumkin: **Доброе утро**, **Добрый день**, **Добрый вечер**. Shakl har xil, chunki **утро** — оно, **день** va **вечер** — он. **Спокойной ночи** salom emas, uyquga yotishdan oldin aytiladi.',
        '**Ты** — oila, do‘stlar va bolalar uchun, **вы** — notanish kishi, hamkasb va kattalar uchun. Shunga mos **здравствуй** va **здравствуйте** bor. O‘zbek oilasida ota-onaga «siz» deyiladi, rus oilasida esa odatda **ты**. Bu hurmatsizlik emas.',
      ],
      en: [
        'You can also greet by the time of day: **Доброе утро**, **Добрый день**, **Добрый вечер**. The forms differ because **утро** is neuter, while **день** and **вечер** are masculine. **Спокойной ночи** is no greeting: it wishes somebody a good night’s sleep.',
        '**Ты** is for family, friends and children, **вы** for strangers, colleagues and older people. The greeting follows suit: **здравствуй** or **здравствуйте**. If you aren’t sure, begin with **вы** and wait until the other person suggests **ты**.',
      ],
    },
    {
      uz: [
        '**Меня зовут** so‘zma-so‘z «meni chaqirishadi» degani, shuning uchun я emas, **меня**. Olmoshlar ham turlanadi: **я — меня, ты — тебя, он — его, она — её**. Qayerlik ekaningizni **Я из Ташкента** deb aytasiz.',
        'Ba’zi kasblarning ayol shakli bor: **учитель — учительница**. **Врач** («shifokor») va **инженер** erkakka ham, ayolga ham birdek. Rasmiy muloqotda ism va ota ismi aytiladi: **Анна Петровна**. Bu o‘zbekcha «opa» yoki «domla» kabi hurmatni bildiradi.',
      ],
      en: [
        '**Меня зовут** literally means “they call me”, which is why it isn’t я but **меня**. Other pronouns change too: **я — меня, ты — тебя, он — его, она — её**. To say where you come from, use **из**: **Я из Ташкента**.',
        'Some jobs have a form for women: **учитель — учительница**. **Врач** (“doctor”) and **инженер** serve for both. In formal settings people are addressed by first name and patronymic, a name made from the father’s: **Анна Петровна**.',
      ],
    },
    {
      uz: [
        'Sondan keyin ot ham o‘zgaradi: **один стол**, **два, три, четыре стола**, beshdan boshlab **пять столов**. Qoida oxirgi so‘zga qaraydi: **двадцать один стол**. O‘zbekchada esa ot har doim birlikda qoladi: yigirma bitta stol.',
        'Tartib sonlar sifatdek o‘zgaradi: **первый, второй, третий**. Yilni ham shunday aytasiz, faqat oxirgi so‘z tartib son bo‘ladi. Telefon raqami odatda bo‘laklab o‘qiladi: 45-12 — **сорок пять, двенадцать**.',
      ],
      en: [
        'The noun changes after a number: **один стол**, then **два, три, четыре стола**, and from five on **пять столов**. With longer numbers only the last word counts, so 21 tables are **двадцать один стол**, with a singular noun.',
        'Ordinal numbers behave like adjectives: **первый, второй, третий**. Years use them as well, but only the last word is an ordinal. Phone numbers are usually read in groups: 45-12 is **сорок пять, двенадцать**.',
      ],
    },
    {
      uz: [
        '**Нет** so‘zidan keyin ot qaratqich kelishigida turadi: **нет брата, нет сестры, нет времени** («vaqt yo‘q»). **Есть** esa narsaning o‘zi bor-yo‘qligini bildiradi. Miqdor yoki belgi muhim bo‘lsa, u tushib qoladi: **У меня большая семья**.',
        'Egalik olmoshi otning rodiga moslashadi: **мой брат, моя сестра, мои родители**. **Его** va **её** o‘zgarmaydi. Katta yoki kichikligi muhim bo‘lsa, **старший брат** — aka, **младший брат** — uka. Erkalab **мамочка**, **бабуля** ham deyishadi.',
      ],
      en: [
        'After **нет** the noun stands in the genitive: **нет брата, нет сестры, нет времени** (“no time”). **Есть** says that something exists at all. When the point is how many or what kind, it drops out: **У меня большая семья**, “I have a big family”.',
        'The word for “my” agrees with its noun: **мой брат, моя сестра, мои родители**. **Его** (“his”) and **её** (“her”) never change. An older brother is a **старший брат**, a younger one a **младший брат**. Families also use pet names such as **мамочка** and **бабуля**.',
      ],
    },
    {
      uz: [
        '**Я ем рыбу**: «nimani?» degan savolga javob bo‘lgan ot tushum kelishigida turadi. **-а** bilan tugagan so‘zlar **-у** oladi, jonsiz «он» va barcha «оно» so‘zlar o‘zgarmaydi: **Я ем плов, я пью молоко**.',
        '**Есть** va **пить** qoidaga bo‘ysunmaydi: **он ест, мы едим, они едят; он пьёт, они пьют**. Dasturxon atrofida **Приятного аппетита!** («yoqimli ishtaha») deyiladi. Nonushta — **завтрак**, tushlik — **обед**, kechki ovqat — **ужин**.',
      ],
      en: [
        'In **Я ем рыбу** (“I eat fish”) the fish is the object and stands in the accusative. Words in **-а** take **-у**. Masculine things and all neuter words stay as they are: **Я ем плов, я пью молоко**.',
        '**Есть** and **пить** are irregular: **он ест, мы едим, они едят; он пьёт, они пьют**. At the table people wish each other **Приятного аппетита!** Breakfast is **завтрак**, lunch **обед** and dinner **ужин**.',
      ],
    },
    {
      uz: [
        'Kunlarning nomida sonlar yashiringan: **вторник** — ikkinchi, **четверг** — to‘rtinchi, **пятница** — beshinchi kun. «Qaysi kuni?» degan savolga **в** bilan javob berasiz: **в понедельник, в пятницу, во вторник**.',
        'Soat necha bo‘lganini **Который час?** yoki **Сколько времени?** deb so‘raysiz. «Soat beshda» — **в пять часов**. «Yarim» keyingi soat bilan aytiladi: 5:30 — **половина шестого**, so‘zma-so‘z «oltinchining yarmi». **Пять тридцать** desangiz ham tushunishadi.',
      ],
      en: [
        'Some days hide a number: **вторник** is the second day, **четверг** the fourth, **пятница** the fifth. To say “on” a day, use **в**: **в понедельник, в пятницу**, and, to make it easier to say, **во вторник**.',
        'Besides **Который час?** you will hear **Сколько времени?** “At five o’clock” is **в пять часов**. Half past looks ahead to the next hour: 5:30 is **половина шестого**, “half of the sixth”. You can also simply say **пять тридцать**.',
      ],
    },
    {
      uz: [
        'Rus tilida oltita kelishik bor, qo‘shimchasi esa otning rodi va soniga bog‘liq. Fe’lda uch zamon va ikki tur bor: ish davom etadimi yoki tugallanganmi. Hammasini birdan yodlamang, tayyor iboralardan boshlang.',
        '**-ь** bilan tugagan so‘zlarning rodini yodlashga to‘g‘ri keladi: **день** — он, **ночь** («tun») — она. **Папа** -а bilan tugasa ham, он, chunki u erkak. Ba’zi ko‘pliklar qoidaga bo‘ysunmaydi: **друг — друзья, ребёнок — дети, человек — люди**.',
      ],
      en: [
        'Russian has six cases, and the ending depends on gender and number as well. Verbs have three tenses and two aspects, which tell whether an action is a process or complete. Don’t learn it all at once: start with ready phrases such as **в Ташкенте**.',
        'Nouns in **-ь** have to be learnt with their gender: **день** (“day”) is masculine, **ночь** (“night”) feminine. **Папа** ends in -а, but is masculine, as he is a man. Some plurals follow no rule: **друг — друзья, ребёнок — дети, человек — люди**.',
      ],
    },
    {
      uz: [
        '**Где?** («qayerda?») va **куда?** («qayerga?») — ikki xil savol. Birinchisiga **в школе**, ikkinchisiga **в школу** deb javob beriladi: yordamchi so‘z bitta, qo‘shimcha boshqa. **Здесь — там** juftligiga ham **сюда — туда** mos keladi.',
        '**В** ko‘pincha bino yoki shahar ichini bildiradi, **на** esa ustini, ochiq joyni va tadbirni: **на столе, на улице, на концерте**. Ba’zilarini yodlash kerak: **на работе, на вокзале**, lekin **в аэропорту**.',
      ],
      en: [
        '**Где?** asks where somebody is, **куда?** where they are going. The answers share a preposition but not an ending: **в школе** is “at school”, **в школу** “to school”. In the same way, **здесь** and **там** become **сюда** and **туда**.',
        '**В** usually means inside a building or a city, **на** a surface, an open place or an event: **на столе, на улице, на концерте**. Some places simply have to be learnt: **на работе, на вокзале**, but **в аэропорту**.',
      ],
    },
    {
      uz: [
        '**Мне нужна вода** gapida ega — suv: «menga suv kerak». Shuning uchun **нужен, нужна, нужно, нужны** odamga emas, narsaga moslashadi. Erkak ham, ayol ham birdek aytadi. Fe’l bilan esa faqat **нужно**: **Мне нужно купить хлеб**.',
        'Narxda ot songa qarab o‘zgaradi: **один сум, два сума, пять сумов**. Do‘konda **Можно посмотреть?** («ko‘rsam bo‘ladimi?») va **Можно картой?** («karta bilan to‘lasam bo‘ladimi?») iboralari asqotadi. Javobi — **Можно** yoki **Нельзя**.',
      ],
      en: [
        'In **Мне нужна вода** the water is the subject: “water is needed to me”. So **нужен, нужна, нужно, нужны** agree with the thing, never with the person. Before a verb it is always **нужно**: **Мне нужно купить хлеб**, “I need to buy bread”.',
        'In prices the noun follows the number: **один сум, два сума, пять сумов**. Two useful questions in a shop are **Можно посмотреть?** (“may I have a look?”) and **Можно картой?** (“can I pay by card?”). The answer is **Можно** or **Нельзя**.',
      ],
    },
    {
      uz: [
        'Fe’llar ikki guruhga bo‘linadi. Birinchisida **-ешь, -ет, -ем, -ете, -ут/-ют**, ikkinchisida **-ишь, -ит, -им, -ите, -ат/-ят** keladi: **говоришь, говорит, говорим**. Yangi fe’lni я, ты va они shakli bilan yodlang, qolganini o‘zingiz yasaysiz.',
        'Ba’zi fe’llarda я shaklidan keyin urg‘u siljiydi: **я пишу́, ты пи́шешь** («yozmoq»), undosh ham almashishi mumkin: **я люблю, ты любишь**. Rus tilida davom etayotgan ish uchun alohida zamon yo‘q: **я читаю** — «o‘qiyapman» ham, «o‘qiyman» ham.',
      ],
      en: [
        'Verbs fall into two groups. The first has **-ешь, -ет, -ем, -ете, -ут/-ют**, the second **-ишь, -ит, -им, -ите, -ат/-ят**: **говоришь, говорит, говорим**. Learn a new verb with its я, ты and они forms, and you can work out the rest.',
        'In some verbs the stress moves after the я form: **я пишу́, ты пи́шешь** (“to write”). A consonant may change as well: **я люблю, ты любишь** (“to love”). There is one present tense only: **я читаю** is both “I read” and “I am reading”.',
      ],
    },
    {
      uz: [
        '**Кто** va **что** ham turlanadi: **Кого ты ждёшь?** («kimni kutyapsan?»), **С кем ты говоришь?** («kim bilan gaplashyapsan?»). **Сколько** so‘zidan keyin ot qaratqich kelishigida keladi: **сколько денег, сколько книг**.',
        'Ha-yo‘q savolida ovoz eng muhim so‘zda keskin ko‘tariladi: **Лола ДОМА?** yoki **ЛОЛА дома?** Rasmiyroq savolda **ли** yuklamasi bor, so‘ralayotgan so‘z birinchi o‘ringa chiqadi: **Работает ли магазин?** O‘zbekcha **-mi** ham shu vazifani bajaradi.',
      ],
      en: [
        '**Кто** and **что** change with the case: **Кого ты ждёшь?** (“who are you waiting for?”), **С кем ты говоришь?** (“who are you talking to?”). After **сколько** the noun stands in the genitive: **сколько денег, сколько книг**.',
        'In a yes or no question the voice jumps up on the word that matters: **Лола ДОМА?** or **ЛОЛА дома?** Formal questions use the particle **ли** and put the word in question first: **Работает ли магазин?**, “is the shop open?”',
      ],
    },
  ],
});
