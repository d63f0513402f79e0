/*
 * Supplies the explanatory prose for a security course at two reading depths, in Russian, Uzbek
 * and English. The whole text is one literal, built when the module loads, passed once through
 * transposeOverlay, and whatever that call returns becomes the default export. Authoring runs
 * depth first, then topic, then language, so the three translations of a topic sit side by side
 * and can be edited together. The entries carry no id or title, so a topic is identified here by
 * its array position alone. The easy texts speak to a child through everyday comparisons, while
 * the deep ones give terms, standards and figures.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Both lists hold twelve entries in the same topic order, and every language holds two paragraphs,
 * so insert, remove or reorder in easy and deep together. Index 7 shows why: easy teaches 3
 * copies, 2 devices, 1 elsewhere, and deep extends that to 3-2-1-1-0. Figures must agree across
 * translations: at deep index 0, 12 × log2(94) ≈ 79 bits and 4 × log2(7776) ≈ 52, while the
 * advised 6 words give about 78. The strings are single-quoted, so apostrophes inside them are the
 * curly ’ and ‘; a straight one would end the string unless escaped.
 */
export default transposeOverlay({
  easy: [
    {
      ru: [
        'Пароль — ключ от твоего тайного штаба. 1234 угадают сразу, твоё имя, день рождения и кличку собаки тоже. Хороший ключ длинный, от 12 символов. Например, смешная фраза: кот-варит-синий-суп-7.',
        'У каждой игры и почты свой ключ: украдут один, другие двери не откроются. Все ключи запомнит менеджер паролей, он и введёт их за тебя. Говорить пароль можно только маме или папе.',
      ],
      uz: [
        'Parol — maxfiy shtabingning kaliti. 1234 ni darrov topishadi, isming, tug‘ilgan kuning va itingning laqabini ham. Yaxshi kalit uzun bo‘ladi: kamida 12 ta belgi. Masalan, kulgili gap: mushuk-oyda-besh-non-yopdi-7.',
        'Har bir o‘yin va pochtaning o‘z kaliti bor: bittasini o‘g‘irlashsa, boshqa eshiklar ochilmaydi. Hamma kalitni parol menejeri eslab qoladi va o‘zi kiritadi. Parolni faqat oyingga yoki dadangga ayt.',
      ],
      en: [
        'A password is the key to your secret hideout. 1234 is guessed at once, and so are your name, your birthday and your dog’s name. A good key is long, at least 12 characters, like a silly sentence: cat-cooks-blue-soup-7.',
        'Every game and mailbox gets its own key. If one is stolen, the other doors stay shut. A password manager remembers all the keys and types them for you. Tell a password only to Mum or Dad.',
      ],
    },
    {
      ru: [
        'У важной двери два замка. Первый открывают паролем, второй — кодом, который приходит только тебе. Вор узнал пароль? Он всё равно останется за дверью! Это двухэтапный вход.',
        'Код тоже секрет: не показывай его друзьям и не говори по телефону. Вместе с родителями поставь второй замок на почту: через неё меняют все пароли. Потом на Telegram, там это облачный пароль. Код из приложения надёжнее, чем из СМС.',
      ],
      uz: [
        'Muhim eshikda ikkita qulf bor. Birinchisini parol ochadi, ikkinchisini faqat senga keladigan kod. O‘g‘ri parolni bilib oldimi? Baribir eshik ortida qoladi! Bu ikki bosqichli kirish.',
        'Kod ham sir: uni do‘stlaringga ko‘rsatma, telefonda aytma. Ota-onang bilan pochtangga ikkinchi qulf os: hamma parol o‘sha yerdan almashtiriladi. Keyin Telegramga ham, u yerda bulutli parol deyiladi. Ilovadagi kod SMS’dagidan ishonchliroq.',
      ],
      en: [
        'An important door has two locks. The password opens the first one, and a code that only you get opens the second. A thief knows your password? He’s still outside! That’s two-step sign-in.',
        'The code is a secret too: don’t show it to friends or say it on the phone. With your parents, put a second lock on your email, where all passwords are reset, and then on Telegram (its cloud password). A code from an app is safer than a text message.',
      ],
    },
    {
      ru: [
        'Фишинг похож на рыбалку: тебе бросают приманку. Кто-то притворяется другом, банком или игрой, чтобы узнать пароль или код. Торопят, обещают приз, дают странную ссылку? Это крючок!',
        'Не нажимай, а покажи сообщение родителям. Друг просит денег? Позвони ему. Игры и банки в сообщениях не спрашивают ни паролей, ни кодов. А настоящий адрес запомни: у Payme это https://payme.uz.',
      ],
      uz: [
        'Fishing baliq oviga o‘xshaydi: senga xo‘rak tashlashadi. Kimdir o‘zini do‘sting, bank yoki o‘yin qilib ko‘rsatib, parol yoki kod so‘raydi. Shoshirishsa, sovrin va’da qilishsa, g‘alati havola berishsa, bu qarmoq!',
        'Havolani bosma, xabarni ota-onangga ko‘rsat. Do‘sting pul so‘rayaptimi? Unga qo‘ng‘iroq qil. O‘yin va banklar xabarda parol yoki kod so‘ramaydi. Haqiqiy manzilni esa bilib ol: Paymeniki https://payme.uz.',
      ],
      en: [
        'Phishing is like fishing: someone throws you bait. They pretend to be a friend, a bank or a game to get your password or code. Do they rush you, promise a prize or send an odd link? That’s the hook!',
        'Don’t tap it. Show it to your parents. A friend asks for money? Call them. Real games and banks never write to ask for passwords or codes. And learn the real address: for Payme, it’s https://payme.uz.',
      ],
    },
    {
      ru: [
        'В программах бывают дырки, и через них лезут вирусы. Обновление — как лекарство: установишь его, и дырка закроется. Телефон просит обновиться? Скажи родителям и соглашайся.',
        'Игры бери только в настоящем магазине приложений и с разрешения родителей. Фонарику нужна вспышка, а не твои сообщения. А блокировка экрана — это замочек: телефон потерялся, но чужой его не откроет.',
      ],
      uz: [
        'Dasturlarda teshikchalar bo‘ladi, viruslar o‘sha yerdan kiradi. Yangilanish doriga o‘xshaydi: o‘rnatsang, teshik yopiladi. Telefon yangilanishni so‘rayaptimi? Ota-onangga ayt va rozi bo‘l.',
        'O‘yinni faqat haqiqiy ilovalar do‘konidan, ota-onang ruxsati bilan ol. Fonar ilovasiga telefon chirog‘i kerak, xabarlaring emas. Ekranga ham qulf qo‘y: telefon yo‘qolsa, begona uni ocholmaydi.',
      ],
      en: [
        'Programs can have holes, and viruses crawl in through them. An update is like medicine: install it, and the hole closes. Does your phone want to update? Tell your parents and say yes.',
        'Get games only from a real app store, and ask your parents first. A torch needs the flash, not your messages. And the screen lock is a little padlock: if your phone gets lost, strangers can’t open it.',
      ],
    },
    {
      ru: [
        'Открытый Wi-Fi в кафе — общий двор: без https там слышны все твои пароли. А Wi-Fi дома — дверь квартиры. Её запирают WPA3, длинный пароль и новый пароль роутера вместо заводского.',
        'VPN — закрытый туннель до своего сервера: со двора не видно, что по нему едет. Но хозяин туннеля видит, куда ты едешь, даже если пускает бесплатно. Поэтому выбирай и включай VPN только с родителями.',
      ],
      uz: [
        'Kafedagi ochiq Wi-Fi umumiy hovlidek: https bo‘lmasa, parollaringni hamma eshitadi. Uydagi Wi-Fi esa uyingning eshigi. Uni WPA3, uzun parol va routerning yangi paroli qulflaydi: zavod paroli qolmasin.',
        'VPN — o‘z serverigacha boradigan yopiq tunnel: ichida nima ketayotgani hovlidan ko‘rinmaydi. Lekin tunnelning egasi qayerga borishingni ko‘radi, tekin o‘tkazsa ham. VPN’ni faqat ota-onang bilan tanla va yoq.',
      ],
      en: [
        'Open Wi-Fi in a café is like a shared yard: without https, everyone hears your passwords. Wi-Fi at home is your front door. Lock it with WPA3, a long password and a new router password in place of the factory one.',
        'A VPN is a closed tunnel to its own server: from the yard, nobody sees what’s inside. But the tunnel’s owner sees where you go, even if he lets you in for free. So choose and use a VPN only with your parents.',
      ],
    },
    {
      ru: [
        'Буква s в https — как запечатанный конверт: по дороге письмо никто не прочтёт. Иногда рядом с адресом рисуют замочек. Но запечатать конверт умеет и мошенник! Поэтому смотри, куда идёт письмо.',
        'Имя сайта стоит прямо перед первой одиночной косой чертой. В payme.uz.prize.example/card это prize.example, а знаменитое имя впереди — ловушка. Безопаснее всего открыть приложение.',
      ],
      uz: [
        'https’dagi s harfi yelimlangan konvertga o‘xshaydi: yo‘lda xatni hech kim o‘qimaydi. Ba’zan manzil yoniga qulfcha chizishadi. Lekin konvertni firibgar ham yelimlay oladi! Shuning uchun xat kimga ketayotganiga qara.',
        'Sayt nomi birinchi yakka qiya chiziqning shundoq oldida turadi. payme.uz.prize.example/card manzilida bu prize.example, boshidagi mashhur nom esa tuzoq. Eng xavfsizi — ilovani ochish.',
      ],
      en: [
        'The s in https is like a sealed envelope: nobody reads the letter on its way. You may see a little padlock beside it. But a scammer can seal an envelope too! So look where the letter is going.',
        'The site’s name is right before the first single slash. In payme.uz.prize.example/card, it’s prize.example, and the famous name in front is a trap. The safest way is to open the app.',
      ],
    },
    {
      ru: [
        'Обманывают не только компьютеры, но и людей. Пишут: «Это твоя игра! Скорее скажи код, а то аккаунт пропадёт». Тебя пугают и торопят, чтобы не было времени подумать.',
        'Стоп! Положи трубку и спроси маму или папу. В банк звонят по номеру с карты, а друзьям — по знакомому номеру. Настоящие игры, банки и учителя не просят паролей, кодов и цифр с обратной стороны карты.',
      ],
      uz: [
        'Faqat kompyuterni emas, odamni ham aldashadi. «Biz o‘yindanmiz! Tez kodni ayt, bo‘lmasa akkaunting yo‘qoladi», deb yozishadi. O‘ylashga vaqting qolmasin deb qo‘rqitib, shoshirishadi.',
        'To‘xta! Go‘shakni qo‘y, oyingdan yoki dadangdan so‘ra. Bankning raqami kartada yozilgan, tanishingning esa o‘zing bilgan raqamiga qo‘ng‘iroq qil. Haqiqiy o‘yin, bank va o‘qituvchi parolni, kodni, karta orqasidagi raqamni so‘ramaydi.',
      ],
      en: [
        'It isn’t only computers that get tricked. People do too. Someone writes: “This is your game! Tell us the code now or you’ll lose your account.” They scare and rush you, so you have no time to think.',
        'Stop! Hang up and ask Mum or Dad. Call a bank on the number on its card, and friends on the number you know. Real games, banks and teachers don’t ask for passwords, codes or the digits on the back of a card.',
      ],
    },
    {
      ru: [
        'Рисунок может порваться, поэтому с него делают копию. С фото и играми так же: всего 3 копии, на 2 разных устройствах, и 1 из них в другом месте, например в облаке. Телефон сломается, а всё вернётся.',
        'Чтобы чужие не подглядывали, данные шифруют: без ключа видна каша. Телефон делает это сам: в Android это называется шифрованием устройства, а iPhone защищает данные код-паролем. В Windows есть BitLocker, в macOS — FileVault. И проверяй иногда, открывается ли твоя копия.',
      ],
      uz: [
        'Rasm yirtilib qolishi mumkin, shuning uchun nusxasini olib qo‘yishadi. Suratlar va o‘yinlarni ham shunday saqla: jami 3 ta nusxa, 2 xil qurilmada, 1 tasi boshqa joyda, masalan, bulutda. Telefon buzilsa ham, hammasi qaytadi.',
        'Begona o‘qiy olmasin deb ma’lumot shifrlanadi: kaliti bo‘lmasa, hech narsani tushunib bo‘lmaydi. Telefon buni o‘zi qiladi: Androidda bu qurilmani shifrlash deyiladi, iPhone esa ma’lumotni kod-parol bilan himoyalaydi. Windowsda BitLocker, macOS’da FileVault bor. Nusxang ochilyaptimi, ba’zan tekshirib tur.',
      ],
      en: [
        'A drawing can tear, so it’s good to have a copy. It’s the same with photos and games: 3 copies in all, on 2 different devices, and 1 somewhere else, such as online. If your phone breaks, you get it all back.',
        'To keep strangers from peeking, data is encrypted: without the key, it’s a jumble. Phones do it themselves: Android calls it device encryption, and an iPhone protects its data with the passcode. Windows has BitLocker, and macOS has FileVault. And check now and then that your copy opens.',
      ],
    },
    {
      ru: [
        'Менеджер паролей — сейф, где лежат ключи от всех дверей. Ты помнишь только один главный код: длинный, из случайных слов. А поддельному сайту сейф ключа не даст, даже если тот похож на настоящий.',
        'Ключ доступа — это вход по пальцу или лицу. Секрет живёт в телефоне, на сайте его нет, и красть там нечего. Подделать такой вход мошенник не может. А где остался пароль, пусть будет и второй замок.',
      ],
      uz: [
        'Parol menejeri — hamma eshikning kaliti turadigan seyf. Sen faqat bitta asosiy parolni eslab qolasan: uzun, tasodifiy so‘zlardan tuzilgan. Soxta saytga seyf kalit bermaydi, haqiqiysiga o‘xshasa ham.',
        'Kirish kaliti bo‘lsa, barmog‘ing yoki yuzing bilan kirasan. Uning siri telefoningda turadi, saytda yo‘q, demak, u yerdan o‘g‘irlab bo‘lmaydi. Firibgar bunday kirishni soxtalashtirolmaydi. Parol qolgan joyda ikkinchi qulf ham tursin.',
      ],
      en: [
        'A password manager is a safe with the keys to every door. You remember just one main code: a long one, made of random words. The safe gives no key to a fake site, even if it looks like the real one.',
        'A passkey lets you in with your finger or face. The secret lives in your phone, not on the site, so there’s nothing to steal there. A scammer can’t fake it. And where there’s still a password, keep the second lock.',
      ],
    },
    {
      ru: [
        'Иногда сайт взламывают, и пароли утекают к плохим людям. Те пробуют их на других сайтах: это подстановка паролей. Поэтому везде нужен свой: украденный ключ откроет только одну дверь, и замок в ней сменят. Утекла ли твоя почта, видно на haveibeenpwned.com: туда вводят только её адрес.',
        'Аккаунт ведёт себя странно, или кто-то пишет друзьям от твоего имени? Сразу скажи родителям. Вместе смените пароль, выгоните чужих и поставьте второй замок. Проверьте, не пересылает ли почта письма чужому, и предупредите друзей.',
      ],
      uz: [
        'Ba’zan saytni buzib, parollarni olib ketishadi va boshqa saytlarda terib ko‘rishadi. Buni o‘g‘irlangan parolni sinash deyishadi. Hamma joyda parol har xil bo‘lsa, o‘g‘irlangan kalit bitta eshikni ochadi, qulfini almashtirasan. Pochtang ham sizib chiqqanmi, faqat manzilini haveibeenpwned.com saytiga yozib ko‘r.',
        'Akkaunting g‘alati ishlayaptimi, sen yozmagan xatlar ketganmi? Darrov ota-onangga ayt. Birga parolni almashtiring, begonalarni chiqaring, ikkinchi qulf osing. Pochta xatlarni begonaga uzatmayaptimi, tekshiring va do‘stlaringni ogohlantir.',
      ],
      en: [
        'Sometimes bad people break into a site and steal its passwords. Then they try them on other sites: that’s credential stuffing. So use a different password everywhere: a stolen key opens only one door, and you change its lock. To see if your email has leaked, type just its address on haveibeenpwned.com.',
        'Is your account acting strangely, or are there messages you never sent? Tell your parents at once. Together, change the password, throw the strangers out and add a second lock. Check that your mail isn’t being forwarded to a stranger, and warn your friends.',
      ],
    },
    {
      ru: [
        'Игры ставь только из магазина приложений, а не по ссылке из чата. Файл .apk — это программа, даже если его назвали открыткой. Внутри может быть вирус. Не открывай, а позвони тому, кто прислал.',
        'Игра хочет читать СМС или видеть контакты? Спроси родителей, зачем ей это. Опасны и «специальные возможности»: с ними она видит экран и нажимает за тебя. А с правами администратора её даже не удалить. С «Поиском устройства» потерянный телефон зазвонит, даже если звук выключен, и его можно заблокировать.',
      ],
      uz: [
        'O‘yinni faqat ilovalar do‘konidan o‘rnat, chatdagi havoladan emas. APK fayl — dastur, nomi «tabriknoma» bo‘lsa ham. Ichida virus bo‘lishi mumkin. Ochma, yuborgan odamga qo‘ng‘iroq qil.',
        'O‘yin SMS yoki kontaktlarni so‘rayaptimi? Bu unga nega kerakligini ota-onangdan so‘ra. «Maxsus imkoniyatlar» ham xavfli: ilova ekraningni ko‘radi va o‘rningga o‘zi bosadi. Administrator huquqini olgan ilovani o‘chirib ham bo‘lmaydi. «Qurilmani topish» esa yo‘qolgan telefonni ovozi o‘chiq bo‘lsa ham jiringlatadi, qulflay oladi ham.',
      ],
      en: [
        'Get games only from the app store, not from links in chats. An APK file is a program, even if it’s called a greeting card. There may be a virus inside. Don’t open it. Call the person who sent it.',
        'Does a game want your messages or contacts? Ask your parents why. “Accessibility” is dangerous too: the game then sees your screen and taps for you. With administrator rights, it can’t even be deleted. And device finding makes a lost phone ring, even on silent, and can lock it.',
      ],
    },
    {
      ru: [
        'Код из СМС — ключ от твоего дома. Его не говорят никому, даже если звонит «банк». Чтобы прислать тебе деньги, хватит номера карты. Просят код, три цифры с карты или плату за приз? Это обман.',
        'Торопят? Клади трубку и зови взрослых: они позвонят в банк по номеру с карты. Деньги уже ушли? Первым делом карту блокируют. А если связь пропала только у тебя, номер мог уйти на чужую SIM-карту.',
      ],
      uz: [
        'SMS kod — uyingning kaliti. Uni hech kimga, «bank» qo‘ng‘iroq qilsa ham aytma. Senga pul yuborish uchun karta raqami yetadi. Kodni, kartadagi uch raqamni yoki sovrin uchun pul so‘rashsa, bu aldov.',
        'Shoshirishyaptimi? Go‘shakni qo‘y va kattalarni chaqir: ular kartada yozilgan bank raqamini teradi. Pul ketib qoldimi? Avval karta bloklanadi. Faqat senda aloqa yo‘qolsa, raqaming begona SIM-kartaga o‘tgan bo‘lishi mumkin.',
      ],
      en: [
        'A code in a text message is the key to your home. Tell nobody, even if “the bank” calls. To send you money, people need only the card number. They want the code, three digits or a fee for a prize? It’s a scam.',
        'Someone rushes you? Hang up and get a grown-up to call the bank on its own number. Money gone? First, get the card blocked. And if only your phone has no signal, your number may have moved to another SIM card.',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Стойкость пароля измеряют энтропией: 12 случайных символов из 94 печатных дают около 79 бит, а 4 слова Diceware из списка в 7776 слов — около 52, поэтому для важных аккаунтов берите 6 слов. Это верно только для случайного выбора: фраза, придуманная в уме, гораздо слабее.',
        'Проверьте свою почту на haveibeenpwned.com. Хороший сервис хранит не пароль, а его медленный хеш с солью (bcrypt, Argon2), и узнать по нему пароль не может даже сам сервис. Если сайт присылает вам ваш пароль открытым текстом, он хранит его небезопасно.',
      ],
      uz: [
        'Parolning kuchi entropiya bilan o‘lchanadi. Klaviaturadagi 94 ta belgidan tasodifiy tanlangan 12 tasi 79 bitga yaqin, 7776 so‘zli Diceware ro‘yxatidan olingan 4 ta so‘z 52 bitga yaqin beradi. Shuning uchun muhim akkauntga 6 ta so‘z oling. Hisob faqat tasodifiy tanlaganda to‘g‘ri: o‘zingiz o‘ylab topgan gap ancha zaif.',
        'Pochtangizni haveibeenpwned.com saytida tekshirib ko‘ring. Yaxshi servis parolning o‘zini emas, uning «tuz» qo‘shilgan sekin xeshini (bcrypt, Argon2) saqlaydi: undan parolni servisning o‘zi ham bilib ololmaydi. Sayt xatda parolingizning o‘zini yuborsa, demak, uni xavfsiz saqlamayapti.',
      ],
      en: [
        'Password strength is measured as entropy: 12 random characters out of the 94 printable ones give about 79 bits, and 4 Diceware words from a list of 7776 about 52, so take 6 words for important accounts. That holds only for random choices: a phrase you made up yourself is far weaker.',
        'Look your email address up on haveibeenpwned.com. A good service doesn’t store a password but a slow, salted hash of it (bcrypt, Argon2), which even the service can’t turn back. If a site sends you your own password in plain text, it isn’t storing it safely.',
      ],
    },
    {
      ru: [
        'Приложение вычисляет код из общего с сайтом секрета и текущего времени (TOTP), поэтому код меняется каждые 30 секунд и обходится без связи. Выше всех стоят ключи доступа (FIDO2): они привязаны к сайту, и фишинговая страница их не перехватит.',
        'Сразу сохраните коды восстановления в менеджере паролей или на бумаге: без них, потеряв телефон, можно навсегда потерять и аккаунт. Главная слабость СМС — перевыпуск SIM-карты (SIM swap), когда номер жертвы обманом переводят на SIM-карту мошенника.',
      ],
      uz: [
        'Ilova kodni ikki narsadan hisoblab chiqaradi: sayt bilan o‘rtadagi sirdan va hozirgi vaqtdan (TOTP). Shuning uchun kod har 30 soniyada yangilanadi va aloqasiz ham ishlaydi. Eng ishonchlisi — kirish kalitlari (FIDO2): ular saytga bog‘langan, fishing sahifasi ularni tutib ololmaydi.',
        'Tiklash kodlarini darrov parol menejeriga yoki qog‘ozga saqlab qo‘ying: ular bo‘lmasa, telefon bilan birga akkauntdan ham butunlay ayrilib qolishingiz mumkin. SMS’ning eng zaif joyi — SIM swap, ya’ni jabrlanuvchining raqamini aldov bilan firibgarning SIM-kartasiga o‘tkazish.',
      ],
      en: [
        'An authenticator app works the code out from a secret it shares with the site and from the time (TOTP), so the code changes every 30 seconds and needs no signal. Passkeys (FIDO2) rank highest: they are bound to the site, so a phishing page can’t capture them.',
        'Save the recovery codes at once, in your password manager or on paper. Without them, losing your phone can mean losing the account for good. The chief weakness of text messages is the SIM swap, in which the victim’s number is moved by deception to the scammer’s SIM card.',
      ],
    },
    {
      ru: [
        'Целевой фишинг (spear phishing) готовят под одного человека, по соцсетям и прошлым утечкам. Поддельный сайт может сразу передавать настоящему ваш пароль и код 2FA, и от такого посредника лучше всего спасают ключи доступа и адрес, набранный вручную.',
        'Поддельный домен выдают русская «а» вместо латинской, буквы rn вместо m, лишние поддомены (bank.example.login.example принадлежит login.example) и короткие ссылки, за которыми не видно адреса. Уведомление проверяйте в приложении самого сервиса.',
      ],
      uz: [
        'Nishonli fishing (spear phishing) bitta odamga moslab tayyorlanadi: firibgar uning ijtimoiy tarmoqdagi sahifalarini va ilgari sizib chiqqan ma’lumotlarini o‘rganadi. Soxta sayt parolingizni va 2FA kodingizni shu zahoti haqiqiysiga uzatishi mumkin, bunday vositachidan eng yaxshi himoya — kirish kaliti va qo‘lda terilgan manzil.',
        'Soxta domenni lotincha «a» o‘rnidagi kirillcha harf, m o‘rnidagi rn, ortiqcha subdomenlar (bank.example.login.example aslida login.example egasiniki) va manzilini yashirgan qisqa havolalar fosh qiladi. Bildirishnomani servisning o‘z ilovasida tekshiring.',
      ],
      en: [
        'Spear phishing is tailored to one person, using social networks and earlier leaks. A fake site can pass your password and 2FA code straight on to the real one. The best protection from such a go-between is a passkey or an address you type yourself.',
        'What gives a fake domain away: a Cyrillic letter that looks like a Latin one, rn instead of m, extra subdomains (bank.example.login.example belongs to login.example), and short links that hide the address. Check a notification in the service’s own app.',
      ],
    },
    {
      ru: [
        'Когда выходит исправление, взломщики узнают, где была дыра, и атакуют тех, кто ещё не обновился (атаки n-day). Пусть обновления ставятся сами: каждая неделя без них — открытая дверь. Старый Android, Windows 7 или Windows 10 без продлённой поддержки остаются с дырами навсегда.',
        'Разрешения приложений — отдельный слой защиты: фонарику незачем читать СМС и контакты. Раз в несколько месяцев просматривайте разрешения в настройках и удаляйте приложения, которыми не пользуетесь: меньше программ — меньше слабых мест.',
      ],
      uz: [
        'Tuzatish chiqqach, xakerlar teshik qayerda bo‘lganini bilib oladi va hali yangilanmaganlarga hujum qiladi (n-day hujumlari). Yangilanishlar o‘zi o‘rnatilsin: yangilanmay o‘tgan har bir hafta — ochiq eshik. Eski Android, Windows 7 yoki qo‘llab-quvvatlash muddati uzaytirilmagan Windows 10 da teshiklar doimiy qoladi.',
        'Ilovalarga berilgan ruxsatlar — alohida himoya qatlami: fonarga SMS va kontaktlarni o‘qishning hojati yo‘q. Bir necha oyda bir marta sozlamalardan ruxsatlarni ko‘rib chiqing va ishlatmaydigan ilovalaringizni o‘chiring: dastur kam bo‘lsa, zaif joy ham kam.',
      ],
      en: [
        'Once a fix is out, attackers learn where the hole was and go after everyone who hasn’t updated yet (n-day attacks). Let updates install themselves, as every week without them is an open door. An old Android, Windows 7, or Windows 10 without extended support keeps its holes for good.',
        'App permissions are a separate layer of defence: a torch has no business with your text messages or contacts. Every few months, go through the permissions in the settings and delete the apps you don’t use. Fewer programs mean fewer weak spots.',
      ],
    },
    {
      ru: [
        'Злой двойник (evil twin) — чужая точка доступа с именем настоящей сети: через неё читают всё, что идёт без шифрования. Подслушать HTTPS трудно, но подменой DNS вас всё ещё могут увести на фишинговую страницу.',
        'Включив VPN, вы доверяетесь его владельцу: он видит домены и может вести журналы, поэтому ищите независимый аудит и отказ от журналов. Анонимности и защиты от фишинга и вирусов VPN не даёт. В роутере выключите WPS и включите WPA3 или хотя бы WPA2-AES.',
      ],
      uz: [
        'Yovuz egizak (evil twin) — haqiqiy tarmoq nomini olgan begona ulanish nuqtasi: u orqali shifrlanmagan hamma narsani o‘qishadi. HTTPS’ni tinglash qiyin, lekin DNS’ni almashtirib, sizni fishing sahifasiga olib borishlari mumkin.',
        'VPN yoqsangiz, endi uning egasiga ishonishga to‘g‘ri keladi: u domenlarni ko‘radi va jurnal yuritishi mumkin. Shuning uchun mustaqil auditdan o‘tganini va jurnal yuritmaydiganini tanlang. VPN anonimlik bermaydi, fishing va viruslardan saqlamaydi. Routerda WPS’ni o‘chirib, WPA3 ni yoki hech bo‘lmasa WPA2-AES’ni yoqing.',
      ],
      en: [
        'An evil twin is a stranger’s access point with the name of the real network. It reads everything that travels without encryption. HTTPS makes eavesdropping hard, but DNS spoofing can still lead you to a phishing page.',
        'A VPN moves your trust to its owner, who sees the domains and may keep logs, so look for independent audits and a no-logs policy. A VPN gives you neither anonymity nor protection from phishing and viruses. In your router, turn WPS off and WPA3 on, or at least WPA2-AES.',
      ],
    },
    {
      ru: [
        'HTTPS — это HTTP поверх TLS. Сертификат доказывает, что владелец управляет доменом, а не что он честен: сертификаты DV выдают бесплатно и автоматически (например, Let’s Encrypt), и у фишинговых сайтов они тоже есть. А HSTS не даёт браузеру вернуться к HTTP.',
        'Имя сайта читайте справа налево: адрес login.payme.uz.card.example принадлежит card.example. Домены с национальными буквами бывают похожи на знакомые, их выдаёт начало xn--. Держите нужные сайты в закладках и не открывайте банк по ссылкам из чатов.',
      ],
      uz: [
        'HTTPS — TLS ustida ishlaydigan HTTP. Sertifikat egasi domenni boshqarishini isbotlaydi, halolligini emas: DV sertifikatlari tekin va avtomatik beriladi (masalan, Let’s Encrypt), ular fishing saytlarida ham bor. HSTS esa brauzerning HTTP’ga qaytishiga yo‘l qo‘ymaydi.',
        'Sayt nomini o‘ngdan chapga o‘qing: login.payme.uz.card.example manzili card.example egasiniki. Milliy harfli domenlar tanish nomga o‘xshab ketishi mumkin, ularni boshidagi xn-- fosh qiladi. Kerakli saytlarni xatcho‘pda saqlang, bankni chatdagi havoladan ochmang.',
      ],
      en: [
        'HTTPS is HTTP over TLS. The certificate proves that the owner controls the domain, not that he is honest: DV certificates are free and automatic (Let’s Encrypt, for example), so phishing sites have them too. And HSTS keeps the browser from falling back to HTTP.',
        'Read a site’s name from right to left: login.payme.uz.card.example belongs to card.example. Domains with national letters can look like ones you know, and the beginning xn-- gives them away. Keep the sites you need as bookmarks, and don’t open your bank from links in chats.',
      ],
    },
    {
      ru: [
        'Рычаги социальной инженерии известны: срочность, авторитет, страх потери, взаимность и заготовленная легенда (претекстинг). Звонят с подменённых номеров (вишинг), потом уводят разговор в мессенджер и просят держать всё в тайне.',
        'Под давлением ничего не решайте: перезвоните по номеру с карты или с официального сайта. В семье и на работе договоритесь о кодовом слове и о том, как подтверждать платежи. Компаниям опаснее всего письмо от «директора» с просьбой срочно оплатить счёт (BEC).',
      ],
      uz: [
        'Ijtimoiy muhandislik hiylalari ma’lum: shoshirish, obro‘li odam nomidan gapirish, pulingiz ketadi deb qo‘rqitish, avval yaxshilik qilib, keyin evazini so‘rash va oldindan to‘qilgan hikoya (pretexting). Soxta raqamdan qo‘ng‘iroq qilishadi (vishing), keyin suhbatni messenjerga ko‘chirib, hech kimga aytmaslikni so‘rashadi.',
        'Shoshirishsa, hech narsani hal qilmang: kartadagi yoki rasmiy saytdagi raqamga o‘zingiz qo‘ng‘iroq qiling. Oilada va ishda maxfiy so‘z tanlang, to‘lovni kim qanday tasdiqlashini kelishib oling. Kompaniya uchun eng xavflisi — «direktor»dan hisobni tez to‘lashni so‘ragan xat (BEC).',
      ],
      en: [
        'The levers of social engineering are well known: urgency, authority, fear of loss, returning a favour, and a prepared cover story (pretexting). Scammers call from spoofed numbers (vishing), then move the talk to a chat app and ask you to keep it secret.',
        'Decide nothing under pressure: call back on the number on your card or on the official site. At home and at work, agree on a code word and on how you confirm payments. For companies, the most dangerous case is an email from “the director” who wants an invoice paid at once (BEC).',
      ],
    },
    {
      ru: [
        'Полное правило — 3-2-1-1-0: одна из копий отключена или неизменяема, чтобы до неё не добрался вымогатель, и ноль ошибок при пробном восстановлении. Dropbox и iCloud Drive — не резервная копия: удаление и порча разойдутся по всем устройствам, поэтому храните и старые версии.',
        'Шифрование диска бережёт данные выключенного устройства, а пока вы в системе, они открыты. Ключ восстановления BitLocker или FileVault храните отдельно от ноутбука. Раз в квартал восстанавливайте случайный файл: непроверенная копия не считается.',
      ],
      uz: [
        'To‘liq qoida — 3-2-1-1-0: bitta nusxa tarmoqdan uzib qo‘yiladi yoki o‘zgartirib bo‘lmaydigan qilinadi, shunda tovlamachi virus unga yetolmaydi. Nol esa sinab tiklaganda bitta ham xato chiqmasin degani. Dropbox va iCloud Drive zaxira nusxa emas: o‘chirish va buzilish hamma qurilmaga tarqaladi, shuning uchun eski versiyalarni ham saqlang.',
        'Diskni shifrlash qurilma o‘chiq turganda asraydi, siz ishlab o‘tirganingizda esa ma’lumot ochiq. BitLocker yoki FileVault tiklash kalitini noutbukdan alohida saqlang. Har chorakda tasodifiy bir faylni tiklab ko‘ring: tekshirilmagan nusxa hisobga kirmaydi.',
      ],
      en: [
        'The full rule is 3-2-1-1-0: one copy is offline or can’t be changed, out of ransomware’s reach, and test restores show zero errors. Dropbox and iCloud Drive are no backup: deletions and damage spread to all devices, so keep older versions too.',
        'Disk encryption protects a device that is switched off. While you are signed in, the data is open. Keep the BitLocker or FileVault recovery key away from the laptop. Once a quarter, restore a random file: an untested backup doesn’t count.',
      ],
    },
    {
      ru: [
        'Ключи доступа построены на стандартах FIDO2 и WebAuthn. Они синхронизируются через облако Apple или Google либо через менеджер паролей, а аппаратный ключ вроде YubiKey хранит секрет в отдельном устройстве.',
        'Главный пароль составьте из 5–6 случайных слов, а в самом менеджере включите двухэтапный вход. NIST SP 800-63B советует то же: длина важнее обязательных знаков, меняют пароль при подозрении на взлом, а не по расписанию, а новый сверяют со списками утечек.',
      ],
      uz: [
        'Kirish kalitlari FIDO2 va WebAuthn standartlari asosida ishlaydi. Ular Apple yoki Google buluti yoki parol menejeri orqali sinxronlanadi, YubiKey kabi elektron kalit esa sirni alohida qurilmada saqlaydi.',
        'Asosiy parolni 5–6 ta tasodifiy so‘zdan tuzing, menejerning o‘zida ham ikki bosqichli kirishni yoqing. NIST SP 800-63B ham shuni maslahat beradi: parolning uzunligi majburiy belgilardan muhimroq, parolni jadval bo‘yicha emas, buzilganidan shubha bo‘lganda almashtirish kerak, yangisini esa sizib chiqqan parollar ro‘yxati bilan solishtirish kerak.',
      ],
      en: [
        'Passkeys are built on the standards FIDO2 and WebAuthn. They sync through Apple’s or Google’s cloud or through a password manager, while a hardware key such as a YubiKey keeps the secret in a separate device.',
        'Make your main password out of 5–6 random words, and turn on two-step sign-in for the manager itself. NIST SP 800-63B says the same: length matters more than required symbols, passwords change when a break-in is suspected, not on a schedule, and new ones are checked against leaks.',
      ],
    },
    {
      ru: [
        'Сервер хранит хеши паролей. Хеши bcrypt и Argon2 перебирают медленно, а MD5 или SHA-1 без соли быстро выдают короткие пароли. Проверить можно и сам пароль: на haveibeenpwned.com уходят только первые 5 символов его хеша SHA-1 (k-анонимность).',
        'После взлома просмотрите подключённые приложения (доступ OAuth): на некоторых сервисах он переживает смену пароля. Коды восстановления 2FA держите отдельно от телефона, чтобы не потерять всё сразу.',
      ],
      uz: [
        'Server parollarning xeshini saqlaydi. bcrypt va Argon2 xeshlarini sinab chiqish sekin, tuzsiz MD5 yoki SHA-1 esa qisqa parollarni tez ochib beradi. Parolning o‘zini ham tekshirsa bo‘ladi: haveibeenpwned.com saytiga uning SHA-1 xeshidagi birinchi 5 ta belgi ketadi, xolos (k-anonimlik).',
        'Akkaunt buzilgan bo‘lsa, unga ulangan ilovalarni ham ko‘rib chiqing (OAuth ruxsati): ba’zi servislarda bu ruxsat parol almashtirilgandan keyin ham qoladi. 2FA tiklash kodlarini telefondan alohida saqlang, shunda hammasidan bir yo‘la ayrilib qolmaysiz.',
      ],
      en: [
        'Servers store hashes of passwords. With bcrypt or Argon2, guessing is slow, but MD5 or SHA-1 without salt gives short passwords away quickly. You can check a password itself too: only the first 5 characters of its SHA-1 hash travel to haveibeenpwned.com (k-anonymity).',
        'After a break-in, go through the connected apps (OAuth access): on some services, they survive a new password. Keep your 2FA recovery codes apart from your phone, so that you don’t lose everything at once.',
      ],
    },
    {
      ru: [
        'На Android опаснее всего установка не из магазина, доступ к специальным возможностям и роль главного приложения для СМС. Google Play Protect проверяет программы, но банковские трояны всё равно прорываются: рисуют окно поверх приложения банка и крадут коды.',
        'На iPhone установка в обход App Store ограничена, но остаются фишинг и вредоносные профили конфигурации. Детский телефон можно настроить через Google Family Link или «Экранное время»: вы подтверждаете покупки и установки и ограничиваете время у экрана.',
      ],
      uz: [
        'Androidda uchta narsa eng xavfli: do‘kondan boshqa joydan o‘rnatilgan ilova, maxsus imkoniyatlar ruxsati va SMS uchun asosiy ilova bo‘lish huquqi. Google Play Protect dasturlarni tekshiradi, lekin bank troyanlari baribir o‘tib ketadi: bank ilovasi ustiga o‘z oynasini chiqarib, kodlarni o‘g‘irlaydi.',
        'iPhone’da App Store’dan tashqari o‘rnatish cheklangan, lekin fishing va zararli konfiguratsiya profillari qoladi. Bolaning telefonini Google Family Link yoki «Ekran vaqti» orqali sozlash mumkin: xarid va o‘rnatishlarni tasdiqlaysiz, ekran vaqtini cheklaysiz.',
      ],
      en: [
        'On Android, the biggest risks are installs from outside the store, accessibility rights and the role of default SMS app. Google Play Protect scans programs, but banking trojans still slip through: they draw a window over the bank’s app and steal codes.',
        'On an iPhone, installs outside the App Store are restricted, but phishing and malicious configuration profiles remain. For a child’s phone, Google Family Link or Screen Time lets you approve purchases and installs and limit time at the screen.',
      ],
    },
    {
      ru: [
        'Когда вы платите картой в интернете, банк просит подтвердить платёж кодом или в приложении: это 3-D Secure. Поставьте лимит на такие платежи, заведите для них отдельную карту и включите уведомления о каждой операции.',
        'Оспорить платёж (chargeback) может не получиться, если код продиктовали вы: банк может счесть, что вы его и подтвердили. Поэтому код не передают никому, ни «сотруднику банка», ни хорошему знакомому.',
      ],
      uz: [
        'Internetda karta bilan to‘lasangiz, bank to‘lovni kod yoki ilova orqali tasdiqlashni so‘raydi: bu 3-D Secure. Bunday to‘lovlarga limit qo‘ying, ular uchun alohida karta oching va har bir amal haqidagi bildirishnomani yoqing.',
        'Kodni o‘zingiz aytib qo‘ygan bo‘lsangiz, pulni qaytarib olish (chargeback) qiyin: bank «to‘lovni o‘zingiz tasdiqlagansiz» deyishi mumkin. Shuning uchun kod hech kimga berilmaydi, «bank xodimi»ga ham, yaqin tanishga ham.',
      ],
      en: [
        'When you pay by card online, your bank asks you to confirm it with a code or in its app: that’s 3-D Secure. Set a limit for such payments, keep a separate card for them, and turn on alerts for every transaction.',
        'A chargeback may fail if you read the code out, because the bank may decide that you approved the payment. So never pass a code on to anybody, neither “a bank employee” nor a good friend.',
      ],
    },
  ],
});
