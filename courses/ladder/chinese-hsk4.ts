/*
 * Holds one level of a Chinese course as plain data, with explanations in Russian, Uzbek and
 * English; nothing is computed here beyond building one object. The object nests units, then
 * lessons, and a lesson carries theory paragraphs, a word list and exercises that practise them.
 * Text for the learner packs its three languages into one string in that fixed order, split by " |
 * ", while Chinese sentences and answer options stand alone. Much of the structure therefore lives
 * inside strings, where position gives each part its meaning. The import is type-only, so it
 * disappears on compilation and adds no runtime dependency.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * Order carries meaning throughout. A row in w has five fields: characters, pinyin, Russian,
 * Uzbek, English. Its backtick text keeps line breaks and indentation, so splitting the first list
 * by newline gives ten pieces: eight rows plus a blank one at each end. In b come the prompt, the
 * answer cut into tiles by spaces, extra tiles that don't belong, and the explanation: 即使 下雨 也 要 去
 * is five tiles, with 虽然 and 无论 as decoys. In g and q the correct option is listed first, as 起 is
 * for 我买不___, so reordering options changes which one holds that place.
 */
const level: LadderLevel = {
  track: 'chinese',
  units: [
    {
      t: 'Союзы и обороты | Bog‘lovchilar va qoliplar | Connectors and patterns',
      l: [
        {
          t: 'Хотя, даже если, неважно кто | Garchi, hatto, kim bo‘lmasin | Although, even if, no matter who',
          th: [
            'Китайские союзы любят ходить парами: один открывает фразу, другой ждёт в её второй половине. 虽然 (suīrán) … 还是 (háishi) — «хотя … всё равно»: 虽然很累，他还是来了 — «хотя он устал, он всё равно пришёл». 即使 (jíshǐ) … 也 (yě) — «даже если … всё равно». | Xitoy bog‘lovchilari juft yuradi: biri gapning birinchi qismini ochadi, ikkinchisi keyingi qismda keladi. 虽然 (suīrán) … 还是 (háishi) — «garchi … baribir»: 虽然很累，他还是来了 — «charchagan bo‘lsa ham, u baribir keldi». 即使 (jíshǐ) … 也 (yě) — «hatto …sa ham». | Chinese connectors like to come in pairs: one opens the first half, the other waits in the second. 虽然 (suīrán) … 还是 (háishi) is “although … still”: 虽然很累，他还是来了, “although he was tired, he still came”. 即使 (jíshǐ) … 也 (yě) is “even if … still”.',
            'После 无论 (wúlùn) идёт вопросительное слово или выбор, а дальше стоит 都 (dōu): 无论谁问，我都不说 — «кто бы ни спросил, я не скажу». 只有 (zhǐyǒu) … 才 (cái) называет единственное условие: 只有妈妈才知道 — «знает только мама». | 无论 (wúlùn) dan keyin so‘roq so‘z yoki tanlov, undan keyin 都 (dōu) keladi: 无论谁问，我都不说 — «kim so‘rasa ham, aytmayman». 只有 (zhǐyǒu) … 才 (cái) yagona shartni aytadi: 只有妈妈才知道 — «buni faqat oyim biladi». | After 无论 (wúlùn) comes a question word or a choice, and then 都 (dōu): 无论谁问，我都不说, “no matter who asks, I won’t tell”. 只有 (zhǐyǒu) … 才 (cái) names the one condition that works: 只有妈妈才知道, “only Mum knows”.',
          ],
          w: `
            虽然 | suīrán | хотя | garchi | although
            即使 | jíshǐ | даже если | hatto … bo‘lsa ham | even if
            无论 | wúlùn | неважно (кто, что, как) | qanday bo‘lishidan qat’i nazar | no matter
            只有 | zhǐyǒu | только если | faqat … bo‘lsagina | only if
            还是 | háishi | всё равно | baribir | still
            才 | cái | только тогда | shundagina | only then
            尽管 | jǐnguǎn | несмотря на то что | -ganiga qaramay | even though
            哪怕 | nǎpà | пусть даже (разговорное) | mayli, … bo‘lsa ham (og‘zaki) | even if (colloquial)
          `,
          b: [
            'Даже если пойдёт дождь, всё равно надо идти | Hatto yomg‘ir yog‘sa ham, borish kerak | Even if it rains, we have to go',
            '即使 下雨 也 要 去',
            '虽然 无论',
            'Дождя ещё нет, это только «если»: 即使, а во второй части 也. | Yomg‘ir hali yog‘gani yo‘q, bu faqat taxmin: 即使, ikkinchi qismda esa 也. | The rain is only an “if” so far: 即使, with 也 in the second half.',
          ],
          g: [
            [
              '___这件衣服很贵，我还是买了。',
              ['虽然', '无论', '只有', '如果'],
              'Вещь дорогая, но её всё равно купили: «хотя … всё равно» — 虽然 … 还是. | Qimmat, lekin baribir sotib olingan: «garchi … baribir» — 虽然 … 还是. | It was expensive and got bought anyway: “although … still” is 虽然 … 还是.',
            ],
            [
              '___谁敲门，你都别开。',
              ['无论', '虽然', '只有', '因为'],
              'Дальше стоят вопросительное слово 谁 и 都: кто бы ни постучал, не открывай. | Keyin so‘roq so‘z 谁 va 都 turibdi: kim taqillatsa ham, ochma. | The question word 谁 and then 都 follow: no matter who knocks, don’t open.',
            ],
          ],
        },
        {
          t: 'Могу и не могу: 得 и 不 внутри глагола | Qo‘ldan keladi va kelmaydi: fe’l ichidagi 得 va 不 | Can and can’t: 得 and 不 inside the verb',
          th: [
            'Получится ли дело, видно по слогу в середине глагола. 得 (de) — получится, 不 (bu) — нет: 听得见 (tīng de jiàn) — «слышно», 听不见声音 (tīng bu jiàn shēngyīn) — «звука не слышно». Отдельное слово «могу» здесь не нужно. | Ish uddalanadimi-yo‘qmi, buni fe’lning o‘rtasidagi bo‘g‘in aytadi. 得 (de) — bo‘ladi, 不 (bu) — bo‘lmaydi: 听得见 (tīng de jiàn) — «eshitiladi», 听不见声音 (tīng bu jiàn shēngyīn) — «tovush eshitilmaydi». Alohida «qila olaman» degan so‘z kerak emas. | A syllable in the middle of the verb tells whether something works out. 得 (de) means it does, 不 (bu) means it doesn’t: 听得见 (tīng de jiàn), “can hear”, 听不见声音 (tīng bu jiàn shēngyīn), “can’t hear the sound”. You need no separate word for “can”.',
            'Последний слог говорит, чего именно не хватает. 买不起 (mǎi bu qǐ) — не хватает денег, 来不及 (lái bu jí) — времени, 吃不下 (chī bu xià) — места в животе. 吃不下 очень пригодится в гостях. | Oxirgi bo‘g‘in aynan nima yetishmasligini aytadi. 买不起 (mǎi bu qǐ) — pul yetmaydi, 来不及 (lái bu jí) — vaqt yetmaydi, 吃不下 (chī bu xià) — qorinda joy qolmagan. 吃不下 mehmonda juda asqotadi. | The last syllable tells what you are short of. 买不起 (mǎi bu qǐ): money, 来不及 (lái bu jí): time, 吃不下 (chī bu xià): room in your stomach. 吃不下 is very handy when you are a guest.',
          ],
          w: `
            听得见 | tīng de jiàn | слышно | eshitiladi | can hear
            听不见 | tīng bu jiàn | не слышно | eshitilmaydi | can’t hear
            买得起 | mǎi de qǐ | по карману | sotib olishga puli yetadi | can afford
            买不起 | mǎi bu qǐ | не по карману | sotib olishga puli yetmaydi | can’t afford
            吃不下 | chī bu xià | больше не съесть | ortiq yeyolmaydi | can’t eat any more
            来得及 | lái de jí | успевать | ulgurmoq | to have enough time
            来不及 | lái bu jí | не успевать | ulgurmaslik | to have no time left
            看不清 | kàn bu qīng | не разглядеть | aniq ko‘rinmaydi | can’t see clearly
          `,
          b: [
            'Я не слышу ни звука | Men hech qanday tovush eshitmayapman | I can’t hear a single sound',
            '我 听 不 见 一 点 声 音',
            '得 起',
            '不 стоит внутри глагола: 听不见. Звук — 声音 (shēngyīn), «хоть чуть-чуть» — 一点 (yìdiǎn). | 不 fe’lning ichida turadi: 听不见. Tovush — 声音 (shēngyīn), «ozgina ham» — 一点 (yìdiǎn). | 不 stands inside the verb: 听不见. A sound is 声音 (shēngyīn), “a bit” is 一点 (yìdiǎn).',
          ],
          g: [
            [
              '这辆车太贵了，我买不___。',
              ['起', '见', '懂', '清'],
              'Машина слишком дорогая, не хватает денег: 买不起. | Mashina juda qimmat, pul yetmaydi: 买不起. | The car costs more than I can pay: 买不起.',
            ],
            [
              '火车还有一分钟就开，我们来不___了。',
              ['及', '见', '懂', '清'],
              'До поезда минута, не хватает времени: 来不及. | Poyezd jo‘nashiga bir daqiqa qoldi, vaqt yetmaydi: 来不及. | The train leaves in a minute, so there is no time left: 来不及.',
            ],
          ],
        },
        {
          t: 'Всё больше, одновременно и по очереди | Tobora, bir vaqtda va navbat bilan | More and more, at once, in turn',
          th: [
            'Если что-то растёт с каждым днём, поставь перед прилагательным 越来越 (yuè lái yuè): 越来越贵 — «всё дороже». Два одновременных дела соединяет двойное 一边 (yìbiān): 一边吃饭，一边看书 — «есть и читать одновременно». | Biror narsa kun sayin kuchaysa, sifatdan oldin 越来越 (yuè lái yuè) qo‘y: 越来越贵 — «tobora qimmatroq». Bir vaqtda qilinadigan ikki ishni ikkita 一边 (yìbiān) bog‘laydi: 一边吃饭，一边看书 — «ham ovqatlanib, ham kitob o‘qish». | When something grows day by day, put 越来越 (yuè lái yuè) before the adjective: 越来越贵, “more and more expensive”. Two things done at the same time are joined by a double 一边 (yìbiān): 一边吃饭，一边看书, “reading while eating”.',
            'Если дела идут по очереди, нужны 先 (xiān) … 然后 (ránhòu): 先洗手，然后吃饭 — «сначала мой руки, потом ешь». А когда второе начинается тут же, говорят 一 (yī) … 就 (jiù): 一下课就回家 — «сразу после уроков домой». | Ishlar navbat bilan bo‘lsa, 先 (xiān) … 然后 (ránhòu) kerak: 先洗手，然后吃饭 — «avval qo‘lingni yuv, keyin ovqatlan». Ikkinchi ish darrov boshlansa, 一 (yī) … 就 (jiù) deyiladi: 一下课就回家 — «dars tugashi bilan uyga». | For things done in turn use 先 (xiān) … 然后 (ránhòu): 先洗手，然后吃饭, “wash your hands first, then eat”. When the second thing follows at once, say 一 (yī) … 就 (jiù): 一下课就回家, “home as soon as class is over”.',
          ],
          w: `
            越来越 | yuè lái yuè | всё более | tobora | more and more
            一边 | yìbiān | одновременно | bir vaqtning o‘zida | at the same time
            先 | xiān | сначала | avval | first
            然后 | ránhòu | потом | keyin | then
            一下课就回家 | yí xiàkè jiù huí jiā | идти домой сразу после уроков | dars tugashi bilan uyga ketmoq | to go home as soon as class is over
            马上 | mǎshàng | сейчас же | darhol | right away
            慢慢 | mànmàn | постепенно | asta-sekin | little by little
            突然 | tūrán | вдруг | to‘satdan | suddenly
          `,
          b: [
            'Погода становится всё холоднее | Havo tobora sovib boryapti | The weather is getting colder and colder',
            '天气 越来越 冷 了',
            '一边 先',
            '越来越 стоит прямо перед прилагательным, а 了 в конце показывает перемену. | 越来越 sifatdan oldin turadi, oxiridagi 了 esa o‘zgarishni bildiradi. | 越来越 stands right before the adjective, and 了 at the end shows a change.',
          ],
          g: [
            [
              '她一边走路，___打电话。',
              ['一边', '一样', '一起', '一共'],
              'Она идёт и одновременно говорит по телефону: 一边 повторяется перед вторым делом. | U ham yuryapti, ham telefonda gaplashyapti: 一边 ikkinchi ishdan oldin takrorlanadi. | She talks on the phone while walking: 一边 is repeated before the second action.',
            ],
            [
              '爸爸一到家___睡着了。',
              ['就', '才', '还', '再'],
              'Едва пришёл домой — и уже спит: после 一 ждём 就. | Uyga kelishi bilan uxlab qoldi: 一 dan keyin 就 keladi. | He got home and was asleep at once: 一 calls for 就.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Большой мир | Katta dunyo | The wider world',
      l: [
        {
          t: 'Интернет и пароли | Internet va parollar | The internet and passwords',
          th: [
            'Слова про интернет легче запомнить по знакомым иероглифам. 下 (xià) — «вниз», и 下载 (xiàzài) — «скачивать». 上 (shàng) — «вверх», и 上传 (shàngchuán) — «загружать в сеть». | Internet so‘zlarini eslab qolishga tanish iyerogliflar yordam beradi. 下 (xià) — «past», 下载 (xiàzài) — «yuklab olmoq». 上 (shàng) — «yuqori», 上传 (shàngchuán) — «internetga joylamoq». | Characters you know make internet words easy to remember. 下 (xià) is “down”, and 下载 (xiàzài) is “to download”. 上 (shàng) is “up”, and 上传 (shàngchuán) is “to upload”.',
            'Пароль — 密码 (mìmǎ), задать его — 设置 (shèzhì). Хороший пароль длинный: 密码越长越安全 — «чем длиннее пароль, тем безопаснее». Имя кошки и год рождения угадают быстрее, чем ты их наберёшь. | Parol — 密码 (mìmǎ), uni o‘rnatmoq — 设置 (shèzhì). Yaxshi parol uzun bo‘ladi: 密码越长越安全 — «parol qancha uzun bo‘lsa, shuncha xavfsiz». Mushugingning ismi yoki tug‘ilgan yilingni sen terib bo‘lguningcha topib olishadi. | A password is 密码 (mìmǎ), and to set one is 设置 (shèzhì). A good password is long: 密码越长越安全, “the longer the password, the safer”. Your cat’s name and your year of birth get guessed faster than you can type them.',
          ],
          w: `
            软件 | ruǎnjiàn | программа | dastur | software
            密码 | mìmǎ | пароль | parol | password
            网络 | wǎngluò | сеть | tarmoq | network
            上传 | shàngchuán | загружать в сеть | internetga joylamoq | to upload
            下载 | xiàzài | скачивать | yuklab olmoq | to download
            安全 | ānquán | безопасный | xavfsiz | safe
            网站 | wǎngzhàn | сайт | sayt | website
            文件 | wénjiàn | файл | fayl | file
          `,
          b: [
            'Пожалуйста, задайте новый пароль | Iltimos, yangi parol o‘rnating | Please set a new password',
            '请 设置 新 密码',
            '下载 软件',
            'Просьба начинается с 请, а «задать, установить» — 设置 (shèzhì). | Iltimos 请 bilan boshlanadi, «o‘rnatmoq» esa 设置 (shèzhì). | A polite request begins with 请, and “to set” is 设置 (shèzhì).',
          ],
          g: [
            [
              '你的___太短了，不安全，再加几个数字吧。',
              ['密码', '软件', '网络', '下载'],
              'Слишком короткий, и в него добавляют цифры: это пароль, 密码. | Juda qisqa, unga raqam qo‘shish kerak: bu parol, 密码. | It is too short and needs a few more digits: a password, 密码.',
            ],
          ],
          q: [
            [
              'Какое слово значит «скачивать»? | Qaysi so‘z «yuklab olmoq» degani? | Which word means “to download”?',
              ['下载', '上传', '软件', '网络'],
              'Скачивают «вниз», к себе: 下载. 上传 — наоборот, «вверх», в сеть. | Fayl «pastga», o‘zingga tushadi: 下载. 上传 esa aksincha, «yuqoriga», internetga. | A file comes “down” to you: 下载. 上传 is the other way, “up” to the internet.',
            ],
          ],
        },
        {
          t: 'Город и природа | Shahar va tabiat | The city and nature',
          th: [
            'Окружающая среда — 环境 (huánjìng), её загрязнение — 污染 (wūrǎn): 空气污染 — «загрязнение воздуха». Наше «беречь» здесь — два разных глагола: 保护 (bǎohù) — защищать, 节约 (jiéyuē) — не тратить зря. | Atrof-muhit — 环境 (huánjìng), ifloslanish — 污染 (wūrǎn): 空气污染 — «havo ifloslanishi». «Asramoq» bu yerda ikki xil fe’l: 保护 (bǎohù) — himoya qilmoq, 节约 (jiéyuē) — bekorga sarflamaslik. | The environment is 环境 (huánjìng) and pollution is 污染 (wūrǎn): 空气污染, “air pollution”. Here “save” is two verbs: 保护 (bǎohù) is to protect, 节约 (jiéyuē) is not to waste.',
            'На плакатах часто пишут: 保护环境，节约用水 — «берегите природу, экономьте воду». Чтобы пожаловаться на пробки, пригодится 交通 (jiāotōng), «дорожное движение», а общество — это 社会 (shèhuì). | Plakatlarda ko‘pincha shunday yoziladi: 保护环境，节约用水 — «tabiatni asrang, suvni tejang». Yo‘l harakati — 交通 (jiāotōng): tirbandlikdan shikoyat qilganda shu so‘z kerak. Jamiyat esa — 社会 (shèhuì). | Posters often say 保护环境，节约用水, “protect the environment, save water”. To complain about the traffic you need 交通 (jiāotōng), and society is 社会 (shèhuì).',
          ],
          w: `
            垃圾 | lājī | мусор | axlat | rubbish
            空气 | kōngqì | воздух | havo | air
            污染 | wūrǎn | загрязнение | ifloslanish | pollution
            保护 | bǎohù | защищать | himoya qilmoq | to protect
            节约 | jiéyuē | экономить | tejamoq | to save (not waste)
            环境 | huánjìng | окружающая среда | atrof-muhit | environment
            交通 | jiāotōng | дорожное движение | yo‘l harakati | traffic
            社会 | shèhuì | общество | jamiyat | society
          `,
          b: [
            'Мы все должны защищать окружающую среду | Hammamiz atrof-muhitni himoya qilishimiz kerak | We must all protect the environment',
            '我们 都 要 保护环境',
            '垃圾 空气',
            '要 («надо») стоит перед глаголом, а 都 («все») — ещё раньше. | 要 («kerak») fe’ldan oldin, 都 («hamma») esa undan ham oldin turadi. | 要, “must”, goes before the verb, and 都, “all”, before 要.',
          ],
          g: [
            [
              '我们要___水和电，别忘了关灯。',
              ['节约', '污染', '交通', '社会'],
              'Свет выключают, чтобы не тратить зря: воду и электричество экономят, 节约. | Chiroq bekorga yonmasligi uchun o‘chiriladi: suv va elektr tejaladi, 节约. | Lights go off so that nothing is wasted: you save water and electricity, 节约.',
            ],
          ],
          tf: [
            [
              'Слово 垃圾 значит «воздух». | 垃圾 so‘zi «havo» degani. | The word 垃圾 means “air”.',
              false,
              '垃圾 (lājī) — мусор. Воздух — 空气 (kōngqì). | 垃圾 (lājī) — axlat. Havo esa 空气 (kōngqì). | 垃圾 (lājī) is rubbish. Air is 空气 (kōngqì).',
            ],
          ],
        },
        {
          t: 'Дела и поездки | Ish va safar | Business and travel',
          th: [
            'Экономика — 经济 (jīngjì), цена — 价格 (jiàgé), договор — 合同 (hétong). В самолёте 经济 тоже встретится: 经济舱 (jīngjìcāng) — «экономкласс». | Iqtisodiyot — 经济 (jīngjì), narx — 价格 (jiàgé), shartnoma — 合同 (hétong). 经济 samolyotda ham uchraydi: 经济舱 (jīngjìcāng) — «ekonom-klass». | The economy is 经济 (jīngjì), a price is 价格 (jiàgé), a contract is 合同 (hétong). You will meet 经济 on a plane too: 经济舱 (jīngjìcāng) is “economy class”.',
            'Перед поездкой оформляют визу: 办理签证 (bànlǐ qiānzhèng). Потом бронируют билет на самолёт: 预订机票 (yùdìng jīpiào). В аэропорту ищи на табло свой рейс, 航班 (hángbān), и не забудь багаж, 行李 (xíngli). | Safardan oldin viza rasmiylashtiriladi: 办理签证 (bànlǐ qiānzhèng). Keyin samolyot chiptasi band qilinadi: 预订机票 (yùdìng jīpiào). Aeroportda tablodan reysingni top: 航班 (hángbān). Yukingni ham unutma: 行李 (xíngli). | Before a trip you arrange a visa: 办理签证 (bànlǐ qiānzhèng). Then you book a plane ticket: 预订机票 (yùdìng jīpiào). At the airport look for your flight, 航班 (hángbān), on the board, and don’t forget your luggage, 行李 (xíngli).',
          ],
          w: `
            行李 | xíngli | багаж | yuk | luggage
            价格 | jiàgé | цена | narx | price
            合同 | hétong | договор | shartnoma | contract
            航班 | hángbān | рейс | reys | flight
            预订 | yùdìng | бронировать | band qilmoq | to book
            签证 | qiānzhèng | виза | viza | visa
            办理 | bànlǐ | оформлять | rasmiylashtirmoq | to arrange
            经济 | jīngjì | экономика | iqtisodiyot | economy
          `,
          b: [
            'Я хочу забронировать ещё один билет на самолёт | Men yana bitta samolyot chiptasini band qilmoqchiman | I’d like to book one more plane ticket',
            '我 想 再 预订 一张机票',
            '合同 价格',
            'Сначала желание, 想, потом 再 («ещё») и само дело. Билеты считают словом 张 (zhāng). | Avval istak, 想, keyin 再 («yana») va ishning o‘zi. Chiptalar 张 (zhāng) bilan sanaladi. | First the wish, 想, then 再, “more”, and the action itself. Tickets are counted with 张 (zhāng).',
          ],
          g: [
            [
              '去国外旅行以前，要先办理___。',
              ['签证', '价格', '经济', '航班'],
              'Перед поездкой за границу оформляют визу. | Chet elga borishdan oldin viza rasmiylashtiriladi. | Before a trip abroad you arrange a visa.',
            ],
          ],
        },
        {
          t: 'Даже ребёнок знает: 连 … 都 | Hatto bola ham biladi: 连 … 都 | Even a child knows: 连 … 都',
          th: [
            'Чтобы удивить, поставь главное слово между 连 (lián) и 都 (dōu): 连孩子都知道 — «даже ребёнок знает». Вместо 都 можно сказать 也 (yě). Сильнее, чем 连, звучит 甚至 (shènzhì): «даже, вплоть до того что». | Hayratlantirish uchun asosiy so‘zni 连 (lián) bilan 都 (dōu) orasiga qo‘y: 连孩子都知道 — «hatto bola ham biladi». 都 o‘rniga 也 (yě) desa ham bo‘ladi. 连 dan ham kuchlirog‘i — 甚至 (shènzhì): «hatto shu darajadaki». | To surprise people, put the important word between 连 (lián) and 都 (dōu): 连孩子都知道, “even a child knows”. You can say 也 (yě) instead of 都. Stronger than 连 is 甚至 (shènzhì), “even, to the point that”.',
            'Если причина уже ясна, начни с 既然 (jìrán), а вывод поставь после 就 (jiù): 既然来了，就坐吧 — «раз уж ты здесь, садись». А 竟然 (jìngrán) говорят, когда такого никто не ждал: 他竟然忘了 — «надо же, он забыл». | Sabab ma’lum bo‘lsa, gapni 既然 (jìrán) bilan boshla, xulosani 就 (jiù) dan keyin ayt: 既然来了，就坐吧 — «kelibsanmi, o‘tir endi». Hech kim kutmagan ish haqida 竟然 (jìngrán) deyiladi: 他竟然忘了 — «qarang-a, u esidan chiqaribdi». | When the reason is already clear, start with 既然 (jìrán) and give the conclusion after 就 (jiù): 既然来了，就坐吧, “since you’re here, sit down”. 竟然 (jìngrán) is for what nobody expected: 他竟然忘了, “he actually forgot”.',
          ],
          w: `
            甚至 | shènzhì | даже | hatto | even
            既然 | jìrán | раз уж | modomiki | since (the reason is known)
            竟然 | jìngrán | как ни странно | ajablanarlisi | surprisingly
            特别 | tèbié | особенно | ayniqsa | especially
            而且 | érqiě | к тому же | buning ustiga | moreover
            连 | lián | даже (в паре с 都) | hatto (都 bilan juft) | even (paired with 都)
            连孩子都知道 | lián háizi dōu zhīdào | даже ребёнок знает | hatto bola ham biladi | even a child knows
          `,
          b: [
            'Мне не дали даже стакана воды | Menga hatto bir stakan suv ham berishmadi | They didn’t even give me a glass of water',
            '连 一杯 水 都 没 给 我',
            '不但 而且',
            'Удивляет стакан воды, поэтому он стоит между 连 и 都. | Ajablanarlisi — bir stakan suv, shuning uchun u 连 bilan 都 orasida turadi. | The glass of water is the surprise, so it stands between 连 and 都.',
          ],
          g: [
            [
              '这个问题太简单了，___小学生都会回答。',
              ['连', '把', '被', '比'],
              'Даже младший школьник ответит: перед ним 连, после него 都. | Hatto boshlang‘ich sinf o‘quvchisi ham javob beradi: undan oldin 连, keyin 都. | Even a primary school pupil can answer: 连 goes before the pupil and 都 after.',
            ],
            [
              '___你累了，就早点儿休息吧。',
              ['既然', '虽然', '竟然', '甚至'],
              'Причина ясна, совет идёт после 就: «раз уж … то» — 既然 … 就. | Sabab ma’lum, maslahat 就 dan keyin keladi: 既然 … 就. | The reason is clear and the advice follows 就: “since … then” is 既然 … 就.',
            ],
          ],
          q: [
            [
              'Какое слово значит «особенно»? | Qaysi so‘z «ayniqsa» degani? | Which word means “especially”?',
              ['特别', '居然', '而且', '甚至'],
              '特别 (tèbié) — «особенно»: 特别好吃 — «особенно вкусно». 居然 (jūrán) говорят, когда удивлены. | 特别 (tèbié) — «ayniqsa»: 特别好吃 — «ayniqsa mazali». 居然 (jūrán) esa ajablanganda aytiladi. | 特别 (tèbié) is “especially”: 特别好吃, “especially tasty”. 居然 (jūrán) is for surprise.',
            ],
          ],
          tf: [
            [
              'В обороте 连 … 都 слово, которое выделяют, стоит после 都. | 连 … 都 qolipida ta’kidlanadigan so‘z 都 dan keyin turadi. | In the pattern 连 … 都 the stressed word comes after 都.',
              false,
              'Оно стоит между 连 и 都: 连孩子都知道. | U 连 bilan 都 orasida turadi: 连孩子都知道. | It stands between 连 and 都: 连孩子都知道.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * Importers receive this one object, because a module is evaluated once, and it isn't frozen: code
 * that shuffles options or edits a lesson should work on a copy, or every other importer sees the
 * change and the correct option loses its first place. The exercise keys q and tf appear only in
 * some lessons, so a reader of the object has to cope with their absence. A tf entry holds the
 * statement, its truth value and the explanation. New text should keep the curly quotes used in
 * words like don’t and bo‘lsa, since a straight apostrophe would end the single-quoted string
 * early.
 */
export default level;
