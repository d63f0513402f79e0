/*
 * Builds the Uzbek text of an advertising course as one constant tree: tasks inside lessons,
 * lessons inside units, units inside the course. It is evaluated from the inside out when the
 * module is first imported, so each task exists before its lesson and each lesson before its unit.
 * Answers are stored beside the questions, as an index into the options, a list of indexes, a
 * boolean, a list of accepted strings, or simply the written order of steps and pairs. Later units
 * lean on terms that earlier ones introduce, such as CPA and retargeting, so the order of units
 * carries meaning.
 */
import { type Course, makeChoice, makeGap, makeInput, makeLesson, makeMatch, makeMulti, makeOrder, makeTrueFalse, makeUnit } from '../../../app/content/dsl';

/**
 * The number after the options in `makeChoice` is the zero-based index of the right answer. It is
 * 0 throughout this unit, so moving an option means changing the index too. Wrong options are
 * often the result of a typical slip, and the explanation names it: with 120 $, 4 $ per
 * application and 10 applications per idea, one idea costs 40 $ and 120 : 40 = 3, while 30 is the
 * count of all applications. The stop rule needs both conditions: 28 $ with 0 applications is
 * switched off, but 20 $ with 0 stays, being under the 25 $ limit.
 */
const firstCampaign = makeUnit('Birinchi kampaniya', [
  makeLesson(
    'Targeting nimadan boshlanadi',
    [
      'Targeting — reklamani kim ko‘rishini tanlash. Odamlar signallarga qarab tanlanadi: shahri va yoshi, qiziqishi, xatti-harakati, konteksti, ya’ni hozir nima o‘qiyotgani. Har bir reklama platformasining o‘z signallari va o‘z qoidalari bor, ular o‘zgarib turadi.',
      'Lekin avval nima kutayotganingni hal qil. «Qamrov» maqsadi seni ko‘proq odamga tanitadi, «trafik» odamlarni saytga, «xabarlar» chatga olib keladi, «konversiya» esa maqsadli harakatga: yozilish, ariza yoki to‘lovga. Platforma aynan so‘raganingni topadi. Klik so‘rasang, bosishni yaxshi ko‘radiganlarni olib keladi.',
    ],
    'Avtomaktab. Maqsadli harakat: instruktor bilan sinov mashg‘ulotiga yozilish',
    [
      makeChoice(
        'Sayohat agentligi dengiz reklamasini to‘rtta guruhga ko‘rsatyapti. Qaysi biri kontekstga qarab tanlangan?',
        [
          'Hozir plyajlar haqida maqola o‘qiyapti',
          'Shu hafta parvoz narxlarini solishtirdi',
          'Sayohat va dayvingga qiziqadi',
          'Toshkentda yashaydi, yoshi 30–45 da',
        ],
        0,
        'Kontekst — shu daqiqada ochiq turgan sahifa. Parvoz narxlari xatti-harakat, dayving qiziqish, shahar va yosh esa odamning o‘zi haqida.',
      ),
      makeChoice(
        'Optikaga ko‘z tekshiruviga yoziladigan odamlar kerak. U to‘rtta maqsadni sinab, har biriga 50 $ dan sarfladi. Qaysi birini qoldirish kerak?',
        [
          '«Xabarlar»: 40 ta chat, 9 kishi yozildi',
          '«Konversiya»: 12 ta anketa, 5 kishi yozildi',
          '«Trafik»: 900 ta klik, 2 kishi yozildi',
          '«Qamrov»: 20 000 kishi ko‘rdi, 1 kishi yozildi',
        ],
        0,
        'O‘sha 50 $ ga 9 kishi yozildi. Odatda yozilishga eng yaqin maqsad — «konversiya», lekin bu odamlar avval so‘rab olishni istaydi.',
      ),
      makeInput(
        'Avtomaktab reklamasi odamlar sinov mashg‘ulotiga yozilishi uchun chiqadi. Reklama odamdan kutadigan bunday ish qanday ataladi? Ikki so‘z yoz, ikkinchisi «harakat»',
        ['maqsadli harakat', 'maqsadli', 'maqsadli harakatlar', 'target action'],
        'Maqsadli harakat hammada har xil: avtomaktabda yozilish, sayohat agentligida tur uchun to‘lov. U reklama yoqilishidan oldin tanlanadi.',
      ),
      makeMatch(
        'To‘y fotografi to‘rtta kampaniya boshlayapti. Har biriga qaysi maqsad mos keladi?',
        [
          ['Qamrov', 'ismini shaharning yarmi eshitsin'],
          ['Trafik', 'odamlar saytdagi albomlarni varaqlasin'],
          ['Xabarlar', 'kelin-kuyovlar chatda bo‘sh kunlarni so‘rasin'],
          ['Konversiya', 'odamlar saytda fotosessiya band qilsin'],
        ],
        'Albomni varaqlab, chiqib ketish ham mumkin. Band qilishlari kerak bo‘lsa, maqsad ham aynan shu bo‘lsin.',
      ),
      makeTrueFalse(
        'Sayohat agentligi reklamasida klik ikki barobar arzonlashdi. Demak, sotilgan har bir turga ketadigan reklama puli ham ikki barobar kamaydi.',
        false,
        'Hech qayoqqa bormaydigan odamlar bosa boshlagan bo‘lishi mumkin. Unda klik ko‘payadi, turlar esa o‘shancha qoladi.',
      ),
    ],
  ),
  makeLesson(
    'Sovuq va iliq auditoriya',
    [
      'Sovuq auditoriya sen haqingda eshitmagan. Iliq auditoriya videongni ko‘rgan, saytingga kirgan yoki senga yozgan. Sovuqlarga avval kimligingni va nima foyda berishingni ayt. Iliqlar buni biladi, ularga qaror qilish uchun turtki kerak.',
      'Saytingga kirgan yoki senga yozgan odamlarga qayta chiqadigan reklama retargeting deyiladi. U ishlashi uchun sayt mehmonlarni to‘g‘ri eslab qolishi, qonun talab qilgan joyda odamlar rozi bo‘lgan bo‘lishi va platforma qoidalari bunga yo‘l qo‘yishi kerak. Sotib olganlarni chiqarib tashla: «Birinchi dars bepul» ularning jahlini chiqaradi, xolos.',
    ],
    'Sovuqlarga: «10 darsda parkovka». Iliqlarga: «Darsimizni ko‘rdingiz. Birinchi mashg‘ulot bepul»',
    [
      makeChoice(
        'Fotograf shunday reklama beryapti: «12-iyunni hozircha sizga ushlab turibmiz». U kimlar uchun?',
        [
          '12-iyunni so‘rab, jimib ketganlar',
          '12-iyun uchun pul to‘lab bo‘lganlar',
          '12-iyunda to‘yga mehmon bo‘ladiganlar',
          '12-iyunga boshqa fotograf topganlar',
        ],
        0,
        'Ular kunni tanlagan, qaror qilish qoldi. To‘lagan yoki boshqa fotograf topganlarga kun ushlab turishning hojati yo‘q, mehmonga esa fotograf kerak emas.',
      ),
      makeInput(
        'Odam sayohat agentligi saytida tog‘ turini ko‘rib, chiqib ketdi. Kechqurun lentasida o‘sha tur yana chiqdi. Bunday reklama nima deyiladi? «Targeting» so‘zining boshiga ikkita harf qo‘sh',
        ['retargeting', 're-targeting', 'retarget', 'remarketing'],
        'Bu retargeting: «re» — «yana» degani. Sovuq auditoriya bunday reklamani ko‘rmaydi.',
      ),
      makeChoice(
        'Til markazi: «Kursingizga do‘stingizni olib keling, ikkovingizga chegirma», deydi. Buni saytga kirganlarning hammasi ko‘radi, ba’zilar hayron: «Qanaqa kurs?» Auditoriyadan kimlarni chiqarish kerak?',
        ['Hali o‘qimayotganlarni', 'Allaqachon o‘qiyotganlarni', 'Reklamadan kelganlarni', 'Saytga ikki marta kirganlarni'],
        0,
        'O‘zimiznikilarga atalgan taklifni begonalar ham ko‘ryapti. O‘quvchilar odatda yangilarga chiqqan reklamadan chiqariladi, bu yerda esa teskarisi: reklama aynan o‘quvchilar uchun.',
      ),
      makeTrueFalse(
        'Optika kecha ochildi, uni hali hech kim bilmaydi. Unga birinchi xaridorlarni retargeting olib keladi.',
        false,
        'Hali kimga eslatsin? Avval sovuq auditoriyaga chiqqan reklama optikani tanitadi, keyin ularning bir qismi iliydi.',
      ),
      makeMatch(
        'To‘rt kishi sayohat agentligini har xil biladi. Kimga qaysi reklama kerak?',
        [
          ['Agentlik haqida eshitmagan', '«Kuzda bolalar bilan qayerga borsa bo‘ladi: 5 ta g‘oya»'],
          ['Mehmonxonalar haqidagi videoni ko‘rgan', '«Bu mehmonxonalar haqida 40 ta oila gapirdi»'],
          ['Tur tanlab, pul to‘lamagan', '«8-mayga yana ikkita joy qoldi»'],
          ['Sayohatdan qaytgan', '«Yozda dengiz edi, qishda tog‘ bo‘lsinmi?»'],
        ],
        'Avval tanishuv, keyin isbot, eslatma va yangi xarid. 8-may haqidagi gapni faqat shu kunni tanlagan odam tushunadi.',
      ),
    ],
  ),
  makeLesson(
    'Rasm, taklif, chaqiriq',
    [
      'Kreativ — odam ko‘radigan hamma narsa: rasm yoki video va matn. Taklif, ya’ni offer, nima berayotganing va qanday shart bilan berayotganing. Chaqiriq keyin nima qilishni aytadi. Mana bu zanjir yaxshi ishlaydi: muammo, yechim, isbot, harakat.',
      'Faqat isbotlay oladigan narsangni va’da qil. «Shaharda eng zo‘ri» degan gapni tekshirib bo‘lmaydi, «bu yil 320 o‘quvchimiz imtihondan o‘tdi» deyish mumkin, agar sanab yurgan bo‘lsang. Telefonni qo‘lingni uzatib ushla-da, qara: rasmdagi yozuvni o‘qib bo‘lmasa, u juda ko‘p.',
    ],
    '«Shahar yo‘lidan qo‘rqasizmi? Instruktor bilan 10 ta dars, birinchisi bepul. Yoziling» → keyin odam kunni tanlaydi',
    [
      makeChoice(
        'Optika reklamasida to‘rt qator yozuv bor. Qaysi biri chaqiriq?',
        ['«Tekshiruv vaqtini tanlang»', '«Kechga borib ko‘zingiz og‘riydimi?»', '«Oprava olsangiz, tekshiruv bepul»', '«Bir yilda 1400 ta ko‘zoynak»'],
        0,
        'Chaqiriq nima qilishni aytadi. Ko‘z og‘rishi muammo, bepul tekshiruv taklif, 1400 ta ko‘zoynak esa isbot.',
      ),
      makeChoice(
        'Avtomaktabda 400 o‘quvchi bor, 320 tasi imtihondan birinchi urinishda o‘tgan. U halol qilib nima yoza oladi?',
        [
          '«5 o‘quvchidan 4 tasi birinchi urinishda o‘tadi»',
          '«Bizda birinchi urinishda o‘tish 4 barobar oson»',
          '«Shahardagi 5 haydovchidan 4 tasi bizda o‘qigan»',
          '«4 o‘quvchidan faqat 1 tasi birinchi urinishda yiqiladi»',
        ],
        0,
        '400 tadan 320 tasi — 5 tadan 4 tasi degani, demak, 5 tadan 1 tasi yiqiladi. Boshqa maktablar va butun shahar haqida bu raqamlar hech narsa demaydi.',
      ),
      makeOrder(
        'Fotograf reklamasini yig‘: muammo, yechim, isbot, harakat',
        [
          '«Rasmda haykalday turib qolishdan qo‘rqasizmi?»',
          '«To‘ydan oldin birga sayr qilamiz, kameraga ko‘nikasiz»',
          '«Mana, 30 juftlik ham shundan qo‘rqqan edi»',
          '«Sayr kunini tanlang»',
        ],
        'Muammo aytilmasa, sayr nimaga kerakligi tushunarsiz. Odam ishonmasdan turib esa uni chaqirishga erta.',
      ),
      makeTrueFalse(
        'Optika bitta rasmga manzilni, ish vaqtini va to‘qqizta oprava narxini sig‘dirdi. Ma’lumot qancha ko‘p bo‘lsa, telefondan qaror qilish shuncha oson.',
        false,
        'Telefonda bularning hammasi chumoliday bo‘lib qoladi. Bitta oprava va uning narxi yetadi, qolganini sahifa aytadi.',
      ),
      makeChoice(
        'Til markazining reklamasi: «Videoqo‘ng‘iroqda jim o‘tirasizmi? Suhbat klubimiz seshanba kunlari, guruhda 6 kishi. Joy band qiling». Zanjirning qaysi halqasi yo‘q?',
        ['Isbot', 'Muammo', 'Yechim', 'Harakat'],
        0,
        'Muammo — jim o‘tirish, yechim — klub, harakat — joy band qilish. Nega ishonish kerakligi aytilmagan: biror o‘quvchining fikri yordam berardi.',
      ),
    ],
  ),
  makeLesson(
    'Birinchi pul sinovga ketadi',
    [
      'Birinchi pulga foyda emas, bilim olasan: qaysi g‘oya ishlashini bilasan. Summani va to‘xtash qoidasini reklamani yoqishdan oldin yozib qo‘y, masalan «25 $ sarflab, bitta ham ariza bermagan e’lonlar guruhini o‘chiraman». Keyin yana bir kun kutging keladi, keyin yana bir kun.',
      'Bir yo‘la ikki-uchta g‘oyani sina. 60 $ ni o‘n ikkiga bo‘lsang, har biriga 5 $ tegadi va hech narsani bilolmaysan. Xulosaga ham shoshilma: bitta-ikkita ariza shunchaki omad bo‘lishi mumkin. Qancha pul kerakligini CPA, ya’ni bitta maqsadli harakat narxi aytadi.',
    ],
    'Auditoriya ham, matn ham bir xil, 30 $ dan: bir rasmda juftlik kulyapti, ikkinchisida raqsga tushyapti',
    [
      makeChoice(
        'Fotografning sinovga 120 $ puli bor. Bitta ariza taxminan 4 $ ga tushadi, har bir g‘oya kamida 10 ta ariza yig‘ishi kerak. Pul nechta g‘oyaga yetadi?',
        ['3', '12', '30', '10'],
        0,
        'Bitta g‘oyaga 10 × 4 = 40 $ ketadi, 120 : 40 = 3. 30 — hamma arizalar soni.',
      ),
      makeInput(
        'Avtomaktabda sinov uchun 140 $ bor. 20 $ ni zaxiraga qoldirib, qolganini 4 ta e’lonlar guruhiga teng taqsimlaydi. Bitta guruhga necha dollar tegadi? Faqat sonni yoz',
        ['30'],
        '140 − 20 = 120, 120 : 4 = 30. Pul teng bo‘lsa, guruhlarni solishtirsa bo‘ladi.',
        'summa, bo‘sh joysiz',
      ),
      makeChoice(
        'Til markazi 25 $ sarflab, bitta ham ariza bermagan e’lonlar guruhini o‘chiradi. Qaysi guruh o‘chiriladi?',
        ['«Talabalar»: 28 $, 0 ta ariza', '«Ota-onalar»: 30 $, 2 ta ariza', '«Muhandislar»: 20 $, 0 ta ariza', '«Shifokorlar»: 26 $, 1 ta ariza'],
        0,
        '«Muhandislar»da ham ariza yo‘q, lekin ular hali 25 $ sarflamagan. Qoida hammaga bitta.',
      ),
      makeInput(
        'Optika bitta yozilish 6 $ ga tushadi deb kutyapti. Reklamaga 90 $ bor. Taxmin to‘g‘ri chiqsa, necha kishi yoziladi? Faqat sonni yoz',
        ['15'],
        '90 : 6 = 15. Kamroq odam yozilsa, har biri kutilganidan qimmatga tushgan bo‘ladi.',
      ),
      makeTrueFalse(
        'Ikki soatda sayohat agentligiga sharshara rasmi 2 ta, mehmonxona rasmi 1 ta ariza olib keldi. Sharshara ikki barobar yaxshi ishlayapti, mehmonxonani o‘chirish kerak.',
        false,
        'Ikki soatda bitta ortiq ariza — tasodif. Kechgacha hammasi teskari bo‘lib ketishi mumkin.',
      ),
    ],
  ),
]);

