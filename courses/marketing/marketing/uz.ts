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
} from '../../../app/content/dsl';

const customers = makeUnit('Mijoz va uning yo‘li', [
  makeLesson(
    'Marketing mijozdan boshlanadi',
    [
      'Marketing faqat reklama emas. Mahsulot kimga kerak, u qanday bo‘lsin, qancha tursin, qayerda sotilsin, natija qanday o‘lchansin — bularning hammasi marketing. Non tushgacha qotib qolsa, reklama buni butun mahallaga bildiradi.',
      'Bitta tor segmentdan boshla: bu ehtiyoji o‘xshash odamlar. Ularga nima xalaqit berayotganini bil va taklifingni tuz: u kim uchun, qaysi muammoni hal qiladi, sen nima taklif qilasan va bu ularning hozirgi yo‘lidan nimasi bilan yaxshi.',
    ],
    'Novvoyxona yonidagi ofislarga: soat 9 da issiq bulochka, do‘konga yugurish shart emas.',
    [
      makeChoice(
        'Toshkentdagi sartaroshxona shanba kuni to‘la, ish kunlari kunduzi esa bo‘sh. Reklamaga pul to‘lashdan oldin nimani bilish kerak?',
        [
          'Ish kuni kunduzi kimning vaqti borligini',
          'Shanba kuni kimning vaqti borligini',
          'Kim kechqurun soch oldirishini',
          'Kim shanba kuni soch oldirishini',
        ],
        0,
        'Bo‘sh soatlarni kunduzi vaqti bor odamlar to‘ldiradi. Shanba mijozlari shusiz ham yetarli, ularni o‘rganish bu yerda yordam bermaydi.',
      ),
      makeChoice(
        'Buxorodagi kichik mehmonxona: tinch hovli, uchta xona, bo‘tqa pishirsa bo‘ladigan umumiy oshxona. Qaysi segmentdan boshlagan ma’qul?',
        [
          'Bir kechaga keladigan ekskursiya guruhlaridan',
          'Tug‘ilgan kunga yig‘ilgan do‘stlardan',
          '2–3 kunga kelgan yosh bolali oilalardan',
          'Seminarga kelgan firma xodimlaridan',
        ],
        2,
        'Tinchlik va oshxona ota-onalarning muammosini hal qiladi. Katta guruhga xona yetmaydi, bazm tinchlikni buzadi, seminar uchun zal esa yo‘q.',
      ),
      makeOrder(
        'Rishtondagi kulolchilik ustaxonasi yangi taklif o‘ylayapti. Qadamlarni tartib bilan ter',
        [
          'Kimga yordam berishni tanlash: masalan, yosh kelin-kuyovga',
          'Ulardan nima yetishmayotganini so‘rash',
          'Javoblariga qarab sinov to‘plamini yasash',
          'To‘plamni ko‘rsatib, olish-olmasligini bilish',
        ],
        'Kimdan so‘rash ma’lum bo‘lsa, so‘raysan, nima yasash ma’lum bo‘lsa, yasaysan. Aks holda tayyor to‘plamga xaridor qidirib yurasan.',
      ),
      makeTrueFalse(
        'Ustaxona reklama bermadi, lekin piyola narxini tushirib, yetkazib berishni yo‘lga qo‘ydi. Demak, u marketing bilan shug‘ullanmagan.',
        false,
        'Narx ham, yetkazib berish ham marketing. Reklama uning vositalaridan biri, xolos.',
      ),
      makeMatch(
        'Tish shifokori o‘z taklifini yozyapti. Har bir qism qaysi savolga javob beradi?',
        [
          ['Segment', 'Bizga kim keladi?'],
          ['Muammo', 'Bu odamlarga nima xalaqit beradi?'],
          ['Yechim', 'Ular uchun nima qilamiz?'],
          ['Farq', 'Nega boshqa shifokorga bormaydi?'],
        ],
        'Farqi bo‘lmasa, taklif boshqalarnikiga o‘xshab qoladi va odam uyiga yaqinini tanlaydi.',
      ),
    ],
  ),
  makeLesson(
    'Mijoz portreti',
    [
      '«Ayol, 35 yosh, Toshkent» — bu gap o‘n minglab har xil odamga to‘g‘ri keladi. To‘rt narsani yozsang, foydaliroq: odam nima qilmoqchi, qanday vaziyatda, unga nima xalaqit beradi va qanday tanlaydi. Ona o‘g‘lining tishini davolatmoqchi, yig‘lashidan qo‘rqadi, boshqa onalarning gapiga ishonadi. Endi unga e’lon yozsa bo‘ladi.',
      '«Sotib olarmidingiz?» desang, odamlar andisha qilib «ha» deydi. Shuning uchun bo‘lib o‘tgan ishni so‘ra: bu vazifani oxirgi marta qachon hal qilgan, qanday tanlagan, nimasi yoqmagan. O‘tmishni taxmin qilish shart emas.',
    ],
    'Bo‘sh savol: «Bizdan non olarmidingiz?» Yaxshisi: «Kecha nonni qayerdan oldingiz va nega o‘sha yerdan?»',
    [
      makeChoice(
        'Malika aytadi: «Ukoldan qo‘rqmayman, tish shifokori yaqin, pulim ham bor. Lekin ishdan sakkizda chiqaman, u paytda klinika yopiq». Unga o‘xshaganlar uchun e’londa nimani yozish kerak?',
        ['Deyarli og‘ritmay davolaymiz', 'Kechki soat o‘ngacha ishlaymiz', 'Mahallangizda klinika ochdik', 'Yarim yilga bo‘lib to‘lasa bo‘ladi'],
        1,
        'U ishdan kech chiqadi, demak, unga kechki qabul kerak. Og‘riq, yo‘l va pul unga xalaqit bermayapti, boshqalarga esa muhim bo‘lishi mumkin.',
      ),
      makeChoice(
        'Mehmonxona egasi mehmonlarni vokzalda kutib olish kerakmi, bilmoqchi. Qaysi savolga eng ishonchli javob olinadi?',
        [
          '«Bugun vokzaldan bizgacha qanday yetib keldingiz?»',
          '«Vokzalda kutib olishimizga buyurtma berarmidingiz?»',
          '«Mehmonxonamiz haqida qayerdan bildingiz?»',
          '«Bugun sizni qabulxonada kim kutib oldi?»',
        ],
        0,
        'Savol bo‘lib o‘tgan ish haqida, yana aynan yo‘l haqida. «Buyurtma berardim» deyish oson, keyin esa odam taksida ketaveradi.',
      ),
      makeInput(
        'Mehmonxonaga ish bilan keladiganlarga tinchlik, tez internet va chek kerak. Ehtiyoji o‘xshash mijozlar guruhi nima deyiladi? So‘z «seg» bilan boshlanadi',
        ['segment', 'segmentlar', 'auditoriya segmenti', 'bozor segmenti', 'mijozlar segmenti'],
        'Bu segment. Undagi odamlarni ehtiyoj birlashtiradi, yoshi va shahri har xil bo‘lishi mumkin.',
      ),
      makeTrueFalse(
        'Novvoyxona egasining o‘nta dugonasi 200 000 so‘mlik yangi tortni jon deb olishini aytdi. Talab tekshirildi, pishiraversa bo‘ladi.',
        false,
        'Dugonalari uni xafa qilmaslik uchun shunday deydi, va’da esa tekin. Talabni puli to‘langan buyurtmalar ko‘rsatadi.',
      ),
      makeChoice(
        'Xaridor rishtonlik ustaga yozadi: «Singlim turmushga chiqyapti. Serviz yo‘lda sinib qolishidan qo‘rqaman. Hamkasblarim sizdan olgan, maqtashyapti, shuning uchun olaman». U qanday tanlaydi?',
        [
          'Oldin olganlarning maslahati bilan',
          'Idishning qanchalik mustahkamligiga qarab',
          'Sovg‘a kerak bo‘ladigan kunga qarab',
          'Yetkazib berish narxiga qarab',
        ],
        0,
        'U singlisiga sovg‘a olmoqchi, idish sinishidan qo‘rqadi. Tanlovni esa hamkasblari hal qildi, demak, odamlar nima deyishi usta uchun muhim.',
      ),
    ],
  ),
  makeLesson(
    'Savdo voronkasi',
    [
      'Bir qarashda sotib oladigan odam kam. Avval tanishuv: odam novvoyxona borligini biladi. Keyin qiziqish: menyuni varaqlaydi. Keyin qaror: narx va fikrlarni solishtiradi. Shundan keyingina harakat: tortga buyurtma beradi. Bu voronka, chunki har qadamda odam kamayadi. Har bosqichda boshqacha gapir, xariddan keyin esa qaytishga bahona ber.',
      'Konversiya odamlarning qancha qismi keyingi qadamga o‘tganini ko‘rsatadi. O‘tganlar sonini hamma kelganlar soniga bo‘l va 100 ga ko‘paytir. Qaysi qadamdan qaysi qadamgacha hisoblayotganingga qara: tashrifdan arizagacha va tashrifdan xaridgacha — ikki xil konversiya.',
    ],
    '500 tashrif → 50 ariza → 20 xarid. Xaridga konversiya: 20/500 = 4 %',
    [
      makeOrder(
        'Sayyoh Buxoroga ketyapti. U mehmonxonadan xona olguncha nima qiladi? Bosqichlarni tartib bilan ter',
        [
          'Tanishuv: xaritada mehmonxonani ko‘radi',
          'Qiziqish: hovli va xonalar suratini varaqlaydi',
          'Qaror: uni yana ikkita joy bilan solishtiradi',
          'Harakat: ikki kechaga xona band qiladi',
        ],
        'Odam qiziqib qolgan joyini solishtiradi. Shuning uchun surat narx jadvalidan oldin kerak.',
      ),
      makeInput(
        'Kulolchilik ustaxonasi sahifasini 400 kishi ochdi, 12 tasi serviz sotib oldi. Xaridga konversiya necha foiz?',
        ['3'],
        '12 : 400 × 100 = 3. Demak, sahifaga kirgan har yuz kishidan uchtasi xarid qiladi.',
        'foiz',
      ),
      makeChoice(
        'Mart oyida bemorning tishi davolandi, u mamnun bo‘ldi. Hozir sentabr. Unga nima yozish kerak?',
        [
          '«Davolanganingizga yarim yil bo‘ldi, ko‘rikka keling»',
          '«Ochildik! Mahallangizda yangi klinika»',
          '«Choydan tish nega qorayadi? Shifokor javob beradi»',
          '«Narxni oldindan aytamiz, keyin o‘zgarmaydi»',
        ],
        0,
        'U davolanib bo‘lgan, endi qaytib kelishiga sabab kerak. Narx haqidagi va’da hali tanlayotganlarga, ochilish xabari esa bizni bilmaganlarga yordam beradi.',
      ),
      makeInput(
        'Sartaroshxona sahifasini 250 kishi ochdi. 30 kishi ariza qoldirdi, soch oldirishga esa 18 tasi keldi. Tashrifdan arizagacha konversiya necha foiz?',
        ['12'],
        '30 : 250 × 100 = 12. Kelgan 18 kishi — voronkaning keyingi qadami.',
        'foiz',
      ),
      makeMatch(
        'Samarqanddagi novvoyxona har bosqichda boshqacha gapiradi. Bosqichga mos xabarni top',
        [
          ['Tanishuv', '«Endi mahallangizda ham novvoyxona bor»'],
          ['Qiziqish', '«Qarang, somsani qanday tugamiz»'],
          ['Qaror', '«Tortlarimiz narxi va xaridorlar fikri»'],
          ['Harakat', '«Buyurtma uchun shu yerni bosing»'],
        ],
        'Novvoyxonani endi eshitgan odamga buyurtma tugmasi erta. Qaror qilib bo‘lganga esa uzun hikoya ortiqcha.',
      ),
    ],
  ),
  makeLesson(
    'Ish beradigan kontent',
    [
      'Yaxshi kontent o‘quvchiga ham, biznesga ham foyda beradi. «Laganni yo‘lda sindirmay olib ketish» maqolasi sayyohga kerak, uni ustaxonaga ham olib keladi. Qo‘llanmalar, ko‘p so‘raladigan savollarga javoblar va keyslar yaxshi ishlaydi. Keys — haqiqiy buyurtma hikoyasi: vazifa nima edi, nima qilindi, nima chiqdi.',
      'Kontent-reja oltita savolga javob beradi: mavzu nima, qaysi segmentga, qanday shaklda, qayerda, qachon va odam nima qilishi kerak. Oxirgisi — maqsadli harakat. Natijani shunga qarab bahola: buyurtma kerak bo‘lsa, buyurtmani sana. Ko‘rishlar soni videoni necha marta ochishganini aytadi, xolos.',
    ],
    'Mavzu: piyolani yo‘lga o‘rash. Shakl: 30 soniyalik video. Maqsad: Telegramda buyurtma.',
    [
      makeChoice(
        'Noyabrda Buxorodagi mehmonxonaning yarmi bo‘sh. Qaysi maqola sayyohga ham, mehmonxonaga ham foyda beradi?',
        [
          'Noyabrda Buxoro: ikki kunlik reja',
          'Iyulda Buxoro: qayerda salqinlash mumkin',
          'Noyabrda Samarqand: ikki kunlik reja',
          'Iyulda Samarqand: qayerda salqinlash mumkin',
        ],
        0,
        'U kerakli shaharga, kerakli oyda chaqiradi. Iyul maslahati kechikdi, Samarqand esa mehmonlarni o‘ziga olib ketadi.',
      ),
      makeChoice(
        'Sartaroshga soch oldirishga yoziladigan mijozlar kerak. Qaysi videoning davomini olgani ma’qul?',
        [
          '«Kresloda hazillar»: 3000 ko‘rish, 25 kishi yozildi',
          '«Soqol parvarishi»: 20 000 ko‘rish, 6 kishi yozildi',
          '«Bir daqiqada soch olish»: 9000 ko‘rish, 12 kishi yozildi',
          '«Kun musiqasi»: 15 000 ko‘rish, 2 kishi yozildi',
        ],
        0,
        'Maqsad — odamlar yozilishi, eng ko‘p odamni esa hazillar yozdirgan. Soqol haqidagi videoni ko‘proq ko‘rishadi, lekin keyin soqolni uyda parvarish qilishadi.',
      ),
      makeInput(
        'Tish shifokorining saytida bemor nimadan qo‘rqqani, qanday davolangani va oxiri nima bo‘lgani yozilgan. Bunday hikoya nima deyiladi? To‘rt harfli bitta so‘z yoz',
        ['keys', 'case'],
        'Bu keys. U va’dadan ko‘ra ko‘proq ishontiradi, chunki ish aslida qanday bo‘lganini ko‘rsatadi.',
      ),
      makeOrder(
        'Kulolchilik ustaxonasi ko‘proq buyurtma olmoqchi. Kontent ustidagi ishni tartib bilan ter',
        [
          'Maqsad tanlash: oyiga to‘y uchun 10 ta serviz',
          'Shunday serviz tanlayotganlarning savollarini yig‘ish',
          'Shu savollarga javob beradigan videolar olish',
          'Qaysi video nechta buyurtma keltirganini solishtirish',
        ],
        'Kimning savolini yig‘ishni maqsad aytadi. Videolarni esa ular chiqqandan keyingina solishtirsa bo‘ladi.',
      ),
      makeTrueFalse(
        'Novvoyxonaning kontent-rejasida har bir postning mavzusi, kanali va sanasi bor, boshqa hech narsa yo‘q. Oy oxirida qaysi post ish berganini aytish uchun shu yetadi.',
        false,
        'Rejada maqsadli harakat yo‘q. Postdan nima kutilgani noma’lum bo‘lsa, u ish berganini ham bilib bo‘lmaydi.',
      ),
    ],
  ),
]);

