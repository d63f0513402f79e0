/*
 * Builds the whole Uzbek design course as one object while the module is being evaluated.
 * Exercises are passed into lessons, lessons into four unit constants, and the units into the
 * course object that is exported as default. Teaching text, answers and explanations sit side by
 * side in the same calls, so a changed fact usually has to be changed in the lesson text, the
 * example, the options and the explanation together. Answers are mostly recorded by position: as
 * an index, as the order of a list or as the two halves of a pair. The units must be defined
 * before the course object that reads them.
 */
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

/**
 * Four lessons of five exercises; each lesson passes a title, two paragraphs, an example and its
 * exercises, in that order. The number after the options of makeChoice is the zero-based index of
 * the right one. It is 0 throughout, so the right option must stay first unless the index moves
 * with it: for 20 px text at 1.5 the result is 20 × 1.5 = 30, and '30 px' stands at index 0.
 * makeOrder lists its steps already in the right sequence, and makeMatch keeps each correct pair
 * together, so reordering steps or swapping halves changes the answer itself.
 */
const basics = makeUnit('Interfeys asoslari', [
  makeLesson(
    'Chiroyli degani qulay degani emas',
    [
      'Lolaning tishi og‘riyapti. Klinika ilovasi chiroyli, lekin bo‘sh vaqtni ko‘rish uchun avval ro‘yxatdan o‘tish kerak. Lola ilovadan chiqib ketadi. Tugma, rang va shriftlar — bu interfeys, ya’ni UI. Tish og‘rig‘idan shifokorga yozilgungacha bo‘lgan butun yo‘l esa foydalanuvchi tajribasi, ya’ni UX.',
      'Shuning uchun dizayn odamdan boshlanadi: u kim, hozir qayerda, unga nima kerak? Lola avtobusda, telefonni bir qo‘lda ushlab turibdi. Demak, uzun anketa unga to‘g‘ri kelmaydi. Tayyor ekranlarni odamlarga ko‘rsat. Chizgan odam o‘z ishiga baho berolmaydi: u hamma narsaning joyini yoddan biladi.',
    ],
    'Kim: Lola. Qayerda: avtobusda. Nima kerak: shanbaga shifokor.',
    [
      makeChoice(
        'Klinika ilovasidan to‘rt kishi shikoyat qildi. Tugma rangi o‘zgarsa, qaysi biriga yordam beradi?',
        ['«Qayerda yozilishni ko‘rmayapman»', '«Tugmaga barmog‘im yetmayapti»', '«Nuqul yonidagisini bosib qo‘yaman»', '«Tugmadagi so‘zni tushunmadim»'],
        0,
        'Rang ekranda bor narsani ajratib ko‘rsatadi. Qolganlarga rang emas, tugmaning joyi, atrofining torligi yoki undagi so‘z xalaqit beryapti.',
      ),
      makeChoice(
        'Aziza samokat ijarasi uchun ilova chizyapti. Xaritani telefonning o‘zida saqlash kerakligini qaysi yozuv aytadi?',
        ['Temurning yo‘lida aloqa uzilib qoladi', 'Temur ishdan qorong‘ida qaytadi', 'Temur qishda qo‘lqopda yuradi', 'Temurning telefoni tez o‘chib qoladi'],
        0,
        'Aloqa bo‘lmasa, internetdagi xarita ochilmaydi. Qolgan yozuvlar ham foydali: ular yirik tugma, qorong‘i mavzu va quvvatni tejashni so‘raydi.',
      ),
      makeOrder(
        'Malika ilova orqali shifokorga yozilyapti. Bekorchi ish qilmasligi uchun qadamlarni tartib bilan ter',
        ['Bo‘sh vaqtlarni ko‘rish', 'Qulay soatni tanlash', 'Telefon raqamini qoldirish', 'Tasdiq xabarini olish'],
        'Raqamni soat tanlangandan keyin so‘rashadi. Bo‘sh vaqt bo‘lmasa, raqam umuman kerak emas.',
      ),
      makeTrueFalse(
        'Dizayner o‘z ilovasidan 20 soniyada chipta oladi. Demak, yangi odamga ham taxminan shuncha vaqt yetadi.',
        false,
        'Dizayner qaysi tugma qayerdaligini biladi, yangi odam esa hali qidiradi. Bunga qancha ketishini uning yonida o‘tirib ko‘rasan.',
      ),
      makeMatch(
        'Har bir shikoyatga ilovada nimani tuzatish kerakligini top',
        [
          ['«Narxini o‘qib bo‘lmayapti»', 'matn rangini to‘qroq qilish'],
          ['«Yana manzil yozamanmi?»', 'oldingi buyurtmani eslab qolish'],
          ['«Buyurtmam ketdimi o‘zi?»', 'tasdiq xabarini ko‘rsatish'],
          ['«Adashdim! Endi-chi?»', 'bekor qilish tugmasini qo‘shish'],
        ],
        'Faqat xira narx ko‘rinishga tegishli. Qolgan uchta shikoyat odam bosib o‘tadigan yo‘l haqida.',
      ),
    ],
  ),
  makeLesson(
    'Ko‘z avval nimani ko‘radi?',
    [
      'Ko‘zga avval katta, kontrasti kuchli va alohida turgan narsa tashlanadi. Narsalar qaysi tartibda ko‘zga tashlanishi vizual ierarxiya deyiladi, bu tartibni dizayner tuzadi. Shu ilovaning topshiriqlarida eng yirigi savol, javoblar kichikroq, savol ustidagi yozuv esa juda mayda.',
      'Ekranda asosiy ish bitta, demak, yorqin tugma ham bitta. Hammasini ajratsang, hech narsa ajralmaydi. Bir-biriga tegishli narsalarni yonma-yon va odam o‘ylaydigan tartibda qo‘y: avval qayerga borish, keyin narxi. Tekshirish uchun ko‘zingni qisib qara. Shunda ham ko‘ringani — asosiysi.',
    ],
    'Savol 22 px, javoblar 17 px, savol ustidagi yozuv 14 px',
    [
      makeChoice(
        'Taksi ilovasida uchta bir xil sariq tugma bor: «Buyurtma berish», «Promokod» va «Ulashish». Birinchisi asosiy ekani bilinishi uchun nima qilish kerak?',
        ['Qolgan ikkitasini xira qilish', 'Yozuvlar kontrastini oshirish', 'Tugmadagi so‘zlarni yiriklashtirish', 'Tugmalar orasini kengroq ochish'],
        0,
        'Yonidagilardan farq qilgan narsa ko‘zga tashlanadi. Uchalasi bir xil o‘zgarsa, baribir bir-biri bilan talashaveradi.',
      ),
      makeChoice(
        'Oq afishada to‘rtta yozuv bor. Qaysi biri eng oxirida ko‘zga tushadi?',
        ['Mayda, och kulrang', 'Mayda, qora', 'Yirik, och kulrang', 'Yirik, qora'],
        0,
        'Unga o‘lcham ham, kontrast ham yordam bermaydi. Kam kerak bo‘ladigan narsani shunday yozsa bo‘ladi, masalan, litsenziya raqamini.',
      ),
      makeOrder(
        'Sardor taksi chaqiryapti. Ilovadagi narsalar unga qaysi tartibda kerak bo‘ladi?',
        ['Qayerga borish', 'Yo‘l narxi', '«Buyurtma berish» tugmasi', 'Mashina raqami'],
        'Narx manzilga qarab chiqadi, mashina esa buyurtmadan keyin tayinlanadi. Ekran fikr tartibini takrorlaydi.',
      ),
      makeTrueFalse(
        'Konsert e’lonida xonanda ismi, sana, manzil va kirish qoidalari bir xil yirik harfda yozildi. Endi sanani topish osonroq.',
        false,
        'Hammasi yirik bo‘lsa, ko‘z hech narsada to‘xtamaydi. Qoidalar maydaroq yozilsa, sana tezroq topiladi.',
      ),
      makeChoice(
        'Choyxona menyusida narx har bir taom yonida turibdi, lekin ingichka va xira yozilgan. Mehmonlar uni sezmayapti. Nima yordam beradi?',
        ['Narxlarni qalin va to‘q qilish', 'Narxlarni taomga yaqinroq surish', 'Taomlar orasini kengroq ochish', 'Qimmat taomlarni birinchi qo‘yish'],
        0,
        'Narxning joyi yaxshi, unga kontrast yetishmayapti. Taomga yana ham yaqin surilsa, baribir xira qolaveradi.',
      ),
    ],
  ),
  makeLesson(
    'Oxirigacha o‘qiladigan matn',
    [
      'Harf mayda bo‘lmasa, qator uzun bo‘lmasa va kontrast yetarli bo‘lsa, matn oson o‘qiladi. Telefonda asosiy matn odatda 16 px bo‘ladi. Bir qatorga 45 tadan 80 tagacha belgi qulay: uzun qator tugaganda ko‘z keyingisining boshini topolmay qoladi. Och kulrang harflar esa oftobda yo‘qolib ketadi.',
      'Qatorlar orasida ham joy kerak. Uni qatorlar oralig‘i beradi, CSS’da bu line-height. Oddiy matnda u harf o‘lchamidan taxminan bir yarim barobar katta bo‘ladi. Xatoni faqat rang bilan ko‘rsatma: qizil bilan yashilni hamma ham farqlamaydi. So‘z bilan belgini esa hamma tushunadi.',
    ],
    'Dars matni: 16 px × 1,5 → 24 px',
    [
      makeChoice(
        'Retsept keng monitorda ochildi. Bir qatorda 150 ta belgi bor, ko‘z keyingi qatorning boshini topolmayapti. Nima yordam beradi?',
        ['Matn ustunini toraytirish', 'Harflarni to‘qroq qilish', 'Retseptni abzaslarga bo‘lish', 'Sarlavhani yirikroq yozish'],
        0,
        'Ustun tor bo‘lsa, qator qisqaradi va keyingisining boshi yaqinroq turadi. To‘q harf, abzas va sarlavha ham foydali, lekin qatorni qisqartirmaydi.',
      ),
      makeChoice(
        'Sana maydoniga 31-fevral yozilgan edi, ramkasi qizardi. Qizil bilan yashilni farqlamaydiganlar uchun qaysi yozuvni qo‘shish kerak?',
        ['«Bunday kun yo‘q»', '«Kelish kuni»', '«To‘ldirish shart»', '«Masalan, 12.05»'],
        0,
        'Qizil ramka «bu yerda xato bor» deydi, demak, yozuv ham xatoni aytishi kerak. Maydon nomi bilan misol esa odam adashmasidan oldin kerak.',
      ),
      makeInput(
        'Qatorlar yopishib qolgan: «g» harfining dumi pastdagi so‘zga tegib turibdi. CSS’ning qaysi xossasi ularning orasini ochadi? U line bilan boshlanadi',
        ['line-height', 'line height', 'lineHeight', 'qatorlar oralig‘i', 'qator balandligi'],
        'line-height qator balandligini beradi. Unga o‘xshash letter-spacing esa qatorlar emas, harflar orasini ochadi.',
      ),
      makeTrueFalse(
        'Akvapark qoidalari oq qog‘ozga och kulrangda bosilgan. Oftobda, hovuz bo‘yida ular qora harfdagidek oson o‘qiladi.',
        false,
        'Oftobda och harflar fonga singib ketadi. Qoidalar aynan o‘sha yerda o‘qiladi, shuning uchun kontrast nozik rangdan muhimroq.',
      ),
      makeChoice(
        'Maqola harflari 20 px, qator balandligi bir yarim barobar katta. Bu necha piksel?',
        ['30 px', '20 px', '45 px', '40 px'],
        0,
        '20 × 1,5 = 30. 20 px bo‘lsa, qatorlar yopishib qolardi, 40 px bo‘lsa, matn yo‘l-yo‘l bo‘lib ketardi.',
      ),
    ],
  ),
  makeLesson(
    'Tugma javob beradi',
    [
      'Tugmaning bitta rasmi yetmaydi. U oddiy (default), kursor ostida (hover), Tab bilan tanlangan (focus), bosib bo‘lmaydigan (disabled) va javob kutayotgan (loading) holatda bo‘ladi. Keyin u natijani yoki xatoni aytadi. Bosganda hech narsa o‘zgarmasa, odam barmog‘im tegmadi, deb o‘ylaydi.',
      'Fokus ramkasini yashirma: usiz klaviatura bilan ishlaydigan odam qayerda turganini bilmaydi. Tugma bosilishi bilan yuklanishni ko‘rsat va ikkinchi bosishni qabul qilma, bo‘lmasa ikkita buyurtma ketadi. Tugmani hali bosib bo‘lmasa, yoniga nima yetishmayotganini yoz.',
    ],
    'hover → focus → loading → success',
    [
      makeChoice(
        'Lola sahifada Tab tugmasi bilan yuradi. «To‘lash»ni bosmoqchi edi, Enter esa «Bekor qilish»ni bosib yubordi. Bundan oldin nima yetishmadi?',
        ['Tugma atrofidagi fokus ramkasi', 'Tugmadagi yuklanish belgisi', 'Nimani to‘ldirish haqida yozuv', 'Buyurtma raqami yozilgan chek'],
        0,
        'Enter Tab yetib borgan tugmani bosadi, qaysi biri ekani esa faqat ramkadan bilinadi. Yuklanish belgisi bosgandan keyin chiqadi.',
      ),
      makeChoice(
        'Aziza sichqonchani kurs kartasi ustiga olib keldi, karta esa o‘zgarmadi: uni bosib bo‘ladimi, bilinmaydi. Qaysi holat chizilmagan?',
        ['hover', 'focus', 'disabled', 'loading'],
        0,
        'hover sichqoncha kursori ostida chiqadi. focus esa saytda Tab bilan yuradiganlarga kerak.',
      ),
      makeOrder(
        'Metroda xabar yuborildi: aloqa uzildi, keyin tiklandi. Ilova ko‘rsatgan yozuvlarni tartib bilan ter',
        ['«Yuborish»', '«Yuborilyapti…»', '«Aloqa yo‘q. Qayta urinamizmi?»', '«Yuborildi»'],
        'Aloqa yo‘qligini ilova yuborib ko‘rgandan keyingina biladi. Qayta urinish tugmasi xabarni boshqatdan yozdirmaydi.',
      ),
      makeMatch(
        'Bu «Yozilish» tugmasi. Har bir holatda nima bo‘layotganini top',
        [
          ['hover', 'ustiga kursor keldi'],
          ['focus', 'u Tab bilan tanlandi'],
          ['disabled', 'vaqt hali tanlanmagan'],
          ['loading', 'yozilish so‘rovi ketyapti'],
        ],
        'disabled holatida ham, loading holatida ham bosib bo‘lmaydi. Birinchisida ilova seni kutadi, ikkinchisida sen uni kutasan.',
      ),
      makeTrueFalse(
        'Joy tanlanmaguncha «Chipta olish» tugmasi bosilmaydi. Yonidagi «Joyni tanlang» yozuvi foydali.',
        true,
        'Izohsiz kulrang tugma buzilganga o‘xshaydi. Qisqa yozuv keyingi qadamni aytib turadi.',
      ),
    ],
  ),
]);