/**
 * Frequency is impressions divided by reach, and the tasks use it in both directions: 12 000 :
 * 4000 = 3, then 1500 × 4 = 6000. Change one figure and the accepted string and the explanation
 * must follow. Wear-out needs two signs at once: «Parkovka» goes from frequency 2 to 5 while
 * applications fall from 20 to 8, whereas «Tungi yo‘l» loses applications at an unchanged
 * frequency and is not the answer. A price rise is measured against the old price: from 8 $ to 10
 * $ is 2 : 8 = 25 %, not 20 %. In `makeGap` the ___ marks where the chosen option goes.
 */
const measuring = makeUnit('O‘lchash va o‘sish', [
  makeLesson(
    'Reklama jonga tegganda',
    [
      'Ko‘rsatishlar — reklama ekranda necha marta chiqqani. Qamrov — uni nechta har xil odam ko‘rgani. Ko‘rsatishlarni qamrovga bo‘lsang, chastota chiqadi: bir odam reklamani o‘rtacha necha marta ko‘rgan. Hammaga to‘g‘ri keladigan chastota yo‘q: ertaga uchadigan turni yarim yillik kursdan ko‘proq eslatsa bo‘ladi.',
      'Chastota oshib, natija tushsa, reklama eskiryapti: u ko‘ndira oladigan odamlar allaqachon javob bergan. Avval davrga qara: balki shunchaki bayramdir. Gap bunda bo‘lmasa, eski rasmga yangi ramka emas, yangi g‘oya sinab ko‘r.',
    ],
    '9000 ko‘rsatish : 3000 kishi = chastota 3',
    [
      makeInput(
        'Sayohat agentligining reklamasi 12 000 marta chiqdi, uni 4000 kishi ko‘rdi. Chastotasi nechaga teng? Faqat sonni yoz',
        ['3'],
        '12 000 : 4000 = 3. Bu o‘rtacha son: kimdir reklamani bir marta, kimdir yetti marta ko‘rgan.',
      ),
      makeChoice(
        'Avtomaktab o‘z reklamalarining mart va aprel natijalarini solishtirdi. Qaysi reklama eskirgan?',
        [
          '«Parkovka»: chastota 2 va 5, ariza 20 va 8 ta',
          '«Tungi yo‘l»: chastota 2 va 2, ariza 20 va 9 ta',
          '«Birinchi kun»: chastota 2 va 5, ariza 20 va 21 ta',
          '«Imtihon»: chastota 5 va 5, ariza 20 va 19 ta',
        ],
        0,
        'Faqat «Parkovka»da chastota oshib, arizalar kamaygan. «Tungi yo‘l» avvalgidan ko‘p chiqmayapti, sababni boshqa joydan izlash kerak.',
      ),
      makeChoice(
        'Dekabrning oxirgi haftasida til markaziga ariza ikki barobar kam keldi. Chastota avvalgidek, 2. Ishni nimadan boshlash kerak?',
        [
          'O‘tgan yilgi shu hafta bilan solishtirish',
          'O‘sha odamlarga yangi video olish',
          'O‘sha videoni boshqa odamlarga ko‘rsatish',
          'O‘sha videoni ikki barobar kam ko‘rsatish',
        ],
        0,
        'Bayram oldidan o‘qishga kam odam boradi. Chastota oshmagan, demak, videoda ayb yo‘qqa o‘xshaydi.',
      ),
      makeInput(
        'Fotograf o‘z reklamasini 1500 kishi o‘rtacha 4 martadan ko‘rishini istaydi. Buning uchun nechta ko‘rsatish kerak? Faqat sonni yoz',
        ['6000'],
        '1500 × 4 = 6000. Qamrovni chastotaga ko‘paytirsang, ko‘rsatishlar chiqadi.',
      ),
      makeMatch(
        'Optika xodimi reklama haqida gapiryapti. Har bir gapi nima haqida?',
        [
          ['Ko‘rsatishlar', '«Bir haftada 8000 marta chiqdi»'],
          ['Qamrov', '«Uni 2000 ta har xil odam ko‘rdi»'],
          ['Chastota', '«Har biriga 4 martadan to‘g‘ri keladi»'],
          ['Eskirish', '«Uni borgan sari ko‘p ko‘rishadi-yu, kam yozilishadi»'],
        ],
        '8000 : 2000 = 4. Ko‘rsatish, qamrov va chastota bir-biriga bog‘liq, eskirganini esa faqat avvalgi davr bilan solishtirib bilasan.',
      ),
    ],
  ),
  makeLesson(
    'Odamlar qayerda yo‘qoladi',
    [
      'Savdogacha bo‘lgan yo‘l voronkaga o‘xshaydi: ko‘rsatish, klik, ariza, savdo. Qaysi qadamda odam odatdagidan ko‘p yo‘qolganiga qara. Klik bor-u, ariza yo‘qmi? Sahifani, taklifni va kerakli odamlarni chaqirayotganingni tekshir. Ariza ko‘p-u, sotib olgan kam bo‘lsa, telefonda ularga nima deyishayotganini eshitib ko‘r.',
      'Teng muddatlarni solishtir va arizalarni bir xil usulda sana. Turni haftalab o‘ylashadi, savdolarning bir qismini esa hisoblagichlar ko‘rmaydi. Yangi reklamadan keyin savdo oshgan bo‘lsa, sababi reklama bo‘lmasligi ham mumkin: balki ta’til boshlangandir.',
    ],
    'Klik 200 ta edi, 400 ta bo‘ldi, ariza esa o‘sha 10 ta: sahifaga va kim bosayotganiga qara',
    [
      makeChoice(
        'Avtomaktabda aprelda 20 000 ta ko‘rsatish, 400 ta klik, 40 ta ariza va 20 ta to‘lov bo‘ldi. May oyida 20 000 ta ko‘rsatish, 400 ta klik, 40 ta ariza va 5 ta to‘lov. Avval nimani tekshirish kerak?',
        ['Arizalarga qanday javob berilishini', 'Reklamaning ko‘rinishini', 'Sahifaning qanday tuzilganini', 'Auditoriya qanday tanlanganini'],
        0,
        'Arizagacha hammasi avvalgidek, odamlar undan keyin yo‘qolyapti. Balki ularga faqat uchinchi kuni qo‘ng‘iroq qilishayotgandir.',
      ),
      makeChoice(
        'Sayohat agentligiga aprelda 50 ta anketa va 30 ta xabar, may oyida 45 va 35 ta keldi. Aprelda ariza deb faqat anketalar sanaldi, may oyida ikkalasi ham. Arizalar soni aslida qanday o‘zgargan?',
        ['O‘zgarmagan', '30 taga oshgan', '35 taga oshgan', '5 taga kamaygan'],
        0,
        '50 + 30 = 80, 45 + 35 = 80. Hisobotdagi 30 talik o‘sish boshqacha sanashgani uchun chiqqan, xolos.',
      ),
      makeOrder(
        'Kelin telefonida lentani varaqlayapti. Ko‘rsatishdan savdogacha qadamlarni tartib bilan ter',
        ['Lentada fotograf reklamasi chiqdi', 'Kelin uni bosib, albomni ochdi', 'U 12-iyun bo‘shmi, deb so‘radi', 'U oldindan pul to‘ladi'],
        'Ko‘rsatish, klik, ariza, savdo. Har qadamda odam kamayib boradi.',
      ),
      makeTrueFalse(
        'Optika avgust oxirida yangi reklama yoqdi, sentabrda esa bolalar ko‘zoynagi ikki barobar ko‘p sotildi. Demak, savdoni reklama ikki barobar oshirgan.',
        false,
        'Sentabrda bolalar partaga o‘tiradi va doskani ko‘rmayotganini sezadi. Reklama qancha qo‘shganini o‘tgan sentabr bilan solishtirib bilsa bo‘ladi.',
      ),
      makeGap(
        'Til markazida hammasi avvalgidek: reklama ham, auditoriya ham, kurs ham o‘sha. Nimani tekshirish kerak?',
        'Avvalgidek bosishyapti, ariza esa birdan to‘xtadi: avval ___ och.',
        ['anketali sahifani', 'reklamadagi rasmni', 'qiziqishlar ro‘yxatini', 'chastota hisobotini'],
        0,
        'Odamlar sahifagacha kelib, o‘sha yerda tiqilib qolyapti. Balki sayt yangilangach, tugma ishlamay qolgandir.',
      ),
    ],
  ),
  makeLesson(
    'Piksel: reklamaning ko‘zi',
    [
      'Platforma klikni ko‘radi, lekin keyin nima bo‘lganini bilmaydi. Buni unga piksel, ya’ni saytingdagi kichkina kod aytadi. U hodisalarni yetkazadi: PageView — sahifani ochdi, AddToCart — savatga soldi, Lead — ariza qoldirdi, Purchase — sotib oldi. Shularga qarab tizim o‘xshash odamlarni topishni o‘rganadi va retargeting uchun auditoriya yig‘adi.',
      'Hodisa bir marta va o‘z vaqtida ishlashi kerak. Purchase «Xaridingiz uchun rahmat» sahifasiga qo‘yiladi, tugmaga emas: tugmani uch marta bosib, bir marta ham to‘lamaslik mumkin. Reklamadan oldin hodisalarni platformaning o‘z vositasida tekshir. Sayt mehmonlarini ogohlantir, qonun talab qilsa, cookie uchun rozilik so‘ra.',
    ],
    'Ariza ketdi → «Rahmat» sahifasi ochildi → Lead ishladi → tizim o‘xshash odamlarni izlaydi',
    [
      makeChoice(
        'Piksel 40 ta ariza sanadi, aslida 10 ta keldi: Lead hodisasi anketa ochilishi bilan ishlayapti. Lead qayerga ko‘chirilsin?',
        [
          'Anketa yuborilgandan keyingi sahifaga',
          'Kurs puli to‘langandan keyingi sahifaga',
          'Anketadagi «Yuborish» degan tugmaga',
          'Kurslarning narxi yozilgan sahifaga',
        ],
        0,
        'Bu sahifani faqat arizasi ketgan odam ko‘radi. Tugmani telefonini yozishni unutgan ham bosadi, kurs uchun to‘lov esa endi ariza emas.',
      ),
      makeTrueFalse(
        'Fotograf saytida Lead hodisasi sahifa ochilishi bilan ishlaydi. Bunday ma’lumotdan tizim suratga olishni band qiladiganlarni topishni o‘rganadi.',
        false,
        'U sahifa ochadiganlarni topishni o‘rganadi. Nimani ariza desang, tizim uchun ariza o‘sha.',
      ),
      makeMatch(
        'Piksel shunday hodisani yetkazdi. Odam sayohat agentligi saytida nima qilgan?',
        [
          ['PageView', 'tog‘ turi sahifasini ochgan'],
          ['AddToCart', 'ikki kishilik turni savatga solgan'],
          ['Lead', 'qo‘ng‘iroq qilishlari uchun raqamini qoldirgan'],
          ['Purchase', 'pulini to‘lab, chipta olgan'],
        ],
        'Har bir hodisa bilan sayohat yaqinlashadi. Lead — faqat ariza, orqasida hali pul yo‘q.',
      ),
      makeChoice(
        'Qonun cookie uchun rozilik so‘rashni talab qiladi. Optika saytiga kirgan odam «Rad etaman»ni bosdi. Sayt nima qilishi kerak?',
        ['U uchun pikselni yoqmaslik', 'Pikselni xaridgacha yoqmaslik', 'Pikselni yoqib, reklama bermaslik', 'Pikselni yoqib, ismini yashirish'],
        0,
        'Yo‘q degani — yo‘q: roziliksiz piksel hech narsa yig‘maydi. Xarid qilish ham, ismni yashirish ham rozilik o‘rnini bosmaydi.',
      ),
      makeOrder(
        'Til markazi o‘z saytini reklamaga tayyorlayapti. Qadamlarni tartib bilan ter',
        ['Saytga piksel qo‘yish', 'Darsga yozilish hodisasini sozlash', 'O‘zi yozilib, hodisa kelganini ko‘rish', 'Kampaniyani yoqish'],
        'Pikselsiz hodisani yetkazadigan narsa yo‘q. Tekshirilmasa, reklama bir hafta bo‘sh ma’lumotdan o‘rganishi mumkin.',
      ),
    ],
  ),
  makeLesson(
    'O‘xshash odamlar va katta budjet',
    [
      'Platformaga xaridorlaring ro‘yxatini bersang, u shularga o‘xshaganlarni topadi. Bu o‘xshash auditoriya, inglizchasi Lookalike. Ro‘yxat qanday bo‘lsa, odamlar ham shunday: pul to‘lagan 300 o‘quvchi saytni bir marta ochgan 5000 o‘tkinchidan foydaliroq.',
      'Bo‘yiga, ya’ni vertikal o‘sish mumkin: reklama o‘sha, pul ko‘proq. Yoki eniga, gorizontal: yangi auditoriyalar, shaharlar, kreativlar. Budjetni oz-ozdan, masalan, har safar 20 % ga oshir. Bir yo‘la ko‘p qo‘shsang, tizim qaytadan o‘rgana boshlashi va ariza qimmatlashishi mumkin. Har qadamdan keyin natija necha pul turganiga qara.',
    ],
    'Xaridorlar ro‘yxati → o‘xshash auditoriya → budjet kuniga 50 $ → 60 $ → 72 $',
    [
      makeChoice(
        'Til markazi bolalar guruhlariga odam yig‘yapti va o‘xshash auditoriya tuzmoqchi. Qaysi ro‘yxatni olish kerak?',
        [
          'Bolalar guruhidagi 300 o‘quvchining ota-onasi',
          'IELTS kursida o‘qigan kattalar, 600 kishi',
          'Xodimlarini o‘qitadigan kompaniyalar, 400 ta',
          'Suhbat klubining a’zolari, jami 500 kishi',
        ],
        0,
        'Hamma ro‘yxatda xaridor bor, lekin bolalar kursiga ota-ona pul to‘laydi. Odamlar boshqa bo‘lsa, ro‘yxat uzunligi yordam bermaydi.',
      ),
      makeChoice(
        'Sayohat agentligining reklamasi kuniga 50 $ bilan yaxshi ishlayapti. Endi agentlik eniga o‘smoqchi, bo‘sh puli kuniga 60 $. Qaysi qadam to‘g‘ri keladi?',
        ['Yangi shaharda reklama, 60 $', 'O‘sha reklama, kuniga 60 $', 'Yangi shaharda reklama, 200 $', 'O‘sha reklama, kuniga 200 $'],
        0,
        'Eniga o‘sish — yangi odamlarga borish. O‘sha reklamaga 60 $ berish bo‘yiga ehtiyotkorlik bilan o‘sish bo‘lardi, 200 $ esa agentlikda yo‘q.',
      ),
      makeTrueFalse(
        'Fotografda ikkita ro‘yxat bor: suratga olishni buyurtma qilgan 300 juftlik va saytga tasodifan kirgan 10 000 kishi. O‘xshash auditoriya uchun ikkinchisi yaxshi, chunki u uzunroq.',
        false,
        'Tizim yana ham ko‘p tasodifiy odam topardi. Kimni izlashni unga pul to‘lagan juftliklar ko‘rsatadi.',
      ),
      makeMatch(
        'Avtomaktabga ko‘proq o‘quvchi kerak. Uning har bir qadami nima deyiladi?',
        [
          ['Bo‘yiga o‘sish', 'o‘sha reklamaga kuniga 5 $ ko‘proq'],
          ['Eniga o‘sish', 'yangi guruh: o‘smirlarning ota-onalari'],
          ['O‘xshash auditoriya', 'o‘tgan yilgi o‘quvchilarga o‘xshaganlar'],
          ['Retargeting', 'narxlarni ochib ko‘rganlarga reklama'],
        ],
        'Bo‘yiga pul bilan, eniga yangi odamlar bilan o‘siladi. Narxlarni ochib ko‘rgan odam esa yangi emas.',
      ),
      makeInput(
        'Ko‘z tekshiruviga bitta yozilish optikaga 8 $ ga tushardi. Budjet keskin oshirilgach, 10 $ bo‘ldi. Yozilish necha foizga qimmatlashdi? Faqat sonni yoz',
        ['25'],
        '2 $ qo‘shildi, 2 : 8 × 100 = 25 %. Yangi narx bilan emas, eskisi bilan solishtiriladi.',
        'necha foiz',
      ),
    ],
  ),
]);

