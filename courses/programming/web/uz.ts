/*
 * Builds the Uzbek web course from nested calls that run once, when the module is first imported.
 * Arguments are evaluated before the call that takes them, so exercises exist before their lesson,
 * lessons before their unit, and units before the course object that is exported. The unit
 * constants are the only link between the sections. Arguments are positional, and many answers are
 * zero-based indexes into the option list beside them, so reordering options means changing the
 * index too. Explanations often quote a rejected option, so rewording an option can leave its
 * explanation talking about something no longer on screen.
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
} from '../../../app/content/dsl';

/**
 * Ordering exercises carry no index: the array itself is the solution, here address, request,
 * server reply, assembled page. Matching pairs hold both halves of one answer, so edit them
 * together. The .photo question shows how an index follows from its sample: with border-box the
 * 20px paddings stay inside the width, giving 200px at index 0, while 200 + 20 + 20 = 240 remains
 * as a wrong option that the explanation works out. Likewise, for max-width: 600px only 480px
 * qualifies. Uzbek letters use curly quotes, which need no escaping; a straight apostrophe would
 * end these single-quoted strings.
 */
const pageUnit = makeUnit('Sahifa nimadan tuzilgan', [
  makeLesson(
    'Sayt qanday ishlaydi',
    [
      'Sahifa uchta tilda yoziladi. HTML sahifada nima borligini aytadi: sarlavha, matn, tugma. CSS ularning ko‘rinishini belgilaydi: rangi, o‘lchami, joyi. JavaScript esa sahifani jonlantiradi: masalan, tugmani bossang, summani hisoblab beradi.',
      'Sayt fayllari serverda turadi. Server — doim tarmoqqa ulangan kompyuter. Manzilni ochsang, brauzer unga so‘rov yuboradi. Server javob qilib HTML, CSS, JavaScript va rasmlarni jo‘natadi, brauzer ulardan sahifa yig‘adi.',
    ],
    '// HTML+CSS+JavaScript = sayt',
    [
      makeChoice(
        '«Sotib olish» tugmasi ishlayapti, lekin kulrang. Yashil rang uchun nimani tuzatasan?',
        ['CSS', 'HTML', 'JavaScript', 'Sayt manzili'],
        0,
        'Rang va o‘lcham CSS’da yoziladi. HTML tugmaning o‘zini qo‘yadi, JavaScript esa u bosilganda nima bo‘lishini aytadi.',
      ),
      makeChoice(
        'Lola do‘kon saytini telefonida birinchi marta ochdi. Krossovka rasmlari qayerdan keldi?',
        ['Brauzerining xotirasidan', 'Do‘kon serveridan', 'Qidiruv tizimi serveridan', 'Sotuvchining telefonidan'],
        1,
        'Rasmlar saytning boshqa fayllari bilan birga serverda turadi. Brauzer ularni so‘rab oladi.',
      ),
      makeOrder(
        'Saytni ochyapsan. Nima bo‘lishini tartib bilan ter',
        ['Manzilni yozasan', 'Brauzer so‘rov yuboradi', 'Server fayllarni jo‘natadi', 'Brauzer sahifani yig‘adi'],
        'Server fayllarni jo‘natmaguncha brauzerda ko‘rsatadigan narsa yo‘q.',
      ),
      makeTrueFalse(
        'Sayt serveri o‘chib qoldi. Interneti bor yangi mehmon ham sahifani ko‘rmaydi.',
        true,
        'So‘rov ketadi, lekin javob beradigan kompyuter yo‘q. Shuning uchun serverlar kechayu kunduz ishlaydi.',
      ),
      makeMatch(
        'Har birining ishi nima?',
        [
          ['HTML', 'sahifaga matn qo‘yadi'],
          ['CSS', 'shu matnga rang beradi'],
          ['JavaScript', 'tugma bosilganda nima bo‘lishini aytadi'],
          ['server', 'sayt fayllarini saqlaydi'],
        ],
        'Uch til ishni bo‘lib olgan: mazmun, ko‘rinish va harakat. Server esa tayyor fayllarni saqlab, tarqatadi.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'HTML’dagi ilk teglar',
    [
      'Sahifa elementlardan yig‘iladi. Element odatda uch qismdan iborat: ochuvchi teg, ichidagi matn va qiya chiziqli yopuvchi teg. Masalan, <p>Salom!</p>. Yopuvchi teg esdan chiqsa, brauzer element hali tugamagan deb o‘ylashi mumkin.',
      'Teg elementning nima ekanini aytadi: <h1> — bosh sarlavha, <p> — xatboshi, <button> — tugma, <nav> — menyu. Shunda sahifani ovoz chiqarib o‘qiydigan dastur ham tushunadi. Havola — <a> tegi, uning manzili href atributida turadi.',
    ],
    '<a href="https://cat.example">Mushuk</a>',
    [
      makeChoice(
        'Xatboshining oxiri tayyor: Mushuklar ko‘p uxlaydi.</p> Boshida nima yetishmayapti?',
        ['</p>', '<p>', '</h1>', '<h1>'],
        1,
        'Ochuvchi tegning nomi ham shu, faqat qiya chizig‘i yo‘q: <p>. Qiya chiziq element tugaganini bildiradi.',
      ),
      makeInput(
        'Havolada bitta so‘z yetishmayapti: <a …="https://shop.example">. Qaysi so‘z?',
        ['href'],
        'Havola olib boradigan manzil href atributida turadi. Usiz bosadigan narsa yo‘q.',
        'atribut nomi',
      ),
      makeChoice(
        'Dastur sahifani o‘qib beradi va menyuni qidiradi. Menyu qaysi tegda tursa yaxshi?',
        ['<p>', '<h1>', '<nav>', '<button>'],
        2,
        'nav — navigation so‘zidan. Dastur bu tegni ko‘rib, menyuni darrov topadi, hamma xatboshini titkilab chiqmaydi.',
      ),
      makeGap(
        '«Mening rasmlarim» yozuvini bosh sarlavha qil',
        '<___>Mening rasmlarim</h1>',
        ['h1', '/h1', 'p', 'title'],
        0,
        'Boshida ham, oxirida ham bir xil nom turadi: <h1> ochadi, </h1> yopadi.',
        true,
      ),
      makeTrueFalse(
        '<h1> ochildi, lekin yopilmadi. Undan keyingi matn ham katta bo‘lib qolishi mumkin.',
        true,
        'Brauzer sarlavha qayerda tugaganini bilmaydi va keyingi matnni ham uning ichida deb hisoblaydi.',
      ),
    ],
    'html',
  ),
  makeLesson(
    'CSS: ranglar va oraliqlar',
    [
      'CSS qoidasi selektor va xossalardan iborat. Selektor elementlarni tanlaydi: p — hamma xatboshi, nuqtali .sale — class="sale" yozilgan hamma narsa. Xossalar jingalak qavs ichida turadi: color harflar rangini, background fonni o‘zgartiradi.',
      'Har bir element — quti. padding — quti ichidagi joy, matn bilan ramka orasi. margin — tashqaridagi joy, qo‘shnilargacha. Odatda padding enga (width) qo‘shiladi. box-sizing: border-box yozilsa, padding shu enning ichiga kiradi va hisoblash osonlashadi.',
    ],
    `.card {
  padding: 16px;
  margin: 8px;
  border-radius: 12px;
}`,
    [
      makeChoice(
        'Yozuv tugma chetiga yopishib qolgan. Ichini kengroq qilish uchun nimani oshirasan?',
        ['margin', 'padding', 'color', 'border-radius'],
        1,
        'padding — ichkaridagi, yozuv atrofidagi joy. margin esa tugmadan qo‘shnilarini uzoqlashtirgan bo‘lardi.',
      ),
      makeChoice(
        'p { color: green; } qoidasi bilan nima yashil bo‘ladi?',
        ['Hamma xatboshining foni', 'Hamma xatboshining harflari', 'Birinchi xatboshining foni', 'Birinchi xatboshining harflari'],
        1,
        'color — harflar rangi, fonni background o‘zgartiradi. p selektori esa hamma xatboshini bir yo‘la tanlaydi.',
      ),
      makeInput(
        'HTML’da class="buy" deb yozilgan. Shu klassning selektorini yoz',
        ['.buy'],
        'Klass selektori nuqta bilan boshlanadi. Nuqtasiz yozilsa, brauzer buy degan tegni qidiradi.',
        'selektor',
      ),
      makeChoice(
        'photo klassli element eniga qancha joy oladi?',
        ['200px', '220px', '240px', '160px'],
        0,
        'border-box bo‘lsa, ichki oraliqlar en ichida qoladi. Bu qatorsiz 200 + 20 + 20 = 240 chiqardi.',
        `.photo {
  box-sizing: border-box;
  width: 200px; padding: 20px;
}`,
        'css',
      ),
      makeTrueFalse(
        'Ikki rasm yopishib turibdi. margin oshsa, ular uzoqlashadi, lekin kattalashmaydi.',
        true,
        'margin — qutining tashqarisidagi joy. Ichidagi narsaning o‘lchamiga u tegmaydi.',
      ),
    ],
    'css',
  ),
  makeLesson(
    'Har qanday ekranga mos sahifa',
    [
      'Telefon ekrani tor, noutbukniki keng. Shuning uchun o‘lcham ko‘pincha foizda beriladi: 50% — joyning yarmi. max-width: 100% esa rasmni chetga chiqarib yubormaydi. Flexbox elementlarni bir qatorga, Grid birdaniga qator va ustunlarga teradi.',
      '@media — ekranga qo‘yilgan shart. Ichidagi qoidalar faqat shart bajarilsa ishlaydi: (max-width: 600px) — eni 600 pikselgacha, (min-width: 600px) — 600 va undan keng ekranda. Noutbukdagi uch ustun telefonda shunday qilib bitta bo‘ladi.',
    ],
    `@media (max-width: 600px) {
  .cards { grid-template-columns: 1fr; }
}`,
    [
      makeChoice(
        'Telefonda katta rasm ekrandan chiqib ketyapti. Qaysi qator uni ushlab turadi?',
        ['max-width: 100%', 'min-width: 100%', 'display: flex', 'box-sizing: border-box'],
        0,
        'max-width: 100% — «o‘z joyidan keng bo‘lma» degani. min-width esa, aksincha, rasmni kichraytirmas edi.',
      ),
      makeInput(
        'Flexbox kartochkalarni bir qatorga teradi. CSS’da sahifani qator va ustunlarga bo‘ladigan joylashuv qanday ataladi? Inglizcha so‘zni yoz',
        ['Grid', 'CSS Grid', 'Grid Layout', 'CSS Grid Layout'],
        'Grid «to‘r» degani: unda qatorlar ham, ustunlar ham bor.',
      ),
      makeChoice(
        'Qoida @media (max-width: 600px) ichida turibdi. Eni qancha bo‘lgan ekranda u ishlaydi?',
        ['480px', '640px', '768px', '1024px'],
        0,
        'max-width: 600px — «olti yuz yoki undan kam» degani. Hatto 601 ham ko‘plik qiladi.',
      ),
      makeGap(
        'Menyuni bir qatorga ter, lekin faqat eni 900 piksel va undan keng ekranda',
        `@media (___: 900px) {
  .menu { display: flex; }
}`,
        ['min-width', 'max-width', 'min-height', 'max-height'],
        0,
        'min-width — «kamida»: 900 va undan keng. max-width menyuni aynan telefonlarda qatorga terardi.',
        true,
      ),
      makeMatch(
        'Har bir yozuv nima qiladi?',
        [
          ['Flexbox', 'elementlarni bir qatorga teradi'],
          ['Grid', 'joyni qator va ustunlarga bo‘ladi'],
          ['@media', 'qoidalarni kerakli ekranda yoqadi'],
          ['width: 50%', 'joyning yarmini oladi'],
        ],
        'Qator, to‘r, shart va joyning ulushi: har qanday ekranga mos sahifa shulardan yig‘iladi.',
      ),
    ],
    'css',
  ),
]);

/**
 * Typed answers list several accepted spellings, such as click bare or in either kind of quotes,
 * because learners may copy the syntax around the word. Wrong options come from real mistakes: 5
 * === "5" is false and "5" === "5" is true, hence index 1, and lives stays 3 because 3 > 3 fails,
 * hence index 0. A question with its own sample passes the code and then its language after the
 * explanation. Multi-line samples are template literals, so their line breaks and leading spaces
 * are part of the text; indenting them to match the surrounding code would change the sample.
 */
const scriptUnit = makeUnit('Sahifadagi JavaScript', [
  makeLesson(
    'O‘zgaruvchi va shart',
    [
      'O‘zgaruvchi qiymatni nomi bilan saqlaydi. let bilan yaratsang, qiymatni almashtirsa bo‘ladi: let score = 0, keyin esa score = 5. const — o‘zgarmaydigan narsalar uchun. Funksiya — bitta nom ostidagi buyruqlar. Ular chaqirishingni kutib turadi: showMenu().',
      'if oddiy qavs ichidagi shartni tekshiradi va u bajarilsa, buyruqni ishga tushiradi. Qiymatlar uchta tenglik belgisi bilan solishtiriladi: === qiymatga ham, uning turiga ham qaraydi. 5 soni bilan "5" matni uning uchun har xil. console.log qiymatni brauzer konsoliga chiqaradi.',
    ],
    `const stars = 5;
if (stars === 5) console.log("Ura!");`,
    [
      makeChoice(
        'Chipta narxi 500, 3D uchun skript 100 qo‘shadi. Qaysi qator narxni yaratadi?',
        ['let price = 500;', 'const price = 500;', 'let price = "500";', 'const price = "500";'],
        0,
        'Skript narxni o‘zgartiradi, demak, let kerak. Qo‘shtirnoqda esa u matn bo‘lardi: "500" ga 100 qo‘shilsa, "500100" chiqadi.',
      ),
      makeChoice(
        '5 === "5" va "5" === "5" ketma-ket nima beradi?',
        ['true, true', 'false, true', 'true, false', 'false, false'],
        1,
        'Son bilan qo‘shtirnoqdagi matn o‘xshasa ham, === uchun har xil. Ikkita bir xil matn esa teng.',
      ),
      makeInput(
        'Summa 100 000 dan oshsa, sovg‘a beriladi. Kodda bu tekshiruv qaysi so‘zdan boshlanadi?',
        ['if', 'if()', 'if ('],
        'if «agar» degani. Undan keyin qavs ichida shart yoziladi.',
      ),
      makeChoice(
        'Ekranga nima chiqadi?',
        ['3', '10', '13', 'false'],
        0,
        'Uch uchdan katta emas: shart bajarilmadi, jonlar soni o‘zgarmadi.',
        `let lives = 3;
if (lives > 3) lives = 10;
console.log(lives);`,
        'js',
      ),
      makeTrueFalse(
        'sayHello funksiyasi yozilgan, lekin chaqirilmagan. Buyruqlari baribir bajariladi.',
        false,
        'Funksiya chaqiruvni kutadi. Kodda sayHello() bo‘lmasa, hech narsa bo‘lmaydi.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'Tugma bosilganda',
    [
      'Brauzer HTML’dan elementlar daraxtini quradi, u DOM deb ataladi. Skript undan keraklisini topadi: document.querySelector("h1") birinchi sarlavhani qaytaradi. Daraxtdagi element o‘zgarsa, sahifa ham shu zahoti o‘zgaradi. Uni qayta yuklash shart emas.',
      'addEventListener hodisani kutadi, masalan, click — bosishni, va o‘shanda funksiyani ishga tushiradi. Matnni textContent orqali almashtirasan. U harflarni boricha ko‘rsatadi, orasida teg bo‘lsa ham. innerHTML esa teglarni ishlatib yuboradi, shuning uchun unga begona matn solinmaydi.',
    ],
    `button.addEventListener("click", () => {
  title.textContent = "Bosildi!";
});`,
    [
      makeChoice(
        'Tugma bosilganda skript DOM’da «Salom» sarlavhasini «Xayr» qildi. Sahifa qayta yuklansa, nima chiqadi?',
        ['Salom', 'Xayr', 'Hech narsa', 'Salom va Xayr'],
        0,
        'Skript faqat brauzerdagi daraxtni o‘zgartirgan edi. Sahifa qayta yuklanganda fayl yana serverdan keladi, unda esa hali ham «Salom».',
      ),
      makeInput(
        'Tugma bosilganini bilish uchun addEventListener ga qaysi hodisa beriladi?',
        ['click', "'click'", '"click"'],
        'click — sichqonchani bosish yoki barmoq bilan tegish. Bu nom addEventListener ga beriladi.',
      ),
      makeChoice(
        '«<b>Yangi</b> kitoblar» matnida so‘z qalin chiqishi uchun qaysi xossa kerak?',
        ['innerHTML', 'textContent', 'className', 'querySelector'],
        0,
        'innerHTML teglarni ishga tushiradi. O‘z matningga bu to‘g‘ri keladi, begonaning matnini esa textContent bilan qo‘y.',
      ),
      makeGap(
        'Sahifadan sarlavhani top',
        'document.___("h1")',
        ['querySelector', 'addEventListener', 'getElementById', 'textContent'],
        0,
        'querySelector xuddi CSS’dagidek selektor bo‘yicha qidiradi. getElementById esa id="h1" bo‘lgan elementni qidirardi.',
        true,
      ),
      makeTrueFalse(
        'Skript «Syurpriz» tugmasida click kutyapti. Funksiya sahifa ochilishi bilan ishlaydi.',
        false,
        'Funksiya bosilgandan keyin ishlaydi. Tugma bosilmasa, syurpriz ham yo‘q.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'Formalar',
    [
      'Formaning maydoni — <input> tegi, uning yozuvi — <label>. Yozuvdagi for bilan maydondagi id bir xil bo‘lsa, yozuvni bossang, kursor maydonga o‘tadi. type nima yozilishini aytadi: email — pochta, date — sana, password — parol, checkbox — belgi qo‘yish.',
      'required so‘zi bo‘sh maydonni yubortirmaydi. Lekin brauzerdagi tekshiruvni aylanib o‘tish oson, shuning uchun server hammasini yana bir bor tekshiradi. Odatda brauzer formani yuborib, sahifani qayta yuklaydi. Skript ikkalasini ham event.preventDefault() bilan to‘xtatadi.',
    ],
    `<label for="email">Pochta</label>
<input id="email" type="email" required>
<button>Yuborish</button>`,
    [
      makeChoice(
        '«Ism» yozuvini bosyapsan, kursor esa maydonga o‘tmayapti. Nimani tekshirasan?',
        ['for bilan id bir xilmi', 'Maydonda required bormi', 'Maydonning type qiymati to‘g‘rimi', 'preventDefault chaqirilganmi'],
        0,
        'Yozuv bilan maydonni for va id dagi bir xil so‘z bog‘laydi. required bilan type esa boshqa narsa haqida: maydonga nima yozilishi kerakligini aytadi.',
      ),
      makeTrueFalse(
        '«Pochta» maydonida required bor. Endi maydon to‘ldirilganini server tekshirmasa ham bo‘ladi.',
        false,
        'Formani brauzersiz, oddiy dastur bilan ham yuborsa bo‘ladi. Oxirgi so‘z doim serverniki.',
      ),
      makeGap(
        'Forma sahifani qayta yuklamasin',
        `form.onsubmit = (event) => {
  event.___();
};`,
        ['preventDefault', 'addEventListener', 'querySelector', 'reload'],
        0,
        'Default — brauzer odatda qiladigan ish, prevent — «yo‘l qo‘yma». Birga: sahifani qayta yuklama.',
        true,
      ),
      makeMatch(
        'Bunday maydonga odam nima kiritadi?',
        [
          ['type="email"', 'lola@mail.example'],
          ['type="date"', '12.05.2014'],
          ['type="password"', '••••••••'],
          ['type="checkbox"', '«Roziman» yoniga belgi'],
        ],
        'Turiga qarab brauzer taqvim ochadi, harflar o‘rniga nuqta qo‘yadi yoki @ bor klaviaturani chiqaradi.',
      ),
      makeInput(
        'Forma maydonining yozuvi qaysi teg bilan qo‘yiladi?',
        ['label'],
        'label «yorliq» degani. Ekranni o‘qib beradigan dastur uni maydon bilan birga aytadi.',
        'teg nomi',
      ),
    ],
    'html',
  ),
  makeLesson(
    'Serverdan kelgan ma’lumot',
    [
      'API — serverdagi manzillar: dastur ulardan sahifa emas, ma’lumot so‘raydi. GET metodi «ber» degani, POST — «ol, bu yangisi». Ma’lumot JSON shaklida keladi: {"city": "Bukhara", "temp": 31}. Uni deyarli hamma dasturlash tili tushunadi.',
      'fetch so‘rov yuboradi, await esa javobni kutadi. Javobda kod bo‘ladi: 200 — hammasi joyida, 404 — bu manzilda hech narsa yo‘q. Tarmoq uzilsa, javob umuman kelmaydi va fetch xato beradi. Uni catch so‘zi bilan ushlab, odamga nima bo‘lganini aytasan.',
    ],
    `const reply = await fetch("/songs");
const songs = await reply.json();`,
    [
      makeChoice(
        'Ilova API orqali Buxoroda necha daraja ekanini so‘radi. Server nima yuboradi?',
        ['{"temp": 31}', '<p>31</p>', 'let temp = 31;', 'temp: 31px;'],
        0,
        'API orqali JSON formatidagi ma’lumot keladi. <p>31</p> esa sahifaning bir bo‘lagi, sahifani ilovaning o‘zi chizadi.',
      ),
      makeMatch(
        'Har bir yozuv nima deydi?',
        [
          ['GET', '«Qo‘shiqlar ro‘yxatini ber»'],
          ['POST', '«Yangi qo‘shiqni qabul qil»'],
          ['200', '«Hammasi joyida»'],
          ['404', '«Bu yerda hech narsa yo‘q»'],
        ],
        'GET va POST ni brauzer aytadi, 200 va 404 kodlari bilan esa server javob beradi.',
      ),
      makeChoice(
        'Serverda /cats ro‘yxati bor, lekin u hali bo‘sh. Ekranga nima chiqadi?',
        ['200', '404', '0', '/cats'],
        0,
        'Javob kodi so‘rov qanday o‘tganini aytadi, u esa yaxshi o‘tdi: ro‘yxat bor, faqat bo‘sh. 404 bu manzilda hech narsa yo‘qligini bildirardi.',
        `const reply = await fetch("/cats");
console.log(reply.status);`,
        'js',
      ),
      makeTrueFalse(
        'Internet uzildi, fetch javob ololmadi. Bu xatoni catch so‘zi bilan ushlasa bo‘ladi.',
        true,
        'catch bo‘lmasa, odam bo‘sh sahifani ko‘rardi. Endi esa unga «Internetni tekshir» deb yozsa bo‘ladi.',
      ),
      makeInput(
        'Bu ma’lumot qaysi formatda yozilgan: {"name": "Lola"}?',
        ['json', '.json'],
        'Jingalak qavs, qo‘shtirnoqdagi kalit va ikki nuqta — bu JSON.',
        'to‘rtta harf',
      ),
    ],
    'js',
  ),
]);

/**
 * Unlike the two units above, this one passes a third argument: closing takeaways, one per lesson
 * and in lesson order, so adding or moving a lesson means updating that list. Backticks inside the
 * single-quoted paragraphs are literal characters around code words. The hosting lesson leaves out
 * the language argument because its sample is a plain listing. Build exercises take the correct
 * tokens in order, then the decoys: git switch -c search, with commit and -m left over. The grid
 * gap counts columns, not rows: six pictures in repeat(3, 1fr) make two rows, while repeat(2, 1fr)
 * would make three.
 */
const siteUnit = makeUnit(
  'Sahifadan saytgacha',
  [
    makeLesson(
      'Flexbox va Grid',
      [
        '`display: flex` elementlarni bir qatorga teradi. Qator bo‘ylab ularni `justify-content` suradi, qatorga ko‘ndalang `align-items` tekislaydi. `flex-direction: column` esa qatorni tik ustunga aylantiradi. Menyu, sayt tepasi, tugmalar flex bilan yasaladi.',
        '`display: grid` joyni ustun va qatorlarga bo‘ladi. Ustunlar ulush bilan yoziladi: `1fr 2fr` — ikki ustun, ikkinchisi ikki barobar keng. `repeat(3, 1fr)` — uchta bir xil ustun. Oraliqni `gap` beradi. Galereya va tovar kartochkalari shunday teriladi.',
      ],
      `.cards {
  display: grid;
  grid-template-columns: repeat(3, 1fr);
  gap: 16px;
}
.toolbar {
  display: flex;
  justify-content: space-between;
  align-items: center;
}`,
      [
        makeChoice(
          'display: flex qatorida uchta tugma chapda turibdi. Ularni o‘rtaga nima suradi?',
          ['justify-content: center', 'align-items: center', 'justify-content: space-between', 'flex-direction: column'],
          0,
          'justify-content qator bo‘ylab suradi. align-items: center esa tugmalarni faqat tepaga yoki pastga surardi.',
        ),
        makeGap(
          'Oltita rasmni ikki qatorga ter, hammasining eni bir xil bo‘lsin',
          `grid-template-columns:
  ___;`,
          ['repeat(3, 1fr)', 'repeat(2, 1fr)', 'repeat(6, 1fr)', '1fr 2fr 1fr'],
          0,
          'Bu yerda qator emas, ustun sanaladi: har qatorda uchta rasm turadi. Ikkita ustun bo‘lsa, uchta qator chiqardi.',
          true,
        ),
        makeMatch(
          'Qaysi xossa nimani o‘zgartiradi?',
          [
            ['justify-content', 'qator bo‘ylab joylashuvni'],
            ['align-items', 'qatorga ko‘ndalang joylashuvni'],
            ['flex-direction', 'yotiq qatormi yoki tik ustunmi'],
            ['gap', 'elementlar orasidagi oraliqni'],
          ],
          'Qator bo‘ylab — justify, ko‘ndalang — align. Eng ko‘p adashtiriladigan juftlik shu.',
        ),
        makeTrueFalse(
          'Ustunlar 2fr 1fr deb yozilgan. Birinchisi ikkinchisidan ikki barobar keng.',
          true,
          'fr — bo‘sh joyning ulushi: birinchisiga ikki ulush, ikkinchisiga bitta ulush tegdi.',
        ),
        makeChoice(
          'Tugmalar display: flex bilan bir qatorda. Ularni qanday qilib ostma-ost terasan?',
          ['flex-direction: column', 'justify-content: center', 'align-items: flex-end', 'justify-content: space-between'],
          0,
          'column «ustun» degani. Qolgan yozuvlarda tugmalar bitta qatorda qolaveradi.',
        ),
        makeBuild(
          'Qatorni yig‘: kartochkalar yonma-yon tursin',
          ['display:', 'flex;'],
          ['block;', 'gap:'],
          'flex elementlarni yonma-yon qo‘yadi. block bo‘lsa, har bir kartochka yangi qatordan boshlanadi.',
          {
            code: true,
          },
        ),
      ],
      'css',
    ),
    makeLesson(
      'Brauzer xotirasi',
      [
        '`localStorage` — saytning brauzerdagi xotirasi. `setItem("theme", "dark")` qiymatni nomi bilan saqlaydi, `getItem("theme")` oladi, `removeItem` o‘chiradi. Saqlangan yozuv ertaga ham turadi. `sessionStorage` esa varaq yopilsa, hammasini unutadi.',
        'Ikkalasida ham faqat matn turadi: 5 sonini solsang, `"5"` qaytadi. `JSON.stringify` obyektni matnga aylantiradi, `JSON.parse` — matnni yana obyektga. Parol va kirish kaliti bu yerga solinmaydi: ularni sahifadagi istalgan skript o‘qiydi.',
      ],
      `const game = { level: 7 };
const text = JSON.stringify(game);
localStorage.setItem("game", text);
const saved = localStorage.getItem("game");
console.log(JSON.parse(saved).level); // 7`,
      [
        makeChoice(
          'Buyurtma varaq yopilguncha tursin, qayta yuklansa ham. Uni qayerga saqlaysan?',
          ['sessionStorage', 'localStorage', 'const order', 'console.log'],
          0,
          'sessionStorage varaq ochiq turguncha eslab turadi. localStorage buyurtmani ertaga ham saqlardi, const esa qayta yuklashdayoq yo‘qoladi.',
        ),
        makeTrueFalse(
          'localStorage dagi parol himoyada: uni sahifadagi skriptlar o‘qiy olmaydi.',
          false,
          'Shu sahifaning istalgan skripti o‘qiydi, hatto unga kirib olgan begonasi ham.',
        ),
        makeGap(
          'saved ichida savat matn bo‘lib turibdi. Uni yana ro‘yxatga aylantir',
          'const cart = JSON.___(saved);',
          ['parse', 'stringify', 'setItem', 'log'],
          0,
          'parse matnni o‘qib, ma’lumotni qaytaradi. stringify teskarisini qiladi: ma’lumotni matnga aylantiradi.',
          true,
        ),
        makeChoice(
          'localStorage ga ovoz balandligi yozildi: avval 7, keyin 5. getItem nima qaytaradi?',
          ['"5"', '5', '"7"', '7'],
          0,
          'Yangi qiymat eskisining o‘rniga yoziladi. Bu yerda faqat matn turadi, shuning uchun 5 emas, "5" qaytdi.',
        ),
        makeMulti(
          'localStorage da nimani bemalol saqlasa bo‘ladi?',
          ['Saytda tanlangan til', 'Kitob haqidagi chala sharh', 'Akkauntning paroli', 'Bank kartasining raqami'],
          [0, 1],
          'Til va chala sharhdan hech kimga zarar yo‘q. Parol bilan karta raqamini esa begona skript o‘g‘irlashi mumkin.',
        ),
        makeMatch(
          'Har bir buyruq nima qiladi?',
          [
            ['setItem', 'qiymatni saqlaydi'],
            ['getItem', 'qiymatni oladi'],
            ['removeItem', 'qiymatni o‘chiradi'],
            ['JSON.stringify', 'obyektdan matn yasaydi'],
          ],
          'Set — qo‘y, get — ol, remove — olib tashla. stringify esa obyektni saqlashga tayyorlaydi.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'Git: jamoada ishlash',
      [
        'Git loyihaning tarixini saqlaydi. `git add` o‘zgarishlarni tanlaydi, `git commit` ularni izohli surat qilib yozib qo‘yadi. Kommit hozircha faqat sening kompyuteringda. `git push` uni serverga yuboradi, jamoa o‘sha yerda ko‘radi.',
        'Yangi ish alohida tarmoqda (branch) qilinadi: `git switch -c menu` menu tarmog‘ini yaratib, unga o‘tadi. Asosiy tarmoq bu paytda ishlayveradi. Tayyor bo‘ldimi? Pull request och: hamkasblar o‘zgarishlarni o‘qiydi va hammasi joyida bo‘lsa, asosiy tarmoqqa qo‘shadi.',
      ],
      `git switch -c menu
git add .
git commit -m "Yangi menyu"
git push -u origin menu`,
      [
        makeOrder(
          'Sahifani o‘zgartirding va jamoaga ko‘rsatmoqchisan. Buyruqlarni tartib bilan ter',
          ['git add .', 'git commit -m "New menu"', 'git push'],
          'Avval tanlanadi, keyin yozib qo‘yiladi, so‘ng yuboriladi. Faqat tayyor kommitni yuborsa bo‘ladi.',
        ),
        makeChoice(
          'Tayyor menyu serverda, o‘z tarmog‘ida turibdi. U asosiy tarmoqqa qanday o‘tadi?',
          ['Pull request ochasan', 'Tarmoqni serverga yuborasan', 'Menyuni kommit qilasan', 'Menyuga tarmoq ochasan'],
          0,
          'Pull requestda hamkasblar menyuni tekshirib, asosiy tarmoqqa qo‘shadi. Tarmoq ochilgan, kommit qilingan, serverga ham yuborilgan.',
        ),
        makeInput(
          'Kommitlarni serverga yuborish uchun qaysi so‘z kerak: git …?',
          ['push', 'git push'],
          'push «itar» degani: kommitlar kompyuteringdan serverga ketadi.',
          'bitta so‘z',
        ),
        makeTrueFalse(
          'Temur samolyotda, internetsiz kommit qildi. Jamoa uni git push dan keyin ko‘radi.',
          true,
          'Kommitga internet kerak emas, u kompyuterda saqlanadi. Internet uni yuborish uchun kerak.',
        ),
        makeMatch(
          'Har bir so‘zning ma’nosini top',
          [
            ['kommit', 'loyihaning izohli surati'],
            ['tarmoq (branch)', 'asosiysidan alohida ish joyi'],
            ['pull request', 'o‘zgarishlarni ko‘rib, qabul qilishni so‘rash'],
            ['git add', 'suratga tushadigan o‘zgarishlarni tanlash'],
          ],
          'Kommitlar tarmoqda yig‘iladi, pull request esa ularni asosiysiga qo‘shishni so‘raydi.',
        ),
        makeBuild(
          'Buyruqni yig‘: search tarmog‘ini yarat va unga o‘t',
          ['git', 'switch', '-c', 'search'],
          ['commit', '-m'],
          'switch tarmoqqa o‘tkazadi, -c (create) esa avval uni yaratadi.',
          { code: true },
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Sayt internetga chiqadi',
      [
        'Sayt hammada ochilishi uchun fayllari xostingga qo‘yiladi. Xosting — kechayu kunduz ishlaydigan server. Domen — saytning nomi: `orvix.example`. DNS — internetning manzillar kitobi: nomga qarab server raqamini topadi. Yangi yozuv hammaga darrov yetib bormaydi, ba’zan bir kun ketadi.',
        'HTTPS brauzer bilan sayt orasidagi hamma narsani shifrlaydi. Buning uchun saytga sertifikat kerak, Let’s Encrypt markazi uni bepul beradi. Faqat tayyor fayllardan (HTML, CSS, JavaScript) iborat sahifalarni statik saytlar xostingida saqlasa bo‘ladi, ko‘pincha bu ham bepul.',
      ],
      `Domen: kafe.orvix.example
DNS: kafe → 203.0.113.10
Server: xosting, site papkasi
Sertifikat: Let’s Encrypt`,
      [
        makeMatch(
          'Har bir so‘zning ma’nosini top',
          [
            ['domen', 'saytning nomi'],
            ['DNS', 'nomga qarab server raqamini topadi'],
            ['xosting', 'sayt fayllari turadigan joy'],
            ['sertifikat', 'aloqani shifrlash uchun kerak'],
          ],
          'Ism, manzillar kitobi, uy va qulf: saytga to‘rttasi ham kerak.',
        ),
        makeTrueFalse(
          'Domen bir soat oldin yangi serverga ulandi. Ba’zilarda hali eski sayt ochilishi mumkin.',
          true,
          'DNS’dagi yangi yozuv internetga asta-sekin tarqaladi. Tuzatadigan narsa yo‘q, ozgina kutish kerak.',
        ),
        makeChoice(
          'Kafe sayti egasining noutbukida turadi va har kecha yo‘qolib qoladi. Kafega nima kerak?',
          ['Xosting', 'Domen', 'Sertifikat', 'DNS’dagi yozuv'],
          0,
          'Noutbuk o‘chiq bo‘lsa ham, xosting ishlayveradi. Domen va DNS’dagi yozuv esa faqat unga yo‘l ko‘rsatadi.',
        ),
        makeOrder(
          'https://orvix.example ni ochyapsan. Brauzer qadamlarini tartib bilan ter',
          ['DNS’dan server raqamini so‘raydi', 'O‘sha serverga ulanadi', 'Uning sertifikatini tekshiradi', 'Sahifani oladi'],
          'Raqamni bilmasa, qayerga borishni bilmaydi. Sahifani esa aloqa himoyalangandan keyingina so‘raydi.',
        ),
        makeChoice(
          'Kino sayti http://, taksiniki https://. Ochiq Wi-Fi’da qaysi parolni o‘qib olsa bo‘ladi?',
          ['Faqat kinonikini', 'Faqat taksinikini', 'Ikkalasini ham', 'Hech birini'],
          0,
          'http:// bo‘lsa, yo‘lda hech narsa shifrlanmaydi, parolni shu Wi-Fi’dagi boshqalar ham ko‘radi. Taksi paroli yashirin: u yerda https:// bor.',
        ),
        makeInput(
          'Sertifikatni bepul beradigan markaz nomida qaysi so‘z yetishmayapti: Let’s …?',
          ['Encrypt', 'Let’s Encrypt', 'Lets Encrypt'],
          'Let’s Encrypt «Keling, shifrlaymiz» degani. Uning sertifikatlarini avtomatik uzaytirish mumkin.',
          'bitta so‘z',
        ),
      ],
    ),
  ],
  [
    'Flexbox elementlarni qatorga teradi, Grid joyni qator va ustunlarga bo‘ladi.',
    'localStorage matnni ertaga ham eslaydi, lekin sirlar joyi u yer emas.',
    'Yangi ishni alohida tarmoqda (branch) qil, push bilan yubor, pull requestda ko‘rsat.',
    'Saytga xosting, domen, DNS’dagi yozuv va sertifikat kerak.',
  ],
);

/**
 * Check numeric answers against their samples when editing either: ages 14, 12 and 17 pass >= 12,
 * so the length is 3 at index 1; Promise.all takes max(2, 3) = 3 seconds, plus 4 for the map gives
 * 7, against 9 in sequence. The reduce question passes undefined for the hint so that its code
 * lands in the next position; dropping it would shift the code into the hint. Multiple answers are
 * index lists, so [0, 1, 3] leaves out option 2. In the sorting exercise each number points into
 * the bucket labels, so swapping the labels would reverse the answers.
 */
const deeperUnit = makeUnit(
  'JavaScript: chuqurroq',
  [
    makeLesson(
      'map, filter va reduce',
      [
        '`map` har bir elementdan yangisini yasaydi: `[1, 2].map((n) => n * 10)` natijasi — `[10, 20]`. `filter` faqat sharti bajarilganlarini qoldiradi. Ikkalasi yangi massiv qaytaradi, eskisi o‘zgarmaydi.',
        '`reduce` butun massivdan bitta qiymat yig‘adi, masalan, summa: `(sum, n) => sum + n` sonlarni navbat bilan qo‘shadi. Oxirida hisob nimadan boshlanishi yoziladi, odatda `0`. Bu son yozilmasa, bo‘sh massiv xato beradi.',
      ],
      `const orders = [
  { price: 30, paid: true },
  { price: 90, paid: false },
  { price: 20, paid: true },
];
const total = orders
  .filter((order) => order.paid)
  .map((order) => order.price)
  .reduce((sum, price) => sum + price, 0);
console.log(total); // 50`,
      [
        makeChoice(
          'Ekranga nima chiqadi?',
          ['[3, 4, 5]', '[2, 4, 6]', '[1, 2, 3]', '[1, 4, 9]'],
          0,
          'map har bir songa ikki qo‘shib, yangi massiv yig‘adi. Har biri ikkiga ko‘paytirilsa, [2, 4, 6] chiqardi.',
          `const nums = [1, 2, 3];
console.log(nums.map((n) => n + 2));`,
          'js',
        ),
        makeChoice(
          'Filmga 12 yoshdan boshlab kiritishadi. Ekranga nima chiqadi?',
          ['1', '3', '2', '4'],
          1,
          '14, 12 va 17 yoshlilar kiradi: >= belgisi «katta yoki teng» degani. > bo‘lganda 12 yoshli uyda qolardi.',
          `const ages = [9, 14, 12, 17];
const guests = ages
  .filter((age) => age >= 12);
console.log(guests.length);`,
          'js',
        ),
        makeTrueFalse(
          'prices.map() chegirmali narxlarni hisobladi. Endi prices ning o‘zida ham yangi narxlar.',
          false,
          'map yangi massiv qaytaradi. Eski narxlar joyida, ularni ustidan chizib ko‘rsatsa ham bo‘ladi.',
        ),
        makeGap(
          'Ro‘yxatda faqat 100 dan arzon narxlarni qoldir',
          'prices.___((n) => n < 100)',
          ['filter', 'find', 'some', 'map'],
          0,
          'filter — elak: sharti bajarilganlarning hammasini o‘tkazadi. find esa faqat birinchi shunday narxni olardi.',
          true,
        ),
        makeMatch(
          'Qaysi ishni nima bilan qilasan?',
          [
            ['map', 'har bir sonni ikkiga ko‘paytirish'],
            ['filter', 'faqat yangi kitoblarni qoldirish'],
            ['reduce', 'hamma narxni qo‘shish'],
            ['length', 'kitoblarni sanash'],
          ],
          'map har biridan yangisini yasaydi, filter tanlaydi, reduce bittaga yig‘adi, length esa sanaydi.',
        ),
        makeInput(
          'Ekranga nima chiqadi? Faqat sonni yoz',
          ['8'],
          'Hisob noldan boshlandi, reduce uchala sonni qo‘shdi: 0 + 3 + 1 + 4.',
          undefined,
          `const stars = [3, 1, 4];
const total = stars
  .reduce((sum, n) => sum + n, 0);
console.log(total);`,
        ),
        makeChoice(
          'Savat bo‘sh. `[].reduce((sum, n) => sum + n, 0)` qanday summa beradi?',
          ['undefined', '[]', '0', 'null'],
          2,
          'Qo‘shadigan son yo‘q, shuning uchun boshlang‘ich qiymat qaytdi. Oxiridagi nolsiz xato chiqardi.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'async va await',
      [
        'JavaScript bir vaqtda bitta ish qiladi. Uzoq ishni — so‘rovni yoki taymerni — brauzerga topshirib, o‘zi davom etadi. So‘rovga javob o‘rniga darrov promise, ya’ni va’da oladi. Keyin bu va’da yo bajariladi, yo xato bilan tugaydi.',
        '`async` so‘zli funksiya ichida `await` va’dani kutadi, sahifa esa qotib qolmaydi. Xatoni `try` va `catch` ushlaydi. Lekin 404 javobi `fetch` uchun xato emas: `reply.ok` ni tekshir. Bir-biriga bog‘liq bo‘lmagan so‘rovlarni birga yubor: `Promise.all` hammasini kutadi.',
      ],
      `async function loadSongs() {
  try {
    const reply = await fetch("/songs");
    if (!reply.ok) throw new Error("Kod " + reply.status);
    return await reply.json();
  } catch (error) {
    console.log("Qo‘shiqlar yuklanmadi:", error.message);
    return [];
  }
}`,
      [
        makeChoice(
          'Harflar qaysi tartibda chiqadi?',
          ['B, C, A', 'A, B, C', 'A, C, B', 'B, A, C'],
          0,
          'Taymer nol soniya kutsa ham, avval butun kod tugashini kutadi. Shuning uchun A oxirida chiqadi.',
          `setTimeout(() => {
  console.log("A");
}, 0);
console.log("B");
console.log("C");`,
          'js',
        ),
        makeTrueFalse(
          'Funksiya await bilan serverni kutyapti. Sahifadagi tugmalar bu paytda ishlayveradi.',
          true,
          'Faqat shu funksiya kutadi. Brauzer esa sahifaning qolgan qismi bilan band.',
        ),
        makeGap(
          'Server javobini kut',
          'const news = ___ fetch("/news");',
          ['await', 'async', 'catch', 'try'],
          0,
          'await — «kutib tur». async bu yerda emas, ichida kutiladigan funksiyaning oldida yoziladi.',
          true,
        ),
        makeChoice(
          'Ob-havo (2 s) va yangilik (3 s) Promise.all da, keyin xarita (4 s). Jami necha soniya?',
          ['7', '9', '6', '4'],
          0,
          'Ob-havo bilan yangiliklar bir vaqtda keladi: bu 3 soniya, xaritaga yana 4 soniya ketadi. Hammasi navbat bilan 9 soniya bo‘lardi.',
        ),
        makeChoice(
          'fetch so‘roviga server 404 kodi bilan javob berdi. Dasturda nima bo‘ladi?',
          ['Javob keladi, reply.ok — false', 'Javob keladi, reply.ok — true', 'Javob kelmaydi, catch ishlaydi', 'Javob kelmaydi, await kutaveradi'],
          0,
          'Server javob berdi, demak, fetch uchun hammasi joyida. Shuning uchun reply.ok alohida tekshiriladi.',
        ),
        makeOrder(
          'Sahifa qo‘shiqlarni yuklayapti. Qadamlarni tartib bilan ter',
          ['fetch so‘rov yuboradi', 'await javobni kutadi', 'Skript reply.ok ni tekshiradi', 'Qo‘shiqlar sahifada chiqadi'],
          'Faqat kelgan narsani tekshirsa, faqat tekshirilganini ko‘rsatsa bo‘ladi.',
        ),
        makeMulti(
          'Avtobusda internet goh bor, goh yo‘q. Ilova buzilmasligi uchun nima yordam beradi?',
          [
            'So‘rov xatosini catch bilan ushlash',
            'Ko‘rsatishdan oldin reply.ok ni tekshirish',
            'Javobni kutmaslik: await ni olib tashlash',
            '«Qayta urinish» tugmasini chiqarish',
          ],
          [0, 1, 3],
          'await bo‘lmasa, o‘zgaruvchida javob emas, va’da turadi va ishlab turgan narsa ham buziladi.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'Sahifadagi begona kod',
      [
        'XSS — sahifaga begona kod kirib olishi. U ko‘pincha mehmonlar yozgan matnda keladi: sharhda, ismda, sahifa manzilida. `innerHTML` bunday kodni ishga tushiradi, `textContent` esa oddiy harf qilib ko‘rsatadi. Yana bir gap: kodingni hamma ko‘radi, unga maxfiy kalit yozma.',
        'Ikkinchi himoya ham bor. `Content-Security-Policy` (CSP) sarlavhasida skriptlar qayerdan olinishi yoziladi, boshqasini brauzer ishga tushirmaydi. Saytga kirganingni cookie eslab turadi. `HttpOnly` uni skriptlardan yashiradi, `Secure` HTTPS’siz tarmoqqa chiqarmaydi.',
      ],
      `const review = '<img src="x" onerror="alert(1)">';

// Xavfli: begona kod ishlaydi
box.innerHTML = review;

// Xavfsiz: oddiy matn ko‘rinadi
box.textContent = review;`,
      [
        makeChoice(
          'Sahifaga begona skript kirib oldi. Kirish cookie’sini undan nima yashiradi?',
          ['HttpOnly', 'textContent', 'HTTPS', 'innerHTML'],
          0,
          'HttpOnly belgili cookie’ni hech qaysi skript o‘qiy olmaydi. textContent begona kodni kiritmagan bo‘lardi, lekin u allaqachon sahifada.',
        ),
        makeTrueFalse(
          'Sayt HTTPS’da ishlaydi, shuning uchun begona sharhdagi kod unda ishlamaydi.',
          false,
          'HTTPS brauzer bilan sayt orasidagi yo‘lni qo‘riqlaydi. Sharh esa allaqachon saytning ichida.',
        ),
        makeMatch(
          'Har bir yozuv nima qiladi?',
          [
            ['innerHTML', 'matndagi teglarni ishga tushiradi'],
            ['textContent', 'teglarni harf qilib ko‘rsatadi'],
            ['CSP', 'kimning skripti ishlashini hal qiladi'],
            ['HttpOnly', 'cookie’ni skriptlardan yashiradi'],
          ],
          'Birinchi himoya — textContent. U biror joyda esdan chiqsa, CSP va HttpOnly yordam beradi.',
        ),
        makeMulti(
          'Qaysi matn sahifaga begona kod olib kirishi mumkin?',
          ['Xaridorning sharhi', 'Begona profildagi ism', 'Sahifa manzilidagi so‘zlar', 'O‘z HTML’ingda yozilgan sarlavha'],
          [0, 1, 2],
          'Begona odam yozishi mumkin bo‘lgan hamma narsa matn qilib qo‘yiladi. Hatto ism ham: unga ham teg sig‘adi.',
        ),
        makeGap(
          'CSP qoidasini to‘ldir: skriptlar faqat o‘z saytingdan olinsin',
          'script-src ___',
          ["'self'", "'none'", 'maps.example', "'self' maps.example"],
          0,
          'self — «o‘ziniki». maps.example qo‘shilsa, begona skriptlar ham kirardi, none esa o‘zingnikini ham taqiqlardi.',
          true,
        ),
        makeChoice(
          'Pullik xarita xizmatining kaliti script.js ichiga yozib qo‘yildi. Uni kim ko‘ra oladi?',
          ['Saytga kirgan istalgan odam', 'Faqat kodni yozgan odam', 'Faqat fayl turgan server', 'Faqat akkauntiga kirganlar'],
          0,
          'Brauzer script.js faylini to‘liq yuklab oladi, uni ochib o‘qisa bo‘ladi. Sirlar joyi — server.',
        ),
        makeSort(
          'name — mehmon kiritgan ism. U qayerda xavfsiz qo‘yilgan?',
          ['Xavfsiz', 'Xavfli'],
          [
            ['box.textContent = name', 0],
            ['box.innerHTML = name', 1],
            ['box.outerHTML = name', 1],
            ['box.innerText = name', 0],
          ],
          'Xossa nomida HTML so‘zi bo‘lsa, teglar ishlab ketadi. Text bo‘lsa, ular harfligicha qoladi.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'Hammaga qulay va tez',
      [
        'Kimdir saytni sichqonchasiz, faqat klaviatura bilan ochadi, kimdir uni tinglaydi. Haqiqiy `<button>` tugmasi ikkalasida ham ishlaydi, `<div>` esa yo‘q. Rasmga `alt` kerak: unda nima tasvirlangani yoziladi. Matnga esa kontrast kerak: ochiq fonda to‘q harf yoki aksincha.',
        'Tezlik uchta son bilan o‘lchanadi. LCP — asosiy narsa qachon ko‘ringani, INP — sahifa bosishga qanchada javob bergani, CLS — hamma narsa qanchalik sakragani. `width` va `height` yozilgan yengil rasmlar yordam beradi, `loading="lazy"` esa uzoqdagilarini keyinga qoldiradi.',
      ],
      `<!-- Yomon: bu tugma emas -->
<div onclick="buy()">Sotib olish</div>
<img src="cap.jpg">

<!-- Yaxshi -->
<button onclick="buy()">Sotib olish</button>
<img src="cap.jpg" alt="Ko‘k kepka"
  width="400" height="300" loading="lazy">`,
      [
        makeChoice(
          '«Savatga solish»ga klaviatura bilan yetib bo‘lmayapti: u <div>. Qaysi teg kerak?',
          ['<button>', '<a>', '<label>', '<h2>'],
          0,
          '<button> ni klaviatura darrov topadi, Enter esa bosadi. <a> tegi boshqa sahifaga olib o‘tadi.',
        ),
        makeMatch(
          'Har biri qaysi savolga javob beradi?',
          [
            ['LCP', 'Asosiy narsa tez ko‘rinadimi?'],
            ['INP', 'Sahifa bosishga tez javob beradimi?'],
            ['CLS', 'Sahifadagi narsalar sakramaydimi?'],
            ['alt', 'Bu rasmda nima bor?'],
          ],
          'LCP, INP va CLS sahifaning tezligi va tinchligini o‘lchaydi, alt esa rasmni ko‘rmaydiganlarga kerak.',
        ),
        makeTrueFalse(
          'Rasm yuklandi va matn pastga sakradi. Rasmda width va height bo‘lsa, yordam berardi.',
          true,
          'Brauzer o‘lchamni bilsa, joyni oldindan qoldiradi va matn surilmaydi.',
        ),
        makeGap(
          'Rasm faqat odam unga yetib kelganda yuklansin',
          '<img ___ src="map.png">',
          ['loading="lazy"', 'fetchpriority="high"', 'width="600"', 'alt=""'],
          0,
          'lazy — «dangasa»: rasm kerak bo‘lguncha kutib turadi. fetchpriority="high" esa, aksincha, uni shoshirardi.',
          true,
        ),
        makeChoice(
          'Sahifani tinglayotgan xaridorga qaysi alt yordam beradi?',
          ['Oq yulduzli ko‘k kepka', 'Tovarning chiroyli rasmi', 'cap-final-2.jpg', 'Kattalashtirish uchun bos'],
          0,
          'alt rasmning o‘rnini bosadi, shuning uchun unda nima borligini aytadi. «Tovarning rasmi» esa har qanday suratga mos.',
        ),
        makeMulti(
          'Rasmli sahifa sekin ochilyapti. Uni nima tezlashtiradi?',
          ['Rasmlarni siqish', 'Keraksiz skriptlarni olib tashlash', 'Ekrandan katta rasm qo‘yish', 'Uzoqdagi rasmlarni keyin yuklash'],
          [0, 1, 3],
          'Birdaniga qancha kam yuklansa, shuncha tez. Katta rasmning ortiqcha nuqtalari ekranda baribir ko‘rinmaydi.',
        ),
        makeChoice(
          'Qora fondagi to‘q kulrang harflar quyoshda ko‘rinmayapti. Nima yordam beradi?',
          ['Harflarni ochroq qilish', 'Harflarni to‘qroq qilish', 'Fonni to‘q kulrang qilish', 'Ingichkaroq shrift olish'],
          0,
          'Kontrast kerak, ya’ni harf bilan fon farq qilishi kerak. Kulrang fon bu farqni yana kamaytirardi.',
        ),
      ],
      'html',
    ),
  ],
  [
    'map har biridan yangisini yasaydi, filter tanlaydi, reduce bitta qiymatga yig‘adi.',
    'await javobni kutadi, reply.ok va catch tekshiruvini esa sen yozasan.',
    'Mehmonlar matnini textContent orqali qo‘y.',
    'Haqiqiy tugma, rasm tavsifi va yengil fayllar hammaga kerak.',
  ],
);

/**
 * Array order sets the unit sequence, and later units lean on earlier ones: fetch, catch and
 * textContent are introduced in scriptUnit before deeperUnit returns to them for async code and
 * foreign markup, and Flexbox and Grid appear in pageUnit before siteUnit goes into detail. This
 * line has to stay below the four unit constants, since reading a const before its initialiser has
 * run throws a ReferenceError and the import would reject. The id matches the web key in the
 * loader map. The Course annotation makes the compiler check the object here rather than where it
 * is used.
 */
const course: Course = { id: 'web', units: [pageUnit, scriptUnit, siteUnit, deeperUnit] };

/**
 * The uz loader calls import('./uz'), which resolves to the module namespace, so the course is
 * reached through its default property. Turning this into a named export would leave default
 * undefined for a caller that reads it. The import is cached by the module system, so repeated
 * loads yield this same object, and a change made to it by one caller would be seen by the others.
 */
export default course;
