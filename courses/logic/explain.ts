/*
 * Supplies the explanatory texts of a logic course in Russian, Uzbek and English, at two levels of
 * difficulty. The literal is nested by level, then by topic, then by language, and each language
 * holds two paragraphs. The easy texts talk to a child through sweets, coins and puddles, while
 * the deep ones address an older reader with formulas and named theorems. Everything is handed to
 * transposeOverlay in a single call when the module loads, and its result is the default export,
 * so importers receive that result and not the nesting written here.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Topics carry no id, so position alone pairs them: easy and deep both run through the same twelve
 * subjects in one order, from number sequences to graphs. Adding, removing or moving a topic in
 * one list means doing it in both, or later pairs slip. Paragraphs lean on each other within a
 * language: Uzbek negates “mushuk — qush”, English “cats bark”, so change both halves together.
 * Strings are single-quoted, so apostrophes must stay curly (’ or ‘), as a straight one ends the
 * string. Set difference needs the doubled backslash: 'A \\ B' yields A \ B, whereas a single one
 * before a space vanishes.
 */
export default transposeOverlay({
  easy: [
    {
      ru: [
        'В ряду чисел спрятано правило, а ты — сыщик. Посмотри, что происходит между соседями: 3, 5, 7, 9. Каждый раз плюс 2, значит, дальше 11! Бывает и умножение: 1, 2, 4, 8, 16 — каждое число вдвое больше предыдущего. А иногда шаги чередуются: плюс 1, плюс 2, снова плюс 1.',
        'Есть ряды с секретом. Сложи из плиток квадраты 1 × 1, 2 × 2, 3 × 3: уйдёт 1, 4 и 9 плиток. А в ряду Фибоначчи каждое число — это сумма двух, что стоят перед ним: 1, 1, 2, 3, 5. Что дальше? 3 + 5 = 8!',
      ],
      uz: [
        'Sonlar qatorida qoida yashiringan, sen esa izquvarsan. Qo‘shni sonlarga qara: 3, 5, 7, 9. Har safar 2 qo‘shilyapti, demak, keyingisi 11! Ko‘paytirish ham bo‘ladi: 1, 2, 4, 8, 16 qatorida har bir son qo‘shnisidan ikki baravar katta. Ba’zan esa qadamlar almashib keladi: 1 qo‘shiladi, keyin 2, keyin yana 1.',
        'Sirli qatorlar ham bor. Plitkadan 1 × 1, 2 × 2, 3 × 3 kvadrat tersang, 1, 4 va 9 ta plitka ketadi. Fibonachchi qatorida esa oldingi ikki sonni qo‘shib borasan: 1, 1, 2, 3, 5. Keyin nima keladi? 3 + 5 = 8!',
      ],
      en: [
        'A rule is hiding in a row of numbers, and you are the detective. Look at what happens between neighbours: 3, 5, 7, 9. It’s 2 more each time, so next comes 11! Some rows multiply: in 1, 2, 4, 8, 16 every number is double the one before. And sometimes the steps take turns: add 1, add 2, then add 1 again.',
        'Some rows have a secret. Lay tiles in squares, 1 × 1, 2 × 2 and 3 × 3, and you need 1, 4 and 9 of them. In the Fibonacci sequence 1, 1, 2, 3, 5 you always add the last two numbers. What comes next? 3 + 5 = 8!',
      ],
    },
    {
      ru: [
        'Высказывание — это то, на что можно ответить «правда!» или «неправда!». «Снег холодный» — правда, или истина. «Кошки лают» — неправда, или ложь, но и это высказывание. А вопрос «как тебя зовут?» или просьба «дай мяч!» — нет.',
        'Слову «и» нужно, чтобы правдой было всё. Слово «или» радуется даже одной правде. А «не» превращает ложь в истину и наоборот: «кошки лают» — ложь, зато «кошки не лают» — истина!',
      ],
      uz: [
        'Eshitganda «rost!» yoki «yolg‘on!» deb aytsa bo‘ladigan gap — mulohaza. «Qor sovuq» — rost. «Mushuk — qush» — yolg‘on, lekin bu ham mulohaza. «Isming nima?» degan savol yoki «Koptokni ber!» degan iltimos esa mulohaza emas.',
        '«Va» hammasi rost bo‘lishini xohlaydi. «Yoki» bitta rostga ham xursand. «Emas» esa hammasini ag‘darib qo‘yadi: «mushuk — qush» yolg‘on edi, «mushuk qush emas» — rost!',
      ],
      en: [
        'If you can shout “True!” or “False!” at a sentence, it’s a statement. “Snow is cold” is true. “Cats bark” is false, but it’s still a statement. A question like “What’s your name?” isn’t one, and neither is “Give me the ball!”',
        'The word “and” wants everything to be true. The word “or” is happy with just one true thing. And “not” flips it over: “cats bark” is false, but “cats do not bark” is true!',
      ],
    },
    {
      ru: [
        'Есть правило: если идёт дождь, во дворе лужи. Видишь дождь — будут и лужи. А если видишь лужи? Дождя могло и не быть: вдруг это дедушка полил огурцы! Назад правило не работает.',
        'А если луж нет? Тогда нет и дождя, иначе лужи бы появились! В правиле «если А, то Б» верны два хода: есть А — есть и Б; нет Б — нет и А. Всё остальное — только догадки.',
      ],
      uz: [
        'Bir qoida bor: yomg‘ir yog‘sa, hovlida ko‘lmak bo‘ladi. Yomg‘irni ko‘rdingmi, ko‘lmak ham bo‘ladi. Ko‘lmakni ko‘rsang-chi? Yomg‘ir yog‘magan bo‘lishi ham mumkin: balki bobong bodring sug‘organdir! Qoida teskarisiga ishlamaydi.',
        'Ko‘lmak yo‘q bo‘lsa-chi? Demak, yomg‘ir ham yog‘mayapti, yog‘sa, ko‘lmak bo‘lardi! «A bo‘lsa, B bo‘ladi» qoidasida ikkita to‘g‘ri yo‘l bor: A bor — B ham bor; B yo‘q — A ham yo‘q. Qolgani faqat taxmin.',
      ],
      en: [
        'Here’s a rule: if it rains, there are puddles in the yard. You see rain, so you’ll get puddles. But what if you see puddles? Maybe it didn’t rain, and Grandpa was watering his cucumbers! The rule doesn’t work backwards.',
        'And if there are no puddles? Then it isn’t raining, or there would be some! In a rule “if A, then B”, two moves are safe: A is there, so B is there; B is missing, so A is missing. Anything else is just a guess.',
      ],
    },
    {
      ru: [
        'Множество — это набор, например все, кто любит рисовать. Обведи их кругом. Рядом нарисуй круг тех, кто любит петь. Кто любит и то и другое, стоит там, где круги накрывают друг друга. Эту общую часть обозначают ∩.',
        'Сколько всего ребят? 4 рисуют, 3 поют, 2 делают и то и другое. 4 + 3 = 7, но двоих мы посчитали два раза: 7 − 2 = 5! Всех вместе обозначают ∪, это как чаша, куда помещаются все. А если в наборе пусто, пишут ∅.',
      ],
      uz: [
        'To‘plam — birga yig‘ilganlar, masalan, rasm chizishni yaxshi ko‘radigan hamma bolalar. Ularni doira ichiga ol. Yoniga qo‘shiqchilar doirasini chiz. Ikkalasini ham yaxshi ko‘radiganlar doiralar ustma-ust tushgan joyda turadi. Bu umumiy qism, belgisi ∩.',
        'Jami nechta bola? 4 tasi chizadi, 3 tasi kuylaydi, 2 tasi ikkalasini ham qiladi. 4 + 3 = 7, lekin ikki bola ikki marta sanaldi: 7 − 2 = 5! Hammasi birga ∪ deb yoziladi, bu hamma sig‘adigan kosaga o‘xshaydi. Ichi bo‘sh to‘plam esa ∅.',
      ],
      en: [
        'A set is things that belong together, like everyone who loves drawing. Put a circle round them. Next to it, draw a circle for everyone who loves singing. Those who love both stand where the circles overlap. That shared part is written ∩.',
        'How many children are there? 4 draw, 3 sing, and 2 do both. 4 + 3 = 7, but you’ve counted two of them twice: 7 − 2 = 5! Everyone together is written ∪, like a cup with room for all. And if nobody is in the set, it’s ∅.',
      ],
    },
    {
      ru: [
        'У тебя 4 футболки и 2 кепки. К каждой футболке подойдёт любая кепка, и получится 4 × 2 = 8 нарядов! Коды считают так же: цифр 10, значит, кодов из двух цифр 10 × 10 = 100. А если повторять нельзя, на каждом следующем месте выбор на 1 меньше.',
        'Как встанут в ряд 3 друга? Первым — любой из 3, за ним — любой из 2, а последний — кто остался: 3 × 2 × 1 = 6 рядов! Рукопожатия складывай: первый жмёт 2 руки, второй — ещё 1 новую. Всего 2 + 1 = 3.',
      ],
      uz: [
        'Senda 4 ta futbolka va 2 ta kepka bor. Har bir futbolkaga istalgan kepka yarashadi, 4 × 2 = 8 xil kiyim chiqadi! Kodlar ham shunday sanaladi: raqam 10 ta, demak, ikki raqamli kodlar 10 × 10 = 100 ta. Takrorlash mumkin bo‘lmasa, har keyingi o‘rinda tanlov bittaga kamayadi.',
        '3 do‘st qatorga necha xil turadi? Birinchi bo‘lib 3 tasidan istalgani, keyin 2 tasidan biri, oxirida qolgani: 3 × 2 × 1 = 6 xil! Qo‘l siqishlarni esa qo‘shib bor: birinchisi 2 kishi bilan ko‘rishadi, ikkinchisi yana 1 kishi bilan. Jami 2 + 1 = 3.',
      ],
      en: [
        'You have 4 T-shirts and 2 caps. Every T-shirt goes with every cap, and that makes 4 × 2 = 8 outfits! Codes work the same way: there are 10 digits, so there are 10 × 10 = 100 codes with two digits. If nothing may repeat, each place has one choice fewer than the place before.',
        'How can 3 friends line up? Any of the 3 can be first, then either of the other 2, then whoever is left: 3 × 2 × 1 = 6 ways! For handshakes, add: the first friend shakes 2 hands, the second only 1 new hand. That’s 2 + 1 = 3.',
      ],
    },
    {
      ru: [
        'Вероятность — это шанс. У монеты 2 стороны, и шанс орла 1/2. Что выпало раньше, она не помнит! У кубика 6 граней: двойка одна, её шанс 1/6. Чётных чисел три, шанс больше: 3/6, то есть половина.',
        'Шансы пишут и в процентах: 1 из 10 — это 10 процентов, 3 из 10 — 30 процентов. Никогда — это 0, обязательно — 100 процентов, или просто 1. Выше не бывает! Если на дождь 10 процентов, то на сухую погоду остаётся 90.',
      ],
      uz: [
        'Ehtimollik — imkoniyat. Tanganing 2 tomoni bor, gerb tushish imkoni 1/2. Oldin nima tushganini tanga eslamaydi! O‘yin kubigining 6 tomoni bor: 2 soni bitta tomonda, imkoni 1/6. Juft sonlar uchta, imkoni kattaroq: 3/6, ya’ni yarmi.',
        'Imkoniyat foiz bilan ham yoziladi: 10 tadan 1 tasi — 10 foiz, 10 tadan 3 tasi — 30 foiz. Hech qachon bo‘lmaydigani 0, albatta bo‘ladigani 100 foiz, ya’ni 1. Bundan ko‘pi yo‘q! Yomg‘irga 10 foiz bo‘lsa, quruq havoga 90 foiz qoladi.',
      ],
      en: [
        'Probability is a chance. A coin has 2 sides, so the chance of heads is 1/2. And it never remembers what came up before! A dice has 6 sides: there’s only one 2, so its chance is 1/6. There are three even numbers, so their chance is bigger: 3/6, which is half.',
        'You can also say it in per cent: 1 out of 10 is 10 per cent, and 3 out of 10 is 30 per cent. Never is 0. Always is 100 per cent, or simply 1, and you can’t go higher! If rain has a chance of 10 per cent, that leaves 90 for dry weather.',
      ],
    },
    {
      ru: [
        'На острове живут рыцари, они всегда говорят правду, и лжецы, они всегда врут. «Я рыцарь!» скажет любой: рыцарь честно, а лжец соврёт. Зато «я лжец» не скажет никто: у рыцаря это враньё, а у лжеца — правда.',
        'Как узнать, кто перед тобой? Сначала поверь: вдруг это рыцарь? Вышла бессмыслица, то есть противоречие, — значит, это лжец! Проверь его слова ещё раз: теперь они должны быть враньём, и всё сойдётся.',
      ],
      uz: [
        'Bir orolda rostgo‘ylar va yolg‘onchilar yashaydi. Rostgo‘y doim rost gapiradi, yolg‘onchi doim aldaydi. «Men rostgo‘yman!» deb ikkalasi ham aytadi: biri rostdan, biri aldab. «Men yolg‘onchiman» deb esa hech kim aytmaydi: rostgo‘y aldamaydi, yolg‘onchi rostini aytmaydi!',
        'Qarshingda kim turganini qanday bilasan? Avval ishonib ko‘r: balki u rostgo‘ydir? Bema’ni narsa, ya’ni ziddiyat chiqdimi, demak, u yolg‘onchi! Gapini yana bir tekshir: endi u yolg‘on bo‘lib chiqishi va hammasi joyiga tushishi kerak.',
      ],
      en: [
        'On an island live truth-tellers, who always tell the truth, and liars, who always lie. “I’m a truth-teller!” is what both would say: one is honest, the other is lying. But nobody says “I’m a liar”: truth-tellers don’t lie, and liars don’t tell the truth!',
        'So who is talking to you? First believe him: maybe he’s a truth-teller? If that leads to nonsense, it’s called a contradiction, and he must be a liar! Now check his words again. They should turn out false, and everything fits.',
      ],
    },
    {
      ru: [
        'Загадка не сдаётся? Пойми, что спрашивают, выбери способ, реши и проверь ответ. Можно нарисовать картинку или взять числа поменьше. А можно пойти с конца! Число удвоили, потом прибавили 1, вышло 9. Назад: 9 − 1 = 8, а 8 ÷ 2 = 4.',
        'Ищешь лёгкую монету? Не взвешивай все подряд! Сделай три одинаковые кучки и положи две на весы. Одна поднялась — монета в ней. Весы ровно — она в третьей кучке, которую ты даже не трогаешь!',
      ],
      uz: [
        'Jumboq yechilmayaptimi? Nima so‘ralganini tushun, usul tanla, yech va javobni tekshir. Rasm chizsa ham, kichikroq son olsa ham bo‘ladi. Oxiridan yursa ham! Sonni ikki baravar qilishdi, keyin 1 qo‘shishdi, 9 chiqdi. Orqaga: 9 − 1 = 8, 8 ÷ 2 = 4.',
        'Yengil tangani qidiryapsanmi? Hammasini bittalab tortma! Uchta teng to‘p qil, ikkitasini taroziga qo‘y. Biri ko‘tarildimi, tanga o‘shanda. Tarozi teng turibdimi, tanga uchinchi to‘pda, unga qo‘l ham tekkizmading!',
      ],
      en: [
        'Is the riddle winning? Understand the question, choose a method, solve it, and check your answer. You can draw a picture or try smaller numbers. Or go backwards! A number was doubled, then 1 was added, and that made 9. Back you go: 9 − 1 = 8, and 8 ÷ 2 = 4.',
        'Looking for a light coin? Don’t weigh them one by one! Make three equal piles and put two of them on the scales. If one goes up, the coin is there. If they balance, it’s in the third pile, and you never even touched it!',
      ],
    },
    {
      ru: [
        '«Вымой руки и надень тапки» — нужно и то и другое. «Возьми ручку или карандаш» — хватит чего-то одного, а можно и оба. «Не» переворачивает фразу, и выходит отрицание. Случаев у одной фразы 2: правда или нет. У двух фраз 4, и так каждый раз вдвое больше!',
        '«У меня есть яблоко и груша» — неправда? Значит, чего-то нет, но что-то одно может и быть. «Есть яблоко или груша» — неправда? Тогда пусто! «Все носки целые» — неправда? Хватит одного дырявого, остальные могут быть целыми.',
      ],
      uz: [
        '«Qo‘lingni yuv va shippagingni kiy» — ikkalasi ham kerak. «Ruchka yoki qalam ol» — bittasi yetadi, ikkalasini olsang ham bo‘ladi. «Emas» gapni teskari qiladi, bu inkor deyiladi. Bitta gapda 2 ta holat bor: rost yoki yolg‘on. Ikkita gapda 4 ta, har bir yangi gap ularni ikki baravar qiladi!',
        '«Menda olma ham, nok ham bor» noto‘g‘rimi? Demak, biri yo‘q, lekin ikkinchisi bo‘lishi mumkin. «Olma yoki nok bor» noto‘g‘rimi? Unda ikkalasi ham yo‘q! «Hamma paypog‘im butun» noto‘g‘rimi? Bitta teshik paypoq yetadi, qolganlari butun bo‘lishi mumkin.',
      ],
      en: [
        '“Wash your hands and put on your slippers” means both. “Bring a pen or a pencil” means one is enough, but you can bring both. “Not” flips a sentence into its opposite. One sentence has 2 cases, true or false. Two sentences have 4, and every new one doubles them!',
        '“I have an apple and a pear.” Not true? Then something is missing, but one of them may be there. “I have an apple or a pear.” Not true? Then there’s nothing! “All my socks are fine.” Not true? One sock with a hole is enough. The others may be fine.',
      ],
    },
    {
      ru: [
        'В чётном числе все разбились на пары, в нечётном один остался без пары. Сложи два нечётных: одиночки найдут друг друга, и сумма чётная! Добавь третье нечётное — снова кто-то один.',
        'Инвариант — это то, чего не меняет ни один ход. Ссыпай две кучки конфет в одну: кучек меньше, а конфет столько же. Вот и известно, сколько будет в последней! А если прибавлять или убирать по 2, чётное останется чётным.',
      ],
      uz: [
        'Juft sonda hamma juft-juft bo‘lib turadi, toq sonda bittasi yolg‘iz qoladi. Ikkita toq sonni qo‘sh: yolg‘izlar bir-birini topadi, yig‘indi juft! Uchinchi toq sonni qo‘shsang, yana bittasi yolg‘iz.',
        'Invariant — hech bir yurish o‘zgartira olmaydigan narsa. Ikki to‘p konfetni bitta qil: to‘plar kamaydi, konfet o‘sha-o‘sha. Oxirgi to‘pda nechta bo‘lishini hozirdan bilasan! 2 tadan qo‘shsang yoki olsang, juft son juftligicha qoladi.',
      ],
      en: [
        'In an even number, everyone has a partner. In an odd number, one is left alone. Add two odd numbers, and the lonely ones find each other: the sum is even! Add a third odd number, and somebody is alone again.',
        'An invariant is something that no move can change. Tip two piles of sweets into one: there are fewer piles, but just as many sweets. So you already know how many the last pile will have! And if you add or take away 2 at a time, even stays even.',
      ],
    },
    {
      ru: [
        'Положи 4 конфеты в 3 кармана. В каком-то кармане будет хотя бы две, как ни старайся! Это принцип Дирихле: вещей больше, чем мест, — где-то окажутся две. Месяцев 12, поэтому из 13 ребят в классе двое родились в одном месяце.',
        'А 10 конфет в 3 карманах? Раздай поровну, по 3, и останется одна. Куда её ни положи, там станет 4! Значит, в каком-то кармане их точно не меньше четырёх.',
      ],
      uz: [
        '4 ta konfetni 3 ta cho‘ntakka sol. Qancha urinma, qaysidir cho‘ntakda kamida ikkita bo‘ladi! Bu Dirixle prinsipi: narsalar joylardan ko‘p bo‘lsa, bir joyda ikkitasi uchrashadi. Oylar 12 ta, shuning uchun sinfdagi 13 boladan ikkitasi bir oyda tug‘ilgan.',
        '10 ta konfetni 3 ta cho‘ntakka solsang-chi? Teng bo‘l: 3 tadan tushadi, bittasi ortadi. Uni qayerga solma, o‘sha yerda 4 ta bo‘ladi! Demak, qaysidir cho‘ntakda kamida 4 ta konfet bor.',
      ],
      en: [
        'Put 4 sweets into 3 pockets. One pocket gets at least two, however hard you try! That’s the pigeonhole principle: if there are more things than places, two of them share a place. There are 12 months, so out of 13 children in a class, two were born in the same month.',
        'What about 10 sweets in 3 pockets? Share them out, 3 in each, and one is left over. Wherever you put it, that pocket has 4! So some pocket always has at least four.',
      ],
    },
    {
      ru: [
        'Граф — это точки и линии, как города и дороги. Точку зовут вершиной, линию — ребром. Сколько линий выходит из точки, такая у неё степень. У каждой линии два конца, поэтому все степени вместе — это дважды все линии. Всегда чётное число!',
        'Нарисуй домик: квадрат, в нём крест из угла в угол, сверху крыша. Выйдет, не отрывая карандаша? Посчитай точки, где линий нечётное число. Если их 0 или 2, выйдет! У домика их две, это нижние углы. В одном начни, в другом закончишь.',
      ],
      uz: [
        'Graf — nuqtalar va chiziqlar, xuddi shaharlar va yo‘llardek. Nuqtaning nomi — tugun, chiziqniki — qirra. Nuqtadan nechta chiziq chiqsa, darajasi shuncha. Har bir chiziq ikki nuqtada sanaladi, shuning uchun hamma darajalar yig‘indisi doim juft!',
        'Uycha chiz: kvadrat, ichida ikki diagonal, tepasida tom. Qalamni uzmay chizsa bo‘ladimi? Toq sonda chiziq chiqqan nuqtalarni sana. Ular 0 yoki 2 ta bo‘lsa, bo‘ladi! Uychada ular ikkita — pastki burchaklar. Biridan boshlaysan, ikkinchisida tugatasan.',
      ],
      en: [
        'A graph is dots and lines, like towns and roads. A dot is called a vertex, and a line is an edge. The number of lines at a dot is its degree. Every line has two ends, so all the degrees together count each line twice. That’s always even!',
        'Draw a house: a square with an X from corner to corner and a roof on top. Can you do it without lifting your pencil? Count the dots with an odd number of lines. If there are 0 or 2, you can! The house has two, its bottom corners. Start at one and you’ll finish at the other.',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Чтобы не гадать, вычтите соседей друг из друга. Разности постоянны — это арифметическая прогрессия, aₙ = a₁ + (n−1)d. Постоянны отношения — геометрическая, bₙ = b₁ · qⁿ⁻¹. А у квадратов 1, 4, 9, 16 разности растут, 3, 5, 7, зато постоянны вторые разности: правило квадратичное.',
        'Строго говоря, любое начало ряда можно продолжить по-разному. За 1, 2, 4 идёт 8, если числа удваиваются, и 7, если прибавляют 1, 2, 3. Тесты молча ждут самого простого правила, это бритва Оккама. Поэтому проверяйте догадку не на одном члене, а на нескольких.',
      ],
      uz: [
        'Taxmin qilib o‘tirmaslik uchun qo‘shni sonlarni bir-biridan ayiring. Ayirmalar bir xil bo‘lsa, bu arifmetik progressiya: aₙ = a₁ + (n−1)d. Nisbatlar bir xil bo‘lsa, geometrik: bₙ = b₁ · qⁿ⁻¹. 1, 4, 9, 16 kvadratlarida ayirmalar o‘sadi: 3, 5, 7. Lekin ularning o‘z ayirmasi bir xil, demak, qoida kvadratik.',
        'Aslida qatorning boshini har xil davom ettirsa bo‘ladi. 1, 2, 4 dan keyin sonlar ikki baravar o‘ssa, 8 keladi, 1, 2, 3 qo‘shib borilsa, 7. Testlar indamay eng sodda qoidani kutadi, bu Okkam ustarasi deyiladi. Shuning uchun taxminingizni bitta emas, bir nechta sonda tekshiring.',
      ],
      en: [
        'Instead of guessing, subtract neighbours from each other. Constant differences mean an arithmetic sequence, aₙ = a₁ + (n−1)d. Constant ratios mean a geometric one, bₙ = b₁ · qⁿ⁻¹. With the squares 1, 4, 9, 16, the differences grow (3, 5, 7) but the second differences are constant, so the rule is quadratic.',
        'Strictly speaking, the start of a sequence can go on in many ways. After 1, 2, 4 comes 8 if the numbers double, and 7 if you add 1, 2, 3. Tests quietly expect the simplest rule, which is Occam’s razor. So check a guess against several terms, not just one.',
      ],
    },
    {
      ru: [
        'Связки обозначают ∧ (и), ∨ (или), ¬ (не), а задают таблицами истинности. На этой булевой логике построены условия в программах и схемы процессоров. Законы де Моргана: ¬(A∧B) = ¬A∨¬B и ¬(A∨B) = ¬A∧¬B. Если «есть молоко и хлеб» ложно, не хватает хотя бы чего-то одного.',
        'Логическое «или» включающее: годится и то и другое сразу. А «суп или салат» в меню — исключающее, его зовут XOR. И ещё ловушка: фраза «это предложение ложно» похожа на высказывание, но ни истинной, ни ложной быть не может. Это парадокс лжеца.',
      ],
      uz: [
        'Bog‘lovchilar ∧ (va), ∨ (yoki), ¬ (emas) deb yoziladi va rostlik jadvali bilan beriladi. Dasturlardagi shartlar ham, protsessor sxemalari ham shu Bul mantig‘iga qurilgan. De Morgan qonunlari: ¬(A∧B) = ¬A∨¬B va ¬(A∨B) = ¬A∧¬B. «Sut va non bor» yolg‘on bo‘lsa, kamida bittasi yetishmayapti.',
        'Mantiqdagi «yoki» ikkalasini birga ham qabul qiladi. Menyudagi «sho‘rva yoki salat» esa faqat bittasini, bunisi XOR deyiladi. Yana bir tuzoq: «bu gap yolg‘on» jumlasi mulohazaga o‘xshaydi, lekin rost ham, yolg‘on ham bo‘la olmaydi. Bu yolg‘onchi paradoksi.',
      ],
      en: [
        'The connectives are written ∧ (and), ∨ (or) and ¬ (not), and truth tables define them. This Boolean logic drives the conditions in programs and the circuits in processors. De Morgan’s laws say ¬(A∧B) = ¬A∨¬B and ¬(A∨B) = ¬A∧¬B. If “we have milk and bread” is false, at least one of them is missing.',
        'In logic, “or” is inclusive: both at once is fine. “Soup or salad” on a menu is exclusive, and that is called XOR. One more trap: “this sentence is false” looks like a statement, but it can be neither true nor false. It is known as the liar paradox.',
      ],
    },
    {
      ru: [
        'У правила A→B есть три родственника. Обратное B→A и противоположное ¬A→¬B из него не следуют, а контрапозиция ¬B→¬A ему равносильна. На ней держится доказательство от противного. Само A→B ложно лишь в одном случае: A истинно, а B ложно.',
        'A — достаточное условие для B, а B — необходимое для A. Что делится на 10, делится и на 5, но не наоборот: возьмите 15. Две ошибки так часты, что получили имена: утверждение следствия (affirming the consequent) и отрицание условия (denying the antecedent). «Успешные люди носят эти часы» — расчёт как раз на первую.',
      ],
      uz: [
        'A→B qoidasining uchta qarindoshi bor. Teskarisi B→A ham, qarama-qarshisi ¬A→¬B ham undan kelib chiqmaydi, kontrapozitsiya ¬B→¬A esa unga teng kuchli. Aksini faraz qilib isbotlash shunga tayanadi. A→B ning o‘zi faqat bir holatda yolg‘on: A rost, B yolg‘on bo‘lganda.',
        'A sharti B uchun yetarli, B esa A uchun zarur. 10 ga bo‘lingan son 5 ga ham bo‘linadi, teskarisi shart emas: 15 ni oling. Ikki xato shu qadar ko‘p uchraydiki, o‘z nomi bor: natijani tasdiqlash (affirming the consequent) va shartni inkor qilish (denying the antecedent). «Muvaffaqiyatli odamlar shu soatni taqadi» degan reklama birinchisiga tayanadi.',
      ],
      en: [
        'The rule A→B has three relatives. The converse B→A and the inverse ¬A→¬B don’t follow from it, but the contrapositive ¬B→¬A says exactly the same. Proof by contradiction rests on it. A→B itself is false in one case only: when A is true and B is false.',
        'A is sufficient for B, and B is necessary for A. Whatever divides by 10 also divides by 5, but not the other way round: take 15. Two mistakes are so common that they have names, affirming the consequent and denying the antecedent. “Successful people wear this watch” is counting on the first.',
      ],
    },
    {
      ru: [
        'Кроме A ∪ B и A ∩ B есть разность A \\ B и дополнение A′. Для трёх множеств общие части то вычитают, то возвращают: |A∪B∪C| = |A| + |B| + |C| − |A∩B| − |A∩C| − |B∩C| + |A∩B∩C|. Уберите C, и останется формула для двух кругов.',
        'A ⊆ B значит, что A целиком лежит в B. У множества из n элементов 2ⁿ подмножеств, ведь каждый элемент либо берут, либо нет. Программа с 20 переключателями работает в 1 048 576 режимах, и все вручную не проверить. Диаграмма Венна показывает все мыслимые пересечения, а круги Эйлера — только непустые.',
      ],
      uz: [
        'A ∪ B va A ∩ B dan tashqari ayirma A \\ B va to‘ldiruvchi A′ ham bor. Uch to‘plamda umumiy qismlar bir ayiriladi, bir qaytariladi: |A∪B∪C| = |A| + |B| + |C| − |A∩B| − |A∩C| − |B∩C| + |A∩B∩C|. C ni olib tashlasangiz, ikki doiraning formulasi qoladi.',
        'A ⊆ B yozuvi A butunlay B ning ichida ekanini bildiradi. n ta elementli to‘plamning 2ⁿ ta qism to‘plami bor, chunki har bir element yo olinadi, yo olinmaydi. 20 ta yoqib-o‘chiriladigan sozlamasi bor dastur 1 048 576 xil ishlaydi, hammasini qo‘lda tekshirib bo‘lmaydi. Venn diagrammasi hamma kesishmani chizadi, Eyler doiralari esa faqat bo‘sh bo‘lmaganlarini.',
      ],
      en: [
        'Besides A ∪ B and A ∩ B there are the difference A \\ B and the complement A′. With three sets you take overlaps away and then give one back: |A∪B∪C| = |A| + |B| + |C| − |A∩B| − |A∩C| − |B∩C| + |A∩B∩C|. Leave out C, and you have the formula for two circles.',
        'A ⊆ B means that all of A lies inside B. A set of n elements has 2ⁿ subsets, since each element is either taken or not. A program with 20 switches can therefore run in 1,048,576 ways, too many to test by hand. A Venn diagram shows every possible overlap, an Euler diagram only those that aren’t empty.',
      ],
    },
    {
      ru: [
        'Перестановок n предметов — n!. Если из n берут k по порядку, вариантов A(n, k) = n!/(n−k)!. Если порядок не важен, C(n, k) = n!/(k! · (n−k)!). Рукопожатие — это просто пара людей, поэтому их C(n, 2) = n(n−1)/2. А троих дежурных из 10 человек выберут C(10, 3) = 120 способами.',
        'Перед подсчётом задайте два вопроса: важен ли порядок и можно ли повторять. В PIN-коде из 4 цифр важно первое и можно второе: 10⁴ = 10 000. В лотерее «6 из 45» ни то ни другое: C(45, 6) = 8 145 060. Каждый новый символ пароля умножает число вариантов, поэтому длина важнее хитрых знаков.',
      ],
      uz: [
        'n ta narsani qatorga n! xil terish mumkin. n tadan k tasi tartib bilan olinsa, variantlar A(n, k) = n!/(n−k)! ta. Tartib muhim bo‘lmasa, C(n, k) = n!/(k! · (n−k)!) ta. Qo‘l siqish — bir juft odam, shuning uchun ular C(n, 2) = n(n−1)/2 ta. 10 kishidan uchta navbatchini esa C(10, 3) = 120 xil tanlasa bo‘ladi.',
        'Sanashdan oldin ikki savol bering: tartib muhimmi va takrorlash mumkinmi? 4 raqamli PIN-kodda ikkalasiga ham javob «ha»: 10⁴ = 10 000. «45 tadan 6 tasi» lotereyasida ikkalasiga ham «yo‘q»: C(45, 6) = 8 145 060. Parolning har bir yangi belgisi variantlarni ko‘paytiradi, shuning uchun uzunlik g‘alati belgilardan muhimroq.',
      ],
      en: [
        'There are n! permutations of n things. If you take k of them in order, there are A(n, k) = n!/(n−k)! ways; if the order doesn’t matter, C(n, k) = n!/(k! · (n−k)!). A handshake is simply a pair of people, so there are C(n, 2) = n(n−1)/2. And 3 helpers can be picked from 10 people in C(10, 3) = 120 ways.',
        'Before you count, ask two questions: does the order matter, and can things repeat? For a four-digit PIN, both answers are yes: 10⁴ = 10,000. For a lottery that draws 6 numbers from 45, both are no: C(45, 6) = 8,145,060. Every extra character multiplies the number of passwords, so length beats clever symbols.',
      ],
    },
    {
      ru: [
        'Если события не могут случиться вместе, их вероятности складывают. Если они независимы, умножают: две шестёрки подряд — это 1/6 · 1/6 = 1/36. Карты, которые не возвращают в колоду, зависимы: первый туз из 52 карт выходит с вероятностью 4/52, второй после него — 3/51. Это условная вероятность.',
        'Ждать решку, потому что орёл «засиделся», — ошибка игрока. Закон больших чисел говорит о долях в длинной серии, а не о следующем броске. Решать помогает математическое ожидание. Билет за 10 000 сумов с шансом 1/1000 на приз 5 000 000 приносит в среднем 5000: половину денег вы дарите лотерее.',
      ],
      uz: [
        'Birga yuz berolmaydigan voqealarning ehtimolligi qo‘shiladi. Bir-biriga bog‘liq bo‘lmaganlari ko‘paytiriladi: ketma-ket ikkita olti — 1/6 · 1/6 = 1/36. Dastaga qaytarilmaydigan kartalar esa bog‘liq: 52 kartadan birinchi tuz 4/52, undan keyin ikkinchisi 3/51 ehtimollik bilan chiqadi. Bu shartli ehtimollik.',
        '«Gerb ko‘p tushdi, endi raqam navbati» deb kutish — o‘yinchi xatosi. Katta sonlar qonuni keyingi tashlash haqida emas, uzun qatordagi ulush haqida gapiradi. Qarorga matematik kutilma yordam beradi. 10 000 so‘mlik chipta 1/1000 imkon bilan 5 000 000 so‘m yutsa, o‘rtacha 5000 so‘m qaytaradi: pulingizning yarmini lotereyaga sovg‘a qilasiz.',
      ],
      en: [
        'If two events can’t happen together, add their probabilities. If they are independent, multiply: two sixes in a row have a probability of 1/6 · 1/6 = 1/36. Cards that don’t go back into the pack are dependent: the first ace out of 52 cards has 4/52, and a second one after it has 3/51. That is conditional probability.',
        'To expect tails because heads has “had its turn” is the gambler’s fallacy. The law of large numbers is about shares in a long run, not about the next throw. The expected value helps you decide. A 10,000 UZS ticket with a 1/1000 chance of 5,000,000 is worth 5000 on average, so half your money is a present to the lottery.',
      ],
    },
    {
      ru: [
        'Для верности выпишите таблицу: в каждой строке свой набор ролей. Строка годится, если слова рыцарей в ней истинны, а слова лжецов ложны. Для n жителей строк 2ⁿ: для трёх 8, для десяти уже 1024. К счастью, одна удачная фраза часто вычёркивает сразу половину.',
        'Ищите фразу, которую кто-то из жителей сказать не мог, вроде «я лжец». В задачах потруднее есть те, кто лжёт лишь иногда, и жители третьего вида: они чередуют правду и ложь. Приём тот же, что в доказательстве от противного и в проверке программ: допустить и довести до противоречия.',
      ],
      uz: [
        'Ishonchli bo‘lsin desangiz, jadval tuzing: har bir qatorda rollar boshqacha. Qatorda rostgo‘ylarning gapi rost, yolg‘onchilarniki yolg‘on bo‘lsa, u yaraydi. n kishiga 2ⁿ ta qator kerak: uch kishiga 8 ta, o‘n kishiga 1024 ta. Yaxshiyamki, bitta qulay gap ko‘pincha jadvalning yarmini o‘chirib tashlaydi.',
        'Kimdir ayta olmaydigan gapni qidiring, masalan, «men yolg‘onchiman». Qiyinroq masalalarda ba’zan aldaydiganlar va rost bilan yolg‘onni navbat bilan aytadigan uchinchi xil orolliklar ham bor. Usul o‘sha: faraz qilib, ziddiyatgacha borasiz. Aksini faraz qilib isbotlash ham, dasturlarni tekshirish ham shunday ishlaydi.',
      ],
      en: [
        'To be thorough, write a table with a different set of roles in each row. A row is possible if its truth-tellers say true things and its liars say false ones. For n islanders there are 2ⁿ rows: 8 for three people, but 1024 for ten. Luckily, one good sentence often strikes out half of them.',
        'Look for a sentence that somebody could never say, such as “I am a liar”. Harder puzzles have islanders who lie only sometimes, or a third kind who alternate between truth and lies. The method stays the same, and it also serves in proofs by contradiction and in checking software: suppose something, then follow it until it breaks.',
      ],
    },
    {
      ru: [
        'Математик Дьёрдь Пойа выделял четыре шага: понять задачу, составить план, выполнить его и оглянуться назад. Застряли — упростите задачу или, наоборот, обобщите, поищите симметрию или инвариант. Порой хватает принципа Дирихле: 5 писем в 4 ящиках, и в каком-то ящике не меньше двух.',
        'Выпишите данные и спросите, что следует из каждого. Ход с конца живёт и в программировании: динамическое программирование собирает ответ из решённых задач поменьше. Жадный алгоритм просто берёт лучшее на каждом шаге, это быстро, но не всегда верно. Ответ подставьте в условие: дешевле проверки нет.',
      ],
      uz: [
        'Matematik Dyord Poya to‘rt qadamni ajratgan: masalani tushunish, reja tuzish, uni bajarish va ortga nazar tashlash. Yo‘l topolmasangiz, masalani soddalashtiring yoki aksincha, umumlashtiring, simmetriya yoki invariant qidiring. Ba’zan Dirixle prinsipi yetadi: 4 ta qutida 5 ta xat bo‘lsa, qaysidir qutida kamida ikkitasi bor.',
        'Berilganlarni yozib chiqing va har biridan nima kelib chiqishini o‘zingizdan so‘rang. Oxiridan yurish dasturlashda ham bor: dinamik dasturlash javobni yechib bo‘lingan kichik masalalardan yig‘adi. Ochko‘z algoritm esa har qadamda eng yaxshisini oladi: bu tez, lekin har doim ham to‘g‘ri emas. Javobni shartga qo‘yib ko‘ring: bundan arzon tekshiruv yo‘q.',
      ],
      en: [
        'The mathematician George Pólya named four steps: understand the problem, make a plan, carry it out, and look back. If you are stuck, simplify the problem or generalise it, or look for symmetry or an invariant. Sometimes the pigeonhole principle is enough: with 5 letters in 4 boxes, some box holds at least two.',
        'Write down what is given and ask what follows from each piece. Working backwards lives on in software: dynamic programming builds an answer from smaller problems already solved. A greedy algorithm just takes the best at each step, which is fast but not always right. Finally, put your answer back into the problem. No check is cheaper.',
      ],
    },
    {
      ru: [
        'Импликация «если A, то B» ложна в одном случае: A есть, а B нет. Обещание «сдам экзамен — угощаю» нарушено, только если экзамен сдан, а стол пуст. В коде закон де Моргана выглядит так: `not (a and b)` — то же самое, что `not a or not b`.',
        'Отрицание меняет и кванторы: «для всех x верно P» становится «есть x, для которого P неверно». Поэтому общее правило рушит один контрпример, а доказательство от противного с него и начинают: пусть такой x есть.',
      ],
      uz: [
        '«A bo‘lsa, B bo‘ladi» implikatsiyasi bitta holatda yolg‘on: A bor, B yo‘q. «Imtihondan o‘tsam, mehmon qilaman» degan va’da faqat imtihondan o‘tib, dasturxon yozilmasa buziladi. De Morgan qonuni kodda shunday: `not (a and b)` bilan `not a or not b` bir xil.',
        'Inkor kvantorlarni ham almashtiradi: «har bir x uchun P rost» degan gap «P noto‘g‘ri bo‘ladigan x bor» ga aylanadi. Shuning uchun umumiy qoidani bitta qarshi misol yiqitadi, aksini faraz qilib isbotlash esa aynan shundan boshlanadi: shunday x bor, deylik.',
      ],
      en: [
        'The implication “if A, then B” is false in one case: A holds and B doesn’t. “If I pass the exam, dinner is on me” is broken only if you pass and nobody gets dinner. De Morgan’s law in code: `not (a and b)` is the same as `not a or not b`.',
        'NOT swaps quantifiers too: “P is true for every x” becomes “there is an x for which P is false”. That is why one counterexample brings down a general rule, and why a proof by contradiction begins with one: suppose there is such an x.',
      ],
    },
    {
      ru: [
        'Инвариантом бывает и сумма, и остаток от деления на 3, и раскраска клеток, и чётность числа инверсий в перестановке. В «пятнашках» нельзя поменять местами только 14 и 15: чтобы пустая клетка вернулась на место, нужно чётное число ходов, а один обмен требует нечётного.',
        'Полуинвариант меняется, но лишь в одну сторону. Если это целое число, которое с каждым шагом убывает и не бывает меньше нуля, процесс обязательно закончится. Так доказывают, что программа не зациклится.',
      ],
      uz: [
        'Yig‘indi ham, 3 ga bo‘lgandagi qoldiq ham, kataklarning rangi ham, o‘rin almashtirishdagi inversiyalar sonining juft-toqligi ham invariant bo‘lishi mumkin. «15» o‘yinida qolganini joyida qoldirib, 14 bilan 15 ni almashtirib bo‘lmaydi: bo‘sh katak joyiga qaytishi uchun juft sonda yurish kerak, bitta almashtirish esa toq sonda yurish talab qiladi.',
        'Yarim invariant o‘zgaradi, lekin faqat bir tomonga. U butun son bo‘lib, har qadamda kamaysa va noldan tushmasa, jarayon albatta tugaydi. Dastur cheksiz aylanib qolmasligi shunday isbotlanadi.',
      ],
      en: [
        'A sum can be an invariant, and so can a remainder after dividing by 3, a colouring of the squares, or the parity of the inversions in a permutation. In the fifteen puzzle you can’t swap just 14 and 15: to bring the gap home takes an even number of moves, and a single swap takes an odd one.',
        'A semi-invariant does change, but in one direction only. If it is a whole number that falls with every step and can’t go below zero, the process must end. That is how you prove that a program won’t run for ever.',
      ],
    },
    {
      ru: [
        'В общем виде: если N предметов лежат в n ящиках, в каком-то из них не меньше ⌈N/n⌉. Родственный факт из теории Рамсея: среди любых 6 человек есть трое, где все знакомы друг с другом, или трое, где никто никого не знает. Пятерых для этого мало.',
        'Хеш-функция сжимает файл любой длины в короткий код, например в 256 бит. Возможных файлов больше, чем таких кодов, поэтому два файла с одинаковым кодом точно есть. Хорошая функция не отменяет эти коллизии, но найти их почти невозможно.',
      ],
      uz: [
        'Umumiy ko‘rinishi: N ta narsa n ta qutida bo‘lsa, qaysidir qutida kamida ⌈N/n⌉ tasi bor. Ramsey nazariyasida bunga yaqin fakt bor: istalgan 6 kishi ichida yo bir-birini taniydigan uch kishi, yo bir-birini tanimaydigan uch kishi topiladi. Besh kishi bunga kamlik qiladi.',
        'Hash-funksiya istalgan uzunlikdagi fayldan, masalan, 256 bitli kod yasaydi. Mumkin bo‘lgan fayllar bunday kodlardan ko‘p, shuning uchun kodi bir xil ikki fayl albatta bor. Yaxshi funksiya bu kolliziyalarni yo‘q qilmaydi, lekin ularni topish deyarli imkonsiz.',
      ],
      en: [
        'In general, if N things are in n boxes, some box holds at least ⌈N/n⌉. Ramsey theory has a cousin of this: among any 6 people there are three who all know each other or three who are all strangers. Five people are too few for that.',
        'A hash function squeezes a file of any length into, say, 256 bits. There are more possible files than such codes, so two files with the same code must exist. A good function can’t prevent these collisions, but it makes them practically impossible to find.',
      ],
    },
    {
      ru: [
        'Сумма степеней равна удвоенному числу рёбер: это лемма о рукопожатиях. Эйлеров путь проходит по разу каждое ребро, гамильтонов — каждую вершину. Для первого достаточно посчитать степени, а для второго быстрый общий способ неизвестен.',
        'Навигатор видит город как граф и ищет кратчайший маршрут, например, алгоритмом Дейкстры. Граф — это и сеть знакомств, и план работ: что сделать раньше другого. По такому же графу зависимостей устанавливают пакеты программ.',
      ],
      uz: [
        'Darajalar yig‘indisi qirralar sonidan ikki baravar ko‘p: bu qo‘l siqishlar lemmasi. Eyler yo‘li har bir qirradan bir marta o‘tadi, Gamilton yo‘li — har bir tugundan. Birinchisi uchun darajalarni sanash yetadi, ikkinchisi uchun esa tez ishlaydigan umumiy usul hali ma’lum emas.',
        'Navigator shaharni graf deb ko‘radi va eng qisqa yo‘lni, masalan, Deykstra algoritmi bilan topadi. Tanish-bilishlar tarmog‘i ham, qaysi ish qaysi biridan oldin bajarilishi yozilgan reja ham graf. Dastur paketlari ham shunday bog‘liqliklar grafi bo‘yicha o‘rnatiladi.',
      ],
      en: [
        'The degrees add up to twice the number of edges, which is known as the handshake lemma. An Euler path visits every edge once, a Hamiltonian path every vertex. For the first, counting degrees is enough; for the second, nobody knows a fast general method.',
        'A satnav sees a city as a graph and finds the shortest route, for example with Dijkstra’s algorithm. A network of friends is a graph too, and so is a project plan that says which task comes before which. Software packages form the same kind of dependency graph.',
      ],
    },
  ],
});
