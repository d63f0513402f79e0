import type { ContentLocale, Course } from '../../app/content/dsl';
import type { Triple } from '../../app/content/kit';
import { starterKit } from '../../app/content/starter';
import { russianVocabulary as v } from './vocabulary';

/** The course isn't offered in Russian: the English text fills that place and is never shown. */
function uzEnTriple([uz, en]: readonly [uz: string, en: string]): Triple {
  return [en, uz, en];
}

export function russianStarterCourse(locale: ContentLocale): Course {
  const { unit, lesson, vocabLines, match, listen, build, howSay, whatMeans, choice, gap, truth, input } = starterKit(locale, 'ru-RU', uzEnTriple);

  return {
    id: 'russian',
    units: [
      unit(
        ['Ilk so‘zlar', 'First words'],
        [
          lesson(
            ['Harflar bilan tanishamiz', 'Meet the letters'],
            [
              [
                'Rus tilida kirill harflari ishlatiladi, ular 33 ta. **А, К, М, О, Т** lotinchadagidek o‘qiladi. Ba’zi harflar esa tanish ko‘rinadi-yu, boshqacha o‘qiladi: **В** — v, **Н** — n, **Р** — r, **С** — s, **У** — u. Shuning uchun **нос** «nos» deb o‘qiladi, bu — burun.',
                'Russian is written in Cyrillic, with 33 letters. **А, К, М, О** and **Т** sound much as you expect. Other letters look familiar but are in disguise: **В** is v, **Н** is n, **Р** is r, **С** is s and **У** is “oo”. So **нос** is read “nos”, and it means “nose”.',
              ],
              [
                'Butunlay yangi harflar ham bor: **Д** — d, **Л** — l, **Б** — b, **П** — p, **Я** — ya. **Ь** va **Ъ** o‘zi tovush bermaydi: **ь** oldingi undoshni yumshatadi, **ъ** esa harflarni ajratib o‘qitadi. Urg‘usiz **о** «a» ga yaqin eshitiladi: **вода** («suv») — «vadá», urg‘u oxirida.',
                'Some letters are new: **Д** is d, **Л** is l, **Б** is b, **П** is p and **Я** is “ya”. **Ь** and **Ъ** have no sound: **ь** softens the consonant before it, and **ъ** keeps two letters apart. An **о** without stress sounds close to “a”: **вода** (“water”) is “vadá”, with the stress at the end.',
              ],
            ],
            vocabLines(v.mum, v.house, v.nose, v.bag, v.water, v.bread),
            [
              match([v.mum, v.house, v.nose, v.bag], ['Нос va сумка so‘zlaridagi С harfi «s» deb o‘qiladi.', 'The letter С in нос and сумка is read “s”.']),
              listen(
                v.water,
                [v.bread, v.nose, v.house],
                ['Вода — suv. «Vadá» eshitiladi, chunki о urg‘usiz.', 'Вода is water. You hear “vadá”, because the о has no stress.'],
              ),
              choice(
                ['Qutida **СОК** deb yozilgan, ichida olma sharbati. Bu so‘z qanday o‘qiladi?', 'A carton of apple juice says **СОК**. How do you read it?'],
                ['sok', 'cok', 'kos', 'sop'],
                [
                  'С — s, О — o, К — k: sok, ya’ni sharbat. Lotincha C bilan adashtirma.',
                  'С is s, О is o and К is k: sok, “juice”. The first letter only looks like a C.',
                ],
              ),
              choice(
                [
                  '«Ruchka» so‘zi rus tilida ham bor. U qaysi harf bilan boshlanadi?',
                  'The Russian word for “pen” sounds like “ruchka”. Which letter does it start with?',
                ],
                ['Р', 'П', 'Я', 'В'],
                ['R tovushini Р harfi beradi: ручка. П esa «p» deb o‘qiladi.', 'The sound r is written Р: ручка. П is the letter for p.'],
              ),
              truth(
                [
                  'Молоко («sut») so‘zida urg‘u oxirgi о harfida. Demak, uchala о ham bir xil, aniq «o» deb o‘qiladi.',
                  'In молоко (“milk”) the stress is on the last о. So all three are read as the same clear “o”.',
                ],
                false,
                [
                  'Aniq «o» faqat urg‘uli harfda eshitiladi, qolgan ikkitasi «a» ga yaqin: «malakó».',
                  'Only the stressed о is clear. The other two are closer to “a”: “malakó”.',
                ],
              ),
              input(
                ['«Uy» ruscha nima bo‘ladi? Kirill harflari bilan yoz.', 'What is “house” in Russian? Type it in Cyrillic.'],
                ['дом'],
                ['Дом — uy: Д — d, О — o, М — m.', 'Дом is a house: Д is d, О is o, М is m.'],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
          lesson(
            ['Salom va xayr', 'Hello and goodbye'],
            [
              [
                'Do‘stingga **привет** de, xayrlashayotganda esa **пока**. Katta odamga, notanish kishiga yoki bir necha odamga **здравствуйте** deyiladi, ketishda esa **до свидания**. Ertalab hammaga **доброе утро** desa bo‘ladi.',
                'Say **привет** to a friend and **пока** when you leave. With older people, strangers or a whole group, say **здравствуйте** and, on leaving, **до свидания**. In the morning, **доброе утро** is right for everybody.',
              ],
              [
                '**Спасибо** — rahmat. Javobi — **пожалуйста**, ya’ni «arzimaydi». Shu so‘zning o‘zi «iltimos» ham bo‘ladi: **Чай, пожалуйста**. Birovni to‘xtatmoqchi bo‘lsang yoki turtib yuborsang, **извините** de.',
                '**Спасибо** is “thank you”. The answer is **пожалуйста**, “you’re welcome”. The same word also means “please”: **Чай, пожалуйста**, “tea, please”. To stop somebody politely, or after bumping into them, say **извините**.',
              ],
            ],
            vocabLines(v.hi, v.hello, v.goodMorning, v.thanks, v.please, v.sorry, v.bye, v.goodbye),
            [
              match(
                [v.hi, v.thanks, v.sorry, v.goodMorning],
                ['Утро — tong, доброе утро — xayrli tong.', 'Утро is “morning”, and доброе утро is “good morning”.'],
              ),
              listen(
                v.hello,
                [v.hi, v.please, v.goodbye],
                [
                  'Здравствуйте — hurmat bilan aytiladigan salom. Birinchi в o‘qilmaydi: «zdrastvuyte».',
                  'Здравствуйте is the polite hello. The first в is silent: “zdrastvuyte”.',
                ],
              ),
              build(
                ['Xayrli tong', 'Good morning'],
                ['Доброе', 'утро'],
                ['привет', 'спасибо'],
                ['Ertalabki salom ikki so‘zdan iborat: доброе утро.', 'The morning greeting has two words: доброе утро.'],
              ),
              howSay(
                v.bye,
                [v.goodbye, v.hi, v.thanks],
                ['Пока — do‘stlar orasida. Notanish kishiga до свидания deyiladi.', 'Пока is for friends. To a stranger you say до свидания.'],
              ),
              gap(
                [
                  'Qo‘shni ayolga sumkasini ko‘tarishib yubording. U rahmat aytdi. Nima deysan?',
                  'You carried a bag for your neighbour, and she thanks you. What do you answer?',
                ],
                '— Спасибо! — ___!',
                ['Пожалуйста', 'Извините', 'Привет', 'Доброе утро'],
                [
                  'Rahmatga javob — пожалуйста: «arzimaydi». Извините «kechirasiz» degani.',
                  'The answer to thanks is пожалуйста, “you’re welcome”. Извините means “sorry”.',
                ],
              ),
              input(
                ['Sotuvchi qaytimni berdi. Unga ruscha «rahmat» de.', 'The shop assistant hands you your change. Say “thank you” in Russian.'],
                ['спасибо', 'большое спасибо', 'спасибо большое'],
                [
                  'Спасибо — rahmat. Oxiridagi о urg‘usiz, «spasiba» eshitiladi.',
                  'Спасибо is “thank you”. The о at the end has no stress, so you hear “spasiba”.',
                ],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
          lesson(
            ['Tanishamiz', 'Getting to know each other'],
            [
              [
                'Ismingni shunday ayt: **Меня зовут Лола**. Tengdoshingdan ismini **Как тебя зовут?** deb so‘ra, kattalardan esa **Как вас зовут?** deb. Tanishganingdan keyin **Очень приятно** de: «tanishganimdan xursandman».',
                'Give your name like this: **Меня зовут Лола**, “my name is Lola”. Ask a friend **Как тебя зовут?** and an older person **Как вас зовут?** Then say **Очень приятно**, “nice to meet you”.',
              ],
              [
                'Hozirgi zamonda ega bilan ot orasida fe’l kerak emas: **Я Лола** — men Lolaman, **Он студент** — u talaba. «Emas» — **не**: **Я не студент**. O‘zbekchada «u» bitta, ruschada erkak kishi **он**, ayol **она**. Kasb nomi ham o‘zgarishi mumkin: yigit — **студент**, qiz — **студентка**.',
                'The present tense needs no “am”, “is” or “are”: **Я Лола** is “I’m Lola”, **Он студент** “he is a student”. “Not” is **не**: **Я не студент**. A man is **он**, a woman **она**, and the word for what they do may change too: a young man is a **студент**, a young woman a **студентка**.',
              ],
            ],
            vocabLines(v.i, v.you, v.he, v.she, v.student),
            [
              build(
                ['U talaba emas', 'He isn’t a student'],
                ['Он', 'не', 'студент'],
                ['нет', 'ты'],
                [
                  '«Emas» — не, u otdan oldin turadi. Нет savolga «yo‘q» deb javob beradi.',
                  '“Not” is не, and it stands before the noun. Нет is the “no” that answers a question.',
                ],
              ),
              match([v.i, v.you, v.he, v.she], ['Она — bu он so‘zi va yana bitta а.', 'Она is он with an extra а.']),
              choice(
                ['Yangi qo‘shni so‘rayapti: **Как вас зовут?** Nima deb javob berasan?', 'A new neighbour asks you **Как вас зовут?** What do you answer?'],
                ['Меня зовут Лола.', 'Очень приятно, Лола.', 'Она студентка.', 'Как тебя зовут?'],
                [
                  'U ismingni so‘radi: Меня зовут va ismingni ayt. Очень приятно uning ismini eshitgandan keyin aytiladi.',
                  'She asked for your name: Меня зовут and the name. Очень приятно comes after you hear hers.',
                ],
              ),
              truth(
                [
                  'Telefonda «Я Сардор» degan gap eshitildi. Bu to‘liq gap, unda hech narsa tushib qolmagan.',
                  'On the phone you hear «Я Сардор». It is a whole sentence with nothing missing.',
                ],
                true,
                ['Hozirgi zamonda fe’l kerak emas: Я Сардор — men Sardorman.', 'The present tense needs no verb here: Я Сардор is “I’m Sardor”.'],
              ),
              build(
                ['Tanishganimdan xursandman', 'Nice to meet you'],
                ['Очень', 'приятно'],
                ['меня', 'пока'],
                [
                  'Очень — juda, приятно — yoqimli: tanishganda shunday deyiladi.',
                  'Очень is “very” and приятно “pleasant”: you say it when you meet somebody.',
                ],
              ),
              input(
                [
                  'Anora universitetda o‘qiydi: **Анора — студент___**. So‘z oxirida nima yetishmaydi? Faqat o‘sha harflarni yoz.',
                  'Anora goes to university. What is missing at the end of **Анора — студент___**? Type only those letters.',
                ],
                ['ка', 'студентка'],
                ['Qiz bola haqida студентка deyiladi, yigit haqida студент.', 'A young woman is a студентка, a young man a студент.'],
              ),
            ],
          ),
          lesson(
            ['Sonlar', 'Numbers'],
            [
              [
                'Birdan o‘ngacha: **один, два, три, четыре, пять, шесть, семь, восемь, девять, десять**. O‘n birdan o‘n to‘qqizgacha sonlar **-надцать** bilan tugaydi: **пятнадцать** — 15. Yigirma — **двадцать**, yuz — **сто**.',
                'From one to ten: **один, два, три, четыре, пять, шесть, семь, восемь, девять, десять**. The numbers from 11 to 19 end in **-надцать**: **пятнадцать** is 15. Twenty is **двадцать**, a hundred **сто**.',
              ],
              [
                'Yigirmadan keyin sonlar o‘zbekchadagidek yonma-yon qo‘yiladi: **двадцать три** — 23. **Один** va **два** otga qarab o‘zgaradi: aka haqida **один брат, два брата**, opa haqida **одна сестра, две сестры** deyiladi.',
                'After twenty you put the numbers side by side: **двадцать три** is 23. One and two change with the word they count: with brothers it’s **один брат, два брата**, with sisters **одна сестра, две сестры**.',
              ],
            ],
            vocabLines(v.one, v.two, v.three, v.four, v.five, v.six, v.seven, v.eight, v.nine, v.ten, v.twenty, v.hundred),
            [
              match(
                [v.one, v.four, v.seven, v.ten],
                [
                  'Семь va десять oxiridagi ь o‘qilmaydi, faqat undoshni yumshatadi.',
                  'The ь at the end of семь and десять is silent and only softens the consonant.',
                ],
              ),
              listen(
                v.nine,
                [v.ten, v.two, v.twenty],
                ['Девять — 9. Десять ham shunga o‘xshaydi, lekin unda «s» eshitiladi.', 'Девять is 9. Десять, 10, is close, but you hear an “s” in it.'],
              ),
              input(
                [
                  'Bozorda **пять** olma va **три** nok olding. Jami nechta meva? Faqat sonni raqam bilan yoz.',
                  'You buy **пять** apples and **три** pears. How many is that? Type only the number.',
                ],
                ['8'],
                ['Пять — 5, три — 3, jami 8: восемь.', 'Пять is 5 and три is 3. Together that makes 8: восемь.'],
              ),
              choice(
                [
                  'Senga 15-avtobus kerak. Haydovchi qaysi raqamni aytsa, avtobusga chiqasan?',
                  'You are waiting for bus 15. Which number should the driver call out?',
                ],
                ['пятнадцать', 'двадцать пять', 'пять', 'пятьдесят'],
                ['Пять va -надцать: пятнадцать, 15. Пятьдесят esa 50.', 'Пять with -надцать makes пятнадцать, 15. Пятьдесят is 50.'],
              ),
              choice(
                [
                  'Shifokor eshigi oldida **двадцать семь** deb chaqirishdi. Qaysi raqam kiradi?',
                  'In the waiting room they call **двадцать семь**. Whose turn is it?',
                ],
                ['27', '17', '72', '12'],
                ['Двадцать — 20, семь — 7: birga 27.', 'Двадцать is 20 and семь is 7: together 27.'],
              ),
              gap(
                ['Madinaning ikkita singlisi bor. Gapni to‘ldir.', 'Madina has two sisters. Complete the sentence.'],
                'У Мадины ___ сестры.',
                ['две', 'два', 'одна', 'один'],
                ['Opa-singil haqida две deyiladi, aka-uka haqida два.', 'With sisters, two is две. With brothers it is два.'],
              ),
            ],
          ),
        ],
      ),
      unit(
        ['Uy va kun', 'Home and the day'],
        [
          lesson(
            ['Mening oilam', 'My family'],
            [
              [
                'Oila — **семья**: **папа, мама, бабушка, дедушка**. O‘zbekchada aka bilan ukaning nomi boshqa-boshqa, ruschada ikkalasi ham **брат**. Opa ham, singil ham **сестра**.',
                'A family is a **семья**: **папа, мама, бабушка, дедушка**. A brother is a **брат** and a sister a **сестра**, whether older or younger.',
              ],
              [
                'Opang yoki singling bo‘lsa, **У меня есть сестра** de. Yo‘q bo‘lsa, **У меня нет** de, shunda otning oxiri o‘zgaradi: **У меня нет сестры, у меня нет брата**. Son bilan **есть** kerak emas: **У меня три брата**.',
                'To say that you have somebody, start with **У меня есть**: **У меня есть сестра**. If you don’t, say **У меня нет**, and the ending changes: **У меня нет сестры, у меня нет брата**. With a number you can leave out **есть**: **У меня три брата**.',
              ],
            ],
            vocabLines(v.family, v.mum, v.dad, v.brother, v.sister, v.grandmother, v.grandfather),
            [
              match(
                [v.mum, v.dad, v.brother, v.sister],
                ['Брат — aka ham, uka ham. Сестра — opa ham, singil ham.', 'Брат is any brother and сестра any sister, older or younger.'],
              ),
              listen(
                v.grandmother,
                [v.grandfather, v.mum, v.family],
                ['Бабушка — buvi. Bobo — дедушка.', 'Бабушка is a grandmother. A grandfather is a дедушка.'],
              ),
              whatMeans(v.family, [v.sister, v.grandfather, v.brother], ['Семья — oila, hamma birga.', 'Семья is the family, all of them together.']),
              build(
                ['Mening ikkita akam bor', 'I have two brothers'],
                ['У', 'меня', 'два', 'брата'],
                ['две', 'я'],
                ['«Menda bor» degan ma’noni У меня beradi, aka-uka esa два bilan sanaladi.', 'Having starts with У меня, and brothers are counted with два.'],
              ),
              truth(
                [
                  'Malika «У меня нет брата» dedi. Demak, suratda uning yonida turgan yigit — akasi emas.',
                  'Malika says «У меня нет брата». So the young man next to her in the photo isn’t her brother.',
                ],
                true,
                ['У меня нет брата — akam ham, ukam ham yo‘q.', 'У меня нет брата means “I don’t have a brother”.'],
              ),
              input(
                ['O‘zbekchada «opa» va «singil», ruschada esa bitta so‘z. Qaysi?', 'What is “sister” in Russian?'],
                ['сестра', 'моя сестра'],
                ['Сестра — opa ham, singil ham.', 'Сестра is a sister, older or younger.'],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
          lesson(
            ['Dasturxon atrofida', 'At the table'],
            [
              [
                'Biror narsa so‘rash uchun nomini ayt va **пожалуйста** qo‘sh: **Чай, пожалуйста**. **-а** bilan tugagan so‘z bunda **-у** oladi: вода — **Воду, пожалуйста**. Choyingga shakar kerak bo‘lmasa, **чай без сахара** de.',
                'To ask for something, name it and add **пожалуйста**: **Чай, пожалуйста**. A word in **-а** then takes **-у**: вода, but **Воду, пожалуйста**. If you don’t want sugar, ask for **чай без сахара**.',
              ],
              [
                'Yemoq — **есть**, ichmoq — **пить**. Hozirgi zamonda: **я ем, ты ешь; я пью, ты пьёшь**. Xohlamoq — **я хочу, ты хочешь**. **Я хочу есть** desang, qorning och, **Я хочу пить** desang, chanqagansan.',
                'To eat is **есть** and to drink **пить**. In the present: **я ем, ты ешь; я пью, ты пьёшь**. To want is **я хочу, ты хочешь**. **Я хочу есть** means that you are hungry, **Я хочу пить** that you are thirsty.',
              ],
            ],
            vocabLines(v.tea, v.water, v.bread, v.pilaf, v.milk, v.apple),
            [
              match([v.tea, v.bread, v.milk, v.apple], ['Чай va choy — bitta so‘z, ikki tilda.', 'Say чай aloud: you may know “chai” from a café.']),
              listen(
                v.pilaf,
                [v.tea, v.bread, v.water],
                ['Плов — osh, ya’ni palov. Oxiridagi в «f» kabi eshitiladi.', 'Плов is pilaf. The в at the end sounds like “f”.'],
              ),
              build(
                ['Shakarsiz choy', 'Tea without sugar'],
                ['Чай', 'без', 'сахара'],
                ['не', 'сахар'],
                ['«-siz» — без, undan keyin сахар so‘zi сахара bo‘ladi.', '“Without” is без, and after it сахар becomes сахара.'],
              ),
              choice(
                ['Oshxonada suv so‘ramoqchisan. Nima deysan?', 'You are in a café and would like some water. What do you say?'],
                ['Воду, пожалуйста.', 'Я пью воду, спасибо.', 'Это вода, извините.', 'Ты хочешь воду?'],
                [
                  'So‘ragan narsangning nomi va пожалуйста yetarli. Я пью воду — «men suv ichyapman».',
                  'The thing and пожалуйста are enough. Я пью воду says that you are drinking water.',
                ],
              ),
              gap(
                ['Do‘sting telefon qildi, sen esa dasturxondasan. Nima qilyapsan?', 'A friend rings while you are having lunch. Tell him what you are doing.'],
                'Я ___ плов.',
                ['ем', 'ешь', 'пью', 'есть'],
                ['Men yeyapman — я ем. Ешь — sen haqingda, пью esa ichimlik haqida.', '“I eat” is я ем. Ешь goes with ты, and пью is for drinks.'],
              ),
              truth(
                ['Temur yugurib keldi va «Я хочу пить» dedi. Unga non kerak.', 'Temur has been running and says «Я хочу пить». He needs some bread.'],
                false,
                [
                  'Пить — ichmoq: u chanqagan, suv kerak. Qorni och bo‘lsa, Я хочу есть derdi.',
                  'Пить is to drink: he is thirsty and needs water. Hungry would be Я хочу есть.',
                ],
              ),
            ],
          ),
          lesson(
            ['Kunlar va soat', 'Days and hours'],
            [
              [
                '**Вчера** — kecha, **сегодня** — bugun, **завтра** — ertaga. Hafta kunlari: **понедельник, вторник, среда, четверг, пятница, суббота, воскресенье**. Ular gap ichida kichik harf bilan yoziladi.',
                '**Вчера** is yesterday, **сегодня** today, **завтра** tomorrow. The days from Monday: **понедельник, вторник, среда, четверг, пятница, суббота, воскресенье**. They take a small letter inside a sentence.',
              ],
              [
                'Vaqtni **Который час?** deb so‘ra. Javobda soat so‘zi songa qarab o‘zgaradi: **час** (1), **два, три, четыре часа**, keyin **пять часов, шесть часов**. «Hozir» — **сейчас**: **Сейчас два часа**.',
                'Ask the time with **Который час?** In the answer the word for the hour changes with the number: **час** (1), **два, три, четыре часа**, then **пять часов, шесть часов**. “Now” is **сейчас**: **Сейчас два часа**.',
              ],
            ],
            vocabLines(v.yesterday, v.today, v.tomorrow, v.monday, v.friday, v.sunday),
            [
              match(
                [v.today, v.tomorrow, v.yesterday, v.friday],
                ['Сегодня so‘zidagi г «v» deb o‘qiladi: «sivódnya».', 'The г in сегодня is read “v”: “sivódnya”.'],
              ),
              listen(v.monday, [v.sunday, v.friday, v.tomorrow], ['Понедельник — dushanba, haftaning boshi.', 'Понедельник is Monday, when the week begins.']),
              choice(
                ['Bugun **суббота**. Ertaga qaysi kun?', 'Today is **суббота**. What day is tomorrow?'],
                ['воскресенье', 'понедельник', 'пятница', 'четверг'],
                ['Суббота — shanba, undan keyin воскресенье, yakshanba keladi.', 'Суббота is Saturday, and воскресенье, Sunday, comes after it.'],
              ),
              build(
                ['Hozir soat uch', 'It’s three o’clock now'],
                ['Сейчас', 'три', 'часа'],
                ['час', 'часов'],
                ['Ikki, uch va to‘rt bilan часа deyiladi. Часов beshdan boshlanadi.', 'Two, three and four take часа. From five on it’s часов.'],
              ),
              truth(
                [
                  'Gap ichida «Ташкент» ham, «Пятница» ham katta harf bilan yoziladi.',
                  'Inside a sentence, both «Ташкент» and «Пятница» take a capital letter.',
                ],
                false,
                [
                  'Ташкент — shahar nomi, u katta harf bilan. Hafta kunlari esa kichik harf bilan: пятница.',
                  'Ташкент is a name and takes a capital. Days of the week don’t: пятница.',
                ],
              ),
              input(
                [
                  'Mehmonlar kecha ketdi, uy jimjit. «Kecha» ruscha nima bo‘ladi?',
                  'Your guests left yesterday, and the house is quiet. What is “yesterday” in Russian?',
                ],
                ['вчера'],
                ['Kecha — вчера, ertaga — завтра.', 'Yesterday is вчера, tomorrow is завтра.'],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
          lesson(
            ['Он, она yoki оно?', 'Он, она or оно?'],
            [
              [
                'Rus tilida har bir otning rodi bor, uni odatda so‘zning oxirgi harfidan bilasan. Undosh bilan tugasa, **он**: дом, стол (stol). **-а, -я** bilan tugasa, **она**: сумка, книга (kitob). **-о, -е** bilan tugasa, **оно**: яблоко, окно (deraza). Ko‘plikda odatda **-ы** yoki **-и** keladi: стол — **столы**. Lekin к, г, х harflaridan keyin **-ы** emas, **-и**: книга — **книги**.',
                'Every Russian noun has a gender, and the last letter usually shows it. A consonant means **он**: дом, стол (a table). **-а, -я** means **она**: сумка, книга (a book). **-о, -е** means **оно**: яблоко, окно (a window). The plural usually ends in **-ы** or **-и**: стол — **столы**. After к, г and х it is **-и**, never **-ы**: книга — **книги**.',
              ],
              [
                '**Это** bilan narsani ko‘rsatasan: **Это мой дом**. Qayerdaligingni **в** bilan ayt: **Я в Ташкенте**. Qayerlik ekaningni esa **из** bilan: **Я из Самарканда**. Shahar nomining oxiri ham o‘zgaradi.',
                'Point at things with **это**: **Это мой дом**, “this is my house”. Say where you are with **в**: **Я в Ташкенте**. Say where you come from with **из**: **Я из Самарканда**. The name of the city changes its ending too.',
              ],
            ],
            'Это моя сумка.\nкнига → книги\nЯ сейчас в Ташкенте.\nБабушка из Самарканда.',
            [
              choice(
                [
                  'Narsang yo‘qoldi, do‘sting: «**Она** здесь!» («U shu yerda!») dedi. U nimani topdi?',
                  'You have lost something, and a friend calls “**Она** здесь!” (“It’s here!”). What has she found?',
                ],
                ['книга', 'стол', 'яблоко', 'дом'],
                [
                  'Книга -а bilan tugaydi, shuning uchun она. Яблоко — оно, стол va дом — он.',
                  'Книга ends in -а, so it is она. Яблоко is оно, and стол and дом are он.',
                ],
              ),
              choice(
                ['**Сумка** — bitta. Do‘kon vitrinasida esa ular ko‘p. Ko‘plikda nima deysan?', 'One bag is a **сумка**. How do you say “bags”?'],
                ['сумки', 'сумкы', 'сумка', 'сумке'],
                ['К harfidan keyin ы yozilmaydi, faqat и: сумки.', 'After к you never write ы, only и: сумки.'],
              ),
              build(
                ['U (yigit) Buxorodan', 'He is from Bukhara'],
                ['Он', 'из', 'Бухары'],
                ['в', 'Бухара'],
                [
                  'Qayerlikligini из bildiradi, undan keyin Бухара so‘zi Бухары bo‘ladi.',
                  'Из says where somebody is from, and after it Бухара becomes Бухары.',
                ],
              ),
              truth(['Море («dengiz») haqida «оно» deyiladi.', 'You call море (“sea”) «оно».'], true, [
                'Море -е bilan tugaydi, bunday otlar — оно.',
                'Море ends in -е, and such nouns are оно.',
              ]),
              gap(
                ['Poyezd Toshkentga keldi. Uydagilarga qayerda ekaningni yoz.', 'Your train has arrived in Tashkent. Text your family where you are.'],
                'Я уже ___ Ташкенте.',
                ['в', 'из', 'на', 'с'],
                ['Qayerda? — в Ташкенте. Из esa qayerdan ekanini bildiradi: из Ташкента.', 'Where? В Ташкенте. Из says where you are from: из Ташкента.'],
              ),
              input(
                [
                  'Bitta stol — **стол**. To‘yga ko‘p stol qo‘yishdi. Ko‘plikda yoz.',
                  'One table is a **стол**. For a wedding you need a lot of them. Type the plural.',
                ],
                ['столы'],
                ['Undosh bilan tugagan so‘zga ko‘plikda odatda -ы qo‘shiladi: столы.', 'Стол ends in a consonant and takes -ы in the plural: столы.'],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
        ],
      ),
      unit(
        ['Shaharda', 'Around town'],
        [
          lesson(
            ['Bu qayerda?', 'Where is it?'],
            [
              [
                'Joyni **где** bilan so‘ra: **Где аптека?** Javob **здесь** («shu yerda») yoki **там** («o‘sha yerda, narida») bo‘lishi mumkin. Shaharda kerak bo‘ladigan joylar: **школа** — maktab, **магазин** — do‘kon, **больница** — kasalxona, **рынок** — bozor.',
                'Ask for a place with **где**: **Где аптека?**, “where is the pharmacy?” The answer may be **здесь** (“here”) or **там** (“over there”). You will also need **школа** (a school), **магазин** (a shop), **больница** (a hospital) and **рынок** (a market).',
              ],
              [
                '«-da» qo‘shimchasi o‘rniga **в** yoki **на** qo‘yiladi, so‘z oxirida esa **-е** keladi: **в школе, в магазине**. Bozor haqida **на** deyiladi: **на рынке**. Больница so‘zi ham **-е** oladi: **в больнице**.',
                'To say where somebody is, use **в** or **на** and the ending **-е**: **в школе, в магазине**. The market takes **на**: **на рынке**. Больница gets its **-е** too: **в больнице**.',
              ],
            ],
            'Где аптека?\nАптека там.\nМама на рынке.\nБрат в школе.',
            [
              match(
                [v.school, v.market, v.pharmacy, v.shop],
                ['Аптека — dori olinadigan joy, ya’ni dorixona.', 'Аптека is where you buy medicine. “Apothecary” is its cousin.'],
              ),
              listen(
                v.hospital,
                [v.pharmacy, v.shop, v.school],
                ['Больница — kasalxona. Dorixona — аптека.', 'Больница is a hospital. A pharmacy is an аптека.'],
              ),
              build(
                ['Dorixona qayerda?', 'Where is the pharmacy?'],
                ['Где', 'аптека'],
                ['аптеку', 'аптеке'],
                [
                  'Savol где bilan boshlanadi, undan keyin joyning nomi o‘zgarmay turadi.',
                  'The question starts with где, and the place keeps its ordinary form.',
                ],
              ),
              choice(
                ['Oying hozir bozorda. Buni qanday aytasan?', 'Your mum is at the market. How do you say that?'],
                ['Мама на рынке.', 'Мама в рынок.', 'Мама из рынка.', 'Мама это рынок.'],
                ['Bozor haqida на deyiladi, oxirida -е: на рынке.', 'The market takes на and the ending -е: на рынке.'],
              ),
              gap(
                ['Sardor darsda o‘tiribdi. Gapni to‘ldir.', 'Sardor is sitting in class. Complete the sentence.'],
                'Сардор ___ школе.',
                ['в', 'на', 'из', 'с'],
                ['Maktabda — в школе. На bozor haqida aytiladi: на рынке.', '“At school” is в школе. На goes with the market: на рынке.'],
              ),
              truth(
                [
                  'Sen «Где магазин?» deb so‘rading, javob: «Там». Demak, hali yurish kerak.',
                  'You ask «Где магазин?», and the answer is «Там». So you still have some way to walk.',
                ],
                true,
                ['Там — o‘sha yerda, narida. Yoningda bo‘lsa, здесь deyishardi.', 'Там means “over there”. If the shop were right here, you would hear здесь.'],
              ),
            ],
          ),
          lesson(
            ['Bozorda va do‘konda', 'At the market and in the shop'],
            [
              [
                'Narxni shunday so‘ra: **Сколько стоит хлеб?** — non qancha turadi? Qimmat bo‘lsa, **дорого** de, arzon bo‘lsa, **дёшево**. **Это очень дорого!** deb savdolashishni boshlaysan. Narx — **цена**, pul — **деньги**.',
                'Ask a price like this: **Сколько стоит хлеб?**, “how much is the bread?” If it costs a lot, say **дорого**, if little, **дёшево**. **Это очень дорого!** is how bargaining starts. A price is a **цена**, and money is **деньги**.',
              ],
              [
                '«Menga kerak» — **мне нужен**. U narsaning rodiga qarab o‘zgaradi: **мне нужен чай** (он), **мне нужна сумка** (она), **мне нужно яблоко** (оно). «Sotib olmoqchiman» — **Я хочу купить**.',
                'For “I need”, say **мне нужен** and match it to the thing: **мне нужен чай** (он), **мне нужна сумка** (она), **мне нужно яблоко** (оно). “I want to buy” is **Я хочу купить**.',
              ],
            ],
            'Сколько стоит эта сумка?\nЭто очень дорого!\nМне нужна вода.\nЯ хочу купить чай.',
            [
              match(
                [v.money, v.price, v.expensive, v.cheap],
                ['Дорого va дёшево — bir-biriga qarama-qarshi juftlik.', 'Дорого and дёшево are a pair of opposites.'],
              ),
              listen(v.price, [v.money, v.cheap, v.expensive], ['Цена — narx. Pul — деньги.', 'Цена is a price. Money is деньги.']),
              build(
                ['Bu juda qimmat', 'That’s very expensive'],
                ['Это', 'очень', 'дорого'],
                ['дёшево', 'сколько'],
                ['Очень — juda, u дорого so‘zidan oldin turadi.', 'Очень, “very”, stands before дорого.'],
              ),
              choice(
                ['Senga bir sumka yoqib qoldi. Narxini qanday so‘raysan?', 'You like a bag at the market. How do you ask the price?'],
                ['Сколько стоит сумка?', 'Где купить сумку?', 'Сколько у вас сумок?', 'Это ваша сумка?'],
                [
                  'Narx Сколько стоит bilan so‘raladi. Сколько у вас сумок — «sizda nechta sumka bor?»',
                  'A price is asked with Сколько стоит. Сколько у вас сумок asks how many bags they have.',
                ],
              ),
              gap(
                ['Yangi kitob kerak. Sotuvchiga nima deysan?', 'You need a new book. What do you tell the shop assistant?'],
                'Мне ___ книга.',
                ['нужна', 'нужен', 'нужно', 'хочу'],
                ['Книга — она, shuning uchun нужна.', 'Книга is она, so it takes нужна.'],
              ),
              input(
                [
                  'Qovun kutganingdan ikki barobar arzon ekan. Ruscha bir so‘z bilan «Arzon ekan!» de.',
                  'The melon costs half of what you expected. Say “It’s cheap!” in Russian, in one word.',
                ],
                ['дёшево', 'недорого'],
                ['Arzon — дёшево. Qimmat bo‘lsa, дорого derding.', 'Cheap is дёшево. For a high price you would say дорого.'],
                ['kirill harflarida', 'in Cyrillic'],
              ),
            ],
          ),
          lesson(
            ['Nima qilyapsan?', 'What are you doing?'],
            [
              [
                'Lug‘atda fe’l odatda **-ть** bilan turadi: **читать** — o‘qimoq. Gapda uning oxiri kim haqida gapirayotganingni bildiradi: **я читаю, ты читаешь, он читает, мы читаем, вы читаете, они читают**. **Работать** va **понимать** ham shunday o‘zgaradi.',
                'In a dictionary most verbs end in **-ть**: **читать**, to read. In a sentence the ending shows who reads: **я читаю, ты читаешь, он читает, мы читаем, вы читаете, они читают**. **Работать** and **понимать** work the same way.',
              ],
              [
                '**Говорить** boshqacharoq: **я говорю, ты говоришь, он говорит, они говорят**. «Ruscha gapirmoq» — **говорить по-русски**. Inkor uchun fe’l oldiga **не** qo‘y: **Я не работаю** — ishlamayman.',
                '**Говорить** has slightly different endings: **я говорю, ты говоришь, он говорит, они говорят**. To speak Russian is **говорить по-русски**. For “not”, put **не** before the verb: **Я не работаю**, “I don’t work”.',
              ],
            ],
            `${vocabLines(v.read, v.work, v.understand, v.speak)}\nЯ немного говорю по-русски.`,
            [
              match(
                [v.read, v.work, v.understand, v.speak],
                ['To‘rttasi ham -ть bilan tugaydi: bu — fe’lning asl shakli.', 'All four end in -ть: that is the base form.'],
              ),
              listen(v.work, [v.read, v.speak, v.understand], ['Работать — ishlamoq. Ish — работа.', 'Работать is to work. The job itself is работа.']),
              build(
                ['Men tushunmayapman', 'I don’t understand'],
                ['Я', 'не', 'понимаю'],
                ['нет', 'понимать'],
                ['Inkor uchun fe’l oldida не turadi, я bilan esa понимаю deyiladi.', 'Не stands before the verb, and with я it is понимаю.'],
              ),
              gap(
                ['Dadang va oying kasalxonada shifokor. Ular haqida ayt.', 'Your parents are doctors. Say where they work.'],
                'Они ___ в больнице.',
                ['работают', 'работаем', 'работает', 'работать'],
                ['Они bilan -ют keladi: работают. Работаем — мы haqida.', 'With они the ending is -ют: работают. Работаем goes with мы.'],
              ),
              choice(
                ['Yangi sinfdoshing ruscha biladimi? Qanday so‘raysan?', 'Does your new classmate speak Russian? How do you ask her?'],
                ['Ты говоришь по-русски?', 'Ты говорю по-русски?', 'Ты говорить по-русски?', 'Ты говорят по-русски?'],
                ['Ты bilan говоришь deyiladi. Говорю — я haqida.', 'With ты the verb is говоришь. Говорю goes with я.'],
              ),
              input(
                [
                  'Sinf bilan ertak o‘qiyapsiz: **Мы чита___ сказку**. Faqat qo‘shimchani yoz.',
                  'Your class is reading a fairy tale: **Мы чита___ сказку**. Type only the ending.',
                ],
                ['ем', 'читаем'],
                ['Мы bilan -ем keladi: мы читаем.', 'With мы the ending is -ем: мы читаем.'],
                ['qo‘shimcha', 'ending'],
              ),
            ],
          ),
          lesson(
            ['Savol beramiz', 'Asking questions'],
            [
              [
                'So‘roq so‘zi odatda gap boshida turadi: **кто** — kim, **что** — nima, **где** — qayerda, **когда** — qachon, **почему** — nega, **сколько** — qancha. Sababni **потому что** bilan ayt: **Потому что сегодня воскресенье**.',
                'A question word usually comes first: **кто** is who, **что** what, **где** where, **когда** when, **почему** why, **сколько** how many. Give a reason with **потому что**: **Потому что сегодня воскресенье**, “because it’s Sunday”.',
              ],
              [
                '«Ha» yoki «yo‘q» deb javob beriladigan savolda so‘zlar joyida qoladi, faqat ovoz ko‘tariladi: **Лола дома.** — **Лола дома?** Yoshni **Сколько тебе лет?** deb so‘raydilar, javob esa **мне** bilan boshlanadi: **Мне двадцать лет**.',
                'For a yes or no question the words stay where they are, and only your voice goes up: **Лола дома.** — **Лола дома?** To ask somebody’s age, say **Сколько тебе лет?** The answer starts with **мне**: **Мне двадцать лет**.',
              ],
            ],
            `Сколько тебе лет?\nПочему ты не в школе?\nПотому что сегодня воскресенье.\n${vocabLines(v.who, v.what, v.where, v.when, v.why, v.howMany)}`,
            [
              match([v.who, v.what, v.where, v.when], ['Что so‘zi «shto» deb o‘qiladi.', 'Что is read “shto”.']),
              listen(
                v.why,
                [v.howMany, v.who, v.when],
                ['Почему — nega. Javobi потому что bilan boshlanadi.', 'Почему is why. Its answer begins with потому что.'],
              ),
              build(
                ['Men o‘n yoshdaman', 'I’m ten years old'],
                ['Мне', 'десять', 'лет'],
                ['я', 'год'],
                ['Yosh haqida я emas, мне deyiladi, десять so‘zidan keyin esa лет keladi.', 'For your age you say мне, not я, and after десять comes лет.'],
              ),
              choice(
                [
                  'Buving hayron: **Почему ты дома?** Qaysi javob sababini aytadi?',
                  'Your grandmother wonders: **Почему ты дома?** Which answer gives the reason?',
                ],
                ['Потому что сегодня воскресенье.', 'Да, я дома, а мама на работе.', 'Мне десять лет, а сестре пять.', 'В пять часов я в магазине.'],
                ['Почему — nega, sabab esa потому что bilan aytiladi.', 'Почему is why, and a reason starts with потому что.'],
              ),
              gap(
                [
                  'Do‘sting albomdagi surat haqida so‘rayapti. Qaysi savol javobga mos keladi?',
                  'A friend points at a photo in your album. Which question fits the answer?',
                ],
                '— ___ это? — Это моя бабушка.',
                ['Кто', 'Что', 'Где', 'Когда'],
                ['Odam haqida кто deb so‘raladi, narsa haqida что.', 'You ask кто about a person and что about a thing.'],
              ),
              truth(
                [
                  '«Папа на рынке» gapini savolga aylantirish uchun so‘zlarning o‘rnini almashtirish shart.',
                  'To turn «Папа на рынке» into a question, you have to change the order of the words.',
                ],
                false,
                ['So‘zlar joyida qoladi, ovozni ko‘tarish kifoya: Папа на рынке?', 'The words stay where they are. Just raise your voice: Папа на рынке?'],
              ),
            ],
          ),
        ],
      ),
    ],
  };
}
