/*
 * Builds the default export, a set of short English-lesson explanations in Russian and Uzbek, by
 * handing one literal to transposeOverlay from the app's content code. The literal has two
 * parallel lists, easy and deep, and each list entry covers one lesson topic as a ru and a uz
 * array of two paragraphs. Entries have no id or title, so position is all that ties an easy entry
 * to the deep entry on the same topic. The call runs once, when the module is first loaded, and
 * importers receive its result, not the literal written here.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Keep both lists at 20 entries in the same order: index 2 is colours in easy, and a/an with
 * adjective order in deep. Inserting, removing or moving an entry in one list alone shifts every
 * later pair. The easy texts address a child informally, while the deep ones use the polite form
 * and add exceptions. Uzbek is adapted, not translated word for word: in deep index 3, Russian
 * shows It’s late where Uzbek shows It’s cold, so edit each language by its own sense. Strings are
 * single-quoted, so apostrophes and Uzbek o‘ and g‘ need the curly marks; a straight one would end
 * the string.
 */
export default transposeOverlay({
  easy: [
    {
      ru: [
        'Встретишь друга — скажи Hello! или Hi! Утром говори Good morning («доброе утро»), вечером — Good evening («добрый вечер»). Уходишь — помаши и скажи Goodbye! или Bye!',
        'My name is Lola — «меня зовут Лола». Поставь сюда своё имя! Чтобы узнать чужое, спроси: What’s your name? А потом улыбнись: Nice to meet you! («Приятно познакомиться!»)',
      ],
      uz: [
        'Do‘stingni ko‘rsang, Hello! yoki Hi! de. Ertalab Good morning («xayrli tong»), kechqurun Good evening («xayrli kech») deysan. Ketayotganda qo‘l silkib, Goodbye! yoki Bye! de.',
        'My name is Lola — «mening ismim Lola». Lola o‘rniga o‘z ismingni qo‘yib ko‘r! Boshqa bolaning ismini What’s your name? deb so‘ra. Keyin jilmayib ayt: Nice to meet you! («Tanishganimdan xursandman!»)',
      ],
    },
    {
      ru: [
        'Загибай пальцы: one, two, three, four, five, six, seven, eight, nine, ten. Пальцы кончились, а счёт идёт: eleven — 11, twelve — 12.',
        'Дальше помогает хвостик -teen: four — fourteen, seven — seventeen, nine — nineteen. Осторожно с fifteen: это 15. У 20 другой хвостик, -ty: twenty.',
      ],
      uz: [
        'Barmoqlaringni buk: one, two, three, four, five, six, seven, eight, nine, ten. Barmoq tugadi, sanoq esa davom etadi: eleven — 11, twelve — 12.',
        'Keyingi sonlarga -teen dumchasi ulanadi: four — fourteen, seven — seventeen, nine — nineteen. Fifteen boshqacharoq yoziladi, u 15. 20 ning dumchasi esa -ty: twenty.',
      ],
    },
    {
      ru: [
        'Раскрасим мир по-английски! Помидор — red, трава — green, море — blue, лимон — yellow, снег — white, а ночь — black.',
        'Сначала краска, потом предмет: red apple — «красное яблоко». Предмет один? Поставь впереди маленькое a: a red apple, a black cat.',
      ],
      uz: [
        'Dunyoni inglizcha bo‘yaymiz! Pomidor — red, maysa — green, dengiz — blue, limon — yellow, qor — white, tun esa black.',
        'Avval rang, keyin narsa: red apple — «qizil olma». Narsa bitta bo‘lsa, eng oldiga kichkina a qo‘y: a red apple, a black cat.',
      ],
    },
    {
      ru: [
        'По-русски ты говоришь «я дома», и всё. В английском между этими словами живёт ещё одно словечко: I am at home. С I это am, с he («он») и she («она») — is, а с you («ты»), we («мы») и they («они») — are.',
        'Брат один — is. Друзей много — are: My friends are at home. Словечко умеет сжиматься: I am — I’m, he is — he’s. Смысл тот же!',
      ],
      uz: [
        '«Men uydaman» desang, oxirida -man bor. Inglizchada uning o‘rniga alohida so‘zcha turadi: I am at home. I bilan am, he va she («u») bilan is, you («sen»), we («biz») va they («ular») bilan are keladi.',
        'Aka bitta — is. Do‘stlar ko‘p — are: My friends are at home. Bu so‘zcha qisqara oladi: I am — I’m, he is — he’s. Ma’nosi o‘sha-o‘sha!',
      ],
    },
    {
      ru: [
        'Компьютерную мышку назвали mouse за хвостик-провод: mouse — это и мышка в норке. Screen — «экран», keyboard — «клавиатура», button — «кнопка».',
        'File — «файл», похоже, правда? Файлы лежат в папке, folder. По ссылке, link, попадают на другую страницу. Password — «пароль», а new — «новый».',
      ],
      uz: [
        'Kompyuter sichqonchasining simi dumga o‘xshaydi, shuning uchun uni mouse deb atashgan. Inidagi sichqon ham mouse! Screen — «ekran», keyboard — «klaviatura», button — «tugma».',
        'File — «fayl», o‘xshaydi-a? Fayllar papkada, ya’ni folder ichida turadi. Link («havola») boshqa sahifaga olib boradi. Password — «parol», new esa «yangi».',
      ],
    },
    {
      ru: [
        'Ты — командир, а кнопки слушаются! Open — «открой», close — «закрой», save — «сохрани», delete — «удали», send — «отправь», copy — «скопируй».',
        'Сначала скажи, что делать, потом — с чем: Close the file («закрой файл»). Командир бывает вежливым: добавь please — «пожалуйста».',
      ],
      uz: [
        'Sen komandirsan, tugmalar buyrug‘ingni bajaradi! Open — «och», close — «yop», save — «saqla», delete — «o‘chir», send — «yubor», copy — «nusxa ol».',
        'Avval ishni, keyin narsani ayt: Close the file («faylni yop»). Komandir ham muloyim bo‘ladi: please («iltimos») deb qo‘y.',
      ],
    },
    {
      ru: [
        'У каждого дня недели в конце day — «день»: Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday. Первая буква большая, как в имени. «В пятницу» — on Friday.',
        'Спроси: What time is it? («Который час?») Стрелка ровно на девяти — It’s nine o’clock. Today — «сегодня», tomorrow — «завтра».',
      ],
      uz: [
        'Har bir hafta kunining oxirida day («kun») bor: Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday. Birinchi harfi ismdagidek katta. «Juma kuni» — on Friday.',
        'So‘rab ko‘r: What time is it? («Soat necha?») Mil roppa-rosa to‘qqizda bo‘lsa, It’s nine o’clock. Today — «bugun», tomorrow — «ertaga».',
      ],
    },
    {
      ru: [
        'Where are you from? — «Откуда ты?» Ответь: I’m from Tashkent. How old are you? — «Сколько тебе лет?» Ответь: I’m ten. Скажи теперь про себя!',
        'What do you like? — «Что тебе нравится?» Ответ начни с I like: I like football. За помощь скажи Thank you или Thanks, а на «спасибо» отвечай You’re welcome!',
      ],
      uz: [
        'Where are you from? — «Qayerdansan?» Javob ber: I’m from Tashkent. How old are you? — «Yoshing nechada?» Javobi: I’m ten. Endi o‘zing haqingda ayt!',
        'What do you like? — «Senga nima yoqadi?» Javobni I like bilan boshla: I like football. Yordam berishsa, Thank you yoki Thanks de. Senga rahmat aytishsa, You’re welcome! deb javob ber.',
      ],
    },
    {
      ru: [
        'Мама — mother, папа — father, вместе они parents. Сестра — sister, брат — brother. Бабушка — grandmother, дедушка — grandfather. Сын — son, дочь — daughter.',
        'Покажи фото и скажи: This is my mother — «это моя мама». My — «мой» и «моя», your — «твой» и «твоя». О девочке говорят she, о мальчике — he.',
      ],
      uz: [
        'Ona — mother, ota — father, birga ular parents. Opa ham, singil ham sister, aka ham, uka ham brother. Buvi — grandmother, bobo — grandfather, o‘g‘il — son, qiz — daughter.',
        'Rasmni ko‘rsatib ayt: This is my mother — «bu mening onam». My — «mening», your — «sening». Qiz bola haqida she, o‘g‘il bola haqida he deyiladi.',
      ],
    },
    {
      ru: [
        'Monday, Tuesday, Wednesday, Thursday, Friday — в школу! Saturday и Sunday — это weekend, «выходные». День говори с on: on Sunday. Час говори с at: at seven.',
        'Yesterday — «вчера», today — «сегодня», tomorrow — «завтра». Утро — morning, вечер — evening, ночь — night, а все семь дней — week. See you tomorrow! — «До завтра!»',
      ],
      uz: [
        'Monday, Tuesday, Wednesday, Thursday, Friday — maktabga! Saturday va Sunday esa weekend, «dam olish kunlari». Kunni on bilan ayt: on Sunday. Soatni at bilan ayt: at seven.',
        'Yesterday — «kecha», today — «bugun», tomorrow — «ertaga». Tong — morning, oqshom — evening, tun — night, yetti kunning hammasi — week. See you tomorrow! — «Ertaga ko‘rishguncha!»',
      ],
    },
    {
      ru: [
        'Накроем стол! Хлеб — bread, суп — soup, яблоко — apple. В стаканах water («вода»), milk («молоко»), juice («сок») и tea («чай»). Some — «немного»: some bread.',
        'Волшебная просьба: Can I have some water, please? — «Можно мне воды?» Поменяй water на что хочешь. А если угощаешь друга, спроси: Would you like some juice?',
      ],
      uz: [
        'Dasturxon yozamiz! Non — bread, sho‘rva — soup, olma — apple. Stakanlarda water («suv»), milk («sut»), juice («sharbat») va tea («choy»). Some — «bir oz»: some bread.',
        'Sehrli iltimos: Can I have some water, please? — «Menga suv bering». Water o‘rniga istagan narsangni qo‘y. Do‘stingni mehmon qilsang, so‘ra: Would you like some juice?',
      ],
    },
    {
      ru: [
        'Твой день: I get up («я встаю»), I study («я учусь»), I sleep («я сплю»). Взрослые ещё work («работают») и cook («готовят еду»). Час говори с at: at seven.',
        'Говоришь о маме, брате или коте? Прицепи к слову хвостик s: My cat sleeps. He works. А с I, you, we и they хвостика нет: We study.',
      ],
      uz: [
        'Sening kuning: I get up («turaman»), I study («o‘qiyman»), I sleep («uxlayman»). Kattalar yana work («ishlaydi») va cook («ovqat pishiradi»). Soatni at bilan ayt: at seven.',
        'Onang, akang yoki mushuging haqida gapiryapsanmi? So‘zga s dumchasini ula: My cat sleeps. He works. I, you, we va they bilan dumcha yo‘q: We study.',
      ],
    },
    {
      ru: [
        'Погуляем по городу: school — «школа», shop — «магазин», market — «рынок», library — «библиотека», hospital — «больница», pharmacy — «аптека», station — «вокзал», street — «улица».',
        'Не знаешь дороги? Начни с Excuse me («извините»), потом спроси: Where is the market? Next to — «рядом с», opposite — «напротив».',
      ],
      uz: [
        'Shaharni aylanamiz: school — «maktab», shop — «do‘kon», market — «bozor», library — «kutubxona», hospital — «kasalxona», pharmacy — «dorixona», station — «vokzal», street — «ko‘cha».',
        'Yo‘lni bilmaysanmi? Avval Excuse me («kechirasiz») de, keyin so‘ra: Where is the market? Next to — «yonida», opposite — «ro‘parasida».',
      ],
    },
    {
      ru: [
        'Поехали! By bus — «на автобусе», by train — «на поезде», by car — «на машине». После by сразу транспорт, без the. Bike — «велосипед», plane — «самолёт», ship — «корабль».',
        'Go straight — «иди прямо», turn left — «поверни налево», turn right — «поверни направо». Спроси дорогу: How do I get to the station? («Как мне дойти до вокзала?»)',
      ],
      uz: [
        'Ketdik! By bus — «avtobusda», by train — «poyezdda», by car — «mashinada». By dan keyin darrov transport keladi, the kerak emas. Bike — «velosiped», plane — «samolyot», ship — «kema».',
        'Go straight — «to‘g‘riga yur», turn left — «chapga buril», turn right — «o‘ngga buril». Yo‘lni so‘ra: How do I get to the station? («Vokzalga qanday boraman?»)',
      ],
    },
    {
      ru: [
        'Играем в магазин! How much is it? — «Сколько стоит?» 30 — thirty, 40 — forty, 50 — fifty, 60 — sixty, 90 — ninety, 100 — a hundred. Видишь хвостик -ty? Это десятки.',
        'Price — «цена», money — «деньги». Cheap — «дёшево», expensive — «дорого», too expensive — «слишком дорого». Платишь картой — by card, наличными — in cash.',
      ],
      uz: [
        'Do‘kon-do‘kon o‘ynaymiz! How much is it? — «Qancha turadi?» 30 — thirty, 40 — forty, 50 — fifty, 60 — sixty, 90 — ninety, 100 — a hundred. -ty dumchasini ko‘rdingmi? U o‘nliklarda bo‘ladi.',
        'Price — «narx», money — «pul». Cheap — «arzon», expensive — «qimmat», too expensive — «haddan tashqari qimmat». Karta bilan to‘lasang — by card, naqd pul bilan — in cash.',
      ],
    },
    {
      ru: [
        'Выгляни в окно! Там sun («солнце»), rain («дождь»), snow («снег») или wind («ветер»)? Скажи: It’s hot («жарко»), It’s warm («тепло») или It’s cold («холодно»). Про погоду начинай с It.',
        'Зима — winter, весна — spring, лето — summer, осень — autumn. Льёт дождь, It’s raining? Бери umbrella — «зонтик»!',
      ],
      uz: [
        'Derazadan qara! Sun («quyosh»), rain («yomg‘ir»), snow («qor») yoki wind («shamol») bormi? Ayt: It’s hot («issiq»), It’s warm («iliq») yoki It’s cold («sovuq»). Ob-havo haqidagi gapni It bilan boshla.',
        'Qish — winter, bahor — spring, yoz — summer, kuz — autumn. Yomg‘ir yog‘yapti — It’s raining. Umbrella («soyabon») ol!',
      ],
    },
    {
      ru: [
        'I like — «мне нравится», I love — «обожаю». Dancing — «танцы», drawing — «рисование», swimming — «плавание», singing — «пение», reading — «чтение», cooking — «готовка».',
        'Спроси друга: Do you like singing? Он ответит Yes, I do или No, I don’t. А про сестру говори с хвостиком s: She likes singing.',
      ],
      uz: [
        'I like — «menga yoqadi», I love — «juda yaxshi ko‘raman». Dancing — «raqs», drawing — «rasm chizish», swimming — «suzish», singing — «qo‘shiq aytish», reading — «kitob o‘qish», cooking — «ovqat pishirish».',
        'Do‘stingdan so‘ra: Do you like singing? U Yes, I do yoki No, I don’t deb javob beradi. Opang haqida esa s dumchasi bilan ayt: She likes singing.',
      ],
    },
    {
      ru: [
        'I have a cat — «у меня есть кошка». С he и she говори has: She has a dog. Fish — «рыбка», key — «ключ», watch — «часы на руке». Спроси друга: Do you have a cat?',
        'Предмет один — a: a dog. Но перед apple, orange и old говори an: так легче выговорить! Много — хвостик s: two dogs.',
      ],
      uz: [
        'I have a cat — «mushugim bor». He va she bilan has de: She has a dog. Fish — «baliq», key — «kalit», watch — «qo‘l soati». Do‘stingdan so‘ra: Do you have a cat?',
        'Narsa bitta — a: a dog. Lekin apple, orange va old oldida an de, shunda aytish osonroq! Ko‘p bo‘lsa, s dumchasini ula: two dogs.',
      ],
    },
    {
      ru: [
        'Can — «умею»: I can swim! Слово после can всегда без хвостика s: She can swim. Не умеешь — can’t. Help — «помогать», speak — «говорить», play — «играть», wait — «ждать», drive — «водить машину».',
        'Поставь can вперёд, и выйдет вопрос: Can you help me? («Поможешь мне?») А чтобы тебе что-то разрешили, спроси Can I: Can I open the window?',
      ],
      uz: [
        'Can — «qo‘limdan keladi»: I can swim! Can bor joyda s dumchasi bo‘lmaydi: She can swim. Qo‘lingdan kelmasa — can’t. Help — «yordam bermoq», speak — «gapirmoq», play — «o‘ynamoq», wait — «kutmoq», drive — «mashina haydamoq».',
        'Can oldinga o‘tsa, savol chiqadi: Can you help me? («Menga yordam berasanmi?») O‘zingga ruxsat so‘rasang, Can I de: Can I open the window?',
      ],
    },
    {
      ru: [
        'Станем сыщиками! Who — «кто», what — «что», where — «где», when — «когда», how — «как», why — «почему». Вопросительное слово всегда идёт первым: What’s your name? How old are you?',
        'Where do you live? — «Где ты живёшь?» Видишь маленькое do? Оно помогает спрашивать. На why отвечай because («потому что»): Because I like it!',
      ],
      uz: [
        'Izquvar bo‘lamiz! Who — «kim», what — «nima», where — «qayerda», when — «qachon», how — «qanday», why — «nega». So‘roq so‘z doim birinchi turadi: What’s your name? How old are you?',
        'Where do you live? — «Qayerda yashaysan?» Kichkina do so‘zini ko‘rdingmi? U savol berishga yordam qiladi. Why deb so‘rashsa, because («chunki») deb javob ber: Because I like it!',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Hello уместно везде, Hi — среди знакомых и коллег. На вопрос How are you? ждут короткого ответа: Fine, thanks. And you? Очень официальное How do you do? звучит редко, и отвечают на него теми же словами. Good night говорят, только прощаясь на ночь.',
        'Представиться можно и так: I’m Anna. По телефону говорят This is Anna. В речи почти всегда звучат краткие формы I’m и What’s, а в официальном письме пишите полные: I am, What is.',
      ],
      uz: [
        'Hello hamma joyda o‘rinli, Hi esa tanishlar va hamkasblar orasida aytiladi. How are you? savoliga qisqa javob kutiladi: Fine, thanks. And you? Juda rasmiy How do you do? kam uchraydi, unga xuddi shu so‘zlar bilan javob beriladi. Good night faqat tunda xayrlashganda aytiladi.',
        'O‘zingizni I’m Anna deb ham tanishtirishingiz mumkin. Telefonda This is Anna deyiladi. Og‘zaki nutqda deyarli doim qisqa I’m va What’s eshitiladi, rasmiy xatda esa to‘liq yozing: I am, What is.',
      ],
    },
    {
      ru: [
        'Thirteen и thirty легко спутать на слух. Помогает ударение: thirTEEN, но THIRty. Составные числа от 21 до 99 пишут через дефис: twenty-one. Порядковые начинаются с трёх особых: first, second, third, дальше обычно добавляют -th: fourth.',
        'Год обычно читают парами: 1998 — nineteen ninety-eight. Британцы после сотен вставляют and: a hundred and five. Запятая в английских числах отделяет тысячи, а точка — дробь: two point five — это два с половиной.',
      ],
      uz: [
        'Thirteen bilan thirty o‘xshash eshitiladi. Ularni urg‘u ajratadi: thirTEEN, lekin THIRty. 21 dan 99 gacha ikki so‘zli sonlar chiziqcha bilan yoziladi: twenty-one. Tartib sonlarning uchtasi alohida: first, second, third, keyingilari odatda -th oladi: fourth.',
        'Yil odatda ikki qismga bo‘lib o‘qiladi: 1998 — nineteen ninety-eight. Britaniyada yuzlikdan keyin and qo‘shiladi: a hundred and five. Inglizcha sonda vergul mingliklarni, nuqta esa kasrni ajratadi: two point five — ikki yarim.',
      ],
    },
    {
      ru: [
        'Нужно a или an, решает звук следующего слова, а не буква: a red apple, но an apple; an orange bag, но a bag. Во множественном числе артикля a нет, а цвет остаётся прежним: white cats.',
        'Если определений несколько, порядок почти всегда такой: мнение, размер, возраст, цвет. Поэтому говорят a nice small white cat и a big old black car. Перестановка понятна, но сразу режет слух.',
      ],
      uz: [
        'A yoki an tanlashda keyingi so‘zning harfiga emas, tovushiga qarang: a red apple, lekin an apple; an orange bag, lekin a bag. Ko‘plikda a artikli tushib qoladi, rang esa o‘zgarmaydi: white cats.',
        'Sifat bir nechta bo‘lsa, tartibi deyarli doim shunday: fikr, o‘lcham, yosh, rang. Shuning uchun a nice small white cat va a big old black car deyiladi. Tartib buzilsa ham tushunishadi, lekin quloqqa g‘alati eshitiladi.',
      ],
    },
    {
      ru: [
        'Be — единственный глагол с тремя формами в настоящем времени. В вопросе форма встаёт вперёд: Are you ready? Коротко отвечают Yes, I am или No, I’m not. В английском предложении обычно есть и подлежащее, и глагол, даже если по-русски хватает одного слова: It’s late.',
        'Тот же глагол понадобится дальше: I am working — «я сейчас работаю», we were at home — «мы были дома». Возраст тоже называют с ним: I am thirty. Глагол have здесь будет ошибкой.',
      ],
      uz: [
        'Be — hozirgi zamonda uch xil shaklga ega yagona fe’l. Savolda u oldinga o‘tadi: Are you ready? Qisqa javob: Yes, I am yoki No, I’m not. O‘zbekchada «sovuq» deyish yetarli, inglizcha gapda esa odatda ega ham, fe’l ham aytiladi: It’s cold.',
        'Bu fe’l keyin ham kerak bo‘ladi: I am working — «hozir ishlayapman», I was at home — «uyda edim». Yosh ham u bilan aytiladi: I am thirty. Bu yerda have ishlatish xato.',
      ],
    },
    {
      ru: [
        'Компьютерные слова часто выросли из обычных: window — «окно», cloud — «облако», folder — «папка» на столе. Войти в аккаунт — log in, выйти — log out; включить — turn on, выключить — turn off.',
        'Следите за пробелом: log in — глагол, login — существительное, «логин». Так же различаются back up («сделать копию») и backup («копия»). В инструкциях путь по меню пишут со знаком >: File > Save as.',
      ],
      uz: [
        'Kompyuter so‘zlarining ko‘pi oddiy so‘zlardan olingan: window — «deraza», cloud — «bulut», folder — stoldagi «papka». Akkauntga kirish — log in, chiqish — log out; yoqish — turn on, o‘chirish — turn off.',
        'Bo‘sh joyga e’tibor bering: log in — fe’l, login — ot. Back up («zaxira nusxa olmoq») bilan backup («zaxira nusxa») ham shunday farqlanadi. Ko‘rsatmalarda menyudagi yo‘l > belgisi bilan yoziladi: File > Save as.',
      ],
    },
    {
      ru: [
        'Повелительная форма совпадает со словарной и одинакова для «ты» и «вы». Запрет начинается с Don’t: Don’t close the window. Please ставят в начале или в конце. Без него просьба к незнакомому человеку звучит резко.',
        'На кнопках бывают и существительные: Settings, Help, Home. Многие глаголы из двух слов можно разделить: Turn off the phone или Turn the phone off. Но местоимение стоит только внутри: Turn it off.',
      ],
      uz: [
        'Buyruq shakli lug‘atdagi fe’lning o‘zi, «sen» uchun ham, «siz» uchun ham bir xil. Taqiq Don’t bilan boshlanadi: Don’t close the window. Please boshida yoki oxirida keladi. Notanish odamdan please demay so‘rash qo‘pol eshitiladi.',
        'Tugmalarda ot ham uchraydi: Settings, Help, Home. Ikki so‘zli fe’llarning ko‘pini ajratsa bo‘ladi: Turn off the phone yoki Turn the phone off. Olmosh esa faqat o‘rtada turadi: Turn it off.',
      ],
    },
    {
      ru: [
        'On нужен для дней и дат, at — для часов, in — для месяцев и лет: on Monday, at nine, in May. Утром — in the morning, но ночью — at night. О выходных британцы говорят at the weekend, американцы — on the weekend.',
        'Половину восьмого называют двумя способами: seven thirty или half past seven. Время до полудня помечают a.m., после — p.m. Дни и месяцы пишут с большой буквы, а времена года — с маленькой: Monday, May, но summer.',
      ],
      uz: [
        'Kun va sana bilan on, soat bilan at, oy va yil bilan in keladi: on Monday, at nine, in May. Ertalab — in the morning, lekin tunda — at night. «Dam olish kunlarida» deyish uchun britaniyaliklar at the weekend, amerikaliklar on the weekend deydi.',
        'Yetti yarim ikki xil aytiladi: seven thirty yoki half past seven. Tushgacha bo‘lgan vaqt a.m., tushdan keyingisi p.m. deb belgilanadi. Kun va oylar bosh harf bilan yoziladi, fasllar kichik harf bilan: Monday, May, lekin summer.',
      ],
    },
    {
      ru: [
        'После вопросительного слова сначала идёт глагол, потом тот, о ком речь: Where are you from? На вопрос, который начинается с are, отвечают коротко: Yes, I am. Об увлечениях говорят и так: I’m interested in history или проще: I’m into music.',
        'Чтобы разговор не заглох, верните вопрос: And you? или What about you? Живой интерес покажет Really? Если не расслышали, попросите: Sorry, could you say that again, please? Это вежливее, чем What?',
      ],
      uz: [
        'So‘roq so‘zdan keyin avval fe’l, so‘ng ega keladi: Where are you from? Are bilan boshlangan savolga qisqa javob bering: Yes, I am. Qiziqish haqida I’m interested in history yoki soddaroq I’m into music deyish ham mumkin.',
        'Suhbat to‘xtab qolmasligi uchun savolni qaytaring: And you? yoki What about you? Qiziqayotganingizni Really? bildiradi. Eshitmay qolsangiz, shunday so‘rang: Sorry, could you say that again, please? Bu What? deyishdan muloyimroq.',
      ],
    },
    {
      ru: [
        'Чей предмет, показывает ’s: my sister’s room. Если хозяев несколько и слово уже кончается на s, добавляют только апостроф: my parents’ house. Дядя — uncle, тётя — aunt, а cousin — и двоюродный брат, и двоюродная сестра.',
        'Родню по браку называют с in-law: mother-in-law — свекровь или тёща. Отчим — stepfather, брат по одному из родителей — half-brother. О семье спрашивают так: Do you have any brothers or sisters? О себе: I’m married или I’m single.',
      ],
      uz: [
        'Narsa kimniki ekanini ’s bildiradi: my sister’s room. Egasi ko‘p bo‘lib, so‘z s bilan tugasa, faqat apostrof qo‘yiladi: my parents’ house. Amaki ham, tog‘a ham uncle, xola ham, amma ham aunt, ularning farzandlari esa cousin.',
        'Nikoh orqali qarindoshlar in-law bilan aytiladi: mother-in-law — qaynona. O‘gay ota — stepfather, ota yoki onasi boshqa aka-uka — half-brother. Oila haqida shunday so‘rashadi: Do you have any brothers or sisters? O‘zingiz haqingizda: I’m married yoki I’m single.',
      ],
    },
    {
      ru: [
        'Точка на часах — at: at noon. Целый день или его часть с названием дня — on: on Friday evening. Длинный отрезок — in: in July, in winter. Перед this, next и last предлога нет вовсе: See you next Friday.',
        'Четверть шестого — quarter past five, без десяти шесть — ten to six; в США вместо past часто говорят after. Осторожно с датами: 5/12 в Лондоне — пятое декабря, а в Нью-Йорке — двенадцатое мая. Месяц словом снимает сомнения.',
      ],
      uz: [
        'Soatdagi aniq nuqta — at: at noon. Butun kun yoki kun nomi bilan kelgan payt — on: on Friday evening. Uzoqroq vaqt — in: in July, in winter. This, next va last oldida esa bularning hech biri kerak emas: See you next Friday.',
        'Beshdan chorak o‘tdi — quarter past five, o‘nta kam olti — ten to six; AQShda past o‘rniga ko‘pincha after deyiladi. Sanada ehtiyot bo‘ling: 5/12 Londonda beshinchi dekabr, Nyu-Yorkda esa o‘n ikkinchi may. Oyni so‘z bilan yozsangiz, adashmaysiz.',
      ],
    },
    {
      ru: [
        'Яблоки считают, воду — нет: how many apples, но how much water. Чтобы посчитать хлеб или чай, нужна мера: a slice of bread, a cup of tea, a bottle of water. Когда угощают, some говорят и в вопросе: Would you like some tea?',
        'В ресторане заказ начинают с I’ll have: I’ll have the soup, please. Could we have …? вежливее, чем Can we have …? Счёт в Британии называют bill, в США — check: Could we have the bill, please?',
      ],
      uz: [
        'Olma sanaladi, suv sanalmaydi: how many apples, lekin how much water. Non yoki choyni sanash uchun o‘lchov kerak: a slice of bread, a cup of tea, a bottle of water. Mehmonga taklif qilganda some aytiladi: Would you like some tea?',
        'Restoranda buyurtma I’ll have bilan boshlanadi: I’ll have the soup, please. Could we have …? deyish Can we have …? dan muloyimroq. Hisob Britaniyada bill, AQShda check deyiladi: Could we have the bill, please?',
      ],
    },
    {
      ru: [
        'Always, usually, often и never стоят перед глаголом, но после be: I often cook, но I am never late. Окончание -s местами пишется иначе: go — goes, watch — watches, study — studies.',
        'I work — это привычка, I’m working — то, что происходит сейчас. Глаголы состояния know, want, need обычно обходятся без -ing: I know, I want. Если сомневаетесь, спросите себя: это вообще или именно в эту минуту?',
      ],
      uz: [
        'Always, usually, often va never fe’ldan oldin, lekin be dan keyin turadi: I often cook, lekin I am never late. -s qo‘shimchasi ba’zan boshqacha yoziladi: go — goes, watch — watches, study — studies.',
        'I work — odat, I’m working — ayni hozirgi ish. Know, want, need kabi holat fe’llari odatda -ing olmaydi: I know, I want. Ikkilansangiz, o‘zingizdan so‘rang: bu umuman shundaymi yoki shu daqiqadami?',
      ],
    },
    {
      ru: [
        'О том, что где-то есть, говорят There is и There are: There is a bank on this street. Вопрос: Is there a pharmacy near here? Ответ: Yes, there is. Во множественном числе спрашивают с any: Are there any shops here?',
        'Новое для собеседника идёт с a, уже известное — с the: There is a café here. The café is open. Пригодятся и between («между»), behind («за»), in front of («перед»). Вместо opposite американцы чаще говорят across from.',
      ],
      uz: [
        'Biror joyda nima borligi There is va There are bilan aytiladi: There is a bank on this street. Savol: Is there a pharmacy near here? Javob: Yes, there is. Ko‘plikda savolga any qo‘shiladi: Are there any shops here?',
        'Suhbatdosh uchun yangi narsa a bilan, ma’lum narsa the bilan keladi: There is a café here. The café is open. Between («orasida»), behind («orqasida») va in front of («oldida») ham kerak bo‘ladi. Opposite o‘rniga amerikaliklar ko‘proq across from deydi.',
      ],
    },
    {
      ru: [
        'By bus — это способ вообще. О конкретной поездке говорят on the bus, on the train, но in the car, in a taxi. Поэтому в автобус get on, из автобуса get off, а в машину get in. Ещё частый глагол — take: Take the bus.',
        'Дорогу объясняют так: Take the second street on the left. Go past the bank. Cross the road. О времени в пути спросите: How long does it take? Вам ответят: About ten minutes. Пешком — on foot, но чаще говорят просто walk.',
      ],
      uz: [
        'By bus umuman nimada borishni bildiradi. Aniq bir safar haqida on the bus, on the train, lekin in the car, in a taxi deyiladi. Shuning uchun avtobusga chiqish — get on, tushish — get off, mashinaga o‘tirish esa get in. Take ham ko‘p ishlatiladi: Take the bus.',
        'Yo‘lni shunday tushuntirishadi: Take the second street on the left. Go past the bank. Cross the road. Qancha vaqt ketishini so‘rang: How long does it take? Javobi: About ten minutes. Piyoda — on foot, lekin ko‘pincha oddiygina walk deyiladi.',
      ],
    },
    {
      ru: [
        'То, что рядом, — this, а если предметов несколько, these. То, что дальше, — that и those: How much are those shoes? Цену $4.50 читают four dollars fifty или просто four fifty.',
        'Одежду примеряют: Can I try this on? Другой размер просят так: Do you have this in a larger size? Дешевле — cheaper, дороже — more expensive. Фраза I’m just looking, thanks вежливо отпускает продавца.',
      ],
      uz: [
        'Yaqindagi narsa — this, ko‘p bo‘lsa, these. Uzoqdagisi — that va those: How much are those shoes? $4.50 narxi four dollars fifty yoki shunchaki four fifty deb o‘qiladi.',
        'Kiyimni kiyib ko‘rmoqchi bo‘lsangiz: Can I try this on? Boshqa o‘lchamni shunday so‘rang: Do you have this in a larger size? Arzonroq — cheaper, qimmatroq — more expensive. Yordam kerak bo‘lmasa, muloyimgina I’m just looking, thanks deng.',
      ],
    },
    {
      ru: [
        'Многие слова о погоде получаются из существительных с помощью -y: sun — sunny, wind — windy, cloud — cloudy. О том, что происходит сейчас, говорят с -ing: It’s raining, It’s snowing.',
        'В США температуру дают по Фаренгейту. Умножьте градусы Цельсия на 1,8 и прибавьте 32: 20 °C — это 68 °F. А погода — лучший повод заговорить: Nice day, isn’t it? Вопрос в конце просит лишь согласиться: Yes, it is.',
      ],
      uz: [
        'Ob-havo so‘zlarining ko‘pi otga -y qo‘shib yasaladi: sun — sunny, wind — windy, cloud — cloudy. Ayni hozir bo‘layotgani -ing bilan aytiladi: It’s raining, It’s snowing.',
        'AQShda harorat Farengeytda aytiladi. Selsiy darajasini 1,8 ga ko‘paytirib, 32 qo‘shing: 20 °C — 68 °F. Ob-havo suhbat boshlashga ham yaxshi bahona: Nice day, isn’t it? Oxiridagi savol faqat tasdiq kutadi: Yes, it is.',
      ],
    },
    {
      ru: [
        'I like swimming говорит о вкусе вообще, а I’d like to swim — о желании прямо сейчас. Если из двух вещей одна вам милее, скажите prefer: I prefer tea to coffee. Вместо привычного than здесь стоит to.',
        'Согласиться можно коротко: I like jazz. — So do I. После отрицания скажите иначе: I don’t like jazz. — Neither do I. Мягко возразить помогут I’m not a big fan of … и It’s not really my thing: они не обидят того, кто любит джаз.',
      ],
      uz: [
        'I like swimming — umumiy did, I’d like to swim esa hozirgi istak. Ikki narsadan birini afzal ko‘rsangiz, prefer deng: I prefer tea to coffee. Bu yerda than emas, to keladi.',
        'Fikrga qisqa qo‘shilish mumkin: I like jazz. — So do I. Inkordan keyin boshqacha: I don’t like jazz. — Neither do I. Yumshoqroq e’tiroz uchun I’m not a big fan of … yoki It’s not really my thing deng: jazzni sevadigan odam xafa bo‘lmaydi.',
      ],
    },
    {
      ru: [
        'В Британии вместо I have a car часто говорят I’ve got a car, смысл тот же. Have бывает и действием: have breakfast — завтракать, have a shower — принимать душ. Тогда got не добавляют.',
        'Некоторые слова образуют множественное число не по правилу: child — children, man — men, woman — women, foot — feet. A и an выбирают по звуку: an hour, потому что h не звучит, но a university, потому что слышится «ю».',
      ],
      uz: [
        'Britaniyada I have a car o‘rniga ko‘pincha I’ve got a car deyiladi, ma’nosi bir xil. Have harakatni ham bildiradi: have breakfast — nonushta qilmoq, have a shower — dushda cho‘milmoq. Bunda got qo‘shilmaydi.',
        'Ba’zi so‘zlarning ko‘pligi qoidadan tashqari yasaladi: child — children, man — men, woman — women, foot — feet. A va an tovushga qarab tanlanadi: an hour, chunki h o‘qilmaydi, lekin a university, chunki «yu» eshitiladi.',
      ],
    },
    {
      ru: [
        'Can выражает умение, разрешение и просьбу. В прошлом умение — could: I could swim at five. В будущем — will be able to. Просьбы по возрастающей вежливости: Can you …? Could you …? Would you mind opening the window?',
        'На слух can и can’t различает ударение. В утверждении can почти проглатывают, сильнее звучит глагол: I can SWIM. В отрицании выделяют оба слова: I CAN’T SWIM. Если важно, переспросите: Sorry, can or can’t?',
      ],
      uz: [
        'Can qobiliyat, ruxsat va iltimosni bildiradi. O‘tmishdagi qobiliyat — could: I could swim at five. Kelajakda — will be able to. Iltimoslar tobora muloyimlashib boradi: Can you …? Could you …? Would you mind opening the window?',
        'Talaffuzda can va can’t urg‘usi bilan farqlanadi. Tasdiqda can deyarli yutib yuboriladi, fe’l kuchliroq eshitiladi: I can SWIM. Inkorda ikkala so‘z ham kuchli: I CAN’T SWIM. Muhim bo‘lsa, qayta so‘rang: Sorry, can or can’t?',
      ],
    },
    {
      ru: [
        'Если вопрос задан к подлежащему, do не нужно: Who lives here? Но: Where do you live? Полезны и готовые начала: How long («как долго»), How far («как далеко»), How often («как часто»).',
        'К незнакомым лучше обращаться мягче: Could you tell me where the station is? Обратите внимание на порядок слов: внутри такой фразы он прямой, как в утверждении, — where the station is, а не where is the station.',
      ],
      uz: [
        'Savol egaga berilsa, do kerak emas: Who lives here? Lekin: Where do you live? Tayyor boshlanmalar ham asqotadi: How long («qancha vaqt»), How far («qanchalik uzoq»), How often («qanchalik tez-tez»).',
        'Notanish odamdan yumshoqroq so‘ragan ma’qul: Could you tell me where the station is? So‘z tartibiga e’tibor bering: bunday gapning ichida u darak gapdagidek bo‘ladi — where is the station emas, where the station is.',
      ],
    },
  ],
});