const returning = makeUnit('Topilish, tekshirish, saqlab qolish', [
  makeLesson(
    'SEO: seni topishsin',
    [
      'SEO — saytni qidiruvda topiladigan qilish ishi. Qidiruv tizimi sahifani avval o‘z bazasiga kiritadi, bu indekslash. Sahifa indekslashga yopiq bo‘lsa, qidiruvda chiqmaydi. Tushunarli sarlavha, tez ochilish va telefonda qulaylik yordam beradi. Kalit so‘zni har qatorda takrorlash esa befoyda: buni o‘qish yoqimsiz, qidiruv tizimlari ham buni sezadi.',
      'Har bir so‘rov ortida bir niyat bor: bilish («tish qanday tozalanadi»), solishtirish («plombami yoki koronka»), sotib olish («tish shifokoriga yozilish») yoki ma’lum bir saytga kirish. Sahifa aynan o‘shani bersin. Bilmoqchi bo‘lgan odam faqat narxlarni ko‘rsa, saytdan chiqib ketadi.',
    ],
    '«Buxoroda avtoturargohli mehmonxona» so‘rovi → sahifada: turargoh surati, narxi va kirish yo‘li.',
    [
      makeChoice(
        'Tish shifokori zo‘r sahifa yozdi, lekin klinika nomi yozilsa ham sahifa qidiruvda chiqmayapti. Ma’lum bo‘lishicha, sahifa indekslashga yopiq ekan. Bu nima degani?',
        [
          'Qidiruv tizimi uni bazasiga kiritmagan',
          'Qidiruv tizimi uni juda pastga qo‘ygan',
          'Qidiruv tizimi uning tezligini o‘lchamagan',
          'Qidiruv tizimi uni ko‘chirma deb bilgan',
        ],
        0,
        'Bazada yo‘q sahifani qidiruv ko‘rsatmaydi. Sekin sahifani baribir topardi, faqat pastroqda.',
      ),
      makeInput(
        'Rishtondagi ustaxona qidiruvda ko‘proq topilish uchun saytini tezlashtirdi va sarlavhalarini qayta yozdi. Bu ish nima deyiladi? Uchta lotin harfini yoz',
        ['seo'],
        'SEO, inglizcha search engine optimisation — saytni qidiruv tizimlariga moslash.',
      ),
      makeChoice(
        'Novvoyxona bilib qoldi: odamlar qidiruvga «nonni qotirmay qanday saqlash mumkin» deb yozar ekan. Ular uchun qanday sahifa qilish kerak?',
        [
          'Nonni yumshoq saqlashning uch usuli',
          'Samarqand noni: narxi va yetkazib berish',
          'Kimning noni yumshoq: novvoyxonalarni solishtiramiz',
          'Novvoyxonamiz va ustalarimiz tarixi',
        ],
        0,
        'Ular bilmoqchi, sotib olmoqchi yoki solishtirmoqchi emas. Ularning noni bor, lekin foydali maslahatdan keyin kim yordam berganini eslab qolishadi.',
      ),
      makeMatch(
        'Bu odamlarning hammasi Rishton kulolchiligini qidiryapti. Har biri nima istaydi?',
        [
          ['«sir nega ko‘k rangda»', 'bilish'],
          ['«qo‘lda bezalganmi yoki bosmami: qaysi yaxshi»', 'solishtirish'],
          ['«lagan buyurtma yetkazib berish»', 'sotib olish'],
          ['«Sardor ustaxonasi rasmiy sayti»', 'kerakli saytga kirish'],
        ],
        '«Buyurtma» va «yetkazib berish» so‘zlari odam sotib olishga tayyorligini bildiradi. Ustaxona nomini yozgan esa uni allaqachon tanlagan.',
      ),
      makeTrueFalse(
        'Mehmonxona sahifasida «Buxoro arzon mehmonxona» so‘zlari qirq marta ketma-ket yozilgan. Shuning uchun qidiruv tizimi uni surati, narxi va manzili bor sahifadan yuqoriga qo‘yadi.',
        false,
        'Qirq takror sayyohning birorta savoliga javob bermaydi. Foydasi bor sahifa yuqoriroqda turadi.',
      ),
    ],
  ),
  makeLesson(
    'Gipoteza va A/B testi',
    [
      '«Tugmani yorqinroq qilaylik» — bu hali gipoteza emas. Gipotezaning uch qismi bor: nimani o‘zgartiramiz, qanday natija kutamiz va nega. «Soch olish narxini darrov ko‘rsatsak, ko‘proq odam yoziladi, chunki har ikkinchi kishi narxni so‘raydi». Mana endi tekshiradigan narsa bor.',
      'A/B testida odamlar tasodifan ikkiga bo‘linadi: bir yarmiga eski A ko‘rinadi, ikkinchisiga yangi B. Qolgan hamma narsa bir xil. Testni boshlashdan oldin metrika, muddat va g‘alaba qoidasini yozib qo‘y, yo‘l-yo‘lakay o‘zgartirma. Birinchi kungi omad hali g‘alaba emas, oxirini kut.',
    ],
    'A «Yozilish» yoki B «Vaqt tanlash»? Ikki haftada ko‘proq odamni yozdirgan tugma yutadi.',
    [
      makeChoice(
        'Tish shifokorining qaysi yozuvi to‘liq gipoteza?',
        [
          'Suratim ko‘proq odamni yozdiradi: notanishdan qo‘rqishadi',
          'Yozilganlar uchdan biriga ko‘payadi: notanishdan qo‘rqishadi',
          'Saytga suratimni qo‘yaman: notanishdan qo‘rqishadi',
          'Suratim shu oyning oxirigacha ko‘proq odamni yozdiradi',
        ],
        0,
        'Bu yerda hammasi bor: o‘zgarish, natija va sabab. Qolganlarida bittasi yetishmaydi: nimani o‘zgartirish, qanday natija kutish yoki nega.',
      ),
      makeChoice(
        'Dushanba kuni ertalab sartarosh A taklifini doimiy mijozlarga, B ni yangilarga yubordi. A ko‘proq odamni yozdirdi. Nega A matni yaxshiroq deb bo‘lmaydi?',
        [
          'Odamlar har xil edi, kunlar bir xil',
          'Kunlar har xil edi, odamlar bir xil',
          'Odamlar ham, kunlar ham har xil edi',
          'Matnlardan boshqa hammasi bir xil edi',
        ],
        0,
        'Doimiy mijozlar chiroyli matnsiz ham yozilardi. Halol testda odamlar tasodifan bo‘linadi, shunda ikkala yarmi bir-biriga o‘xshaydi.',
      ),
      makeOrder(
        'Mehmonxona yangi band qilish sahifasini tekshiryapti. Qadamlarni tartib bilan ter',
        [
          'Nima o‘zgarishi va nima kutilishini yozish',
          'Buni ko‘rsatadigan metrikani tanlash',
          'Har variantni mehmonlarning tasodifiy yarmiga ko‘rsatish',
          'Ikki variantning metrikasini solishtirish',
        ],
        'Metrika testdan oldin tanlanadi. Keyin tanlansa, yoqib qolgan variant yutadigan metrikani topish oson.',
      ),
      makeTrueFalse(
        'Novvoyxona shunday qaror qildi: qaysi menyu ko‘proq buyurtma keltirsa, o‘sha yutadi. Buyurtmalar teng chiqdi, lekin B menyuni uzoqroq o‘qishdi. Demak, B yutdi.',
        false,
        'Qoida testdan oldin yozilgan va u buyurtma haqida. Unga ko‘ra, bu — durang. Chalkash menyuni ham uzoq o‘qishadi.',
      ),
      makeGap(
        'Mehmonxona gipotezasini to‘ldir: keyingi qismi sababni aytadi',
        'Saytga xarita qo‘shsak, ko‘proq odam xona band qiladi, ___ mehmonlar eski shaharda adashishdan qo‘rqadi.',
        ['chunki', 'shuning uchun', 'garchi', 'shunda'],
        0,
        '«Chunki» dan keyin sabab keladi. Test uni tasdiqlamasa, qaysi taxminni o‘zgartirish kerakligi ma’lum bo‘ladi.',
      ),
    ],
  ),
  makeLesson(
    'Qaytib keladigan mijozlar',
    [
      'Saqlab qolish ko‘rsatkichi mijozlarning qancha qismi yana kelganini aytadi. Tanish mijozni qaytarish odatda yangisini topishdan arzon: u yo‘lni biladi va senga ishonadi. Yillar davomida esa ko‘p foyda keltiradi. Mijoz sen bilan bo‘lgan butun davrda keltirgan foyda LTV deyiladi.',
      'Qaytishga xatlar yordam beradi. Faqat rozi bo‘lganlarga yoz va har bir xatda obunadan chiqish havolasini qoldir. Xatni qancha odam ochdi, havolani bosdi, obunadan chiqdi — shularga qara. Hammaga bir xil xat yuborma: yangi mijozga nimadan boshlashni, doimiysiga yangiliklarni ayt.',
    ],
    'May oyida 80 kishi keldi, iyunda ulardan 28 tasi qaytdi. Saqlab qolish: 28/80 = 35 %',
    [
      makeInput(
        'Sentabrda sartaroshxonaga 120 kishi keldi. Oktabrda 140 kishi keldi, ulardan 54 tasi sentabrda ham kelgan edi. Sentabr mijozlarining necha foizi qaytdi?',
        ['45'],
        '54 : 120 × 100 = 45. Qaytishi mumkin bo‘lganlarga, ya’ni sentabr mijozlariga bo‘lamiz.',
        'foiz',
      ),
      makeTrueFalse(
        'Aziza novvoyxonadan har hafta 20 000 so‘mlik non oladi, Temur esa bir marta 600 000 so‘mlik tort oldi. Bir yilda Aziza ko‘proq pul keltiradi.',
        true,
        'Bir yilda 52 hafta bor: 52 × 20 000 = 1 040 000. Mijoz qaytib tursa, mayda xaridlar kattasidan o‘zib ketadi.',
      ),
      makeChoice(
        'Temur ko‘rikka yozilganda raqamini qoldirdi, lekin «Aksiyalardan xabardor bo‘lay» degan joyni belgilamadi. Tish shifokori unga qaysi xabarni yuborishi mumkin?',
        [
          '«Ertaga soat 10:00 da ko‘rikka kutamiz»',
          '«Jumagacha tish tozalash chegirma bilan»',
          '«Do‘stingizni olib keling, sovg‘a oling»',
          '«Yangi kreslo oldik. Kirib turing!»',
        ],
        0,
        'U raqamini qabul uchun bergan, demak, qabul haqida yozsa bo‘ladi. Qolgani reklama, unga alohida rozilik kerak.',
      ),
      makeMatch(
        'Mehmonxona obunachilariga xat yubordi. Ko‘rsatkich nimani aytishini top',
        [
          ['Ochganlar ulushi', 'ichida nima borligi kimga qiziq'],
          ['Bosganlar ulushi', 'kim xatdan saytga o‘tdi'],
          ['Chiqib ketganlar ulushi', 'kim boshqa xat istamaydi'],
          ['Band qilishga konversiya', 'oxirida kim xona oldi'],
        ],
        'Xatni shunchaki qiziqib ham ochishadi. Xonagacha ozchilik yetib boradi, lekin xat o‘shalar uchun yozilgan.',
      ),
      makeChoice(
        'Bir hafta oldin Malika Rishtondan birinchi servizini oldi. Hozir unga qaysi xatni yuborish kerak?',
        [
          '«Naqsh xiralashmasin: idishni shunday yuving»',
          '«Hali o‘ylayapsizmi? Birinchi buyurtmaga chegirma»',
          '«Yarim yildan beri yo‘qsiz. Yangiliklarni ko‘ring»',
          '«Qo‘lda bezash va bosma: farqini solishtiring»',
        ],
        0,
        'Serviz dasturxonda turibdi, endi undan foydalanishga yordam berish kerak. Birinchi buyurtmaga chegirma uni faqat xafa qiladi.',
      ),
    ],
  ),
  makeLesson(
    'Pozitsiyalash va brend',
    [
      'Pozitsiyalash nega aynan seni tanlash kerakligini tushuntiradi. Formulasi oddiy: kim uchun, unga nima kerak, qanday foydang tegadi va boshqalardan farqing nimada. «Toza xona va xushmuomala xodimlar»ni hamma mehmonxona va’da qiladi. Farq — mehmonga muhim, qo‘shnilarda esa yo‘q narsa.',
      'Brend logotipdan iborat emas. Bu — odamlar sendan kutadigan hamma narsa: shikoyatga qanday javob berasan, xariddan keyin nima yozasan, so‘zingda turasanmi. Hamma joyda bir xil ohangda gapir (tone of voice). Novvoyxona Telegramda hazillashib, xatda shartnomadek gapirsa, ikkita har xil novvoyxonaga o‘xshaydi.',
    ],
    'Vaqti kamlarga Orvix Learning, uzun ma’ruzalardan farqli o‘laroq, qisqa darslar bilan o‘rganishga yordam beradi.',
    [
      makeChoice(
        'Mehmonxona derazasidan eski Buxoroning bosh maydoni ko‘rinadi, shovqin esa eshitilmaydi. Qo‘shnilari ham tinch va maydonga yaqin, lekin derazasi devorga qaragan. Pozitsiyalashga nima asos bo‘lsin?',
        ['Derazadan shahar hayoti ko‘rinishi', 'Shahar markazida tinch uyqu', 'Bosh maydongacha ikki qadam', 'Toza xonalar va xushmuomala xodimlar'],
        0,
        'Tinchlik ham, maydon ham hammasida bor, derazadan bunday ko‘rinish esa faqat shu yerda. Tozalikni har bir mehmonxona va’da qiladi.',
      ),
      makeTrueFalse(
        'Tish shifokori Telegramda iliq va sodda yozadi, bemorlarga xatlari esa shartnomadek quruq. Shunday bo‘lishi kerak: har bir kanalning o‘z ohangi bor.',
        false,
        'Shakl o‘zgaradi, ohang qoladi. Aks holda bemor xatda o‘zi ishongan shifokorni tanimaydi.',
      ),
      makeOrder(
        'Novvoyxona pozitsiyasini yig‘: kim uchun, unga nima kerak, foydasi nima, farqi nimada',
        ['Yonimizdagi ofislar diqqatiga:', 'uchrashuvga nonushta kerak bo‘lsa,', 'soat 9 da issiq bulochka olib boramiz,', 'do‘kondagisi esa kechagi.'],
        'Odam avval o‘zini va ehtiyojini taniydi, keyin foydani ko‘radi. Oxirgi taqqos «Nega aynan sizdan?» degan savolga javob beradi.',
      ),
      makeChoice(
        'Sartaroshxonaning ohangi iliq va muloyim, hazil qilmaydi. Qaysi e’lon shu ohangda yozilgan?',
        [
          '«Keling, choyingiz damlanib turibdi»',
          '«Soqol o‘zi o‘sadi. Shakli — yo‘q»',
          '«Bu soch bilan ko‘chaga chiqish uyat»',
          '«Soch va soqol, har kuni 9 dan 20 gacha»',
        ],
        0,
        'Bu yerda mijozni kutishyapti va unga «siz» deyishyapti. Soqol shakli haqidagisi — hazil, «uyat» deyish — qo‘pollik, ish vaqti yozilgan e’londa esa iliqlik yo‘q.',
      ),
      makeGap(
        'Gap mahsulotning boshqalardan farqini aytadi. Qaysi so‘zlar tushib qolgan?',
        'Vaqti kamlarga Orvix Learning, uzun ma’ruzalardan ___, qisqa darslar bilan o‘rganishga yordam beradi.',
        ['farqli o‘laroq', 'tashqari', 'keyin', 'boshlab'],
        0,
        '«Farqli o‘laroq» odamning hozirgi yo‘li bilan solishtiradi: u uzun ma’ruza tinglaydi.',
      ),
    ],
  ),
]);

