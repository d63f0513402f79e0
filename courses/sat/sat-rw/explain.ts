/*
 * Supplies longer study explanations for the reading and writing part of an SAT course, in
 * Russian, Uzbek and English. The text is plain data: one object with a single list, deep, goes
 * through transposeOverlay once, when the module loads, and the result is the default export. The
 * list runs from grammar and punctuation through word choice, main ideas, inference, transitions
 * and note questions to author's purpose, paired texts and graphs. Each entry holds the same
 * advice in three languages, two paragraphs apiece, with wording adapted to the reader rather than
 * translated word for word.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Entries carry no id or title, so position alone tells the twelve topics apart here; inserting or
 * moving one shifts the index of those after it. Keep ru, uz and en parallel, paragraph by
 * paragraph: the English sample sentences recur in all three, so a changed example needs three
 * edits. Apostrophes inside the text are typographic, because a straight one would end the
 * single-quoted string. The graph entry's figures work like this: on a scale starting at 90,
 * values 92 and 96 stand 2 and 6 units high, a threefold look for a difference of about 4 percent.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'В длинном предложении мысленно вычеркните всё между подлежащим и глаголом: уточнения в запятых, обороты с of, with и in. Слова along with и as well as множественного числа не дают: The mayor, along with two advisers, is here. Порядок слов тоже бывает обратным: Near the river stand three old houses — глагол согласуется с houses.',
        'При either … or и neither … nor глагол смотрит на ближайшее подлежащее: Neither the coach nor the players were late. A number of people — это «несколько человек», поэтому are, а the number of people — одно число, поэтому is. Information, advice и furniture всегда в единственном. А время глагола в абзаце меняйте, только если меняется время событий.',
      ],
      uz: [
        'Uzun gapda ega bilan fe’l orasidagi hamma narsani xayolan o‘chiring: vergullar ichidagi izohni, «of», «with», «in» bilan boshlangan iboralarni. «Along with» va «as well as» egani ko‘plikka aylantirmaydi: «The mayor, along with two advisers, is here». Ega fe’ldan keyin kelishi ham mumkin: «Near the river stand three old houses», fe’l «houses» ga moslashgan.',
        '«Either … or» va «neither … nor» bilan fe’l o‘ziga yaqin egaga moslashadi: «Neither the coach nor the players were late». «A number of people» — «bir necha odam», shuning uchun «are», «the number of people» esa bitta son, shuning uchun «is». «Information», «advice» va «furniture» doim birlikda. Bir xatboshi ichida fe’l zamonini faqat voqealar vaqti o‘zgarganda almashtiring.',
      ],
      en: [
        'In a long sentence, cross out everything between the subject and the verb: details between commas, phrases with “of”, “with”, or “in”. “Along with” and “as well as” don’t make a plural: “The mayor, along with two advisers, is here.” The order may also be turned around. In “Near the river stand three old houses”, the verb agrees with “houses”.',
        'With “either … or” and “neither … nor”, the verb agrees with the nearer subject: “Neither the coach nor the players were late.” “A number of people” means several, so they “are”; “the number of people” is a single figure, so it “is”. “Information”, “advice”, and “furniture” are always singular. Within a paragraph, change the tense only if the time of the events changes.',
      ],
    },
    {
      ru: [
        'Два полных предложения соединяют точка, точка с запятой или запятая с and, but, so. Точка и точка с запятой здесь равны: если два варианта отличаются только ими, оба неверны. Уточнение внутри предложения выделяют парными знаками: двумя запятыми, двумя тире или скобками. Начать с тире, а закончить запятой нельзя.',
        'Между подлежащим и глаголом одна запятая стоять не может, каким бы длинным ни было подлежащее. Тире умеет заменять двоеточие перед пояснением. А если грамотными кажутся несколько вариантов с одним и тем же смыслом, берите самый краткий.',
      ],
      uz: [
        'Ikki to‘liq gapni nuqta, nuqtali vergul yoki «and», «but», «so» bilan birga vergul bog‘laydi. Nuqta bilan nuqtali vergul bu yerda teng: ikki variant faqat shu belgi bilan farq qilsa, ikkisi ham noto‘g‘ri. Gap ichidagi izoh juft belgi bilan ajratiladi: ikki vergul, ikki tire yoki qavs. Tire bilan ochib, vergul bilan yopib bo‘lmaydi.',
        'Ega qancha uzun bo‘lmasin, u bilan fe’l orasiga yolg‘iz vergul qo‘yilmaydi. Tire izoh oldida ikki nuqtaning o‘rnini bosa oladi. Bir nechta variant savodli ko‘rinsa va bir xil ma’no bersa, eng qisqasini tanlang.',
      ],
      en: [
        'Two full sentences can be joined by a period, a semicolon, or a comma with “and”, “but”, or “so”. Here a period and a semicolon do the same work, so if two options differ only in that mark, both are wrong. A detail inside a sentence needs a matching pair: two commas, two dashes, or parentheses. You can’t open with a dash and close with a comma.',
        'A single comma never stands between the subject and its verb, however long the subject is. A dash can take the place of a colon before an explanation. And when several options seem correct and say the same thing, prefer the shortest.',
      ],
    },
    {
      ru: [
        'Время часто подсказывают слова рядом. Since 2010 требует has worked, by 2010 — had worked, by next year — will have worked. Сожаление о прошлом строится так: If I had known, I would have called. Ставить would в части с if — частая ошибка.',
        'Должно быть ясно, на кого указывает местоимение. В When Anna met Kate, she smiled непонятно, кто улыбнулся, и экзамен предпочтёт имя. Форму проверяйте, убрав соседнее имя: говорят for me, значит, и for Lola and me, а не I. Their, there и they’re звучат одинаково, поэтому проверяйте их по смыслу.',
      ],
      uz: [
        'Zamonni ko‘pincha yonidagi so‘zlar aytib turadi. «Since 2010» bo‘lsa, «has worked», «by 2010» bo‘lsa, «had worked», «by next year» bo‘lsa, «will have worked» kerak. O‘tib ketgan ishga achinganda shunday deyiladi: «If I had known, I would have called». «If» bor qismga «would» qo‘yish — ko‘p uchraydigan xato.',
        'Olmosh kimni ko‘rsatayotgani aniq bo‘lishi kerak. «When Anna met Kate, she smiled» gapida kim jilmaygani noma’lum, imtihon bu yerda ismni afzal ko‘radi. Shaklni tekshirish uchun yonidagi ismni olib tashlang: «for me» deyiladi, demak, «for Lola and me», «I» emas. «Their», «there» va «they’re» bir xil eshitiladi, ularni ma’nosidan ajrating.',
      ],
      en: [
        'Words nearby often settle the tense. “Since 2010” calls for “has worked”, “by 2010” for “had worked”, and “by next year” for “will have worked”. A condition about a past that can’t be changed has two parts: “If I had known, I would have called.” Putting “would” in the “if” part is a common mistake.',
        'It must be clear what a pronoun points to. In “When Anna met Kate, she smiled”, nobody knows who smiled, so the exam prefers a name. To check the form, take the other person away: you say “for me”, so it is “for Lola and me”, not “I”. “Their”, “there”, and “they’re” sound alike, so tell them apart by meaning.',
      ],
    },
    {
      ru: [
        'However не союз, и запятая перед ним два предложения не соединит. Ошибка: It rained, however, we went out. Верно: It rained; however, we went out. Если оборот в начале повис в воздухе, меняйте то, что стоит после запятой: там должен появиться тот, кто действует.',
        'У парных союзов обе половины строятся одинаково: not only fast but also quiet, а не not only fast but also it is quiet. Следите и за местом слова only: Only Lola ate soup и Lola ate only soup — два разных обеда. Если верными кажутся несколько вариантов, берите тот, который понятен с первого чтения.',
      ],
      uz: [
        '«However» gaplarni «but» kabi ulay olmaydi, oldidagi vergulning o‘zi yetmaydi. Xato: «It rained, however, we went out». To‘g‘risi: «It rained; however, we went out». Gap boshidagi ibora muallaq qolgan bo‘lsa, verguldan keyingi qismni o‘zgartiring: u yerda ishni bajargan odam turishi kerak.',
        'Juft bog‘lovchilarning ikkala yarmi bir xil tuziladi: «not only fast but also quiet» to‘g‘ri, «not only fast but also it is quiet» xato. «Only» qayerda turganiga ham e’tibor bering: «Only Lola ate soup» va «Lola ate only soup» — ikki xil tushlik. Bir nechta variant to‘g‘ri ko‘rinsa, birinchi o‘qishdayoq tushunarlisini oling.',
      ],
      en: [
        '“However” doesn’t join sentences the way “but” does, so a comma before it is not enough. Wrong: “It rained, however, we went out.” Right: “It rained; however, we went out.” When an opening phrase is left hanging, change what comes after the comma. Whoever does the action has to stand there.',
        'Paired words want the same form on both sides: “not only fast but also quiet”, never “not only fast but also it is quiet”. Watch the place of “only”, too. “Only Lola ate soup” and “Lola ate only soup” are two different lunches. If several options seem correct, take the one that is clear at first reading.',
      ],
    },
    {
      ru: [
        'Закройте варианты рукой и скажите своё слово вслух, пусть даже по-русски. Иначе четыре умных слова сами подберут себе смысл. Особенно коварны знакомые слова в редком значении: novel — «новый», а не «роман», sound argument — «веский довод», а to table a proposal в Америке значит отложить предложение.',
        'Если по смыслу подходят два слова, решает оттенок. Famous и notorious оба значат «известный», но notorious — тот, кто известен чем-то дурным. Thrifty хвалит за бережливость, stingy упрекает в скупости. Смотрите, как автор относится к тому, о чём пишет, и не ставьте разговорное слово в научный текст.',
      ],
      uz: [
        'Variantlarni qo‘lingiz bilan yopib, o‘z so‘zingizni ayting, o‘zbekcha bo‘lsa ham mayli. Aks holda to‘rtta aqlli so‘z sizni chalg‘itadi. Tanish so‘zning kam uchraydigan ma’nosi ayniqsa xavfli: «novel» — roman emas, «yangi», «sound argument» — «asosli dalil», «to table a proposal» esa Amerikada taklifni keyinga qoldirishni bildiradi.',
        'Ma’no jihatdan ikki so‘z mos kelsa, ohangga qarang. «Famous» ham, «notorious» ham «mashhur» degani, lekin ikkinchisi yomon ishi bilan mashhur. «Thrifty» tejamkorni maqtaydi, «stingy» xasisni koyiydi. Muallif yozayotgan narsasiga qanday munosabatda ekanini sezing va ilmiy matnga so‘zlashuvga xos so‘zni qo‘ymang.',
      ],
      en: [
        'Cover the options and say a word of your own before you look. Otherwise four clever words will each talk you into a meaning. Familiar words in rare senses are the worst: “novel” can mean “new”, a “sound argument” is a solid one, and Americans who “table a proposal” put it off.',
        'When two words fit the meaning, the tone decides. “Famous” and “notorious” people are both well known, but the notorious ones for something bad. “Thrifty” praises a careful spender, while “stingy” blames one. Ask how the author feels about the subject, and keep casual words out of a scientific text.',
      ],
    },
    {
      ru: [
        'Неверные варианты делятся на четыре вида: слишком узкий, слишком широкий, противоположный тексту и верный лишь наполовину. Последний опаснее всех: начало точное, а в конце одно чужое слово. Поэтому дочитывайте каждый вариант, даже если его начало вам уже понравилось.',
        'В вопросах о деталях ищите в тексте точное место и сверяйте с ним слово за словом. Осторожное some или may в варианте легче подтвердить, чем all и must, но и его нужно подтвердить. А роль предложения определяйте, убрав его: что исчезло бы — пример, причина или возражение?',
      ],
      uz: [
        'Noto‘g‘ri variantlar to‘rt xil bo‘ladi: juda tor, juda keng, matnga teskari va yarmi to‘g‘ri. Eng xavflisi oxirgisi: boshi aniq, oxirida esa bitta begona so‘z turadi. Shuning uchun boshi yoqib qolgan variantni ham oxirigacha o‘qing.',
        'Tafsilot so‘ralsa, matndan aniq joyini toping va so‘zma-so‘z solishtiring. Ehtiyotkor «some» yoki «may» ni tasdiqlash «all» va «must» dan oson, lekin uni ham tasdiqlash kerak. Gapning vazifasini bilish uchun uni olib tashlab ko‘ring: nima yo‘qoladi — misolmi, sababmi yoki e’tirozmi?',
      ],
      en: [
        'Wrong options come in four kinds: too narrow, too wide, opposite to the text, and half right. The last kind is the most dangerous. It begins exactly as it should and ends with one word that doesn’t belong. So read every option to its end, even when you already like the beginning.',
        'For details, find the exact place in the text and compare word by word. A cautious “some” or “may” is easier to back up than “all” or “must”, but it still needs backing. To see what a sentence does, take it out. What would be missing: an example, a reason, or an objection?',
      ],
    },
    {
      ru: [
        'Часто вывод нужно вписать в конец текста: последняя фраза обрывается на пропуске. Верный вариант вытекает из всех предложений, а не только из последнего. Факт из новостей или учебника, даже верный, тут не поможет: если его нет в тексте, вариант опирается на пустоту.',
        'Связь причины и следствия проверяйте тремя вопросами. Было бы то же самое без этой причины? Не наоборот ли: может, второе вызвало первое? Нет ли третьего, что вызвало оба? Факт, который отвечает «нет», усиливает мысль. Если в варианте есть цифра, проверьте по тексту, к чему она относится. А из двух возможных выводов выбирайте тот, где меньше допущений.',
      ],
      uz: [
        'Ko‘pincha xulosani matn oxiriga qo‘yish kerak bo‘ladi: so‘nggi gap bo‘sh joy bilan uziladi. To‘g‘ri variant faqat oxirgi gapdan emas, hamma gaplardan kelib chiqadi. Yangiliklar yoki darslikdan bilganingiz rost bo‘lsa ham yordam bermaydi: u matnda bo‘lmasa, variantning tayanchi yo‘q.',
        'Sabab va natijani uch savol bilan tekshiring. Shu sababsiz ham xuddi shunday bo‘larmidi? Balki aksinchadir: ikkinchisi birinchisini keltirib chiqargandir? Ikkalasini keltirib chiqargan uchinchi narsa yo‘qmi? «Yo‘q» degan javobni beradigan fakt fikrni kuchaytiradi. Variantda raqam bo‘lsa, u nimaga tegishli ekanini matndan tekshiring. Ikki xulosadan esa kamroq taxminga tayanganini tanlang.',
      ],
      en: [
        'Often you have to finish the text yourself: its last sentence breaks off at a blank. The right option follows from all the sentences, not just from the last one. Something you know from the news or a textbook may be true and still not help. If it isn’t in the text, the option stands on nothing.',
        'Test a cause with three questions. Would the same have happened without it? Could it be the other way around, with the second thing causing the first? Is there a third thing behind both? A fact that answers “no” makes the claim stronger. If an option names a figure, check in the text what the figure refers to. And of two possible conclusions, take the one that assumes less.',
      ],
    },
    {
      ru: [
        'Сначала назовите связь одним словом: контраст, следствие, пример, добавление, порядок. Подсказки стоят на стыке. This или such указывают назад, сравнение с than намекает на контраст, а имя собственное после общих слов — на пример. Прочитайте и предложение перед стыком целиком: его конец часто меняет смысл.',
        'Одна связь — одно слово: Although it was late, but we stayed — ошибка, достаточно although. Следите и за знаками. Между двумя полными предложениями перед however, therefore и moreover ставят точку или точку с запятой, а после них — запятую.',
      ],
      uz: [
        'Avval aloqani bir so‘z bilan ayting: qarama-qarshilik, natija, misol, qo‘shimcha yoki tartib. Ishoralar ikki gap tutashgan joyda bo‘ladi. «This» va «such» orqaga ishora qiladi, «than» bilan taqqoslash qarama-qarshilikdan, umumiy so‘zdan keyin kelgan atoqli ot esa misoldan darak beradi. Birinchi gapni ham oxirigacha o‘qing: ko‘pincha ma’noni uning oxiri hal qiladi.',
        'Bitta aloqaga bitta so‘z yetadi: «Although it was late, but we stayed» — xato, «although» ning o‘zi kifoya. Belgilarga ham qarang. Ikki to‘liq gap orasida «however», «therefore» va «moreover» oldidan nuqta yoki nuqtali vergul, ulardan keyin esa vergul qo‘yiladi.',
      ],
      en: [
        'First, name the relation in a word: contrast, result, example, addition, or order. The clues lie where the two sentences meet. “This” and “such” point back, a comparison with “than” hints at a contrast, and a proper name after a general word hints at an example. Read the first sentence to its end, too, because the end often decides.',
        'One relation needs one word. “Although it was late, but we stayed” is wrong, since “although” is enough. Watch the punctuation as well: between two full sentences, “however”, “therefore”, and “moreover” have a period or a semicolon before them and a comma after them.',
      ],
    },
    {
      ru: [
        'В цифровом экзамене вопросы с заметками обычно стоят в конце модуля, когда времени остаётся мало. Но есть и хорошая новость: читать заметки подряд не обязательно. Прочитайте цель, вычеркните варианты, которые ей не соответствуют, и сверьте с заметками только то, что осталось.',
        'У цели бывает две части: «сравнить два моста и назвать, какой старше». Вариант, в котором есть только одна из них, неверен, как бы складно он ни звучал. Слова an audience unfamiliar with… тоже часть цели: такому читателю нужно объяснить, кто это или что это. А для тех, кто знает, объяснение будет лишним.',
      ],
      uz: [
        'Raqamli imtihonda qaydli savollar odatda modul oxirida, vaqt oz qolganda keladi. Yaxshi tomoni shuki, qaydlarni boshidan oxirigacha o‘qish shart emas. Maqsadni o‘qing, unga javob bermaydigan variantlarni o‘chiring va faqat qolganini qaydlar bilan solishtiring.',
        'Maqsad ikki qismli bo‘lishi mumkin: «ikki ko‘prikni taqqoslash va qaysi biri eskiroq ekanini aytish». Faqat bittasini bajargan variant qancha silliq yozilmasin, noto‘g‘ri. «An audience unfamiliar with…» so‘zlari ham maqsadning bir qismi: bunday kitobxonga bu kim yoki nima ekanini tushuntirish kerak. Biladiganlar uchun esa tushuntirish ortiqcha.',
      ],
      en: [
        'In the digital exam, questions with notes usually come at the end of a module, when time is short. The good news is that you don’t have to read the notes from top to bottom. Read the goal, cross out the options that miss it, and check only what is left against the notes.',
        'A goal can have two parts: “compare two bridges and say which is older”. An option that does only one of them is wrong, however smoothly it reads. The words “an audience unfamiliar with…” are part of the goal, too: such readers need to be told who or what this is. For those who know, that would be a waste.',
      ],
    },
    {
      ru: [
        'Глаголы различаются по силе. Suggest — предположить, argue — доказывать свою точку зрения, prove — доказать окончательно. Если в тексте стоят may, some и appears, автор осторожен, и вариант с prove или demonstrate ему не подходит. Сравнивайте силу глагола с самым уверенным словом в тексте.',
        'Встречаются и отрывки из романов и стихов. Там никто ничего не доказывает: цель — передать настроение, показать характер или отношения героев. Спросите себя, что вы узнали о человеке, а не о событии. Вариант с argue или refute в таком отрывке почти всегда лишний.',
      ],
      uz: [
        'Fe’llarning kuchi har xil. «Suggest» — taxmin qilmoq, «argue» — o‘z fikrini himoya qilmoq, «prove» — uzil-kesil isbotlamoq. Matnda «may», «some» va «appears» bo‘lsa, muallif ehtiyotkor, unga «prove» yoki «demonstrate» to‘g‘ri kelmaydi. Fe’lning kuchini matndagi eng qat’iy so‘z bilan solishtiring.',
        'Roman va she’rlardan parchalar ham uchraydi. Ularda hech kim hech narsani isbotlamaydi: maqsad — kayfiyatni yetkazish, qahramonning xarakterini yoki odamlar orasidagi munosabatni ko‘rsatish. Voqea haqida emas, odam haqida nima bilganingizni o‘ylang. Bunday parchada «argue» yoki «refute» bilan boshlangan variant deyarli doim ortiqcha.',
      ],
      en: [
        'Verbs differ in strength. Authors who “suggest” offer an idea, those who “argue” defend it, and those who “prove” it settle the matter. If the text says “may”, “some”, and “appears”, its author is being careful, and an option with “prove” or “demonstrate” goes too far. Measure the verb against the most confident word in the text.',
        'Some passages come from novels and poems. Nobody is proving anything there: the purpose is to create a mood or to show what a character is like, or how two people get along. Ask what you have learned about a person, not about an event. An option with “argue” or “refute” is almost always out of place.',
      ],
    },
    {
      ru: [
        'Прочитав оба текста, сначала ответьте за второго автора одной фразой: «Да, но только в городах». Потом ищите вариант, который говорит то же самое. Если начать с вариантов, каждый покажется разумным: все четыре написаны так, чтобы с ними хотелось согласиться.',
        'Иногда спрашивают наоборот: что первый автор ответил бы второму? Тогда перечитайте оговорки первого текста. Если он уже написал in most cases, исключение во втором тексте его не удивит, и верным будет спокойное согласие, а не спор.',
      ],
      uz: [
        'Ikkala matnni o‘qib bo‘lgach, avval ikkinchi muallif o‘rniga bitta gap bilan javob bering: «Ha, lekin faqat shaharlarda». Keyin shu fikrni aytgan variantni izlang. Ishni variantlardan boshlasangiz, har biri oqilona ko‘rinadi: to‘rttalasi ham rozi bo‘lgingiz keladigan qilib yozilgan.',
        'Ba’zan savol teskari beriladi: birinchi muallif ikkinchisiga nima degan bo‘lardi? Unda birinchi matndagi shartlarni qayta o‘qing. U «in most cases» deb yozgan bo‘lsa, ikkinchi matndagi istisno uni ajablantirmaydi. Bunda to‘g‘ri javob bahs emas, xotirjam rozilik bo‘ladi.',
      ],
      en: [
        'When you have read both texts, first answer for the second author in a sentence: “Yes, but only in cities.” Then look for the option that says the same. If you start with the options, each of them will seem reasonable, because all four are written to make you nod.',
        'Sometimes the question is turned around: how would the first author answer the second? Then go back to the limits that the first text sets for itself. If it already says “in most cases”, an exception in the second text is no surprise, and the right answer is calm agreement rather than an argument.',
      ],
    },
    {
      ru: [
        'С графиком начинайте не с линий, а с подписей: что отложено по осям, в каких единицах и с какого числа начинается шкала. Если она начинается с 90, разница между 92 и 96 выглядит огромной. Когда нужно закончить фразу после for example, вариант должен быть и верным по графику, и примером именно к этой мысли.',
        'Данные показывают, что две величины менялись вместе, но не говорят почему. Летом растут и продажи мороженого, и число купающихся, но мороженое никого не зовёт в воду: причина у них общая — жара. Если в варианте есть because или caused, ищите в тексте, на чём это держится.',
      ],
      uz: [
        'Grafikni chiziqlardan emas, yozuvlardan boshlab o‘qing: o‘qlarda nima bor, birligi qanday va shkala qaysi sondan boshlanadi. U 90 dan boshlansa, 92 bilan 96 ning farqi juda katta ko‘rinadi. «For example» dan keyingi gapni tugatish kerak bo‘lsa, variant grafikka ham to‘g‘ri kelishi, aynan shu fikrga misol ham bo‘lishi kerak.',
        'Ma’lumotlar ikki narsa birga o‘zgarganini ko‘rsatadi, lekin sababini aytmaydi. Yozda muzqaymoq savdosi ham, cho‘miladiganlar ham ko‘payadi, ammo hech kim muzqaymoq yegani uchun suvga tushmaydi: ikkisining sababi bitta — issiq. Variantda «because» yoki «caused» bo‘lsa, matnda bunga asos bormi, tekshiring.',
      ],
      en: [
        'With a graph, begin with the labels and not with the lines: what the axes show, in which units, and where the scale starts. If it starts at 90, the gap between 92 and 96 looks enormous. When you have to finish a sentence after “for example”, the option must be true of the graph and an example of exactly that claim.',
        'Data can show that two things changed together, but not why. In summer, people buy more ice cream and swim more, yet the ice cream sends nobody into the water. Both have the same cause, the heat. If an option says “because” or “caused”, look for the words in the text that back it up.',
      ],
    },
  ],
});
