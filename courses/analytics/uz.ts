import {
  type Course,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeMatch,
  makeMulti,
  makeOrder,
  makeSort,
  makeTrueFalse,
  makeUnit,
} from '../../app/content/dsl';

const firstSteps = makeUnit('Ma’lumotdan ilk javoblar', [
  makeLesson(
    'Avval savol, keyin raqam',
    [
      'Tahlil biror qarorga kerak bo‘lgan savoldan boshlanadi. «Savdoni ko‘rib chiqaylik» — savol emas. «Ertalab soat o‘ngacha necha mijoz keladi?» — savol: kafeni ertaroq ochish-ochmaslik shunga bog‘liq. Javobni metrika o‘lchaydi. Bu aniq qoida bilan hisoblanadigan ko‘rsatkich, masalan, puli to‘langan buyurtmalar ulushi.',
      'Odamlarni ham, hodisalarni ham sanash mumkin: ilovaga kirish, ko‘rish, to‘lov. Bir odamdan bir kunda ko‘p hodisa yig‘iladi. Shuning uchun kimni yoki nimani, qaysi davr uchun sanashni oldindan hal qil. Ma’lumotni ham tekshir: ikki kunlik yozuv yo‘qolgan bo‘lsa, natija noto‘g‘ri chiqadi.',
    ],
    `Savol: bir haftadan keyin kim qaytdi?
Hodisa: ilovaga kirish
Sanaymiz: kirishlarni emas, o‘quvchilarni
Davr: 1–30-sentabr`,
    [
      makeChoice(
        'Novvoyxona egasi yakshanba kuni ham non yopsammikan, deb o‘ylayapti. Tahlilni qaysi savoldan boshlagani ma’qul?',
        ['Yakshanba kuni necha kishi keladi?', 'Qaysi non eng ko‘p sotiladi?', 'Xaridorlar soat nechada eng ko‘p?', 'Qo‘shni novvoyxonada non necha pul?'],
        0,
        'Qaror shu javobga bog‘liq. Qolgan savollar non turini, ish vaqtini yoki narxni tanlashga yordam beradi, lekin yakshanba kuni non yopish kerakmi, aytmaydi.',
      ),
      makeChoice(
        'Temur bir kunda do‘kon ilovasiga uch marta kirdi va ikkita buyurtmaga pul to‘ladi. Hisobotga faqat to‘lovlar tushadi. Unda nima chiqadi?',
        ['2 ta hodisa, 1 ta foydalanuvchi', '3 ta hodisa, 1 ta foydalanuvchi', '5 ta hodisa, 1 ta foydalanuvchi', '1 ta hodisa, 1 ta foydalanuvchi'],
        0,
        'Har bir to‘lov alohida hodisa, ular ikkita. To‘lagan odam esa bitta. Kirishlar ham sanalsa, 3 + 2 = 5 ta hodisa chiqardi.',
      ),
      makeInput(
        'Kafega qaytib kelgan mijozlar ulushi — muhim ko‘rsatkich. Muvaffaqiyatning bunday o‘lchovi nima deyiladi? So‘z «met» bilan boshlanadi',
        ['metrika', 'metrikalar', 'metric', 'metrics'],
        'Metrika «ishlar yaxshi» degan gapni songa aylantiradi. Sonni esa o‘tgan oy bilan solishtirsa bo‘ladi.',
      ),
      makeTrueFalse(
        'Bir oqshomda kliplar 500 marta ko‘rilgan. Tomoshabinlar atigi 40 kishi bo‘lishi mumkin.',
        true,
        'Bir kishi ko‘p klip ko‘radi va har bir ko‘rish yangi hodisa bo‘lib yoziladi.',
      ),
      makeMatch(
        'Har bir so‘zga internet-do‘kondan misol top',
        [
          ['Foydalanuvchi', 'Malika'],
          ['Hodisa', 'soat 18:05 dagi to‘lov'],
          ['Metrika', 'puli to‘langan buyurtmalar ulushi'],
          ['Davr', '1–31-mart'],
        ],
        'Hodisa bir lahzada yuz beradi. Metrika esa ko‘p hodisani bitta songa jamlaydi.',
      ),
    ],
  ),
  makeLesson(
    'O‘rta arifmetik va mediana',
    [
      'O‘rta arifmetikni topish uchun hamma sonni qo‘sh va nechta bo‘lsa, shunga bo‘l. Lekin bitta katta son natijani o‘ziga tortib ketadi. To‘rt kishi avtobusni 5–7 daqiqa kutdi, beshinchisi 46 daqiqa. O‘rtacha 14 daqiqa chiqdi, aslida esa deyarli hech kim buncha kutmagan.',
      'Mediana — sonlar tartib bilan tizilganda o‘rtada turgani. Eng katta son qanchalik katta bo‘lmasin, mediana joyidan qimirlamaydi. Shuning uchun narx, daromad va vaqtni ko‘pincha u to‘g‘riroq ko‘rsatadi. Sonlar juft miqdorda, masalan, to‘rtta bo‘lsa, o‘rtadagi ikkitasini ol va ularning qoq o‘rtasini top.',
    ],
    `Avtobus kutishdi: 5, 6, 6, 7, 46 daqiqa
O‘rta arifmetik: 70 : 5 = 14
Mediana: 6`,
    [
      makeInput(
        'Besh do‘st kinoga 12, 15, 10, 14 va 90 daqiqada yetib keldi. Medianani top',
        ['14'],
        'Tartib bilan: 10, 12, 14, 15, 90. O‘rtada 14 turibdi, kechikkan do‘st buni o‘zgartirmaydi.',
      ),
      makeChoice(
        'Tug‘ilgan kunda to‘rtta bola bor, hammasi 10 yoshda. Lola ularning yoshi bo‘yicha medianani, Temur esa o‘rta arifmetikni hisoblaydi. Keyin 70 yoshli bobo keldi. Kimning natijasi ko‘proq oshadi va qanchaga?',
        ['Temurniki, 12 ga', 'Temurniki, 15 ga', 'Lolaniki, 12 ga', 'Lolaniki, 15 ga'],
        0,
        'Hammasining yoshi jami 4 × 10 + 70 = 110, besh kishiga o‘rtacha 22, ya’ni 12 ga oshdi. Mediana esa 10 ligicha qoldi. Ortiqcha 60 yosh to‘rt kishiga bo‘linib, bobo unutilsa, 15 chiqadi.',
      ),
      makeInput('Lola uch kunda 8, 5 va 11 ta masala yechdi. Kuniga o‘rtacha nechta?', ['8', 'sakkiz', 'sakkizta'], 'Uch kunda jami 24 ta masala: 24 : 3 = 8.'),
      makeInput(
        'Bir xil krossovka do‘konlarda 300, 420, 360 va 900 ming so‘m turadi. Narxlar medianasi necha ming?',
        ['390', '390 000'],
        'Tartib bilan: 300, 360, 420, 900. O‘rtada ikkita son bor, 360 va 420. Ularning qoq o‘rtasi 390.',
      ),
      makeTrueFalse(
        'To‘qqizta pitsa 25–35 daqiqada yetib keldi, o‘ninchisi esa olti soat yurdi. Shu bitta pitsa tufayli vaqt medianasi bir necha barobar oshdi.',
        false,
        'Mediana baribir 25 bilan 35 daqiqa orasida qoladi. O‘rta arifmetik esa taxminan ikki barobar oshdi.',
      ),
    ],
  ),
  makeLesson(
    'SQL’da ilk so‘rovlar',
    [
      'SQL tilida ma’lumotlar bazasiga savol berasan. So‘rov oddiy gapga o‘xshaydi: SELECT name FROM users WHERE age > 18 — «users jadvalidan yoshi 18 dan kattalarning ismini ol». SELECT ustunlarni, FROM jadvalni aytadi, WHERE esa faqat mos qatorlarni qoldiradi.',
      'Shartda matn bittalik qo‘shtirnoqqa olinadi, son esa o‘zi yoziladi. Qatorlar tartibini ORDER BY belgilaydi: odatda kichigidan kattasiga (ASC), DESC so‘zi bilan esa aksincha. Bunday so‘rov jadvaldagi ma’lumotni o‘zgartirmaydi.',
    ],
    `SELECT name, city
FROM users
WHERE age >= 18;`,
    [
      makeInput(
        'Jadvaldan faqat name va city ustunlari kerak. SQL’da ularning oldida qaysi so‘z turadi?',
        ['select'],
        'SELECT ustunlarni sanab o‘tadi. Qolgan ustunlar javobga tushmaydi.',
      ),
      makeChoice(
        'O‘quvchilar haqidagi so‘rovda WHERE score > 90 sharti bor. U nimani hal qiladi?',
        ['Qaysi o‘quvchilar ko‘rinishini', 'Qaysi ustunlar ko‘rinishini', 'Qatorlar qanday tizilishini', 'Qaysi jadval ochilishini'],
        0,
        'Javobga faqat 90 dan ko‘p ball olganlar tushadi. WHERE eng yaxshilarni birinchi qo‘ymaydi: tartibni ORDER BY belgilaydi. Ustunlarni esa SELECT tanlaydi.',
      ),
      makeInput(
        'So‘rovda qaysi so‘z yetishmayapti: SELECT title … books?',
        ['from'],
        'FROM ustun qaysi jadvaldan olinishini aytadi: title ustuni books jadvalidan.',
      ),
      makeChoice(
        'city ustunida odam tug‘ilgan shahar, home ustunida esa hozir yashaydigan shahri yozilgan. Bu so‘rov nima qaytaradi?',
        ['Buxoroda tug‘ilganlarning ismini', 'Buxoroda yashaydiganlarning ismini', 'Buxoroda tug‘ilganlarning yoshini', 'Buxoroda yashaydiganlarning yoshini'],
        0,
        'WHERE city ustuniga qaraydi, u yerda esa tug‘ilgan shahar turibdi. SELECT bitta ustunni, name ustunini oladi. Buxoroda yashaydiganlarni home ustunidagi shart topardi.',
        `SELECT name
FROM users
WHERE city = 'Buxoro';`,
        'sql',
      ),
      makeGap(
        'Eng yaxshi natijalarni birinchi qo‘y',
        'SELECT name, score FROM users\nORDER BY score ___;',
        ['DESC', 'ASC', 'MAX', 'MIN'],
        0,
        'DESC kattasidan kichigiga tizadi, ASC esa aksincha. MAX qatorlarni tizmaydi, bitta eng katta sonni topadi.',
        true,
      ),
    ],
    'sql',
  ),
  makeLesson(
    'Guruhlar va jamlash',
    [
      'Har bir shaharda nechta buyurtma bor? GROUP BY city bitta shaharning qatorlarini bir joyga yig‘adi, funksiya esa har bir guruhni alohida hisoblaydi. COUNT(*) qatorlarni sanaydi, ichida bo‘sh kataklar bo‘lsa ham. SUM qo‘shadi, AVG o‘rtachani, MAX eng katta qiymatni topadi.',
      'Bunday so‘rovda SELECT dan keyin guruh ustuni va hisoblangan natijalar turadi. WHERE guruhlashdan oldin ishlaydi: masalan, faqat may oyini qoldiradi. HAVING esa tayyor guruhlardan keraklisini qoldiradi: masalan, buyurtmasi o‘ntadan kam shaharlarni olib tashlaydi.',
    ],
    `SELECT course, COUNT(*)
FROM lessons
GROUP BY course;`,
    [
      makeChoice(
        'orders jadvalida 5 ta ustun va 40 ta buyurtma bor. Buyurtmalarni 25 mijoz bergan, 32 tasiga izoh yozilgan. SELECT COUNT(*) FROM orders nechani qaytaradi?',
        ['40', '32', '25', '5'],
        0,
        'COUNT(*) qatorlarni sanaydi, har bir qator esa bitta buyurtma. Yulduzcha bu yerda ustunlarni bildirmaydi. COUNT(comment) 32 ni qaytarardi, chunki bo‘sh kataklarni sanamaydi.',
      ),
      makeInput(
        'Har bir shahardagi buyurtmalar soni alohida kerak. Qatorlarni guruhlash uchun city oldiga SQL’ning qaysi ikki so‘zi yoziladi?',
        ['group by'],
        'GROUP BY city har bir shaharni natijasi yozilgan bitta qatorga aylantiradi.',
      ),
      makeChoice(
        'price ustunida uchta pitsaning narxi bor: 40, 50 va 90 ming so‘m. size ustunida ularning o‘lchami: 20, 25 va 45 santimetr. Qaysi funksiya 30 ni qaytaradi?',
        ['AVG(size)', 'SUM(size)', 'AVG(price)', 'SUM(price)'],
        0,
        '20 + 25 + 45 = 90, 90 : 3 = 30. Bu o‘rtacha o‘lcham. SUM(size) 90 ni qaytarardi, o‘rtacha narx esa 60 ming.',
      ),
      makeTrueFalse(
        'Shaharlar bo‘yicha faqat may oyining hisobi kerak. Boshqa oylarni HAVING guruhlashdan oldinoq olib tashlaydi.',
        false,
        'Guruhlashdan oldin keraksiz qatorlarni WHERE olib tashlaydi. HAVING keyin keladi va tayyor guruhlar ichidan tanlaydi.',
      ),
      makeMatch(
        'Kafe egasi har bir funksiyadan nimani biladi?',
        [
          ['COUNT(*)', 'nechta buyurtma bo‘lganini'],
          ['SUM(price)', 'jami qancha pul tushganini'],
          ['AVG(price)', 'buyurtma o‘rtacha qancha turishini'],
          ['MAX(price)', 'eng qimmat buyurtma narxini'],
        ],
        'COUNT qatorlarni sanaydi, qolgan uchtasi price ustunidagi sonlarga qaraydi.',
      ),
    ],
    'sql',
  ),
]);

