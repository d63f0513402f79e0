import { type Course, makeChoice, makeInput, makeLesson, makeMatch, makeMulti, makeOrder, makeTrueFalse, makeUnit } from '../../../app/content/dsl';
import { agreement, boundaries, context, data, ideas, inferences, pairs, punctuation, structure, synthesis, tenses, transitions } from './material';

const grammar = makeUnit('Grammatika va tinish belgilari', [
  makeLesson(
    'Ega va fe’l',
    [
      'Ingliz tilida fe’l egaga moslashadi: «the dog barks», lekin «the dogs bark». Imtihonda ega bilan fe’l orasiga boshqa so‘zlar qo‘yib, seni chalg‘itishadi. «The price of the tickets is high» gapida nima baland? Chiptalar emas, narx. Demak, avval egani top, keyin fe’lgacha bo‘lgan so‘zlarni o‘tkazib yubor.',
      'Gap yuz kishi haqida bo‘lsa ham, «each», «everyone» va «nobody» birlikda turadi. Imtihonda «team» va «family» ham shunday: odam ko‘p, jamoa bitta. «There» so‘zidan keyin nima kelganiga qara: «there is a key», lekin «there are keys». Ikki ega «and» bilan bog‘lansa, fe’l ko‘plikda bo‘ladi: «Lola and Temur are here».',
    ],
    agreement.example,
    [
      agreement.pancakes(
        'Yakshanba kunlari meni nima uyg‘otadi? Mos fe’lni qo‘y',
        'Quymoq ko‘p, lekin uyg‘otadigani — hidi, u esa bitta: «wakes». «Waking» oldida «is» yetishmaydi.',
      ),
      agreement.robots('Qaysi gapda fe’l egaga mos?', '«Each» — har biri alohida, shuning uchun «knows». «Robots» fe’lga yaqin tursa ham, ega u emas.'),
      agreement.keys('Egaga mos fe’lni tanla', 'Gap kalitlar haqida, ular esa bir nechta: «open». «Drawer» fe’lga yaqinroq, lekin ega u emas.'),
      makeTrueFalse(
        'Imtihonda «The team are ready» to‘g‘ri gap sanaladi.',
        false,
        'Odam ko‘p bo‘lsa ham, jamoa bitta: «the team is ready». Britaniyada «are» ham deyishadi, imtihon esa amerikacha.',
      ),
      agreement.nobody(
        'Qaysi gapda fe’l to‘g‘ri shaklda?',
        'Suratda necha kishi bo‘lsa ham, «nobody» bilan «looks» keladi. Qolgan gaplarda «people look» va «my aunt looks» bo‘lishi kerak edi.',
      ),
      agreement.cats(
        '«There» so‘zidan keyingi fe’lni tanla',
        'Mushuk uchta, shuning uchun «are». Suhbatda «there’s three» ham uchraydi, ammo imtihonda bu xato.',
      ),
    ],
  ),
  makeLesson(
    'Tinish belgilari',
    [
      '«When», «if» yoki «because» bilan boshlangan qism gap boshida kelsa, undan keyin vergul qo‘yiladi: «If it rains, we stay home». Tushirib qoldirsa bo‘ladigan izohning ikki tomoniga vergul qo‘yiladi: «My cat, Pixel, is asleep». Ammo ikkita to‘liq gapni vergulning o‘zi ulay olmaydi. Bu — nuqtali vergulning ishi: «It was cold; we stayed home».',
      'Ikki nuqtadan keyin ro‘yxat yoki izoh keladi, undan oldin esa fikr tugagan bo‘lishi kerak: «Buy two things: rice and salt». Apostrof narsa kimniki ekanini aytadi: «the girl’s bag» — bir qizning sumkasi, «the girls’ bag» — bir nechta qizning umumiy sumkasi. «Its» — «uning», «it’s» esa «it is» degani.',
    ],
    punctuation.example,
    [
      punctuation.cake(
        'Qaysi gapning ikki qismi to‘g‘ri ulangan?',
        'Ikkala qism ham to‘liq gap, nuqtali vergul ularni ulaydi. Vergulning o‘zi kamlik qiladi, «and» oldidan esa ikki nuqta qo‘yilmaydi.',
      ),
      punctuation.octopus('Paypoqlar kimniki? Mos so‘zni qo‘y', 'Paypoqlar sakkizoyoqniki: «its». «It’s» — bu «it is», «its’» degan so‘z esa yo‘q.'),
      punctuation.cousins(
        'Uchta amakivachchamning bitta umumiy velosipedi bor. Bu inglizcha qanday yoziladi?',
        'Velosipedning egasi bir nechta, shuning uchun apostrof «s» dan keyin turadi. «My cousin’s bicycle» — bitta amakivachchaniki.',
      ),
      makeTrueFalse(
        '«My favorite subjects are lunch and music» gapida «are» so‘zidan keyin ikki nuqta qo‘yilsa, xato bo‘ladi.',
        true,
        'Ikki nuqtadan oldin fikr tugashi kerak, «My favorite subjects are» esa hali tugamagan.',
      ),
      punctuation.uncle(
        'Qaysi gapda vergul o‘z joyida?',
        '«When» bilan boshlangan qism «stopped» so‘zida tugaydi. Vergulni keyinroq qo‘ysang, musiqa amakini to‘xtatib qo‘yadi.',
      ),
      makeInput(
        'Bo‘sh joyga tiredan boshqa qaysi belgi mos keladi? Nomini yoz.',
        ['ikki nuqta', 'qo‘sh nuqta', 'colon', ':'],
        'Bo‘sh joydan oldin fikr tugagan, keyin esa ro‘yxat boshlanadi. Ro‘yxat oldidan ikki nuqta keladi.',
        '',
        punctuation.desert,
      ),
    ],
  ),
  makeLesson(
    'Zamonlar va olmoshlar',
    [
      'Hikoya o‘tgan zamonda boshlansa, shu zamonda davom etadi: «She came in, sat down, and smiled». O‘tmishdagi ishlardan biri qolganlaridan oldin bo‘lgan bo‘lsa, unga past perfect kerak, ya’ni «had» va fe’lning uchinchi shakli. «When I arrived, the film had started»: avval film boshlandi, keyin men keldim.',
      'Imtihonda kompaniya «they» emas, «it», chunki u bitta. «The boy who called» — qo‘ng‘iroq qilgan bola: ishni uning o‘zi qilgan. «The boy whom I called» — men qo‘ng‘iroq qilgan bola: ishni boshqa odam qilgan. Narsa haqida «which» deyiladi. Yo‘q narsani tasavvur qilganda esa «if» bilan «were» keladi: «If I were you, I would wait».',
    ],
    tenses.example,
    [
      tenses.firefighters(
        'O‘t o‘chiruvchilar kelguncha mushuk tushib bo‘lgan edi. Mos so‘zni qo‘y',
        'Mushuk ulardan oldin tushgan, shuning uchun past perfect: «had climbed». «Has» uni hozirgi zamonga bog‘lab qo‘yardi.',
      ),
      tenses.fridge('Hikoyani boshlangan zamonda tugat', '«Opened», «looked», «closed»: bu qayg‘uli hikoyaning hammasi o‘tgan zamonda.'),
      tenses.magician(
        'Qaysi gapda zamon almashib ketmagan?',
        '«Bowed», «smiled», «vanished»: uchalasi ham o‘tgan zamon. Qolgan gaplarda sehrgar hozirgi zamonda ham paydo bo‘lgan.',
      ),
      tenses.zoo(
        'Pingvin kimniki? Hayvonot bog‘ini bildiradigan so‘zni tanla',
        'Hayvonot bog‘i bitta, shuning uchun «its». «Their» — «ularning», «it’s» bilan «they’re» esa «it is» va «they are» degani.',
      ),
      tenses.neighbor(
        'Qaysi gap to‘g‘ri yozilgan?',
        'Qo‘shnining o‘zi kuylaydi, demak, «who». «Whom» ishni boshqa odam qilganda kerak, «which» esa narsalar haqida.',
      ),
      makeTrueFalse(
        'Imtihonda «If I were a cat, I would sleep until noon» to‘g‘ri gap sanaladi.',
        true,
        'Bu faqat orzu, mushuk bo‘lishga hali ancha bor. Bunday gapda «I» bilan ham «were» keladi.',
      ),
    ],
  ),
  makeLesson(
    'Gapning chegaralari',
    [
      'To‘liq gapda ega, fe’l va tugagan fikr bor. «Because the bus was late» — chala gap: keyin nima bo‘lgani aytilmagan. Buning teskarisi ham uchraydi: ikkita to‘liq gap bitta vergul bilan yoki belgisiz yopishtirib qo‘yilgan. Ularning orasiga nuqta, nuqtali vergul yoki «and», «but», «so» bilan birga vergul qo‘y.',
      'Gap boshidagi ibora verguldan keyin kim aytilsa, o‘shani tasvirlaydi. «Running home, my hat fell off» desang, uyga shlyapa yugurgan bo‘lib chiqadi! To‘g‘risi: «Running home, I lost my hat». Bir nechta narsani sanaganda esa hammasini bir xil shaklda yoz: «He likes singing, dancing, and painting».',
    ],
    `Chala gap: Because the elevator was broken.
Tuzatilgani: Because the elevator was broken, we walked up.
Faqat vergul: The soup was hot, I waited.
Tuzatilgani: The soup was hot, so I waited.`,
    [
      boundaries.dog('Qaysi biri to‘liq gap?', 'It aksirdi, fikr ham tugadi. «Because» davomini kuttiradi, qolgan ikkitasida asosiy fe’l yo‘q.'),
      boundaries.movie(
        'Qaysi gapda vergulning o‘zi kamlik qiladi?',
        'Ikkala qism ham to‘liq gap. Ularning orasiga «so» bilan vergul, nuqtali vergul yoki nuqta kerak.',
      ),
      boundaries.camel(
        'Qaysi gapda maktabga aynan Lola ketyapti?',
        'Verguldan keyin kim aytilsa, o‘sha ketyapti. Qolgan gaplarda maktabga tuya, telefon va hatto yomg‘ir yo‘l olgan.',
      ),
      boundaries.cat(
        'Qaysi gapda mushukning hamma mashg‘uloti bir xil shaklda yozilgan?',
        '«Eating», «sleeping», «judging»: hammasi -ing bilan tugaydi. «To judge», «to eat» va quruq «sleep» qatorni buzadi.',
      ),
      makeTrueFalse(
        '«The lights went out, but the music kept playing» gapining ikki qismi to‘g‘ri ulangan.',
        true,
        'Har bir qism alohida gap bo‘la oladi. Vergul bilan «but» birga ularni ulaydi.',
      ),
      makeOrder('Gap tuz', boundaries.inventor, '«Who» bilan boshlangan izoh o‘zi tasvirlagan odamdan keyin darrov keladi.'),
    ],
  ),
]);

