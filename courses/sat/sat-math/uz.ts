import { type Course, makeChoice, makeGap, makeInput, makeLesson, makeMatch, makeMulti, makeSort, makeTrueFalse, makeUnit } from '../../../app/content/dsl';

const phones = `          iPhone  Android  Jami
18–29 yosh    36       24    60
30–49 yosh    12       28    40
Jami          48       52   100`;

const lines = makeUnit('Tenglamalar va to‘g‘ri chiziqlar', [
  makeLesson(
    'Chiziqli tenglamalar',
    [
      'Tenglamani yechish uchun x ni bir tomonda yolg‘iz qoldir. Chap tomonda nima qilsang, o‘ng tomonda ham shuni qil. 5x − 4 = 11 da ikkala tomonga 4 ni qo‘shsang, 5x = 15 chiqadi, 5 ga bo‘lsang, x = 3. Bo‘lishning teskarisi — ko‘paytirish: x/4 = 2 bo‘lsa, x = 8. Qavsni avval och: 2(x + 1) = 2x + 2. Agar x ikkala tomonda tursa, ularni bir tomonga yig‘.',
      'Javobni tekshirish oson: x o‘rniga sonni qo‘y, ikkala tomon teng chiqishi kerak. Odatda bitta son mos keladi. Ba’zan esa x yo‘qolib ketadi. 6 = 6 qolsa, istalgan son mos keladi, yechim cheksiz ko‘p. 6 = 8 qolsa, yechim yo‘q.',
      'Imtihon atamalari: **solve for x** — x ni top; **equation** — tenglama; **both sides** — ikkala tomon; **constant** — o‘zgarmas son; **infinitely many solutions** — cheksiz ko‘p yechim.',
    ],
    `3x + 5 = 20
3x = 15
x = 5
Tekshiruv: 3 · 5 + 5 = 20`,
    [
      makeInput('4x + 7 = 39 tenglamani yech. x nechaga teng?', ['8'], 'Ikkala tomondan 7 ni ayir: 4x = 32. Endi 4 ga bo‘l.'),
      makeChoice(
        '3(x − 4) = 15 tenglamani yech',
        ['x = 9', 'x = 1', 'x = 5', 'x = 19/3'],
        0,
        'Ikkala tomonni 3 ga bo‘l: x − 4 = 5, demak, x = 9. Qavsni ochsang, 3 ga faqat x ni emas, 4 ni ham ko‘paytir.',
      ),
      makeChoice(
        'x nechaga teng bo‘lganda 4x − 3 = 2x + 9 bo‘ladi?',
        ['x = 6', 'x = 3', 'x = 2', 'x = 1'],
        0,
        'Ikkala tomondan 2x ni ayirib, 3 ni qo‘shsang, 2x = 12 chiqadi. Tenglamaning hadi narigi tomonga o‘tganda ishorasi almashadi.',
      ),
      makeTrueFalse(
        '2(x + 5) = 2x + 10 tenglamaning yechimi cheksiz ko‘p.',
        true,
        'Qavsni ochsang, ikkala tomonda ham 2x + 10 turadi. x o‘rniga istalgan sonni qo‘ysa bo‘ladi.',
      ),
      makeGap(
        'x/3 + 2 = 6 tenglamaning yechimini oxiriga yetkaz',
        'x/3 = 4, demak, x = ___',
        ['12', '7', '1', '4/3'],
        0,
        'Bu yerda x uchga bo‘lingan. x ni topish uchun 4 ni 3 ga ko‘paytir.',
      ),
      makeInput('x = 3 bo‘lganda kx − 5 = 16 bo‘ladi. k nechaga teng?', ['7'], 'x o‘rniga 3 ni qo‘y: 3k − 5 = 16. Qolgani oddiy tenglama: 3k = 21.'),
    ],
  ),
  makeLesson(
    'Tenglamalar sistemasi',
    [
      'Sistema — javobi umumiy ikki tenglama: topilgan x va y ikkalasiga ham mos kelishi kerak. O‘rniga qo‘yib yechsa bo‘ladi: y = x + 2 bo‘lsa, ikkinchi tenglamada y o‘rniga x + 2 ni yoz. Qo‘shib yechsa ham bo‘ladi: x + y = 9 bilan x − y = 3 ni qo‘shsang, y yo‘qoladi, 2x = 12 qoladi. Chipta haqidagi masalada bitta tenglama chiptalarni, ikkinchisi pulni sanaydi.',
      'Grafikda har bir tenglama — to‘g‘ri chiziq, yechim esa ular kesishgan nuqta. y = 3x + 1 va y = 3x − 2 chiziqlari parallel: x oldidagi son bir xil, qolgan sonlar har xil. Ular kesishmaydi, demak, yechim yo‘q. Ikkala tenglama bitta chiziqni bersa, yechim cheksiz ko‘p.',
      'Imtihon atamalari: **system of equations** — tenglamalar sistemasi; **exactly one solution** — faqat bitta yechim; **no solution** — yechim yo‘q; **intersect** — kesishmoq; **substitute** — o‘rniga qo‘ymoq.',
    ],
    `x + y = 9,  x − y = 3
Qo‘shamiz: 2x = 12, x = 6
O‘rniga qo‘yamiz: 6 + y = 9
y = 3`,
    [
      makeChoice(
        'x + y = 14, x − y = 4 tenglamalar sistemasini yech. x nechaga teng?',
        ['9', '5', '18', '10'],
        0,
        'Tenglamalarni qo‘shsang, 2x = 18 chiqadi, demak, x = 9. 5 soni — y, 18 ni esa hali 2 ga bo‘lish kerak.',
      ),
      makeInput('Sistemada ikki tenglama bor: y = 4 va 3x + 2y = 29. x nechaga teng?', ['7'], 'y o‘rniga 4 ni qo‘y: 3x + 8 = 29. Bundan 3x = 21.'),
      makeChoice(
        'y = 3x − 1 va y = x + 9 chiziqlari kesishadi. Kesishgan nuqtada x nechaga teng?',
        ['5', '4', '2', '14'],
        0,
        'Kesishgan nuqtada ikkala y teng: 3x − 1 = x + 9, ya’ni 2x = 10. 14 esa shu nuqtadagi y.',
      ),
      makeChoice(
        'y = 2x + 3, y = 2x − 5 tenglamalar sistemasining nechta yechimi bor?',
        ['Birorta ham yo‘q', 'Bitta', 'Ikkita', 'Cheksiz ko‘p'],
        0,
        'Ikkala tenglamada ham x oldida 2 turadi, qolgan sonlar har xil. Bunday chiziqlar parallel, ular kesishmaydi.',
      ),
      makeTrueFalse(
        'y = x + 1 va y = 7 − x chiziqlari (3, 4) nuqtada kesishadi. Demak, x = 3, y = 4 — shu ikki tenglamadan tuzilgan sistemaning yechimi.',
        true,
        'Nuqta ikkala chiziqda yotadi, shuning uchun sonlari ikkala tenglamaga mos keladi: 4 = 3 + 1 va 4 = 7 − 3.',
      ),
      makeInput(
        'Kattalar chiptasi 12 $, bolalarniki 7 $ turadi. 10 ta chiptaga 90 $ to‘landi. Ularning nechtasi kattalar chiptasi?',
        ['4'],
        'Hammasi bolalarniki bo‘lsa, 70 $ chiqardi. Yana 20 $ kerak, har bir kattalar chiptasi esa 5 $ qo‘shadi.',
      ),
    ],
  ),
  makeLesson(
    'Grafikdagi to‘g‘ri chiziq',
    [
      'To‘g‘ri chiziq y = mx + b ko‘rinishida yoziladi. m — burchak koeffitsiyenti: x 1 ga ortganda y qanchaga o‘zgarishini aytadi. b esa chiziq y o‘qini qayerda kesishini ko‘rsatadi. y = 4x − 1 chizig‘i har qadamda 4 ga ko‘tariladi, y o‘qini (0, −1) nuqtada kesadi.',
      'Ikki nuqta ma’lum bo‘lsa, y lar farqini x lar farqiga bo‘l: m chiqadi. Parallel chiziqlarda m bir xil, perpendikulyar chiziqlarda esa ikkala m ning ko‘paytmasi −1. Chiziq x o‘qini y = 0 bo‘lgan joyda kesadi. Taksi narxi ham to‘g‘ri chiziq: b — o‘tirish haqi, m — har kilometr narxi.',
      'Imtihon atamalari: **slope** — burchak koeffitsiyenti; **y-intercept** — y o‘qi bilan kesishish; **x-intercept** — x o‘qi bilan kesishish; **parallel** — parallel; **perpendicular** — perpendikulyar.',
    ],
    `y = 3x + 2
m = 3, b = 2
Nuqtalar: (1, 5) va (3, 11)
m = (11 − 5) / (3 − 1) = 3`,
    [
      makeChoice(
        'y = 5 − 2x chizig‘ining burchak koeffitsiyenti nechaga teng?',
        ['−2', '2', '5', '5/2'],
        0,
        'Chapda faqat y turibdi, shuning uchun burchak koeffitsiyenti — x oldidagi son, ishorasi bilan. 5 esa chiziq y o‘qini qayerda kesishini ko‘rsatadi.',
      ),
      makeInput(
        'To‘g‘ri chiziq (1, 3) va (4, 15) nuqtalardan o‘tadi. Burchak koeffitsiyenti nechaga teng?',
        ['4'],
        'x 3 ga ortganda y 12 ga ortdi. Bir qadamga 12 / 3 to‘g‘ri keladi.',
      ),
      makeChoice(
        'Qaysi chiziq (0, 4) va (2, 10) nuqtalardan o‘tadi?',
        ['y = 3x + 4', 'y = 6x + 4', 'y = 3x + 10', 'y = 6x + 10'],
        0,
        'x = 0 bo‘lsa, y = 4, demak, formula oxirida 4 turadi. Ikki qadamda y 6 ga ortdi, demak, bir qadamda 3 ga.',
      ),
      makeInput(
        'Taksiga o‘tirish 3 $, har bir kilometr yana 2 $ turadi. 9 km yo‘l necha dollar bo‘ladi?',
        ['21'],
        '9 km uchun 18 $, o‘tirish uchun esa bir marta 3 $.',
      ),
      makeTrueFalse(
        'y = 4x + 1 va y = 4x − 6 chiziqlari parallel.',
        true,
        'Ikkalasi ham har qadamda 4 ga ko‘tariladi, lekin har xil balandlikdan boshlaydi. Shuning uchun ular uchrashmaydi.',
      ),
      makeChoice(
        'y = 2x − 6 chizig‘i x o‘qini qaysi nuqtada kesadi?',
        ['(3, 0)', '(0, −6)', '(−6, 0)', '(0, 3)'],
        0,
        'x o‘qida y doim 0. 2x − 6 = 0 ni yechsang, x = 3 chiqadi. (0, −6) nuqtada chiziq boshqa o‘qni, y o‘qini kesadi.',
      ),
    ],
  ),
  makeLesson(
    'Tengsizlik va modul',
    [
      'Tengsizlik deyarli tenglamadek yechiladi: 2x + 1 < 9 bo‘lsa, 2x < 8 va x < 4. Bitta tuzoq bor. Ikkala tomonni manfiy songa ko‘paytirsang yoki bo‘lsang, tengsizlik belgisi teskarisiga aylanadi: −3x < 6 dan x > −2 chiqadi. Qo‘shganda va ayirganda belgi o‘zgarmaydi.',
      '|x| moduli — x dan nolgacha masofa, |x − 2| esa x dan 2 gacha masofa. Shuning uchun |x − 2| = 3 ning yechimi ikkita: 5 va −1. |x| < 3 tengsizlikka −3 bilan 3 orasidagi hamma son mos keladi. Chegaraga qara: ≤ belgisida sonning o‘zi ham kiradi, < belgisida kirmaydi.',
      'Imtihon atamalari: **at least** — kamida; **at most** — ko‘pi bilan; **more than** — -dan ko‘p; **integer** — butun son; **absolute value** — modul.',
    ],
    `2x + 3 ≤ 11,  2x ≤ 8,  x ≤ 4
−3x < 12,  x > −4
|x − 2| = 5:  x = 7, x = −3`,
    [
      makeChoice(
        '3x − 4 < 11 tengsizlikni yech',
        ['x < 5', 'x > 5', 'x < 7/3', 'x > 7/3'],
        0,
        '4 ni qo‘shsang, 3x < 15 chiqadi. Endi 3 ga bo‘l. Son musbat, shuning uchun belgi o‘zgarmaydi.',
      ),
      makeChoice(
        '−2x ≥ 8 tengsizlikni yech',
        ['x ≤ −4', 'x ≥ −4', 'x ≤ 4', 'x ≥ 4'],
        0,
        '−2 ga bo‘lganda belgi teskarisiga aylanadi. Son bilan tekshir: x = −5 bo‘lsa, chapda 10 turadi, u 8 dan katta.',
      ),
      makeTrueFalse(
        'a < b bo‘lsa, −5a > −5b bo‘ladi.',
        true,
        'Ikkala tomon manfiy songa ko‘paytirildi, belgi teskarisiga aylandi. Masalan, 1 < 2, lekin −5 > −10.',
      ),
      makeInput(
        '|x − 3| = 7 tenglamaning ikkita yechimi bor. Ularning yig‘indisi nechaga teng?',
        ['6'],
        '3 dan 7 birlik narida 10 va −4 turadi. Ularni qo‘shsang, 6 chiqadi.',
      ),
      makeChoice(
        '−2 ≤ x < 4 tengsizlikka nechta butun son mos keladi?',
        ['6', '5', '7', '4'],
        0,
        'Bular −2, −1, 0, 1, 2 va 3. Chap chegara kiradi, o‘ng chegara kirmaydi.',
      ),
      makeInput('5x − 3 > 24 bo‘ladigan eng kichik butun x ni top', ['6'], 'Tengsizlikdan 5x > 27 chiqadi. x = 5 da chapda atigi 25, x = 6 da esa 30 bo‘ladi.'),
    ],
  ),
]);