/**
 * The third argument of `makeUnit` holds four closing sentences, one per lesson and in lesson
 * order, so adding or moving a lesson affects that list too. Multi-line examples are template
 * literals, which keep line breaks and leading spaces; their continuation lines start at the left
 * edge because source indentation would become part of the text. `makeMulti` takes a list of
 * zero-based indexes: [0, 1, 3] leaves out option 2, the claim nobody can check. Free input lists
 * each accepted spelling, so the 1–3 second answer appears with a hyphen, with a dash, as single
 * digits and as words.
 */
const practice = makeUnit(
  'Pro targeting',
  [
    makeLesson(
      'Retargeting',
      [
        'Ko‘pchilik saytdan hech narsa olmay chiqib ketadi. Retargeting ularni qaytaradi: saytingga kirgan, videongni ko‘rgan yoki Instagramda senga yozganlarni yig‘. Ular seni biladi, shuning uchun savdo odatda arzonroqqa tushadi.',
        'Ularni qayergacha borganiga qarab ajrat: ko‘rdi, tanladi, rasmiylashtira boshladi. Qancha uzoqqa borgan bo‘lsa, reklama shuncha aniq bo‘lsin: birinchisiga o‘zingni tanit, oxirgisiga arizasini eslat. Odamni necha kun eslab turishni, ya’ni oynani ham belgila. Ko‘zoynakka bir hafta yetadi, to‘yga esa oylab tayyorlanishadi.',
      ],
      `Segment: oxirgi 7 kunda yozilishni boshlab, tugatmaganlar
Reklama: «Ko‘z tekshiruvi sizni kutyapti. Vaqtini tanlash qoldi»`,
      [
        makeChoice(
          'Odam til markazi saytida kechki guruhni tanladi, ismini yozdi va sahifani yopdi. Unga qaysi reklamani ko‘rsatish kerak?',
          [
            '«Kechki guruh chorshanba kuni boshlanadi. Arizani tugating»',
            '«Kechqurun ingliz tili. Darslarimiz qanday o‘tishini ko‘ring»',
            '«Kechqurunmi, ertalabmi? 5 daqiqada guruh tanlang»',
            '«Siz kechki guruhdasiz. Chorshanba kuni kutamiz»',
          ],
          0,
          'U guruhni tanlagan, arizani tugatish qoldi. Markazni tanitish kech, darsga kutish esa erta: u hali yozilmagan.',
        ),
        makeTrueFalse(
          'Sayohat agentligining Buxoro haqidagi videosini 600 kishi oxirigacha ko‘rdi, lekin saytiga kirmadi. Ularni ham retargeting uchun yig‘sa bo‘ladi.',
          true,
          'Videoni kim ko‘rganini platforma eslab qoladi. Bunday auditoriyaga sayt kerak emas.',
        ),
        makeOrder(
          'Avtomaktab saytiga kirganlarni eng sovug‘idan eng ilig‘iga qarab ter',
          ['Narxlar sahifasini ochgan', 'Instruktor va vaqtni tanlagan', 'Karta raqamini yoza boshlagan'],
          'Qancha ko‘p qadam bosilgan bo‘lsa, xarid shuncha yaqin. Oxirgilariga qisqa eslatma yetadi.',
        ),
        makeChoice(
          'Sayohat agentligi «qaynoq» turlarni sotadi: tanlashdan uchishgacha bir hafta bor. «Turingiz hali kutyapti» degan reklama esa odamlar ortidan yarim yil yuradi. Oyna qancha bo‘lsin?',
          ['7 kun', '30 kun', '90 kun', '180 kun'],
          0,
          'Bir haftadan keyin samolyot uchib ketadi va eslatma yolg‘onga aylanadi. 90 yoki 180 kunlik oyna to‘y fotografiga to‘g‘ri kelardi: uni uzoq tanlashadi.',
        ),
        makeMulti(
          'Optika retargeting uchun odam yig‘yapti. Kimlarni olsa bo‘ladi?',
          ['Uning saytiga kirganlarni', 'Uning videosini ko‘rganlarni', 'Unga Instagramda yozganlarni', 'Qo‘shni optikaga obuna bo‘lganlarni'],
          [0, 1, 2],
          'Qo‘shnining obunachilari ham ko‘zoynak taqar, lekin bu optika bilan ishi bo‘lmagan. Uning uchun ular sovuq auditoriya.',
        ),
        makeInput(
          'Avtomaktab saytiga 2000 kishi kirdi, hech kim yozilmadi. Retargeting ularning 3 foizini qaytardi va qaytganlarning hammasi ariza qoldirdi. Nechta ariza bo‘ldi? Faqat sonni yoz',
          ['60'],
          '2000 ning 3 foizi: 2000 × 3 : 100 = 60. Ulardan ba’zilari eslatmasiz ham qaytishi mumkin edi.',
          'son',
        ),
      ],
    ),
    makeLesson(
      'Kampaniya, guruh, e’lon',
      [
        'Reklama kabinetida uch qavat bor. Kampaniya maqsadni biladi. E’lonlar guruhi kimga, qayerda va qancha pulga ko‘rsatishni biladi. E’lon — rasm va matn. Shaharni o‘zgartirmoqchi bo‘lsang, guruhga kir, rasmni o‘zgartirmoqchi bo‘lsang, e’longa.',
        'Sinovda bitta narsani o‘zgartir. Rasm bilan auditoriyani birga almashtirsang, ariza ko‘payishi mumkin, lekin nega ko‘payganini bilmaysan. Guruhlarni ham urchitaverma: o‘nta och guruh ikkita to‘q guruhdan yomonroq o‘rganadi.',
      ],
      `Kampaniya: sinov darslari
├─ Guruh: 18–25 yosh, Toshkent
│  ├─ E’lon: «Parkovka»
│  └─ E’lon: «Birinchi kun»
└─ Guruh: o‘xshash auditoriya`,
      [
        makeOrder(
          'Sayohat agentligi reklama kabinetini tartibga soldi. Darajalarni yuqoridan pastga qarab ter',
          ['«Yozgi turlar savdosi» kampaniyasi', '«Ota-onalar, Toshkent» guruhi', '«Qumdan qasr» e’loni'],
          'Avval maqsad, keyin odamlar, keyin rasm. Bitta guruhda bir nechta e’lon bo‘lishi mumkin.',
        ),
        makeMatch(
          'Optika o‘z reklamasini o‘zgartiryapti. Bu qaysi darajada qilinadi?',
          [
            ['Kampaniya', 'endi klik emas, yozilish kerak'],
            ['Guruh', 'endi 40–60 yoshdagilarni chaqiramiz'],
            ['E’lon', 'endi rasmda qizil oprava turadi'],
          ],
          'Kampaniyada maqsad, guruhda odamlar va pul turadi, e’lon esa ekranda ko‘rinadigan narsa.',
        ),
        makeTrueFalse(
          'Til markazi kursga talabalarni chaqirardi, endi o‘sha reklamani ularning ota-onasiga ham ko‘rsatmoqchi. Maqsad o‘sha, lekin yangi auditoriya uchun yangi kampaniya kerak.',
          false,
          'O‘sha kampaniyada ikkinchi guruh ochish yetadi. Yangi kampaniya yangi maqsad uchun kerak bo‘ladi.',
        ),
        makeChoice(
          'Fotografning birinchi guruhi: 20–25 yoshli kelinlar, «Raqs» rasmi, kuniga 10 $. Endi faqat yoshni sinamoqchi. Ikkinchi guruh qanday bo‘lsin?',
          ['26–30 yosh, «Raqs», 10 $', '26–30 yosh, «Uzuk», 10 $', '26–30 yosh, «Raqs», 20 $', '20–25 yosh, «Uzuk», 10 $'],
          0,
          'Faqat yosh farq qiladi. Rasm yoki budjet ham almashsa, natijani tushuntirib bo‘lmaydi.',
        ),
        makeGap(
          'Optika eng yaxshi rasmni topib bo‘ldi, endi nima ko‘proq jalb qilishini sinayapti: chegirmami yoki sovg‘ami? Ikkita reklamada nima har xil bo‘lishi kerak?',
          'Bu sinovda ___ o‘zgartiramiz.',
          ['faqat taklifni', 'faqat rasmni', 'taklif va rasmni', 'rasm va sarlavhani'],
          0,
          'Taklif sinalyapti, o‘sha o‘zgaradi. Rasm ham har xil bo‘lsa, chegirma nega yutganini tushuntirib bo‘lmaydi.',
        ),
        makeChoice(
          'Sayohat agentligi kampaniyasida ikkita guruh, har birida uchtadan e’lon bor. Birinchi guruh endi Toshkentda emas, Samarqandda chiqsin, ikkinchisi esa o‘zgarmasin. Shahar qayerda almashtiriladi?',
          ['Birinchi guruhda', 'Uning uchta e’lonida', 'Butun kampaniyada', 'Kabinet sozlamalarida'],
          0,
          'Shahar guruhda turadi, shuning uchun uchala e’lon uchun bir yo‘la almashadi. E’lonning o‘zida shahar yo‘q.',
        ),
      ],
    ),
    makeLesson(
      'Reels va Stories reklamasi',
      [
        'Barmoq videoni o‘tkazib yuboradi yoki to‘xtaydi, buni u 1–3 soniyada hal qiladi. Shu vaqt ichida ko‘rsatganing xuk (hook) deyiladi: savol, kutilmagan kadr yoki darrov natija. Butun ekranni egallagan logotip hali birorta barmoqni to‘xtatmagan.',
        'Oddiy videoga o‘xshagan reklama yaxshiroq ishlaydi. Bunday videoni mijozning o‘zi telefonida suratga olishi ham mumkin, bu UGC deyiladi. Subtitr qo‘y, ko‘pchilik ovozsiz ko‘radi. Oxirida nima qilishni ayt: bu chaqiriq, ya’ni CTA.',
      ],
      `0–2 s: «Birinchi darsda mashinam 11 marta o‘chib qoldi»
2–12 s: instruktor ravon qo‘zg‘alishni ko‘rsatadi
12–15 s: «Sinab ko‘ring: birinchi mashg‘ulot bepul»`,
      [
        makeChoice(
          'Fotograf videoni boshlashning to‘rtta yo‘lini o‘ylab topdi. Qaysi birida avval natija ko‘rsatiladi?',
          [
            'Juftlik tayyor albomga qarab yig‘layapti',
            'Dron kelinning guldastasini quvib ketyapti',
            '«Siz ham rasmga tushishni yomon ko‘rasizmi?»',
            'Fotograf ertalab 6 da sumkasini yig‘yapti',
          ],
          0,
          'Suratga olishni albom uchun buyurtma qilishadi. Dron hayron qoldiradi, savol ilintiradi, sumka esa hali tayyorgarlik.',
        ),
        makeTrueFalse(
          'Tur reklamasi Stories’da chiqadi, ko‘pchilik uni avtobusda ovozsiz ko‘radi. Subtitr bo‘lsa, boshlovchi aytgan narxni ko‘proq odam bilib oladi.',
          true,
          'Subtitr bo‘lmasa, ular boshlovchining og‘zi ochilib-yopilayotganini ko‘rardi, xolos.',
        ),
        makeOrder(
          'Optika videosini yig‘: xuk, asosiy qism, chaqiriq',
          ['«Kechasi yo‘l belgilari xira ko‘rinadimi?»', 'Usta linzani almashtiradi va belgi tiniqlashadi', '«Tekshiruv vaqtini tanlang»'],
          'Savol to‘xtatadi, linza ishontiradi, chaqiriq nima qilishni aytadi. Birinchisi bo‘lmasa, qolganini hech kim ko‘rmaydi.',
        ),
        makeMatch(
          'Til markazi o‘z reklamasini qismlarga ajratyapti. Qaysi biri nima?',
          [
            ['Xuk', '«Siz bu xatoni har kuni qilasiz»'],
            ['UGC', 'o‘quvchi darsni telefonida videoga olgan'],
            ['CTA', '«Sinov darsiga yoziling»'],
            ['Ijtimoiy isbot', '«Bu yil bizda 840 kishi o‘qiyapti»'],
          ],
          'Xuk boshlaydi, CTA tugatadi. UGC darsni kim videoga olganini aytadi, 840 kishi esa boshqalar allaqachon ishonganini ko‘rsatadi.',
        ),
        makeChoice(
          'Avtomaktab videosi yaxshi savol bilan boshlanadi va 3-soniyagacha deyarli hamma qoladi. Keyin 5 soniya logotip aylanadi, odamlar esa ketib qoladi. Nimani o‘zgartirish kerak?',
          [
            'Xukdan keyin darrov chiqadigan kadrni',
            'Xukda beriladigan boshlang‘ich savolni',
            'Video oxirida aytiladigan chaqiriqni',
            'Videoni ko‘radigan auditoriyani',
          ],
          0,
          'Xuk ishini qildi, chaqiriqgacha esa hech kim yetib bormadi. Logotip o‘rniga savolning javobini ko‘rsatish kerak.',
        ),
        makeInput(
          'Fotograf Reels uchun reklama tayyorlayapti. Xuk tomoshabinni necha soniyada to‘xtatishi kerak? Raqam bilan yoz',
          ['3', '2', 'uch', 'uchta', '1-3', '1–3', '1–3 soniya', '1–3 soniyada'],
          'Xukka 1–3 soniya bor. Albom o‘ninchi soniyada chiqsa, uni kam odam ko‘radi.',
          'necha soniya',
        ),
      ],
    ),
    makeLesson(
      'Reklama nega rad etildi',
      [
        'Reklama chiqishidan oldin uni platforma tekshiradi. Odatda aniq natija va’dasi, tananing «oldin va keyin» rasmlari, shaxsiy narsaga ishora («Semirib ketdingizmi?») va taqiqlangan tovarlar rad etiladi. Qoidalar har xil va o‘zgarib turadi, shuning uchun ularni platformaning o‘zidan o‘qi.',
        'Rad etilgani falokat emas. Sababini o‘qi, aynan o‘shani tuzat va qayta yubor. O‘sha narsani yana va yana yuborish yomon: qoida qayta-qayta buzilsa, butun akkaunt yopilishi mumkin.',
      ],
      `Rad etiladi: «30 kunda inglizcha gapirasiz, kafolat beramiz»
Mumkin: «Ingliz tili noldan. Birinchi dars bepul»`,
      [
        makeChoice(
          'Platforma optikaning to‘rtta reklamasini rad etdi, har birining sababi boshqa. Qaysi biri shaxsiy narsaga ishora qilgani uchun rad etilgan?',
          [
            '«Ko‘zingiz yaxshi ko‘rmaydi. Ko‘zoynak taqing»',
            '«7 kunda burgutday ko‘rasiz, kafolat beramiz»',
            '«Mijozimiz yuzi linzadan oldin va keyin»',
            '«Charchagan ko‘zga dori, retsept shart emas»',
          ],
          0,
          'Reklama odamga uning nimasi yomonligini aytyapti. Qolganlari natija va’da qiladi, «oldin va keyin»ni solishtiradi va dori sotadi.',
        ),
        makeTrueFalse(
          'O‘tgan yili avtomaktabning hamma o‘quvchisi imtihondan o‘tdi. Shunday bo‘lsa ham, «Birinchi urinishda o‘tasiz, kafolat beramiz» degan reklama rad etilishi mumkin.',
          true,
          'O‘tgan yilgi natija keyingi o‘quvchi ham o‘tishini bildirmaydi. Necha kishi o‘tganini yozsa bo‘ladi.',
        ),
        makeOrder(
          'Sayohat agentligining reklamasi rad etildi. Qadamlarni tartib bilan ter',
          ['Qaysi qoida buzilganini o‘qish', 'O‘sha joyini tuzatish', 'Tekshiruvga qayta yuborish'],
          'Tavakkaliga tuzatilsa, yaxshi joyi buzilib, yomoni qolib ketishi mumkin.',
        ),
        makeMulti(
          'Sayohat agentligi tur reklamasini tayyorlayapti. Tekshiruvdan o‘tishiga nima yordam beradi?',
          [
            'Narx tur sahifasidagi bilan bir xil',
            'Rasmda odamlar boradigan mehmonxonaning o‘zi',
            '«Hayotingizdagi eng zo‘r dam olish» degan yozuv',
            'Chegirmaning shartlari yonida yozilgan',
          ],
          [0, 1, 3],
          'Narxni, mehmonxonani va shartlarni tekshirsa bo‘ladi. Bu hayotdagi eng zo‘r dam olishmi, buni hech kim tekshira olmaydi.',
        ),
        makeChoice(
          'Fotograf reklamasi: «Suratga olish 90 $. Qotib turmaysiz, kulasiz». Sahifada narx 120 $. Platforma: «Reklamadagi va’da sahifaga mos emas», deb yozdi. Nimani tuzatish kerak?',
          ['Reklamadagi narxni', 'Kulish haqidagi gapni', 'Reklamadagi rasmni', 'Sahifaning nomini'],
          0,
          '90 $ va’da qilib, 120 $ so‘rashyapti: platforma ham shuni yozgan. Kulish va rasm haqida u hech narsa demagan, ular qolsa bo‘ladi.',
        ),
        makeGap(
          'Til markazi diplom ham, sertifikat ham bermaydi va birovning yutug‘iga kafil bo‘la olmaydi. Sarlavhani shunday tugatki, tekshiruvdan o‘tsin',
          '«Ingliz tili noldan: ___»',
          ['birinchi dars bepul', 'universitet diplomi', 'bir oyda gapirasiz', 'hammaga sertifikat'],
          0,
          'Bepul darsni markaz aniq beradi. Diplom, sertifikat va bir oyda gapirish esa u bajara olmaydigan va’dalar.',
        ),
      ],
    ),
  ],
  [
    'Odam xaridga qancha yaqinlashgan bo‘lsa, eslatma shuncha aniq bo‘lsin',
    'Kampaniyada maqsad, guruhda odamlar va pul, e’londa rasm; sinovda bitta narsani o‘zgartir',
    'Xukka 1–3 soniya bor',
    'Rad etilgan reklamani qayta yuborishdan oldin sababini tuzat',
  ],
);

