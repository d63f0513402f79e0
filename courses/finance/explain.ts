import { transposeOverlay } from '../../app/content/explain';

export default transposeOverlay({
  deep: [
    {
      ru: [
        'Расходы бывают постоянными (аренда, связь) и переменными (еда, развлечения). Переменные урезать быстрее: можно начать сегодня, а аренда изменится только с переездом. Следите за нормой сбережений: отложить 900 000 сумов из 6 млн дохода — это 15 %.',
        'Мелочи складываются: 15 000 в день — это 450 000 в месяц и около 5,5 млн в год. Раз в несколько месяцев просматривайте подписки и отменяйте те, о которых вы забыли.',
      ],
      uz: [
        'Xarajatlar doimiy (ijara, aloqa) va o‘zgaruvchan (ovqat, ko‘ngilochar narsalar) bo‘ladi. O‘zgaruvchanini qisqartirish osonroq: bugunoq boshlaysiz, ijara esa faqat ko‘chganda kamayadi. Jamg‘arma ulushini kuzatib boring: 900 000 so‘m 6 mln daromadning 15 foizi bo‘ladi.',
        'Mayda xarajat yig‘ilib boradi: kuniga 15 000 — oyiga 450 000, yiliga esa 5,5 mln atrofida. Bir necha oyda bir marta obunalaringizni ko‘rib chiqing va esdan chiqqanlarini bekor qiling.',
      ],
      en: [
        'Some costs are fixed (rent, phone), others vary (food, fun). The varying ones are the quicker lever: you can cut them today, while the rent changes only when you move. Watch your savings rate: putting aside 900,000 UZS out of an income of 6 million is 15%.',
        'Small things add up: 15,000 a day is 450,000 a month and about 5.5 million a year. Every few months, go through your subscriptions and cancel the ones you had forgotten about.',
      ],
    },
    {
      ru: [
        'При небольшом доходе обязательное занимает больше половины, и честнее план 70/20/10. При высоком можно откладывать и 40 %. Помогают «конверты», то есть отдельная сумма на каждую статью, и накопительный счёт, который пополняется сам в день зарплаты.',
        'Редкие траты разложите по месяцам: если страховка и ремонт машины стоят 2,4 млн в год, откладывайте по 200 000. Бюджет не пишут раз и навсегда: каждый месяц сверяйте его с жизнью и поправляйте.',
      ],
      uz: [
        'Daromad kichik bo‘lsa, yarmidan ko‘pini zarur narsalar oladi, unda 70/20/10 rejasi haqiqatga yaqinroq. Katta daromadning 40 foizini ham jamg‘arsa bo‘ladi. «Konvertlar» (har bir xarajatga alohida pul) va oylik kuni o‘zi to‘ladigan jamg‘arma hisobi yordam beradi.',
        'Kamdan-kam bo‘ladigan xarajatni oylarga bo‘ling: mashina sug‘urtasi va ta’miri yiliga 2,4 mln tursa, oyiga 200 000 dan ajrating. Budjet bir marta tuzib qo‘yilmaydi: har oy uni hayot bilan solishtirib, tuzatib boring.',
      ],
      en: [
        'On a low income, essentials take more than half, and 70/20/10 is a more honest plan. On a high one, you can save as much as 40%. “Envelopes” (a separate sum for each kind of spending) help, and so does a savings account that fills itself on payday.',
        'Spread rare costs over the months: if insuring and repairing the car takes 2.4 million a year, put aside 200,000 a month. A budget is never finished: compare it with real life every month and adjust it.',
      ],
    },
    {
      ru: [
        'Точнее считать подушку от обязательных расходов, а не от дохода: в трудный месяц кафе подождут. Если жильё, еда и кредиты стоят 4 млн в месяц, то 3–6 месяцев — это 12–24 млн. Тем, кто работает на себя или содержит близких, нужен запас побольше.',
        'Храните подушку на отдельном счёте или на вкладе, с которого можно снять деньги без потери процентов. Инвестировать начинайте, когда подушка собрана, иначе акции придётся продавать в самый неудачный момент.',
      ],
      uz: [
        'Zaxirani daromaddan emas, zarur xarajatlardan hisoblagan aniqroq: qiyin oyda kafe kutib turadi. Uy, ovqat va kreditlar oyiga 4 mln tursa, 3–6 oy uchun 12–24 mln kerak. O‘ziga ishlaydigan yoki yaqinlarini boqadigan odamga ko‘proq zaxira kerak.',
        'Uni alohida hisobda yoki foizini yo‘qotmay yechib olsa bo‘ladigan omonatda saqlang. Investitsiyani zaxira yig‘ilgach boshlang, aks holda aksiyalarni eng noqulay paytda sotishga to‘g‘ri keladi.',
      ],
      en: [
        'Size the fund by your essential costs, not by your income: in a hard month, cafés can wait. If housing, food and loans take 4 million a month, 3–6 months come to 12–24 million. If you are self-employed or others depend on you, keep a larger reserve.',
        'Keep it in a separate account, or in a deposit that lets you withdraw without losing interest. Start investing once the fund is complete. Otherwise you may have to sell your shares at the worst possible moment.',
      ],
    },
    {
      ru: [
        'Правило 72 помогает считать в уме: под 12 % деньги удвоятся примерно за 72 / 12 = 6 лет. Ставка в договоре номинальная. Если проценты начисляют каждый месяц, 24 % годовых превращаются в (1 + 0,24 / 12)^12 − 1, то есть примерно в 26,8 %.',
        'Поэтому сравнивайте вклады по эффективной годовой ставке: она учитывает, как часто начисляют проценты. На кредитной карте та же сила работает против вас: если платить только минимум, долг годами почти не уменьшается.',
      ],
      uz: [
        '72 qoidasi qog‘ozsiz hisoblashga yordam beradi: 12 % da pul taxminan 72 / 12 = 6 yilda ikki barobar bo‘ladi. Shartnomadagi stavka nominal. Foiz har oy qo‘shilsa, yillik 24 % aslida (1 + 0,24 / 12)^12 − 1, ya’ni taxminan 26,8 % beradi.',
        'Shuning uchun omonatlarni samarali yillik stavka bo‘yicha solishtiring: u foiz qanchalik tez-tez qo‘shilishini hisobga oladi. Kredit kartada shu kuch sizga qarshi ishlaydi: faqat eng kam to‘lovni to‘lasangiz, qarz yillab deyarli kamaymaydi.',
      ],
      en: [
        'The rule of 72 lets you estimate in your head: at 12%, money doubles in about 72 / 12 = 6 years. The rate in a contract is nominal. With interest added every month, 24% a year becomes (1 + 0.24 / 12)^12 − 1, or about 26.8%.',
        'So compare deposits by their effective annual rate, which takes into account how often interest is added. On a credit card, the same force works against you: if you pay only the minimum, the debt hardly shrinks for years.',
      ],
    },
    {
      ru: [
        'При аннуитете платежи одинаковы, но доля процентов в них сначала самая большая. При дифференцированных платежах долг гасят равными долями, и в сумме это дешевле. Досрочный платёж выгоднее всего в начале срока, пока долг велик.',
        'В договоре найдите полную стоимость кредита, штрафы за просрочку, условия досрочного возврата и право банка менять ставку. Кредитная история — тоже капитал: если платить вовремя, следующий кредит дадут охотнее и дешевле.',
      ],
      uz: [
        'Annuitetda to‘lov doim bir xil, lekin undagi foiz ulushi boshida eng katta bo‘ladi. Differensial to‘lovda qarz teng ulushlarda qaytariladi va jami arzonroq tushadi. Muddatidan oldin to‘lash qarz hali katta paytda, ya’ni boshida eng foydali.',
        'Shartnomadan kreditning to‘liq qiymatini, kechikish jarimasini va erta qaytarish shartlarini toping, bank stavkani o‘zgartira oladimi, shuni ham bilib oling. Kredit tarixi ham boylik: vaqtida to‘lasangiz, keyingi kreditni osonroq va arzonroq olasiz.',
      ],
      en: [
        'With an annuity the payment never changes, but the share of interest in it is largest at first. With falling payments you repay equal parts of the debt, which costs less in total. Paying early gains you the most at the start, while the debt is large.',
        'In the contract, look for the full cost of the loan, the penalties for paying late, the terms for paying early, and whether the bank may change the rate. Your credit history is an asset too: pay on time, and the next loan will be easier to get and cheaper.',
      ],
    },
    {
      ru: [
        'Индекс потребительских цен следит за корзиной средней семьи, а ваша личная инфляция зависит от ваших трат. Точная реальная доходность — это (1 + ставка) / (1 + инфляция) − 1: при ставке 20 % и инфляции 12 % выходит 7,1 %, а не 8 %.',
        'Дальние цели считайте в будущих ценах: при инфляции 10 % то, что сегодня стоит 10 млн, через 5 лет обойдётся примерно в 16 млн. Валютный вклад защищает от ослабления сума, но ставка по нему обычно ниже, а курс может пойти и в другую сторону.',
      ],
      uz: [
        'Iste’mol narxlari indeksi o‘rtacha oilaning savatini kuzatadi, sizning shaxsiy inflyatsiyangiz esa nimaga pul sarflashingizga bog‘liq. Aniq real foiz — (1 + stavka) / (1 + inflyatsiya) − 1: 20 % stavka va 12 % inflyatsiyada 8 % emas, 7,1 % chiqadi.',
        'Uzoq maqsadlarni kelajakdagi narxda hisoblang: 10 % inflyatsiyada bugun 10 mln turadigan narsa 5 yildan keyin 16 mln atrofida bo‘ladi. Valyutadagi omonat so‘m qadrsizlanishidan asraydi, lekin stavkasi odatda past, kurs esa teskari tomonga ham ketishi mumkin.',
      ],
      en: [
        'The consumer price index follows the basket of an average family; your personal inflation depends on what you buy. The exact real return is (1 + rate) / (1 + inflation) − 1: a rate of 20% with inflation at 12% gives 7.1%, not 8%.',
        'Plan distant goals in future prices: with inflation at 10%, what costs 10 million today will cost about 16 million in 5 years. A deposit in foreign currency protects you when your own currency weakens, but it usually pays less, and the exchange rate can also move the other way.',
      ],
    },
    {
      ru: [
        'Вдвое больший риск не обещает вдвое больший доход. Комиссии съедают капитал незаметно: под 10 % деньги за 30 лет вырастут примерно в 17 раз, а если 2 % в год забирает фонд, то только в 10. Индексные фонды — самый дешёвый способ разложить деньги по всему рынку.',
        'Прошлая доходность ничего не обещает. До первой покупки решите, на сколько лет вы вкладываете и какое падение вытерпите. Потом покупайте на одну и ту же сумму через равные промежутки времени: так не придётся угадывать момент.',
      ],
      uz: [
        'Ikki barobar katta xavf ikki barobar katta foyda degani emas. Komissiya boylikni sezdirmay yeydi: 10 % da pul 30 yilda taxminan 17 barobar ko‘payadi, yiliga 2 % ni fond olsa, atigi 10 barobar. Pulni butun bozorga bo‘lishning eng arzon yo‘li — indeks fondlari.',
        'O‘tgan yillardagi foyda hech narsani va’da qilmaydi. Birinchi xariddan oldin necha yilga pul qo‘yishingizni va narx qancha tushsa chidashingizni hal qiling. Keyin teng vaqt oralab bir xil summaga oling: qulay paytni topaman deb urinmaysiz.',
      ],
      en: [
        'Twice the risk doesn’t promise twice the return. Fees eat into your capital quietly: at 10%, money grows about 17-fold in 30 years; if a fund takes 2% a year, only 10-fold. Index funds are the cheapest way to spread money over a whole market.',
        'Past returns promise nothing. Before you buy anything, decide for how many years you are investing and how deep a fall you can bear. Then invest the same sum at regular intervals, so that you never have to guess the right moment.',
      ],
    },
    {
      ru: [
        'Схемы меняются: звонок «из банка», поддельная страница оплаты, ложные инвестиции и криптопирамиды, перевыпуск вашей сим-карты, «родственник в беде». Общее у них одно: на вас давят и вас торопят, чтобы вы не успели подумать.',
        'Включите уведомления о платежах, лимиты по карте и двухэтапный вход, а для покупок в интернете заведите отдельную карту с небольшой суммой. Если деньги ушли, сразу заблокируйте карту, позвоните в банк, сохраните переписку и обратитесь в полицию.',
      ],
      uz: [
        'Usullar o‘zgarib turadi: «bankdan» qo‘ng‘iroq, soxta to‘lov sahifasi, yolg‘on investitsiya va kriptopiramidalar, SIM-kartangizni birov nomiga qayta chiqarish, «qarindoshingiz baloga qoldi». Hammasida bir narsa bor: o‘ylab ulgurmasligingiz uchun sizni qistab, shoshirishadi.',
        'To‘lov xabarlari, karta limiti va ikki bosqichli kirishni yoqing, internetdagi xaridlar uchun ozgina puli bor alohida karta oching. Pul ketib qolsa, darrov kartani bloklang, bankka qo‘ng‘iroq qiling, yozishmalarni saqlang va ichki ishlar organiga murojaat qiling.',
      ],
      en: [
        'The tricks keep changing: a call “from the bank”, a fake payment page, false investments and crypto pyramids, your phone number moved to someone else’s SIM card, “a relative in trouble”. One thing never changes: they press and rush you so that you have no time to think.',
        'Switch on payment alerts, card limits and two-step sign-in, and keep a separate card with little money on it for shopping online. If money is gone, block the card at once, ring your bank, save the messages and go to the police.',
      ],
    },
    {
      ru: [
        'Аннуитет считают по формуле A = P × r / (1 − (1 + r)^(−n)), где P — сумма кредита, r — ставка за месяц, n — число платежей. Например, 600 000 под 2 % в месяц на 12 месяцев — это 56 736 каждый месяц.',
        'Долговая нагрузка — доля дохода, которая уходит на платежи. Если это половина, хватит одной задержки зарплаты, чтобы просрочить платёж. А рассрочка «без процентов» редко бесплатна: её стоимость прячут в цене товара, в комиссии или в скидке, которую дают только за оплату сразу.',
      ],
      uz: [
        'Annuitet A = P × r / (1 − (1 + r)^(−n)) formulasi bilan hisoblanadi: P — kredit summasi, r — oylik stavka, n — to‘lovlar soni. Masalan, 600 000 oyiga 2 % dan 12 oyga olinsa, har oy 56 736 to‘lanadi.',
        'Qarz yuki — daromadning to‘lovlarga ketadigan ulushi. U daromadning yarmiga yetsa, oylik bir marta kechiksa ham, to‘lov muddati o‘tib ketadi. «Foizsiz» muddatli to‘lov esa kamdan-kam tekin bo‘ladi: uning haqi tovar narxiga, komissiyaga yoki faqat bir yo‘la to‘laganlarga beriladigan chegirmaga yashiringan.',
      ],
      en: [
        'An annuity is worked out as A = P × r / (1 − (1 + r)^(−n)), where P is the loan, r the monthly rate and n the number of payments. For example, 600,000 at 2% a month for 12 months comes to 56,736 every month.',
        'Your debt burden is the share of your income that goes to loan payments. At half, a single late salary can make you miss a payment. And “interest-free” instalments are rarely free: the cost hides in the price, in a fee, or in a discount that only those who pay at once get.',
      ],
    },
    {
      ru: [
        'Колебания портфеля зависят прежде всего от распределения активов (asset allocation), а не от отдельных акций. Чем дальше цель и чем спокойнее вы переносите падения, тем больше может быть доля акций. Раз в год возвращайте доли к плану: продавайте часть выросшего и докупайте отставшее.',
        'Если цель в сумах, а вложения в долларах, к риску рынка добавляется валютный. Прежде чем выбрать брокера, проверьте его лицензию, налоги и плату за хранение бумаг: налоги и плата уменьшают доход.',
      ],
      uz: [
        'Portfelning tebranishi alohida aksiyalarga emas, avvalo aktivlar taqsimotiga (asset allocation) bog‘liq. Maqsad qancha uzoq bo‘lsa va narx tushishiga qancha xotirjam qarasangiz, aksiyalar ulushi shuncha katta bo‘lishi mumkin. Yilda bir marta ulushlarni rejaga qaytaring: o‘sganidan soting, ortda qolganidan sotib oling.',
        'Maqsad so‘mda, investitsiya esa dollarda bo‘lsa, bozor xavfiga valyuta xavfi qo‘shiladi. Broker tanlashdan oldin uning litsenziyasini, soliqlarni va qimmatli qog‘ozlarni saqlash haqini tekshiring: soliq ham, haq ham foydani kamaytiradi.',
      ],
      en: [
        'How much a portfolio swings depends above all on its asset allocation, not on single shares. The further off your goal and the calmer you stay when prices fall, the more you can hold in shares. Once a year, bring the parts back to your plan: sell some of what has grown and buy what has lagged.',
        'If your goal is in UZS and your investments are in dollars, currency risk comes on top of market risk. Before you choose a broker, check the licence, the taxes and the fee for holding your shares: taxes and fees both cut your return.',
      ],
    },
    {
      ru: [
        'Выплату по страхованию жизни меряют годами дохода: если семья живёт на вашу зарплату, часто это 5–10 годовых доходов. Медицинская страховка нужнее всего там, где счёт может быть огромным: это операция или долгое лечение, а не один приём у врача.',
        'Узнайте, устойчива ли компания и охотно ли она платит. Накопительное страхование жизни соединяет защиту со сбережениями, но обходится дороже, и забрать деньги раньше срока трудно. Сравните его с простым путём: страховка отдельно, вклад отдельно.',
      ],
      uz: [
        'Hayot sug‘urtasi to‘laydigan summa daromad yillari bilan o‘lchanadi: oila sizning oyligingizga yashasa, bu ko‘pincha 5–10 yillik daromadga teng bo‘ladi. Tibbiy sug‘urta eng katta xarajatlarda asqotadi: shifokorning bir ko‘rigida emas, operatsiya yoki uzoq davolanishda.',
        'Kompaniya barqarormi va pulni qiyinchiliksiz to‘laydimi, surishtiring. Jamg‘arib boriladigan hayot sug‘urtasi himoya bilan jamg‘armani birlashtiradi, lekin qimmatroq, pulni erta olish ham qiyin. Uni alohida sug‘urta va alohida omonat bilan solishtiring.',
      ],
      en: [
        'Life cover is measured in years of income: if your family lives on your pay, 5–10 years’ worth is a common choice. Health insurance matters most where the bill could be enormous, for an operation or a long treatment rather than a single visit to the doctor.',
        'Find out how solid the insurer is and how readily it pays. Life insurance with savings built in combines two things, but it costs more, and it is hard to get your money out early. Compare it with the simple way: cover from an insurer, savings in a deposit.',
      ],
    },
    {
      ru: [
        'Рост со сложными процентами считают по формуле S = P × (1 + r)^n. С регулярными взносами он ещё заметнее: если откладывать по 500 000 сумов в месяц под 1 % в месяц, за 10 лет накопится примерно 115 млн, хотя внесёте вы только 60 млн.',
        'Для пенсии известно правило 4 %: в первый год снимают 4 % капитала, а потом ту же сумму с поправкой на инфляцию. Его вывели из истории американских акций и облигаций, с расчётом на 30 лет. В другой стране и при высокой инфляции надёжнее снимать меньше.',
      ],
      uz: [
        'Murakkab foizli o‘sish S = P × (1 + r)^n formulasi bilan hisoblanadi. Muntazam badal bilan u yana ham sezilarli: har oy 500 000 so‘mdan qo‘ysangiz va pul oyiga 1 % o‘ssa, 10 yilda taxminan 115 mln bo‘ladi, o‘zingiz esa atigi 60 mln qo‘ygan bo‘lasiz.',
        'Pensiya uchun 4 % qoidasi bor: birinchi yili boylikning 4 foizi, keyin har yili shu summa inflyatsiyaga moslab olinadi. Qoida Amerika aksiya va obligatsiyalari tarixidan chiqarilgan va 30 yilga mo‘ljallangan. Boshqa mamlakatda, inflyatsiya yuqori bo‘lsa, kamroq olgan ishonchliroq.',
      ],
      en: [
        'Compound growth follows the formula S = P × (1 + r)^n. Regular payments make it even more visible: 500,000 UZS a month at 1% a month comes to about 115 million in 10 years, although you pay in only 60 million.',
        'For retirement there is the 4% rule: take out 4% of your capital in the first year, then the same sum each year, adjusted for inflation. It comes from the history of American shares and bonds, and the capital should last 30 years. Elsewhere, or with high inflation, it is safer to take less.',
      ],
    },
  ],
});