const powersAndShapes = makeUnit('Daraja, foiz va shakllar', [
  makeLesson(
    'Kvadrat tenglamalar',
    [
      'Kvadrat tenglama ax² + bx + c = 0 ko‘rinishida bo‘ladi. Avval uni ko‘paytuvchilarga ajratib ko‘r: x² − 5x + 6 = (x − 2)(x − 3). Ko‘paytma nol bo‘lishi uchun qavslardan biri nol bo‘lishi kerak, demak, ildizlar 2 va 3. Ajralmasa, diskriminantni hisobla: b² − 4ac. U noldan katta bo‘lsa, ildiz ikkita, nol bo‘lsa, bitta, noldan kichik bo‘lsa, haqiqiy ildiz yo‘q.',
      'x² oldida son turmasa, ildizlarning yig‘indisi — ishorasi almashgan b, ko‘paytmasi — c. x² − 5x + 6 = 0 da bular 5 va 6. y = ax² + bx + c parabolaning uchi x = −b/(2a) da, ildizlarning qoq o‘rtasida turadi. Kvadratlar ayirmasini darrov ajrat: x² − 25 = (x − 5)(x + 5).',
      'Imtihon atamalari: **quadratic equation** — kvadrat tenglama; **real solution** — haqiqiy ildiz; **factor** — ko‘paytuvchilarga ajratmoq; **vertex** — parabolaning uchi; **parabola** — parabola.',
    ],
    `x² − 7x + 10 = 0
(x − 2)(x − 5) = 0
x = 2 yoki x = 5
2 + 5 = 7,  2 · 5 = 10`,
    [
      makeInput(
        'x² − 9x + 14 = 0 tenglama ildizlarining yig‘indisi nechaga teng?',
        ['9'],
        'x² oldida son yo‘q, shuning uchun yig‘indi — x oldidagi son, faqat ishorasi almashadi. Tekshirib ko‘r: ildizlar 2 va 7.',
      ),
      makeChoice(
        'ax² + bx + c = 0 tenglamaning nechta haqiqiy ildizi borligi qaysi ifodadan ko‘rinadi?',
        ['b² − 4ac', '−b/(2a)', '−b/a', 'c/a'],
        0,
        'Bu diskriminant: uning noldan katta yoki kichikligi muhim. −b/(2a) esa parabolaning uchi qayerdaligini ko‘rsatadi.',
      ),
      makeTrueFalse(
        'x² + 2x + 5 = 0 tenglamaning diskriminanti −16 ga teng. Demak, uning haqiqiy ildizi yo‘q.',
        true,
        'Ildizlarni topish uchun diskriminantdan kvadrat ildiz olinadi, manfiy sondan esa uni olib bo‘lmaydi. Parabola x o‘qiga tegmaydi.',
      ),
      makeChoice(
        'x² − 49 ni ko‘paytuvchilarga ajrat',
        ['(x − 7)(x + 7)', '(x − 7)(x − 7)', '(x − 49)(x + 1)', '(x − 49)(x − 1)'],
        0,
        'Bu kvadratlar ayirmasi, 49 = 7². Ishoralar har xil bo‘lsa, −7x va 7x yo‘qoladi, ikkalasi ham minus bo‘lsa, ortiqcha −14x qoladi.',
      ),
      makeInput('y = x² − 8x + 3 parabolaning uchida x nechaga teng?', ['4'], '−b/(2a) ni hisobla. Bu yerda b = −8, a = 1, demak, 8/2.'),
      makeChoice(
        'y = x² − 2x − 15 parabola x o‘qini qaysi x larda kesadi?',
        ['−3 va 5', '−5 va 3', '−15 va 1', '−1 va 15'],
        0,
        'Yig‘indisi 2, ko‘paytmasi −15 bo‘lgan ikki son kerak. −5 va 3 ning yig‘indisi −2: ishoralari almashib qolgan.',
      ),
    ],
  ),
  makeLesson(
    'Daraja va o‘sish',
    [
      'Asosi bir xil darajalarni ko‘paytirsang, ko‘rsatkichlarni qo‘sh: 3² · 3⁴ = 3⁶. Bo‘lsang, ayir. Darajani darajaga ko‘tarsang, ko‘paytir: (3²)⁴ = 3⁸. Noldan boshqa har qanday sonning nolinchi darajasi 1 ga teng. Ildiz ostidan kvadratni chiqar: √50 = √25 · √2 = 5√2.',
      'O‘sishning ikki turini farqla. Har safar bir xil son qo‘shilsa, bu chiziqli o‘sish: 100, 110, 120. Har safar bir xil songa ko‘paytirilsa, eksponensial: 100, 200, 400. «Yiliga 5 % o‘sadi» degani 1,05 ga ko‘paytir, «5 % kamayadi» degani 0,95 ga ko‘paytir. x yildan keyin 200 dan 200 · 1,05ˣ yoki 200 · 0,95ˣ chiqadi.',
      'Imtihon atamalari: **exponent** — daraja ko‘rsatkichi; **square root** — kvadrat ildiz; **initial value** — boshlang‘ich qiymat; **growth** — o‘sish; **decay** — kamayish.',
    ],
    `2³ · 2² = 2⁵ = 32
(2³)² = 2⁶ = 64
2 marta +20 %: 50 · 1,2² = 72
3 marta ×2: 50 · 2³ = 400`,
    [
      makeChoice('2³ · 2⁴ nechaga teng?', ['2⁷', '2¹²', '4⁷', '4¹²'], 0, 'Uchta ikkilik, yana to‘rtta ikkilik — jami yettita. Asos esa o‘zgarmaydi.'),
      makeInput('12⁰ nechaga teng?', ['1'], 'Noldan boshqa har qanday sonning nolinchi darajasi 1. Bu yerda nol — ko‘paytuvchi emas, daraja ko‘rsatkichi.'),
      makeInput(
        'Shaharda 20 000 kishi yashaydi, aholisi har yili 10 % ga ko‘payadi. 2 yildan keyin necha kishi bo‘ladi? Faqat sonni yoz',
        ['24200'],
        'Bir yildan keyin 22 000 kishi bo‘ladi, uning 10 % i esa endi 2200. 2000 ni ikki marta qo‘shish xato: ikkinchi yilning foizi 22 000 dan olinadi.',
      ),
      makeChoice(
        'Obunachilar soni f(x) = 300 · 1,2ˣ formula bo‘yicha o‘zgaradi, x — oylar soni. Bu qanday model?',
        ['Eksponensial o‘sish', 'Eksponensial kamayish', 'Chiziqli o‘sish', 'Chiziqli kamayish'],
        0,
        'Son har oy 1,2 ga ko‘paytiriladi, ya’ni 20 % o‘sadi. Chiziqli o‘sishda har oy bir xil son qo‘shilardi.',
      ),
      makeTrueFalse('(5³)² = 5⁶', true, 'Uchta beshlik ikki marta olinsa, jami oltita bo‘ladi. Ko‘rsatkichlar ko‘paytiriladi: 3 · 2 = 6.'),
      makeChoice('√72 ni soddalashtir', ['6√2', '2√6', '36√2', '2√36'], 0, '72 = 36 · 2, √36 esa 6. Tekshirish oson: 6 · 6 · 2 = 72.'),
    ],
  ),
  makeLesson(
    'Foiz va statistika',
    [
      'Foizni ko‘paytirib hisoblash qulay. 30 % chegirmadan keyin narxning 70 % i qoladi: 200 · 0,7 = 140. Narx necha foiz oshganini bilish uchun farqni eski narxga bo‘l: 50 dan 60 ga o‘tsa, 10 / 50 = 0,2, ya’ni 20 %. 1 : 3 nisbatda bo‘lish — 4 ta teng qismga bo‘lish: biriga bitta qism, ikkinchisiga uchta.',
      'O‘rta arifmetikni topish uchun sonlarni qo‘shib, nechtaligiga bo‘l. Mediana — sonlar tartib bilan terilganda o‘rtada turgani. O‘zgarish kengligi — eng katta va eng kichik sonning farqi. Boshqalardan juda uzoqdagi bitta son o‘rta arifmetikni qattiq siljitadi, medianaga esa deyarli ta’sir qilmaydi.',
      'Imtihon atamalari: **percent increase** — foizdagi o‘sish; **discount** — chegirma; **ratio** — nisbat; **mean** — o‘rta arifmetik; **median** — mediana; **range** — o‘zgarish kengligi; **outlier** — boshqalardan uzoqdagi son.',
    ],
    `120 $ − 25 %: 120 · 0,75 = 90 $
40 → 52: 12/40 = 0,3 = 30 %
1 2 3 5 9: o‘rtacha 4, mediana 3`,
    [
      makeInput(
        '80 $ turadigan ryukzakka 15 % chegirma bo‘ldi. Endi narxi necha dollar?',
        ['68'],
        'Narxning 85 % i qoladi: 80 · 0,85 = 68. Chegirmaning o‘zi 12 $.',
      ),
      makeInput(
        'Chipta narxi 40 $ dan 50 $ ga chiqdi. Narx necha foiz oshdi?',
        ['25'],
        '10 $ farqni eski narxga bo‘l: 10 / 40 = 0,25. Yangi narxga bo‘lsang, 20 % chiqadi, bu xato.',
      ),
      makeChoice(
        '3, 8, 6, 21, 12 sonlarining o‘rta arifmetigini top',
        ['10', '8', '12', '18'],
        0,
        'Yig‘indi 50, sonlar esa beshta. 8 — mediana, 18 — o‘zgarish kengligi.',
      ),
      makeInput('3, 8, 6, 21, 12 sonlarining medianasini top', ['8'], 'Avval sonlarni tartib bilan ter: 3, 6, 8, 12, 21. O‘rtada 6 emas, 8 turadi.'),
      makeChoice(
        'Lola va Temur 150 $ ni 2 : 3 nisbatda bo‘lishdi. Temur necha dollar oladi?',
        ['90', '60', '50', '100'],
        0,
        'Jami 5 qism, har biri 30 $. Temurga uchta qism tegadi, Lolaga ikkita.',
      ),
      makeTrueFalse(
        '2, 3, 4, 5, 6 qatorida 6 o‘rniga 600 yozildi. O‘rta arifmetik ancha oshdi, mediana esa o‘zgarmadi.',
        true,
        'O‘rtada baribir 4 turibdi. Yig‘indi esa juda kattalashdi, o‘rta arifmetik ham u bilan ko‘tarildi.',
      ),
    ],
  ),
  makeLesson(
    'Uchburchak va doira',
    [
      'Har qanday uchburchak burchaklarining yig‘indisi 180°. To‘g‘ri burchakli uchburchakda katetlar a va b, gipotenuza c bo‘lsa, a² + b² = c². To‘g‘ri to‘rtburchak yuzasi — ab, uchburchak yuzasi — ah/2, bu yerda h — a tomonga tushirilgan balandlik. Doira yuzasi — πr², aylana uzunligi — 2πr. Ko‘pincha javobda π shundayligicha qoladi.',
      'To‘g‘ri burchakli uchburchakning tomonlaridan burchaklarini ham bilsa bo‘ladi. Sinus uchun burchak qarshisidagi katetni gipotenuzaga, kosinus uchun yonidagi katetni gipotenuzaga, tangens uchun qarshisidagini yonidagisiga bo‘l. 30°, 45° va 60° ning sinuslarini yodda tut: 1/2, √2/2 va √3/2. Burchak radianda ham o‘lchanadi: 180° bu π.',
      'Imtihon atamalari: **right triangle** — to‘g‘ri burchakli uchburchak; **leg** — katet; **hypotenuse** — gipotenuza; **area** — yuza; **circumference** — aylana uzunligi; **radius** — radius; **in terms of π** — javobda π qoladi.',
    ],
    `Katet 6 va 8: √(36 + 64) = 10
r = 5: πr² = 25π, 2πr = 10π
A qarshisida 6: sin A = 6/10`,
    [
      makeChoice(
        'To‘g‘ri burchakli uchburchakning katetlari 5 va 12. Gipotenuzasi nechaga teng?',
        ['13', '17', '7', '√119'],
        0,
        '25 + 144 = 169, √169 esa 13. Katetlarning o‘zini emas, kvadratlarini qo‘shish kerak.',
      ),
      makeInput('Uchburchakning ikki burchagi 48° va 67°. Uchinchisi necha gradus?', ['65'], 'Bu ikkalasi birga 115°. 180° ga yetishi uchun yana 65° kerak.'),
      makeInput(
        'Doiraning radiusi 6. Yuzasi nechaga teng? Javobda π ni qoldir, masalan, 10π',
        ['36π', '36pi', '36 π', '36 pi'],
        'Yuza — πr², 6² esa 36. Imtihonning o‘zida javob maydoniga π yozib bo‘lmaydi: u yerda faqat π oldidagi sonni so‘rashadi.',
      ),
      makeChoice(
        'sin 60° nechaga teng?',
        ['√3/2', '1/2', '√2/2', '√3'],
        0,
        'Burchak 0° dan 90° gacha kattalashsa, sinus ham o‘sadi: 30° da 1/2, 45° da √2/2, 60° da √3/2. U 1 dan katta bo‘lmaydi.',
      ),
      makeChoice(
        'A burchak qarshisidagi katet 8, boshqa katet 15, gipotenuza 17. sin A nechaga teng?',
        ['8/17', '15/17', '8/15', '15/8'],
        0,
        'Sinus uchun qarshisidagi katetni gipotenuzaga bo‘l. 15/17 — kosinus, 8/15 — tangens.',
      ),
      makeMatch(
        'Har birining formulasini top. Tomonlar a va b, a tomonga tushirilgan balandlik h, radius r',
        [
          ['Doira yuzasi', 'πr²'],
          ['Aylana uzunligi', '2πr'],
          ['Uchburchak yuzasi', 'ah/2'],
          ['To‘g‘ri to‘rtburchak yuzasi', 'ab'],
        ],
        'Imtihonda bu formulalar ma’lumot varag‘ida turadi. Adashmaslik uchun: yuza kvadrat birlikda o‘lchanadi, shuning uchun πr² da kvadrat bor.',
      ),
    ],
  ),
]);

