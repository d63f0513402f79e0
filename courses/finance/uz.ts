import {
  type Course,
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

const everyday = makeUnit('Kundalik pul', [
  makeLesson(
    'Daromad va xarajat',
    [
      'Daromad — senga keladigan pul: oylik, stipendiya, sovg‘a qilingan pul. Xarajat — qo‘lingdan ketadigan pul. Kelganidan ko‘prog‘i ketsa, bu kamomad: yetmaganini jamg‘armadan olasan yoki qarz ko‘tarasan.',
      'Pul zarur narsalarga (ovqat, uy, yo‘lkira), ko‘ngil tilagan narsalarga (kafe, o‘yinlar) va jamg‘armaga ketadi. Xarajatlaringni kamida bir oy yozib bor: mayda xarajatlar jamlanmaguncha ko‘zga tashlanmaydi. Pul yetmay qolsa, nimani qisqartirishni ham shu yozuvlar ko‘rsatadi.',
    ],
    `Daromad: 5 000 000
Zarur narsalar: 3 000 000
Ko‘ngil uchun: 1 200 000
Jamg‘arma: 800 000`,
    [
      makeInput(
        'Iyunda Azizalarnikida to‘y bo‘ldi: 4 600 000 so‘m keldi, 5 050 000 so‘m ketdi. Kamomad necha so‘m? Faqat sonni yoz',
        ['450000', '450 000'],
        'Xarajatdan daromadni ayirsang, kamomad chiqadi: 5 050 000 − 4 600 000 = 450 000.',
      ),
      makeSort(
        'Qaysi xarajat zarur, qaysi biri ko‘ngil uchun?',
        ['Zarur', 'Ko‘ngil uchun'],
        [
          ['Elektr to‘lovi', 0],
          ['Shifokor buyurgan dori', 0],
          ['Konsert chiptasi', 1],
          ['Telefonga uchinchi g‘ilof', 1],
        ],
        'Chiroqsiz va dorisiz bo‘lmaydi. Konsert bilan g‘ilof esa kutib turadi.',
      ),
      makeChoice(
        'Sardor xo‘rsindi: «Bu oy menda kamomad». Nima bo‘lgan?',
        ['Topganidan ko‘p pul sarflagan', 'O‘tgan oydagidan kam pul topgan', 'Topgan pulining hammasini sarflagan', 'Rejasidagidan kam pul jamg‘argan'],
        0,
        'Kamomadda xarajat daromaddan ko‘p bo‘ladi. Daromad kamayishi ham mumkin, lekin xarajat undan oshmasa, kamomad yo‘q.',
      ),
      makeTrueFalse(
        'Malikaning oyligi har oy bir xil. Shunda ham xarajatlarini yozib borgani foydali.',
        true,
        'Qancha pul kelishini u shundoq ham biladi. Pul qayerga ketishini esa faqat yozuvlar ko‘rsatadi.',
      ),
      makeMatch(
        'Har bir tushunchaga misol top',
        [
          ['Daromad', 'Kartaga stipendiya tushdi'],
          ['Zarur xarajat', 'Ishga borish uchun yo‘lkira to‘landi'],
          ['Jamg‘arma', 'Velosipedga pul ajratib qo‘yildi'],
          ['Kamomad', '2 000 000 keldi, 2 100 000 ketdi'],
        ],
        'Jamg‘armaga ajratgan puling ham daromaddan chiqadi, lekin o‘zingda qoladi.',
      ),
      makeChoice(
        'Oilada uch oydan beri kamomad. Ishni nimadan boshlash kerak?',
        [
          'Yozuvlardan ortiqcha xarajatni topishdan',
          'Yaxshi foiz beradigan omonat ochishdan',
          'Yarim yilga yetadigan zaxira yig‘ishdan',
          'Katta xarid uchun pul jamg‘arishdan',
        ],
        0,
        'Pul kelganidan ko‘p ketsa, jamg‘arishga hech narsa qolmaydi. Qarz esa faqat vaqtincha yordam beradi.',
      ),
    ],
  ),
  makeLesson(
    '50/30/20 qoidasi',
    [
      'Budjet — bir oylik reja: daromadni hisoblaysan, ulushlarga bo‘lasan, oy oxirida rejani xarajatlar bilan solishtirasan. 50/30/20 qoidasida daromadning yarmi zarur narsalarga, 30 foizi ko‘ngil tilagan narsalarga, 20 foizi jamg‘arma va qarzlarga ketadi.',
      'Bu qat’iy qonun emas: ulushlarni hayotingga moslab o‘zgartirsa bo‘ladi. Muhimi — pul kelgan kuni avval bir qismini jamg‘arish, keyin qolganini sarflash. Teskarisi odatda ish bermaydi: oy oxirida jamg‘aradigan pul qolmaydi.',
    ],
    `Daromad: 6 000 000
50 % zarur narsalarga: 3 000 000
30 % ko‘ngil uchun: 1 800 000
20 % jamg‘armaga: 1 200 000`,
    [
      makeInput(
        'Jasur velosiped tuzatib, oyiga 5 500 000 so‘m topadi, qarzi yo‘q. 50/30/20 qoidasi bo‘yicha u necha so‘m jamg‘aradi? Faqat sonni yoz',
        ['1100000', '1 100 000'],
        'Jamg‘armaga 20 % ketadi: 5 500 000 × 0,2 = 1 100 000.',
      ),
      makeChoice(
        '50/30/20 qoidasida o‘rtadagi ulush, ya’ni 30 %, nimaga ketadi?',
        ['Do‘stlar bilan kafega borishga', 'Uy ijarasi va elektr to‘loviga', 'Eski kreditning to‘loviga', 'Qora kunga zaxira yig‘ishga'],
        0,
        'Bu 30 % — ko‘ngil uchun. Uy bilan elektr zarur narsalar ulushidan, qarz bilan zaxira esa oxirgi 20 foizdan to‘lanadi.',
      ),
      makeTrueFalse(
        'Uy va ovqatga Aziza daromadining 65 foizi ketadi, shuning uchun 50/30/20 qoidasidan unga hech qanday foyda yo‘q.',
        false,
        'Ulushlarni o‘zgartirsa bo‘ladi, masalan, 65/20/15. Muhimi — jamg‘armaga ham biror narsa qolsin.',
      ),
      makeOrder(
        'Bir oylik budjet tuzyapsan. Qadamlarni tartib bilan ter',
        ['Bir oylik daromadni hisoblash', 'Shu daromadni ulushlarga bo‘lish', 'Oy bo‘yi xarajatlarni yozib borish', 'Yozuvlarni reja bilan solishtirish'],
        'Daromad avval hisoblanadi, keyin bo‘linadi. Xarajat avval yoziladi, keyin solishtiriladi.',
      ),
      makeGap(
        'Oy oxirida Temurda hech qachon pul qolmaydi. Unga beriladigan maslahatni to‘ldir',
        'Oylik kelgan kuni avval pulning bir qismini ___, keyin qolganini sarfla.',
        ['jamg‘ar', 'sana', 'tekshir', 'almashtir'],
        0,
        'Oy oxirini kutsang, jamg‘aradigan pul qolmaydi. Shuning uchun jamg‘arma birinchi turadi.',
      ),
      makeInput(
        'Malika buyurtmaga tort pishirib, oyiga 3 200 000 so‘m topadi va 50/30/20 qoidasiga amal qiladi. Ko‘ngil tilagan narsalarga necha so‘m sarflasa bo‘ladi? Faqat sonni yoz',
        ['960000', '960 000'],
        'Bunga 30 % ajratiladi: 3 200 000 × 0,3 = 960 000.',
      ),
    ],
  ),
  makeLesson(
    'Jamg‘arma va zaxira',
    [
      'Moliyaviy zaxira — muzlatkich buzilsa yoki ishsiz qolsang, asqotadigan pul. Odatda bu oilaning 3–6 oylik xarajati bo‘ladi. Uni omonatda saqla, ya’ni bankka foiz evaziga qo‘y: aksiyalar aynan pul kerak bo‘lganda arzonlashib qolishi mumkin.',
      'Maqsadning summasi, muddati va oylik badali bo‘lsa, pul yig‘ish osonlashadi. «Noutbukka pul yig‘aman» — orzu, «bir yilda 6 000 000, oyiga 500 000 dan» esa reja.',
    ],
    `Oylik xarajat: 3 000 000
3 oylik zaxira: 9 000 000
Oyiga 750 000 dan: 12 oy`,
    [
      makeInput(
        'Lolaning oilasi oyiga 4 500 000 so‘m topadi, 3 800 000 so‘m sarflaydi. 4 oyga yetadigan zaxira necha so‘m bo‘ladi? Faqat sonni yoz',
        ['15200000', '15 200 000'],
        'Zaxira daromaddan emas, xarajatdan hisoblanadi: 3 800 000 × 4 = 15 200 000.',
      ),
      makeChoice(
        'Qaysi holatda moliyaviy zaxiradan pul olgan ma’qul?',
        ['Gaz plita buzilib qoldi', 'Yozgi ta’til yaqinlashdi', 'Yangi yil kirib kelyapti', 'Telefon yarim narxga tushdi'],
        0,
        'Zaxira kutilmagan va kechiktirib bo‘lmaydigan ishlar uchun. Bayram bilan ta’til oldindan ma’lum, ularga alohida yig‘iladi.',
      ),
      makeInput(
        'Velosiped 2 400 000 so‘m turadi. Sardor oyiga 300 000 so‘mdan yig‘adi. Necha oyda puli yetadi? Faqat sonni yoz',
        ['8'],
        'Narxni oylik badalga bo‘lasan: 2 400 000 / 300 000 = 8.',
      ),
      makeTrueFalse(
        'Moliyaviy zaxira bekor yotmasin desang, unga tez o‘sadigan aksiyalar olgan yaxshi.',
        false,
        'Tez o‘sgan narsa tez arzonlashishi ham mumkin. Zaxirada pulning but turishi foydadan muhimroq.',
      ),
      makeChoice(
        'Qaysi maqsadni rejaga aylantirish eng oson?',
        [
          'Kursga 1-iyungacha 3 000 000 yig‘ish',
          'Suzish kursiga 3 000 000 yig‘ish',
          'Suzish kursiga 1-iyungacha pul yig‘ish',
          'Suzish kursiga tezroq pul yig‘ish',
        ],
        0,
        'Summa ham, muddat ham bor. Har oy qancha yig‘ishni hisoblash qoldi, xolos.',
      ),
      makeMatch(
        'Har bir so‘zning ma’nosini top',
        [
          ['Zaxira', 'kutilmagan xarajatlarga pul'],
          ['Omonat', 'bankka foiz evaziga qo‘yilgan pul'],
          ['Badal', 'har oy ajratiladigan pul'],
          ['Muddat', 'pul kerak bo‘ladigan vaqt'],
        ],
        'Kerakli summani muddatgacha qolgan oylarga bo‘lsang, badal chiqadi.',
      ),
    ],
  ),
  makeLesson(
    'Oddiy va murakkab foiz',
    [
      'Foiz — birovning pulidan foydalanish haqi: omonat uchun bank senga to‘laydi, kredit uchun sen bankka to‘laysan. Oddiy foiz doim boshlang‘ich P summadan hisoblanadi, n yilda S = P × (1 + r × n) bo‘ladi, bunda r — stavka, masalan, 20 % uchun 0,2. Murakkab foiz oldingi foizlardan ham hisoblanadi: S = P × (1 + r)^n, ya’ni summa har yili (1 + r) ga ko‘paytiriladi.',
      'Murakkab foiz oddiysidan o‘zib ketadi, farq esa yildan yilga kattalashadi. Bu omonat qo‘yganga foyda, qarz olganga zarar. Shuning uchun jamg‘arishni erta boshla: puling uzoqroq o‘sadi.',
    ],
    `100 000 so‘m, 20 % bilan 2 yilga
Oddiy: 120 000 → 140 000
Murakkab: 120 000 → 144 000`,
    [
      makeInput(
        'Lola eski pianinosini sotib, 3 000 000 so‘mni yiliga 15 % oddiy foiz bilan omonatga qo‘ydi. 4 yildan keyin jami necha so‘m bo‘ladi? Faqat sonni yoz',
        ['4800000', '4 800 000'],
        'Har yili 450 000, 4 yilda 1 800 000 qo‘shiladi. Omonatning o‘zi bilan 4 800 000 bo‘ladi.',
      ),
      makeInput(
        'Temur 2 000 000 so‘mni yiliga 10 % bilan omonatga qo‘ydi-yu, 2 yil uni eslamadi. Murakkab foiz yilda bir marta qo‘shiladi. Endi u yerda jami necha so‘m bor? Faqat sonni yoz',
        ['2420000', '2 420 000'],
        '2 000 000 × 1,1 × 1,1 = 2 420 000. Oddiy foizda 20 000 kam chiqardi.',
      ),
      makeChoice(
        'Ikki omonatga 1 000 000 so‘mdan qo‘yildi. Ikkalasi yiliga 15 % beradi: biri oddiy foiz bilan, biri murakkab. Bir yildan keyin ularda pul teng. 20 yildan keyin-chi?',
        ['Murakkab foizda ancha ko‘p', 'Oddiy foizda ancha ko‘p', 'Baribir teng, stavka bir xil-ku', 'Murakkab foizda ozgina ko‘p'],
        0,
        'Murakkab foizda foizga ham foiz qo‘shiladi: 16 400 000 ga yaqin chiqadi, oddiysida esa 4 000 000.',
      ),
      makeTrueFalse(
        'Murakkab foizli omonatga 100 000 so‘m foiz qo‘shildi. Uni yechib olmasang, kelasi yil unga ham foiz qo‘shiladi.',
        true,
        'Murakkab foiz faqat boshlang‘ich summadan emas, yig‘ilgan hamma puldan hisoblanadi.',
      ),
      makeChoice(
        'Aziza 4 000 000 so‘mni yiliga 12 % oddiy foiz bilan omonatga qo‘ydi. Bir yilda necha so‘m foiz oladi?',
        ['480 000', '48 000', '4 048 000', '4 480 000'],
        0,
        '4 000 000 × 0,12 = 480 000. 4 480 000 esa omonat bilan foizning yig‘indisi.',
      ),
      makeGap(
        'P summa murakkab foiz bilan yiliga r ulushga o‘sadi. n yildan keyin qancha bo‘ladi? Formulani to‘ldir',
        'S = P × (1 + r)___',
        ['^n', '× n', '/ n', '+ n'],
        0,
        'Summa har yili (1 + r) ga ko‘paytiriladi, jami n marta. Daraja shuni bildiradi.',
        true,
      ),
    ],
  ),
]);

const growthAndSafety = makeUnit('O‘sish va himoya', [
  makeLesson(
    'Kredit va qarz',
    [
      'Kredit foizi bilan qaytariladi, olgan summangdan ortiq to‘laganing — ortiqcha to‘lov. Imzo qo‘yishdan oldin uch narsani bilib ol: samarali stavka (unda komissiyalar ham bor), muddat va to‘lov jadvali.',
      'Hamma kreditlarga to‘laydigan puling daromadingning 30 foizidan oshmasin. Oylikkacha olinadigan mikroqarz juda qimmat, u eng oxirgi chora. Eski qarzni yopish uchun yangisini olish esa tuzoq: odatda qarz faqat ko‘payadi.',
    ],
    `600 000 olib, 750 000 qaytarasan
Ortiqcha to‘lov 150 000, bu 25 %
3 000 000 topsang, 900 000 gacha`,
    [
      makeInput(
        'Jasur kreditga skuter oldi: 12 000 000 so‘m olib, 15 600 000 so‘m qaytardi. Ortiqcha to‘lovi necha so‘m? Faqat sonni yoz',
        ['3600000', '3 600 000'],
        'Qaytarganidan olganini ayirasan: 15 600 000 − 12 000 000 = 3 600 000.',
      ),
      makeChoice(
        'Reklamada kredit «oyiga atigi 2 %» deyilgan. Uning haqiqiy narxini bilish uchun imzodan oldin nimani tekshirish kerak?',
        [
          'Samarali stavka, muddat va jadvalni',
          'Reklamadagi stavka, muddat va summani',
          'Kredit summasi va birinchi to‘lovni',
          'Chegirma miqdori va uning muddatini',
        ],
        0,
        'Samarali stavkada reklama aytmagan komissiyalar ham bor. Muddat bilan jadval esa jami qancha to‘lashingni ko‘rsatadi.',
      ),
      makeTrueFalse(
        'Malika oyiga 6 000 000 so‘m topadi, kreditlarga 1 500 000 so‘m to‘laydi. Bu xavfsiz chegaradan, ya’ni daromadining 30 foizidan kam.',
        true,
        '1 500 000 / 6 000 000 = 25 %, chegaragacha hali joy bor.',
      ),
      makeChoice(
        'Temur oyiga 7 000 000 so‘m topadi, bitta kreditga 800 000 so‘m to‘laydi. Hamma kreditlarga daromadining ko‘pi bilan 30 foizi ketsin desa, u yana qancha to‘lovni zimmasiga olishi mumkin?',
        ['1 300 000', '2 100 000', '1 860 000', '2 900 000'],
        0,
        '7 000 000 ning 30 foizi — 2 100 000, bu hamma kreditlarga. Undan 800 000 band, 1 300 000 qoladi.',
      ),
      makeChoice(
        'Ertaga kredit to‘lovi, pul esa yetmayapti. Qaysi yo‘l eng xavfli?',
        ['Oylikkacha mikroqarz olish', 'Bankdan to‘lovni kechiktirishni so‘rash', 'Keraksiz buyumni sotish', 'Kafega bormay, yetmaganini to‘lash'],
        0,
        'Mikroqarz kreditning o‘zidan ham qimmat. Bir oydan keyin qarzing bugungidan ko‘payadi.',
      ),
      makeOrder(
        'Oilaga kredit kerak. Qadamlarni tartib bilan ter',
        [
          'Nimaga va qancha kerakligini hal qilish',
          'Shu summaga takliflarni solishtirish',
          'Eng yaxshi bankning shartnomasini o‘qish',
          'Shu shartnomaga imzo qo‘yish',
        ],
        'Shartnoma imzodan oldin o‘qiladi. Imzodan keyin shartlar haqida tortishish foydasiz.',
      ),
    ],
  ),
  makeLesson(
    'Inflyatsiya',
    [
      'Inflyatsiya — bitta narsaning emas, deyarli hamma narsaning qimmatlashishi. Narxlar bir yilda 10 % oshsa, 500 000 so‘mlik oziq-ovqat 550 000 so‘m bo‘lib qoladi. Pulning xarid quvvati, ya’ni unga qancha narsa olish mumkinligi, pasayadi.',
      'Uyda yotgan pul doim qadrsizlanadi, omonatdagisi esa faqat stavka inflyatsiyadan past bo‘lsa. Shartnomadagi stavka nominal foiz deyiladi. Undan inflyatsiyani ayirsang, taxminan real foiz chiqadi: 18 % stavka va 11 % inflyatsiyada omonat aslida 7 % ga yaqin foyda beradi.',
    ],
    `Stavka 20 %, inflyatsiya 12 %
Aslida taxminan 20 % − 12 % = 8 %`,
    [
      makeInput(
        'Omonat yiliga 13 % beradi, narxlar esa 8 % oshadi. Real foiz taxminan qancha? Faqat sonni yoz',
        ['5', '5%'],
        'Stavkadan inflyatsiyani ayirasan: 13 % − 8 % = 5 %.',
      ),
      makeChoice(
        'Qaysi biri inflyatsiya?',
        [
          'Bir yilda deyarli hammasi qimmatladi',
          'Urf bo‘lgan bitta telefon qimmatladi',
          'Oila kafega ko‘proq boradigan bo‘ldi',
          'Qishda pomidor yozdagidan qimmat bo‘ldi',
        ],
        0,
        'Inflyatsiyada narxlar yoppasiga oshadi. Telefon inflyatsiyasiz ham qimmatlashi mumkin, pomidor esa yozda yana arzonlashadi.',
      ),
      makeTrueFalse(
        'Omonat yiliga 10 % o‘sadi, narxlar esa 14 %. Bir yildan keyin bu pulga hozirgidan ko‘proq narsa olsa bo‘ladi.',
        false,
        'Pul ko‘payadi, lekin narxlar undan ham tez oshadi. Demak, kamroq narsa olasan.',
      ),
      makeInput(
        'Kino chiptasi 40 000 so‘m edi, endi 46 000 so‘m. U necha foiz qimmatladi? Faqat sonni yoz',
        ['15', '15%'],
        'Farqni eski narxga bo‘lasan: 6 000 / 40 000 = 15 %.',
      ),
      makeChoice(
        'Narxlar yiliga 9 % oshyapti. Jamg‘arma qayerda xarid quvvatini yo‘qotmaydi?',
        ['12 foizli omonatda', '7 foizli omonatda', 'Foiz qo‘shilmaydigan kartada', 'Uydagi mustahkam seyfda'],
        0,
        'Pul kamida narxlarchalik tez o‘sishi kerak, 12 % esa 9 % dan katta. Seyf o‘g‘ridan saqlaydi, inflyatsiyadan emas.',
      ),
      makeMatch(
        'Har bir tushunchaning ma’nosini top',
        [
          ['Inflyatsiya', 'deyarli hamma narxning oshishi'],
          ['Nominal foiz', 'shartnomada yozilgan stavka'],
          ['Real foiz', 'narxlar oshishi ayirilgan foyda'],
          ['Xarid quvvati', 'pulga qancha narsa olish mumkinligi'],
        ],
        'Omonatni real foizga qarab tanla. Nominal foiz narxlar haqida hech narsa aytmaydi.',
      ),
    ],
  ),
  makeLesson(
    'Investitsiya: xavf va foyda',
    [
      'Investitsiya — foyda keltirsin deb biror narsaga pul qo‘yish: kutilgan foyda qancha katta bo‘lsa, pulni yo‘qotish xavfi ham shuncha yuqori. Omonat bilan davlat obligatsiyalarida xavf eng past: bank va davlat sendan qarz olib, qaytarishga va’da beradi. Aksiyada, ya’ni kompaniyaning bir ulushida, xavf yuqoriroq, kriptovalyutada undan ham yuqori.',
      'Hamma tuxumni bitta savatga solma: puling har xil joyda bo‘lsa, bitta omadsizlik hammasini olib ketmaydi. Faqat yaqin yillarda kerak bo‘lmaydigan pulni qo‘y. Katta foydaga kafolat berishsa, nari tur: halol odam bunday kafolat bermaydi.',
    ],
    `Omonat: xavf past
Davlat obligatsiyalari: xavf past
Aksiyalar: xavf yuqori
Hammasi birga: 50 % omonat, 30 % obligatsiya, 20 % aksiya`,
    [
      makeChoice(
        'Bir investitsiya omonatdan uch barobar ko‘p foyda berishi mumkin. U haqda yana nimani deyarli aniq aytsa bo‘ladi?',
        ['Unda pul yo‘qotish osonroq', 'Pulni erta qaytarib bo‘lmaydi', 'U har qanday muddatga foydaliroq', 'Yo‘qotgan pulingni davlat to‘laydi'],
        0,
        'Katta foyda yuqori xavf bilan keladi. Xavf bir xil bo‘lganida, hech kim omonat ochmas edi.',
      ),
      makeTrueFalse(
        'Lola pulini yigirmata kompaniyaning aksiyalariga teng bo‘lib qo‘ydi. Ulardan biri bankrot bo‘lsa, Lola pulining katta qismi saqlanib qoladi.',
        true,
        'Bitta kompaniyada pulning yigirmadan bir qismi turibdi, xolos.',
      ),
      makeSort(
        'Qayerda xavf past, qayerda yuqori?',
        ['Xavf past', 'Xavf yuqori'],
        [
          ['Bankdagi omonat', 0],
          ['Davlat obligatsiyalari', 0],
          ['Bitta kompaniya aksiyalari', 1],
          ['Kriptovalyuta', 1],
        ],
        'Bank bilan davlat qarzni qaytarishga va’da beradi. Aksiya va kriptovalyuta ertaga qancha turishini esa hech kim bilmaydi.',
      ),
      makeChoice(
        'Qaysi pulni aksiyaga qo‘ysa bo‘ladi?',
        [
          'Yaqin yillarda kerak bo‘lmaydiganini',
          'Qora kunga deb ajratib qo‘yilganini',
          'Kuzda o‘qish uchun to‘lanadiganini',
          'Bank kreditga berishga tayyor turganini',
        ],
        0,
        'Aksiya arzonlashsa, bu pul narx ko‘tarilguncha kutadi. Zaxira, o‘qish puli va kredit kuta olmaydi.',
      ),
      makeTrueFalse(
        'Firma har oy 25 % foydaga kafolat beryapti. Kafolat bor, demak, pul qo‘yish xavfsiz.',
        false,
        'Bunday foydaga halol odam kafolat bermaydi. Va’da qancha katta bo‘lsa, shuncha tez nari ketgan ma’qul.',
      ),
      makeGap(
        'Sardor bor puliga bitta firmaning aksiyalarini olmoqchi. Uni ogohlantiradigan maqolni to‘ldir',
        'Hamma ___ bitta savatga solma.',
        ['tuxumni', 'olmani', 'tangani', 'sovg‘ani'],
        0,
        'Savat tushib ketsa, hammasi birdan sinadi. Har xil investitsiyalar esa birdaniga arzonlashmaydi.',
      ),
    ],
  ),
  makeLesson(
    'Moliyaviy xavfsizlik',
    [
      'Firibgar o‘zini bank xodimi deb tanishtiradi yoki oson pul va’da qiladi. Uni uch narsa fosh qiladi: shoshiradi, notanish saytga havola yuboradi, karta ma’lumotlarini yoki SMS’dagi kodni so‘raydi. Bank bu kodni ham, karta orqasidagi kodni ham hech qachon so‘ramaydi: shubhalansang, suhbatni tugat va kartada yozilgan raqamga qo‘ng‘iroq qil.',
      'Moliyaviy piramida hech narsa ishlab chiqarmaydi: birinchi a’zolarga yangilarning pulidan to‘laydi, yangilar yetmay qolganda esa qulaydi. Shuning uchun u do‘stlaringni chaqirishga undaydi va katta foydaga kafolat beradi.',
    ],
    `«Men bankdanman, kodni ayting» — bu aldov
Suhbatni tugat, kartadagi raqamga qo‘ng‘iroq qil`,
    [
      makeChoice(
        '«Bankdan» qo‘ng‘iroq qilishyapti: kartangdan pul o‘g‘irlanayotgan emish, SMS’dagi kod tez kerak ekan. Nima qilasan?',
        [
          'Kartadagi raqamga o‘zim qo‘ng‘iroq qilaman',
          'O‘sha raqamga qayta qo‘ng‘iroq qilaman',
          'Kodni aytib, darrov parolni almashtiraman',
          'Ismini so‘rab, internetdan qidirib ko‘raman',
        ],
        0,
        'O‘sha raqamda yana firibgar javob beradi, ismni ham o‘ylab topadi. Kartadagi raqamda haqiqiy bank bor, unga esa kod kerak emas.',
      ),
      makeTrueFalse(
        'Telefon ekranida bankning haqiqiy raqami turibdi. Demak, tasdiqlash kodini aytsa bo‘ladi.',
        false,
        'Ekrandagi raqamni soxtalashtirsa bo‘ladi. Kim qo‘ng‘iroq qilmasin, bu kod hech kimga aytilmaydi.',
      ),
      makeMulti(
        'Moliyaviy piramidani nima fosh qiladi?',
        [
          'Oyiga 40 % foydaga kafolat beradi',
          'Har bir yangi a’zo uchun pul beradi',
          'Pulni qanday topishini tushuntirmaydi',
          'Foyda kamayishi mumkinligini aytadi',
        ],
        [0, 1, 2],
        'Piramida yangi odamlarning puli bilan yashaydi, shuning uchun ularni va’da bilan chorlaydi. Xavf haqida halol firmalar ogohlantiradi.',
      ),
      makeChoice(
        'Malika ko‘pdan beri biladigan do‘kondan narsa olib, pul to‘layapti. Qaysi yo‘l xavfsizroq?',
        ['Shu do‘konning ilovasida', 'SMS’dagi havola orqali', 'Operator bilan telefonda', 'Sotuvchi bilan chatda'],
        0,
        'Havola soxta saytga olib borishi mumkin. Telefonda yoki chatda esa karta ma’lumotlarini aytishga to‘g‘ri keladi.',
      ),
      makeInput(
        'Yangi a’zolar bor ekan, birinchilarga ularning pulidan to‘lanadi. Bunday sxema nima deyiladi? Ikki so‘z bilan ham, bitta so‘z bilan ham yozsa bo‘ladi: fir’avnlar maqbarasi ham shunday ataladi',
        ['moliyaviy piramida', 'piramida'],
        'Piramidaga pastdan tobora ko‘p odam kerak. Odam tugasa, oxirgi kelganlar pulidan ayriladi.',
      ),
      makeOrder(
        'Xabar keldi: «Kartangiz bloklandi, havolani oching». Qadamlarni tartib bilan ter',
        ['To‘xtash va havolani ochmaslik', 'Kartadan bank raqamini topish', 'Shu raqamga qo‘ng‘iroq qilib so‘rash', 'Aldov ekanini bilib, xabarni o‘chirish'],
        'Avval to‘xta: firibgar shoshib qolishingni kutadi. Rostini faqat bankning o‘zi aytadi.',
      ),
    ],
  ),
]);

const bigDecisions = makeUnit(
  'Katta qarorlar',
  [
    makeLesson(
      'Kreditni qaytarishning ikki yo‘li',
      [
        'Annuitet — har oy bir xil to‘lov, uning birinchi oylarida foiz eng ko‘p bo‘ladi. Differensial to‘lov — qarzning teng ulushi va qolgan qarzning foizi: u kattadan boshlanib, oydan oyga kamayadi. Unda jami foiz annuitetdagidan kamroq chiqadi, chunki qarz tezroq kichrayadi.',
        'Kreditlarni reklamadagi stavkaga qarab emas, samarali stavkaga qarab solishtir: unga komissiyalar va majburiy sug‘urta ham kiradi. Muddatidan oldin pul to‘lasang, to‘lovni emas, muddatni qisqartirishni so‘ra: ortiqcha to‘lov kamayadi.',
      ],
      `600 000 bir yilga, oyiga 2 %

Bir xil:  oyiga 56 736              foizi 80 829
Kamayadi: oyiga 62 000–51 000       foizi 78 000`,
      [
        makeChoice(
          'Lola kreditni annuitet bilan qaytaryapti. Birinchi uchta to‘lovi qanday bo‘lishi mumkin (ming so‘mda)?',
          ['520, 520, 520', '540, 530, 520', '500, 510, 520', '20, 20, 520'],
          0,
          'Annuitet oydan oyga o‘zgarmaydi. Kamayib boradigan to‘lov differensial deyiladi.',
        ),
        makeInput(
          'Qarz — 9 000 000 so‘m, stavka — oyiga 2 %. Birinchi to‘lovning necha so‘mi foiz bo‘ladi? Faqat sonni yoz',
          ['180000', '180 000'],
          '9 000 000 × 0,02 = 180 000. Kelasi oy qarz ham, foiz ham kamayadi.',
          'Summa',
        ),
        makeTrueFalse(
          'Ikkita bir xil kredit bir yilga, bir xil stavkada olindi. To‘lovi kamayib boradiganida jami foiz annuitetdagidan kam chiqadi.',
          true,
          'Birinchi to‘lovlar kattaroq, shuning uchun qarz tezroq kichrayadi. Foiz ham kichikroq summadan hisoblanadi.',
        ),
        makeChoice(
          'Ikkala bank ham kreditni 24 % deb reklama qilyapti. Bank tanlashga nega shuning o‘zi yetmaydi?',
          [
            'Unda komissiya va sug‘urta yo‘q',
            'Undan inflyatsiya ayirib tashlangan',
            'Bunday stavka faqat omonatda bo‘ladi',
            'Stavka ortiqcha to‘lovga ta’sir qilmaydi',
          ],
          0,
          'Komissiya va majburiy sug‘urta kreditni qimmatlashtiradi. Ular samarali stavkada hisobga olinadi.',
        ),
        makeChoice(
          'Aziza kredit uchun 5 000 000 so‘mni muddatidan oldin to‘layapti. Foiz iloji boricha kam bo‘lsin desa, bankdan nima so‘rashi kerak?',
          ['Muddat qisqarsin, to‘lov qolsin', 'To‘lov kamaysin, muddat qolsin', 'To‘lov kamaysin, muddat cho‘zilsin', 'Bir necha oy to‘lov bo‘lmasin'],
          0,
          'Kredit qancha erta tugasa, foiz shuncha kam oy hisoblanadi.',
        ),
        makeMatch(
          'Har bir tushunchaning ma’nosini top',
          [
            ['Qolgan qarz', 'foiz shundan hisoblanadi'],
            ['Samarali stavka', 'unga komissiyalar ham kiradi'],
            ['Ortiqcha to‘lov', 'olgandan ortiq to‘langan pul'],
            ['Erta to‘lov', 'jadvaldan oldin berilgan pul'],
          ],
          'Erta to‘lov qolgan qarzni kamaytiradi, shu bilan ortiqcha to‘lov ham kamayadi.',
        ),
        makeChoice(
          'Jasur har oy qolgan qarzining 2 foizini, ustiga qarzning o‘zidan 500 000 so‘m to‘laydi. Oxirgi to‘lovi qancha bo‘ladi?',
          ['510 000', '500 000', '490 000', '10 000'],
          0,
          'Oxirgi oyga 500 000 qarz qoladi. Uning foizi 10 000, jami 510 000.',
        ),
      ],
    ),
    makeLesson(
      'Har xil investitsiya va indeks fondlari',
      [
        'Bor puling bitta kompaniyada bo‘lsa, uning zarari seniki ham bo‘ladi. Diversifikatsiya — pulni har xil aktivlarga, sohalarga va mamlakatlarga bo‘lish: biri arzonlashsa, boshqasi narxini yo‘qotmaydi. Ba’zan butun bozor tushadi, shunda eng yomoni — qo‘rqib hammasini sotish: ekrandagi zarar haqiqiy zararga aylanadi.',
        'Indeks fondi tayyor ro‘yxat, ya’ni indeks bo‘yicha butun bozorni oladi, komissiyasi esa kam. Aksiyalarni birma-bir tanlaydigan fondlar esa, komissiyasi ayirilsa, uzoq yillarda ko‘pincha indeksdan orqada qoladi. Lekin avval qimmat qarzlarni qaytar va zaxira yig‘, keyin yillab kerak bo‘lmaydigan pulni qo‘y.',
      ],
      undefined,
      [
        makeChoice(
          'Qaysi biri eng yaxshi diversifikatsiya?',
          [
            'Besh mamlakatning aksiya va obligatsiyalari',
            'Bitta mamlakatdagi o‘nta bankning aksiyalari',
            'Bitta kompaniyaning aksiya va obligatsiyalari',
            'Bitta firmaning har xil kunda olingan aksiyalari',
          ],
          0,
          'Bunda aktivlar ham, mamlakatlar ham har xil. Bitta mamlakatning o‘nta banki esa birga qiynalib qolishi mumkin.',
        ),
        makeTrueFalse(
          'Indeks fondi bozordan o‘zib ketadigan aksiyalarni tanlaydi.',
          false,
          'U ro‘yxat bo‘yicha butun bozorni oladi va bozor bilan birga o‘sadi. Bozordan o‘zishga boshqa fondlar urinadi.',
        ),
        makeInput(
          'Fondga qo‘yilgan pul bir yilda 14 % o‘sdi, fondning komissiyasi — yiliga 2 %. Investorga taxminan necha foiz qoladi? Faqat sonni yoz',
          ['12', '12%'],
          '14 % − 2 % = 12 %. Bozor tushgan yili ham fond komissiyasini oladi.',
          'Foiz',
        ),
        makeChoice(
          'Sardorning kartasida yiliga 40 % li qarzi bor. Endi qo‘liga ortiqcha pul tushdi. Nimadan boshlagani ma’qul?',
          ['Kartadagi qarzni qaytarishdan', 'Indeks fondining ulushini olishdan', 'Bitta firmaning aksiyasini olishdan', 'Aksiyalar arzonlashishini kutishdan'],
          0,
          '40 % li qarzni qaytarish — xavfsiz 40 % foyda topish bilan barobar. Aksiyalar bunday va’da bermaydi.',
        ),
        makeMatch(
          'Har biri nima ekanini top',
          [
            ['Aksiya', 'bitta kompaniyadagi ulush'],
            ['Obligatsiya', 'kompaniya yoki davlatning qarzi'],
            ['Omonat', 'bankka foiz evaziga qo‘yilgan pul'],
            ['Indeks fondi', 'bitta xaridda butun bozor'],
          ],
          'Omonat va obligatsiyada pulni foizi bilan qaytarishga va’da berishadi. Aksiyani esa sotgan kuningdagi narxiga sotasan.',
        ),
        makeMulti(
          'Investitsiya xavfini nima oshiradi?',
          ['Hamma aksiyalar bitta sohadan', 'Aksiyalar kredit puliga olingan', 'Pul bir yildan keyin kerak bo‘ladi', 'Pulning bir qismi obligatsiyalarda'],
          [0, 1, 2],
          'Aksiyalar tushganda obligatsiyalar zarbani yumshatadi. Qolgan hammasi uni kuchaytiradi.',
        ),
        makeChoice(
          'Bozor 20 % tushdi, Malikaga esa pul 15 yildan keyin kerak. Qaysi qadam eng yomon?',
          [
            'Yana tushmasidan hammasini sotish',
            'Hech narsaga tegmasdan kutib turish',
            'Avval qancha qo‘ygan bo‘lsa, shuncha qo‘yish',
            'Investitsiya rejasini qayta o‘qib chiqish',
          ],
          0,
          'Sotilmagan aksiyalar yana qimmatlashi mumkin. Sotilsa, zarar haqiqiy bo‘ladi.',
        ),
      ],
    ),
    makeLesson(
      'Sug‘urta',
      [
        'Kam uchraydigan, lekin xonavayron qilishi mumkin bo‘lgan narsadan sug‘urtalan: yong‘in, og‘ir kasallik, katta avariya. Mayda va tez-tez bo‘ladigan xarajatni o‘zing to‘laganing arzonroq: sug‘urta narxiga kompaniyaning xarajatlari va foydasi ham kiradi.',
        'Shartnomada istisnolarni, to‘lov chegarasini, pul olish tartibini va franshizani, ya’ni zararning sen to‘laydigan qismini o‘qib chiq. Majburiy avtosug‘urta haydovchi zarar yetkazgan odamlarga to‘laydi, haydovchining o‘z mashinasini esa kasko himoya qiladi.',
      ],
      undefined,
      [
        makeChoice(
          'Uyda nimani sug‘urta qilish eng to‘g‘ri?',
          ['Uyning o‘zini yong‘indan', 'Devor qog‘ozini dog‘dan', 'Choynakni quyqadan', 'Gilamni mushukdan'],
          0,
          'Yong‘in kam bo‘ladi, lekin yangi uyni oylikka olib bo‘lmaydi. Yangi gilamni esa olsa bo‘ladi.',
        ),
        makeChoice(
          'Malika mashinasini qo‘yayotib, ustunga urib oldi. Ta’miri 2 300 000 so‘m turadi, kasko franshizasi — 400 000 so‘m. Sug‘urta kompaniyasi qancha to‘laydi?',
          ['1 900 000', '2 300 000', '2 700 000', '400 000'],
          0,
          'Franshizani mashina egasi to‘laydi: 2 300 000 − 400 000 = 1 900 000.',
        ),
        makeTrueFalse(
          'Temur bexosdan birovning mashinasini urib yubordi. Temurning majburiy avtosug‘urtasi ikkala mashinaning ta’miriga ham to‘laydi.',
          false,
          'U faqat birovning mashinasiga to‘laydi. Temur o‘zinikini o‘z puliga yoki kasko hisobidan tuzatadi.',
        ),
        makeMulti(
          'Sug‘urta kompaniyasi qancha to‘lashi shartnomadagi nimaga bog‘liq?',
          ['Istisnolar ro‘yxati', 'Franshiza miqdori', 'To‘lov chegarasi', 'Kompaniya ochilgan yil'],
          [0, 1, 2],
          'Istisnolar ro‘yxatidagi holatga umuman to‘lanmaydi. Qolganlariga qancha berilishini franshiza bilan chegara belgilaydi.',
        ),
        makeMatch(
          'Har bir sug‘urta kimga yoki nimaga yordam beradi?',
          [
            ['Kasko', 'o‘z mashinangga'],
            ['Majburiy avtosug‘urta', 'sen urgan mashinaga'],
            ['Tibbiy sug‘urta', 'davolanayotgan odamga'],
            ['Hayot sug‘urtasi', 'boquvchisiz qolgan oilaga'],
          ],
          'Majburiy avtosug‘urtada adashish oson: pulini sen to‘laysan, yordami esa boshqalarga tegadi.',
        ),
        makeChoice(
          'Uyda yiliga 40 000 so‘mlik piyola sinadi, ularni sug‘urtalash esa 60 000 so‘m turadi. Farqi nimaga ketadi?',
          ['Kompaniya xarajati va foydasiga', 'Kelasi yil sinadigan piyolalarga', 'Keyin qaytariladigan franshizaga', 'Piyolalar egasining omonatiga'],
          0,
          'Kompaniya xodimlariga oylik to‘laydi, o‘zi ham foyda ko‘radi. Mayda narsaga o‘z cho‘ntagingdan to‘laganing arzonroq.',
        ),
        makeInput(
          'Kvartira sug‘urtasi yiliga 1 080 000 so‘m turadi. Bu oyiga necha so‘m? Faqat sonni yoz',
          ['90000', '90 000'],
          '1 080 000 / 12 = 90 000. Har oy shuncha ajratib borsang, katta to‘lov qiynab qo‘ymaydi.',
          'Summa',
        ),
      ],
    ),
    makeLesson(
      'Uzoq muddatli maqsadlar',
      [
        'Erta boshlab, muntazam pul qo‘yib borsang, katta maqsad kichik badallardan yig‘iladi. Pul necha yilda ikki barobar bo‘lishini 72 qoidasi aytadi: 72 ni stavkaga bo‘lasan. 8 % da bu 9 yil, 12 % da 6 yil.',
        'O‘sishning bir qismini inflyatsiya yeydi. Aniq real foiz — (1 + stavka) / (1 + inflyatsiya) − 1: 21 % stavka va 10 % inflyatsiyada 1,21 / 1,1 − 1, ya’ni 10 % chiqadi. Summa, muddat va badalni yozib qo‘y, oylik kuniga avtomatik o‘tkazma sozla: u unutmaydi va fikridan qaytmaydi.',
      ],
      undefined,
      [
        makeInput(
          'Investitsiya yiliga 9 % o‘sadi. 72 qoidasi bo‘yicha pul necha yilda ikki barobar bo‘ladi? Faqat sonni yoz',
          ['8'],
          '72 / 9 = 8. Aniq hisob ham deyarli shuni beradi.',
          'Yil',
        ),
        makeChoice(
          'Omonat yiliga 26 % beradi, inflyatsiya — 20 %. Formula bo‘yicha aniq real foiz qancha?',
          ['5 %', '7,2 %', '30 %', '46 %'],
          0,
          '1,26 / 1,2 − 1 = 0,05, ya’ni 5 %. Oddiy ayirish taxminiy javobni berardi: 6 %.',
        ),
        makeTrueFalse(
          'Aziza ham, Sardor ham bir sanagacha 60 000 000 so‘mdan yig‘moqchi. Aziza 5 yil oldin boshlagan, shuning uchun unga kichikroq oylik badal ham yetadi.',
          true,
          'Aziza ko‘proq oy to‘lab boradi, foizi ham uzoqroq o‘sadi.',
        ),
        makeChoice(
          'Aziza yangi uyga pul yig‘yapti. Uning qaysi yozuvi tayyor reja?',
          [
            '2 yilda 24 000 000, oyiga 1 000 000 dan',
            '2 yilda 24 000 000, yangi uy uchun',
            'Oyiga 1 000 000 dan, yangi uy uchun',
            '2 yilda yangi uyga iloji boricha ko‘p pul',
          ],
          0,
          'Summa, muddat va badal bor, ular bir-biriga mos ham: 24 × 1 000 000 = 24 000 000.',
        ),
        makeMatch(
          'Har biri nima qiladi?',
          [
            ['72 qoidasi', 'pul qachon ikki barobar bo‘lishini aytadi'],
            ['Avtomatik o‘tkazma', 'oylik kuni pul ajratib qo‘yadi'],
            ['Real foiz', 'inflyatsiyasiz o‘sishni ko‘rsatadi'],
            ['Moliyaviy zaxira', 'kutilmagan ta’mirga yetadi'],
          ],
          'Zaxirang bo‘lsa, buzilgan muzlatkich katta maqsadning puliga tegmaydi.',
        ),
        makeInput(
          'Lola 4 000 000 so‘mni yiliga 15 % bilan omonatga qo‘ydi, murakkab foiz yilda bir marta qo‘shiladi. 2 yildan keyin jami necha so‘m bo‘ladi? Faqat sonni yoz',
          ['5290000', '5 290 000'],
          '4 000 000 × 1,15 × 1,15 = 5 290 000. Ikkinchi yili foiz 4 600 000 dan hisoblangan.',
          'Summa',
        ),
        makeMulti(
          'Katta maqsadgacha 10 yil bor. Unga yetishga nima yordam beradi?',
          ['Ozgina bo‘lsa ham hozir boshlash', 'Avtomatik o‘tkazma bilan yig‘ish', 'Summa, muddat va badalni yozish', 'Uyda naqd pul yig‘ib borish'],
          [0, 1, 2],
          'Uydagi naqd pul o‘smaydi, narxlar esa o‘sadi. 10 yilda yo‘qotish katta bo‘ladi.',
        ),
      ],
    ),
  ],
  [
    'Kreditlarni samarali stavkaga qarab solishtir, erta to‘lov bilan muddatni qisqartir.',
    'Pulingni har xil joyga qo‘y va bozor tushganda qo‘rqib sotma.',
    'Xonavayron qiladigan narsadan sug‘urtalan, mayda xarajatni o‘zing to‘la.',
    'Maqsadingni yoz, erta boshla, badalni avtomatik o‘tkazmaga topshir.',
  ],
);

const course: Course = { id: 'finance', units: [everyday, growthAndSafety, bigDecisions] };

export default course;