/**
 * Typed questions list the accepted spellings in an array, and a last string such as 'masalan,
 * 7:1' shows the expected form without giving the answer away. The card question accepts only
 * '160': 360 − 16 − 16 − 8 = 320, and 320 / 2 = 160, so changing the screen, margins, gap or card
 * count means recomputing both the answer and the explanation. The spacing question relies on the
 * 8 px step: 40 + 8 = 48, while 44 is not a multiple of 8 and 56 skips a step. The label example
 * is a template literal, so its line break is part of the text.
 */
const system = makeUnit('Hamma uchun qulaylik va tizim', [
  makeLesson(
    'Hamma eplay olsin',
    [
      'Kimdir saytni eshitadi: ekranni o‘qib beradigan dastur uni ovoz chiqarib o‘qiydi. Kimdir saytda faqat klaviatura bilan yuradi. Ular ham ishini bitira olsa, bu hamma uchun qulaylik. Tugma haqiqiy tugma (button) bo‘lsin, yozuv o‘z maydoniga bog‘lansin (label), rasm alt atributida tasvirlansin. Oddiy bezakda alt bo‘sh qoladi, dastur uni aytmaydi.',
      'Kontrast ham kerak. WCAG qoidalarining AA darajasi oddiy matn uchun kamida 4,5:1, yirik matn uchun 3:1 kontrast so‘raydi. Uni ko‘z bilan chamalab bo‘lmaydi: yangi telefonda, soyada ko‘ringan yozuv eski telefonda ko‘rinmasligi mumkin. Kontrastni tekshiradigan istalgan vosita aniq sonni aytadi.',
    ],
    `<label for="email">E-mail</label>
<input id="email" type="email">`,
    [
      makeChoice(
        'Ekranni o‘qib beradigan dastur «matn maydoni» deydi-yu, unga nima yozishni aytmaydi. Nimani tuzatish kerak?',
        ['Yozuvni maydonga bog‘lash', 'Yozuv kontrastini oshirish', 'Rasmni so‘z bilan tasvirlash', 'Fokus ramkasini ko‘rsatish'],
        0,
        'Ko‘z qaysi yozuv qaysi maydonniki ekanini ko‘rib turadi, dasturga esa label kerak. Qolganlari ham odamlarga yordam beradi, lekin maydon nomsiz qolaveradi.',
      ),
      makeInput(
        'Dorixona saytida quti rasmi bor. «C vitamini, 30 tabletka» degan matn eshitilishi uchun HTML’ning qaysi atributiga yoziladi? Faqat nomini yoz',
        ['alt'],
        'alt ichidagi matnni ekranni o‘qib beradigan dastur aytadi. Rasm yuklanmasa ham, o‘rnida shu matn chiqadi.',
      ),
      makeChoice(
        'Sahifada haqiqiy «Sotib olish» tugmasi o‘rnida rasm turibdi. U faqat sichqoncha bilan bosiladi. Kim sotib ololmaydi?',
        [
          'Faqat klaviatura ishlatadigan odam',
          'Qizil bilan yashilni farqlamaydigan odam',
          'Faqat yirik matnni o‘qiydigan odam',
          'Interneti sekin ishlaydigan odam',
        ],
        0,
        'Haqiqiy tugmaga Tab bilan yetib kelinadi va Enter bosiladi. Rasmda esa bularning biri ham ishlamaydi.',
      ),
      makeInput(
        'Mahsulot tavsifi oddiy harfda yozilgan. WCAG AA bo‘yicha unga kamida qancha kontrast kerak?',
        ['4,5:1', '4,5', '4,5 ga 1', 'kamida 4,5:1'],
        'Oddiy matnga 4,5:1 kerak. Yirik sarlavhaga 3:1 yetadi: uning harflari qalinroq va yaxshiroq ko‘rinadi.',
        'masalan, 7:1',
      ),
      makeTrueFalse(
        'Choyxona menyusi atrofiga naqsh chizilgan. Uning alt atributi bo‘sh qolsa, saytni eshitadigan odam muhim narsani yo‘qotmaydi.',
        true,
        'alt bo‘sh bo‘lsa, dastur indamay o‘tib ketadi. Aks holda har bir naqshni aytib chiqardi.',
      ),
    ],
  ),
  makeLesson(
    'Qara va jim tur',
    [
      'Prototip ilovaga o‘xshaydi: ekranlari ochiladi, lekin ortida hali hech narsa yo‘q. Odamga haqiqiy ish ber: «Shanbaga ikkita chipta ol». «Afishani ochib, shanbani bos» desang, uni qo‘lidan yetaklagan bo‘lasan va afishani o‘zi topa olarmidi, bilmay qolasan.',
      'Keyin jim tur. Tugma qayerdaligini aytsang, uning ko‘rinmasligini bilmaysan. Qayerda adashdi, qayerda to‘xtab qoldi, qancha vaqt ketdi — shularni yoz. Maqtovdan ko‘ra qilgan ishiga ishon: odamlar ko‘pincha xushmuomalalikdan maqtaydi. Xalaqit bergan joyni tuzat va yana sinab ko‘r.',
    ],
    '«Kiberxavfsizlik» kursini top va birinchi darsini boshla',
    [
      makeChoice(
        'Odamlar dorixona ilovasida yetkazib berishdan foydalana oladimi, bilmoqchisan. Ularga qaysi topshiriqni berasan?',
        ['Uyga yo‘tal siropi buyurtma qil', '«Yetkazish»ni bosib, manzilni yoz', 'Dorixona qachon yopilishini aniqla', 'Eng arzon C vitaminini topib ber'],
        0,
        'Bunday ish bilan odam yetkazib berishgacha o‘zi boradi yoki yo‘lda to‘xtab qoladi. «Yetkazish»ni bos, desang, yo‘lni ko‘rsatib qo‘ygan bo‘lasan.',
      ),
      makeChoice(
        'Sinovda Temur savatdan ikkinchi pitsani chiqarib tashlay olmadi, unga qayerni bosishni ko‘rsatib qo‘yishdi. Endi nimani bilib bo‘lmaydi?',
        [
          'Ortiqcha mahsulotni olib tashlash osonmi',
          'Umumiy summani topish osonmi',
          'Savat ekranda ko‘zga tashlanadimi',
          '«To‘lash» tugmasi ko‘zga tashlanadimi',
        ],
        0,
        'Temur buni o‘zi eplarmidi, endi tekshirib bo‘lmaydi. Summa bilan «To‘lash» tugmasini esa hali tekshirsa bo‘ladi.',
      ),
      makeOrder(
        'Prototip qanday sinaladi? Qadamlarni tartib bilan ter',
        ['Topshiriq o‘ylab topish', 'Uni qanday bajarishlarini kuzatish', 'Xalaqit bergan joyni tuzatish', 'Yangi versiyani sinash'],
        'Yangi versiya ham chalg‘itishi mumkin, shuning uchun sinov takrorlanadi.',
      ),
      makeTrueFalse(
        'Besh kishi prototipni qulay dedi, lekin faqat ikkitasi chipta ololdi. Prototipni dasturchilarga bersa bo‘ladi.',
        false,
        'Maqtash oson, lekin besh kishidan uchtasi chiptasiz qoldi. Avval qayerda to‘xtab qolishganini topish kerak.',
      ),
      makeChoice(
        'Besh kishidan to‘rttasi pitsa rasmini bosdi, lekin pitsa faqat nomi bosilganda ochiladi. Nimani tuzatish kerak?',
        ['Pitsa rasmi bosilsa ham ochilsin', 'Nomi tagiga havoladagidek chiziq tortilsin', 'Rasmi kichikroq qilinsin', 'Nomi yirikroq yozilsin'],
        0,
        'Odamlar rasmdan nima kutishini ko‘rsatib berdi. Nomi ajratib yozilsa ham, rasmi kichraysa ham, baribir rasmni bosaveradilar.',
      ),
    ],
  ),
  makeLesson(
    'To‘r va oraliqlar',
    [
      'Oraliqni ko‘z bilan chamalab qo‘yishmaydi. Qulay qadam — 8 px: 8, 16, 24, 32. Belgi bilan son orasidek mayda joylarga 4 ham yetadi. Oraliq nima nimaga tegishli ekanini ham ko‘rsatadi: yozuvdan o‘z maydonigacha 8 px, maydondan keyingi yozuvgacha 24.',
      'Barmoq kursordan yo‘g‘on. Android uchun Google kamida 48 dp, iPhone uchun Apple kamida 44 pt bosish joyini tavsiya qiladi. Belgining o‘zi kichikroq bo‘lishi mumkin: atrofidagi joy ham bosiladi. dp va pt birliklari har xil ekranda deyarli bir xil o‘lcham beradi.',
    ],
    'yozuv · 8 · maydon · 24 · yozuv',
    [
      makeChoice(
        'Saytdagi hamma oraliqlar 8 px ga karrali. Kartalar orasi 40 px edi, torlik qildi. Undan keyingi oraliq qaysi?',
        ['48 px', '44 px', '56 px', '80 px'],
        0,
        '40 dan keyingi qadam — 48. 44 soni 8 ga bo‘linmaydi, 56 yoki 80 olinsa, orada qadam qolib ketadi.',
      ),
      makeTrueFalse(
        'Android’da savat belgisi atigi 24 dp, lekin atrofidagi 48 dp kvadratning hammasi bosiladi. Barmoqqa shu yetadi.',
        true,
        'Barmoq rasmga emas, bosiladigan joyga tegadi. Shuning uchun belgi kichik qolsa ham bo‘ladi.',
      ),
      makeChoice(
        'Anketada yozuvdan o‘z maydonigacha 16 px, maydondan keyingi yozuvgacha ham 16. Odamlar «Shahar» maydoniga ismini yozib qo‘yyapti. Maydondan keyingi yozuvgacha qancha joy qoldirasan?',
        ['32 px', '16 px', '8 px', '4 px'],
        0,
        'Yozuv nimaga yaqin bo‘lsa, o‘shaniki bo‘lib ko‘rinadi. 8 yoki 4 px bo‘lsa, maydonga begona yozuv yopishardi, 16 bo‘lsa, taxmin qilishga to‘g‘ri keladi.',
      ),
      makeMatch(
        'Har bir o‘lcham qayerda kerak?',
        [
          ['48 dp', 'Android’da bosish joyi'],
          ['44 pt', 'iPhone’da bosish joyi'],
          ['8 px', 'oraliqlarning odatiy qadami'],
          ['4 px', 'belgi bilan son orasi'],
        ],
        '48 dp va 44 pt barmoqqa, 8 va 4 px esa ko‘zga mo‘ljallangan.',
      ),
      makeInput(
        'Ekran kengligi 360 px, ikki chetida 16 px dan joy bor. Bir qatorda 2 ta teng karta, orasi 8 px. Bitta karta kengligi qancha? Faqat sonni yoz',
        ['160'],
        '360 − 16 − 16 − 8 = 320 px ikkala kartaga qoladi, har biriga 160 dan.',
      ),
    ],
  ),
  makeLesson(
    'Hamma ekranga bitta rang',
    [
      'Rang 60 ta ekranga qo‘lda yozilgan bo‘lsa, uni 60 marta o‘zgartirishga to‘g‘ri keladi. Shuning uchun qarorga nom beriladi, bu token: «asosiy tugma = #F4B942». Ekranlar rangni nomidan oladi va yangisi birdaniga hamma joyda chiqadi.',
      'Tokenlardan komponentlar yig‘iladi: tugma, maydon, karta. Tugmaning turlari (oddiy, «O‘chirish») va holatlari (yuklanish, xato) bo‘ladi. Qoidalar qachon qaysi birini olishni aytadi. Hammasi birga — dizayn tizimi. U qarovsiz qolmaydi: o‘xshashlari birlashtiriladi, yangisi darrov hamma uchun qo‘shiladi.',
    ],
    'gold = #F4B942, asosiy tugma',
    [
      makeChoice(
        '«Sotib olish» tugmasi o‘lcham tanlanmaguncha kulrang, keyin tilla rangga kiradi. Tugmaning nimasi o‘zgaryapti?',
        ['Holati', 'Turi', 'Komponenti', 'Qoidasi'],
        0,
        'Tugma o‘sha-o‘sha: avval tanlashingni kutadi, keyin tayyor. Bular bitta komponentning holatlari, turini esa dizayner tanlaydi.',
      ),
      makeMatch(
        'Dizayn tizimining har bir qismiga misol top',
        [
          ['Token', 'burchak radiusi = 14 px'],
          ['Tur', 'qizil «O‘chirish» tugmasi'],
          ['Holat', 'tugma serverdan javob kutyapti'],
          ['Qoida', 'ekranda bitta asosiy tugma'],
        ],
        'Turni dizayner tanlaydi. Holat esa odam bosib, kutib turganda o‘zi almashadi.',
      ),
      makeTrueFalse(
        'Tizimda beshta tugma bor edi. Bitta sahifa uchun deyarli o‘shanday oltinchisi chizildi. Endi tizimdan foydalanish osonroq.',
        false,
        'Endi hamma ikkita o‘xshash tugmadan qaysi birini olishni o‘ylaydi. Tayyorini olgan yoki uni hamma uchun o‘zgartirgan ma’qul.',
      ),
      makeChoice(
        'Do‘konda 40 ta mahsulot kartasi bor, hammasi dizayn tizimidan yig‘ilgan. Har biriga «Sevimli» yurakchasi kerak. Uni qayerga qo‘shasan?',
        ['Karta komponentiga', 'Karta rangining tokeniga', 'Kartalar haqidagi qoidalarga', 'Yuklanish holatiga'],
        0,
        '40 ta kartaning hammasi bitta komponentni takrorlaydi, yurakcha ham hammasida chiqadi. Token faqat qiymatni saqlaydi, masalan, rangni.',
      ),
      makeOrder(
        'Kompaniyaning beshta sayti bor, tugmalari har xil. Umumiy tugma qanday paydo bo‘ladi? Tartib bilan ter',
        ['Eski tugmalarning hammasini yig‘ish', 'Qaysi turlar kerakligini hal qilish', 'Umumiy komponent yasash', 'Uni eskilarining o‘rniga qo‘yish'],
        'Eski tugmalar ro‘yxati bo‘lmasa, kerakli tur esdan chiqadi. Almashtirish uchun esa tayyor tugma kerak.',
      ),
    ],
  ),
]);

