import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'chinese',
  units: [
    {
      t: 'Время и дела | Vaqt va ishlar | Time and actions',
      l: [
        {
          t: 'Который час и какое число | Soat necha, bugun nechanchi | What time is it, what’s the date',
          th: [
            'Часы называют со словом 点 (diǎn): 七点 — семь часов. Два часа — это 两点 (liǎng diǎn), а не 二点. Половину добавляют в конце: 七点半 (qī diǎn bàn) — половина восьмого. Утро, полдень или вечер ставят впереди: 晚上七点 — семь вечера. | Soat 点 (diǎn) so‘zi bilan aytiladi: 七点 — soat yetti. Soat ikki 二点 emas, 两点 (liǎng diǎn) bo‘ladi. «Yarim» oxirida keladi: 七点半 (qī diǎn bàn) — yetti yarim. Ertalab, tush yoki kechqurun so‘zi oldinda turadi: 晚上七点 — kechqurun soat yetti. | “O’clock” is 点 (diǎn): 七点 is seven o’clock. Two o’clock is 两点 (liǎng diǎn), not 二点. “Half past” goes at the end: 七点半 (qī diǎn bàn) is half past seven. The part of the day comes first: 晚上七点 is seven in the evening.',
            'Дату говорят от большого к малому: год 年 (nián), месяц 月 (yuè), число 号 (hào). Первое мая — 5月1号, буквально «пятый месяц, первое число». | Sana kattadan kichikka qarab aytiladi: yil 年 (nián), oy 月 (yuè), kun 号 (hào). Birinchi may — 5月1号, so‘zma-so‘z «beshinchi oy, birinchi kun». | Dates run from large to small: the year 年 (nián), the month 月 (yuè), the day 号 (hào). The first of May is 5月1号, word for word “fifth month, day one”.',
          ],
          w: `
            早上 | zǎoshang | утро | ertalab | morning
            晚上 | wǎnshang | вечер | kechqurun | evening
            中午 | zhōngwǔ | полдень | tush payti | noon
            分钟 | fēnzhōng | минута | daqiqa | minute
            小时 | xiǎoshí | час | soat | hour
            半 | bàn | половина | yarim | half
            月 | yuè | месяц | oy | month
            年 | nián | год | yil | year
          `,
          b: [
            'Который сейчас час? | Hozir soat necha? | What time is it now?',
            '现在 几 点',
            '小时 年',
            'О времени на часах спрашивают 几点. А 小时 говорит, сколько часов что-то длится. | Soat 几点 deb so‘raladi. 小时 esa ish necha soat davom etishini aytadi. | To ask the time, say 几点. 小时 tells how many hours something lasts.',
          ],
          g: [
            [
              '我们晚上七___吃饭。',
              ['点', '年', '月', '号'],
              'Ужинают вечером в семь часов, а часы называют с 点. | Kechki ovqat soat yettida, soat esa 点 bilan aytiladi. | Dinner is at seven in the evening, and “o’clock” is 点.',
            ],
            [
              '今天是10月1___。',
              ['号', '月', '年', '点'],
              'После месяца идёт число, его называют с 号. | Oydan keyin kun keladi, u 号 bilan aytiladi. | After the month comes the day, and it takes 号.',
            ],
          ],
        },
        {
          t: 'Дело сделано: 了 | Ish bitdi: 了 | It’s done: 了',
          th: [
            'Частица 了 (le) показывает, что дело сделано. Если сказано, сколько чего, она стоит сразу за глаголом: 他买了两本书 — он купил две книги. В коротких фразах она уходит в конец: 他回家了 — он ушёл домой. | 了 (le) yuklamasi ish bajarilganini bildiradi. Narsaning soni aytilsa, 了 bevosita fe’ldan keyin keladi: 他买了两本书 — u ikkita kitob sotib oldi. Qisqa gapda oxirida turadi: 他回家了 — u uyga ketdi. | The particle 了 (le) shows that something is done. When you say how many, it comes right after the verb: 他买了两本书, he bought two books. In short sentences it goes to the end: 他回家了, he has gone home.',
            'Слово «уже» — 已经 (yǐjīng), оно стоит перед глаголом: 他已经回家了. А если дело не сделано, говори 没 (méi), и 了 исчезнет: 他没回家 — он не ушёл домой. | «Allaqachon» — 已经 (yǐjīng), u fe’ldan oldin keladi: 他已经回家了. Ish qilinmagan bo‘lsa, 没 (méi) de, shunda 了 tushib qoladi: 他没回家 — u uyga ketmadi. | “Already” is 已经 (yǐjīng), and it comes before the verb: 他已经回家了. If it didn’t happen, say 没 (méi), and 了 disappears: 他没回家, he didn’t go home.',
          ],
          w: `
            了 | le | дело сделано | ish bajarildi | it is done
            洗 | xǐ | мыть | yuvmoq | to wash
            找 | zhǎo | искать | qidirmoq | to look for
            写 | xiě | писать | yozmoq | to write
            问 | wèn | спрашивать | so‘ramoq | to ask
            早饭 | zǎofàn | завтрак | nonushta | breakfast
            已经 | yǐjīng | уже | allaqachon | already
            他买了两本书 | tā mǎile liǎng běn shū | Он купил две книги. | U ikkita kitob sotib oldi. | He bought two books.
          `,
          b: [
            'Книгу мы уже купили (начни с 书) | Kitobni biz allaqachon sotib oldik (书 bilan boshla) | The book? We’ve already bought it (start with 书)',
            '书 我们 已经 买 了',
            '没 很',
            '已经 стоит перед глаголом, а 了 — после него. | 已经 fe’ldan oldin, 了 esa undan keyin keladi. | 已经 comes before the verb, and 了 after it.',
          ],
          g: [
            [
              '弟弟早上吃___三个苹果。',
              ['了', '吗', '吧', '呢'],
              'Младший брат съел утром три яблока, дело сделано: 吃了. | Ukam ertalab uchta olma yedi, ish bitgan: 吃了. | My little brother had three apples in the morning. It’s done, so 吃了.',
            ],
            [
              '哥哥___买了三本书。',
              ['已经', '没有', '明天', '不'],
              'Книги куплены, на это указывает 了: 已经. С 没有 частицы 了 не было бы. | Kitoblar sotib olingan, buni 了 ko‘rsatib turibdi: 已经. 没有 bo‘lganda 了 turmasdi. | 了 shows that the books are bought: 已经. With 没有 there would be no 了.',
            ],
          ],
        },
        {
          t: 'Кто выше, что быстрее: 比 | Kim baland, nima tez: 比 | Taller, faster: 比',
          th: [
            'Сравнивают словом 比 (bǐ), «чем»: 哥哥比我高 — старший брат выше меня. Сначала тот, о ком говоришь, потом 比 и с кем сравниваешь, а признак в конце. Слово 很 (hěn) здесь не ставят. | Taqqoslash uchun 比 (bǐ) kerak: 哥哥比我高 — akamning bo‘yi mendan baland. Avval kim haqida gapirayotganing, keyin 比 va kim bilan taqqoslaganing, oxirida sifat keladi. Bu yerda 很 (hěn) ishlatilmaydi. | Compare with 比 (bǐ), “than”: 哥哥比我高, my older brother is taller than me. First the one you are talking about, then 比 and the other one, and the quality at the end. There is no 很 (hěn) here.',
            'Насколько больше? «Ещё» — это 更 (gèng) перед признаком: 他比我更高. «Немного» — 一点儿 (yìdiǎnr) после него: 他比我高一点儿. | Qanchaga ortiq? «Yanada» — 更 (gèng), sifatdan oldin keladi: 他比我更高. «Biroz» — 一点儿 (yìdiǎnr), sifatdan keyin keladi: 他比我高一点儿. | By how much? “Even more” is 更 (gèng), before the quality: 他比我更高. “A little” is 一点儿 (yìdiǎnr), after it: 他比我高一点儿.',
          ],
          w: `
            快 | kuài | быстрый | tez | fast
            慢 | màn | медленный | sekin | slow
            高 | gāo | высокий | baland | tall
            更 | gèng | ещё более | yanada | even more
            一样 | yíyàng | одинаковый | bir xil | the same
            比 | bǐ | чем | -dan ko‘ra | than
            一点儿 | yìdiǎnr | немного | biroz | a little
            哥哥比我高 | gēge bǐ wǒ gāo | Старший брат выше меня. | Akamning bo‘yi mendan baland. | My older brother is taller than me.
          `,
          b: [
            'Старший брат выше меня | Akamning bo‘yi mendan baland | My older brother is taller than me',
            '哥哥 比 我 高',
            '一样 很',
            'После 比 и второго человека сразу идёт признак, без 很. 一样 значит «одинаковый», а здесь рост разный. | 比 va ikkinchi odamdan keyin sifatning o‘zi keladi, 很 kerak emas. 一样 «bir xil» degani, bu yerda esa bo‘ylar har xil. | After 比 and the other person comes the bare quality, without 很. 一样 means “the same”, but here one of you is taller.',
          ],
          g: [
            [
              '茶十块，水两块，水比茶___。',
              ['便宜', '很便宜', '贵', '很贵'],
              'Вода стоит меньше, а после 比 признак стоит один, без 很: 便宜. | Suv choydan arzon, 比 bilan esa sifat yolg‘iz, 很 so‘zisiz keladi: 便宜. | Water costs less, and with 比 the quality stands alone, without 很: 便宜.',
            ],
            [
              '哥哥一分钟洗三个苹果，我洗两个，我比哥哥___一点儿。',
              ['慢', '很慢', '快', '很快'],
              'Два яблока в минуту — это медленнее, чем три: 慢. Насколько, уже сказало 一点儿, и 很 не нужно. | Bir daqiqada ikkita olma yuvgan uchta yuvgandan sekinroq: 慢. Qanchaga sekinligini 一点儿 aytib turibdi, 很 kerak emas. | Two apples a minute is slower than three: 慢. 一点儿 already says by how much, so there is no 很.',
            ],
          ],
          tf: [
            [
              'Фраза 他比我很高 составлена правильно. | 他比我很高 — to‘g‘ri tuzilgan gap. | The sentence 他比我很高 is correct.',
              false,
              'С 比 слово 很 не ставят: 他比我高. | 比 bilan 很 ishlatilmaydi: 他比我高. | 很 doesn’t go with 比: 他比我高.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Город и здоровье | Shahar va salomatlik | City and health',
      l: [
        {
          t: 'Далеко ли ехать | Yo‘l uzoqmi | Is it far?',
          th: [
            'Расстояние меряют словом 离 (lí), «от»: 他家离学校很远 — его дом далеко от школы. Близко — 近 (jìn): 地铁站离这儿很近 — станция метро близко отсюда. | Masofa 离 (lí), ya’ni «-dan» bilan aytiladi: 他家离学校很远 — uning uyi maktabdan uzoq. Yaqin — 近 (jìn): 地铁站离这儿很近 — metro bekati bu yerga yaqin. | Distance takes the word 离 (lí), “from”: 他家离学校很远, his home is far from the school. Near is 近 (jìn): 地铁站离这儿很近, the metro station is near here.',
            'Где это? Сначала назови ориентир, а потом сторону: 学校前面 — перед школой, 学校旁边 — рядом со школой. В метро по-китайски не едут, а «сидят», 坐 (zuò): 坐地铁. | Qayerda? Avval nimaning, keyin qaysi tomonida ekanini ayt: 学校前面 — maktab oldida, 学校旁边 — maktab yonida. Metroda yurish 坐 (zuò), ya’ni «o‘tirmoq» bilan aytiladi: 坐地铁. | Where is it? Name the landmark first and the position after it: 学校前面 is in front of the school, 学校旁边 is beside the school. You take the metro with 坐 (zuò), “to sit”: 坐地铁.',
          ],
          w: `
            近 | jìn | близкий | yaqin | near
            走路 | zǒulù | идти пешком | piyoda yurmoq | to walk
            出租车 | chūzūchē | такси | taksi | taxi
            远 | yuǎn | далёкий | uzoq | far
            地铁 | dìtiě | метро | metro | metro
            前面 | qiánmiàn | впереди | oldinda | in front
            旁边 | pángbiān | рядом | yonida | beside
            离 | lí | от (о расстоянии) | -dan (masofa haqida) | from (of distance)
          `,
          b: [
            'Школа очень далеко от моего дома (начни с 学校) | Maktab uyimdan juda uzoq (学校 bilan boshla) | The school is very far from my home (start with 学校)',
            '学校 离 我家 很 远',
            '从 在',
            'После 离 стоит место, от которого меряешь: 离我家. С 从 понадобилось бы ещё 到 (dào), а 在 о расстоянии не говорит. | 离 dan keyin masofa qayerdan o‘lchansa, o‘sha joy keladi: 离我家. 从 bo‘lsa, 到 (dào) ham kerak bo‘lardi, 在 esa masofa haqida aytilmaydi. | After 离 comes the place you measure from: 离我家. 从 would need 到 (dào) as well, and 在 doesn’t tell distances.',
          ],
          g: [
            [
              '我家___地铁站很近。',
              ['离', '从', '在', '比'],
              'Речь о расстоянии между домом и метро, поэтому 离. | Gap uy bilan metro orasidagi masofa haqida, shuning uchun 离. | This is the distance between home and the metro, so 离.',
            ],
            [
              '学校在我家___，走路一分钟。',
              ['旁边', '地铁', '出租车', '走路'],
              'До школы минута пешком, она рядом с домом: 旁边. | Maktabgacha piyoda bir daqiqa, u uyning yonida: 旁边. | The school is a minute’s walk away, right beside my home: 旁边.',
            ],
          ],
          q: [
            [
              'Как сказать «впереди»? | «Oldinda» qanday aytiladi? | How do you say “in front”?',
              ['前面', '后面', '旁边', '左边'],
              '前面 (qiánmiàn) — впереди, а 后面 (hòumiàn) — позади. | 前面 (qiánmiàn) — oldinda, 后面 (hòumiàn) esa orqada. | 前面 (qiánmiàn) is in front, and 后面 (hòumiàn) is behind.',
            ],
          ],
        },
        {
          t: 'Здоровье и погода | Salomatlik va ob-havo | Health and the weather',
          th: [
            'Заболел человек — скажи, что с ним, и добавь 了: 她感冒了 — она простудилась, 他发烧了 — у него поднялась температура. Здесь 了 говорит: раньше этого не было, а теперь есть. Врач посоветует отдыхать, 休息 (xiūxi), и принимать лекарство. Лекарство в Китае «едят»: 吃药 (chī yào). | Odam kasal bo‘lsa, nima bo‘lganini ayt va 了 qo‘sh: 她感冒了 — u shamollab qoldi, 他发烧了 — uning isitmasi chiqdi. Bu yerda 了 «oldin yo‘q edi, endi bor» degan ma’noni beradi. Shifokor dori yozib beradi va dam olishni aytadi: 休息 (xiūxi). Xitoyda dorini «yeyishadi»: 吃药 (chī yào). | When somebody falls ill, say what they have and add 了: 她感冒了, she has caught a cold; 他发烧了, he has a fever. Here 了 says that it wasn’t so before, but now it is. The doctor will tell you to rest, 休息 (xiūxi), and take medicine. In Chinese you “eat” it: 吃药 (chī yào).',
            'По-китайски дождь не идёт, а падает: 下雨 (xià yǔ). Так же и снег: 下雪 (xià xuě). О погоде спрашивают так: 今天天气怎么样？— какая сегодня погода? | Xitoychada yomg‘ir «tushadi»: 下雨 (xià yǔ). Qor ham shunday: 下雪 (xià xuě). Ob-havo shunday so‘raladi: 今天天气怎么样？— bugun havo qanday? | In Chinese rain “comes down”: 下雨 (xià yǔ). So does snow: 下雪 (xià xuě). To ask about the weather, say 今天天气怎么样？ What’s the weather like today?',
          ],
          w: `
            医生 | yīshēng | врач | shifokor | doctor
            感冒 | gǎnmào | простудиться | shamollamoq | to catch a cold
            发烧 | fāshāo | температурить | isitmalamoq | to have a fever
            休息 | xiūxi | отдыхать | dam olmoq | to rest
            天气 | tiānqì | погода | ob-havo | weather
            药 | yào | лекарство | dori | medicine
            冷 | lěng | холодный | sovuq | cold
            下雨 | xià yǔ | идёт дождь | yomg‘ir yog‘yapti | it’s raining
          `,
          b: [
            'Она простудилась | U shamollab qoldi | She has caught a cold',
            '她 感冒 了',
            '天气 喝',
            'Раньше была здорова, теперь простужена: эту перемену показывает 了. | Oldin sog‘ edi, endi shamollagan: bu o‘zgarishni 了 ko‘rsatadi. | She was well before and now she isn’t: 了 shows the change.',
          ],
          g: [
            [
              '今天___雨，我想在家看书。',
              ['下', '坐', '走', '回'],
              'Дождь по-китайски «падает»: 下雨. 坐 говорят о метро и такси. | Yomg‘ir xitoychada «tushadi»: 下雨. 坐 metro va taksi haqida aytiladi. | In Chinese rain “comes down”: 下雨. 坐 is for the metro and taxis.',
            ],
            [
              '他发烧了，今天在家___。',
              ['休息', '感冒', '医生', '天气'],
              'С температурой остаются дома и отдыхают: 休息. 感冒 — это сама простуда. | Isitmasi chiqqan odam uyda dam oladi: 休息. 感冒 esa shamollash degani. | With a fever you stay at home and rest: 休息. 感冒 is the cold itself.',
            ],
          ],
        },
        {
          t: 'Бывало и происходит: 过, 正在 | Bo‘lgan va bo‘layotgan: 过, 正在 | Been there, doing it now: 过, 正在',
          th: [
            'О том, что случалось в жизни, говорят с частицей 过 (guo) сразу за глаголом: 我们去过北京 — мы бывали в Пекине. Если такого не было, нужно 没 (méi), а 过 остаётся: 我们没去过北京. | Hayotda bo‘lgan ish fe’ldan keyin 过 (guo) yuklamasi bilan aytiladi: 我们去过北京 — biz Pekinda bo‘lganmiz. Bo‘lmagan bo‘lsa, 没 (méi) qo‘shiladi, 过 esa qoladi: 我们没去过北京. | For things you have done in your life, put the particle 过 (guo) right after the verb: 我们去过北京, we have been to Beijing. If you haven’t, add 没 (méi) and keep 过: 我们没去过北京.',
            'А если дело идёт прямо сейчас, перед глаголом ставят 正在 (zhèngzài): 他正在做饭 — он как раз готовит. Разы считают словом 次 (cì): 一次 — один раз, 两次 — два раза. | Ish ayni hozir bo‘layotgan bo‘lsa, fe’ldan oldin 正在 (zhèngzài) keladi: 他正在做饭 — u hozir ovqat qilyapti. Necha marta ekani 次 (cì) bilan sanaladi: 一次 — bir marta, 两次 — ikki marta. | If something is going on right now, put 正在 (zhèngzài) before the verb: 他正在做饭, he is cooking. Count times with 次 (cì): 一次 is once, 两次 is twice.',
          ],
          w: `
            过 | guo | такое бывало | shunday bo‘lgan | it has happened before
            去 | qù | идти туда | bormoq | to go
            来 | lái | приходить | kelmoq | to come
            正在 | zhèngzài | как раз сейчас | ayni paytda | in the middle of doing
            还没 | hái méi | ещё нет | hali yo‘q | not yet
            次 | cì | раз | marta | time (once, twice)
            我们去过北京 | wǒmen qùguo Běijīng | Мы бывали в Пекине. | Biz Pekinda bo‘lganmiz. | We have been to Beijing.
            他正在做饭 | tā zhèngzài zuò fàn | Он сейчас готовит. | U hozir ovqat qilyapti. | He is cooking.
          `,
          b: [
            'Мы бывали в Пекине (начни с 我们) | Biz Pekinda bo‘lganmiz (我们 bilan boshla) | We have been to Beijing (start with 我们)',
            '我们 去 过 北京',
            '还没 正在',
            '过 стоит сразу после глагола. 正在 говорит о том, что идёт прямо сейчас, а с 还没 вышло бы «мы ещё не бывали». | 过 bevosita fe’ldan keyin keladi. 正在 ayni hozir bo‘layotgan ish haqida, 还没 bilan esa «hali bo‘lmaganmiz» chiqardi. | 过 comes right after the verb. 正在 is for what is going on right now, and with 还没 it would be “we haven’t been there yet”.',
          ],
          g: [
            [
              '现在七点，妈妈___做早饭。',
              ['正在', '已经', '昨天', '明天'],
              'Завтрак готовится прямо сейчас: 正在. С 已经 в конце стояло бы 了. | Nonushta ayni hozir tayyorlanyapti: 正在. 已经 bo‘lganda gap oxirida 了 turardi. | Breakfast is being made right now: 正在. With 已经 there would be 了 at the end.',
            ],
            [
              '妹妹没坐___地铁，很想坐。',
              ['过', '了', '正在', '已经'],
              'Младшая сестра ни разу не ездила на метро: 没坐过. После 没 частица 了 не нужна. | Singlim hali metroga tushib ko‘rmagan: 没坐过. 没 bo‘lsa, 了 kerak emas. | My little sister has never taken the metro: 没坐过. After 没 there is no 了.',
            ],
          ],
        },
        {
          t: 'Почему? Потому что! | Nega? Chunki! | Why? Because!',
          th: [
            'Причину спрашивают словом 为什么 (wèishénme): 你为什么学汉语？— почему ты учишь китайский? В ответе ходят парой 因为 (yīnwèi), «потому что», и 所以 (suǒyǐ), «поэтому»: 因为下雨，所以我们没去 — шёл дождь, поэтому мы не пошли. | Sabab 为什么 (wèishénme) bilan so‘raladi: 你为什么学汉语？— nega xitoy tilini o‘rganyapsan? Javobda 因为 (yīnwèi), «chunki», va 所以 (suǒyǐ), «shuning uchun», juft keladi: 因为下雨，所以我们没去 — yomg‘ir yog‘di, shuning uchun bormadik. | Ask for a reason with 为什么 (wèishénme): 你为什么学汉语？ Why are you learning Chinese? In the answer 因为 (yīnwèi), “because”, and 所以 (suǒyǐ), “so”, go as a pair: 因为下雨，所以我们没去, it was raining, so we didn’t go.',
            'Видишь, что с другом что-то не так? Спроси 你怎么了？(nǐ zěnme le) — что с тобой? А своё мнение начинай с 我觉得 (wǒ juéde), «мне кажется». | Do‘stingga bir narsa bo‘lganini ko‘rdingmi? 你怎么了？(nǐ zěnme le) deb so‘ra: senga nima bo‘ldi? O‘z fikringni esa 我觉得 (wǒ juéde), ya’ni «menimcha» bilan boshla. | Does a friend look upset? Ask 你怎么了？ (nǐ zěnme le), what’s wrong? And start your own opinion with 我觉得 (wǒ juéde), “I think”.',
          ],
          w: `
            为什么 | wèishénme | почему | nega | why
            怎么了 | zěnme le | что случилось | nima bo‘ldi | what’s wrong
            觉得 | juéde | думать | deb o‘ylamoq | to think
            问题 | wèntí | вопрос | savol | question
            可能 | kěnéng | может быть | balki | maybe
            回答 | huídá | отвечать | javob bermoq | to answer
            怎么 | zěnme | как | qanday | how
            你为什么学汉语 | nǐ wèishénme xué Hànyǔ | Почему ты учишь китайский? | Nega xitoy tilini o‘rganyapsan? | Why are you learning Chinese?
          `,
          b: [
            'Почему он не пришёл? (начни с 他) | U nega kelmadi? (他 bilan boshla) | Why didn’t he come? (start with 他)',
            '他 为什么 没 来',
            '因为 所以',
            'Сначала 他, потом 为什么, и только за ним действие. 因为 нужно уже в ответе. | Avval 他, keyin 为什么, undan keyin ish keladi. 因为 javobda kerak bo‘ladi. | First 他, then 为什么, and the verb after it. 因为 belongs in the answer.',
          ],
          g: [
            [
              '___我感冒了，所以没去学校。',
              ['因为', '所以', '为什么', '怎么'],
              'Дальше стоит 所以, «поэтому», значит, сначала названа причина: 因为. | Keyin 所以, «shuning uchun» turibdi, demak, avval sabab aytilgan: 因为. | 所以, “so”, comes later, which means that the reason comes first: 因为.',
            ],
            [
              '你___了？感冒了吗？',
              ['怎么', '什么', '为什么', '哪儿'],
              '«Что с тобой?» — 你怎么了？ Остальные три слова с 了 так не соединяются. | «Senga nima bo‘ldi?» — 你怎么了？ Qolgan uch so‘z 了 bilan bunday kelmaydi. | “What’s wrong?” is 你怎么了？ The other three words don’t join 了 like this.',
            ],
          ],
          q: [
            [
              'Как спросить «почему?» | «Nega?» deb qanday so‘raladi? | How do you ask “why?”',
              ['为什么', '怎么了', '什么', '哪儿'],
              '为什么 (wèishénme) — «почему», а одно 什么 (shénme) — «что». | 为什么 (wèishénme) — «nega», 什么 (shénme) ning o‘zi esa «nima». | 为什么 (wèishénme) is “why”; 什么 (shénme) alone is “what”.',
            ],
          ],
          tf: [
            [
              '因为 и 所以 нельзя ставить в одно предложение. | 因为 va 所以 bitta gapda kelishi mumkin emas. | 因为 and 所以 can’t be used in the same sentence.',
              false,
              'Можно, они часто ходят парой: 因为下雨，所以我们没去. | Mumkin, ular ko‘pincha juft keladi: 因为下雨，所以我们没去. | They can, and they often go as a pair: 因为下雨，所以我们没去.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
