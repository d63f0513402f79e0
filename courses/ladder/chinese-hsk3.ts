import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'chinese',
  units: [
    {
      t: 'Что случилось с вещью: 把 и 被 | Narsaga nima bo‘ldi: 把 va 被 | What happened to it: 把 and 被',
      l: [
        {
          t: 'Сделай что-то с вещью: 把 | Narsani nima qilamiz: 把 | Do something with it: 把',
          th: [
            'Просишь закрыть дверь или положить куда-то книгу? Назови вещь до глагола, а перед ней поставь 把 (bǎ): 请把门关上 — закрой, пожалуйста, дверь. После глагола нужен итог или 了: не просто 关, а 关上 (guānshàng), «закрыть». | Birovdan eshikni yopishni yoki kitobni joyiga qo‘yishni so‘rayapsanmi? Fe’ldan oldin 把 (bǎ) va o‘sha narsani ayt: 请把门关上 — iltimos, eshikni yop. Fe’ldan keyin natija yoki 了 keladi: shunchaki 关 emas, 关上 (guānshàng), «yopib qo‘ymoq». | Asking somebody to close a door or put a book away? Put 把 (bǎ) and then the thing before the verb: 请把门关上, please close the door. After the verb comes a result or 了: not just 关, but 关上 (guānshàng), “to shut”.',
            'Итогом бывает и место, куда вещь попадёт: 把书放在桌子上 — положи книгу на стол. Отрицание ставят перед 把: 他没把门关上 — он не закрыл дверь. | Natija o‘rnida narsa qo‘yiladigan joy ham kelishi mumkin: 把书放在桌子上 — kitobni stolga qo‘y. Inkor 把 dan oldin keladi: 他没把门关上 — u eshikni yopmadi. | The result can also be the place where the thing ends up: 把书放在桌子上, put the book on the table. The negative comes before 把: 他没把门关上, he didn’t close the door.',
          ],
          w: `
            把 | bǎ | (ставит вещь перед глаголом) | (narsani fe’ldan oldinga qo‘yadi) | (puts the thing before the verb)
            放 | fàng | класть | qo‘ymoq | to put
            关 | guān | закрывать | yopmoq | to close
            拿 | ná | брать | olmoq | to take
            灯 | dēng | лампа | chiroq | lamp
            搬 | bān | переносить | joyidan ko‘chirmoq | to move
            打开 | dǎkāi | открыть | ochmoq | to open
            把门关上 | bǎ mén guānshàng | закрыть дверь | eshikni yopib qo‘ymoq | to close the door
          `,
          b: [
            'Выключи лампу, пожалуйста (с 把) | Iltimos, chiroqni o‘chir (把 bilan) | Please turn off the light (with 把)',
            '请 把 灯 关 上',
            '很 离',
            'Лампа с 把 стоит перед глаголом, а итог 上 — после него. Когда речь о лампе, 关 значит «выключить». | 把 bilan aytilgan chiroq fe’ldan oldin, 上 natijasi esa fe’ldan keyin keladi. Chiroq haqida gapirganda 关 «o‘chirmoq» degani. | The light with 把 goes before the verb, and the result 上 after it. With a light, 关 means “to turn off”.',
          ],
          g: [
            [
              '请___你的名字写在这儿。',
              ['把', '被', '对', '离'],
              'Имя просят вписать сюда, и оно стоит перед глаголом: нужно 把. | Ismni shu yerga yozishni so‘rashyapti. «Ism» so‘zi fe’ldan oldin turibdi, shuning uchun 把 kerak. | You are asked to write your name here, and the name stands before the verb: 把.',
            ],
            [
              '你把书___在桌子上吧。',
              ['放', '关', '洗', '问'],
              'Книга должна оказаться на столе, её туда кладут: 放. | Kitob stolda turishi kerak, demak, uni qo‘yish kerak: 放. | The book should end up on the table, so you put it there: 放.',
            ],
          ],
        },
        {
          t: 'С вещью что-то сделали: 被 | Narsaga bir ish bo‘ldi: 被 | Something was done to it: 被',
          th: [
            'У тебя украли телефон или съели яблоко? Начни с того, что пострадало, а дальше поставь 被 (bèi): 手机被偷了 — телефон украли. Чаще всего так говорят о неприятном. | Telefoningni o‘g‘irlashdimi, olmangni yeb qo‘yishdimi? Gapni zarar ko‘rgan narsadan boshla, keyin 被 (bèi) qo‘y: 手机被偷了 — telefon o‘g‘irlandi. Ko‘pincha yoqimsiz ishlar shunday aytiladi. | Has somebody stolen your phone or eaten your apple? Start with the thing that suffered and put 被 (bèi) next: 手机被偷了, the phone was stolen. It’s mostly bad news that gets told this way.',
            'Если известно, кто это сделал, назови его сразу после 被: 苹果被弟弟吃完了 — яблоки съел младший брат. Глагол и здесь не стоит один: за ним идёт итог или 了. | Kim qilgani ma’lum bo‘lsa, uni bevosita 被 dan keyin ayt: 苹果被弟弟吃完了 — olmalarni ukam yeb qo‘ydi. Bu yerda ham fe’l yolg‘iz turmaydi: undan keyin natija yoki 了 keladi. | If you know who did it, name them right after 被: 苹果被弟弟吃完了, the apples were eaten by my younger brother. Here too the verb doesn’t stand alone: a result or 了 follows it.',
          ],
          w: `
            被 | bèi | (с вещью что-то сделали) | (narsaga nimadir bo‘ldi) | (something was done to it)
            发现 | fāxiàn | обнаружить | payqamoq | to discover
            偷 | tōu | красть | o‘g‘irlamoq | to steal
            选 | xuǎn | выбирать | tanlamoq | to choose
            批评 | pīpíng | критиковать | tanqid qilmoq | to criticise
            打破 | dǎpò | разбить | sindirmoq | to break
            骗 | piàn | обманывать | aldamoq | to deceive
            手机被偷了 | shǒujī bèi tōu le | Телефон украли. | Telefon o‘g‘irlandi. | The phone was stolen.
          `,
          b: [
            'Яблоки съел старший брат (с 被) | Olmalarni akam yeb qo‘ydi (被 bilan) | The apples were eaten up by my older brother (with 被)',
            '苹果 被 哥哥 吃完 了',
            '比 离',
            'Сначала яблоки, потом 被 и виновник, а в конце глагол с итогом и 了. | Avval olmalar, keyin 被 va aybdor, oxirida esa natijali fe’l va 了. | First the apples, then 被 and the culprit, and at the end the verb with its result and 了.',
          ],
          g: [
            [
              '我的书___同学拿走了。',
              ['被', '把', '对', '离'],
              'Книга сама ничего не брала, её унёс одноклассник: 被. | Kitobning o‘zi hech narsa olgani yo‘q, uni sinfdosh olib ketdi: 被. | The book didn’t take anything: a classmate took it away, so 被.',
            ],
            [
              '杯子___猫打破了。',
              ['被', '把', '比', '在'],
              'Чашку разбила кошка. Первой названа чашка, поэтому 被; с 把 вышло бы наоборот. | Piyolani mushuk sindirdi. Avval piyola aytilgan, shuning uchun 被; 把 bo‘lsa, teskarisi chiqardi. | The cat broke the cup. The cup comes first, so 被; with 把 it would be the other way round.',
            ],
          ],
        },
        {
          t: 'Итог и направление | Nima bilan tugadi, qayoqqa ketdi | Results and directions',
          th: [
            'Китайский глагол называет дело, а слово за ним — итог. 听 — слушать, а 听懂 (tīngdǒng) — понять на слух. 吃完 (chīwán) — доесть, 找到 (zhǎodào) — найти. | Xitoycha fe’l ishni aytadi, undan keyingi so‘z esa natijani. 听 — tinglamoq, 听懂 (tīngdǒng) — eshitib tushunmoq. 吃完 (chīwán) — yeb bo‘lmoq, 找到 (zhǎodào) — topmoq. | A Chinese verb names the action, and the word after it tells the result. 听 is to listen, and 听懂 (tīngdǒng) is to understand what you hear. 吃完 (chīwán) is to eat up, 找到 (zhǎodào) to find.',
            'Так же показывают направление. 来 (lái) — сюда, к тому, кто говорит, 去 (qù) — туда, от него: 走出来 — выйти сюда, 走进去 — войти туда. Встать на ноги — 站起来 (zhàn qǐlái). | Yo‘nalish ham shunday ko‘rsatiladi. 来 (lái) — bu yoqqa, gapiruvchi tomonga, 去 (qù) — u yoqqa, gapiruvchidan uzoqqa: 走出来 — bu yoqqa chiqmoq, 走进去 — u yoqqa kirmoq. O‘rnidan turmoq — 站起来 (zhàn qǐlái). | Directions work the same way. 来 (lái) is towards the speaker, and 去 (qù) is away: 走出来 is to walk out towards me, 走进去 to walk in, away from me. To stand up is 站起来 (zhàn qǐlái).',
          ],
          w: `
            出来 | chūlái | выйти | chiqmoq | to come out
            回来 | huílái | вернуться | qaytib kelmoq | to come back
            进去 | jìnqù | войти | kirmoq | to go in
            起来 | qǐlái | подняться | o‘rnidan turmoq | to get up
            懂 | dǒng | понимать | tushunmoq | to understand
            完 | wán | (до конца) | (oxirigacha) | (to the end)
            到 | dào | добраться | yetib bormoq | to arrive
            吃完了 | chīwán le | всё съедено | yeb bo‘lindi | all eaten up
          `,
          b: [
            'Он понял то, что ему сказали | U eshitib tushundi | He understood what he heard',
            '他 听 懂 了',
            '把 很',
            '听 — слушал, 懂 — понял: итог стоит сразу за глаголом, а 了 в конце. | 听 — tingladi, 懂 — tushundi: natija bevosita fe’ldan keyin, 了 esa oxirida keladi. | 听 is the listening and 懂 the understanding: the result comes right after the verb, and 了 at the end.',
          ],
          g: [
            [
              '老师从房间里走___了。',
              ['出来', '进去', '起来', '懂'],
              '从房间里 — «из комнаты», значит, учитель вышел: 走出来. | 从房间里 — «xonadan», demak, o‘qituvchi chiqdi: 走出来. | 从房间里 is “from inside the room”, so the teacher came out: 走出来.',
            ],
            [
              '老师来了，学生都站___了。',
              ['起来', '懂', '见', '完'],
              'Учитель пришёл, и ученики встали: движение вверх — это 起来. | O‘qituvchi keldi, o‘quvchilar o‘rnidan turdi: yuqoriga harakat — 起来. | The teacher came and the students stood up: the movement upwards is 起来.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Работа и мнения | Ish va fikrlar | Work and opinions',
      l: [
        {
          t: 'На работе | Ishda | At work',
          th: [
            'Где ты работаешь? Место ставят перед глаголом, со словом 在 (zài): 姐姐在银行工作 — старшая сестра работает в банке. Банк — 银行 (yínháng), фирма — 公司 (gōngsī). | Qayerda ishlaysan? Joy 在 (zài) bilan fe’ldan oldin keladi: 姐姐在银行工作 — opam bankda ishlaydi. Bank — 银行 (yínháng), kompaniya — 公司 (gōngsī). | Where do you work? The place goes before the verb, with 在 (zài): 姐姐在银行工作, my older sister works in a bank. A bank is 银行 (yínháng), a company 公司 (gōngsī).',
            'Ищешь работу? Сначала подаёшь заявление, 申请 (shēnqǐng), потом тебя зовут на собеседование, 面试 (miànshì). Там спросят про опыт: 你有工作经验吗？— у тебя есть опыт работы? | Ish qidiryapsanmi? Avval ariza topshirasan, 申请 (shēnqǐng), keyin suhbatga chaqirishadi, 面试 (miànshì). U yerda tajribang haqida so‘rashadi: 你有工作经验吗？— ish tajribang bormi? | Looking for a job? First you apply, 申请 (shēnqǐng), then you are invited to an interview, 面试 (miànshì). There they will ask about your experience: 你有工作经验吗？ Do you have any work experience?',
          ],
          w: `
            同事 | tóngshì | коллега | hamkasb | colleague
            经理 | jīnglǐ | менеджер | menejer | manager
            会议 | huìyì | собрание | majlis | meeting
            公司 | gōngsī | фирма | kompaniya | company
            面试 | miànshì | собеседование | ishga kirish suhbati | job interview
            工资 | gōngzī | зарплата | maosh | salary
            经验 | jīngyàn | опыт | tajriba | experience
            申请 | shēnqǐng | подавать заявление | ariza topshirmoq | to apply
          `,
          b: [
            'Старшая сестра работает в банке | Opam bankda ishlaydi | My older sister works in a bank',
            '姐姐 在 银行 工作',
            '离 把',
            'Место с 在 стоит перед глаголом 工作. | 在 bilan aytilgan joy 工作 fe’lidan oldin keladi. | The place with 在 comes before the verb 工作.',
          ],
          g: [
            [
              '我们公司的___姓王，他很忙。',
              ['经理', '工资', '经验', '会议'],
              'Фамилия бывает только у человека, а из этих слов человека называет одно: 经理, менеджер. | Familiya faqat odamda bo‘ladi, bu so‘zlardan esa bittasi odamni bildiradi: 经理, menejer. | Only a person has a surname, and the only person here is 经理, the manager.',
            ],
          ],
          q: [
            [
              'Как сказать «собеседование»? | «Ishga kirish suhbati» qanday aytiladi? | How do you say “job interview”?',
              ['面试', '会议', '工资', '经验'],
              '面试 (miànshì) — собеседование, а 会议 (huìyì) — собрание тех, кто уже работает. | 面试 (miànshì) — ishga kirish suhbati, 会议 (huìyì) esa ishlayotganlarning majlisi. | 面试 (miànshì) is a job interview, and 会议 (huìyì) is a meeting of people who already work there.',
            ],
          ],
        },
        {
          t: 'Интересы и чувства | Qiziqish va his-tuyg‘ular | Interests and feelings',
          th: [
            'О том, что тебе интересно, говорят с 对 (duì). Это «к», как в словах «интерес к музыке»: 他对音乐感兴趣 — он интересуется музыкой. Сначала 对 и то, что интересно, а в конце 感兴趣 (gǎn xìngqù). Не интересно — 不感兴趣. | Nimaga qiziqishingni 对 (duì), ya’ni «-ga» bilan aytasan: 他对音乐感兴趣 — u musiqaga qiziqadi. Avval 对 va qiziqqan narsang, oxirida 感兴趣 (gǎn xìngqù) keladi. Qiziqmasang — 不感兴趣. | To say what interests you, use 对 (duì), “towards”: 他对音乐感兴趣, he is interested in music. First comes 对 with the interest, and 感兴趣 (gǎn xìngqù) goes at the end. Not interested is 不感兴趣.',
            'Чувства называют без 是, обычно с 很 (hěn): 我很高兴 — я рад или рада, 她很难过 — ей грустно. Хочешь успокоить? Скажи 别 (bié), «не надо»: 别担心！— не волнуйся! | His-tuyg‘ular 是 so‘zisiz, odatda 很 (hěn) bilan aytiladi: 我很高兴 — men xursandman, 她很难过 — u xafa. Birovni tinchlantirmoqchimisan? 别 (bié) «qo‘y, unday qilma» degani: 别担心！— xavotir olma! | Feelings need no 是, and usually take 很 (hěn): 我很高兴, I’m glad; 她很难过, she is sad. Want to calm somebody down? Say 别 (bié), “don’t”: 别担心！ Don’t worry!',
          ],
          w: `
            高兴 | gāoxìng | радостный | xursand | glad
            音乐 | yīnyuè | музыка | musiqa | music
            难过 | nánguò | грустный | xafa | sad
            紧张 | jǐnzhāng | нервничать | hayajonlanmoq | to be nervous
            生气 | shēngqì | сердиться | jahli chiqmoq | to be angry
            担心 | dānxīn | беспокоиться | xavotir olmoq | to worry
            感兴趣 | gǎn xìngqù | интересоваться | qiziqmoq | to be interested
            对 | duì | к | -ga | towards
          `,
          b: [
            'Он интересуется музыкой | U musiqaga qiziqadi | He is interested in music',
            '他 对 音乐 感兴趣',
            '把 离',
            '对 стоит перед тем, что интересно, а 感兴趣 — в конце. | 对 qiziqqan narsadan oldin, 感兴趣 esa oxirida keladi. | 对 comes before the interest, and 感兴趣 goes at the end.',
          ],
          g: [
            [
              '姐姐___汉语很感兴趣。',
              ['对', '把', '被', '比'],
              'В конце стоит 感兴趣, а то, что интересно, называют после 对. | 感兴趣 bilan qiziqqan narsa 对 dan keyin aytiladi. | With 感兴趣, the interest comes after 对.',
            ],
            [
              '考试以前别___，你准备得很好。',
              ['紧张', '生气', '高兴', '感兴趣'],
              'Перед экзаменом нервничают, и друга успокаивают: 别紧张. | Imtihondan oldin odam hayajonlanadi, do‘stingni shunday tinchlantirasan: 别紧张. | People get nervous before an exam, and you calm a friend down: 别紧张.',
            ],
          ],
        },
        {
          t: 'Слова, которые ходят парой | Juft keladigan so‘zlar | Words that go in pairs',
          th: [
            'По-русски хватает одного «хотя», а китайские союзы любят ходить вдвоём: 虽然 (suīrán) — 但是 (dànshì), «хотя — но». 虽然下雨，但是我们没回家 — хотя шёл дождь, мы не ушли домой. Причина и следствие — тоже пара: 因为 — 所以. | Xitoycha bog‘lovchilar juft yurishni yaxshi ko‘radi: 虽然 (suīrán) — 但是 (dànshì), «garchi — lekin». 虽然下雨，但是我们没回家 — yomg‘ir yog‘sa ham, uyga ketmadik. Sabab va natija ham juft: 因为 — 所以. | In English one “although” is enough, but Chinese likes both halves: 虽然 (suīrán) and 但是 (dànshì), “although” and “but”. 虽然下雨，但是我们没回家, although it was raining, we didn’t go home. Cause and result are a pair too: 因为 and 所以.',
            'Условие — это 如果 (rúguǒ) и 就 (jiù), «если — то»: 如果下雨，我就不去 — если пойдёт дождь, я не пойду. 就 стоит после подлежащего, перед глаголом. А 不但 (búdàn) и 而且 (érqiě) — это «не только, но и». | Shart — 如果 (rúguǒ) va 就 (jiù): 如果下雨，我就不去 — yomg‘ir yog‘sa, bormayman. 就 egadan keyin, fe’ldan oldin turadi. 不但 (búdàn) va 而且 (érqiě) esa «nafaqat, balki» degani. | A condition takes 如果 (rúguǒ) and 就 (jiù), “if” and “then”: 如果下雨，我就不去, if it rains, I won’t go. 就 comes after the subject and before the verb. And 不但 (búdàn) with 而且 (érqiě) is “not only, but also”.',
          ],
          w: `
            虽然 | suīrán | хотя | garchi | although
            如果 | rúguǒ | если | agar | if
            因为 | yīnwèi | потому что | chunki | because
            但是 | dànshì | но | lekin | but
            而且 | érqiě | к тому же | buning ustiga | moreover
            所以 | suǒyǐ | поэтому | shuning uchun | so
            不但 | búdàn | не только | nafaqat | not only
            就 | jiù | то (после «если») | unda («agar» dan keyin) | then (after “if”)
          `,
          b: [
            'Хоть и очень дорого, зато очень хорошо | Juda qimmat bo‘lsa ham, juda yaxshi | Although it’s very expensive, it’s very good',
            '虽然 很 贵 但是 很 好',
            '因为 所以',
            'Вещь хороша, хотя цена и велика: это пара 虽然 — 但是. С 因为 и 所以 вышло бы, что она хороша из-за цены. | Narsa narxiga qaramay yaxshi: bu 虽然 — 但是 jufti. 因为 va 所以 bilan qimmatligi uchun yaxshi degan ma’no chiqardi. | It’s good in spite of the price: that’s the pair 虽然 and 但是. With 因为 and 所以 it would be good because of the price.',
          ],
          g: [
            [
              '___明天下雨，我就不去了。',
              ['如果', '虽然', '不但', '为什么'],
              'Во второй части стоит 就, «то», а его пара — 如果, «если». | Ikkinchi qismda 就 turibdi, uning jufti — 如果, «agar». | The second half has 就, “then”, and its partner is 如果, “if”.',
            ],
            [
              '___他很忙，但是每天都学汉语。',
              ['虽然', '因为', '如果', '不但'],
              'Дальше идёт 但是, «но», значит, фраза начинается с 虽然, «хотя». | Keyin 但是, «lekin» turibdi, demak, gap 虽然, «garchi» bilan boshlanadi. | 但是, “but”, comes later, so the sentence starts with 虽然, “although”.',
            ],
          ],
        },
        {
          t: 'Такой же или не такой | Xuddi shundaymi yoki yo‘q | The same or not',
          th: [
            'Одинаковое сравнивают словами 跟 (gēn), «с», и 一样 (yíyàng): 我跟你一样高 — мы с тобой одного роста. Разное — 不一样: 这个跟那个不一样 — это не такое, как то. | Ikki narsa bir xil bo‘lsa, 跟 (gēn), «bilan», va 一样 (yíyàng) kerak: 我跟你一样高 — bo‘yimiz bir xil. Har xil bo‘lsa — 不一样: 这个跟那个不一样 — bu unisidan boshqacha. | To say that two things are the same, use 跟 (gēn), “with”, and 一样 (yíyàng): 我跟你一样高, I’m as tall as you. If they differ, it’s 不一样: 这个跟那个不一样, this one isn’t the same as that one.',
            '«Не так …, как» — это 没有 (méiyǒu) и 那么 (nàme): 今天没有昨天那么冷 — сегодня не так холодно, как вчера. А 不比 (bù bǐ) значит другое: 他不比我高 — он не выше меня, может быть, мы и одного роста. | «Unchalik emas» — 没有 (méiyǒu) va 那么 (nàme): 今天没有昨天那么冷 — bugun kechagichalik sovuq emas. 不比 (bù bǐ) esa boshqa narsa: 他不比我高 — uning bo‘yi menikidan baland emas, bo‘yimiz teng bo‘lishi ham mumkin. | “Not as … as” is 没有 (méiyǒu) with 那么 (nàme): 今天没有昨天那么冷, today isn’t as cold as yesterday. 不比 (bù bǐ) is another matter: 他不比我高, he is no taller than me, and we may well be the same height.',
          ],
          w: `
            最 | zuì | самый | eng | the most
            差不多 | chàbuduō | почти одинаковый | deyarli bir xil | about the same
            不同 | bùtóng | разный | har xil | different
            比较 | bǐjiào | довольно | ancha | fairly
            那么 | nàme | настолько | shunchalik | that much
            跟 | gēn | с | bilan | with
            我跟你一样高 | wǒ gēn nǐ yíyàng gāo | Мы с тобой одного роста. | Bo‘yimiz bir xil. | I’m as tall as you.
            今天没有昨天那么冷 | jīntiān méiyǒu zuótiān nàme lěng | Сегодня не так холодно, как вчера. | Bugun kechagichalik sovuq emas. | Today isn’t as cold as yesterday.
          `,
          b: [
            'Вчера было не так жарко, как сегодня (с 那么) | Kecha bugungichalik issiq emas edi (那么 bilan) | Yesterday wasn’t as hot as today (with 那么)',
            '昨天 没有 今天 那么 热',
            '比 很',
            'После 没有 назови то, с чем сравниваешь, а потом 那么 и признак. | 没有 dan keyin nima bilan taqqoslayotganingni ayt, keyin 那么 va sifat keladi. | After 没有 name what you compare with, then 那么 and the quality.',
          ],
          g: [
            [
              '我的手机跟你的___。',
              ['一样', '那么', '最', '很'],
              '跟 просит 一样: телефоны одинаковые. | 跟 bilan 一样 keladi: telefonlar bir xil. | 跟 calls for 一样: the phones are the same.',
            ],
            [
              '弟弟没有哥哥___高。',
              ['那么', '很', '最', '比'],
              'Младший брат не такой высокий, как старший: 没有 … 那么. | Ukasining bo‘yi akasinikichalik baland emas: 没有 … 那么. | The younger brother isn’t as tall as the older one: 没有 … 那么.',
            ],
          ],
          q: [
            [
              'Как сказать «почти одинаковый»? | «Deyarli bir xil» qanday aytiladi? | How do you say “about the same”?',
              ['差不多', '那么', '比较', '不同'],
              '差不多 (chàbuduō) буквально значит «разница невелика». | 差不多 (chàbuduō) so‘zma-so‘z «farqi ko‘p emas» degani. | 差不多 (chàbuduō) is literally “not much difference”.',
            ],
          ],
          tf: [
            [
              '今天没有昨天那么冷 значит, что сегодня холоднее, чем вчера. | 今天没有昨天那么冷 degani — bugun kechagidan sovuqroq. | 今天没有昨天那么冷 means that today is colder than yesterday.',
              false,
              'Наоборот: холоднее было вчера, а сегодня не так холодно. | Aksincha: kecha sovuqroq edi, bugun unchalik sovuq emas. | It’s the other way round: yesterday was colder, and today isn’t as cold.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