/**
 * makeMulti takes an array of right indexes: [0, 1, 2] leaves the fourth option wrong, while [0,
 * 1, 2, 3] makes all four right, so reordering options means rewriting it. makeBuild takes the
 * right pieces in order, then the decoys: '--gold:' and '#f4b942;' form the declaration. The blank
 * in makeGap is the ___ inside the sentence. Colours and ratios are tied together: #F4B942 on
 * white is about 1.8:1, below 4.5:1, which makes that statement false; among the heading colours,
 * 3.6:1 passes 3:1 and is lighter than the 6.2:1 one. The closing four strings sum up the four
 * lessons in order.
 */
const handover = makeUnit(
  'Savoldan tayyor ekrangacha',
  [
    makeLesson(
      'O‘tgan safarni so‘ra',
      [
        '«Shunaqa ilova bo‘lsa, ishlatarmidingiz?» deb so‘rasang, xushmuomalalikdan «ha» deyishadi. Yaxshisi, nima qilganini so‘ra: «O‘tgan safar repetitorni qanday topgansiz?» Shunda fakt eshitasan: kimdan so‘radi, qancha qidirdi, nega tashlab qo‘ydi.',
        'Mahsulotni biror ish bitsin deb olishadi. Suvni katalog varaqlash uchun emas, uyda ichimlik suvi tugamasin deb buyurtma qilishadi. O‘sha ishni tushunsang, qaysi funksiya ortiqcha ekani ko‘rinadi. Yuzta suhbat shart emas: o‘xshash odamlar bilan 5 ta intervyu qilsang, eng ko‘p uchraydigan qiyinchiliklarni odatda eshitib bo‘lasan.',
      ],
      `Yaxshi: «O‘tgan safar repetitorni qanday topgansiz?»
Yomon: «Repetitorni ilovadan qidirarmidingiz?»`,
      [
        makeChoice(
          'Boshqa shaharga hamroh topadigan ilova o‘ylab topding va odamlar qanday narxga o‘rganganini bilmoqchisan. Qaysi savol shu faktni beradi?',
          [
            'O‘tgan safar qanchaga borgansiz?',
            'Bitta joyga qancha to‘lashga tayyorsiz?',
            'O‘tgan safar kim bilan borgansiz?',
            'O‘tgan safar mashinani qancha kutgansiz?',
          ],
          0,
          'O‘tgan safar narxi odamning esida, «qancha to‘lashga tayyorsiz» degan savolga esa taxminan javob beradi. Hamroh ham, kutish ham fakt, lekin narx haqida emas.',
        ),
        makeTrueFalse(
          'O‘n kishidan sakkiztasi mevaga obuna bo‘lardim, dedi. Demak, ochilganda ularning deyarli hammasi obuna bo‘ladi.',
          false,
          '«Obuna bo‘lardim» deyish tekin. Yaxshisi, o‘tgan hafta mevani qayerdan va qanchaga olganini so‘ra.',
        ),
        makeGap(
          'Bu odat ortida qaysi ish turibdi? Bo‘sh joyni to‘ldir',
          'Onam har shanba ___ restoranlar haqidagi fikrlarni o‘qiydi.',
          ['oila bilan mazali ovqatlanish uchun', 'yulduzlar sonini solishtirish uchun', 'ishga kechikmaslik uchun', 'shahar xaritasini ochish uchun'],
          0,
          'Fikr bilan yulduzlar yordamchi, xolos. Ilovaning o‘zi yaxshi joy tavsiya qilsa, onamga ular kerak bo‘lmaydi.',
        ),
        makeMulti(
          'Dilnoza ishga qanday borishini aytib beryapti. Qaysilari rostdan bo‘lgan?',
          [
            'Kecha avtobusni 40 daqiqa kutdim',
            'Chorshanba kuni kechikib, taksi oldim',
            'Bekatda jadvalni suratga oldim',
            'Avtobuslar xaritasi bo‘lsa, har kuni ochardim',
          ],
          [0, 1, 2],
          'Avtobuslar xaritasi hali yo‘q, bu orzu. Jadval surati esa unga nima yetishmayotganini aytib turibdi.',
        ),
        makeOrder(
          'Do‘kon xaridlar nega yarim yo‘lda tashlab ketilishini bilmoqchi. Tadqiqot qadamlarini tartib bilan ter',
          [
            'Nima haqida so‘rashni hal qilish',
            'Xaridni tashlab ketganlar bilan gaplashish',
            'O‘xshash voqealarni bir joyga yig‘ish',
            'Avval nimani tuzatishni tanlash',
          ],
          'Voqealar o‘xshashligi suhbatlardan keyin ko‘rinadi. Tuzatish esa eng ko‘p uchraganidan boshlanadi.',
        ),
        makeInput(
          'Eng ko‘p uchraydigan qiyinchiliklarni eshitish uchun o‘xshash odamlar bilan odatda nechta intervyu yetadi?',
          ['5', 'besh', 'beshta', '5-8', '5–8', '5–8 ta', '5 dan 8 gacha', '5 tadan 8 tagacha'],
          '5 tasi yetadi: keyin voqealar takrorlana boshlaydi. Odamlar butunlay boshqa-boshqa bo‘lsa, masalan, shifokorlar va bemorlar, har bir guruh bilan alohida gaplash.',
          'son',
        ),
      ],
    ),
    makeLesson(
      'Avval ramka, keyin bo‘yoq',
      [
        'Vayrfreym (wireframe) — kulrang ramkalardan iborat ekran. Unda nima qayerda turgani ko‘rinadi, qayta chizishga esa achinmaysan. Maketda rang, shrift va rasmlar paydo bo‘ladi. Prototip esa ekranlarni bog‘laydi: «Menyu»ni bossang, menyu ochiladi.',
        'Figma’da ekran freym ichida chiziladi. Takrorlanadigan tugma komponent qilinadi: asosiysini o‘zgartirsang, hamma nusxasi o‘zgaradi. Auto Layout elementlarni qator yoki ustun qilib, orasini teng qo‘yadi, CSS’dagi flexbox kabi. So‘z uzaysa, tugma cho‘ziladi, yonidagilar suriladi.',
      ],
      `Topshiriq ekrani, faqat ramkalar:
[x]  [=====-----]  [♥ 5]
Ekranga nima chiqadi?
[ 1-javob ]  [ 2-javob ]
[      Tekshirish      ]`,
      [
        makeChoice(
          'Nima qayerda turishiga buyurtmachi rozi. Endi u bitta ekranni rangi va shrifti bilan ko‘rmoqchi. Unga nimani ko‘rsatasan?',
          ['Maket', 'Vayrfreym', 'Prototip', 'Palitra'],
          0,
          'Maketda kulrang ramkalar rangli ekranga aylanadi, faqat u hali qimirlamaydi. Prototip ekrandan ekranga o‘tish uchun kerak, palitrada esa rang bor-u, ekran yo‘q.',
        ),
        makeMatch(
          'Buyurtmachi nimani ko‘radi? Har bir so‘zga mosini top',
          [
            ['Vayrfreym', 'rasm o‘rnida kulrang ramkalar'],
            ['Maket', 'rangli, lekin qimirlamaydigan ekran'],
            ['Prototip', 'biridan biriga o‘tiladigan ekranlar'],
            ['Komponent', 'hamma joyda bir xil tugma'],
          ],
          'Vayrfreym joyni, maket ko‘rinishni, prototip esa yo‘lni ko‘rsatadi.',
        ),
        makeTrueFalse(
          'Figma’dagi 40 ta ekranda bitta komponentning nusxalari turibdi. Asosiy komponentning burchagi yumaloqlandi. Nusxalarniki ham yumaloqlanadi.',
          true,
          'Nusxalar asosiy komponentni takrorlaydi. Aks holda 40 ta ekranning hammasini ochib chiqish kerak bo‘lardi.',
        ),
        makeOrder(
          'Ob-havo ekranini eng xomakisidan eng tayyorigacha tartib bilan ter',
          [
            'Qog‘ozda qalam bilan to‘rtburchaklar',
            'Kulrang ramkalar, ichida haqiqiy so‘zlar',
            'Rang va belgilari bor maket',
            'Bugungi havoni ko‘rsatadigan ilova',
          ],
          'Qancha uzoqlashsang, qayta qilish shuncha qimmat. Shuning uchun asosiy qarorlar qalam bilanoq qabul qilinadi.',
        ),
        makeChoice(
          'Figma’da eni 390 px bo‘lgan telefon ekranini chizish kerak. Uning chegarasini nima belgilaydi?',
          ['Frame', 'Component', 'Auto Layout', 'Prototype'],
          0,
          'Frame — ekran kattaligidagi ramka, hamma narsa uning ichida chiziladi. Auto Layout esa ichidagilarni joylashtiradi, xolos.',
        ),
        makeChoice(
          'Figma’da uchta karta qator turibdi, ularda Auto Layout yo‘q. O‘rtadagisi o‘chirildi. O‘ngdagisi nima bo‘ladi?',
          ['Turgan joyida qoladi', 'O‘rtadagining joyiga suriladi', 'Ikki barobar kengayadi', 'O‘rtadagi bilan birga o‘chadi'],
          0,
          'Auto Layout bo‘lmasa, har bir karta faqat o‘z nuqtasini biladi va qatorda teshik qoladi. U bo‘lganda o‘ngdagi karta o‘zi surilardi.',
        ),
      ],
    ),
    makeLesson(
      'Har rangning o‘z ishi bor',
      [
        'Palitrada har rangning o‘z vazifasi bor: fon, matn, urg‘u, «to‘g‘ri», «xato». Urg‘u rangi asosiy ishga asraladi. Bu ilovada tilla rang keyingi qadamga chaqiradi, shuning uchun «Tekshirish» tugmasi darrov ko‘rinadi. Sarlavhalar ham shu rangda bo‘lsa, hamma narsa birdaniga o‘ziga chaqirardi.',
        'Kontrast 1:1 dan, ya’ni bir xil ranglardan, 21:1 gacha, ya’ni qora bilan oqqacha boradi. WCAG AA bo‘yicha oddiy matnga kamida 4,5:1, yirigiga 3:1 kerak. Yirik degani 24 px dan, qalin harfda taxminan 19 px dan boshlanadi. Rangni yolg‘iz qoldirma: bu ilovada to‘g‘ri javob yonida belgi ham turadi.',
      ],
      `Qorong‘i mavzumiz: fon #0D1330,
matn #F2F3FB, urg‘u #F4B942,
to‘g‘ri #2CC5B4, xato #EF5466`,
      [
        makeInput(
          'Oq fondagi oq harflar umuman ko‘rinmaydi. Ularning kontrasti qancha? Faqat sonni yoz: …:1',
          ['1', '1:1'],
          'Ranglar bir xil, shuning uchun 1:1. Eng katta kontrast qora bilan oqda, 21:1.',
          'son',
        ),
        makeTrueFalse(
          'Narx oddiy harfda, och tilla rang #F4B942 bilan oq #FFFFFF fonga yozilgan. WCAG AA bo‘yicha bunday kontrast yetarli.',
          false,
          '#F4B942 bilan #FFFFFF orasida atigi 1,8:1, kerakligi esa 4,5:1. To‘q fonda o‘sha tilla rang juda yaxshi o‘qiladi.',
        ),
        makeMatch(
          'Har bir rang vazifasi qayerda kerak?',
          [
            ['Urg‘u', '«Tekshirish» tugmasi'],
            ['«To‘g‘ri»', '✓ qo‘yilgan javob'],
            ['«Xato»', '× qo‘yilgan javob'],
            ['Fon', 'kartalar atrofidagi joy'],
          ],
          'Vazifa ekrandan ekranga o‘zgarmaydi, shuning uchun rang so‘zsiz ham tushuniladi.',
        ),
        makeChoice(
          'Oq fondagi yirik sarlavha WCAG AA talabidan o‘tishi kerak. Mos ranglarning eng ochi qaysi?',
          ['Ko‘k #5B7CFF, 3,6:1', 'Tilla rang #F4B942, 1,8:1', 'Feruza #2CC5B4, 2,2:1', 'Jigarrang #85570A, 6,2:1'],
          0,
          'Yirik matnga 3:1 yetadi. Jigarrang ham mos, lekin u to‘qroq. Mayda harfga esa ko‘k yaramaydi: unga 4,5:1 kerak.',
        ),
        makeMulti(
          'Grafikda ikkita chiziq bor: qizil va yashil. Shu ranglarni adashtiradigan odamga nima yordam beradi?',
          ['Chiziqlar yoniga yozilgan nomlar', 'Bir chiziqni punktir qilish', 'Nuqtalarda har xil belgilar', 'Yashilning to‘yinganroq tusi'],
          [0, 1, 2],
          'Shakl bilan so‘z rangsiz ham ko‘rinadi. To‘yingan yashilni esa u odam baribir qizil bilan adashtiradi.',
        ),
        makeChoice(
          'Ilovada qizil rang faqat xato va o‘chirishni bildiradi. Buyurtmachi qizil «Sotib olish» tugmasini xohlayapti. Buning xavfi nimada?',
          ['Tugma xavfli bo‘lib ko‘rinadi', 'Tugma oq fonda sezilmay qoladi', 'Xatolar maydaroq bo‘lib ko‘rinadi', 'Tugmadagi harflar fonga singib ketadi'],
          0,
          'Bu ilovada qizil allaqachon «ehtiyot bo‘l» deydi, barmoq ham to‘xtaydi. Asosiy ishga urg‘u rangi kerak.',
        ),
      ],
    ),
    makeLesson(
      'Dasturchiga topshiramiz',
      [
        'Bitta chiroyli rasmdan sayt yasab bo‘lmaydi. Dasturchiga tokenlar kerak: rang, oraliq va shriftlarning nomi bilan qiymati. CSS’da token — o‘zgaruvchi, uning nomi ikkita chiziqcha bilan boshlanadi: --gold. Shunda maket ham, kod ham bir tilda gaplashadi.',
        'Esdan chiqadigan holatlarni ham chiz: bo‘sh ro‘yxat, yuklanish, xato, juda uzun ism. Telefonda va kompyuterda nima qayerda turishini ko‘rsat. Sahifa tayyor bo‘lganda esa, odamlar ko‘rmasdan oldin, uni dasturchi bilan birga maketga solishtir.',
      ],
      `Shu ilovaning tokenlari:
--bg: #0d1330;
--text-1: #f2f3fb;
--gold: #f4b942;
--display: "Unbounded Variable";`,
      [
        makeChoice(
          'Savatda odatda uchta mahsulot bo‘ladi, «To‘lash» tugmasi ularning tagida. Aziza kafe uchun 80 ta mahsulot tanladi va tugmani topolmayapti. Qaysi holat chizilmay qolgan?',
          ['Uzun ro‘yxat', 'Bo‘sh ro‘yxat', 'Ro‘yxat yuklanishi', 'Tarmoq xatosi'],
          0,
          'Tugma ro‘yxat bilan birga pastga tushib ketgan. 80 ta mahsulotli savatni chizsang, «To‘lash»ni ekran pastiga qotirib qo‘yish kerakligi darrov ko‘rinadi.',
        ),
        makeMulti(
          'Mahsulot kartasini yasash uchun dasturchiga nima kerak bo‘ladi?',
          ['Rasmi yo‘q paytdagi ko‘rinishi', 'Nomi uzun bo‘lgandagi ko‘rinishi', 'Telefon va kompyuterdagi ko‘rinishi', 'Rang va oraliq tokenlari'],
          [0, 1, 2, 3],
          'Hammasi kerak. Maketda yo‘q narsani dasturchi sensiz o‘ylab topadi, har kim o‘zicha.',
        ),
        makeTrueFalse(
          'Do‘kon faqat telefon uchun chizilgan. Shu maketdan ikki dasturchi kompyuter uchun bir xil sahifa yasaydi.',
          false,
          'Biri kartalarni cho‘zadi, boshqasi bir qatorga to‘rttadan qo‘yadi. Keng ekranga alohida maket yoki hech bo‘lmasa qoida kerak.',
        ),
        makeBuild(
          'CSS’da token yoz: --gold o‘zgaruvchisi, rangi #f4b942',
          ['--gold:', '#f4b942;'],
          ['gold:', 'var(--gold);'],
          'Nom ikkita chiziqcha bilan boshlanadi. var so‘zi esa keyin, tayyor rangni olish uchun kerak bo‘ladi.',
          { code: true },
        ),
        makeOrder('Sahifa maketdan odamlargacha qanday yetib boradi? Tartib bilan ter', [
          'Hamma holatlarni chizish',
          'Maketni dasturchiga berish',
          'Tayyor sahifani maketga solishtirish',
          'Sahifani hammaga ochish',
        ]),
        makeMatch(
          'Ovqat yetkazish ilovasi: har bir holatda nimani ko‘rsatasan?',
          [
            ['Bo‘sh', '«Birinchi kechki ovqating shu yerda chiqadi»'],
            ['Yuklanish', 'taomlar o‘rnida kulrang chiziqlar'],
            ['Tarmoq yo‘q', '«Internetni tekshir» va «Qayta urinish»'],
            ['Tayyor', '✓ belgisi va buyurtma raqami'],
          ],
          'Har bir holatda nima bo‘layotgani ham, endi nima qilish ham ko‘rinib turadi.',
        ),
      ],
    ),
  ],
  [
    'Avval odamlar, keyin ekranlar',
    'Ramka, keyin maket, keyin prototip',
    'Kontrast 4,5:1 dan, ma’no faqat rangda emas',
    'Dasturchiga tokenlar va hamma holatlar',
  ],
);

