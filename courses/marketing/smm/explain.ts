import { transposeOverlay } from '../../../app/content/explain';

export default transposeOverlay({
  deep: [
    {
      ru: [
        'Решите, какое место соцсети занимают на пути клиента: о вас узнают, вам начинают доверять, получают помощь, оставляют заявку или платят. От этого зависят и площадка, и метрики. Если гости находят кофейню на карте, соцсетям остаётся доверие, и мерить их новыми подписчиками бессмысленно.',
        'Один глубоко проработанный канал обычно полезнее пяти заброшенных. Но площадка вам не принадлежит: правила меняются, аккаунт могут ограничить. Поэтому собирайте, с согласия людей, и свою базу контактов: телефоны постоянных гостей, адреса для рассылки.',
      ],
      uz: [
        'Mijoz yo‘lida ijtimoiy tarmoqqa qaysi vazifa tegishini hal qiling: odam sizni biladi, ishonadi, yordam oladi, murojaat qoldiradi yoki pul to‘laydi. Tarmoq ham, metrikalar ham shunga bog‘liq. Mehmonlar qahvaxonani xaritadan topsa, tarmoqlarning ishi — ishonch, ularni yangi obunachilar bilan o‘lchashdan foyda yo‘q.',
        'Puxta yuritilgan bitta kanal odatda tashlab qo‘yilgan beshtasidan foydaliroq. Lekin tarmoq sizniki emas: qoidalari o‘zgaradi, akkaunt cheklanib qolishi mumkin. Shuning uchun, odamlarning roziligi bilan, o‘z kontaktlar bazangizni ham yig‘ing: doimiy mehmonlarning telefoni, xat yuborish uchun manzillar.',
      ],
      en: [
        'Decide where social media fits into your customer’s journey: people hear of you, come to trust you, get help, send an enquiry or pay. The platform and the metrics follow from that. If guests find a coffee house on a map, social media is left with building trust, and it makes no sense to judge it by new followers.',
        'One channel done thoroughly usually beats five neglected ones. But the platform isn’t yours: rules change, and an account may be restricted. So collect contacts of your own as well, with people’s consent, such as regulars’ phone numbers and addresses for a newsletter.',
      ],
    },
    {
      ru: [
        'Делите людей не только по возрасту, но и по задаче и роли в покупке. Плов выбирает офис-менеджер, платит директор, едят все. Первому важно, чтобы не подвели, второму — счёт и документы, остальным — вкус. Рассказывайте об одном и том же обеде по-разному, но честно: обещания не должны спорить друг с другом.',
        'Проверьте позиционирование пересказом: объясните его пяти знакомым, а через день спросите, чем вы занимаетесь. Собирайте и живые слова клиентов: как они называют проблему, в чём сомневаются, чему обрадовались. Эти фразы годятся для постов, описания профиля и ответов.',
      ],
      uz: [
        'Odamlarni faqat yoshiga emas, vazifasi va xariddagi roliga qarab ham ajrating. Oshni ofis-menejer tanlaydi, pulini direktor to‘laydi, yeydigan esa hamma. Biriga va’daning ustidan chiqish, ikkinchisiga hisob va hujjat, qolganlarga ta’m muhim. Bitta tushlik haqida har biriga boshqacha, lekin halol gapiring: va’dalar bir-biriga zid kelmasin.',
        'Pozitsiyani shunday sinang: uni besh tanishingizga tushuntiring, ertasiga ulardan nima bilan shug‘ullanishingizni so‘rang. Mijozlarning o‘z so‘zlarini ham yig‘ing: muammoni nima deb ataydi, nimadan shubhalanadi, nimadan xursand bo‘ldi. Bu gaplar postga ham, profil tavsifiga ham, javoblarga ham yaraydi.',
      ],
      en: [
        'Group people not only by age but by their task and their part in the purchase. The office manager chooses the plov, the director pays, everybody eats. The first wants to be able to rely on you, the second wants an invoice, the rest want it tasty. Talk about the same lunch in different ways, but honestly: your promises mustn’t contradict each other.',
        'Test your positioning by having it retold. Explain it to five people you know, and a day later ask them what you do. Collect customers’ own words too: what they call the problem, what makes them hesitate, what pleased them. Such phrases serve you in posts, in your profile and in replies.',
      ],
    },
    {
      ru: [
        'Начинайте с цели месяца, а не с пустой таблицы: под открытие террасы нужны одни посты, под набор в группы — другие. Посчитайте, сколько чего выйдет, и решите, кто пишет, кто проверяет, кто публикует. Доли полезного и продающего — ориентир: поправьте их, когда увидите свои метрики.',
        'Держите банк идей, шаблоны и пять-шесть постов, которые не стареют: они выручат, если кто-то заболел. Время выхода берите из статистики, а не из чужих советов. И раз в месяц убирайте рубрику, которая не работает, иначе план растёт, а сил больше не становится.',
      ],
      uz: [
        'Ishni bo‘sh jadvaldan emas, oyning maqsadidan boshlang: ayvon ochilishi uchun boshqa, guruhlarga qabul uchun boshqa post kerak. Qaysi postdan nechta chiqishini hisoblang, kim yozadi, kim tekshiradi, kim chiqaradi — kelishib oling. Foydali va sotuvchi postlar ulushi shunchaki mo‘ljal, o‘z metrikalaringizni ko‘rgach, to‘g‘rilang.',
        'G‘oyalar banki, shablonlar va eskirmaydigan besh-oltita post doim tayyor tursin: kimdir kasal bo‘lib qolsa, jonga oro kiradi. Post soatini begona maslahatdan emas, o‘z statistikangizdan oling. Oyda bir marta tekshirib, ishlamayotgan ruknni olib tashlang, aks holda reja o‘sadi, kuch esa ko‘paymaydi.',
      ],
      en: [
        'Start from the month’s goal, not from an empty table. Opening a terrace calls for other posts than filling new training groups. Work out how many of each kind you need, and who writes, who checks and who publishes. The split between useful and selling posts is a guide, so adjust it once you have metrics of your own.',
        'Keep a bank of ideas, some templates and five or six posts that don’t age; they’ll save you when somebody is ill. Take the time of publishing from your statistics, not from other people’s advice. And every month, drop a series that doesn’t work, or the plan grows while your energy doesn’t.',
      ],
    },
    {
      ru: [
        'Запишите правила стиля на одной странице: цвета, шрифты, свет на фото, длина подписи. Тогда новый человек сделает обложку за десять минут. Проверяйте её на телефоне, в уменьшенном виде и в тёмной теме. И убедитесь, что у вас есть права на шрифт, музыку и чужие снимки.',
        'В истории должно что-то измениться, лучше всего вопреки препятствию. Факты берите такие, которые можно проверить, а героя спросите, согласен ли он на публикацию: за ребёнка решают родители. Если результат зависел от условий, назовите их. «Полгода тренировок трижды в неделю» честнее, чем обещание того же каждому.',
      ],
      uz: [
        'Uslub qoidalarini bitta sahifaga yozing: ranglar, shriftlar, suratdagi yorug‘lik, matn uzunligi. Shunda yangi odam ham muqovani o‘n daqiqada tayyorlaydi. Muqovani telefonda, kichraytirib va qorong‘i mavzuda tekshiring. Shrift, musiqa va begona suratlardan foydalanishga haqqingiz borligiga ham ishonch hosil qiling.',
        'Hikoyada nimadir o‘zgarishi kerak, to‘siqqa qaramay o‘zgarsa, yana ham yaxshi. Tekshirsa bo‘ladigan faktlarni oling va qahramondan rozilik so‘rang: bola uchun ota-onasi hal qiladi. Natija sharoitga bog‘liq bo‘lgan bo‘lsa, uni ham ayting. «Yarim yil, haftasiga uch marta mashg‘ulot» degan gap hammaga shu natijani va’da qilishdan halolroq.',
      ],
      en: [
        'Put the rules of your look on one page: colours, fonts, light in photos, length of captions. Then somebody new can make a cover in ten minutes. Check it on a phone, scaled down and in dark mode. And make sure that you have the rights to the font, the music and other people’s pictures.',
        'Something has to change in a story, ideally against resistance. Use facts that can be checked, and ask your hero for consent; for a child, the parents decide. If the result depended on conditions, name them. “Six months of training, three times a week” is more honest than promising the same to everybody.',
      ],
    },
    {
      ru: [
        'Перед съёмкой набросайте раскадровку: хук, одна мысль, развязка, призыв. Две мысли — это два ролика. Текст на экране держите вдали от краёв, там кнопки. Смотрите не на лайки, а на долю досмотров, среднее время просмотра, сохранения и отправки. Снимите к одному сюжету три хука и оставьте удачный как шаблон.',
        'Не всякую музыку из приложения можно ставить в рекламу: у бизнес-аккаунтов свои правила. Оплаченное упоминание помечайте. И не снимайте детей без согласия родителей, даже если в кадре только спины на футбольном поле.',
      ],
      uz: [
        'Suratga olishdan oldin kadrlarni qog‘ozga chizib chiqing: xuk, bitta fikr, yechim, chaqiriq. Ikki fikr bo‘lsa, bu ikkita video. Ekrandagi matnni chetdan uzoqroq qo‘ying, chetda tugmalar bor. Laykka emas, oxirigacha ko‘rganlar ulushiga, o‘rtacha ko‘rish vaqtiga, saqlash va yuborishlarga qarang. Bitta syujetga uchta xuk suratga oling va omadlisini shablon qilib qoldiring.',
        'Ilovadagi har qanday musiqani ham reklamaga qo‘yib bo‘lmaydi: biznes akkauntlarning o‘z qoidalari bor. Kimdir sizni pul evaziga tavsiya qilsa, buni reklama deb belgilang. Bolalarni ota-onasining roziligisiz suratga olmang, futbol maydonida faqat orqasi ko‘rinsa ham.',
      ],
      en: [
        'Sketch a storyboard before you film: hook, one idea, resolution, call to action. Two ideas are two videos. Keep text away from the edges of the screen, where the buttons are. Look at the completion rate, the average watch time, saves and sends, not at the likes. Film three hooks for one plot, and keep the winner as a template.',
        'Not all the music in an app may be used in advertising: business accounts have rules of their own. Label a mention that was paid for. And don’t film children without their parents’ consent, even if all you see is their backs on a football pitch.',
      ],
    },
    {
      ru: [
        'Считайте не просто цену подписчика. Важнее, сколько людей осталось через месяц и сколько дошло до покупки. Розыгрыш телефона приведёт охотников за призами: они промолчат и уйдут, а просмотры на подписчика упадут. С ботами то же самое, только они не уходят.',
        'Перед посевом изучите канал: сколько людей видят посты, о чём пишут в комментариях, ровно ли он рос. Закреп и описание — ваша входная страница, обновляйте их. Каждому посеву дайте свою ссылку, и через месяц станет видно, откуда пришли те, кто читает и покупает, а не просто те, кто подписался.',
      ],
      uz: [
        'Faqat obunachi narxiga qaramang. Obunachilarning qanchasi bir oydan keyin qolgani va qanchasi xaridgacha yetgani muhimroq. Telefon sovringa qo‘yilsa, sovrin ovchilari keladi: ular jim turadi, keyin ketadi, bitta obunachiga to‘g‘ri keladigan ko‘rilish esa tushadi. Botlar bilan ham shu ahvol, faqat ular ketmaydi.',
        'Seeding oldidan kanalni o‘rganing: postini necha kishi ko‘radi, izohlarda nima yozishadi, bir tekis o‘sganmi. Qadalgan post va kanal tavsifi — sizning kirish sahifangiz, ularni yangilab turing. Har bir seedingga alohida havola bering: bir oydan keyin shunchaki obuna bo‘lganlar emas, o‘qiydigan va sotib oladiganlar qayerdan kelgani bilinadi.',
      ],
      en: [
        'Don’t stop at the price of a subscriber. It matters more how many are still there after a month, and how many got as far as buying. Giving away a phone attracts prize hunters: they stay silent and leave, and views per subscriber drop. It’s the same with bots, except that they don’t leave.',
        'Study a channel before you seed there. How many people see its posts, what do they write in the comments, has it grown steadily? Your pinned post and description are an entrance page, so keep them fresh. Give every seeding post its own link, and a month later you’ll see which brought readers and buyers, not just subscribers.',
      ],
    },
    {
      ru: [
        'Посчитайте ER двумя способами. По охвату (лайки, комментарии, сохранения и репосты на сто увидевших) видно качество поста. По подписчикам — насколько жив весь аккаунт. Сравнивайте себя с собой месяц назад и с аккаунтами похожего размера, а не с чужими рекордами. И смотрите на глубину: сохранение и вопрос весят больше, чем один смайлик.',
        'Опубликуйте правила общения и решите, кто за ними следит. На публичную критику отвечайте по шагам: поблагодарите за сигнал, уточните, что случилось, скажите, что сделаете и когда. Если нужны номер заказа или личные данные, продолжайте в личных сообщениях.',
      ],
      uz: [
        'ER’ni ikki usulda hisoblang. Qamrov bo‘yicha (ko‘rgan har yuz kishiga layk, izoh, saqlash va ulashishlar) postning sifati ko‘rinadi. Obunachilar bo‘yicha esa butun akkaunt qanchalik tirikligi. O‘zingizni bir oy oldingi o‘zingiz va kattaligi o‘xshash akkauntlar bilan solishtiring, birovning rekordi bilan emas. Harakatning salmog‘iga ham qarang: saqlash va savol bitta smaylikdan og‘irroq.',
        'Muloqot qoidalarini e’lon qiling va ularga kim qarab turishini belgilang. Ochiq tanqidga qadam-baqadam javob bering: xabar uchun rahmat ayting, nima bo‘lganini aniqlang, nimani qachon qilishingizni yozing. Buyurtma raqami yoki shaxsiy ma’lumot kerak bo‘lsa, shaxsiy xabarda davom eting.',
      ],
      en: [
        'Work out ER in two ways. By reach (likes, comments, saves and shares per hundred people reached), it shows how good a post is. By followers, it shows how alive the whole account is. Compare yourself with last month and with accounts of your size, not with other people’s best posts. And look at depth: a save or a question weighs more than a single emoji.',
        'Publish rules for the conversation and decide who looks after them. Take public criticism in steps: thank them for telling you, ask what happened, say what you’ll do and by when. If you need an order number or personal details, go on in private messages.',
      ],
    },
    {
      ru: [
        'Не все переходят по ссылке и помнят промокод. Добавьте вопрос «Откуда вы о нас узнали?» и считайте сообщения в чатах. Модель «последний клик» отдаёт продажу тому, кто привёл покупателя последним. Человек месяц смотрит ваши Reels, а потом находит вас через поиск, и заслугу получает поиск. Поэтому следите, чаще ли ищут название и заходят на сайт напрямую.',
        'Заканчивайте отчёт решением: что усилить, что бросить, что проверить. Запомните обычный уровень и сравнивайте равные периоды. Перед 8 Марта цветы продаются и без ваших стараний. У маленького аккаунта числа скачут, так что смотрите на несколько недель сразу.',
      ],
      uz: [
        'Hamma ham havolani bosmaydi yoki promokodni eslab qolmaydi. «Bizni qayerdan bildingiz?» degan savol qo‘shing va chatdagi xabarlarni sanang. «Oxirgi klik» modelida savdo xaridorni oxirgi bo‘lib olib kelgan kanalga yoziladi. Odam bir oy Reels videolaringizni ko‘radi, keyin sizni qidiruvdan topadi, savdo esa qidiruv hisobiga yoziladi. Shuning uchun nomingizni ko‘proq qidirishyaptimi va saytga to‘g‘ridan to‘g‘ri kirishyaptimi, kuzatib boring.',
        'Hisobotni qaror bilan tugating: nimani kuchaytirish, nimani tashlash, nimani tekshirish kerak. Odatdagi darajani belgilab oling va teng davrlarni solishtiring. 8-mart oldidan siz urinmasangiz ham gul sotiladi. Kichik akkauntda sonlar sakrab turadi, shuning uchun birdaniga bir necha haftaga qarang.',
      ],
      en: [
        'Not everybody taps a link or remembers a promo code. Add the question “How did you hear about us?” and count the messages in your chats. Last-click attribution gives a sale to whatever brought the buyer last. Somebody watches your Reels for a month, then finds you through a search, and the search gets the credit. So watch whether searches for your name and direct visits to your site are growing.',
        'End a report with a decision: what to do more of, what to drop, what to test. Know your usual level, and compare periods of equal length. Before 8 March, flowers sell without any effort on your part. A small account’s figures jump about, so look at several weeks together.',
      ],
    },
    {
      ru: [
        'Оплаченный пост должен быть помечен как реклама: этого требуют правила площадок и законы о рекламе. Перед запуском попросите свежую статистику, а не прошлогоднюю. Вместо одной звезды попробуйте трёх-четырёх микроблогеров и продолжайте с теми, у кого клиент вышел дешевле.',
        'Человек, который рассказывает о вас полгода, убеждает сильнее разового поста. Если хотите запускать рекламу с его видео от его имени (это называют whitelisting), договоритесь отдельно: где, как долго и за какую доплату.',
      ],
      uz: [
        'Pulli post reklama deb belgilanishi kerak: tarmoqlar qoidalari ham, reklama haqidagi qonunlar ham shuni talab qiladi. Boshlashdan oldin o‘tgan yilgi emas, yangi statistikani so‘rang. Bitta yulduz o‘rniga uch-to‘rtta mikroblogerni sinab ko‘ring va mijozi arzonroqqa tushganlari bilan davom eting.',
        'Siz haqingizda yarim yil gapirgan odam bir martalik postdan ko‘ra ishonarliroq. Videosini uning nomidan reklama qilmoqchi bo‘lsangiz (bu whitelisting deyiladi), alohida kelishing: qayerda, qancha vaqt va qancha qo‘shimcha haqqa.',
      ],
      en: [
        'A post that was paid for has to be labelled as an ad; platform rules and advertising laws require it. Ask for fresh statistics before you start, not last year’s. Instead of one star, try three or four micro-influencers, and go on with those whose customers cost you least.',
        'Somebody who talks about you for half a year is more convincing than a one-off post. To run their videos as ads from their account, which is called whitelisting, agree on it separately: where, for how long and for what extra fee.',
      ],
    },
    {
      ru: [
        'Ищите название бренда в соцсетях раз в день или подключите сервис мониторинга упоминаний. Три жалобы на одно и то же за утро — ещё не кризис, но уже повод проверить кухню.',
        'План пишут, пока всё спокойно: кто принимает решения, за сколько минут отвечаете, как начинается заявление. После кризиса разберите, что случилось, почему и что теперь устроено иначе. Расскажите об этом и подписчикам: изменение убеждает лучше, чем извинение.',
      ],
      uz: [
        'Brend nomini kuniga bir marta tarmoqlarda qidiring yoki nomingiz tilga olinganda xabar beradigan xizmatga ulaning. Bir tongda bitta narsaga uchta shikoyat hali inqiroz emas, lekin oshxonani tekshirishga arziydi.',
        'Reja tinch paytda yoziladi: kim qaror qiladi, necha daqiqada javob berasiz, bayonot qanday boshlanadi. Inqirozdan keyin nima bo‘lgani, nega bo‘lgani va endi nima boshqacha ekanini tahlil qiling. Buni obunachilarga ham ayting: o‘zgarish uzrdan ko‘ra ishonarliroq.',
      ],
      en: [
        'Search for your brand’s name on social media once a day, or use a service that monitors mentions. Three complaints about the same thing in one morning aren’t a crisis yet, but they’re a reason to check the kitchen.',
        'A plan is written while all is calm: who decides, how many minutes you have to answer, how a statement begins. After a crisis, work out what happened, why, and what is different now. Tell your followers too: a change convinces them more than an apology does.',
      ],
    },
    {
      ru: [
        'Следите за двумя числами: сколько минут ждут первого ответа и на какую долю сообщений вы ответили. Их показывают CRM и бизнес-инструменты Meta. Частые вопросы отдайте чат-боту, но пусть он вовремя зовёт человека. Скрипт — опора для разговора, а не текст для вставки.',
        'Считайте конверсию по шагам: написали, получили предложение, попросили счёт, заплатили. Если многие пропадают после цены, дело в предложении. Если после счёта — возможно, платить неудобно.',
      ],
      uz: [
        'Ikkita sonni kuzating: birinchi javobni necha daqiqa kutishadi va xabarlarning qancha ulushiga javob berdingiz. Ularni CRM va Meta’ning biznes vositalari ko‘rsatadi. Ko‘p so‘raladigan savollarni chat-botga topshiring, lekin kerak bo‘lganda bot odamni chaqirsin. Skript suhbatga tayanch, ko‘chirib qo‘yiladigan matn emas.',
        'Konversiyani qadamlar bo‘yicha hisoblang: yozdi, taklif oldi, hisob so‘radi, to‘ladi. Ko‘pchilik narxdan keyin yo‘qolsa, gap taklifda. Hisobdan keyin yo‘qolsa, balki to‘lash noqulaydir.',
      ],
      en: [
        'Watch two figures: how many minutes people wait for a first reply, and what share of messages you answered. A CRM and Meta’s business tools show both. Leave common questions to a chatbot, but let a person take over when needed. A script is something to lean on, not a text to paste.',
        'Work out conversion step by step: wrote to you, got an offer, asked for a bill, paid. If many disappear after the price, look at the offer. If they disappear after the bill, perhaps paying is inconvenient.',
      ],
    },
    {
      ru: [
        'Первые часы многое решают: площадки смотрят, досматривают ли пост и отвечают ли на него, и по этому судят, кому показать его дальше. Поэтому больше всего труда вложите в первые секунды видео и первую строку подписи, а после публикации побудьте на связи.',
        'Сравнивайте посты по ER от охвата, иначе выиграет тот, кому просто повезло с показами. Ведите журнал: дата, тема, хук, охват, ER, заявки. Через несколько месяцев в нём будет видно, что работает у вашей аудитории, а не в чужих статьях.',
      ],
      uz: [
        'Dastlabki soatlar ko‘p narsani hal qiladi: tarmoq postni oxirigacha ko‘rishadimi, javob yozishadimi, shunga qaraydi va uni yana kimga ko‘rsatishni tanlaydi. Shuning uchun eng ko‘p mehnatni videoning birinchi soniyalari va matnning birinchi qatoriga sarflang, post chiqqach, biroz aloqada bo‘ling.',
        'Postlarni qamrov bo‘yicha ER bilan solishtiring, aks holda ko‘rsatishda omadi kelgani yutadi. Jurnal yuriting: sana, mavzu, xuk, qamrov, ER, murojaatlar. Bir necha oydan keyin undan begona maqolalarda emas, aynan sizning auditoriyangizda nima ishlashi ko‘rinadi.',
      ],
      en: [
        'The first hours decide a lot. Platforms look at whether people finish a post and respond to it, and judge from that whom to show it to next. So put most of your work into the first seconds of a video and the first line of a caption, and stay around after publishing.',
        'Use ER by reach to compare posts, or the winner will be whichever was lucky with impressions. Keep a log: date, subject, hook, reach, ER, enquiries. After a few months it will show what works for your own audience, not in other people’s articles.',
      ],
    },
  ],
});
