import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'english',
  units: [
    {
      t: 'Рассказываем связно | Ravon hikoya qilamiz',
      l: [
        {
          t: 'Что было ещё раньше: had left | Undan ham oldin: had left',
          th: [
            'Мы приехали на вокзал, а поезд уже ушёл. Оба события в прошлом, но поезд ушёл раньше, и это показывает **had** с третьей формой: **When we arrived, the train had left**. Главные события рассказа идут в простом прошедшем, а фон — с -ing: **It was raining. We ran to the platform. The train had left**. | Biz vokzalga keldik, poyezd esa ketib bo‘lgan edi. Ikkalasi ham o‘tmish, lekin poyezd oldinroq ketgan. Buni **had** va fe’lning uchinchi shakli ko‘rsatadi: **When we arrived, the train had left**. Asosiy voqealar oddiy o‘tgan zamonda, atrofdagi holat esa -ing bilan aytiladi: **It was raining. We ran to the platform. The train had left**.',
            'Рассказ держится на словах времени. **At first** — сначала, **meanwhile** — тем временем, **afterwards** — после этого, **eventually** — в конце концов, спустя долгое время. **By the time** («к тому времени, как») называет момент, когда другое событие часто уже позади: **By the time she woke up, we had cooked lunch**. | Hikoyani vaqt so‘zlari bog‘laydi. **At first** — avvaliga, **meanwhile** — bu orada, **afterwards** — shundan keyin, **eventually** — ancha vaqt o‘tib, oxir-oqibat. **By the time** («…gan paytga kelib») bor gapda ikkinchi ish odatda allaqachon bitgan bo‘ladi: **By the time she woke up, we had cooked lunch**.',
          ],
          w: `
            meanwhile | тем временем | bu orada
            at first | сначала | avvaliga
            eventually | в конце концов | oxir-oqibat
            afterwards | после этого | shundan keyin
            as soon as | как только | -ishi bilan
            by the time | к тому времени, как | -gan paytga kelib
            until | до тех пор, пока не | -guncha
            The train had already left | поезд уже ушёл | poyezd allaqachon ketib bo‘lgan edi
          `,
          b: [
            'Когда мы вернулись домой, он уже ушёл | Biz uyga qaytganimizda, u ketib bo‘lgan edi',
            'When we got home he had left',
            'has is',
            'Он ушёл раньше, чем мы вернулись, поэтому had left. | U biz qaytishimizdan oldin ketgan, shuning uchun had left.',
          ],
          g: [
            [
              'By the time we got to the station, the train ___.',
              ['had left', 'has left', 'leaves', 'will leave'],
              'Поезд ушёл раньше, чем мы добрались: had left. Has left связывало бы его с настоящим. | Poyezd biz yetib bormasdan ketgan: had left. Has left esa gapni hozirgi paytga bog‘lardi.',
            ],
            [
              'The ground was wet in the morning because it ___ in the night.',
              ['had rained', 'has rained', 'rains', 'is raining'],
              'Ночной дождь прошёл раньше, чем наступило то утро: had rained. | Yomg‘ir kechasi, tongdan oldin yog‘gan: had rained.',
            ],
          ],
          q: [
            [
              'Сначала был ужин, а после этого прогулка. Какое слово поставить перед прогулкой? | Avval kechki ovqat yedik, shundan keyin sayr qildik. Sayr haqidagi gapni qaysi so‘z bilan boshlaysan?',
              ['afterwards', 'at first', 'meanwhile', 'until'],
              'После этого — afterwards. Meanwhile значило бы, что ужин и прогулка шли одновременно. | Shundan keyin — afterwards. Meanwhile desak, ovqat bilan sayr bir vaqtda bo‘lib chiqadi.',
            ],
          ],
        },
        {
          t: 'Как жаль, что так вышло | Afsus, shunday bo‘lib qoldi',
          th: [
            'Прошлое не изменить, но можно представить его другим. После if ставь **had** и третью форму, во второй части — **would have** и третью форму: **If you had called, we would have come** — если бы вы позвонили, мы бы пришли. Но звонка не было, и никто не пришёл. | O‘tmishni o‘zgartirib bo‘lmaydi, lekin boshqacha tasavvur qilsa bo‘ladi. If dan keyin **had** va uchinchi shakl, ikkinchi qismda **would have** va uchinchi shakl keladi: **If you had called, we would have come** — qo‘ng‘iroq qilganingizda, borgan bo‘lardik. Lekin qo‘ng‘iroq bo‘lmadi, hech kim bormadi.',
            'Сожаление о прошлом начинай с **I wish** или **If only**, дальше снова **had**: **I wish it hadn’t happened** — жаль, что так вышло. А упрёк — это **should have**: **You should have told me** — тебе надо было сказать мне. | O‘tgan ishdan afsuslansang, gapni **I wish** yoki **If only** bilan boshla, undan keyin yana **had** keladi: **I wish it hadn’t happened** — afsus, shunday bo‘lib qoldi. Gina qilmoqchi bo‘lsang, **should have** de: **You should have told me** — menga aytishing kerak edi.',
          ],
          w: `
            You should have told me | тебе надо было сказать мне | menga aytishing kerak edi
            It’s too late now | теперь уже поздно | endi kech bo‘ldi
            We missed our chance | мы упустили шанс | imkoniyatni boy berdik
            I wish it hadn’t happened | жаль, что так вышло | afsus, shunday bo‘lib qoldi
            If only we’d known | если бы мы только знали | qani endi bilganimizda
            They could have helped | они могли помочь, но не помогли | ular yordam bersa bo‘lardi, lekin bermadi
            regret | жалеть, сожаление | afsuslanmoq, afsus
            If you’d called, we would have come | если бы вы позвонили, мы бы пришли | qo‘ng‘iroq qilganingizda, borgan bo‘lardik
          `,
          b: [
            'Тебе надо было позвонить нам | Bizga qo‘ng‘iroq qilishing kerak edi',
            'You should have called us',
            'must had',
            'Упрёк за прошлое — это should have и третья форма. Must have called значило бы «наверняка звонил». | O‘tgan ish uchun gina should have va uchinchi shakl bilan aytiladi. Must have called «aniq qo‘ng‘iroq qilgan» degani bo‘lardi.',
          ],
          g: [
            [
              'If we had left home earlier, we ___ the bus.',
              ['would have caught', 'will catch', 'had caught', 'have caught'],
              'На автобус уже опоздали, и в главной части нужно would have caught. Had здесь стоит после if. | Avtobus ketib bo‘lgan, asosiy qismda would have caught kerak. Had bu yerda if dan keyin turadi.',
            ],
            [
              'I wish I ___ that message yesterday.',
              ['hadn’t sent', 'haven’t sent', 'don’t send', 'won’t send'],
              'Сообщение ушло вчера, и об этом жалеют: после I wish нужно hadn’t sent. | Xabar kecha ketgan, endi afsus: I wish dan keyin hadn’t sent kerak.',
            ],
          ],
        },
        {
          t: 'Он сказал, она спросила | U aytdi, u so‘radi',
          th: [
            'Когда пересказываешь чужие слова, время обычно сдвигается на шаг назад: am — **was**, will — **would**, can — **could**, have seen — **had seen**. Она говорит: I’m tired. Позже ты расскажешь: **She said she was tired**. | Birovning gapini keyin aytib berganda, zamon odatda bir qadam orqaga suriladi: am — **was**, will — **would**, can — **could**, have seen — **had seen**. U aytadi: I’m tired. Keyin sen bunday deysan: **She said she was tired**.',
            'Вопрос, на который отвечают «да» или «нет», пересказывают с **if** или **whether**, и порядок слов становится обычным: Are you ready? — **He asked if we were ready**. Вместо said часто есть слово точнее: **admit** — признать, **deny** — отрицать, **warn** — предупредить. | So‘roq so‘zi yo‘q savol **if** yoki **whether** bilan aytiladi va so‘zlar oddiy gapdagidek turadi: Are you ready? — **He asked if we were ready**. Said o‘rniga ko‘pincha aniqroq so‘z topiladi: **admit** — tan olmoq, **deny** — inkor qilmoq, **warn** — ogohlantirmoq.',
          ],
          w: `
            complain | жаловаться | shikoyat qilmoq
            deny | отрицать | inkor qilmoq
            warn | предупредить | ogohlantirmoq
            promise | обещать | va’da bermoq
            suggest | предложить | taklif qilmoq
            admit | признать | tan olmoq
            She said she was tired | она сказала, что устала | u charchaganini aytdi
            He asked if we were ready | он спросил, готовы ли мы | u bizdan tayyormisizlar, deb so‘radi
          `,
          b: [
            'Он спросил, готовы ли мы | U bizdan tayyormisizlar, deb so‘radi',
            'He asked if we were ready',
            'did be',
            'После if порядок слов обычный: we were, а не were we. | If dan keyin so‘zlar oddiy gapdagidek turadi: were we emas, we were.',
          ],
          g: [
            [
              'At noon Temur said he ___ hungry, so we had lunch.',
              ['was', 'is', 'be', 'will be'],
              'Тимур сказал I’m hungry, в пересказе am становится was. | Temur I’m hungry degan, keyin aytib berganda am o‘rniga was keladi.',
            ],
            [
              'They promised they ___ help us, but nobody came.',
              ['would', 'will', 'have', 'are'],
              'Обещание звучало как We will help. В пересказе will становится would. | Va’da We will help edi. Aytib berilganda will o‘rniga would keladi.',
            ],
          ],
        },
        {
          t: 'Делается, сделано, сделают за нас | Qilinyapti, qilingan, bizga qilib berishadi',
          th: [
            'Страдательный залог есть почти в каждом времени: меняется только **be**. Мост красят прямо сейчас: **The bridge is being painted**. Дом уже продан: **The house has been sold**. К полудню всё будет готово: **It will have been done by noon**. Третья форма при этом не меняется. | Majhul nisbat deyarli har bir zamonda bor, faqat **be** o‘zgaradi. Ko‘prikni ayni hozir bo‘yashyapti: **The bridge is being painted**. Uy sotildi: **The house has been sold**. Tushgacha hammasi tayyor bo‘ladi: **It will have been done by noon**. Oxiridagi uchinchi shakl esa hech qachon o‘zgarmaydi.',
            'Если работу для тебя делает мастер, говори **have** или **get**, потом вещь, потом третью форму: **We had the roof repaired** — нам починили крышу. Порядок важен: **We had repaired the roof** — мы починили её своими руками. | Ishni senga usta qilib bersa, **have** yoki **get**, keyin narsa, keyin uchinchi shakl keladi: **We had the roof repaired** — tomni ustaga tuzattirdik. Tartib muhim: **We had repaired the roof** esa tomni o‘zimiz tuzatganimizni bildiradi.',
          ],
          w: `
            The bridge is being painted | мост сейчас красят | ko‘prik bo‘yalyapti
            The house has been sold | дом уже продан | uy sotildi
            We had the roof repaired | нам починили крышу | tomni ustaga tuzattirdik
            It will have been done by noon | к полудню это будет сделано | bu tushgacha tayyor bo‘ladi
            She’s having her hair cut | её сейчас стригут | u sochini oldiryapti
            deliver | доставить | yetkazib bermoq
            check | проверить | tekshirmoq
            replace | заменить | almashtirmoq
          `,
          b: [
            'Мастера починили нам крышу | Tomni ustaga tuzattirdik',
            'We had the roof repaired',
            'did repair',
            'Чинили мастера, поэтому сначала had, потом the roof и только потом repaired. | Tomni usta tuzatgan, shuning uchun avval had, keyin the roof, oxirida repaired.',
          ],
          g: [
            [
              'You can’t use the printer: it ___ right now.',
              ['is being repaired', 'is repairing', 'has been repaired', 'repairs'],
              'Принтер чинят в эту минуту: is being repaired. Is repairing значило бы, что он чинит что-то. | Printerni ayni hozir tuzatishyapti: is being repaired. Is repairing desak, printerning o‘zi nimadir tuzatayotgan bo‘ladi.',
            ],
            [
              'I can’t fix this watch, so I’ll ___ it repaired in town.',
              ['have', 'make', 'do', 'let'],
              'Часы починит мастер: have, потом вещь и третья форма. | Soatni usta tuzatadi: have, keyin narsa va uchinchi shakl.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Учёба, работа, общество | O‘qish, ish, jamiyat',
      l: [
        {
          t: 'Маленькое слово меняет всё: фразовые глаголы | Kichik so‘z hammasini o‘zgartiradi: frazali fe’llar',
          th: [
            'Give — дать, up — вверх, а **give up** — сдаться. Такие пары запоминают целиком: **call off** — отменить, **put off** — отложить, **find out** — узнать, **look after** — присматривать. | Give — bermoq, up — tepaga, **give up** esa taslim bo‘lmoq. Bunday juftliklarni butunligicha yodlab ol: **call off** — bekor qilmoq, **put off** — keyinga surmoq, **find out** — bilib olmoq, **look after** — qarab turmoq.',
            'Некоторые пары можно разделить, и тогда it, him, them встают в середину: **put it off** — отложить это, **call it off** — отменить это. Другие не делятся: **look after him**, а не «look him after». | Ba’zi juftliklar ajraladi, unda it, him, them o‘rtaga tushadi: **put it off** — buni keyinga surmoq, **call it off** — buni bekor qilmoq. Ba’zilari ajralmaydi: «look him after» emas, **look after him**.',
          ],
          w: `
            look after | присматривать | qarab turmoq
            call off | отменить | bekor qilmoq
            put off | отложить | keyinga surmoq
            find out | узнать | bilib olmoq
            give up | сдаться | taslim bo‘lmoq
            get along with | ладить с кем-то | kimdir bilan chiqishmoq
            run out of | остаться без чего-то | nimasidir tugab qolmoq
            turn down | отклонить, убавить звук | rad etmoq, ovozini pasaytirmoq
          `,
          b: [
            'Не сдавайся | Taslim bo‘lma',
            'Do not give up',
            'off giving',
            'Сдаться — give up, а запрет начинается с do not. | Taslim bo‘lmoq — give up, «qilma» degan gap esa do not bilan boshlanadi.',
          ],
          g: [
            [
              'They ___ off the concert because the singer was ill.',
              ['called', 'found', 'looked', 'gave'],
              'Концерт отменили: call off. | Konsert bekor qilindi: call off.',
            ],
            [
              'Can you ___ after my cat while I’m away?',
              ['look', 'find', 'give', 'put'],
              'За кошкой нужно присмотреть: look after. | Mushukka qarab turish kerak: look after.',
            ],
          ],
        },
        {
          t: 'Слова-мостики: although, despite, therefore | Bog‘lovchi so‘zlar: although, despite, therefore',
          th: [
            'Погода плохая, а прогулка удалась. Связать это можно двумя способами. После **despite** идёт существительное или глагол с -ing: **despite the rain**. После **although** — целое предложение: **although it was raining**. Слово of после despite не ставят. | Havo yomon, sayr esa yaxshi o‘tdi. Buni ikki xil bog‘lasa bo‘ladi. **Despite** dan keyin ot yoki -ing olgan fe’l keladi: **despite the rain**. **Although** dan keyin esa butun gap: **although it was raining**. Despite dan keyin of qo‘yilmaydi.',
            '**However** («однако») возражает, **therefore** («поэтому») делает вывод, **moreover** («более того») добавляет. Эти слова начинают новую мысль после точки или точки с запятой, а за ними стоит запятая: **It was late; however, nobody left**. | **However** («biroq») e’tiroz bildiradi, **therefore** («shuning uchun») xulosa chiqaradi, **moreover** («buning ustiga») yana bir dalil qo‘shadi. Ular nuqta yoki nuqtali verguldan keyin yangi fikrni boshlaydi, o‘zidan keyin vergul keladi: **It was late; however, nobody left**.',
          ],
          w: `
            moreover | более того | buning ustiga
            although | хотя | garchi
            despite | несмотря на | -ga qaramay
            therefore | поэтому | shuning uchun
            however | однако | biroq
            as a result | в результате | natijada
            instead of | вместо | o‘rniga
            whereas | тогда как | esa, holbuki
          `,
          b: [
            'Несмотря на дождь, мы чудесно провели день | Yomg‘irga qaramay, kunni ajoyib o‘tkazdik',
            'Despite the rain we had a wonderful day',
            'although of',
            'Перед the rain нужно despite, и никакого of. Although просит целое предложение. | The rain oldida despite kerak, of esa ortiqcha. Although dan keyin butun gap keladi.',
          ],
          g: [
            [
              '___ it was late, the shop was still open.',
              ['Although', 'Despite', 'However', 'Therefore'],
              'Дальше целое предложение it was late, поэтому although. После despite стояло бы существительное. | Keyin butun gap bor: it was late, shuning uchun although. Despite dan keyin ot keladi.',
            ],
            [
              'Nobody bought a ticket; ___, the concert was called off.',
              ['therefore', 'however', 'although', 'despite'],
              'Концерт отменили как раз из-за этого, это вывод: therefore. | Konsert aynan shu sababli bekor qilindi, bu xulosa: therefore.',
            ],
          ],
        },
        {
          t: 'Официальное письмо | Rasmiy xat',
          th: [
            'Если имя получателя неизвестно, начни с **Dear Sir or Madam**, если известно — с фамилии: **Dear Ms Karimova**. Сразу скажи, зачем пишешь: **I am writing to ask about the course**. Тему можно назвать и словами **with regard to** — «по поводу». | Xat kimga borishini bilmasang, **Dear Sir or Madam** deb boshla, bilsang, familiyasini yoz: **Dear Ms Karimova**. Darrov nega yozayotganingni ayt: **I am writing to ask about the course**. Mavzuni **with regard to** («yuzasidan») bilan ham aytsa bo‘ladi.',
            'В конце обычно пишут **I look forward to hearing from you** — буду ждать вашего ответа. Здесь после to стоит глагол с **-ing**. Подпись после Dear Sir or Madam — **Yours faithfully**, а в обычной деловой переписке — **Kind regards**. | Oxirida odatda **I look forward to hearing from you** («javobingizni kutaman») deb yoziladi. Bu to dan keyin fe’l **-ing** oladi. Dear Sir or Madam deb boshlangan xat **Yours faithfully** bilan, oddiy ish xati esa **Kind regards** bilan tugaydi.',
          ],
          w: `
            Dear Sir or Madam | уважаемые дамы и господа | hurmatli xonim yoki janob
            Kind regards | с уважением | hurmat bilan
            I have attached the file | прилагаю файл | faylni ilova qildim
            I am writing to ask | пишу, чтобы узнать | so‘rash uchun yozyapman
            I look forward to hearing from you | буду ждать вашего ответа | javobingizni kutaman
            Yours faithfully | с уважением (если имя неизвестно) | hurmat bilan (ismi noma’lum bo‘lsa)
            with regard to | по поводу | yuzasidan
            We would be grateful if … | мы будем благодарны, если … | …sangiz, minnatdor bo‘lamiz
          `,
          b: [
            'Буду ждать вашего ответа | Javobingizni kutaman',
            'I look forward to hearing from you',
            'hear wait',
            'В look forward to после to стоит глагол с -ing: hearing. | Look forward to dan keyin fe’l -ing oladi: hearing.',
          ],
          g: [
            [
              'I am writing ___ regard to your advertisement.',
              ['with', 'on', 'for', 'by'],
              'Тему письма называет with regard to. | Xat mavzusi with regard to bilan aytiladi.',
            ],
            [
              'We look forward to ___ you at the meeting.',
              ['seeing', 'see', 'saw', 'seen'],
              'После look forward to глагол получает -ing: seeing. | Look forward to dan keyin fe’l -ing oladi: seeing.',
            ],
          ],
        },
        {
          t: 'Технологии и общество | Texnologiya va jamiyat',
          th: [
            'В новостях о технологиях часто говорят о личных данных. **Data leak** — данные попали к чужим. **Surveillance** — за людьми следят, например через камеры. А **privacy** — то, что при этом под угрозой: твоё право на частную жизнь. | Texnologiya yangiliklarida ko‘pincha shaxsiy ma’lumotlar haqida gap boradi. **Data leak** — ma’lumotlar begonalar qo‘liga tushdi. **Surveillance** — odamlarni kuzatishyapti, masalan, kameralar orqali. **Privacy** esa shunda xavf ostida qoladigan narsa: shaxsiy hayotning daxlsizligi.',
            'Об обществе: **inequality** — неравенство, **misinformation** — ложные сведения, которые люди пересылают друг другу, **remote work** — удалённая работа. Работать удалённо — **work remotely**, здесь на конце -ly. | Jamiyat haqida: **inequality** — tengsizlik, **misinformation** — odamlar bir-biriga tarqatadigan yolg‘on ma’lumot, **remote work** — masofaviy ish. Masofadan ishlash — **work remotely**, bunda so‘z -ly bilan tugaydi.',
          ],
          w: `
            data leak | утечка данных | ma’lumotlar sizib chiqishi
            inequality | неравенство | tengsizlik
            privacy | частная жизнь | shaxsiy hayot daxlsizligi
            surveillance | слежка | kuzatuv
            misinformation | ложные сведения | yolg‘on ma’lumot
            remote work | удалённая работа | masofaviy ish
            facial recognition | распознавание лиц | yuzni tanib olish
            sustainable | не вредящий природе | tabiatga zarar yetkazmaydigan
          `,
          b: [
            'Многие люди работают удалённо | Ko‘p odam masofadan ishlaydi',
            'Many people work remotely',
            'much works',
            'Людей можно посчитать, поэтому many, а people — это «они»: work. | Odamlarni sanash mumkin, shuning uchun many; people esa ko‘plik: work.',
          ],
          g: [
            [
              'After the ___, everyone had to change their passwords.',
              ['data leak', 'remote work', 'inequality', 'privacy'],
              'Пароли меняют, когда данные попали к чужим: data leak. | Ma’lumotlar begonalar qo‘liga tushsa, parol almashtiriladi: data leak.',
            ],
            [
              'There are cameras on every corner. Some call it safety, others call it ___.',
              ['surveillance', 'misinformation', 'inequality', 'privacy'],
              'Камеры следят за людьми, это surveillance. Privacy они как раз отнимают. | Kameralar odamlarni kuzatadi, bu surveillance. Privacy esa shunda yo‘qoladi.',
            ],
          ],
        },
        {
          t: 'Догадки о прошлом: must have, can’t have | O‘tmish haqida taxmin: must have, can’t have',
          th: [
            'Никто не видел, как всё было, но следы говорят. Если сомнений почти нет, скажи **must have** и третью форму: **They must have left** — они наверняка ушли. Если просто возможно — **might have**. О том, что сейчас, говорят **must be**: **They must be at home**. | Qanday bo‘lganini hech kim ko‘rmagan, lekin izlar aytib turibdi. Deyarli shubha bo‘lmasa, **must have** va uchinchi shaklni ishlat: **They must have left** — ular aniq ketgan. Shunchaki ehtimol bo‘lsa — **might have**. Hozirgi holat **must be** bilan aytiladi: **They must be at home**.',
            'Обратное к must have — не mustn’t have, а **can’t have**: **They can’t have left** — не может быть, чтобы они ушли. **Could have** напоминает об упущенном случае и часто звучит упрёком: **You could have told me!** — могли бы мне и сказать! | Must have ning teskarisi mustn’t have emas, **can’t have**: **They can’t have left** — ular ketgan bo‘lishi mumkin emas. **Could have** qo‘ldan chiqqan imkonni eslatadi va ko‘pincha gina bo‘lib eshitiladi: **You could have told me!** — menga aytsangiz bo‘lardi-ku!',
          ],
          w: `
            They might have left | возможно, они ушли | balki ular ketgandir
            They must be at home | они наверняка дома | ular aniq uyda
            They must have left | они наверняка ушли | ular aniq ketgan
            They can’t have left | не может быть, чтобы они ушли | ular ketgan bo‘lishi mumkin emas
            You could have told me | могли бы мне и сказать | menga aytsangiz bo‘lardi
            likely | вероятный | ehtimoli katta
            guess | догадка, догадываться | taxmin, taxmin qilmoq
            I doubt it | сомневаюсь | bunga shubham bor
          `,
          b: [
            'Возможно, они забыли | Balki ular unutgandir',
            'They might have forgotten',
            'must had',
            'Это только догадка, поэтому might have. Must have forgotten значило бы «наверняка забыли». | Bu faqat taxmin, shuning uchun might have. Must have forgotten «aniq unutgan» degani bo‘lardi.',
          ],
          g: [
            [
              'The lights are off and the car is gone. They ___ have left.',
              ['must', 'can’t', 'mustn’t', 'can'],
              'Света и машины нет, сомнений почти не осталось: must have left. | Chiroq o‘chiq, mashina yo‘q, deyarli shubha qolmadi: must have left.',
            ],
            [
              'She ___ have seen us yesterday: she was in another city.',
              ['can’t', 'must', 'mustn’t', 'might'],
              'Из другого города нас не увидеть, это невозможно: can’t have seen. | Boshqa shahardan turib bizni ko‘rib bo‘lmaydi, buning iloji yo‘q: can’t have seen.',
            ],
          ],
          q: [
            [
              'Друг уверен: «She must have known». Как возразить, что она точно не знала? | Do‘sting ishonch bilan aytdi: «She must have known». U bilgan bo‘lishi mumkin emas, deb qanday e’tiroz bildirasan?',
              ['She can’t have known', 'She mustn’t have known', 'She needn’t have known', 'She shouldn’t have known'],
              'Обратное к must have — can’t have. Shouldn’t have значило бы, что знать ей не следовало. | Must have ning teskarisi — can’t have. Shouldn’t have desak, u bilmasligi kerak edi degan ma’no chiqadi.',
            ],
          ],
          tf: [
            [
              'Гость приехал без предупреждения. Фраза «You could have called» подойдёт, чтобы его упрекнуть. | Mehmon ogohlantirmasdan keldi. «You could have called» deb unga gina qilsa bo‘ladi.',
              true,
              'Позвонить было можно, но звонка не было: could have called звучит как упрёк. | Qo‘ng‘iroq qilish mumkin edi, lekin qilmadi: could have called gina bo‘lib eshitiladi.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