/**
 * Seven exercises per lesson. Where a lesson has no example, undefined holds its place so the
 * exercises stay the fourth argument; 'css' follows them where the example is a stylesheet. In
 * makeSort the number beside each item is the index of its group, so swapping the two group names
 * reverses every answer. Numbers to keep in step: 90 123 45 6 has 2 + 3 + 2 + 1 = 8 digits, one
 * short of 9; 1280 passes both the 600 and 900 limits, giving 3 columns; 12 / 15 = 80 %; three
 * rounds with fixes after each leave 2 rounds that test fixes.
 */
const everyday = makeUnit(
  'Har kungi dizayn',
  [
    makeLesson(
      'Qiynamaydigan formalar',
      [
        'Har bir ortiqcha maydon — chiqib ketishga bahona. Maydonlarni bitta ustunga, yozuvlarini tepasiga qo‘y: maydon ichidagi yozuv birinchi harf bilanoq yo‘qoladi. `type="tel"` telefon uchun, `inputmode="numeric"` esa SMS kodi uchun raqamli klaviaturani ochadi. Avtomatik to‘ldirishga xalaqit berma. Tugmaga nima bo‘lishini yoz: «OK» emas, «Band qilish».',
        'Xatoni maydon yonida ayt va qanday tuzatishni tushuntir. «Noto‘g‘ri format» emas, «+998 dan keyin 9 ta raqam kerak». Har harfdan keyin emas, odam yozib bo‘lib, keyingi maydonga o‘tganda tekshir. Yozilgan narsani esa o‘chirma: formani ikkinchi marta hamma ham to‘ldirmaydi.',
      ],
      undefined,
      [
        makeChoice(
          'Lola +998 90 123 45 6 raqamini kiritdi. Qaysi xabar unga yordam beradi?',
          [
            '+998 dan keyin 9 ta raqam kerak, bu yerda 8 ta',
            '+998 dan keyin 9 ta raqam kerak, bu yerda 10 ta',
            'Boshiga mamlakat kodi, +998 yozilishi kerak',
            'Orasida harf bor, faqat raqam yozilishi kerak',
          ],
          0,
          'Bitta raqam tushib qolgan, xabar ham aynan shuni aytadi. «Noto‘g‘ri format» nimani tuzatishni aytmasdi.',
        ),
        makeTrueFalse(
          'Malika pochtasining birinchi harfini yozishi bilan forma «Manzil noto‘g‘ri» dedi. Shunda forma tezroq to‘ldiriladi.',
          false,
          'Malika hali xato qilgani yo‘q. U keyingi maydonga o‘tganda tekshirish kerak.',
        ),
        makeChoice(
          'Forma orqali bolalar suzishga yoziladi. Guruhlar yoshga qarab bo‘lingan, har birining o‘z vaqti bor. Qaysi maydonni olib tashlasa bo‘ladi?',
          ['Qulay vaqt', 'Tug‘ilgan sana', 'Ota-ona telefoni', 'Bolaning ismi'],
          0,
          'Vaqt guruhga qarab ma’lum, guruh esa tug‘ilgan sanaga qarab tanlanadi. Mashg‘ulot bo‘lmasa, telefonga xabar berishadi.',
        ),
        makeMulti(
          'Telefonda yetkazish manzilini tezroq to‘ldirishga nima yordam beradi?',
          ['Avtomatik to‘ldirish', 'Maydon tepasidagi yozuvlar', 'Bitta ustunga terilgan maydonlar', 'Har qatorda ikkitadan maydon'],
          [0, 1, 2],
          'Tor ekranda ikkita maydon siqilib qoladi, ikkinchisi ko‘zga tushmay qolishi ham mumkin. Ustun esa o‘ylamay, yuqoridan pastga to‘ldiriladi.',
        ),
        makeChoice(
          'Futbol maydoni Jasurga band qilib qo‘yilgan. Endi u karta raqamini kiritdi. Asosiy tugmaga nima deb yozasan?',
          ['120 000 so‘m to‘lash', '18:00 ga band qilish', 'Boshqa vaqtni tanlash', 'Maydonni xaritada ko‘rish'],
          0,
          'Tugma hozir nima bo‘lishini aytadi: kartadan pul yechiladi. Maydon esa allaqachon band qilingan.',
        ),
        makeMatch(
          'Har bir maydon uchun telefonda nima ochilsin?',
          [
            ['Telefon raqami', 'raqamlar va +'],
            ['Pochta', 'harflar va @'],
            ['Kelish kuni', 'taqvim'],
            ['Familiya', 'harflar, birinchisi katta'],
          ],
          'Kerakli belgilar qo‘l ostida bo‘lsa, klaviaturani almashtirib o‘tirilmaydi.',
        ),
        makeSort(
          'Formani to‘ldirishga nima yordam beradi, nima xalaqit beradi?',
          ['Yordam beradi', 'Xalaqit beradi'],
          [
            ['Xato o‘z maydoni ostida yozilgan', 0],
            ['Yozganda maydon nomi yo‘qoladi', 1],
            ['Karta raqamini nusxalab qo‘ysa bo‘ladi', 0],
            ['Xatodan keyin hamma maydon bo‘sh', 1],
          ],
          'Yaxshi forma hech narsani yodlatmaydi va bir narsani ikki marta so‘ramaydi.',
        ),
      ],
    ),
    makeLesson(
      'Bekorga qimirlamasin',
      [
        '0,1 soniyadan tez javob bir zumda kelgandek tuyuladi. 1 soniya kutgan odam fikrini yo‘qotmaydi. 10 soniyadan keyin esa boshqa ishga o‘tib ketadi. Shuning uchun tez javobga yuklanish belgisi kerak emas, u lip etib o‘chadi. 1 soniyadan ko‘p kutilsa, ish ketayotganini, juda uzoq bo‘lsa, qancha qolganini ham ko‘rsat.',
        'Animatsiya nima qayerdan kelganini ko‘rsatadi. Unga 150–300 ms yetadi. ease-out tez boshlab, yumshoq to‘xtaydi, ease-in esa, aksincha, tezlashib boradi. Ba’zilarning harakatdan boshi aylanadi. Ular telefonida «Harakatni kamaytirish»ni yoqadi, sayt buni `prefers-reduced-motion` orqali biladi. «Rostdan o‘chiraymi?» deb so‘ragandan ko‘ra, «Qaytarish» tugmasini ber.',
      ],
      `.toast {
  transition:
    transform 200ms ease-out,
    opacity 200ms ease-out;
}

@media (
  prefers-reduced-motion: reduce
) {
  * {
    animation: none !important;
    transition: none !important;
  }
}`,
      [
        makeChoice(
          'Film to‘rt daqiqada yuklab olinadi. Shu paytda nimani ko‘rsatish kerak?',
          ['Foizli chiziqni', 'Aylanadigan doirachani', '«Yuklanyapti» yozuvini', 'Hech narsani'],
          0,
          'Uzoq kutishga to‘g‘ri keladi, chiziq esa qancha qolganini aytib turadi. Doiracha bilan yozuv boshida ham, oxirida ham bir xil ko‘rinadi.',
        ),
        makeTrueFalse(
          'Kafe menyusi chiroyini hamma ko‘rsin deb ikki soniyada ochiladi. Uni kun bo‘yi ochadigan ofitsiantga shunisi qulay.',
          false,
          'Kechgacha bu soniyalardan daqiqalar yig‘iladi. Menyuga 150–300 ms yetadi.',
        ),
        makeChoice(
          'Odamlar ba’zan xatni bilmasdan o‘chirib qo‘yadi. Qaysi yozuv xatni qutqaradi-yu, boshqalarning vaqtini olmaydi?',
          ['«Qaytarish»', '«Ishonchingiz komilmi?»', '«Muhim»', '«O‘qildi»'],
          0,
          'Adashgan odamning o‘zi «Qaytarish»ni bosadi. «Ishonchingiz komilmi?» esa har kimning yo‘lini to‘sardi, tez orada uni o‘qimay tasdiqlashardi.',
        ),
        makeMatch(
          'Har bir holatda odam nima deb o‘ylaydi?',
          [
            ['Javob 0,1 soniyada keldi', '«Darrov bo‘ldi!»'],
            ['Javob 1 soniyada keldi', '«Sal o‘ylanib qoldi»'],
            ['Javob 10 soniyada keldi', '«Ungacha choy damlayman»'],
            ['200 ms lik animatsiya', '«Karta o‘ngdan keldi»'],
          ],
          '0,1, 1 va 10 soniyalik chegaralar qulaylik haqidagi eski tadqiqotlardan ma’lum. Yangi telefonda ham odamning sabri ko‘paymaydi.',
        ),
        makeMulti(
          'Odamning boshi aylanadi, u «Harakatni kamaytirish»ni yoqqan. Ekrandan nimani olib tashlash kerak?',
          [
            'Yondan uchib kiradigan kartalarni',
            'Varaqlaganda suriladigan fonni',
            'Butun sahifaning birdan kattalashishini',
            'Bosilgan tugma rangining o‘zgarishini',
          ],
          [0, 1, 2],
          'Katta narsa surilsa yoki o‘ssa, bosh aylanadi. Rang esa joyida turadi va usiz tugma bosilgani bilinmaydi.',
        ),
        makeChoice(
          'Karta ekrandan surib tashlandi. U sekin qo‘zg‘alib, borgan sari tez uchib ketdi. Bunday harakat nima deyiladi?',
          ['ease-in', 'ease-out', 'linear', 'step-end'],
          0,
          'ease-in tezlashib boradi, shuning uchun ketayotgan narsaga mos. Paydo bo‘layotganiga ease-out kerak: tez kelib, yumshoq to‘xtaydi.',
        ),
        makeGap(
          'Kamroq harakat so‘raganlar uchun shartni to‘ldir',
          '@media (\n  prefers-reduced-motion:\n  ___\n) {',
          ['reduce', 'no-preference', 'none', 'stop'],
          0,
          'reduce — «kamaytir», bu so‘zni saytga tizimning o‘zi aytadi. no-preference esa odamga farqi yo‘q, degani.',
          true,
        ),
      ],
      'css',
    ),
    makeLesson(
      'Bitta sayt, har xil ekran',
      [
        'Telefondan boshla: tor ekranda nima ortiqcha ekani darrov ko‘rinadi. Keyin ustun qo‘shasan. Joylashuv o‘zgaradigan kenglik breykpoint (breakpoint) deyiladi. Uni sahifa buzila boshlagan joyga qo‘y. Ko‘pincha bu 600, 900 va 1200 px atrofida, lekin buni telefon modeli emas, sahifadagi narsalar hal qiladi.',
        'Tugmalarni yirik qil, asosiylarini pastga, bosh barmoq yetadigan joyga qo‘y. Monitorda matnni butun enigacha cho‘zma: bir qatorga 60–80 ta belgi yetadi. Oyna chetidan tortib ham ko‘r: telefon bilan monitor orasida kengliklar ko‘p, sahifa odatda o‘sha yerda buziladi.',
      ],
      `.cards {
  display: grid;
  gap: 16px;
}
@media (min-width: 600px) {
  .cards { grid-template-columns:
    1fr 1fr; }
}
@media (min-width: 900px) {
  .cards { grid-template-columns:
    1fr 1fr 1fr; }
}

article { max-width: 70ch; }`,
      [
        makeChoice(
          'Ekran kamida 900 px bo‘lsa, sayt menyusi bir qatorga sig‘adi. Undan tor bo‘lsa, ikkiga bo‘linib ketadi. Bu menyu qaysi kenglikdan yoqilsin?',
          ['900 px dan', '600 px dan', '768 px dan', '1200 px dan'],
          0,
          'Breykpoint sahifa buziladigan joyga qo‘yiladi. 600 yoki 768 px bo‘lsa, menyu planshetda bo‘linardi, 1200 px bo‘lsa, kichik noutbukda bekorga yashirinardi.',
        ),
        makeTrueFalse(
          'Sayt 390 px li telefonda va 1440 px li monitorda tekshirildi. Demak, planshetda ham hammasi joyida.',
          false,
          'Planshet kengligi ularning orasida, joylashuv o‘sha yerda buzilishi mumkin. Oyna chetidan tortsang, qayerdaligini ko‘rasan.',
        ),
        makeChoice(
          'Kartalar 1 ustunda turadi, 600 px dan 2 ta, 900 px dan 3 ta ustun bo‘ladi. 1280 px li noutbukda ustun nechta?',
          ['3', '2', '1', '4'],
          0,
          '1280 soni 900 dan katta, shuning uchun ustun uchta. To‘rtinchisi o‘zi paydo bo‘lmaydi, unga yana bitta breykpoint kerak.',
        ),
        makeMulti(
          'Telefon bir qo‘lda. Taksi ilovasining qaysi tugmalarini pastga, bosh barmoq ostiga qo‘yasan?',
          ['«Qayerga boramiz?»', '«Buyurtma berish»', '«Haydovchiga qo‘ng‘iroq»', '«Akkauntni o‘chirish»'],
          [0, 1, 2],
          'Safarda kerak bo‘ladigan tugmalar pastda turadi. O‘chirish uzoqroqda tursin, barmoq bexosdan tegib ketmasin.',
        ),
        makeChoice(
          'Narxlar jadvali telefon ekranidan keng, sahifani u yoqdan bu yoqqa surishga to‘g‘ri kelyapti. Nima qilish kerak?',
          [
            'Har qatorni karta qilib ko‘rsatish',
            'Narxlarning bosish joyini kattalashtirish',
            '«Sotib olish» tugmasini pastga tushirish',
            'Jadvalni mayda harfda yozish',
          ],
          0,
          'Kartalar ostma-ost turadi, hech biri ekrandan keng emas. Mayda harf sig‘ardi-yu, o‘qilmasdi, tugma bilan bosish joyi esa jadvalni toraytirmaydi.',
        ),
        makeMatch(
          'Ekrandagi har bir muammoni nima tuzatadi?',
          [
            ['Barmoq boshqa havolaga tegyapti', 'bosish joyini kattalashtirish'],
            ['Bir qatorda 170 ta belgi bor', 'matn enini cheklash'],
            ['Tugmaga barmoq yetmayapti', 'uni pastga tushirish'],
            ['Kartalar siqilib, ingichka bo‘ldi', 'bitta ustunni olib tashlash'],
          ],
          'Barmoq telefonda qiynaladi, uzun qatorlar monitorda, siqilgan kartalar esa ko‘pincha planshetda uchraydi.',
        ),
        makeGap(
          'Bu uslublar 900 px va undan keng ekranlarga kerak',
          '@media (___: 900px) {',
          ['min-width', 'max-width', 'min-height', 'max-height'],
          0,
          'min-width — mos keladigan eng kichik kenglik. max-width teskarisini qilardi: uslublar 900 px gacha ishlardi.',
          true,
        ),
      ],
      'css',
    ),
    makeLesson(
      '«Yoqdi» o‘rniga raqamlar',
      [
        'Odamga haqiqiy ish ber va ovoz chiqarib o‘ylashini so‘ra: «Narxini qidiryapman… qiziq, hech qayerda yo‘q». Ko‘p uchraydigan qiyinchiliklarni ko‘rish uchun odatda bir safarga besh kishi yetadi. Topilganini tuzatib, keyingi beshtasini chaqir. Avval ishni bitirishga qo‘ymaydigan narsani, keyin ko‘pchilikka xalaqit berganini tuzat, maydasi oxirida.',
        'To‘rt narsani hisobla. Muvaffaqiyat: odamlarning qancha ulushi eplay oldi. Vaqt: topshiriqqa qancha ketdi. Xatolar: necha marta boshqa joy bosildi. Va SUS: o‘nta qisqa savoldan chiqadigan 0 dan 100 gacha ball. O‘rtacha ball 68 atrofida. Balling foiz emas: u mahsuloting boshqalarning ko‘pidan qulayroqmi, shuni ko‘rsatadi.',
      ],
      undefined,
      [
        makeChoice(
          'Aziza chipta ilovasi sinoviga keldi, hali bitta ham ekranni ko‘rgani yo‘q. Hozir nimani so‘raysan?',
          ['Oldin chiptani qanday olardingiz?', 'O‘ngdagi tugmani ko‘rdingizmi?', 'Topshiriq sizga oson bo‘ldimi?', 'Hozir nimani o‘ylayapsiz?'],
          0,
          'Uning odatlari ekranda nima qilishini ancha tushuntirib beradi. Nimani o‘ylayotgani topshiriq paytida, oson bo‘lgani esa keyin so‘raladi.',
        ),
        makeInput(
          'Uchta sinovda 15 kishi chipta olmoqchi bo‘ldi, 12 tasi ololdi. Bu necha foiz?',
          ['80'],
          '12 : 15 = 0,8, ya’ni 80 %. Topshiriqning muvaffaqiyati shu.',
          'foiz',
        ),
        makeTrueFalse(
          'Ilova SUS bo‘yicha 68 ball oldi. Demak, topshiriqlarni odamlarning 68 % i bajardi.',
          false,
          'SUS qulay bo‘ldimi, degan savollarga javobdan yig‘iladi. Bajarganlar ulushi alohida hisoblanadi, 68 esa o‘rtacha ball, xolos.',
        ),
        makeChoice(
          'Sinovga 15 kishi keladi, har safar 5 tadan. Har uchrashuvdan keyin topilgani tuzatiladi. Tuzatilgan joylar odamlarda necha marta sinaladi?',
          ['2', '3', '5', '0'],
          0,
          'Birinchi beshtasi qiyinchiliklarni topadi, ikkinchi va uchinchi beshtasi tuzatilganini sinaydi. Hammasi bir yo‘la chaqirilsa, tuzatilgan joylarni sinaydigan odam qolmasdi.',
        ),
        makeMatch(
          'Har bir metrikaga sinov natijasini top',
          [
            ['Muvaffaqiyat', '10 kishidan 9 tasi chipta oldi'],
            ['Vaqt', 'xaridga 40 soniya ketdi'],
            ['Xatolar', 'ikki marta boshqa sana bosildi'],
            ['SUS', '100 dan 74 ball chiqdi'],
          ],
          'Muvaffaqiyat, vaqt va xatolar chetdan qaraganda ko‘rinadi, SUS uchun esa odam savollarga javob beradi.',
        ),
        makeMulti(
          'Chiptani avval 70 soniyada olishardi, yangi formada 40 soniyada olishyapti. Xursand bo‘lishdan oldin yana nimani solishtirish kerak?',
          ['Necha kishi eplay olganini', 'Necha marta xato qilishganini', 'Topshiriq bir xil bo‘lganini', 'Forma necha kun chizilganini'],
          [0, 1, 2],
          'Yarim yo‘lda tashlab ketish ham, boshqa chipta olib qo‘yish ham tez bo‘ladi. Topshiriq osonroq bo‘lgan bo‘lsa, 40 soniya hech narsani bildirmaydi.',
        ),
        makeOrder(
          'Besh kishi do‘konni sinadi. Topilgan kamchiliklarni birinchi tuzatiladiganidan boshlab ter',
          [
            'Hech kim to‘lay olmadi',
            'To‘rttasi narxni uzoq qidirib topdi',
            'Bittasi o‘lchamda adashib, darrov tuzatdi',
            'Bittasi ortiqcha vergulni ko‘rib qoldi',
          ],
          'To‘lov ishlamasa, do‘kon ham ishlamaydi. Keyin kamchilik nechta odamga va qanchalik xalaqit berganiga qaraladi.',
        ),
      ],
    ),
  ],
  [
    'Yozuv tepada, xato qanday tuzatishni aytadi',
    'Javob 0,1 soniyada, animatsiya 150–300 ms',
    'Avval telefon, asosiysi bosh barmoq ostida',
    'Bir safarga besh kishi, o‘rtacha SUS 68 atrofida',
  ],
);

/**
 * The array order is the course order, and it carries meaning: later units reuse what earlier ones
 * introduce, such as the 4.5:1 contrast minimum and tokens from system, which handover applies to
 * palettes and CSS variables. The four unit constants must already be initialised here, since
 * reading a const before its declaration has run throws an error and the module would fail to
 * load. The id is the same 'design' that keys the loader maps. Together the units hold 16 lessons
 * and 20 + 20 + 24 + 28 = 92 exercises.
 */
const course: Course = { id: 'design', units: [basics, system, handover, everyday] };

/**
 * The course is the module's only export; the unit constants stay private and are reached through
 * units. The uz loader imports this module dynamically, so the object arrives as the default
 * property of the resolved module. Changing this to a named export would leave that property
 * undefined. Modules are evaluated once and then cached, so repeated imports return the same
 * object, and a change made to it by one user would be seen by the others.
 */
export default course;