const reading = makeUnit('O‘qish va matn mantig‘i', [
  makeLesson(
    'Matnga mos so‘z',
    [
      'Gapda bo‘sh joy, variantlarda esa qiyin so‘zlar bor. Ularga darrov qarama, avval gapning o‘zidan ishora izla. «But» va «although» teskari fikrdan darak beradi, «because» sababni aytadi, «so … that» esa natijani. O‘zing oddiy bir so‘z o‘ylab top, keyin unga eng yaqin variantni tanla.',
      'So‘ngra gapni tanlagan so‘zing bilan boshdan oxirigacha o‘qi. Tanish so‘zning ma’nosi boshqacha bo‘lishi mumkin: «a sharp rise» — o‘tkir emas, keskin o‘sish. Ilmiy matnlarda ko‘p uchraydigan uchta fe’lni yodlab ol: «corroborate» (tasdiqlamoq), «undermine» (zaiflashtirmoq) va «anticipate» (kutmoq).',
    ],
    `The path looked easy, but it was TREACHEROUS.
but → oson emas, aksincha → xavfli
scrutinize = sinchiklab o‘rganmoq
deter = cho‘chitmoq`,
    [
      context.nap(
        'Qaysi so‘z ma’noga mos?',
        '«Although» teskarisini kuttiradi: uyqu qisqa bo‘lgan, ta’siri esa uzoqqa yetgan, ya’ni «lasting». «Fleeting» — tez o‘tib ketadigan.',
      ),
      context.handwriting(
        'Xatni hech kim o‘qiy olmadi. Dastxat qanday bo‘lgan?',
        '«Illegible» — o‘qib bo‘lmaydigan. «Legible» buning aksi, «eligible» esa «haqqi bor» degani.',
      ),
      context.detective(
        'Izquvar mushukni qo‘yib yubordi. Dalillar qanday edi?',
        '«Scarce» — juda kam. Dalillar mo‘l («abundant») yoki ishonarli («compelling») bo‘lganida, mushuk qutulib ketmasdi.',
      ),
      context.pigeons(
        'Lavha ish bermadi. U nima uchun osilgan edi? Fe’lni tanla',
        'Kaptarlar lavhaning o‘ziga in qurdi, maqsad esa teskarisi edi: «deter» — cho‘chitmoq. «Entice» — o‘ziga chorlamoq.',
      ),
      makeMatch(
        'Har bir so‘zning ma’nosini top',
        [
          ['scrutinize', 'mayda-chuydasigacha ko‘zdan kechirmoq'],
          ['corroborate', 'yangi dalil bilan mustahkamlamoq'],
          ['undermine', 'asta-sekin kuchsizlantirmoq'],
          ['anticipate', 'oldindan ko‘ra bilmoq'],
        ],
        '«Corroborate» va «undermine» bir-biriga teskari: biri fikrga tayanch beradi, ikkinchisi uni tortib oladi.',
      ),
      makeTrueFalse(
        '«The mayor promised to address the noise problem» gapida «address» so‘zi «hal qilishga kirishmoq» degani.',
        true,
        'Shahar hokimi shovqinga qarshi biror ish qilmoqchi. Manzilning bunga aloqasi yo‘q.',
      ),
    ],
  ),
  makeLesson(
    'Asosiy fikr va tafsilotlar',
    [
      'Asosiy fikr butun matnni qamrab oladi, tafsilot esa uning bir bo‘lagini. Tafsilot rost bo‘lsa ham, asosiy fikr haqidagi savolga javob bo‘lmaydi. Haddan tashqari keng variant ham to‘g‘ri kelmaydi: muallif «many» deb yozgan bo‘lsa, «every» matnda yo‘q narsani aytib qo‘yadi.',
      'Tafsilot so‘ralsa, u aytilgan joyni top va o‘zingdan hech narsa qo‘shma. Gap nima uchun kerakligi so‘ralsa, qo‘shni gaplarga qara. U misol keltirishi, sababni tushuntirishi yoki oldingi fikrga e’tiroz bildirishi mumkin. E’tirozni ko‘pincha «but» va «however» so‘zlaridan bilib olasan.',
    ],
    `Asosiy fikr: kutubxonalar faqat kitob bermaydi.
Tafsilot: bittasidan gitara ham olsa bo‘ladi.
Tafsilot nima uchun kerak: u asosiy fikrga misol.`,
    [
      ideas.main('Matnning asosiy fikri nima?', 'Hosil, bozor, olma — hammasi ovqat haqida. Gulchang haqidagi gap ham rost, lekin u faqat tafsilot.'),
      ideas.detail('Matnda qaysi mahsulot aytilgan?', 'Mahsulotlardan muallif faqat olmani aytgan. Ari desa, asal esga tushadi, lekin matnda u yo‘q.'),
      makeTrueFalse(
        'Arilarning yo‘qolishi hech narsa ekmaydigan odamlarga ham ta’sir qilishi mumkin.',
        true,
        'Oxirgi gapda xaridorlar ham bor: bozorda ularga olma kamroq qolishi mumkin.',
        ideas.bees,
      ),
      ideas.role(
        'Ikkinchi gap nima qiladi?',
        'Birinchi gapda talabalarning odati, ikkinchisida psixologlar aniqlagan narsa. Nega shundayligini uchinchi gap tushuntiradi.',
      ),
      makeInput(
        'Ikkinchi gapning birinchisiga qarshi ekanini qaysi so‘z bildiradi?',
        ['however', '"however"'],
        '«However» — «ammo»: talabalar bir yo‘l tutadi, psixologlar esa boshqasi foydaliroq ekanini aniqlagan.',
        '',
        ideas.studying,
      ),
      ideas.title(
        'Butun matnga qaysi sarlavha mos?',
        'Matn arilarni ovqatimiz bilan bog‘laydi. Gulchang faqat boshida tilga olingan, fermerlarga maslahat esa yo‘q.',
      ),
    ],
  ),
  makeLesson(
    'Xulosa va dalillar',
    [
      'Xulosa matnda yozilmagan, lekin undan kelib chiqadi. «All the tickets were gone by noon»: demak, kechqurun chipta olib bo‘lmagan. Konsert hammaga yoqdimi? Buni bilmaymiz. O‘zingdan qancha kam qo‘shsang, xulosa shuncha ishonchli. «Always» va «never» so‘zlaridan ehtiyot bo‘l: ular juda katta gapiradi.',
      'Avval bir ish bo‘ldi, keyin boshqasi. Ikkinchisiga birinchisi sababmi? Jasur yangi krossovka kiydi va jamoasi yutdi. U eskisini kiyganda ham jamoa shuncha yutib yurgan bo‘lsa, gap yangisida emas: bu dalil fikrni zaiflashtiradi. Ilgari jamoa har bir o‘yinni boy bergan bo‘lsa, fikr kuchayadi.',
    ],
    `Fikr: choy Lolaning uxlashiga yordam berdi.
Zaiflashtiradi: choysiz ham xuddi shunday tez uxlaydi.
Kuchaytiradi: choysiz yarim kechagacha uxlay olmaydi.`,
    [
      inferences.conclusion(
        'Matndan qaysi xulosa kelib chiqadi?',
        'Savdo o‘sgan, demak, ilgari kamroq bo‘lgan. Yo‘laklarsiz yoki boshqa ko‘chada nima bo‘lishini matndan bilib bo‘lmaydi.',
      ),
      inferences.weaker(
        'Qaysi dalil shahar hokimining xulosasini eng ko‘p zaiflashtiradi?',
        'Savdo velosiped yo‘lagi yo‘q ko‘chalarda ham shuncha o‘sibdi. Demak, gap boshqa narsada bo‘lsa kerak.',
      ),
      makeTrueFalse(
        '«More visitors on foot and by bike» so‘zlari ko‘chada nimadir o‘zgarganini ko‘rsatadi.',
        true,
        '«More» taqqoslaydi: yo‘laklar paydo bo‘lguncha bunday odamlar kamroq kelgan.',
        inferences.lanes,
      ),
      makeInput(
        'Savdo necha foizga o‘sdi? Faqat sonni yoz.',
        ['12'],
        'Bu son savdoga tegishli. Do‘konlarga keladiganlar qanchaga ko‘paygani matnda aytilmagan.',
        '',
        inferences.lanes,
      ),
      makeChoice(
        'Matndan xulosa chiqarish kerak, ikkita javob ham to‘g‘riga o‘xshaydi. Qaysi birini tanlaysan?',
        ['Matnga kamroq narsa qo‘shganini', 'Qat’iyroq aytilganini', 'Mavzu haqida ko‘proq aytganini', 'Matndagi so‘zlarni ko‘proq takrorlaganini'],
        0,
        'O‘zingdan qancha kam qo‘shsang, xulosa shuncha ishonchli. Matndagi so‘zlar esa tuzoqlarda ham uchraydi.',
      ),
      makeMulti(
        'Matndan xulosa chiqarishga nima yordam beradi?',
        [
          'Xulosa qaysi so‘zlarga tayanishini topish',
          'Boshqa sabab yo‘qmikan, deb o‘ylash',
          '«Always» so‘ziga shubha bilan qarash',
          'Mavzu haqida bilganlaringni qo‘shish',
        ],
        [0, 1, 2],
        'Bilganlaring rost bo‘lishi mumkin, lekin muallif ularni aytmagan.',
      ),
    ],
  ),
  makeLesson(
    'Bog‘lovchi so‘zlar',
    [
      'Bog‘lovchi so‘z gap oldingisiga qanday bog‘langanini ko‘rsatadi. «However», «nevertheless» va «on the other hand» teskari fikrga olib boradi, «as a result» va «consequently» esa natijaga. «In addition» va «moreover» yana bir dalil qo‘shadi, «for instance» misol keltiradi, «meanwhile» — «shu paytda» degani.',
      'Bo‘sh joyni barmog‘ing bilan yopib, ikkala gapni o‘qi. Ularning orasida o‘zbekcha nima deysan: «lekin», «shuning uchun», «masalan» yoki «buning ustiga»? Shundan keyingina inglizcha so‘zni izla. Ikki variantning ma’nosi bir xil bo‘lsa, ikkisi ham noto‘g‘ri, chunki savolning to‘g‘ri javobi bitta.',
    ],
    transitions.example,
    [
      transitions.alarm(
        'Qaysi bog‘lovchi so‘z ma’noga mos?',
        'Soat jiringlagan, uyqu esa davom etgan: ikkinchi gap birinchisiga teskari. «Therefore» bilan soat uxlatib qo‘ygan bo‘lib chiqadi.',
      ),
      transitions.bakery(
        'Nega navbat bunchalik uzun? Bog‘lovchi so‘zni tanla',
        'Odamlar tekin pishiriqqa kelgan, navbat shuning uchun uzaygan. «Nevertheless» esa «shunga qaramay» degani.',
      ),
      transitions.yogurt(
        'Ikkinchi gapni birinchisiga qaysi so‘z ulaydi?',
        '«Yogurt» — o‘sha ko‘p so‘zlarning biri, ya’ni misol. «Likewise» uni boshqa bir narsaga o‘xshatgan bo‘lardi.',
      ),
      makeMatch(
        'Har bir bog‘lovchi so‘zdan keyin nima kelishini top',
        [
          ['Nevertheless', 'oldingisiga teskari fikr'],
          ['Consequently', 'natija'],
          ['Moreover', 'yana bir dalil'],
          ['Meanwhile', 'ayni paytda bo‘layotgan boshqa ish'],
        ],
        '«Meanwhile» faqat vaqtni bildiradi: bir ish ikkinchisiga sabab ham, to‘siq ham emas.',
      ),
      transitions.battery(
        'Telefonning ikkita yaxshi tomoni aytilgan. Ularning orasiga nima mos?',
        'Narx va batareya — ikkita alohida yaxshi tomon. Narxning arzonligi batareyaning uzoq ishlashiga sabab emas.',
      ),
      makeTrueFalse(
        'Matn shunday boshlanadi: «City life is exciting. On the other hand, …» Endi shahar hayotining yomon tomoni aytiladi.',
        true,
        '«On the other hand» — «boshqa tomondan». Shahar hayoti maqtaldi, endi kamchiliklar navbati.',
      ),
    ],
  ),
]);