const conclusions = makeUnit('Bog‘liqlik va xulosa', [
  makeLesson(
    'Qaysi diagramma mos?',
    [
      'Diagramma savolga qarab tanlanadi. Son kundan kunga qanday o‘zgarganini chiziq ko‘rsatadi. Shaharlar yoki tovarlarni ustunlar bilan solishtirish qulay. Ikki sonning bog‘liqligi, masalan, bo‘y va oyoq kiyim o‘lchami, nuqtali diagrammada ko‘rinadi. Gistogramma esa har bir oraliqqa necha kishi tushganini ko‘rsatadi: 0 dan 20 ballgacha, 20 dan 40 gacha va hokazo.',
      'Har bir o‘qqa nima o‘lchangani va birligini yozib qo‘y. Ustunlar o‘qini noldan boshla, bo‘lmasa 95 yonidagi 100 ikki barobar katta ko‘rinishi mumkin. Hajm va soya berma: yaqin ustun uzoqdagisidan balandroq ko‘rinadi va solishtirish qiyinlashadi.',
    ],
    `Savdo kunlar bo‘yicha: chiziq
Savdo shaharlar bo‘yicha: ustunlar`,
    [
      makeChoice(
        'Malika bir yil davomida har kuni necha qadam yurganini va necha soat uxlaganini yozib bordi. Uyqusi kundan kunga qanday o‘zgargani qaysi diagrammada ko‘rinadi?',
        ['Chiziq: sana va uyqu', 'Chiziq: sana va qadamlar', 'Ustunlar: oy va qadamlar', 'Nuqtalar: qadamlar va uyqu'],
        0,
        'Chiziq ko‘zni sanadan sanaga yetaklaydi: Malika qachon kam uxlagani darrov bilinadi. Nuqtalar boshqa savolga javob berardi: qadamlar bilan uyqu bog‘liqmi?',
      ),
      makeChoice(
        'Malika kuniga necha daqiqa kitob o‘qishini grafikda belgilaydi. 3-maydagi nuqta 20 sonining qarshisida turibdi. Shu son turgan o‘qqa nima deb yozish kerak?',
        ['O‘qish vaqti, daqiqa', 'O‘qish vaqti, kun', 'O‘qish sanasi, may kunlari', 'Kunlik o‘qish, bet'],
        0,
        'Yozuv nima o‘lchangani va birligini aytadi: 20 — kitob o‘qilgan daqiqalar. May kunlari boshqa o‘qda turadi.',
      ),
      makeInput(
        'Ikki do‘kon 95 va 100 ta velosiped sotdi. Ustunlar farqni halol ko‘rsatishi uchun o‘q qaysi sondan boshlanadi? Javobni raqam bilan yoz.',
        ['0', 'nol', 'noldan'],
        'Ustunlarni uzunligiga qarab solishtirishadi. 90 dan boshlansa, ikkinchisi ikki barobar uzun chiqadi, farq esa atigi 5 ta velosiped.',
      ),
      makeMatch(
        'Har bir savolga diagramma top',
        [
          ['Harorat bir haftada qanday o‘zgardi?', 'chiziq'],
          ['Beshta shaharning qaysi birida kafe ko‘p?', 'ustunlar'],
          ['Bo‘y bilan oyoq kiyim o‘lchami bog‘liqmi?', 'nuqtali diagramma'],
          ['Necha o‘quvchi 0–20, 21–40, 41–60 ball oldi?', 'gistogramma'],
        ],
        'O‘zgarishga chiziq, solishtirishga ustun, bog‘liqlikka nuqta, oraliqlarga gistogramma mos keladi.',
      ),
      makeTrueFalse(
        'Ustunlar endi hajmli va sal yon tomondan ko‘rinadi. Balandligini solishtirish osonlashdi.',
        false,
        'Yaqindagi ustun uzoqdagisidan katta ko‘rinadi. Tekis rasmda esa balandlik aldamaydi.',
      ),
    ],
  ),
  makeLesson(
    'Bog‘liqlik hali sabab emas',
    [
      'Ikki son birga o‘ssa, bu korrelyatsiya. Lekin «biri ikkinchisiga sabab» degani emas. Issiqda muzqaymoq ko‘proq sotiladi, oftobda kuyganlar ham ko‘payadi. Lekin muzqaymoqdan hech kim kuymaydi: ikkalasining sababi bitta — ob-havo.',
      '«Oldin va keyin»ni solishtirish ham aldashi mumkin: shu orada fasl o‘zgargan, boshqa mijozlar kelgan yoki bayram boshlangan bo‘ladi. Sababni tajriba topadi: odamlar tasodifan ikki guruhga bo‘linadi va yangilik faqat bittasiga ko‘rsatiladi.',
    ],
    `Issiqda muzqaymoq ko‘p sotiladi.
Issiqda oftobda kuyganlar ko‘payadi.
Umumiy sabab: ob-havo.`,
    [
      makeChoice(
        'So‘rovnomaga ko‘ra, bahosi yaxshi bolalar ko‘proq kitob o‘qiydi, ko‘proq uxlaydi va doim nonushta qiladi. So‘rovnoma yaxshi bahoning nechta sababini isbotladi?',
        ['0', '1', '2', '3'],
        0,
        'So‘rovnoma uchta bog‘liqlik topdi, sabab esa bitta ham yo‘q: odatlar ham, baho ham oilaning o‘qishga munosabatiga bog‘liq bo‘lishi mumkin.',
      ),
      makeChoice(
        'Ko‘l bo‘yidagi kafe 1-iyunda menyusini yangiladi, lekin tushumi o‘zgarmadi. Yangi menyuning nafini nima yashirgan bo‘lishi mumkin?',
        ['Iyunda yonida kafe ochilgani', 'Iyunda sayyohlar kelgani', 'Iyunda masalliqlar arzonlagani', 'Iyunda ijara haqi oshgani'],
        0,
        'Yangi qo‘shni mijozlarni olib ketadi, menyu esa shuncha mijoz olib kelgan bo‘lishi mumkin. Sayyohlar tushumni faqat oshirardi. Masalliq va ijara narxi tushumni emas, foydani o‘zgartiradi.',
      ),
      makeInput(
        'Shaharda ventilyator ham, yaxna limonad ham bir xil kunlarda talash bo‘ladi. Gap ob-havoda. O‘sha kunlari havo qanaqa?',
        ['issiq', 'juda issiq', 'issiqlik', 'issiq havo', 'havo issiq', 'jazirama', 'jazirama issiq', 'issiq bo‘ladi', 'juda issiq bo‘ladi', 'havo juda issiq'],
        'Limonad ventilyator sotib olishga majburlamaydi. Issiqda odamlarga ikkalasi ham kerak.',
      ),
      makeTrueFalse(
        'Sayt mehmonlarining tasodifiy yarmiga yangi tugma, qolganiga eskisi ko‘rsatildi. Shunda tugma xaridga ta’sir qiladimi, bilib olsa bo‘ladi.',
        true,
        'Tasodifiy ikki guruh tugmadan boshqa hamma narsada o‘xshash. Shuning uchun xariddagi farqni tugma bilan bog‘lash mumkin.',
      ),
      makeChoice(
        'Bir xil haftalarda maktab oshxonasi bo‘shab qoladi, attraksionlarda esa kunduzi navbat uzayadi. Ikkalasining ortida nima turibdi?',
        ['Ta’til', 'Yomg‘ir', 'Oylik kuni', 'Futbol o‘yini'],
        0,
        'Ta’tilda bolalar maktabda ovqatlanmaydi, kunduzi esa bo‘sh bo‘ladi. Oylik kuni navbat uzayishi mumkin, lekin oshxona bundan bo‘shab qolmaydi.',
      ),
    ],
  ),
  makeLesson(
    'Jadvallarni birlashtiramiz',
    [
      'Ismlar users jadvalida, xaridlar orders jadvalida turadi. Ularni kalit bog‘laydi. users.id — birlamchi kalit: har bir odamning o‘z raqami. orders.user_id — tashqi kalit: buyurtma kimniki ekanini aytadi. Raqami bir xil qatorlarni JOIN ulaydi, shart esa ON so‘zidan keyin yoziladi.',
      'INNER JOIN yoki shunchaki JOIN faqat juftini topgan qatorlarni qoldiradi. LEFT JOIN chap jadvalning hamma qatorini saqlaydi. Buyurtma bo‘lmasa, o‘rnida NULL turadi, ya’ni «qiymat yo‘q». Bu nol ham, bo‘sh matn ham emas. Hali hech narsa olmaganlarni shunday topishadi.',
    ],
    `SELECT name, total
FROM users
JOIN orders ON users.id = user_id;`,
    [
      makeChoice(
        'users jadvalida Lola, Temur va Aziza bor. Aziza uchta buyurtma bergan, Lola bilan Temur esa hali bermagan. Buyurtmalar bilan INNER JOIN dan keyin javobda kim chiqadi?',
        ['Faqat Aziza', 'Lola, Temur va Aziza', 'Lola va Temur', 'Hech kim'],
        0,
        'INNER JOIN faqat jufti borlarni oladi. Azizaning ismi uch marta chiqadi: har bir buyurtmaga bittadan.',
      ),
      makeChoice(
        'Malikaning bitta buyurtmasi bor, u sovg‘a: 0 so‘m. Jasur hali hech narsa buyurtma qilmagan. users jadvalidan orders jadvaliga LEFT JOIN qilinsa, ularning total ustunida nima turadi?',
        ['Malikada 0, Jasurda NULL', 'Malikada NULL, Jasurda 0', 'Ikkalasida ham 0', 'Ikkalasida ham NULL'],
        0,
        'LEFT JOIN ikkalasini ham qoldiradi. Malikaning buyurtmasi bor, nol — uning haqiqiy summasi. Jasurning buyurtmasi yo‘q, shuning uchun summa o‘rnida NULL turadi.',
      ),
      makeGap(
        'Qatorlar qaysi shart bilan ulanishini bazaga ayt',
        'SELECT name, total FROM users\nJOIN orders\n  ___ users.id = user_id;',
        ['ON', 'BY', 'IN', 'AS'],
        0,
        'ON dan keyin ulash sharti turadi: ikki jadvaldagi raqam bir xil. BY yolg‘iz yozilmaydi, boshqa so‘z bilan keladi: masalan, GROUP BY.',
        true,
      ),
      makeMatch(
        'Maktabda pupils (o‘quvchilar) va marks (baholar) jadvallari bor. Har bir so‘zga misol top',
        [
          ['Birlamchi kalit', 'pupils jadvalida o‘quvchi raqami'],
          ['Tashqi kalit', 'marks jadvalida o‘quvchi raqami'],
          ['NULL', 'baho hali qo‘yilmagan'],
          ['JOIN', 'ism yonida baho paydo bo‘ldi'],
        ],
        'pupils jadvalida har kimning raqami bitta. marks jadvalida esa raqam har bir baho yonida takrorlanadi.',
      ),
      makeTrueFalse(
        '50 mijozning 30 tasida buyurtma bor. Mijozlardan buyurtmalarga LEFT JOIN qilinsa, javobda 50 mijozning hammasi chiqadi.',
        true,
        'LEFT JOIN chap jadvalning qatorlarini yo‘qotmaydi. Yigirma mijozda buyurtma o‘rnida NULL turadi.',
      ),
    ],
    'sql',
  ),
  makeLesson(
    'Kogorta: kim qaytdi?',
    [
      'Kogorta — bir davrda bir xil ishni qilgan odamlar: masalan, martda ro‘yxatdan o‘tganlarning hammasi. Kogorta keyin ham kuzatiladi: 1, 7 va 30 kundan so‘ng qancha ulushi qaytib keldi? Bu ulush saqlab qolish (retention) deyiladi: 200 kishi keldi, yettinchi kuni 50 tasi qaytdi, saqlab qolish 25 %.',
      'Kogortalarni solishtirish uchun hisob boshlanadigan hodisani tanla, odamlarni uning sanasiga qarab bo‘l, qaytganlarni sanab chiq va ulushlarni yonma-yon qo‘y. Yangilanishdan keyin saqlab qolish oshdimi? Maqtashga shoshilma: balki yangilar boshqa reklamadan kelgandir yoki ta’til boshlangandir.',
    ],
    `1-martda ro‘yxatdan o‘tdi: 200 kishi
7-kuni qaytdi: 50
Saqlab qolish: 50 : 200 = 25 %`,
    [
      makeChoice(
        'Do‘kon har oy uchun alohida kogorta tuzadi. Malika birinchi xaridini 2-aprelda, Jasur 28-aprelda, Sardor 1-mayda qildi. Malika bilan Sardor bir shaharda yashaydi. Kimlar bitta kogortada?',
        ['Malika bilan Jasur', 'Malika bilan Sardor', 'Jasur bilan Sardor', 'Uchalasi ham'],
        0,
        'Kogortani bir davrdagi bitta hodisa birlashtiradi: bu yerda apreldagi birinchi xarid. Jasur bilan Sardorning orasida atigi uch kun bor, lekin may boshqa kogorta.',
      ),
      makeInput(
        'Dushanba kuni o‘yinga 120 ta yangi odam keldi. Yettinchi kuni 36 tasi qaytib keldi. Saqlab qolish ko‘rsatkichi necha foiz?',
        ['30'],
        '36 : 120 = 0,3, ya’ni 30 %.',
        'necha foiz',
      ),
      makeTrueFalse(
        'Iyunda ilovaga o‘yinlar qo‘shildi. Yangilar ko‘proq qaytadigan bo‘ldimi, bilish uchun may va iyun kogortalarini solishtirish foydali.',
        true,
        'Maydagilar o‘yinsiz, iyundagilar o‘yin bilan boshlagan. Saqlab qolishdagi farq sababni qayerdan izlashni aytadi.',
      ),
      makeOrder(
        'Kogorta tahlilining qadamlarini tartib bilan ter',
        [
          'Hisob boshlanadigan hodisani tanlash',
          'Odamlarni shu hodisa oyiga qarab bo‘lish',
          'Har bir kogortada qaytganlar ulushini topish',
          'Ulushlarni bir-biri bilan solishtirish',
        ],
        'Hodisa tanlanmasa, odamlarni bo‘lib bo‘lmaydi. Solishtirish uchun esa avval ulushlar kerak.',
      ),
      makeChoice(
        'O‘yin yangilangach, yangi odamlarni saqlab qolish 20 dan 26 foizga chiqdi. Yangilanish hammaga keldi, lekin faqat reklamadan kelganlar ko‘proq qaytib kelyapti. Avval nimani tekshirish kerak?',
        ['Reklama o‘zgarmaganmi?', 'Ta’til boshlanmaganmi?', 'Hisoblash usuli o‘zgarmaganmi?', 'O‘yin tezlashmaganmi?'],
        0,
        'Yangi reklama boshqa odamlarni olib kelgan bo‘lishi mumkin, ularga o‘yin ko‘proq yoqadi. Ta’til, yangi hisob yoki tez o‘yin saqlab qolishni hamma yangilarda oshirardi.',
      ),
    ],
  ),
]);