const growth = makeUnit(
  'Metrikalar va o‘sish',
  [
    makeLesson(
      'CAC, LTV va konversiya',
      [
        'CAC — bitta yangi mijoz qanchaga tushgani: reklama xarajatini yangi mijozlar soniga bo‘l. LTV — mijoz sen bilan bo‘lgan butun davrda keltiradigan foyda. Yaxshi mo‘ljal: LTV CAC’dan taxminan uch barobar katta. LTV CAC’dan kichik bo‘lsa, har bir yangi mijoz zarar keltiradi.',
        'Konversiya (CR) — kerakli qadamga o‘tganlar ulushi. ARPU — bir davrda bitta mijozdan keladigan o‘rtacha tushum. Bitta sonning o‘zi kam narsa aytadi: uni o‘tgan oy va boshqa kanallar bilan solishtir.',
      ],
      `Reklama: 3 000 000 so‘m
Yangi mijozlar: 60
CAC: 3 000 000 : 60 = 50 000
LTV 200 000: 4 barobar katta`,
      [
        makeInput(
          'Sartaroshxona reklamaga 1 800 000 so‘m sarfladi. Bir oyda 45 ta yangi va 55 ta doimiy mijoz keldi. CAC necha so‘m? Faqat sonni yoz',
          ['40000'],
          '1 800 000 : 45 = 40 000. Doimiy mijozlarni sanamaymiz: ularni bu reklama olib kelmagan.',
          'son',
        ),
        makeChoice(
          'Tish shifokori kanallar bo‘yicha CAC va LTV’ni yozdi. LTV’ning CAC’ga nisbati qayerda eng yuqori?',
          ['Telegram: 90 000 va 360 000', 'Instagram: 50 000 va 100 000', 'Varaqalar: 30 000 va 75 000', 'Qidiruv: 120 000 va 360 000'],
          0,
          'Telegramda LTV to‘rt barobar, qidiruvda uch barobar katta. Varaqadan kelgan bemor eng arzonga tushadi, lekin foydasi ham eng kam.',
        ),
        makeTrueFalse(
          'Yangi mehmonni olib kelish mehmonxonaga 150 000 so‘mga tushadi, mehmon esa jami 120 000 so‘m foyda keltiradi. Bunday mehmon qancha ko‘p bo‘lsa, zarar shuncha katta.',
          true,
          'Har biridan mehmonxona 30 000 so‘m yo‘qotadi. Yuzta shunday mehmon — minus 3 000 000.',
        ),
        makeInput(
          'Kulolchilik ustaxonasi saytini 640 kishi ochdi, 16 tasi idish sotib oldi. Konversiya necha foiz?',
          ['2.5'],
          '16 : 640 × 100 = 2,5. Ya’ni saytga kirgan qirq kishidan bittasi xarid qiladi.',
          'foiz',
        ),
        makeMatch(
          'Sartarosh hisobotni ko‘ryapti. Har bir qisqartma nimani bildiradi?',
          [
            ['CAC', 'bitta yangi mijoz narxi'],
            ['LTV', 'mijozdan butun davrdagi foyda'],
            ['CR', 'keyingi qadamga o‘tganlar ulushi'],
            ['ARPU', 'bir oyda mijozdan o‘rtacha tushum'],
          ],
          'ARPU bitta davrga qaraydi, LTV esa odam mijoz bo‘lib turgan butun vaqtga.',
        ),
        makeChoice(
          'Novvoyxonaning LTV ko‘rsatkichi may oyida 300 000 so‘m, iyunda 240 000, iyulda 200 000. CAC doim 50 000. Nima bo‘lyapti?',
          [
            'Mijozlar kamroq foyda keltiryapti',
            'Yangi mijozlar qimmatga tushyapti',
            'Har bir yangi mijoz zarar keltiryapti',
            'Yangi mijozlar ko‘proq kelyapti',
          ],
          0,
          'LTV uchdan birga kamaydi. Zarargacha uzoq: LTV hamon CAC’dan to‘rt barobar katta. Lekin sababini hozirdan qidirish kerak.',
        ),
      ],
    ),
    makeLesson(
      'Telegram, botlar va xatlar',
      [
        'O‘zbekistonda mijozni Telegram orqali qaytarish eng oson. Kanal yangiliklarni aytadi, bot esa qabulni eslatadi, material yuboradi, Click yoki Payme orqali to‘lov oladi. Obuna bo‘lganlarga foydali narsalarni muntazam yozib tur.',
        'Bazani guruhlarga bo‘l. Yangi mijozga nimadan boshlashni tushuntir. Faoliga sodiqligi uchun biror narsa ber. Ketib qolganga qaytishga bahona top. Uchalasiga bir xil xat yuborsang, u odatda hech kimga yoqmaydi.',
      ],
      `Ustaxonadagi yangi o‘quvchi
0-kun: manzil, nima olib kelish
2-kun: «Loy pishitish» videosi
5-kun: ikkinchi darsga taklif`,
      [
        makeChoice(
          'Malika ertaga tish shifokoriga yozilgan. Buni unga nima eng yaxshi eslatadi?',
          ['Botdan kelgan xabar', 'Klinika kanalidagi post', 'Instagramdagi reklama', 'Saytdagi maqola'],
          0,
          'Bot aynan unga va vaqtida yozadi. Postni boshqa obunachilar ko‘radi, Malikaning o‘zi esa ko‘rmay qolishi mumkin. Uning qabuli bilan begonalarning ishi ham yo‘q.',
        ),
        makeTrueFalse(
          'Sartarosh begona odamlarning 5000 ta raqamini sotib oldi. Ularga ham o‘z obunachilariga yozgandek qiziq yozsa, javoblar kam bo‘lmaydi.',
          false,
          'Bu odamlar sartaroshni tanimaydi va xat so‘ramagan. Ko‘pchiligi spam deb shikoyat qiladi, akkaunt yopilishi mumkin.',
        ),
        makeSort(
          'Sartaroshxona mijozlariga yozyapti. Qaysi xabar kimga mos?',
          ['Yangilar', 'Faollar', 'Ketib qolganlar'],
          [
            ['«Birinchi marta: eshik qayerda, ustaga nima deyish kerak»', 0],
            ['«Bu to‘qqizinchi kelishingiz, o‘ninchisi — sovg‘a»', 1],
            ['«Yarim yildan beri ko‘rishmadik. Qaytasizmi?»', 2],
            ['«Yozilganingizga rahmat! Ustangiz bilan tanishing»', 0],
          ],
          'Yangi mijozga yordam kerak, faoliga mukofot, ketib qolganga esa qaytishga bahona.',
        ),
        makeOrder(
          'Mehmon bot orqali xona olyapti. Qadamlarni tartib bilan ter',
          [
            'Mehmon safar kunlarini aytadi',
            'Bot o‘sha kunlarga bo‘sh xonalarni ko‘rsatadi',
            'Mehmon xonani tanlab, Payme orqali to‘laydi',
            'Bot chek va mehmonxona manzilini yuboradi',
          ],
          'Odam tanlagan xonasiga to‘laydi, bo‘shlari ichidan tanlaydi. Chek esa to‘lovdan keyin chiqadi.',
        ),
        makeChoice(
          'Ustaxona bazasida 900 kishi bor: 100 yangi, 300 faol va 500 ketib qolgan. Hammasiga «Sog‘indik, qayting!» degan xat bordi. Bu xat ulardan nechtasiga mos kelmadi?',
          ['400 kishiga', '100 kishiga', '300 kishiga', '500 kishiga'],
          0,
          'Yangi va faol mijozlar birga 400 kishi, ular hech qayerga ketmagan va bu xat ularga g‘alati eshitiladi. Uni faqat ketib qolganlarga yuborish kerak edi.',
        ),
        makeMulti(
          'Buxorodagi mehmonxona bot ochyapti. Unga qaysi ishlarni topshirsa bo‘ladi?',
          ['Mehmonga kelish kunini eslatish', 'Click orqali to‘lov olish', 'Vokzaldan qanday kelishni yozish', 'Mehmonlar nomidan fikr to‘qish'],
          [0, 1, 2],
          'Bot takrorlanadigan ishni oladi. To‘qilgan fikrni kim yozmasin, bu aldov.',
        ),
      ],
    ),
    makeLesson(
      'Do‘stlar va hamkorlar',
      [
        'Referal dasturi do‘stini olib kelgan mijozni mukofotlaydi. Ikkalasi ham yutsa, yaxshi. Mukofotni maqsadli harakat uchun ber, masalan, do‘sti birinchi soch oldirishiga pul to‘lagani uchun. Ro‘yxatdan o‘tgani uchun bersang, soxta akkauntlar ko‘payadi.',
        'Blogerlar va maktablar bilan ham shunday kelishib ol: mukofot va’da uchun emas, kelgan mijozlar uchun. Har bir hamkorga o‘z promokodi yoki havolasini ber, shunda kim kimni olib kelgani ko‘rinadi. Mijozlaring ishonadigan odamlarni izla.',
      ],
      `Orvix Learning standart qoidasi:
havolangdan kelgan do‘st 4 ta darsni tugatsa
va kamida ikki kun o‘qisa, senga mukofot. Yana chaqir!`,
      [
        makeChoice(
          'Taklif bilan kelgan do‘st sartaroshxonaga jami 100 000 so‘mcha foyda keltiradi. Uni chaqirgan odamga qanday mukofot berish kerak?',
          [
            'Do‘sti birinchi marta soch oldirsa, 30 000',
            'Do‘sti kanalga obuna bo‘lsa, 30 000',
            'Do‘sti birinchi marta soch oldirsa, 130 000',
            'Do‘sti kanalga obuna bo‘lsa, 130 000',
          ],
          0,
          'Obunani soxtalashtirish oson, soch oldirgan odam esa mijoz. 130 000 so‘mlik mukofot bu mijoz keltiradigan foydadan ko‘p.',
        ),
        makeTrueFalse(
          'Mehmonxona haqida ikki bloger gapirdi, har birining o‘z promokodi bor edi. Kimning hikoyasi ko‘proq mehmon keltirgani band qilingan xonalardan ko‘rinadi.',
          true,
          'Mehmon xona band qilayotganda kodni aytadi. Ikkalasiga bitta kod berilsa, taxmin qilishga to‘g‘ri kelardi.',
        ),
        makeMatch(
          'Novvoyxona referal dasturi o‘ylab topdi. Uning qismlariga misol top',
          [
            ['Maqsadli harakat', 'dugonasi birinchi tortini oldi'],
            ['Taklif uchun mukofot', 'chaqirgan odamga tekin somsa'],
            ['Yangi mijozga sovg‘a', 'dugonasiga 10 % chegirma'],
            ['Shaxsiy havola', 'kim kimni chaqirganini bildiradi'],
          ],
          'Yangi mijozga sovg‘a ham mukofotdek muhim: do‘stni yoqimli narsaga chaqirish osonroq.',
        ),
        makeInput(
          'Do‘sting havolang orqali Orvix Learning’ga keldi va ikki kunda 3 ta darsni tugatdi. Mukofot hali yo‘q, keyingisini tugatsa, beriladi. Standart qoidaga ko‘ra, do‘sting jami nechta darsni tugatishi kerak?',
          ['4', 'to‘rt', 'to‘rtta', 'to‘rtta dars'],
          'To‘rtta dars kerak. Ro‘yxatdan o‘tganining o‘zi do‘sting rostdan o‘qiyotganini bildirmaydi.',
          'son',
        ),
        makeChoice(
          'Rishtondagi ustaxonaning servizlarini kelinlar yangi uyi uchun oladi. Qaysi hamkor bunday odamlarni eng ko‘p olib keladi?',
          ['Kelin liboslari saloni', 'Sayyohlar tunaydigan mehmonxona', 'Kulollarga loy va bo‘yoq sotadigan do‘kon', 'Shu ko‘chadagi boshqa ustaxona'],
          0,
          'Salonga ham o‘sha kelinlar keladi, lekin boshqa narsaga. Qo‘shni ustaxona ularga o‘zi serviz sotadi, mehmonxona va loy do‘koniga esa kelinlar kam kiradi.',
        ),
        makeOrder('Lola dugonasini o‘z tish shifokoriga chaqiryapti. Voqealarni tartib bilan ter', [
          'Lola dugonasiga havola yuboradi',
          'Dugonasi havola orqali yoziladi',
          'Dugonasi kelib, ko‘rik pulini to‘laydi',
          'Dugonasi kelgani uchun Lola chegirma oladi',
        ]),
      ],
    ),
    makeLesson(
      'Bir oylik reja',
      [
        'Reja beshta savolga javob beradi: maqsad nima, kim uchun, qaysi kanallarda, qancha pulga va natija qanday o‘lchanadi. Maqsadni SMART bilan tekshir: aniq (S), o‘lchasa bo‘ladi (M), qo‘ldan keladi (A), ishga muhim (R) va muddati bor (T).',
        'Budjetni kanallarga bo‘l va har hafta sonlarni tekshir. Asosiysi — CPL, bitta ariza (lid) narxi: xarajatni arizalar soniga bo‘l. Kuchsiz kanalni nima qilishni oldindan hal qil, keyin tortishib o‘tirmaysan.',
      ],
      `31-oktabrgacha: 80 ta ariza
Kanallar: Telegram va Instagram
Budjet: 2 000 000 so‘m
Har dushanba: CPL va konversiya`,
      [
        makeChoice(
          'Mehmonxonada 10 ta xona bor. Oktabrda 60 mehmon keldi, egasi ko‘proq bo‘lishini istaydi. Noyabrga qaysi maqsad SMART bo‘yicha mos?',
          ['30-noyabrgacha 75 mehmon', '30-noyabrgacha 60 mehmon', '30-noyabrgacha 2000 mehmon', '30-noyabrgacha ko‘proq mehmon'],
          0,
          'Uni sanasa bo‘ladi va u qo‘ldan keladi. 60 mehmon oktabrda ham kelgan, 2000 kishi o‘nta xonaga sig‘maydi, «ko‘proq» degani esa 61 ham bo‘laveradi.',
        ),
        makeMatch(
          'Novvoyxonaning maqsadi: «1-martgacha tortga 100 ta buyurtma». SMART’ning har bir harfi nimani tekshiradi?',
          [
            ['S', 'nima kerakligi aniq: tortga buyurtma'],
            ['M', 'sanasa bo‘ladi: ular 100 ta'],
            ['A', 'novvoyxona shuncha tort pishira oladi'],
            ['T', 'muddati bor: 1-mart'],
          ],
          'R harfi (relevant) qoldi: maqsad ish uchun muhim. Novvoyxonaga layk emas, buyurtma kerak.',
        ),
        makeTrueFalse(
          'Rejada yozilgan: «Ariza ikki hafta ketma-ket 50 000 so‘mdan qimmat bo‘lsa, kanaldan voz kechamiz». Ikki hafta o‘tdi, ariza 70 000 va 65 000 so‘m bo‘ldi. Oy oxirini kutgan ma’qul: narx tushyapti-ku.',
          false,
          'Qoida o‘zimizni ovutmaslik uchun yozilgan. Ikkala haftada ham narx 50 000 dan baland, pulni boshqa kanalga o‘tkazish vaqti keldi.',
        ),
        makeOrder(
          'Tish shifokori may oyiga reja tuzyapti. Qadamlarni tartib bilan ter',
          [
            'Maqsad qo‘yish: 31-maygacha 60 kishi yozilsin',
            'Shu maqsadga mos kanallarni tanlash',
            'Budjetni shu kanallarga bo‘lish',
            'Har hafta xarajat va yozilganlarni tekshirish',
          ],
          'Kanal maqsadga qarab tanlanadi, budjet esa qaysi kanallar borligi ma’lum bo‘lganda bo‘linadi.',
        ),
        makeInput(
          'Ustaxona reklamaga 1 500 000 so‘m ajratdi va 50 ta ariza olmoqchi. Bitta ariza ko‘pi bilan necha so‘m bo‘lishi mumkin? Faqat sonni yoz',
          ['30000'],
          '1 500 000 : 50 = 30 000. Ariza qimmatroq chiqsa, pul 50 tasiga yetmaydi.',
          'son',
        ),
        makeChoice(
          'Ariza 50 000 so‘mdan qimmat bo‘lsa, sartaroshxona kanaldan voz kechadi. Qaysi biridan voz kechish kerak?',
          [
            'Varaqalar: 300 000 so‘m, 5 ta ariza',
            'Instagram: 900 000 so‘m, 20 ta ariza',
            'Telegram: 600 000 so‘m, 24 ta ariza',
            'Qidiruv: 400 000 so‘m, 10 ta ariza',
          ],
          0,
          'Varaqadan kelgan ariza 60 000 so‘m turadi. Instagramga eng ko‘p pul ketdi, lekin u yerda ariza arzonroq: 45 000 so‘m.',
        ),
      ],
    ),
  ],
  [
    'CAC, LTV va konversiya birgalikda ma’no beradi.',
    'Har guruhga o‘ziga keragini yozsang, Telegram mijozni qaytaradi.',
    'Mukofot ro‘yxatdan o‘tish uchun emas, do‘stning harakati uchun.',
    'Reja — SMART maqsad va har haftalik tekshiruv.',
  ],
);

