/*
 * Russian- and Uzbek-speaking learners get a set of English lessons here, held as one constant
 * object with no logic of its own. The data nests from units to lessons, and a lesson puts its
 * theory and word list before the exercises that draw on them. Text for the learner is one string
 * with the Russian half first, then " | ", then the Uzbek half, so a stray pipe inside either half
 * would blur the split. Word rows use the same separator for three columns: English, Russian,
 * Uzbek. The type import is erased on compilation, so the module loads nothing at run time.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * In every `g` and `q` entry the right option comes first: for "at this bank ___ 2018" that is
 * "since", ahead of "for", "from" and "ago", and the closing explanation argues for it. Keep that
 * order when editing options. In `b`, the third string holds words absent from the English
 * sentence before it, as "has eat" is beside "They have just eaten". Each `w` template literal
 * keeps its line breaks and indentation, so its first and last lines are blank and rows start with
 * spaces. Typographic apostrophes matter too: a straight one would end a single-quoted string.
 */
const level: LadderLevel = {
  track: 'english',
  units: [
    {
      t: 'Опыт и обязанности | Tajriba va majburiyat',
      l: [
        {
          t: 'Бывало ли такое: have been, have tried | Hech shunday bo‘lganmi: have been, have tried',
          th: [
            'О том, что уже случалось в жизни, рассказывают с **have** и третьей формой глагола: **We have been to Samarkand** — мы бывали в Самарканде. С he, she, it вместо have говорят **has**. Когда это было, не уточняют. У обычных глаголов третья форма кончается на **-ed**, особые запоминают: be — **been**, eat — **eaten**, see — **seen**. | Hayotda nimalar bo‘lganini **have** va fe’lning uchinchi shakli bilan aytasan: **We have been to Samarkand** — biz Samarqandda bo‘lganmiz. He, she, it bilan have o‘rniga **has** keladi. Qachon bo‘lgani aytilmaydi. Oddiy fe’llarning uchinchi shakli **-ed** bilan tugaydi, qolganlarini yodlab ol: be — **been**, eat — **eaten**, see — **seen**.',
            'У маленьких слов своё место. **Ever** («когда-нибудь») живёт в вопросе: **Have you ever seen snow?** А **never**, **already** и **just** стоят сразу после have: **I have never seen snow**. Слово **yet** ждёт в конце: в вопросе это «уже», в отрицании — «ещё»: **Has she called yet? She hasn’t called yet**. | Kichik so‘zlarning o‘z joyi bor. **Ever** («biror marta») savolda keladi: **Have you ever seen snow?** **Never**, **already** va **just** esa have so‘zidan keyin turadi: **I have never seen snow**. **Yet** gap oxirida keladi va savolda ham, inkorda ham ish shu paytgacha bo‘lgan-bo‘lmaganini bildiradi: **Has she called yet? She hasn’t called yet**.',
          ],
          w: `
            recently | недавно | yaqinda (bo‘lib o‘tgan)
            never | никогда | hech qachon
            just | только что | hozirgina
            already | уже | allaqachon
            ever | когда-нибудь | biror marta
            yet | уже (в вопросе), ещё (в отрицании) | shu paytgacha, hali
            We’ve been to Samarkand | мы бывали в Самарканде | biz Samarqandda bo‘lganmiz
            Have you ever tried plov? | вы когда-нибудь пробовали плов? | hech palov yeb ko‘rganmisiz?
          `,
          b: [
            'Они только что поели | Ular hozirgina ovqatlanishdi',
            'They have just eaten',
            'has eat',
            'Слово just стоит между have и третьей формой глагола. | Just so‘zi have bilan fe’lning uchinchi shakli orasida turadi.',
          ],
          g: [
            [
              'My grandmother has ___ flown on a plane, but she wants to try.',
              ['never', 'ever', 'yet', 'ago'],
              'Бабушка хочет попробовать, значит, ещё ни разу не летала: never. Слово ever живёт в вопросах. | Buvim uchib ko‘rmoqchi, demak, hali biror marta uchmagan: never. Ever esa savolda ishlatiladi.',
            ],
            [
              'Have you finished your homework ___?',
              ['yet', 'never', 'just', 'ever'],
              'В конце вопроса стоит yet: «уже закончено?» Just и ever стоят перед глаголом. | Savol oxirida yet turadi: «shu paytgacha tugatdingmi?» Just va ever fe’ldan oldin keladi.',
            ],
          ],
        },
        {
          t: 'Как долго: for и since | Qanchadan beri: for va since',
          th: [
            'Если дело началось раньше и длится до сих пор, снова нужен **have** с третьей формой. **For** говорит, сколько времени прошло: **for ten years** — десять лет. **Since** называет, с какого момента: **since Monday** — с понедельника. Спрашивают так: **How long have you lived here?** — сколько вы здесь живёте? | Ish ilgari boshlanib, hozir ham davom etayotgan bo‘lsa, yana **have** va uchinchi shakl kerak. **For** qancha vaqt o‘tganini aytadi: **for ten years** — o‘n yildan beri. **Since** qachondan boshlanganini aytadi: **since Monday** — dushanbadan beri. Savoli shunday: **How long have you lived here?** — bu yerda qanchadan beri yashaysiz?',
            'Если названо время, которое уже прошло (yesterday, last week, in 2019), have не подходит. Нужно простое прошедшее: **They moved here in 2019** — они переехали сюда в 2019 году. | O‘tib ketgan vaqt aytilgan bo‘lsa (yesterday, last week, in 2019), have to‘g‘ri kelmaydi. Bunda oddiy o‘tgan zamon kerak: **They moved here in 2019** — ular bu yerga 2019-yilda ko‘chib kelishgan.',
          ],
          w: `
            for two weeks | две недели | ikki haftadan beri
            since childhood | с детства | bolalikdan beri
            since Monday | с понедельника | dushanbadan beri
            for ages | целую вечность | juda ko‘pdan beri
            how long | как долго | qancha vaqt
            We’ve lived here for ten years | мы живём здесь десять лет | biz bu yerda o‘n yildan beri yashaymiz
            We haven’t seen each other since May | мы не виделись с мая | may oyidan beri ko‘rishmadik
            They moved here in 2019 | они переехали сюда в 2019 году | ular bu yerga 2019-yilda ko‘chib kelishgan
          `,
          b: [
            'Мы знаем его с детства | Biz uni bolalikdan beri bilamiz',
            'We have known him since childhood',
            'knew for',
            'Знаем до сих пор, поэтому have known, а начало называет since. | Hozir ham bilamiz, shuning uchun have known, boshlangan payti esa since bilan aytiladi.',
          ],
          g: [
            [
              'She has worked at this bank ___ 2018.',
              ['since', 'for', 'from', 'ago'],
              '2018 год — это начало, поэтому since. For стояло бы перед сроком: for many years. | 2018-yil — ish boshlangan payt, shuning uchun since. For muddatdan oldin keladi: for many years.',
            ],
            [
              'We have been friends ___ a long time.',
              ['for', 'since', 'ago', 'during'],
              'A long time — это срок, а не начало, поэтому for. | A long time — boshlanish payti emas, muddat, shuning uchun for.',
            ],
          ],
          tf: [
            [
              'Предложение «We have visited my aunt yesterday» составлено правильно. | «We have visited my aunt yesterday» — to‘g‘ri tuzilgan gap.',
              false,
              'Yesterday — время, которое прошло, поэтому have лишнее: We visited my aunt yesterday. | Yesterday — o‘tib ketgan vaqt, shuning uchun have ortiqcha: We visited my aunt yesterday.',
            ],
          ],
        },
        {
          t: 'Нужно, нельзя, не обязательно | Kerak, mumkin emas, shart emas',
          th: [
            '**Must** говорят, когда это важно для тебя: **I must call Dad** — мне надо позвонить папе. **Have to** говорят, когда так требуют правила или обстоятельства: **I have to get up at six** — приходится вставать в шесть. А вот отрицания совсем разные: **You mustn’t open it** — открывать нельзя, **You don’t have to open it** — открывать не обязательно. | Ish o‘zing uchun muhim bo‘lsa, **must** de: **I must call Dad** — dadamga qo‘ng‘iroq qilishim kerak. Qoida yoki sharoit majbur qilsa, **have to** de: **I have to get up at six** — soat oltida turishimga to‘g‘ri keladi. Inkorda esa farq katta: **You mustn’t open it** — ochish mumkin emas, **You don’t have to open it** — ochish shart emas.',
            'Разрешают ли что-то, узнают так: **Are we allowed to take photos?** — здесь можно фотографировать? Совет дают словами **ought to** («следует»), а если тянуть опасно — **had better**: **You’d better hurry** — тебе лучше поторопиться. | Ruxsat bor-yo‘qligini shunday so‘raysan: **Are we allowed to take photos?** — bu yerda suratga olsa bo‘ladimi? Maslahatni **ought to** bilan ber. Kechiktirib bo‘lmaydigan ish bo‘lsa, **had better** de: **You’d better hurry** — tezroq bo‘lganing ma’qul.',
          ],
          w: `
            be allowed to | можно (разрешают) | ruxsati bo‘lmoq
            mustn’t | нельзя | mumkin emas
            have to | приходится | majbur bo‘lmoq
            don’t have to | не обязательно | shart emas
            had better | лучше бы | yaxshisi
            must | должен, должна, должны | kerak
            ought to | следует | ma’qul bo‘lardi
            compulsory | обязательный | majburiy
          `,
          b: [
            'Здесь нельзя парковаться | Bu yerga mashina qo‘yish mumkin emas',
            'You must not park here',
            'to parking',
            'Запрет — это must not, и глагол сразу за ним, без to. | Taqiq must not bilan aytiladi, fe’l darrov undan keyin keladi, to kerak emas.',
          ],
          g: [
            [
              'The museum is free today, so you ___ buy a ticket.',
              ['don’t have to', 'mustn’t', 'must', 'ought to'],
              'Сегодня вход бесплатный: купить билет не запрещено, просто незачем, поэтому don’t have to. | Muzey bugun bepul: chipta olish taqiqlanmagan, shunchaki kerak emas, shuning uchun don’t have to.',
            ],
            [
              'You ___ touch those wires: it’s very dangerous!',
              ['mustn’t', 'don’t have to', 'have to', 'had better'],
              'Трогать провода опасно, это запрет: mustn’t. Don’t have to значит только «не обязательно». | Simlarga tegish xavfli, bu taqiq: mustn’t. Don’t have to faqat «shart emas» degani.',
            ],
          ],
        },
        {
          t: 'Если бы да кабы: if, will и would | Agar shunday bo‘lsa: if, will va would',
          th: [
            'Если такое вполне может случиться, после **if** говори о будущем в настоящем времени, а **will** ставь во вторую часть: **If you call, I’ll come** — если позвонишь, я приду. Коротко «если не» — это **unless**: **I won’t come unless you call**. | Chindan ham shunday bo‘lishi mumkin bo‘lsa, **if** dan keyin hozirgi zamonni ishlat, **will** esa ikkinchi qismda keladi: **If you call, I’ll come** — qo‘ng‘iroq qilsang, boraman. «Agar … bo‘lmasa» o‘rniga bitta so‘z yetadi, **unless**: **I won’t come unless you call** — qo‘ng‘iroq qilmasang, bormayman.',
            'Если это только мечта, после **if** идёт прошедшее время, а во второй части — **would**: **If we had a car, we would drive to the sea** — была бы у нас машина, мы бы поехали на море. Совет начинают с **If I were you** — «на твоём месте»: здесь говорят were, хотя речь обо мне. | Bu faqat orzu bo‘lsa, **if** dan keyin o‘tgan zamon, ikkinchi qismda **would** keladi: **If we had a car, we would drive to the sea** — mashinamiz bo‘lsa edi, dengizga borardik. Maslahatni **If I were you** («sening o‘rningda bo‘lsam») bilan boshla: gap men haqimda bo‘lsa ham, were deyiladi.',
          ],
          w: `
            even if | даже если | hatto … bo‘lsa ham
            if | если | agar
            unless | если не | agar … bo‘lmasa
            as long as | при условии, что | sharti bilan
            otherwise | иначе | aks holda
            We would help you | мы бы вам помогли | biz sizga yordam berardik
            If I were you | на твоём месте | sening o‘rningda bo‘lsam
            It depends on the weather | это зависит от погоды | bu ob-havoga bog‘liq
          `,
          b: [
            'На твоём месте я бы подождал(а) | Sening o‘rningda bo‘lsam, kutardim',
            'If I were you I would wait',
            'am will',
            'Это лишь воображаемое положение: после if стоит were, во второй части — would. | Bu xayoliy holat: if dan keyin were, ikkinchi qismda would.',
          ],
          g: [
            [
              'If the bus ___ late, I will call you.',
              ['is', 'will be', 'would be', 'be'],
              'После if о будущем говорят в настоящем времени: is. Will уже стоит во второй части. | If dan keyin kelajak hozirgi zamonda aytiladi: is. Will ikkinchi qismda turibdi.',
            ],
            [
              'If I ___ more free time, I would learn to swim.',
              ['had', 'have', 'would have', 'will have'],
              'Времени на самом деле нет, это мечта: после if прошедшее had. | Aslida vaqt yo‘q, bu orzu: if dan keyin o‘tgan zamon, had.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Работа и мнения | Ish va fikrlar',
      l: [
        {
          t: 'Работа и карьера | Ish va martaba',
          th: [
            'Ищешь работу? Сначала откликнись на вакансию: **apply for a job**. Потом тебя позовут на собеседование, **job interview**, и спросят про опыт, **experience**, и навыки, **skills**: что ты умеешь. Опыт не считают штуками, поэтому без -s: **a lot of experience**. | Ishga kirish uchun avval ariza topshirasan: **apply for a job**. Keyin suhbatga (**job interview**) chaqirishadi. U yerda tajribang (**experience**) va ko‘nikmalaring (**skills**) haqida so‘rashadi. Tajriba donalab sanalmaydi, shuning uchun -s olmaydi: **a lot of experience**.',
            'Работа на полный день — **full-time**, на часть дня — **part-time**: **He works part-time** — он работает неполный день. Срок, к которому всё должно быть готово, называется **deadline**: **The deadline is Friday** — сдать надо не позже пятницы. | To‘liq kunlik ish — **full-time**, kunning bir qismini oladigan ish — **part-time**: **He works part-time** — u yarim kun ishlaydi. Ishni topshirishning oxirgi muddati **deadline** deyiladi: **The deadline is Friday** — juma kunidan kechikmay topshirish kerak.',
          ],
          w: `
            colleague | коллега | hamkasb
            skill | навык | ko‘nikma
            salary | зарплата | maosh
            deadline | крайний срок | oxirgi muddat
            experience | опыт | tajriba
            full-time | на полный день | to‘liq kunlik
            part-time | на неполный день | yarim kunlik
            apply for a job | откликнуться на вакансию | ishga ariza topshirmoq
          `,
          b: [
            'Она откликнулась на эту вакансию | U shu ishga ariza topshirdi',
            'She applied for the job',
            'on apply',
            '«На вакансию» здесь не on, а for: apply for a job. | Apply dan keyin for keladi, qaysi ish ekani undan so‘ng aytiladi.',
          ],
          g: [
            [
              'They asked about my experience at the job ___.',
              ['interview', 'deadline', 'salary', 'skill'],
              'Об опыте спрашивают на собеседовании: job interview. | Tajriba haqida ishga kirish suhbatida so‘rashadi: job interview.',
            ],
            [
              'Lola studies all day, so she has a ___ job: two hours every evening.',
              ['part-time', 'full-time', 'free-time', 'last-time'],
              'Два часа вечером — это неполный день: part-time. | Kechqurun ikki soat — bu butun kun emas: part-time.',
            ],
          ],
        },
        {
          t: 'Что ты об этом думаешь? | Sen bu haqda nima deysan?',
          th: [
            'Своё мнение начинают словами **In my opinion** или просто **I think**. Если хочется сказать прямо, начни с **To be honest** — «честно говоря», а если нет полной уверенности — с **As far as I know** — «насколько я знаю». | Fikringni **In my opinion** yoki oddiygina **I think** bilan boshla. Ochiq gapirmoqchi bo‘lsang, **To be honest** («ochig‘ini aytsam»), aniq bilmasang, **As far as I know** («bilishimcha») de.',
            'Спорить можно мягко: сначала покажи, что мысль понятна, а потом возрази: **I see your point, but it’s too expensive** — понимаю тебя, но это слишком дорого. Две стороны вопроса взвешивают так: **On the one hand … On the other hand …** | E’tirozni yumshoq aytsa bo‘ladi: avval suhbatdoshingni tushunganingni bildir, keyin o‘z fikringni ayt: **I see your point, but it’s too expensive** — seni tushunaman, lekin bu haddan tashqari qimmat. Ikki tomonni taqqoslasang, shunday de: **On the one hand … On the other hand …**',
          ],
          w: `
            on the other hand | с другой стороны | ikkinchi tomondan
            in my opinion | по моему мнению | mening fikrimcha
            to be honest | честно говоря | ochig‘ini aytsam
            on the one hand | с одной стороны | bir tomondan
            as far as I know | насколько я знаю | bilishimcha
            I agree with you | я того же мнения | fikringga qo‘shilaman
            I see your point, but … | я тебя понимаю, но … | seni tushunaman, lekin …
            I don’t think so | мне так не кажется | unday deb o‘ylamayman
          `,
          b: [
            'По моему мнению, этот фильм слишком длинный | Mening fikrimcha, bu film haddan tashqari uzun',
            'In my opinion this film is too long',
            'I are',
            'Мнение начинается с in my opinion, дальше обычный порядок слов. | Fikr in my opinion bilan boshlanadi, keyin oddiy gap keladi.',
          ],
          g: [
            [
              '___ the one hand, the flat is cheap. On the other hand, it’s far from the city.',
              ['On', 'In', 'From', 'With'],
              '«С одной стороны» — on the one hand: здесь всегда on. | Masalaning bir tomoni on the one hand bilan aytiladi: bunda doim on turadi.',
            ],
            [
              'I see your point, ___ I don’t agree.',
              ['but', 'so', 'because', 'or'],
              'Мысль понятна, но согласия нет: эти половины соединяет but. | Fikr tushunarli, lekin rozi emasman: bu ikki qismni but bog‘laydi.',
            ],
          ],
        },
        {
          t: 'Важно что, а не кто: страдательный залог | Kim emas, nima muhim: majhul nisbat',
          th: [
            'У тебя украли телефон, а кто — неизвестно. Тогда начни с телефона: **My phone was stolen**. Это страдательный залог: нужная форма **be** и третья форма глагола. Сейчас — **is** или **are**: **English is spoken here**, раньше — **was** или **were**, потом — **will be**. | Telefoningni o‘g‘irlashdi, lekin kim o‘g‘irlagani noma’lum. Unda gapni «telefonim» so‘zidan boshla: **My phone was stolen**. Bu majhul nisbat: **be** ning kerakli shakli va fe’lning uchinchi shakli. Hozir — **is** yoki **are**: **English is spoken here**, oldin — **was** yoki **were**, keyin — **will be**.',
            'Если важно и то, кто это сделал, добавь **by**: **The song was written by my brother** — песню написал мой брат. Форму be выбирай по тому, что стоит перед ней: одна песня — was, несколько песен — were. | Kim qilgani ham muhim bo‘lsa, **by** qo‘sh: **The song was written by my brother** — qo‘shiqni akam yozgan. Be ning shakli undan oldin turgan so‘zga qarab tanlanadi: qo‘shiq bitta bo‘lsa — was, ko‘p bo‘lsa — were.',
          ],
          w: `
            written | написанный | yozilgan
            sold | проданный | sotilgan
            built | построенный | qurilgan
            stolen | украденный | o‘g‘irlangan
            made | сделанный | yasalgan
            English is spoken here | здесь говорят по-английски | bu yerda inglizcha gaplashishadi
            My phone was stolen | у меня украли телефон | telefonimni o‘g‘irlab ketishdi
            The results will be announced tomorrow | результаты объявят завтра | natijalar ertaga e’lon qilinadi
          `,
          b: [
            'Результаты объявят завтра | Natijalar ertaga e’lon qilinadi',
            'The results will be announced tomorrow',
            'announce have',
            'Результаты сами ничего не объявляют: will be и третья форма глагола. | Natijalar o‘zini o‘zi e’lon qilmaydi: will be va fe’lning uchinchi shakli.',
          ],
          g: [
            [
              'Dynamite ___ by Alfred Nobel in 1867.',
              ['was invented', 'invented', 'is invented', 'was inventing'],
              'Динамит изобрели, и было это в прошлом: was invented. | Dinamit ixtiro qilingan, bu o‘tmishda bo‘lgan: was invented.',
            ],
            [
              'These carpets ___ made by hand.',
              ['are', 'is', 'have', 'be'],
              'Ковров несколько, поэтому are made. Have made значило бы, что ковры сами что-то сделали. | Gilamlar ko‘p, shuning uchun are made. Have made desak, gilamlarning o‘zi nimadir yasagan bo‘lardi.',
            ],
          ],
        },
        {
          t: 'Тот самый человек: who, which, where | O‘sha odam: who, which, where',
          th: [
            'Чтобы было ясно, о ком или о чём речь, добавь пояснение. О людях — **who**: **the man who called** — человек, который звонил. О вещах — **which**: **the shop which sells bread**. Слово **that** подходит и людям, и вещам. | Kim yoki nima haqida gapirayotganing aniq bo‘lishi uchun izoh qo‘sh. Odamga — **who**: **the man who called** — qo‘ng‘iroq qilgan odam. Narsaga — **which**: **the shop which sells bread** — non sotadigan do‘kon. **That** odamga ham, narsaga ham mos keladi.',
            'О месте, где что-то происходит, говори **where**: **the café where we met** — кафе, где мы встретились. Чьё это, показывает **whose**: **the boy whose phone rang** — мальчик, у которого зазвонил телефон. Лишнего he или it не нужно: не «the key that we lost it». | Biror ish bo‘lgan joyni **where** bilan ayt: **the café where we met** — biz uchrashgan kafe. Narsa kimniki ekanini **whose** ko‘rsatadi: **the boy whose phone rang** — telefoni jiringlagan bola. Ortiqcha he yoki it qo‘shma: «the key that we lost it» deyilmaydi.',
          ],
          w: `
            the boy whose phone rang | мальчик, у которого зазвонил телефон | telefoni jiringlagan bola
            the key that we lost | ключ, который мы потеряли | biz yo‘qotgan kalit
            the café where we met | кафе, где мы встретились | biz uchrashgan kafe
            the shop which sells bread | магазин, который торгует хлебом | non sotadigan do‘kon
            the man who called | человек, который звонил | qo‘ng‘iroq qilgan odam
            who | который (о людях) | -gan, -digan (odam haqida)
            which | который (о вещах) | -gan, -digan (narsa haqida)
            whose | у которого, чей | kimning
          `,
          b: [
            'Мальчику, который победил, всего десять лет | G‘olib bo‘lgan bola bor-yo‘g‘i o‘n yoshda',
            'The boy who won is only ten',
            'which where',
            'Мальчик — человек, поэтому who; пояснение стоит сразу после boy. | Bola — odam, shuning uchun who; izoh boy so‘zidan keyin darrov keladi.',
          ],
          g: [
            [
              'I know a girl ___ speaks five languages.',
              ['who', 'which', 'where', 'whose'],
              'Девушка — человек, и говорит она: who. Whose показало бы, что ей принадлежит. | Qiz — odam, gapiradigan ham u: who. Whose bo‘lsa, keyin qizning nimasidir aytilardi.',
            ],
            [
              'This is the house ___ my father was born.',
              ['where', 'which', 'who', 'whose'],
              'В этом доме родился папа: речь о месте, поэтому where. | Otam shu uyda tug‘ilgan. Biror ish bo‘lgan joy where bilan aytiladi.',
            ],
          ],
        },
        {
          t: 'Раньше было иначе: used to | Ilgari boshqacha edi: used to',
          th: [
            'Раньше было, а теперь нет — это **used to**: **They used to have a dog** — раньше у них была собака. После did буква -d пропадает: **They didn’t use to have a dog. Did they use to have a dog?** О том, что повторялось, можно сказать и **would**: **Every evening Grandma would tell us stories** — каждый вечер бабушка рассказывала нам сказки. | Ilgari bo‘lgan, hozir yo‘q narsani **used to** bilan ayt: **They used to have a dog** — ilgari ularning iti bor edi. Did kelganda -d tushib qoladi: **They didn’t use to have a dog. Did they use to have a dog?** Takrorlanib turgan ishni **would** bilan ham aytsa bo‘ladi: **Every evening Grandma would tell us stories** — har oqshom buvim bizga ertak aytib berardi.',
            'Не спутай с **be used to** — «привыкнуть»: это о том, что привычно сейчас. Дальше идёт существительное или глагол с **-ing**: **We’re used to noise** — мы привыкли к шуму, **We’re used to working at night** — мы привыкли работать по ночам. Привыкать — **get used to**. | **Used to** ni **be used to** («o‘rganib qolgan») bilan adashtirma: ikkinchisi nimaga o‘rganganingni aytadi. Undan keyin narsa nomi yoki **-ing** olgan fe’l keladi: **We’re used to noise** — biz shovqinga o‘rganganmiz, **We’re used to working at night** — biz kechasi ishlashga o‘rganganmiz. O‘rgana boshlash — **get used to**.',
          ],
          w: `
            We didn’t use to argue | раньше мы не ссорились | ilgari biz janjallashmasdik
            We used to be friends | раньше мы дружили | ilgari biz do‘st edik
            We’re used to noise | мы привыкли к шуму | biz shovqinga o‘rganganmiz
            We used to live here | раньше мы здесь жили | ilgari biz shu yerda yashardik
            We’re getting used to it | мы к этому привыкаем | biz bunga o‘rganyapmiz
            as a child | в детстве | bolalikda
            in those days | в те времена | o‘sha paytlarda
            every summer | каждое лето | har yozda
          `,
          b: [
            'Раньше она не любила чай | U ilgari choyni yoqtirmasdi',
            'She didn’t use to like tea',
            'used liked',
            'Прошлое уже показывает didn’t, поэтому use без -d. | O‘tgan zamonni didn’t ko‘rsatib turibdi, shuning uchun use -d olmaydi.',
          ],
          g: [
            [
              'When we were little, Grandpa ___ take us fishing every Sunday.',
              ['would', 'will', 'used', 'has'],
              'Рыбалка повторялась каждое воскресенье: would take. После used не хватает to. | Baliq ovi har yakshanba takrorlangan: would take. Used bo‘lishi uchun to yetishmaydi.',
            ],
            [
              'She is a nurse, so she is used to ___ up early.',
              ['getting', 'get', 'got', 'gets'],
              'Is used to — «привыкла», дальше глагол с -ing: getting. | Is used to — «o‘rganib qolgan», undan keyin fe’l -ing oladi: getting.',
            ],
          ],
          q: [
            [
              'Как сказать «раньше мы жили в деревне»? | «Ilgari biz qishloqda yashardik» qanday aytiladi?',
              ['We used to live in a village', 'We use to live in a village', 'We used to living in a village', 'We are used to live in a village'],
              'О том, что было раньше, говорят used to и глагол в начальной форме: used to live. | Ilgarigi holat used to va asl shakldagi fe’l bilan aytiladi: used to live.',
            ],
          ],
          tf: [
            [
              '«He is used to driving at night» значит, что раньше он ездил ночью, а теперь не ездит. | «He is used to driving at night» gapi u ilgari kechasi mashina haydaganini, hozir esa haydamasligini bildiradi.',
              false,
              'Is used to driving: ему привычно ездить ночью. Про прошлое было бы used to drive. | Is used to driving: u kechasi haydashga o‘rganib qolgan. O‘tmish haqida used to drive deyiladi.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * Importers share this one object, because a module is evaluated once, and `const` fixes only the
 * binding, not the nested arrays. Shuffling an options array in place would therefore show up for
 * each importer and lose the rule that the right answer sits at index 0; copy the array first, or
 * note the answer's text before reordering. The `LadderLevel` annotation on the constant is what
 * checks the literal while compiling. Without it, TypeScript would infer a tuple such as `b` as a
 * plain `string[]` and widen `track` to `string`, so a missing element would go unnoticed here.
 */
export default level;
