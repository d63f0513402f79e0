import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'chinese',
  units: [
    {
      t: 'Притчи, вывески и новости | Masallar, peshlavhalar va yangiliklar | Fables, signs and news',
      l: [
        {
          t: 'Корова, заяц и колокольчик | Sigir, quyon va qo‘ng‘iroq | A cow, a hare and a bell',
          th: [
            'Многие китайские идиомы — это притчи, сжатые до четырёх иероглифов. 对牛弹琴 (duì niú tán qín) — «играть корове на цитре»: говорить с тем, кто не поймёт. 杯水车薪 (bēi shuǐ chē xīn) — «чашкой воды тушить воз горящих дров»: помощь есть, но её слишком мало. | Ko‘p xitoycha iboralar — to‘rt iyeroglifga sig‘dirilgan masal. 对牛弹琴 (duì niú tán qín) — «sigirga soz chalib berish»: tushunmaydigan odamga gapirish. 杯水车薪 (bēi shuǐ chē xīn) — «yonayotgan bir arava o‘tinni bir piyola suv bilan o‘chirish»: yordam bor, lekin juda oz. | Many Chinese idioms are fables squeezed into four characters. 对牛弹琴 (duì niú tán qín) is “playing the zither to a cow”: talking to someone who can’t follow. 杯水车薪 (bēi shuǐ chē xīn) is “a cup of water for a burning cartload of wood”: there is help, but far too little.',
            '掩耳盗铃 (yǎn ěr dào líng) — «красть колокольчик, заткнув себе уши»: вор не слышит звона и думает, что не слышит никто. 守株待兔 (shǒu zhū dài tù) — «сидеть у пня и ждать зайца»: один уже налетел на этот пень, вдруг налетит и второй. А 马马虎虎 (mǎ mǎ hū hū) — не притча, а удвоенное слово 马虎 (mǎhu), «небрежный». | 掩耳盗铃 (yǎn ěr dào líng) — «o‘z qulog‘ini berkitib, qo‘ng‘iroq o‘g‘irlash»: o‘g‘ri jarangni eshitmaydi va hech kim eshitmayapti deb o‘ylaydi. 守株待兔 (shǒu zhū dài tù) — «to‘nka yonida quyon poylash»: biri to‘nkaga urilgan edi, zora yana biri urilsa. 马马虎虎 (mǎ mǎ hū hū) esa masal emas, 马虎 (mǎhu), «beparvo» so‘zining takrori. | 掩耳盗铃 (yǎn ěr dào líng) is “covering your own ears to steal a bell”: the thief can’t hear it ring and thinks nobody can. 守株待兔 (shǒu zhū dài tù) is “sitting by a stump waiting for a hare”: one ran into it once, so maybe another will. 马马虎虎 (mǎ mǎ hū hū) is no fable, just a doubled 马虎 (mǎhu), “careless”.',
          ],
          w: `
            对牛弹琴 | duì niú tán qín | говорить с тем, кто не поймёт | tushunmaydigan odamga gapirmoq | to talk to someone who can’t follow
            杯水车薪 | bēi shuǐ chē xīn | капля в море (о помощи) | dengizdan bir tomchi (yordam haqida) | a drop in the ocean (of help)
            守株待兔 | shǒu zhū dài tù | сидеть и ждать удачи | qo‘l qovushtirib omad kutmoq | to sit and wait for luck
            掩耳盗铃 | yǎn ěr dào líng | обманывать самого себя | o‘zini o‘zi aldamoq | to fool only yourself
            马马虎虎 | mǎ mǎ hū hū | кое-как | naridan beri | carelessly
            拔苗助长 | bá miáo zhù zhǎng | навредить спешкой | shoshilib zarar qilmoq | to spoil things by rushing them
            井底之蛙 | jǐng dǐ zhī wā | человек с узким кругозором | dunyoqarashi tor odam | a person with a narrow view
            狐假虎威 | hú jiǎ hǔ wēi | пугать чужой силой | birovning kuchi bilan qo‘rqitmoq | to bully with someone else’s power
          `,
          b: [
            'Младший брат делает уроки кое-как (с 写得) | Ukam uy vazifasini naridan beri qiladi (写得 bilan) | My little brother does his homework carelessly (with 写得)',
            '弟弟 写作业 写得 马马虎虎',
            '对牛弹琴 杯水车薪',
            'Глагол повторяется: сначала с делом, 写作业 (xiě zuòyè), потом с 得 (de) и оценкой. | Fe’l takrorlanadi: avval ish bilan, 写作业 (xiě zuòyè), keyin 得 (de) va baho bilan. | The verb comes twice: first with the task, 写作业 (xiě zuòyè), then with 得 (de) and the verdict.',
          ],
          g: [
            [
              '跟三岁的孩子讲经济，真是___。',
              ['对牛弹琴', '守株待兔', '杯水车薪', '掩耳盗铃'],
              'Трёхлетний ребёнок экономику не поймёт: слова потрачены зря, 对牛弹琴. | Uch yoshli bola iqtisodiyotni tushunmaydi: gap bekor ketadi, 对牛弹琴. | A three-year-old can’t follow economics, so the words are wasted: 对牛弹琴.',
            ],
            [
              '买房子还差一百万，他借给我一百块，真是___。',
              ['杯水车薪', '对牛弹琴', '掩耳盗铃', '拔苗助长'],
              'Не хватает миллиона, а дали сто юаней: помощь слишком мала, 杯水车薪. | Million yetmayapti, berilgani esa yuz yuan: yordam juda oz, 杯水车薪. | A million is missing and the loan is a hundred yuan: far too little, 杯水车薪.',
            ],
          ],
        },
        {
          t: 'Книжные слова: 之, 其, 而 | Kitobiy so‘zlar: 之, 其, 而 | Written words: 之, 其, 而',
          th: [
            'В газетах, договорах и на вывесках живут короткие слова из древнего языка. 之 (zhī) стоит там, где в разговоре сказали бы 的 (de). 其 (qí) — «его, её, их», а 而 (ér) соединяет две мысли: 小而美 (xiǎo ér měi) — «маленький, но красивый». | Gazeta, shartnoma va peshlavhalarda qadimgi tildan qolgan qisqa so‘zlar uchraydi. 之 (zhī) og‘zaki nutqdagi 的 (de) o‘rnida turadi. 其 (qí) — «uning, ularning», 而 (ér) esa ikki fikrni bog‘laydi: 小而美 (xiǎo ér měi) — «kichik, lekin chiroyli». | Short words from the old language live on in newspapers, contracts and shop signs. 之 (zhī) stands where speech has 的 (de). 其 (qí) is “his, her, its, their”, and 而 (ér) joins two ideas: 小而美 (xiǎo ér měi), “small but beautiful”.',
            'Объявления любят пару 将 (jiāng) … 于 (yú): первое говорит, что дело впереди, второе — когда. 会议将于五月举行 (huìyì jiāng yú wǔ yuè jǔxíng) — «собрание состоится в мае». Другу так не пишут: он решит, что его вызывают в суд. | E’lonlar 将 (jiāng) … 于 (yú) juftini yaxshi ko‘radi: birinchisi ish hali oldinda ekanini, ikkinchisi qachonligini aytadi. 会议将于五月举行 (huìyì jiāng yú wǔ yuè jǔxíng) — «yig‘ilish may oyida o‘tkaziladi». Do‘stga bunday yozilmaydi: sudga chaqirishyapti deb o‘ylaydi. | Announcements love the pair 将 (jiāng) … 于 (yú): the first says that the event is still to come, the second says when. 会议将于五月举行 (huìyì jiāng yú wǔ yuè jǔxíng) is “the meeting will be held in May”. Don’t write to a friend like that: it sounds like a summons.',
          ],
          w: `
            之 | zhī | книжное 的 | kitobiy 的 | formal 的
            其 | qí | его, её, их | uning, ularning | his, her, its, their
            而 | ér | и, но (между двумя мыслями) | va, lekin (ikki fikr orasida) | and, but (between two ideas)
            于 | yú | в (о дате или месте) | -da (sana yoki joy haqida) | on or at (a date or place)
            将 | jiāng | знак будущего | kelasi zamon belgisi | will (formal)
            以 | yǐ | с помощью | yordamida | by means of
            并 | bìng | вовсе (перед «не») | aslo (inkordan oldin) | at all (before “not”)
            皆 | jiē | все (книжное) | barcha (kitobiy) | all (formal)
          `,
          b: [
            'Собрание состоится завтра (объявление, с 将 и 于) | Yig‘ilish ertaga o‘tkaziladi (e’lon, 将 va 于 bilan) | The meeting will be held tomorrow (a notice, with 将 and 于)',
            '会议 将 于 明天 举行',
            '而 之',
            'Сначала 将, потом 于 с датой, и только затем глагол 举行 (jǔxíng). | Avval 将, keyin 于 va sana, shundan so‘ng 举行 (jǔxíng) fe’li. | First 将, then 于 with the date, and only then the verb 举行 (jǔxíng).',
          ],
          g: [
            [
              '比赛___于下周六开始。',
              ['将', '之', '其', '而'],
              'Матч ещё впереди, и перед 于 с датой стоит 将. | Musobaqa hali oldinda, sana oldidagi 于 dan avval 将 turadi. | The match is still to come, and 将 goes before 于 with the date.',
            ],
          ],
          tf: [
            [
              'На письме 之 часто стоит там, где в разговоре говорят 的. | Yozma tilda 之 ko‘pincha og‘zaki 的 o‘rnida turadi. | In writing 之 often stands where speech has 的.',
              true,
              '«Любовь родителей» — в книге 父母之爱 (fùmǔ zhī ài), в разговоре 父母的爱 (fùmǔ de ài). | «Ota-ona mehri» kitobda 父母之爱 (fùmǔ zhī ài), suhbatda 父母的爱 (fùmǔ de ài) bo‘ladi. | “Parents’ love” is 父母之爱 (fùmǔ zhī ài) in a book and 父母的爱 (fùmǔ de ài) in speech.',
            ],
          ],
        },
        {
          t: 'Читаем новости | Yangiliklarni o‘qiymiz | Reading the news',
          th: [
            'В новостях полно готовых пар «глагол + существительное». Меры принимают: 采取措施 (cǎiqǔ cuòshī). Соглашения достигают: 达成协议 (dáchéng xiéyì). Выборы проводят: 举行选举 (jǔxíng xuǎnjǔ). | Yangiliklar tilida tayyor «fe’l + ot» juftlari ko‘p. Chora ko‘riladi: 采取措施 (cǎiqǔ cuòshī). Kelishuvga erishiladi: 达成协议 (dáchéng xiéyì). Saylov o‘tkaziladi: 举行选举 (jǔxíng xuǎnjǔ). | News language is full of ready-made pairs of verb and noun. You take measures: 采取措施 (cǎiqǔ cuòshī). You reach an agreement: 达成协议 (dáchéng xiéyì). You hold an election: 举行选举 (jǔxíng xuǎnjǔ).',
            'Учи такие пары целиком. Увидишь в заголовке 达成 — и уже знаешь, что дальше, скорее всего, 协议. Так газета читается гораздо быстрее. | Bunday juftlarni butunligicha yodla. Sarlavhada 达成 ni ko‘rsang, ortidan 协议 kelishini darrov taxmin qilasan. Shunda gazeta ancha tez o‘qiladi. | Learn such pairs whole. See 达成 in a headline and you can already guess that 协议 is next. A newspaper reads much faster that way.',
          ],
          w: `
            政府 | zhèngfǔ | правительство | hukumat | government
            措施 | cuòshī | меры | choralar | measures
            协议 | xiéyì | соглашение | kelishuv | agreement
            选举 | xuǎnjǔ | выборы | saylov | election
            总统 | zǒngtǒng | президент | prezident | president
            会谈 | huìtán | переговоры | muzokaralar | talks
            政策 | zhèngcè | политический курс | davlat siyosati | policy
            媒体 | méitǐ | СМИ | ommaviy axborot vositalari | the media
          `,
          b: [
            'Правительство уже приняло новые меры | Hukumat allaqachon yangi choralar ko‘rdi | The government has already taken new measures',
            '政府 已经 采取了 新 措施',
            '选举 协议',
            'С мерами идёт глагол 采取: 采取措施. 已经 («уже») стоит перед глаголом, 了 — сразу после него. | Chora 采取 fe’li bilan ko‘riladi: 采取措施. 已经 («allaqachon») fe’ldan oldin, 了 esa darrov keyin turadi. | Measures go with 采取: 采取措施. 已经, “already”, comes before the verb and 了 right after it.',
          ],
          g: [
            [
              '会谈以后，两国终于达成了___。',
              ['协议', '政府', '选举', '总统'],
              'Переговоры кончились успехом: страны достигли соглашения, 达成协议. | Muzokaralar natija berdi: ikki davlat kelishuvga erishdi, 达成协议. | The talks worked out: the two countries reached an agreement, 达成协议.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Книги, наука и оттенки слов | Kitoblar, fan va so‘z nozikliklari | Books, science and shades of meaning',
      l: [
        {
          t: 'Как говорят о книгах | Kitoblar haqida qanday gapiriladi | Talking about books',
          th: [
            'Автор пишет, что одно похоже на другое? Это 比喻 (bǐyù), образное сравнение: 月亮像小船 (yuèliang xiàng xiǎo chuán) — «луна как лодочка». Всё больше, чем в жизни? Это 夸张 (kuāzhāng), преувеличение: «я ждал тебя тысячу лет». | Bir narsa boshqasiga o‘xshatilsa, bu 比喻 (bǐyù), o‘xshatish: 月亮像小船 (yuèliang xiàng xiǎo chuán) — «oy qayiqchaga o‘xshaydi». Hammasi aslidagidan katta qilib aytilsa, bu 夸张 (kuāzhāng), mubolag‘a: «seni ming yil kutdim». | When one thing is likened to another, that is 比喻 (bǐyù): 月亮像小船 (yuèliang xiàng xiǎo chuán), “the moon is like a little boat”. When things are made to sound bigger than they are, that is 夸张 (kuāzhāng), exaggeration: “I waited a thousand years for you”.',
            'Не путай 谚语 (yànyǔ) и 成语 (chéngyǔ). Первое — народная пословица, целая фраза любой длины. Второе — идиома, почти всегда из четырёх иероглифов. | 谚语 (yànyǔ) bilan 成语 (chéngyǔ) ni adashtirma. Birinchisi — xalq maqoli, istalgan uzunlikdagi butun gap. Ikkinchisi — ibora, deyarli doim to‘rt iyeroglifli. | Don’t mix up 谚语 (yànyǔ) and 成语 (chéngyǔ). The first is a folk proverb, a whole sentence of any length. The second is an idiom, nearly always of four characters.',
          ],
          w: `
            比喻 | bǐyù | образное сравнение | o‘xshatish | figurative comparison
            夸张 | kuāzhāng | преувеличение | mubolag‘a | exaggeration
            谚语 | yànyǔ | пословица | maqol | proverb
            作者 | zuòzhě | автор | muallif | author
            诗歌 | shīgē | поэзия | she’riyat | poetry
            成语 | chéngyǔ | идиома из четырёх иероглифов | to‘rt iyeroglifli ibora | four-character idiom
            小说 | xiǎoshuō | роман | roman | novel
            修辞 | xiūcí | риторика | ritorika | rhetoric
          `,
          b: [
            'В этом романе есть одно удачное сравнение | Bu romanda bitta yaxshi o‘xshatish bor | There is a good comparison in this novel',
            '这 本 小说 里 有 一个 好比喻',
            '作者 诗歌',
            'Сначала место, 这本小说里, потом 有 и то, что там есть. Книги считают словом 本 (běn). | Avval joy, 这本小说里, keyin 有 va u yerdagi narsa. Kitoblar 本 (běn) bilan sanaladi. | First the place, 这本小说里, then 有 and what is there. Books are counted with 本 (běn).',
          ],
          g: [
            [
              '“弯弯的月亮像小船”，这句话用了___。',
              ['比喻', '夸张', '谚语', '成语'],
              'Луну сравнили с лодочкой, на это указывает 像 (xiàng), «как»: это 比喻. | Oy qayiqchaga o‘xshatilgan, buni 像 (xiàng), «o‘xshaydi» ko‘rsatadi: bu 比喻. | The moon is likened to a little boat, and 像 (xiàng), “like”, gives it away: 比喻.',
            ],
          ],
        },
        {
          t: 'Наука и деньги | Fan va pul | Science and money',
          th: [
            'Учёный — 科学家 (kēxuéjiā), а эксперимент он «делает»: 做实验 (zuò shíyàn). Если работа идёт прямо сейчас, перед глаголом ставят 正在 (zhèngzài). | Olim — 科学家 (kēxuéjiā), tajriba xitoychada «qilinadi»: 做实验 (zuò shíyàn). Ish ayni damda ketayotgan bo‘lsa, fe’ldan oldin 正在 (zhèngzài) qo‘yiladi. | A scientist is a 科学家 (kēxuéjiā), and an experiment is something you “do”: 做实验 (zuò shíyàn). If the work is going on right now, put 正在 (zhèngzài) before the verb.',
            'Когда чего-то очень много, говорят 大量的 (dàliàng de): 大量的数据 (dàliàng de shùjù) — «огромное количество данных». А цены в магазинах все вместе — 物价 (wùjià), и они почему-то чаще растут, чем падают. | Biror narsa juda ko‘p bo‘lsa, 大量的 (dàliàng de) deyiladi: 大量的数据 (dàliàng de shùjù) — «juda ko‘p ma’lumot». Do‘konlardagi narx-navo esa 物价 (wùjià), u negadir tushishdan ko‘ra ko‘proq oshadi. | For a great deal of something say 大量的 (dàliàng de): 大量的数据 (dàliàng de shùjù), “a huge amount of data”. Prices in the shops taken together are 物价 (wùjià), and somehow they go up more often than down.',
          ],
          w: `
            实验 | shíyàn | эксперимент | ilmiy tajriba | experiment
            数据 | shùjù | данные | ma’lumotlar | data
            投资 | tóuzī | инвестиции | sarmoya | investment
            贸易 | màoyì | торговля | savdo | trade
            物价 | wùjià | цены на товары | narx-navo | prices of goods
            市场 | shìchǎng | рынок | bozor | market
            技术 | jìshù | технология | texnologiya | technology
            人工智能 | réngōng zhìnéng | искусственный интеллект | sun’iy intellekt | artificial intelligence
          `,
          b: [
            'Учёные сейчас проводят новый эксперимент | Olimlar hozir yangi tajriba o‘tkazyapti | The scientists are doing a new experiment',
            '科学家 正在 做 新 实验',
            '数据 技术',
            '正在 стоит перед глаголом и показывает, что работа идёт сейчас. | 正在 fe’ldan oldin turadi va ish hozir ketayotganini bildiradi. | 正在 comes before the verb and shows that the work is going on now.',
          ],
          g: [
            [
              '有了大量的___，公司才买得起新机器。',
              ['投资', '物价', '市场', '比喻'],
              'Чтобы купить новые станки, нужны деньги, и их дают инвестиции: 投资. | Yangi uskunalar olish uchun pul kerak, uni sarmoya beradi: 投资. | New machines take money, and investment brings it: 投资.',
            ],
          ],
        },
        {
          t: 'Смотреть можно по-разному | Har xil qarash mumkin | Many ways to look',
          th: [
            'По глаголу видно, как и зачем человек смотрит. 观察 (guānchá) — внимательно, чтобы понять. 浏览 (liúlǎn) — бегло, по верхам: так смотрят новости в телефоне. | Odam qanday va nima uchun qarayotgani fe’ldan ko‘rinadi. 观察 (guānchá) — tushunish uchun, diqqat bilan. 浏览 (liúlǎn) — tez, yuzaki: telefonda yangiliklar shunday ko‘riladi. | The verb shows how and why a person is looking. 观察 (guānchá) is careful, in order to understand. 浏览 (liúlǎn) is quick and light, the way you go through the news on your phone.',
            '眺望 (tiàowàng) — с высоты и вдаль, на горы или море. 凝视 (níngshì) — долго, не отводя глаз. А 偷看 (tōukàn) — тайком: в чужой телефон, например. | 眺望 (tiàowàng) — balanddan uzoqqa, tog‘ yoki dengizga. 凝视 (níngshì) — uzoq vaqt, ko‘z uzmasdan. 偷看 (tōukàn) esa — yashirincha: masalan, birovning telefoniga. | 眺望 (tiàowàng) is from high up into the distance, at mountains or the sea. 凝视 (níngshì) is long, without looking away. And 偷看 (tōukàn) is in secret: at someone else’s phone, for example.',
          ],
          w: `
            观察 | guānchá | наблюдать | kuzatmoq | to observe
            浏览 | liúlǎn | бегло просматривать | tez ko‘z yugurtirmoq | to browse
            眺望 | tiàowàng | смотреть вдаль с высоты | balanddan uzoqqa qaramoq | to look into the distance from a height
            凝视 | níngshì | смотреть не отрываясь | ko‘z uzmay qaramoq | to gaze
            偷看 | tōukàn | подглядывать | yashirincha qaramoq | to peek
            打量 | dǎliang | оглядывать (человека) | boshdan-oyoq razm solmoq | to look (a person) up and down
            盯 | dīng | уставиться | tikilmoq | to stare
            欣赏 | xīnshǎng | любоваться | zavqlanib tomosha qilmoq | to enjoy looking at
          `,
          b: [
            'Младший брат внимательно наблюдает за муравьями на цветке | Ukam guldagi chumolilarni diqqat bilan kuzatyapti | My little brother is carefully observing the ants on the flower',
            '弟弟 在仔细地 观察 花 上 的 蚂蚁',
            '浏览 眺望',
            '«Внимательно» — 仔细 (zǐxì), поэтому глагол 观察. Место стоит перед муравьями, 蚂蚁 (mǎyǐ), и соединено через 的. | «Diqqat bilan» — 仔细 (zǐxì), demak, fe’li 观察. Joy chumolidan, 蚂蚁 (mǎyǐ), oldin turadi va 的 bilan bog‘lanadi. | “Carefully”, 仔细 (zǐxì), calls for 观察. The place goes before the ants, 蚂蚁 (mǎyǐ), and is joined by 的.',
          ],
          g: [
            [
              '我们站在山顶，___远处的大海。',
              ['眺望', '浏览', '偷看', '打量'],
              'С вершины горы на далёкое море: с высоты и вдаль — 眺望. | Tog‘ cho‘qqisidan olisdagi dengizga: balanddan va uzoqqa — 眺望. | From a mountain top you look into the distance, at the sea: 眺望.',
            ],
            [
              '他只有两分钟，很快地___了一下新闻。',
              ['浏览', '凝视', '眺望', '打量'],
              'Две минуты на новости: только пробежать глазами, 浏览. | Yangiliklarga ikki daqiqa: faqat ko‘z yugurtirib chiqish mumkin, 浏览. | Two minutes for the news: time only for a quick look, 浏览.',
            ],
          ],
        },
        {
          t: 'Думать можно по-разному | Har xil o‘ylash mumkin | Many ways to think',
          th: [
            'Для впечатления есть 觉得 (juéde): 我觉得很好吃 — «по-моему, вкусно». Для обдуманного мнения — 认为 (rènwéi): так говорят на собрании и пишут в статье. А 以为 (yǐwéi) — об ошибке: человек думал одно, а вышло другое. | Taassurot 觉得 (juéde) bilan aytiladi: 我觉得很好吃 — «menimcha, mazali». O‘ylab chiqilgan fikr — 认为 (rènwéi) bilan: majlisda shunday gapirishadi, maqolada shunday yozishadi. 以为 (yǐwéi) esa xatoni bildiradi: odam bir narsani o‘ylagan, aslida boshqacha chiqqan. | For an impression, use 觉得 (juéde): 我觉得很好吃, “I find it tasty”. A considered opinion takes 认为 (rènwéi), as in meetings and articles. And 以为 (yǐwéi) gives away a mistake: the person thought one thing, but it was another.',
            'Выбираешь, соглашаться ли, — это 考虑 (kǎolǜ). Думаешь долго и глубоко — 思考 (sīkǎo). А если сомневаешься, какой глагол взять, бери 想 (xiǎng): он самый общий. | Rozi bo‘lsammi yoki yo‘qmi deb turibsanmi — bu 考虑 (kǎolǜ). Uzoq va chuqur o‘ylayapsanmi — 思考 (sīkǎo). Qaysi fe’lni olishni bilmasang, 想 (xiǎng) ni ol: u eng umumiysi. | Weighing whether to say yes is 考虑 (kǎolǜ). Thinking long and deep is 思考 (sīkǎo). And if you aren’t sure which verb to take, take 想 (xiǎng), the most general one.',
          ],
          w: `
            认为 | rènwéi | считать (обдуманно) | degan fikrda bo‘lmoq | to hold the opinion
            以为 | yǐwéi | ошибочно полагать | yanglish o‘ylamoq | to think wrongly
            考虑 | kǎolǜ | взвешивать (решение) | o‘ylab ko‘rmoq (qaror haqida) | to consider (a choice)
            思考 | sīkǎo | размышлять | chuqur fikr yuritmoq | to think deeply
            怀疑 | huáiyí | сомневаться | shubhalanmoq | to doubt
            反思 | fǎnsī | разбирать свои ошибки | o‘z xatolarini tahlil qilmoq | to look back at your mistakes
            独立思考 | dúlì sīkǎo | думать своей головой | mustaqil fikrlamoq | to think for yourself
            我以为今天放假 | wǒ yǐwéi jīntiān fàngjià | мне казалось, что сегодня выходной | bugun dam olish kuni deb o‘ylabman | I thought today was a day off
          `,
          b: [
            'Мама ошиблась: она думала, что я уже сплю | Onam yanglishibdi: meni allaqachon uxlagan deb o‘ylabdi | Mum was wrong: she thought I was already asleep',
            '妈妈 以为 我 已经 睡 了',
            '认为 觉得',
            'Мама ошиблась, поэтому 以为. «Уже» — пара 已经 … 了. | Onam yanglishgan, shuning uchun 以为. «Allaqachon» — 已经 … 了 jufti. | Mum was wrong, so it is 以为. “Already” is the pair 已经 … 了.',
          ],
          g: [
            [
              '我___今天是星期天，原来是星期六。',
              ['以为', '考虑', '思考', '反思'],
              'Оказалось, что суббота: мысль была ошибочной, 以为. | Aslida shanba ekan: o‘y yanglish chiqdi, 以为. | It turned out to be Saturday: the thought was wrong, 以为.',
            ],
            [
              '他正在___要不要换工作。',
              ['考虑', '以为', '认为', '反思'],
              'Менять работу или нет — он взвешивает решение: 考虑. | Ishni almashtirish kerakmi-yo‘qmi — u qarorni o‘ylab ko‘ryapti: 考虑. | To change jobs or not: he is weighing a choice, 考虑.',
            ],
          ],
          q: [
            [
              'Какое слово значит «сомневаться»? | Qaysi so‘z «shubhalanmoq» degani? | Which word means “to doubt”?',
              ['怀疑', '认为', '考虑', '思考'],
              '怀疑 (huáiyí) — «сомневаться». Остальные три — о мнении, выборе и долгом размышлении. | 怀疑 (huáiyí) — «shubhalanmoq». Qolgan uchtasi fikr, tanlov va chuqur o‘y haqida. | 怀疑 (huáiyí) is “to doubt”. The other three are about opinion, choice and deep thought.',
            ],
          ],
          tf: [
            [
              '我认为 звучит твёрже и официальнее, чем 我觉得. | 我认为 iborasi 我觉得 ga qaraganda qat’iyroq va rasmiyroq eshitiladi. | 我认为 sounds firmer and more official than 我觉得.',
              true,
              '认为 — обдуманное мнение, 觉得 — впечатление или чувство. | 认为 — o‘ylab chiqilgan fikr, 觉得 — taassurot yoki his. | 认为 is a considered opinion, 觉得 an impression or a feeling.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
