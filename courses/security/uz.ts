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

const accounts = makeUnit(
  'Akkauntlaring va qurilmalaring',
  [
    makeLesson(
      'Ishonchli parollar',
      [
        'Parolni odam emas, dastur topadi. Olti raqamli parolni u bir soniyada topadi, ishni esa eng ko‘p uchraydigan parollardan boshlaydi: ismlar, sanalar, takrorlar, klaviaturadagi qatorlar. Shuning uchun ishonchli parolda kamida 12 ta belgi bor, sen haqingda esa hech narsa yo‘q. Tasodifiy so‘zlardan tuzsang, uzun parol ham esda qoladi: Samovar-Zebra-Radio-47.',
        'Parolni o‘g‘irlash ham mumkin. Bir saytdan o‘g‘irlangan parolni boshqa saytlarda ham sinab ko‘rishadi, shuning uchun har bir saytga alohida parol kerak. Hammasini yodlab yurmaysan: parol menejeri (Bitwarden, KeePassXC yoki brauzerdagisi) ularni bitta asosiy parol ostida saqlaydi. Parolni ham o‘zi kiritadi, yoningdagi odam ko‘rib ololmaydi.',
      ],
      `Yomon: 123456, qwerty, Lola2012
Yaxshi: samovar-zebra-radio-47
Eng yaxshisi: har saytga menejerdan alohida parol va ikki bosqichli kirish`,
      [
        makeChoice(
          'Bu parollarning har birida kamida 12 ta belgi bor. Dastur qaysi birini eng oxirida topadi?',
          ['samovar-zebra-radio-47', 'Muhammadali2012', 'qwertyqwerty', 'hello-hello-hello'],
          0,
          'Ism bilan yilni, klaviatura qatorini va takrorlarni dastur birinchi bo‘lib sinaydi, uzunligi yordam bermaydi. Tasodifiy so‘zlar esa hech qayerda yonma-yon uchramaydi.',
        ),
        makeTrueFalse(
          'Lolaning paroli uzun va tasodifiy, uni hech kim topolmaydi. Demak, uni pochtaga ham, o‘yinga ham, do‘konga ham qo‘yaversa bo‘ladi.',
          false,
          'Topishning hojati ham qolmaydi: do‘kon saytini buzishsa, tayyor parolni pochtada ham sinab ko‘rishadi.',
        ),
        makeInput(
          'Bu kurs kamida nechta belgili parolni ishonchli deydi? Faqat sonni yoz',
          ['12', 'o‘n ikki'],
          'Har bir yangi belgi variantlarni o‘nlab barobar ko‘paytiradi. Parol tasodifiy bo‘lsa, o‘n ikkita belgi yetadi.',
          'son',
        ),
        makeMulti(
          'Sardor uzun parolni bo‘laklardan yig‘yapti. Qaysi bo‘laklar uni zaiflashtiradi?',
          ['Opasining tug‘ilgan kuni', 'Kuchugining ismi', 'Eski telefon raqami', 'Lug‘atdan tasodifan chiqqan so‘z'],
          [0, 1, 2],
          'Sana, ism va raqamni ijtimoiy tarmoqdan yoki tanishlardan bilib olish oson. Tasodifiy so‘zning esa hech kimga aloqasi yo‘q.',
        ),
        makeChoice(
          'Lolaning rasmlari yo‘qolib qolyapti, Temurning paroli hamma joyda bir xil, Malika o‘yinlarni chatdan o‘rnatadi, Sardor esa telefonini yangilamaydi. Parol menejeri kimga eng ko‘p yordam beradi?',
          ['Temurga', 'Lolaga', 'Malikaga', 'Sardorga'],
          0,
          'Menejer Temur uchun har xil parollarni eslab qoladi, bittasi o‘g‘irlansa, qolganlari ochilmaydi. Rasmlarni yo‘qotmaslik uchun nusxa kerak, virusdan esa rasmiy do‘kon va yangilanish himoya qiladi.',
        ),
        makeMatch(
          'Har bir xavfga aynan undan saqlaydigan himoyani top',
          [
            ['Dastur parollarni sinab chiqyapti', 'Kamida 12 belgili parol'],
            ['Parol boshqa saytdan o‘g‘irlandi', 'Har bir saytga alohida parol'],
            ['Kimdir yelkang osha qarab turibdi', 'Parolni menejer kiritadi'],
            ['O‘g‘ri parolingni biladi', 'Ikki bosqichli kirish'],
          ],
          'Bitta himoya hamma balodan saqlamaydi, shuning uchun ular birga ishlatiladi.',
        ),
      ],
    ),
    makeLesson(
      'Ikki bosqichli kirish',
      [
        'Parolni o‘g‘irlashlari mumkin, shuning uchun muhim akkauntga ikkinchi qulf osiladi. Paroldan keyin sayt SMS kodni, ilovadagi kodni (masalan, Google Authenticator) yoki elektron kalitni ham so‘raydi. Bu ikki bosqichli kirish, qisqacha 2FA: faqat parolni bilgan o‘g‘ri eshik ortida qoladi.',
        'Pochtadan boshla, chunki qolgan hamma parol u orqali almashtiriladi. Keyin messenjer, bank, Click va Payme. Ilova bilan kalit SMS’dan ishonchliroq: firibgar raqamingni aldov bilan o‘z SIM-kartasiga o‘tkazib olishi mumkin. Telegramda esa ikkinchi qulf «bulutli parol» deb ataladi.',
      ],
      `Telegram: Sozlamalar → Maxfiylik → Bulutli parol
Google: Hisob → Xavfsizlik → Ikki bosqichli tekshiruv`,
      [
        makeChoice(
          'Azizaning pochtasida ikki bosqichli kirish yoqilgan, kodni ilova beradi. Noutbukini qulflab yuradi, telefonini esa qulflamaydi, pochtasi unda doim ochiq. Uning xatlarini baribir kim o‘qiy oladi?',
          ['Telefonini olgan odam', 'Parolini bilib olgan odam', 'Noutbukini olgan odam', 'Kodini ko‘rib olgan odam'],
          0,
          'Ikkinchi qulf kirishda turadi, Azizaning telefonida esa pochta allaqachon ochiq. Faqat parolning yoki faqat kodning o‘zi o‘g‘riga yordam bermaydi.',
        ),
        makeSort(
          'Ikkinchi bosqichda qaysi biri yaxshi himoya qiladi, qaysi biri sustroq?',
          ['Ishonchliroq', 'Sustroq'],
          [
            ['Ilovadagi kod', 0],
            ['Elektron kalit', 0],
            ['SMS kod', 1],
            ['Onangning qizlik familiyasi', 1],
          ],
          'O‘g‘ri raqamingni o‘z SIM-kartasiga o‘tkazib olsa, SMS unga boradi, familiyani esa so‘rab bilsa bo‘ladi. Shunday bo‘lsa ham, sust ikkinchi bosqich yo‘g‘idan yaxshi.',
        ),
        makeTrueFalse(
          'Bankdan qo‘ng‘iroq qilib, SMS kodni so‘rashyapti. SMS rostdan ham bankdan kelgan. Demak, qo‘ng‘iroq qilgan ham bank xodimi, kodni aytsa bo‘ladi.',
          false,
          'Bank kodni hozir kimdir kirmoqchi bo‘lgani uchun yubordi. Qo‘ng‘iroq qilayotgan ham o‘sha.',
        ),
        makeInput(
          'Telegramga SMS’ga bog‘liq bo‘lmagan ikkinchi qulf qo‘yish mumkin. Uning nomi «bulutli …». Yetishmagan so‘zni yoz',
          ['parol', 'bulutli parol'],
          'Bulutli parolni o‘zing o‘ylab topasan. Kodni ilib olishsa ham, usiz Telegramingga kirisholmaydi.',
          'so‘z',
        ),
        makeOrder('Lola ikki bosqichli kirish yoqilgan pochtasiga kiryapti. Qadamlarni tartib bilan ter', [
          'Pochta manzilini yozish',
          'Parolni kiritish',
          'Ilovadagi kodni terish',
          'Xatlarni o‘qish',
        ]),
        makeChoice(
          'Malikaning to‘rtta pochtasi bor: yangisi do‘stlari uchun, maktabniki baholar uchun, eskisiga deyarli hamma akkaunti bog‘langan, zaxirasiga esa reklama keladi. Ikki bosqichli kirishni avval qaysi birida yoqqani ma’qul?',
          ['Eski pochtasida', 'Yangi pochtasida', 'Maktab pochtasida', 'Zaxira pochtasida'],
          0,
          '«Parolni unutdingizmi?» ni bossang, xat akkaunt bog‘langan pochtaga keladi. Malikada bu eski pochtasi, uni kam o‘qisa ham.',
        ),
      ],
    ),
    makeLesson(
      'Fishingni qanday bilish mumkin',
      [
        'Fishing — xo‘rak qo‘yilgan xabar. Firibgar o‘zini bank, Click, Payme, davlat xizmati yoki do‘sting qilib ko‘rsatib, kod, parol yoki karta ma’lumotini olmoqchi bo‘ladi. Shoshirish, kutilmagan sovrin, «bloklaymiz» degan po‘pisa va g‘alati havola uni fosh qiladi.',
        'Havolani ochma, hammasini xizmatning ilovasida tekshir. Ma’lumotni faqat manzili to‘g‘ri saytga kiritasan: payme.uz, payme-bonus.example emas. Do‘sting pul so‘rasa, unga qo‘ng‘iroq qil: balki uning nomidan o‘g‘ri yozayotgandir. SMS kodni hech kimga aytma, isming va karta raqamingni bilgan odamga ham.',
      ],
      `Siz 5 000 000 so‘m yutdingiz! Kartani 10 daqiqada tekshiring: http://payme-bonus.example
Nimasi shubhali: kutilmagan sovrin, shoshirish, begona manzil`,
      [
        makeChoice(
          'Aziza olimpiadada telefon yutdi, tort buyurtma qildi, planshetini esa ta’mirga berdi. Xabarlardan bittasi — fishing. Qaysi biri?',
          [
            'Kitob yutdingiz. Bir soatda olib keting',
            'Tort tayyor! Bir soatda olib keting',
            'Sovriningiz — telefon! Bir soatda olib keting',
            'Planshet tayyor. Bugun olib keting',
          ],
          0,
          'Aziza hech qayerda kitob yutmagan. Kutilmagan sovrin bilan shoshirish — eng ko‘p uchraydigan xo‘rak, telefon, tort va planshetni esa u kutib turibdi.',
        ),
        makeMulti(
          'Senga `http://payme-bonus.example` havolasida Paymedan sovg‘a va’da qilishyapti. Havolaning nimasi shubhali?',
          ['Manzili payme.uz emas', 'Boshida https emas, http turibdi', 'Bonus so‘zi bilan qiziqtiryapti', 'Sayt nomidan oldin www yo‘q'],
          [0, 1, 2],
          'Halol saytlar ham www’siz ishlayveradi, payme.uz ham shunday. Begona manzil esa, qolgani joyida bo‘lsa ham, soxta saytni fosh qiladi.',
        ),
        makeTrueFalse(
          'Telefondagi odam isming va karta raqamingni aytdi. Buni faqat bank biladi, demak, unga SMS kodni ham aytsa bo‘ladi.',
          false,
          'Ism va karta raqamlari firibgarlarga o‘g‘irlangan bazalardan ham, yozishmalardan ham tushadi. Kod esa ularda yo‘q, shuning uchun qo‘ng‘iroq qilishyapti.',
        ),
        makeOrder('«Paymengiz bloklandi, havolani oching» degan xabar keldi. Qadamlarni tartib bilan ter', [
          'Havolani ochmay qo‘yish',
          'Payme ilovasiga kirish',
          'Hammasi joyida ekanini ko‘rish',
          'Aldov haqida shikoyat qilish',
        ]),
        makeChoice(
          'Lolaning akkauntidan yozishdi: «Temurga sovg‘a olyapmiz, Malikaga tez 300 000 so‘m o‘tkaz! Sardor o‘tkazib bo‘ldi». Yozayotgan rostdan Lolami, buni bilish uchun kimga qo‘ng‘iroq qilasan?',
          ['Lolaga', 'Temurga', 'Malikaga', 'Sardorga'],
          0,
          'Lolaning akkauntini o‘g‘irlashgan bo‘lishi mumkin, unda chatda o‘g‘ri javob beradi. Sardorning o‘zi ham aldangan bo‘lishi mumkin, Lola yozgan-yozmaganini esa faqat uning o‘zi aniq aytadi.',
        ),
        makeSort(
          'Qaysi biri aldovga o‘xshaydi, qaysi biri oddiy xabar?',
          ['Aldovga o‘xshaydi', 'Oddiy xabar'],
          [
            ['Karta yopildi! Havolani oching', 0],
            ['Telefon yutdingiz. Yetkazish uchun to‘lang', 0],
            ['Hozir olayotgan noningning cheki', 1],
            ['Maktab kanalidagi yangi dars jadvali', 1],
          ],
          'Aldov sendan biror ish talab qiladi: ochish, to‘lash, aytish. Chek bilan jadval esa o‘zing kutgan narsani bildiradi, xolos.',
        ),
      ],
    ),
    makeLesson(
      'Telefoning himoyada',
      [
        'Dasturlarda teshiklar topilib turadi, viruslar o‘sha yerdan kiradi. Yangilanish ularni yopadi, shuning uchun tizim ham, ilovalar ham o‘zi yangilanib tursin. Ilovani rasmiy do‘kondan yoki uni yaratganlar saytidan ol: begona kanaldagi APK fayl SMS va karta ma’lumotlarini o‘g‘irlashi mumkin. Ortiqcha ruxsat berma: fonarga telefon chirog‘ining o‘zi yetadi.',
        'Telefonning o‘zini ham o‘g‘irlashlari mumkin. Ekran qulfi va shifrlash ichidagini o‘qishga qo‘ymaydi. Keyin tartib bilan ish tut: boshqa qurilmadan telefonni qulfla, muhim parollarni almashtir, bankka qo‘ng‘iroq qil, ma’lumotlarni esa nusxadan tikla.',
      ],
      `Mening telefonim
✓ o‘zi yangilanadi
✓ PIN-kod yoki barmoq izi bilan ochiladi
✓ ilovalar rasmiy do‘kondan
✓ ortiqcha ruxsatlar o‘chirilgan`,
      [
        makeChoice(
          'Telefonlar tizimida teshik topildi. Seshanba kuni yangilanish chiqdi, Lolaning telefoni uni chorshanba kuni yuklab oldi, payshanba kuni o‘rnatdi, Lola esa buni juma kuni sezdi. Telefonidagi teshik qachon yopilgan?',
          ['Payshanba kuni', 'Seshanba kuni', 'Chorshanba kuni', 'Juma kuni'],
          0,
          'Teshikni faqat o‘rnatilgan yangilanish yopadi, yuklab olishning o‘zi yetmaydi. Teshikni xakerlar ham biladi, shuning uchun kechiktirma.',
        ),
        makeTrueFalse(
          'Pullik o‘yinni 50 000 obunachisi bor kanalga tekin qo‘yishibdi. Shuncha odam adashmaydi, bunday APK’ni o‘rnatsa bo‘ladi.',
          false,
          'Obunachilar fayl ichida nima borligini ko‘rmaydi, obunachilarning o‘zini esa sotib olsa ham bo‘ladi. Rasmiy do‘kon ilovalarni har holda tekshiradi.',
        ),
        makeMulti(
          'Yangi fonar ilovasi ruxsat so‘rayapti. Qaysilari shubhali?',
          ['SMS’larni o‘qish', 'Kontaktlarni ko‘rish', 'Ovoz yozish', 'Chiroqni yoqish'],
          [0, 1, 2],
          'Yorug‘lik uchun faqat telefon chirog‘i kerak. SMS kodlar, raqamlar va suhbatlar esa firibgarga asqotadi.',
        ),
        makeOrder(
          'Jasurning telefonini o‘g‘irlashdi. U avval telefonning o‘zini, keyin akkauntlarni, keyin pulni himoya qiladi, ma’lumotlarni esa oxirida qaytaradi. Qadamlarini tartib bilan ter',
          ['Telefonni noutbukdan qulflash', 'Pochta parolini almashtirish', 'Bankka qo‘ng‘iroq qilish', 'Rasmlarni nusxadan olish'],
        ),
        makeChoice(
          'To‘rtta telefonni o‘g‘irlashdi. Oq telefon shifrlangan va PIN-kod bilan ochiladi. Qolganlari qulfsiz: ko‘kining bulutda nusxasi bor, qorasida Telegramga bulutli parol qo‘yilgan, qizili esa kecha yangilangan. O‘g‘ri qaysi telefondagi yozishmalarni o‘qiy olmaydi?',
          ['Oq telefondagini', 'Ko‘k telefondagini', 'Qora telefondagini', 'Qizil telefondagini'],
          0,
          'PIN-kodsiz shifrlangan ma’lumotni o‘qib bo‘lmaydi. Bulutli parol kirishda so‘raladi, qora telefonda esa Telegram allaqachon ochiq.',
        ),
        makeGap(
          'Malika buvisiga ilova o‘rnatishni o‘rgatyapti. Maslahatini to‘ldir',
          'Bank ilovasini faqat ___ manbadan oling.',
          ['rasmiy', 'mashhur', 'bepul', 'tanish'],
          0,
          'Mashhur kanal ham, tanish odam ham soxtasini yuborib qo‘yishi mumkin. Rasmiy manba — ilovalar do‘koni yoki bankning o‘z sayti.',
        ),
      ],
    ),
  ],
  [
    'Ishonchli parolda kamida 12 ta belgi bor va u har bir saytda boshqacha.',
    'Ikki bosqichli kirish parolni bilgan o‘g‘rini ham to‘xtatadi. Pochtadan boshla.',
    'Shoshirish, sovrin, po‘pisa va g‘alati havola — fishing belgilari.',
    'Yangilanish teshiklarni yopadi, ilova esa rasmiy do‘kondan olinadi.',
  ],
);

