/*
 * Holds the explanatory text of a Python course in Russian, Uzbek and English, and exports it
 * after one call at module load. The text comes at two depths: `easy` explains through everyday
 * pictures such as boxes, trains and buttons, while `deep` covers the same topics with idioms,
 * pitfalls, costs and tooling. Both depths are lists without ids or titles, so an entry is known
 * only by its position. The whole literal goes straight into `transposeOverlay`, and importers
 * receive what that call returns, not the nested shape written here.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Both lists hold 20 entries in the same topic order: index 3 is loops and index 15 is dates in
 * each. Inserting, removing or moving an entry in one list alone pairs later topics with the wrong
 * text. Every entry has two paragraphs per language, matched by position, so edit all three
 * together. Code samples are localised, and their stated results must follow: `[0:2]` gives «ко»
 * from "кот", «no» from "non" and “ca” from "cat". Strings are single-quoted, so apostrophes in
 * the prose are typographic; a straight one would end the literal. Backticks inside are plain
 * characters marking code.
 */
export default transposeOverlay({
  easy: [
    {
      ru: [
        'Python — язык, на котором ты отдаёшь команды компьютеру. Напиши `print("Привет")`, и на экране появится слово «Привет». Не забудь скобки и кавычки с обеих сторон!',
        'Каждую команду пиши с новой строчки: компьютер выполняет их по порядку. А после знака `#` можно оставить комментарий — заметку для людей. Её компьютер пропустит.',
      ],
      uz: [
        'Python — kompyuterga buyruq beradigan til. `print("Salom")` deb yozsang, ekranda «Salom» so‘zi chiqadi. Qavs va ikki tomondagi qo‘shtirnoq esingdan chiqmasin!',
        'Har bir buyruqni yangi qatordan yoz, kompyuter ularni tartib bilan bajaradi. `#` belgisidan keyin esa izoh qoldirsa bo‘ladi. Izoh — odamlar uchun eslatma, kompyuter uni bajarmaydi.',
      ],
      en: [
        'Python is a language for giving orders to a computer. Type `print("Hello")` and the word “Hello” appears on the screen. Don’t forget the brackets and the quotes on both sides!',
        'Start each command on a new line; the computer runs them in order. After a `#` sign you can leave a comment, which is a note for people. The computer never runs your notes.',
      ],
    },
    {
      ru: [
        'Переменная — это коробка с подписью. `coins = 5` кладёт в коробку «coins» число 5. Напишешь потом `coins = 8` — внутри будет 8, а пятёрка пропадёт. Подписывай коробки понятно.',
        'В коробку можно положить целое число, дробное, текст в кавычках или ответ «да» либо «нет»: `True` или `False`. Команда `input()` ждёт ответа с клавиатуры. Это всегда текст, а `int` сделает из него число.',
      ],
      uz: [
        'O‘zgaruvchi — nomi yozilgan quti. `coins = 5` degani: «coins» qutisiga 5 sonini sol. Keyin `coins = 8` deb yozsang, ichida 8 turadi, 5 esa yo‘qoladi. Qutilarga tushunarli nom ber.',
        'Qutiga butun son, kasr son, qo‘shtirnoqdagi matn yoki «ha-yo‘q» javobini solasan: `True` yoki `False`. `input()` klaviaturadan javob kutadi. U doim matn beradi, `int` esa undan son yasaydi.',
      ],
      en: [
        'A variable is a box with a label. `coins = 5` puts the number 5 into the box called “coins”. Write `coins = 8` later, and the box holds 8; the 5 is gone. Give your boxes clear labels.',
        'A box can hold a whole number, a decimal number, some text in quotes, or a yes or no: `True` or `False`. The command `input()` waits for you to type an answer. That is always text, and `int` turns it into a number.',
      ],
    },
    {
      ru: [
        'Развилка: если идёт дождь — берём зонт, иначе — кепку. «Если» пишут `if`, «иначе» — `else`. Между ними бывает `elif`, «иначе если». Программа идёт только по одной дороге.',
        'Два знака `==` спрашивают: «Равны?» Один `=` просто кладёт значение в коробку. Знак `>` — «больше», а `>=` — «больше или столько же». Слово `and` значит «и то и другое сразу».',
      ],
      uz: [
        'Yo‘l ikkiga bo‘lindi: yomg‘ir yog‘sa, soyabon olasan, yog‘masa, shapka kiyasan. «Agar» — `if`, «aks holda» — `else`. Orasida `elif` ham bo‘ladi: «aks holda, agar». Dastur faqat bitta yo‘ldan yuradi.',
        '`==` «tengmi?» deb so‘raydi. Bitta `=` esa qiymatni qutiga soladi. `>` — «katta», `>=` — «katta yoki teng». `and` so‘zi «ikkalasi ham» degani.',
      ],
      en: [
        'You come to a fork in the road: if it rains, take an umbrella; otherwise, take a cap. In Python that is `if` and `else`. Between them you can put `elif`, “or else if”. The program takes only one road.',
        'Two signs, `==`, ask “Are they equal?” A single `=` just puts a value into a box. `>` means “more”, and `>=` means “more or the same”. The word `and` means that both things must be true.',
      ],
    },
    {
      ru: [
        'Цикл — как прыжки на скакалке: одно и то же много раз. `for i in range(3)` повторит команды три раза и будет считать прыжки с нуля: 0, 1, 2.',
        '`while` повторяет команды, пока условие верно. Если оно верно всегда, цикл сам не остановится! А команда `break` выпрыгивает из цикла сразу.',
      ],
      uz: [
        'Sikl arqonda sakrashga o‘xshaydi: bir ish ko‘p marta takrorlanadi. `for i in range(3)` buyruqlarni uch marta bajaradi va noldan sanaydi: 0, 1, 2.',
        'Shart bajarilar ekan, `while` takrorlayveradi. Shart doim bajarilsa, sikl o‘zi to‘xtamaydi! `break` buyrug‘i esa sikldan darrov sakrab chiqadi.',
      ],
      en: [
        'A loop is like skipping with a rope: the same thing, over and over. `for i in range(3)` repeats your commands three times and counts the jumps from zero: 0, 1, 2.',
        '`while` keeps repeating as long as something is true. If it is always true, the loop never stops by itself! The command `break` jumps out of a loop at once.',
      ],
    },
    {
      ru: [
        'Список — это поезд. Вагоны в нём считают с нуля: первый вагон — `pets[0]`, второй — `pets[1]`. Номер вагона называют индексом. Команда `append` прицепляет новый вагон в конец.',
        'Словарь — записная книжка: имя, а рядом значение. `phones["Лола"]` найдёт номер Лолы. Запишешь ей новый номер — старый сотрётся.',
      ],
      uz: [
        'Ro‘yxat — poyezd. Vagonlar noldan sanaladi: birinchi vagon — `pets[0]`, ikkinchisi — `pets[1]`. Vagonning raqami indeks deyiladi. `append` poyezd oxiriga yangi vagon ulaydi.',
        'Lug‘at — yon daftarcha: ism turadi, yonida qiymati. `phones["Lola"]` Lolaning raqamini topadi. Unga yangi raqam yozsang, eskisi o‘chadi.',
      ],
      en: [
        'A list is a train. You count its carriages from zero: the first is `pets[0]`, the second is `pets[1]`. That number is called an index. The command `append` adds a new carriage to the end.',
        'A dictionary is a notebook: a name with something written next to it. `phones["Lola"]` finds Lola’s number. If you write down a new number for her, the old one is gone.',
      ],
    },
    {
      ru: [
        'Функция — кнопка, которая запускает много команд. `def say_hi(name):` создаёт кнопку, `say_hi("Лола")` нажимает на неё. А вместо `name` встанет то, что ты передашь: «Лола».',
        '`return` отдаёт результат, как продавец сдачу: с этим результатом можно считать дальше. `print` только показывает. А если отдавать нечего, получится `None` — «ничего». Звёздочка `*` значит «умножить».',
      ],
      uz: [
        'Funksiya — bir nechta buyruqni bajaradigan tugma. `def say_hi(name):` tugmani yaratadi, `say_hi("Lola")` uni bosadi. `name` o‘rniga esa sen bergan ism tushadi: «Lola».',
        '`return` natijani sotuvchi qaytim bergandek beradi: uni olib, yana hisoblaysan. `print` faqat ko‘rsatadi. Beradigan narsa bo‘lmasa, `None` chiqadi, ya’ni «hech narsa». `*` belgisi ko‘paytiradi.',
      ],
      en: [
        'A function is a button: one press runs several commands. `def say_hi(name):` makes the button, and `say_hi("Lola")` presses it. What you pass, here “Lola”, takes the place of `name`.',
        '`return` hands you a result, like change in a shop: you can take it and go on counting. `print` only shows it. If there is nothing to hand over, you get `None`, which means “nothing”. The star `*` means “times”.',
      ],
    },
    {
      ru: [
        'Строка — буквы, нанизанные, как бусины. `len("кот")` считает их: 3. Номера идут с нуля, и `"кот"[0:2]` берёт буквы 0 и 1: «ко». Метод `upper` даёт новую строку из больших букв, а старая не меняется.',
        'Хочешь вставить в текст значение? Поставь перед кавычками букву `f`, а имя переменной возьми в фигурные скобки: `f"Привет, {name}!"`.',
      ],
      uz: [
        'Matn — ipga terilgan munchoqdek harflar. `len("non")` ularni sanaydi: 3. Sanoq noldan boshlanadi, `"non"[0:2]` 0 va 1-harfni oladi: «no». `upper` katta harfli yangi matn beradi, eskisi o‘zgarmaydi.',
        'Matn ichiga qiymat qo‘shmoqchimisan? Qo‘shtirnoq oldiga `f` harfini qo‘y, o‘zgaruvchi nomini esa jingalak qavsga ol: `f"Salom, {name}!"`.',
      ],
      en: [
        'A string is letters on a thread, like beads. `len("cat")` counts them: 3. Letters are numbered from zero, so `"cat"[0:2]` takes letters 0 and 1: “ca”. `upper` gives you a new string in capitals; the old one doesn’t change.',
        'Want to put a value into your text? Write the letter `f` before the quotes and put the variable in curly brackets: `f"Hello, {name}!"`.',
      ],
    },
    {
      ru: [
        'Ошибки бывают у всех, и Python подсказывает, что случилось. Читай последнюю строчку: `NameError` — незнакомое имя, `ValueError` — значение не подходит, `IndexError` — нет вагона с таким номером.',
        'А `try` и `except` — подушка безопасности. Если команда в `try` ошибётся, сработает `except`, и программа не упадёт. Ошибки нет — подушка не нужна.',
      ],
      uz: [
        'Xato hammada bo‘ladi, Python esa nima bo‘lganini aytadi. Oxirgi qatorni o‘qi: `NameError` — nom notanish, `ValueError` — qiymat to‘g‘ri kelmadi, `IndexError` — bunday raqamli vagon yo‘q.',
        '`try` va `except` — yumshoq yostiq. `try` ichida xato chiqsa, `except` ishlaydi va dastur yiqilmaydi. Xato bo‘lmasa, yostiq ham kerak emas.',
      ],
      en: [
        'Everyone makes mistakes, and Python tells you what went wrong. Read the last line: `NameError` is a name it doesn’t know, `ValueError` is a value that doesn’t fit, `IndexError` is a carriage that isn’t there.',
        '`try` and `except` are a soft cushion. If a command in `try` goes wrong, `except` steps in and your program doesn’t crash. No mistake? Then the cushion isn’t needed.',
      ],
    },
    {
      ru: [
        'Модуль — готовый набор инструментов. Напиши `import random`, и `random.randint(1, 6)` бросит для тебя кубик. Этот набор уже есть в Python.',
        'Корень из 16 найдёт `math.sqrt(16)`: это 4.0, ведь 4 раза по 4 — 16. Возьми из набора один инструмент, `from math import sqrt`, и пиши его без имени набора. Чужие наборы ставит `pip install`.',
      ],
      uz: [
        'Modul — tayyor asboblar qutisi. `import random` deb yozsang, `random.randint(1, 6)` sen uchun kubik tashlaydi. Bu quti Pythonda tayyor turadi.',
        '16 ning ildizini `math.sqrt(16)` topadi: bu 4.0, chunki to‘rt karra to‘rt — 16. Qutidan bitta asbobni olsang, `from math import sqrt`, quti nomini yozmaysan. Begona qutilarni `pip install` o‘rnatadi.',
      ],
      en: [
        'A module is a ready-made toolbox. Write `import random`, and `random.randint(1, 6)` rolls a dice for you. This toolbox comes with Python.',
        '`math.sqrt(16)` finds the square root of 16. It is 4.0, because 4 times 4 is 16. Take a single tool with `from math import sqrt`, and you can leave out the toolbox’s name. For other people’s toolboxes, use `pip install`.',
      ],
    },
    {
      ru: [
        'Файл — тетрадь на диске. `open` открывает её: `"r"` — читать, `"a"` — дописать в конец, `"w"` — начать с чистого листа, и старое сотрётся. А `with` сам закроет тетрадь, когда ты закончишь.',
        'Компьютер хранит буквы числами, и правило для этого называют кодировкой. Бери UTF-8: `encoding="utf-8"`. Тогда не испортятся ни русские буквы, ни узбекские.',
      ],
      uz: [
        'Fayl — diskdagi daftar. `open` uni ochadi: `"r"` — o‘qiysan, `"a"` — oxiriga yozasan, `"w"` — toza varaqdan boshlaysan, eskisi o‘chadi. Ishing tugasa, `with` daftarni o‘zi yopadi.',
        'Kompyuter harflarni son qilib saqlaydi, buning qoidasi kodirovka deyiladi. UTF-8 ni tanla: `encoding="utf-8"`. Shunda o‘zbekcha harflar ham, ruschasi ham buzilmaydi.',
      ],
      en: [
        'A file is a notebook on your disk. `open` opens it: `"r"` to read, `"a"` to add to the end, `"w"` to start on a clean page, which wipes the old text. When you’re done, `with` closes the notebook for you.',
        'A computer stores letters as numbers, and the rule for that is called an encoding. Choose UTF-8: `encoding="utf-8"`. Then Uzbek, Russian and English letters all stay safe.',
      ],
    },
    {
      ru: [
        'JSON — это данные, записанные текстом. Их поймут и люди, и программы. Похоже на словарь, только `True` и `False` пишут с маленькой буквы, а вместо `None` — `null`. Записать можно числа, тексты и списки.',
        'Это как письмо. `json.dumps` кладёт данные в конверт, и получается текст. `json.loads` открывает конверт, и данные снова у тебя.',
      ],
      uz: [
        'JSON — matn qilib yozilgan ma’lumot. Uni odam ham, dastur ham o‘qiydi. Lug‘atga o‘xshaydi, faqat `True` va `False` kichik harf bilan, `None` esa `null` deb yoziladi. Son, matn va ro‘yxat saqlasa bo‘ladi.',
        'Bu xat yozishga o‘xshaydi. `json.dumps` ma’lumotni konvertga soladi, matn chiqadi. `json.loads` konvertni ochadi, ma’lumot yana qo‘lingda.',
      ],
      en: [
        'JSON is data written as text. People can read it, and so can programs. It looks like a dictionary, but `True` and `False` start with a small letter, and `None` is written `null`. You can store numbers, text and lists in it.',
        'It’s like sending a letter. `json.dumps` puts your data into an envelope, and you get text. `json.loads` opens the envelope, and you have your data back.',
      ],
    },
    {
      ru: [
        'Класс — план, по которому можно построить много домов. Каждый дом — это объект. По плану `Learner` появляются ученики: у каждого своё имя, свои очки и метод `learn`, который очки добавляет.',
        'Напишешь `Learner("Лола")` — и родится новый ученик. В этот миг сам срабатывает метод `__init__`. А `self` — это «я»: тот самый ученик, чей метод позвали.',
      ],
      uz: [
        'Klass — uy chizmasi, u bo‘yicha istagancha uy qursa bo‘ladi. Har bir uy — obyekt. `Learner` chizmasidan o‘quvchilar chiqadi: har birining ismi, bali va ball qo‘shadigan `learn` metodi bor.',
        '`Learner("Lola")` deb yozsang, o‘quvchi tug‘iladi. Shu payt `__init__` metodi o‘zi ishlaydi. `self` esa «men» degani: metodi chaqirilgan o‘sha o‘quvchi.',
      ],
      en: [
        'A class is a plan from which you can build many houses. Each house is an object. The plan `Learner` makes learners: each has a name, some points and a method called `learn` that adds points.',
        'Write `Learner("Lola")`, and a learner is born. At that moment the method `__init__` runs by itself. `self` means “me”: the learner whose method you called.',
      ],
    },
    {
      ru: [
        'Представь конвейер: числа едут по одному, и с каждым делают одно и то же. `[n * 2 for n in nums]` удвоит все числа и положит их в новый список. Старый не изменится.',
        'В конце можно поставить контролёра: `if n > 0` пропустит только числа больше нуля. Ещё помогут `sum` — сложить все, `len` — посчитать, сколько их, `max` и `min` — найти самое большое и самое маленькое.',
      ],
      uz: [
        'Konveyerni tasavvur qil: sonlar bittalab keladi, har biri bilan bir xil ish qilinadi. `[n * 2 for n in nums]` hamma sonni ikkiga ko‘paytirib, yangi ro‘yxatga teradi. Eskisi o‘zgarmaydi.',
        'Oxiriga nazoratchi qo‘ysa bo‘ladi: `if n > 0` faqat noldan katta sonni o‘tkazadi. `sum` sonlarni qo‘shadi, `len` nechtaligini sanaydi, `max` eng kattasini, `min` eng kichigini topadi.',
      ],
      en: [
        'Picture an assembly line: numbers come along one by one, and the same thing is done to each. `[n * 2 for n in nums]` doubles them all and puts them into a new list. The old list doesn’t change.',
        'You can put a checker at the end: `if n > 0` lets only numbers above zero pass. There’s more help: `sum` adds numbers up, `len` counts how many there are, and `max` and `min` find the biggest and the smallest.',
      ],
    },
    {
      ru: [
        'Кортеж — коробка, заклеенная скотчем: `treasure = (3, 5)` хранит место клада на карте, и поменять его нельзя. А `x, y = treasure` раздаёт числа по порядку.',
        'Множество — коллекция, где каждая наклейка только одна: `{"кот", "пёс"}`. Номеров у наклеек нет, зато легко узнать, есть ли нужная. Повторы убирает `set`, а `&` находит общее в двух коллекциях.',
      ],
      uz: [
        'Kortej — skotch bilan yopishtirilgan quti: `treasure = (3, 5)` xaritadagi xazina joyini saqlaydi, uni o‘zgartirib bo‘lmaydi. `x, y = treasure` esa sonlarni tartib bilan tarqatadi.',
        'To‘plamda har bir stikerdan bittadan bo‘ladi: `{"it", "ot"}`. Stikerlarning raqami yo‘q, lekin keraklisi bor-yo‘qligini bilish oson. `set` takrorlarni olib tashlaydi, `&` ikki to‘plamdagi umumiysini topadi.',
      ],
      en: [
        'A tuple is a box taped shut: `treasure = (3, 5)` keeps the spot on the map where the treasure is, and nobody can change it. `x, y = treasure` hands the numbers out in order.',
        'A set is a collection with only one of each sticker: `{"cat", "dog"}`. The stickers have no numbers, but it’s easy to see whether the cat is there. `set` drops the repeats, and `&` finds what two collections share.',
      ],
    },
    {
      ru: [
        'Сортировка — как построить ребят по росту. `sorted(nums)` даёт новый список, от меньшего к большему, а старый не меняет. Добавь `reverse=True`, и большие встанут впереди.',
        '`nums.sort()` переставляет сам список. А `key` — линейка, которой меряют: `key=len` меряет длину слов, и короткие встают впереди. Свою линейку делают словом `lambda`.',
      ],
      uz: [
        'Tartiblash — bolalarni bo‘yiga qarab safga tizish. `sorted(nums)` kichikdan kattaga terilgan yangi ro‘yxat beradi, eskisi o‘zgarmaydi. `reverse=True` qo‘shsang, kattalari oldinda turadi.',
        '`nums.sort()` ro‘yxatning o‘zini tartiblaydi. `key` esa o‘lchaydigan chizg‘ich: `key=len` so‘zlarning uzunligini o‘lchaydi, qisqasi oldinda turadi. O‘z chizg‘ichingni `lambda` bilan yasaysan.',
      ],
      en: [
        'Sorting is like lining children up by height. `sorted(nums)` gives you a new list, from smallest to largest, and leaves the old one alone. Add `reverse=True`, and the largest come first.',
        '`nums.sort()` rearranges the list itself. `key` is the ruler you measure with: `key=len` measures how long words are, so short ones come first. You can make a ruler of your own with `lambda`.',
      ],
    },
    {
      ru: [
        'Модуль `datetime` — это календарь. `date(2026, 9, 1)` — листок с датой, на экране он выглядит так: 2026-09-01. Вычти сегодняшний день из следующего дня рождения и узнаешь, сколько осталось ждать.',
        'Неделя — это промежуток, `timedelta(days=7)`, и его можно прибавить к дате. А `strftime` записывает дату текстом: `%d` — это день, `%m` — месяц, `%Y` — год.',
      ],
      uz: [
        '`datetime` moduli — taqvim. `date(2026, 9, 1)` — sana yozilgan varaq, ekranda u 2026-09-01 bo‘lib chiqadi. Keyingi tug‘ilgan kuningdan bugungi kunni ayirsang, necha kun qolganini bilasan.',
        'Bir hafta — muddat, `timedelta(days=7)`, uni sanaga qo‘shsa bo‘ladi. `strftime` esa sanani matn qilib yozadi: `%d` — kun, `%m` — oy, `%Y` — yil.',
      ],
      en: [
        'The `datetime` module is a calendar. `date(2026, 9, 1)` is a page with a date on it, and on the screen it looks like this: 2026-09-01. Take today away from your next birthday to see how many days are left.',
        'A week is a stretch of time, `timedelta(days=7)`, and you can add it to a date. `strftime` writes a date as text: `%d` is the day, `%m` the month and `%Y` the year.',
      ],
    },
    {
      ru: [
        'Звёздочка — это мешок: в `*args` поместится сколько угодно значений. Мешок с двумя звёздочками собирает в словарь значения с именами. А при вызове звёздочка высыпает всё из списка.',
        'Значение по умолчанию — запасное: `name="друг"` выручит, если имя не передали. Только не делай запасным пустой список `[]`: он один на все вызовы, и старые вещи в нём остаются.',
      ],
      uz: [
        'Yulduzcha — xalta: `*args` ichiga istalgancha qiymat sig‘adi. Ikki yulduzchali xalta nomli qiymatlarni lug‘atga yig‘adi. Chaqirganda esa yulduzcha ro‘yxatdagi hamma narsani to‘kib beradi.',
        'Standart qiymat — zaxira: ism berilmasa, `name="do‘stim"` yordam beradi. Faqat bo‘sh ro‘yxatni, ya’ni `[]` ni zaxira qilma: u hamma chaqiruv uchun bitta, ichida eski narsalar qolaveradi.',
      ],
      en: [
        'A star is a bag: `*args` has room for any number of values. A bag with two stars collects values that have names, in a dictionary. In a call, a star does the opposite and tips everything out of a list.',
        'A default value is a spare: `name="friend"` helps out when no name is passed. Just don’t use an empty list, `[]`, as a spare: all calls share the same one, and old things stay in it.',
      ],
    },
    {
      ru: [
        'Заказ стоит больше, чем у тебя есть? Подними тревогу: `raise ValueError`. Такую тревогу называют исключением. Можно придумать и свою, на основе готовой: `class MoneyError(Exception)`.',
        '`try` пробует и на первой же ошибке всё бросает. Тогда работает `except`, а если ошибок не было — `else`. Блок `finally` работает всегда: уходя из дома, ты в любом случае гасишь свет.',
      ],
      uz: [
        'Buyurtma pulingdan qimmatmi? O‘zing bong ur: `raise ValueError`. Bunday ogohlantirish istisno deyiladi. Tayyoridan o‘zingnikini yasasa ham bo‘ladi: `class MoneyError(Exception)`.',
        '`try` ishni boshlaydi, birinchi xatoda esa tashlab ketadi. Shunda `except` ishlaydi, xato chiqmasa — `else`. `finally` doim ishlaydi: nima bo‘lsa ham, uydan chiqayotib chiroqni o‘chirasan.',
      ],
      en: [
        'Does the order cost more than you have? Sound the alarm yourself: `raise ValueError`. Such an alarm is called an exception. You can make your own from the ready-made one: `class MoneyError(Exception)`.',
        '`try` has a go and stops at the first error. Then `except` runs; if there was no error, `else` does. `finally` always runs: whatever happened, you turn off the light when you leave the house.',
      ],
    },
    {
      ru: [
        'Генератор — автомат с конфетами: `next()` нажимает на кнопку, и выпадает одна конфета. Изнутри её отдаёт `yield`, а потом ждёт следующего нажатия. Заранее автомат конфет не готовит.',
        'Раздал все — и пуст, второй раз не раздаст. На лишнее нажатие ответит ошибка `StopIteration`. А цикл `for` сам нажимает на кнопку, пока конфеты не кончатся.',
      ],
      uz: [
        'Generator — konfet avtomati: `next()` tugmani bosadi, bitta konfet tushadi. Uni ichkaridan `yield` beradi va keyingi bosishni kutadi. Avtomat konfetlarni oldindan tayyorlamaydi.',
        'Hammasini berib bo‘lsa, avtomat bo‘sh, ikkinchi marta bermaydi. Yana bossang, `StopIteration` xatosi chiqadi. `for` sikli esa konfet tugaguncha tugmani o‘zi bosadi.',
      ],
      en: [
        'A generator is a sweets machine: `next()` presses the button, and one sweet drops out. Inside, `yield` hands it over and then waits for the next press. The machine makes no sweets in advance.',
        'Once it has given out everything, it is empty for good. Press again, and you get the error `StopIteration`. A `for` loop presses the button for you until the sweets run out.',
      ],
    },
    {
      ru: [
        'Декоратор — подарочная упаковка: снаружи всё новое, а подарок внутри прежний. Обёртка вызывает функцию, а ещё может сделать что-то до неё, после неё или изменить её результат.',
        'Строчка `@loud` над функцией просит: «Оберни её!» Это то же самое, что `greet = loud(greet)`. А функция внутри другой функции помнит её переменные.',
      ],
      uz: [
        'Dekorator sovg‘ani chiroyli o‘raydi: tashqarisi yangi, ichidagi sovg‘a esa o‘sha. O‘rovchi funksiya asl funksiyani chaqiradi, undan oldin yoki keyin biror ish qiladi yoki natijasini o‘zgartiradi.',
        'Funksiya ustidagi `@loud` qatori «uni o‘ra!» deydi. Bu `greet = loud(greet)` bilan bir xil. Funksiya ichidagi funksiya esa tashqarisidagi o‘zgaruvchilarni eslab qoladi.',
      ],
      en: [
        'A decorator is gift wrap: the outside is new, but the present inside is the same. The wrapper calls the function, and it can also do something before or after, or change the result.',
        'The line `@loud` above a function says “Wrap it!” It means the same as `greet = loud(greet)`. And a function inside another function remembers the outer one’s variables.',
      ],
    },
  ],
  deep: [
    {
      ru: [
        'Python — интерпретируемый язык с динамической типизацией: код превращается в байт-код и сразу выполняется, а тип есть у значения, но не у имени. Принципы языка покажет `import this`. Оформление описано в PEP 8: отступ в четыре пробела, имена вида `total_price`. Отступы и переносы строк приведёт в порядок `ruff format`, имена он не меняет.',
        'Блоки задаются отступами, поэтому не смешивайте пробелы и табуляцию: программа остановится с `TabError`. Для каждого проекта заводите своё окружение: `python -m venv .venv`. Тогда пакеты разных проектов не помешают друг другу.',
      ],
      uz: [
        'Python — interpretator bilan ishlaydigan, turlari dinamik til: kod baytkodga aylanadi va darrov bajariladi, tur esa nomga emas, qiymatga tegishli. Tilning tamoyillarini `import this` ko‘rsatadi. Yozish qoidalari PEP 8 da: to‘rtta bo‘sh joy va `total_price` kabi nomlar. Bo‘sh joy va qatorlarni `ruff format` tartibga soladi, nomlarga tegmaydi.',
        'Bloklar qator boshidagi bo‘sh joy bilan belgilanadi, shuning uchun uni tab bilan aralashtirmang: dastur `TabError` bilan to‘xtaydi. Har bir loyihaga alohida muhit oching: `python -m venv .venv`. Shunda loyihalarning paketlari bir-biriga xalaqit bermaydi.',
      ],
      en: [
        'Python is interpreted and dynamically typed: code is turned into bytecode and run at once, and types belong to values, not to names. `import this` shows the language’s principles. PEP 8 is its style guide: indent by four spaces and write names like `total_price`. `ruff format` tidies the layout to match, but leaves names alone.',
        'Indentation makes the blocks, so never mix spaces and tabs: the program stops with a `TabError`. Give every project an environment of its own with `python -m venv .venv`. That way the packages of one project can’t break another.',
      ],
    },
    {
      ru: [
        'Переменная — это ссылка на объект. После `b = a` оба имени ведут к одному объекту. Если это список, `b.append(1)` изменит его «для обоих». Независимую копию даст `a.copy()`. Числа и строки неизменяемы, с ними такого не бывает.',
        'Тип значения покажет `type(x)`, а приводят его явно: `"5" + 1` — ошибка, `int("5") + 1` — нет. Дробные числа неточны: `0.1 + 0.2` не равно `0.3`. Деньги считайте в `Decimal` или в целых тийинах. Переменные называют `user_name`, константы — `MAX_SIZE`.',
      ],
      uz: [
        'O‘zgaruvchi — obyektga havola. `b = a` dan keyin ikkala nom bitta obyektni ko‘rsatadi. U ro‘yxat bo‘lsa, `b.append(1)` uni «ikkalasi uchun» o‘zgartiradi. Alohida nusxani `a.copy()` beradi. Son va matn o‘zgarmaydi, ular bilan bunday bo‘lmaydi.',
        'Qiymatning turini `type(x)` ko‘rsatadi, uni o‘zingiz aylantirasiz: `"5" + 1` xato beradi, `int("5") + 1` esa yo‘q. Kasr sonlar aniq emas: `0.1 + 0.2` natijasi `0.3` ga teng chiqmaydi. Pulni `Decimal` bilan yoki butun tiyinda hisoblang. O‘zgaruvchi `user_name`, o‘zgarmas qiymat `MAX_SIZE` kabi yoziladi.',
      ],
      en: [
        'A variable is a reference to an object. After `b = a` both names point to the same object. If it’s a list, `b.append(1)` changes it “for both”. For a separate copy, use `a.copy()`. Numbers and strings are immutable, so this can’t happen to them.',
        '`type(x)` tells you a value’s type, but converting it is up to you: `"5" + 1` is an error, `int("5") + 1` isn’t. Floats are inexact: `0.1 + 0.2` doesn’t equal `0.3`. Keep money in `Decimal` or in whole tiyin. Write variables like `user_name` and constants like `MAX_SIZE`.',
      ],
    },
    {
      ru: [
        'Ложью считаются `False`, `None`, ноль и всё пустое: `""`, `[]`, `{}`. Поэтому вместо `len(items) > 0` пишут просто `if items:`. Сравнения можно сцеплять: `0 <= x < 10`. Короткий выбор помещается в выражение: `"да" if ok else "нет"`.',
        'На None проверяйте через `is None`: так сравнивается сам объект. `and` и `or` ленивы: в `user and user.name` правая часть не вычисляется, если слева ложь. С версии 3.10 разобрать значение по образцу помогает `match`.',
      ],
      uz: [
        '`False`, `None`, nol va hamma bo‘sh narsa yolg‘on hisoblanadi: `""`, `[]`, `{}`. Shuning uchun `len(items) > 0` o‘rniga `if items:` deb yoziladi. Solishtirishlarni ulasa bo‘ladi: `0 <= x < 10`. Qisqa tanlov bitta ifodaga sig‘adi: `"ha" if ok else "yo‘q"`.',
        'Qiymat None ekanini `is None` bilan tekshiring: shunda obyektning o‘zi solishtiriladi. `and` va `or` ortiqcha ish qilmaydi: `user and user.name` ichida chap tomon yolg‘on bo‘lsa, o‘ng tomon hisoblanmaydi. 3.10 versiyadan beri qiymatni namunaga qarab ajratadigan `match` bor.',
      ],
      en: [
        '`False`, `None`, zero and anything empty count as false: `""`, `[]`, `{}`. So instead of `len(items) > 0` people write `if items:`. Comparisons can be chained: `0 <= x < 10`. A short choice fits into an expression: `"yes" if ok else "no"`.',
        'Test for the null value with `is None`, which checks the object itself. `and` and `or` are lazy: in `user and user.name` the right side isn’t evaluated if the left one is false. Since version 3.10, `match` compares a value with patterns.',
      ],
    },
    {
      ru: [
        '`for` перебирает любой итерируемый объект, поэтому индексы нужны редко. Номер вместе со значением даёт `enumerate(items)`, пары из двух списков — `zip(names, scores)`. Цикл, который только собирает список, заменяют включением: `[x * 2 for x in items]`.',
        'Не меняйте список, по которому идёте: часть элементов пропустится. Перебирайте копию, `items[:]`, или собирайте новый. Блок `else` после цикла работает, если не было `break`: удобно для поиска. Меню обычно строят на `while True` с выходом внутри.',
      ],
      uz: [
        '`for` har qanday iterable obyektni aylanib chiqadi, indeks kamdan-kam kerak bo‘ladi. Qiymatni raqami bilan `enumerate(items)` beradi, ikki ro‘yxatdan juftlarni `zip(names, scores)` yasaydi. Faqat ro‘yxat yig‘adigan sikl o‘rniga comprehension yoziladi: `[x * 2 for x in items]`.',
        'Aylanib chiqayotgan ro‘yxatingizni o‘zgartirmang: sikl ba’zi elementlarni o‘tkazib yuboradi. Nusxasini, ya’ni `items[:]` ni aylanib chiqing yoki yangisini tuzing. Sikldan keyingi `else` bloki `break` ishlamagan bo‘lsa bajariladi, bu qidiruvda qulay. Menyu odatda `while True` bilan yoziladi, chiqish buyrug‘i esa sikl ichida turadi.',
      ],
      en: [
        '`for` works on any iterable, so you rarely need indexes. `enumerate(items)` gives you each value with its number, and `zip(names, scores)` pairs up two lists. A loop that only builds a list is better as a comprehension: `[x * 2 for x in items]`.',
        'Never change the list you are looping over, or some items will be skipped. Loop over a copy, `items[:]`, or build a new list. An `else` after a loop runs if there was no `break`, which suits searches. Menus are usually a `while True` with an exit inside.',
      ],
    },
    {
      ru: [
        'Взять элемент списка по индексу или добавить в конец — O(1), найти значение или вставить в начало — O(n). Поиск в `dict` и `set` в среднем O(1), поэтому для частых проверок `x in items` берите множество. `items.copy()` копирует верхний уровень, `copy.deepcopy()` — всё.',
        'Ключ словаря должен быть хешируемым: строка, число, кортеж из них. `d.get("xp", 0)` не упадёт, если ключа нет, `d.items()` даёт пары. С версии 3.7 словарь помнит порядок вставки. Считать повторы удобно через `Counter`, группировать — через `defaultdict`.',
      ],
      uz: [
        'Ro‘yxatda elementni indeks bilan olish yoki oxiriga qo‘shish — O(1), qiymatni qidirish yoki boshiga qo‘yish — O(n). `dict` va `set` ichida qidiruv o‘rtacha O(1), shuning uchun `x in items` tez-tez kerak bo‘lsa, to‘plam oling. `items.copy()` faqat ustki qatlamni, `copy.deepcopy()` hammasini nusxalaydi.',
        'Lug‘at kaliti hashlanadigan qiymat bo‘ladi: matn, son yoki ulardan tuzilgan kortej. Kalit bo‘lmasa ham, `d.get("xp", 0)` xato bermaydi, `d.items()` juftlarni beradi. 3.7 versiyadan beri lug‘at qo‘shilgan tartibni saqlaydi. Takrorni `Counter` sanaydi, guruhlash uchun `defaultdict` bor.',
      ],
      en: [
        'Appending to a list or getting an item by index is O(1); finding a value or inserting at the front is O(n). Lookups in a `dict` or a `set` are O(1) on average, so if you often check `x in items`, use a set. `items.copy()` copies the top level, `copy.deepcopy()` everything.',
        'Dictionary keys must be hashable: strings, numbers, or tuples of them. `d.get("xp", 0)` is safe when a key is missing, and `d.items()` gives pairs. Since version 3.7, dictionaries keep insertion order. Count repeats with `Counter`; group with `defaultdict`.',
      ],
    },
    {
      ru: [
        'Значение по умолчанию вычисляется один раз, вместе с `def`, поэтому вместо `items=[]` пишите `items=None`. Аргументы передают по месту или по имени, остальные собирают `*args` и `**kwargs`. Подсказки типов, `def area(w: int) -> int`, при запуске не проверяются.',
        'Хорошая функция делает одно дело, понятно названа и описана в docstring: его покажет `help()`. Чистая функция зависит только от аргументов, её легко проверить. Python ищет имя по порядку: в самой функции, во внешней, в модуле, среди встроенных. Слово `global` — повод перестроить код.',
      ],
      uz: [
        'Standart qiymat bir marta, `def` bajarilganda hisoblanadi, shuning uchun `items=[]` o‘rniga `items=None` yozing. Argumentlar o‘rni yoki nomi bilan beriladi, qolganini `*args` va `**kwargs` yig‘adi. Tur izohlari, masalan, `def area(w: int) -> int`, dastur ishlaganda tekshirilmaydi.',
        'Yaxshi funksiya bitta ish qiladi, nomi tushunarli, izohi docstringda: uni `help()` ko‘rsatadi. Sof funksiya faqat argumentlariga bog‘liq, uni tekshirish oson. Python nomni tartib bilan qidiradi: funksiyaning o‘zida, tashqi funksiyada, modulda, tayyor nomlar orasida. `global` so‘zi ko‘rinsa, kodni qayta o‘ylab ko‘ring.',
      ],
      en: [
        'Defaults are evaluated once, when `def` runs, so write `items=None` instead of `items=[]`. Arguments are passed by position or by name; `*args` and `**kwargs` collect the rest. Type hints such as `def area(w: int) -> int` aren’t checked at run time.',
        'A good function does one job and has a clear name and a docstring, which `help()` shows. A pure one depends only on its arguments and is easy to test. Python looks names up in order: local, enclosing, global, built-in. If you reach for `global`, the design probably needs another look.',
      ],
    },
    {
      ru: [
        'Строка — последовательность символов Unicode. После двоеточия в f-строке задают формат: `f"{price:,.2f}"` разделит тысячи и оставит два знака после точки, а `f"{total=}"` покажет и имя, и значение. Много кусков соединяйте через `"".join(parts)`, а не сложением в цикле.',
        'Текст разбирают `split()` и модуль `re`, а без учёта регистра сравнивают через `casefold()`. Никогда не собирайте SQL из f-строк: чужой ввод станет частью запроса. Передавайте значения отдельно: `db.execute("SELECT name FROM users WHERE id = ?", (user_id,))`.',
      ],
      uz: [
        'Matn — Unicode belgilar ketma-ketligi. f-string ichida ikki nuqtadan keyin format yoziladi: `f"{price:,.2f}"` mingliklarni ajratadi va ikkita kasr xonani qoldiradi, `f"{total=}"` esa nomni ham, qiymatni ham ko‘rsatadi. Ko‘p bo‘lakni siklda qo‘shmang, `"".join(parts)` bilan birlashtiring.',
        'Matnni `split()` va `re` moduli bo‘laklaydi, katta-kichik harfni hisobga olmasdan `casefold()` bilan solishtirasiz. SQL so‘rovni hech qachon f-string bilan yasamang: birov yozgan matn so‘rovning bir qismiga aylanadi. Qiymatni alohida bering: `db.execute("SELECT name FROM users WHERE id = ?", (user_id,))`.',
      ],
      en: [
        'A string is a sequence of Unicode characters. In an f-string the format follows a colon: `f"{price:,.2f}"` separates thousands and keeps two decimals, and `f"{total=}"` shows the name with the value. Join many parts with `"".join(parts)` instead of adding them in a loop.',
        'Take text apart with `split()` and the `re` module; ignore case with `casefold()`. Never build SQL from f-strings: a user’s input would become part of the query. Pass values separately: `db.execute("SELECT name FROM users WHERE id = ?", (user_id,))`.',
      ],
    },
    {
      ru: [
        'Исключения образуют иерархию, и `except Exception` ловит почти все. Называйте конкретный тип, а в `try` оставляйте только опасную строчку. Код на случай успеха пишите в `else`, уборку — в `finally`. Меняя тип ошибки, сохраните причину: `raise AppError() from err`.',
        'В Python принято сначала пробовать, а потом разбираться с ошибкой. Но не глотайте её молча: после `except: pass` поломку не найти. `logging.exception("Сбой")` запишет ошибку вместе с трассировкой, а `breakpoint()` откроет отладчик прямо в нужном месте.',
      ],
      uz: [
        'Istisnolar daraxt bo‘lib turadi, `except Exception` deyarli hammasini ushlaydi. Aniq turini yozing, `try` ichida faqat xavfli qatorni qoldiring. Ish yurishsa, davomi `else` da, yig‘ishtirish `finally` da turadi. Xato turini almashtirsangiz, sababini saqlang: `raise AppError() from err`.',
        'Pythonda avval urinib ko‘riladi, xato chiqsa, keyin hal qilinadi. Lekin xatoni jimgina yutib yubormang: `except: pass` dan keyin nosozlikni topolmaysiz. `logging.exception("Xato")` xatoni izi bilan yozib qo‘yadi, `breakpoint()` esa kerakli joyda debuggerni ochadi.',
      ],
      en: [
        'Exceptions form a hierarchy, and `except Exception` catches nearly all of them. Name a specific type and keep only the risky line in `try`. Success goes into `else`, cleaning up into `finally`. When you change the type, keep the cause: `raise AppError() from err`.',
        'Python’s habit is to try first and handle the failure afterwards. But never swallow errors silently: `except: pass` makes faults impossible to find. `logging.exception("Failed")` records the error with its traceback, and `breakpoint()` opens the debugger on the spot.',
      ],
    },
    {
      ru: [
        'Модуль — это файл, пакет — папка с модулями. Python ищет их по списку `sys.path`, и папка вашей программы стоит там первой. Поэтому ваш файл `random.py` заслонит стандартный модуль. Код под `if __name__ == "__main__":` работает при запуске, но не при импорте.',
        'Ставьте пакеты в окружение проекта (`python -m venv .venv`) и закрепляйте версии в `requirements.txt`. Проверяйте имя перед `pip install`: злоумышленники выкладывают пакеты с похожими названиями. И сначала ищите в стандартной библиотеке: нужное часто уже есть.',
      ],
      uz: [
        'Modul — fayl, paket — modullar turgan papka. Python ularni `sys.path` ro‘yxatidan qidiradi, dasturingiz papkasi u yerda birinchi turadi. Shuning uchun o‘zingiz yozgan `random.py` standart modulni to‘sib qo‘yadi. `if __name__ == "__main__":` ostidagi kod faylni ishga tushirganda bajariladi, import qilganda esa yo‘q.',
        'Paketlarni loyiha muhitiga o‘rnating (`python -m venv .venv`), versiyalarini `requirements.txt` da belgilab qo‘ying. `pip install` dan oldin nomni tekshiring: firibgarlar o‘xshash nomli paketlar chiqaradi. Avval standart kutubxonadan qidiring, keragi ko‘pincha o‘sha yerda bor.',
      ],
      en: [
        'A module is a file; a package is a folder of modules. Python looks through `sys.path`, and your program’s folder comes first. So a file of yours called `random.py` hides the standard module. Code under `if __name__ == "__main__":` runs when you start the file, not when you import it.',
        'Install packages into the project’s environment (`python -m venv .venv`) and pin versions in `requirements.txt`. Check the spelling before `pip install`: attackers publish packages with similar names. And try the standard library first, as it often has what you need.',
      ],
    },
    {
      ru: [
        '`Path("data") / "notes.txt"` работает в любой системе, а `read_text()` и `write_text()` читают и пишут файл одной строчкой. Есть ли он, скажет `exists()`. Большие файлы перебирайте построчно: `for line in file`. Режим `"x"` создаст файл, только если его ещё нет, `"rb"` читает байты.',
        'Важные данные сначала пишите во временный файл, потом заменяйте старый через `os.replace()`: сбой не оставит файл недописанным. Имя файла от пользователя проверяйте: `../../` уведёт за пределы вашей папки. Таблицы читает модуль `csv`, файлы настроек — `tomllib`.',
      ],
      uz: [
        '`Path("data") / "notes.txt"` har qanday tizimda ishlaydi, `read_text()` va `write_text()` faylni bir qatorda o‘qiydi va yozadi. Fayl bor-yo‘qligini `exists()` aytadi. Katta faylni qatorma-qator o‘qing: `for line in file`. `"x"` rejimi fayl hali yo‘q bo‘lsagina uni yaratadi, `"rb"` baytlarni o‘qiydi.',
        'Muhim ma’lumotni avval vaqtinchalik faylga yozing, keyin eskisini `os.replace()` bilan almashtiring: uzilish bo‘lsa, chala fayl qolmaydi. Foydalanuvchi bergan fayl nomini tekshiring: `../../` papkangizdan tashqariga olib chiqadi. Jadvalni `csv` moduli, sozlama fayllarini `tomllib` o‘qiydi.',
      ],
      en: [
        '`Path("data") / "notes.txt"` works on every system, and `read_text()` and `write_text()` read or write a whole file at once. `exists()` tells you whether it is there. Go through big files line by line: `for line in file`. Mode `"x"` creates a file only if it doesn’t exist yet; `"rb"` reads bytes.',
        'Write important data to a temporary file first, then swap it in with `os.replace()`: a crash won’t leave half a file. Check file names that come from users: `../../` leads out of your folder. Use `csv` for tables and `tomllib` for settings files.',
      ],
    },
    {
      ru: [
        '`json.dumps(data, ensure_ascii=False, indent=2)` оставит русские буквы читаемыми и добавит отступы. Типов в JSON мало: `date`, `Decimal` и `set` переводите сами, дату — через `isoformat()`. Ключи всегда становятся строками: `{1: "a"}` вернётся как `{"1": "a"}`.',
        'Не открывайте чужие данные модулем `pickle`: при загрузке он может выполнить любой код. JSON кода не выполняет, но и его проверяйте: все ли поля на месте и те ли у них типы. Это умеют `jsonschema` и `pydantic`. В потоках данных каждый объект пишут с новой строчки.',
      ],
      uz: [
        '`json.dumps(data, ensure_ascii=False, indent=2)` lotincha bo‘lmagan harflarni o‘qiladigan qilib qoldiradi va qatorlarni ichkariga suradi. JSON’da turlar kam: `date`, `Decimal` va `set` ni o‘zingiz aylantirasiz, sanani — `isoformat()` bilan. Kalitlar doim matnga aylanadi: `{1: "a"}` qaytib `{"1": "a"}` bo‘ladi.',
        'Begona ma’lumotni `pickle` bilan ochmang: u yuklanayotganda istalgan kodni bajarib yuborishi mumkin. JSON kod bajarmaydi, lekin uni ham tekshiring: hamma maydon bormi, turlari to‘g‘rimi? Buni `jsonschema` va `pydantic` qiladi. Oqim ma’lumotida har qatorga bitta obyekt yoziladi.',
      ],
      en: [
        '`json.dumps(data, ensure_ascii=False, indent=2)` keeps non-Latin letters readable and indents the text. JSON has few types: convert `date`, `Decimal` and `set` yourself; for a date, use `isoformat()`. Keys always become strings: `{1: "a"}` comes back as `{"1": "a"}`.',
        'Never open untrusted data with `pickle`: loading it can run any code. JSON runs nothing, but check it too: are all the fields there, and are their types right? `jsonschema` and `pydantic` do this for you. For streams, write one object per line.',
      ],
    },
    {
      ru: [
        'Атрибут класса общий для всех объектов, а `self.name` у каждого свой. Поэтому список, созданный прямо в теле класса, окажется общим. ООП держится на инкапсуляции, наследовании и полиморфизме, но чаще удобнее композиция: объект хранит другой объект, а не наследует от него.',
        '`__repr__` даёт понятный вывод объекта, `__eq__` — сравнение; оба метода напишет за вас `@dataclass`. С `@property` вы добавите проверку, а обращение `user.age` останется прежним. Не увлекайтесь: если у класса один метод и нет своих данных, хватит функции.',
      ],
      uz: [
        'Klass atributi hamma obyektga umumiy, `self.name` esa har birida o‘ziniki. Shuning uchun klass tanasida yaratilgan ro‘yxat ham umumiy bo‘lib qoladi. OOP inkapsulyatsiya, meros va polimorfizmga tayanadi, lekin ko‘pincha kompozitsiya qulay: obyekt boshqasidan meros olmaydi, uni ichida saqlaydi.',
        '`__repr__` obyektni tushunarli qilib chiqaradi, `__eq__` solishtiradi, ikkalasini ham `@dataclass` o‘zi yozib beradi. `@property` bilan tekshiruv qo‘shasiz, `user.age` deb murojaat qilish esa o‘zgarmaydi. Berilib ketmang: klassda bitta metod bo‘lib, o‘z ma’lumoti bo‘lmasa, funksiya yetadi.',
      ],
      en: [
        'A class attribute is shared by all objects, while `self.name` belongs to one. So a list created in the class body is shared as well. OOP rests on encapsulation, inheritance and polymorphism, but composition is often simpler: an object holds another one instead of inheriting.',
        '`__repr__` gives an object readable output and `__eq__` compares it; `@dataclass` writes both for you. With `@property` you can add a check and still write `user.age`. Don’t overdo it: a class with one method and no data of its own should be a function.',
      ],
    },
    {
      ru: [
        'Включение сразу строит весь список в памяти. Если нужен только итог, хватит генераторного выражения: `sum(n ** 2 for n in nums)` берёт числа по одному, а `any()` и `all()` остановятся, как только ответ ясен. Так же собирают словари, `{u.id: u for u in users}`, и множества, `{w.lower() for w in words}`.',
        'Знайте меру: один `for` и одно `if`. Два вложенных цикла понятнее записать обычным способом. И не вызывайте во включении `print()` или `append()`: оно нужно ради готового списка, а для действий есть простой цикл.',
      ],
      uz: [
        'Comprehension butun ro‘yxatni bir yo‘la xotirada tuzadi. Faqat yakuniy natija kerak bo‘lsa, generator ifoda yetadi: `sum(n ** 2 for n in nums)` sonlarni bittalab oladi, `any()` va `all()` esa javob aniq bo‘lishi bilan to‘xtaydi. Lug‘at ham shunday tuziladi, `{u.id: u for u in users}`, to‘plam ham: `{w.lower() for w in words}`.',
        'Me’yorni biling: bitta `for` va bitta `if`. Ichma-ich ikki siklni oddiy usulda yozsangiz, tushunarliroq bo‘ladi. Ichida `print()` yoki `append()` ham chaqirmang: comprehension tayyor ro‘yxat uchun kerak, boshqa ishlarni oddiy sikl qiladi.',
      ],
      en: [
        'A comprehension builds the whole list in memory. If you only need the total, a generator expression will do: `sum(n ** 2 for n in nums)` takes one number at a time, and `any()` and `all()` stop as soon as the answer is clear. Dictionaries work the same way, `{u.id: u for u in users}`, and so do sets, `{w.lower() for w in words}`.',
        'Keep it modest: one `for` and one `if`. Two nested loops read better written out in full. And don’t call `print()` or `append()` inside: a comprehension is there to give you a list, and a plain loop is there for actions.',
      ],
    },
    {
      ru: [
        'Кортеж из неизменяемых значений хешируется и годится в ключи: `km[("Ташкент", "Самарканд")] = 300`. Со списком вместо кортежа будет `TypeError`. Если полей несколько, дайте им имена через `NamedTuple`: `point.x` понятнее, чем `point[0]`.',
        'Множество устроено как хеш-таблица: проверка `x in tags` в среднем занимает O(1), но порядок не сохраняется. Убрать повторы и не потерять порядок поможет `list(dict.fromkeys(tags))`. Если множество само должно стать ключом, берите `frozenset`.',
      ],
      uz: [
        'O‘zgarmas qiymatlardan tuzilgan kortej hashlanadi va kalitga yaraydi: `km[("Toshkent", "Samarqand")] = 300`. Kortej o‘rniga ro‘yxat qo‘ysangiz, `TypeError` chiqadi. Maydon ko‘p bo‘lsa, `NamedTuple` bilan nom bering: `point.x` yozuvi `point[0]` dan tushunarliroq.',
        'To‘plam hash-jadval kabi ishlaydi: `x in tags` tekshiruvi o‘rtacha O(1), lekin tartib saqlanmaydi. Takrorni olib tashlab, tartibni saqlamoqchi bo‘lsangiz, `list(dict.fromkeys(tags))` yordam beradi. To‘plamning o‘zi kalit bo‘lishi kerak bo‘lsa, `frozenset` oling.',
      ],
      en: [
        'A tuple of immutable values is hashable, so it can be a key: `km[("Tashkent", "Samarkand")] = 300`. A list in its place gives a `TypeError`. If there are several fields, name them with `NamedTuple`: `point.x` says more than `point[0]`.',
        'A set is a hash table: checking `x in tags` is O(1) on average, but order isn’t kept. To drop repeats and keep the order, use `list(dict.fromkeys(tags))`. If a set has to be a key itself, use `frozenset`.',
      ],
    },
    {
      ru: [
        'Сортировка устойчива: равные элементы сохраняют порядок. Несколько признаков задают кортежем: `key=lambda u: (-u["xp"], u["name"])` ставит вперёд тех, у кого больше очков, а при равенстве смотрит на имя. Вместо простых `lambda` есть `itemgetter("xp")` и `attrgetter("xp")` из `operator`.',
        'Строки сравниваются по кодам символов, поэтому `"Z" < "a"`, а «ё» стоит после «я». Чтобы регистр не мешал, берите `key=str.casefold`. По правилам алфавита сортирует `key=locale.strxfrm`, но сначала задайте язык через `locale.setlocale()`. Нужна только первая десятка — возьмите `heapq.nlargest(10, scores)`.',
      ],
      uz: [
        'Tartiblash barqaror: teng elementlar o‘z tartibida qoladi. Bir nechta mezon kortej bilan beriladi: `key=lambda u: (-u["xp"], u["name"])` bali ko‘pini oldinga qo‘yadi, teng bo‘lsa, ismga qaraydi. Oddiy `lambda` o‘rniga `operator` dagi `itemgetter("xp")` va `attrgetter("xp")` bor.',
        'Matnlar belgi kodi bo‘yicha solishtiriladi, shuning uchun `"Z" < "a"`, «o‘» bilan boshlangan so‘z esa alifbodagi o‘rnida turmaydi. Katta-kichik harf xalaqit bermasin desangiz, `key=str.casefold` yozing. Alifbo qoidasi bilan `key=locale.strxfrm` tartiblaydi, avval tilni `locale.setlocale()` bilan tanlang. Faqat eng katta o‘ntasi kerak bo‘lsa, `heapq.nlargest(10, scores)` bor.',
      ],
      en: [
        'Sorting is stable: equal items keep their order. Use a tuple for several criteria: `key=lambda u: (-u["xp"], u["name"])` puts more points first and settles ties by name. Instead of a simple `lambda`, take `itemgetter("xp")` or `attrgetter("xp")` from `operator`.',
        'Strings are compared by character code, so `"Z" < "a"`, and “é” comes after “z”. To ignore case, use `key=str.casefold`. To follow a language’s alphabet, use `key=locale.strxfrm`, but choose the language with `locale.setlocale()` first. For just the top ten, use `heapq.nlargest(10, scores)`.',
      ],
    },
    {
      ru: [
        '`datetime.now()` не знает часового пояса, а `datetime.now(ZoneInfo("Asia/Tashkent"))` знает. Сравнить их знаком < или > нельзя: будет `TypeError`. Храните время в UTC, `datetime.now(timezone.utc)`, а показывайте в поясе пользователя через `astimezone()`.',
        'Для обмена берите ISO 8601: `isoformat()` даёт 2026-09-01, а запись 01/09/2026 в разных странах читают по-разному. В `timedelta` нет месяцев, ведь они разной длины. Прибавить месяц поможет `relativedelta(months=1)` из пакета `python-dateutil`.',
      ],
      uz: [
        '`datetime.now()` vaqt mintaqasini bilmaydi, `datetime.now(ZoneInfo("Asia/Tashkent"))` esa biladi. Ularni < yoki > bilan solishtirib bo‘lmaydi: `TypeError` chiqadi. Vaqtni UTC’da saqlang, `datetime.now(timezone.utc)`, foydalanuvchiga esa `astimezone()` bilan o‘z mintaqasida ko‘rsating.',
        'Ma’lumot almashishda ISO 8601 ni ishlating: `isoformat()` 2026-09-01 beradi, 01/09/2026 yozuvini esa har davlatda har xil o‘qishadi. `timedelta` da oy yo‘q, chunki oylar har xil uzunlikda. Bir oy qo‘shish uchun `python-dateutil` paketida `relativedelta(months=1)` bor.',
      ],
      en: [
        '`datetime.now()` has no time zone; `datetime.now(ZoneInfo("Asia/Tashkent"))` has one. You can’t compare the two with < or >: that raises a `TypeError`. Store times in UTC, `datetime.now(timezone.utc)`, and show them in the user’s zone with `astimezone()`.',
        'Exchange dates as ISO 8601: `isoformat()` gives 2026-09-01, while 01/09/2026 means different days in different countries. A `timedelta` has no months, because they differ in length. To add a month, use `relativedelta(months=1)` from the package `python-dateutil`.',
      ],
    },
    {
      ru: [
        'Порядок строгий: обычные параметры, `*args`, только именованные, `**kwargs`. После одиночной звёздочки значение передают лишь по имени: `def save(data, *, force=False)`. Перед косой чертой — лишь по месту: `def div(a, b, /)`, с версии 3.8. Так вызов не понять двояко.',
        'Подсказки типов, `def total(*prices: int) -> int`, интерпретатор не проверяет, за него это делают `mypy` и `pyright`. Изменяемое значение по умолчанию, `bag=[]`, заметит линтер, например `ruff` с правилом `B006`. Ставьте `None` и создавайте список внутри.',
      ],
      uz: [
        'Tartib qat’iy: oddiy parametrlar, `*args`, faqat nom bilan beriladiganlar, `**kwargs`. Yolg‘iz yulduzchadan keyingisi faqat nomi bilan beriladi: `def save(data, *, force=False)`. Qiya chiziqdan oldingisi faqat o‘rni bilan: `def div(a, b, /)`, 3.8 versiyadan beri. Shunda chaqiruvni ikki xil tushunib bo‘lmaydi.',
        'Tur izohlarini, masalan, `def total(*prices: int) -> int` ni interpretator tekshirmaydi, buni `mypy` va `pyright` qiladi. O‘zgaradigan standart qiymatni, ya’ni `bag=[]` ni linter topadi, masalan, `ruff` ning `B006` qoidasi. `None` qo‘ying, ro‘yxatni ichkarida yarating.',
      ],
      en: [
        'The order is strict: ordinary parameters, `*args`, keyword-only ones, `**kwargs`. After a bare star, values go by name only: `def save(data, *, force=False)`. Before a slash, by position only: `def div(a, b, /)`, since version 3.8. That leaves no doubt about what a call means.',
        'The interpreter doesn’t check type hints such as `def total(*prices: int) -> int`; tools like `mypy` and `pyright` do. A linter spots a mutable default, `bag=[]`: in `ruff` it is rule `B006`. Use `None` and create the list inside.',
      ],
    },
    {
      ru: [
        'Свои исключения наследуйте от `Exception`, а не от `BaseException`: ко второму относятся `KeyboardInterrupt` и `SystemExit`, которые обычно не ловят. Превращая одну ошибку в другую, не теряйте причину: `raise OrderError("Нет товара") from err`.',
        'Если упало сразу несколько параллельных задач, их ошибки собирает `ExceptionGroup`, а ловит `except*` (с версии 3.11). В журнал пишите через `logger.exception("Оплата не прошла")`: туда попадёт вся трассировка. Не можете исправить — передайте дальше, `raise`.',
      ],
      uz: [
        'O‘z istisnongizni `BaseException` dan emas, `Exception` dan yarating: birinchisiga `KeyboardInterrupt` va `SystemExit` ham kiradi, ularni odatda ushlashmaydi. Bir xatoni boshqasiga aylantirsangiz, sababini yo‘qotmang: `raise OrderError("Mahsulot yo‘q") from err`.',
        'Parallel vazifalardan bir nechtasi bir vaqtda yiqilsa, xatolarini `ExceptionGroup` yig‘adi, `except*` ushlaydi (3.11 versiyadan beri). Jurnalga `logger.exception("To‘lov o‘tmadi")` bilan yozing: xatoning butun izi tushadi. Tuzata olmasangiz, xatoni yuqoriga uzating: `raise`.',
      ],
      en: [
        'Derive your exceptions from `Exception`, not from `BaseException`: that one also covers `KeyboardInterrupt` and `SystemExit`, which you rarely want to catch. When you turn one error into another, keep the cause: `raise OrderError("Out of stock") from err`.',
        'When several concurrent tasks fail, `ExceptionGroup` collects their errors and `except*` catches them (since version 3.11). Log with `logger.exception("Payment failed")`, which adds the whole traceback. If you can’t fix an error, pass it on with `raise`.',
      ],
    },
    {
      ru: [
        'Протокол прост: `__iter__()` возвращает итератор, `__next__()` — следующее значение, а в конце вызывает `StopIteration`. Генераторы соединяют в конвейер: `lines = (s.strip() for s in file)`, потом фильтр, потом сумма. Память не растёт, даже если файл занимает гигабайты.',
        'Готовые детали лежат в `itertools`: `chain()` склеивает последовательности, `islice()` берёт часть, `batched()` режет на порции (с версии 3.12). `yield from other()` отдаёт значения другого генератора. Потоки из сети читают асинхронно: `async for chunk in stream`.',
      ],
      uz: [
        'Protokol sodda: `__iter__()` iteratorni qaytaradi, `__next__()` keyingi qiymatni beradi yoki `StopIteration` chiqaradi. Generatorlarni konveyer qilib ulasa bo‘ladi: `lines = (s.strip() for s in file)`, keyin filtr, keyin yig‘indi. Fayl bir necha gigabayt bo‘lsa ham, xotira o‘smaydi.',
        'Tayyor qismlar `itertools` da: `chain()` ketma-ketliklarni ulaydi, `islice()` bir qismini oladi, `batched()` bo‘laklarga ajratadi (3.12 versiyadan beri). `yield from other()` boshqa generatorning qiymatlarini beradi. Tarmoqdan kelgan oqim asinxron o‘qiladi: `async for chunk in stream`.',
      ],
      en: [
        'The protocol is simple: `__iter__()` returns an iterator, and `__next__()` returns the next value or raises `StopIteration`. You can chain generators: `lines = (s.strip() for s in file)`, then a filter, then a sum. Memory use stays flat, even for files of many gigabytes.',
        '`itertools` has ready-made parts: `chain()` joins sequences, `islice()` takes a portion, `batched()` makes chunks (since version 3.12). `yield from other()` hands over to another generator. Network streams are read asynchronously: `async for chunk in stream`.',
      ],
    },
    {
      ru: [
        'Обёртка прячет имя и docstring функции, вернуть их поможет `@functools.wraps(func)`. Чтобы декоратор подошёл любой функции, передавайте всё, что получили: `func(*args, **kwargs)`. Декоратор с параметром, `@retry(3)`, — это функция, которая возвращает декоратор.',
        'Многое уже готово: `@functools.cache` запоминает результаты, `@property` и `@staticmethod` нужны в классах, `@dataclass` пишет методы за вас. Ловушка замыканий: функция, созданная в цикле, увидит последнее значение `i`. Запомнить текущее поможет `lambda i=i: i`.',
      ],
      uz: [
        'O‘rovchi funksiya asl funksiyaning nomi va docstringini yashirib qo‘yadi, ularni `@functools.wraps(func)` qaytaradi. Dekorator har qanday funksiyaga yarasin desangiz, hamma argumentni uzating: `func(*args, **kwargs)`. Parametrli dekorator, masalan, `@retry(3)` — dekoratorni qaytaradigan funksiya.',
        'Ko‘p narsa tayyor: `@functools.cache` natijalarni eslab qoladi, `@property` va `@staticmethod` klasslarda kerak, `@dataclass` metodlarni o‘zi yozadi. Closure tuzog‘i: siklda yaratilgan funksiya `i` ning oxirgi qiymatini ko‘radi. Hozirgisini saqlash uchun `lambda i=i: i` deb yozing.',
      ],
      en: [
        'A wrapper hides the function’s name and docstring; `@functools.wraps(func)` brings them back. To suit any function, pass on everything you receive: `func(*args, **kwargs)`. A decorator with a parameter, `@retry(3)`, is a function that returns a decorator.',
        'Much is ready-made: `@functools.cache` remembers results, `@property` and `@staticmethod` serve classes, and `@dataclass` writes methods for you. One trap: functions created in a loop all see the last value of `i`. To keep the current one, write `lambda i=i: i`.',
      ],
    },
  ],
});
