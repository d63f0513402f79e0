import {
  type Course,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeListen,
  makeMatch,
  makeSort,
  makeTrueFalse,
  makeUnit,
} from '../../app/content/dsl';
import { englishStarterUnits } from './everyday-units';

const chooseMeaning = 'Eshit va tarjimasini tanla.';
const fill = 'Gapni to‘ldir.';
const placeholder = 'Inglizcha';

const firstWords = makeUnit(
  'First words',
  [
    makeLesson(
      'Salom! Isming nima?',
      [
        'Hello va Hi — «salom». Ertalab Good morning («xayrli tong»), kechqurun Good evening («xayrli kech») deb salomlashasan. Xayrlashganda Goodbye yoki qisqaroq Bye («xayr») de.',
        'Ismingni shunday ayt: My name is Lola («mening ismim Lola»). Suhbatdoshingdan so‘ra: What’s your name? («Isming nima?») Ismini aytsa, javob ber: Nice to meet you! («Tanishganimdan xursandman!»)',
      ],
      ['A: Hello! What’s your name?', 'B: Hi! My name is Lola.', 'A: Nice to meet you, Lola!'].join('\n'),
      [
        makeMatch(
          'Har bir iboraning tarjimasini top.',
          [
            ['Hello!', 'Salom!'],
            ['Good morning!', 'Xayrli tong!'],
            ['Goodbye!', 'Xayr!'],
            ['Nice to meet you!', 'Tanishganimdan xursandman!'],
          ],
          'Good — «yaxshi». Good morning deb salomlashasan, Goodbye deb esa xayrlashasan.',
        ),
        makeListen(
          chooseMeaning,
          'Good evening!',
          ['Xayrli kech!', 'Xayrli tong!', 'Xayr!', 'Tanishganimdan xursandman!'],
          0,
          'Evening — kechki payt. Ertalab bo‘lsa, Good morning deyilardi.',
        ),
        makeBuild(
          '«Mening ismim Lola» gapini tuz.',
          ['My', 'name', 'is', 'Lola'],
          ['your', 'are', 'me'],
          'Mening — my, ism — name. O‘zbekchada yo‘q is so‘zi ham kerak: My name is Lola.',
          { say: 'My name is Lola.', sayLang: 'en-US' },
        ),
        makeChoice(
          'Ertalab soat yettida tanish qo‘shningni uchratding. Unga nima deysan?',
          ['Good morning!', 'Good evening!', 'Goodbye!', 'Nice to meet you!'],
          0,
          'Ertalab Good morning deb salomlashasan. Nice to meet you birinchi marta ko‘rgan odamingga aytiladi.',
        ),
        makeListen(
          'Eshitgan iborangni tanla.',
          'What’s your name?',
          ['What’s your name?', 'My name is Lola.', 'Nice to meet you!', 'Good morning!'],
          0,
          'Bu ismni so‘raydigan savol. My name is … esa uning javobi.',
        ),
        makeInput(
          'Uyga ketyapsan. Bitta inglizcha so‘z bilan xayrlash.',
          ['Goodbye', 'Good-bye', 'Good bye', 'Bye', 'Bye-bye', 'Bye bye'],
          'Goodbye ham, qisqa Bye ham bo‘ladi. Hello va Hi uchrashganda aytiladi.',
          placeholder,
        ),
      ],
    ),
    makeLesson(
      '1 dan 20 gacha sonlar',
      [
        'Sanaymiz: one, two, three, four, five, six, seven, eight, nine, ten. 11 bilan 12 boshqalarga o‘xshamaydi: eleven va twelve.',
        '13 dan 19 gacha sonlar -teen bilan tugaydi: six — sixteen, seven — seventeen. Uchtasining boshi o‘zgaradi: thirteen — 13, fifteen — 15, eighteen — 18. 20 esa twenty.',
      ],
      [
        'one, two, three, four, five, six, seven, eight, nine, ten — 1, 2, 3, 4, 5, 6, 7, 8, 9, 10',
        'eleven, twelve, thirteen, fourteen, fifteen — 11, 12, 13, 14, 15',
        'sixteen, seventeen, eighteen, nineteen, twenty — 16, 17, 18, 19, 20',
      ].join('\n'),
      [
        makeMatch(
          'Har bir sonning inglizchasini top.',
          [
            ['3', 'three'],
            ['8', 'eight'],
            ['11', 'eleven'],
            ['20', 'twenty'],
          ],
          'Eleven so‘zida -teen yo‘q, uni yodlab ol. Twenty esa two kabi tw bilan boshlanadi.',
        ),
        makeListen('Eshit va sonni tanla.', 'six', ['6', '16', '7', '10'], 0, 'Six — 6. 16 bo‘lsa, oxirida -teen ham eshitilardi: sixteen.'),
        makeInput(
          'Four + three necha bo‘ladi? Javobni inglizcha so‘z bilan yoz.',
          ['seven'],
          '4 + 3 = 7, inglizcha seven. Unda e harfi ikki marta keladi.',
          placeholder,
        ),
        makeListen('Eshit va sonni tanla.', 'fifteen', ['15', '5', '13', '14'], 0, 'Fifteen — 15. U five so‘zidan yasalgan, lekin boshi fif- bo‘lib qolgan.'),
        makeTrueFalse('Nineteen soni seventeen sonidan ikkiga katta.', true, 'Nineteen — 19, seventeen — 17. Farqi 2.'),
        makeGap(
          'Qaysi son tushib qolgan?',
          'sixteen, seventeen, ___, nineteen',
          ['eighteen', 'eight', 'twelve', 'twenty'],
          0,
          '17 bilan 19 orasida 18 turadi: eighteen. Eight esa 8, unda -teen yo‘q.',
        ),
      ],
    ),
    makeLesson(
      'Ranglar',
      [
        'Rang xuddi o‘zbekchadagidek narsadan oldin aytiladi: red apple — «qizil olma». Narsa ko‘paysa ham, rang o‘zgarmaydi: green apples — «yashil olmalar».',
        'Bitta narsa haqida gapirsang, oldiga a qo‘sh: a green bag — «yashil sumka». Yana to‘rtta rang: blue — «ko‘k», yellow — «sariq», black — «qora», white — «oq».',
      ],
      ['red, green, blue — qizil, yashil, ko‘k', 'yellow, black, white — sariq, qora, oq', 'a black cat — qora mushuk'].join('\n'),
      [
        makeMatch(
          'Har bir so‘zning tarjimasini top.',
          [
            ['red', 'qizil'],
            ['blue', 'ko‘k'],
            ['yellow', 'sariq'],
            ['white', 'oq'],
          ],
          'Pishgan pomidor — red, limon — yellow, qor — white, dengiz — blue.',
        ),
        makeListen(chooseMeaning, 'black', ['qora', 'ko‘k', 'oq', 'yashil'], 0, 'Black — qora. Blue ham bl bilan boshlanadi, lekin u ko‘k.'),
        makeBuild(
          '«Oq mushuk» iborasini tuz.',
          ['a', 'white', 'cat'],
          ['a', 'cats'],
          'Avval a, keyin rang, oxirida narsaning o‘zi. Mushuk bitta, shuning uchun cat s olmaydi.',
          { say: 'a white cat', sayLang: 'en-US' },
        ),
        makeChoice(
          '«Sariq sumka» qanday aytiladi?',
          ['a yellow bag', 'a white bag', 'a yellow cat', 'a white cat'],
          0,
          'Yellow — sariq, bag — sumka. White esa oq.',
        ),
        makeInput(
          'Bahorgi maysa qanday rangda? Bitta inglizcha so‘z yoz.',
          ['green'],
          'Maysani ko‘k ham deymiz, lekin inglizchada u blue emas, green.',
          placeholder,
        ),
        makeSort(
          'So‘zlarni guruhlarga ajrat.',
          ['Ranglar', 'Sonlar'],
          [
            ['blue', 0],
            ['black', 0],
            ['eight', 1],
            ['twelve', 1],
          ],
          'Blue va black — ko‘k va qora. Eight va twelve — 8 va 12.',
        ),
      ],
    ),
    makeLesson(
      'To be: am, is, are',
      [
        '«Men shifokorman» desang, oxirida -man bor. Inglizchada uning o‘rnida alohida so‘z turadi: I am a doctor. U uch xil: I am; he is, she is, it is; you are, we are, they are. Bitta singil — is, do‘stlar — are.',
        'He va she — «u»: he erkak, she ayol haqida. We — «biz», they — «ular». Gaplashganda qisqartiriladi: I’m, she’s, they’re. Inkor uchun not qo‘sh: I’m not a doctor («men shifokor emasman»).',
      ],
      ['I am a student. → Men talabaman.', 'She is a doctor. → U shifokor.', 'They are my friends. → Ular mening do‘stlarim.'].join('\n'),
      [
        makeMatch(
          'Har bir olmoshga mos fe’l shaklini top.',
          [
            ['I', 'am'],
            ['she', 'is'],
            ['they', 'are'],
          ],
          'Am faqat I bilan keladi. She bir kishi, shuning uchun is, they esa ko‘pchilik: are.',
        ),
        makeGap(
          fill,
          'My friends are at home, and I ___ at school.',
          ['am', 'are', 'is', 'be'],
          0,
          'Gapning ikkinchi qismida I bor, u bilan faqat am keladi. Are esa do‘stlar haqida.',
        ),
        makeBuild(
          '«Sen mening do‘stimsan» gapini tuz.',
          ['You', 'are', 'my', 'friend'],
          ['is', 'am'],
          'You bilan doim are keladi, bir kishiga gapirsang ham.',
          { say: 'You are my friend.', sayLang: 'en-US' },
        ),
        makeListen(
          chooseMeaning,
          'We are at home.',
          ['Biz uydamiz.', 'Ular uyda.', 'U uyda.', 'Men uydaman.'],
          0,
          'We — «biz». They bilan ham are keladi, shuning uchun birinchi so‘zga quloq sol.',
        ),
        makeTrueFalse('He’s my friend va He is my friend bir xil ma’noni bildiradi.', true, 'He’s — tez aytilgan he is. Ma’nosi o‘zgarmaydi.'),
        makeChoice(
          'Sardor — shifokor. Singlisi u haqida inglizcha nima deydi?',
          ['He’s a doctor.', 'She’s a doctor.', 'I’m a doctor.', 'They’re doctors.'],
          0,
          'Erkak haqida he deyiladi, qisqasi he’s. She ayol haqida, I’m a doctor deb esa Sardor o‘zi haqida aytadi.',
        ),
      ],
    ),
  ],
  [
    'What’s your name? — «Isming nima?»',
    '13 dan 19 gacha sonlar -teen bilan tugaydi',
    'Rang narsadan oldin turadi: a red apple',
    'I am, she is, they are: bu fe’l tushib qolmaydi',
  ],
);

