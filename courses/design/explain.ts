/*
 * Supplies the longer explanations of a design course in Russian, Uzbek and English, and exports
 * whatever transposeOverlay returns for them. The data sits under the single key deep, as a list
 * whose entries each cover one topic, from the layers of a design through type, states,
 * accessibility and forms to unmoderated tests and surveys. An entry holds the same two paragraphs
 * once per language, so a translator sees all three versions side by side. The call runs once,
 * when the module is first loaded, and importers receive its result rather than the literal
 * written here.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Entries carry no id or title, so position alone tells them apart: inserting, removing or
 * swapping one shifts those after it. Keep two paragraphs per language in matching order, and
 * change facts in all three. The contrast entry, for example, quotes 6.2:1 for #85570A on #FFFFFF:
 * the gold's relative luminance is about 0.118, and (1 + 0.05) / (0.118 + 0.05) is roughly 6.2. A
 * new text colour needs that sum redone, with a decimal comma in ru and uz and a point in en.
 * Apostrophes in the texts are curly because a straight one would end the single-quoted string.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Дизайн удобно представлять слоями: цель человека, содержание, путь по экранам, расположение и только потом цвета и шрифты. Ошибку в нижнем слое верхний не исправит. Сначала договоритесь, что считать успехом. Например: «Девять новичков из десяти находят нужный курс и начинают первый урок за две минуты».',
        'Перед встречей с людьми пройдите экраны по списку эвристик Нильсена. Это десять общих правил: показывать, что происходит, говорить понятными словами, давать путь назад. Список ловит грубые ошибки за час, но людей не заменяет: он не знает, зачем они пришли.',
      ],
      uz: [
        'Dizaynni qatlamlarga bo‘lib tasavvur qilish qulay: odamning maqsadi, mazmun, ekranlar bo‘ylab yo‘l, joylashuv, rang va shriftlar esa eng oxirida. Pastki qatlamdagi xatoni ustkisi tuzatmaydi. Avval nima muvaffaqiyat sanalishini kelishib oling. Masalan: «O‘nta yangi odamdan to‘qqiztasi kerakli kursni topib, ikki daqiqada birinchi darsni boshlaydi».',
        'Odamlar bilan uchrashishdan oldin ekranlarni Nilsen evristikalari bo‘yicha ko‘rib chiqing. Bu o‘nta umumiy qoida: nima bo‘layotganini ko‘rsatish, tushunarli so‘z bilan gapirish, orqaga yo‘l qoldirish. Ro‘yxat qo‘pol xatolarni bir soatda topadi, lekin odamlar nega kelganini bilmaydi. Shuning uchun sinov o‘rnini bosmaydi.',
      ],
      en: [
        'Think of design as layers: the person’s goal, the content, the path through the screens, the layout, and only then colours and fonts. A later layer can’t repair a mistake in an early one. First agree on what counts as success, such as “nine newcomers out of ten find the course they want and start its first lesson within two minutes”.',
        'Before you meet any users, go through the screens with Nielsen’s heuristics. They’re ten general rules, such as showing what’s going on, speaking plainly and offering a way back. The list catches crude mistakes within an hour. It’s no substitute for people, though, because it doesn’t know why they came.',
      ],
    },
    {
      ru: [
        'Выделить можно размером, жирностью, цветом, местом и пустотой вокруг. Обычно хватает одного-двух способов сразу. У кнопок удобны три уровня: главная залита цветом, у второй только рамка, третья похожа на простой текст. Так важность видно ещё до чтения.',
        'Размойте снимок экрана и посмотрите, какое пятно осталось самым заметным. Если не то, не добавляйте яркости нужному, а убавьте её у соседей: когда выделено всё, не выделено ничего. Порядок создают и невидимые линии. Чем меньше на экране разных левых краёв, тем он спокойнее.',
      ],
      uz: [
        'Narsani o‘lchami, qalinligi, rangi, joyi va atrofidagi bo‘shliq bilan ajratish mumkin. Odatda bittasi yoki ikkitasi yetadi. Tugmalarda uch daraja qulay: asosiysi rangga to‘ldirilgan, ikkinchisining faqat ramkasi bor, uchinchisi oddiy matnga o‘xshaydi. Shunda nima muhimligi o‘qimasdan ham bilinadi.',
        'Ekran suratini xiralashtiring va qaysi dog‘ eng ko‘p ko‘zga tashlanishini ko‘ring. U kerakli joy bo‘lmasa, keraklisini yorqinlashtirmang, yonidagilarini xiralashtiring: hammasi ajratilgan ekranda hech narsa ajralmaydi. Ko‘rinmas chiziqlar ham tartib beradi. Ekranda har xil chap chetlar qancha kam bo‘lsa, u shuncha tinch ko‘rinadi.',
      ],
      en: [
        'You can stress things by size, weight, colour, position or the empty space around them. One or two of these at a time will usually do. For buttons, three levels work well: the main one is filled, the second has just an outline, and the third looks like plain text. That way importance shows before anybody reads.',
        'Blur a screenshot and see which patch stands out most. If it’s the wrong one, don’t make the right one louder: quieten its neighbours. Stressing everything stresses nothing. Invisible lines create order too. The fewer different left edges a screen has, the calmer it looks.',
      ],
    },
    {
      ru: [
        'Вместо размеров на каждый случай заведите систему: пять-шесть размеров, две-три жирности и своя высота строчки для каждого размера. Задавайте их в относительных единицах, например rem. Тогда текст вырастет у того, кто выбрал в настройках крупный шрифт.',
        'Проверьте шрифт на своих языках: есть ли в нём кириллица и узбекские o‘ и g‘, одной ли ширины цифры в таблицах. Двух семейств хватает почти всегда. И примеряйте самые длинные слова: русское «восстановление» или узбекское «muvaffaqiyatli» в узкой колонке легко вылезают за край.',
      ],
      uz: [
        'Har safar yangi o‘lcham o‘ylab topmang, tizim tuzing: besh-oltita o‘lcham, ikki-uchta qalinlik va har bir o‘lchamga o‘z qator balandligi. Ularni nisbiy birlikda, masalan, rem da bering. Shunda sozlamada yirik shrift tanlagan odamda matn ham kattalashadi.',
        'Shriftni o‘z tillaringizda tekshiring: kirill harflari, o‘zbekcha o‘ va g‘ bormi, jadvalda raqamlar kengligi bir xilmi? Ikkita shrift oilasi deyarli doim yetadi. Eng uzun so‘zlarni ham sinab ko‘ring: «muvaffaqiyatli» yoki ruscha «vosstanovleniye» tor ustundan osongina chiqib ketadi.',
      ],
      en: [
        'Don’t pick a new size every time. Set up a system: five or six sizes, two or three weights, and a line height for each size. Give them in relative units such as rem, so that text grows for people who have chosen larger type in their settings.',
        'Try the font in your own languages. Does it have Cyrillic and the Uzbek letters o‘ and g‘? Are the digits equally wide in tables? Two font families are nearly always enough. And test the longest words you have: Uzbek “muvaffaqiyatli” (successful) easily sticks out of a narrow column.',
      ],
    },
    {
      ru: [
        'Составьте для компонента таблицу из восьми состояний: default, hover, focus, pressed, disabled, loading, success, error. Пустые клетки сразу покажут, о чём забыли. На сенсорном экране курсора нет, поэтому ничего важного не оставляйте только под hover. А неактивную кнопку объясняйте словами.',
        'Состояния есть и у данных: пусто, загружается, пришла только часть, ошибка, нет сети. При загрузке помогают серые заготовки на местах будущих текстов. Лайк можно показать сразу, не дожидаясь сервера, но заранее решите, как вернуть всё назад и что сказать, если сервер откажет.',
      ],
      uz: [
        'Komponent uchun sakkizta holatli jadval tuzing: default, hover, focus, pressed, disabled, loading, success, error. Bo‘sh kataklar nima esdan chiqqanini darrov ko‘rsatadi. Sensorli ekranda kursor yo‘q, shuning uchun muhim narsani faqat hover ostida qoldirmang. Bosilmaydigan tugmaga esa izoh yozing.',
        'Ma’lumotning ham holatlari bor: bo‘sh, yuklanyapti, faqat bir qismi keldi, xato, tarmoq yo‘q. Yuklanish paytida bo‘lajak matnlar o‘rnidagi kulrang chiziqlar yordam beradi. Laykni serverni kutmay ko‘rsatsa bo‘ladi, lekin server rad etsa, hammasini joyiga qanday qaytarish va nima deyishni oldindan hal qiling.',
      ],
      en: [
        'Draw up a table of eight states for a component: default, hover, focus, pressed, disabled, loading, success and error. The empty cells show at once what was forgotten. Touch screens have no mouse pointer, so don’t keep anything important under hover alone. And explain a disabled button in words.',
        'Data has states as well: empty, loading, only partly there, an error, offline. While it loads, show grey placeholders in place of the text. You can show a like at once, without waiting for the server. But decide beforehand how to take it back and what to say if the server refuses.',
      ],
    },
    {
      ru: [
        'WCAG держится на четырёх принципах: содержание можно воспринять, интерфейсом можно управлять, он понятен и надёжно работает с разными программами. На деле это видимый фокус и логичный порядок полей, подписи, правильные роли и имена, работа с клавиатуры. Место для нажатия на уровне AA — от 24 × 24 px, а лучше больше.',
        'Уважайте настройки системы: меньше движения, крупный текст, тёмная тема. Никогда не запрещайте увеличивать страницу. А перед выпуском включите программу чтения с экрана, закройте глаза и пройдите главный путь до конца. Двадцать минут расскажут больше, чем длинный список правил.',
      ],
      uz: [
        'WCAG to‘rtta tamoyilga tayanadi: mazmunni idrok etsa bo‘ladi, interfeysni boshqarsa bo‘ladi, u tushunarli va har xil dasturlar bilan ishonchli ishlaydi. Amalda bu ko‘rinib turgan fokus, maydonlarning mantiqiy tartibi, yozuvlar, to‘g‘ri rol va nomlar, klaviatura bilan ishlash. AA darajasida bosish joyi kamida 24 × 24 px, kattarog‘i yaxshiroq.',
        'Tizim sozlamalarini hurmat qiling: kamroq harakat, yirik matn, qorong‘i mavzu. Sahifani kattalashtirishni hech qachon taqiqlamang. Chiqarishdan oldin esa ekranni o‘qib beradigan dasturni yoqing, ko‘zingizni yuming va asosiy yo‘lni oxirigacha bosib o‘ting. Shunday yigirma daqiqa qoidalarning uzun ro‘yxatidan foydaliroq.',
      ],
      en: [
        'WCAG rests on four principles: content must be perceivable, operable, understandable and robust. In practice that means a visible focus and a sensible order of fields, labels, correct roles and names, and everything working from the keyboard. At level AA, a touch target is at least 24 × 24 px, and bigger is better.',
        'Respect the settings of the system: less motion, larger text, a dark theme. Never stop people from zooming in. And before a release, switch on a screen reader, close your eyes and go all the way through the main task. Twenty minutes of that will tell you more than a long list of rules.',
      ],
    },
    {
      ru: [
        'Готовьте проверку как эксперимент: цель, три–пять заданий, заранее записанный критерий успеха и сценарий для ведущего. Пример задания: «Вы хотите научиться защищать телефон. Найдите подходящий курс и начните его». Пять участников — не закон, а удобное начало. Для разных групп людей набирайте своих пятерых.',
        'Просите думать вслух, но не помогайте. Потом оцените каждую находку: насколько сильно мешает и у скольких встретилась. Команде покажите короткие отрывки видео (с согласия участников): минута чужих мучений убеждает лучше отчёта. После правок повторите те же задания, иначе сравнивать будет нечего.',
      ],
      uz: [
        'Sinovni tajriba kabi tayyorlang: maqsad, uch–beshta topshiriq, oldindan yozib qo‘yilgan muvaffaqiyat belgisi va boshlovchi uchun ssenariy. Topshiriqqa misol: «Telefoningizni himoya qilishni o‘rganmoqchisiz. Mos kursni toping va boshlang». Besh ishtirokchi qonun emas, qulay boshlanish. Har xil guruhlarga alohida beshtadan odam toping.',
        'Ovoz chiqarib o‘ylashni so‘rang, lekin yordam bermang. Keyin har bir topilmani baholang: qanchalik xalaqit beradi va nechta odamda uchradi. Jamoaga videodan qisqa parchalarni ko‘rsating (ishtirokchilar roziligi bilan): birovning bir daqiqalik qiynalishi hisobotdan kuchliroq ta’sir qiladi. Tuzatgandan keyin o‘sha topshiriqlarni takrorlang, bo‘lmasa solishtiradigan narsa qolmaydi.',
      ],
      en: [
        'Plan a test like an experiment: a goal, three to five tasks, success defined beforehand and a script for whoever runs it. A task might be “You want to learn how to protect your phone. Find a suitable course and start it.” Five participants are a handy start, not a law. If your groups of users differ, find five for each.',
        'Ask people to think aloud, but don’t help. Then grade every finding: how badly it gets in the way, and for how many people. Show the team short clips (if the participants agree). A minute of somebody struggling is more convincing than a report. After the fixes, repeat the same tasks, or you’ll have nothing to compare.',
      ],
    },
    {
      ru: [
        'Чем короче шкала отступов, тем ровнее экраны: 4, 8, 16, 24, 32, 48 хватает почти на всё. Для телефона, планшета и компьютера задайте своё число колонок, а ширину, на которой оно меняется, ищите на живом содержании: там, где заголовку или карточке становится тесно.',
        'Близость можно измерить: внутри группы промежуток хотя бы вдвое меньше, чем между группами. На телефоне проверьте края: вырез камеры, скруглённые углы и полоска жестов не должны закрывать кнопки. Главное держите в нижней части, докуда палец достаёт без второй руки.',
      ],
      uz: [
        'Oraliqlar shkalasi qancha qisqa bo‘lsa, ekranlar shuncha tekis chiqadi: 4, 8, 16, 24, 32, 48 deyarli hamma narsaga yetadi. Telefon, planshet va kompyuterga ustunlar sonini alohida belgilang. Ular orasidagi chegarani esa haqiqiy mazmunda qidiring: sarlavha yoki kartaga tor kelgan joyda.',
        'Yaqinlikni o‘lchasa bo‘ladi: guruh ichidagi oraliq guruhlar orasidagidan kamida ikki barobar kichik. Telefonda chetlarni tekshiring: kamera o‘yig‘i, yumaloq burchaklar va imo-ishora chizig‘i tugmalarni to‘smasin. Asosiy narsani pastda, telefonni ushlagan qo‘lning barmog‘i yetadigan joyda tuting.',
      ],
      en: [
        'The shorter your spacing scale, the tidier your screens: 4, 8, 16, 24, 32 and 48 cover almost everything. Give phones, tablets and computers their own number of columns. Find the limits between them with real content, where a heading or a card begins to feel cramped.',
        'Closeness can be measured: a gap inside a group should be half the gap between groups, or less. On a phone, check the edges. The camera cutout, the rounded corners and the gesture bar mustn’t cover any buttons. Keep the main things low down, where a thumb gets to them without the other hand.',
      ],
    },
    {
      ru: [
        'Токены удобно делить на базовые и смысловые. Базовый хранит цвет: gold-500. Смысловой говорит, зачем он: фон главной кнопки → gold-500. Компоненты берут только смысловые. Тогда тёмная тема или новый бренд меняют то, куда ведёт стрелка, а не сами кнопки.',
        'Системе нужен хозяин и порядок изменений: кто предлагает, кто решает, в какой версии исчезнет старый компонент. Начинайте с того, что повторяется чаще всего, обычно с кнопок и полей. Пользу видно по двум числам: какая доля экранов собрана из общих компонентов и сколько времени занимает новый экран.',
      ],
      uz: [
        'Tokenlarni asosiy va ma’noli turlarga ajratish qulay. Asosiysi rangni saqlaydi: gold-500. Ma’nolisi u nimaga kerakligini aytadi: asosiy tugma foni → gold-500. Komponentlar faqat ma’nolisini oladi. Shunda qorong‘i mavzu yoki yangi brend uchun tugmalarga tegilmaydi, faqat shu bog‘lanish o‘zgaradi.',
        'Tizimning egasi va o‘zgartirish tartibi bo‘lishi kerak: kim taklif qiladi, kim hal qiladi, eski komponent qaysi versiyada yo‘qoladi. Eng ko‘p takrorlanadigan narsadan boshlang, odatda bu tugma va maydonlar. Foydasi ikki sonda ko‘rinadi: ekranlarning qancha ulushi umumiy komponentlardan yig‘ilgan va yangi ekranga qancha vaqt ketadi.',
      ],
      en: [
        'It pays to split tokens into base and semantic ones. A base token holds a colour: gold-500. A semantic one says what it’s for: main button background → gold-500. Components only use the semantic ones. Then a dark theme or a new brand changes where the arrow points, not the buttons.',
        'A system needs an owner and a way of changing: who suggests, who decides, and which version drops an old component. Start with what’s repeated most, usually buttons and fields. Two numbers show whether it works: the share of screens built from common components, and how long a new screen takes.',
      ],
    },
    {
      ru: [
        'Просите рассказать один случай по шагам. Как вы выбирали последний онлайн-курс? Где искали, кого спрашивали, что чуть не остановило? Не подсказывайте ответ и не расхваливайте свою идею. Записывайте слова дословно и отдельно отмечайте, что человек говорит, что делает и что при этом чувствует.',
        'После 5–8 интервью разложите цитаты по похожим трудностям. Портрет пользователя стройте на поведении, а не на возрасте и хобби: «сравнивает три курса и спрашивает друга» полезнее, чем «студент, любит кофе». Исследование закончено, когда по нему приняли решение, а не когда готова презентация.',
      ],
      uz: [
        'Bitta voqeani qadamma-qadam aytib berishni so‘rang. Oxirgi onlayn kursni qanday tanlagansiz? Qayerdan qidirdingiz, kimdan so‘radingiz, nima to‘xtatib qolay dedi? Javobni aytib yubormang va g‘oyangizni maqtamang. Gaplarini so‘zma-so‘z yozing, odam nima deyishi, nima qilishi va nimani his qilishini alohida belgilang.',
        '5–8 ta intervyudan keyin iqtiboslarni o‘xshash qiyinchiliklarga ajrating. Foydalanuvchi portretini yosh va qiziqishdan emas, xatti-harakatdan tuzing: «uchta kursni solishtirib, do‘stidan so‘raydi» degani «talaba, qahvani yaxshi ko‘radi» deganidan foydaliroq. Tadqiqot taqdimot tayyor bo‘lganda emas, undan qaror chiqqanda tugaydi.',
      ],
      en: [
        'Ask people to take you through one occasion. How did you choose your last online course? Where did you look, whom did you ask, what almost stopped you? Don’t suggest an answer, and don’t sell your idea. Write down their exact words, and keep apart what they say, what they do and how they feel about it.',
        'After 5–8 interviews, group the quotes by similar problems. Build personas on behaviour, not on age and hobbies: “compares three courses and asks a friend” is more use than “a student who loves coffee”. Research is finished when it has led to a decision, not when the slides are ready.',
      ],
    },
    {
      ru: [
        'Точность рисунка выбирают под вопрос. Спорите о порядке шагов — хватит бумаги. Проверяете слова и расположение — нужны рамки с настоящим текстом. Обсуждаете впечатление — время макета. Красивый рисунок в самом начале мешает: люди говорят о цвете и боятся предложить большое изменение.',
        'В Figma у компонента есть варианты и свойства: размер, состояние, наличие значка. Auto Layout отвечает за отступы внутри, а ограничения (constraints) — за то, что станет с элементом, когда изменится размер фрейма. Цвета и размеры кладут в переменные с режимами для светлой и тёмной темы. Проверяйте всё на длинных живых текстах, и на каждом языке.',
      ],
      uz: [
        'Rasm qanchalik aniq bo‘lishi savolga qarab tanlanadi. Qadamlar tartibini gaplashayotgan bo‘lsangiz, qog‘oz yetadi. So‘zlar va joylashuvni tekshirish uchun haqiqiy matnli ramkalar kerak. Taassurotga navbat kelsa, maket chizing. Juda erta chizilgan chiroyli rasm xalaqit beradi: odamlar rangni gaplashadi va katta o‘zgarish taklif qilishga tortinadi.',
        'Figma’da komponentning variantlari va xossalari bor: o‘lcham, holat, belgisi bor-yo‘qligi. Auto Layout ichki oraliqlarga, cheklovlar (constraints) esa freym o‘lchami o‘zgarganda element o‘zini qanday tutishiga javob beradi. Rang va o‘lchamlar yorug‘ va qorong‘i mavzu rejimlari bor o‘zgaruvchilarga solinadi. Hammasini uzun, haqiqiy matnda va har bir tilda tekshiring.',
      ],
      en: [
        'Let the question decide how finished a drawing should be. If you’re arguing about the order of steps, paper will do. To check words and layout, you need boxes with the real text. For the overall impression, make a mock-up. A pretty picture too early gets in the way: people discuss colours and are shy of suggesting big changes.',
        'In Figma, a component has variants and properties: size, state, with or without an icon. Auto Layout looks after the spacing inside, and constraints say what happens to an element when its frame is resized. Colours and sizes go into variables, with modes for the light and the dark theme. Test it all with long, real texts, in every language you have.',
      ],
    },
    {
      ru: [
        'Контраст считают по относительной яркости двух цветов, а оттенок тут ни при чём: яркие красный и зелёный могут по ней почти не отличаться. На уровне AA обычному тексту нужно 4,5:1, крупному тексту, значкам и рамкам полей — 3:1. Золотой текст на белом в этом приложении темнее кнопок: #85570A на #FFFFFF даёт 6,2:1.',
        'Некоторые не различают красный и зелёный, поэтому проверьте экран в оттенках серого: если цвета для «оплачено» и «отказано» стали одинаковыми, добавьте слово или значок. Тёмная тема — не перевёрнутая светлая. Фон делают не чёрным, а очень тёмным, ближние поверхности чуть светлее, а цвета подбирают и проверяют заново.',
      ],
      uz: [
        'Kontrast ikki rangning nisbiy yorqinligidan hisoblanadi, tusning bunga aloqasi yo‘q: yorqin qizil bilan yashil yorqinlik bo‘yicha deyarli farq qilmasligi mumkin. AA darajasida oddiy matnga 4,5:1, yirik matn, belgilar va maydon ramkalariga 3:1 kerak. Shu ilovada oq fondagi tilla rang harflar tugmalardan to‘qroq: #85570A bilan #FFFFFF orasida 6,2:1 bor.',
        'Ba’zi odamlar qizil bilan yashilni farqlamaydi, shuning uchun ekranni kulrang tuslarda tekshiring: «to‘landi» bilan «rad etildi» rangi bir xil bo‘lib qolsa, so‘z yoki belgi qo‘shing. Qorong‘i mavzu yorug‘ining teskarisi emas. Fon qora emas, juda to‘q qilinadi, yaqin yuzalar sal ochroq bo‘ladi, ranglar esa boshqatdan tanlanib, tekshiriladi.',
      ],
      en: [
        'Contrast is worked out from the relative luminance of two colours. Hue doesn’t come into it: a bright red and a bright green may hardly differ in luminance. At level AA, normal text needs 4.5:1, while large text, icons and the borders of fields need 3:1. Gold text on white is darker than the buttons in this app: #85570A on #FFFFFF gives 6.2:1.',
        'Some people can’t tell red from green, so look at your screen in shades of grey. If “paid” and “refused” now look the same, add a word or an icon. A dark theme isn’t a light one turned inside out. Make the background very dark rather than black and nearer surfaces a little lighter, then choose the colours afresh and check them again.',
      ],
    },
    {
      ru: [
        'Передача — не письмо со ссылкой, а совместная работа. Пройдите экраны с разработчиком и договоритесь о состояниях, редких случаях, движении, поведении на разной ширине, текстах на всех языках и о том, что будет при обрыве сети. Размеры он увидит в режиме разработчика Figma, но причины допишите словами.',
        'Запишите, когда экран считается готовым: все состояния сделаны, клавиатура работает, длинные тексты помещаются, контраст проверен. Потом сравните живую страницу с макетом, лучше вдвоём у одного монитора. Общие имена токенов избавят от споров о том, какой именно серый имелся в виду.',
      ],
      uz: [
        'Topshirish — havolali xat emas, birgalikdagi ish. Ekranlarni dasturchi bilan ko‘rib chiqing va kelishib oling: holatlar, kam uchraydigan vaziyatlar, harakat, har xil kenglikdagi ko‘rinish, hamma tildagi matnlar va tarmoq uzilganda nima bo‘lishi. O‘lchamlarni u Figma’ning dasturchi rejimida ko‘radi, sabablarini esa so‘z bilan yozib qo‘ying.',
        'Ekran qachon tayyor sanalishini yozib qo‘ying: hamma holatlar qilingan, klaviatura ishlaydi, uzun matnlar sig‘adi, kontrast tekshirilgan. Keyin ishlayotgan sahifani maketga solishtiring, yaxshisi, ikkovingiz bitta monitor oldida. Tokenlarning umumiy nomi bo‘lsa, qaysi kulrang nazarda tutilganini talashib o‘tirmaysiz.',
      ],
      en: [
        'A handover is teamwork, not an e-mail with a link. Go through the screens with the developer and agree on states, edge cases, motion, behaviour at different widths, texts in every language, and what happens when the network fails. Figma’s developer mode shows the measurements, but add the reasons in words.',
        'Write down when a screen counts as done: every state is built, the keyboard works, long texts fit, the contrast has been checked. Then compare the live page with the mock-up, ideally together at one monitor. Shared names for tokens will spare you arguments over which grey was meant.',
      ],
    },
    {
      ru: [
        'Свяжите подпись с полем через `<label for="phone">`. Ошибочное поле отметьте `aria-invalid`, а текст ошибки привяжите через `aria-describedby`: тогда его прочтут вслух вместе с полем. Значения `autocomplete` подскажут браузеру, где имя, а где адрес. После неудачной отправки переведите фокус на первое поле с ошибкой.',
        'Маска, которая сама ставит пробелы в номере, должна принимать и вставленный текст, с любыми пробелами и скобками. И торгуйтесь за каждое поле: исследования оформления заказов, например Baymard Institute, из года в год называют длинную форму среди причин, по которым бросают покупку.',
      ],
      uz: [
        'Yozuvni maydonga `<label for="phone">` orqali bog‘lang. Xato maydonni `aria-invalid` bilan belgilang, xato matnini esa `aria-describedby` bilan ulang: shunda u maydon bilan birga ovoz chiqarib o‘qiladi. `autocomplete` qiymatlari brauzerga ism qayerda, manzil qayerda ekanini aytadi. Forma ketmay qolsa, fokusni birinchi xato maydonga o‘tkazing.',
        'Raqamga bo‘sh joyni o‘zi qo‘yadigan niqob nusxalab qo‘yilgan matnni ham qabul qilsin, ichida bo‘sh joy va qavs bo‘lsa ham. Har bir maydon uchun savdolashing: buyurtma rasmiylashtirish haqidagi tadqiqotlar, masalan, Baymard Institute ishlari, xarid tashlab ketilishining sabablari orasida uzun formani yildan yilga aytib keladi.',
      ],
      en: [
        'Tie a label to its field with `<label for="phone">`. Mark a field that’s wrong with `aria-invalid`, and connect the message through `aria-describedby`, so that it’s read out with the field. The values of `autocomplete` tell the browser which field is a name and which an address. If sending fails, move the focus to the first field with an error.',
        'An input mask that puts spaces into a number should accept pasted text too, whatever spaces and brackets come with it. And haggle over every field. Research into checkouts, such as that of the Baymard Institute, keeps finding long forms among the reasons why people abandon a purchase.',
      ],
    },
    {
      ru: [
        'Плавнее всего меняются transform и opacity: браузеру не нужно заново расставлять всю страницу. То, что появляется, должно тормозить к концу (ease-out), а то, что уходит, может разгоняться (ease-in). Возьмите несколько готовых длительностей и кривых из правил своей платформы и не придумывайте новые для каждой кнопки.',
        'Если известно, что появится, серая заготовка лучше крутящегося кружка: она держит места, и страница не прыгает. Частые безобидные действия показывайте сразу, а если сервер ответит ошибкой, верните всё как было и скажите об этом. А с платежами дождитесь настоящего ответа.',
      ],
      uz: [
        'transform va opacity eng silliq o‘zgaradi: brauzer butun sahifani qaytadan joylamaydi. Paydo bo‘layotgan narsa oxirida sekinlashsin (ease-out), ketayotgani esa tezlashsa ham bo‘ladi (ease-in). Platformangiz qoidalaridan bir nechta tayyor davomiylik va egri chiziq oling, har bir tugmaga yangisini o‘ylab topmang.',
        'Nima chiqishi ma’lum bo‘lsa, kulrang andaza aylanadigan doirachadan yaxshi: u joyni band qilib turadi va sahifa sakramaydi. Tez-tez bajariladigan beozor amallarni darrov ko‘rsating. Server xato qaytarsa, hammasini joyiga qaytaring va buni ayting. To‘lovda esa haqiqiy javobni kuting.',
      ],
      en: [
        'The transform and opacity properties change most smoothly: the page needn’t be laid out again. Things that arrive should slow down at the end (ease-out), while things that leave may speed up (ease-in). Take a few durations and curves from the guidelines of your platform instead of inventing new ones for each button.',
        'If you know what’s coming, a grey placeholder beats a spinning circle: it keeps the space, so the page doesn’t jump. Show the result of harmless actions at once. If the server reports an error, put things back and say so. With payments, though, wait for the server’s real answer.',
      ],
    },
    {
      ru: [
        'Карточка может смотреть не на экран, а на место, которое ей досталось: для этого есть `@container`. Размер шрифта плавно меняет `clamp()`: строчка `font-size: clamp(1rem, 0.9rem + 0.5vw, 1.25rem)` задаёт самый маленький размер, формулу роста и самый большой. А `env(safe-area-inset-*)` отодвинет кнопки от выреза и полоски жестов.',
        'Окно браузера на компьютере не покажет всего. Возьмите настоящий недорогой телефон: на нём видно, как тормозит список, как клавиатура закрывает поле и как блестит экран на улице. Двух-трёх разных устройств хватит, если одно из них старое.',
      ],
      uz: [
        'Karta ekranga emas, o‘ziga teggan joyga qarashi mumkin: buning uchun `@container` bor. Shrift o‘lchamini `clamp()` silliq o‘zgartiradi: `font-size: clamp(1rem, 0.9rem + 0.5vw, 1.25rem)` qatori eng kichik o‘lchamni, o‘sishni va eng kattasini beradi. `env(safe-area-inset-*)` esa tugmalarni kamera o‘yig‘i va imo-ishora chizig‘idan nari suradi.',
        'Kompyuterdagi brauzer oynasi hammasini ko‘rsatmaydi. Qo‘lingizga haqiqiy, qimmat bo‘lmagan telefon oling: ro‘yxat qanday qotishi, klaviatura maydonni qanday to‘sishi va ekran ko‘chada qanday yaltirashi shunda bilinadi. Ikki-uch xil qurilma yetadi, faqat bittasi eski bo‘lsin.',
      ],
      en: [
        'A card can go by the space it’s been given rather than by the screen: that’s what `@container` is for. Font sizes change smoothly with `clamp()`. The line `font-size: clamp(1rem, 0.9rem + 0.5vw, 1.25rem)` sets the smallest size, the growth and the largest size. And `env(safe-area-inset-*)` keeps buttons clear of the cutout and the gesture bar.',
        'A browser window on a computer won’t show you everything. Take a real, inexpensive phone. There you’ll see how the list stutters, how the keyboard covers a field and how the screen reflects the light outdoors. Two or three different devices will do, as long as one of them is old.',
      ],
    },
    {
      ru: [
        'Без ведущего люди проходят задания сами, дома: ответов больше, но переспросить нельзя. При большом числе посетителей две версии сравнивает A/B-тест. Карты нажатий и записи визитов покажут, где люди застревают, но не скажут почему. Перед записью спросите согласие и скройте личные данные.',
        'Опросы дополняют картину. NPS спрашивает, посоветуют ли продукт друзьям, CES — легко ли было справиться с делом. Проблему в отчёте описывайте так: что случилось, насколько это мешает, у скольких людей, и рядом отрывок видео или снимок экрана. Тогда команда спорит о решении, а не о том, есть ли проблема.',
      ],
      uz: [
        'Boshlovchisiz sinovda odamlar topshiriqni uyida o‘zi bajaradi: javob ko‘proq, lekin qayta so‘rab bo‘lmaydi. Mehmon ko‘p bo‘lsa, ikki versiyani A/B testi solishtiradi. Bosishlar xaritasi va tashriflar yozuvi odam qayerda to‘xtab qolishini ko‘rsatadi, nega ekanini aytmaydi. Yozib olishdan oldin rozilik so‘rang va shaxsiy ma’lumotlarni yashiring.',
        'So‘rovnomalar manzarani to‘ldiradi. NPS odam mahsulotni do‘stlariga tavsiya qiladimi, deb so‘raydi, CES esa ishni bitirish osonmidi, deb. Hisobotda muammoni shunday yozing: nima bo‘ldi, qanchalik xalaqit beradi, nechta odamda uchradi, yoniga video parchasi yoki ekran surati. Shunda jamoa muammo bormi-yo‘qmi deb emas, yechimi haqida bahslashadi.',
      ],
      en: [
        'In an unmoderated test, people do the tasks alone at home. You get more answers but can’t ask any follow-up questions. With plenty of visitors, an A/B test can compare two versions. Click maps and recordings of visits show where people get stuck, though not why. Ask for consent before you record, and hide personal data.',
        'Surveys complete the picture. NPS asks whether people would recommend the product to friends, and CES how easy it was to get the job done. In a report, say what happened, how badly it gets in the way and for how many people, and add a clip or a screenshot. Then the team argues about the solution, not about whether there’s a problem.',
      ],
    },
  ],
});
