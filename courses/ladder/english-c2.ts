import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'english',
  units: [
    {
      t: 'Как у носителя | Ona tilidagidek',
      l: [
        {
          t: 'Одно слово вместо пяти: книжные прилагательные | Besh so‘z o‘rniga bitta: kitobiy sifatlar',
          th: [
            'Точное слово заменяет целую фразу. **Ubiquitous** — то, что встречается на каждом шагу. **Obsolete** — устаревшее настолько, что этим уже не пользуются. **Ephemeral** — мимолётное, как популярность одной песни. | Aniq so‘z butun bir iboraning o‘rnini bosadi. **Ubiquitous** — har qadamda uchraydigan. **Obsolete** — shunchalik eskirganki, endi ishlatilmaydi. **Ephemeral** — o‘tkinchi, bitta qo‘shiqning shuhrati kabi.',
            'О людях: **meticulous** проверит каждую запятую, **candid** скажет правду, даже неудобную. В дружеской болтовне такие слова звучат напыщенно, поэтому береги их для статьи, речи или письма. | Odamlar haqida: **meticulous** odam har bir vergulni tekshiradi, **candid** odam noqulay bo‘lsa ham rostini aytadi. Do‘stlar davrasida bu so‘zlar dabdabali eshitiladi, ularni maqola, nutq yoki xat uchun asra.',
          ],
          w: `
            meticulous | дотошный | o‘ta sinchkov
            obsolete | устаревший | eskirgan
            candid | откровенный | ochiq gapiradigan
            ubiquitous | вездесущий | har qadamda uchraydigan
            ephemeral | мимолётный | o‘tkinchi
            tenacious | упорный | qat’iyatli
            profound | глубокий (о мысли, влиянии) | teran
            ambiguous | двусмысленный | ikki ma’noli
          `,
          b: [
            'Сегодня смартфоны встречаются на каждом шагу | Bugun smartfonlar har qadamda uchraydi',
            'Today smartphones are ubiquitous',
            'is be',
            'Смартфонов много, поэтому are, а «на каждом шагу» — это ubiquitous. | Smartfonlar ko‘p, shuning uchun are, «har qadamda uchraydigan» esa ubiquitous.',
          ],
          g: [
            [
              'She checks every comma three times. She is ___.',
              ['meticulous', 'obsolete', 'ephemeral', 'ubiquitous'],
              'Кто проверяет каждую мелочь, тот дотошен: meticulous. | Har bir mayda narsani tekshiradigan odam — meticulous.',
            ],
            [
              'Nobody makes parts for this machine any more: it is ___.',
              ['obsolete', 'ubiquitous', 'candid', 'meticulous'],
              'Детали больше не делают, машина своё отслужила: obsolete. | Ehtiyot qismlari endi ishlab chiqarilmaydi, mashina eskirgan: obsolete.',
            ],
          ],
        },
        {
          t: 'Кому ты это говоришь? Регистры речи | Buni kimga aytyapsan? Nutq uslublari',
          th: [
            'Одна мысль носит разную одежду. На табличке в банке — **purchase** и **commence**, в разговоре — buy и start, в сообщении другу — grab и kick off. Официальные слова чаще длинные и пришли из латыни, разговорные короткие. | Bitta fikr har xil kiyinadi. Bankdagi e’londa — **purchase** va **commence**, oddiy suhbatda — buy va start, do‘stga xabarda — grab va kick off. Rasmiy so‘zlar ko‘pincha uzun va lotinchadan kelgan, so‘zlashuvdagilari qisqa.',
            'Друзья пишут **I’m gonna be late**: gonna — это going to, как его слышно. В письме в посольство так нельзя, зато и другу не пишут «I shall commence my dinner». Ошибку в артикле простят, а неуместный тон запомнят. | Do‘stlar **I’m gonna be late** deb yozadi: gonna — going to ning eshitilishi. Elchixonaga xatda bunday yozib bo‘lmaydi, lekin do‘stga ham «I shall commence my dinner» deyilmaydi. Artikldagi xatoni kechirishadi, noo‘rin ohangni esa eslab qolishadi.',
          ],
          w: `
            purchase | приобрести (официально) | xarid qilmoq (rasmiy)
            commence | начаться (официально) | boshlanmoq (rasmiy)
            inquire | осведомиться (официально) | surishtirmoq (rasmiy)
            hang out | тусоваться (разговорно) | birga vaqt o‘tkazmoq (so‘zlashuvda)
            chill | расслабляться (разговорно) | dam olmoq (so‘zlashuvda)
            gonna | going to в разговоре | going to, so‘zlashuvda
            kids | дети (разговорно) | bolalar (so‘zlashuvda)
            residence | место жительства (книжное) | yashash joyi (kitobiy)
          `,
          b: [
            'Собрание начнётся в полдень (официально) | Majlis peshinda boshlanadi (rasmiy)',
            'The meeting will commence at noon',
            'gonna starting',
            'В официальном объявлении подходит commence, а gonna живёт в сообщениях друзьям. | Rasmiy e’longa commence mos, gonna esa do‘stlarga xabarda yoziladi.',
          ],
          g: [
            [
              'Official notice: passengers may ___ tickets at the main office.',
              ['purchase', 'grab', 'spend', 'cost'],
              'Купить по-официальному — purchase. Grab подошло бы в сообщении другу, а spend говорят о деньгах. | Rasmiy tilda sotib olmoq — purchase. Grab do‘stga xabarda yaraydi, spend esa pul haqida aytiladi.',
            ],
            [
              'Text to a friend: We’re ___ be late, start without us!',
              ['gonna', 'going', 'likely', 'due'],
              'В gonna уже спрятано to, поэтому дальше сразу be. После going, likely и due нужно to be. | Gonna ichida to bor, shuning uchun keyin darrov be keladi. Going, likely va due dan keyin to be kerak.',
            ],
          ],
        },
        {
          t: 'Говорят одно, думают другое: ирония | Aytgani boshqa, o‘ylagani boshqa: kinoya',
          th: [
            'Англичанин попробовал плов и сказал: **Not bad at all**. Не обижайся: это большая похвала. Сказать меньше, чем думаешь, — **understatement**. А когда за окном третий день льёт и кто-то вздыхает **Oh great, more rain**, слово great значит обратное. | Angliyalik mehmon palovni yeb ko‘rib, **Not bad at all** dedi. Xafa bo‘lma: bu katta maqtov. O‘ylaganidan kamroq aytish **understatement** deyiladi. Uch kundan beri yomg‘ir quysa-yu, kimdir **Oh great, more rain** desa, great teskari ma’noda keladi.',
            'Для каждого тона есть точное слово. **Deadpan** — шутка с каменным лицом. **Tongue in cheek** — сказано с иронией, не всерьёз; перед существительным слова соединяют дефисами. **Sarcastic** — язвительно, чтобы задеть. **Blunt** — без иронии вообще, прямо в лоб. | Ohangni aniq aytsa bo‘ladi. **Deadpan** — jiddiy yuz bilan aytilgan hazil. **Tongue in cheek** — jiddiy emas, kinoya bilan aytilgan; ot oldida so‘zlar chiziqcha bilan ulanadi. **Sarcastic** — zaharxanda, chaqib oladigan. **Blunt** — hech qanday kinoyasiz, shartta aytilgan.',
          ],
          w: `
            tongue-in-cheek | ироничный, несерьёзный | hazilomuz
            witty | остроумный | hozirjavob
            sarcastic | язвительный | zaharxanda
            deadpan | с каменным лицом | yuzi jiddiy
            blunt | прямолинейный | cho‘rtkesar
            understatement | преуменьшение | kamaytirib aytish
            not bad at all | очень хорошо (сдержанно) | juda yaxshi (bosiq maqtov)
            Oh great, more rain | ну вот, опять дождь | mana endi, yana yomg‘ir
          `,
          b: [
            'Та шутка была очень ироничной | O‘sha hazil juda kinoyali edi',
            'That joke was very tongue in cheek',
            'in mouth',
            'Шутка с иронией — tongue in cheek, буквально «язык за щекой». | Kinoyali hazil — tongue in cheek, so‘zma-so‘z «til lunj ichida».',
          ],
          g: [
            [
              'My English friend said my cake was not bad at all and took a third piece. He thinks it is ___.',
              ['wonderful', 'ordinary', 'too sweet', 'too dry'],
              'За третьим куском тянутся, когда очень вкусно. Not bad at all — сдержанная похвала. | Uchinchi bo‘lakni juda mazali bo‘lsa olishadi. Not bad at all — bosiq maqtov.',
            ],
            [
              'She gave me a ___ answer: “No. Your plan is bad.”',
              ['blunt', 'witty', 'profound', 'ambiguous'],
              'Сказано прямо в лоб: blunt. Ambiguous — двусмысленный, а этот ответ иначе не поймёшь. | Shartta aytilgan javob — blunt. Ambiguous — ikki ma’noli, bu javobni esa boshqacha tushunib bo‘lmaydi.',
            ],
          ],
        },
        {
          t: 'Приставка решает: mis-, over-, under-, out- | Old qo‘shimcha kuchi: mis-, over-, under-, out-',
          th: [
            'Незнакомое слово часто можно разобрать по частям. **Mis-** — сделать неверно: **misread**. **Over-** — слишком много: **overcook**. **Under-** — слишком мало: **underpay**. **Out-** — обойти другого: **outlive**, пережить. | Notanish so‘zni ko‘pincha bo‘laklab tushunsa bo‘ladi. **Mis-** — noto‘g‘ri qilmoq: **misread**. **Over-** — haddan ortiq: **overcook**. **Under-** — yetarli emas: **underpay**. **Out-** — boshqadan o‘tib ketmoq: **outlive**, birovdan uzoqroq umr ko‘rmoq.',
            'Отрицание дают **un-** и **in-**: **unforeseen** — непредвиденный. Конец слова подсказывает его роль: **-ness** и **-ity** — существительные, **-able** — прилагательные, **-ise** или **-ize** — глаголы. Но приставку не выбирают наугад: unhappy есть, а «inhappy» нет. | Inkorni **un-** va **in-** beradi: **unforeseen** — oldindan ko‘rilmagan. So‘z oxiri uning vazifasini aytadi: **-ness** va **-ity** — ot, **-able** — sifat, **-ise** yoki **-ize** — fe’l. Lekin o‘zingdan so‘z to‘qima: unhappy bor, «inhappy» yo‘q.',
          ],
          w: `
            overestimate | переоценить | ortiqcha baho bermoq
            underpay | недоплатить | kam to‘lamoq
            misread | неверно прочитать | noto‘g‘ri o‘qimoq
            outlive | пережить кого-то | birovdan uzoqroq umr ko‘rmoq
            mislead | ввести в заблуждение | chalg‘itmoq
            overcook | переварить, пережарить | ortiqcha pishirib yubormoq
            outnumber | превзойти числом | sonidan o‘tib ketmoq
            unforeseen | непредвиденный | oldindan ko‘rilmagan
          `,
          b: [
            'Не надо недооценивать соперника | Raqibingga past baho berma',
            'Do not underestimate your opponent',
            'overestimate does',
            'Оценить слишком низко — underestimate. Приставка over- дала бы слишком высокую оценку. | Juda past baholash — underestimate. Over- qo‘shimchasi haddan ortiq bahoni bildirardi.',
          ],
          g: [
            [
              'I ___ the timetable and came an hour late.',
              ['misread', 'outlived', 'underpaid', 'overcooked'],
              'Расписание прочитано неверно: mis- и read. | Jadval noto‘g‘ri o‘qilgan: mis- va read.',
            ],
            [
              'The opening was delayed by ___ problems: nobody had expected them.',
              ['unforeseen', 'profound', 'ephemeral', 'ambiguous'],
              'Проблем никто не ждал: unforeseen. Ephemeral — мимолётные, а из-за этих пришлось перенести открытие. | Muammolarni hech kim kutmagan: unforeseen. Ephemeral — o‘tkinchi, bu muammolar esa ochilishni kechiktirgan.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Мастерство в разговоре | Suhbat mahorati',
      l: [
        {
          t: 'Пословицы, которые правда говорят | Chindan ham aytiladigan maqollar',
          th: [
            'Пословицу вставляют к месту и не больше одной за разговор. Часто хватает её начала: **Don’t count your chickens!** — дальше все знают сами. А вот образ у каждого языка свой: там, где узбек вспоминает ветер и тополь, англичанин видит дым и огонь. | Maqolni o‘rnida ishlat, bir suhbatda bittadan oshirma. Ko‘pincha boshi yetadi: **Don’t count your chickens!** — davomini hamma biladi. Har tilning o‘z manzarasi bor: biz shamol bilan terakni eslaganda, inglizlar tutun bilan olovni ko‘radi.',
            '**Two heads are better than one** говорят, когда предлагают подумать вместе. **Look before you leap** — когда кто-то торопится с решением. **A friend in need is a friend indeed** — о том, кто помог в беде: in need — в нужде, indeed — на самом деле. | **Two heads are better than one** birga o‘ylashni taklif qilganda aytiladi. **Look before you leap** — kimdir qarorga shoshilganda. **A friend in need is a friend indeed** — qiyin kunda yordam bergan do‘st haqida: in need — muhtojlikda, indeed — chinakam.',
          ],
          w: `
            Don’t count your chickens before they hatch | цыплят по осени считают | jo‘jani kuzda sanaydilar
            Better late than never | лучше поздно, чем никогда | hechdan ko‘ra kech yaxshi
            Look before you leap | семь раз отмерь, один раз отрежь | yetti o‘lchab, bir kes
            Where there’s smoke, there’s fire | нет дыма без огня | shamol bo‘lmasa, terakning uchi qimirlamaydi
            Two heads are better than one | одна голова хорошо, а две лучше | kengashli to‘y tarqamas
            Actions speak louder than words | судят не по словам, а по делам | gapiga emas, ishiga qara
            Easier said than done | легко сказать, да трудно сделать | aytishga oson, qilishga qiyin
            A friend in need is a friend indeed | друг познаётся в беде | do‘st kulfatda sinaladi
          `,
          b: [
            'Друг познаётся в беде | Do‘st kulfatda sinaladi',
            'A friend in need is a friend indeed',
            'a help',
            'В беде — in need, настоящий друг — a friend indeed: эти слова рифмуются. | Kulfatda — in need, chinakam do‘st — a friend indeed: bu so‘zlar qofiyadosh.',
          ],
          g: [
            [
              'You haven’t got the job yet. Don’t count your ___ before they hatch!',
              ['chickens', 'friends', 'heads', 'words'],
              'Радоваться рано, а цыплят по осени считают: chickens. Heads стоит в другой пословице: two heads are better than one. | Xursand bo‘lishga hali erta, jo‘jani kuzda sanaydilar: chickens. Heads boshqa maqolda keladi: two heads are better than one.',
            ],
            [
              'He keeps promising to help, but she came and washed the dishes. Actions speak louder than ___.',
              ['words', 'heads', 'friends', 'chickens'],
              'Он обещает, а она делает. Судят не по словам, а по делам: words. | Biri va’da beradi, ikkinchisi ish qiladi. Gapiga emas, ishiga qara: words.',
            ],
          ],
        },
        {
          t: 'Слова-друзья: устойчивые сочетания | Do‘st so‘zlar: turg‘un birikmalar',
          th: [
            'Make a conclusion поймут, но носитель скажет **draw a conclusion**. Вывод «вытягивают», внимание «платят» — **pay attention**, вопрос «поднимают» — **raise a question**. Учи сразу пару, а не отдельное слово. | Make a conclusion desang, tushunishadi, lekin ingliz **draw a conclusion** deydi. Xulosani «tortib chiqarishadi», e’tiborni «to‘lashadi» — **pay attention**, masalani «ko‘tarishadi» — **raise a question**. So‘zni yolg‘iz emas, juftligi bilan yodla.',
            'Уложиться в срок — **meet a deadline**, будто идёшь на встречу с ним. Нарушить обещание — **break a promise**. А важное напоминание начинают с **bear in mind**, «имейте в виду»: **Bear in mind it’s a holiday**. | Muddatida ulgurish — **meet a deadline**, go‘yo muddat bilan uchrashuvga borasan. Va’dani buzish — **break a promise**. Muhim eslatma **bear in mind** («yodda tuting») bilan boshlanadi: **Bear in mind it’s a holiday**.',
          ],
          w: `
            keep in touch | оставаться на связи | aloqani uzmaslik
            break a promise | нарушить обещание | va’dani buzmoq
            pay attention | обратить внимание | e’tibor bermoq
            meet a deadline | уложиться в срок | muddatida ulgurmoq
            raise a question | поднять вопрос | masala ko‘tarmoq
            draw a conclusion | сделать вывод | xulosa chiqarmoq
            bear in mind | иметь в виду | yodda tutmoq
            comply with | соблюдать (правила) | rioya qilmoq
          `,
          b: [
            'Имейте в виду: мы рано закрываемся | Yodda tuting: biz erta yopilamiz',
            'Bear in mind we close early',
            'draw pay',
            'Иметь в виду — bear in mind, и сразу то, о чём напоминают. | Yodda tutmoq — bear in mind, keyin darrov eslatmaning o‘zi.',
          ],
          g: [
            [
              'She put up her hand and ___ an awkward question.',
              ['raised', 'drew', 'met', 'paid'],
              'Вопрос «поднимают»: raise a question. Drew подошло бы к выводу: drew a conclusion. | Masala «ko‘tariladi»: raise a question. Drew xulosaga to‘g‘ri kelardi: drew a conclusion.',
            ],
            [
              'Half of the facts are missing, so it’s too early to ___ a conclusion.',
              ['draw', 'pay', 'break', 'meet'],
              'Вывод по-английски «вытягивают»: draw a conclusion. Meet говорят о сроке: meet a deadline. | Inglizchada xulosa «tortib chiqariladi»: draw a conclusion. Meet muddat haqida aytiladi: meet a deadline.',
            ],
          ],
        },
        {
          t: 'Близнецы: affect и effect, lose и loose | Egizaklar: affect va effect, lose va loose',
          th: [
            '**Affect** — глагол «влиять», **effect** — то, что получилось: The news affected her. It had a strong effect. **Advise** — советовать, **advice** — совет; это слово не бывает с -s. **Lose** — терять, **loose** — незакреплённый: If the button is loose, you’ll lose it. | **Affect** — «ta’sir qilmoq», fe’l, **effect** esa ta’sirning o‘zi: The news affected her. It had a strong effect. **Advise** — maslahat bermoq, **advice** — maslahat; bu so‘z -s olmaydi. **Lose** — yo‘qotmoq, **loose** — bo‘sh, mahkam emas: If the button is loose, you’ll lose it.',
            '**Economic** — про экономику страны, **economical** — экономный: an economical car тратит мало топлива. **Historic** — важный для истории, **historical** — просто связанный с прошлым. **Compliment** — похвала, **complement** — то, что хорошо дополняет. | **Economic** — mamlakat iqtisodiga oid, **economical** — tejamkor: an economical car kam yoqilg‘i sarflaydi. **Historic** — tarixda muhim o‘rin tutgan, **historical** — shunchaki o‘tmishga oid. **Compliment** — maqtov, **complement** — yaxshi to‘ldiradigan narsa.',
          ],
          w: `
            economic | экономический | iqtisodiy
            economical | экономный, экономичный | tejamkor
            affect | влиять | ta’sir qilmoq
            effect | воздействие | ta’sir
            advise | советовать | maslahat bermoq
            advice | совет | maslahat
            loose | свободный, незакреплённый | bo‘sh, mahkam emas
            historic | исторически важный | tarixiy ahamiyatga ega
          `,
          b: [
            'Это решение повлияет на всех | Bu qaror hammaga ta’sir qiladi',
            'This decision will affect everyone',
            'effect on',
            'Влиять — affect, и предлог после него не нужен. | Ta’sir qilmoq — affect, undan keyin predlog kerak emas.',
          ],
          g: [
            [
              'Which of these two phones would you ___ me to buy?',
              ['advise', 'advice', 'affect', 'effect'],
              'После would you нужен глагол: advise — «советовать». Advice — это сам совет. | Would you dan keyin fe’l kerak: advise — «maslahat bermoq». Advice — maslahatning o‘zi.',
            ],
            [
              'I had three cups of coffee, but they had no ___ on me.',
              ['effect', 'affect', 'advice', 'advise'],
              'После no нужно существительное, и речь о действии кофе: effect. Affect — глагол «влиять». | No dan keyin ot kerak, gap esa qahvaning ta’siri haqida: effect. Affect — «ta’sir qilmoq», fe’l.',
            ],
          ],
        },
        {
          t: 'Спор без ссоры | Janjalsiz bahs',
          th: [
            'Довод стоит на исходном утверждении, и это **premise**. Если оно ложно, рушится всё. Слабое место в рассуждении — **flaw**, логическая ошибка — **fallacy**, например «все так делают, значит, это правильно». Ответ, который разбивает чужой довод, — **rebuttal**. | Dalil tayanadigan boshlang‘ich fikr **premise** deyiladi. Premise yolg‘on bo‘lsa, hammasi qulaydi. Mulohazadagi nuqson — **flaw**, mantiqiy xato — **fallacy**, masalan, «hamma shunday qiladi, demak, to‘g‘ri». Birovning dalilini sindiradigan javob — **rebuttal**.',
            'Хороший спорщик сначала соглашается с тем, что верно: **There is some truth in that** — в этом есть доля правды. А потом приводит доводы за своё мнение: **make a case for**. Вопрос, на который не ждут ответа, — **rhetorical question**: Who doesn’t want clean air? | Yaxshi bahslashuvchi avval to‘g‘ri gapni tan oladi: **There is some truth in that** — bu gapda jon bor. Keyin o‘z fikrini yoqlab dalil keltiradi: **make a case for**. Javob kutilmaydigan savol — **rhetorical question**: Who doesn’t want clean air?',
          ],
          w: `
            rhetorical question | риторический вопрос | ritorik savol
            flaw | изъян | nuqson
            premise | исходное утверждение | boshlang‘ich fikr
            rebuttal | опровержение | raddiya
            fallacy | логическая ошибка | mantiqiy xato
            make a case for | привести доводы за | yoqlab dalil keltirmoq
            concede | признать чужую правоту | haqligini tan olmoq
            That’s a fair point | справедливое замечание | bu o‘rinli gap
          `,
          b: [
            'В твоём доводе есть доля правды | Daliling qisman to‘g‘ri',
            'There is some truth in your argument',
            'are any',
            'Доля правды — some truth, поэтому there is. | Qisman to‘g‘ri — some truth, shuning uchun there is.',
          ],
          g: [
            [
              'The logic is fine, but the argument starts from a false ___.',
              ['premise', 'rebuttal', 'flaw', 'fallacy'],
              'Рассуждение начинается с исходного утверждения: premise. Fallacy — ошибка в логике, а с логикой здесь всё в порядке. | Mulohaza boshlang‘ich fikrdan boshlanadi: premise. Fallacy — mantiqiy xato, bu yerda esa mantiq joyida.',
            ],
            [
              'She made a strong ___ for opening the library on Sundays.',
              ['case', 'compliment', 'complement', 'rebuttal'],
              'Привести доводы за что-то — make a case for. Rebuttal, наоборот, разбивает чужой довод. | Biror narsani yoqlab dalil keltirmoq — make a case for. Rebuttal esa birovning dalilini sindiradi.',
            ],
          ],
        },
        {
          t: 'Где ударение? Как выделить главное | Urg‘u qayerda? Asosiysini ajratish',
          th: [
            'Голосом можно выделить любое слово, а на письме это делает порядок слов. **It was Malika who called** — звонила именно Малика. **It was yesterday that she called** — именно вчера. Можно начать и с what: **What I like is the silence** — что мне нравится, так это тишина. | Og‘zaki nutqda istalgan so‘zni ovoz bilan ajratasan, yozuvda esa buni so‘z tartibi qiladi. **It was Malika who called** — aynan Malika qo‘ng‘iroq qilgan. **It was yesterday that she called** — aynan kecha. What bilan ham boshlasa bo‘ladi: **What I like is the silence** — menga yoqadigani shu jimlik.',
            '**All I need is** значит «мне нужно только одно». Чтобы усилить глагол, поставь перед ним **do**: **I do hope you’ll come** — я правда надеюсь. Но не увлекайся: если выделить всё, не выделится ничего. | **All I need is** «menga faqat bitta narsa kerak» degani. Fe’lni kuchaytirish uchun oldiga **do** qo‘y: **I do hope you’ll come** — chindan umid qilaman. Faqat buni kam ishlat: hammasi ajratilsa, hech narsa ajralmaydi.',
          ],
          w: `
            All I need is … | мне нужно только одно | menga faqat bitta narsa kerak
            It was then that … | именно тогда | aynan o‘shanda
            The thing is … | дело вот в чём | gap shundaki
            What matters is … | важнее всего | eng muhimi
            I do hope … | я правда надеюсь | chindan umid qilaman
            Only later did … | лишь позже | faqat keyinroq
            It was Malika who called | звонила именно Малика | aynan Malika qo‘ng‘iroq qilgan
            What I like is the silence | что мне нравится, так это тишина | menga yoqadigani shu jimlik
          `,
          b: [
            'Я хочу только одного: вздремнуть | Birgina istagim bor: mizg‘ib olish',
            'All I want is a nap',
            'are it',
            '«Хочу только одного» — all I want, а дальше is. | Birgina istak — all I want, undan keyin is.',
          ],
          g: [
            [
              'It was my sister ___ found the key.',
              ['who', 'whose', 'where', 'when'],
              'Ключ нашла именно сестра, а о человеке говорят who. Whose значит «чей». | Kalitni aynan opam topgan, odam haqida esa who deyiladi. Whose — «kimning».',
            ],
            [
              '___ I need right now is a cup of tea.',
              ['What', 'Where', 'When', 'Why'],
              'Нужна вещь, а не место и не время: what I need — «то, что мне нужно». | Joy yoki vaqt emas, narsa kerak: what I need — «menga kerak narsa».',
            ],
          ],
          q: [
            [
              'Гости приехали вчера, а все думают, что сегодня. Как выделить «вчера»? | Mehmonlar kecha kelgan, hamma esa bugun deb o‘ylaydi. «Kecha» so‘zini qanday ajratasan?',
              [
                'It was yesterday that the guests came',
                'It was the guests who came yesterday',
                'It was to our house that the guests came yesterday',
                'The guests did come yesterday',
              ],
              'Главное слово стоит сразу после it was: yesterday. It was the guests поправило бы того, кто путает, кто приехал. | Asosiy so‘z it was dan keyin darrov turadi: yesterday. It was the guests kim kelganini adashtirgan odamga aytiladi.',
            ],
          ],
          tf: [
            [
              'В предложении «I do like your idea» слово do лишнее, это ошибка. | «I do like your idea» gapida do ortiqcha, bu xato.',
              false,
              'Do усиливает глагол: мне правда нравится твоя идея. | Do fe’lni kuchaytiradi: g‘oyang menga chindan yoqadi.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
