/*
 * Holds the seven lessons of a further Uzbek level as plain data, moving from verb forms and
 * reported speech to news, proverbs, formal letters and linking words. The object is built once
 * when the module loads and leaves through the default export, with no functions or changing state
 * in between. Each lesson goes from explanation to vocabulary to exercises, and the notes on the
 * answers quote the explained forms again. Some tasks also reuse phrases from the other level,
 * such as 'yozib olmoq' and 'olib ketmoq' as wrong options beside 'chop etmoq', so the two sets of
 * wording should stay in step.
 */
import type { LadderLevel } from '../../app/content/ladder';

/**
 * The type annotation checks the literal here, so a misspelled key is reported at the spot where
 * it was typed. It can't check the language: a blank must join its option letter for letter, as
 * 'tugatgan___' plus 'ini' gives tugatganini, while a space before the blank calls for a whole
 * word. Options for a blank that opens a sentence are capitalised, as 'Garchi' is. Uzbek o‘ and g‘
 * use the curly mark; a straight apostrophe would end these single-quoted strings and would not
 * equal the curly one in a comparison. The double asterisks belong to the th texts and are not
 * used in answers or notes.
 */
const level: LadderLevel = {
  track: 'uzbek',
  units: [
    {
      t: 'Кто что сделал и сказал | Who did what and said so',
      l: [
        {
          t: 'Поезд, который ушёл | The train that left',
          th: [
            'Слово «который» по-узбекски не понадобится: глагол встаёт перед существительным. **-gan** — уже сделано: **ketgan poyezd** — «поезд, который ушёл». **-ayotgan** — идёт сейчас: **ketayotgan poyezd** — «поезд, который отходит». **-adigan** — бывает обычно: **ketadigan poyezd** — «поезд, который отходит каждый день». | Uzbek needs no “who” or “which”: the verb stands before the noun. **-gan** is “done”: **ketgan poyezd**, “the train that left”. **-ayotgan** is “going on”: **ketayotgan poyezd**, “the train that is leaving”. **-adigan** is “usually”: **ketadigan poyezd**, “the train that leaves (every day)”.',
            'После гласной пишут **-yotgan** и **-ydigan**: **o‘qiyotgan bola** — «ребёнок, который читает». У такого глагола может быть свой деятель: **Rustam yozgan xat** — «письмо, которое написал Рустам». | After a vowel it’s **-yotgan** and **-ydigan**: **o‘qiyotgan bola**, “the child who is reading”. Such a phrase can have a doer of its own: **Rustam yozgan xat**, “the letter that Rustam wrote”.',
          ],
          w: `
            yig‘lagan bola | заплаканный ребёнок | a child who has been crying
            yig‘layotgan bola | плачущий ребёнок | a child who is crying
            yig‘laydigan bola | плаксивый ребёнок | a child who often cries
            singan stakan | разбитый стакан | a broken glass
            qaynayotgan choynak | кипящий чайник | a boiling kettle
            pishgan olma | спелое яблоко | a ripe apple
            ichadigan suv | питьевая вода | drinking water
            kelgan mehmonlar | приехавшие гости | the guests who came
          `,
          b: [
            'Мы прочитали книгу, которую вы дали | We’ve read the book you gave us',
            'Siz bergan kitobni o‘qib chiqdik',
            'berasiz o‘qiymiz',
            'Книга уже дана, поэтому перед ней bergan: «вами данная книга». | The book has been given, so bergan stands before it: “the you-given book”.',
          ],
          g: [
            [
              'Kecha yo‘qol___ kalitni bugun topdik.',
              ['gan', 'ayotgan', 'adigan', 'moqchi'],
              'Ключ пропал вчера, дело закончено: yo‘qolgan. | The key got lost yesterday, and that is over: yo‘qolgan.',
            ],
            [
              'Bekatda hali ham avtobus kut___ odamlar turibdi.',
              ['ayotgan', 'gan', 'sa', 'moqchi'],
              'Hali ham — «всё ещё», люди ждут прямо сейчас: kutayotgan. | Hali ham is “still”: they are waiting at this moment, so kutayotgan.',
            ],
          ],
        },
        {
          t: 'Открыл, открылся, заставил открыть | Opened, was opened, made to open',
          th: [
            'Одна вставка меняет роль. **-il** — сделано кем-то: **yopdi** — «закрыл», **yopildi** — «был закрыт». После l ставят **-in**: **oldi** — «взял», **olindi** — «был взят». Тот же **-in** может значить «себя»: **kiyindi** — «оделся». | One small insert changes who does what. **-il** means it was done by somebody: **yopdi**, “closed”, **yopildi**, “was closed”. After l it is **-in**: **oldi**, “took”, **olindi**, “was taken”. **-in** can also mean “oneself”: **kiyindi**, “got dressed”.',
            '**-ish** — друг с другом: **quchoqlashdik** — «мы обнялись». **-tir** или **-dir** — заставить, дать сделать: **yemoq** — «есть», **yedirmoq** — «кормить». После вставки идут обычные окончания времени и лица. | **-ish** is “each other”: **quchoqlashdik**, “we hugged”. **-tir** or **-dir** is to make or let somebody do it: **yemoq**, “to eat”, **yedirmoq**, “to feed”. After the insert come the usual endings of tense and person.',
          ],
          w: `
            ochildi | открылось | it was opened
            sotildi | продано | it was sold
            yozildi | написано | it was written
            yuvindi | умылся, умылась | washed (oneself)
            uchrashdi | они встретились | they met
            yozishdi | они переписывались | they wrote to each other
            kuldirmoq | рассмешить | to make somebody laugh
            tushuntirmoq | объяснить | to explain
          `,
          b: [
            'Новая школа открылась вчера | The new school opened yesterday',
            'Yangi maktab kecha ochildi',
            'ochdi ochmoq',
            'Школа не сама открывает двери: её открыли, поэтому ochildi. | The school doesn’t open anything itself: it was opened, so ochildi.',
          ],
          g: [
            [
              'Biz Rustam bilan universitetda tanish___.',
              ['dik', 'dim', 'dingiz', 'di'],
              'В tanish- уже есть «друг с другом», а biz требует -dik. | Tanish- already says “each other”, and biz takes -dik.',
            ],
            [
              'Bu ko‘prik o‘tgan yili qur___.',
              ['ildi', 'di', 'dik', 'moqchi'],
              'Мост построили люди, сам он ничего не строил: qurildi. | People built the bridge, and it built nothing itself: qurildi.',
            ],
          ],
        },
        {
          t: 'Он сказал, что придёт | He said he’d come',
          th: [
            'Прямую речь закрывает **dedi**: **«Charchadim», — dedi Feruza.** Если же пересказываешь, глагол превращается в существительное. Уже случилось — **-gan**: **ketganini aytdi** — «сказала, что ушла». Ещё случится — **-ish**: **ketishini aytdi** — «сказала, что уйдёт». | After direct speech comes **dedi**: **“Charchadim”, — dedi Feruza** means that Feruza said “I’m tired”. When you report, the verb turns into a noun. The past is **-gan**: **ketganini aytdi**, “said that she had left”. The future is **-ish**: **ketishini aytdi**, “said that she would leave”.',
            'Внутри **ketganini** спрятано «её уход» в форме -ni: ket + gan + i + ni. О себе было бы **ketganimni**. Мысль передают словом **deb**: **Yomg‘ir yog‘adi deb o‘yladim** — «мне казалось, что пойдёт дождь». | Inside **ketganini** there is “her leaving” with -ni: ket + gan + i + ni. About yourself it would be **ketganimni**. A thought takes **deb**: **Yomg‘ir yog‘adi deb o‘yladim**, “I thought it would rain”.',
          ],
          w: `
            javob berdi | ответил(а) | answered
            so‘radi | спросил(а) | asked
            aytdi | сказал(а) | said
            va’da berdi | пообещал(а) | promised
            tushuntirdi | объяснил(а) | explained
            deb o‘yladim | я подумал(а), что | I thought that
            kelganini aytdi | сказал, что пришёл | said that he had come
            kelishini aytdi | сказал, что придёт | said that he would come
          `,
          b: [
            'Он сказал, что придёт завтра | He said he’d come tomorrow',
            'U ertaga kelishini aytdi',
            'kelganini dedi',
            'Завтра ещё впереди, поэтому -ish: kelishini. Dedi стоит только при прямой речи. | Tomorrow is still ahead, so -ish: kelishini. Dedi goes only with direct speech.',
          ],
          g: [
            [
              'Feruza maqolani kecha tugatgan___ aytdi.',
              ['ini', 'iga', 'ida', 'idan'],
              'Сказала что? Нужно -ni: tugatganini, «что закончила». | Said what? It takes -ni: tugatganini, “that she had finished”.',
            ],
            [
              '«Besh daqiqada yetib boraman», — ___ Rustam.',
              ['dedi', 'so‘radi', 'deb', 'degan'],
              'После прямой речи стоит dedi. So‘radi подошло бы к вопросу. | Direct speech is followed by dedi. So‘radi would fit a question.',
            ],
          ],
        },
      ],
    },
    {
      t: 'Газета, пословица, письмо | News, proverbs, letters',
      l: [
        {
          t: 'О чём пишут | What the papers say',
          th: [
            'Общество — **jamiyat**, пресса — **matbuot**, информация — **axborot**. Новость, **xabar**, распространяется: **tarqaladi**. Её публикуют — **chop etadi** в газете или **joylaydi** в социальной сети, **ijtimoiy tarmoq**. | Society is **jamiyat**, the press **matbuot** and information **axborot**. A piece of news, **xabar**, spreads: **tarqaladi**. A newspaper publishes it, **chop etadi**, and people post it, **joylaydi**, on a social network, **ijtimoiy tarmoq**.',
            'Многие глаголы этой темы — пара из слова и **etmoq**, **qilmoq** или **bildirmoq**: **e’lon qilmoq** — «объявить», **fikr bildirmoq** — «высказать мнение». Меняется второе слово: **Maqola chop etildi** — «статья опубликована». | Many verbs here are a noun with **etmoq**, **qilmoq** or **bildirmoq**: **e’lon qilmoq**, “to announce”, **fikr bildirmoq**, “to give an opinion”. The second word changes: **Maqola chop etildi**, “the article was published”.',
          ],
          w: `
            matbuot | пресса | the press
            jamiyat | общество | society
            xabar | новость | a piece of news
            axborot | информация | information
            reklama | реклама | advertising
            ijtimoiy tarmoq | социальная сеть | social network
            chop etmoq | опубликовать | to publish
            fikr bildirmoq | высказать мнение | to give an opinion
          `,
          b: [
            'Информация в обществе распространяется быстро | Information spreads quickly in society',
            'Jamiyatda axborot tez tarqaladi',
            'tarqaldi xabarni',
            'Так бывает всегда, поэтому tarqaladi. Tarqaldi — «распространилась» один раз. | It is always so: tarqaladi. Tarqaldi would be once, in the past.',
          ],
          g: [
            [
              'Rustam suratlarini ijtimoiy ___ joylaydi.',
              ['tarmoqqa', 'jamiyatga', 'majlisga', 'chiptaga'],
              'Социальная сеть — ijtimoiy tarmoq, а после q вместо -ga пишут -qa. | A social network is ijtimoiy tarmoq, and after q the ending -ga becomes -qa.',
            ],
          ],
          q: [
            [
              'Статья Ферузы готова, завтра она выйдет в газете. Какой глагол нужен редактору? | Feruza’s article is ready to appear in tomorrow’s paper. Which verb does the editor need?',
              ['chop etmoq', 'yozib olmoq', 'o‘qib chiqmoq', 'olib ketmoq'],
              'Chop etmoq — «опубликовать». Yozib olmoq значит «записать для себя». | Chop etmoq is “to publish”. Yozib olmoq is “to write down for yourself”.',
            ],
          ],
        },
        {
          t: 'Пословицы | Proverbs',
          th: [
            'Пословицей в узбекском разговоре подводят итог, и спорить после неё неловко. Говорят её целиком, не меняя ни слова: **Yetti o‘lchab, bir kes** — «семь раз отмерь, один раз отрежь». | In Uzbek conversation a proverb closes the matter, and it’s awkward to argue with one. It is said whole, without changing a word: **Yetti o‘lchab, bir kes**, “measure seven times and cut once”.',
            'Запоминай картинку. **Ko‘rpangga qarab oyoq uzat** — «вытягивай ноги по длине одеяла»: трать не больше, чем есть. **Do‘st kulfatda bilinadi** — друга узнают в беде, а не за накрытым столом. | Remember the picture. **Ko‘rpangga qarab oyoq uzat** is “stretch your legs as far as your blanket goes”: spend no more than you have. **Do‘st kulfatda bilinadi**: trouble, not a full table, shows you who your friends are.',
          ],
          w: `
            Temirni qizig‘ida bos | куй железо, пока горячо | strike while the iron is hot
            Do‘st kulfatda bilinadi | друг познаётся в беде | trouble shows you who your friends are
            Yetti o‘lchab, bir kes | семь раз отмерь, один раз отрежь | measure seven times, cut once
            Nima eksang, shuni o‘rasan | что посеешь, то и пожнёшь | you reap what you sow
            Mehnatning tagi rohat | кто потрудится, тому и отдых сладок | hard work ends in comfort
            Ko‘rpangga qarab oyoq uzat | по одёжке протягивай ножки | spend no more than you have
            Bugungi ishni ertaga qo‘yma | не откладывай на завтра то, что можно сделать сегодня | don’t leave today’s work for tomorrow
            Toma-toma ko‘l bo‘lur | капля за каплей, и вот уже озеро | drop by drop it becomes a lake
          `,
          b: [
            'Друг познаётся в беде | Trouble shows you who your friends are',
            'Do‘st kulfatda bilinadi',
            'yaxshi katta',
            'Kulfat — «беда», bilinadi — «узнаётся». В пословицу ничего не добавляют. | Kulfat is “trouble”, bilinadi “becomes known”. Nothing is added to a proverb.',
          ],
          g: [
            ['Yetti o‘lchab, bir ___.', ['kes', 'yoz', 'ich', 'kut'], 'Отмеряют ткань, чтобы её отрезать: kes. | You measure cloth in order to cut it: kes.'],
            [
              'Ko‘rpangga qarab ___ uzat.',
              ['oyoq', 'qo‘l', 'bosh', 'til'],
              'Из-под короткого одеяла торчат ноги: oyoq. | What sticks out of a short blanket is your feet: oyoq.',
            ],
          ],
        },
        {
          t: 'Официальное письмо | A formal letter',
          th: [
            'Письмо начинают с **Hurmatli**, имени и отчества: **Hurmatli Rustam Karimovich**. Заявление — **ariza**, обращение — **murojaat**, дата — **sana**. Заканчивают словами **Hurmat bilan** («с уважением») и подписью. | A letter opens with **Hurmatli**, the name and the patronymic: **Hurmatli Rustam Karimovich**. It closes with **Hurmat bilan**, “with respect”, and the signature. An application is **ariza**, an appeal **murojaat**, the date **sana**.',
            'Просьба звучит вежливо, если действие стоит в форме «ваше делание»: **Yordam berishingizni so‘rayman** — «прошу вас помочь». К письму прилагают документы: **ilova qilmoq**. Напоследок пишут **Javobingizni kutaman**. | A request sounds polite when the action becomes “your doing”: **Yordam berishingizni so‘rayman**, “I ask you to help”. Documents are attached: **ilova qilmoq**. The last line is often **Javobingizni kutaman**, “I look forward to your reply”.',
          ],
          w: `
            ariza | заявление | application
            ilova | приложение (к письму) | attachment
            murojaat | обращение | appeal
            so‘rayman | прошу | I request
            Hurmatli hamkasblar | уважаемые коллеги | dear colleagues
            Javobingizni kutaman | жду вашего ответа | I look forward to your reply
            Hurmat bilan | с уважением | yours sincerely
            sana | дата | date
          `,
          b: [
            'Прошу рассмотреть моё заявление | I ask you to consider my application',
            'Arizamni ko‘rib chiqishingizni so‘rayman',
            'so‘radim kutaman',
            'Просьба идёт сейчас, поэтому so‘rayman. So‘radim — «я попросил». | You are asking now: so‘rayman. So‘radim is “I asked”.',
          ],
          g: [
            [
              'Hurmat ___, Feruza Karimova',
              ['bilan', 'uchun', 'ga', 'dan'],
              '«С уважением» — hurmat bilan: слово «с» стоит после. | “With respect” is hurmat bilan: the word for “with” comes after.',
            ],
            [
              'Diplom nusxasini xatga ___ qildim.',
              ['ilova', 'ariza', 'sana', 'javob'],
              'Копию диплома приложили к письму: ilova qildim. | The copy of the diploma is attached to the letter: ilova qildim.',
            ],
          ],
        },
        {
          t: 'Потому что, поэтому, хотя | Because, so, although',
          th: [
            'Причину вводит **chunki** («потому что»), следствие — **shuning uchun** («поэтому»): **Charchadim, shuning uchun uxladim** и **Uxladim, chunki charchadim**. Книжнее — **-gani uchun**: **charchaganim uchun** — «из-за усталости». **Modomiki** — «раз уж». | The reason follows **chunki**, “because”, and the result **shuning uchun**, “so”: **Charchadim, shuning uchun uxladim**, “I was tired, so I slept”, and **Uxladim, chunki charchadim**. More bookish is **-gani uchun**: **charchaganim uchun**, “as I was tired”. **Modomiki** is “since”.',
            '**Ammo**, **lekin** и **biroq** — все три «но». **Holbuki** сильнее: «тогда как на самом деле». Уступка — **garchi** и **-sa ham**: **Garchi qimmat bo‘lsa ham, oldik** — «хоть и дорого, но мы купили». **Garchi** можно опустить. | **Ammo**, **lekin** and **biroq** all mean “but”. **Holbuki** is stronger: “whereas in fact”. “Although” is **garchi** with **-sa ham**: **Garchi qimmat bo‘lsa ham, oldik**, “although it was expensive, we bought it”. You can leave out **garchi**.',
          ],
          w: `
            biroq | однако | however
            shuning uchun | поэтому | so, therefore
            chunki | потому что | because
            garchi | хотя | although
            bo‘lsa ham | даже если | even if
            modomiki | раз уж | since
            holbuki | тогда как | whereas
            Garchi kech bo‘lsa ham, ishladik | хотя было поздно, мы работали | although it was late, we worked
          `,
          b: [
            'Шёл дождь, поэтому мы остались дома | It was raining, so we stayed at home',
            'Yomg‘ir yog‘di shuning uchun uyda qoldik',
            'chunki garchi',
            'Сначала причина, потом следствие: их соединяет shuning uchun. | The reason comes first and the result second: shuning uchun joins them.',
          ],
          g: [
            [
              'Feruza majlisga kelmadi, ___ isitmasi bor edi.',
              ['chunki', 'shuning uchun', 'garchi', 'bo‘lsa ham'],
              'Температура — причина, по которой её не было: chunki. | The fever is the reason why she wasn’t there: chunki.',
            ],
            [
              '___ yo‘l uzoq bo‘lsa ham, hech kim charchamadi.',
              ['Garchi', 'Chunki', 'Modomiki', 'Yoki'],
              'Дорога длинная, а никто не устал: это уступка, garchi с -sa ham. | The road is long, yet nobody is tired: that is garchi with -sa ham.',
            ],
          ],
          q: [
            [
              'Он говорит, что не знал, тогда как письмо прочитал ещё вчера. Каким словом передать «тогда как»? | He says he didn’t know, whereas he read the letter yesterday. Which word is “whereas”?',
              ['holbuki', 'biroq', 'chunki', 'garchi'],
              'Holbuki противопоставляет словам то, что было на самом деле. | Holbuki sets what really happened against what was said.',
            ],
          ],
          tf: [
            [
              '«Avtobus kechikdi, chunki piyoda ketdik» значит «автобус опоздал, поэтому мы пошли пешком». | “Avtobus kechikdi, chunki piyoda ketdik” means “the bus was late, so we walked”.',
              false,
              'Chunki вводит причину, и выходит, что автобус опоздал из-за нас. Нужно shuning uchun. | Chunki gives a reason, so the bus would be late because we walked. You need shuning uchun.',
            ],
          ],
        },
      ],
    },
  ],
};

/**
 * Some wording is repeated inside a lesson and must be edited together. 'Do‘st kulfatda bilinadi'
 * stands in the explanation, in the word list and as the full answer in b, so changing one copy
 * would teach one form and expect another. The tf entries hold a statement, a boolean and a note,
 * and the boolean judges the statement as written: 'Avtobus kechikdi, chunki piyoda ketdik' is
 * false because chunki brings in a reason, which would make the walk the cause of the delay.
 * Putting shuning uchun into that sentence would make it true, so the boolean and the note would
 * have to change too.
 */
export default level;