const product = makeUnit(
  'Ishlayotgan mahsulotni o‘lchaymiz',
  [
    makeLesson(
      'A/B testlar',
      [
        'A/B testi ikki versiyani halol solishtiradi: odamlarning tasodifiy yarmi eskisini (A), qolgan yarmi yangisini (B) ko‘radi. Faqat bitta narsani o‘zgartir, bo‘lmasa nima yordam berganini bilmaysan. Konversiya — kerakli qadamni qilganlar ulushi: 1000 kishidan 80 tasi ro‘yxatdan o‘tsa, bu 8 %.',
        'Tartib shunday: taxmin, guruhlar kattaligi, ishga tushirish, farqni tekshirish. p-qiymat 0,05 dan kichik bo‘lsa, farq odatda ishonchli sanaladi. B oldinga chiqib ketsa ham, testni muddatidan oldin to‘xtatma: dastlabki kunlarda kim oldinda ekani ko‘pincha tasodif.',
      ],
      `A «Boshlash»: 1000 kishidan 80 tasi yozildi, 8 %
B «Sinab ko‘rish»: 1000 kishidan 95 tasi yozildi, 9,5 %
Farq 1,5 foiz bandi. Ishonchlimi, tekshirish kerak`,
      [
        makeChoice(
          'Saytdagi yangi tugmani mehmonlarning yarmi ko‘rishi kerak. Ularni qanday tanlaysan?',
          ['Har mehmon uchun tanga tashlayman', 'Kechqurun kirganlarni olaman', 'Telefondan kirganlarni olaman', 'Doimiy mijozlarni olaman'],
          0,
          'Tanga mehmonlarni tasodifan bo‘ladi, guruhlar tugmadan boshqa hamma narsada o‘xshash chiqadi. Kechqurun kirganlar yoki doimiy mijozlar esa tugmasiz ham boshqacha xarid qiladi.',
        ),
        makeInput('B versiyani 400 kishi ko‘rdi, 50 tasi ro‘yxatdan o‘tdi. Konversiya necha foiz?', ['12.5'], '50 : 400 = 0,125, ya’ni 12,5 %.', 'son'),
        makeTrueFalse(
          'Test ikki haftaga mo‘ljallangan. Ikkinchi kuni B oldinda, demak, testni tugatsa bo‘ladi.',
          false,
          'Ikki kunda odam kam yig‘iladi, peshqadam ham oson almashadi. Guruhlar kerakli songa yetguncha kut.',
        ),
        makeGap(
          'p-qiymat uchun ko‘pincha qaysi chegara olinadi?',
          'Bir xil versiyalar bunday farqni ___ ta testda bir martadan kam ko‘rsatsa, farq odatda ishonchli sanaladi.',
          ['20', '5', '50', '100'],
          0,
          'Odatdagi chegara 0,05: 100 ta testdan 5 tasi, ya’ni 20 tadan bittasi. 5 tadan bittasi esa 0,2 bo‘lardi.',
        ),
        makeChoice(
          'Tugmaning yangi yozuvi testda yutdi va endi A versiyada turibdi, rangi esa eski. Endi yangi rang yordam beradimi, shuni bilish kerak. B versiyada tugma qanday bo‘ladi?',
          ['Yozuvi yangi, rangi yangi', 'Yozuvi eski, rangi yangi', 'Yozuvi yangi, rangi eski', 'Yozuvi eski, rangi eski'],
          0,
          'Versiyalar faqat rangi bilan farq qilishi kerak, shuning uchun ikkalasida ham yozuv yangi. Yozuv eski bo‘lsa, birdaniga ikki narsa o‘zgaradi va farq nimadan ekani bilinmaydi.',
        ),
        makeOrder(
          'A/B testi qanday o‘tadi? Tartib bilan ter',
          [
            'Nima va nega yordam berishini taxmin qilish',
            'Necha kishi kerakligini hisoblash',
            'Guruhlarga har xil versiya ko‘rsatish',
            'Farq ishonchlimi, tekshirish',
          ],
          'Odamlar soni test boshlanmasdan hisoblanadi. Bo‘lmasa, birinchi omadli kuniyoq testni to‘xtatging keladi.',
        ),
      ],
    ),
    makeLesson(
      'Voronka: odamlar qayerda ketadi',
      [
        'Xaridgacha bo‘lgan yo‘l voronkaga o‘xshaydi: har qadamda odam kamayadi. 1000 kishi saytni ochdi, 300 tasi ro‘yxatdan o‘tdi, 150 tasi darsni tugatdi, 15 tasi pul to‘ladi. Qadam konversiyasi oldingi qadamdan olinadi: 300 dan 150 — bu 50 %. Umumiy konversiya esa eng boshidan: 1000 dan 15, ya’ni 1,5 %.',
        'Odam eng ko‘p yo‘qoladigan qadamni top va o‘shandan boshla. Uzun anketa, sekin sahifa, ko‘zga tashlanmaydigan tugma xalaqit berayotgan bo‘lishi mumkin. Telefon va kompyuter, reklama va qidiruv voronkalarini solishtir: umumiy son bir joyda hammasi yaxshi, boshqa joyda buzuq ekanini yashiradi.',
      ],
      `1000 kishi → 300 ro‘yxat (30 %) → 150 dars (50 %) → 15 to‘lov (10 %)
Tashrifdan to‘lovgacha: 1000 dan 15 = 1,5 %`,
      [
        makeInput(
          'Ro‘yxatdan 250 kishi o‘tdi, birinchi darsni 100 tasi tugatdi. Shu qadamning konversiyasi necha foiz?',
          ['40'],
          '100 : 250 = 0,4, ya’ni 40 %.',
          'necha foiz',
        ),
        makeInput(
          'Saytni 2000 kishi ochdi, 500 tasi ro‘yxatdan o‘tdi, 12 tasi pul to‘ladi. Tashrifdan to‘lovgacha konversiya necha foiz?',
          ['0.6'],
          '12 : 2000 = 0,006, ya’ni 0,6 %. 500 ga bo‘linsa, ro‘yxatdan to‘lovgacha bo‘lgan konversiya chiqadi.',
          'necha foiz',
        ),
        makeOrder('Voronka qadamlarini tartib bilan ter: tanishuvdan pulgacha', [
          'Saytni ochish',
          'Ro‘yxatdan o‘tish',
          'Birinchi darsni tugatish',
          'Tarifga pul to‘lash',
        ]),
        makeChoice(
          '1000 kishi saytni ochdi, 400 tasi ro‘yxatdan o‘tdi, 320 tasi darsni tugatdi, 240 tasi ikkinchi darsga qaytdi, 180 tasi tarifga pul to‘ladi. Avval qaysi qadamni yaxshilash kerak?',
          ['Ro‘yxatdan o‘tishni', 'Birinchi darsni', 'Ikkinchi darsga qaytishni', 'Tarifga to‘lashni'],
          0,
          '1000 kishidan 600 tasi ro‘yxatdan o‘tmagan. Keyingi qadamlarning har birida ko‘pi bilan 80 kishi yo‘qolgan.',
        ),
        makeTrueFalse(
          'Saytda mehmonlarning 20 foizi ro‘yxatdan o‘tadi. Shunda ham telefonlarda anketa deyarli buzuq bo‘lishi mumkin.',
          true,
          'Kompyuterda 35 foiz, telefonda 5 foiz bo‘lishi mumkin. Umumiy son buni ko‘rsatmaydi, shuning uchun qurilmalar alohida solishtiriladi.',
        ),
        makeMulti(
          'Odamlar ro‘yxatdan o‘tishni nega yarim yo‘lda tashlab ketadi?',
          ['Anketada o‘n ikkita katak bor', 'Sahifa o‘n soniyada ochiladi', 'Tugma pastda, ko‘rinmaydi', 'Bir bosishda kirsa bo‘ladi'],
          [0, 1, 2],
          'Har bir ortiqcha katak va soniya — ketishga bahona. Bir bosishda kirish esa, aksincha, yordam beradi.',
        ),
      ],
    ),
    makeLesson(
      'Asosiy raqamlar bitta ekranda',
      [
        'Dashbord — asosiy raqamlar turgan ekran. Raqam kam bo‘lsin, beshta atrofida: hammasini birdaniga kuzatsang, muhimi yo‘qolib ketadi. O‘quv ilovasi uchun bular: DAU (bir kunda necha kishi kirdi), MAU (bir oyda necha kishi), saqlab qolish, pul to‘laganlar ulushi va o‘rtacha seriya (necha kun ketma-ket o‘rganishadi). DAU’ni MAU’ga bo‘lsang, odamlar qanchalik tez-tez kirishi chiqadi. Bu yopishqoqlik (stickiness) deyiladi.',
        'Yolg‘iz raqam hech narsa demaydi: 5200 buyurtma ko‘pmi, ozmi? Yoniga o‘tgan oyni yoki rejani qo‘y. Yoqimli raqam bilan foydalisini ham adashtirma. Jami yuklab olishlar hech qachon kamaymaydi, ilovani hech kim ochmasa ham. Foyda ishda ko‘rinadi: odam nima uchun kelgan bo‘lsa, shuni uddaladimi? O‘qish esa bir kirishda bitmaydi, shuning uchun u yerda bir haftadan keyin kim qaytgani muhim.',
      ],
      `DAU: bir kunda necha kishi kirdi
MAU: bir oyda necha kishi kirdi
Yopishqoqlik: DAU : MAU
Saqlab qolish: 7-kuni qaytganlar ulushi`,
      [
        makeMatch(
          'Har bir metrika nimani ko‘rsatadi?',
          [
            ['DAU', 'bugun necha kishi kirganini'],
            ['MAU', 'bir oyda necha kishi kirganini'],
            ['Saqlab qolish', 'yangilarning qancha qismi qaytganini'],
            ['To‘lovga konversiya', 'odamlarning qancha qismi pul to‘laganini'],
          ],
          'DAU’dagi D — kun (day), MAU’dagi M — oy (month). Saqlab qolish va konversiya ulush, ular foizda hisoblanadi.',
        ),
        makeInput(
          'Ilovaga oddiy kunda 300 kishi, bir oyda 1500 kishi kiradi. Yopishqoqlik (DAU : MAU) necha foiz?',
          ['20'],
          '300 : 1500 = 0,2, ya’ni 20 %.',
          'necha foiz',
        ),
        makeTrueFalse(
          'Ekranda bitta raqam turibdi: «May oyidagi buyurtmalar: 5200». Oy yaxshi o‘tganmi, bundan bilib bo‘lmaydi.',
          true,
          'Aprelda 8000 ta bo‘lgan bo‘lsa, ish yomon, 3000 ta bo‘lgan bo‘lsa, a’lo. Raqamni biror narsa bilan solishtirish kerak.',
        ),
        makeChoice(
          'Ilova bolani birinchi sinfga yozdirishga yordam beradi. Ota-onalar bu ishni bir marta qiladi. Ilova foydalimi, buni qaysi metrika eng yaxshi aytadi?',
          ['Yozdirib bo‘lganlar ulushi', 'Bir haftadan keyin qaytganlar ulushi', 'Reklamadan kelganlar ulushi', 'Bir yillik yuklab olishlar soni'],
          0,
          'Bolasini yozdirgan odamga ilova yordam berdi, qaytib kelishiga hojat yo‘q. Qaytganlar bir kirishda ish bitmaydigan joyda sanaladi, masalan, o‘qishda.',
        ),
        makeChoice(
          'Kompaniyada 12 ta bo‘lim bor, ular 60 ta metrikani kuzatadi. Shulardan 24 tasi har kuni o‘zgaradi. Asosiy ekran bir qarashda tushunarli bo‘lishi uchun unga taxminan nechta metrika chiqargan ma’qul?',
          ['5', '12', '24', '60'],
          0,
          'Beshta son bir qarashda ko‘rinadi, o‘n ikkitasi orasida esa muhimi yo‘qolib ketadi. Bo‘limlarning o‘z ekrani bo‘lishi mumkin: qolgan metrikalar o‘sha yerda savolni kutadi.',
        ),
        makeSort(
          'Metrika nimani ko‘rsatadi: ilovaga qiziqishnimi yoki pulnimi?',
          ['Qiziqish', 'Pul'],
          [
            ['Bir kishining haftalik darslari soni', 0],
            ['Bir oydan keyin qaytganlar ulushi', 0],
            ['Oylik tushum', 1],
            ['O‘rtacha xarid summasi', 1],
          ],
          'Odamlar har kuni o‘qib, hech narsa to‘lamasligi mumkin. Shuning uchun qiziqish va pul alohida kuzatiladi.',
        ),
      ],
    ),
    makeLesson(
      'pandas jadvallari',
      [
        'pandas — Pythonning jadvallar bilan ishlaydigan kutubxonasi. U qisqa nom bilan, pd deb ulanadi. Faylni `pd.read_csv("learners.csv")` yuklaydi va DataFrame paydo bo‘ladi: qator va ustunli jadval. `df.head()` birinchi 5 qatorni ko‘rsatadi, hammasi joyidami, shunda bilinadi.',
        'Ko‘p narsa SQL’ga o‘xshaydi. `df["points"].mean()` o‘rtachani topadi, AVG kabi. `df.groupby("course")` guruhlarga ajratadi, GROUP BY kabi. `df[df["points"] > 100]` shartga mos qatorlarni qoldiradi, WHERE kabi. Qavsda faqat nom bo‘lsa, ustun olinadi, SELECT kabi. SQL’da birinchi qatorlarni LIMIT ajratadi.',
      ],
      `import pandas as pd

df = pd.read_csv("learners.csv")
print(df.head())
print(df.groupby("course")["points"].mean())
print(df[df["points"] > 100])`,
      [
        makeChoice(
          'Kafening savdosi sales.csv faylidan df jadvaliga yuklangan. Xarajatlar esa hali costs.csv faylida turibdi. Ularni pandasga qanday yuklaysan?',
          ['pd.read_csv("costs.csv")', 'pd.read_csv("sales.csv")', 'df.to_csv("costs.csv")', 'df.to_csv("sales.csv")'],
          0,
          'read_csv faylni o‘qib, jadval qaytaradi. to_csv esa aksincha: df.to_csv("costs.csv") xarajatlar o‘rniga savdoni yozib qo‘yardi.',
        ),
        makeGap(
          'O‘rtacha narxni top',
          'df["price"].___()',
          ['mean', 'median', 'sum', 'max'],
          0,
          'mean inglizcha «o‘rtacha» degani. median o‘rtada turgan sonni, medianani qaytarardi, sum esa hamma narxni qo‘shardi.',
          true,
        ),
        makeMatch(
          'Har bir pandas buyrug‘iga SQL so‘rovining o‘xshash qismini top',
          [
            ['df["name"]', 'SELECT name'],
            ['df[df["age"] > 18]', 'WHERE age > 18'],
            ['df.groupby("city")', 'GROUP BY city'],
            ['df.head(3)', 'LIMIT 3'],
          ],
          'Ustun, shart, guruhlar va birinchi qatorlar: pandas ham SQL qiladigan ishni qiladi.',
        ),
        makeTrueFalse(
          'Har bir o‘quvchining ismi, kursi va bali bor. DataFrame jadvalida bitta o‘quvchi uch ustunli bitta qatorga sig‘adi.',
          true,
          'DataFrame oddiy jadval: odamlar qator bo‘lib pastga ketadi, ma’lumotlari esa ustunlarda turadi.',
        ),
        makeBuild(
          'pandas kutubxonasini qisqa nom bilan, pd deb ula',
          ['import', 'pandas', 'as', 'pd'],
          ['from', 'using'],
          'as kutubxonaga qisqa nom beradi. Keyin pandas.read_csv emas, pd.read_csv deb yozasan.',
          { code: true },
        ),
        makeChoice(
          'df jadvalida mayning har bir kuniga bittadan qator bor, yangi kunlar tepada turadi. df.head() qaysi kunlarning qatorlarini qaytaradi?',
          ['27–31-may', '22–31-may', '1–5-may', '1–10-may'],
          0,
          'Qavs ichida son bo‘lmasa, head tepadan 5 qator oladi, u yerda esa oyning oxirgi kunlari turibdi. Jadval birinchi maydan boshlansa, 1–5-may chiqardi.',
        ),
      ],
      'python',
    ),
  ],
  [
    'A/B testi: tasodifiy guruh, bitta o‘zgarish, to‘liq muddat',
    'Odam eng ko‘p ketadigan qadamni tuzat',
    'Metrika kam bo‘lsin, yonida solishtirish tursin',
    'SQL jadval bilan nima qilsa, pandas ham shuni qiladi',
  ],
);