const networks = makeUnit(
  'Tarmoqlar, hiylalar va nusxalar',
  [
    makeLesson(
      'Wi-Fi va VPN',
      [
        'Kafe yoki aeroportdagi ochiq Wi-Fi’ga istagan odam ulanadi va shifrlanmagan hamma narsani ko‘rib turishi mumkin. Manzil boshida https bo‘lmasa, u yerda bank parolini ham, karta ma’lumotini ham kiritma. Uyda routerda WPA2 yoki WPA3 ni yoq, tarmoqqa uzun parol o‘ylab top, administratorning zavod parolini almashtir va yangilanishlarni o‘rnatib tur.',
        'VPN qurilmangdan o‘z serverigacha aloqani shifrlaydi, umumiy tarmoqda uni hech kim o‘qiy olmaydi. Lekin qaysi saytlarni ochayotganingni VPN egasi ko‘rib turadi. VPN bepul bo‘lsa-yu, kimnikiligi noma’lum bo‘lsa, u aynan shundan pul ishlashi mumkin.',
      ],
      `Uydagi router
— zavoddan qo‘yilgan admin / admin ni almashtirish
— WPA2 yoki WPA3 ni yoqish
— yangilanishni o‘rnatish`,
      [
        makeChoice(
          'Aziza kafeda ochiq Wi-Fi’ga ulandi. Banklari — `https://olma.example` va `http://nok.example`, gazetalari — `https://behi.example` va `http://gilos.example`. Qaysi saytda parol kiritish eng xavfli?',
          ['nok.example', 'olma.example', 'gilos.example', 'behi.example'],
          0,
          'nok.example manzilida https yo‘q, bank paroli tarmoqda ochiq matn bo‘lib ketadi. gilos.example gazetasining paroli ham ko‘rinadi, lekin uning ortida pul yo‘q.',
        ),
        makeTrueFalse(
          'Sardorning Wi-Fi paroli uzun va tasodifiy. Router administratorining paroli esa zavoddan qanday chiqqan bo‘lsa, shunday turibdi. Uni ham almashtirish kerak.',
          true,
          'Bu ikki xil parol. Zavod paroli yo‘riqnomada yozilgan, uni bilgan har qanday mehmon routerni boshqacha sozlab qo‘yishi mumkin.',
        ),
        makeMulti(
          'Qaysi ishlar uydagi Wi-Fi’ni rostdan ham himoya qiladi?',
          ['Routerda WPA3 ni yoqish', 'Tarmoqqa uzun parol qo‘yish', 'Router yangilanishini o‘rnatish', 'Aytib turish oson bo‘lsin deb 12345678 qo‘yish'],
          [0, 1, 2],
          'Ketma-ket raqamlarni dastur birinchilardan bo‘lib sinaydi. Mehmonga parolni aytib turgandan ko‘ra QR-kodni ko‘rsatgan osonroq.',
        ),
        makeChoice(
          'Jasur Toshkentda o‘tirib, VPN orqali https’siz saytni ochdi. VPN serveri Buxoroda, sayt esa Samarqandda turibdi. Yo‘lning qaysi qismi shifrlangan?',
          ['Toshkent bilan Buxoro orasi', 'Buxoro bilan Samarqand orasi', 'Toshkent bilan Samarqand orasi', 'Hech qaysi qismi'],
          0,
          'VPN aloqani faqat o‘z serverigacha shifrlaydi. Buxorodan Samarqandgacha uni https himoya qilardi, lekin bu saytda u yo‘q.',
        ),
        makeTrueFalse(
          'Bepul VPN aloqani shifrlaydi, shuning uchun qaysi saytlarni ochganingni hatto VPN egasi ham bilmaydi.',
          false,
          'Hammasi uning serveridan o‘tadi. VPN seni tarmoqdagi qo‘shnilardan yashiradi, o‘z egasidan emas.',
        ),
        makeMatch(
          'Har bir so‘zning ma’nosini top',
          [
            ['WPA3', 'Uydagi Wi-Fi himoyasi'],
            ['VPN', 'Servergacha shifrlangan yo‘l'],
            ['Router', 'Internet tarqatadigan quticha'],
            ['Ochiq tarmoq', 'Hamma ulana oladigan Wi-Fi'],
          ],
          'WPA3 telefon bilan router orasida ishlaydi, VPN esa undan uzoqroqqa, o‘z serverigacha boradi.',
        ),
      ],
    ),
    makeLesson(
      'Sayt manzilini o‘qiymiz',
      [
        'HTTPS sayt bilan aloqa shifrlanganini bildiradi: parolingni yo‘lda hech kim o‘qiy olmaydi. Ilgari brauzerlar yoniga qulfcha chizib qo‘yardi, ko‘pchilik hanuz o‘shanga ishonadi. Lekin shifrlash saytning halolligi haqida hech narsa demaydi: uni firibgar ham bemalol yoqadi.',
        'Domenga, ya’ni sayt nomiga qara. Nomdan keyingi birinchi qiya chiziqni top va undan chapga qarab o‘qi. payme.uz.login.example/card manzilining egasi — login.example, boshidagi payme.uz esa ko‘z bo‘yash uchun yozilgan. Eng ishonchlisi — ilovani ochish yoki o‘zing bilgan manzilni terish.',
      ],
      `✓ payme.uz/card → payme.uz
✗ payme.uz.login.example/card → login.example`,
      [
        makeChoice(
          'Bu havola qaysi saytga olib boradi? `click.uz.win.example/`',
          ['win.example', 'click.uz', 'uz.win', 'click'],
          0,
          'Qiya chiziqdan oldin oxirida win.example turibdi, sayt egasi o‘sha. Undan chap tomonga u istagan narsasini yozib qo‘yadi.',
        ),
        makeTrueFalse(
          'Brauzer «do‘kon sayti bilan aloqa himoyalangan» deb yozdi. Demak, sotuvchi halol, molni albatta yuboradi.',
          false,
          'Faqat saytgacha bo‘lgan yo‘l himoyalangan. Yo‘l oxirida kim turganini brauzer bilmaydi.',
        ),
        makeInput(
          'Himoyalangan manzil http bilan emas, sal boshqacha boshlanadi. Unga qaysi harf qo‘shilgan?',
          ['S', 'HTTPS', 'https'],
          'S — inglizcha secure, ya’ni «himoyalangan» so‘zidan. Bu harf bo‘lmasa, hammasi tarmoqda ochiq matn bo‘lib ketadi.',
          'harf yoki so‘z',
        ),
        makeSort(
          'Haqiqiy saytlar — `payme.uz` va `click.uz`. Qaysi havola ularga, qaysi biri soxta saytga olib boradi?',
          ['Haqiqiy sayt', 'Soxta sayt'],
          [
            ['payme.uz/bonus', 0],
            ['my.click.uz/login', 0],
            ['payme-uz.example/card', 1],
            ['click.uz.gift.example/pay', 1],
          ],
          'Birinchi qiya chiziqdan oldin nima turgani muhim. Undan keyingi bonus — shunchaki sahifa, my esa o‘sha saytning bir bo‘limi.',
        ),
        makeChoice(
          'Lola Payme orqali to‘lamoqchi. Planshetidagi ilova rasmiy do‘kondan, telefonidagisi chatdan olingan, noutbukida esa xatdagi havola ochiq turibdi. Qayerdan to‘lagani xavfsizroq?',
          ['Planshetdan', 'Telefondan', 'Noutbukdan', 'Farqi yo‘q'],
          0,
          'Rasmiy ilova haqiqiy Paymega olib kiradi. Chatdagi fayl bilan xatdagi havola esa firibgarga olib borishi mumkin, ko‘rinishi odatdagidek bo‘lsa ham.',
        ),
        makeOrder('To‘lashdan oldin sayt manzilini tekshiryapsan. Qadamlarni tartib bilan ter', [
          'Nomdan keyingi birinchi qiya chiziqni topish',
          'Domenni undan chapga qarab o‘qish',
          'Uni haqiqiy domen bilan solishtirish',
          'Karta ma’lumotini kiritish',
        ]),
      ],
    ),
    makeLesson(
      'Odamni qanday aldashadi',
      [
        'Kompyuterni buzgandan ko‘ra odamni aldash oson. Firibgar qo‘rqitadi, sovrin va’da qiladi, yordam so‘raydi yoki boshliqdek gapiradi: «Xavfsizlik xizmatidanman, tez kodni ayting!» Bu ijtimoiy muhandislik deb ataladi: qo‘rqib, shoshib turgan odamga o‘ylash qiyin.',
        'Shuning uchun shoshma: go‘shakni qo‘y, rasmiy raqamni top (bankniki kartada yozilgan) va o‘sha yerga qo‘ng‘iroq qil. Telefonda ham, chatda ham parolni, SMS kodni va CVV’ni, ya’ni karta orqasidagi uch raqamni hech kimga aytma. Haqiqiy bank ularni so‘ramaydi.',
      ],
      `— Bu bank. Kartangizdan pul ketyapti! Tez SMS kodni ayting, hammasini bekor qilamiz.
— (Go‘shakni qo‘yib, kartada yozilgan raqamga qo‘ng‘iroq qilasan.)`,
      [
        makeChoice(
          'Tanishingning akkauntidan yozishdi: «Qizimga rasm tanlovida ikkita ovoz yetmayapti! Havolaga kirib ovoz bering, faqat Telegram kodi kerak». Firibgar nimadan foydalanyapti?',
          ['Yordam berish istagidan', 'Boyib ketish istagidan', 'Yaqinlar uchun qo‘rquvdan', 'Boshliqqa hurmatdan'],
          0,
          'Bunday arzimas narsaga yo‘q deyish noqulay, kod haqida esa o‘ylab ham o‘tirmaysan. O‘sha kod bilan o‘g‘ri Telegramingga kiradi.',
        ),
        makeTrueFalse(
          'Bankdan qo‘ng‘iroq qilishdi: kartaga himoya qo‘yish uchun orqasidagi uch raqam kerak ekan. SMS kodni so‘rashmayapti, demak, aytsa bo‘ladi.',
          false,
          'Ba’zi saytlarda karta raqami va shu uch raqam bilan to‘lov qilsa bo‘ladi. Himoya uchun bankka ular kerak emas.',
        ),
        makeOrder('«Bank» qo‘ng‘iroq qilib, shoshiryapti. Qadamlarni tartib bilan ter', [
          'Go‘shakni qo‘yish',
          'Kartadan bank raqamini topish',
          'Shu raqamni terish',
          'Kartaga nima bo‘lganini so‘rash',
        ]),
        makeMatch(
          'Firibgarning har bir hiylasiga mos gapni top',
          [
            ['Shoshirish', '«Besh daqiqa qoldi!»'],
            ['Obro‘', '«Xavfsizlik xizmatidanman»'],
            ['Ochko‘zlik', '«Siz million yutdingiz!»'],
            ['Qo‘rquv', '«Kartangiz yopiladi»'],
          ],
          'Bitta suhbatda ko‘pincha bunday gaplarning ikki-uchtasi chiqadi. Bittasini eshitsang ham, tekshir.',
        ),
        makeMulti(
          'Kim qo‘ng‘iroq qilsa ham, telefonda nimani aytib bo‘lmaydi?',
          ['SMS kodni', 'Parolni', 'Karta orqasidagi CVV’ni', 'Shahring nomini'],
          [0, 1, 2],
          'Kod, parol va CVV pul bilan akkauntlarni ochadi. Shahar nomi hech narsani ochmaydi, lekin uni ham begonaga aytishning hojati yo‘q.',
        ),
        makeChoice(
          'Onangga notanish raqamdan yozishdi: «Bu maktab. Ekskursiya pulini Click orqali tez to‘lang, bank kod yuboradi». Rasmiy raqamlar onangda yozilgan. Rostligini tekshirish uchun u qayerga qo‘ng‘iroq qilsin?',
          ['Maktabga', 'Bankka', 'Clickka', 'Aloqa operatoriga'],
          0,
          'Kimning nomidan yozishgan bo‘lsa, o‘shandan so‘raladi, avvaldan ma’lum raqam orqali. Bank bilan Click faqat to‘lovni ko‘radi, ekskursiyani esa bilmaydi.',
        ),
      ],
    ),
    makeLesson(
      'Nusxa va shifrlash',
      [
        'Telefon suvga tushadi, noutbukni o‘g‘irlashadi, tovlamachi virus fayllarni qulflab, pul so‘raydi. Shunda zaxira nusxa qutqaradi. 3-2-1 qoidasini eslab qol: ishlatayotganing bilan birga jami uchta nusxa, ikki xil joyda, bittasi uydan tashqarida, masalan, bulutda.',
        'Shifrlash boshqa balodan saqlaydi: kaliti bo‘lmasa, ma’lumot ma’nosiz belgilarga aylanadi. Windowsda buni BitLocker, macOS’da FileVault, Androidda qurilmani shifrlash qiladi, iPhone esa ma’lumotni kod-parol bilan himoyalaydi. Ba’zan nusxadan biror faylni olib ko‘r: balki u ochilmas.',
      ],
      `3-2-1 qoidasi
3 ta nusxa: biri ishda, ikkitasi zaxirada
2 xil joy: noutbuk va tashqi disk
1 tasi uydan tashqarida: bulutda`,
      [
        makeInput(
          'Noutbukda oilaviy albom turibdi. 3-2-1 qoidasi bo‘yicha, shuni ham sanaganda, jami nechta nusxa kerak? Faqat sonni yoz',
          ['3', 'uch'],
          'Biri ishlatiladi, ikkitasi zaxirada. Bittasi yo‘qolsa, yana ikkitasi qoladi.',
          'son',
        ),
        makeMatch(
          '3-2-1 qoidasidagi raqamlar nimani bildiradi?',
          [
            ['3', 'Jami nechta nusxa'],
            ['2', 'Necha xil qurilma yoki disk'],
            ['1', 'Nechta nusxa uydan tashqarida'],
          ],
          'Uydan tashqaridagi nusxa yong‘in va o‘g‘rilikdan qutqaradi: noutbukni olib ketgan o‘g‘ri yonidagi diskni ham qoldirmaydi.',
        ),
        makeTrueFalse(
          'Har kecha nusxa olinadi, xato chiqmaydi. Shunda ham ba’zan nusxadan biror faylni olib ko‘rish kerak.',
          true,
          'Nusxa bo‘sh yoki buzilgan bo‘lib chiqishi mumkin. Buni boshga ish tushmasdan oldin bilgan yaxshi.',
        ),
        makeChoice(
          'Lola to‘yni suratga oldi, hamma rasmni diskka ko‘chirib, diskni shkafga qo‘ydi. Keyin tog‘, bozor va maktabni suratga oldi, kechqurun esa virus noutbukdagi hamma rasmni qulflab qo‘ydi. Nusxa qaysi rasmlarni qaytaradi?',
          ['To‘y rasmlarini', 'Tog‘ rasmlarini', 'Bozor rasmlarini', 'Maktab rasmlarini'],
          0,
          'Nusxa virusdan, buzilish va o‘g‘irlikdan saqlaydi, lekin faqat o‘ziga tushgan narsani. Tog‘, bozor va maktabni Lola undan keyin suratga olgan.',
        ),
        makeMatch(
          'Har bir qurilmada ma’lumot nima bilan shifrlanadi?',
          [
            ['Windows', 'BitLocker'],
            ['macOS', 'FileVault'],
            ['Android', 'Qurilmani shifrlash'],
            ['iPhone', 'Kod-parolli himoya'],
          ],
          'Telefonlarda shifrlash odatda yoqilgan bo‘ladi, kaliti esa ekran qulfi. Kompyuterda uni sozlamalardan tekshirib qo‘y.',
        ),
        makeChoice(
          'Malikaning noutbukini o‘g‘irlashdi. Diski shifrlanmagan edi, lekin bulutda nusxasi bor. Endi uning fayllarini kim o‘qiy oladi?',
          ['O‘g‘ri ham, Malika ham', 'Faqat Malika', 'Faqat o‘g‘ri', 'Hech kim'],
          0,
          'Malikaga fayllarni nusxa qaytaradi. Lekin o‘g‘ri ham diskni bemalol o‘qiydi: shifrlangan bo‘lsa, kalitsiz faqat ma’nosiz belgilarni ko‘rardi.',
        ),
      ],
    ),
  ],
  [
    'Ochiq Wi-Fi’da https’siz bankka kirma, uyda esa routerning zavod parolini almashtir.',
    'Birinchi qiya chiziqdan oldingi domenga qara: https firibgarda ham bor.',
    'Shoshirishsa yoki qo‘rqitishsa, to‘xta va rasmiy raqam orqali tekshir.',
    'Uchta nusxa, ikki xil joy, bittasi uydan tashqarida. Begona ko‘zdan esa shifrlash saqlaydi.',
  ],
);