const strategy = makeUnit(
  'Bozor, narx va start',
  [
    makeLesson(
      'Jobs to be done',
      [
        'Odamlar mahsulotni ishga «yollaydi». Yubileyga tortni kremi uchun olishmaydi: u onani xursand qilishi kerak. Bu ish uch qismda yoziladi: «Onamning yubileyi bo‘lganda (vaziyat), tort buyurtma qilmoqchiman (istak), shunda u qanchalik aziz ekanini his qiladi (natija)». Shu ishni uddalaydigan hamma narsa raqobatchi: guldasta yoki kafeda kechki ovqat. Hech narsa qilmaslik ham raqobatchi.',
        'Bu qanday ish ekanini bilish uchun oxirgi xarid haqida so‘ra: hammasi nimadan boshlandi, yana nimani sinab ko‘rishdi, nima to‘xtatib qolay dedi. Yangisiga ikki kuch itaradi: eskisidan norozilik va yangisining jozibasi. Ikki kuch ushlab turadi: xavotir («Yomonroq chiqsa-chi?») va odat.',
      ],
      undefined,
      [
        makeChoice(
          'Poyezdga bir soat qoldi. Rishtonda sayyoh qiz kichik lagan tanlab: «Shahar nomi yozilgani bo‘lsin. Yakshanba kuni dugonalarim keladi, aytadigan gapim ko‘p!» deydi. U laganni qaysi ishga «yollayapti»?',
          [
            'Dugonalariga qayerga borganini ko‘rsatishga',
            'Mehmon kelganda osh suzishga',
            'O‘zining oshxonasini bezashga',
            'Onasiga safardan esdalik olib borishga',
          ],
          0,
          'Dugonalari safar haqida eshitgani keladi, yozuv esa uning qayerga borganini ko‘rsatadi. Uyda mehmon bo‘lsa ham, kichik lagan oshga yaramaydi.',
        ),
        makeTrueFalse(
          'Odam uch oydan beri tish og‘rig‘ini dori bilan bosib, shifokorga bormaydi. Boshqa klinikani tanlamagan ekan, tish shifokorining bu yerda raqobatchisi yo‘q.',
          false,
          'Raqobatchi bor: dori va chidab yurish odati. Ular ham o‘sha ishni qiladi, og‘riqni bosadi, lekin uzoqqa emas.',
        ),
        makeMatch(
          'Jasur sartaroshga ketyapti. Uning hikoyasi qismlarini top',
          [
            ['Vaziyat', 'ertaga birinchi ish suhbati'],
            ['Istak', 'sochni tartibga keltirish'],
            ['Natija', 'o‘ziga ishonib turish'],
            ['Raqobatchi', 'soch olish mashinkasi bor akasi'],
          ],
          'Soch oldirish — vosita. «O‘zingizga ishonib chiqasiz» desang, Jasur xuddi kutgan gapini eshitadi.',
        ),
        makeChoice(
          'Sardor sartaroshini almashtirmoqchi: eskisigacha bir soat yuradi. Lekin o‘ylaydi: «Eskisiga borib o‘tirsam bo‘ldi, o‘zi olib qo‘yadi». Uni qaysi kuch ushlab turibdi?',
          ['Eskisiga odat', 'Eskisidan norozilik', 'Yangisining jozibasi', 'Yangisidan xavotir'],
          0,
          'U hech narsani tushuntirmaslikka o‘rganib qolgan. Uzoq yo‘l, aksincha, ketishga undaydi. Yangi sartarosh ham ishni osonlashtirishi mumkin: «Sochingiz odatda qanday olinadi? Suratini ko‘rsating».',
        ),
        makeMulti(
          'Sayyoh har yili bitta katta mehmonxonada turadi. Kichigini sinab ko‘rishga uni nima undaydi?',
          [
            'O‘tgan safar yo‘lakdagi shovqin xalaqit bergan',
            'Kichigida nonushta uzum so‘risi ostida bo‘ladi',
            'Katta mehmonxona narxni uchdan biriga oshirdi',
            'Kattasida uni tanishadi va ismini aytib chaqirishadi',
          ],
          [0, 1, 2],
          'Shovqin va narx — eskisidan norozilik, uzum so‘risi — yangisining jozibasi. Katta mehmonxonada hamma uni tanigani esa ketishiga yo‘l qo‘ymaydi.',
        ),
        makeChoice(
          'Xaridor eslaydi: «Onamning tug‘ilgan kunini tashqarida nishonlamoqchi edik, stol ham band qilgandik. Lekin u shamollab qoldi, sizdan tort buyurdim». Bu yerda novvoyxonaning raqobatchisi kim?',
          ['Qo‘shni kafe', 'Boshqa novvoyxona', 'Gul do‘koni', 'Uyda pishirilgan tort'],
          0,
          'Kafedagi kechki ovqat ham onani xursand qilardi, faqat shamollash tufayli yutqazdi. Boshqa novvoyxona, gul va uyda pishirilgan tortni xaridor eslamadi.',
        ),
        makeGap(
          'Keyin natija keladi. Uni qaysi so‘z boshlaydi?',
          'Mehmon kelganda issiq non sotib olgim keladi, ___ butun oqshomni o‘choq boshida o‘tkazmayman.',
          ['shunda', 'chunki', 'garchi', 'lekin'],
          0,
          '«Shunda» dan keyin bu ishlarning hammasi nima uchun ekani aytiladi. Bu yerda muhimi nonning o‘zi emas, mehmonlar bilan o‘tadigan bo‘sh oqshom.',
        ),
      ],
    ),
    makeLesson(
      'Narx qancha bo‘lsin',
      [
        'Narx uch tomondan qidiriladi. Tannarx va ustama: piyola 20 000 so‘mga tushdi, ustama 50 % — 30 000 ga sotamiz. Qo‘shnilarning narxi. Va qadri: xaridor piyolani qancha pulga arziydi, deb o‘ylaydi. Tannarxdan past bo‘lsa — zarar, qadridan baland bo‘lsa, hech kim olmaydi. Narx shu ikkisining orasida bo‘ladi.',
        'Ko‘pincha uchta tarif taklif qilishadi, ko‘pchilik o‘rtanchasini oladi: qimmatining yonida u hamyonbop ko‘rinadi. Bunday qimmat variant langar deyiladi. Bir yilga oldindan to‘laganga chegirma beriladi. Narxga ishonching komil bo‘lmasa, yangisini yangi mijozlarning tasodifiy yarmiga ko‘rsat va sotuvlar sonini emas, tushumni solishtir.',
      ],
      undefined,
      [
        makeChoice(
          'Vaza ustaxonaga 90 000 so‘mga tushadi. Qo‘shnilarda o‘xshashi 150 000 turadi. Ustaxona vazasiga xaridorlar 240 000 gacha berishga tayyor. Narxni qaysi oraliqda tanlasa bo‘ladi?',
          ['90 000 dan 240 000 gacha', '90 000 dan 150 000 gacha', '150 000 dan 240 000 gacha', '0 dan 150 000 gacha'],
          0,
          'Pastki chegara — tannarx, yuqorigisi — xaridor berishga tayyor pul. Qo‘shnining narxi mo‘ljal, xolos: undan qimmat ham, arzon ham sotsa bo‘ladi.',
        ),
        makeInput(
          'Tort novvoyxonaga 120 000 so‘mga tushadi, ustama 60 %. Uni necha so‘mga sotishadi? Faqat sonni yoz',
          ['192000'],
          '120 000 ning 60 foizi 72 000. Uni tannarxga qo‘shamiz: 120 000 + 72 000 = 192 000.',
          'summa',
        ),
        makeTrueFalse(
          'Mehmonxona sayti yangi mehmonlarning yarmiga bir kechani 400 000 so‘m, yarmiga 500 000 so‘m deb ko‘rsatdi. Birinchilari 20 kecha, ikkinchilari 17 kecha oldi. Narx 500 000 bo‘lganda tushum ko‘proq.',
          true,
          '20 × 400 000 = 8 000 000, 17 × 500 000 esa 8 500 000. Kechalar kam sotildi, pul ko‘p tushdi.',
        ),
        makeChoice(
          'Sartaroshxona abonementi oyiga 150 000 so‘m yoki birdaniga bir yilga 1 350 000 so‘m turadi. Yilligini olgan odam qancha tejaydi?',
          ['25 %', '33 %', '45 %', '75 %'],
          0,
          'O‘n ikki oy 1 800 000 turadi, tejalgani 450 000. Uni to‘liq narxga bo‘lamiz: 450 000 : 1 800 000 = 25 %.',
        ),
        makeMatch(
          'Har bir usul nimaga yordam beradi?',
          [
            ['Uchta tarif', 'har kim hamyoniga mosini topadi'],
            ['Langar', 'o‘rta narx maqbul ko‘rinadi'],
            ['Yillik chegirma', 'mijoz oldindan to‘laydi va qoladi'],
            ['Narx testi', 'qaysi narxda tushum ko‘pligi bilinadi'],
          ],
          'Langarni hech kim olmasligi ham mumkin. Uning yonma-yon turgani kifoya.',
        ),
        makeMulti(
          'Ustaxonada 40 % chegirma bir yildan ortiq turibdi. U nimaga zarar qiladi?',
          [
            'Ishonchga: to‘liq narxga hech kim ishonmaydi',
            'Foydaga: har bir piyoladan kamroq pul qoladi',
            'Chegirmasiz savdoga: hamma chegirma kutadi',
            'Tannarxga: loy va bo‘yoq qimmatlashadi',
          ],
          [0, 1, 2],
          'Piyolaga qanday narx qo‘ysang ham, loyning narxi o‘sha. To‘liq narxga qaytish esa endi qiyin bo‘ladi.',
        ),
        makeChoice(
          'Sartaroshxonada soch olish 80 000 so‘m, soch va soqol 130 000, «Shohona kun» esa 400 000. Oxirgisini deyarli olishmaydi. U menyuda nima uchun turibdi?',
          [
            'Uning yonida 130 000 qimmat ko‘rinmaydi',
            'Uning yonida 80 000 qimmat ko‘rinadi',
            'Uni deb 130 000 lik xizmatdan voz kechishadi',
            'Sartaroshxona eng ko‘p foydani undan oladi',
          ],
          0,
          'Bu langar. 400 000 ning yonida o‘rtacha narx arzonroq ko‘rinadi va uni ko‘proq tanlashadi.',
        ),
      ],
    ),
    makeLesson(
      'Mijoz uchun yana kim kurashadi',
      [
        'Bevosita raqobatchi sening mijozlaringga sen sotadigan narsani taklif qiladi, bilvositasi esa ularning vazifasini boshqacha hal qiladi. Sartaroshxona uchun bevositasi — yo‘lning narigi betidagi sartaroshxona, bilvositasi — uydagi mashinka. Ularni jadvalga yoz: taklif, narx, kanallar, kuchli tomonlar, shikoyatlar. Shikoyat — tekin tadqiqot: unda odamlarga nima yetishmasligi yozilgan.',
        'Yetakchidan nusxa ko‘chirma. Uning puli ko‘p, nomi mashhur, nusxasi esa yutqazadi. Ikki o‘qli xarita chiz, masalan, narx va tezlik, va hammani joy-joyiga qo‘y. Bo‘sh joyga mos taklif odamlarga kerak bo‘lsa, bu — imkoniyat. Farqing o‘zingga emas, mijozga muhim bo‘lsin.',
      ],
      undefined,
      [
        makeSort(
          'Rishtondagi ustaxona kulolchilikdan pullik onlayn dars beradi. Kim unga bevosita, kim bilvosita raqobatchi?',
          ['Bevosita', 'Bilvosita'],
          [
            ['Boshqa kulolning pullik onlayn kursi', 0],
            ['«Uyda kashta tikamiz» to‘plami', 1],
            ['Videoaloqada kulolchilik darslari', 0],
            ['Shanba kungi akvarel to‘garagi', 1],
          ],
          'Bevositalari ham kulolchilikni internetda o‘rgatadi. Kashta va akvarel boshqa narsa, lekin qo‘l bilan ijod qilmoqchi odamning oqshomini ular ham oladi.',
        ),
        makeChoice(
          'Qo‘shni mehmonxonalar haqida yozishadi: «Tuni bilan mashina o‘tadi», «Uxlay olmadik», «Har bir so‘z eshitiladi». Sening mehmonxonang bog‘ ichida, yo‘ldan uzoqda. Reklamani nimadan boshlash kerak?',
          [
            '«Kechasi faqat chigirtka ovozi eshitiladi»',
            '«Ertalab sizni issiq non kutadi»',
            '«Eshigimizdan markazgacha ikki qadam»',
            '«Qo‘shnilarda yomonroq, ularga bormang»',
          ],
          0,
          'Uchala fikrda ham odamlarga tinchlik yetishmagan. Nonushta yoki markaz uzoqligidan hech kim nolimagan, boshqalarni yomonlash esa yomon boshlanish.',
        ),
        makeTrueFalse(
          'Samarqanddagi eng katta novvoyxona oltmish xil non yopadi. Kichik novvoyxona uning menyusini takrorlagani ma’qul: talab tekshirilgan-ku.',
          false,
          'Talab bor, lekin bunday menyu uchun odamlar kattasiga boraveradi: u yer arzon, odamlar ham o‘rganib qolgan. Kichigiga kattasida yo‘q nonni yopgan foydaliroq.',
        ),
        makeMatch(
          'Har bir vosita sartaroshga nimani ko‘rsatadi?',
          [
            ['SWOT', 'o‘z kuchi va zaifligi, imkoniyat va xavflar'],
            ['Taqqoslash jadvali', 'qo‘shnilarning narxi yonma-yon'],
            ['Boshqa joylar haqidagi fikrlar', 'qo‘shnilarda nimadan shikoyat qilishadi'],
            ['Ikki o‘qli xarita', 'bozorning qayeri bo‘sh'],
          ],
          'SWOT to‘rtta inglizcha so‘zdan olingan: kuchli tomonlar, zaif tomonlar, imkoniyatlar, xavflar.',
        ),
        makeChoice(
          'Mahallada uchta sartaroshxona bor. Biri qimmat va tez, ikkinchisi qimmat va sekin, uchinchisi arzon va sekin ishlaydi. Xaritada qaysi joy bo‘sh?',
          ['Arzon va tez', 'Arzon va sekin', 'Qimmat va tez', 'Qimmat va sekin'],
          0,
          'Qolgan uch burchak band. Ochishdan oldin tez soch olish odamlarga kerakmi va o‘zini qoplaydimi, tekshir.',
        ),
        makeMulti(
          'Tish shifokori o‘zini qarshidagi klinika bilan solishtiryapti. Jadvalga nimalarni yozsa bo‘ladi?',
          [
            'U yerda tish tozalash qancha turishini',
            'Klinika qayerda reklama berishini',
            'Odamlar undan nimaga norozi ekanini',
            'Qaysi qo‘shnilar u yerda davolanishini',
          ],
          [0, 1, 2],
          'Narx, reklama va fikrlar hammaga ochiq. Kim qayerda davolanishi esa shaxsiy sir, xulosaga ham keragi yo‘q.',
        ),
        makeChoice(
          'Ustaxona yigirmata xaridordan nimadan xavotir olishini so‘radi. O‘n sakkiztasi: «To‘yga yetib kelmaydi», dedi. Raqobatchilarning birortasi bu haqda yozmaydi. Qaysi farqni tanlash kerak?',
          [
            'Kechiksak, yetkazish pulini qaytaramiz',
            'Naqshi yoqmasa, almashtirib beramiz',
            'Yo‘lda sinsa, yangisini yuboramiz',
            'Arzonini topsangiz, narxni tushiramiz',
          ],
          0,
          'Bu xaridorlarning asosiy qo‘rquviga javob beradi, boshqalar esa buni taklif qilmaydi. Naqsh, sinish va narxdan deyarli hech kim xavotir olmagan.',
        ),
      ],
    ),
    makeLesson(
      'Mahsulotni bozorga chiqarish',
      [
        'Bozorga chiqish rejasi (go-to-market) avval kimga sotish, nima deyish, qayerda va qanchaga sotishni aytadi. Muammosi eng og‘ir tor segmentdan boshla. Ochilishgacha kutish ro‘yxatini yig‘, birinchi odamlarga sinatib ko‘r, narxi, fikrlar va ko‘p so‘raladigan savollarga javoblari bor sahifa tayyorla.',
        'Ochilgandan keyin ro‘yxatdan o‘tganlarga emas, faollashuvga quvon: bu — yangilarning qancha qismi mahsulotdan foyda ko‘rgani. Keyin saqlab qolishga qara. Qaysi qadamda ketib qoladiganlar eng ko‘p bo‘lsa, avval o‘shani tuzat. Teshik voronkaga yangi odam chaqirish — elakda suv tashish.',
      ],
      undefined,
      [
        makeOrder(
          'Novvoyxona shakarsiz tort chiqaryapti. Qadamlarni tartib bilan ter',
          [
            'Tort kimga eng kerakligini tanlash',
            'Shu odamlarni kutish ro‘yxatiga yig‘ish',
            'Ro‘yxatdagilarga tatitib, fikriga qarab tuzatish',
            'Butun shaharga sotuvni ochish',
          ],
          'Ro‘yxat tanlangan segmentdan yig‘iladi, tortni ro‘yxatdagilar tatib ko‘radi. Sotuv ochilguncha tort yaxshilanadi, ko‘rsatadigan fikrlar ham yig‘iladi.',
        ),
        makeChoice(
          'Tish shifokori yakshanba kuni ham qabul qila boshladi. Bu haqda birinchi kimga aytish kerak?',
          [
            'Ish kunlari ertadan kechgacha band bo‘lganlarga',
            'Tishi kechasi soat ikkida og‘riganlarga',
            'Yarim yilda bir ko‘rikka keladiganlarga',
            'To‘ygacha tishini oqartirmoqchi bo‘lganlarga',
          ],
          0,
          'Ilgari ular uchun kelish qiyin edi. Kechasi soat ikkida klinika baribir yopiq, ko‘rik va oqartirishga esa ish kuni ham kelsa bo‘ladi.',
        ),
        makeTrueFalse(
          'Sartaroshxona yozilish uchun bot ochdi. Bir haftada uni 700 kishi ochdi, 20 kishi soch oldirishga yozildi. Start yaxshi chiqdi, endi botga yana ko‘proq odam chaqirish kerak.',
          false,
          '700 kishidan atigi 20 tasi foyda ko‘rdi. Avval qolganlarga nima xalaqit berganini bilish, keyin yangilarni chaqirish kerak.',
        ),
        makeMulti(
          'Kichik mehmonxona bir oydan keyin ochiladi. Pul to‘laydigan birinchi mehmongacha nimalarni tayyorlab ulgursa bo‘ladi?',
          [
            'Suratlar va narxlar bor sahifani',
            'Tekin tunab ketgan do‘stlarning fikrlarini',
            'Avtoturargoh, nonushta, bolalar haqidagi javoblarni',
            'Bir yildan keyin qaytgan mehmonlar ulushini',
          ],
          [0, 1, 2],
          'Saqlab qolish ko‘rsatkichi ochilgandan keyin paydo bo‘ladi. Qolgani oldindan kerak: odamlar borish-bormaslikni shunga qarab hal qiladi.',
        ),
        makeInput(
          'Onlayn kulolchilik darslariga 160 kishi yozildi. Birinchi darsni 120 tasi ochdi, 48 tasi tugatdi. Bu yerda faollashuv — yozilganlarning qancha qismi birinchi darsni tugatgani. U necha foiz?',
          ['30'],
          '48 : 160 × 100 = 30. Darsni ochishning o‘zi kam: birinchi piyola tayyor bo‘lganda foyda bilinadi.',
          '%',
        ),
        makeMatch(
          'Startdan keyingi har bir ko‘rsatkich qaysi savolga javob beradi?',
          [
            ['Ro‘yxatdan o‘tish', 'Nechta odam sinab ko‘rmoqchi bo‘ldi?'],
            ['Faollashuv', 'Kim mahsulotdan foyda ko‘rdi?'],
            ['Saqlab qolish', 'Kim yana keldi?'],
            ['Tavsiyalar', 'Kim do‘stlarini chaqirdi?'],
          ],
          'Bir qadam keyingisiga olib boradi: foyda ko‘rmagan odam qaytmaydi, do‘stini ham chaqirmaydi.',
        ),
        makeChoice(
          'Novvoyxona sayti bir kunda: menyuni 200 kishi ochdi, 150 tasi tort tanladi, 120 tasi manzil yozdi, 24 tasi to‘ladi. Birinchi nimani tuzatish kerak?',
          ['To‘lovni', 'Menyuni', 'Tort tanlashni', 'Manzil formasini'],
          0,
          '120 kishidan 24 tasi to‘ladi: bu qadamda har besh kishidan to‘rttasi ketib qoldi. Boshqa qadamlarda ko‘pi bilan chorak qismi yo‘qoladi.',
        ),
      ],
    ),
  ],
  [
    'Mahsulotning ishi: vaziyat, istak, natija.',
    'Narx tannarx bilan qadr orasida; tarif, langar va test yordam beradi.',
    'Mijozning vazifasini hal qiladigan hamma narsa raqobatchi.',
    'Start: tor segment va kutish ro‘yxati, keyin faollashuv va saqlab qolish.',
  ],
);

const course: Course = { id: 'marketing', units: [customers, returning, growth, strategy] };

export default course;