const advanced = makeUnit(
  'Murakkab savol turlari',
  [
    makeLesson(
      'Qaydlar bo‘yicha javob',
      [
        'Senga bir o‘quvchining qaydlari va maqsad beriladi, masalan, «emphasize a similarity» — o‘xshashlikni ta’kidlash. Odatda to‘rttala variantdagi faktlar ham rost. Shuning uchun eng to‘liq javobni emas, maqsadga mosini tanla. Maqsadni qaydlardan oldin o‘qisang, ularning yarmi kerak emasligi darrov bilinadi.',
        'Farqni ko‘rsatish uchun ikkala narsani ham ayt va ular nimasi bilan farq qilishini yoz. Kitobxon bir narsani birinchi marta eshitayotgan bo‘lsa, avval uning nima ekanini tushuntir. Tadqiqot haqidagi savollarda uchta so‘zni adashtirma: «aim» — nima bilmoqchi bo‘lishgani, «method» — buni qanday tekshirishgani, «findings» — nima aniqlashgani.',
      ],
      `Maqsad: futbol va basketbolning o‘xshashligini ta’kidlash

Mos: Both soccer and basketball are played with a ball.
Mos emas: A soccer team has eleven players. (Faqat futbol.)`,
      [
        synthesis.difference(
          'Maqsad — ikki yo‘ldoshning farqini ta’kidlash. Qaysi gap mos?',
          'Farqni ko‘rsatish uchun ikkala yo‘ldosh va taqqoslash kerak. Bittasining kattaligi rost, lekin u hech narsani taqqoslamaydi.',
        ),
        synthesis.introduction(
          'Kitobxon Fobos haqida hech eshitmagan. Qaysi gap Fobosni tanishtiradi?',
          'Avval Fobosning nima ekanini ayt: u Marsning yo‘ldoshi. Boshqa yo‘ldoshlar bilan taqqoslashga hali erta.',
        ),
        synthesis.first(
          'Maqsad — Mariya Kyurigacha hech kim erishmagan narsani ko‘rsatish. Qaysi gap mos?',
          'Undan oldin hech kim ikkita Nobel mukofotini olmagan. Bitta mukofotni yolg‘iz o‘zi olganlar esa bo‘lgan.',
        ),
        synthesis.shared(
          'Maqsad — Mariya Kyuri mukofotni boshqalar bilan bo‘lishganini ta’kidlash. Qaysi gap mos?',
          'Mukofotni uch kishi olgan, u shulardan biri. Kimyo bo‘yicha mukofotni esa hech kim bilan bo‘lishmagan.',
        ),
        makeTrueFalse(
          'Bir javob maqsadga mos va ikkita qaydga tayanadi. Boshqasi to‘rttala qaydni aytib beradi, lekin maqsadga mos emas. Ikkinchisi to‘g‘ri.',
          false,
          'Qaydlarning soni hech narsani hal qilmaydi. Maqsadga mos javob to‘g‘ri.',
        ),
        makeOrder(
          'Qaydlar bo‘yicha savolga qanday javob beriladi? Qadamlarni tartib bilan ter',
          ['Maqsadni o‘qish', 'Unga kerakli qaydlarni topish', 'Shu qaydlardan tuzilgan gapni tanlash', 'Tanlangan gapni qaydlar bilan solishtirish'],
          'Qaysi qaydlar kerakligi maqsadga bog‘liq. Oxirida solishtirsang, xato ism yoki son ko‘rinib qoladi.',
        ),
        makeMatch(
          'Har bir maqsad uchun javobda nima bo‘lishi kerak?',
          [
            ['emphasize a similarity', 'ikki narsaning umumiy tomoni'],
            ['present the aim', 'olimlar nima bilmoqchi bo‘lgani'],
            ['describe the method', 'olimlar buni qanday tekshirgani'],
            ['present the findings', 'olimlar nima aniqlagani'],
          ],
          '«Aim» ishdan oldin bo‘ladi, «method» — ishning o‘zi, «findings» esa undan keyin keladi.',
        ),
      ],
    ),
    makeLesson(
      'Matnning tuzilishi va maqsadi',
      [
        'Ba’zan matn nima haqida ekani emas, nima qilishi so‘raladi. Unda variantlar fe’l bilan boshlanadi. «Illustrate» — misol bilan ko‘rsatmoq, «refute» — noto‘g‘riligini isbotlamoq, «advocate» — biror narsani yoqlab chiqmoq. «Concede» — qarshi tomonning qaysidir gapi to‘g‘riligini tan olmoq.',
        'Har bir gapga ikki so‘zdan nom ber: «eski fikr», «yangi topilma», «sababini tushuntirish». Matnning tuzilishi shu. Burilishni «but», «yet» va «however» yonidan izla. Javobdagi fe’l haddan tashqari kuchli emasligini ham tekshir: xatoni aytish birovni ayblash degani emas.',
      ],
      `Shikoyat: yomg‘ir dam olish kunini buzadi.
E’tiroz: yomg‘irsiz sholi o‘smaydi.
Tushuntirish: sholiga ko‘p suv kerak.
Maqsad: yomg‘irning foydasini ko‘rsatish.`,
      [
        structure.purpose(
          'Matnning asosiy maqsadi nima?',
          'Avval eski fikr, keyin uni yo‘qqa chiqargan topilma keladi. Bu yerda hech kim savolga javob yoki muammoga yechim qidirmagan.',
        ),
        structure.opening('Birinchi gap nima qiladi?', 'Unda biologlarning ilgarigi fikri bor. Topilma esa ikkinchi gapda, «however» bilan keladi.'),
        structure.order(
          'Matn qanday tuzilgan?',
          '«Long assumed» — eski fikr, «found» — kutilmagan topilma. Uchinchi gap hayvonlar nima yeb yashashini tushuntiradi.',
        ),
        makeTrueFalse(
          'Muallif biologlarni beparvolikda ayblaydi.',
          false,
          'Muallif fikr qanday o‘zgarganini xotirjam aytib beradi. Matnda hech kimga ta’na yo‘q.',
          structure.vents,
        ),
        structure.ending(
          'Oxirgi gap nima uchun kerak?',
          '«Only certain games» va «do not prove» natijaning chegarasini ko‘rsatadi. Muallif tadqiqotlarning o‘zini rad etmaydi.',
        ),
        makeInput(
          'Ikkinchi gapning birinchisiga qarshi ekanini qaysi so‘z bildiradi?',
          ['yet', '"yet"'],
          '«Yet» bu yerda «shunga qaramay» degani: tanqidchilar o‘yinlarni yomonlaydi, tadqiqotlar esa foydasini topgan.',
          'so‘z',
          structure.games,
        ),
        makeMatch(
          'Har bir fe’lga mos ishni top: muallif nima qiladi?',
          [
            ['illustrate', 'fikr tushunarli bo‘lishi uchun voqea keltiradi'],
            ['refute', 'fikrning xatoligini isbotlaydi'],
            ['concede', 'boshqaning gapiga qisman qo‘shiladi'],
            ['advocate', 'g‘oyani yoqlashga chaqiradi'],
          ],
          '«Refute» bilan «concede» ni adashtirish oson: biri birovning fikrini yo‘qqa chiqaradi, ikkinchisi unga qisman yon beradi.',
        ),
      ],
    ),
    makeLesson(
      'Ikki matn',
      [
        'Ikki qisqa matn bir narsa haqida. Ko‘pincha ikkinchi muallif birinchisiga nima degan bo‘lardi, deb so‘raladi. Har bir matnni o‘zingcha bitta gap bilan aytib ber. Keyin o‘ylab ko‘r: ikkinchi muallif rozimi, qarshimi yoki «ha, lekin …» deydimi?',
        'Ikkinchi matn fikrni yangi fakt bilan quvvatlaydi («support»), teskarisini aytadi («contradict»), shart bilan rozi bo‘ladi («qualify») yoki sababini tushuntiradi («explain»). Tuzoqlar ham takrorlanadi: birinchi muallifning gapi ikkinchisiniki qilib ko‘rsatiladi, fikr ikkala matnda ham yo‘q yoki ehtiyotkor «sometimes» o‘rnida «always» turadi.',
      ],
      `1-matn: Uy vazifasi vaqtni oladi, xolos.
2-matn: Qisqa vazifa darsni eslab qolishga yordam beradi.
2-muallif javobi: «Qisqa bo‘lsa, foydasi bor».`,
      [
        pairs.answer(
          'Ikkinchi matn muallifi yo‘llarni kengaytirish rejasi haqida nima degan bo‘lardi?',
          'Ikkinchi matnga ko‘ra, qulay yo‘l ko‘proq haydovchini o‘ziga tortadi va tirbandlik qaytadi. Pul haqida unda gap yo‘q.',
        ),
        makeInput(
          'Ikkinchi matnda aytilgan hodisaning nomi nima? Ikkita inglizcha so‘z yoz.',
          ['induced demand', '"induced demand"'],
          '«Induced demand» — yo‘lning o‘zi uyg‘otgan talab: yo‘l qancha qulay bo‘lsa, mashina shuncha ko‘p.',
          'atama',
          pairs.roads,
        ),
        pairs.relation(
          'Ikkinchi matnning birinchisiga qanday aloqasi bor?',
          'Birinchi matn tirbandlik butunlay yo‘qoladi, deydi. Ikkinchisi esa tez orada qaytadi, deydi.',
        ),
        makeTrueFalse(
          'Ikkala muallif ham shaharga ko‘proq avtobus kerak, deydi.',
          false,
          'Yaxshi fikr, lekin hech qaysi matnda avtobus haqida gap yo‘q.',
          pairs.roads,
        ),
        pairs.limit(
          'Ikkinchi matn muallifi birinchisiga nima degan bo‘lardi?',
          '«Indeed» — rozilik, «however» esa chegara qo‘yadi: hikoyalarda farq deyarli yo‘q. Bu «ha, lekin …» degan javob.',
        ),
        makeMatch(
          'Ikkinchi matn birinchisidagi fikrga qanday munosabatda? Har bir fe’lning ma’nosini top',
          [
            ['supports', 'uni yoqlaydigan yana bir fakt keltiradi'],
            ['contradicts', 'teskarisini aytadi'],
            ['qualifies', 'rozi bo‘ladi, lekin istisno ko‘rsatadi'],
            ['explains', 'nega shundayligini aytadi'],
          ],
          '«Qualify» so‘zining bu yerda malakaga aloqasi yo‘q. U fikrga chegara qo‘yadi: to‘g‘ri, ammo doim emas.',
        ),
        makeMulti(
          'Savol: ikkinchi muallif birinchisiga nima degan bo‘lardi? Qaysi javoblar tuzoq?',
          [
            'Faqat birinchi matnda bor fikr',
            'Ikkala matnda ham yo‘q, lekin aqlli fikr',
            'Muallif «sometimes» degan joyda «always»',
            'Ikkinchi muallifning boshqa so‘zlar bilan aytilgan fikri',
          ],
          [0, 1, 2],
          'To‘g‘ri javob ko‘pincha muallifning fikrini boshqa so‘zlar bilan aytadi. Bundan cho‘chima.',
        ),
      ],
    ),
    makeLesson(
      'Jadvaldagi ma’lumotlar',
      [
        'Jadvalda to‘g‘ri sonlar ko‘p, lekin savoldagi fikrni hammasi ham tasdiqlamaydi. Fikrni bo‘laklarga ajrat: kimlar, nima bo‘yicha va qachon taqqoslanyapti? Gap o‘sish haqida bo‘lsa, ikkala yil ham kerak: bitta son o‘sishni ko‘rsatmaydi. Bir nechta mamlakat haqidagi fikrga esa bittasi kamlik qiladi.',
        'Ulush 10 % dan 15 % ga chiqdi. Bu 5 foiz bandi: 15 − 10. Lekin ulushning o‘zi 50 % o‘sdi, chunki 5 soni 10 ning yarmi. Yana bir gap: ulush miqdorni bildirmaydi. Kichik mamlakat deyarli hamma elektrini quyosh va shamoldan olishi mumkin, baribir bu elektr oz bo‘ladi.',
      ],
      `Fikr: piyodalarning ulushi eng ko‘p o‘sdi.
Taqqosla: har bir guruhning boshlang‘ich va oxirgi ulushi.
Piyodalar +9, velosipedchilar +3, haydovchilar −12 band.`,
      [
        data.support(
          'Qaysi javob tadqiqotchining fikrini tasdiqlaydi?',
          'Fikr boshlang‘ich ulushni o‘sish bilan bog‘laydi, javobda ikkalasi ham bo‘lishi kerak. Qolganlarida bittasi yetishmaydi.',
        ),
        data.accurate(
          'Bu ma’lumotlarga ko‘ra qaysi gap rost?',
          '20 ning ikki barobari 40, ulush esa 46 ga yetgan. Country\u00a0B 8 foizga emas, 8 bandga o‘sgan. Elektr miqdori umuman berilmagan.',
        ),
        makeInput(
          'Country\u00a0B ulushi necha foiz bandiga o‘sdi? Faqat sonni yoz.',
          ['8'],
          '43 − 35 = 8. Bandlarni topish uchun ayirishning o‘zi yetadi.',
          'son',
          data.shares,
        ),
        makeTrueFalse(
          'Ma’lumotlar Country\u00a0C ulushi o‘sganini tasdiqlaydi.',
          true,
          '60 edi, 62 bo‘ldi. O‘sish kichik, lekin «ko‘p o‘sdi» deyilmagan ham.',
          data.shares,
        ),
        makeMulti(
          'Qayta tiklanadigan manbalardan olingan elektr ulushi, 2010 → 2020: Country\u00a0A 20 → 46 %, Country\u00a0B 35 → 43 %, Country\u00a0C 60 → 62 %. Qaysi gaplar rost?',
          data.statements,
          [0, 1, 3],
          'Country\u00a0A pastroqdan boshlab, Country\u00a0B dan o‘tib ketgan. 35 % ikki barobar oshishi uchun 70 % ga yetishi kerak.',
        ),
        makeChoice(
          'Ulush 6 % dan 8,5 % ga chiqdi. U taxminan necha foizga o‘sdi?',
          ['41,7 %', '2,5 %', '29,4 %', '25 %'],
          0,
          '2,5 qo‘shildi, bu 6 ning yarmidan sal kam. 2,5 ning o‘zi esa foiz bandi.',
        ),
        makeMatch(
          'Har bir tuzoqqa misol top',
          [
            ['boshqa yil', '2020-yil so‘ralgan, son esa 2010-yilniki'],
            ['foiz bandi foiz deb olingan', '10 % dan 15 % ga chiqish 5 % o‘sish deb aytilgan'],
            ['ulush miqdor deb olingan', 'ulush katta, demak, elektr ham ko‘p'],
            ['rost, lekin savolga javob emas', 'o‘sish so‘ralgan, javob esa mamlakatning kattaligi haqida'],
          ],
          'Har bir tuzoqda to‘g‘ri son bor. Xato undan chiqarilgan xulosada.',
        ),
      ],
    ),
  ],
  [
    'Qaydlar: avval maqsadni o‘qi. Eng to‘liq javob emas, maqsadga mosi to‘g‘ri.',
    'Tuzilish: har bir gapga nom ber va javobdagi fe’l haddan tashqari kuchli emasligini tekshir.',
    'Ikki matn: har birini bitta gap bilan ayt. Ikkinchi muallif rozimi, qarshimi yoki chegara qo‘yadimi?',
    'Ma’lumotlar: fikrni bo‘laklarga ajrat va har biriga son top. Foiz bandi va foiz — boshqa-boshqa narsa.',
  ],
);

const course: Course = { id: 'sat-rw', units: [grammar, reading, advanced] };
export default course;
