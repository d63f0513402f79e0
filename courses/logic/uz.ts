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

const course: Course = {
  id: 'logic',
  units: [
    makeUnit('Qoidalar va xulosalar', [
      makeLesson(
        'Keyin nima keladi?',
        [
          'Qonuniyat — sonlar qatori bo‘ysunadigan qoida. Uni topish uchun qo‘shni sonlarni solishtir. 2, 5, 8, 11 qatorida har safar 3 qo‘shiladi, 2, 6, 18 qatorida esa 3 ga ko‘paytiriladi. Qadamlar almashib kelishi ham mumkin: 1 qo‘shiladi, keyin 4, keyin yana 1.',
          'Har safar bir xil son qo‘shilsa, bu arifmetik progressiya, bir xil songa ko‘paytirilsa — geometrik. 1, 4, 9 — kvadratlar: 1 × 1, 2 × 2, 3 × 3. Fibonachchi qatorida esa har bir son o‘zidan oldingi ikkitasining yig‘indisiga teng.',
        ],
        `4, 7, 10, 13 → +3 → 16
3, 6, 12, 24 → ×2 → 48
1, 4, 9 → 4 × 4 → 16
1, 1, 2, 3, 5 → 3 + 5 → 8`,
        [
          makeInput(
            'Lola har oqshom qutichasiga bir xil sonda tanga soladi. Avval 7 ta edi, keyin 12, 17 va 22 ta bo‘ldi. Keyingi oqshom nechta bo‘ladi?',
            ['27'],
            'Har oqshom 5 ta tanga qo‘shiladi: 22 + 5 = 27.',
          ),
          makeChoice(
            'Sehrli qozondagi osh har daqiqada bir xil baravar ko‘payadi: avval 5 lagan, keyin 10, 20, 40 lagan. Yana bir daqiqadan keyin necha lagan bo‘ladi?',
            ['80', '60', '120', '160'],
            0,
            'Osh har safar ikki baravar ko‘payadi: 40 × 2 = 80. Yana 20 qo‘shsang, 60 chiqadi, lekin bu yerda qo‘shilayotgan miqdor ham o‘sib boryapti.',
          ),
          makeChoice(
            'Sardor plitkadan kvadrat teradi. Har bir yangisi oldingisidan bir plitka kengroq. Ularga 4, 9, 16, 25 ta plitka ketdi. Keyingisiga nechta kerak?',
            ['36', '34', '49', '64'],
            0,
            'Yangi kvadratning tomoni 6 ta plitka, 6 × 6 = 36. Qo‘shilayotgan plitkalar soni har safar boshqa: 5, 7, 9, endi 11.',
          ),
          makeInput(
            'Seyfni Fibonachchi qatorining keyingi soni ochadi. Eshigida 1, 1, 2, 3, 5, 8, 13 deb yozilgan. Qaysi sonni terasan?',
            ['21'],
            'Bu qatorda oxirgi ikki son qo‘shiladi: 8 + 13 = 21.',
          ),
          makeGap(
            'Raketa uchishga shay. Tablodagi sonlar bir xil qadam bilan kamayyapti, lekin bittasi o‘chib qolibdi. Qaysi biri?',
            '50, 43, ___, 29, 22',
            ['36', '35', '37', '46'],
            0,
            'Har qadamda 7 ayiriladi: 43 − 7 = 36. Keyingisini ham tekshir: 36 − 7 = 29.',
          ),
          makeTrueFalse(
            'Ko‘chaning bir tomonida faqat toq raqamli uylar bor, bittasi ham tushib qolmagan: 5, 7, 9. Keyingi uyning raqami 10.',
            false,
            'Toq sonlar ikkitadan o‘sadi, keyingi uyning raqami 11. 10-uy ko‘chaning narigi tomonida.',
          ),
        ],
      ),
      makeLesson(
        'Rost yoki yolg‘on',
        [
          'Mulohaza — rost yoki yolg‘on bo‘ladigan gap. «Bir sutkada 24 soat bor» — rost, «kit — baliq» — yolg‘on, ikkalasi ham mulohaza. Savol, iltimos va undov mulohaza emas: «Soat necha bo‘ldi?» degan savolga «yolg‘on» deb bo‘lmaydi.',
          'Oddiy mulohazalardan murakkabi tuziladi. VA ikkala qism ham rost bo‘lishini talab qiladi. YOKI uchun bittasi yetadi. EMAS hammasini teskari qiladi: rostni yolg‘onga, yolg‘onni rostga aylantiradi.',
        ],
        `5 > 3 VA 2 > 7 → yolg‘on
5 > 3 YOKI 2 > 7 → rost
1 > 4 YOKI 2 > 7 → yolg‘on
(2 > 7) EMAS → rost`,
        [
          makeChoice(
            'To‘rt do‘st filni tomosha qilyapti. Lola: «U uxlab qoldimi?» Temur: «Unga banan ber!» Malika: «Fil sichqondan yengil». Jasur: «Voy, qanday katta fil!» Kimning gapi mulohaza?',
            ['Malikaning', 'Lolaning', 'Temurning', 'Jasurning'],
            0,
            'Malikaning gapi yolg‘on: fil og‘irroq. Lekin «yolg‘on» desa bo‘ladigan gap — mulohaza.',
          ),
          makeTrueFalse(
            'Robot eshikni faqat rost gapga ochadi. Unga aytishdi: «8 soni 5 dan katta va 3 soni 9 dan katta». Eshik ochiladi.',
            false,
            'Ikki qismni «va» bog‘lagan, 3 esa 9 dan katta emas. Bitta yolg‘on ishni buzdi, robot qimirlamaydi ham.',
          ),
          makeTrueFalse(
            'Jasur muzqaymoqdan garov o‘ynadi: «4 soni 7 dan katta yoki 6 soni 1 dan katta». Muzqaymoqni u yutadi.',
            true,
            '«Yoki» uchun bitta rost qism yetadi, 6 esa rostdan ham 1 dan katta.',
          ),
          makeChoice(
            'Doskada «2 + 2 = 5» deb yozilgan. Bu yolg‘on. Unda «2 + 2 = 5 degan gap noto‘g‘ri» mulohazasi nima bo‘ladi?',
            ['Rost', 'Yolg‘on', '4', 'Rost ham, yolg‘on ham emas'],
            0,
            '«Noto‘g‘ri» so‘zi yolg‘onni rostga aylantirdi. 2 + 2 necha bo‘lishini bu yerda hech kim so‘ramayapti.',
          ),
          makeMatch(
            'Har bir juftlikdan nima chiqadi?',
            [
              ['rost VA rost', 'Rost: ikkala qism ham rost'],
              ['rost VA yolg‘on', 'Yolg‘on: bir qism pand berdi'],
              ['yolg‘on YOKI rost', 'Rost: bitta qism yetdi'],
              ['yolg‘on YOKI yolg‘on', 'Yolg‘on: ikkala qism ham yolg‘on'],
            ],
            'VA qattiqqo‘l: unga ikkala qism ham kerak. YOKI ko‘ngilchan: unga bittasi ham yetadi.',
          ),
          makeSort(
            'Qaysi gap mulohaza, qaysi biri emas?',
            ['Mulohaza', 'Mulohaza emas'],
            [
              ['Bir haftada 7 kun bor', 0],
              ['7 − 2 = 4', 0],
              ['Iltimos, derazani yop', 1],
              ['Tortni kim yedi?', 1],
            ],
            '7 − 2 aslida 5 ga teng, lekin yolg‘on tenglik ham mulohaza. Iltimos bilan savol esa rost ham, yolg‘on ham bo‘lmaydi.',
          ),
        ],
      ),
      makeLesson(
        'Agar … bo‘lsa',
        [
          '«Yomg‘ir yog‘sa, asfalt ho‘l bo‘ladi» qoidasi bitta narsani aytadi: yomg‘ir bormi, asfalt ho‘l. Teskarisi bundan kelib chiqmaydi: asfaltga mashina suv sepgan bo‘lishi ham mumkin. Yomg‘ir yog‘masa, qoida asfalt haqida indamaydi.',
          'To‘g‘ri yo‘l ikkita. Oldinga: shart bajarildi, demak, natijasi ham bor. Orqaga: natija yo‘q, demak, shart ham bajarilmagan. Asfalt quruq — yomg‘ir yog‘mayapti. Eng ko‘p xato shu: qoidani teskarisi bilan adashtirishadi.',
        ],
        `Mushuk uyda bo‘lsa, idishi bo‘sh
Idishi bo‘sh → uydami? Noma’lum
Idishi to‘la → mushuk uyda emas`,
        [
          makeChoice(
            'Raqamlari yig‘indisi 3 ga bo‘linsa, sonning o‘zi ham 3 ga bo‘linadi. 741 raqamlarining yig‘indisi 12. 741 qaysi songa qoldiqsiz bo‘linadi?',
            ['3', '4', '6', '12'],
            0,
            '12 soni 3 ga bo‘linadi, shart bajarildi, demak, 741 ham 3 ga bo‘linadi. Yig‘indi 4, 6 va 12 ga ham bo‘linadi, lekin ular haqida qoida hech narsa va’da qilmagan.',
          ),
          makeChoice(
            'Sardor ponchik yesa, burniga shakar yopishadi. Quymoq yesa, iyagiga murabbo tegadi. Hozir burni toza, iyagida esa murabbo bor. Izquvar nimani aniq biladi?',
            ['Ponchik yemagan', 'Quymoq yegan', 'Quymoq yemagan', 'Ponchik yegan'],
            0,
            'Ponchik yeganida, burnida shakar qolardi. Murabbo esa hech narsani isbotlamaydi: uni qoshiqda yesa ham bo‘ladi.',
          ),
          makeTrueFalse(
            '«Boyqush bo‘lsang, kechasi uxlamaysan. Lola kechasi uxlamayapti. Demak, Lola — boyqush». Bu to‘g‘ri xulosa.',
            false,
            'Kechasi qorovul ham, kitobini tugatolmay o‘tirgan odam ham uxlamaydi. Qoida boyqushdan uyqusizlikka olib boradi, teskarisiga emas.',
          ),
          makeOrder(
            'Gaplarni tartib bilan ter: avval umumiy qoida, keyin bitta holat, oxirida xulosa',
            ['Hamma ajdaho choyni yaxshi ko‘radi', 'Bo‘g‘irsoq — ajdaho', 'Demak, Bo‘g‘irsoq choyni yaxshi ko‘radi'],
            'Ajdaho degan narsa yo‘q, xulosa baribir to‘g‘ri: u oldingi ikki gapdan kelib chiqadi.',
          ),
          makeGap(
            'Hamma kvadrat — to‘g‘ri to‘rtburchak. Malika bitta shakl chizdi, u to‘g‘ri to‘rtburchak emas. Aniq nima deya olasan?',
            'Malika chizgan shakl ___ emas',
            ['kvadrat', 'doira', 'uchburchak', 'romb'],
            0,
            'Kvadrat bo‘lganda, to‘g‘ri to‘rtburchak bo‘lardi. Doira, uchburchak yoki romb bo‘lishi esa mumkin: ular haqida qoida indamaydi.',
          ),
          makeMulti(
            '«Reks sayrda bo‘lsa, tasmasi osiladigan ilgak bo‘sh turadi». Qaysi xulosalar to‘g‘ri?',
            [
              'Reks parkda sayr qilyapti — ilgak bo‘sh',
              'Ilgak bo‘sh — Reks parkda sayr qilyapti',
              'Tasma ilgakda — Reks sayrda emas',
              'Reks sayrda emas — tasma ilgakda',
            ],
            [0, 2],
            'Ilgak bo‘sh degani hali sayr emas: Reks tasmani divan tagiga olib kirib, kemirayotgan bo‘lishi ham mumkin.',
          ),
        ],
      ),
      makeLesson(
        'Eyler doiralari',
        [
          'To‘plam — birga olingan narsalar: {2, 4, 6} sonlari yoki velosipedi bor hamma bolalar. Uni doira qilib chizishadi. Doiralar kesishgan joyda ikkalasiga ham mos keladiganlar turadi. Bu kesishma, belgisi ∩. Hammasi birga — birlashma, belgisi ∪. Bo‘sh to‘plam ∅ deb yoziladi.',
          'Ikkala doirada jami nechta? Ularni qo‘sh va umumiy qismni bir marta ayir, aks holda u ikki marta sanaladi. 6 bola rasm chizadi, 5 bola qo‘shiq aytadi, 2 bola ikkalasini ham qiladi: 6 + 5 − 2 = 9 bola.',
        ],
        `25 bola: 12 tasi shaxmatda, 10 tasi xorda, 4 tasi ikkalasida
Kamida bittasida: 12 + 10 − 4 = 18
Hech qayerda: 25 − 18 = 7`,
        [
          makeInput(
            'Hovlida 8 bola velosiped, 6 bola samokat haydaydi. Shulardan 3 tasi ikkalasini ham haydaydi. Kamida bittasini haydaydigan bolalar nechta?',
            ['11'],
            '8 + 6 = 14, lekin uch bola ikki marta sanaldi: 14 − 3 = 11.',
          ),
          makeInput(
            'Hovlida 15 bola bor: 8 tasi velosiped, 6 tasi samokat haydaydi, shulardan 3 tasi ikkalasini ham. Nechta bola hech narsa haydamaydi?',
            ['4', 'to‘rt', 'to‘rtta'],
            'Haydaydiganlar 8 + 6 − 3 = 11 ta, qolganlari 15 − 11 = 4 ta.',
          ),
          makeChoice(
            'Bir doirada hamma tirik narsa, ikkinchisida hamma uchadigan narsa bor. Umumiy qismda nima turadi?',
            ['Kapalak', 'Samolyot', 'Baliq', 'Kema'],
            0,
            'Kapalak ham tirik, ham uchadi. Samolyot faqat uchadi, baliq faqat tirik, kema esa ikkala doiradan tashqarida.',
          ),
          makeTrueFalse(
            'Azizada 5 ta mushukli va 4 ta yaltiroq stiker bor. Ikkitasi ham mushukli, ham yaltiroq. 5 bilan 4 qo‘shilsa, shu ikkitasi ikki marta sanaladi.',
            true,
            'Ular mushuklilar ichida ham, yaltiroqlar ichida ham bor. Shuning uchun stikerlar 9 ta emas, 9 − 2 = 7 ta.',
          ),
          makeMatch(
            'Har bir yozuvning ma’nosini top',
            [
              ['∪', 'Ikkala to‘plamdagi hamma narsa'],
              ['∩', 'Faqat umumiy narsalar'],
              ['∅', 'Bitta ham element yo‘q'],
              ['{mushuk, it}', 'Ikki elementli to‘plam'],
            ],
            '∪ kosaga o‘xshaydi: hamma narsa unga solinadi. ∩ esa to‘nkarilgan kosa, tagida faqat umumiylari qoladi.',
          ),
          makeChoice(
            'Lolada {1, 2, 3, 5} kartochkalari bor, Temurda {2, 3, 4}. Bu ikki to‘plamning kesishmasi qaysi?',
            ['{2, 3}', '{1, 5}', '{4}', '{1, 2, 3, 4, 5}'],
            0,
            'Kesishmada faqat ikkalasida ham borlari qoladi: 2 va 3. Hamma kartochka birga bo‘lsa, bu birlashma.',
          ),
        ],
      ),
    ]),
    makeUnit('Variantlar, imkoniyat va jumboqlar', [
      makeLesson(
        'Necha xil bo‘ladi?',
        [
          'Avval birini, keyin boshqasini tanlasang, variantlar ko‘paytiriladi: 3 futbolka va 2 kepkadan 3 × 2 = 6 xil kiyim chiqadi. Kodda raqamlar takrorlanishi mumkin bo‘lsa, har bir o‘ringa 10 tadan raqam bor. Takrorlab bo‘lmasa, har keyingi o‘rinda tanlov bittaga kamayadi.',
          'Shuning uchun 3 kitob qatorga 3 × 2 × 1 = 6 xil teriladi. Bu 3! deb yoziladi, «uch faktorial» deb o‘qiladi. 4 do‘st esa 4 × 3 ÷ 2 = 6 marta qo‘l siqishadi: har biri 3 kishi bilan ko‘rishadi, lekin bitta qo‘l siqishga ikki kishi kerak.',
        ],
        `3 futbolka, 2 kepka: 3 × 2 = 6
O, S, H harflari: 3 × 2 × 1 = 6
4 do‘st ko‘rishadi: 4 × 3 ÷ 2 = 6`,
        [
          makeInput(
            'Qorboboning 4 ta shapkasi va 3 ta sharfi bor. Har kuni bitta shapka kiyib, bitta sharf taqadi. U necha kun ko‘rinishini takrorlamay yura oladi?',
            ['12'],
            '4 ta shapkaning har biriga 3 ta sharfning istalgani yarashadi: 4 × 3 = 12. Faqat bahor erta kelib qolmasin.',
          ),
          makeInput(
            '4 do‘st — mushuk, kuchuk, to‘tiqush va toshbaqa — suratga tushgani bir qator bo‘lib turishdi. Ular necha xil tartibda turishi mumkin?',
            ['24'],
            'Birinchi o‘ringa 4 ta nomzod, keyingisiga 3 ta, keyin 2 ta, oxirgi o‘rin oxirgisiniki: 4 × 3 × 2 × 1 = 24.',
          ),
          makeInput(
            '6 ta robot uchrashdi, har ikkitasi bir martadan qo‘l siqishdi. Jami necha marta qo‘l siqishgan?',
            ['15'],
            'Birinchi robot 5 tasi bilan ko‘rishadi, ikkinchisi yana 4 tasi bilan va hokazo: 5 + 4 + 3 + 2 + 1 = 15. 6 × 5 = 30 desang, har bir qo‘l siqish ikki marta sanaladi.',
          ),
          makeChoice(
            'Eshikka ikki xonali son yozish kerak. Qutida 3, 5, 7 va 8 raqamlari bittadan bor. Ulardan nechta har xil son tuzsa bo‘ladi?',
            ['12', '16', '24', '8'],
            0,
            'Birinchi o‘ringa 4 ta variant, ikkinchisiga 3 tasi qoladi: 4 × 3 = 12. 16 ta desang, 33 ham kirib ketadi, qutida esa bitta 3 bor.',
          ),
          makeChoice(
            'Jasur velosiped qulfining kodini unutib qo‘ydi. Kodda 3 ta raqam bor, har biri 0 dan 5 gacha, takrorlanishi ham mumkin. Bunday kodlar hammasi bo‘lib nechta?',
            ['216', '125', '120', '18'],
            0,
            '0 dan 5 gacha 5 ta emas, 6 ta raqam bor: 6 × 6 × 6 = 216. Raqamlar takrorlanmaganida, 120 ta chiqardi.',
          ),
          makeTrueFalse(
            'Tokchada atigi 5 ta kitob bor. Ularni har kuni yangi tartibda tersang, tartiblar 120 kunga yetadi.',
            true,
            '5 × 4 × 3 × 2 × 1 = 120. Beshta kitob bilan to‘rt oy zerikmaysan.',
          ),
        ],
      ),
      makeLesson(
        'Ehtimollik',
        [
          'Ehtimollik — kerakli natijalar ulushi: ularning soni hamma natijalar soniga bo‘linadi. Hamma natijaning imkoniyati teng bo‘lishi kerak. O‘yin kubigida 6 ta tomon bor, olti soni bittasida, demak, uning ehtimolligi 1/6. Oldin nima tushgani muhim emas: kubik ham, tanga ham hech narsani eslamaydi.',
          'Bo‘lishi mumkin bo‘lmagan narsaning ehtimolligi 0, albatta bo‘ladiganiniki 1, ya’ni 100 foiz. Bundan ko‘pi bo‘lmaydi. Yomg‘ir yog‘ish ehtimolligi 20 foiz bo‘lsa, yog‘maslik ehtimolligi 80 foiz: ikkalasi birga 100 ni beradi.',
        ],
        `10 ta shar: 7 tasi qizil, 3 tasi ko‘k
Qizil shar chiqishi: 7/10 = 70%
Ko‘k shar chiqishi: 3/10 = 30%`,
        [
          makeChoice(
            'Oddiy tanga ketma-ket 2 marta gerb tomoni bilan tushdi. Hozir yana gerb tushish ehtimolligi qancha?',
            ['1/2', '1/4', '3/4', '1/8'],
            0,
            'Tanganing ikki tomoni bor, xotirasi esa yo‘q: imkoniyat yana teng. 1/8 — boshidan tashlaganda ketma-ket uch marta gerb tushish ehtimolligi.',
          ),
          makeChoice(
            'Malika yutishi uchun o‘yin kubigida 4 dan katta son tushishi kerak. Buning ehtimolligi qancha?',
            ['2/6', '3/6', '4/6', '1/6'],
            0,
            '4 dan katta sonlar 5 va 6, ya’ni olti tomondan ikkitasi. 4 ning o‘zi to‘g‘ri kelmaydi. 2/6 ni 1/3 deb yozsa ham bo‘ladi.',
          ),
          makeInput(
            'Xaltada 10 ta konfet bor, ushlab ko‘rsang, hammasi bir xil. 4 tasining ichida yong‘oq bor. Qaramasdan bittasini olasan. Yong‘oqlisi chiqish ehtimolligi necha foiz? Faqat sonni yoz',
            ['40'],
            '10 tadan 4 tasi — 100 tadan 40 tasi degani, bu esa 40 foiz.',
          ),
          makeTrueFalse(
            '«Jamoamiz 120 foiz ehtimollik bilan yutadi!» — deb baqirdi muxlis. Bunday ehtimollik bo‘ladi.',
            false,
            '100 foizning o‘zi «aniq yutadi» degani. Aniqdan ham aniqrog‘i bo‘lmaydi.',
          ),
          makeChoice(
            'Yomg‘ir yog‘ish ehtimolligi 35 foiz, Lola esa soyabonini unutibdi. Yomg‘ir yog‘maslik ehtimolligi qancha?',
            ['65%', '75%', '50%', '35%'],
            0,
            'Yomg‘ir yo yog‘adi, yo yog‘maydi, ikkalasi birga 100 foiz: 100 − 35 = 65. Natija ikkita bo‘lsa ham, imkoniyati teng bo‘lishi shart emas.',
          ),
          makeMatch(
            'Oddiy o‘yin kubigini tashlaysan. Har bir voqeaning ehtimolligini top',
            [
              ['7 tushadi', '0'],
              ['3 tushadi', '1/6'],
              ['Juft son tushadi', '1/2'],
              ['7 dan kichik son tushadi', '1'],
            ],
            'Kubikda 7 yo‘q, hamma tomonidagi son 7 dan kichik. Juft son olti tomonning uchtasida, bu — yarmi.',
          ),
        ],
      ),
      makeLesson(
        'Rostgo‘ylar va yolg‘onchilar',
        [
          'Bir orolda rostgo‘ylar va yolg‘onchilar yashaydi. Rostgo‘y doim rost gapiradi, yolg‘onchi doim aldaydi, ko‘rinishidan esa farqi yo‘q. Bu yerda «men yolg‘onchiman» degan gapni eshitmaysan: rostgo‘y desa — yolg‘on, yolg‘onchi desa — rost bo‘lib qoladi.',
          'Qarshingda kim turibdi? Avval uni rostgo‘y deb ol va ziddiyat qidir. Topildimi, demak, u yolg‘onchi. Bu rolni ham tekshir: endi hammasi mos kelishi kerak. Yolg‘onchi butun gapi bilan aldaydi: «A va B» desa, kamida bir qismi noto‘g‘ri.',
        ],
        `«Men rostgo‘yman», — dedi orollik
Buni hamma aytadi: kimligi noaniq`,
        [
          makeChoice(
            'Orolda faqat rostgo‘ylar bilan yolg‘onchilar yashaydi: rostgo‘y doim rost gapiradi, yolg‘onchi doim aldaydi. Bom dedi: «Bim menga o‘zining yolg‘onchi ekanini aytdi». Nima aniq ma’lum?',
            ['Bom — yolg‘onchi', 'Bim — yolg‘onchi', 'Bom — rostgo‘y', 'Bim — rostgo‘y'],
            0,
            'U yerda «men yolg‘onchiman» deb hech kim aytmaydi: rostgo‘y desa — yolg‘on, yolg‘onchi desa — rost bo‘lib qoladi. Demak, buni Bom to‘qigan, Bimning kimligi esa noma’lum.',
          ),
          makeChoice(
            'Rostgo‘ylar doim rost gapiradi, yolg‘onchilar doim aldaydi. Bim dedi: «Bom bilan ikkalamizdan kamida bittamiz yolg‘onchi». Ular kim?',
            ['Bim — rostgo‘y, Bom — yolg‘onchi', 'Bim — yolg‘onchi, Bom — rostgo‘y', 'Bim — yolg‘onchi, Bom — yolg‘onchi', 'Bim — rostgo‘y, Bom — rostgo‘y'],
            0,
            'Bim yolg‘onchi bo‘lganida, gapi rost chiqib qolardi. Demak, Bim — rostgo‘y, yolg‘onchi esa Bom.',
          ),
          makeTrueFalse(
            'Oroldagi yolg‘onchilar doim aldaydi. Lekin yolg‘onchiga bir qop oltin bersang, xazina qayerga ko‘milganini to‘g‘ri ko‘rsatadi.',
            false,
            'Yolg‘onchi doim aldaydi, oltin evaziga ham. Buning foydasi ham bor: u ko‘rsatgan joyni kovlab o‘tirmaysan.',
          ),
          makeChoice(
            'Rostgo‘y doim rost gapiradi. U dedi: «Xazina palma tagida yoki g‘orda. G‘orda xazina yo‘q». Xazina qayerda?',
            ['Palma tagida', 'G‘orda', 'Ikkala joyda ham', 'Hech qayerda'],
            0,
            'Ikkala gap ham rost. Joy ikkita edi, g‘or tushib qoldi, palma qoldi. Belkurakni ol!',
          ),
          makeOrder(
            'Orollik jumboqli gap aytdi, aslida u yolg‘onchi. Buni qanday isbotlaysan? Qadamlarni tartib bilan ter',
            ['Uni rostgo‘y deb olish', 'Ziddiyat topish', 'Endi uni yolg‘onchi deb olish', 'Hammasi mos kelishini tekshirish'],
            'Rostgo‘ydan boshlagan qulay: gapini darrov rost deb olaverasan. Yolg‘onchi deb esa faqat ziddiyat topilgandan keyin olasan.',
          ),
          makeChoice(
            'Rostgo‘ylar doim rost gapiradi, yolg‘onchilar doim aldaydi. Ayk: «Mayk — rostgo‘y». Mayk: «Birimiz rostgo‘y, birimiz yolg‘onchi». Ular kim?',
            [
              'Ayk — yolg‘onchi, Mayk — yolg‘onchi',
              'Ayk — rostgo‘y, Mayk — rostgo‘y',
              'Ayk — yolg‘onchi, Mayk — rostgo‘y',
              'Ayk — rostgo‘y, Mayk — yolg‘onchi',
            ],
            0,
            'Ayk rostgo‘y bo‘lsa, Mayk ham rostgo‘y bo‘lardi, lekin unda Maykning gapi yolg‘on chiqadi: ular har xil emas. Demak, Ayk aldayapti, Mayk ham yolg‘onchi.',
          ),
        ],
      ),
      makeLesson(
        'Jumboq yechish sirlari',
        [
          'Avval nima berilgani va nima so‘ralganini tushun, usul tanla, yech va javobni tekshir. Usul ko‘p: rasm yoki jadval chizish, kichikroq sonlarni olib ko‘rish, hamma holatni sinash. Natija ma’lum bo‘lsa, oxiridan boshla: har bir amalni teskarisi bilan bekor qil, oxirgisini birinchi.',
          'Holatlarni sinash tarozida bitta yengil tangani topishga ham yordam beradi. Tangalarni uchta teng to‘pga bo‘l va ikkitasini tarozining ikki pallasiga qo‘y. Biri ko‘tarildi — yengil tanga o‘sha yerda. Teng turdi — u uchinchi to‘pda. Bir tortishda uchta to‘p tekshirildi!',
        ],
        `Son ×2, keyin +3, natija 13
Orqaga: 13 − 3 = 10, 10 ÷ 2 = 5`,
        [
          makeInput(
            'Ko‘prikdagi dev tangalaringni ikki baravar qiladi, keyin yo‘l haqi deb 8 tasini oladi. Ko‘prikdan o‘tganingda 12 ta qoldi. Boshida nechta tangang bor edi?',
            ['10', 'o‘n', 'o‘nta'],
            'Oxiridan yur. Dev haqini olmasidan oldin 12 + 8 = 20 ta edi, ikki baravar bo‘lmasidan oldin 20 ÷ 2 = 10 ta.',
          ),
          makeInput(
            'Ko‘rinishi bir xil 3 ta tanganing bittasi soxta, u yengilroq. Ikki pallali tarozi bor. Soxtasini aniq topishga necha marta tortish yetadi? Eng kichik sonni yoz',
            ['1', 'bir', 'bitta', 'bir marta'],
            'Ikkala pallaga bittadan tanga qo‘y. Biri yengil chiqsa, soxtasi shu. Teng turdimi, demak, soxtasi stolda qolgani.',
          ),
          makeChoice(
            'Ko‘rinishi bir xil 9 ta tanganing bittasi yengilroq. Ikki pallali tarozi bor. Aql bilan tortsang, yengilini nechta tortishda aniq topasan?',
            ['2', '3', '4', '8'],
            0,
            'Tangalarni 3 tadan bo‘lib, ikki to‘pni tort: yengili qaysi to‘pdaligi bilinadi. Keyin o‘sha uchtasi bilan ham shunday qil. Teng ikkiga bo‘lib borsang, 3 marta tortasan.',
          ),
          makeOrder(
            'Malika qiyin masalani yechmoqchi. Qadamlarni tartib bilan ter',
            ['Nima so‘ralganini tushunish', 'Yechish usulini o‘ylab topish', 'Shu usul bilan yechish', 'Javob mos kelishini tekshirish'],
            'Savolni tushunmay usul tanlab bo‘lmaydi, tekshirish uchun esa tayyor javob kerak.',
          ),
          makeChoice(
            'Lola muzqaymoq navbatida turibdi. Boshidan sanasang, u 5-o‘rinda, oxiridan sanasang, 4-o‘rinda. Navbatda necha kishi bor?',
            ['8', '9', '10', '7'],
            0,
            '5 + 4 da Lola ikki marta sanaldi, shuning uchun 9 − 1 = 8. Navbatni nuqtalar bilan chizsang, darrov ko‘rinadi.',
          ),
          makeGap(
            'Son o‘ylab, unga 3 qo‘shding, 2 ga ko‘paytirding va natijani aytding. Sehrgar o‘ylagan soningni darrov qanday topadi?',
            'Amallarni ___ bekor qiladi',
            ['oxiridan', 'boshidan', 'o‘rtasidan', 'tavakkaliga'],
            0,
            'Oxirgi amal ko‘paytirish edi, birinchi bo‘lib o‘sha bekor qilinadi: 2 ga bo‘linadi, keyin 3 ayiriladi. Avval 3 ayirilsa, boshqa son chiqadi.',
          ),
        ],
      ),
    ]),
    makeUnit(
      'Isbotlar va graflar',
      [
        makeLesson(
          'VA, YOKI, EMAS',
          [
            'VA ikkala qism ham bajarilishini talab qiladi, YOKI uchun kamida bittasi yetadi. Ikkalasi bajarilsa ham, YOKI rost bo‘ladi. Bitta mulohaza yo rost, yo yolg‘on, shuning uchun ikkita mulohazada 4 ta holat bor, har bir yangisi ularni ikki baravar ko‘paytiradi. Hamma holat rostlik jadvaliga yoziladi.',
            'Inkor VA ni YOKI ga, YOKI ni VA ga almashtiradi. Bular de Morgan qonunlari. «Yomg‘ir va shamol bo‘ladi» noto‘g‘ri bo‘lsa, yomg‘ir bo‘lmaydi yoki shamol bo‘lmaydi. «Yomg‘ir ham, shamol ham bo‘lmaydi» desang, xato: bittasi bo‘lib qolishi mumkin. «Hamma» so‘zining inkori ham «hech kim» emas, «kamida bittasi unday emas».',
          ],
          `A  B   A va B   A yoki B
R  R     R         R
R  Y     Y         R
Y  R     Y         R
Y  Y     Y         Y
R — rost, Y — yolg‘on`,
          [
            makeChoice(
              'Attraksionga kamida 8 yoshga to‘lgan va bo‘yi kamida 130 sm bo‘lganlar kiritiladi. Aziza 7 yoshda, bo‘yi 135 sm. Uni kiritishadimi?',
              ['Yo‘q, yoshi yetmaydi', 'Yo‘q, bo‘yi yetmaydi', 'Ha, bitta shart yetadi', 'Ha, ikkala shart bajarilgan'],
              0,
              'Shartlarni «va» bog‘lagan, ikkalasi ham kerak. Azizaning bo‘yi yetadi, lekin u hali 8 ga to‘lmagan.',
            ),
            makeChoice(
              'Qizil kiyimda yoki shar bilan kelganlarga muzqaymoq tekin. Lola qizil kiyimda va shar bilan keldi, Temur qizil kiyimda, Sardor shar bilan, Malika ko‘k kiyimda va sharsiz. Muzqaymoq kimlarga tegadi?',
              ['Lola, Temur va Sardorga', 'Faqat Temur va Sardorga', 'Faqat Lolaga', 'Temur, Sardor va Malikaga'],
              0,
              '«Yoki» — «kamida bittasi» degani. Ikkalasi bor odam ham muzqaymoq oladi, Lola quruq qolmaydi.',
            ),
            makeChoice(
              '«Bu ko‘chadagi hamma malla mushuk sutni yaxshi ko‘radi», — dedi pochtachi. Bu gap noto‘g‘ri. Unda qaysi gap aniq rost?',
              [
                'Qaysidir malla mushuk sutni yoqtirmaydi',
                'Qaysidir qora mushuk sutni yoqtirmaydi',
                'Qaysidir malla mushuk sutni yoqtiradi',
                'Qaysidir qora mushuk sutni yoqtiradi',
              ],
              0,
              '«Hamma» noto‘g‘ri chiqishi uchun sutni yoqtirmaydigan bitta malla mushuk yetadi. Qora mushuklar haqida pochtachi hech narsa demagan.',
            ),
            makeMatch(
              'Bayram rejadagidek o‘tmadi. Har bir gapning inkorini top',
              [
                ['Choy ham, tort ham bo‘ladi', 'Choy bo‘lmaydi yoki tort bo‘lmaydi'],
                ['Choy yoki tort bo‘ladi', 'Choy ham, tort ham bo‘lmaydi'],
                ['Mehmonlarning hammasi keldi', 'Kimdir kelmadi'],
                ['Mehmonlardan kimdir keldi', 'Hech kim kelmadi'],
              ],
              '«Ikkalasi ham» buzilishi uchun bittasining yo‘qligi yetadi. «Kamida bittasi» buzilishi uchun esa hammasi yo‘q bo‘lishi kerak.',
            ),
            makeTrueFalse(
              '«Sardorning ham mushugi, ham iti bor» degan gap noto‘g‘ri. Demak, uning mushugi ham, iti ham yo‘q.',
              false,
              'Sardorning mushugi bo‘lishi mumkin, faqat itsiz. «Ham u, ham bu» noto‘g‘ri bo‘lsa, kamida bittasi yo‘q.',
            ),
            makeInput(
              'Rostlik jadvalida har bir holatga bitta qator kerak. Bitta mulohazaga 2 ta qator yetadi: rost va yolg‘on. 3 ta mulohazaga nechta qator kerak?',
              ['8', 'sakkiz', 'sakkizta'],
              'Har bir yangi mulohaza holatlarni ikki baravar ko‘paytiradi: 2, 4, 8.',
            ),
            makeSort(
              'Ko‘chada quyosh charaqlab turibdi, shamol yo‘q. Qaysi gap rost, qaysi biri yolg‘on?',
              ['Rost', 'Yolg‘on'],
              [
                ['Quyoshli va shamolli', 1],
                ['Quyoshli yoki shamolli', 0],
                ['Shamolli emas', 0],
                ['Quyoshli emas', 1],
              ],
              '«Va» uchun quyosh ham, shamol ham kerak, «yoki» uchun esa quyoshning o‘zi yetadi.',
            ),
          ],
        ),
        makeLesson(
          'Invariantlar',
          [
            'Invariant — qanday yursang ham, o‘zgarmaydigan narsa. Kerakli natijada u boshidagidan boshqacha bo‘lsa, bu natijaga yetib bo‘lmaydi, hamma yurishni sinab o‘tirmaysan. Ko‘pincha juft-toqlik yordam beradi. Ikki toq sonning yig‘indisi juft, uchinchisini qo‘shsang, yana toq bo‘ladi.',
            'Doskada bir nechta son bor. Istalgan ikkitasini o‘chirib, o‘rniga yig‘indisini yozasan, bitta son qolguncha shunday qilasan. Sonlar ozayadi, lekin hammasining yig‘indisi o‘sha-o‘sha, javob oldindan ma’lum. Yoki ikkita chiroqning tugmasini bos: yongan chiroqlar 2 taga ko‘payadi, 2 taga kamayadi yoki o‘zgarmaydi. Juft-toqligi saqlanadi.',
          ],
          undefined,
          [
            makeChoice(
              'Temur 5 ta toq sonni qo‘shyapti, har biri 10 dan kichik. Qaysi yig‘indi chiqishi mumkin?',
              ['25', '51', '24', '36'],
              0,
              'Toq sonlar juft-juft qo‘shilsa, juft son beradi, lekin beshinchisi juftsiz qoladi, shuning uchun yig‘indi toq. 51 esa juda ko‘p: beshta 9 ham 45 bo‘ladi.',
            ),
            makeInput(
              'Doskada 2, 3, 5 va 8 sonlari bor. Istalgan ikkitasini o‘chirib, o‘rniga yig‘indisini yozasan. Bitta son qolguncha shunday qilasan. U qaysi son?',
              ['18'],
              'Doskadagi hamma sonning yig‘indisi o‘zgarmaydi: 2 + 3 + 5 + 8 = 18. Tartibini o‘zing tanla.',
            ),
            makeTrueFalse(
              '6 do‘st konfetlarini bitta idishga to‘kdi. Har biri toq sondagi konfet olib kelgan edi. Idishdagi konfetlar soni juft.',
              true,
              'Do‘stlarni juft-juft qilsang, har bir juftlikda birgalikda juft sondagi konfet bo‘ladi.',
            ),
            makeChoice(
              'Shaxmatda ot har yurishda boshqa rangdagi katakka o‘tadi. Hozir u qora katakda turibdi. 8-yurishda qayerga tushishi aniq?',
              ['Qora katakka', 'Oq katakka', 'Boshlagan katagiga', 'Oq yoki qora katakka, yo‘liga qarab'],
              0,
              '1 yurishdan keyin katak oq, 2 yurishdan keyin qora va hokazo. 8 — juft son, demak, katak qora, lekin u boshqa qora katak bo‘lishi ham mumkin.',
            ),
            makeChoice(
              '5 ta chiroqning hammasi o‘chiq, har birining o‘z tugmasi bor. Har safar ikkita har xil tugmani bosasan. Ko‘pi bilan nechta chiroq birga yonib turishi mumkin?',
              ['4', '5', '3', '2'],
              0,
              'Har safar yongan chiroqlar soni 2 taga o‘zgaradi yoki o‘zgarmaydi. Boshida u 0 edi, shuning uchun doim juft bo‘ladi va 5 ga yetmaydi.',
            ),
            makeMulti(
              'Qaysi sonlarning yig‘indisi doim juft bo‘ladi?',
              ['Ikkita juft son', 'Ikkita toq son', 'To‘rtta toq son', 'Bitta juft va bitta toq son'],
              [0, 1, 2],
              'Har ikkita toq son birga juft son beradi. Juft son yonida esa toq songa sherik yo‘q.',
            ),
            makeGap(
              'Doskadan 3 bilan 4 ni o‘chirib, o‘rniga 7 yozasan. Keyin boshqa ikki sonni ham shunday qo‘shasan. Nima o‘zgarmaydi?',
              'Doskadagi sonlarning ___',
              ['yig‘indisi', 'soni', 'ko‘paytmasi', 'tartibi'],
              0,
              '3 + 4 ning o‘zi 7, shuning uchun umumiy yig‘indi o‘sha-o‘sha. Sonlar esa har yurishda bittaga ozayadi.',
            ),
          ],
        ),
        makeLesson(
          'Dirixle prinsipi',
          [
            'Quyonlar kataklardan ko‘p bo‘lsa, qaysidir katakda kamida ikkita quyon o‘tiradi. Bu Dirixle prinsipi. U aynan qaysi katakligini aytmaydi, lekin shunday katak borligini isbotlaydi. Muhimi, kim quyon, nima katak ekanini topish: 5 kishi va 4 fasl — demak, ikki kishi bir faslda tug‘ilgan.',
            'Quyonlar ancha ko‘p bo‘lsa-chi? Ularni teng bo‘l, ortganini istagan joyingga o‘tqaz. 10 quyon, 4 katak: har birida 2 tadan, yana 2 tasi ortdi. Demak, qaysidir katakda kamida 3 ta. Qisqasi: 10 ni 4 ga bo‘lib, yuqoriga yaxlitla.',
          ],
          undefined,
          [
            makeInput(
              'Necha kishini chaqirsang, ulardan ikkitasi aniq haftaning bir xil kunida tug‘ilgan bo‘ladi? Eng kichik sonni yoz',
              ['8', 'sakkiz', 'sakkizta'],
              'Yetti kishi hali 7 kunga bittadan bo‘linib ketishi mumkin. Sakkizinchisi kimningdir kuniga tushadi.',
            ),
            makeChoice(
              'Qutida uch xil rangdagi ko‘p paypoq bor. Qorong‘i, hech narsa ko‘rinmaydi. Ikkitasi aniq bir xil rangda bo‘lishi uchun kamida nechta paypoq olish kerak?',
              ['4', '2', '3', '6'],
              0,
              'Uchta paypoq uch xil rangda chiqishi mumkin. To‘rtinchisi shu ranglardan birini albatta takrorlaydi.',
            ),
            makeTrueFalse(
              'Maktabda 400 o‘quvchi bor. Ro‘yxatga qaramay ham aytsa bo‘ladi: qaysidir ikki o‘quvchining tug‘ilgan kuni bir xil.',
              true,
              'Bir yilda ko‘pi bilan 366 kun bor, o‘quvchilar esa 400 ta. Hammaga alohida kun yetmaydi.',
            ),
            makeChoice(
              'Sinfda 30 bola bor. O‘qituvchi ularning tug‘ilgan kunini bilmaydi, lekin dedi: «Kamida … tangiz bir oyda tug‘ilgansiz». U aniq adashmay ayta oladigan eng katta son qaysi?',
              ['3', '2', '12', '18'],
              0,
              '12 oyning har birida ko‘pi bilan 2 kishi tug‘ilganda, bolalar 24 tadan oshmasdi. Ular esa 30 ta, demak, qaysidir oyda kamida 3 tasi tug‘ilgan.',
            ),
            makeChoice(
              'Istalgan 4 ta sonni ol. Ularning ikkitasi 3 ga bo‘linganda bir xil qoldiq beradi. Sonlar quyon bo‘lsa, bu yerda kataklar nima?',
              ['0, 1 va 2 qoldiqlari', '0, 1, 2 va 3 qoldiqlari', '1, 2 va 3 qoldiqlari', '0 dan 9 gacha qoldiqlar'],
              0,
              'Har bir son o‘z qoldig‘i katagiga o‘tiradi. Katak uchta, son to‘rtta, demak, ikkitasi birga o‘tiradi.',
            ),
            makeInput(
              'Tipratikan 17 ta olmani 5 ta savatga soldi. Eng to‘la savatda kamida nechta olma bor?',
              ['4', 'to‘rt', 'to‘rtta'],
              'Har bir savatda ko‘pi bilan 3 ta olma bo‘lsa, hammasi 15 tadan oshmaydi. Olma esa 17 ta, demak, qaysidir savatda kamida 4 ta.',
            ),
            makeMulti(
              'Qaysi biri albatta to‘g‘ri chiqadi?',
              [
                '3 ta qo‘lqopning ikkitasi bitta qo‘lga',
                'Kubik 7 marta tashlansa, bir son takrorlanadi',
                '11 ta sonning ikkitasi bir xil raqam bilan tugaydi',
                '8 kishining ikkitasi dushanba kuni tug‘ilgan',
              ],
              [0, 1, 2],
              '8 kishining ikkitasi haftaning bir xil kunida tug‘ilgan, lekin aynan qaysi kunda, buni hech kim aytolmaydi. Balki chorshanbadir.',
            ),
          ],
        ),
        makeLesson(
          'Graflar va yo‘llar',
          [
            'Graf — nuqtalar va chiziqlar, xuddi shaharlar va yo‘llardek. Nuqta tugun deyiladi, chiziq — qirra, tugundan chiqqan qirralar soni esa uning darajasi. Har bir qirra ikki tugunda sanaladi, shuning uchun darajalar yig‘indisi qirralar sonidan ikki baravar ko‘p. U juft, demak, toq darajali tugunlar soni ham doim juft.',
            'Kyonigsbergda 7 ta ko‘prik bor edi, odamlar har biridan roppa-rosa bir marta o‘tib bo‘ladimi, deb bosh qotirishardi. Eyler buning iloji yo‘qligini isbotladi. Bunday yo‘l uchun graf bo‘laklarga ajralmagan, toq tugunlari 0 yoki 2 ta bo‘lishi kerak. 2 ta bo‘lsa, birida boshlaysan, ikkinchisida tugatasan. Shaklni qalamni uzmay chizish ham shu masala.',
          ],
          undefined,
          [
            makeChoice(
              'Qunduzlar to‘rtta orolni ko‘priklar bilan uladi, istalgan oroldan istalganiga borsa bo‘ladi. A va C orollarida 2 tadan, B va D orollarida 3 tadan ko‘prik bor. Har bir ko‘prikdan roppa-rosa bir marta o‘tib bo‘ladimi?',
              ['Ha, B dan D ga', 'Ha, A dan C ga', 'Ha, A dan yana A ga', 'Yo‘q, bunday yo‘l yo‘q'],
              0,
              'Faqat B va D orollarida ko‘priklar soni toq: birida boshlaysan, ikkinchisida tugatasan. A orolidan yo‘lga chiqsang, qaysidir ko‘prik o‘tilmay qoladi.',
            ),
            makeInput(
              'Ko‘lda 9 ta ko‘prik bor, har biri ikki orolni ulaydi. Har bir orolga undan nechta ko‘prik chiqishini yozib qo‘yishdi. Shu sonlarning yig‘indisi qancha?',
              ['18'],
              'Har bir ko‘prik ikki orolni ulaydi, shuning uchun ikki marta sanalgan: 9 × 2 = 18.',
            ),
            makeTrueFalse(
              'Bayramda do‘stlar qo‘l siqib ko‘rishishdi. Toq marta qo‘l siqqan odamlar soni doim juft bo‘ladi.',
              true,
              'Bitta qo‘l siqishda ikki kishi qatnashadi, shuning uchun hammaning sonlari yig‘indisi juft. Bunday yig‘indida toq sonlar juft miqdorda bo‘ladi.',
            ),
            makeChoice(
              'To‘garakda 7 bola bor, hammasining shu yerdagi do‘stlari soni bir xil. Har birining nechta do‘sti bo‘lishi mumkin?',
              ['4', '3', '5', '8'],
              0,
              'Do‘stlik ikki kishi orasida bo‘ladi, shuning uchun hamma sonlar yig‘indisi juft chiqishi kerak. 7 × 3 ham, 7 × 5 ham toq, 8 ta do‘st esa ko‘p: qolgan bolalar atigi 6 ta.',
            ),
            makeMatch(
              'Yo‘llar xaritasida har bir so‘zga mosini top',
              [
                ['Graf', 'Shaharlari va yo‘llari bilan butun xarita'],
                ['Tugun', 'Bitta shahar'],
                ['Qirra', 'Ikki shahar orasidagi yo‘l'],
                ['Tugunning darajasi', 'Shahardan nechta yo‘l chiqishi'],
              ],
              'Shahar — nuqta, yo‘l — ikki nuqta orasidagi chiziq. Yo‘lning uzunligi va burilishlari graf uchun muhim emas.',
            ),
            makeChoice(
              'Eski Kyonigsberg 4 qismdan iborat edi, har biriga toq sondagi ko‘prik olib borardi. Shuning uchun hech kim hamma ko‘prikdan roppa-rosa bir marta o‘ta olmasdi. Buning iloji bo‘lishi uchun kamida nechta yangi ko‘prik kerak edi?',
              ['1', '2', '3', '4'],
              0,
              'Ikki qism orasidagi yangi ko‘prik ikkalasida ham sonni juft qiladi. Toq qism ikkita qoladi: birida boshlaysan, ikkinchisida tugatasan.',
            ),
            makeGap(
              'Chiziqlardan tuzilgan shakl bo‘laklarga ajralmagan. Uni qalamni uzmay va hech bir chiziqdan ikki marta yurmay qachon chizsa bo‘ladi?',
              'Toq sonda chiziq chiqqan nuqtalar 0 yoki ___ ta bo‘lsa',
              ['2', '1', '3', '4'],
              0,
              'Bunday nuqtaning biri — boshi, ikkinchisi — oxiri. 1 yoki 3 ta bo‘lmaydi: toq nuqtalar soni doim juft.',
            ),
          ],
        ),
      ],
      [
        'Inkor VA ni YOKI ga, «hamma» ni «kamida bittasi unday emas» ga almashtiradi.',
        'Invariant hech bir yurishda o‘zgarmaydi va yetib bo‘lmas joyni ko‘rsatadi.',
        'Quyonlar kataklardan ko‘p bo‘lsa, qaysidir katakda kamida ikkitasi bor.',
        'Toq tugunlar 0 yoki 2 ta bo‘lsagina, har qirradan bir marta o‘tsa bo‘ladi.',
      ],
    ),
  ],
};

export default course;
