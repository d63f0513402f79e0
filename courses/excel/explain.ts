import { transposeOverlay } from '../../app/content/explain';

export default transposeOverlay({
  deep: [
    {
      ru: [
        'Фильтры, сводные таблицы и формулы ждут плоской таблицы: одна строка заголовков, каждая запись в своей строке, никаких объединённых ячеек и пустых строк внутри. Красивый отчёт стройте рядом, а таблицу с данными оставьте простой.',
        'Формат меняет вид, а не значение: 3 марта внутри — просто число дней, отсчитанных с 1900 года, а время — доля дня. Если поиск не находит то, что вы видите глазами, проверьте пробел в начале ячейки и точку вместо запятой в дробях.',
      ],
      uz: [
        'Filtr, yig‘ma jadval va formulalarga tekis jadval kerak: tepada bitta sarlavha qatori, har bir yozuv o‘z qatorida, birlashtirilgan katak ham, oradagi bo‘sh qator ham yo‘q. Chiroyli hisobotni alohida tuzing, ma’lumotlar jadvalini esa sodda qoldiring.',
        'Format qiymatning o‘zini emas, ko‘rinishini o‘zgartiradi: 3-mart aslida 1900-yil boshidan sanalgan kunlar soni, vaqt esa kunning bir qismi. Qidiruv ko‘z oldingizda turgan narsani topmasa, katak boshidagi bo‘sh joyni va kasrda vergul o‘rniga turgan nuqtani tekshiring.',
      ],
      en: [
        'Filters, pivot tables and formulas expect a flat table: one row of headings, one row for each record, no merged cells and no gaps. Build your pretty report next to it, and keep the data themselves plain.',
        'A format changes how a value looks, not what it is: 3 March is really a count of days since 1900, and a time is a part of a day. If a lookup misses what you can plainly see, check for a space at the start of the cell or a decimal comma where a point should be.',
      ],
    },
    {
      ru: [
        'Не уверены в порядке действий — ставьте скобки. А ошибка сама называет причину: `#DIV/0!` — деление на ноль, `#VALUE!` — текст вместо числа, `#REF!` — ячейку удалили, `#NAME?` — опечатка в имени, `#N/A` — искомое не нашлось.',
        'Не вписывайте ставку или налог в саму формулу: дайте им свою ячейку и ссылайтесь на неё, тогда новую ставку придётся менять в одном месте. Чтобы проверить чужой расчёт, включите показ формул: в Excel это Ctrl+`.',
      ],
      uz: [
        'Amallar tartibiga ishonchingiz komil bo‘lmasa, qavs qo‘ying. Xato chiqsa, sababini o‘zi aytadi: `#DIV/0!` — nolga bo‘lingan, `#VALUE!` — son o‘rnida matn turibdi, `#REF!` — katak o‘chirilgan, `#NAME?` — nom xato yozilgan, `#N/A` — qidirilgan narsa topilmagan.',
        'Stavka yoki soliqni formulaning ichiga yozmang: ularga alohida katak ajratib, formulada shu katakni ko‘rsating, shunda yangi stavkani bir joyda o‘zgartirasiz. Birovning hisobini tekshirish uchun formulalarni ko‘rsatish rejimini yoqing: Excelda bu Ctrl+`.',
      ],
      en: [
        'If you aren’t sure of the order, add brackets. And an error names its own cause: `#DIV/0!` is a division by zero, `#VALUE!` a text where a number should be, `#REF!` a deleted cell, `#NAME?` a misspelt name, and `#N/A` a value that wasn’t found.',
        'Don’t type a rate or a tax into the formula itself: give it a cell of its own and refer to that, so that you only have to change it in one place. To check somebody else’s calculation, show the formulas instead of their results: in Excel, that’s Ctrl+`.',
      ],
    },
    {
      ru: [
        'AVERAGE пропускает пустые ячейки и текст, а ноль учитывает: прогул с нулём снизит средний балл, пустая клетка — нет. Для нескольких условий есть SUMIFS, COUNTIFS и AVERAGEIFS. ROUND, ROUNDUP и ROUNDDOWN меняют само число, а формат — только его вид.',
        'Дайте диапазону имя, и формула читается сама: `=SUM(Продажи)`. В новых версиях вместо вспомогательных столбцов работают функции UNIQUE, SORT и FILTER: они сразу возвращают целый список.',
      ],
      uz: [
        'AVERAGE bo‘sh katak va matnni o‘tkazib yuboradi, nolni esa hisobga oladi: darsga kelmaganga nol qo‘yilsa, o‘rtacha ball tushadi, katak bo‘sh qolsa, tushmaydi. Shart bir nechta bo‘lsa, SUMIFS, COUNTIFS va AVERAGEIFS bor. ROUND, ROUNDUP va ROUNDDOWN sonning o‘zini, format esa faqat ko‘rinishini o‘zgartiradi.',
        'Diapazonga nom bering, shunda formulani o‘qish oson bo‘ladi: `=SUM(Savdolar)`. Yangi versiyalarda yordamchi ustunlar o‘rniga UNIQUE, SORT va FILTER ishlaydi: ular birdaniga butun ro‘yxatni qaytaradi.',
      ],
      en: [
        'AVERAGE skips empty cells and text, but it counts zeros: a zero for a missed test lowers the average, an empty cell doesn’t. For several conditions there are SUMIFS, COUNTIFS and AVERAGEIFS. ROUND, ROUNDUP and ROUNDDOWN change the number itself, a format only its looks.',
        'Name a range, and the formula explains itself: `=SUM(Sales)`. In newer versions, the functions UNIQUE, SORT and FILTER replace helper columns: each of them returns a whole list at once.',
      ],
    },
    {
      ru: [
        'Чтобы одна формула заполнила таблицу и вниз, и вправо, закрепляйте по половине адреса: $A2 держит столбец с товарами, B$1 — строку с месяцами. На другой лист ссылаются через восклицательный знак: `=Курсы!B2`.',
        'Превратите диапазон в таблицу (в Excel это Ctrl+T): она сама растёт с новыми строками, а в формулах вместо адресов стоят имена столбцов, например `=[@Цена]*[@Штук]`. Проверить скопированную формулу помогут Ctrl+[, который ведёт к её исходным ячейкам, и стрелки зависимостей.',
      ],
      uz: [
        'Bitta formula jadvalni pastga ham, o‘ngga ham to‘ldirishi uchun manzilning yarmini mahkamlang: $A2 mahsulotlar ustunini, B$1 oylar qatorini ushlab turadi. Boshqa varaqdagi katak undov belgisi bilan yoziladi: `=Kurslar!B2`.',
        'Diapazonni jadvalga aylantiring (Excelda Ctrl+T): yangi qatorlar qo‘shilsa, u o‘zi kengayadi, formulalarda esa manzil o‘rniga ustun nomi turadi, masalan, `=[@Narx]*[@Dona]`. Nusxalangan formula qaysi kataklardan son olayotganini Ctrl+[ va bog‘liqlik strelkalari ko‘rsatadi.',
      ],
      en: [
        'To fill a table both down and across with one formula, lock half of each address: $A2 locks the column of products, B$1 the row of months. An exclamation mark leads to another sheet: `=Rates!B2`.',
        'Turn your range into a table (Ctrl+T in Excel): it grows with every new row, and its formulas name the columns, as in `=[@Price]*[@Pieces]`. To check a copied formula, press Ctrl+[ to jump to the cells it uses, or let Excel draw arrows from them.',
      ],
    },
    {
      ru: [
        'Вместо пяти IF друг в друге возьмите IFS или маленькую таблицу с порогами, а для нескольких условий — SUMIFS и COUNTIFS. В условиях для текста `*` заменяет любые символы, а `?` — ровно один: под `Таш*` подходит и Ташкент, и Ташкентская область.',
        'Сначала проверьте формулу, потом добавьте IFERROR: она прячет любую ошибку, и настоящую поломку тоже. Истина в расчётах равна 1, ложь — 0. На этом держится сумма по условию без лишних столбцов: `=SUMPRODUCT((A2:A9="Хива")*B2:B9)`.',
      ],
      uz: [
        'Beshta IF ni bir-birining ichiga yozgandan ko‘ra, IFS yoki chegaralar yozilgan kichik jadval ishlating. Shart bir nechta bo‘lsa, SUMIFS va COUNTIFS bor. Matnli shartlarda `*` istalgan belgilarning, `?` esa roppa-rosa bittasining o‘rnini bosadi: `Tosh*` ga Toshkent ham, Toshkent viloyati ham mos keladi.',
        'Avval formulani tekshiring, keyin IFERROR qo‘shing: u har qanday xatoni, jumladan, haqiqiy nosozlikni ham yashiradi. Hisoblaganda rost 1 ga, yolg‘on 0 ga teng, shuning uchun shartli yig‘indi qo‘shimcha ustunsiz ham chiqadi: `=SUMPRODUCT((A2:A9="Xiva")*B2:B9)`.',
      ],
      en: [
        'Instead of five IFs inside one another, use IFS or a small table of thresholds, and for several conditions SUMIFS and COUNTIFS. In conditions for text, `*` stands for any characters and `?` for exactly one: `Tash*` matches both Tashkent and Tashkent Region.',
        'IFERROR hides every error, real faults included, so add it last. In calculations, true is 1 and false is 0. That gives you a conditional sum without helper columns: `=SUMPRODUCT((A2:A9="Khiva")*B2:B9)`.',
      ],
    },
    {
      ru: [
        'VLOOKUP ищет только вправо, а номер столбца в ней собьётся, если вставить новый столбец. XLOOKUP или INDEX с MATCH надёжнее. Для шкал, например налогов или оценок, нужен приблизительный поиск: особый режим XLOOKUP или `TRUE` в конце VLOOKUP, для которой пороги должны стоять по возрастанию.',
        'Значение на месте, а вы видите `#N/A`? Ищите лишний пробел (его уберёт TRIM), число, записанное текстом (поможет VALUE), или русскую «С» вместо латинской. Для больших таблиц вместо тысяч формул возьмите Power Query.',
      ],
      uz: [
        'VLOOKUP javobni faqat kalitning o‘ng tomonidan oladi, orada yangi ustun ochilsa, boshqa ustunni ko‘rsatib qo‘yadi. XLOOKUP yoki INDEX bilan MATCH ishonchliroq. Soliq yoki baho shkalasiga taxminiy qidiruv kerak: XLOOKUP ning maxsus rejimi yoki VLOOKUP oxiridagi `TRUE`. VLOOKUP uchun chegaralar o‘sish tartibida tursin.',
        'Qiymat jadvalda turibdi-yu, baribir `#N/A` chiqyaptimi? Ortiqcha bo‘sh joyni (uni TRIM olib tashlaydi), matn bo‘lib yozilgan sonni (VALUE yordam beradi) yoki boshqa alifboda terilgan harfni qidiring. Katta jadvallarda minglab formula o‘rniga Power Query ishlating.',
      ],
      en: [
        'VLOOKUP only looks to the right, and its column number goes wrong when somebody inserts a column. XLOOKUP or INDEX with MATCH is sturdier. Scales, such as tax bands or grades, need an approximate match: a special mode of XLOOKUP, or `TRUE` at the end of VLOOKUP, with the limits in ascending order.',
        'The value is there, and still you see `#N/A`? Look for an extra space (TRIM removes it), a number stored as text (VALUE helps) or a letter from another keyboard layout. For big tables, use Power Query instead of thousands of lookups.',
      ],
    },
    {
      ru: [
        'Сортировать можно по нескольким уровням: сначала город, внутри него сумма. Закрепите строку заголовков, а длинный список превратите в таблицу с фильтрами и срезами. Чтобы краснела вся строка, задайте правило формулой: `=$C2<$F$1`.',
        'К выпадающему списку добавьте подсказку при вводе: она остановит опечатку раньше сообщения об ошибке. А защита листа и скрытые формулы спасают от случайной правки, но не от того, кто хочет их обойти: секретов в таблице не храните.',
      ],
      uz: [
        'Bir nechta ustun bo‘yicha tartiblasa ham bo‘ladi: avval shahar, har bir shaharning ichida esa summa. Sarlavha qatorini qotirib qo‘ying, uzun ro‘yxatni esa jadvalga aylantiring: unga filtr va kesimlar (slicer) qo‘shsa bo‘ladi. Butun qator qizarsin desangiz, qoidani formula bilan yozing: `=$C2<$F$1`.',
        'Ochiladigan ro‘yxatga katak tanlanganda chiqadigan eslatma qo‘shing: u xatoning oldini oladi. Varaq himoyasi va yashirilgan formulalar tasodifiy o‘zgarishdan asraydi, lekin atay ochmoqchi bo‘lgan odamni to‘xtata olmaydi: jadvalda sir saqlamang.',
      ],
      en: [
        'You can sort by several levels: first by city, then by amount within each city. Freeze the row of headings, and turn a long list into a table with filters and slicers. To colour a whole row, write the rule as a formula: `=$C2<$F$1`.',
        'Give a drop-down list an input message: it stops a typing error before any warning has to. Sheet protection and hidden formulas prevent accidents, but they won’t stop anybody who wants to get past them, so keep no secrets in a spreadsheet.',
      ],
    },
    {
      ru: [
        'В Excel сводная таблица обычно не замечает новых данных, пока вы не нажмёте «Обновить», а новые строки она увидит, если источник — таблица, а не диапазон. Группируйте даты по месяцам и кварталам, добавьте вычисляемые поля и срезы, и простая панель готова.',
        'Выбирайте диаграмму по цели: ход времени, сравнение или доли, и не больше пяти долей. Объём и вторая ось чаще мешают, чем помогают. У столбцов начинайте шкалу с нуля, иначе разница в 2 % выглядит как двукратная.',
      ],
      uz: [
        'Excelda yig‘ma jadval odatda «Yangilash» bosilmaguncha yangi ma’lumotni sezmaydi. Uni oddiy diapazondan emas, jadvaldan tuzsangiz, yangi qatorlarni ham ko‘radi. Sanalarni oylar va choraklar bo‘yicha guruhlang, hisoblanadigan maydon va kesimlar qo‘shing: oddiy panel tayyor.',
        'Diagrammani maqsadga qarab tanlang: o‘zgarishni ko‘rsatasizmi, taqqoslaysizmi yoki ulushlarga bo‘lasizmi? Ulushlar beshtadan oshmasin. Hajmli ko‘rinish va ikkinchi o‘qning foydasidan ko‘ra xalaqiti ko‘p. Ustunlar shkalasi noldan boshlansin, bo‘lmasa 2 % farq ikki barobardek ko‘rinadi.',
      ],
      en: [
        'In Excel, a pivot table doesn’t normally notice new data until you press “Refresh”, and it finds new rows if its source is a table, not a plain range. Group dates by month and quarter, add calculated fields and slicers, and you have a simple dashboard.',
        'Choose a chart by its purpose: a trend, a comparison or shares, and no more than five of those. Depth effects and a second axis mostly get in the way. Start column charts at zero, or a difference of 2% looks like double.',
      ],
    },
    {
      ru: [
        'В русском Excel эти функции зовутся СУММЕСЛИМН, СЧЁТЕСЛИМН, ИНДЕКС и ПОИСКПОЗ, а аргументы обычно разделяет точка с запятой. Если данные оформлены как таблица, формула растёт вместе с ними: `=SUMIFS(Продажи[Сумма],Продажи[Город],"Хива")`.',
        'Одна INDEX и две MATCH находят ячейку на пересечении: первая ищет строку, вторая столбец, `=INDEX(B2:E9,MATCH(G1,A2:A9,0),MATCH(G2,B1:E1,0))`. Новая XMATCH ищет по части слова, как и MATCH, но может и с конца списка.',
      ],
      uz: [
        'Ruscha Excelda bu funksiyalar СУММЕСЛИМН, СЧЁТЕСЛИМН, ИНДЕКС va ПОИСКПОЗ deb ataladi, argumentlar orasida esa odatda nuqtali vergul turadi. Ma’lumotni jadvalga aylantirsangiz, formula yangi qatorlarni ham o‘zi oladi: `=SUMIFS(Savdolar[Summa],Savdolar[Shahar],"Xiva")`.',
        'Qator bilan ustun kesishgan katakni bitta INDEX va ikkita MATCH topadi. Biri qatorni, ikkinchisi ustunni qidiradi: `=INDEX(B2:E9,MATCH(G1,A2:A9,0),MATCH(G2,B1:E1,0))`. Yangi XMATCH ham so‘zning bir qismi bo‘yicha qidiradi, ro‘yxat oxiridan ham boshlay oladi.',
      ],
      en: [
        'Excel in another language translates these names, and semicolons often separate the arguments: in Russian, SUMIFS is СУММЕСЛИМН and MATCH is ПОИСКПОЗ. If you turn your data into a table, the formula grows with them: `=SUMIFS(Sales[Amount],Sales[City],"Khiva")`.',
        'One INDEX and two MATCHes find the cell where a row and a column meet: `=INDEX(B2:E9,MATCH(G1,A2:A9,0),MATCH(G2,B1:E1,0))`. The newer XMATCH can search by a part of a word, like MATCH, but also from the end of a list.',
      ],
    },
    {
      ru: [
        'Дни считают с 1 января 1900 года, а время — это доля дня: полдень равен 0,5. Поэтому разность двух моментов умножают на 24, чтобы получить часы: `=(B2-A2)*24`. Праздники NETWORKDAYS берёт из списка в третьем аргументе, а `NETWORKDAYS.INTL` позволяет оставить выходным только воскресенье.',
        'Даты из чужих программ часто приходят текстом: они прижаты влево и сортируются как слова. Превратите их в настоящие даты функцией DATEVALUE или командой «Текст по столбцам», и только потом фильтруйте.',
      ],
      uz: [
        'Kunlar 1900-yil 1-yanvardan sanaladi, vaqt esa kunning bir qismi: tush payti 0,5 ga teng. Ikki payt orasida necha soat o‘tganini bilmoqchi bo‘lsangiz, farqini 24 ga ko‘paytiring: `=(B2-A2)*24`. NETWORKDAYS bayramlarni uchinchi argumentdagi ro‘yxatdan oladi, `NETWORKDAYS.INTL` da esa dam olish kunlarini o‘zingiz tanlaysiz, masalan, faqat yakshanbani.',
        'Boshqa dasturlardan kelgan sanalar ko‘pincha matn bo‘ladi: ular chap chetga taqalib turadi va so‘zlardek tartiblanadi. Avval ularni DATEVALUE funksiyasi yoki matnni ustunlarga bo‘lish buyrug‘i (Text to Columns) bilan haqiqiy sanaga aylantiring, keyin filtr qo‘ying.',
      ],
      en: [
        'Days are counted from 1 January 1900, and a time is a part of a day: noon is 0.5. So multiply the difference between two moments by 24 to get hours: `=(B2-A2)*24`. NETWORKDAYS takes a list of holidays as its third argument, and with `NETWORKDAYS.INTL` the weekend can be Sunday alone.',
        'Dates exported from other programs often arrive as text: they stick to the left of the cell and sort like words. Turn them into real dates with DATEVALUE or the command “Text to Columns” before you filter.',
      ],
    },
    {
      ru: [
        'Такие формулы есть в Excel 365, в Excel 2021 и новее и, с небольшими отличиями, в Google Sheets. На весь результат в Excel ссылаются знаком #: `=SUM(D2#)`. LET даёт имена промежуточным шагам, а LAMBDA позволяет сделать свою функцию без макросов.',
        'VSTACK и HSTACK ставят таблицы друг под другом и рядом, TAKE и DROP берут или отбрасывают строки, CHOOSECOLS выбирает столбцы. Вместе они часто заменяют сводную таблицу или макрос. В Excel 2021 этих функций и LAMBDA ещё нет.',
      ],
      uz: [
        'Bunday formulalar Excel 365 da va 2021 dan boshlab hamma versiyalarda bor, ozgina farq bilan Google Sheetsda ham. Excelda butun natijani olish uchun manzil oxiriga # qo‘yiladi: `=SUM(D2#)`. LET oraliq qadamlarga nom beradi, LAMBDA bilan esa makrossiz o‘z funksiyangizni tuzasiz.',
        'VSTACK va HSTACK jadvallarni ostma-ost va yonma-yon qo‘yadi, TAKE va DROP qatorlarni oladi yoki tashlab yuboradi, CHOOSECOLS ustunlarni tanlaydi. Birgalikda ular ko‘pincha yig‘ma jadval yoki makros o‘rnini bosadi. Excel 2021 da bu funksiyalar ham, LAMBDA ham hali yo‘q.',
      ],
      en: [
        'You find these formulas in Excel 365, in Excel 2021 and later and, with small differences, in Google Sheets. In Excel, the sign # refers to a whole result: `=SUM(D2#)`. LET names the steps in between, and LAMBDA gives you functions of your own without macros.',
        'VSTACK and HSTACK put tables below or beside one another, TAKE and DROP keep or leave out rows, and CHOOSECOLS picks columns. Together they can often replace a pivot table or a macro. Excel 2021 has neither these functions nor LAMBDA.',
      ],
    },
    {
      ru: [
        'Большой расчёт разделите на листы: ввод, вычисления, отчёт. На листе ввода поставьте проверку данных и подсказки, остальные защитите. Если вы каждую неделю чистите одну и ту же выгрузку, поручите это Power Query: потом хватит одного нажатия «Обновить».',
        'IFERROR ловит всё подряд: вместе с «не найдено» она спрячет и опечатку в имени функции. Если нужен ответ только на отсутствующий ключ, возьмите IFNA или четвёртый аргумент XLOOKUP, а остальные ошибки пусть остаются на виду.',
      ],
      uz: [
        'Katta hisobni varaqlarga bo‘ling: kiritish, hisoblash, hisobot. Kiritish varag‘iga ma’lumotlarni tekshirish va eslatmalar qo‘ying, qolganlarini himoyalang. Har hafta bir xil faylni tozalayotgan bo‘lsangiz, buni Power Query ga topshiring: keyin «Yangilash» ni bir marta bosish yetadi.',
        'IFERROR hamma xatoni ushlaydi: «topilmadi» bilan birga funksiya nomidagi imlo xatosini ham yashiradi. Tayyor javob faqat kalit topilmaganda chiqsin desangiz, IFNA yoki XLOOKUP ning to‘rtinchi argumentini ishlating: boshqa xatolar ko‘rinib tursin.',
      ],
      en: [
        'Split a large model into sheets: input, calculations, report. Put data validation and hints on the input sheet and protect the others. If you clean up the same export every week, hand the job to Power Query: after that, one click on “Refresh” will do.',
        'IFERROR catches everything: along with “not found”, it hides a misspelt function name. If you only want an answer for a missing key, use IFNA or the fourth argument of XLOOKUP, and leave all other errors in plain sight.',
      ],
    },
  ],
});
