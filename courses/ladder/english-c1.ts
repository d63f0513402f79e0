import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'english',
  units: [
    {
      t: 'Точность речи | Aniq nutq',
      l: [
        {
          t: 'Порядок слов, который слышно: инверсия | Gapga kuch beradigan tartib: inversiya',
          th: [
            'Обычно: We have never seen such snow. Сильнее: **Never have we seen such snow**. Если предложение начинается с never, rarely, **only then** или **under no circumstances** («ни при каких обстоятельствах»), дальше всё как в вопросе: сначала have, did или should, потом кто. Так пишут в книгах и официальных правилах, а в речи — чтобы произвести впечатление. | Odatda: We have never seen such snow. Kuchliroq aytsak: **Never have we seen such snow**. Gap never, rarely, **only then** yoki **under no circumstances** («hech qanday holatda») bilan boshlansa, keyin savoldagidek tartib keladi: avval have, did yoki should, keyin kim. Kitob va rasmiy qoidalarda shunday yoziladi, og‘zaki nutqda esa gapga kuch beradi.',
            'Есть и парные обороты. **No sooner had we sat down than the phone rang** — не успели мы сесть, как зазвонил телефон: no sooner всегда ждёт than. **Not only is it cheap, but it also works** — это не только дёшево, но ещё и работает. | Juft iboralar ham bor. **No sooner had we sat down than the phone rang** — endi o‘tirgan edik, telefon jiringlab qoldi: no sooner doim than bilan keladi. **Not only is it cheap, but it also works** — bu nafaqat arzon, balki ishlaydi ham.',
          ],
          w: `
            Never have we seen such snow | никогда ещё мы не видели такого снега | hech qachon bunday qorni ko‘rmaganmiz
            Little did they know | они и не подозревали | bu ularning xayoliga ham kelmagan
            Only then did we understand | только тогда мы поняли | faqat o‘shanda tushundik
            Rarely does it rain here | дождь здесь большая редкость | bu yerda yomg‘ir kamdan-kam yog‘adi
            Not a word did he say | он не сказал ни слова | u bir og‘iz ham gapirmadi
            under no circumstances | ни при каких обстоятельствах | hech qanday holatda
            No sooner had we sat down than the phone rang | не успели мы сесть, как зазвонил телефон | endi o‘tirgan edik, telefon jiringlab qoldi
            Not only is it cheap, but it also works | это не только дёшево, но ещё и работает | bu nafaqat arzon, balki ishlaydi ham
          `,
          b: [
            'Ни при каких обстоятельствах не открывай это | Hech qanday holatda buni ochma',
            'Under no circumstances should you open it',
            'not to',
            'После under no circumstances порядок как в вопросе: should you. Отрицание уже есть в слове no. | Under no circumstances dan keyin savoldagidek tartib keladi: should you. Inkor no so‘zida bor.',
          ],
          g: [
            [
              'Never before ___ I felt so welcome.',
              ['have', 'has', 'did', 'was'],
              'Felt — третья форма, и с I ей нужно have. Did потребовало бы feel. | Felt — uchinchi shakl, I bilan unga have kerak. Did bo‘lsa, feel bo‘lardi.',
            ],
            [
              'No sooner had she closed her eyes ___ the baby woke up.',
              ['than', 'but', 'as', 'until'],
              'No sooner всегда ждёт than. But стоит в паре с not only. | No sooner doim than bilan keladi. But esa not only bilan juft.',
            ],
          ],
          tf: [
            [
              'В предложении «Rarely we eat out» все слова стоят на своих местах. | «Rarely we eat out» gapida hamma so‘z o‘z joyida turibdi.',
              false,
              'После rarely в начале нужен порядок вопроса: Rarely do we eat out. | Gap rarely bilan boshlansa, savoldagidek tartib kerak: Rarely do we eat out.',
            ],
          ],
        },
        {
          t: 'Тогда и сейчас: смешанные условия | O‘shanda va hozir: aralash shart gaplar',
          th: [
            'Мы тогда не копили, и сейчас у нас нет машины. Причина в прошлом, результат в настоящем, поэтому половины разные: **If we had saved money, we would have a car now**. Бывает и наоборот: **If he were more careful, he wouldn’t have broken it** — будь он осторожнее, он бы это не разбил. | O‘shanda pul yig‘madik, hozir mashinamiz yo‘q. Sabab o‘tmishda, natija hozir, shuning uchun ikki qism ikki xil: **If we had saved money, we would have a car now**. Teskarisi ham bo‘ladi: **If he were more careful, he wouldn’t have broken it** — ehtiyotkorroq bo‘lganida, buni sindirmasdi.',
            'После **It’s time we …** и **I’d rather you …** глагол стоит в прошедшем, хотя речь о настоящем: **It’s time we left** — нам пора уходить, **I’d rather you didn’t ask** — лучше не спрашивай. **But for** значит «если бы не»: **But for the taxi, we’d be late**. | **It’s time we …** va **I’d rather you …** dan keyin fe’l o‘tgan zamonda turadi, gap hozir haqida bo‘lsa ham: **It’s time we left** — ketish vaqti keldi, **I’d rather you didn’t ask** — so‘ramaganing ma’qul. **But for** «…bo‘lmaganida» degani: **But for the taxi, we’d be late**.',
          ],
          w: `
            if we’d saved money | если бы мы тогда копили | agar o‘shanda pul yig‘ganimizda
            it’s time we left | нам пора уходить | ketish vaqti keldi
            we’d have a car now | сейчас у нас была бы машина | hozir mashinamiz bo‘lardi
            I’d rather you didn’t ask | лучше не спрашивай | so‘ramaganing ma’qul
            supposing it rains | а вдруг пойдёт дождь | mabodo yomg‘ir yog‘sa
            provided that | при условии, что | sharti bilan
            as though | как будто | go‘yo
            but for | если бы не | bo‘lmaganida
          `,
          b: [
            'Нам пора уходить | Ketish vaqti keldi',
            'It is time we left',
            'leaving would',
            'После it is time we глагол стоит в прошедшем: left. Речь при этом о настоящем. | It is time we dan keyin fe’l o‘tgan zamonda turadi: left. Gap esa hozir haqida.',
          ],
          g: [
            [
              'If I had gone to bed earlier last night, I ___ so tired now.',
              ['wouldn’t be', 'wouldn’t have been', 'would be', 'would have been'],
              'Причина вчера, а усталость сейчас: wouldn’t be. Wouldn’t have been говорило бы о прошлом. | Sabab kecha, charchoq esa hozir: wouldn’t be. Wouldn’t have been o‘tmish haqida bo‘lardi.',
            ],
            [
              'It’s far too hot in here. I’d rather you ___ the window.',
              ['opened', 'didn’t open', 'will open', 'won’t open'],
              'Жарко, поэтому окно лучше открыть. После I’d rather you глагол стоит в прошедшем: opened. | Issiq, demak, derazani ochgan ma’qul. I’d rather you dan keyin fe’l o‘tgan zamonda turadi: opened.',
            ],
          ],
        },
        {
          t: 'Связки научного текста | Ilmiy matn bog‘lovchilari',
          th: [
            '**Nevertheless** («тем не менее») спорит с тем, что сказано раньше, **consequently** («вследствие этого») и **hence** («следовательно») делают вывод. **Likewise** — точно так же, **conversely** — и наоборот: дешёвое не всегда плохое, а дорогое не всегда хорошее. | **Nevertheless** («shunga qaramay») oldingi gapga qarshi chiqadi, **consequently** («buning oqibatida») va **hence** («shu bois») xulosa chiqaradi. **Likewise** — xuddi shunday, **conversely** — aksincha: arzon narsa doim ham yomon emas, qimmati esa doim ham yaxshi emas.',
            'Короткое **albeit** («пусть и») ставят перед прилагательным, наречием или оборотом: **a good plan, albeit a risky one**. Целое предложение после albeit обычно не идёт, там нужно although. **Notwithstanding** («невзирая на») — книжное despite: **notwithstanding the cost**. | Qisqagina **albeit** («bo‘lsa-da») sifat, ravish yoki ibora oldida turadi: **a good plan, albeit a risky one**. Albeit dan keyin odatda butun gap kelmaydi, u yerda although kerak. **Notwithstanding** («-ga qaramasdan») — despite so‘zining kitobiy shakli: **notwithstanding the cost**.',
          ],
          w: `
            consequently | вследствие этого | buning oqibatida
            conversely | и наоборот | aksincha
            likewise | точно так же | xuddi shunday
            nevertheless | тем не менее | shunga qaramay
            albeit | пусть и | bo‘lsa-da
            notwithstanding | невзирая на | -ga qaramasdan
            hence | следовательно | shu bois
            by contrast | в отличие от этого | bundan farqli o‘laroq
          `,
          b: [
            'Тем не менее план провалился | Shunga qaramay, reja barbod bo‘ldi',
            'Nevertheless the plan failed',
            'albeit hence',
            'Мысль спорит с предыдущей, поэтому nevertheless. Hence сделало бы из неё вывод. | Fikr oldingisiga qarshi, shuning uchun nevertheless. Hence uni xulosaga aylantirardi.',
          ],
          g: [
            [
              'The bridge was closed; ___, everybody arrived on time.',
              ['nevertheless', 'consequently', 'likewise', 'conversely'],
              'Мост закрыт, а никто не опоздал. Это противоречие: nevertheless. Consequently подошло бы, если бы все опоздали. | Ko‘prik yopiq edi, lekin hech kim kechikmadi. Bu qarama-qarshilik: nevertheless. Hamma kechikkanida consequently to‘g‘ri kelardi.',
            ],
            [
              'It was a useful meeting, ___ short.',
              ['albeit', 'notwithstanding', 'consequently', 'likewise'],
              'Перед прилагательным short подходит albeit — «пусть и». После notwithstanding нужно существительное: notwithstanding the rain. | Short — sifat, uning oldiga albeit («bo‘lsa-da») mos. Notwithstanding dan keyin ot kerak: notwithstanding the rain.',
            ],
          ],
        },
        {
          t: 'Оттенки: needn’t have, bound to, due | Nozik farqlar: needn’t have, bound to, due',
          th: [
            'Дело сделано, а оказалось, что зря: **We needn’t have hurried** — зря мы торопились. Об уверенной догадке говорит **must have**: **It must have rained**. О невозможном — **can’t have**: **She can’t have known**. О возможном — **may have**: **They may have got lost**. | Ish qilindi, lekin keraksiz ekan: **We needn’t have hurried** — bekorga shoshibmiz. Ishonchli taxmin — **must have**: **It must have rained**. Iloji yo‘q narsa — **can’t have**: **She can’t have known**. Ehtimol — **may have**: **They may have got lost**.',
            'О будущем есть свои обороты. **Due** — по расписанию: **The train is due at six**. **Bound to** — неизбежно: **It’s bound to happen**. **Likely to** — скорее всего: **She’s likely to win**. **Supposed to** — так полагается: **You’re supposed to wear a helmet**. | Kelajak haqida ham iboralar bor. **Due** — jadval bo‘yicha: **The train is due at six**. **Bound to** — muqarrar: **It’s bound to happen**. **Likely to** — ehtimoli katta: **She’s likely to win**. **Supposed to** — qoidasi shunday: **You’re supposed to wear a helmet**.',
          ],
          w: `
            We needn’t have hurried | зря мы торопились | bekorga shoshibmiz
            It must have rained | наверняка прошёл дождь | yomg‘ir yog‘gan bo‘lsa kerak
            She can’t have known | не могла она знать | u bilgan bo‘lishi mumkin emas
            They may have got lost | возможно, они заблудились | balki ular adashib qolgandir
            The train is due at six | поезд должен прийти в шесть | poyezd oltida kelishi kerak
            It’s bound to happen | это неизбежно случится | bu albatta yuz beradi
            She’s likely to win | скорее всего, она победит | uning yutish ehtimoli katta
            You’re supposed to wear a helmet | полагается надевать шлем | shlem kiyish kerak, qoidasi shunday
          `,
          b: [
            'Наверняка они не так поняли | Ular noto‘g‘ri tushungan bo‘lsa kerak',
            'They must have misunderstood',
            'should had',
            'Это уверенная догадка о прошлом: must have и третья форма. | Bu o‘tmish haqida ishonchli taxmin: must have va uchinchi shakl.',
          ],
          g: [
            [
              'Their car is gone and the house is locked. They ___ already.',
              ['must have left', 'can’t have left', 'needn’t have left', 'are due to leave'],
              'Машины нет, дом заперт: всё говорит о том, что они уехали. Это уверенная догадка, must have left. | Mashina yo‘q, uy qulflangan: demak, ular ketgan. Bu ishonchli taxmin: must have left.',
            ],
            [
              'We took umbrellas, but there wasn’t a cloud all day. We ___ them.',
              ['needn’t have taken', 'can’t have taken', 'must have taken', 'may have taken'],
              'Зонты взяли, и зря: needn’t have taken. Can’t have taken значило бы «не может быть, чтобы мы их взяли». | Soyabon olingan, lekin bekorga: needn’t have taken. Can’t have taken esa «olgan bo‘lishimiz mumkin emas» degani.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Наука и переговоры | Ilm va muzokaralar',
      l: [
        {
          t: 'Язык исследований | Tadqiqot tili',
          th: [
            'Исследование начинается с догадки, которую проверяют: это **hypothesis**. Всех не опросишь, поэтому берут часть людей — **sample**, «выборку». Если спросить только друзей, появится **bias**, «предвзятость»: ответы потянет в одну сторону. | Tadqiqot tekshiriladigan taxmindan boshlanadi: bu **hypothesis**. Hammadan so‘rab bo‘lmaydi, shuning uchun odamlarning bir qismi olinadi — **sample**, «tanlanma». Faqat do‘stlardan so‘ralsa, **bias**, «bir tomonlamalik», paydo bo‘ladi: javoblar bir tomonga og‘adi.',
            '**Correlation** — две вещи меняются вместе, но одна не обязательно вызывает другую. **Evidence** — то, что подтверждает мысль; это слово без -s. А **data** в научных текстах обычно множественное число: **The data show a clear link**. В жизни говорят и The data shows. | **Correlation** — ikki narsa birga o‘zgaradi, lekin biri ikkinchisiga sabab bo‘lishi shart emas. **Evidence** — fikrni tasdiqlaydigan dalillar; bu so‘z -s olmaydi. **Data** esa ilmiy matnda odatda ko‘plikda: **The data show a clear link**. Oddiy nutqda The data shows ham deyiladi.',
          ],
          w: `
            hypothesis | гипотеза | gipoteza
            sample | выборка | tanlanma
            bias | предвзятость | bir tomonlamalik
            evidence | доказательства | dalillar
            correlation | взаимосвязь | o‘zaro bog‘liqlik
            assumption | допущение | faraz
            implications | возможные последствия | ehtimoliy oqibatlar
            findings | результаты исследования | tadqiqot natijalari
          `,
          b: [
            'Данные подтверждают гипотезу | Ma’lumotlar gipotezani tasdiqlaydi',
            'The data support the hypothesis',
            'has evidence',
            'Data здесь множественное число, поэтому support без -s. | Data bu yerda ko‘plikda, shuning uchun support -s olmaydi.',
          ],
          g: [
            [
              'They only asked their own customers, so there is a risk of ___.',
              ['bias', 'evidence', 'hypothesis', 'correlation'],
              'Свои покупатели скорее похвалят, ответы потянет в одну сторону: bias. | O‘z mijozlari ko‘proq maqtaydi, javoblar bir tomonga og‘adi: bias.',
            ],
            [
              'Ice cream sales and sunburn both go up in July. That’s a ___, but one doesn’t cause the other.',
              ['correlation', 'hypothesis', 'sample', 'bias'],
              'Две вещи растут вместе, но одна не вызывает другую: correlation. Hypothesis — догадка, которую ещё проверяют. | Ikki narsa birga o‘sadi, lekin biri ikkinchisiga sabab emas: correlation. Hypothesis — hali tekshiriladigan taxmin.',
            ],
          ],
        },
        {
          t: 'Идиомы: не верь словам по отдельности | Iboralar: so‘zlarni alohida tarjima qilma',
          th: [
            '**Spill the beans** — буквально «рассыпать бобы», а на деле проболтаться. **Break the ice** — разрядить обстановку, когда люди ещё стесняются. **Hit the nail on the head** — попасть в точку: сказать именно то, в чём суть. | **Spill the beans** so‘zma-so‘z «loviyani to‘kib yubormoq», aslida esa sirni ochib qo‘ymoq. **Break the ice** — odamlar hali tortinib turganda davrani qizitmoq. **Hit the nail on the head** — ayni nishonga urmoq: gapning mag‘zini aytmoq.',
            'Дорогая вещь **costs an arm and a leg**. Неприятное дело откладывать нельзя — **bite the bullet**, стисни зубы. Редкое случается **once in a blue moon**, а когда на сегодня хватит работать, говорят **Let’s call it a day**. Слова в идиомах не заменяют: «a red moon» никто не поймёт. | Qimmat narsa **costs an arm and a leg**. Yoqimsiz ishni cho‘zib bo‘lmasa, **bite the bullet** — tishni tishga qo‘y. Kamdan-kam bo‘ladigan narsa **once in a blue moon** yuz beradi, ishni to‘xtatish payti kelsa, **Let’s call it a day** de. Iboradagi so‘z almashtirilmaydi: «a red moon» desang, hech kim tushunmaydi.',
          ],
          w: `
            hit the nail on the head | попасть в точку | ayni nishonga urmoq
            spill the beans | проболтаться | sirni ochib qo‘ymoq
            bite the bullet | стиснуть зубы и сделать | tishni tishga qo‘ymoq
            cost an arm and a leg | стоить бешеных денег | juda qimmatga tushmoq
            break the ice | разрядить обстановку | davrani qizitmoq
            under the weather | нездоровится | tobi yo‘q
            once in a blue moon | раз в сто лет | onda-sonda
            call it a day | закончить на сегодня | bugungi ishni to‘xtatmoq
          `,
          b: [
            'Он попал в самую точку | U ayni nishonga urdi',
            'He hit the nail on the head',
            'in at',
            'Идиому не меняют: hit the nail on the head. | Ibora o‘zgarmaydi: hit the nail on the head.',
          ],
          g: [
            [
              'It’s nearly midnight. Let’s call it a ___ and finish the rest tomorrow.',
              ['day', 'moon', 'leg', 'head'],
              'Закончить на сегодня — call it a day. Moon стоит в другой идиоме: once in a blue moon. | Bugungi ishni to‘xtatmoq — call it a day. Moon boshqa iborada keladi: once in a blue moon.',
            ],
            [
              'Nobody knew anybody at the party, so Jasur told a funny story to break the ___.',
              ['ice', 'bullet', 'beans', 'weather'],
              'Гости стесняются, и обстановку надо разрядить: break the ice. С beans говорят spill, и это значит «проболтаться». | Mehmonlar tortinib turibdi, davrani qizitish kerak: break the ice. Beans bilan spill keladi, u «sirni ochib qo‘ymoq» degani.',
            ],
          ],
        },
        {
          t: 'Мягче: как не обидеть | Yumshoqroq: ko‘ngilni og‘ritmasdan',
          th: [
            'You’re wrong обрывает разговор, а **I’m not sure I agree** его продолжает. Перед возражением начальнику подойдёт **with all due respect** — «при всём уважении», перед догадкой — **I may be wrong**, «я могу ошибаться». | You’re wrong desang, suhbat tugaydi, **I’m not sure I agree** desang, davom etadi. Rahbarga e’tirozdan oldin **with all due respect** («hurmatim baland, lekin»), taxmindan oldin **I may be wrong** («adashayotgan bo‘lishim mumkin») de.',
            'В статьях тоже не рубят с плеча. **It would appear that …** — судя по всему, **to some extent** — в какой-то мере. О том, что бывает часто, но не всегда, говорят **tend to**: **Children tend to learn faster**. С одним человеком — **tends**. | Maqolada ham gap shartta aytilmaydi. **It would appear that …** — chamasi, **to some extent** — ma’lum darajada. Doim bo‘lmasa ham, ko‘pincha bo‘ladigan narsa **tend to** bilan aytiladi: **Children tend to learn faster**. Bitta odam haqida — **tends**.',
          ],
          w: `
            with all due respect | при всём уважении | hurmatim baland, lekin
            on the whole | в целом | umuman olganda
            to some extent | в какой-то мере | ma’lum darajada
            I may be wrong | я могу ошибаться | adashayotgan bo‘lishim mumkin
            it would appear | судя по всему | chamasi
            It could be argued that … | можно сказать, что … | … deyish mumkin
            tend to | обычно (но не всегда) | odatda (lekin doim emas)
            We might want to wait | может, лучше подождать | balki kutganimiz ma’qul
          `,
          b: [
            'Не знаю, соглашусь ли я | Bu fikrga qo‘shilamanmi, bilmadim',
            'I am not sure I agree',
            'not to',
            'Мягкое возражение: I am not sure, и сразу I agree. | Yumshoq e’tiroz: I am not sure, keyin darrov I agree.',
          ],
          g: [
            [
              '___ that the shop has closed for good.',
              ['It would appear', 'With all due respect', 'On the whole', 'To some extent'],
              'Дальше стоит that, его вводит осторожное it would appear — «судя по всему». После with all due respect идёт само возражение, без that. | Keyin that kelgan, uning oldida ehtiyotkor it would appear («chamasi») turadi. With all due respect dan keyin that emas, e’tirozning o‘zi keladi.',
            ],
            [
              'My parents ___ to forget names, especially at parties.',
              ['tend', 'tends', 'agree', 'agrees'],
              'Так бывает часто: tend to. Родителей двое, поэтому без -s. Agree значит «соглашаться». | Bu ko‘p bo‘lib turadi: tend to. Ota-ona ikki kishi, shuning uchun -s kerak emas. Agree — «rozi bo‘lmoq».',
            ],
          ],
        },
        {
          t: 'Презентации и переговоры | Taqdimot va muzokaralar',
          th: [
            'В выступлении выручают три глагола: **kick off** — начать, **touch on** — коротко затронуть тему, **sum up** — подвести итог. Главную мысль, которую слушатели унесут с собой, называют **the key takeaway**. | Taqdimotda uchta fe’l qo‘l keladi: **kick off** — boshlab bermoq, **touch on** — mavzuga qisqacha to‘xtalmoq, **sum up** — yakun yasamoq. Tinglovchi eslab qoladigan asosiy fikr **the key takeaway** deyiladi.',
            'На переговорах сначала выдвигают предложение: **put forward a proposal**. Потом кто-то немного уступает: **make a concession**. Если уступают оба, это **meet halfway** — встретиться на полпути. А условие, из-за которого всё сорвётся, — **deal-breaker**. | Muzokarada avval taklif kiritiladi: **put forward a proposal**. Keyin kimdir biroz yon beradi: **make a concession**. Ikkala tomon yon bersa, bu **meet halfway** — yarim yo‘lda uchrashmoq. Kelishuvni buzib yuboradigan shart esa **deal-breaker**.',
          ],
          w: `
            put forward a proposal | выдвинуть предложение | taklif kiritmoq
            sum up | подвести итог | yakun yasamoq
            touch on | коротко затронуть | qisqacha to‘xtalmoq
            kick off | начать | boshlab bermoq
            make a concession | пойти на уступку | yon bermoq
            key takeaway | главный вывод | asosiy xulosa
            deal-breaker | неприемлемое условие | kelishuvni buzadigan shart
            meet halfway | пойти навстречу друг другу | murosaga kelmoq
          `,
          b: [
            'Давайте пойдём навстречу друг другу | Keling, murosaga kelaylik',
            'Let us meet halfway',
            'to way',
            'После let us глагол стоит без to: meet. | Let us dan keyin fe’l to olmaydi: meet.',
          ],
          g: [
            [
              'To ___ up, sales are growing and costs are falling.',
              ['sum', 'kick', 'touch', 'meet'],
              'Итог подводят словами to sum up. Kick идёт с off: to kick off — начать. | Yakun to sum up bilan yasaladi. Kick esa off bilan keladi: to kick off — boshlab bermoq.',
            ],
            [
              'Nobody wanted to give way. In the end we made a ___ and accepted their price.',
              ['concession', 'proposal', 'takeaway', 'deal-breaker'],
              'Согласиться на чужую цену — это уступка: make a concession. Proposal — предложение, а здесь приняли чужое. | Birovning narxiga rozi bo‘lish — yon berish: make a concession. Proposal — taklif, bu yerda esa birovning taklifi qabul qilingan.',
            ],
          ],
        },
        {
          t: 'Короче: причастные обороты | Qisqaroq: sifatdoshli iboralar',
          th: [
            'Если в обеих частях действует один и тот же человек, первую можно сжать: **Walking home, we met Aziza** — идя домой, мы встретили Азизу. Отрицание — **not** в начале: **Not knowing the way, we asked**. Если первое дело закончилось раньше, скажи **having**: **Having eaten, we left** — поев, мы ушли. | Ikkala qismda bir odam harakat qilsa, birinchisini qisqartirsa bo‘ladi: **Walking home, we met Aziza** — uyga ketayotib, Azizani uchratdik. Inkor **not** bilan boshlanadi: **Not knowing the way, we asked**. Birinchi ish oldinroq tugagan bo‘lsa, **having** de: **Having eaten, we left** — ovqatlanib bo‘lib, ketdik.',
            'Если с предметом что-то сделали, хватит третьей формы: **Written in a hurry, the letter was full of mistakes**. И берегись ловушки: в **Walking home, my phone rang** домой шёл телефон! Это и есть **dangling participle**. Готовые обороты вроде **judging by** («судя по») этому правилу не подчиняются. | Narsaga nimadir qilingan bo‘lsa, uchinchi shaklning o‘zi yetadi: **Written in a hurry, the letter was full of mistakes**. Tuzoqqa tushma: **Walking home, my phone rang** desang, uyga telefon ketayotgan bo‘ladi! Bu **dangling participle** deyiladi. **Judging by** («-ga qaraganda») kabi tayyor iboralar bu qoidaga bo‘ysunmaydi.',
          ],
          w: `
            all things considered | если всё взвесить | hammasini hisobga olganda
            strictly speaking | строго говоря | aniq aytganda
            judging by | судя по | -ga qaraganda
            weather permitting | если позволит погода | ob-havo imkon bersa
            speaking of which | к слову | gap kelganda
            having said that | и всё же | shunday bo‘lsa ham
            dangling participle | оборот, который относится не к тому слову | noto‘g‘ri so‘zga bog‘langan sifatdosh
            Having eaten, we left | поев, мы ушли | ovqatlanib bo‘lib, ketdik
          `,
          b: [
            'Не зная ответа, она промолчала | Javobni bilmagani uchun u indamadi',
            'Not knowing the answer she said nothing',
            'didn’t know',
            'Отрицание в таком обороте — not перед knowing, без didn’t. | Bunday iborada inkor — knowing oldidagi not, didn’t kerak emas.',
          ],
          g: [
            [
              '___ the film, she couldn’t follow our conversation about it.',
              ['Not having seen', 'Having seen', 'Not having paid', 'Having paid'],
              'Разговор о фильме был ей непонятен, значит, она его не видела: not having seen. | Film haqidagi suhbatni tushunmagan, demak, filmni ko‘rmagan: not having seen.',
            ],
            [
              '___ for repairs since May, the museum will open again next week.',
              ['Closed', 'Closing', 'Read', 'Reading'],
              'Музей закрыли люди, поэтому третья форма: closed. Closing значило бы, что музей сам что-то закрывает. | Muzeyni odamlar yopgan, shuning uchun uchinchi shakl: closed. Closing desak, muzeyning o‘zi nimanidir yopayotgan bo‘lardi.',
            ],
          ],
          q: [
            [
              'В каком предложении нет ошибки? | Qaysi gapda xato yo‘q?',
              ['Looking outside, we saw snow', 'Looking outside, it was snowing', 'Looking outside, the street was white', 'Looked outside, we saw snow'],
              'Из окна смотрели мы, и дальше тоже we. В других предложениях выглядывают погода и улица или форма глагола не та. | Tashqariga biz qaraganmiz, keyin ham we keladi. Boshqa gaplarda ob-havo yoki ko‘cha qarayotgan bo‘lib qoladi yoki fe’l shakli noto‘g‘ri.',
            ],
          ],
          tf: [
            [
              '«Having locked the door, she called a taxi» значит, что сначала она заперла дверь, а потом вызвала такси. | «Having locked the door, she called a taxi» degani — u avval eshikni qulflagan, keyin taksi chaqirgan.',
              true,
              'Having locked показывает дело, которое закончилось раньше главного. | Having locked asosiy ishdan oldin tugagan ishni ko‘rsatadi.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