const harderTopics = makeUnit(
  'Murakkabroq mavzular',
  [
    makeLesson(
      'Funksiya va parabola',
      [
        'f(3) yozuvi «x o‘rniga 3 ni qo‘y» degani. f(g(3)) esa ichidan boshlab hisoblanadi: avval g(3), keyin chiqqan son f ga qo‘yiladi. Kvadrat funksiya uch xil yoziladi. a(x − h)² + k da parabolaning uchi ko‘rinadi: (h, k). a(x − p)(x − q) da nollari ko‘rinadi: p va q. ax² + bx + c da esa x = 0 bo‘lganda c chiqishi ko‘rinadi.',
        'a noldan katta bo‘lsa, parabola tarmoqlari yuqoriga qaraydi, uchida eng kichik qiymat turadi. a noldan kichik bo‘lsa, tarmoqlari pastga qaraydi, uchida eng katta qiymat turadi. Uchi nollarning o‘rtasida. f(x − 2) grafikni 2 birlik o‘ngga, f(x + 2) chapga, f(x) + 2 yuqoriga suradi. 5 · 3ˣ funksiyasi har qadamda 3 baravar oshadi.',
        'Imtihon atamalari: **is defined by** — formula bilan berilgan; **vertex form** — uchi ko‘rinadigan yozuv; **factored form** — ko‘paytuvchilarga ajratilgan yozuv; **minimum value** — eng kichik qiymat; **zeros** — funksiyaning nollari; **translated left** — chapga surilgan.',
      ],
      `f(x) = (x − 1)² − 4
Uchi (1, −4), yuqoriga qaragan
Nollari: x = −1 va x = 3
f(0) = 1 − 4 = −3`,
      [
        makeChoice(
          'y = 2(x − 3)² − 5 parabolaning uchi qayerda?',
          ['(3, −5)', '(−3, −5)', '(3, 5)', '(−3, 5)'],
          0,
          'Qavs x = −3 da emas, x = 3 da nolga aylanadi. Shunda formuladan −5 qoladi.',
        ),
        makeInput('Funksiya f(x) = x² − 2x + 4 formula bilan berilgan. f(−3) nechaga teng?', ['19'], '−3 ning kvadrati 9, −2 · (−3) esa 6. Jami 9 + 6 + 4.'),
        makeInput(
          'f(x) = 3x − 2 va g(x) = x² berilgan. f(g(3)) nechaga teng?',
          ['25'],
          'Avval ichidagisi: g(3) = 9. Keyin f(9) = 27 − 2. f dan boshlasang, 49 chiqadi, lekin u g(f(3)).',
        ),
        makeChoice(
          'f(x) = (x − 2)(x − 8) funksiya qaysi x da eng kichik qiymatini oladi?',
          ['5', '2', '10', '−9'],
          0,
          'Nollari 2 va 8, uchi ularning o‘rtasida. Eng kichik qiymatning o‘zi −9, lekin savol u qayerda turgani haqida.',
        ),
        makeTrueFalse(
          'y = (x + 4)² grafigi — 4 birlik chapga surilgan y = x² grafigi.',
          true,
          'Uchi qavs nolga aylanadigan joyda, ya’ni x = −4 da. Qavs ichidagi plyus grafikni chapga suradi.',
        ),
        makeMulti(
          'y = −(x − 1)² + 9 parabola haqida qaysi gaplar to‘g‘ri?',
          ['Tarmoqlari pastga qaragan', 'y ning eng katta qiymati 9', '(4, 0) nuqtadan o‘tadi', 'y o‘qini y = 9 da kesadi'],
          [0, 1, 2],
          'x = 0 da 9 emas, −1 + 9 = 8 chiqadi. 9 soni parabolaning uchida, x = 1 da turadi.',
        ),
        makeMatch(
          'x ortganda har bir funksiya qanday o‘zgaradi?',
          [
            ['3 · 2ˣ', 'Har qadamda ikki baravar ortadi'],
            ['80 · (1/2)ˣ', 'Har qadamda ikki baravar kamayadi'],
            ['2x + 3', 'Har qadamda 2 ga ortadi'],
            ['x² − 3', 'Avval kamayadi, keyin ortadi'],
          ],
          'x daraja ko‘rsatkichida tursa, funksiya har safar ko‘paytiriladi. x shunchaki songa ko‘paytirilgan bo‘lsa, funksiya bir tekis o‘zgaradi. x² esa parabola beradi.',
        ),
      ],
    ),
    makeLesson(
      'Aylana va yoylar',
      [
        'Markazi (h, k), radiusi r bo‘lgan aylana shunday yoziladi: (x − h)² + (y − k)² = r². O‘ngda radiusning kvadrati turadi. Qavs bo‘lmasa, uni o‘zing yig‘: x² − 6x ga 9 ni, ya’ni 6 yarmining kvadratini qo‘shsang, (x − 3)² chiqadi. O‘sha sonni o‘ng tomonga ham qo‘sh. Markazdan aylanadagi nuqtagacha masofani Pifagor teoremasi bilan top.',
        'Uchi markazda turgan 90° li burchak doiraning choragini kesadi: yoy — 2πr ning choragi, sektor — πr² ning choragi. Boshqa burchakni ham shunday 360° ga bo‘l. 180° bu π radian, demak, 60° bu π/3. Urinma radiusga to‘g‘ri burchak ostida turadi. Ichki chizilgan burchak o‘sha yoydagi markaziy burchakdan ikki baravar kichik.',
        'Imtihon atamalari: **center** — markaz; **arc** — yoy; **sector** — sektor; **central angle** — markaziy burchak; **inscribed angle** — ichki chizilgan burchak; **tangent** — urinma; **chord** — vatar; **radians** — radian.',
      ],
      `x² + y² − 4x + 2y − 20 = 0
(x − 2)² + (y + 1)² = 20 + 5
Markaz (2, −1)
r = √25 = 5`,
      [
        makeChoice(
          '(x − 2)² + (y + 5)² = 36 aylananing markazi va radiusini top',
          ['(2, −5), r = 6', '(−2, 5), r = 6', '(2, −5), r = 36', '(−2, 5), r = 36'],
          0,
          'Markazda ikkala qavs ham nol: x = 2, y = −5. O‘ngda r² turadi, shuning uchun radius — √36.',
        ),
        makeInput(
          'x² + y² − 6x + 8y − 24 = 0 aylananing radiusi nechaga teng?',
          ['7'],
          '24 ni o‘ngga o‘tkaz, qavslarni 9 va 16 bilan to‘ldir: 24 + 9 + 16 = 49. Bu r².',
        ),
        makeInput(
          'Aylana radiusi 9, markaziy burchak 80°. U tiralgan yoyning uzunligi kπ. k nechaga teng?',
          ['4'],
          'Butun aylana 18π. Burchak uning 80/360 qismini, ya’ni 2/9 qismini oladi, 18 ning 2/9 qismi esa 4.',
        ),
        makeChoice(
          'Doiraning radiusi 6. 60° li sektorning yuzasi nechaga teng?',
          ['6π', '2π', '36π', '12π'],
          0,
          'Butun doira 36π, 60° esa uning oltidan biri. 2π — yuza emas, yoy uzunligi.',
        ),
        makeMatch(
          'Burchaklarni radianga o‘tkaz',
          [
            ['45°', 'π/4'],
            ['60°', 'π/3'],
            ['120°', '2π/3'],
            ['270°', '3π/2'],
          ],
          'π bu 180°. Burchakni 180° ga bo‘lib, π ga ko‘paytir: 45/180 = 1/4.',
        ),
        makeTrueFalse(
          'AB chizig‘i markazi O bo‘lgan aylanaga A nuqtada urinadi. Demak, OAB uchburchakda A burchak to‘g‘ri.',
          true,
          'OA — urinish nuqtasiga o‘tkazilgan radius. Urinma unga doim 90° ostida turadi.',
        ),
        makeChoice(
          'Aylananing markazi (1, 2), (7, 10) nuqta esa aylanada yotadi. Radius nechaga teng?',
          ['10', '14', '100', '196'],
          0,
          'Markazdan nuqtagacha 6 birlik yonga, 8 birlik yuqoriga. √(36 + 64) = 10, 100 esa radiusning kvadrati.',
        ),
      ],
    ),
    makeLesson(
      'Jadvaldan ehtimollik',
      [
        'Ehtimollikni topish uchun mos keladigan hollar sonini hamma hollar soniga bo‘l. 20 ta kartadan 5 tasi ko‘k bo‘lsa, ko‘k karta chiqish ehtimolligi 5/20 = 1/4. Jadvalda avval kimlar orasidan tanlashayotganini top. «O‘quvchilar orasida» va «agar u o‘quvchi bo‘lsa» bir narsani bildiradi: hamma odamlar soniga emas, o‘quvchilar soniga bo‘l.',
        'Hodisalar bir-biriga ta’sir qilmasa, ehtimolliklari ko‘paytiriladi: ketma-ket ikki marta gerb — 1/2 · 1/2 = 1/4. «Bo‘lmaydi» ehtimolligini topish uchun 1 dan «bo‘ladi» ehtimolligini ayir. Ehtimollikni urinishlar soniga ko‘paytirsang, hodisa taxminan necha marta yuz berishi chiqadi. Tasodifiy tanlanmadagi ulush hamma orasidagi ulushni ham taxminan ko‘rsatadi.',
        'Imtihon atamalari: **selected at random** — tavakkaliga tanlangan; **given that** — sharti bilan; **two-way table** — ikki belgili jadval; **independent** — bir-biriga bog‘liq emas; **random sample** — tasodifiy tanlanma; **margin of error** — xatolik chegarasi.',
      ],
      `              Choy  Kofe  Jami
O‘quvchilar     30    10    40
O‘qituvchilar    5    15    20
Jami            35    25    60

Choy: 35/60 = 7/12
Choy, o‘quvchi bo‘lsa: 30/40
O‘quvchi, choy bo‘lsa: 30/35`,
      [
        makeChoice(
          'Jadvalda 100 kishining yoshi va telefoni yozilgan. Ulardan biri tavakkaliga tanlandi. Uning telefoni iPhone bo‘lishi ehtimolligi qancha?',
          ['12/25', '13/25', '3/5', '3/4'],
          0,
          '100 kishidan 48 tasida iPhone bor, 48/100 = 12/25. Hamma orasidan tanlandi, shuning uchun 100 ga bo‘linadi.',
          phones,
          'text',
        ),
        makeInput(
          'Jadvalda 100 kishining yoshi va telefoni yozilgan. 30–49 yoshlilardan biri tavakkaliga tanlandi. Uning telefoni Android bo‘lishi ehtimolligi qancha? Qisqartirilgan kasr yoz, masalan, 1/4',
          ['7/10', '0.7'],
          'Bu yoshda 40 kishi bor, 28 tasida Android. 28/40 qisqarsa, 7/10 bo‘ladi.',
          'kasr',
          phones,
        ),
        makeChoice(
          'Jadvalda 100 kishining yoshi va telefoni yozilgan. iPhone egalaridan biri tavakkaliga tanlandi. Uning 18–29 yoshda bo‘lish ehtimolligi qancha?',
          ['3/4', '3/5', '9/25', '9/13'],
          0,
          'iPhone egalari 48 kishi, 36 tasi 18–29 yoshda: 36/48 = 3/4. Boshqa javoblar 36 ni 60 ga, 100 ga yoki 52 ga bo‘ladi.',
          phones,
          'text',
        ),
        makeTrueFalse(
          'Jadvalda ikki ulush teng: 18–29 yoshlilar orasidagi iPhone egalari va iPhone egalari orasidagi 18–29 yoshlilar.',
          false,
          'Telefoni iPhone bo‘lgan yoshlar 36 kishi, lekin 36 har xil songa bo‘linadi: 36/60 bu 60 %, 36/48 esa 75 %.',
          phones,
        ),
        makeInput(
          'Tanga uch marta tashlandi. Uchalasida ham gerb tushish ehtimolligi qancha? Kasr yoz, masalan, 1/3',
          ['1/8', '0.125'],
          'Tashlashlar bir-biriga ta’sir qilmaydi: 1/2 · 1/2 · 1/2 = 1/8.',
          'kasr',
        ),
        makeInput(
          'Sentabrda 30 kun bor, har kuni yomg‘ir yog‘ish ehtimolligi 0,3. Taxminan necha kun yomg‘ir yog‘adi?',
          ['9'],
          'Ehtimollikni kunlar soniga ko‘paytir: 0,3 · 30. Aynan shuncha chiqmasligi ham mumkin, lekin eng yaxshi taxmin shu.',
        ),
        makeChoice(
          'Tavakkaliga tanlangan 60 o‘quvchidan 18 tasi tushligini uydan olib keladi. Maktabda jami 900 o‘quvchi bor. Taxminan nechtasi tushligini uydan olib keladi?',
          ['270', '630', '162', '738'],
          0,
          '60 kishidan 18 tasi — 30 %, 900 ning 30 % i esa 270. 162 chiqqan bo‘lsa, 18 kishi 18 % deb olingan.',
        ),
      ],
    ),
    makeLesson(
      'Birliklar va modellar',
      [
        'Birliklarni bittalab o‘tkaz. Bir kilometrda 1000 metr, bir soatda 3600 sekund bor, demak, 90 km/soat — bu 90 · 1000 / 3600 = 25 m/s. Yuzada ehtiyot bo‘l: bir metrda 100 santimetr, lekin bir kvadrat metrda 100 · 100 = 10 000 kvadrat santimetr bor.',
        'C = 20 + 3t modelida 20 — boshlanishi, 3 esa har bir t birligida qo‘shiladi. Har safar bir xil son qo‘shilsa, o‘sish chiziqli, bir xil songa ko‘paytirilsa, eksponensial. «Har 5 yilda ikki baravar ortadi» 2^(t/5) deb yoziladi. Ketma-ket foizlarni qo‘shma: +10 % va −10 % bu 1,1 · 0,9 = 0,99, ya’ni minus 1 %.',
        'Imtihon atamalari: **per** — har biriga; **convert** — boshqa birlikka o‘tkazmoq; **rate of change** — o‘zgarish tezligi; **linear model** — chiziqli model; **exponential model** — eksponensial model; **doubles every 5 years** — har 5 yilda ikki baravar ortadi.',
      ],
      `108 km/soat = 108 · 1000 / 3600
= 30 m/s

200 $ + 30 % = 260 $
260 $ − 30 % = 182 $: −9 %`,
      [
        makeInput(
          'Avtobus soatiga 72 km tezlikda ketyapti. Bu sekundiga necha metr?',
          ['20', '20 m/s', '20m/s', 'sekundiga 20 metr'],
          'Avtobus bir soatda 72 000 metr yuradi. Uni 3600 sekundga bo‘l.',
          'm/s',
        ),
        makeChoice(
          '3 kvadrat metrda necha kvadrat santimetr bor?',
          ['30 000', '300', '3000', '300 000'],
          0,
          'Kvadrat metr — 100 ga 100 santimetr, ya’ni 10 000 kvadrat santimetr. 100 ga bir marta ko‘paytirish faqat uzunlikni o‘tkazadi.',
        ),
        makeChoice(
          'Velosipedni h soatga olish C = 40 + 5h dollar turadi. Formuladagi 5 nimani bildiradi?',
          ['Har bir soat narxi', 'Bir marta olinadigan to‘lov', 'Soatlar soni', 'Jami to‘lanadigan pul'],
          0,
          'Yana bir soat C ga roppa-rosa 5 $ qo‘shadi. Bir marta olinadigan to‘lov — 40 $: h = 0 da shuncha chiqadi.',
        ),
        makeInput(
          'Narx 20 % ko‘tarildi, keyin yangi narx 20 % tushirildi. Endi u boshidagidan necha foiz past?',
          ['4', '4 foizga past', '4 % past'],
          '100 $ avval 120 $ bo‘ldi, uning 20 % i esa 24 $. 96 $ qoldi.',
          'foiz',
        ),
        makeChoice(
          'Boshida 500 ta bakteriya bor edi, har 3 soatda ular ikki baravar ko‘payadi. t soatdan keyin nechta bo‘ladi?',
          ['500 · 2^(t/3)', '500 · 2^(3t)', '500 · 3^(t/2)', '500 · 3^(2t)'],
          0,
          't soatda ular t/3 marta ikki baravar ortadi. Tekshirib ko‘r: t = 3 da 1000 chiqishi kerak.',
        ),
        makeTrueFalse(
          'Daraxt har yili 30 sm o‘sadi. Demak, bo‘yi chiziqli o‘sadi.',
          true,
          'Har yili bir xil uzunlik qo‘shiladi. O‘sish eksponensial bo‘lsa, qo‘shiladigan uzunlik yildan yilga ortardi.',
        ),
        makeSort(
          'Qaysi model mos keladi?',
          ['Chiziqli', 'Eksponensial'],
          [
            ['Taksi: har kilometrga +2 $', 0],
            ['Omonat: har yili +12 %', 1],
            ['Sham: har soatda −2 sm', 0],
            ['Telefon: har yili 20 % arzonroq', 1],
            ['Video: ko‘rishlar har kuni uch baravar ortadi', 1],
            ['Jamg‘arma: haftasiga +15 $', 0],
          ],
          'Har safar bir xil son qo‘shilsa yoki ayirilsa, model chiziqli. Foiz va «uch baravar» — ko‘paytirish, demak, eksponensial.',
        ),
      ],
    ),
  ],
  [
    'Kvadrat funksiya qanday yozilganiga qara: uchi, nollari yoki x = 0 dagi qiymati darrov ko‘rinadi.',
    'Aylana tenglamasida o‘ngda r² turadi. Yoy — aylananing, sektor — doiraning burchak / 360° qismi.',
    'Shart maxrajni o‘zgartiradi: kimlar orasidan tanlansa, o‘shalar soniga bo‘l.',
    'Yuza birligini ikki marta o‘tkaz. Bir xil son qo‘shilsa — chiziqli, ko‘paytirilsa — eksponensial.',
  ],
);

const course: Course = { id: 'sat-math', units: [lines, powersAndShapes, harderTopics] };

export default course;
