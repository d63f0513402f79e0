/*
 * Supplies the explanatory prose for a web programming course at two depths, in Russian, Uzbek and
 * English. The easy texts lean on everyday comparisons, while the deep ones go over the same
 * topics with more exact terms, limits and practical advice. Both lists run in the same topic
 * order, from how a page reaches the browser through markup, styling, scripting and data to
 * security, accessibility and speed. The whole literal is passed once to the imported helper when
 * the module loads, and whatever that call returns is the default export, so importers receive the
 * helper's result and not the nested object written here.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Entries carry no id or title, so position alone pairs the two depths: index 4 is variables and
 * functions under easy, and data types and variable scope under deep. Insert, remove or move a
 * topic in both lists together, or every later pair slips by one. Each entry holds two paragraphs
 * per language, with matching content at the same index, so a changed fact such as the 600px limit
 * needs editing in ru, uz and en alike. Backticks inside these single-quoted strings are literal
 * characters that set off code terms, and apostrophes are typographic because a straight one would
 * end the string.
 */
export default transposeOverlay({
  easy: [
    {
      ru: [
        'Сайт похож на дом. HTML — стены, двери и окна: что на странице есть. CSS — краска и обои: как она выглядит. JavaScript — электричество: нажмёшь на кнопку, и что-то произойдёт.',
        'Страница живёт на сервере — далёком компьютере, который никогда не спит. Ты набираешь адрес, браузер просит у сервера страницу, тот присылает файлы и картинки, и всё собирается у тебя на экране.',
      ],
      uz: [
        'Sayt uyga o‘xshaydi. HTML — devor, eshik va derazalar, ya’ni sahifada nima borligi. CSS — bo‘yoq va gulqog‘oz, ya’ni ko‘rinishi. JavaScript — elektr: tugmani bossang, nimadir ishlab ketadi.',
        'Sahifa serverda turadi. Server — uzoqdagi, hech uxlamaydigan kompyuter. Sen manzilni yozasan, brauzer serverdan sahifani so‘raydi, server fayl va rasmlarni yuboradi, ekraningda esa hammasi yig‘iladi.',
      ],
      en: [
        'A website is like a house. HTML is the walls, doors and windows: what is on the page. CSS is the paint and wallpaper: how it looks. JavaScript is the electricity: press a button, and something happens.',
        'The page lives on a server, a faraway computer that never sleeps. You type the address, the browser asks the server for the page, the server sends files and pictures, and it all comes together on your screen.',
      ],
    },
    {
      ru: [
        'Элемент — коробка с крышкой. Тег `<p>` её открывает, внутри лежит текст, а `</p>` закрывает. Забудешь закрыть — в коробку может попасть и то, что стоит дальше. `<h1>` — главный заголовок.',
        'Тег говорит, что это за вещь: `<button>` — кнопка, `<nav>` — меню, `<a>` — ссылка. Куда ведёт ссылка, написано в `href`. По тегам страницу понимает даже программа, которая читает её вслух.',
      ],
      uz: [
        'Element — qopqoqli quti. `<p>` tegi uni ochadi, ichida matn turadi, `</p>` esa yopadi. Yopish esdan chiqsa, keyingi narsalar ham qutiga tushib qolishi mumkin. `<h1>` — bosh sarlavha.',
        'Teg elementning nima ekanini aytadi: `<button>` — tugma, `<nav>` — menyu, `<a>` — havola. Havola qayerga olib borishi `href` da yozilgan. Sahifani o‘qib beradigan dastur ham teglarga qarab tushunadi.',
      ],
      en: [
        'An element is a box with a lid. The tag `<p>` opens it, the text goes inside, and `</p>` closes it. Forget to close it, and what comes next may fall into the box too. `<h1>` is the main heading.',
        'A tag says what a thing is: `<button>` is a button, `<nav>` a menu, `<a>` a link. Where the link leads is written in `href`. Tags help even a program that reads the page aloud.',
      ],
    },
    {
      ru: [
        'CSS — гардероб страницы. Сначала говоришь, кого одеть: `p` — все абзацы, `.sale` с точкой — всё, где написано `class="sale"`. Потом — во что: `color` красит буквы, а `background` — фон.',
        'Элемент — подарок в коробке. Мягкая бумага внутри — это `padding`, место между коробками — `margin`. Строчка `border-box` значит: бумага поместится внутри, и коробка шире не станет.',
      ],
      uz: [
        'CSS — sahifaning kiyim javoni. Avval kimni kiyintirasan: `p` — hamma xatboshi, nuqtali `.sale` — `class="sale"` yozilganlar. Keyin nima kiydirasan: `color` harfni, `background` fonni bo‘yaydi.',
        'Element — qutidagi sovg‘a. Ichidagi yumshoq qog‘oz — `padding`, qutilar orasidagi joy — `margin`. `border-box` qatori «qog‘oz ichkariga sig‘sin» deydi, quti kengaymaydi.',
      ],
      en: [
        'CSS is the page’s wardrobe. First you say who gets dressed: `p` is every paragraph, `.sale` with a dot is everything marked `class="sale"`. Then you say how: `color` paints the letters, `background` what is behind them.',
        'An element is a present in a box. The soft paper inside is `padding`, and the space between boxes is `margin`. The line `border-box` means that the paper fits inside, so the box gets no wider.',
      ],
    },
    {
      ru: [
        'Хорошая страница тянется, как резинка. `max-width: 100%` значит «не шире своего места», `50%` — половина места. Flexbox ставит карточки в один ряд, Grid — в строки и столбцы.',
        '`@media` — условие для экрана. `max-width: 600px` — экран в 600 точек или меньше, как у телефона. `min-width: 600px` — наоборот, 600 или шире. Подходит экран — правила работают.',
      ],
      uz: [
        'Yaxshi sahifa rezinkadek cho‘ziladi. `max-width: 100%` — «o‘z joyidan keng bo‘lma», `50%` — joyning yarmi. Flexbox kartochkalarni bir qatorga, Grid qator va ustunlarga teradi.',
        '`@media` — ekranga qo‘yilgan shart. `max-width: 600px` — eni 600 nuqta yoki undan tor, telefondagidek. `min-width: 600px` — aksincha, 600 yoki undan keng. Ekran mos kelsa, qoidalar ishlaydi.',
      ],
      en: [
        'A good page stretches like a rubber band. `max-width: 100%` means “no wider than your place”, and `50%` is half of the space. Flexbox puts cards in one line, Grid in rows and columns.',
        '`@media` is a condition for the screen. `max-width: 600px` is a screen of 600 dots or less, like a phone. `min-width: 600px` is the opposite, 600 or more. If the screen fits, the rules work.',
      ],
    },
    {
      ru: [
        'Переменная — коробка с именем. `let` — открытая: что внутри, можно менять. `const` — закрытая. А функция — это команды под одним именем. Они ждут, пока её не позовут.',
        '`if` значит «если»: команда сработает, только когда условие верно. Знак `>` — «больше». А `===` сравнивает строго: число 5 и текст `"5"` в кавычках для него разные.',
      ],
      uz: [
        'O‘zgaruvchi — nomi yozilgan quti. `let` — ochiq quti: ichidagini almashtirsa bo‘ladi. `const` — yopig‘i. Funksiya esa bitta nom ostidagi buyruqlar. Ular chaqirishingni kutadi.',
        '`if` «agar» degani: buyruq faqat shart bajarilsa ishlaydi. `>` belgisi — «katta». `===` esa qattiqqo‘l: 5 soni bilan qo‘shtirnoqdagi `"5"` matni uning uchun har xil.',
      ],
      en: [
        'A variable is a box with a name. `let` is an open box: you can change what is inside. `const` is a closed one. A function is a set of commands under one name, and they wait until you call them.',
        '`if` means just that: the command runs only if the condition is true. The sign `>` is “more than”. And `===` is strict: the number 5 and the text `"5"` in quotes are different things to it.',
      ],
    },
    {
      ru: [
        'Внутри браузера страница — дерево, его зовут DOM. Скрипт находит нужную ветку: `querySelector("h1")` — заголовок. Поменяет ветку, и страница сразу станет другой.',
        '`addEventListener` — ухо, которое ждёт события, например `click` — нажатия. Текст меняй через `textContent`: теги в нём останутся буквами. А в `innerHTML` они сработают.',
      ],
      uz: [
        'Brauzer ichida sahifa daraxtga o‘xshaydi, uni DOM deyishadi. Skript kerakli shoxni topadi: `querySelector("h1")` — sarlavha. Shox o‘zgarsa, sahifa ham darrov o‘zgaradi.',
        '`addEventListener` — hodisani kutayotgan quloq. Masalan, `click` — bosish. Matnni `textContent` bilan almashtir: teglar harfligicha qoladi. `innerHTML` esa ularni ishlatib yuboradi.',
      ],
      en: [
        'Inside the browser a page is a tree, called the DOM. A script finds the branch it needs: `querySelector("h1")` is the heading. Change the branch, and the page changes at once.',
        '`addEventListener` is an ear that waits for an event, such as a `click`. Change a text with `textContent`: any tags in it stay plain letters. But `innerHTML` makes the tags work.',
      ],
    },
    {
      ru: [
        'Форма — это анкета. `<input>` — место для ответа, `<label>` — подпись. Если `for` у подписи такой же, как `id` у поля, нажми на подпись, и курсор прыгнет в поле. `type` говорит, что вводить.',
        '`required` не даст отправить пустое поле. Но браузер можно обмануть, поэтому сервер проверяет всё ещё раз. А `preventDefault` просит браузер не перезагружать страницу.',
      ],
      uz: [
        'Forma — so‘rovnoma. `<input>` — javob joyi, `<label>` — yozuvi. Yozuvdagi `for` maydondagi `id` bilan bir xil bo‘lsa, yozuvni bossang, kursor maydonga sakraydi. `type` nima yozishni aytadi.',
        '`required` bo‘sh maydonni yubortirmaydi. Lekin brauzerni aldasa bo‘ladi, shuning uchun server hammasini yana tekshiradi. `preventDefault` esa brauzerga «sahifani qayta yuklama» deydi.',
      ],
      en: [
        'A form is a sheet of questions. `<input>` is a field for the answer, `<label>` its caption. If the label’s `for` is the same as the field’s `id`, a click on the caption puts you in the field. `type` says what to write.',
        '`required` won’t let you send an empty field. But a browser can be tricked, so the server checks everything again. And `preventDefault` asks the browser not to reload the page.',
      ],
    },
    {
      ru: [
        'API — как окошко в кафе: просишь, и тебе выносят заказ. `GET` значит «дай», `POST` — «возьми». Ответ приходит в виде JSON, например `{"temp": 31}`.',
        'Заказ готовят не сразу, поэтому `await` ждёт. Потом сервер говорит код: `200` — «всё получилось», `404` — «такого нет». А пропал интернет — будет ошибка, её поймает `catch`.',
      ],
      uz: [
        'API — kafedagi darcha: so‘raysan, buyurtmangni berishadi. `GET` — «ber», `POST` — «qabul qil». Javob JSON bo‘lib keladi, masalan, `{"temp": 31}`.',
        'Buyurtma darrov tayyor bo‘lmaydi, shuning uchun `await` kutadi. Keyin server kod aytadi: `200` — «hammasi joyida», `404` — «bunaqasi yo‘q». Internet uzilsa, xato chiqadi, uni `catch` ushlaydi.',
      ],
      en: [
        'An API is like the counter in a café: you ask, and they bring your order. `GET` means “give me”, `POST` means “take this”. The order comes as JSON, for example `{"temp": 31}`.',
        'An order takes time, so `await` waits for it. Then the server says a code: `200` is “all went well”, `404` is “we don’t have that”. If the internet is down, there is an error, and `catch` catches it.',
      ],
    },
    {
      ru: [
        '`display: flex` ставит элементы в ряд, как ребят на физкультуре. `justify-content` раздвигает их вдоль ряда, `align-items` двигает поперёк, а `flex-direction: column` строит в столбик.',
        'Grid — доска в клетку. `repeat(3, 1fr)` — три одинаковых столбца, а `2fr` вдвое шире, чем `1fr`. Промежутки между клетками задаёт `gap`.',
      ],
      uz: [
        '`display: flex` elementlarni safdagi bolalardek bir qatorga teradi. `justify-content` qator bo‘ylab suradi, `align-items` — ko‘ndalang, `flex-direction: column` esa tik ustun qiladi.',
        'Grid — katakli taxta. `repeat(3, 1fr)` — uchta bir xil ustun, `2fr` esa `1fr` dan ikki barobar keng. Kataklar orasini `gap` ochadi.',
      ],
      en: [
        '`display: flex` lines elements up like children in a PE lesson. `justify-content` moves them along the line, `align-items` moves them across it, and `flex-direction: column` makes a stack.',
        'Grid is a board of squares. `repeat(3, 1fr)` is three equal columns, and `2fr` is twice as wide as `1fr`. The space between the squares is the `gap`.',
      ],
    },
    {
      ru: [
        '`localStorage` — коробочка с записками в браузере. `setItem` кладёт записку, и завтра она ещё там. `getItem` читает её, `removeItem` выбрасывает. `sessionStorage` — такая же коробочка, но она пустеет, когда закрываешь вкладку. Секреты туда не клади: их прочтёт любой скрипт.',
        'В коробочке лежит только текст: число 5 вернётся как `"5"`. `JSON.stringify` делает из вещи текст, `JSON.parse` — из текста снова вещь.',
      ],
      uz: [
        '`localStorage` — brauzerdagi xatchalar qutisi. `setItem` xatcha soladi, u ertaga ham turadi. `getItem` uni o‘qiydi, `removeItem` tashlab yuboradi. `sessionStorage` ham shunday quti, lekin varaq yopilsa, u bo‘shab qoladi. Sir solma: uni istalgan skript o‘qiydi.',
        'Qutichada faqat matn turadi: 5 soni `"5"` bo‘lib qaytadi. `JSON.stringify` narsani matnga aylantiradi, `JSON.parse` — matnni yana narsaga.',
      ],
      en: [
        '`localStorage` is a little box of notes in the browser. `setItem` puts a note in, and it’s still there tomorrow. `getItem` reads it, `removeItem` throws it away. `sessionStorage` is a box like that too, but it empties when you close the tab. No secrets, please: any script can read them.',
        'The box holds only text: the number 5 comes back as `"5"`. `JSON.stringify` turns a thing into text, and `JSON.parse` turns the text back into a thing.',
      ],
    },
    {
      ru: [
        'Git — машина времени. `git add` выбирает, что войдёт в кадр, а коммит — это фото проекта с подписью. Оно только у тебя, пока `git push` не отправит его на сервер.',
        'Ветка — место, где можно пробовать что угодно и ничего не сломать. `git switch -c` создаёт ветку и переходит в неё. Получилось? Открой пул-реквест: друзья проверят и примут работу.',
      ],
      uz: [
        'Git — vaqt mashinasi. `git add` nimani suratga olishni tanlaydi, kommit — loyihaning izohli surati. `git push` serverga yubormaguncha u faqat senda turadi.',
        'Tarmoq (branch) — hech narsani buzmay, xohlaganingni sinaydigan joy. `git switch -c` tarmoq yaratib, unga o‘tadi. Bo‘ldimi? Pull request och: do‘stlaring ishingni ko‘rib, qabul qiladi.',
      ],
      en: [
        'Git is a time machine. `git add` picks what to photograph, and a commit is the photo of your project, with a few words on it. You alone have it until `git push` sends it to the server.',
        'A branch is a place where you can try anything and break nothing. `git switch -c` makes a branch and takes you there. Did it work? Open a pull request: your friends check the work and accept it.',
      ],
    },
    {
      ru: [
        'Файлы сайта лежат на хостинге. Он не спит, а простым страницам хватит бесплатного. Домен — имя сайта: orvix.example. DNS по имени подскажет номер сервера, но новую запись узнают не сразу.',
        'Адрес начинается с https? Значит, связь зашифрована. Для этого у сайта есть сертификат, и браузер проверит его раньше, чем возьмёт страницу. Бесплатно сертификаты даёт Let’s Encrypt.',
      ],
      uz: [
        'Sayt fayllari uxlamaydigan xostingda turadi, oddiy sahifaga bepul xosting yetadi. Domen — sayt nomi: orvix.example. DNS nomga qarab server raqamini aytadi, yangi yozuvni esa hamma darrov bilmaydi.',
        'Manzil https bilan boshlanganmi? Demak, aloqa shifrlangan. Buning uchun saytda sertifikat bor, brauzer uni sahifani olishdan oldin tekshiradi. Sertifikatni Let’s Encrypt bepul beradi.',
      ],
      en: [
        'A site’s files need hosting, a computer that never sleeps; free hosting will do for simple pages. A domain is the site’s name, like orvix.example. DNS is the address book with the server’s number. Its news travels slowly.',
        'Does the address start with https? Then the connection is encrypted. The site has a certificate for this, and the browser checks it before it takes the page. Let’s Encrypt gives certificates away for free.',
      ],
    },
    {
      ru: [
        '`map` — машина: каждое число входит в неё и выходит новым. `filter` — сито: остаётся только подходящее. Старый список не меняется, а сколько в списке всего, скажет `length`.',
        '`reduce` — копилка: складывает числа по одному и отдаёт одну сумму. В конце пишут, сколько лежало в копилке вначале. Класть нечего — столько и останется.',
      ],
      uz: [
        '`map` — mashina: har bir son kirib, yangi bo‘lib chiqadi. `filter` — elak: faqat mos kelgani qoladi. Eski ro‘yxat o‘zgarmaydi, unda nechta narsa borligini `length` aytadi.',
        '`reduce` — pul qutisi: sonlarni bittalab qo‘shib, bitta summa beradi. Oxirida qutida avvaldan qancha borligi yoziladi. Soladigan narsa bo‘lmasa, o‘shancha qoladi.',
      ],
      en: [
        '`map` is a machine: every number goes in and comes out new. `filter` is a sieve: only what you want stays. The old list doesn’t change, and `length` tells how many things are in it.',
        '`reduce` is a money box: it adds up numbers one by one and gives you one total. The last number in the brackets is how much was in the box before. If nothing goes in, that is what you get back.',
      ],
    },
    {
      ru: [
        'Пицца едет, а ты пока играешь. Так и JavaScript: долгое дело отдаёт браузеру, делает остальное, а потом возвращается. `await` — подождать пиццу. Страница при этом не замирает.',
        'Промис — чек: потом будет пицца или ошибка. Ошибку ловит `catch`. «Такого нет» — это тоже ответ, поэтому смотри в `reply.ok`. Два заказа сразу едут столько, сколько самый долгий.',
      ],
      uz: [
        'Pitsa yo‘lda, sen esa o‘ynab turibsan. JavaScript ham shunday: uzoq ishni brauzerga beradi, qolganini tugatadi, keyin qaytadi. `await` — pitsani kutish. Sahifa bu paytda qotmaydi.',
        'Promise — chek: keyin yo pitsa keladi, yo xato, xatoni `catch` ushlaydi. «Bunaqasi yo‘q» ham javob, shuning uchun `reply.ok` ga qara. Ikki buyurtmani birga bersang, eng sekinini kutasan, xolos.',
      ],
      en: [
        'The pizza is on its way, and you play meanwhile. JavaScript does the same: it gives a long job to the browser, finishes the rest and then comes back. `await` is waiting for the pizza. The page doesn’t freeze.',
        'A promise is a receipt: later there is a pizza or an error, and `catch` catches the error. “We don’t have that” is an answer too, so look at `reply.ok`. Two orders at once take as long as the slower one.',
      ],
    },
    {
      ru: [
        'В отзыве или в имени может прятаться чужой код. `innerHTML` его запустит — всё равно что дать чужому ключи от дома. `textContent` покажет просто буквы. Чужой текст вставляй только так.',
        'HTTPS стережёт дорогу, а не отзывы. CSP — список тех, чьи скрипты можно запускать. `HttpOnly` прячет от скриптов cookie, твой пропуск на сайт. А код страницы видят все: секретам там не место.',
      ],
      uz: [
        'Sharh yoki ism ichida begona kod yashirinishi mumkin. `innerHTML` uni ishga tushiradi, bu begonaga uy kalitini berishdek gap. `textContent` harf qilib ko‘rsatadi. Begona matnni faqat shunday qo‘y.',
        'HTTPS yo‘lni qo‘riqlaydi, sharhni emas. CSP — skripti ishlay oladiganlar ro‘yxati. `HttpOnly` cookie’ni, saytga kirish chiptangni skriptlardan yashiradi. Sahifa kodini hamma ko‘radi: sir yozma.',
      ],
      en: [
        'A review or a name can hide a stranger’s code. `innerHTML` runs it, which is like giving a stranger your house keys. `textContent` shows plain letters. Always show other people’s text that way.',
        'HTTPS guards the road, not the reviews. CSP is a list of whose scripts may run. `HttpOnly` hides the cookie, your pass to the site, from scripts. Everybody can read a page’s code: no secrets there.',
      ],
    },
    {
      ru: [
        'Кто-то не видит экран, и страницу ему читают вслух. Кто-то жмёт клавиши вместо мыши. Им нужны настоящие кнопки, слова о картинке (alt) и буквы намного темнее или светлее фона.',
        'Быстрый сайт — как быстрый лифт. Помогают лёгкие картинки. LCP — скоро ли видно главное, INP — скоро ли ответит кнопка, CLS — не прыгает ли страница. Чтобы не прыгала, у фото пишут размеры.',
      ],
      uz: [
        'Kimdir ekranni ko‘rmaydi, unga sahifani ovoz chiqarib o‘qishadi. Kimdir sichqoncha o‘rniga klaviaturani bosadi. Ularga haqiqiy tugma, rasm haqida so‘z (alt) va fondan ajralib turgan harf kerak.',
        'Tez sayt — tez lift. Yengil rasmlar yordam beradi. LCP — asosiysi tez ko‘rinadimi, INP — tugma tez javob beradimi, CLS — sahifa sakramaydimi. Sakramasligi uchun rasmning o‘lchami yoziladi.',
      ],
      en: [
        'Some people can’t see the screen, and the page is read to them. Some press keys instead of using a mouse. They need real buttons, words for pictures (alt) and letters much darker or lighter than the page.',
        'A fast site is like a fast lift. Small picture files help. LCP: does the main thing appear soon? INP: does a button respond quickly? CLS: does everything stay in its place? It does if photos have their sizes written down.',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Сначала браузер узнаёт у DNS адрес сервера, открывает защищённое соединение и просит страницу по HTTP. Из HTML он строит DOM, из CSS — дерево стилей, а вместе они дают дерево отрисовки. Обычный скрипт останавливает разбор HTML, с атрибутом `defer` он ждёт своей очереди.',
        'HTML готовят на сервере при каждом запросе, заранее при сборке или прямо в браузере. Это не то же самое, что деление на фронтенд и бэкенд. Скорость страницы учитывают и поисковики. А всё, что прислал браузер, можно подделать, поэтому сервер проверяет каждый запрос.',
      ],
      uz: [
        'Brauzer avval DNS’dan server manzilini so‘raydi, himoyalangan aloqa ochadi va HTTP orqali sahifani so‘raydi. HTML’dan DOM, CSS’dan uslublar daraxti quriladi, ikkalasidan chizish daraxti chiqadi. Oddiy skript HTML o‘qilishini to‘xtatib turadi, `defer` atributi bo‘lsa, navbatini kutadi.',
        'HTML’ni har bir so‘rovda serverda tayyorlasa, oldindan yig‘ib qo‘ysa yoki brauzerning o‘zida tuzsa bo‘ladi. Buni frontend va backendga bo‘linish bilan adashtirmang. Sahifa tezligini qidiruv tizimlari ham hisobga oladi. Brauzer yuborgan hamma narsani soxtalashtirsa bo‘ladi, shuning uchun server har bir so‘rovni tekshiradi.',
      ],
      en: [
        'First the browser asks DNS for the server’s address, opens a secure connection and requests the page over HTTP. HTML becomes the DOM, CSS a tree of styles, and both together the render tree. An ordinary script stops the reading of HTML; with the `defer` attribute it waits for its turn.',
        'HTML can be made on the server for each request, in advance by a build, or in the browser. That is not the same as the split between front end and back end. Search engines take speed into account too. And whatever a browser sends can be forged, so the server checks every request.',
      ],
    },
    {
      ru: [
        'Программы чтения с экрана ходят по странице по заголовкам и областям: `<header>`, `<nav>`, `<main>`. Оставьте один `<h1>` и не пропускайте уровни. Картинке с содержанием нужен `alt`, украшению — пустой `alt=""`. Всё, что по нажатию выполняет действие, делайте кнопкой `<button>`, а не `<div>`.',
        'Язык страницы указывает атрибут `lang`, а поиск показывает `<title>` и `<meta name="description">`. Если ссылка открывает новую вкладку, `rel="noopener"` не даст чужой странице управлять вашей: новые браузеры делают это сами, старые — нет. Ошибки в разметке найдёт валидатор W3C.',
      ],
      uz: [
        'Ekranni o‘qiydigan dasturlar sahifada sarlavhalar va bo‘limlar bo‘ylab yuradi: `<header>`, `<nav>`, `<main>`. Bitta `<h1>` qoldiring, sarlavhalar orasida daraja tashlab ketmang. Ma’noli rasmga `alt` kerak, bezakka — bo‘sh `alt=""`. Bosilganda biror ish qiladigan narsani `<button>` qiling, `<div>` emas.',
        'Sahifa tilini `lang` atributi aytadi, qidiruvda esa `<title>` va `<meta name="description">` ko‘rinadi. Havola yangi varaqda ochilsa, `rel="noopener"` begona sahifaga siznikini boshqartirmaydi: yangi brauzerlar buni o‘zi qiladi, eskilari qilmaydi. Teglardagi xatolarni W3C validatori topadi.',
      ],
      en: [
        'Screen readers move through a page by its headings and regions: `<header>`, `<nav>`, `<main>`. Keep one `<h1>` and skip no levels. A picture with a meaning needs `alt`; decoration gets an empty `alt=""`. Whatever performs an action when pressed should be a `<button>`, not a `<div>`.',
        'The `lang` attribute names the language of the page, while search results show `<title>` and `<meta name="description">`. When a link opens a new tab, `rel="noopener"` keeps the other page from controlling yours; new browsers do so anyway, old ones don’t. The W3C validator finds mistakes in the markup.',
      ],
    },
    {
      ru: [
        'Если правила спорят, побеждает более весомый селектор: id > класс > тег. При равном весе — тот, что ниже. `!important` и длинные цепочки селекторов трудно перебить, поэтому команды договариваются об именах классов. Цвет и шрифт элемент берёт от родителя, отступы и рамку — нет.',
        '`rem` считается от шрифта страницы, `em` — от шрифта элемента, `vw` — от ширины окна. Цвета храните в переменных: `--accent: #4C7DFF`, и тёмная тема поменяет их в одном месте. А `* { box-sizing: border-box; }` ставят в начало почти каждого проекта.',
      ],
      uz: [
        'Qoidalar bir-biriga zid kelsa, og‘irroq selektor yutadi: id > klass > teg. Og‘irligi teng bo‘lsa, pastroqda yozilgani. `!important` va selektorlarning uzun zanjirini yengish qiyin, shuning uchun jamoalar klass nomlari haqida kelishib oladi. Element rang va shriftni ota elementidan oladi, oraliq va ramkani olmaydi.',
        '`rem` sahifa shriftidan, `em` elementning shriftidan, `vw` oyna enidan hisoblanadi. Ranglarni o‘zgaruvchida saqlang: `--accent: #4C7DFF`, shunda qorong‘i mavzu ularni bitta joyda almashtiradi. `* { box-sizing: border-box; }` esa deyarli har bir loyihaning boshida turadi.',
      ],
      en: [
        'When rules disagree, the heavier selector wins: id > class > tag. If they weigh the same, the later one wins. `!important` and long chains of selectors are hard to override, so teams agree on how to name classes. An element inherits colour and font from its parent, but not spacing or borders.',
        '`rem` counts from the font size of the page, `em` from that of the element, `vw` from the width of the window. Keep colours in variables: `--accent: #4C7DFF`, and a dark theme can change them in one place. `* { box-sizing: border-box; }` opens the styles of almost every project.',
      ],
    },
    {
      ru: [
        'Начинайте с телефона: основные стили для узкого экрана, а `min-width` добавляет столбцы широким. Без `<meta name="viewport" content="width=device-width">` телефон покажет уменьшенную страницу для компьютера. Границы выбирайте там, где ломается вёрстка, а не по моделям телефонов.',
        '`clamp(1rem, 4vw, 2rem)` плавно меняет размер букв, `aspect-ratio` держит пропорции, `@container` смотрит на ширину блока, а не экрана, `srcset` даёт телефону картинку поменьше. Кнопке нужно примерно 44 × 44 пикселя. И проверьте сайт на настоящем телефоне с медленной сетью.',
      ],
      uz: [
        'Telefondan boshlang: asosiy uslublar tor ekran uchun yoziladi, keng ekranda esa `min-width` ustun qo‘shadi. `<meta name="viewport" content="width=device-width">` bo‘lmasa, telefon kompyuter sahifasini kichraytirib ko‘rsatadi. Chegarani telefon modeliga emas, sahifa qaysi enda buzilishiga qarab tanlang.',
        '`clamp(1rem, 4vw, 2rem)` harf o‘lchamini silliq o‘zgartiradi, `aspect-ratio` nisbatni saqlaydi, `@container` ekranga emas, blokning eniga qaraydi, `srcset` telefonga kichikroq rasm beradi. Tugmaga taxminan 44 × 44 piksel kerak. Saytni haqiqiy telefonda, sekin internetda ham sinab ko‘ring.',
      ],
      en: [
        'Start with the phone: the basic styles are for narrow screens, and `min-width` adds columns for wide ones. Without `<meta name="viewport" content="width=device-width">` a phone shows a shrunken desktop page. Set the limits where your content breaks, not by models of phones.',
        '`clamp(1rem, 4vw, 2rem)` changes the size of letters smoothly, `aspect-ratio` keeps proportions, `@container` looks at the width of a block instead of the screen, and `srcset` gives phones a smaller picture. A button needs about 44 × 44 pixels. And try the site on a real phone with a slow connection.',
      ],
    },
    {
      ru: [
        'В JavaScript восемь типов данных. Нестрогое сравнение `==` само меняет тип, и `0 == ""` оказывается верным, поэтому пишут `===`. В условии ложью считаются не только `false`, но и `0`, пустая строка, `null`, `undefined` и `NaN`.',
        '`let` и `const` видны только внутри своего блока, старое `var` — во всей функции, даже выше своей строчки, и в новом коде его не пишут. У стрелочной функции нет своего `this`. `map`, `filter` и `reduce` не меняют сам массив. Запись `user?.name` не упадёт, если пользователя нет, а `count ?? 10` подставит десятку вместо `null`, но не вместо нуля.',
      ],
      uz: [
        'JavaScriptda sakkizta ma’lumot turi bor. Yumshoq `==` qiymat turini o‘zi almashtiradi va `0 == ""` rost bo‘lib chiqadi, shuning uchun `===` yoziladi. Shartda faqat `false` emas, `0`, bo‘sh matn, `null`, `undefined` va `NaN` ham yolg‘on hisoblanadi.',
        '`let` va `const` faqat o‘z blokida ko‘rinadi, eski `var` — butun funksiyada, hatto o‘z qatoridan yuqorida ham, yangi kodda uni yozishmaydi. Strelkali funksiyaning o‘z `this` i yo‘q. `map`, `filter` va `reduce` massivning o‘zini o‘zgartirmaydi. `user?.name` foydalanuvchi bo‘lmasa ham xato bermaydi, `count ?? 10` esa `null` o‘rniga o‘n qo‘yadi, nol o‘rniga emas.',
      ],
      en: [
        'JavaScript has eight types of data. The loose comparison `==` converts types by itself, so that `0 == ""` turns out to be true, which is why people write `===`. In a condition not only `false` counts as false, but also `0`, an empty string, `null`, `undefined` and `NaN`.',
        '`let` and `const` are visible only within their block, the old `var` in the whole function, even above its own line, and new code does without it. An arrow function has no `this` of its own. `map`, `filter` and `reduce` leave the array itself alone. `user?.name` doesn’t fail when there is no user, and `count ?? 10` puts ten in the place of `null`, but not of zero.',
      ],
    },
    {
      ru: [
        'Событие всплывает от элемента к его родителям. Поэтому один обработчик на списке заменит сотню на строчках: нажатое лежит в `event.target`, а `closest("li")` найдёт нужную строчку. `preventDefault` отменяет обычное действие браузера, например переход по ссылке. `stopPropagation` останавливает всплытие, но нужен он редко.',
        'Если менять DOM и тут же читать размеры, браузер каждый раз пересчитывает страницу. Сначала всё прочитайте, потом меняйте. То, что ввели люди, вставляйте через `textContent`. Пройдите страницу с клавиатурой, а ARIA добавляйте там, где обычных элементов не хватает.',
      ],
      uz: [
        'Hodisa elementdan uning ota elementlariga ko‘tariladi. Shuning uchun ro‘yxatga qo‘yilgan bitta funksiya qatorlardagi yuztasining o‘rnini bosadi: nima bosilgani `event.target` da turadi, `closest("li")` esa kerakli qatorni topadi. `preventDefault` brauzerning odatdagi ishini, masalan, havolaga o‘tishni bekor qiladi. `stopPropagation` hodisaning ko‘tarilishini to‘xtatadi, uni kam ishlating.',
        'DOM’ni o‘zgartirib, darrov o‘lchamini so‘rasangiz, brauzer sahifani har safar qayta hisoblaydi. Avval hamma o‘lchamlarni o‘qing, keyin o‘zgartiring. Odamlar kiritganini `textContent` orqali qo‘ying. Sahifani klaviatura bilan sinab ko‘ring, ARIA’ni esa oddiy elementlar yetmagan joyda qo‘shing.',
      ],
      en: [
        'Events rise from an element to its parents. So one handler on a list can replace a hundred on its rows: what was pressed is in `event.target`, and `closest("li")` finds the row. `preventDefault` cancels what the browser normally does, such as following a link. `stopPropagation` keeps the event from rising; save it for rare cases.',
        'If you change the DOM and ask for sizes right away, the browser has to lay out the page each time. Read everything first, then change it. Use `textContent` to insert what people typed. Try the page with a keyboard, and add ARIA where ordinary elements aren’t enough.',
      ],
    },
    {
      ru: [
        'Текст ошибки ставьте рядом с полем и связывайте с ним через `aria-describedby`: одного красного цвета мало. `autocomplete="email"` заполнит поле за человека. Не очищайте форму после ошибки, не запрещайте вставлять пароль и не спрашивайте лишнего: короткие формы чаще заполняют до конца.',
        'Проверка в браузере — удобство, а не защита. От поддельных запросов с чужих сайтов (CSRF) спасают токен в форме и cookie с флагом `SameSite`. Пароль отправляйте по HTTPS и методом `POST`: при `GET` он попал бы в адрес, а адреса остаются в истории и журналах сервера.',
      ],
      uz: [
        'Xato matnini maydon yoniga qo‘ying va u bilan `aria-describedby` orqali bog‘lang: qizil rangning o‘zi yetmaydi. `autocomplete="email"` maydonni odam o‘rniga to‘ldiradi. Xatodan keyin formani tozalamang, parolni nusxalab qo‘yishni taqiqlamang, ortiqcha narsa so‘ramang: qisqa formani ko‘proq odam oxirigacha to‘ldiradi.',
        'Brauzerdagi tekshiruv — qulaylik, himoya emas. Begona saytlardan kelgan soxta so‘rovlardan (CSRF) formadagi token va `SameSite` belgili cookie himoya qiladi. Parolni HTTPS va `POST` bilan yuboring: `GET` da u manzilga tushardi, manzillar esa tarixda va server jurnallarida qoladi.',
      ],
      en: [
        'Put the text of an error beside its field and tie the two together with `aria-describedby`: red alone won’t do. `autocomplete="email"` fills in the field for people. Don’t clear the form after a mistake, don’t forbid pasting a password, and don’t ask for more than you need: short forms are finished more often.',
        'Checks in the browser are a convenience, not a protection. Against forged requests from other sites (CSRF) you need a token in the form and a cookie marked `SameSite`. Send passwords over HTTPS and with `POST`: with `GET` they would end up in the address, and addresses stay in histories and server logs.',
      ],
    },
    {
      ru: [
        '`fetch` не считает ошибкой ответ с кодом 404, поэтому проверяйте `reply.ok`, прежде чем читать данные через `reply.json()`. Независимые запросы отправляйте вместе через `Promise.all`, а слишком долгие обрывайте: `AbortSignal.timeout(5000)`. Повторить `GET` или `DELETE` безопасно, а второй `POST` может создать второй заказ.',
        'Ответ с чужого домена скрипт прочитает, только если тот разрешил это заголовком `Access-Control-Allow-Origin`. Ключ входа храните в cookie с флагом `HttpOnly`, а не в `localStorage`. Ответ на `GET` может прийти из кэша; свежий даст параметр `cache: "no-store"`. И покажите человеку все состояния: загрузку, ошибку, пустой список.',
      ],
      uz: [
        '`fetch` 404 kodli javobni xato hisoblamaydi, shuning uchun `reply.json()` bilan ma’lumotni o‘qishdan oldin `reply.ok` ni tekshiring. Bir-biriga bog‘liq bo‘lmagan so‘rovlarni `Promise.all` bilan birga yuboring, juda cho‘zilganini to‘xtating: `AbortSignal.timeout(5000)`. `GET` yoki `DELETE` ni takrorlash xavfsiz, ikkinchi `POST` esa ikkinchi buyurtma yaratishi mumkin.',
        'Begona domen javobini skript faqat `Access-Control-Allow-Origin` sarlavhasi ruxsat bersa o‘qiydi. Kirish kalitini `HttpOnly` belgili cookie’da saqlang, `localStorage` da emas. `GET` javobi keshdan kelishi mumkin; yangisini `cache: "no-store"` parametri beradi. Odamga hamma holatni ko‘rsating: yuklanish, xato, bo‘sh ro‘yxat.',
      ],
      en: [
        '`fetch` raises no error for codes like 404, so check `reply.ok` before you read the data with `reply.json()`. Send independent requests together with `Promise.all`, and cut off the slow ones: `AbortSignal.timeout(5000)`. A repeated `GET` or `DELETE` does no harm, but a second `POST` may create a second order.',
        'A script can read a reply from another domain only if that domain allows it in the header `Access-Control-Allow-Origin`. Keep the sign-in key in a cookie marked `HttpOnly`, not in `localStorage`. A reply to `GET` may come from the cache; the option `cache: "no-store"` gets a fresh one. And show people every state: loading, an error, an empty list.',
      ],
    },
    {
      ru: [
        'У flex две оси, и `flex: 1` делит между элементами свободное место, а `flex-wrap: wrap` переносит лишние на новую строку. Частая ловушка: элемент не сжимается меньше своего содержимого. Помогает `min-width: 0`. Одно измерение — flex, два — grid, а внутри клетки grid часто стоит flex.',
        'Галерея без медиазапросов: `repeat(auto-fit, minmax(200px, 1fr))` само решает, сколько столбцов поместится. `grid-template-areas` рисует макет словами: шапка, меню, содержание. А `place-items: center` ставит содержимое клетки ровно посередине.',
      ],
      uz: [
        'Flexda ikki o‘q bor. `flex: 1` bo‘sh joyni elementlarga bo‘lib beradi, `flex-wrap: wrap` sig‘maganini yangi qatorga o‘tkazadi. Ko‘p uchraydigan tuzoq: element o‘z mazmunidan torroq bo‘la olmaydi. `min-width: 0` yordam beradi. Bir yo‘nalishga flex, ikkitasiga grid, grid katagi ichida esa ko‘pincha flex turadi.',
        'Galereyani ekran shartlarisiz ham tersa bo‘ladi: `repeat(auto-fit, minmax(200px, 1fr))` nechta ustun sig‘ishini o‘zi hal qiladi. `grid-template-areas` maketni so‘z bilan chizadi: tepa, menyu, mazmun. `place-items: center` esa katak ichidagini aynan o‘rtaga qo‘yadi.',
      ],
      en: [
        'Flex has two axes. `flex: 1` shares out the free space, and `flex-wrap: wrap` moves what doesn’t fit to a new line. A common trap is an element that won’t get narrower than its content; `min-width: 0` helps. Use flex for one dimension and grid for two; the cells of a grid often hold a flex of their own.',
        'A gallery without media queries: `repeat(auto-fit, minmax(200px, 1fr))` decides by itself how many columns fit. `grid-template-areas` draws a layout in words: header, menu, content. And `place-items: center` puts what is in a cell exactly in its middle.',
      ],
    },
    {
      ru: [
        'Это хранилище невелико, около 5 МБ на сайт, и пока оно читает или пишет, страница ждёт. Для большего есть IndexedDB. У записей нет срока годности, поэтому храните рядом номер версии и переводите старый формат в новый. `JSON.parse` оборачивайте в `try`: запись могла испортиться.',
        'Любая подключённая библиотека читает то же хранилище, поэтому ключ входа держат в cookie с флагом `HttpOnly`. В приватном окне запись может не сохраниться, и сайт должен работать без неё. Когда данные меняет одна вкладка, остальные узнают об этом из события `storage`.',
      ],
      uz: [
        'Bu xotira katta emas, har saytga taxminan 5 MB, u o‘qib yoki yozib turganda sahifa kutadi. Ko‘prog‘iga IndexedDB bor. Yozuvlarning muddati yo‘q, shuning uchun yoniga versiya raqamini yozing va eski formatni yangisiga o‘tkazing. `JSON.parse` ni `try` ichiga oling: yozuv buzilgan bo‘lishi mumkin.',
        'Ulangan har qanday kutubxona shu xotirani o‘qiydi, shuning uchun kirish kaliti `HttpOnly` belgili cookie’da saqlanadi. Maxfiy oynada yozuv saqlanmasligi mumkin, sayt usiz ham ishlashi kerak. Bitta varaq ma’lumotni o‘zgartirsa, qolganlari buni `storage` hodisasidan biladi.',
      ],
      en: [
        'This memory is small, about 5 MB for a site, and the page stands still while it reads or writes. IndexedDB holds more. Entries never expire, so keep a version number beside them and convert old formats. Wrap `JSON.parse` in a `try`: an entry may be damaged.',
        'Every library on the page can read the same memory, so the sign-in key belongs in a cookie marked `HttpOnly`. In a private window an entry may not be kept, and the site has to work without it. When one tab changes the data, the others learn of it from the `storage` event.',
      ],
    },
    {
      ru: [
        'Коммит хранит состояние всего проекта. Делайте коммиты маленькими, а подпись начинайте с глагола: «Добавить поиск». Зависимости, сборку и файлы с секретами перечислите в `.gitignore`. Если ключ всё же попал в историю, замените его: удалить файл мало.',
        '`git rebase` выпрямляет историю, `git merge` сохраняет её как была. Ветку, с которой работают другие, не переписывайте. `git stash` отложит незаконченную работу, а `git revert` отменит уже отправленный коммит новым коммитом, и история останется целой.',
      ],
      uz: [
        'Kommit butun loyihaning holatini saqlaydi. Kommitlarni kichik qiling, izohida ishning o‘zini ayting: «Qidiruv qo‘shildi». Kutubxonalar, yig‘ilgan fayllar va kalitli fayllar nomini `.gitignore` ga yozing. Kalit baribir tarixga tushib qolsa, uni almashtiring: faylni o‘chirish kamlik qiladi.',
        '`git rebase` tarixni to‘g‘ri chiziqqa aylantiradi, `git merge` boricha saqlaydi. Boshqalar ishlayotgan tarmoqni qayta yozmang. `git stash` chala ishni chetga olib qo‘yadi, `git revert` esa yuborilgan kommitni yangi kommit bilan bekor qiladi, tarix butun qoladi.',
      ],
      en: [
        'A commit stores the state of the whole project. Keep commits small, and begin the message with a verb: “Add search”. In `.gitignore`, list dependencies, builds and files with secrets. If a key got into the history after all, replace it: deleting the file isn’t enough.',
        '`git rebase` straightens the history, `git merge` keeps it as it was. Don’t rewrite a branch that others work with. `git stash` puts unfinished work aside, and `git revert` makes a new commit that undoes one already pushed, so that the history stays whole.',
      ],
    },
    {
      ru: [
        'Сборка превращает исходный код в готовые файлы, а CDN раздаёт их с ближайшего к посетителю сервера. Запись `A` ведёт домен на адрес сервера, `CNAME` — на другое имя. Файлам с хешем в имени ставьте долгий кэш, а HTML — короткий, иначе обновление увидят не все.',
        'Перед запуском проверьте `robots.txt`, `sitemap.xml`, заголовок, описание и картинку для соцсетей. Включите защитные заголовки, автоматическое продление бесплатного сертификата и слежение за тем, что сайт открывается. Статистику собирайте без лишней слежки, а ключи держите в переменных окружения, не в репозитории.',
      ],
      uz: [
        'Yig‘ish jarayoni boshlang‘ich kodni tayyor fayllarga aylantiradi, CDN ularni mehmonga eng yaqin serverdan tarqatadi. `A` yozuvi domenni server manziliga, `CNAME` boshqa nomga olib boradi. Nomida xesh bor fayllarga uzoq kesh, HTML’ga qisqa kesh bering, aks holda yangilanishni ba’zilar ko‘rmay qoladi.',
        'Saytni ochishdan oldin `robots.txt`, `sitemap.xml`, sarlavha, tavsif va ijtimoiy tarmoqlar uchun rasmni tekshiring. Himoya sarlavhalarini yoqing, bepul sertifikat o‘zi yangilanib tursin, sayt ochilib turganini kuzatib boring. Statistikani ortiqcha kuzatuvsiz yig‘ing, kalitlarni repozitoriyda emas, muhit o‘zgaruvchilarida saqlang.',
      ],
      en: [
        'A build turns source code into ready files, and a CDN delivers them from the server nearest to the visitor. An `A` record leads a domain to a server’s address, a `CNAME` to another name. Give files with a hash in their name a long cache time and HTML a short one, or not everybody will see your update.',
        'Before you publish, check `robots.txt`, `sitemap.xml`, the title, the description and the picture for social networks. Switch on security headers, let your free certificate renew itself, and have something check that the site is up. Count visits without needless tracking, and keep keys in environment variables, not in the repository.',
      ],
    },
    {
      ru: [
        'Каждый вызов в цепочке заново проходит массив. На тысяче элементов этого не заметить, на миллионах один цикл быстрее. `find` вернёт первый подходящий элемент, `some` и `every` ответят «да» или «нет». Если `reduce` трудно читать, обычный цикл лучше.',
        '`sort` без подсказки сравнивает числа как текст: в `[10, 9].sort()` десятка останется первой. Нужна функция `(a, b) => a - b`. При этом `sort` меняет сам массив, а `toSorted` из ES2023 возвращает новый. `Object.groupBy` из ES2024 раскладывает элементы по группам.',
      ],
      uz: [
        'Zanjirdagi har bir chaqiruv massivni boshidan aylanib chiqadi. Mingta elementda bilinmaydi, millionlarda bitta sikl tezroq. `find` birinchi mos elementni qaytaradi, `some` va `every` «ha» yoki «yo‘q» deydi. `reduce` ni o‘qish qiyin bo‘lsa, oddiy sikl yaxshiroq.',
        '`sort` o‘z holicha sonlarni matndek solishtiradi: `[10, 9].sort()` da 10 soni 9 dan oldin qolaveradi. Unga `(a, b) => a - b` funksiyasini berish kerak. `sort` massivning o‘zini o‘zgartiradi, ES2023’dagi `toSorted` esa yangisini qaytaradi. ES2024’dagi `Object.groupBy` elementlarni guruhlarga ajratadi.',
      ],
      en: [
        'Every call in a chain walks through the array again. With a thousand elements nobody notices; with millions a single loop is faster. `find` returns the first element that fits, `some` and `every` answer yes or no. If a `reduce` is hard to read, an ordinary loop is better.',
        'Without help, `sort` compares numbers as text: in `[10, 9].sort()` the ten stays first. It needs a function, `(a, b) => a - b`. Besides, `sort` changes the array itself, while `toSorted` from ES2023 returns a new one. `Object.groupBy` from ES2024 puts elements into groups.',
      ],
    },
    {
      ru: [
        'Закончив текущий код, браузер сначала берёт продолжения промисов и только потом таймеры и события. `Promise.all` падает на первой же ошибке, `Promise.allSettled` дожидается всех, `Promise.race` берёт того, кто закончил раньше, а `Promise.any` — первый успех.',
        'Запрос можно отменить через `AbortController`, а срок задать так: `AbortSignal.timeout(5000)`. Об ошибке промиса, которую никто не поймал, браузер сообщит событием `unhandledrejection`. Node.js в таком случае обычно завершает весь процесс, поэтому на сервере ловите каждую.',
      ],
      uz: [
        'Joriy kod tugagach, brauzer avval promise davomlarini, keyingina taymer va hodisalarni oladi. `Promise.all` birinchi xatodayoq yiqiladi, `Promise.allSettled` hammasini kutadi, `Promise.race` eng oldin tugaganini, `Promise.any` esa birinchi muvaffaqiyatlisini oladi.',
        'So‘rovni `AbortController` bilan bekor qilsa bo‘ladi, muddat shunday beriladi: `AbortSignal.timeout(5000)`. Promise’da ushlanmagan xatoni brauzer `unhandledrejection` hodisasi bilan bildiradi. Node.js bunda odatda butun jarayonni tugatadi, shuning uchun serverda har birini ushlang.',
      ],
      en: [
        'When the current code is done, the browser first continues with promises and only then with timers and events. `Promise.all` fails with the first error, `Promise.allSettled` waits for everything, `Promise.race` takes whichever finishes first, and `Promise.any` the first success.',
        'A request can be cancelled with an `AbortController`, and a time limit looks like this: `AbortSignal.timeout(5000)`. The browser reports uncaught promise errors with the event `unhandledrejection`. Node.js normally ends the whole process then, so on a server, catch every error.',
      ],
    },
    {
      ru: [
        'Строгая политика CSP пускает скрипты по одноразовой метке `nonce` или по хешу, а не по списку сайтов. Если людям нужен HTML, чистите его проверенной библиотекой и включите Trusted Types. Директива `frame-ancestors` не даст показать ваш сайт в чужой рамке и обмануть посетителя.',
        'Скрипт с чужого сервера подключайте с атрибутом `integrity`: подменённый файл не запустится. От поддельных запросов защищают флаг `SameSite` и токен в форме. Всё, что попало в сборку фронтенда, открыто каждому, поэтому ключи API держит только сервер.',
      ],
      uz: [
        'Qat’iy CSP skriptlarni saytlar ro‘yxati bo‘yicha emas, bir martalik `nonce` belgisi yoki xesh bo‘yicha kiritadi. Odamlarga HTML kerak bo‘lsa, uni sinalgan kutubxona bilan tozalang va Trusted Types’ni yoqing. `frame-ancestors` saytingizni begona ramkada ko‘rsatishga yo‘l qo‘ymaydi: mehmonni shunday aldashadi.',
        'Begona serverdagi skriptni `integrity` atributi bilan ulang: almashtirilgan fayl ishga tushmaydi. Soxta so‘rovlardan `SameSite` belgisi va formadagi token himoya qiladi. Frontendga tushgan hamma narsa ochiq, shuning uchun API kalitlarini faqat server saqlaydi.',
      ],
      en: [
        'A strict CSP lets scripts in by a one-time `nonce` or by a hash, not by a list of sites. If people must be able to write HTML, clean it with a proven library and switch on Trusted Types. The directive `frame-ancestors` keeps others from showing your site in their frame to trick visitors.',
        'Give a script from somebody else’s server the `integrity` attribute: a replaced file won’t run. A `SameSite` cookie and a token in the form protect against forged requests. Whatever is in your front-end build is open to everybody, so only the server keeps API keys.',
      ],
    },
    {
      ru: [
        'ARIA нужна там, где обычных элементов не хватает: `aria-live` прочитает вслух новое сообщение, `aria-label` назовёт кнопку без надписи. Автоматическая проверка найдёт лишь часть ошибок. Пройдите страницу с клавиатурой и с программой чтения с экрана.',
        'Смотрите на скорость у настоящих посетителей, а не только на своём компьютере. Главную картинку поторопите: `fetchpriority="high"`, и не ставьте ей `loading="lazy"`. Делите код на части, чтобы сразу грузилось только нужное, и уберите тяжёлые чужие скрипты.',
      ],
      uz: [
        'ARIA oddiy elementlar yetmagan joyda kerak: `aria-live` yangi xabarni o‘qib beradi, `aria-label` yozuvsiz tugmaga nom qo‘yadi. Avtomatik tekshiruv xatolarning bir qisminigina topadi. Sahifani klaviatura va ekranni o‘qiydigan dastur bilan aylanib chiqing.',
        'Tezlikni faqat o‘z kompyuteringizda emas, haqiqiy mehmonlarda ham o‘lchang. Asosiy rasmni shoshiltiring: `fetchpriority="high"`, unga `loading="lazy"` qo‘ymang. Kodni bo‘laklarga ajrating, shunda avval faqat kerakligi yuklanadi, og‘ir begona skriptlarni olib tashlang.',
      ],
      en: [
        'ARIA is for what ordinary elements can’t do: `aria-live` reads out a new message, `aria-label` names a button that is only an icon. Automatic tests find just a part of the mistakes. Go through the page with a keyboard and with a screen reader.',
        'Look at the speed that real visitors get, not only at your own. Hurry the main picture along with `fetchpriority="high"`, and don’t give it `loading="lazy"`. Split your code so that only what is needed loads first, and drop heavy scripts from elsewhere.',
      ],
    },
  ],
});
