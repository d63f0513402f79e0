/*
 * Supplies the longer "deep" explanations for an advertising course in Russian, Uzbek and English,
 * and default-exports whatever transposeOverlay returns for them. The data is one literal, grouped
 * first by topic and then by language, so the three translations of a passage sit side by side and
 * can be edited together. Topics run from auctions and audiences through offers, test budgets,
 * funnels and event tracking to scaling and payback. There is no logic or mutable state here: the
 * literal is built and passed to the helper once, when the module is first evaluated, and
 * importers get the helper's result, not this nested layout.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Entries under deep carry no id or title, so array position is all that tells them apart;
 * inserting, removing or reordering one shifts those after it. Each holds ru, uz and en arrays of
 * two paragraphs in matching order, so edit a passage in all three. Worked sums are plain text
 * that nothing recalculates: 50,000 impressions at 2% give 1,000 clicks, 5% of those give 50
 * enquiries, and 20% of those give 10 sales, so changing one figure means redoing the later ones
 * in every language. Strings are single-quoted, hence the curly apostrophes: a straight one would
 * end the literal unless escaped.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Почти за каждый показ идёт аукцион. Побеждает не просто самая высокая ставка: площадка учитывает, с какой вероятностью человек сделает то, что вам нужно, и хороша ли сама реклама. Чтобы оценить вероятность, ей нужны примеры. Если записей пока мало, выберите целью шаг пораньше, например открытую форму, и вернитесь к записям, когда их станет больше.',
        'Возможности таргетинга меняются, и строже всего правила для здоровья, финансов и рекламы детям. Что разрешено сегодня, смотрите в справке площадки, а не в старом видео. И не ищите секретную настройку: хороший оффер, понятный креатив и удобная страница дают больше, чем редкий интерес в списке.',
      ],
      uz: [
        'Deyarli har bir ko‘rsatish uchun auksion bo‘ladi. Unda yutish uchun eng katta stavkaning o‘zi yetmaydi: platforma odamning sizga kerakli ishni qilish ehtimolini va reklamaning sifatini ham hisobga oladi. Ehtimolni baholash uchun unga misol kerak. Yozilganlar hali kam bo‘lsa, oldinroqdagi qadamni, masalan anketa ochilishini maqsad qiling, ko‘paygach, yozilishga qayting.',
        'Targeting imkoniyatlari o‘zgarib turadi, sog‘liq, moliya va bolalarga oid reklamada qoidalar eng qattiq. Bugun nimaga ruxsat borligini eski videodan emas, platformaning o‘z yo‘riqnomasidan qarang. Sirli sozlama ham izlamang: yaxshi taklif, tushunarli kreativ va qulay sahifa ro‘yxatdagi noyob qiziqishdan ko‘proq foyda beradi.',
      ],
      en: [
        'Nearly every impression is sold at auction. The highest bid alone doesn’t win: the platform also considers how likely somebody is to do what you want, and how good the ad is. To judge that, it needs examples. If you have few bookings so far, make an earlier step your goal, such as opening the form, and go back to bookings when there are more.',
        'Targeting options keep changing, and the rules are strictest for health, finance and advertising to children. Check what’s allowed today in the platform’s own help pages, not in an old video. And don’t hunt for a secret setting: a good offer, a clear creative and an easy page do more for you than a rare interest in the list.',
      ],
    },
    {
      ru: [
        'Удобно выделить пять ступеней: холодные, заинтересованные, тёплые, горячие, клиенты. Каждой нужно своё: знакомство, доказательство, предложение, напоминание, следующая покупка. Клиентов исключайте из рекламы для новичков, а списки обновляйте: кто искал фотографа два года назад, уже сыграл свадьбу.',
        'Список клиентов можно загрузить на площадку и для ретаргетинга, и для похожей аудитории (Lookalike), но только если люди на это согласились и закон вам это позволяет. Следите и за пересечениями. Если один человек попал в три ваши группы, ваши же объявления соперничают: в аукцион войдёт только одно.',
      ],
      uz: [
        'Besh pog‘onani tasavvur qiling: sovuq, qiziqqan, iliq, issiq va mijoz. Har biriga boshqa narsa kerak: tanishuv, isbot, taklif, eslatma, keyingi xarid. Mijozlarni yangilarga atalgan reklamadan chiqarib tashlang, ro‘yxatlarni esa yangilab turing: ikki yil oldin to‘yga fotograf izlagan odam allaqachon oilali.',
        'Mijozlar ro‘yxatini platformaga yuklab, retargeting yoki o‘xshash auditoriya (Lookalike) uchun ishlatish mumkin, lekin faqat odamlar bunga rozi bo‘lgan va qonun yo‘l qo‘ygan bo‘lsa. Auditoriyalar ustma-ust tushib qolmasin. Bitta odam uchta guruhingizga tushsa, o‘z reklamalaringiz talashadi: auksionga faqat bittasi kiradi.',
      ],
      en: [
        'It helps to think of five steps: cold, interested, warm, hot, customer. Each needs something different: an introduction, proof, an offer, a reminder, a further purchase. Don’t show customers ads for newcomers, and keep your lists fresh. Whoever was looking for a wedding photographer two years ago is married by now.',
        'You can upload a customer list for retargeting or as the source of a Lookalike audience, but only if those people have agreed and the law allows it. Watch for overlaps, too. If one person is in three of your ad groups, your ads compete, and only one enters the auction.',
      ],
    },
    {
      ru: [
        'Сильная реклама отвечает на пять вопросов подряд: почему остановиться, при чём тут я, что мне это даст и чем докажете, а вдруг не подойдёт, что теперь сделать. Конкретный оффер легче проверить и легче принять: «перенесём занятие бесплатно, если предупредите за сутки» говорит больше, чем «гибкий график».',
        'Проверяйте причины купить: сберечь время, не ударить в грязь лицом, не опоздать, довериться тем, кого советуют. Страница должна повторять обещание рекламы, иначе люди сразу уйдут. Вечный таймер «осталось 10 минут», придуманные отзывы и гарантии нарушают правила площадок, а часто и закон о рекламе.',
      ],
      uz: [
        'Kuchli reklama ketma-ket beshta savolga javob beradi: nega to‘xtashim kerak, menga nima aloqasi bor, menga nima beradi va isboti qani, to‘g‘ri kelmasa-chi, endi nima qilaman. Aniq taklifni tekshirish ham, qabul qilish ham oson: «bir kun oldin aytsangiz, darsni bepul ko‘chiramiz» degan gap «qulay jadval»dan ko‘proq narsa aytadi.',
        'Sotib olish sabablarini sinang: vaqtni tejash, uyalib qolmaslik, kech qolmaslik, boshqalar maqtaganiga ishonish. Sahifa reklamadagi va’dani takrorlasin, aks holda odamlar darrov chiqib ketadi. Hech qachon tugamaydigan «10 daqiqa qoldi», o‘ylab topilgan fikrlar va kafolatlar platforma qoidalarini, ko‘pincha reklama haqidagi qonunni ham buzadi.',
      ],
      en: [
        'A strong ad answers five questions in a row: why should I stop, what has it got to do with me, what do I get and where’s the proof, what if it doesn’t suit me, what do I do now? A specific offer is easier to check and to accept: “Tell us a day ahead, and we’ll move your lesson for free” says more than “flexible hours”.',
        'Test people’s reasons to buy: saving time, not looking foolish, not missing out, trusting what others recommend. The page must repeat the ad’s promise, or visitors will leave at once. A countdown that never ends, invented reviews and guaranteed results break the platforms’ rules and often advertising law as well.',
      ],
    },
    {
      ru: [
        'Сумму теста считают от экономики, а не от того, сколько не жалко. Языковой центр готов платить за заявку до 40 000 сумов (это CPL) и хочет увидеть 25 заявок: 25 × 40 000 = 1 000 000 сумов. Запишите и пороги: после скольких кликов и какого расхода идея без заявок снимается.',
        'Малые числа шумят. 3 заявки против 5 почти ничего не значат, 30 против 50 уже говорят громко. Пока заявок мало, читайте комментарии, вопросы и смотрите сохранения: они подскажут, что людей зацепило, а что непонятно. Часть денег придержите: они понадобятся на показы, когда найдётся удачное сочетание.',
      ],
      uz: [
        'Sinov puli «yo‘qolsa ham mayli» degan summadan emas, hisob-kitobdan chiqadi. Til markazi bitta arizaga 40 000 so‘mgacha to‘lay oladi (bu CPL) va 25 ta ariza ko‘rmoqchi: 25 × 40 000 = 1 000 000 so‘m. Chegaralarni ham yozib qo‘ying: nechta klik va qancha xarajatdan keyin arizasiz g‘oya to‘xtatiladi.',
        'Kichik sonlar aldaydi. 3 ta ariza bilan 5 tasining farqi deyarli hech narsa demaydi, 30 ta bilan 50 taning farqi esa ko‘p narsani aytadi. Ariza kam paytda izoh va savollarni o‘qing, saqlashlarga qarang: odamlarga nima yoqqani va nima tushunarsiz bo‘lgani bilinadi. Pulning bir qismini asrang: yaxshi ishlaydigan reklama topilsa, uni ko‘rsatishga ham pul kerak.',
      ],
      en: [
        'A test budget comes from your economics, not from what you wouldn’t mind losing. A language centre can pay up to 40,000 UZS for a lead (that’s the CPL) and wants to see 25 of them: 25 × 40,000 = 1,000,000 UZS. Write down your limits, too: after how many clicks, and how much money, does an idea without leads have to go?',
        'Small numbers are noisy. 3 leads against 5 mean next to nothing, while 30 against 50 do tell you something. As long as there are few leads, read the comments and questions and look at the saves: they’ll tell you what people liked and what they didn’t understand. Keep some money back as well. Once you’ve found a winner, you’ll want to show it to people.',
      ],
    },
    {
      ru: [
        'Одной частоты мало, чтобы объявить рекламу уставшей. Смотрите на несколько признаков сразу: частота растёт, CTR падает, CPM или CPA дорожает, под рекламой ворчат. Лекарства тоже разные: новый креатив, ограничение частоты, аудитория пошире, исключение тех, кто уже купил.',
        'Тёплые люди терпят повторы дольше холодных: тому, кто выбирает тур, седьмое напоминание ещё может помочь, а незнакомому хватит и трёх. Проверяйте охват и частоту каждую неделю. Отчёт о кликах не покажет, что имя оптики уже вызывает зубную боль: раздражение не нажимает, оно просто запоминает.',
      ],
      uz: [
        'Reklama eskirganini faqat chastotadan bilib bo‘lmaydi. Bir nechta belgiga birdaniga qarang: chastota oshyapti, CTR tushyapti, CPM yoki CPA qimmatlashyapti, izohlarda norozilik bor. Davosi ham har xil: yangi kreativ, chastotani cheklash, kengroq auditoriya, sotib olganlarni chiqarib tashlash.',
        'Iliq odamlar takrorga sovuqlardan ko‘ra uzoqroq chidaydi: tur tanlayotganga yettinchi eslatma ham foyda berishi mumkin, notanishga esa uchtasi yetadi. Qamrov va chastotani har hafta tekshiring. Kliklar hisoboti optikaning nomi odamlarning joniga tegganini ko‘rsatmaydi: jahli chiqqan odam bosmaydi, shunchaki eslab qoladi.',
      ],
      en: [
        'Frequency alone doesn’t prove that an ad is tired. Look at several signs together: frequency rises, CTR falls, CPM or CPA goes up, and people grumble in the comments. There are several cures, too: a new creative, a cap on frequency, a wider audience, leaving out those who’ve already bought.',
        'A warm audience puts up with repeats for longer than a cold one. A seventh reminder may still help somebody who’s choosing a tour, while three are plenty for a stranger. Check reach and frequency every week. A click report won’t show you that people groan at your name: annoyance doesn’t click, it just remembers.',
      ],
    },
    {
      ru: [
        'Запишите воронку в числах: 50 000 показов, CTR 2 % — это 1000 кликов, 5 % из них оставили заявку — 50, из них 20 % заплатили — 10 продаж. Теперь умножьте продажи на прибыль с одной и сравните с расходом. Чужие средние цифры не помогут, ваш ориентир — ваш прошлый месяц.',
        'Самая большая потеря подсказывает, где искать. Часто причина вообще не в рекламе: сайт долго грузится, цена пугает, администратор отвечает «перезвоните завтра». Перед сравнением кампаний выровняйте окна атрибуции, уберите повторные заявки и вспомните, не было ли в те дни каникул или распродажи.',
      ],
      uz: [
        'Voronkani sonlar bilan yozing: 50 000 ta ko‘rsatish, CTR 2 % — 1000 ta klik, ularning 5 % i ariza qoldirdi — 50 ta, shundan 20 % i pul to‘ladi — 10 ta savdo. Endi savdolarni bittasidan keladigan foydaga ko‘paytirib, xarajat bilan solishtiring. Birovning o‘rtacha raqamlari yordam bermaydi, mo‘ljal — o‘zingizning o‘tgan oyingiz.',
        'Eng katta yo‘qotish sababni qayerdan izlash kerakligini aytadi. Ko‘pincha sabab reklamada emas: sayt sekin ochiladi, narx cho‘chitadi, administrator «ertaga qo‘ng‘iroq qiling» deydi. Kampaniyalarni solishtirishdan oldin atributsiya oynalarini tenglang, takroriy arizalarni olib tashlang va o‘sha kunlari ta’til yoki chegirma bo‘lganmi, eslab ko‘ring.',
      ],
      en: [
        'Write your funnel down in numbers: 50,000 impressions and a CTR of 2% make 1,000 clicks; 5% of them (50) leave an enquiry, and 20% of those pay: 10 sales. Now multiply the sales by the profit on one and compare it with what you spent. Other people’s averages won’t help. Your benchmark is your own last month.',
        'The biggest loss shows you where to look, and often it has nothing to do with advertising: the site is slow, the price is a shock, or the person on the phone says “call again tomorrow”. Before you compare campaigns, give them the same attribution window, remove repeated enquiries and remember whether there was a holiday or a sale on.',
      ],
    },
    {
      ru: [
        'Правило простое: одно действие — одно событие. К покупке добавьте сумму, валюту и номер заказа. Если человек обновит страницу «Спасибо», по номеру видно, что это та же покупка. Часть событий браузер не отправит, поэтому их передают и с сервера. Согласия людей это не отменяет.',
        'Проверяйте руками: пройдите путь клиента с телефона и посмотрите, что пришло в инструмент проверки. Небольшая разница между рекламным кабинетом, аналитикой и CRM — это норма, разница вдвое — повод искать ошибку. И опишите все события в одной таблице, иначе следующая переделка сайта тихо их сломает.',
      ],
      uz: [
        'Qoida oddiy: bitta harakat — bitta hodisa. Xaridga summa, valyuta va buyurtma raqamini qo‘shing. Odam «Rahmat» sahifasini yangilasa, raqamdan bu o‘sha xarid ekani bilinadi. Hodisalarning bir qismini brauzer yubormaydi, shuning uchun ular serverdan ham yetkaziladi. Lekin odamlarning roziligi bunda ham kerak.',
        'O‘zingiz tekshiring: mijoz yo‘lini telefonda bosib o‘ting va tekshiruv vositasiga nima kelganini ko‘ring. Reklama kabineti, analitika va CRM orasidagi kichik farq odatiy hol, ikki barobar farq esa xato izlashga sabab. Hamma hodisani bitta jadvalga yozib qo‘ying, aks holda sayt yangilanganda ular bildirmay buzilib qoladi.',
      ],
      en: [
        'The rule is simple: one action, one event. Add the amount, the currency and the order number to a purchase. If somebody reloads the “Thank you” page, the number shows that it’s the same purchase. Browsers hold back some events, so they’re sent from the server as well. You need people’s consent for that, too.',
        'Check it by hand: take the customer’s path on a phone and see what arrives in the test tool. A small difference between ad account, analytics and CRM is normal; if one shows twice as much, look for a mistake. And keep a table of all your events, or the next redesign of the site will quietly break them.',
      ],
    },
    {
      ru: [
        'Лучший источник для похожей аудитории — не все, кто оставил почту, а те, кто принёс больше прибыли за всё время (LTV). Начните с самых похожих людей, и только когда они закончатся, переходите к менее похожим. Сам список обновляйте: вкусы покупателей трёхлетней давности могли измениться.',
        'Увеличивая бюджет, смотрите на добавленные деньги, а не на среднее: сколько результатов добавили именно новые 10 $? Дайте системе несколько дней после каждого шага. Новое сочетание лучше запускать отдельной кампанией, чтобы не трогать ту, что работает. Рост здоровый, если растёт прибыль, а не только оборот.',
      ],
      uz: [
        'O‘xshash auditoriya uchun eng yaxshi manba — pochtasini qoldirganlarning hammasi emas, butun davrda ko‘proq foyda keltirganlar (LTV). Avval eng o‘xshash odamlardan boshlang, ular tugagach, kamroq o‘xshaganlariga o‘ting. Ro‘yxatni ham yangilab turing: uch yil oldingi xaridorlarning didi o‘zgargan bo‘lishi mumkin.',
        'Budjetni oshirganda o‘rtacha songa emas, qo‘shilgan pulga qarang: aynan yangi 10 $ nechta natija qo‘shdi? Har qadamdan keyin tizimga bir necha kun bering. Yangi g‘oyani alohida kampaniyada yoqqan ma’qul, shunda ishlab turganiga tegmaysiz. Aylanma emas, foyda oshsa, o‘sish sog‘lom.',
      ],
      en: [
        'The best source for similar audiences isn’t everybody who left an email address but those who brought in the most profit over time (LTV). Begin with the most similar people and widen the match only when you run out of them. Refresh the list as well: people who bought three years ago may have changed their tastes.',
        'When you raise the budget, look at the money you added, not at the average: how many results did the new $10 add? Give the system a few days after each step. Start a new combination as a campaign of its own, so as not to disturb the one that works. Growth is healthy if profit grows, not just turnover.',
      ],
    },
    {
      ru: [
        'Разделите людей не только по глубине, но и по свежести. Первые 3 дня — напоминание, с 4-го по 14-й — отзывы и ответы на сомнения, с 15-го по 30-й — особое условие. Окно подбирают под решение: курс английского выбирают за неделю-две, свадебную съёмку — месяцами. Покупателей и своих сотрудников исключите.',
        'Ретаргетинг любит приписывать себе чужие заслуги: эти люди и так собирались купить. Чтобы узнать правду, оставьте часть аудитории без рекламы и сравните продажи. И берегите людей: никаких намёков на здоровье или долги, а в политике конфиденциальности напишите, какие данные вы собираете и зачем.',
      ],
      uz: [
        'Odamlarni faqat qayergacha borganiga emas, qachon kelganiga qarab ham ajrating. Dastlabki 3 kun — eslatma, 4-kundan 14-kungacha — shubhalarga javob va mijozlar fikri, 15-kundan 30-kungacha — alohida shart. Oyna qaror muddatiga mos bo‘lsin: ingliz tili kursini bir-ikki haftada, to‘y fotografini oylab tanlashadi. Xaridorlar va o‘z xodimlaringizni auditoriyadan chiqaring.',
        'Retargeting tayyor savdoni o‘ziniki qilib ko‘rsatishni yaxshi ko‘radi: bu odamlar shundoq ham olmoqchi edi. Haqiqatni bilish uchun auditoriyaning bir qismini reklamasiz qoldirib, savdoni solishtiring. Odamlarni ham asrang: sog‘lig‘i yoki qarziga ishora qilmang, maxfiylik siyosatida esa qanday ma’lumotni nega yig‘ishingizni yozing.',
      ],
      en: [
        'Sort people not only by how far they got but also by how recently. Days 1–3: a reminder; days 4–14: reviews and answers to doubts; days 15–30: a special offer. The window should fit the decision: an English course is chosen in a week or two, a wedding photographer over months. Leave out buyers and your own staff.',
        'Retargeting likes to take credit for sales that would have happened anyway. To find out the truth, leave part of the audience without ads and compare sales. And be considerate: no hints at anybody’s health or debts, and a privacy policy that says which data you collect, and what for.',
      ],
    },
    {
      ru: [
        'Структура должна отвечать на вопросы: цели сравниваем на уровне кампаний, аудитории и места показа — на уровне групп, креативы — внутри группы. Если раздробить бюджет на десятки групп, ни одна не наберёт данных. Называйте всё по одной схеме: meta_bookings_parents_sandcastle_2026-05. Тогда отчёт соберётся почти без вашей помощи.',
        'Ведите журнал: дата, что поменяли, чего ждали, что вышло. Через месяц никто не вспомнит, почему в среду подешевели заявки. Креативы сравнивайте в равных условиях, а победителей складывайте в копилку и подписывайте, чем они взяли. Это единственная часть рекламы, которая со временем становится только ценнее.',
      ],
      uz: [
        'Tuzilma savollarga javob bersin: maqsadlar kampaniyalarda, auditoriya va chiqadigan joylar guruhlarda, kreativlar guruh ichida solishtiriladi. Budjetni o‘nlab guruhga maydalasangiz, birortasi ham ma’lumot yig‘olmaydi. Hammasini bitta qolipda nomlang: meta_bookings_parents_sandcastle_2026-05. Shunda hisobot deyarli sizsiz yig‘iladi.',
        'Daftar tuting: sana, nima o‘zgardi, nima kutdingiz, nima chiqdi. Chorshanba kuni ariza nega arzonlashganini bir oydan keyin hech kim eslamaydi. Kreativlarni teng sharoitda solishtiring, yutganlarini esa yig‘ib, nimasi bilan yutganini yozib qo‘ying. Reklamada vaqt o‘tgani sari qadri faqat oshadigan narsa shu.',
      ],
      en: [
        'A structure should answer questions: compare goals between campaigns, audiences and placements between ad groups, and creatives within a group. Split the budget among dozens of groups, and none will collect enough data. Name everything by one pattern: meta_bookings_parents_sandcastle_2026-05. Your reports will then almost build themselves.',
        'Keep a log: the date, what you changed, what you expected, what happened. In a month, nobody will remember why leads got cheaper on that Wednesday. Compare creatives under equal conditions, and keep a collection of winners with a note on why they won. It’s the one part of advertising that only gains in value.',
      ],
    },
    {
      ru: [
        'Хуки бывают разные: вопрос, результат, контраст, показ в деле. Какой бы вы ни взяли, сразу должно быть ясно, для кого это и что даст. Оставьте свободными низ и края кадра, там подписи и кнопки приложения. Субтитры делайте крупными: ролик должен быть понятен и со звуком, и без него.',
        'UGC держится на честности. Возьмите письменное согласие у всех, кто в кадре, не сочиняйте отзывов и не выдавайте постановку за случайную съёмку. И снимайте модулями: 3 хука, 2 середины и 2 призыва дают 3 × 2 × 2 = 12 роликов из одного съёмочного дня.',
      ],
      uz: [
        'Xuk har xil bo‘ladi: savol, natija, qarama-qarshilik, ishda ko‘rsatish. Qaysi birini olsangiz ham, bu kim uchun va nima berishi darrov bilinsin. Kadrning pasti va chetlarini bo‘sh qoldiring, u yerda ilovaning yozuv va tugmalari turadi. Subtitr yirik bo‘lsin: video ovoz bilan ham, ovozsiz ham tushunarli bo‘lishi kerak.',
        'UGC halollikka tayanadi. Kadrdagi hammadan yozma rozilik oling, fikrlarni o‘zingizdan to‘qimang, sahnalashtirilgan videoni tasodifan olingan deb ko‘rsatmang. Videoni bo‘laklab oling: 3 ta xuk, 2 ta o‘rta qism va 2 ta chaqiriqdan 3 × 2 × 2 = 12 ta video chiqadi, suratga olishga esa bir kun ketadi.',
      ],
      en: [
        'Hooks come in many kinds: a question, a result, a contrast, a demonstration. Whichever you take, make it clear at once who it’s for and what they’ll get. Keep the bottom and the edges of the frame free, as the app’s captions and buttons are there. Make subtitles large: the clip has to work with sound and without.',
        'UGC lives on honesty. Get written consent from everybody in the picture, don’t make up reviews, and don’t pass off a staged scene as a chance recording. And film in modules: 3 hooks, 2 middles and 2 calls to action make 3 × 2 × 2 = 12 clips from a single day of filming.',
      ],
    },
    {
      ru: [
        'Правила зависят от площадки, страны и года, поэтому перед запуском откройте их на сайте самой площадки. Чаще всего спотыкаются на гарантиях, сравнениях без доказательств, здоровье и финансах, личных признаках, чужих брендах и героях мультфильмов, пометке «реклама» и данных детей. Строже всего правила для рекламы детям: меньше настроек, никакого давления, нужно согласие родителей.',
        'Заведите папку с доказательствами: откуда число сдавших экзамен, кто написал отзыв, где договор на фото. Если отклонили, ищите причину, а не обходной путь. Десять копий той же рекламы под разными названиями выглядят как попытка обмануть проверку, и расплачивается за неё весь аккаунт.',
      ],
      uz: [
        'Qoidalar platformaga, mamlakatga va yilga bog‘liq, shuning uchun reklamani yoqishdan oldin ularni platformaning o‘z saytida oching. Ko‘pincha kafolat, isbotsiz solishtirish, sog‘liq va moliya, shaxsiy belgilar, birovning brendi yoki multfilm qahramoni, «reklama» belgisi va bolalar ma’lumotida qoqilishadi. Bolalarga atalgan reklamada qoidalar eng qattiq: sozlama kam, bosim mumkin emas, ota-ona roziligi kerak.',
        'Isbotlar uchun papka oching: imtihondan o‘tganlar soni qayerdan, fikrni kim yozgan, rasm shartnomasi qani. Rad etilsa, aylanma yo‘l emas, sababini izlang. Bitta reklamaning har xil nomdagi o‘nta nusxasi tekshiruvni aldashga o‘xshaydi, buning jazosini butun akkaunt oladi.',
      ],
      en: [
        'The rules depend on the platform, the country and the year, so open them on the platform’s own site before you launch. People mostly stumble over guarantees, comparisons without proof, health and finance, personal characteristics, other people’s brands and cartoon characters, the label “ad” and children’s data. The rules for advertising to children are the strictest: fewer options, no pressure, and parents must consent.',
        'Keep a folder of evidence: where the number of passes comes from, who wrote the review, the contract for the photo. If an ad is rejected, look for the reason, not for a way round. Ten copies under different names look like an attempt to fool the platform, and it’s the whole account that pays.',
      ],
    },
    {
      ru: [
        'Из-за правил приватности iOS и блокировщиков часть конверсий Meta не видит и оценивает по модели. Поэтому события передают и с сервера, через Conversions API. Чтобы покупка не посчиталась дважды, пиксель и сервер дают ей один общий идентификатор.',
        'Последнее слово за CRM и деньгами на счёте. Для сравнения возьмите одно окно атрибуции, а раз в месяц делите весь расход на рекламу на всех новых клиентов. Эту цифру не приукрасит ни один отчёт.',
      ],
      uz: [
        'iOS maxfiylik qoidalari va bloklovchi dasturlar tufayli Meta konversiyalarning bir qismini ko‘rmaydi va model bilan taxmin qiladi. Shuning uchun hodisalar serverdan ham, Conversions API orqali yetkaziladi. Xarid ikki marta sanalmasligi uchun piksel va server unga bitta umumiy raqam beradi.',
        'Oxirgi so‘z CRM va hisobga tushgan pulniki. Solishtirganda bitta atributsiya oynasini oling, oyda bir marta esa butun reklama xarajatini hamma yangi mijozga bo‘ling. Bu sonni hech qaysi hisobot bezab ko‘rsatolmaydi.',
      ],
      en: [
        'Because of iOS privacy rules and blockers, Meta can’t see some conversions and estimates them with a model. That’s why events are sent from the server too, through the Conversions API. The pixel and the server give a purchase one shared identifier, so that it isn’t counted twice.',
        'The last word belongs to your CRM and the money received. Compare with one attribution window, and once a month divide all ad spend by all new customers. No report can flatter that figure.',
      ],
    },
    {
      ru: [
        'Чтобы поверить в победу, нужны десятки конверсий у каждого варианта: при 6 против 9 победитель легко поменяется через неделю. С маленьким бюджетом сначала сравните то, что случается чаще: цену клика, просмотры до конца. Но последнее решение примите по CPA, когда данных станет больше.',
        'Идите от крупного к мелкому: идея и оффер, потом формат, потом шрифт и цвет кнопки. Результаты записывайте: удачный ход из рекламы оптики можно переснять через полгода с новой оправой.',
      ],
      uz: [
        'G‘alabaga ishonish uchun har bir variantda o‘nlab konversiya kerak: 6 ga 9 bo‘lsa, g‘olib bir haftada almashib qolishi mumkin. Budjet kichik bo‘lsa, avval ko‘proq bo‘ladigan narsani solishtiring: klik narxini, videoni oxirigacha ko‘rishlarni. Oxirgi qarorni esa ma’lumot ko‘paygach, CPA bo‘yicha qiling.',
        'Kattadan kichikka yuring: g‘oya va taklif, keyin format, keyin shrift va tugma rangi. Natijalarni yozib boring: optika reklamasidagi yaxshi yo‘lni yarim yildan keyin yangi oprava bilan qayta olsa bo‘ladi.',
      ],
      en: [
        'To trust a winner, you need dozens of conversions per variant: at 6 against 9, a week may turn the result round. On a small budget, first compare figures that come sooner, such as the price of a click or videos watched to the end. But make the final decision by CPA, once there’s more data.',
        'Go from big to small: the idea and the offer, then the format, then the font and the colour of the button. Write down the results. What worked for an optician can be filmed again in six months with new glasses.',
      ],
    },
    {
      ru: [
        'Advantage+ раскрывается там, где аудитория широкая, а конверсий много. Если вы продаёте редкую услугу в одном районе или тратите совсем мало, ручные ограничения могут сработать лучше. Пределы цены и ставки убавляют объём, зато дают предсказуемость, поэтому включайте их, когда у кампании уже есть история.',
        'Качество сигналов важнее настроек. Передавайте сумму покупки, чтобы система отличала тур на двоих от экскурсии, и не пускайте в данные пробные заказы и пустые заявки.',
      ],
      uz: [
        'Auditoriya keng va konversiya ko‘p bo‘lgan joyda Advantage+ yaxshi ishlaydi. Bitta tumanda noyob xizmat sotsangiz yoki juda kam pul sarflasangiz, qo‘lda qo‘yilgan cheklovlar yaxshiroq chiqishi mumkin. Narx va stavka chegarasi hajmni kamaytirib, narxni oldindan bilsa bo‘ladigan qiladi, shuning uchun ularni kampaniyaning tarixi bo‘lgach yoqing.',
        'Signallar sifati sozlamalardan muhimroq. Xarid summasini yetkazing, shunda tizim ikki kishilik turni ekskursiyadan ajratadi. Sinov buyurtmalari va bo‘sh arizalarni esa ma’lumotga qo‘shmang.',
      ],
      en: [
        'Advantage+ is at its best with a broad audience and many conversions. If you sell a rare service in one district, or spend very little, limits set by hand may serve you better. Cost and bid caps trade some volume for predictability, so switch them on once the campaign has some history.',
        'Good signals matter more than settings. Pass on the value of each purchase, so that the system can tell a tour for two from a day trip, and keep test orders and junk leads out of the data.',
      ],
    },
    {
      ru: [
        'Смотрите на окупаемость по месяцам прихода: сколько прибыли принесли майские клиенты за 30, 60 и 90 дней. Если люди покупают снова, допустимый CPA может быть выше прибыли с первой покупки. Часто ориентируются на LTV втрое больше CAC, но важнее другое: хватит ли вам денег дождаться.',
        'Рост упирается и в людей. Если автошкола приведёт 200 учеников к пяти инструкторам, за деньги на рекламу она купит очередь и злые отзывы. Сначала руки, потом бюджет.',
      ],
      uz: [
        'Qoplanishni mijozlar kelgan oyga qarab kuzating: may mijozlari 30, 60 va 90 kunda qancha foyda berdi? Odamlar qayta xarid qilsa, CPA birinchi xarid foydasidan baland bo‘lishi ham mumkin. Ko‘pincha LTV CAC’dan uch barobar katta bo‘lsin deyishadi, lekin muhimi boshqa: kutishga pulingiz yetadimi?',
        'O‘sish odamlarga ham borib taqaladi. Avtomaktab beshta instruktorga 200 o‘quvchi olib kelsa, reklama puliga navbat va achchiq fikrlar sotib oladi. Avval xodim, keyin budjet.',
      ],
      en: [
        'Watch payback by the month in which customers came: how much profit had the May ones brought in after 30, 60 and 90 days? If people buy again, an acceptable CPA may be above the profit on a first purchase. Many aim for an LTV of three times the CAC, but what matters more is whether your money lasts until then.',
        'Growth also depends on staff. If a driving school brings 200 pupils to five instructors, its ad money buys a queue and angry reviews. Staff first, then budget.',
      ],
    },
  ],
});
