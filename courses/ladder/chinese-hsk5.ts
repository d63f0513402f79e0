import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'chinese',
  units: [
    {
      t: 'Книжный стиль и идиомы | Rasmiy uslub va iboralar | Formal style and idioms',
      l: [
        {
          t: 'Союзы для писем и докладов | Xat va ma’ruza bog‘lovchilari | Connectors for letters and reports',
          th: [
            'В разговоре скажут 但是 (dànshì), а в докладе напишут 然而 (rán’ér) — «однако». Вместо 所以 (suǒyǐ) там стоит 因此 (yīncǐ) — «поэтому», вместо 还有 (háiyǒu) — 此外 (cǐwài), «кроме того». Смысл тот же, но текст уже в костюме. | Suhbatda 但是 (dànshì) deyishadi, ma’ruzada esa 然而 (rán’ér) — «biroq» deb yozishadi. 所以 (suǒyǐ) o‘rnida 因此 (yīncǐ) — «shu sababli», 还有 (háiyǒu) o‘rnida 此外 (cǐwài) — «bundan tashqari» turadi. Ma’no o‘sha, faqat matn kostyum kiygan. | In conversation people say 但是 (dànshì), and in a report they write 然而 (rán’ér), “however”. 所以 (suǒyǐ) turns into 因此 (yīncǐ), “therefore”, and 还有 (háiyǒu) into 此外 (cǐwài), “in addition”. The meaning is the same, but the text has put on a suit.',
            '总之 (zǒngzhī) подводит итог: «одним словом». А 否则 (fǒuzé) предупреждает, что случится, если не послушать: 快走，否则会迟到 — «иди быстрее, иначе опоздаешь». | 总之 (zǒngzhī) yakun yasaydi: «xullas». 否则 (fǒuzé) esa quloq solmasang nima bo‘lishidan ogohlantiradi: 快走，否则会迟到 — «tezroq yur, aks holda kechikasan». | 总之 (zǒngzhī) sums up: “in short”. 否则 (fǒuzé) warns of what happens if you don’t listen: 快走，否则会迟到, “hurry up, otherwise you’ll be late”.',
          ],
          w: `
            然而 | rán’ér | однако | biroq | however
            因此 | yīncǐ | поэтому | shu sababli | therefore
            此外 | cǐwài | кроме того | bundan tashqari | in addition
            总之 | zǒngzhī | одним словом | xullas | in short
            否则 | fǒuzé | иначе | aks holda | otherwise
            其实 | qíshí | на самом деле | aslida | actually
            毕竟 | bìjìng | всё-таки | har qalay | after all
            固然 | gùrán | конечно (а дальше «но») | to‘g‘ri (keyin «lekin» keladi) | it’s true (and then a “but”)
          `,
          b: [
            'Одним словом, это хороший способ | Xullas, bu yaxshi usul | In short, this is a good way to do it',
            '总之 这 是 一个 好 办法',
            '然而 否则',
            'Итог начинают с 总之, а способ — это 办法 (bànfǎ). | Xulosa 总之 bilan boshlanadi, usul esa — 办法 (bànfǎ). | 总之 opens the summary, and a way to do something is 办法 (bànfǎ).',
          ],
          g: [
            [
              '他每天都认真练习，___比赛还是输了。',
              ['然而', '因此', '否则', '此外'],
              'Усердно тренировался, а проиграл: части спорят друг с другом, нужно «однако» — 然而. | Astoydil mashq qildi, lekin yutqazdi: ikki qism bir-biriga zid, «biroq» kerak — 然而. | He trained hard and still lost: the halves pull apart, so it is “however”, 然而.',
            ],
            [
              '外面很冷，多穿点儿衣服，___会感冒的。',
              ['否则', '因此', '此外', '其实'],
              'Простуда грозит тому, кто не оденется теплее: «иначе» — 否则. | Issiqroq kiyinmagan odam shamollaydi: «aks holda» — 否则. | A cold awaits anyone who doesn’t dress warmly: “otherwise” is 否则.',
            ],
          ],
        },
        {
          t: 'Четыре иероглифа — целая история | To‘rt iyeroglif — butun bir hikoya | Four characters, a whole story',
          th: [
            'Там, где мы вспомним пословицу, китаец скажет четыре иероглифа. Такая идиома называется 成语 (chéngyǔ). Её говорят целиком и ни одного иероглифа не меняют. | Biz maqol aytadigan joyda xitoylik to‘rtta iyeroglif aytadi. Bunday ibora 成语 (chéngyǔ) deyiladi. Uni butunligicha aytishadi, birorta iyeroglifini ham almashtirishmaydi. | Where we would quote a proverb, a Chinese speaker says four characters. Such an idiom is called 成语 (chéngyǔ). You say it whole and never change a single character.',
            '画蛇添足 (huà shé tiān zú) — «нарисовать змею и добавить ей ноги». По легенде, один человек нарисовал змею раньше всех, из хвастовства добавил ей ноги и проиграл спор. Так говорят, когда лишнее портит готовое. | 画蛇添足 (huà shé tiān zú) — «ilon chizib, unga oyoq qo‘shmoq». Rivoyatga ko‘ra, bir odam ilonni hammadan oldin chizib bo‘libdi, maqtanib, oyoq ham qo‘shibdi va bahsda yutqazibdi. Ortiqcha narsa tayyor ishni buzganda shunday deyishadi. | 画蛇添足 (huà shé tiān zú) is “to draw a snake and add feet”. In the story a man drew his snake fastest, added feet to show off and lost the bet. People say it when an extra touch spoils finished work.',
          ],
          w: `
            半途而废 | bàn tú ér fèi | бросить на полпути | yarim yo‘lda tashlab qo‘ymoq | to give up halfway
            入乡随俗 | rù xiāng suí sú | жить по местным обычаям | borgan joyining odatiga amal qilmoq | when in Rome, do as the Romans do
            画蛇添足 | huà shé tiān zú | испортить лишним | ortiqcha narsa qo‘shib buzmoq | to spoil by adding too much
            熟能生巧 | shú néng shēng qiǎo | мастерство приходит с практикой | mahorat mashq bilan keladi | practice makes perfect
            一举两得 | yì jǔ liǎng dé | убить двух зайцев одним выстрелом | bir o‘q bilan ikki quyonni urmoq | to kill two birds with one stone
            坚持不懈 | jiān chí bú xiè | упорно не сдаваться | tinmay harakat qilmoq | to keep at it
            自相矛盾 | zì xiāng máo dùn | противоречить самому себе | o‘ziga o‘zi zid gapirmoq | to contradict oneself
            亡羊补牢 | wáng yáng bǔ láo | исправить ошибку, пока не поздно | kech bo‘lmasdan xatoni tuzatmoq | to fix a mistake before it gets worse
          `,
          b: [
            'Изучение китайского нельзя бросать на полпути | Xitoy tilini o‘rganishni yarim yo‘lda tashlab bo‘lmaydi | You can’t give up learning Chinese halfway',
            '学 汉语 不 能 半途而废',
            '一举两得 画蛇添足',
            'Сначала дело, потом 不能 («нельзя»), а идиома целиком стоит в конце. | Avval ish, keyin 不能 («mumkin emas»), ibora esa butunligicha oxirida turadi. | First the activity, then 不能, “can’t”, and the whole idiom at the end.',
          ],
          g: [
            [
              '她十年___地练习，终于成了钢琴家。',
              ['坚持不懈', '半途而废', '画蛇添足', '自相矛盾'],
              'Десять лет занятий — и она пианистка: она не сдавалась, 坚持不懈. | O‘n yil mashq qilib, pianinochi bo‘ldi: u taslim bo‘lmagan, 坚持不懈. | Ten years of practice made her a pianist: she kept at it, 坚持不懈.',
            ],
            [
              '到了一个新的国家，我们应该___。',
              ['入乡随俗', '半途而废', '画蛇添足', '自相矛盾'],
              'В новой стране живут по её обычаям: 入乡随俗. | Yangi mamlakatda o‘sha yerning odatlariga amal qilinadi: 入乡随俗. | In a new country you follow its customs: 入乡随俗.',
            ],
          ],
        },
        {
          t: 'Слова для спора и выводов | Bahs va xulosa so‘zlari | Words for arguing a point',
          th: [
            'Чтобы рассуждать, нужны отвлечённые слова. Учёный замечает явление, 现象 (xiànxiàng), ищет доказательства, 证据 (zhèngjù), и делает вывод, 结论 (jiélùn). Наоборот тоже бывает, но в интернете. | Mulohaza uchun mavhum so‘zlar kerak. Olim ko‘rgan hodisa — 现象 (xiànxiàng), qidirgan dalili — 证据 (zhèngjù), oxirida chiqargan xulosasi — 结论 (jiélùn). Internetda esa ko‘pincha xulosadan boshlashadi. | Reasoning needs abstract words. A scientist notices a phenomenon, 现象 (xiànxiàng), looks for evidence, 证据 (zhèngjù), and draws a conclusion, 结论 (jiélùn). It also happens the other way round, but on the internet.',
            'Если одно влияет на другое, нужен оборот 对 (duì) … 有影响 (yǒu yǐngxiǎng). После 对 стоит то, на что влияют: 天气对心情有影响 — «погода влияет на настроение». | Nima nimaga ta’sir qilishi shunday aytiladi: 对 (duì) … 有影响 (yǒu yǐngxiǎng). 对 dan keyin ta’sir ostidagi narsa turadi: 天气对心情有影响 — «ob-havo kayfiyatga ta’sir qiladi». | To say what influences what, use 对 (duì) … 有影响 (yǒu yǐngxiǎng). After 对 comes the thing that is influenced: 天气对心情有影响, “the weather affects your mood”.',
          ],
          w: `
            影响 | yǐngxiǎng | влияние | ta’sir | influence
            趋势 | qūshì | тенденция | tendensiya | trend
            证据 | zhèngjù | доказательство | dalil | evidence
            结论 | jiélùn | вывод | xulosa | conclusion
            现象 | xiànxiàng | явление | hodisa | phenomenon
            因素 | yīnsù | фактор | omil | factor
            意义 | yìyì | смысл | ma’no | meaning
            矛盾 | máodùn | противоречие | ziddiyat | contradiction
          `,
          b: [
            'Сон оказывает очень большое влияние на здоровье (с 有) | Uyqu sog‘liqqa juda katta ta’sir ko‘rsatadi (有 bilan) | Sleep has a very big influence on health (with 有)',
            '睡眠 对 健康 有 很 大 的 影响',
            '趋势 结论',
            'Влияют на здоровье, значит, 健康 стоит после 对. Сон — 睡眠 (shuìmián). | Ta’sir sog‘liqqa ko‘rsatiladi, demak, 健康 so‘zi 对 dan keyin turadi. Uyqu — 睡眠 (shuìmián). | Health is what gets influenced, so 健康 follows 对. Sleep is 睡眠 (shuìmián).',
          ],
          g: [
            [
              '从去年开始，经济出现了好转的___。',
              ['趋势', '结论', '意义', '矛盾'],
              'С прошлого года дела в экономике идут к лучшему: это тенденция, 趋势. | O‘tgan yildan beri iqtisodiyot yaxshilanib boryapti: bu tendensiya, 趋势. | Since last year the economy has been getting better: that is a trend, 趋势.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Учёба, культура, мнения | Ta’lim, madaniyat, fikrlar | Education, culture, opinions',
      l: [
        {
          t: 'Диплом и первая работа | Diplom va birinchi ish | A degree and a first job',
          th: [
            'Путь к работе по-китайски: выбрать специальность, 专业 (zhuānyè), написать дипломную, 论文 (lùnwén), и окончить учёбу, 毕业 (bìyè). Потом отправить резюме, 简历 (jiǎnlì), и прийти на собеседование, 面试 (miànshì). | Birinchi ishgacha yo‘l uzun: avval 专业 (zhuānyè) — mutaxassislik, keyin 论文 (lùnwén) — diplom ishi, oxirida 毕业 (bìyè) — o‘qishni bitirish. Shundan so‘ng 简历 (jiǎnlì), ya’ni rezyume yuborasan va 面试 (miànshì), ya’ni suhbatga borasan. | The road to a job, in Chinese: choose a major, 专业 (zhuānyè), write a thesis, 论文 (lùnwén), and graduate, 毕业 (bìyè). Then send a CV, 简历 (jiǎnlì), and go to an interview, 面试 (miànshì).',
            'То, что вот-вот случится, ставят между 就要 (jiùyào) и 了 (le): 我明天就要面试了 — «у меня уже завтра собеседование». День можно назвать прямо перед 就要. | Yaqin orada nima bo‘lishi 就要 (jiùyào) bilan 了 (le) orasida aytiladi: 我明天就要面试了 — «ertagayoq suhbatim bor». Kunni 就要 dan oldin aytsa bo‘ladi. | Put what is about to happen between 就要 (jiùyào) and 了 (le): 我明天就要面试了, “my interview is coming up tomorrow”. You can name the day right before 就要.',
          ],
          w: `
            毕业 | bìyè | окончить учёбу | o‘qishni bitirmoq | to graduate
            专业 | zhuānyè | специальность | mutaxassislik | major
            论文 | lùnwén | дипломная работа | diplom ishi | thesis
            简历 | jiǎnlì | резюме | rezyume | CV
            面试 | miànshì | собеседование | ishga kirish suhbati | job interview
            实习 | shíxí | проходить практику | amaliyot o‘tamoq | to do an internship
            录取 | lùqǔ | принимать (на учёбу) | (o‘qishga) qabul qilmoq | to admit (a student)
            学历 | xuélì | образование (уровень) | ma’lumot (darajasi) | level of education
          `,
          b: [
            'Какая у тебя специальность? | Mutaxassisliging nima? | What is your major?',
            '你的 专业 是 什么',
            '论文 学历',
            'В китайском вопросе порядок слов как в ответе: 什么 стоит там, где ответят «экономика». | Xitoycha savolda so‘z tartibi javobdagidek: 什么 «iqtisodiyot» deb javob beriladigan joyda turadi. | A Chinese question keeps the word order of its answer: 什么 stands where the answer will say “economics”.',
          ],
          g: [
            [
              '姐姐的论文写完了，她下个月就要___了。',
              ['毕业', '专业', '学历', '简历'],
              'Дипломная готова, скоро конец учёбы: 毕业. Между 就要 и 了 нужен глагол. | Diplom ishi tayyor, o‘qish tugay deb qoldi: 毕业. 就要 bilan 了 orasiga fe’l kerak. | The thesis is done and the end of her studies is near: 毕业. A verb goes between 就要 and 了.',
            ],
          ],
        },
        {
          t: 'Праздники и обычаи | Bayramlar va urf-odatlar | Festivals and customs',
          th: [
            'Главный праздник в Китае — 春节 (Chūnjié), Новый год по лунному календарю. Вся семья собирается за столом, а дети получают 红包 (hóngbāo), красный конверт с деньгами. | Xitoyning eng katta bayrami — 春节 (Chūnjié), oy taqvimi bo‘yicha Yangi yil. Butun oila dasturxon atrofida yig‘iladi, bolalarga esa 红包 (hóngbāo), pul solingan qizil konvert beriladi. | The biggest festival in China is 春节 (Chūnjié), New Year by the lunar calendar. The whole family gathers at the table, and children get a 红包 (hóngbāo), a red envelope with money.',
            'Конверт берут двумя руками и при дарителе не открывают: так велит вежливость, 礼貌 (lǐmào). Старших, 长辈 (zhǎngbèi), поздравляют первыми. Уважать — 尊重 (zūnzhòng). | Konvertni ikki qo‘llab olishadi va bergan odamning oldida ochishmaydi: odob, 礼貌 (lǐmào), shuni talab qiladi. Avval kattalar, 长辈 (zhǎngbèi), tabriklanadi. Hurmat qilmoq — 尊重 (zūnzhòng). | You take the envelope with both hands and don’t open it in front of the giver: that is good manners, 礼貌 (lǐmào). Older relatives, 长辈 (zhǎngbèi), are greeted first. To respect is 尊重 (zūnzhòng).',
          ],
          w: `
            传统 | chuántǒng | традиция | an’ana | tradition
            文化 | wénhuà | культура | madaniyat | culture
            礼貌 | lǐmào | вежливость | odob | good manners
            尊重 | zūnzhòng | уважать | hurmat qilmoq | to respect
            春节 | Chūnjié | китайский Новый год | Xitoy yangi yili | Chinese New Year
            风俗 | fēngsú | обычай | urf-odat | custom
            长辈 | zhǎngbèi | старшие в семье | oiladagi kattalar | older relatives
            红包 | hóngbāo | красный конверт с деньгами | pul solingan qizil konvert | red envelope with money
          `,
          b: [
            'Мы должны уважать культуру других людей | Biz boshqalarning madaniyatini hurmat qilishimiz kerak | We should respect other people’s culture',
            '我们 应该 尊重 别人 的 文化',
            '红包 春节',
            'После 应该 («следует») сразу идёт глагол, а чья культура, говорит 的. | 应该 («kerak») dan keyin darrov fe’l keladi, madaniyat kimniki ekanini 的 aytadi. | The verb comes right after 应该, “should”, and 的 tells whose culture it is.',
          ],
          g: [
            [
              '对中国人来说，___是一年中最重要的节日。',
              ['春节', '红包', '礼貌', '长辈'],
              'Самый важный праздник года — китайский Новый год, 春节. | Yilning eng muhim bayrami — Xitoy yangi yili, 春节. | The most important festival of the year is Chinese New Year, 春节.',
            ],
          ],
        },
        {
          t: 'По-моему, … | Menimcha, … | In my opinion, …',
          th: [
            'Своё мнение начинают с 在我看来 (zài wǒ kàn lái), «по-моему». Если собеседник поднял брови, поясни: 也就是说 (yě jiù shì shuō), «то есть». А в конце подведи итог: 总的来说 (zǒng de lái shuō), «в целом». | O‘z fikringni 在我看来 (zài wǒ kàn lái), «menimcha» bilan boshla. Suhbatdosh qoshini ko‘tarsa, tushuntir: 也就是说 (yě jiù shì shuō), «ya’ni». Oxirida esa yakun yasa: 总的来说 (zǒng de lái shuō), «umuman olganda». | Start your opinion with 在我看来 (zài wǒ kàn lái), “in my opinion”. If the other person raises an eyebrow, explain: 也就是说 (yě jiù shì shuō), “that is to say”. At the end sum up: 总的来说 (zǒng de lái shuō), “on the whole”.',
            'У вопроса две стороны? Помогает пара 一方面 (yì fāngmiàn) … 另一方面 (lìng yì fāngmiàn): «с одной стороны … с другой стороны». А то, с чем никто не спорит, начинают с 众所周知 (zhòng suǒ zhōu zhī). | Masalaning ikki tomoni bormi? 一方面 (yì fāngmiàn) … 另一方面 (lìng yì fāngmiàn) yordam beradi: «bir tomondan … ikkinchi tomondan». Hech kim bahslashmaydigan gap esa 众所周知 (zhòng suǒ zhōu zhī) bilan boshlanadi. | Does the question have two sides? Use the pair 一方面 (yì fāngmiàn) … 另一方面 (lìng yì fāngmiàn): “on the one hand … on the other hand”. What nobody disputes begins with 众所周知 (zhòng suǒ zhōu zhī).',
          ],
          w: `
            在我看来 | zài wǒ kàn lái | по-моему | menimcha | in my opinion
            也就是说 | yě jiù shì shuō | то есть | ya’ni | that is to say
            总的来说 | zǒng de lái shuō | в целом | umuman olganda | on the whole
            众所周知 | zhòng suǒ zhōu zhī | как всем известно | hammaga ma’lumki | as everyone knows
            一方面 | yì fāngmiàn | с одной стороны | bir tomondan | on the one hand
            另一方面 | lìng yì fāngmiàn | с другой стороны | ikkinchi tomondan | on the other hand
            相比之下 | xiāng bǐ zhī xià | по сравнению с этим | bu bilan solishtirganda | by comparison
            例如 | lìrú | например | masalan | for example
          `,
          b: [
            'По-моему, нет ничего важнее здоровья | Menimcha, sog‘liqdan muhimroq narsa yo‘q | In my opinion, nothing is more important than health',
            '在我看来 没有什么 比 健康 更重要',
            '众所周知 总的来说',
            'Мнение начинают с 在我看来. «Ничего нет» — 没有什么, а то, с чем сравнивают, стоит после 比. | Fikr 在我看来 bilan boshlanadi. «Hech narsa yo‘q» — 没有什么, nima bilan solishtirilsa, o‘sha 比 dan keyin turadi. | 在我看来 opens an opinion. “Nothing” is 没有什么, and what you compare with follows 比.',
          ],
          g: [
            [
              '___，地球只有一个，所以我们都要保护环境。',
              ['众所周知', '相比之下', '例如', '否则'],
              'Что Земля одна, знают все: такую мысль начинают с 众所周知. | Yer bitta ekanini hamma biladi: bunday fikr 众所周知 bilan boshlanadi. | Everyone knows there is only one Earth: 众所周知 opens such a thought.',
            ],
          ],
        },
        {
          t: 'Деловое письмо | Rasmiy xat | A business letter',
          th: [
            'Деловое письмо начинают с 尊敬的 (zūnjìng de), «уважаемый», а дальше идут фамилия и должность: 尊敬的王经理 — «уважаемый менеджер Ван». К адресату обращаются на 您 (nín). | Rasmiy xat 尊敬的 (zūnjìng de), «hurmatli» bilan boshlanadi, keyin familiya va lavozim keladi: 尊敬的王经理 — «hurmatli menejer Van». Xat oluvchiga 您 (nín) deb murojaat qilinadi. | A business letter begins with 尊敬的 (zūnjìng de), “dear”, followed by the surname and the job title: 尊敬的王经理, “dear Manager Wang”. The reader is addressed as 您 (nín).',
            'Отправляешь файл? Напиши 请查看附件 (qǐng chákàn fùjiàn), «пожалуйста, посмотрите вложение», и проверь, что он там действительно есть. Прощаются старинной формулой 此致敬礼 (cǐ zhì jìng lǐ): «с уважением». | Fayl qo‘shdingmi — 请查看附件 (qǐng chákàn fùjiàn), «iltimos, ilovani ko‘ring» deb yoz va fayl rostdan borligini tekshir. Xat eski ibora bilan tugaydi: 此致敬礼 (cǐ zhì jìng lǐ), «hurmat bilan». | If you attach a file, write 请查看附件 (qǐng chákàn fùjiàn), “please see the attachment”, and check that it is really there. The letter closes with an old formula, 此致敬礼 (cǐ zhì jìng lǐ), “yours sincerely”.',
          ],
          w: `
            尊敬的 | zūnjìng de | уважаемый | hurmatli | dear (in a formal letter)
            附件 | fùjiàn | вложение | xatga ilova | attachment
            回复 | huífù | отвечать (на письмо) | (xatga) javob bermoq | to reply
            确认 | quèrèn | подтверждать | tasdiqlamoq | to confirm
            尽快 | jǐnkuài | как можно скорее | iloji boricha tez | as soon as possible
            联系 | liánxì | связываться | bog‘lanmoq | to get in touch
            此致敬礼 | cǐ zhì jìng lǐ | с уважением (в конце письма) | hurmat bilan (xat oxirida) | yours sincerely
            感谢您的来信 | gǎnxiè nín de láixìn | благодарим вас за письмо | xatingiz uchun rahmat | thank you for your letter
          `,
          b: [
            'Пожалуйста, пришлите мне вложение | Iltimos, ilovani menga yuboring | Please send me the attachment',
            '请 把附件 发给我',
            '回复 确认',
            'Просьба начинается с 请. Вложение стоит после 把, до глагола 发 (fā), «отправить». | Iltimos 请 bilan boshlanadi. Ilova 把 dan keyin, 发 (fā), «yubormoq» fe’lidan oldin turadi. | A request begins with 请. The attachment follows 把 and comes before the verb 发 (fā), “to send”.',
          ],
          g: [
            [
              '___的李经理，您好！',
              ['尊敬', '联系', '确认', '附件'],
              'Письмо начинают со слова «уважаемый», 尊敬的, а потом идут фамилия и должность. | Xat «hurmatli» bilan boshlanadi: 尊敬的, keyin familiya va lavozim. | The letter opens with “dear”: 尊敬的, then the surname and the job title.',
            ],
            [
              '您的信我们收到了，我们会___跟您联系。',
              ['尽快', '尊敬', '附件', '回复'],
              'Письмо получили и свяжутся как можно скорее: 尽快 стоит перед действием. | Xat yetib kelgan, iloji boricha tez bog‘lanishadi: 尽快 fe’ldan oldin turadi. | They have your letter and will be in touch as soon as possible: 尽快 goes before the action.',
            ],
          ],
          q: [
            [
              'Какое слово значит «подтверждать»? | Qaysi so‘z «tasdiqlamoq» degani? | Which word means “to confirm”?',
              ['确认', '回复', '联系', '附件'],
              '确认 (quèrèn) — подтверждать: 请确认时间 — «подтвердите, пожалуйста, время». | 确认 (quèrèn) — tasdiqlamoq: 请确认时间 — «iltimos, vaqtni tasdiqlang». | 确认 (quèrèn) is to confirm: 请确认时间, “please confirm the time”.',
            ],
          ],
          tf: [
            [
              'Словами 此致敬礼 начинают деловое письмо. | Rasmiy xat 此致敬礼 so‘zlari bilan boshlanadi. | A business letter begins with the words 此致敬礼.',
              false,
              'Ими письмо заканчивают. Начинают с 尊敬的. | Xat ular bilan tugaydi. Boshida esa 尊敬的 turadi. | They close the letter. It begins with 尊敬的.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