/**
 * These lessons have no example, yet `undefined` is passed to keep the tasks in the fourth
 * position. Accepted sums are bare digits, '50000', although the texts print 50 000. Scaling is
 * judged by added sales, not the average: going from 1 000 000 to 1 400 000 brings 4 more sales at
 * 100 000 each, a loss of 20 000 when a sale earns 80 000, while the average stays near 58 000.
 * Repeat purchases change the verdict: 3 × 100 000 covers a cost of 150 000. In the attribution
 * task a view on 2 May misses a purchase on 5 May, since views count for one day.
 */
const algorithm = makeUnit(
  'Algoritm bilan birga',
  [
    makeLesson(
      'Bu kimning savdosi',
      [
        'Odam tur reklamasini dushanba kuni bosdi, pulini payshanba kuni to‘ladi. Savdo reklamaga yoziladimi? Buni atributsiya oynasi hal qiladi. Meta’da u odatda shunday: klikdan keyin 7 kun, ko‘rgandan keyin 1 kun, lekin sozlamada tekshirib ol. Google Analytics o‘z qoidasi bilan sanaydi, CRM esa to‘lovni kutadi. Shuning uchun uchta hisobotda uch xil son chiqadi va bu normal.',
        'Algoritmdan pulga yaqinroq narsani so‘ra: klik so‘rasang, bosishni yaxshi ko‘radiganlarni topadi. Lekin unga misol kerak. Meta tavsiyasiga ko‘ra, e’lonlar guruhi o‘rganishi uchun haftasiga 50 tacha shunday hodisa kerak. Xarid buncha ko‘p emasmi? Ko‘proq bo‘ladigan qadamni, masalan rasmiylashtirishni boshlashni tanla.',
      ],
      undefined,
      [
        makeChoice(
          'Sayohat agentligining oynasi: klikdan keyin 7 kun, ko‘rgandan keyin 1 kun. To‘rt kishi tur sotib oldi. Kimning xaridi reklamaga yozilmaydi?',
          ['2-mayda ko‘rdi, 5-mayda oldi', '2-mayda ko‘rdi, 3-mayda oldi', '2-mayda bosdi, 5-mayda oldi', '2-mayda bosdi, 8-mayda oldi'],
          0,
          'Ko‘rganiga 3 kun bo‘lgan, oyna esa 1 kunlik. Bosganga 7 kun beriladi, 8-maydagi xarid ham ulguradi.',
        ),
        makeChoice(
          'Til markazining reklamasi bir haftada 900 ta klik berdi. Anketani 120 kishi ochdi, 60 kishi yubordi, 8 kishi pul to‘ladi. O‘rganish uchun haftasiga 50 tacha hodisa kerak. Qaysi hodisani tanlash kerak?',
          ['Anketani yuborish', 'Kurs pulini to‘lash', 'Anketani ochish', 'Reklamani bosish'],
          0,
          'To‘lov pulga eng yaqin, lekin 8 ta misol kam. Yuborilgan anketa 60 ta, yetarli bo‘lganlar ichida pulga eng yaqini shu.',
        ),
        makeTrueFalse(
          'Reklama fotografga nechta buyurtma keltirdi? Meta hisobotida 14 ta, Google Analytics’da 9 ta, CRM’da 11 ta. Demak, kamida bitta dastur buzilgan.',
          false,
          'Har birining o‘z qoidasi bor: biri ko‘rganlarni ham sanaydi, biri faqat kliklarni, yana biri pulni kutadi. Sonlar bir xil chiqishi shart emas.',
        ),
        makeInput(
          'Avtomaktabning e’lonlar guruhi bir haftada 35 kishini yozdirdi va hali o‘rganyapti. Meta haftasiga nechta hodisa bo‘lishini tavsiya qiladi? Faqat sonni yoz',
          ['50'],
          'Meta’ning mo‘ljali — bitta guruhga haftasiga 50 tacha hodisa. Bu yerda 15 tacha yetmayapti.',
        ),
        makeMatch(
          'Optika algoritmdan nima so‘rashni o‘ylayapti. U har safar kimlarni topadi?',
          [
            ['Klik', 'duch kelgan narsani bosadiganlarni'],
            ['Video ko‘rish', 'videoni oxirigacha ko‘radiganlarni'],
            ['Ariza', 'anketa to‘ldirishdan erinmaydiganlarni'],
            ['Xarid', 'internetda tez-tez pul to‘laydiganlarni'],
          ],
          'Hammasi ko‘zoynak taqsa ham, bular har xil odamlar. Algoritm aytilganini so‘zma-so‘z bajaradi.',
        ),
        makeChoice(
          'Sayohat agentligida 5 ta e’lonlar guruhi bor, har biri haftasiga 10 ta ariza beradi. Bitta guruhga 50 tacha kerak, pul esa ko‘paymaydi. Nima qilish kerak?',
          ['5 ta guruhni bitta qilish', '5 ta guruhni ikkita qilish', '5 ta guruhda rasmni almashtirish', '5 ta guruhga oltinchisini qo‘shish'],
          0,
          '5 × 10 = 50: bitta guruhga misol yetadi. Ikkita bo‘lsa, har biriga 25 tacha tegadi, oltinchisi esa qolganlarining pulini tortib oladi.',
        ),
        makeMulti(
          'Meta hisobotida avtomaktabga 30 ta to‘lov bor, CRM’da esa 22 ta. Farq nimadan chiqishi mumkin?',
          [
            'Meta reklamani faqat ko‘rganlarni ham sanagan',
            'Sahifani yangilaganlarda hodisa ikki marta ishlagan',
            'Ba’zilar pulini qaytarib olgan, CRM ularni ayirgan',
            'Reklama Reels’da ham, Stories’da ham chiqqan',
          ],
          [0, 1, 2],
          'Ko‘rganlar va takrorlar bir hisobotga to‘lov qo‘shadi, qaytarilgan pul boshqasidan ayiriladi. Reklama qayerda chiqqani sanoqni o‘zgartirmaydi.',
        ),
      ],
    ),
    makeLesson(
      'Tugmani emas, g‘oyani sina',
      [
        'Hozir algoritm auditoriyani ko‘pincha sensiz tanlaydi. Kimni chaqirishni unga kreativ aytadi: chorrahadan qo‘rqish haqidagi videoni chorrahadan qo‘rqadiganlar ko‘radi. Shuning uchun har xil g‘oyalarni sina: boshqa taklif, boshqa dard, boshqa format, boshqa birinchi kadr. Qizil tugma o‘rniga ko‘k tugma — g‘oya emas.',
        'Halol sinovda ikkala variant bir-biriga o‘xshash odamlarga, teng pul bilan va bir xil kunlarda ko‘rsatiladi, faqat bitta narsa farq qiladi. Meta’ning A/B testi odamlarni shunday ajratadiki, har kim faqat bitta variantni ko‘radi. Yetarli konversiya yig‘ilguncha kut va CPA’ni solishtir: baland CTR faqat reklamani bosishayotganini aytadi.',
      ],
      undefined,
      [
        makeChoice(
          'Avtomaktab yangi o‘quvchilardan nimadan qo‘rqishini so‘radi. Eng ko‘pi: svetoforda mashina o‘chib qoladi, orqadagilar esa signal beradi. Qaysi sarlavha shu dardni sinaydi?',
          [
            '«Yashil yondi, mashina esa yurmayaptimi?»',
            '«Hovli tor, parkovkaga joy yo‘qmi?»',
            '«Oltigacha ishlaysiz, vaqt yo‘qmi?»',
            '«Imtihon yaqin, yo‘l esdan chiqdimi?»',
          ],
          0,
          'Yangi o‘quvchi unda o‘z qo‘rquvini taniydi. Hovli, vaqt va imtihon ham muhim, lekin ular boshqa sinovlarning g‘oyasi.',
        ),
        makeChoice(
          'Fotograf to‘rtta videoni sinab ko‘rdi. CPA bo‘yicha qaysi biri yutdi?',
          [
            '«Fata»: CTR 1 %, 1 200 000 so‘m, 10 ta buyurtma',
            '«Raqs»: CTR 4 %, 600 000 so‘m, 3 ta buyurtma',
            '«Ko‘z yoshi»: CTR 2 %, 900 000 so‘m, 6 ta buyurtma',
            '«Uzuk»: CTR 3 %, 400 000 so‘m, 2 ta buyurtma',
          ],
          0,
          'Bitta buyurtma 1 200 000 : 10 = 120 000 so‘mga tushdi. «Raqs»ni hammadan ko‘p bosishgan, lekin unda buyurtma 200 000 turgan.',
        ),
        makeTrueFalse(
          'Sayohat agentligi dengiz rasmini dushanbadan jumagacha, tog‘ rasmini dam olish kunlari ko‘rsatdi. Tog‘ ko‘proq ariza keltirdi. Demak, ta’tilda odamlar dengizdan ko‘ra tog‘ga borishni afzal ko‘radi.',
          false,
          'Dam olish kunlari odamlarning ta’til tanlashga vaqti ko‘proq, xolos. Ikkala rasm bir xil kunlarda chiqishi kerak.',
        ),
        makeInput(
          'Optika videoga 1 200 000 so‘m sarfladi va u orqali 24 ta ko‘zoynak sotdi. Bitta savdoga necha so‘mlik reklama to‘g‘ri keladi? Faqat sonni yoz',
          ['50000'],
          '1 200 000 : 24 = 50 000. Bu CPA: xarajat savdolarga bo‘linadi.',
          'summa',
        ),
        makeMulti(
          'Til markazi bitta videoning ikki xil birinchi kadrini solishtiryapti. Nima bir xil bo‘lishi kerak?',
          ['Budjet', 'Chiqadigan kunlari', 'Auditoriya', 'Birinchi kadr'],
          [0, 1, 2],
          'Sinalayotgani birinchi kadrning o‘zi, u farq qilishi kerak. Qolgani teng tursa, hech qaysi tomonga yon bosmaydi.',
        ),
        makeMatch(
          'Optika videosini qismlarga ajrat. Har bir qism qaysi ishni bajaradi?',
          [
            ['Birinchi kadr', 'o‘tkazib yuborishga qo‘ymaydi'],
            ['Taklif', 'mahsulot va shartlarni aytadi'],
            ['Mijoz fikri', 'shubhani yo‘qotadi'],
            ['Chaqiriq', 'keyingi qadamni ko‘rsatadi'],
          ],
          'Videoni darrov o‘tkazib yuborishsa, birinchi kadrni o‘zgartir. Oxirigacha ko‘rib, keyin ketishsa, taklif yoki chaqiriqni tekshir.',
        ),
        makeChoice(
          'Fotograf ikkita videoni bitta guruhga qo‘ydi, kechgacha Meta pulning deyarli hammasini birinchisiga berdi. Endi ularni halol solishtirmoqchi. Videolarni qanday ko‘rsatish kerak?',
          [
            'Har kimga bittasini, bir xil kunlarda',
            'Har kimga bittasini, har xil kunlarda',
            'Har kimga ikkalasini, bir xil kunlarda',
            'Har kimga ikkalasini, navbat bilan',
          ],
          0,
          'A/B testi shunday bo‘ladi: har kim faqat bitta videoni ko‘radi, kunlar esa umumiy. Ikkalasini ko‘rgan odam qaysi biri tufayli buyurtma berganini bilib bo‘lmaydi.',
        ),
      ],
    ),
    makeLesson(
      'Advantage+ va stavkalar',
      [
        'Advantage+ ishlaganda Meta odamlarni, chiqadigan joyni, rasm va matn juftini sensiz tanlaydi. Sening ishing — kuchli g‘oyalar, to‘g‘ri hodisalar va toza ma’lumot. Noto‘g‘ri telefon raqamlarini ham ariza deb yetkazsang, tizim yana shunday raqamlarni topadi. Katta o‘zgarish (budjet, auditoriya, hodisa, kreativ) o‘rganishni boshidan boshlatishi mumkin.',
        'Stavka strategiyasi nimani asrashni aytadi. «Eng past narx» butun budjetni sarflab, iloji boricha ko‘p natija oladi. «Narx chegarasi» (Cost cap) natijaning o‘rtacha narxini sen aytgan summa atrofida ushlaydi. «Maqsadli ROAS» har so‘m reklamadan keladigan tushumga, «stavka chegarasi» esa bitta auksiondagi eng katta stavkaga qaraydi. Chegara juda past bo‘lsa, reklama deyarli chiqmaydi.',
      ],
      undefined,
      [
        makeChoice(
          'Til markazi har bir yangi o‘quvchi uchun reklamaga o‘rtacha 80 000 so‘m to‘lashga tayyor. Biri qimmatroqqa, biri arzonroqqa tushishi mumkin. Buni qaysi strategiya eplaydi?',
          ['Narx chegarasi', 'Eng past narx', 'Stavka chegarasi', 'Maqsadli ROAS'],
          0,
          'U natijaning o‘rtacha narxini ushlab turadi. «Eng past narx» esa o‘quvchi 80 000 dan qimmatga tushsa ham, budjetni oxirigacha sarflaydi.',
        ),
        makeTrueFalse(
          'Sayohat agentligi Advantage+ yoqdi, endi odamlarni tizim tanlaydi. Demak, saytdagi hodisalarga qarab turishning hojati qolmadi.',
          false,
          'Tizim aynan shu hodisalarga qarab tanlaydi. Purchase xarid bo‘lmasa ham ishlayversa, tizim ishonch bilan boshqa tomonga ketadi.',
        ),
        makeMatch(
          'To‘rt tadbirkor reklamadan nima istashini aytyapti. Har biriga qaysi strategiya mos keladi?',
          [
            ['Eng past narx', '«Hammasini sarflang, ariza ko‘p bo‘lsin»'],
            ['Narx chegarasi', '«Ariza o‘rtacha 40 000 ga tushsin»'],
            ['Maqsadli ROAS', '«Har bir so‘mga 6 so‘m tushum kerak»'],
            ['Stavka chegarasi', '«Auksionda 900 dan ko‘p bermang»'],
          ],
          'Ikkita chegarani adashtirish oson. Biri natijaning o‘rtacha narxi haqida, ikkinchisi har bir auksiondagi stavka haqida.',
        ),
        makeChoice(
          'Ko‘z tekshiruviga bitta yozilish optikaga odatda taxminan 60 000 so‘mga tushadi. U narx chegarasini 20 000 qilib qo‘ydi va reklama deyarli chiqmay qoldi. Nima qilish kerak?',
          ['Chegarani 60 000 ga ko‘tarish', 'Chegarani 24 000 ga ko‘tarish', 'Budjetga 600 000 qo‘shish', 'Yana 20 kun kutib turish'],
          0,
          'Bitta yozilish 20 000 ga ham, 24 000 ga ham tushmaydi, shuning uchun tizim auksionga kirmayapti. U eski budjetni ham sarflamayapti, yangisi yordam bermaydi.',
        ),
        makeMulti(
          'Avtomaktab reklamasi nihoyat o‘rganib bo‘ldi. Qaysi o‘zgarishdan keyin u qaytadan boshlashi mumkin?',
          ['Budjet uch barobar oshdi', 'Ariza o‘rniga to‘lov tanlandi', 'Hamma video yangisiga almashdi', 'Kampaniyaga boshqa nom berildi'],
          [0, 1, 2],
          'Nomni faqat xodimlar ko‘radi. Pul, hodisa va video esa vazifaning o‘zini o‘zgartiradi, eski tajriba unga yaxshi to‘g‘ri kelmaydi.',
        ),
        makeGap(
          'Sayohat agentligi reklamaga ketgan har bir so‘m besh so‘m tushum bo‘lib qaytishini istaydi. Qaysi strategiyani tanlash kerak?',
          'Maqsadli ___: 1 so‘m reklamaga 5 so‘m tushum',
          ['ROAS', 'CTR', 'CPM', 'CPC'],
          0,
          'ROAS tushumni reklama xarajati bilan solishtiradi. CTR kliklar haqida, CPM va CPC esa ko‘rsatish va klik narxi.',
        ),
        makeChoice(
          'Fotograf faqat Samarqandda ishlaydi. 100 ta arizadan 60 tasi boshqa shaharlardan, ular ko‘payib boryapti. Hammasi telefonga javob beradi. Meta’ga kerakli hodisa sifatida nimani yetkazish kerak?',
          ['Samarqanddan kelgan arizalarni', 'Raqami to‘g‘ri bo‘lgan arizalarni', 'Oxirgisigacha hamma arizalarni', 'Samarqanddan qilingan kliklarni'],
          0,
          'Tizim kim haqida xabar olsa, shunga o‘xshaganlarni izlaydi. Yuzta arizaning hammasida raqam to‘g‘ri, klik esa hali ariza emas.',
        ),
      ],
    ),
    makeLesson(
      'O‘sishni qayerda to‘xtatish kerak',
      [
        'Faqat o‘zini oqlaydigan reklamani kengaytir. Bo‘yiga: budjetni oz-ozdan oshir. Eniga: yangi auditoriya, shahar, chiqadigan joy, format va yangi kreativlar ol. Birinchi bo‘lib taklifingga eng muhtoj odamlar javob beradi, qolganlarini ko‘ndirish qiyinroq. Shuning uchun budjet oshgan sari har bir yangi savdo odatda avvalgisidan qimmatga tushadi.',
        'Qo‘shilgan savdolarning CPA’sini alohida hisobla: har biri necha pulga tushdi? Budjet 1 000 000 so‘m edi, 1 400 000 bo‘ldi, savdo 20 ta edi, 24 ta bo‘ldi. To‘rtta yangi savdoning har biri 100 000 so‘mga tushdi. Savdo 80 000 foyda bersa, har bir yangisida 20 000 yo‘qotasan, o‘rtacha son esa hali chiroyli. Mijoz yana kelib xarid qiladigan bo‘lsa, gap boshqa.',
      ],
      undefined,
      [
        makeChoice(
          'Sayohat agentligi CPA va turdan keladigan foydani so‘mda yozdi. Har bir turni bir marta olishadi. Qaysi reklamani kengaytirish kerak?',
          [
            '«Tog‘»: CPA 200 000, foyda 320 000',
            '«Dengiz»: CPA 300 000, foyda 250 000',
            '«Shaharlar»: CPA 150 000, foyda 140 000',
            '«Sanatoriy»: CPA 400 000, foyda 390 000',
          ],
          0,
          'Xarajatidan ko‘p foyda berayotgani faqat «Tog‘»: 320 000 − 200 000 = 120 000. «Shaharlar»da CPA eng past, lekin u ham foydadan katta.',
        ),
        makeMatch(
          'Til markazi o‘z reklamasini kengaytiryapti. U har safar nimani qo‘shdi?',
          [
            ['Budjet', 'kuniga 500 000 o‘rniga 600 000'],
            ['Geografiya', 'Toshkent yoniga Samarqand va Buxoro'],
            ['Auditoriya', 'talabalardan tashqari ota-onalari ham'],
            ['Format', 'o‘sha taklif video qilib olindi'],
          ],
          'Budjet bo‘yiga, qolganlari eniga o‘sish. Bittadan qo‘shilsa, nima ishlagani ko‘rinadi.',
        ),
        makeTrueFalse(
          'Avtomaktab 2 000 000 so‘mlik reklamadan 40 o‘quvchi oldi. Demak, 20 000 000 so‘mga 400 o‘quvchi oladi.',
          false,
          'Haydashni o‘rganmoqchi bo‘lgan shuncha odam yaqin atrofda topilmasligi mumkin. Borgan sari har bir yangi o‘quvchi qimmatlashadi.',
        ),
        makeChoice(
          'Til markazi budjetni 2 000 000 so‘mdan 3 000 000 ga ko‘tardi. O‘quvchi 40 ta edi, 50 ta bo‘ldi. Har bir qo‘shilgan o‘quvchi necha so‘mga tushdi?',
          ['100 000', '60 000', '50 000', '75 000'],
          0,
          '1 000 000 qo‘shildi va yana 10 o‘quvchi keldi: 1 000 000 : 10 = 100 000. 60 000 — ellik kishining o‘rtacha narxi.',
        ),
        makeMulti(
          'Fotograf har hafta budjetni oshiryapti. Qaysi xabarlar to‘xtash vaqti kelganini aytadi?',
          [
            'Yangi buyurtma keltirganidan qimmatga tushyapti',
            'Chastota oshyapti, buyurtma esa ko‘paymayapti',
            'Kuzgacha birorta bo‘sh shanba qolmadi',
            'Buyurtma avvalgi narxga tushyapti',
          ],
          [0, 1, 2],
          'Narx oshmagan bo‘lsa, yana o‘ssa bo‘ladi. Yo‘q shanbalarni sotish esa yomon fikr yig‘ishning eng oson yo‘li.',
        ),
        makeChoice(
          'Qo‘shimcha xaridor optikaga 150 000 so‘mga tushadi. Bitta xarid 100 000 foyda beradi, xaridor esa bir yilda 3 marta xarid qiladi. Optika bir yil kuta oladi. O‘sishda davom etsinmi?',
          [
            'Ha: u bir yilda 300 000 keltiradi',
            'Ha: birinchi xarid reklamani qoplaydi',
            'Yo‘q: har biridan 50 000 yo‘qotadi',
            'Ha: u bir yilda 450 000 keltiradi',
          ],
          0,
          '3 × 100 000 = 300 000, bu xarajatdan ikki barobar ko‘p. Birinchi xaridda rostdan ham zarar bor, lekin undan keyin yana ikkitasi keladi.',
        ),
        makeInput(
          'Har bir qo‘shimcha tur uchun sayohat agentligi reklamaga 365 000 so‘m sarflaydi, turning foydasi esa 290 000. Har bir shunday turda necha so‘m yo‘qoladi? Faqat sonni yoz',
          ['75000'],
          '365 000 − 290 000 = 75 000. Avvalgi budjetga qaytish vaqti keldi.',
          'summa',
        ),
      ],
    ),
  ],
  [
    'Hisobotlar har xil sanaydi, algoritmga esa pulga yaqin misollar kerak',
    'Har xil g‘oyalarni teng sharoitda sina va CPA bo‘yicha tanla',
    'Tizim kim haqida xabar olsa, shunga o‘xshaganlarni izlaydi: hodisalarga qarab tur',
    'Qo‘shimcha savdo xarajatidan ko‘p keltirsa, o‘saver',
  ],
);

/**
 * The array order is the course order: basics, measuring, practice, then algorithms. The last unit
 * relies on the earlier ones, for instance on CPA from the first and on events such as Purchase
 * from the second. The id has to stay equal to the `target` key in loaders.ts and to the `course`
 * field of the glossary entries, because that string is what ties the three together. The `Course`
 * annotation makes the compiler check the literal here, where it is written, and not at some later
 * point of use.
 */
const course: Course = { id: 'target', units: [firstCampaign, measuring, practice, algorithm] };

/**
 * The default export is what the `uz` loader delivers under `default`, so the local name can
 * change freely but the kind of export cannot. A module is evaluated once, so all importers share
 * this one object, and a change made to it by one of them would be seen by the others.
 */
export default course;
