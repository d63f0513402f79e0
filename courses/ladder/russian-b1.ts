/*
 * Supplies one stage of a Russian course as plain data, explained in Uzbek and English side by
 * side. Two units hold seven lessons, which start with cases and verb aspect and go on to verbs of
 * motion, conditions, work vocabulary and comparison. A lesson runs from theory to a phrase list,
 * then to a sentence to translate and two gap exercises, and these lean on forms the theory has
 * just introduced. Nothing executes beyond building one object and exporting it, so the rules to
 * keep are conventions inside the strings: the separators, the order of options and the place of
 * the gap.
 */
import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'russian',
  units: [
    {
      t: 'Падежи и вид глагола | Cases and aspect',
      l: [
        {
          t: 'Дательный падеж: кому? | The dative: to whom?',
          th: [
            'O‘zbekcha **-ga** ko‘pincha jo‘nalish kelishigiga (дательный падеж) to‘g‘ri keladi: **Кому?** — kimga? Undosh bilan tugagan so‘z **-у** oladi: брат — **брату**. **-а** o‘rniga **-е** keladi: подруга — **подруге**. Telefon qilish, yordam berish, xat yozish — hammasi kimgadir qaratilgan: **звоню брату, помогаю подруге**. | The dative answers **Кому?**, “to whom?” A noun that ends in a consonant takes **-у**: брат, but **брату**. **-а** turns into **-е**: подруга, but **подруге**. In Russian you call, help and write **to** somebody: **звоню брату, помогаю подруге**.',
            'Ba’zi gaplarda «men» ham shu kelishikda turadi. Yoqtirish: **Мне нравится чай**. Zarurat: **Мне нужен отдых**. Yosh: **Ей тридцать лет**. Olmoshlar: **мне, тебе, ему, ей, нам, вам, им**. | Some sentences put even “I” into the dative. Liking: **Мне нравится чай**. Needing: **Мне нужен отдых**, “I need a rest”. Age: **Ей тридцать лет**. The pronouns are **мне, тебе, ему, ей, нам, вам, им**.',
          ],
          w: `
            Мне нравится этот город | Bu shahar menga yoqadi | I like this city
            Мне нужен совет | Menga maslahat kerak | I need some advice
            Мне двадцать пять лет | Yigirma besh yoshdaman | I’m twenty-five
            Я пишу бабушке | Buvimga xat yozyapman | I’m writing to my grandmother
            Передай привет брату | Akangga salom ayt | Say hello to your brother
            Ему скучно | U zerikyapti | He’s bored
            Дай мне ключ | Kalitni menga ber | Give me the key
            Нам пора | Ketadigan vaqtimiz bo‘ldi | It’s time for us to go
          `,
          b: [
            'Singlingga yordam ber | Help your little sister',
            'Помоги младшей сестре',
            'сестра сестры',
            'Yordam kimga? — сестре: -а o‘rniga -е keladi. | Помоги takes the dative, so -а turns into -е: сестре.',
          ],
          g: [
            ['Вечером я позвоню ___.', ['другу', 'друг', 'друга', 'другом'], 'Kimga telefon qilasan? — другу. | Whom do you ring? Другу, in the dative.'],
            ['___ очень нравится твоя новая причёска.', ['Мне', 'Я', 'Меня', 'Мной'], 'Menga yoqadi — мне нравится. | With нравится, “I” is мне.'],
          ],
        },
        {
          t: 'Творительный падеж: с кем? чем? | The instrumental: with whom? with what?',
          th: [
            'O‘zbekcha «bilan» ruschada ikki xil aytiladi. Hamroh bo‘lsa, **с** kerak: **с братом**. Asbob bo‘lsa, **с** kerak emas: **пишу карандашом** («qalam bilan»). Ikkalasida ham ot vosita kelishigida (творительный падеж) turadi: undosh bilan tugagan so‘z **-ом** oladi, **-а** o‘rniga **-ой** keladi: **с сестрой**. | “With” comes in two kinds. With a companion you need **с**: **с братом**. With a tool you don’t: **пишу карандашом**, “I write with a pencil”. Both take the instrumental: a consonant adds **-ом**, and **-а** turns into **-ой**: **с сестрой**.',
            'Kasb ham shu kelishikda aytiladi: **работать учителем** — o‘qituvchi bo‘lib ishlamoq, **стать учителем** — o‘qituvchi bo‘lmoq. Joy va vaqt ham: **под** («tagida»), **за** («orqasida»), **перед** («oldida, oldin»). | The same case follows “work as” and “become”: **работать учителем, стать учителем**. And some prepositions of place and time want it too: **под** (under), **за** (behind) and **перед** (in front of, before).',
          ],
          w: `
            чай с молоком | sutli choy | tea with milk
            резать ножом | pichoq bilan kesmoq | to cut with a knife
            работать поваром | oshpaz bo‘lib ishlamoq | to work as a cook
            под столом | stol tagida | under the table
            перед уроком | darsdan oldin | before the lesson
            за домом | uy orqasida | behind the house
            стать инженером | muhandis bo‘lmoq | to become an engineer
            Я живу с родителями | Ota-onam bilan yashayman | I live with my parents
          `,
          b: [
            'Meni ularning opasi bilan tanishtir | Introduce me to their older sister',
            'Познакомь меня с их старшей сестрой',
            'сестры сестре',
            'Bu yerda с so‘zidan keyin vosita kelishigi turadi: сестра — с сестрой. | С takes the instrumental here: сестра, but с сестрой.',
          ],
          g: [
            ['Мой брат любит суп с ___.', ['хлебом', 'хлеб', 'хлеба', 'хлебу'], 'Non bilan — с хлебом. | “With bread” is с хлебом.'],
            ['После института Нигора работает ___.', ['врачом', 'врач', 'врача', 'врачу'], 'Kim bo‘lib ishlaydi? — врачом. | What does she work as? Врачом.'],
          ],
        },
        {
          t: 'Вид глагола: делал или сделал? | Aspect: doing or done?',
          th: [
            'Rus fe’llarining ko‘pchiligi juft bo‘ladi. Tugallanmagan tur (несовершенный вид) jarayonni yoki takrorni bildiradi: **Я два часа мыл посуду** — ikki soat idish yuvdim. Savoli — **что делать?** | Russian verbs usually come in pairs. The imperfective shows a process or a habit: **Я два часа мыл посуду**, “I was washing dishes for two hours”. It answers **что делать?**',
            'Tugallangan tur (совершенный вид) natijani bildiradi: **Я вымыл посуду** — idishlar toza. Savoli — **что сделать?** **Весь день, долго, часто** («kun bo‘yi, uzoq, tez-tez») bo‘lsa, tugallanmagan tur kerak, **наконец, уже, к вечеру** («nihoyat, allaqachon, kechga borib») bo‘lsa, ko‘pincha tugallangani. | The perfective shows a result: **Я вымыл посуду**, and now the dishes are clean. It answers **что сделать?** **Весь день, долго** and **часто** (all day, for a long time, often) call for the imperfective; **наконец, уже** and **к вечеру** (at last, already, by evening) mostly for the perfective.',
          ],
          w: `
            читать, прочитать | o‘qimoq, o‘qib chiqmoq | to read, to finish reading
            писать, написать | yozmoq, yozib bo‘lmoq | to write, to finish writing
            делать, сделать | qilmoq, qilib bo‘lmoq | to do, to get done
            готовить, приготовить | pishirmoq, pishirib bo‘lmoq | to cook, to finish cooking
            учить, выучить | yodlamoq, yodlab olmoq | to learn, to learn by heart
            решать, решить | yechmoq, yechib bo‘lmoq | to work on a problem, to solve it
          `,
          b: [
            'Nihoyat Lola alifboni yodlab oldi | At last Lola has learnt the alphabet',
            'Наконец Лола выучила алфавит',
            'учила учит',
            'Natija bor, demak, tugallangan tur kerak: выучила. | There is a result, so you need the perfective: выучила.',
          ],
          g: [
            [
              'Вчера Тимур весь вечер ___ письмо, но так и не закончил.',
              ['писал', 'написал', 'напишет', 'написать'],
              'Ish butun oqshom davom etdi va tugamadi: писал. | It took all evening and wasn’t finished: писал.',
            ],
            [
              'Стол накрыт: к семи часам мы всё ___.',
              ['приготовили', 'готовили', 'готовим', 'готовить'],
              'Yettigacha hammasi tayyor bo‘ldi, natija bor: приготовили. | By seven everything was ready. That is a result: приготовили.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Дорога, работа, выбор | Roads, work, choices',
      l: [
        {
          t: 'Идти или ходить? Ехать или ездить? | On foot or by transport, now or often?',
          th: [
            'O‘zbekcha bitta «bormoq» o‘rniga ruschada to‘rtta fe’l bor. Piyoda — **идти, ходить**, transportda — **ехать, ездить**. Hozir bir tomonga ketayotgan bo‘lsang: **я иду, я еду**. Odatda qatnasang yoki borib-kelsang: **я хожу, я езжу**. | For “to go” Russian has four verbs. On foot: **идти, ходить**. By transport: **ехать, ездить**. If you are on your way now, in one direction, say **я иду** or **я еду**. If you go regularly or there and back, say **я хожу** or **я езжу**.',
            'Transport **на** bilan aytiladi: **на поезде, на машине, на такси**. Savoli — **На чём?** («nimada?»). Piyoda bo‘lsa, **пешком** de. Boshqa shakllar: **ты идёшь, он идёт; ты едешь, он едет; ты ходишь, он ходит; ты ездишь, он ездит**. | Means of transport take **на**: **на поезде, на машине, на такси**. To ask, say **На чём?** “On foot” is **пешком**. More forms: **ты идёшь, он идёт; ты едешь, он едет; ты ходишь, он ходит; ты ездишь, он ездит**.',
          ],
          w: `
            идти | bormoq (hozir piyoda) | to be going (on foot)
            ходить | qatnamoq (piyoda) | to go regularly (on foot)
            ехать | bormoq (hozir transportda) | to be going (by transport)
            ездить | qatnamoq (transportda) | to go regularly (by transport)
            Я иду домой | Uyga ketyapman | I’m walking home
            Он едет в аэропорт | U aeroportga ketyapti | He’s on his way to the airport
            Мы ходим в бассейн | Biz basseynga qatnaymiz | We go to the swimming pool
            Она ездит на метро | U metroda yuradi | She takes the metro
          `,
          b: [
            'Qo‘shnim doim velosipedda yuradi | My neighbour always goes by bicycle',
            'Мой сосед всегда ездит на велосипеде',
            'едет ходит',
            'Velosiped ham transport, «doim» esa ездить fe’lini talab qiladi: он ездит. | A bicycle is transport as well, and “always” calls for ездить: он ездит.',
          ],
          g: [
            [
              'Алло! Я уже близко, ___ пешком от остановки.',
              ['иду', 'хожу', 'еду', 'езжу'],
              'Hozir, piyoda, bir tomonga: иду. | Now, on foot, in one direction: иду.',
            ],
            [
              'Нигора живёт за городом и каждый день ___ на автобусе туда и обратно.',
              ['ездит', 'едет', 'ходит', 'идёт'],
              'Avtobusda, har kuni, borib-keladi: ездит. | By bus, every day, there and back: ездит.',
            ],
          ],
        },
        {
          t: 'Если и если бы | If',
          th: [
            'Chindan bo‘lishi mumkin bo‘lgan shart **если** va kelasi zamon bilan aytiladi: **Если он придёт, я обрадуюсь** — kelsa, xursand bo‘laman. O‘zbekcha **-sa** o‘rnida alohida so‘z turadi. Gapning ikkinchi qismida buyruq ham bo‘lishi mumkin: **Если устанешь, отдохни**. | A condition that may really come true takes **если** and the future: **Если он придёт, я обрадуюсь**, “if he comes, I’ll be glad”. You can go on with a request too: **Если устанешь, отдохни**, “if you get tired, have a rest”.',
            'Shart faqat xayolda bo‘lsa, gapning ikkala qismida ham **бы** turadi, fe’l esa o‘tgan zamonda keladi: **Если бы он пришёл, я бы обрадовался** — kelganida, xursand bo‘lardim. **Бы** o‘zgarmaydi va «bo‘lmoq» fe’lining shakli emas. | If you only imagine it, both halves have **бы** and a past form: **Если бы он пришёл, я бы обрадовался**, “if he came, I’d be glad”. **Бы** never changes and isn’t a form of “to be”.',
          ],
          w: `
            если будет дождь | yomg‘ir yog‘sa | if it rains
            если бы я знал | bilganimda edi | if I had known
            я бы поехал | men borardim | I would go
            я бы отказался | men rad etardim | I would refuse
            было бы хорошо | yaxshi bo‘lardi | it would be nice
            если | agar | if
            тогда | unda | then, in that case
            иначе | aks holda, yo‘qsa | otherwise
          `,
          b: [
            'Yomg‘ir yog‘sa, katta soyabon ol | If it rains, take a big umbrella',
            'Если пойдёт дождь возьми большой зонт',
            'пошёл бы',
            'Bu chindan bo‘lishi mumkin: если va kelasi zamon, бы kerak emas. | It may really happen, so you need если with the future and no бы.',
          ],
          g: [
            [
              'Если бы у меня была машина, я ___ показал тебе горы.',
              ['бы', 'был', 'буду', 'было'],
              'Mashina yo‘q, bu xayol: ikkala qismda ham бы bor. | There is no car. You only imagine it, so both halves have бы.',
            ],
            [
              '___ завтра пойдёт снег, матч отменят.',
              ['Если', 'Чтобы', 'Хотя', 'Или'],
              'Qor yog‘ishi — shart: если. Хотя «garchi» degani. | The snow is a condition: если. Хотя means “although”.',
            ],
          ],
        },
        {
          t: 'Работа и учёба | Work and study',
          th: [
            'Ish izlasang, avval bo‘sh o‘rin topasan (**вакансия**) va rezyume yuborasan (**резюме**). Keyin suhbatga chaqirishadi: bu — **собеседование**. Maosh — **зарплата**. Tajribang bo‘lsa, ayt: **У меня есть опыт**. | Looking for a job, you find a **вакансия**, send a **резюме** and are invited to a **собеседование**, where they get to know you. What you earn is your **зарплата**. If you have experience, say so: **У меня есть опыт**.',
            'Talaba imtihon topshiradi: **сдаёт экзамены**. Yaxshi o‘qisa, stipendiya (**стипендия**) oladi. Keyin ko‘pincha **стажировка** bo‘ladi: ishni joyida o‘rganadi. «O‘tmoq» — **пройти**, undan keyin tushum kelishigi keladi: практика — **пройти практику**. | A student **сдаёт экзамены**, takes exams, and may earn a **стипендия**. Then often comes a **стажировка**, where you learn a job by doing it. To complete one is **пройти**, with the accusative: практика (“work placement”), but **пройти практику**.',
          ],
          w: `
            зарплата | maosh | salary
            стажировка | stajirovka | internship
            стипендия | stipendiya | student grant
            должность | lavozim | position, post
            вакансия | bo‘sh ish o‘rni | job opening
            собеседование | ishga qabul suhbati | job interview
            опыт | tajriba | experience
            экзамен | imtihon | exam
          `,
          b: [
            'Uning (ayol) katta ish tajribasi bor | She has a lot of work experience',
            'У неё большой опыт работы',
            'опыта работу',
            'Bor narsa bosh kelishikda turadi: опыт. Qanday tajriba? — работы. | What she has stays in its basic form: опыт. What kind of experience? Работы.',
          ],
          g: [
            [
              'Завтра у меня ___ в банке: хочу там работать.',
              ['собеседование', 'зарплата', 'каникулы', 'увольнение'],
              'Ishga olishdan oldin suhbat bo‘ladi: собеседование. Увольнение — ishdan bo‘shash. | Before they hire you, there is an interview: собеседование. Увольнение is losing the job.',
            ],
            [
              'Летом Нигора прошла ___ в детской больнице.',
              ['стажировку', 'стажировка', 'стажировки', 'стажировкой'],
              'Пройти fe’lidan keyin tushum kelishigi turadi: стажировку. | Пройти takes the accusative: стажировку.',
            ],
          ],
        },
        {
          t: 'Больше, лучше, самый | Bigger, better, the best',
          th: [
            'O‘zbekcha **-roq** o‘rnida ko‘pincha **-ее** turadi: сильный — **сильнее** («kuchliroq»). Ba’zilari boshqacha: дорогой — **дороже**, дешёвый — **дешевле**, хороший — **лучше**, плохой — **хуже**, большой — **больше**. **-dan** qo‘shimchasi ikki xil aytiladi: **сильнее, чем брат** yoki **чем** so‘zisiz, qaratqich kelishigi bilan: **сильнее брата**. | To compare, most adjectives take **-ее**: сильный (“strong”), but **сильнее**. Some go their own way: дорогой — **дороже**, дешёвый — **дешевле**, хороший — **лучше**, плохой — **хуже**, большой — **больше**. “Than” comes in two ways: **сильнее, чем брат** or, without **чем**, with the genitive: **сильнее брата**.',
            '«Eng» — **самый**. U sifat kabi o‘zgaradi: **самый старый дом, самая старая улица, самое старое дерево**. Kitobiy gapda **-ейший** ham uchraydi: **сильнейший**. | “The most” is **самый**, and it changes like an adjective: **самый старый дом, самая старая улица, самое старое дерево** (the oldest house, street, tree). In books you also meet **-ейший**: **сильнейший**.',
          ],
          w: `
            быстрее | tezroq | faster
            дороже | qimmatroq | more expensive
            выше | balandroq | taller, higher
            хуже | yomonroq | worse
            проще | osonroq | simpler
            самый высокий | eng baland | the tallest
            важнейший | eng muhim | most important
            Это самый вкусный плов | Bu eng mazali osh | This is the tastiest pilaf
          `,
          b: [
            'Poyezd avtobusdan tezroq | The train is faster than the bus',
            'Поезд быстрее автобуса',
            'чем быстрый',
            'Чем so‘zi bo‘lmasa, ikkinchi ot qaratqich kelishigida turadi: автобуса. | Without чем, the second noun stands in the genitive: автобуса.',
          ],
          g: [
            [
              'Этот телефон ___ моего, на него надо долго копить.',
              ['дороже', 'дорогой', 'дорого', 'дешевле'],
              'Uzoq pul yig‘ish kerak, demak, qimmatroq: дороже. | You have to save up for it for a long time, so it is more expensive: дороже.',
            ],
            [
              'Это ___ тихая улица в нашем районе.',
              ['самая', 'самый', 'самое', 'самые'],
              'Улица — она, shuning uchun самая. | Улица is она, so it takes самая.',
            ],
          ],
          q: [
            [
              '«Yaxshiroq» ruscha nima bo‘ladi? | Which word means “better”?',
              ['лучше', 'больше', 'хуже', 'хороший'],
              'Хороший so‘zi butunlay o‘zgaradi: лучше. Больше — «ko‘proq, kattaroq». | Хороший changes completely: лучше. Больше means “bigger” or “more”.',
            ],
          ],
          tf: [
            [
              '«Самолёт дороже поезда» va «Самолёт дороже, чем поезд» bir xil ma’noni bildiradi. | «Самолёт дороже поезда» and «Самолёт дороже, чем поезд» mean the same.',
              true,
              'Ikkalasida ham samolyot qimmatroq. Чем so‘zisiz shu ma’noni qaratqich kelishigi beradi. | Either way, the plane costs more. Without чем, the genitive means “than”.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * Importers get the object itself, not a copy, and a module is evaluated once, so they all share
 * it. The const protects the binding but not the nested arrays: sorting or shuffling an options
 * list in place would lose the first-place answer for everyone. The value carries track 'russian'
 * but no level, so that has to come from the path or from the importer. The last lesson alone adds
 * q and tf, so code walking the lessons must cope with their absence. A tf entry is statement,
 * boolean, explanation; the two plane sentences mean the same, hence true.
 */
export default level;