const screensAndTalk = makeUnit(
  'Screens and small talk',
  [
    makeLesson(
      'Ekrandagi so‘zlar',
      [
        'Screen — «ekran», keyboard — «klaviatura». Mouse — kompyuter sichqonchasi, daladagi sichqon ham mouse. Bosiladigan tugma — button.',
        'File — «fayl», fayllar turadigan papka — folder. Havola — link, parol — password. Tugmadagi New so‘zi «yangi» degani: New file yangi fayl ochadi.',
      ],
      ['screen — ekran', 'keyboard — klaviatura', 'button — tugma', 'folder — papka', 'password — parol'].join('\n'),
      [
        makeMatch(
          'Har bir so‘zning tarjimasini top.',
          [
            ['screen', 'ekran'],
            ['keyboard', 'klaviatura'],
            ['button', 'tugma'],
            ['folder', 'papka'],
          ],
          'Keyboard — klavishlar (key) terilgan taxta (board). Button esa bitta tugma.',
        ),
        makeListen(chooseMeaning, 'link', ['havola', 'fayl', 'ekran', 'parol'], 0, 'Link — havola: ustiga bossang, boshqa sahifa ochiladi.'),
        makeChoice(
          'Saytda New name deb yozilgan katak turibdi. Unga nima yozasan?',
          ['yangi ism', 'yangi parol', 'eski ism', 'eski parol'],
          0,
          'New — yangi, name — ism. Parol so‘ralsa, password deb yozilgan bo‘lardi.',
        ),
        makeInput(
          'U klaviatura yonida turadi, adashi esa pishloqni yaxshi ko‘radi. Shu so‘zni inglizcha yoz.',
          ['mouse', 'computer mouse'],
          'Bu mouse: jonivorning ham, qurilmaning ham nomi bitta.',
          placeholder,
        ),
        makeTrueFalse('New folder tugmasi yangi fayl ochadi.', false, 'Folder — papka, demak, yangi papka paydo bo‘ladi. Yangi fayl uchun New file bosiladi.'),
        makeListen(
          'Eshit va so‘zni tanla.',
          'keyboard',
          ['keyboard', 'password', 'folder', 'button'],
          0,
          'Key va board eshitildi: keyboard, ya’ni klaviatura.',
        ),
      ],
    ),
    makeLesson(
      'Tugmalardagi buyruqlar',
      [
        'Buyruq — fe’lning o‘zi: Open! («Och!») Boshqalari ham shunday qisqa: close — «yopmoq», save — «saqlamoq», delete — «o‘chirmoq», send — «yubormoq», copy — «nusxalamoq».',
        'O‘zbekchada fe’l gap oxirida turadi, inglizcha buyruqda esa boshida: Close the file («faylni yop»). Muloyimroq chiqsin desang, please qo‘sh: Send the photo, please.',
      ],
      ['Open the folder. — Papkani och.', 'Save the file. — Faylni saqla.', 'Send the photo, please. — Rasmni yubor, iltimos.'].join('\n'),
      [
        makeMatch(
          'Har bir fe’lning tarjimasini top.',
          [
            ['open', 'ochmoq'],
            ['save', 'saqlamoq'],
            ['delete', 'o‘chirmoq'],
            ['send', 'yubormoq'],
          ],
          'Save bilan delete — teskari buyruqlar: biri faylni saqlaydi, biri yo‘q qiladi.',
        ),
        makeBuild('«Faylni yop» buyrug‘ini tuz.', ['Close', 'the', 'file'], ['open', 'save'], 'Buyruq fe’l bilan boshlanadi: Close. Open esa «och» degani.', {
          say: 'Close the file.',
          sayLang: 'en-US',
        }),
        makeListen(
          chooseMeaning,
          'Copy the link.',
          ['Havoladan nusxa ol.', 'Havolani och.', 'Havolani yubor.', 'Havolani o‘chir.'],
          0,
          'Copy — nusxa olmoq. «Kopiya» so‘ziga o‘xshaydi.',
        ),
        makeChoice(
          'Fayl endi kerak emas, bekorga joy egallab turibdi. Qaysi tugmani bosasan?',
          ['Delete', 'Save', 'Close', 'Open'],
          0,
          'Delete faylni o‘chiradi. Close uni faqat yopadi, joy bo‘shamaydi.',
        ),
        makeGap(
          fill,
          '___ the photo to my sister, please.',
          ['Send', 'Save', 'Close', 'Open'],
          0,
          'To my sister — «singlimga». Unga rasmni yuborish mumkin: send.',
        ),
        makeInput('Close buyrug‘ining teskarisi qaysi? Bitta inglizcha so‘z yoz.', ['open'], 'Close — yopmoq, open — ochmoq.', placeholder),
      ],
    ),
    makeLesson(
      'Hafta kunlari va vaqt',
      [
        'Dushanba — Monday, seshanba — Tuesday, chorshanba — Wednesday, payshanba — Thursday, juma — Friday, shanba — Saturday, yakshanba — Sunday. Kunlar bosh harf bilan yoziladi, «dushanba kuni» esa on Monday bo‘ladi.',
        'Soat necha? — What time is it? Soat roppa-rosa to‘qqiz bo‘lsa, o’clock qo‘shib javob ber: It’s nine o’clock. Bugun — today, ertaga — tomorrow.',
      ],
      [
        'Monday, Tuesday, Wednesday — dushanba, seshanba, chorshanba',
        'Thursday, Friday — payshanba, juma',
        'Saturday, Sunday — shanba, yakshanba',
        'It’s nine o’clock. — Soat to‘qqiz.',
      ].join('\n'),
      [
        makeMatch(
          'Har bir kunning tarjimasini top.',
          [
            ['Monday', 'dushanba'],
            ['Wednesday', 'chorshanba'],
            ['Friday', 'juma'],
            ['Sunday', 'yakshanba'],
          ],
          'Hamma kun -day bilan tugaydi. Wednesday so‘zidagi birinchi d o‘qilmaydi: «uenzdey».',
        ),
        makeListen(
          chooseMeaning,
          'Thursday',
          ['payshanba', 'seshanba', 'shanba', 'juma'],
          0,
          'Thursday — payshanba. Tuesday («seshanba») shunga o‘xshaydi, lekin «tyu» bilan boshlanadi.',
        ),
        makeGap(
          'Qaysi kun tushib qolgan?',
          'Thursday, ___, Saturday',
          ['Friday', 'Sunday', 'Monday', 'Wednesday'],
          0,
          'Payshanba bilan shanba orasida juma bor: Friday. Wednesday, ya’ni chorshanba, payshanbadan oldin keladi.',
        ),
        makeTrueFalse('Bugun Monday. Demak, ertaga Wednesday bo‘ladi.', false, 'Mondaydan keyin Tuesday, ya’ni seshanba keladi. Wednesday indinga bo‘ladi.'),
        makeBuild(
          '«Darsim juma kuni» gapini tuz.',
          ['My', 'lesson', 'is', 'on', 'Friday'],
          ['in', 'are'],
          'Hafta kuni oldida on turadi: on Friday. Dars bitta, shuning uchun is.',
          { say: 'My lesson is on Friday.', sayLang: 'en-US' },
        ),
        makeListen(
          chooseMeaning,
          'It’s ten o’clock.',
          ['Soat o‘n.', 'Soat ikki.', 'Soat yetti.', 'Soat o‘n ikki.'],
          0,
          'Ten — o‘n. O‘n ikki — twelve, ikki esa two.',
        ),
      ],
    ),
    makeLesson(
      'Birinchi suhbat',
      [
        'Qayerdansan? — Where are you from? Javobi: I’m from Tashkent. Yoshing nechada? — How old are you? Javobi: I’m twelve. Yosh ham am bilan aytiladi, have kerak emas.',
        'Senga nima yoqadi? — What do you like? Javobi: I like music («menga musiqa yoqadi»). Yordam berishsa, Thank you yoki Thanks de. Senga rahmat aytishsa, javobi shunday: You’re welcome! («Arzimaydi!»)',
      ],
      ['A: Where are you from?', 'B: I’m from Tashkent. How old are you?', 'A: I’m twelve. What do you like?', 'B: I like music and football.'].join('\n'),
      [
        makeChoice(
          'Sendan so‘rashdi: How old are you? Nima deysan?',
          ['I’m eleven.', 'I’m from Bukhara.', 'I’m Aziza.', 'I’m a student.'],
          0,
          'How old yoshni so‘raydi. Yosh have bilan emas, am bilan aytiladi: I’m eleven. I’m from Bukhara esa shahar haqida.',
        ),
        makeBuild(
          '«Men Samarqanddanman» gapini tuz.',
          ['I', 'am', 'from', 'Samarkand'],
          ['is', 'where'],
          '-dan qo‘shimchasi o‘rnida from turadi, u shahar nomidan oldin keladi.',
          { say: 'I am from Samarkand.', sayLang: 'en-US' },
        ),
        makeListen(
          chooseMeaning,
          'I like football.',
          ['Menga futbol yoqadi.', 'Men Samarqanddanman.', 'Yoshim o‘n ikkida.', 'Mening ismim Temur.'],
          0,
          'I like — «menga yoqadi». Yosh bilan shahar I’m bilan aytiladi.',
        ),
        makeMatch(
          'Har bir savolning javobini top.',
          [
            ['Where are you from?', 'I’m from Khiva.'],
            ['How old are you?', 'I’m fifteen.'],
            ['What’s your name?', 'My name is Aziza.'],
            ['What do you like?', 'I like tea.'],
          ],
          'Where joyni, How old yoshni so‘raydi. What do you like? degan savolning javobida ham like bor.',
        ),
        makeListen(
          'Eshit va javobni tanla.',
          'Thank you!',
          ['You’re welcome!', 'Nice to meet you!', 'I’m from Tashkent.', 'Good morning!'],
          0,
          '«Rahmat»ga You’re welcome! deb javob beriladi. Nice to meet you tanishganda aytiladi.',
        ),
        makeInput(
          'Senga yordam berishdi. «Rahmat» so‘zini inglizcha yoz.',
          ['Thank you', 'Thank you very much', 'Thank you so much', 'Thanks', 'Thanks a lot'],
          'Thank you hammaga to‘g‘ri keladi, Thanks esa qisqa, do‘stlar orasida aytiladi.',
          placeholder,
        ),
      ],
    ),
  ],
  [
    'screen, keyboard, folder — «ekran», «klaviatura», «papka»',
    'Buyruq fe’l bilan boshlanadi: Open the file',
    'What time is it? — «Soat necha?»',
    'Where are you from? — «Qayerdansan?»',
  ],
);

const course: Course = {
  id: 'english',
  units: [firstWords, screensAndTalk, ...englishStarterUnits('uz')],
};

export default course;
