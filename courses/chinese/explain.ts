import { transposeOverlay } from '../../app/content/explain';

export default transposeOverlay({
  easy: [
    {
      ru: [
        'В китайском голос катается на горках. Первый тон едет ровно по верху: tāng — суп. Второй взлетает, как удивлённое «А?»: táng — сахар.',
        'Третий ныряет и выныривает: tǎng — лежать. Четвёртый падает, как «Стой!»: tàng — горячий. Знак над буквой рисует эту горку. Перепутаешь — и вместо сахара получишь суп!',
      ],
      uz: [
        'Xitoy tilida ovoz arg‘imchoqdagidek uchadi. Birinchi ton balandda tekis boradi: tāng — sho‘rva. Ikkinchisi hayron bo‘lgandek ko‘tariladi: «A?» — táng, shakar.',
        'Uchinchisi sho‘ng‘ib, yana chiqadi: tǎng — yotmoq. To‘rtinchisi «To‘xta!» degandek tushadi: tàng — qaynoq. Harf ustidagi belgi shu yo‘lni chizib turadi. Adashsang, shakar o‘rniga sho‘rva olasan!',
      ],
      en: [
        'In Chinese your voice rides a roller coaster. The first tone rolls along the top: tāng, soup. The second shoots up as if you were surprised, “Huh?”: táng, sugar.',
        'The third dives and comes back up: tǎng, to lie down. The fourth drops like “Stop!”: tàng, very hot. The mark over the letter draws the ride. Mix up the tones and you get soup instead of sugar!',
      ],
    },
    {
      ru: [
        'Здороваешься — 你好! Прощаешься — 再见! А если уже стоишь в дверях, скажи 我走了 (wǒ zǒu le): «мне пора».',
        'Вежливые слова ходят парами, как носки. 谢谢 — 不客气: «спасибо — не за что». 对不起 — 没关系: «извини — ничего страшного». Не надень разные!',
      ],
      uz: [
        'Salomlashsang — 你好! Xayrlashsang — 再见! Eshik oldida turib, 我走了 (wǒ zǒu le) de: «men ketdim».',
        'Muloyim so‘zlar paypoqdek juft-juft yuradi. 谢谢 — 不客气: «rahmat — arzimaydi». 对不起 — 没关系: «kechirasiz — hechqisi yo‘q». Adashtirib kiyib olma!',
      ],
      en: [
        'Saying hello? 你好! Saying goodbye? 再见! And when you are already at the door, say 我走了 (wǒ zǒu le), “I’m off”.',
        'Polite words come in pairs, like socks. 谢谢 goes with 不客气: “thank you”, “you’re welcome”. 对不起 goes with 没关系: “sorry”, “that’s all right”. Don’t wear odd ones!',
      ],
    },
    {
      ru: [
        'Давай знакомиться! 我叫 (wǒ jiào) и твоё имя: 我叫 Lola. Можно и 我是 (wǒ shì): 我是 Lola. Про других тоже скажешь с 是: 他是老师 — он учитель.',
        'Хочешь спросить? Прицепи в конец маленький вагончик 吗 (ma), а остальные слова не трогай: 你是学生吗？— ты ученик?',
      ],
      uz: [
        'Kel, tanishamiz! 我叫 (wǒ jiào) va ismingni ayt: 我叫 Lola. 我是 (wǒ shì) ham bo‘ladi: 我是 Lola. Boshqalar haqida ham 是 bilan aytasan: 他是老师 — u o‘qituvchi.',
        'So‘ramoqchimisan? Gap oxiriga kichkina 吗 (ma) vagonini ula, qolgan so‘zlarga tegma: 你是学生吗？— sen o‘quvchimisan?',
      ],
      en: [
        'Let’s get to know each other! Say 我叫 (wǒ jiào) and your name: 我叫 Lola. 我是 (wǒ shì) works too: 我是 Lola. Use 是 for other people as well: 他是老师, he is a teacher.',
        'Want to ask something? Hook the little wagon 吗 (ma) onto the end and leave the other words alone: 你是学生吗？ Are you a student?',
      ],
    },
    {
      ru: [
        'Китайские числа — как кубики. 十 — десять. Поставь кубик после него, и он прибавится: 十三 — это 10 и 3, тринадцать.',
        'Поставь кубик перед 十, и десятков станет столько: 三十 — три десятка, тридцать. А можно с двух сторон: 三十五 — тридцать пять!',
      ],
      uz: [
        'Xitoycha sonlar kubiklarga o‘xshaydi. 十 — o‘n. Undan keyin kubik qo‘ysang, qo‘shiladi: 十三 — 10 va 3, ya’ni o‘n uch.',
        'Kubikni 十 dan oldin qo‘ysang, o‘nliklar shuncha bo‘ladi: 三十 — uchta o‘n, o‘ttiz. Ikki tomonga ham qo‘ysa bo‘ladi: 三十五 — o‘ttiz besh!',
      ],
      en: [
        'Chinese numbers are like building blocks. 十 is ten. Put a block after it and you add it: 十三 is 10 and 3, thirteen.',
        'Put a block before 十 and you get that many tens: 三十 is three tens, thirty. You can do both at once: 三十五 is thirty-five!',
      ],
    },
    {
      ru: [
        'В китайской семье каждого зовут дважды: 爸爸, 妈妈! Брат постарше — 哥哥, помладше — 弟弟. Сестра постарше — 姐姐, помладше — 妹妹.',
        'Есть старшая сестра? Хвастайся: 我有姐姐! Нет старшего брата? Тогда 没有 (méiyǒu): 我没有哥哥.',
      ],
      uz: [
        'Xitoy oilasida har bir so‘z ikki marta jaranglaydi: 爸爸, 妈妈! Aka — 哥哥, uka — 弟弟, opa — 姐姐, singil — 妹妹.',
        'Opang bormi? Maqtanib qo‘y: 我有姐姐! Akang yo‘qmi? Unda 没有 (méiyǒu) kerak: 我没有哥哥.',
      ],
      en: [
        'In Chinese, family words repeat themselves: 爸爸, 妈妈! An older brother is 哥哥, a younger one 弟弟. An older sister is 姐姐, a younger one 妹妹.',
        'Got an older sister? Show off: 我有姐姐! No older brother? Then you need 没有 (méiyǒu): 我没有哥哥.',
      ],
    },
    {
      ru: [
        'Яблоко и рис едят: 吃 (chī). Чай и воду пьют: 喝 (hē). Посмотри на 口 слева в обоих иероглифах: это рот!',
        'В животе урчит? Скажи «я хочу», 我想 (wǒ xiǎng), а потом «есть» или «пить» и что именно: 我想吃苹果, 我想喝水. Чтобы предложить, добавь в конец 吗: 你想喝茶吗？',
      ],
      uz: [
        'Olma va guruch yeyiladi: 吃 (chī). Choy va suv ichiladi: 喝 (hē). Ikkala iyeroglifning chap tomonidagi 口 ga qara: bu og‘iz!',
        'Qorning ochdimi? «Xohlayman», ya’ni 我想 (wǒ xiǎng) de, keyin ishni va taomni ayt: 我想吃苹果, 我想喝水. Taklif qilsang, oxiriga 吗 qo‘sh: 你想喝茶吗？',
      ],
      en: [
        'You eat apples and rice: 吃 (chī). You drink tea and water: 喝 (hē). Look at the 口 on the left of both characters: it’s a mouth!',
        'Is your tummy rumbling? Say “I want”, 我想 (wǒ xiǎng), then “eat” or “drink”, then the food or drink: 我想吃苹果, 我想喝水. To offer something, add 吗: 你想喝茶吗？',
      ],
    },
    {
      ru: [
        'Дни недели в Китае просто пронумерованы! 星期一 — понедельник, 星期二 — вторник, и так до субботы, 星期六. А воскресенье отдыхает от номеров: 星期天.',
        'Который час? Назови число и добавь 点 (diǎn): 五点 — пять часов. Сейчас пять — 现在五点. А 明天五点见! — «увидимся завтра в пять!»',
      ],
      uz: [
        'Xitoyda hafta kunlari shunchaki raqamlangan! 星期一 — dushanba, 星期二 — seshanba, shunday qilib shanbagacha: 星期六. Yakshanba esa raqamdan dam oladi: 星期天.',
        'Soat necha? Sonni ayt va 点 (diǎn) qo‘sh: 五点 — soat besh. Hozir soat besh — 现在五点. 明天五点见! esa «ertaga beshda ko‘rishamiz!» degani.',
      ],
      en: [
        'In China the days of the week just have numbers! 星期一 is Monday, 星期二 Tuesday, and so on up to Saturday, 星期六. Only Sunday takes a rest from numbers: 星期天.',
        'What time is it? Say the number and add 点 (diǎn): 五点 is five o’clock. Now it’s five: 现在五点. And 明天五点见! means “see you tomorrow at five!”',
      ],
    },
    {
      ru: [
        'Иероглифы начинались с рисунков! 山 — гора с тремя вершинами, 木 — дерево, 人 — человек. А если человеку тесно слева, он втягивает живот: 亻.',
        'Рисунки складывают: солнце 日 и луна 月 — это 明, «светлый». Иногда одна часть шепчет звук: в 吗 (ma) прячется лошадка 马 (mǎ), чтобы было понятно, как читать.',
      ],
      uz: [
        'Iyerogliflar rasmdan boshlangan! 山 — uch cho‘qqili tog‘, 木 — daraxt, 人 — odam. Odamga chap tomonda joy tor bo‘lsa, qornini ichiga tortadi: 亻.',
        'Rasmlar qo‘shiladi: quyosh 日 va oy 月 — 明, ya’ni «yorug‘». Ba’zan bir qism qanday o‘qishni shivirlab turadi: 吗 (ma) ichida 马 (mǎ), ya’ni ot yashiringan.',
      ],
      en: [
        'Characters began as pictures! 山 is a mountain with three peaks, 木 a tree, 人 a person. When a person has little room on the left, they pull their tummy in: 亻.',
        'You can add pictures up: the sun 日 and the moon 月 make 明, “bright”. Sometimes one part whispers the sound: a little horse, 马 (mǎ), hides in 吗 (ma) to tell you how to read it.',
      ],
    },
    {
      ru: [
        '看 (kàn) — смотреть, 听 (tīng) — слушать, 学 (xué) — изучать, 喜欢 (xǐhuan) — любить. Любишь чай? 我喜欢茶! Не любишь рыбу? Поставь перед глаголом 不 (bù): 我不喜欢鱼.',
        'Слова «да» искать не надо: повтори глагол из вопроса! 你喜欢茶吗？— 喜欢! Или 不喜欢. С «хочу» так же: 你想看吗？— 想!',
      ],
      uz: [
        '看 (kàn) — ko‘rmoq, 听 (tīng) — tinglamoq, 学 (xué) — o‘rganmoq, 喜欢 (xǐhuan) — yoqtirmoq. Choyni yoqtirasanmi? 我喜欢茶! Baliqni yoqtirmaysanmi? Fe’ldan oldin 不 (bù) qo‘y: 我不喜欢鱼.',
        '«Ha» so‘zini qidirma, savoldagi fe’lni takrorla! 你喜欢茶吗？— 喜欢! Yoki 不喜欢. «Xohlayman» ham shunday: 你想看吗？— 想!',
      ],
      en: [
        '看 (kàn) is to watch, 听 (tīng) to listen, 学 (xué) to learn, 喜欢 (xǐhuan) to like. Do you like tea? 我喜欢茶! Don’t like fish? Put 不 (bù) before the verb: 我不喜欢鱼.',
        'No need to look for a word for “yes”: just repeat the verb! 你喜欢茶吗？ 喜欢! Or 不喜欢. It works with “want” too: 你想看吗？ 想!',
      ],
    },
    {
      ru: [
        'Что у тебя есть? 书 (shū) — книга, 手机 (shǒujī) — телефон, 猫 (māo) — кошка, 狗 (gǒu) — собака, 朋友 (péngyou) — друг! Есть — 有, нет — 没有: 我没有狗.',
        'У каждой вещи своё словечко для счёта. Книги — 本 (běn), кошки и собаки — 只 (zhī), люди — 个 (gè): 三本书, 三只猫. А «два» здесь — 两 (liǎng): 两只狗.',
      ],
      uz: [
        'Senda nima bor? 书 (shū) — kitob, 手机 (shǒujī) — telefon, 猫 (māo) — mushuk, 狗 (gǒu) — it, 朋友 (péngyou) — do‘st! Bor — 有, yo‘q — 没有: 我没有狗.',
        'Sanashda har narsaning o‘z so‘zi bor. Kitobga 本 (běn), mushuk va itga 只 (zhī), odamga 个 (gè): 三本书, 三只猫. «Ikki» esa bu yerda 两 (liǎng): 两只狗.',
      ],
      en: [
        'What do you have? 书 (shū), a book; 手机 (shǒujī), a phone; 猫 (māo), a cat; 狗 (gǒu), a dog; 朋友 (péngyou), a friend! “Have” is 有, “don’t have” 没有: 我没有狗.',
        'Every kind of thing has its own little counting word. Books have 本 (běn), cats and dogs 只 (zhī), people 个 (gè): 三本书, 三只猫. And “two” is 两 (liǎng) here: 两只狗.',
      ],
    },
    {
      ru: [
        'Играем в магазин! Покупатель спрашивает: 多少钱？ (duōshao qián) — сколько стоит? Продавец отвечает: 三块! Это три юаня.',
        'Сто юаней за яблоко? Хватайся за голову: 太贵了！ (tài guì le) — слишком дорого! А если дёшево, радуйся: 很便宜! (hěn piányi)',
      ],
      uz: [
        'Do‘kon-do‘kon o‘ynaymiz! Xaridor so‘raydi: 多少钱？ (duōshao qián) — qancha turadi? Sotuvchi javob beradi: 三块! Bu uch yuan.',
        'Bitta olmaga yuz yuanmi? Boshingni ushla: 太贵了！ (tài guì le) — juda qimmat-ku! Arzon bo‘lsa, xursand bo‘l: 很便宜! (hěn piányi)',
      ],
      en: [
        'Let’s play shop! The customer asks 多少钱？ (duōshao qián), how much is it? The shopkeeper says 三块! That’s three yuan.',
        'A hundred yuan for one apple? Throw up your hands: 太贵了！ (tài guì le), too expensive! And if it’s cheap, be happy: 很便宜! (hěn piányi)',
      ],
    },
    {
      ru: [
        'Играем в прятки! 你在哪儿？— ты где? 我在家! — я дома! Словечко 在 (zài) всегда знает, кто где сидит. А если кого-то нет дома, скажи 不在家.',
        'Ищешь телефон? 手机在哪儿？ Вагончик 吗 не нужен: 哪儿 уже спрашивает. Смотри налево, 左边, и направо, 右边. Нашёлся!',
      ],
      uz: [
        'Bekinmachoq o‘ynaymiz! 你在哪儿？— qayerdasan? 我在家! — uydaman! 在 (zài) kim qayerda o‘tirganini har doim biladi. Kimdir uyda bo‘lmasa, 不在家 de.',
        'Telefonni qidiryapsanmi? 手机在哪儿？ 吗 vagoni kerak emas: 哪儿 ning o‘zi so‘rayapti. Chapga qara — 左边, o‘ngga qara — 右边. Topildi!',
      ],
      en: [
        'Let’s play hide-and-seek! 你在哪儿？ Where are you? 我在家! I’m at home! The little word 在 (zài) always knows where everybody is. If they aren’t at home, say 不在家.',
        'Looking for your phone? 手机在哪儿？ The wagon 吗 can stay away, because 哪儿 is already asking. Look left, 左边, and right, 右边. Found it!',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Кроме четырёх тонов есть лёгкий, или нейтральный: слог короткий, и знака над ним нет. Так звучит второй слог в māma, «мама». Тоны влияют и друг на друга: если рядом два третьих, как в nǐ hǎo, первый слог произносят вторым тоном, хотя на письме знак остаётся прежним.',
        'Пиньинь приняли в Китае в 1958 году, и сегодня им набирают текст на телефоне: вы печатаете латиницей и выбираете нужный иероглиф. Читать его по правилам английского нельзя: q похоже на мягкое «ч», x — на «сь», а zh — на твёрдое «чж».',
      ],
      uz: [
        'To‘rtta tondan tashqari yengil ton ham bor: bo‘g‘in qisqa aytiladi, ustida belgi bo‘lmaydi. Māma, ya’ni «oyi» so‘zining ikkinchi bo‘g‘ini shunday. Tonlar bir-biriga ham ta’sir qiladi: nǐ hǎo iborasidagidek ikkita uchinchi ton yonma-yon kelsa, birinchi bo‘g‘in ikkinchi tonda aytiladi, yozuvda esa belgi o‘zgarmaydi.',
        'Pinyin Xitoyda 1958-yilda qabul qilingan. Bugun telefonda ham shu yozuv bilan matn teriladi: siz lotin harflarini yozasiz va kerakli iyeroglifni tanlaysiz. Pinyinni inglizcha o‘qib bo‘lmaydi: q yumshoq «ch» ga, x yumshoq «s» ga, zh esa qattiq «j» ga o‘xshaydi.',
      ],
      en: [
        'Besides the four tones there is a light, or neutral, one: the syllable is short and has no mark. The second syllable of māma, “mum”, sounds like that. Tones also affect each other: when two third tones meet, as in nǐ hǎo, the first syllable is spoken with the second tone, although the spelling keeps its mark.',
        'China adopted pinyin in 1958, and today people use it to write on their phones: you type Latin letters and pick the character you want. Don’t read it like English, though. Q is close to a light “ch”, x to a soft “sh”, and zh to the “j” in “jump”.',
      ],
    },
    {
      ru: [
        'К старшим и незнакомым обращайтесь на «вы»: 您 (nín), и приветствие станет 您好 (nín hǎo). Группе людей говорят 你们好 (nǐmen hǎo) или 大家好 (dàjiā hǎo). Утром звучит короткое 早 (zǎo), «доброе утро», а на прощание — 明天见 (míngtiān jiàn), «до завтра».',
        'Близких в Китае благодарят реже, чем у нас: частое «спасибо» между друзьями звучит отстранённо. На благодарность отвечают по-разному: 不客气 буквально значит «без церемоний», 不用谢 (búyòng xiè) — «не нужно благодарить». А 没事 (méi shì), «пустяки», подходит и к извинению.',
      ],
      uz: [
        'Kattalarga va notanishlarga «siz» deyiladi: 您 (nín), salom esa 您好 (nín hǎo) bo‘ladi. Ko‘pchilikka 你们好 (nǐmen hǎo) yoki 大家好 (dàjiā hǎo) deyishadi. Ertalab qisqa 早 (zǎo), ya’ni «xayrli tong» eshitiladi, xayrlashganda esa 明天见 (míngtiān jiàn) — «ertagacha».',
        'Xitoyda yaqin odamlarga kamroq rahmat aytiladi: do‘stlar orasida u biroz sovuq eshitilishi mumkin. Rahmatga javob ham har xil: 不客气 so‘zma-so‘z «takallufsiz», 不用谢 (búyòng xiè) esa «rahmatning hojati yo‘q» degani. 没事 (méi shì), ya’ni «hech gap emas» uzrga ham javob bo‘ladi.',
      ],
      en: [
        'For older people and strangers there is a polite “you”, 您 (nín), which turns the greeting into 您好 (nín hǎo). To a group, say 你们好 (nǐmen hǎo) or 大家好 (dàjiā hǎo). In the morning you’ll hear a short 早 (zǎo), and when people part, 明天见 (míngtiān jiàn), “see you tomorrow”.',
        'Close friends and family thank each other less often in China, and too many thank-yous can sound distant. There are several replies: 不客气 literally means “don’t stand on ceremony”, 不用谢 (búyòng xiè) “no need to thank me”. 没事 (méi shì), “it’s nothing”, also answers an apology.',
      ],
    },
    {
      ru: [
        'Фамилия в китайском имени стоит первой: в имени 王明 (Wáng Míng) фамилия — Ван. Вежливый вопрос о ней — 您贵姓？ (nín guìxìng), а отвечают глаголом 姓 (xìng): 我姓王. Должность ставят после фамилии: 王老师 — «учитель Ван».',
        'Местоимения «он» и «она» звучат одинаково, tā, но пишутся по-разному: 他 и 她. Во множественном числе добавляют 们 (men): 我们 — мы, 你们 — вы, 他们 — они. С прилагательными 是 не ставят: «он высокий» — 他很高 (tā hěn gāo).',
      ],
      uz: [
        'Xitoycha ism-sharifda familiya birinchi turadi: 王明 (Wáng Míng) ning familiyasi — Van. Uni muloyim so‘rash uchun 您贵姓？ (nín guìxìng) deyiladi, javobda 姓 (xìng) fe’li keladi: 我姓王. Lavozim familiyadan keyin turadi: 王老师 — «o‘qituvchi Van».',
        'Erkak haqida ham, ayol haqida ham tā deyiladi, o‘zbekchadagi «u» kabi, lekin yozuvi boshqa: 他 va 她. Ko‘plik uchun 们 (men) qo‘shiladi: 我们 — biz, 你们 — sizlar, 他们 — ular. Sifat oldidan 是 qo‘yilmaydi: «uning bo‘yi baland» — 他很高 (tā hěn gāo).',
      ],
      en: [
        'In a Chinese name the surname comes first: 王明 (Wáng Míng) belongs to the Wang family. Ask politely for a surname with 您贵姓？ (nín guìxìng), and answer with the verb 姓 (xìng): 我姓王. Titles follow the surname, so Teacher Wang is 王老师.',
        '“He” and “she” sound the same, tā, but are written differently: 他 and 她. For the plural, add 们 (men): 我们 is we, 你们 you all, 他们 they. Adjectives don’t take 是: “he is tall” is 他很高 (tā hěn gāo).',
      ],
    },
    {
      ru: [
        'Сто — 一百 (yìbǎi), тысяча — 一千 (yìqiān), а дальше считают не тысячами, а десятками тысяч: 一万 (yíwàn) — это 10 000. Поэтому сто тысяч — «десять раз по десять тысяч», 十万 (shíwàn). К этому привыкают не сразу, и крупные суммы лучше записывать.',
        'Восьмёрку любят: bā напоминает слово со смыслом «разбогатеть», fā. Четвёрки избегают, потому что sì похоже на sǐ, «смерть»: в некоторых домах нет четвёртого этажа. А ещё от одного до десяти показывают пальцами одной руки. Шесть — это вытянутые большой палец и мизинец.',
      ],
      uz: [
        'Yuz — 一百 (yìbǎi), ming — 一千 (yìqiān), undan keyin minglab emas, o‘n minglab sanaladi: 一万 (yíwàn) — 10 000. Shuning uchun yuz ming «o‘nta o‘n ming», ya’ni 十万 (shíwàn) bo‘ladi. Bunga birdan ko‘nikib bo‘lmaydi, katta summalarni yozib olgan ma’qul.',
        'Sakkiz raqamini yaxshi ko‘rishadi: bā «boyimoq» ma’nosidagi fā so‘zini eslatadi. To‘rtdan esa qochishadi, chunki sì «o‘lim» degan sǐ ga o‘xshaydi: ba’zi binolarda to‘rtinchi qavat yo‘q. 1 dan 10 gacha sonlar bir qo‘l barmoqlari bilan ham ko‘rsatiladi. Olti — bosh barmoq va jimjiloq.',
      ],
      en: [
        'A hundred is 一百 (yìbǎi) and a thousand 一千 (yìqiān), but after that people count in ten thousands: 一万 (yíwàn) is 10,000. A hundred thousand is therefore “ten ten-thousands”, 十万 (shíwàn). It takes some getting used to, so write large sums down.',
        'Eight is well loved, because bā sounds like fā, a word for getting rich. Four is avoided, because sì is close to sǐ, “death”: some buildings have no fourth floor. People also show one to ten on the fingers of one hand. Six is the thumb and little finger stretched out.',
      ],
    },
    {
      ru: [
        'Чтобы сказать, чей это родственник, просто поставьте местоимение перед ним: 我妈妈 — «моя мама». О том, сколько людей в семье, говорят со счётным словом 口 (kǒu): 我家有四口人 — «в моей семье четыре человека».',
        'Родню по отцу и по матери называют по-разному: дедушка по отцу — 爷爷 (yéye), по матери — 外公 (wàigōng), а на севере Китая — 姥爷 (lǎoye). Старших двоюродных тоже часто зовут 哥哥 и 姐姐, а 阿姨 (āyí), «тётя», говорят и знакомой маминого возраста.',
      ],
      uz: [
        'Kimning qarindoshi ekanini aytish uchun oldiga olmosh qo‘ying: 我妈妈 — «mening oyim». Oilada necha kishi borligi 口 (kǒu) hisob so‘zi bilan aytiladi: 我家有四口人 — «oilamizda to‘rt kishi bor».',
        'Ota va ona tomonidagi qarindoshlar boshqa-boshqa ataladi: otaning otasi — 爷爷 (yéye), onaning otasi — 外公 (wàigōng), Xitoy shimolida esa 姥爷 (lǎoye). Sizdan katta amakivachcha va xolavachchalarni ham ko‘pincha 哥哥 yoki 姐姐 deyishadi, oyingiz tengi tanish ayolga esa 阿姨 (āyí), ya’ni «xola» desa bo‘ladi.',
      ],
      en: [
        'To say whose relative it is, just put the pronoun in front: 我妈妈 is “my mum”. The size of a family is counted with the measure word 口 (kǒu): 我家有四口人, “there are four people in my family”.',
        'Relatives on the father’s and the mother’s side have different names: your father’s father is 爷爷 (yéye), your mother’s father 外公 (wàigōng), or 姥爷 (lǎoye) in the north. Older cousins are often 哥哥 or 姐姐 too, and 阿姨 (āyí), “auntie”, suits any woman of your mother’s age whom you know.',
      ],
    },
    {
      ru: [
        'Еду и напитки мерят посудой: 一杯茶 (yì bēi chá) — чашка чая, 一碗米饭 (yì wǎn mǐfàn) — миска риса. В кафе вместо «хочу» чаще просят с 要 (yào): 我要一杯茶 — «мне чашку чая». Это не грубо, так заказывают все.',
        'В Китае часто пьют горячую воду, 热水 (rè shuǐ), и в кафе её могут принести без просьбы. Холодную закажите отдельно: 冰水 (bīng shuǐ). Палочки не втыкают в рис торчком: так поминают умерших. Тому, кто налил вам чай, говорят спасибо или слегка постукивают пальцами по столу.',
      ],
      uz: [
        'Taom va ichimliklar idish bilan sanaladi: 一杯茶 (yì bēi chá) — bir piyola choy, 一碗米饭 (yì wǎn mǐfàn) — bir kosa guruch. Kafeda ko‘proq 要 (yào) bilan so‘raladi: 我要一杯茶 — «menga bir piyola choy». Bu qo‘pol emas, hamma shunday buyurtma beradi.',
        'Xitoyda ko‘pincha issiq suv, ya’ni 热水 (rè shuǐ) ichiladi, kafeda uni so‘ramasangiz ham keltirishlari mumkin. Sovug‘ini alohida so‘rang: 冰水 (bīng shuǐ). Tayoqchalarni guruchga tik sanchib qo‘ymang: marhumlar shunday yod etiladi. Sizga choy quygan odamga rahmat aytiladi yoki barmoq bilan stol sekin chertiladi.',
      ],
      en: [
        'Food and drinks are counted by what they come in: 一杯茶 (yì bēi chá) is a cup of tea, 一碗米饭 (yì wǎn mǐfàn) a bowl of rice. In a café people usually order with 要 (yào): 我要一杯茶, “a cup of tea, please”. It isn’t rude: everybody does it.',
        'People in China often drink hot water, 热水 (rè shuǐ), and cafés may bring it without being asked. If you want it cold, ask for 冰水 (bīng shuǐ). Never stand your chopsticks upright in rice: that is how the dead are remembered. When somebody pours you tea, say thank you or tap the table lightly with your fingers.',
      ],
    },
    {
      ru: [
        '«Половина» — 半 (bàn): 三点半 — половина четвёртого. Минуты называют словом 分 (fēn): 三点十分 — десять минут четвёртого. Два часа — 两点 (liǎng diǎn), а не 二点. Время стоит перед действием: 我八点吃饭 — «я ем в восемь».',
        'Дату пишут от большого к малому: год, месяц, день. Месяцы тоже пронумерованы: 一月 (yī yuè) — январь, 十二月 — декабрь. Число называют словом 号 (hào): 五月一号 — первое мая. Вместо 星期 в разговоре часто говорят 周 (zhōu): 周一 — понедельник.',
      ],
      uz: [
        '«Yarim» — 半 (bàn): 三点半 — uch yarim. Daqiqa 分 (fēn) deyiladi: 三点十分 — uchdan o‘n daqiqa o‘tdi. Soat ikki 二点 emas, 两点 (liǎng diǎn) bo‘ladi. Vaqt fe’ldan oldin turadi: 我八点吃饭 — «soat sakkizda ovqatlanaman».',
        'Sana kattadan kichikka qarab yoziladi: yil, oy, kun. Oylar ham raqamlangan: 一月 (yī yuè) — yanvar, 十二月 — dekabr. Kun 号 (hào) bilan aytiladi: 五月一号 — birinchi may. Suhbatda 星期 o‘rniga ko‘pincha 周 (zhōu) ishlatiladi: 周一 — dushanba.',
      ],
      en: [
        '“Half past” is 半 (bàn): 三点半 is half past three. Minutes are 分 (fēn): 三点十分 is ten past three. Two o’clock is 两点 (liǎng diǎn), not 二点. The time goes before the verb: 我八点吃饭, “I eat at eight”.',
        'Dates run from large to small: year, month, day. The months have numbers too: 一月 (yī yuè) is January, 十二月 December. The day takes 号 (hào): 五月一号 is the first of May. In conversation, 周 (zhōu) often replaces 星期, so Monday is also 周一.',
      ],
    },
    {
      ru: [
        'Рисунков среди иероглифов немного. Большинство знаков составлено из «ключа», который намекает на смысл, и части, которая намекает на звук. Три капли 氵 слева говорят о жидкости: 汤 — «суп», 汁 — «сок». За века произношение изменилось, поэтому подсказка не всегда точна.',
        'Черты пишут в определённом порядке: сверху вниз и слева направо, горизонтальную раньше вертикальной, а рамку закрывают последней. Это не прихоть: так знак получается ровным и запоминается рукой. Чтобы читать газету, хватает примерно двух-трёх тысяч иероглифов.',
      ],
      uz: [
        'Iyerogliflar orasida haqiqiy rasmlar kam. Ko‘pi ma’noga ishora qiladigan «kalit» va talaffuzga ishora qiladigan qismdan iborat. Chapdagi uch tomchi 氵 suyuqlikni bildiradi: 汤 — «sho‘rva», 汁 — «sharbat». Asrlar davomida talaffuz o‘zgargan, shuning uchun ishora har doim ham aniq emas.',
        'Chiziqlar ma’lum tartibda yoziladi: tepadan pastga, chapdan o‘ngga, yotiq chiziq tik chiziqdan oldin, ramka esa oxirida yopiladi. Bu bejiz emas: belgi tekis chiqadi va qo‘l uni eslab qoladi. Gazeta o‘qish uchun taxminan ikki-uch mingta iyeroglif yetadi.',
      ],
      en: [
        'Few characters are real pictures. Most combine a “radical”, which hints at the meaning, with a part that hints at the sound. Three drops 氵 on the left point to a liquid: 汤 is soup, 汁 juice. Pronunciation has changed over the centuries, so the hint isn’t always exact.',
        'Strokes are written in a fixed order: top to bottom, left to right, horizontal before vertical, and a frame is closed last. It isn’t a whim: the character turns out even, and your hand remembers it. Two to three thousand characters are enough to read a newspaper.',
      ],
    },
    {
      ru: [
        'Есть вопрос и без 吗: глагол повторяют с 不 посередине. 你想不想看？— «хочешь посмотреть?» У 喜欢 удваивают только первый слог: 你喜不喜欢茶？ На такие вопросы тоже отвечают глаголом.',
        'И 想 (xiǎng), и 要 (yào) переводят как «хотеть». 想 мягче: это желание или мысль, «хотелось бы». 要 решительнее: «буду, собираюсь, мне нужно». А если после 想 назван только человек, это «скучать» или «думать»: 我想你 — «я по тебе скучаю».',
      ],
      uz: [
        '吗 qo‘shmay ham savol bersa bo‘ladi: fe’l takrorlanadi, o‘rtasida 不 turadi. 你想不想看？— «ko‘rishni xohlaysizmi?» 喜欢 ning faqat birinchi bo‘g‘ini takrorlanadi: 你喜不喜欢茶？ Bunday savolga ham fe’l bilan javob beriladi.',
        '想 (xiǎng) ham, 要 (yào) ham «xohlamoq» deb tarjima qilinadi. 想 yumshoqroq: bu istak yoki o‘y. 要 qat’iyroq: «qilaman, menga kerak». 想 dan keyin faqat odam aytilsa, ma’nosi «sog‘inmoq» yoki «o‘ylamoq» bo‘ladi: 我想你 — «sizni sog‘indim».',
      ],
      en: [
        'You can also ask without 吗, by repeating the verb with 不 in the middle: 你想不想看？, “do you want to watch?” With 喜欢, only the first syllable is doubled: 你喜不喜欢茶？ You answer these with the verb as well.',
        'Both 想 (xiǎng) and 要 (yào) can mean “to want”. 想 is gentler, a wish or a thought: “I’d like to”. 要 is firmer: “I’m going to” or “I need”. With only a person after it, 想 means to miss or to think of: 我想你 is “I miss you”.',
      ],
    },
    {
      ru: [
        'Счётных слов десятки, и выбирают их по форме или роли предмета. Плоское — 张 (zhāng): 一张票, «один билет». Длинное и гибкое — 条 (tiáo): 一条鱼, «одна рыба». Одежда — 件 (jiàn). Если слово вылетело из головы, скажите 个: вас поймут.',
        'Счётное слово нужно и после «этот» и «тот»: 这本书 (zhè běn shū) — «эта книга», 那只猫 (nà zhī māo) — «та кошка». А спрашивают о небольшом количестве словом 几 (jǐ): 你有几本书？— «сколько у тебя книг?»',
      ],
      uz: [
        'Hisob so‘zlar ko‘p, ular narsaning shakli yoki vazifasiga qarab tanlanadi. Yassi narsaga 张 (zhāng): 一张票 — «bitta chipta». Uzun va egiluvchanga 条 (tiáo): 一条鱼 — «bitta baliq». Kiyimga 件 (jiàn). So‘z esingizdan chiqsa, 个 deng: sizni tushunishadi.',
        'Hisob so‘z «bu» va «o‘sha» dan keyin ham kerak: 这本书 (zhè běn shū) — «bu kitob», 那只猫 (nà zhī māo) — «o‘sha mushuk». Ozroq narsaning soni 几 (jǐ) bilan so‘raladi: 你有几本书？— «nechta kitobingiz bor?»',
      ],
      en: [
        'There are dozens of measure words, chosen by a thing’s shape or use. Flat things take 张 (zhāng): 一张票, “one ticket”. Long, bendy ones take 条 (tiáo): 一条鱼, “one fish”. Clothes take 件 (jiàn). If the right one escapes you, say 个, and people will understand.',
        'You need a measure word after “this” and “that” too: 这本书 (zhè běn shū) is “this book”, 那只猫 (nà zhī māo) “that cat”. To ask about a small number, use 几 (jǐ): 你有几本书？, “how many books do you have?”',
      ],
    },
    {
      ru: [
        'На ценниках стоит 元 (yuán), а в разговоре звучит 块. Десятая часть юаня — 角 (jiǎo), в речи 毛 (máo): 三块五 — это 3,5 юаня. Цену за полкило спросят так: 多少钱一斤？ Мера 斤 (jīn) — ровно 500 граммов, не перепутайте её с килограммом.',
        'На рынках и в небольших лавках торгуются, в супермаркетах нет. Попросите: 便宜一点儿 (piányi yìdiǎnr) — «чуть подешевле». Улыбка помогает больше, чем спор, а если цена не подошла, можно просто уйти: нередко вас догонит новая.',
      ],
      uz: [
        'Narx yorlig‘ida 元 (yuán) yoziladi, suhbatda esa 块 deyiladi. Yuanning o‘ndan biri — 角 (jiǎo), og‘zaki 毛 (máo): 三块五 — 3,5 yuan. Yarim kilosining narxi shunday so‘raladi: 多少钱一斤？ 斤 (jīn) — roppa-rosa 500 gramm, uni kilogramm bilan adashtirmang.',
        'Bozorda va kichik do‘konlarda savdolashishadi, supermarketda yo‘q. 便宜一点儿 (piányi yìdiǎnr) deb so‘rang: «sal arzonroq qiling». Tortishuvdan ko‘ra tabassum ko‘proq yordam beradi. Narx to‘g‘ri kelmasa, ketavering: ko‘pincha orqangizdan yangi narx aytib qolishadi.',
      ],
      en: [
        'Price tags say 元 (yuán), but people say 块. A tenth of a yuan is 角 (jiǎo), or 毛 (máo) in speech: 三块五 is 3.5 yuan. For fruit and vegetables, ask 多少钱一斤？ The measure 斤 (jīn) is exactly 500 grams, so don’t take it for a kilogram.',
        'People bargain at markets and in small shops, not in supermarkets. Try 便宜一点儿 (piányi yìdiǎnr), “a little cheaper”. A smile helps more than an argument, and if the price isn’t right, you can simply walk away: a new one often follows you.',
      ],
    },
    {
      ru: [
        'Место, как и время, стоит перед действием: 我在家吃饭 — «я ем дома», буквально «я дома ем». Порядок такой: кто, когда, где, что делает. Если нужно и время, и место, время идёт первым: 我今天在家看书.',
        '«В», «на» и «под» по-китайски стоят не перед предметом, а после него: 桌子上 (zhuōzi shang) — «на столе», 家里 (jiā li) — «дома, внутри». На севере говорят 哪儿 и 这儿 (zhèr), на юге чаще 哪里 (nǎlǐ) и 这里 (zhèlǐ): значат они одно и то же.',
      ],
      uz: [
        'Joy ham vaqt kabi fe’ldan oldin turadi, xuddi o‘zbekchadagidek: 我在家吃饭 — «men uyda ovqatlanaman». Tartib shunday: kim, qachon, qayerda, nima qiladi. Vaqt ham, joy ham bo‘lsa, avval vaqt aytiladi: 我今天在家看书.',
        'Narsaning ichida, ustida yoki tagida ekanini undan keyingi so‘z bildiradi: 桌子上 (zhuōzi shang) — «stol ustida», 家里 (jiā li) — «uy ichida». Shimolda 哪儿 va 这儿 (zhèr), janubda ko‘proq 哪里 (nǎlǐ) va 这里 (zhèlǐ) deyishadi: ma’nosi bir xil.',
      ],
      en: [
        'Like the time, the place goes before the verb: 我在家吃饭 is “I eat at home”, literally “I at home eat”. The order is who, when, where, what. If you need both, the time comes first: 我今天在家看书.',
        '“In”, “on” and “under” follow the thing: 桌子上 (zhuōzi shang) is “on the table”, 家里 (jiā li) “in the house”. Northerners say 哪儿 and 这儿 (zhèr), while 哪里 (nǎlǐ) and 这里 (zhèlǐ) are more common in the south. They mean the same.',
      ],
    },
  ],
});
