/*
 * Supplies longer explanatory texts on marketing in Russian, Uzbek and English, and exports them
 * after one pass through `transposeOverlay`. The literal is grouped by topic first and by language
 * second, so the three versions of a topic sit side by side and can be edited together. Each
 * language holds two paragraphs, and the versions share the same argument, examples and figures.
 * The call runs once, when the module is first loaded, and importers receive its return value
 * rather than the literal written here. There is no other logic or state.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Entries in `deep` carry no id or title, so only array position tells them apart; inserting or
 * moving one shifts the index of those after it. Change figures in all three languages together,
 * since later numbers derive from earlier ones: 50 patients at 2% need 50 / 0.02 = 2,500 visitors,
 * 50 × 80,000 gives the 4,000,000 budget, and 4,000,000 / 2,500 gives 1,600 per visitor.
 * Square-bracketed words are literal text for the reader, as single-quoted strings don't
 * interpolate. Keep the curly apostrophes in Uzbek and English: a straight one would end the
 * string unless escaped.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Маркетинг-микс из четырёх элементов (товар, цена, место, продвижение) удобен как список для проверки. Но сама работа начинается раньше: с сегмента и ценностного предложения. Реклама — лишь часть продвижения. Если торт невкусный или цена выше, чем люди готовы отдать, поток посетителей только ускорит рост убытков.',
        'Запишите предложение одной фразой и покажите людям из сегмента рядом с альтернативами. Среди них обязательно должны быть «ничего не делать» и «справиться самому»: хозяйка отеля сравнивает программу учёта не с другими программами, а со своей тетрадью. Успех меряйте выручкой, маржой и удержанием, а не охватом.',
      ],
      uz: [
        'To‘rt qismli marketing-miks (mahsulot, narx, joy, targ‘ibot) tekshiruv ro‘yxati sifatida qulay. Lekin ish undan oldin, segment va qiymat taklifidan boshlanadi. Reklama targ‘ibotning bir qismi, xolos. Tort bemaza yoki narxi odamlar beradiganidan baland bo‘lsa, tashriflar oqimi zararni tezlashtiradi.',
        'Taklifingizni bitta gap qilib yozing va segmentdagi odamlarga muqobillari bilan birga ko‘rsating. Ular orasida «hech narsa qilmaslik» va «o‘zim eplayman» ham bo‘lsin: mehmonxona egasi hisob dasturini boshqa dastur bilan emas, o‘z daftari bilan solishtiradi. Muvaffaqiyatni qamrov bilan emas, tushum, marja va mijozni saqlab qolish bilan o‘lchang.',
      ],
      en: [
        'The classic marketing mix of four elements (product, price, place, promotion) is a handy checklist. The real work starts earlier, with the segment and the value proposition. Advertising is only part of promotion. If the cake is poor or costs more than people will pay, a stream of visitors just speeds up your losses.',
        'Put your offer into one sentence and let people from the segment compare it with the alternatives. These must include “do nothing” and “do it myself”: a hotel owner compares booking software with her notebook, not with other software. Judge success by revenue, margin and retention rather than by reach.',
      ],
    },
    {
      ru: [
        'Мотив удобно записывать так: «Когда [ситуация], я хочу [действие], чтобы [результат]». Один и тот же человек в будни заходит в барбершоп за быстрой стрижкой, а перед свадьбой — за спокойствием. Поэтому делите людей сначала по задаче и обстоятельствам, а уже потом по возрасту и доходу.',
        'На выбор влияют четыре силы: недовольство нынешним, притяжение нового, тревога и привычка. Фраза, которая снимает тревогу, часто сильнее списка достоинств. Записывайте слова клиентов дословно: «боюсь, что опять будет сверлить час» — готовый заголовок для стоматолога, и лучше за столом не придумать.',
      ],
      uz: [
        'Sababni shunday yozish qulay: «[Vaziyat] bo‘lganda [harakat] qilmoqchiman, shunda [natija] bo‘ladi». Bir odam ish kuni sartaroshga tez soch oldirish uchun, to‘ydan oldin esa xotirjamlik uchun kiradi. Shuning uchun odamlarni avval vazifasi va vaziyatiga, keyin yoshi va daromadiga qarab ajrating.',
        'Tanlovga to‘rt kuch ta’sir qiladi: hozirgisidan norozilik, yangisining jozibasi, xavotir va odat. Xavotirni oladigan gap ko‘pincha afzalliklar ro‘yxatidan kuchliroq. Mijozning gapini so‘zma-so‘z yozib oling: «yana bir soat parmalashidan qo‘rqaman» — tish shifokori uchun tayyor sarlavha, stol ortida bundan yaxshisini o‘ylab topolmaysiz.',
      ],
      en: [
        'A handy way to note a motive is: “When [situation], I want to [action], so that [result].” The same man goes to the barber for a quick trim on a weekday and for peace of mind before his wedding. So group people by task and circumstances first, and only then by age and income.',
        'Four forces shape a choice: frustration with what people have, the pull of the new, anxiety and habit. A line that removes an anxiety often beats a list of features. Write down customers’ words exactly as they say them: “I’m afraid of another hour of drilling” is a headline that no dentist could invent at a desk.',
      ],
    },
    {
      ru: [
        'После покупки воронка превращается в круг: человек получает первую пользу, возвращается, покупает больше и приводит других. Модель AARRR называет пять ступеней: привлечение, активация, удержание, выручка, рекомендации. Если товаром пользуются часто, больше всего людей теряется в первые дни после покупки. Определите, когда наступает первая польза, и сократите путь к ней.',
        'Если приписать продажу последнему клику, верх воронки покажется бесполезным. А гостья отеля полгода читала ваш канал и лишь потом нашла вас в поиске. Сравните несколько моделей атрибуции, спрашивайте «Откуда вы о нас узнали?» и раздавайте промокоды. Точного ответа не будет, поэтому решайте с запасом на ошибку.',
      ],
      uz: [
        'Xariddan keyin voronka doiraga aylanadi: odam birinchi foydani ko‘radi, qaytadi, ko‘proq oladi va boshqalarni boshlab keladi. AARRR modelida besh pog‘ona bor: jalb qilish, faollashuv, saqlab qolish, tushum, tavsiya. Tez-tez ishlatiladigan mahsulotda odamlar eng ko‘p xariddan keyingi ilk kunlarda yo‘qoladi. Birinchi foyda qachon bilinishini aniqlang va unga yo‘lni qisqartiring.',
        'Savdoni faqat oxirgi klik hisobiga yozsangiz, voronkaning tepasi befoydadek ko‘rinadi. Aslida mehmon kanalingizni yarim yil o‘qib, keyin sizni qidiruvdan topgan. Bir nechta atributsiya modelini solishtiring, «Bizni qayerdan bildingiz?» deb so‘rang, promokodlar tarqating. Aniq javob chiqmaydi, shuning uchun qarorda xatoga joy qoldiring.',
      ],
      en: [
        'After a purchase, the funnel turns into a loop: people get their first benefit, return, spend more and bring others. The AARRR model names five stages: acquisition, activation, retention, revenue and referral. If a product is used often, those who leave mostly do so in the first days after buying. Define the moment of first value and shorten the way to it.',
        'If the last click gets all the credit for a sale, the top of the funnel looks useless. Yet a hotel guest may have read your channel for months before finding you through search. Compare several attribution models, ask “How did you hear about us?” and give out promo codes. The answer won’t be exact, so leave room for error in your decisions.',
      ],
    },
    {
      ru: [
        'Выберите от трёх до пяти больших тем, в которых вы сильны, и вокруг каждой соберите материалы со ссылками друг на друга. Каждому задайте целевое действие и метрику. Статья об уходе за глазурью станет тремя постами, письмом и роликом: одна работа вместо пяти.',
        'Лучше меньше, но с тем, чего нет в первых строчках поиска: своими цифрами, примерами, шаблонами, опытом мастера. Заведите график обновлений: прошлогодние цены на сайте отеля подрывают доверие ко всему остальному. Считайте вклад в цель: подписки, заявки, регистрации, долю вернувшихся читателей.',
      ],
      uz: [
        'O‘zingiz kuchli bo‘lgan uchtadan beshtagacha katta mavzu tanlang va har birining atrofiga bir-biriga havola beradigan materiallar yig‘ing. Har biriga maqsadli harakat va metrika belgilang. Sirlangan idish parvarishi haqidagi maqola uchta post, bitta xat va videoga aylanadi: beshta ish o‘rniga bitta.',
        'Kam bo‘lsin, lekin qidiruvning birinchi qatorlarida yo‘q narsa bo‘lsin: o‘z raqamlaringiz, misollar, andozalar, usta tajribasi. Yangilash jadvalini tuzing: mehmonxona saytidagi o‘tgan yilgi narxlar qolgan hamma gapga ishonchni kamaytiradi. Maqsadga qo‘shgan hissasini sanang: obuna, ariza, ro‘yxatdan o‘tish, qaytgan o‘quvchilar ulushi.',
      ],
      en: [
        'Choose three to five big topics that you know well, and build a cluster of linked pieces around each. Give every piece a target action and a metric. An article on looking after glazed pottery can become three posts, an email and a video: one job instead of five.',
        'Publish less, but offer what the top search results don’t: your own data, examples, templates, a craftsman’s experience. Keep a calendar of updates, because last year’s prices on a hotel’s site make people doubt everything else. Count what each piece adds to your goal: subscriptions, enquiries, sign-ups, the share of readers who return.',
      ],
    },
    {
      ru: [
        'Техническое SEO следит, чтобы робот поисковика мог обойти сайт и занести страницы в индекс: скорость, удобство на телефоне, структурированные данные, канонические адреса, пометки hreflang для языков. Контентное SEO отвечает на намерение (intent): узнать, найти сайт, выбрать, купить. Похожие запросы соберите на одной сильной странице, а не на десяти слабых.',
        'Заголовок и описание в выдаче — тоже SEO: по ним решают, нажимать ли. В консоли поисковика смотрите показы, клики и CTR, а в позициях — тренд, а не место за день. Ссылки зарабатывайте пользой: карту мастерских Риштана охотно упомянут другие сайты. Купленные ссылки нарушают правила поисковиков и могут утопить сайт.',
      ],
      uz: [
        'Texnik SEO sahifani robot aylanib chiqib, indeksga kirita olishini ta’minlaydi: tezlik, telefonda qulaylik, tuzilgan ma’lumotlar, kanonik manzillar, tillar uchun hreflang belgilari. Kontent SEO niyatga (intent) javob beradi: bilish, saytni topish, tanlash, sotib olish. O‘xshash so‘rovlarni o‘nta kuchsiz sahifaga emas, bitta kuchlisiga yig‘ing.',
        'Qidiruvda ko‘rinadigan sarlavha va tavsif ham SEO: odam bosish-bosmaslikni shunga qarab hal qiladi. Qidiruv konsolida ko‘rsatishlar, kliklar va CTR’ni, o‘rinlarda esa bir kunni emas, yo‘nalishni kuzating. Havolalarni foydali sahifalar bilan yig‘ing: Rishton ustaxonalari xaritasiga boshqa saytlar o‘zi havola beradi. Sotib olingan havolalar qoidani buzadi va saytni cho‘ktirishi mumkin.',
      ],
      en: [
        'Technical SEO makes sure that a page can be crawled and indexed: speed, a layout that adapts, structured data, canonical addresses, hreflang marks for languages. Content SEO answers the intent: to learn, to find a site, to choose, to buy. Bring similar searches together on one strong page instead of ten weak ones.',
        'The title and description in the results are SEO as well, since people use them to decide whether to click. In the search engine’s console, watch impressions, clicks and CTR, and read positions as a trend. Earn links by being useful: other sites will gladly mention a map of Rishton’s workshops. Bought links break the rules and can sink a site.',
      ],
    },
    {
      ru: [
        'Полная запись выглядит так: «Если [изменение] для [сегмент], то [метрика] вырастет на [величина], потому что [причина]». Идей всегда больше, чем времени, поэтому оцените каждую по силе, уверенности и затратам (ICE) или добавьте охват (RICE). Сначала дешёвые проверки: набросок, лендинг, опрос. Тест — для того, что стоит измерять.',
        'До запуска решите, какая метрика, сколько нужно людей, когда закончить. Берите не меньше полной недели: в выходные люди ведут себя иначе. Мало посетителей — выберите более частое действие, последовательный тест или просто поговорите с людьми. И ведите журнал опытов. Неудачи записывайте тоже, чтобы через год их не повторить.',
      ],
      uz: [
        'To‘liq yozuv bunday bo‘ladi: «[Segment] uchun [o‘zgarish] qilsak, [metrika] [miqdor]ga oshadi, chunki [sabab]». G‘oya doim vaqtdan ko‘p, shuning uchun har birini ta’siri, unga ishonchingiz va ketadigan mehnatga qarab baholang (ICE) yoki qamrovni ham qo‘shing (RICE). Avval arzon tekshiruvlar: qoralama, lending, so‘rovnoma. Test o‘lchashga arziydigan narsa uchun.',
        'Boshlashdan oldin metrikani, kerakli odamlar sonini va tugash vaqtini belgilang. Kamida bir to‘liq hafta oling: dam olish kunlari odamlar o‘zini boshqacha tutadi. Tashrif kam bo‘lsa, ko‘proq uchraydigan harakatni, ketma-ket testni tanlang yoki odamlar bilan gaplashing. Tajribalar daftarini yuriting. Muvaffaqiyatsizini ham yozing, bir yildan keyin takrorlamaysiz.',
      ],
      en: [
        'A complete note reads: “If we [change] for [segment], [metric] will grow by [size], because [reason].” There are always more ideas than hours, so score each for impact, confidence and low effort (ICE), or add reach (RICE). Cheap checks come first: a sketch, a landing page, a survey. Save A/B tests for what deserves measuring.',
        'Before you start, settle the metric, the sample size and when to stop. Run the test for at least one full week, because people behave differently at weekends. With few visitors, pick a more frequent action, a sequential test, or simply talk to people. And keep a log of experiments, failures included, so that nobody repeats them next year.',
      ],
    },
    {
      ru: [
        'Удержание строят на каждом шаге: довести новичка до первой пользы, дать поводы вернуться (напоминание, прогресс, новинка), писать в ответ на действия человека. Посмотрите на кривую удержания. Если она выходит на ровную полку, части людей вы нужны. Если сползает к нулю, дело в самой ценности, и письма не помогут.',
        'Берите согласие, сразу говорите, как часто будете писать, и не прячьте отписку. Почтовые программы скрывают, открыто ли письмо, поэтому вместе с открытиями смотрите клики, конверсии, жалобы и отписки. Чеки и брони отправляйте отдельно от рекламы: жалобы на акции не должны испортить репутацию домена, с которого приходят чеки.',
      ],
      uz: [
        'Saqlab qolish har qadamda quriladi: yangi mijozni birinchi foydagacha yetkazish, qaytishga bahona berish (eslatma, natija, yangilik), odamning harakatiga qarab yozish. Saqlab qolish egri chizig‘iga qarang. U tekis joyga chiqsa, odamlarning bir qismi sizdan foyda ko‘ryapti. Nolga sirg‘alib tushsa, gap taklifning o‘zida, xat yordam bermaydi.',
        'Rozilik oling, qanchalik tez-tez yozishingizni darrov ayting va chiqish havolasini yashirmang. Pochta dasturlari xat ochilganini yashiradi, shuning uchun ochishlar bilan birga klik, konversiya, shikoyat va obunadan chiqishlarga qarang. Chek va bronlarni reklamadan alohida yuboring: aksiyadan kelgan shikoyat chek va bron yuboriladigan domen obro‘sini tushirmasin.',
      ],
      en: [
        'You build retention at every step: lead newcomers to their first benefit, give them reasons to return (a reminder, progress, something new), write in response to what they do. Look at the retention curve. If it levels out, part of your audience needs you. If it slides to zero, the product lacks value, and no email will fix that.',
        'Get consent, say at once how often you will write, and don’t hide the unsubscribe link. Mail apps conceal whether an email was opened, so besides opens watch clicks, conversions, complaints and unsubscribes. Send receipts and booking confirmations separately from promotions: complaints about offers mustn’t ruin the reputation of the domain that your receipts come from.',
      ],
    },
    {
      ru: [
        'Полная формула: «Для [сегмент], которому нужно [задача], [продукт] — это [категория], которая даёт [польза]. В отличие от [альтернативы], у него [отличие], потому что [доказательство]». Без доказательства это просто лозунг. Подойдут цифры, кейсы, гарантия, отзывы. «Заменим пиалу, если разобьётся» убеждает лучше, чем «бережная упаковка».',
        'Голос бренда (tone of voice) описывайте парами: «весёлый, но не панибратский», и к каждой добавьте, что вы скажете и чего не скажете. Бренд проверяют моменты истины: ответ на жалобу, возврат денег, письмо после покупки. Для русского, узбекского и английского договоритесь об одном тоне. Дословный перевод шутки обычно убивает и шутку, и тон.',
      ],
      uz: [
        'To‘liq formula: «[Segment]ga [vazifa] kerak bo‘lsa, [mahsulot] — [foyda] beradigan [toifa]. U [muqobil]dan [farq] bilan ajralib turadi, chunki [dalil]». Dalilsiz bu shunchaki shior. Raqam, keys, kafolat, mijozlar fikri to‘g‘ri keladi. «Piyola sinsa, almashtiramiz» degan gap «puxta qadoq»dan ko‘proq ishontiradi.',
        'Brend ohangini (tone of voice) juft sifatlar bilan yozing: «quvnoq, lekin surbet emas», har biriga nima deyishingiz va nima demasligingizni qo‘shing. Brendni haqiqat lahzalari tekshiradi: shikoyatga javob, pulni qaytarish, xariddan keyingi xat. Rus, o‘zbek va ingliz tillari uchun bitta ohangga kelishing. So‘zma-so‘z tarjima odatda hazilni ham, ohangni ham o‘ldiradi.',
      ],
      en: [
        'The full formula is: “For [segment] who need [task], [product] is a [category] that gives [benefit]. Unlike [alternative], it [difference], because [proof].” Without proof it remains a slogan. Data, case studies, a guarantee or reviews will do. “We replace any bowl that breaks” convinces people better than “careful packaging”.',
        'Describe your tone of voice in pairs, such as “cheerful, but not over-familiar”, and add to each what you would say and what you wouldn’t. Moments of truth put a brand to the test: the answer to a complaint, a refund, the email after a purchase. Agree on one tone for Russian, Uzbek and English. Translated word for word, a joke loses both its humour and its tone.',
      ],
    },
    {
      ru: [
        'LTV считают от маржи, а не от выручки: средний чек × число покупок × доля маржи, с поправкой на тех, кто уходит. LTV/CAC не ниже 3 и быстрая окупаемость CAC — ориентиры: у отеля и пекарни свои сроки и свои запасы денег. Считайте CAC отдельно по каналам и когортам. С учётом тех, кто пришёл без рекламы, общий CAC выглядит лучше, чем у платных каналов.',
        'Три покупки из 100 и тридцать из 1000 — одинаковые 3 %. Но в первом случае настоящая конверсия может лежать примерно между 1 и 8 %, во втором — между 2 и 4 %. Отдачу рекламы показывают ROAS = выручка / расходы и ROMI = (маржа − расходы) / расходы. Ни одну цифру не читайте без маржи и повторных покупок.',
      ],
      uz: [
        'LTV tushumdan emas, marjadan hisoblanadi: o‘rtacha chek × xaridlar soni × marja ulushi, ketib qoladiganlar ham hisobga olinadi. LTV/CAC kamida 3 bo‘lishi va CAC tez qoplanishi — mo‘ljal: mehmonxona bilan novvoyxonaning muddati ham, pul zaxirasi ham har xil. CAC’ni kanal va kogortalar bo‘yicha alohida sanang. Tekin kelgan mijozlar ham qo‘shilgan umumiy CAC pullik kanallarnikidan chiroyliroq chiqadi.',
        '100 tadan uchta va 1000 tadan o‘ttizta xarid bir xil 3 % ni beradi. Lekin birinchisida haqiqiy konversiya taxminan 1 va 8 %, ikkinchisida 2 va 4 % orasida bo‘lishi mumkin. Reklama qaytimini ROAS = tushum / xarajat va ROMI = (marja − xarajat) / xarajat ko‘rsatadi. Birorta sonni marja va takroriy xaridlarsiz o‘qimang.',
      ],
      en: [
        'Work out LTV from margin, not revenue: average order × number of purchases × margin share, allowing for those who leave. An LTV/CAC of at least 3 and a quick payback of CAC are only benchmarks: a hotel and a bakery have different cycles and cash reserves. Count CAC separately by channel and cohort. Blended with customers who came for free, it looks better than for paid channels alone.',
        'Three purchases out of 100 and thirty out of 1,000 are both 3%. But in the first case the true conversion may lie anywhere between about 1 and 8%, in the second between 2 and 4%. ROAS = revenue / spend and ROMI = (margin − spend) / spend show what adverts return. Read no figure without margin and repeat purchases.',
      ],
    },
    {
      ru: [
        'Бот — это помощник, а не громкоговоритель: напоминает по расписанию, быстро отвечает, принимает оплату, помогает. Продумайте сценарии и выход к живому человеку: пациент с острой болью не должен спорить с кнопками. Получите согласие подписчиков, соблюдайте правила площадки и закон о рекламе. Принимаете деньги через Click или Payme — позаботьтесь о чеках и о том, что будет при сбое.',
        'Делите базу по поведению: активные, остывающие, вернувшиеся, почти готовые купить. У каждой группы своя причина для письма и своя частота. Посчитайте, во что обходится канал: разработка, время, ответы людям — и сравните с тем, что он добавил к удержанию и выручке. Незнакомых привлекайте пользой, например путеводителем «Бухара за день», а не напором.',
      ],
      uz: [
        'Bot — karnay emas, yordamchi: jadval bo‘yicha eslatadi, tez javob beradi, to‘lov oladi, yordam beradi. Ssenariylarni va tirik odamga o‘tish yo‘lini o‘ylab qo‘ying: tishi qattiq og‘rigan bemor tugmalar bilan tortishmasin. Obunachilardan rozilik oling, platforma qoidalari va reklama qonuniga amal qiling. Click yoki Payme orqali pul olsangiz, chek va nosozlik holatini ham o‘ylang.',
        'Mijozlarni xatti-harakatiga qarab bo‘ling: faol, soviyotgan, qaytgan, xaridga yaqin. Har guruhga nima haqida va qancha tez-tez yozish har xil. Kanal qanchaga tushishini hisoblang: ishlab chiqish, vaqt, odamlarga javob. Keyin buni kanal keltirgan tushum va qaytargan mijozlar bilan solishtiring. Notanishlarni qistab emas, foydali narsa bilan jalb qiling, masalan, Buxoro bo‘ylab bir kunlik yo‘lko‘rsatkich bilan.',
      ],
      en: [
        'A bot is a service, not a loudspeaker: it reminds on schedule, answers quickly, takes payments and helps. Plan its scenarios and a way out to a human, because a patient in pain shouldn’t have to argue with buttons. Mind consent, the platform’s rules and advertising law. If you take money through Click or Payme, see to receipts and to what happens when a payment fails.',
        'Divide your contacts by behaviour: active, fading, returned, close to buying. Each group needs a reason and a rhythm of its own. Work out what the channel costs in development, time and replies, and compare that with what it adds to retention and revenue. Win strangers with something useful, such as a one-day guide to Bukhara, not with pressure.',
      ],
    },
    {
      ru: [
        'Награда за друга не должна быть дороже допустимого CAC. Платите за целевое действие и закройте лазейки: один аккаунт на человека, предел наград, проверка устройств. Лучше работают программы, где выигрывают двое, а позвать друга можно в одно касание.',
        'Партнёра оценивайте по двум вопросам: какая часть его аудитории похожа на ваш сегмент и сможете ли вы измерить результат (своя ссылка, промокод, отдельная страница). С блогером и школой запишите формат, пометку о рекламе по закону, права на материалы и сроки. После кампании посмотрите не только на продажи, но и на то, остались ли пришедшие гости с вами.',
      ],
      uz: [
        'Do‘st uchun mukofot ruxsat etilgan CAC’dan qimmat bo‘lmasin. Maqsadli harakat uchun to‘lang va tirqishlarni yoping: bir odamga bitta akkaunt, mukofotlar chegarasi, qurilmalarni tekshirish. Ikkala tomon yutadigan va do‘stni bir bosishda chaqirsa bo‘ladigan dasturlar yaxshiroq ishlaydi.',
        'Hamkorni ikki savol bilan baholang: auditoriyasining qancha qismi segmentingizga o‘xshaydi va natijani o‘lchay olasizmi (alohida havola, promokod, alohida sahifa)? Bloger va maktab bilan shakl, qonun talab qiladigan reklama belgisi, materiallarga huquq va muddatlarni yozib oling. Kampaniyadan keyin savdogagina emas, kelgan mehmonlar siz bilan qolgan-qolmaganiga ham qarang.',
      ],
      en: [
        'A reward for a friend shouldn’t cost more than the CAC that you can afford. Pay for a target action and close the loopholes: one account per person, a limit on rewards, a check of devices. Programmes work better when both sides gain and it takes one tap to invite somebody.',
        'Judge a partner by two questions: how much of their audience resembles your segment, and can you measure the result (a link, a promo code or a separate page)? With bloggers and schools, write down the format, the ad label that the law requires, the rights to materials and the deadlines. Afterwards, look beyond sales: did the guests who came stay with you?',
      ],
    },
    {
      ru: [
        'План — это цепочка: цель → показатели → действия → бюджет → ответственные → проверки. Пример: «50 новых пациентов к 31 мая при CAC не выше 80 000 сумов». Считаем с конца. Если записываются и приходят 2 % посетителей сайта, их нужно 2500, а бюджет — до 4 000 000 сумов. Значит, посетитель может стоить не больше 1600. Оставьте 10–20 % бюджета на эксперименты.',
        'Каждую неделю отвечайте на три вопроса: что сделали, что показывают цифры, что меняем. Условия для решений запишите заранее: CPL две недели выше порога — деньги переходят в другой канал. В конце месяца разберите, что удалось, а непроверенные гипотезы перенесите в следующий план.',
      ],
      uz: [
        'Reja — zanjir: maqsad → ko‘rsatkichlar → harakatlar → budjet → mas’ullar → tekshiruvlar. Misol: «31-maygacha 50 ta yangi bemor, CAC 80 000 so‘mdan oshmasin». Oxiridan hisoblaymiz. Saytga kirganlarning 2 % i yozilib kelsa, 2500 tashrif kerak, budjet esa 4 000 000 so‘mgacha. Demak, bitta tashrif 1600 so‘mdan oshmasin. Budjetning 10–20 % ini tajribalarga qoldiring.',
        'Har hafta uch savolga javob bering: nima qildik, raqamlar nimani ko‘rsatyapti, nimani o‘zgartiramiz. Qaror shartlarini oldindan yozing: CPL ikki hafta chegaradan baland bo‘lsa, pul boshqa kanalga o‘tadi. Oy oxirida nima chiqqanini ko‘rib chiqing, tekshirilmagan gipotezalarni keyingi rejaga o‘tkazing.',
      ],
      en: [
        'A plan is a chain: goal → indicators → actions → budget → owners → checkpoints. For example: “50 new patients by 31 May, at a CAC of no more than 80,000 UZS”. Now work backwards. If 2% of visitors book and turn up, you need 2,500 of them and up to 4,000,000 UZS, so a visitor may cost 1,600 at most. Keep 10–20% of the budget for experiments.',
        'Every week, answer three questions: what have we done, what do the figures show, what do we change? Agree on triggers in advance: if CPL stays above the limit for two weeks, the money moves to another channel. At the end of the month, look at what worked and carry untested hypotheses over into the next plan.',
      ],
    },
    {
      ru: [
        'Самая известная история метода: по утрам люди брали молочный коктейль, чтобы скоротать долгую дорогу на работу. Соперничал он не с другими коктейлями, а с бананами и пончиками. У товара бывает работа практическая, эмоциональная и социальная. Сильный берётся за все три: стрижка убирает лишнюю длину, даёт уверенность и нравится коллегам.',
        'Интервью о переключении восстанавливает ход событий: первая мысль, пассивный поиск, активный поиск, решение, первое использование. На каждом шаге ищите силы: что толкало к переменам, а что удерживало. Спрашивайте о мелочах, вроде погоды и того, кто был рядом: вместе с ними вспоминаются и настоящие причины.',
      ],
      uz: [
        'Bu usulning eng mashhur hikoyasi: ertalab odamlar ishga uzoq yo‘lni zerikmay o‘tkazish uchun sutli kokteyl olishgan. U boshqa kokteyllar bilan emas, banan va ponchik bilan bellashgan. Mahsulotning amaliy, hissiy va ijtimoiy ishi bo‘ladi. Kuchlisi uchalasini ham bajaradi: soch oldirish ortiqcha uzunlikni oladi, ishonch beradi va hamkasblarga yoqadi.',
        'Almashtirish haqidagi suhbat voqealarni tiklaydi: birinchi fikr, sust qidiruv, faol qidiruv, qaror, birinchi foydalanish. Har qadamda kuchlarni izlang: nima o‘zgarishga undagan, nima ushlab turgan? Ob-havo, yonida kim bo‘lgani kabi mayda narsalarni so‘rang: ular bilan birga haqiqiy sabablar ham esga tushadi.',
      ],
      en: [
        'The method’s best-known story is about people who bought a milkshake in the morning to get through a long drive to work. It wasn’t up against other milkshakes but against bananas and doughnuts. A job can be practical, emotional and social, and strong products do all three: a haircut removes length, gives confidence and impresses colleagues.',
        'A switch interview rebuilds the timeline: the first thought, passive search, active search, the decision, the first use. At each step, look for the forces: what pushed towards a change, and what held the person back? Ask about details such as the weather or who was there, because the real reasons come back together with them.',
      ],
    },
    {
      ru: [
        'Сколько люди готовы платить, выясняют четырьмя вопросами: какая цена подозрительно низкая, выгодная, высокая, слишком высокая? Совместный анализ (conjoint) идёт дальше и просит выбирать между наборами. Поднимая цену, оставьте прежнюю тем, кто уже с вами. Эластичность, то есть как спрос отвечает на цену, меряйте по настоящим продажам.',
        'Цена 29 000 кажется заметно ниже 30 000: взгляд цепляется за первую цифру. Массовому товару это помогает, а дорогому лучше идёт круглое число. Но любой приём слабее ясного ответа, что входит в цену и какой будет результат: «осмотр, снимок и план лечения» понятнее, чем «пакет стандарт».',
      ],
      uz: [
        'Odamlar qancha to‘lashga tayyorligini to‘rt savol bilan bilishadi: qaysi narx shubhali darajada past, foydali, baland, haddan tashqari baland? Birgalikdagi tahlil (conjoint) chuqurroq: odam to‘plamlar orasidan tanlaydi. Narxni oshirsangiz, eskisini siz bilan birga bo‘lganlarga qoldiring. Elastiklikni, ya’ni talab narxga qanday javob berishini haqiqiy savdoda o‘lchang.',
        '29 000 narxi 30 000 dan ancha pastdek tuyuladi: ko‘z avval birinchi raqamni ilg‘aydi. Ommabop mahsulotga bu yordam beradi, qimmatiga esa yaxlit son yarashadi. Lekin har qanday usul aniq javobdan kuchsizroq: narxga nima kiradi va natija qanday bo‘ladi? «Ko‘rik, rentgen va davolash rejasi» degani «standart paket»dan tushunarliroq.',
      ],
      en: [
        'Four questions show what people are willing to pay: which price is suspiciously low, a bargain, expensive, too expensive? Conjoint analysis goes further and asks them to choose between bundles. When you raise a price, let existing customers keep the old one. Measure elasticity, which is how demand responds to price, from real sales.',
        'A price of 29,000 looks much lower than 30,000, because the eye stops at the first digit. That helps mass-market products, while round numbers suit expensive ones. But no trick beats a clear answer to what is included and what the result will be: “check-up, X-ray and treatment plan” says more than “standard package”.',
      ],
    },
    {
      ru: [
        'Пять сил показывают, кто давит на вашу прибыль: соперники в отрасли, новички, заменители, сильные покупатели и сильные поставщики. Для маленького отеля это соседи, новые гостевые дома, поездка без ночёвки, турфирмы и сайты бронирования. Другой путь — уйти туда, где не толкаются. Решите, что по сравнению с отраслью убрать, уменьшить, усилить и создать.',
        'Раз в месяц записывайте цены конкурентов, новинки, рекламу и отзывы. Объявления в сетях Meta видны всем в открытой библиотеке рекламы. Но решение принимайте по своим клиентам: барбершоп напротив мог добавить массаж, потому что у него пустует комната, а не потому, что о нём просили.',
      ],
      uz: [
        'Besh kuch foydangizni kim siqishini ko‘rsatadi: sohadagi raqiblar, yangi kelganlar, o‘rnini bosuvchilar, kuchli xaridorlar va kuchli yetkazib beruvchilar. Kichik mehmonxona uchun bu qo‘shnilar, yangi mehmon uylari, tunamay qaytish, sayyohlik firmalari va bron saytlari. Boshqa yo‘l — tiqilinch yo‘q joyga o‘tish. Sohaga nisbatan nimani olib tashlash, kamaytirish, kuchaytirish va yaratishni hal qiling.',
        'Oyda bir marta raqobatchilarning narxi, yangiligi, reklamasi va ular haqidagi fikrlarni yozib boring. Meta tarmoqlaridagi e’lonlar ochiq reklama kutubxonasida hammaga ko‘rinadi. Lekin qarorni o‘z mijozlaringizga qarab chiqaring: qarshidagi sartaroshxona massajni odamlar so‘ragani uchun emas, xonasi bo‘sh turgani uchun qo‘shgan bo‘lishi mumkin.',
      ],
      en: [
        'Five forces show who squeezes your profit: rivals in the industry, newcomers, substitutes, strong buyers and strong suppliers. For a small hotel, these are its neighbours, new guest houses, day trips, travel agencies and booking sites. Another way is to go where there is no crowd. Decide what to remove, reduce, raise and create compared with the industry.',
        'Once a month, note your competitors’ prices, new features, adverts and reviews. Everybody can see adverts on Meta’s networks in its public ad library. But be guided by your own customers: the barber opposite may have added massage because a room stood empty, not because people asked for it.',
      ],
    },
    {
      ru: [
        'Как найти канал? В одной книге советуют просмотреть все 19 каналов привлечения, выбрать три самых многообещающих, быстро и дёшево проверить их и вложиться в лучший. Ещё нужна главная метрика («Полярная звезда»), которая связывает рост с пользой для людей. У курсов лепки это уроки, пройденные за неделю, а не число регистраций.',
        'Запуск — не один день, а серия: закрытая проба, открытие для всех, новые запуски с каждой большой новинкой. Нужен ли людям ваш продукт, покажет вопрос: «Насколько вы расстроитесь, если его больше не будет?» Если «очень» отвечают 40 % и больше, вы на верном пути. Если меньше, спросите этих «очень», что они так ценят.',
      ],
      uz: [
        'Kanalni qanday topish mumkin? Bir kitobda 19 ta jalb qilish kanalining hammasini ko‘rib chiqish, uchta eng umidlisini tanlash, ularni tez va arzon sinash va eng yaxshisiga kuch berish tavsiya qilinadi. Yana o‘sishni odamlar ko‘rgan foyda bilan bog‘laydigan bosh metrika («Qutb yulduzi») kerak. Kulolchilik kursida bu ro‘yxatdan o‘tganlar emas, bir haftada tugatilgan darslar.',
        'Start bir kunlik ish emas: avval yopiq sinov, keyin hammaga ochilish, har bir katta yangilikda esa yana yangi start. Mahsulotingiz odamlarga kerakmi, buni bitta savol ko‘rsatadi: «U yo‘qolib qolsa, qanchalik xafa bo‘lasiz?» 40 % yoki undan ko‘pi «juda» desa, yo‘lingiz to‘g‘ri. Kam bo‘lsa, o‘sha «juda» deganlardan nimani qadrlashini so‘rang.',
      ],
      en: [
        'How do you find your channel? One book advises you to go through all 19 ways to win customers, pick the three most promising, test them quickly and cheaply, and put your effort into the best. You also need a north-star metric that ties growth to what people gain. For pottery courses, that is lessons completed per week, not sign-ups.',
        'A launch is a series, not a day: a closed trial, the public opening, a fresh launch with every big new feature. One question shows whether people need your product: “How would you feel if you could no longer use it?” If 40% or more would be very disappointed, you are on the right track. If not, ask those few what they value so much.',
      ],
    },
  ],
});