const deeper = makeUnit(
  'Murakkab so‘rovlar va xulosani tekshirish',
  [
    makeLesson(
      'Oyna funksiyalari',
      [
        'GROUP BY guruhni bitta qatorga siqadi. Oyna funksiyasi ham guruh bo‘yicha hisoblaydi, lekin qatorlarning hammasi joyida qoladi. `SUM(amount) OVER (PARTITION BY customer)` har bir xarid yoniga shu mijozning jami xaridini yozadi. `OVER` ichidagi `ORDER BY` bilan summa yig‘ilib boradi: 50, 70, 100.',
        '`ROW_NUMBER()` qatorlarni ketma-ket raqamlaydi: birinchi xarid 1 bo‘ladi. `RANK()` tenglarga bitta o‘rin berib, keyingisini tashlab ketadi: 1, 1, 3. `LAG(x)` oldingi qatordagi x ni oladi, kunlik o‘sish shunday topiladi. `WHERE` ichida oyna funksiyasini yozib bo‘lmaydi: avval javob tayyor bo‘ladi, keyin tashqi so‘rov undan tanlaydi.',
      ],
      `SELECT customer, day,
  ROW_NUMBER() OVER (
    PARTITION BY customer
    ORDER BY day
  ) AS n,
  SUM(amount) OVER (
    PARTITION BY customer
    ORDER BY day
  ) AS total
FROM orders;`,
      [
        makeChoice(
          'Jadvalda 20 mijozning 100 ta xaridi bor. Har bir mijozning jami summasini ikki so‘rov hisoblaydi: birinchisi oyna funksiyasi bilan, ikkinchisi GROUP BY bilan. Javoblarda necha qator bor?',
          ['Birinchisida 100, ikkinchisida 20', 'Birinchisida 20, ikkinchisida 100', 'Ikkalasida ham 20', 'Ikkalasida ham 100'],
          0,
          'Oyna summani har bir xarid yoniga yozadi va hamma qator joyida qoladi. GROUP BY esa mijozning xaridlarini bitta qatorga siqadi.',
        ),
        makeChoice(
          'Javobda 2-kun qatorida qaysi summa turadi?',
          ['70', '40', '20', '50'],
          0,
          'Oyna summani kunlar tartibida yig‘adi: avval 50, keyin 50 + 20 = 70. Qaytarilgan 30 uchinchi kunga tegishli, 40 ham o‘sha kunning qatorida turadi.',
          `-- sales (day, x):
-- (1,50), (3,-30), (2,20)
SELECT day, SUM(x)
  OVER (ORDER BY day)
FROM sales;`,
          'sql',
        ),
        makeGap(
          'Xaridlarni shunday raqamlaki, har bir mijozda hisob 1 dan boshlansin',
          'ROW_NUMBER() OVER (\n  ___ customer\n  ORDER BY day\n)',
          ['PARTITION BY', 'GROUP BY', 'ORDER BY', 'WHERE'],
          0,
          'PARTITION BY qatorlarni qismlarga bo‘ladi, har bir qismda hisob yangidan boshlanadi. GROUP BY mijozning xaridlarini bitta qatorga siqardi va OVER ichida yozilmaydi.',
          true,
        ),
        makeMatch(
          'Har bir funksiya nima beradi?',
          [
            ['ROW_NUMBER', 'ballar teng bo‘lsa ham, ketma-ket raqam'],
            ['RANK', 'ballar teng bo‘lsa, ikki kishiga bitta o‘rin'],
            ['LAG(x)', 'oldingi qatordagi x'],
            ['SUM(x) OVER (ORDER BY day)', 'birinchi kundan shu kungacha summa'],
          ],
          'Ballar 9, 9 va 7 bo‘lsa, ROW_NUMBER 1, 2, 3 ni, RANK esa 1, 1, 3 ni beradi.',
        ),
        makeTrueFalse(
          'Har bir mijozning faqat birinchi xaridi kerak. ROW_NUMBER() OVER (PARTITION BY customer ORDER BY day) = 1 shartini to‘g‘ridan to‘g‘ri WHERE ga yozsa bo‘ladi.',
          false,
          'WHERE ishlayotganda raqamlar hali yo‘q. Avval ichki so‘rovda qatorlarni raqamla, keyin raqami 1 bo‘lganini tanlab ol.',
        ),
        makeChoice(
          'Olimpiadada eng yaxshi to‘rt natija: 90, 80, 80 va 70 ball. 70 ball olganga RANK() nechanchi o‘rinni beradi?',
          ['4', '3', '2', '1'],
          0,
          'Ikki kishi ikkinchi o‘rinni bo‘lishadi, uchinchi o‘rin esa tashlab ketiladi. 3-o‘rinni DENSE_RANK() funksiyasi berardi.',
        ),
        makeInput(
          'Do‘kon uch kunda 40, 47 va 62 ta kitob sotdi. Oxirgi kuni `amount - LAG(amount)` `OVER (ORDER BY day)` nechaga teng?',
          ['15'],
          'LAG kechagi 47 ta kitobni oladi: 62 − 47 = 15.',
        ),
      ],
      'sql',
    ),
    makeLesson(
      'So‘rov ichida so‘rov',
      [
        'Qaysi kitoblar o‘rtachadan qimmat? Avval o‘rtacha narxni bilish kerak. Buni qavs ichidagi so‘rov qiladi: `WHERE price > (SELECT AVG(price) FROM books)`. Ichki so‘rov `FROM` dan keyin vaqtinchalik jadval bo‘lib ham turadi. Bitta qiymat qaytarsa, ustunlar orasida ham turaveradi.',
        'Qavs ko‘paysa, so‘rovni o‘qish qiyin. CTE ichki so‘rovga nom beradi: `WITH vip AS (...)`. Shundan keyin vip jadvaldek ishlaydi, necha marta kerak bo‘lsa, shuncha. Vergul bilan bir nechta qadam yozish mumkin, har biri o‘zidan oldingilarini ko‘radi.',
      ],
      `WITH first_orders AS (
  SELECT MIN(day) AS first_day
  FROM orders
  GROUP BY customer
)
SELECT first_day, COUNT(*)
FROM first_orders
GROUP BY first_day
ORDER BY first_day;`,
      [
        makeChoice(
          'books jadvalida kitoblar, magazines jadvalida jurnallar turadi. So‘rov nimani topadi?',
          [
            'O‘rtacha kitobdan qimmat jurnallarni',
            'O‘rtacha jurnaldan qimmat jurnallarni',
            'O‘rtacha jurnaldan qimmat kitoblarni',
            'O‘rtacha kitobdan qimmat kitoblarni',
          ],
          0,
          'So‘rov nomlarni magazines jadvalidan oladi, ichki so‘rov esa o‘rtacha narxni books jadvalidan hisoblaydi. Jurnallar jurnallar bilan solishtirilsa, qavs ichida ham magazines turardi.',
          `SELECT title FROM magazines
WHERE price > (
  SELECT AVG(price) FROM books
);`,
          'sql',
        ),
        makeGap(
          'Ichki so‘rovga vip degan nom ber',
          '___ vip AS (\n  SELECT * FROM orders\n  WHERE total > 500\n)\nSELECT COUNT(*) FROM vip;',
          ['WITH', 'CREATE', 'SET', 'SELECT'],
          0,
          'WITH qadamni ochadi va so‘rov tugaguncha unga nom beradi. CREATE bazada qoladigan narsani yaratadi, undan keyin nima yaratilishi ham aytiladi: CREATE TABLE.',
          true,
        ),
        makeTrueFalse(
          'WITH dan keyin ikki qadam yozilgan: avval may, keyin vip. vip ichida FROM may deb yozsa bo‘ladi.',
          true,
          'Qadam o‘zidan oldin yozilganlarning hammasini ko‘radi. Uzun hisob shunday qisqa bo‘laklardan yig‘iladi.',
        ),
        makeInput(
          'books jadvalida to‘rtta narx bor: 10, 30, 20 va 60. `SELECT * FROM books` `WHERE price >` `(SELECT AVG(price)` `FROM books)` necha qator qaytaradi?',
          ['1', 'bir', 'bitta', 'bitta qator'],
          'O‘rtacha narx 120 : 4 = 30. Undan kattasi faqat 60. 30 esa o‘rtachaga teng, shartga mos emas.',
        ),
        makeChoice(
          'So‘rovda uchta har xil ichki so‘rov bor, biri ikkinchisining ichida. CTE bilan ularga nom berish nimaga kerak?',
          ['Ularni birma-bir o‘qish uchun', 'Ularni ikki marta yozmaslik uchun', 'Ularni bazada saqlash uchun', 'Javobdan takrorni o‘chirish uchun'],
          0,
          'Nomi bor qadamlar qavs ichidagi qavsda emas, ketma-ket turadi. Yozadigan narsa kamaymaydi: so‘rovlar har xil, har biri bir marta kerak.',
        ),
        makeOrder(
          'Har kuni nechta yangi mijoz keladi? So‘rov qadamlarini tartib bilan ter',
          [
            'Hamma buyurtmalar jadvalini olish',
            'Har bir mijozning birinchi buyurtma kunini topish',
            'Mijozlarni birinchi kuni bo‘yicha guruhlash',
            'Har bir guruhda mijozlarni sanash',
          ],
          'Yangi mijoz — birinchi marta buyurtma bergan odam. Shuning uchun avval birinchi kun topiladi, keyin kunlar bo‘yicha guruhlanadi.',
        ),
        makeMulti(
          'Ichki so‘rov qayerda turishi mumkin?',
          ['WHERE dan keyin, shartda', 'FROM dan keyin, jadval o‘rnida', 'Qiymati bitta bo‘lsa, ustunlar orasida', 'SELECT so‘zining o‘rnida'],
          [0, 1, 2],
          'Ichki so‘rov qiymat yoki jadval o‘rnini bosadi. SELECT buyrug‘ining o‘rnini esa hech narsa bosolmaydi: tanlash undan boshlanadi.',
        ),
      ],
      'sql',
    ),
    makeLesson(
      'Tasodifmi yoki ta’sirmi?',
      [
        'Tangani o‘n marta tashla: har doim ham besh marta gerb tushavermaydi. Testda ham shunday, guruhlar tasodifan biroz farq qiladi. p-qiymat shuni aytadi: versiyalar aslida bir xil bo‘lganida, bunday yoki bundan katta farq qanchalik tez-tez chiqardi. α chegarasi oldindan tanlanadi, odatda 0,05. p undan kichik bo‘lsa, farq ishonchli, ya’ni statistik ahamiyatli. Lekin ishonchli farq katta degani emas: 5 foizdan 5,01 foizga o‘sish mehnatini qoplamasligi mumkin.',
        'So‘rovnomada 40 % ± 3 band chiqdi: ishonch oralig‘i 37 dan 43 foizgacha, ya’ni haqiqatga yaqin qiymatlar. Oraliq ikki barobar torayishi uchun to‘rt barobar ko‘p odam kerak. Ikki versiyaning oraliqlari bir-birini ko‘p qoplasa, xulosaga hali erta. Quvvat — bor ta’sirni payqash ehtimoli, kichik guruhda u past. Omad ham qidirma: yigirmata metrikaga qarasang yoki omadli kunni poylasang, tasodif yutuqdek ko‘rinadi.',
      ],
      undefined,
      [
        makeChoice(
          'Yangi tugma eskisi bilan solishtirildi, chegara 0,05. Ro‘yxatdan o‘tish 3 bandga oshdi, p = 0,2. Xaridlar 2 bandga oshdi, p = 0,03. Qaysi farq ishonchli?',
          ['Faqat xaridlardagisi', 'Faqat ro‘yxatdagisi', 'Ikkalasi ham', 'Hech qaysisi'],
          0,
          'p chegaradan kichik bo‘lsa, farq ishonchli. Tugmalar teng bo‘lganida, 100 ta testdan 3 tasida xaridlar shuncha yoki ko‘proq farq qilardi. Ro‘yxatdagi farq kattaroq, lekin uni tasodif 100 ta testdan 20 tasida berardi.',
        ),
        makeTrueFalse(
          'Yangi shrift xaridlar ulushini 5 foizdan 5,01 foizga ishonchli oshirdi. Demak, do‘kon sezilarli boyiydi.',
          false,
          'Farq juda kichik: 10 000 mehmonga bitta xarid. Ishonchlilik foydani o‘lchamaydi.',
        ),
        makeChoice(
          'So‘rovnomaga ko‘ra, sinfning 40 foizi sayohatga rozi. Xatolik ikki tomonga 10 foiz bandi. Oraliq qanday?',
          ['30 dan 50 foizgacha', '35 dan 45 foizgacha', '36 dan 44 foizgacha', '20 dan 60 foizgacha'],
          0,
          'Foiz bandlari oddiy sondek qo‘shiladi va ayriladi: 40 − 10 = 30, 40 + 10 = 50. 36 va 44 esa 40 ning 10 foizidan chiqadi.',
        ),
        makeInput(
          '100 kishidan so‘rashdi, oraliq juda keng chiqdi. Oraliq ikki barobar torayishi uchun odamlar necha barobar ko‘p bo‘lishi kerak?',
          ['4', 'to‘rt', 'to‘rt barobar', 'to‘rt marta'],
          'Kenglik odamlar sonining ildiziga bog‘liq. Oraliq 2 barobar torayishi uchun 2 × 2 = 4 barobar ko‘p odam kerak.',
          'son',
        ),
        makeMatch(
          'Har bir so‘zning ma’nosini top',
          [
            ['p-qiymat', 'bunday farqni tasodif qanchalik tez-tez beradi'],
            ['α', 'testdan oldin tanlangan chegara'],
            ['Ishonch oralig‘i', 'bitta son emas, 37 dan 43 foizgacha'],
            ['Quvvat', 'bor ta’sirni payqash ehtimoli'],
          ],
          'α chegarasi testdan oldin tanlanadi, p-qiymat esa testdan keyin ma’lum bo‘ladi. Keyin ular solishtiriladi.',
        ),
        makeChoice(
          'Xaridlar ulushining ishonch oralig‘i A versiyada 2 dan 4 foizgacha, B versiyada 7 dan 11 foizgacha, C versiyada 8 dan 12 foizgacha. Qaysi xulosaga hali erta?',
          ['C versiya B dan yaxshiroq', 'C versiya A dan yaxshiroq', 'B versiya A dan yaxshiroq', 'A versiya hammasidan yomon'],
          0,
          'B va C oraliqlari deyarli ustma-ust: C ning ikkala cheti baland bo‘lsa ham, ulardan istalgani yaxshiroq chiqishi mumkin. A esa ikkalasidan ancha orqada.',
        ),
        makeMulti(
          'Nima uchun test xulosasiga ishonib bo‘lmaydi?',
          [
            'Test birinchi omadli kuni to‘xtatilgan',
            'Yigirmata metrikadan omadlisi ko‘rsatilgan',
            'Guruhlar kattaligi oldindan hisoblangan',
            'Har bir guruhda yetti kishi bo‘lgan',
          ],
          [0, 1, 3],
          'Omadli kun ham, omadli metrika ham tasodifan chiqadi, yetti kishi esa oz. Oldindan hisoblash, aksincha, bunday xatolardan saqlaydi.',
        ),
      ],
    ),
    makeLesson(
      'RFM: kimga nima taklif qilamiz',
      [
        'Har bir mijozga 1 dan 5 gacha uchta baho qo‘yiladi. R — oxirgi marta qachon xarid qilgani, F — necha marta, M — qancha pul sarflagani. 5 eng yaxshi baho: R da bu yaqinda xarid qilganlar, ular osonroq qaytadi. Bahoni NTILE(5) funksiyasi qo‘yadi: tartiblangan qatorlarni beshta teng guruhga bo‘ladi.',
        'Nima qilishni uchala baho aytadi. 5-5-5 — eng yaxshi mijozlar: ularga chegirma kerak emas, yangilikni hammadan oldin ko‘rsat. 1-5-5 — ilgari ko‘p olardi, endi ko‘rinmay qoldi: o‘zingni eslat, nima bo‘lganini so‘ra. 5-1-1 — yangilar: ikkinchi xaridga yordam ber.',
      ],
      `-- r = 5: yaqinda olgan
SELECT customer,
NTILE(5) OVER (ORDER BY day) AS r,
NTILE(5) OVER (ORDER BY buys) AS f,
NTILE(5) OVER (ORDER BY total) AS m
FROM customer_stats;`,
      [
        makeMatch(
          'Har bir belgi qaysi savolga javob beradi?',
          [
            ['R', 'Oxirgi xarid qachon bo‘lgan?'],
            ['F', 'Necha marta xarid qilingan?'],
            ['M', 'Qancha pul sarflangan?'],
            ['NTILE(5)', 'Mijoz beshta guruhning qaysi birida?'],
          ],
          'R, F va M — recency, frequency va monetary so‘zlarining bosh harflari: yaqinlik, tez-tezlik, pul.',
        ),
        makeChoice(
          'Mijoz ilgari tez-tez va ko‘p xarid qilardi, lekin bir yildan beri kelmayapti. Eng yaxshi baho 5 bo‘lsa, u qaysi RFM segmentida?',
          ['R = 1, F = 5, M = 5', 'R = 5, F = 1, M = 5', 'R = 5, F = 5, M = 1', 'R = 1, F = 1, M = 5'],
          0,
          'Xaridlar soni va pulga 5 qo‘yiladi, oxirgi xarid esa ancha oldin bo‘lgan: R = 1. F = 1 kam xarid qilganlarga qo‘yiladi, bu mijoz esa tez-tez kelgan.',
        ),
        makeTrueFalse(
          'RFM bo‘yicha Malikada R = 1, eng yaxshisi esa 5. Demak, u yaqindagina nimadir sotib olgan.',
          false,
          'R = 1 eng uzoq vaqt xarid qilmaganlarga qo‘yiladi. Yaqindagi xarid uchun baho 5 bo‘ladi.',
        ),
        makeChoice(
          'Kitob do‘konida Azizaning baholari 5-5-5. Unga nima taklif qilish kerak?',
          ['Yangi kitobni hammadan oldin', 'Hamma kitobga 30 % chegirma', 'Ikkinchi kitobni tanlashda yordam', 'Qaytib kelgani uchun sovg‘a'],
          0,
          'Aziza eng yaxshi mijozlardan: unga chegirma kerak emas, yangi kitobni birinchi bo‘lib olish esa yoqadi. Yordam yangilarga (5-1-1) kerak, kelmay qo‘yganlarni (1-5-5) esa qaytarish kerak.',
        ),
        makeGap(
          'Mijozlarni sarflagan puliga qarab teng guruhlarga bo‘l, har birida mijozlarning 20 foizi bo‘lsin',
          '___ OVER (ORDER BY total)',
          ['NTILE(5)', 'NTILE(4)', 'NTILE(10)', 'NTILE(20)'],
          0,
          '20 foizdan beshta guruh chiqadi: 100 : 20 = 5. Qavsda guruhlar soni yoziladi, shuning uchun NTILE(20) 5 foizdan yigirmata guruh qilardi.',
          true,
        ),
        makeInput('Do‘konning 400 ta mijozi bor. Bahoni NTILE(5) qo‘ysa, har bir guruhga necha kishi tushadi?', ['80'], 'Guruhlar teng: 400 : 5 = 80.'),
        makeChoice(
          'Temur kecha kitob sotib oldi, Lola esa bir yil oldin. Nega Temurning R bahosi balandroq: do‘kon nimani kutadi?',
          ['Temur tezroq qaytadi', 'Lola tezroq qaytadi', 'Temur ko‘proq sarflaydi', 'Lola ko‘proq sarflaydi'],
          0,
          'Yaqinda xarid qilgan odam osonroq qaytadi, shuning uchun kechagi xaridning R bahosi balandroq. Pulni boshqa baho, M ko‘rsatadi.',
        ),
      ],
      'sql',
    ),
  ],
  [
    'Oyna guruh bo‘yicha hisoblaydi, qatorlarni siqmaydi',
    'WITH uzun so‘rovning qadamlariga nom beradi',
    'Ishonchli farq hali katta farq emas',
    'RFM: qachon, necha marta, qancha pulga',
  ],
);

const course: Course = { id: 'analytics', units: [firstSteps, conclusions, product, deeper] };

export default course;
