/*
 * Builds the lesson data for more formal Russian: participles, reported speech, media vocabulary,
 * linking phrases, business letters and subordinate clauses, explained in Uzbek and English. The
 * object nests units, then lessons, then exercises, and the module does no more than assign it to
 * a constant and export it. Theory comes first in each lesson and the exercises after it reuse its
 * forms, so a changed rule or example may leave an exercise explanation out of step. The import is
 * for types and is erased on compilation, so loading this data doesn't pull in the app's content
 * module.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * The annotation checks the literal against LadderLevel right where it is written; without it,
 * arrays mixing strings, lists and booleans would be inferred as loose unions. In b the order is
 * prompt, Russian answer, spare words separated by spaces, explanation. The answer is bare words
 * with no commas or full stop, as in 'Друг сказал что не придёт', and neither of its spares, чтобы
 * and который, occurs in it. A spare that also fitted would allow a second right sentence. 'На
 * самом деле всё просто' has a single spare, дела, so a pair can't be assumed.
 */
const level: LadderLevel = {
  track: 'russian',
  units: [
    {
      t: 'Книжная речь и чужие слова | Written Russian and other people’s words',
      l: [
        {
          t: 'Причастия | Participles',
          th: [
            'Sifatdosh (причастие) — fe’ldan yasalgan sifat, o‘zbekcha **-ayotgan** va **-gan** kabi. Kimdir ishni hozir bajarayotgan bo‘lsa, **-ущ-, -ющ-, -ащ-, -ящ-**: **играющий ребёнок** — o‘ynayotgan bola. Oldin bajargan bo‘lsa, **-вш-, -ш-**: **уставший учитель** — charchagan o‘qituvchi. | A participle is an adjective made from a verb. If somebody is doing the action now, look for **-ущ-, -ющ-, -ащ-** or **-ящ-**: **играющий ребёнок**, a playing child. If they did it before, it is **-вш-** or **-ш-**: **уставший учитель**, a teacher who got tired.',
            'Ishni narsaning o‘zi emas, boshqa birov qilgan bo‘lsa, **-нн-** yoki **-т-** keladi: **сделанный** — qilingan, **забытый** — unutilgan. Sifatdosh otga moslashadi: **сделанная работа, сделанное задание**. Kim qilganini vosita kelishigi aytadi: **сделанный мастером**. | If the action was done to the thing, you see **-нн-** or **-т-**: **сделанный**, made, **забытый**, forgotten. A participle agrees with its noun: **сделанная работа, сделанное задание**. The doer stands in the instrumental: **сделанный мастером**, made by a craftsman.',
          ],
          w: `
            спящий ребёнок | uxlayotgan bola | a sleeping child
            опоздавшие пассажиры | kechikkan yo‘lovchilar | passengers who came late
            потерянный паспорт | yo‘qolgan pasport | a lost passport
            растущие цены | oshayotgan narxlar | rising prices
            закрытая дверь | yopilgan eshik | a closed door
            победившая команда | g‘olib chiqqan jamoa | the winning team
            говорящий попугай | gapiradigan to‘ti | a talking parrot
            недавно построенный | yaqinda qurilgan | recently built
          `,
          b: [
            'Akam yozgan qo‘shiq g‘olib chiqdi | The song written by my brother won',
            'Песня написанная моим братом победила',
            'пишущая брата',
            'Qo‘shiqni akam yozgan, qo‘shiqning o‘zi yozmaydi: написанная. | The song didn’t write anything. It was written: написанная.',
          ],
          g: [
            [
              'Студентка, ___ сейчас на сцене, очень волнуется.',
              ['выступающая', 'выступающий', 'выступавшая', 'выступает'],
              'Студентка — она, ish esa hozir bo‘lyapti: выступающая. | Студентка is она, and it is happening now: выступающая.',
            ],
            [
              'Письмо, ___ ещё в мае, пришло только сегодня.',
              ['отправленное', 'отправивший', 'отправляющее', 'отправило'],
              'Xatni jo‘natishgan, xat o‘zi hech narsa jo‘natmagan: отправленное. | Somebody sent the letter. It didn’t send anything itself: отправленное.',
            ],
          ],
        },
        {
          t: 'Деепричастия | Doing two things at once',
          th: [
            'Ravishdosh (деепричастие) ikki ishni bitta odamga bog‘laydi, o‘zbekcha **-ib** yoki **-ayotib** kabi. Ikkalasi bir paytda bo‘lsa, tugallanmagan turdan **-я** yoki **-а** bilan yasaladi: **Он ждал, листая журнал** — jurnal varaqlab kutdi. | An adverbial participle (деепричастие) links two actions of one person, like “-ing” in English. If they happen together, take the imperfective and **-я** or **-а**: **Он ждал, листая журнал**, “he waited, leafing through a magazine”.',
            'Bir ish tugab, keyin ikkinchisi boshlansa, tugallangan turdan odatda **-в** bilan yasaladi: **Поев, он заснул** — ovqatlanib, uxlab qoldi. Bunday fe’l **-ся** bilan tugasa, **-вшись** oladi: **одевшись** — kiyinib bo‘lib. | If one action ends before the next begins, take the perfective and usually **-в**: **Поев, он заснул**, “having eaten, he fell asleep”. Such verbs in **-ся** take **-вшись**: **одевшись**, “having dressed”.',
          ],
          w: `
            улыбаясь | jilmayib | smiling
            слушая | tinglab | listening
            закончив | tugatib bo‘lib | having finished
            вернувшись | qaytib kelib | having come back
            думая | o‘ylab | thinking
            увидев | ko‘rib qolib | having seen
            прощаясь | xayrlashayotib | saying goodbye
            не зная | bilmay turib | without knowing
          `,
          b: [
            'Yo‘ldan o‘tayotib, svetoforga qara | Watch the traffic light when crossing the road',
            'Переходя дорогу смотри на светофор',
            'переходил глядя',
            'O‘tish va qarash bir paytda bo‘ladi: переходя. | You cross and watch at the same time: переходя.',
          ],
          g: [
            [
              'Весь вечер ___ внукам сказки, бабушка сама чуть не уснула.',
              ['читая', 'прочитав', 'читала', 'читает'],
              'Buvi butun oqshom ertak o‘qidi, uyqu ham shu paytda bosdi: читая. | The reading went on all evening, and she got sleepy at the same time: читая.',
            ],
            [
              'Только ___ письмо до последней строчки, она всё поняла.',
              ['дочитав', 'читая', 'дочитала', 'дочитает'],
              'Avval xat oxirigacha o‘qildi, keyin hammasi ayon bo‘ldi: дочитав. | First she got to the end, and then she understood: дочитав.',
            ],
          ],
        },
        {
          t: 'Косвенная речь | Reporting what people say',
          th: [
            'Birovning gapini **что** bilan yetkazasan, zamon esa gapirgan odamnikidek qoladi. Dildora «Я болею» dedi: **Дилдора сказала, что болеет**. «Болела» desang, kasallik o‘tib ketgan bo‘lib chiqadi. | Pass on a statement with **что** and keep the tense that the person used. Dildora said «Я болею», so **Дилдора сказала, что болеет**. English moves to “she was ill”, but Russian doesn’t.',
            'Savolda so‘roq so‘zi joyida qoladi: **Он спросил, куда мы идём**. Ha-yo‘q savoli bo‘lsa, **ли** kerak, so‘ralayotgan so‘z esa undan oldin turadi: **Он спросил, работает ли музей** — muzey ishlaydimi, deb so‘radi. | A question keeps its question word: **Он спросил, куда мы идём**. A yes or no question needs **ли** after the word that is being asked about: **Он спросил, работает ли музей**, “he asked if the museum was open”.',
          ],
          w: `
            Он сказал, что устал | U charchaganini aytdi | He said that he was tired
            Она спросила, где я живу | U qayerda yashashimni so‘radi | She asked where I lived
            Он спросил, приду ли я | U kelish-kelmasligimni so‘radi | He asked if I would come
            Она считает, что это правда | U buni rost deb o‘ylaydi | She thinks that it’s true
            Он ответил, что занят | U band ekanini bildirdi | He answered that he was busy
            Не знаю, почему она молчит | Nega jim turganini bilmayman | I don’t know why she’s silent
          `,
          b: [
            'Do‘stim kelmasligini aytdi | My friend said he wouldn’t come',
            'Друг сказал что не придёт',
            'чтобы который',
            'Gapni что yetkazadi. Чтобы esa iltimos yoki maqsad uchun kerak. | Что passes on a statement. Чтобы is for requests and purposes.',
          ],
          g: [
            [
              'Дилдора спросила, ___ начинается фильм: в шесть или в семь.',
              ['когда', 'что', 'чтобы', 'который'],
              'U vaqtni so‘radi, so‘roq so‘zi joyida qoladi: когда. | She asked about the time, and the question word stays: когда.',
            ],
            [
              'Фарход написал, ___ доехал без приключений.',
              ['что', 'чтобы', 'который', 'ли'],
              'U xabar berdi, so‘ragani yo‘q: что. | He is telling us something, not asking: что.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Публичная речь | Speaking in public',
      l: [
        {
          t: 'Общество и СМИ | Society and the media',
          th: [
            'Jurnalist suhbatdoshidan intervyu «oladi»: **взять интервью у врача**. Fikr bildirmoq — **высказать мнение**. Gazeta va saytlar maqola e’lon qiladi: **опубликовать статью**. | A journalist “takes” an interview from somebody: **взять интервью у врача**. You “speak out” an opinion: **высказать мнение**. Papers and sites publish things: **опубликовать статью**, an article.',
            '**Обсуждать** fe’lidan keyin **о** kerak emas: **обсуждать фильм** — filmni muhokama qilmoq. **Спорить** esa **о** bilan keladi: **спорить о фильме**. «Keling, muhokama qilamiz» — **Обсудим**. | **Обсуждать** takes its object directly, like “discuss”: **обсуждать фильм**. **Спорить**, to argue, needs **о**: **спорить о фильме**. “Let’s discuss it” is one word, **обсудим**.',
          ],
          w: `
            новость | yangilik | news story
            мнение | fikr | opinion
            выборы | saylov | election
            общество | jamiyat | society
            интервью | intervyu | interview
            редакция | tahririyat | editorial office
            обсуждать | muhokama qilmoq | to discuss
            спорить | bahslashmoq | to argue
          `,
          b: [
            'Keling, bu muhim yangilikni muhokama qilamiz | Let’s discuss this important news',
            'Обсудим эту важную новость',
            'обсудили новости',
            'Обсудим fe’lidan keyin tushum kelishigi turadi: эту новость. | Обсудим takes the accusative: эту новость.',
          ],
          g: [
            [
              'Журналистка взяла ___ у тренера сборной.',
              ['интервью', 'общество', 'выборы', 'редакцию'],
              'Murabbiydan intervyu olishadi: взять интервью. | What she took from the coach is an interview: взять интервью.',
            ],
            [
              'Утром сайт опубликовал ___ о победе наших шахматистов.',
              ['новость', 'редакцию', 'общество', 'выборы'],
              'Saytda yangilik e’lon qilinadi: новость. | What a site publishes is a news story: новость.',
            ],
          ],
        },
        {
          t: 'Слова-мостики | Linking phrases',
          th: [
            'Fikrni tartibga solish uchun **во-первых, во-вторых** de. Yana bir dalil qo‘shsang, **кроме того** kerak. Masalaning ikki tomonini ko‘rsatish uchun **с одной стороны** va **с другой стороны** bor. Xulosani **таким образом** boshlaydi. | Put your points in order with **во-первых, во-вторых**. Add one more with **кроме того**. Show both sides with **с одной стороны** and **с другой стороны**. Draw your conclusion with **таким образом**.',
            '**На самом деле** — «aslida»: birov adashsa, shu bilan to‘g‘rilaysan. **По крайней мере** — «kamida, hech bo‘lmasa». **Как правило** — «odatda». **В конце концов** uzoq kutilgan natijani bildiradi: «oxiri». | **На самом деле** puts something right: “in fact”. **По крайней мере** is “at least”, and **как правило** “as a rule”. **В конце концов** announces a result that took a while: “in the end”.',
          ],
          w: `
            во-первых | birinchidan | firstly
            кроме того | bundan tashqari | besides
            на самом деле | aslida | in fact
            таким образом | shunday qilib | thus
            в конце концов | oxir-oqibat | in the end
            с другой стороны | boshqa tomondan | on the other hand
            по крайней мере | kamida, hech bo‘lmasa | at least
            как правило | odatda | as a rule
          `,
          b: [
            'Aslida hammasi oddiy | In fact it’s all simple',
            'На самом деле всё просто',
            'дела',
            'Bu tayyor ibora, undagi so‘z shakli o‘zgarmaydi: на самом деле. | It is a set phrase and never changes: на самом деле.',
          ],
          g: [
            [
              'С одной стороны, квартира большая. ___, от неё далеко до метро.',
              ['С другой стороны', 'Таким образом', 'Во-первых', 'На самом деле'],
              'С одной стороны doim juftini kutadi: с другой стороны. | С одной стороны is waiting for its partner: с другой стороны.',
            ],
            [
              'Ждать придётся ___ час, а то и два.',
              ['по крайней мере', 'таким образом', 'кроме того', 'с другой стороны'],
              'Kamida bir soat, ehtimol, ko‘proq: по крайней мере. | Not less than an hour, perhaps more: по крайней мере.',
            ],
          ],
        },
        {
          t: 'Деловое письмо | A business letter',
          th: [
            'Ish xati **Уважаемая Анна Петровна!** yoki **Уважаемые коллеги!** deb boshlanadi. Iltimos **прошу** bilan aytiladi: **Прошу вас ответить до пятницы**. Kimdan so‘raymiz? — **вас**, «вам» emas. | A business letter opens with **Уважаемая Анна Петровна!** or **Уважаемые коллеги!** A request starts with **прошу** and the accusative: **Прошу вас ответить до пятницы**. So it is **вас**, not «вам».',
            'Faylni ilova qilsang, **во вложении** de: **Список во вложении**. Oxirida javob kutayotganingni yozasan: **Жду вашего ответа**. Imzodan oldin **С уважением** turadi. | If you attach a file, say so with **во вложении**: **Список во вложении**. At the end, write that you are waiting to hear: **Жду вашего ответа**. Above your name stands **С уважением**.',
          ],
          w: `
            Уважаемые коллеги! | Hurmatli hamkasblar! | Dear colleagues,
            Прошу вас сообщить | Xabar berishingizni so‘rayman | Please let me know
            Заранее благодарю | Oldindan rahmat | Thank you in advance
            Жду вашего ответа | Javobingizni kutaman | I look forward to your reply
            С уважением | Hurmat bilan | Yours sincerely
            во вложении | ilovada | attached
            договор | shartnoma | contract
            в ответ на ваше письмо | xatingizga javoban | in reply to your letter
          `,
          b: [
            'Sizga imzolangan shartnomamizni yuboryapman | I am sending you our signed contract',
            'Отправляю вам наш подписанный договор',
            'вас договора',
            'Kimga? — вам. Nimani? — договор: erkak roddagi jonsiz ot tushum kelishigida o‘zgarmaydi. | To whom? Вам. And what? Договор: a masculine noun for a thing keeps its form in the accusative.',
          ],
          g: [
            [
              'Счёт за май вы найдёте ___.',
              ['во вложении', 'с уважением', 'в ответ', 'заранее'],
              'Hisob xatga ilova qilingan: во вложении. | The bill comes with the letter: во вложении.',
            ],
            [
              'Прошу ___ подтвердить дату встречи.',
              ['вас', 'вам', 'вами', 'вы'],
              'O‘zbekchada «sizdan» so‘raymiz, ruschada esa tushum kelishigi kerak: прошу вас. | Прошу takes the accusative: вас.',
            ],
          ],
        },
        {
          t: 'Который, чтобы, хотя | Who, in order to, although',
          th: [
            '**Который** ikki gapni bog‘laydi. Rod va sonni oldingi otdan oladi, kelishikni esa o‘z gapidagi vazifasidan: **фильм, который идёт** (ega), **шапка, которую я ношу** (nimani?), **парк, в котором мы гуляем** (qayerda?). | **Который** joins two sentences. Its gender and number come from the noun before it, its case from its job in its own clause: **фильм, который идёт** (subject), **шапка, которую я ношу** (object), **парк, в котором мы гуляем** (place).',
            'Maqsadni **чтобы** bildiradi. Ikkala ishni bir odam qilsa, fe’l asl shaklda turadi: **Я встал рано, чтобы успеть**. Ikkinchi ishni boshqa odam qilsa, fe’l o‘tgan zamonda keladi: **Я хочу, чтобы ты успел**. **Хотя** — «garchi», **потому что** — «chunki»: biri to‘siqni, ikkinchisi sababni aytadi. | **Чтобы** gives a purpose. If the same person acts, the verb stays in its base form: **Я встал рано, чтобы успеть**. If somebody else does, it takes the past: **Я хочу, чтобы ты успел**. **Хотя** (“although”) names an obstacle, **потому что** a reason.',
          ],
          w: `
            друг, который звонит | qo‘ng‘iroq qilayotgan do‘st | the friend who is calling
            город, в котором я живу | men yashaydigan shahar | the city I live in
            книга, которую я читаю | men o‘qiyotgan kitob | the book I’m reading
            люди, которых я люблю | men sevadigan odamlar | the people I love
            Я пришёл, чтобы помочь | Yordam bergani keldim | I came to help
            чтобы | uchun (maqsad) | in order to
            хотя | garchi | although
            потому что | chunki | because
          `,
          b: [
            'Mana men o‘sgan uy (erkak kishi aytyapti) | Here is the house I grew up in (a man is speaking)',
            'Вот дом в котором я вырос',
            'который расти',
            'Qayerda o‘sgan? — в доме, shuning uchun в котором. | Where did he grow up? В доме, so it is в котором.',
          ],
          g: [
            [
              'Говори громче, ___ тебя слышали в последнем ряду.',
              ['чтобы', 'хотя', 'что', 'которые'],
              'Baland gapirishdan maqsad — eshitishlari: чтобы. | The purpose is that people hear you: чтобы.',
            ],
            [
              'Это та самая сумка, ___ Дилдора забыла в такси.',
              ['которую', 'которая', 'которой', 'который'],
              'Dildora nimani unutdi? — сумку, shuning uchun которую. | What did Dildora forget? Сумку, so it is которую.',
            ],
          ],
          q: [
            [
              'Qaysi gap to‘g‘ri tuzilgan? | Which sentence is right?',
              ['Мама хочет, чтобы я отдохнул.', 'Мама хочет, чтобы я отдыхаю.', 'Мама хочет, чтобы я отдохнуть.', 'Мама хочет, что я отдохнул.'],
              'Oyi xohlaydi, men dam olaman: odamlar boshqa-boshqa, shuning uchun чтобы va o‘tgan zamon. | Mum wants it and I rest: two people, so чтобы takes the past tense.',
            ],
          ],
          tf: [
            [
              '«Он пришёл, хотя болел» va «Он пришёл, потому что болел» bir xil ma’noni bildiradi. | «Он пришёл, хотя болел» and «Он пришёл, потому что болел» mean the same.',
              false,
              'Хотя: kasal edi, baribir keldi. Потому что: aynan kasal bo‘lgani uchun keldi. | Хотя: he was ill, but came all the same. Потому что: he came because he was ill.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * Each w string starts with a line break and keeps the indentation of its rows, so a reader of
 * this export has to trim lines and drop blank ones before splitting. The count varies: six rows
 * for reported speech, eight elsewhere. Options match the letter case of their gap: 'квартира
 * большая. ___, от неё' opens a sentence there, so 'С другой стороны' has a capital, while 'Ждать
 * придётся ___ час' takes 'по крайней мере'. Uzbek and English text uses curly apostrophes, since
 * a straight one would end the single-quoted string.
 */
export default level;
