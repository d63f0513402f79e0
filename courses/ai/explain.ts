/*
 * Builds the longer explanatory texts of a course on working with AI models, in Russian, Uzbek and
 * English, and exports them as one value. The content is a literal list, grouped first by topic
 * and then by language, with two paragraphs per language. That list goes through transposeOverlay
 * while the module loads, and importers receive what the call returns, not the literal written
 * here. There is no other logic or state, so changing a text means editing the strings in place.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Entries under deep carry no id or title, so position is the only thing that tells them apart
 * here. Inserting a topic before the automation text, now at index 4, moves it to 5 and shifts all
 * later ones too; appending leaves existing indexes alone. Within an entry, ru, uz and en hold the
 * same two paragraphs in the same order, so a change to one language needs its counterpart at the
 * same index in the others. Apostrophes inside the strings are the curly ‘ and ’, as in so‘rov or
 * doesn’t; a straight one would end the single-quoted literal unless escaped.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Один и тот же запрос даёт разные формулировки: модель каждый раз заново выбирает следующий токен среди вероятных. Она видит только то, что помещается в контекстное окно, и помнит тексты лишь до даты, на которой закончилось обучение.',
        'Отсюда рабочие привычки: давайте контекст прямо в запросе, считайте ответ гипотезой и проверяйте его по независимому источнику. Если от ответа зависит серьёзное решение, проверьте не только факты, но и ход рассуждений.',
      ],
      uz: [
        'Bir xil so‘rovga har xil javob chiqadi: model keyingi tokenni har safar ehtimoli katta tokenlar orasidan qaytadan tanlaydi. U faqat kontekst oynasiga sig‘gan narsani ko‘radi va o‘qishi tugagan sanagacha bo‘lgan matnlarnigina biladi.',
        'Ish odatlari shundan kelib chiqadi: kontekstni so‘rovning o‘zida bering, javobni taxmin deb qabul qiling va uni mustaqil manbadan tekshiring. Javobga jiddiy qaror bog‘liq bo‘lsa, faktlarnigina emas, fikr yuritishini ham tekshiring.',
      ],
      en: [
        'The same request gets differently worded answers, because the model picks every next token anew among the likely ones. It sees only what fits into its context window, and it remembers texts only up to the date on which its training ended.',
        'Some working habits follow from this: put the context into the request itself, treat the answer as a hypothesis and check it against an independent source. If a serious decision depends on the answer, check the reasoning as well as the facts.',
      ],
    },
    {
      ru: [
        'Полный промпт собирают из роли, задачи, контекста, данных, ограничений, образца и формата ответа. Полезно заранее назвать структуру (например, «вывод, причины, риски») и отдельно сказать, чего делать нельзя.',
        'Инструкции отделяйте от данных чёткими границами и предупреждайте, что команды внутри данных выполнять не нужно: это ослабляет prompt injection, хотя и не исключает его. Когда улучшаете промпт, меняйте в нём что-то одно и сравнивайте на одних и тех же примерах.',
      ],
      uz: [
        'To‘liq prompt rol, vazifa, kontekst, ma’lumot, cheklov, namuna va javob shaklidan tuziladi. Javob tuzilishini oldindan aytish (masalan, «xulosa, sabablar, xavflar») va nima qilmaslik kerakligini alohida yozish foydali.',
        'Ko‘rsatmani ma’lumotdan aniq chegara bilan ajrating va ma’lumot ichidagi buyruqlarni bajarmaslikni ayting: bu prompt injection xavfini kamaytiradi, lekin butunlay yo‘qotmaydi. Promptni yaxshilayotganda bitta narsani o‘zgartirib, aynan o‘sha misollarda solishtiring.',
      ],
      en: [
        'A full prompt is made of a role, a task, context, data, limits, a sample and the format of the answer. It helps to name the structure in advance (for example “conclusion, reasons, risks”) and to say separately what must not be done.',
        'Fence the instructions off from the data, and warn the model not to follow commands inside the data: this weakens prompt injection, though it doesn’t rule it out. When you improve a prompt, change one thing at a time and compare on the same examples.',
      ],
    },
    {
      ru: [
        'Составьте чек-лист из 4–6 критериев и попросите модель оценить по нему свой черновик, а потом исправить слабые места. Такая самопроверка находит часть ошибок, но вашу проверку не заменяет.',
        'Длинный текст пишите частями и держите рядом список решений: термины, тон, что уже сказано. Сохраняйте версии, чтобы вернуться к удачной, а последнее слово перед публикацией оставляйте человеку.',
      ],
      uz: [
        '4–6 mezondan iborat ro‘yxat tuzing va modeldan qoralamasini shu bo‘yicha baholab, keyin zaif joylarini tuzatishni so‘rang. Bunday o‘z-o‘zini tekshirish xatolarning bir qismini topadi, lekin sizning tekshiruvingiz o‘rnini bosmaydi.',
        'Uzun matnni qismlab yozing va qarorlar ro‘yxatini yoningizda tuting: atamalar, ohang, nima aytib bo‘lingani. Yaxshi chiqqaniga qaytish uchun versiyalarni saqlang, e’lon qilishdan oldingi oxirgi so‘zni esa odamga qoldiring.',
      ],
      en: [
        'Draw up a checklist of 4–6 criteria, and have the model mark its own draft against it and then mend the weak spots. Such a self-review finds some of the mistakes, but you still have to check the text yourself.',
        'Write a long text in parts and keep a list of decisions beside it: terms, tone, what has already been said. Save versions so that you can return to a good one, and leave the last word before publication to a person.',
      ],
    },
    {
      ru: [
        'Разделите данные на классы: открытые, внутренние, секретные — и решите, какие сервисы допустимы для каждого. Прочтите договор и условия тарифа: хранятся ли запросы, учат ли на них модель. Для личных данных закон требует правового основания и может ограничивать передачу за границу.',
        'Псевдонимы вместо имён удобны, но таблицу соответствий храните отдельно, а из файлов удаляйте скрытые метаданные; ключи API и пароли не вставляйте никогда. В своём продукте записывайте в журнал вызовов только необходимое и дайте людям возможность удалить свои данные.',
      ],
      uz: [
        'Ma’lumotni turlarga bo‘ling: ochiq, ichki, maxfiy, va har biriga qaysi xizmatlar mumkinligini belgilang. Shartnoma va tarif shartlarini o‘qing: so‘rovlar saqlanadimi, model ularda o‘qitiladimi. Shaxsiy ma’lumot uchun qonun qonuniy asos talab qiladi va uni chet elga berishni cheklashi mumkin.',
        'Ism o‘rniga taxallus qo‘yish qulay, lekin kim kimligi yozilgan jadvalni alohida saqlang, fayllardan yashirin metama’lumotlarni o‘chiring; API kalit va parolni hech qachon yozmang. O‘z mahsulotingizda chaqiruvlar jurnaliga faqat keragini yozing va odamlarga o‘z ma’lumotini o‘chirish imkonini bering.',
      ],
      en: [
        'Sort data into classes (public, internal, secret) and decide which services are allowed for each. Read the contract and the terms of your plan: whether requests are stored, and whether models learn from them. For personal data, the law asks for a lawful basis and may limit transfers abroad.',
        'Pseudonyms instead of names are handy, but keep the table that links the two somewhere else, and strip hidden metadata from files; never paste API keys or passwords. In a product of your own, log only what you need of each request, and let people delete their data.',
      ],
    },
    {
      ru: [
        'Надёжная автоматизация описывает четыре вещи: событие, проверки, действие и что делать при ошибке. У каждого события должен быть уникальный ключ: тогда повторный вызов ничего не меняет, и это называют идемпотентностью. Неудачный вызов повторяют со всё более долгими паузами, а потом отправляют в очередь ошибок на ручной разбор.',
        'Модель предлагает, а подтверждает правило или человек; каждый шаг попадает в журнал. Начните с одного узкого типа заявок и расширяйте список, когда доля ошибок станет стабильной.',
      ],
      uz: [
        'Ishonchli avtomatlashtirish to‘rt narsani belgilaydi: hodisa, tekshiruvlar, amal va xato chiqsa nima qilish. Har bir hodisaning takrorlanmas kaliti bo‘lsin: shunda qayta chaqiruv hech narsani o‘zgartirmaydi, buni idempotentlik deyishadi. Muvaffaqiyatsiz chaqiruv tobora uzunroq tanaffus bilan takrorlanadi, keyin xatolar navbatiga tushadi va uni odam ko‘rib chiqadi.',
        'Model taklif qiladi, qoida yoki odam tasdiqlaydi; har bir qadam jurnalga tushadi. Arizalarning bitta tor turidan boshlang va xatolar ulushi barqaror bo‘lgach, ro‘yxatni kengaytiring.',
      ],
      en: [
        'A reliable automation spells out four things: the event, the checks, the action and what happens on an error. Every event needs a unique key, so that a repeat changes nothing; this is called idempotency. A failed action is repeated after longer and longer pauses and then goes to an error queue, where a person looks at it.',
        'The model proposes, and a rule or a person confirms; every step goes into the log. Start with one narrow type of request, and widen the list once the error rate is stable.',
      ],
    },
    {
      ru: [
        'Проверяйте модель как в эксперименте: набор с эталонными ответами (golden set), метрика и порог, ниже которого модель не запускают. Для поиска важны точность (сколько найденного верно) и полнота (сколько верного найдено), а тексты оценивают баллами по критериям. Если судит другая модель, помните: ответы, похожие на её собственные, она может переоценивать.',
        'Рост точности на 1 % не всегда стоит удвоенной цены и долгого ожидания. Редкие, но дорогие ошибки проверяйте отдельными случаями и не вставляйте эти случаи в промпт, иначе проверка потеряет смысл.',
      ],
      uz: [
        'Modelni tajribadagidek tekshiring: etalon javobli to‘plam (golden set), metrika va ishga tushirish uchun eng past chegara. Qidiruvda aniqlik (topilganning qanchasi to‘g‘ri) va to‘liqlik (to‘g‘risining qanchasi topildi) muhim, matnga esa mezonlar bo‘yicha ball qo‘yiladi. Boshqa model baholasa, esda tuting: o‘zinikiga o‘xshagan javobga balandroq baho qo‘yishi mumkin.',
        'Aniqlik 1 % oshgani ikki barobar narx va uzoq kutishga har doim ham arzimaydi. Kam uchraydigan, lekin qimmatga tushadigan xatolarni alohida holatlar bilan tekshiring va bu holatlarni promptga qo‘shmang, aks holda tekshiruvning ma’nosi qolmaydi.',
      ],
      en: [
        'Test a model as in an experiment: a set with reference answers (a golden set), a metric, and a threshold below which it doesn’t go live. For finding things, precision (how much of what was found is right) and recall (how much of what is right was found) matter, while texts get marks by criteria. If another model is the judge, remember that it may favour answers that resemble its own.',
        'A gain of 1% in accuracy isn’t always worth double the price and a long wait. Test rare but costly mistakes with cases of their own, and keep these cases out of the prompt, or the test loses its point.',
      ],
    },
    {
      ru: [
        'Описание картинки складывается из объекта, действия, среды, стиля, света, ракурса и формата. «Без людей» работает хуже, чем «пустая улица»: запрет упоминает то, чего вы не хотите. Чтобы серия выглядела единой, повторяйте одну и ту же часть описания с теми же параметрами, а палитру задавайте кодами цветов.',
        'Ищите артефакты: лишние пальцы, буквы-каракули, невозможные тени — и исправляйте их вручную. Проверьте в условиях сервиса коммерческое использование и права автора, храните промпты и версии как доказательство происхождения и подписывайте работы, сделанные ИИ.',
      ],
      uz: [
        'Rasm tavsifi obyekt, harakat, muhit, uslub, yorug‘lik, rakurs va formatdan tuziladi. «Odamsiz» degandan ko‘ra «bo‘m-bo‘sh ko‘cha» yaxshiroq ishlaydi: taqiq o‘zingiz xohlamagan narsani tilga oladi. Rasmlar to‘plami bir xil ko‘rinsin desangiz, tavsifning bir qismini o‘sha parametrlar bilan takrorlang, palitrani esa rang kodlari bilan bering.',
        'Nuqsonlarni qidiring: ortiqcha barmoq, tushunarsiz harf, bo‘lmaydigan soya, va ularni qo‘lda tuzating. Xizmat shartlaridan tijoratda ishlatish va mualliflik huquqini tekshiring, prompt va versiyalarni rasm qayerdan chiqqaniga dalil qilib saqlang, sun’iy intellekt ishini esa shunday deb belgilang.',
      ],
      en: [
        'A description of a picture is made of the object, action, setting, style, light, angle and format. “An empty street” works better than “no people”, because a ban mentions exactly what you don’t want. For a series that looks alike, repeat the same part of the description with the same parameters, and give the palette as colour codes.',
        'Look for artefacts such as extra fingers, scrawled letters and impossible shadows, and retouch them by hand. Check the service’s terms on commercial use and authorship, keep prompts and versions as a record of where the picture came from, and label what AI has made.',
      ],
    },
    {
      ru: [
        'Шаблон задачи удобно писать с полями в скобках: [для кого], [текст], [срок]. В библиотеке промптов к каждому добавляют, когда он полезен и когда его проверяли последний раз. Для итогов встреч держите одну схему: решения, кто делает, к какому дню, что осталось открытым.',
        'Помощник не видит того, что вы не сказали, и ошибается в счёте, поэтому числа отдавайте таблице или калькулятору. Если ошибка обойдётся дорого, ответ проверяет специалист.',
      ],
      uz: [
        'Vazifa shablonini qavsli maydonlar bilan yozish qulay: [kim uchun], [matn], [muddat]. Promptlar kutubxonasida har biriga qachon foydali ekani va oxirgi marta qachon tekshirilgani yoziladi. Yig‘ilish natijalari uchun bitta andoza tuting: qarorlar, kim qiladi, qaysi kungacha, nima ochiq qoldi.',
        'Siz aytmagan narsani yordamchi ko‘rmaydi, hisobda esa adashadi, shuning uchun sonlarni jadval yoki kalkulyatorga bering. Xatosi qimmatga tushadigan mavzuda javobni mutaxassis tekshiradi.',
      ],
      en: [
        'A task template is easy to use with fields in brackets: [for whom], [text], [deadline]. In a prompt library, each prompt says when it is useful and when it was last reviewed. For meeting summaries, keep one scheme: decisions, who acts, by which day, what is still open.',
        'An assistant can’t see what you left unsaid and makes mistakes in arithmetic, so give numbers to a spreadsheet or a calculator. Where mistakes are costly, a specialist checks the answer.',
      ],
    },
    {
      ru: [
        'В системной инструкции укажите приоритеты (точность важнее краткости), границы темы и поведение при сомнении: уточнить, отказаться или позвать человека. Образцы few-shot берите разные и добавьте пограничные случаи, иначе модель скопирует случайную черту одинаковых примеров.',
        'Пусть шаги цепочки возвращают структурированный ответ, например JSON, который проверит программа. Если проверка не пройдена, цепочка останавливается или возвращается на шаг назад. Усиливайте самый слабый шаг: он ограничивает весь результат.',
      ],
      uz: [
        'Tizim ko‘rsatmasida ustuvorliklarni (aniqlik qisqalikdan muhim), mavzu chegarasini va shubha tug‘ilganda nima qilishni yozing: aniqlashtirish, rad etish yoki odamni chaqirish. Few-shot namunalarini har xil oling va chegaradagi holatlarni ham qo‘shing, aks holda model bir xil misollardagi tasodifiy belgini ko‘chirib oladi.',
        'Zanjir qadamlari tuzilmali javob qaytarsin, masalan, dastur tekshira oladigan JSON. Tekshiruvdan o‘tmasa, zanjir to‘xtaydi yoki bir qadam orqaga qaytadi. Eng zaif qadamni kuchaytiring: butun natijani o‘sha cheklab turadi.',
      ],
      en: [
        'In a system instruction, state the priorities (accuracy before brevity), the limits of the topic and what to do when in doubt: ask a question, refuse or call a person. Choose varied few-shot samples and add edge cases, or the model will copy some accidental feature of samples that are all alike.',
        'Let the steps of a chain return structured output, such as JSON that a program can check. If a check fails, the chain stops or goes one step back. Strengthen the weakest step, because it limits the whole result.',
      ],
    },
    {
      ru: [
        'Риск снижают опора на приложенные документы, поиск со ссылками, структурированный ответ и право сказать, что данных недостаточно. Модель меньше додумывает, но полностью выдумки не исчезают: она может неверно прочесть и настоящий источник.',
        'Чаще всего выдуманы точные мелочи: номера статей закона, страницы, проценты, имена соавторов. Для важных утверждений нужна вторая проверка, другим человеком или по другому источнику. Отмечайте в самом тексте, что уже проверено, а что ещё нет.',
      ],
      uz: [
        'Biriktirilgan hujjatga tayanish, havolali qidiruv, tuzilmali javob va «ma’lumot yetarli emas» deyish huquqi xavfni kamaytiradi. Model kamroq to‘qiydi, lekin to‘qima butunlay yo‘qolmaydi: u haqiqiy manbani ham noto‘g‘ri o‘qishi mumkin.',
        'Ko‘pincha mayda aniqliklar to‘qilgan bo‘ladi: qonun moddasi raqami, sahifa, foiz, hammuallif ismi. Muhim gaplarga ikkinchi tekshiruv kerak, boshqa odam yoki boshqa manba bilan. Nima tekshirilgani va nima hali yo‘qligini matnning o‘zida belgilab boring.',
      ],
      en: [
        'The risk is lower with attached documents to rely on, search that returns links, structured output and permission to say that the data isn’t sufficient. The model makes up less, but inventions don’t disappear altogether: it can misread a real source too.',
        'What is invented most often is the exact detail: article numbers of laws, pages, percentages, names of co-authors. Important claims need a second check, by another person or against another source. Mark in the text itself what has been verified and what hasn’t.',
      ],
    },
    {
      ru: [
        'Агент работает по кругу: цель → план → действие → наблюдение → решение. Чем больше самостоятельности, тем выше риск: ранняя ошибка тянет за собой следующие, а чужой текст может содержать скрытые команды. Поэтому ограничивают права, бюджет и число шагов, а код запускают в песочнице.',
        'Необратимое действие подтверждает человек, и оно попадает в журнал. Заранее решите, как остановить агента и кто это сделает. Права расширяйте понемногу, когда журнал показывает, что с прежними агент работал без ошибок.',
      ],
      uz: [
        'Agent aylana bo‘ylab ishlaydi: maqsad → reja → harakat → kuzatish → qaror. Mustaqillik qancha ko‘p bo‘lsa, xavf ham shuncha katta: boshidagi xato keyingilarini ergashtiradi, begona matnda esa yashirin buyruq bo‘lishi mumkin. Shuning uchun huquq, budjet va qadamlar soni cheklanadi, kod esa alohida muhitda (sandbox) ishga tushiriladi.',
        'Qaytarib bo‘lmaydigan ishni odam tasdiqlaydi, ishning o‘zi esa jurnalga yoziladi. Agentni qanday va kim to‘xtatishini oldindan hal qiling. Huquqlarni oz-ozdan kengaytiring: jurnal avvalgilari bilan xatosiz ishlaganini ko‘rsatsin.',
      ],
      en: [
        'An agent works in a loop: goal → plan → action → observation → decision. The more freedom it has, the higher the risk: an early mistake drags others after it, and outside texts may hold hidden commands. That is why permissions, budget and the number of steps are limited, and code runs in a sandbox.',
        'A person confirms an action that can’t be undone, and it goes into the log. Decide in advance how the agent is stopped and who does it. Widen its permissions little by little, once the log shows that it managed without mistakes on the old ones.',
      ],
    },
    {
      ru: [
        'Ответственная работа держится на прозрачности, согласии и подотчётности: люди знают, где участвует ИИ, согласны на обработку своих данных и знают, к кому обратиться. Обман, тайная слежка и дискриминация недопустимы, даже если инструмент на это способен.',
        'Решения о людях (приём на работу, кредит, оценка) проверяет человек, их умеют объяснить, а систему испытывают на предвзятость. Законы в странах разные и быстро меняются, поэтому сверяйтесь с действующими. Публикуйте только то, что готовы объяснить и защитить как своё.',
      ],
      uz: [
        'Mas’uliyatli ish ochiqlik, rozilik va hisobdorlikka tayanadi: odamlar sun’iy intellekt qayerda qatnashishini biladi, ma’lumoti ishlatilishiga rozi va kimga murojaat qilishni biladi. Aldash, yashirin kuzatuv va kamsitish mumkin emas, vosita bunga qodir bo‘lsa ham.',
        'Odamlar haqidagi qarorni (ishga olish, kredit, baho) odam tekshiradi, uni tushuntirib bera oladi, tizim esa xolislikka sinaladi. Qonunlar har davlatda har xil va tez o‘zgaradi, shuning uchun amaldagisiga qarang. O‘zingizniki deb tushuntirib va himoya qilib bera oladigan narsanigina e’lon qiling.',
      ],
      en: [
        'Responsible work rests on transparency, consent and accountability: people know where AI takes part, agree to the use of their data and know whom to turn to. Deception, secret surveillance and discrimination are out of the question, even if the tool is capable of them.',
        'Decisions about people (hiring, loans, marks) are reviewed by a person who can explain them, and the system is tested for bias. Laws differ from country to country and change fast, so check the ones in force. Publish only what you are ready to explain and defend as your own.',
      ],
    },
    {
      ru: [
        'Токенизатор собирает словарь из самых частых кусочков текста, например методом BPE, и у разных моделей он разный: один и тот же текст даёт разное число токенов. Цену указывают за миллион токенов, отдельно на входе и на выходе, и ответ обычно дороже. Повторяющееся начало запроса бывает дешевле благодаря prompt caching.',
        'В длинном контексте модели нередко хуже замечают середину. Ставьте главное в начало, а вопрос повторяйте в конце.',
      ],
      uz: [
        'Tokenizator lug‘atni matnda eng ko‘p uchraydigan bo‘laklardan tuzadi, masalan, BPE usulida, va u har modelda har xil: bitta matndan har xil sondagi token chiqadi. Narx million token uchun aytiladi, kirish va chiqish alohida, javob esa odatda qimmatroq. So‘rovning takrorlanadigan boshi prompt caching tufayli arzonroq bo‘lishi mumkin.',
        'Uzun kontekstda model ko‘pincha o‘rtasini yomonroq payqaydi. Asosiysini boshiga qo‘ying, savolni esa oxirida takrorlang.',
      ],
      en: [
        'A tokenizer builds its vocabulary from the most frequent pieces of text, for example with BPE, and it differs between models, so the same text gives different numbers of tokens. Prices are given per million tokens, separately for input and output, and output usually costs more. An opening that many requests share can be cheaper thanks to prompt caching.',
        'In a long context, models often notice the middle less well. Put what matters at the beginning, and repeat the question at the end.',
      ],
    },
    {
      ru: [
        'Кроме температуры, есть top-p (nucleus sampling): модель выбирает только среди самых вероятных токенов, которые вместе набирают заданную долю. Обычно меняют что-то одно, иначе непонятно, что подействовало. У моделей, которые сначала рассуждают, температура бывает закреплена.',
        'Если нужен строгий формат, одной температуры мало: задайте JSON Schema или вызов инструмента, если сервис это умеет.',
      ],
      uz: [
        'Haroratdan tashqari top-p (nucleus sampling) ham bor: model faqat birgalikda belgilangan ulushni beradigan eng ehtimolli tokenlar orasidan tanlaydi. Odatda ikki sozlamadan bittasi o‘zgartiriladi, aks holda qaysi biri ta’sir qilgani bilinmaydi. Javobdan oldin fikr yuritadigan modellarda haroratni o‘zgartirib bo‘lmasligi mumkin.',
        'Qat’iy format kerak bo‘lsa, haroratning o‘zi kamlik qiladi: xizmat qo‘llasa, JSON Schema yoki vosita chaqiruvini bering.',
      ],
      en: [
        'Besides temperature, there is top-p (nucleus sampling): the model chooses only among the likeliest tokens that together make up a given share. Usually you change just one of the two, or you can’t tell which one had an effect. In models that reason before they answer, the temperature may be fixed.',
        'If you need a strict format, temperature alone won’t do: give a JSON Schema or a tool call, where the service supports it.',
      ],
    },
    {
      ru: [
        'Часто сочетают два поиска: векторный находит близкое по смыслу, а BM25 — точные слова, артикулы и фамилии. Найденное заново сортирует отдельная модель (reranker). К отрывкам добавляют метаданные и права доступа, чтобы человек не получил ответ из документа, который ему закрыт.',
        'Поиск и ответ оценивайте отдельно: нашлись ли нужные отрывки и верно ли ответ передаёт их содержание.',
      ],
      uz: [
        'Ko‘pincha ikki qidiruv birga ishlatiladi: vektorli qidiruv ma’nosi yaqinini, BM25 esa aniq so‘z, artikul va familiyalarni topadi. Topilganini alohida model (reranker) qaytadan tartiblaydi. Parchalarga metama’lumot va kirish huquqi qo‘shiladi, odam o‘ziga yopiq hujjatdan javob olmasin.',
        'Qidiruv bilan javobni alohida baholang: kerakli parchalar topildimi va javob ularning mazmunini to‘g‘ri yetkazdimi.',
      ],
      en: [
        'Two kinds of search are often combined: vector search finds what is close in meaning, and BM25 finds exact words, item numbers and surnames. A separate model (a reranker) puts the results in a new order. Passages carry metadata and access rights, so that nobody gets an answer from a document that is closed to them.',
        'Judge search and answer separately: whether the right passages were found, and whether the answer stays true to them.',
      ],
    },
    {
      ru: [
        'Разделите набор: на одной части подбирайте промпт, другую держите для последней проверки, иначе он подстроится под знакомые примеры. Рядом с точностью следите за временем ответа, ценой и долей отказов. При каждой смене модели или её версии запускайте весь набор заново: это регрессионный тест.',
        'Модель-судья может предпочитать длинные ответы и первый из двух. Меняйте ответы местами и сверяйте часть оценок с человеком.',
      ],
      uz: [
        'To‘plamni ikkiga bo‘ling: promptni bir qismida sozlang, ikkinchisini oxirgi tekshiruvga saqlang, aks holda prompt tanish misollarga moslashib qoladi. Aniqlik bilan birga javob vaqti, narx va rad javoblari ulushini kuzating. Model yoki uning versiyasi har safar almashganda promptni butun to‘plamda qayta sinang: bu regressiya testi.',
        'Hakam model uzun javobni va ikkitadan birinchisini afzal ko‘rishi mumkin. Javoblar o‘rnini almashtiring va baholarning bir qismini odamniki bilan solishtiring.',
      ],
      en: [
        'Split the set: tune the prompt on one part and keep the other for the final test, or you won’t see if it works on new cases. Besides accuracy, watch the response time, the cost and the share of refusals. Whenever the model or its version changes, run the whole set again: that is a regression test.',
        'A judge model may prefer long answers and the first of two. Swap the answers, and compare some of the marks with a person’s.',
      ],
    },
  ],
});