const keysAndMoney = makeUnit(
  'Kirish kaliti, ilovalar va kartalar',
  [
    makeLesson(
      'Parol menejeri va kirish kaliti',
      [
        'O‘nlab har xil parolni menejer (Bitwarden, 1Password, KeePassXC yoki telefondagisi) eslab qoladi, sen esa bitta asosiy parolni. Uni tasodifiy so‘zlardan uzun qilib tuz: 14 ta belgi 12 tadan yaxshi. Menejer manzilni ham solishtiradi, shuning uchun soxta saytga parolni qo‘ymaydi.',
        'Kirish kaliti (passkey) bilan parol kerak bo‘lmaydi. Kalitning maxfiy yarmi telefoningda turadi va barmoq izi, yuz yoki PIN-kod bilan ochiladi. Saytda faqat ochiq yarmi bor, u bilan kirib bo‘lmaydi: saytni buzishsa ham kaliting o‘g‘irlanmaydi, soxta saytda esa u ishlamaydi. Parol qolgan joyda ikki bosqichli kirish ham kerak.',
      ],
      undefined,
      [
        makeChoice(
          'Malika parol menejeri o‘rnatdi, uni `pizza-panda-disco-48` ochadi. Ichida pochta paroli `robot-mango-opera-26`, bankniki `radio-tango-metro-71` va do‘konniki `piano-sport-lava-53` turibdi. To‘rttasidan qaysi birini eslab yurishi kerak?',
          ['pizza-panda-disco-48', 'robot-mango-opera-26', 'radio-tango-metro-71', 'piano-sport-lava-53'],
          0,
          'Asosiy parol menejerni ochadi, qolganlarini esa menejer o‘zi kiritadi. Pochta va bank ham muhim, lekin ularning parolini eslash — menejerning ishi.',
        ),
        makeTrueFalse(
          'Googlega kirish sahifasi odatdagidek, lekin menejer parolni taklif qilmayapti. Bu manzilni tekshirishga sabab bo‘ladi.',
          true,
          'Menejerni rasm bilan aldab bo‘lmaydi, u manzillarni solishtiradi. google.com o‘rnida ikkita nol bilan yozilgan g00gle.example turgan bo‘lishi mumkin.',
        ),
        makeChoice(
          'Temur saytga kirish kaliti bilan kiradi. Xaker shu saytning butun bazasini o‘g‘irladi. Nega bu baza unga Temurning nomidan kirishga yordam bermaydi?',
          [
            'Saytda kalitning faqat ochiq yarmi bor',
            'Soxta saytda kirish kaliti ishlamaydi',
            'Telefondagi kalit barmoq izi bilan ochiladi',
            'Kirish kalitini eslab yurish shart emas',
          ],
          0,
          'Maxfiy yarmi Temurning telefonidan hech qachon chiqmagan, bazada u yo‘q. Barmoq izi baza emas, telefon o‘g‘irlanganda yordam berardi.',
        ),
        makeMulti(
          'Parol ishonchli ekani nimadan bilinadi?',
          ['Unda 8 ta emas, 14 ta belgi bor', 'U faqat bitta saytda turibdi', 'Esda qolsin deb ism va yil yozilgan', 'Uni menejer tasodifiy tuzgan'],
          [0, 1, 3],
          'Ism bilan yilni eslab qolish oson, lekin ularni birinchi bo‘lib sinashadi. Eslab qolish — menejerning ishi.',
        ),
        makeChoice(
          'Jasur menejeri uchun asosiy parol o‘ylayapti. Qaysi biri eng ishonchli?',
          ['panda-tornado-domino-lava-93', 'Samarqand2026!', 'P@$$w0rd', 'happy-birthday-to-you-93'],
          0,
          'Dasturlar shahar nomi bilan yilni ham, harf o‘rnidagi belgilarni ham, qo‘shiq so‘zlarini ham sinaydi. To‘rtta tasodifiy so‘zni esa topolmaydi.',
        ),
        makeMatch(
          'Har bir kirish usuli uchun faqat unga xos gapni top',
          [
            ['Parol', 'Qisqasini dastur topadi'],
            ['SMS kod', 'Raqaming bilan birga o‘g‘riga ketadi'],
            ['Ilovadagi kod', 'Har 30 soniyada yangilanadi'],
            ['Kirish kaliti', 'Soxta saytda ishlamaydi'],
          ],
          'Soxta saytda parolni ham, istalgan kodni ham aldab olish mumkin. Kirish kaliti esa haqiqiy manzilga bog‘langan, uni aldab olib bo‘lmaydi.',
        ),
        makeTrueFalse(
          'Sardorda menejer bor, hamma joyda tasodifiy parol turibdi. Endi unga ikki bosqichli kirish kerak emas.',
          false,
          'Tasodifiy parolni topisholmaydi, lekin uni virus o‘g‘irlashi yoki sayt boy berib qo‘yishi mumkin. Shunda ikkinchi bosqich yordam beradi.',
        ),
      ],
    ),
    makeLesson(
      'Parol sizib chiqsa, akkaunt buzilsa',
      [
        'Saytni buzishsa, undagi parollar internetga tarqaladi: bu sizib chiqish. Keyin dastur o‘sha pochta va parolni boshqa saytlarda sinaydi: bu o‘g‘irlangan parolni sinash. Pochtang shunday bazalarga tushgan-tushmagani haveibeenpwned.com saytida ko‘rinadi. Tushgan bo‘lsa, o‘sha parolni turgan hamma joyida almashtir.',
        'Notanish qurilmadan kirilgani, sozlamadagi begona raqam va sen yubormagan xatlar akkaunt buzilganini bildiradi. Toza qurilmadan parolni almashtir, begona qurilmalardan chiq va 2FA’ni yoq. Pochtang xatlarni begona manzilga uzatmayaptimi, tekshir va do‘stlaringni ogohlantir.',
      ],
      undefined,
      [
        makeChoice(
          'To‘rtta pochta buzildi. Lolaning parolini dastur taxmin qilib topdi, Temur parolini soxta sahifada kiritdi, Sardor telefonda aytib qo‘ydi, Malikaniki esa do‘kon bazasidan olindi: u yerda ham parol shu edi. Qaysi pochta o‘g‘irlangan parolni sinash bilan ochilgan?',
          ['Malikaning pochtasi', 'Lolaning pochtasi', 'Temurning pochtasi', 'Sardorning pochtasi'],
          0,
          'Bunda bir saytdan o‘g‘irlangan parolni boshqasida sinab ko‘rishadi. Temur bilan Sardorning paroli esa aldab olingan.',
        ),
        makeOrder(
          'Azizaning pochtasini buzishdi. U avval qulfni almashtiradi, keyin begonalarni haydaydi, keyin ikkinchi qulf osadi, do‘stlariga esa oxirida yozadi. Qadamlarini tartib bilan ter',
          ['Toza telefondan yangi parol', 'Begona qurilmalardan chiqish', 'Ikki bosqichli kirish', '«Pulni o‘g‘ri so‘ragan» degan xat'],
          'Parolni almashtirmasdan oldin begonalarni haydasang, ular darrov qaytib kiradi.',
        ),
        makeTrueFalse(
          'Sardorning parolini forumdan o‘g‘irlashdi, u forumda parolni almashtirdi. Pochtasida ham xuddi shu parol turibdi, lekin pochtani buzishmagan, shuning uchun u yerda eskisi qolsa bo‘ladi.',
          false,
          'O‘g‘irlangan parolni aynan pochtada sinab ko‘rishadi. Uni turgan hamma joyida almashtirish kerak.',
        ),
        makeMulti(
          'Pochtangga begona kirganini nimadan bilasan?',
          [
            'Notanish joydan kirilgani haqida xabar keldi',
            'Xatlar begona manzilga uzatilyapti',
            'Do‘sting mavzusi yozilmagan xat yubordi',
            '«Yuborilganlar»da sen yozmagan xatlar bor',
          ],
          [0, 1, 3],
          'Senga nima kelishini boshqalar hal qiladi. Begona kirish, uzatish va yuborilgan xatlar esa faqat ichkaridan paydo bo‘ladi.',
        ),
        makeChoice(
          'Malika forumda `malika@nok.example` bilan ro‘yxatdan o‘tgan, do‘stlariga `malika@olma.example` dan yozadi, bankka `malika@behi.example` ni, maktabga `malika@gilos.example` ni bergan. Forumni buzishdi. haveibeenpwned.com saytida qaysi manzilni tekshirgani ma’qul?',
          ['malika@nok.example', 'malika@olma.example', 'malika@behi.example', 'malika@gilos.example'],
          0,
          'Forum bazasi o‘g‘irlandi, unda Malika ro‘yxatdan o‘tgan manzil turibdi. Tekshirish uchun parol kerak emas: uni so‘ragan odam o‘zi o‘g‘irlaydi.',
        ),
        makeChoice(
          'Pochta egasi sezib qolmasin deb, xaker parolni almashtirmadi. Har bir yangi xat o‘ziga ham kelib tursin desa, sozlamalarga nimani yozib qo‘yadi?',
          ['Uzatish uchun o‘z manzilini', 'Tiklash uchun o‘z manzilini', 'Kodlar uchun o‘z raqamini', 'Avtojavob uchun o‘z matnini'],
          0,
          'Uzatish jimgina ishlaydi va parol almashtirilgandan keyin ham to‘xtamaydi. Tiklash manzili xakerga qaytib kirishda yordam berardi, lekin yangi xatlar unga kelmaydi.',
        ),
        makeMatch(
          'Har bir tushunchaning ma’nosini top',
          [
            ['Sizib chiqish', 'Sayt bazasi begonalar qo‘liga tushdi'],
            ['O‘g‘irlangan parolni sinash', 'Bir saytning paroli boshqasida teriladi'],
            ['Akkauntni egallash', 'Begona kirib olib, xo‘jayinlik qilyapti'],
            ['Faol seanslar', 'Hozir ochiq turgan kirishlaring ro‘yxati'],
          ],
          'Odatda shunday bo‘ladi: parol sizib chiqadi, uni sinashadi, akkauntni egallashadi. Begonani sozlamalardagi faol seanslar ko‘rsatadi.',
        ),
      ],
    ),
    makeLesson(
      'Ilovalar va ruxsatlar',
      [
        'Chatlarda «To‘y rasmlari», «Tabriknoma» yoki «To‘lov» degan APK fayllar yuradi. Ichida virus bor: u SMS’larni o‘qiydi va bank ilovasi ustiga soxta oyna chizadi. Bunday faylni ochma, yuborgan odamga qo‘ng‘iroq qil: ilova rasmiy do‘kondan yoki uni yaratganlar saytidan olinadi.',
        'Ilovaga faqat ishi uchun kerakli ruxsatni ber: navigatorga joylashuv kerak, kalkulyatorga mikrofon kerak emas. Eng xavflisi — SMS o‘qish, maxsus imkoniyatlar (ilova ekranni ko‘radi va sening o‘rningga bosadi) va qurilma administratori huquqi. Ekran qulfi, yangilanish va qurilmani topishni ham yoqib qo‘y: yo‘qolgan telefonni u topadi, qulflaydi yoki tozalab tashlaydi.',
      ],
      undefined,
      [
        makeChoice(
          'Tabriklar keldi: Loladan `Tabriknoma.jpg`, Temurdan `Tabriknoma.apk`, Malikadan `Tabriknoma.mp4`, Sardordan `Tabriknoma.png`. Faylni ochishdan oldin kimga qo‘ng‘iroq qilasan?',
          ['Temurga', 'Lolaga', 'Malikaga', 'Sardorga'],
          0,
          'Tabriknoma rasm yoki video bo‘ladi, APK esa dastur, u SMS’laringni o‘qishi mumkin. Temurning akkauntini o‘g‘irlashgan bo‘lsa kerak, faylni o‘g‘ri yuborgan.',
        ),
        makeMulti(
          'Notanish ilova ruxsat so‘rayapti. Qaysilari eng xavfli?',
          ['SMS’larni o‘qish', 'Maxsus imkoniyatlar', 'Qurilma administratori huquqi', 'Tebranishni yoqish'],
          [0, 1, 2],
          'Tebranish ko‘pi bilan jonga tegadi. Boshqa ruxsatlar bilan esa ilova bank kodlarini o‘qiydi, sening o‘rningga tugma bosadi va o‘zini o‘chirtirmaydi.',
        ),
        makeTrueFalse(
          'Rasmiy do‘kondan olingan fonar kontaktlarni so‘rayapti. Do‘kon uni tekshirgan, demak, kontaktlarsiz u yorita olmaydi.',
          false,
          'Yoritish uchun telefon chirog‘i kerak, xolos. Tekshiruv viruslarni tutadi, lekin ilovaga ortiqcha narsa so‘rashni taqiqlamaydi.',
        ),
        makeSort(
          'Qaysi iltimos odatiy, qaysi biri shubhali?',
          ['Odatiy', 'Shubhali'],
          [
            ['Navigator qayerdaligingni so‘rayapti', 0],
            ['Kalkulyator mikrofon so‘rayapti', 1],
            ['Suratga olish ilovasi kamera so‘rayapti', 0],
            ['O‘yin SMS’larni o‘qimoqchi', 1],
          ],
          'O‘zingdan so‘ra: ilova busiz ishlay oladimi? Kalkulyator bilan o‘yin bemalol ishlaydi.',
        ),
        makeChoice(
          'Temurning telefoni xonasida qayerdadir yotibdi, lekin ovozi o‘chirilgan, qo‘ng‘iroq qilish foydasiz. «Qurilmani topish»da nimani bosgani ma’qul?',
          ['Ovoz chiqarish', 'Xaritada ko‘rsatish', 'Qulflash', 'Hammasini o‘chirish'],
          0,
          'Telefon ovozi o‘chirilgan bo‘lsa ham jiringlaydi. Xarita faqat uyni ko‘rsatadi, qulflash va o‘chirish esa telefon begona qo‘lga tushganda kerak.',
        ),
        makeChoice(
          '«Poyga» o‘yiniga SMS’larni o‘qish, «Ferma»ga maxsus imkoniyatlar, «Shaxmat»ga bildirishnomalar, «Sharlar»ga esa kamera uchun ruxsat berilgan. Ulardan biri o‘zi bankni ochib, «O‘tkazish» tugmasini bosdi. Qaysi biri?',
          ['«Ferma»', '«Poyga»', '«Shaxmat»', '«Sharlar»'],
          0,
          'Maxsus imkoniyatlar bilan ilova ekranni ko‘radi va odamning o‘rniga bosadi. «Poyga» SMS’dagi kodni o‘qiydi, lekin tugmani bosolmaydi.',
        ),
        makeMatch(
          'Har bir sozlama qaysi holatda yordam beradi?',
          [
            ['Ekran qulfi', 'Kimdir telefoningni partadan oldi'],
            ['Tizim yangilanishi', 'Tizimda teshik topildi'],
            ['Qurilmani topish', 'Telefon avtobusda qoldi'],
            ['Rasmiy do‘kon', 'O‘yin deb virus tarqatishyapti'],
          ],
          'To‘rttasi ham bir marta sozlanadi, o‘n daqiqacha vaqt ketadi.',
        ),
      ],
    ),
    makeLesson(
      'Kartalar, o‘tkazmalar va kodlar',
      [
        'Pul o‘tkazmasini olish uchun karta raqamining o‘zi yetadi, SMS kod, CVV va PIN-kodni esa bank hech qachon so‘ramaydi. Firibgarlar boshqacha deydi: «xavfsizlik xizmati» kod so‘raydi, e’lonlar saytidagi «xaridor» pul olish uchun havola yuboradi, «sovrin» uchun esa avval to‘lash kerak.',
        'Firibgar raqamingni o‘z SIM-kartasiga o‘tkazib, kodlaringni olib turishi ham mumkin. Shuning uchun kod beradigan ilova SMS’dan ishonchliroq. Qo‘ng‘iroq qilib shoshirishsa, go‘shakni qo‘y va kartada yozilgan bank raqamiga qo‘ng‘iroq qil. Pul ketib bo‘lgan bo‘lsa, darrov bank ilovasida yoki telefon orqali kartani blokla.',
      ],
      undefined,
      [
        makeChoice(
          '«Bank» kodni so‘radi, sen go‘shakni qo‘yding. Qo‘ng‘iroq `…17` raqamidan keldi, to‘lov haqidagi SMS’da `…52`, kartada `…80`, bank reklamasida `…34` yozilgan. Qaysi biriga qo‘ng‘iroq qilasan?',
          ['…80', '…17', '…52', '…34'],
          0,
          'Ekrandagi raqam, SMS va reklama soxta bo‘lishi mumkin, unda yana firibgar javob beradi. Kartadagi raqamni esa bankingning o‘zi yozgan.',
        ),
        makeTrueFalse(
          'Xaridor velosiped uchun senga pul o‘tkazmoqchi. Karta raqami kamlik qilar ekan: orqasidagi uch raqamsiz pul yetib bormasmish. U rost gapiryapti.',
          false,
          'Pul olish uchun faqat karta raqami kerak. Uch raqam kartadan to‘lash uchun kerak bo‘ladi.',
        ),
        makeMulti(
          'Haqiqiy bank sendan nimani hech qachon so‘ramaydi?',
          ['SMS kodni', 'Karta orqasidagi CVV’ni', 'Karta PIN-kodini', 'Bankka o‘zing qo‘ng‘iroq qilsang, ismingni'],
          [0, 1, 2],
          'Sen qo‘ng‘iroq qilganingda bank kim bilan gaplashayotganini bilishi kerak, shuning uchun isming so‘raladi. Kodlar esa faqat o‘zingga kerak.',
        ),
        makeChoice(
          'Lolaning oilasiga qo‘ng‘iroq qilib bo‘lmayapti. Onasi parvoz rejimini yoqqan, dadasi ovozini o‘chirgan, buvisi hech kimda aloqa yo‘q tog‘da. Akasi esa uyda, telefonida aloqa yo‘qolib qolgan, qo‘shnilarnikida bor. Kimning raqamini begona SIM-kartaga o‘tkazishgan bo‘lishi mumkin?',
          ['Akasining raqamini', 'Onasining raqamini', 'Dadasining raqamini', 'Buvisining raqamini'],
          0,
          'Raqam boshqa kartaga o‘tkazilsa, eski SIM-karta sababsiz jim bo‘lib qoladi. Akasi boshqa telefondan darrov operatorga va bankka qo‘ng‘iroq qilsin: SMS kodlar firibgarga kelayotgan bo‘lishi mumkin.',
        ),
        makeChoice(
          'Kurtka sotyapsan. Xaridor havola yubordi: «Pulni olish uchun karta raqami, muddati va CVV’ni kiriting». Bu nima?',
          ['Fishing', 'Telefon raqamini o‘g‘irlash', 'O‘g‘irlangan parolni sinash', 'Oddiy o‘tkazma'],
          0,
          'Karta ma’lumotini undan pul yechib olish uchun so‘rashyapti. Oddiy o‘tkazmaga karta raqami yetadi, muddat bilan CVV’ni to‘laydigan odam kiritadi.',
        ),
        makeMatch(
          'Har bir aldovdan qanday saqlanish mumkin?',
          [
            ['«Xavfsizlik xizmati» kod so‘rayapti', 'Go‘shakni qo‘yib, bankka qo‘ng‘iroq qilish'],
            ['«Pulni olish» havolasi keldi', 'Faqat karta raqamini berish'],
            ['Raqam begona SIM-kartaga o‘tkazildi', 'Kodlarni ilovada olish'],
            ['Sovrin chiqdi, lekin avval to‘lash kerak', 'Taklifni rad etish'],
          ],
          'Haqiqiy sovrin uchun oldindan pul so‘rashmaydi.',
        ),
        makeChoice(
          'Sardor firibgarga pul o‘tkazdi va kartasining hamma ma’lumotini aytib qo‘ydi. Eng avval nima qilishi kerak?',
          ['Kartani bloklashi', 'Ariza yozishi', 'Pochta parolini almashtirishi', 'Kartaning PIN-kodini almashtirishi'],
          0,
          'Karta ochiq ekan, qolgan pulni ham yechib olishadi: internetda PIN-kod so‘ralmaydi. Ariza ham kerak, lekin u besh daqiqa kutib turadi.',
        ),
      ],
    ),
  ],
  [
    'Menejer har xil parollarni eslab qoladi, kirish kaliti esa soxta saytda ishlamaydi.',
    'Parol sizib chiqsa, uni turgan hamma joyida almashtir va begona qurilmalardan chiq.',
    'Ilova rasmiy do‘kondan, ruxsat esa faqat keraklisiga.',
    'SMS kod, CVV va PIN-kod hech kimga, hatto bankka ham aytilmaydi.',
  ],
);

const course: Course = { id: 'security', units: [accounts, networks, keysAndMoney] };

export default course;
