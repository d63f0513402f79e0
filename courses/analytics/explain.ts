/*
 * Builds the longer, second-level explanations for an analytics course in Russian, Uzbek and
 * English, and exports them as one value. The text is plain literal data, passed once to
 * transposeOverlay when the module is first loaded, and the result of that call is what importers
 * receive. The entries run from framing a question and checking data, through averages, SQL,
 * charts, cohorts, experiments and funnels, to pandas, window functions, recursive queries and
 * customer scoring. Each entry keeps its three translations side by side, so a change in one
 * language can be checked against the other two at once.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Entries in deep carry no id or title, so position is all that tells them apart here: inserting,
 * removing or reordering one shifts the index of those after it. Each holds ru, uz and en arrays
 * of two paragraphs that match by index; deep[8].en[0] and deep[8].ru[0] both warn about stopping
 * a test early, written 0.05 in English but 0,05 in Russian. Keep the code samples identical
 * across languages. Strings are single-quoted, so backticks inside are ordinary characters, while
 * apostrophes must stay curly, as in doesn’t or bo‘lsa, because a straight one would end the
 * literal.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Полезно дописать к вопросу: «Если ответ такой, мы сделаем вот что». Если решение не меняется ни при каком ответе, считать незачем. До расчёта запишите четыре вещи: формулу метрики, что считается единицей (человек, заказ, визит), период и источник данных.',
        'Прежде чем делать выводы, проверьте данные: нет ли пропусков и дублей, в каком часовом поясе записано время, не перестало ли событие записываться после обновления. Заведите словарь метрик. Без него «активный клиент» у отдела продаж и у поддержки — два разных человека.',
      ],
      uz: [
        'Savol yoniga yozib qo‘ying: «Javob bunday chiqsa, falon ishni qilamiz». Qaror har qanday javobda bir xil bo‘lsa, hisoblashning keragi yo‘q. Boshlashdan oldin to‘rt narsani belgilang: metrika formulasi, nima sanaladi (odam, buyurtma, tashrif), davr va ma’lumot manbai.',
        'Xulosadan oldin ma’lumotni tekshiring: tushib qolgan yoki takrorlangan yozuv yo‘qmi, vaqt qaysi soat mintaqasida, yangilanishdan keyin hodisalar yozilmay qolmaganmi. Metrikalar lug‘atini tuzing. Lug‘at bo‘lmasa, savdo bo‘limining «faol mijozi» bilan yordam xizmatiniki boshqa-boshqa odam bo‘lib chiqadi.',
      ],
      en: [
        'Try finishing the question with “and if so, we will…”. If the decision is the same whatever the answer, there is no need to count. Before you start, write down four things: the metric as a formula, the unit (a person, an order, a visit), the period and the source of the data.',
        'Check the data before drawing conclusions: are there gaps or duplicates, which time zone are the times in, did an event stop being recorded after an update? Keep a dictionary of metrics. Without one, an “active customer” is one thing to the sales team and another to support.',
      ],
    },
    {
      ru: [
        'Среднее прячет состав групп. Бывает, что новый метод лучше и у новичков, и у опытных, а в общем среднем хуже: просто его чаще давали новичкам. Это парадокс Симпсона. Рядом с медианой смотрите на квантили p25, p75 и p90 и на само распределение.',
        'Сравнивая группы, проверьте их размер: среднее пяти человек прыгает из-за одного. Деньги и время почти всегда имеют длинный хвост, поэтому берите медиану или усечённое среднее, без крайних значений. Что считать выбросом, решите до того, как увидите результат.',
      ],
      uz: [
        'O‘rtacha son guruhlar tarkibini yashiradi. Yangi usul boshlovchilarga ham, tajribalilarga ham foydaliroq bo‘lib, umumiy o‘rtachasi baribir pastroq chiqishi mumkin: uni ko‘proq boshlovchilarda sinashgan, xolos. Bu Simpson paradoksi. Medianadan tashqari p25, p75, p90 kvantillariga va taqsimotning o‘ziga ham qarang.',
        'Guruhlarni solishtirganda, har birida necha kishi borligiga qarang: besh kishining o‘rtachasini bitta odam keskin o‘zgartirib yuboradi. Pul va vaqt haqidagi sonlar orasida deyarli doim juda kattalari uchraydi, shuning uchun mediana yoki chetki qiymatlarsiz olingan o‘rtacha ma’qul. Qaysi qiymatlarni tashlab yuborishni natijani ko‘rishdan oldin hal qiling.',
      ],
      en: [
        'A mean hides what the groups are made of. A new method can do better with beginners and with experts, yet worse overall, simply because more beginners tried it. This is Simpson’s paradox. Next to the median, look at the quantiles p25, p75 and p90, and at the distribution itself.',
        'When you compare groups, check their size: one person can swing the mean of five. Money and time nearly always have a long tail, so take the median, or a trimmed mean that leaves out the extremes. Decide what counts as an outlier before you see the result.',
      ],
    },
    {
      ru: [
        'База выполняет запрос не в том порядке, в котором он написан: FROM, WHERE, GROUP BY, HAVING, SELECT, ORDER BY, LIMIT. Поэтому в WHERE обычно нельзя использовать имя, данное в SELECT, или условие на итог группы. И не пишите `city = NULL`: такое условие никогда не истинно, пустые значения находит IS NULL.',
        'Пишите каждый столбец с новой строчки и давайте понятные имена: запрос читают чаще, чем пишут. В отчётах, которые живут долго, не оставляйте `SELECT *`. С большой таблицей знакомьтесь через LIMIT. А если порядок строк важен, укажите `ORDER BY`: без него база вправе вернуть их как угодно.',
      ],
      uz: [
        'Baza so‘rovni yozilgan tartibda emas, mana bunday bajaradi: FROM, WHERE, GROUP BY, HAVING, SELECT, ORDER BY, LIMIT. Shuning uchun SELECT’da berilgan nomni ham, guruh natijasiga qo‘yilgan shartni ham odatda WHERE ichida ishlatib bo‘lmaydi. `city = NULL` deb ham yozmang: bu shart hech qachon rost bo‘lmaydi, bo‘sh qiymatni IS NULL topadi.',
        'Har bir ustunni yangi qatordan yozing va tushunarli nom bering: so‘rov bir marta yoziladi, lekin ko‘p marta o‘qiladi. Uzoq ishlatiladigan hisobotda `SELECT *` qoldirmang. Katta jadvalning avval bir nechta qatorini LIMIT bilan ko‘ring. Qatorlar tartibi muhim bo‘lsa, `ORDER BY` ni yozing: u bo‘lmasa, baza qatorlarni istagan tartibda qaytaradi.',
      ],
      en: [
        'A database doesn’t run a query in the order in which you write it: it goes FROM, WHERE, GROUP BY, HAVING, SELECT, ORDER BY, LIMIT. So WHERE usually can’t use a new name given in SELECT, or a condition on a group’s total. And never write `city = NULL`: it is never true. IS NULL finds missing values.',
        'Put each column on a line of its own and choose clear names: queries are read more often than written. Don’t leave `SELECT *` in a report that will live for long. Explore a big table with LIMIT. And if the order of rows matters, say `ORDER BY`: without it, the database may return them in any order.',
      ],
    },
    {
      ru: [
        'У COUNT три вида: все строки, непустые значения столбца и разные значения. Сто заказов могли сделать тридцать человек, и отчёту обычно нужно что-то одно. Остальные функции пропускают NULL. Если недовольные не ставят оценку, AVG получится лучше, чем есть на самом деле.',
        'Группировать можно по нескольким столбцам сразу: `GROUP BY city, month` даст строку на каждый город и месяц. Долю считают делением итогов, но во многих базах целое, делённое на целое, теряет дробь: 3 из 4 превратится в 0. Сначала приведите одно из чисел к дробному типу.',
      ],
      uz: [
        'COUNT uch narsani sanay oladi: hamma qatorlarni, ustundagi bo‘sh bo‘lmagan qiymatlarni yoki har xil qiymatlar nechtaligini. Yuzta buyurtmani o‘ttiz kishi bergan bo‘lishi mumkin, hisobotga esa odatda shu ikki sonning bittasi kerak. Qolgan funksiyalar NULL ni tashlab ketadi. Norozilar baho qo‘ymasa, AVG haqiqatdagidan yaxshiroq chiqadi.',
        'Birdaniga bir nechta ustun bo‘yicha guruhlasa ham bo‘ladi: `GROUP BY city, month` har bir shahar va oyga bitta qator beradi. Ulushni topish uchun bir natija ikkinchisiga bo‘linadi, lekin ko‘p bazalarda butun sonni butunga bo‘lsangiz, kasr qismi yo‘qoladi: 3 ni 4 ga bo‘lsangiz, 0 chiqadi. Avval sonlardan birini kasr turiga o‘tkazing.',
      ],
      en: [
        'COUNT comes in three forms: all rows, the values of a column that aren’t empty, and distinct values. A hundred orders may come from thirty people, and a report usually needs one or the other. The other functions skip NULL. If unhappy customers leave no rating, AVG looks better than the truth.',
        'You can group by several columns at once: `GROUP BY city, month` gives a row for every city and month. For a share, divide one total by another, but in many databases a whole number divided by a whole number loses its fraction: 3 out of 4 becomes 0. Turn one of them into a decimal type first.',
      ],
    },
    {
      ru: [
        'Вид диаграммы зависит от вопроса. Изменение — линия, сравнение — столбцы, состав — столбец из частей, распределение — гистограмма или «ящик с усами», связь — точки. Круг годится для двух-трёх долей, дальше глаз путается. Категории без своего порядка расставьте по величине.',
        'Уберите всё, что не несёт смысла: густую сетку, объём, радугу цветов. Оставьте один яркий цвет для главного. В заголовке назовите вывод, а не тему: «Заказы выросли после рекламы» лучше, чем «Заказы». Мелко подпишите источник и период.',
      ],
      uz: [
        'Diagramma turi savolga bog‘liq. O‘zgarishga chiziq, solishtirishga ustunlar, tarkibga bo‘laklardan yig‘ilgan ustun, taqsimotga gistogramma yoki «mo‘ylovli quti», bog‘liqlikka nuqtalar mos. Doira ikki-uch ulush uchun yaxshi, ko‘paysa, ko‘z adashadi. Toifalarning o‘z tartibi bo‘lmasa, kattasidan kichigiga tizing.',
        'Ma’nosi yo‘q narsani olib tashlang: zich to‘r, hajm, ola-bula ranglar. Yorqin rang bitta bo‘lsin, uni asosiy narsaga saqlang. Sarlavhada mavzuni emas, xulosani ayting: «Buyurtmalar» emas, «Reklamadan keyin buyurtmalar ko‘paydi». Manba va davrni mayda harfda yozib qo‘ying.',
      ],
      en: [
        'The question suggests the chart. Change is a line, comparison is bars, composition is a stacked bar, distribution is a histogram or a box plot, and a link is a scatter plot. A pie is fine for two or three shares; beyond that the eye gets lost. Sort categories by value if they have no order of their own.',
        'Remove whatever carries no meaning: a heavy grid, 3D, a rainbow of colours. Keep one bright colour for the main thing. Let the title state the finding, not the topic: “Orders grew after the advert” beats “Orders”. Add the source and the period in small print.',
      ],
    },
    {
      ru: [
        'Ложная связь рождается по-разному. Общая причина. Обратная причина: не реклама поднимает спрос, а на растущий спрос дают больше рекламы. Отбор: об ушедших клиентах данных нет, и кажется, что все довольны. И просто случай: сравните сто пар показателей, и несколько будут меняться вместе.',
        'Лучше всего причину проверяет эксперимент со случайными группами. Если он невозможен, берут похожие группы или «разность разностей»: насколько один город изменился сильнее другого. Это работает, только если без вмешательства оба менялись бы одинаково. В отчёте пишите «связано с», а не «вызвано».',
      ],
      uz: [
        'Soxta bog‘liqlik har xil yo‘l bilan paydo bo‘ladi. Ba’zan ikkalasining sababi bitta. Ba’zan sabab bilan oqibat almashib qoladi: reklama talabni oshirmagan, talab oshgani uchun reklama ko‘paytirilgan. Ba’zan tanlanma aldaydi: ketib qolgan mijozlar haqida ma’lumot yo‘q, shuning uchun hamma mamnundek ko‘rinadi. Ba’zan bu oddiy tasodif: yuz juft ko‘rsatkichni solishtirsangiz, bir nechtasi birga o‘zgaradi.',
        'Sababni tekshirishning eng yaxshi yo‘li — tasodifiy guruhlar bilan tajriba. Iloji bo‘lmasa, o‘xshash guruhlar solishtiriladi yoki «farqlar farqi» hisoblanadi: bir shahar ikkinchisiga qaraganda qancha ko‘proq o‘zgardi? Buning bitta sharti bor: yangilik bo‘lmaganida ikkala shahar ham bir xil o‘zgarishi kerak edi. Hisobotda «sababi shu» emas, «shu bilan bog‘liq» deb yozing.',
      ],
      en: [
        'A false link can arise in several ways. A common cause. A reversed cause: adverts don’t raise demand, but growing demand gets more adverts. Selection: you have no data on customers who left, so everybody seems happy. And plain chance: compare a hundred pairs of metrics, and a few will move together.',
        'A randomised experiment is the best test of a cause. If you can’t run one, compare similar groups, or take the difference in differences: how much more did one city change than another? That only works if both would have changed alike on their own. In a report, write “is linked to”, not “is caused by”.',
      ],
    },
    {
      ru: [
        'INNER JOIN оставляет пары, LEFT JOIN — ещё и всю левую таблицу, FULL JOIN — всё с обеих сторон. Если ключ справа повторяется, строки размножаются: у заказа три товара, и его сумма войдёт в SUM трижды. Проверьте, уникален ли ключ, или сначала сожмите правую таблицу до одной строки на каждый заказ.',
        'Условие на правую таблицу в WHERE портит LEFT JOIN: строки с NULL его не проходят, и остаются одни пары. Перенесите такое условие в ON. Тех, кому пары не нашлось, ищут двумя способами: LEFT JOIN с проверкой IS NULL или NOT EXISTS.',
      ],
      uz: [
        'INNER JOIN juftlarni, LEFT JOIN ularga qo‘shib butun chap jadvalni, FULL JOIN ikkala tomondagi hamma narsani qoldiradi. O‘ng jadvalda kalit takrorlansa, qatorlar ko‘payib ketadi: buyurtmada uchta tovar bo‘lsa, summasi SUM ga uch marta kiradi. Kalit takrorlanmasligini tekshiring yoki avval o‘ng jadvalni har bir buyurtmaga bittadan qator qoladigan qilib guruhlang.',
        'WHERE ichida o‘ng jadvalga qo‘yilgan shart LEFT JOIN ni buzadi: NULL turgan qatorlar undan o‘tmaydi va faqat juftlar qoladi. Bunday shartni ON ga ko‘chiring. Jufti yo‘q qatorlarni ikki yo‘l bilan topsa bo‘ladi: LEFT JOIN va IS NULL sharti yoki NOT EXISTS.',
      ],
      en: [
        'INNER JOIN keeps the pairs, LEFT JOIN adds the rest of the left table, FULL JOIN keeps everything on both sides. If the key on the right repeats, rows multiply: an order with three products enters SUM three times. Check that the key is unique, or first reduce the right table to one row per order.',
        'A condition on the right table in WHERE spoils a LEFT JOIN: rows with NULL don’t pass it, and only the pairs remain. Move such a condition into ON. To find rows without a match, there are two ways: a LEFT JOIN with an IS NULL test, or NOT EXISTS.',
      ],
    },
    {
      ru: [
        'Когорты удобно сложить в таблицу: строка — месяц регистрации, столбец — сколько времени прошло, начиная с дня 0, в клетке — доля вернувшихся. Строка показывает, как остывает одна когорта, диагональ — что случилось у всех в один календарный месяц. Заранее решите, что такое возвращение: вход, урок или покупка.',
        'Удержание может упасть без единой правки в продукте: пришло больше людей из рекламы, а такие и раньше возвращались реже. Сравнивайте когорты внутри одного источника. И не спешите с маленькими: если пришли 20 человек, один вернувшийся меняет результат сразу на 5 пунктов.',
      ],
      uz: [
        'Kogortalarni jadvalga joylash qulay: qator — ro‘yxatdan o‘tilgan oy, ustun — 0-kundan boshlab o‘tgan vaqt, katakda qaytganlar ulushi. Qator bitta kogortaning qiziqishi qanday so‘nishini, diagonal esa bitta oyning o‘zida hammada nima bo‘lganini ko‘rsatadi. Nimani qaytish deb sanashni oldindan hal qiling: kirishnimi, darsnimi yoki xaridnimi?',
        'Mahsulotga hech kim tegmasa ham, saqlab qolish pasayishi mumkin: reklamadan ko‘proq odam kelgan, bundaylar esa oldin ham kamroq qaytardi. Kogortalarni bitta manba ichida solishtiring. Kichigidan xulosa chiqarishga shoshilmang: 20 kishi kelgan bo‘lsa, bitta odam natijaga birdaniga 5 foiz bandi qo‘shadi.',
      ],
      en: [
        'Cohorts fit well into a table: a row is the month of signing up, a column is the time since then, starting from day 0, and a cell is the share that returned. A row shows one cohort cooling down; a diagonal shows what happened to all of them in one calendar month. Decide in advance what counts as returning: a visit, a lesson or a purchase.',
        'Retention can fall without any change to the product: more people came from an advert whose visitors never returned much. Compare cohorts within one source. And be patient with small cohorts: if 20 people came, a single person changes the result by 5 points.',
      ],
    },
    {
      ru: [
        'До запуска запишите главную метрику, самый маленький эффект, который вам важен (MDE), уровень значимости и мощность: из них следует размер групп. Если каждый день заглядывать в результат и остановиться на первом p меньше 0,05, ложных побед станет намного больше обещанных 5 %.',
        'p-значение — не вероятность того, что всё вышло случайно. Оно говорит, как часто такие данные появлялись бы при равных версиях. Смотрите и на размер эффекта с доверительным интервалом. Следите за охранными метриками: скоростью и жалобами, чтобы победа не стоила слишком дорого.',
      ],
      uz: [
        'Boshlashdan oldin asosiy metrikani, siz uchun muhim bo‘lgan eng kichik ta’sirni (MDE), ishonchlilik chegarasi va quvvatni yozib qo‘ying: har bir guruhga necha kishi kerakligi shulardan hisoblanadi. Har kuni natijaga mo‘ralab, p birinchi bor 0,05 dan pastga tushgan kuni to‘xtatsangiz, soxta g‘alabalar va’da qilingan 5 foizdan ancha oshib ketadi.',
        'p-qiymat natijaning tasodif bo‘lish ehtimoli emas. U boshqa narsani aytadi: versiyalar teng bo‘lganida, bunday ma’lumot qanchalik tez-tez chiqardi? Ta’sir kattaligi va ishonch oralig‘iga ham qarang. Himoya metrikalarini, ya’ni tezlik va shikoyatlarni kuzating: g‘alaba juda qimmatga tushmasin.',
      ],
      en: [
        'Before the launch, write down the main metric, the smallest effect that matters to you (the MDE), the significance level and the power: together they give the size of the groups. If you peek every day and stop at the first p below 0.05, you’ll get far more false wins than the promised 5%.',
        'The p-value is not the probability that it was all chance. It says how often such data would turn up if the versions were equal. Look at the size of the effect too, with its confidence interval. And watch guardrail metrics such as speed and complaints, so that a win doesn’t cost too much.',
      ],
    },
    {
      ru: [
        'Смотрите и на проценты, и на людей: шаг с конверсией 20 % может терять десять человек, а шаг с 70 % — тысячу. Решите, строгая ли воронка: обязаны ли люди проходить шаги по порядку. И задайте каждому шагу срок: оплата через полгода после визита — та же история или уже другая?',
        'Разрежьте воронку по каналам, устройствам и когортам, отделите новых людей от вернувшихся. Узкое место говорит, где теряются люди, но не почему. Предположите причину и проверьте: посмотрите записи того, что люди делали на сайте, поговорите с ними или проведите опрос.',
      ],
      uz: [
        'Foizga ham, odamlar soniga ham qarang: konversiyasi 20 % bo‘lgan qadamda o‘n kishi, 70 % bo‘lganida esa ming kishi yo‘qolayotgan bo‘lishi mumkin. Voronka qat’iymi, hal qiling: qadamlar albatta tartib bilan o‘tiladimi? Har bir qadamga muddat ham bering: tashrifdan yarim yil keyingi to‘lov o‘sha yo‘lning davomimi yoki endi boshqa yo‘lmi?',
        'Voronkani kanal, qurilma va kogortalarga bo‘lib ko‘ring, yangi odamlarni qaytganlardan ajrating. Tor joy odamlar qayerda ketishini aytadi, nega ketishini emas. Sababini taxmin qilib, tekshiring: odamlar saytda nima qilganini yozuvlardan ko‘ring, ular bilan suhbatlashing yoki so‘rovnoma o‘tkazing.',
      ],
      en: [
        'Look at percentages and at people: a step with a conversion of 20% may lose ten of them, and a step with 70% may lose a thousand. Decide whether the funnel is strict: must people take the steps in order? And give each step a time limit: is a payment six months after the visit still the same story?',
        'Split the funnel by channel, device and cohort, and separate new people from returning ones. A bottleneck tells you where people leave, not why. Guess the cause, then test it: watch recordings of what people did on the site, talk to them or run a survey.',
      ],
    },
    {
      ru: [
        'Набор KPI выводят из цели. Сверху — «Полярная звезда», одна метрика пользы для людей, например пройденные за неделю уроки. Под ней метрики, на которые команда может влиять, и охранные. У каждой пусть будут владелец, формула, источник, частота обновления и три уровня тревоги.',
        'Метрики тщеславия растут всегда и ничего не решают. А когда за число начинают награждать, его учатся подгонять: это закон Гудхарта. Держите дашборд коротким. Рядом с числом ставьте прошлый период, цель и ссылку на определение.',
      ],
      uz: [
        'KPI’lar maqsadga qarab tanlanadi. Tepada «Qutb yulduzi» — odamlar ko‘radigan foydani o‘lchaydigan bitta metrika, masalan, haftada o‘tilgan darslar. Ostida jamoa ta’sir qila oladigan va himoya metrikalari turadi. Har birining egasi, formulasi, manbai, yangilanish davri va uchta ogohlantirish darajasi bo‘lsin.',
        'Faqat maqtanishga yaraydigan metrikalar doim o‘sadi, lekin qaror qabul qilishga yordam bermaydi. Biror son uchun mukofot berila boshlasa, odamlar shu sonni sun’iy oshirishni o‘rganadi: bu Gudxart qonuni. Dashbord qisqa bo‘lsin. Son yoniga o‘tgan davrni, maqsadni va ta’rifga havolani qo‘ying.',
      ],
      en: [
        'Derive your KPIs from the goal. At the top is the North Star, a single metric of what people gain, such as lessons finished in a week. Below it come the metrics that a team can move, and the guardrails. Give each an owner, a formula, a source, a refresh rate and three alert levels.',
        'Vanity metrics always grow and decide nothing. And once people are rewarded for a number, they learn to bend it: that is Goodhart’s law. Keep the dashboard short. Next to each number, show the previous period, the target and a link to the definition.',
      ],
    },
    {
      ru: [
        'Запись `df[df["points"] > 100]["level"] = 2` меняет временную копию, а таблица остаётся прежней. Надёжно работает `df.loc[df["points"] > 100, "level"] = 2`. Даты из файла приходят текстом: `pd.to_datetime` делает из них настоящие. Потом `resample` собирает их по неделям, а `dt.to_period` достаёт месяц.',
        'Таблицы соединяет `merge`, это JOIN из SQL. Несколько итогов сразу даёт `df.groupby("course")["points"].agg(["mean", "max"])`. Повторяющиеся шаги вынесите в функции. Блокнот или скрипт лучше ручных правок в таблице: через месяц его можно запустить снова и получить тот же результат.',
      ],
      uz: [
        '`df[df["points"] > 100]["level"] = 2` yozuvi vaqtinchalik nusxani o‘zgartiradi, jadval esa avvalgidek qoladi. Ishonchli yo‘li — `df.loc[df["points"] > 100, "level"] = 2`. Fayldan sanalar matn bo‘lib keladi: `pd.to_datetime` ularni haqiqiy sanaga aylantiradi. Keyin `resample` ularni haftama-hafta yig‘adi, `dt.to_period` esa oyini ajratib oladi.',
        'Jadvallarni `merge` ulaydi, bu SQL’dagi JOIN. Bir nechta natijani birdaniga `df.groupby("course")["points"].agg(["mean", "max"])` beradi. Takrorlanadigan qadamlarni funksiyaga chiqaring. Jadvalni qo‘lda tuzatgandan ko‘ra bloknot yoki skript yaxshi: uni bir oydan keyin ham ishga tushirib, o‘sha natijani olasiz.',
      ],
      en: [
        'The line `df[df["points"] > 100]["level"] = 2` changes a temporary copy, and the table stays as it was. What works is `df.loc[df["points"] > 100, "level"] = 2`. Dates come out of a file as text: `pd.to_datetime` makes them real dates. Then `resample` gathers them by week, and `dt.to_period` gives you the month.',
        'To join tables, use `merge`, the JOIN of pandas. For several results at once, there is `df.groupby("course")["points"].agg(["mean", "max"])`. Put steps that repeat into functions. A notebook or a script is better than editing a spreadsheet by hand: run it again in a month, and you get the same result.',
      ],
    },
    {
      ru: [
        'Сумму за последние семь строк даёт рамка `ROWS BETWEEN 6 PRECEDING AND CURRENT ROW`. Если рамку не указать, но написать ORDER BY, берётся RANGE: строки с одинаковой датой считаются вместе, и нарастающий итог прыгает сразу на всю их сумму. Для счёта строка за строкой пишите ROWS.',
        'На больших таблицах окна работают медленно: базе приходится сортировать строки. Помогает индекс по столбцам, которые стоят в PARTITION BY и ORDER BY. Если одно окно нужно нескольким функциям, в PostgreSQL его можно назвать один раз: `WINDOW w AS (PARTITION BY customer ORDER BY day)`.',
      ],
      uz: [
        'Oxirgi yetti qator summasini `ROWS BETWEEN 6 PRECEDING AND CURRENT ROW` ramkasi beradi. ORDER BY yozib, ramkani ko‘rsatmasangiz, baza RANGE ni oladi: sanasi bir xil qatorlar birga hisoblanadi va yig‘ilib borayotgan summa birdan sakraydi. Qatorma-qator hisob kerak bo‘lsa, ROWS deb yozing.',
        'Katta jadvalda oyna funksiyasi sekin ishlaydi: baza avval qatorlarni tartiblashi kerak. PARTITION BY va ORDER BY da turgan ustunlarga indeks qo‘yilsa, ish tezlashadi. Bitta oyna bir nechta funksiyaga kerak bo‘lsa, PostgreSQL’da unga bir marta nom berib qo‘yasiz: `WINDOW w AS (PARTITION BY customer ORDER BY day)`.',
      ],
      en: [
        'For the sum of the last seven rows, use the frame `ROWS BETWEEN 6 PRECEDING AND CURRENT ROW`. With ORDER BY but no frame, you get RANGE: rows with the same date are taken together, and a running total jumps by all of them at once. To go row by row, write ROWS.',
        'On big tables windows are expensive, as the database has to sort the rows. An index on the columns in PARTITION BY and ORDER BY helps. If several functions need the same window, PostgreSQL lets you name it once: `WINDOW w AS (PARTITION BY customer ORDER BY day)`.',
      ],
    },
    {
      ru: [
        'Дерево категорий, цепочку приглашений или подчинённых собирает `WITH RECURSIVE`: запрос берёт верхний уровень и сам добавляет следующий, пока есть что добавлять. PostgreSQL с версии 12 обычно встраивает CTE в основной запрос. Слово `MATERIALIZED` просит сначала посчитать CTE отдельно.',
        'Подзапрос, который смотрит на строку внешнего запроса, может выполняться заново для каждой строки. На миллионе строк это медленно: замените его на JOIN или оконную функцию. Куда уходит время, покажет `EXPLAIN ANALYZE`. Только помните, что он действительно выполняет запрос.',
      ],
      uz: [
        'Toifalar daraxtini, kim kimni taklif qilganini yoki kim kimga bo‘ysunishini `WITH RECURSIVE` topib beradi: so‘rov yuqori darajani oladi va qo‘shadigan narsa bor ekan, keyingisini o‘zi qo‘shaveradi. PostgreSQL 12-versiyadan beri CTE’ni odatda asosiy so‘rovga qo‘shib yuboradi. `MATERIALIZED` so‘zi uni avval alohida hisoblashni so‘raydi.',
        'Tashqi so‘rovning qatoriga qaraydigan ichki so‘rov har bir qatorda qaytadan bajarilishi mumkin. Million qatorda bu juda sekin ishlaydi: uni JOIN yoki oyna funksiyasiga almashtiring. Vaqt qayerga ketayotganini `EXPLAIN ANALYZE` ko‘rsatadi. Faqat esda tuting: u so‘rovni chindan bajaradi.',
      ],
      en: [
        'For a tree of categories, a chain of invitations or a reporting line, there is `WITH RECURSIVE`: the query takes the top level and keeps adding the next one while there is anything to add. Since version 12, PostgreSQL usually merges a CTE into the main query. The word `MATERIALIZED` asks it to work the CTE out first.',
        'A subquery that looks at a row of the outer query may run again for every row. On a million rows that is slow: replace it with a JOIN or a window function. To see where the time goes, use `EXPLAIN ANALYZE`. Just remember that it really runs the query.',
      ],
    },
    {
      ru: [
        'Ошибка первого рода — увидеть эффект, которого нет; обычно её допускают в 5 % случаев. Второго рода — пропустить настоящий: 20 %, то есть мощность 80 %. Проверьте сразу 20 метрик, и одна, скорее всего, «победит» случайно. Помогает поправка Бонферрони (порог делят на число проверок) или одна главная метрика, выбранная заранее.',
        'Байесовский подход отвечает на вопрос, который все и задают: с какой вероятностью B лучше A? Но ответ зависит от того, что вы предполагали до теста. Ускорить тест помогает CUPED: из результата вычитают то, что можно было предсказать по прежнему поведению человека, и случайного разброса остаётся меньше.',
      ],
      uz: [
        'Birinchi tur xato — yo‘q ta’sirni bor deb o‘ylash, odatda 5 foiz holatda bunga yo‘l qo‘yiladi. Ikkinchi tur — haqiqiy ta’sirni payqamay qolish: 20 %, ya’ni quvvat 80 %. Bir yo‘la 20 ta metrikani tekshirsangiz, bittasining tasodifan «yutib chiqishi» ehtimoli katta. Bonferroni tuzatmasi (chegara tekshiruvlar soniga bo‘linadi) yoki oldindan tanlangan bitta asosiy metrika yordam beradi.',
        'Bayes usuli hamma so‘raydigan savolga javob beradi: B ning A dan yaxshi bo‘lish ehtimoli qancha? Lekin javob testgacha nimani taxmin qilganingizga ham bog‘liq. Testni CUPED tezlashtiradi: natijadan odamning avvalgi odatiga qarab oldindan aytsa bo‘ladigan qismi ayriladi va tasodifiy tebranish kamayadi.',
      ],
      en: [
        'A type I error is seeing an effect that isn’t there; 5% is the usual limit. A type II error means missing a real effect: 20%, which is a power of 80%. Test 20 metrics at once, and one will probably “win” by chance. The cure is the Bonferroni correction (divide the limit by the number of tests), or one main metric chosen in advance.',
        'The Bayesian way answers the question that everybody asks: how likely is it that B beats A? But the answer depends on what you assumed before the test. CUPED can make tests shorter: it takes out of the result what people’s earlier behaviour could predict, so less random noise is left.',
      ],
    },
    {
      ru: [
        '«Недавно» у каждого своё: кофе покупают каждый день, а диван раз в десять лет. Подберите границы под обычный срок между покупками. RFM не видит прибыли: щедрый клиент может покупать только со скидкой. Для прогнозов есть модели вероятности возврата, например BG/NBD, и ожидаемая ценность клиента, LTV.',
        'Пересчитывайте оценки регулярно, например раз в месяц, и смотрите, кто куда перешёл. Если лучшие клиенты один за другим теряют R, это тревожный звонок: в выручке проблема станет видна только через несколько месяцев, а позвонить им можно уже сегодня.',
      ],
      uz: [
        '«Yaqinda» degani har joyda har xil: qahva har kuni, divan esa o‘n yilda bir marta olinadi. Chegaralarni xaridlar orasidagi odatiy muddatga moslang. RFM foydani ko‘rmaydi: saxiy mijoz faqat chegirmada xarid qilayotgan bo‘lishi mumkin. Kelajakni taxmin qilish uchun mijozning qaytish ehtimolini hisoblaydigan modellar (masalan, BG/NBD) va mijozdan kutiladigan daromad, ya’ni LTV bor.',
        'Baholarni muntazam, masalan, oyda bir marta qayta hisoblang va kim qaysi guruhga o‘tganini kuzating. Eng yaxshi mijozlarning R bahosi birin-ketin tushsa, bu xavf belgisi: tushumda muammo bir necha oydan keyin ko‘rinadi, ularga esa bugunoq qo‘ng‘iroq qilsa bo‘ladi.',
      ],
      en: [
        '“Recently” means different things: people buy coffee every day and a sofa every ten years. Fit the limits to the usual time between purchases. RFM doesn’t see profit: a generous customer may buy only at a discount. For forecasts, there are models of how likely people are to return, such as BG/NBD, and predicted customer value, LTV.',
        'Work the scores out again regularly, say once a month, and watch who moves where. If your best customers lose their R one after another, that is an early warning: revenue will show the problem only in a few months, but you can call these people today.',
      ],
    },
  ],
});
