/*
 * Supplies longer explanations for SAT math topics, from linear equations and systems through
 * quadratics, exponentials, statistics and geometry to units and percent comparisons, in Russian,
 * Uzbek and English. The text is plain data: one object literal goes through transposeOverlay
 * once, when the module is first loaded, and the result of that call is the default export.
 * Importers therefore receive what transposeOverlay returns, not the literal as it is typed here.
 * Under `deep`, each entry covers one topic and holds the same two paragraphs in the three
 * languages, so a topic is edited in one place for every reader.
 */
import { transposeOverlay } from '../../../app/content/explain';

/**
 * Entries in `deep` carry no id or title, so position alone tells them apart: inserting, removing
 * or swapping one shifts the index of those after it. Keep both paragraphs in the same order in
 * `ru`, `uz` and `en`, and change a worked number in all three: 6x + 9 = 21 divided by 3 gives 2x
 * + 3 = 7 in each. Notation follows the language, 1,2 · 0,9 = 1,08 in Russian and Uzbek but 1.2 ·
 * 0.9 = 1.08 in English. Strings are single-quoted, so a straight apostrophe would end one early,
 * hence the curly ‘ and ’; backticks inside are ordinary characters that stay in the text.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Сколько решений у `ax + b = cx + d`, видно без решения. Если a и c разные — одно. Если они равны, смотрите на b и d: одинаковые дают бесконечно много решений, разные — ни одного. Варианты ответа можно подставлять по очереди. Или введите обе части в калькулятор экзамена как два графика: x точки пересечения и есть ответ.',
        'Больше всего баллов теряют на знаках: −(x − 3) — это −x + 3, а не −x − 3; из −4x = 12 получается x = −3, а не x = 3. И дочитывайте вопрос до конца. Если 6x + 9 = 21, а спрашивают 2x + 3, разделите всё на 3 и сразу получите 7. Искать x здесь не нужно.',
      ],
      uz: [
        '`ax + b = cx + d` nechta yechimga ega, buni yechmasdan ham ko‘rasiz. a va c har xil bo‘lsa, yechim bitta. Teng bo‘lsa, b va d ga qarang: bir xil bo‘lsa, yechim cheksiz ko‘p, har xil bo‘lsa, yechim yo‘q. Variantlarni navbat bilan o‘rniga qo‘yib ko‘rish ham mumkin. Yoki ikkala tomonni imtihon kalkulyatorida ikki grafik qilib chizing: kesishgan nuqtadagi x — javob.',
        'Ball ko‘pincha ishoralarda yo‘qoladi: −(x − 3) bu −x − 3 emas, −x + 3; −4x = 12 dan x = 3 emas, x = −3 chiqadi. Savolni oxirigacha o‘qing. 6x + 9 = 21 berilib, 2x + 3 so‘ralsa, hammasini 3 ga bo‘ling: darrov 7 chiqadi. Bu yerda x ni topish shart emas.',
      ],
      en: [
        'You can see how many solutions `ax + b = cx + d` has without solving it. If a and c differ, there is one. If they are equal, look at b and d: equal ones mean infinitely many solutions; different ones mean none. You can also try the answer choices one by one, or graph both sides on the exam’s calculator: the x where they cross is the answer.',
        'Most points are lost on signs: −(x − 3) is −x + 3, not −x − 3, and −4x = 12 gives x = −3, not x = 3. And read the question to its end. If 6x + 9 = 21 and you are asked for 2x + 3, divide everything by 3 and you have 7 straight away. There is no need to find x.',
      ],
    },
    {
      ru: [
        'Подстановка удобна, когда одна буква уже выражена, сложение — когда перед буквой стоят противоположные числа. Третий способ — графики: введите оба уравнения в калькулятор и посмотрите на точку пересечения. Число решений видно по виду y = mx + b: разные m — одно, равные m при разных b — ни одного, одинаковые m и b — бесконечно много.',
        'В текстовых задачах сначала обозначьте неизвестные буквами, потом напишите два предложения в виде уравнений: сколько штук и сколько денег. Если спрашивают не x, а x + y, попробуйте сложить уравнения: 3x + 2y = 13 и 2x + 3y = 12 вместе дают 5x + 5y = 25, значит, x + y = 5.',
      ],
      uz: [
        'Bitta harf tayyor ifodalangan bo‘lsa, o‘rniga qo‘yish qulay, harf oldida qarama-qarshi sonlar tursa, qo‘shish. Uchinchi yo‘l — grafik: ikkala tenglamani kalkulyatorga kiriting va kesishgan nuqtaga qarang. Yechimlar soni y = mx + b ko‘rinishidan bilinadi: m har xil bo‘lsa, bitta; m bir xil, b har xil bo‘lsa, yechim yo‘q; b ham bir xil bo‘lsa, cheksiz ko‘p.',
        'Matnli masalada avval noma’lumlarni harf bilan belgilang, keyin ikki gapni tenglama qilib yozing: nechta narsa va qancha pul. x emas, x + y so‘ralsa, tenglamalarni qo‘shib ko‘ring: 3x + 2y = 13 bilan 2x + 3y = 12 birga 5x + 5y = 25 beradi, demak, x + y = 5.',
      ],
      en: [
        'Substitution suits a system where one letter is already on its own; adding suits opposite numbers in front of a letter. The third way is graphing: type both equations into the calculator and read off where they cross. Written as y = mx + b, a system shows how many solutions it has: one if m differs, none if only b does, infinitely many if both are equal.',
        'In word problems, first say what each letter stands for, then turn two sentences into equations: how many things and how much money. If you are asked for x + y rather than x, try adding: 3x + 2y = 13 and 2x + 3y = 12 make 5x + 5y = 25, so x + y = 5.',
      ],
    },
    {
      ru: [
        'В `y = mx + b` два параметра, и экзамен спрашивает о каждом. Через точки (2, 7) и (6, 15) проходит прямая с m = 8/4 = 2. Подставьте одну из точек: 7 = 2 · 2 + b, поэтому b = 3. У параллельной прямой m тоже 2, у перпендикулярной — −1/2: дробь переворачивают и меняют знак.',
        'В задачах из жизни m — скорость изменения, b — начальное значение. Если C = 12t + 80 — цена в долларах за t месяцев, то 12 — это доллары за каждый месяц, а не «цена через 12 месяцев». По таблице m находят так же, как по двум точкам: возьмите любые две строки.',
      ],
      uz: [
        '`y = mx + b` da ikki parametr bor, imtihon ikkalasini ham so‘raydi. (2, 7) va (6, 15) nuqtalardan o‘tgan chiziqda m = 8/4 = 2. Nuqtalardan birini qo‘ying: 7 = 2 · 2 + b, demak, b = 3. Parallel chiziqda ham m = 2, perpendikulyarida esa −1/2: kasr ag‘dariladi va ishorasi almashadi.',
        'Hayotiy masalada m — o‘zgarish tezligi, b — boshlang‘ich qiymat. t oy uchun C = 12t + 80 dollar to‘lansa, 12 — har oyga to‘g‘ri keladigan dollar, «12 oydan keyingi narx» emas. Jadvaldan m ni ikki nuqtadan topgandek topasiz: istalgan ikki qatorni oling.',
      ],
      en: [
        'There are two parameters in `y = mx + b`, and the exam asks about both. The line through (2, 7) and (6, 15) has m = 8/4 = 2. Put in one of its points: 7 = 2 · 2 + b, so b = 3. A parallel line has m = 2 as well, a perpendicular one −1/2: flip the fraction and change its sign.',
        'In a story, m is a rate and b the starting value. If C = 12t + 80 is the price in dollars of t months, 12 means dollars for each month, not “the price after 12 months”. From a table, find m as you would from two points: any two rows will do.',
      ],
    },
    {
      ru: [
        'Читайте модуль как расстояние, и правила не понадобятся. `|x − 4| = 3` — две точки, 1 и 7. `|x − 4| < 3` — всё, что ближе, один промежуток между ними. `|x − 4| > 3` — всё, что дальше, два луча: x < 1 или x > 7. А при умножении или делении на отрицательное число всегда переворачивайте знак: −3x ≥ 12 даёт x ≤ −4.',
        'На числовой прямой граница закрашена при ≤ и ≥ и пустая при < и >. На плоскости y > 2x + 1 — всё, что выше прямой. В задачах с целыми числами проверяйте границу: за час платят 12 $, нужно не меньше 50 $. 50/12 — это чуть больше 4, но за 4 часа выйдет только 48 $, поэтому ответ 5.',
      ],
      uz: [
        'Modulni masofa deb o‘qing, shunda qoida yodlash shart emas. `|x − 4| = 3` — ikki nuqta, 1 va 7. `|x − 4| < 3` — yaqinroq sonlar, ya’ni 1 bilan 7 orasidagi bitta oraliq. `|x − 4| > 3` — uzoqroq sonlar, ikkita nur: x < 1 yoki x > 7. Manfiy songa ko‘paytirsangiz yoki bo‘lsangiz, belgini doim teskarisiga almashtiring: −3x ≥ 12 dan x ≤ −4 chiqadi.',
        'Son o‘qida chegara ≤ va ≥ da to‘la, < va > da bo‘sh doiracha bilan belgilanadi. Tekislikda y > 2x + 1 — chiziqdan yuqoridagi hamma joy. Butun sonli masalada chegarani tekshiring: soatiga 12 $ to‘lashadi, kamida 50 $ kerak. 50/12 to‘rtdan sal ko‘p, lekin 4 soatda atigi 48 $ chiqadi, shuning uchun javob 5.',
      ],
      en: [
        'Read an absolute value as a distance and you can do without rules. `|x − 4| = 3` is two points, 1 and 7. `|x − 4| < 3` is everything nearer, the one interval between them. `|x − 4| > 3` is everything farther away, two rays: x < 1 or x > 7. And always turn the sign when you multiply or divide by a negative: −3x ≥ 12 gives x ≤ −4.',
        'On the number line, an end is a filled dot with ≤ and ≥, an open one with < and >. In the plane, y > 2x + 1 is everything above the line. With whole numbers, test the limit: at $12 an hour you need at least $50. 50/12 is a little over 4, but 4 hours bring in only $48, so the answer is 5.',
      ],
    },
    {
      ru: [
        'Квадратичную функцию пишут в трёх видах, и каждый отвечает на свой вопрос. `ax² + bx + c` — где график пересекает ось y. `a(x − h)² + k` — где вершина. `a(x − p)(x − q)` — где нули. Дискриминант считает действительные корни, а сами корни даёт формула x = (−b ± √D)/(2a).',
        'Если в уравнении только числа, быстрее построить график. Если есть параметр, помогает дискриминант: у x² + 6x + k = 0 один корень, когда 36 − 4k = 0, то есть k = 9. Ось симметрии — x = −b/(2a), сумма корней — −b/a, произведение — c/a. При отрицательном a ветви смотрят вниз.',
      ],
      uz: [
        'Kvadrat funksiya uch xil yoziladi, har biri o‘z savoliga javob beradi. `ax² + bx + c` — grafik y o‘qini qayerda kesadi. `a(x − h)² + k` — uchi qayerda. `a(x − p)(x − q)` — nollari qayerda. Diskriminant haqiqiy ildizlarni sanaydi, ildizlarning o‘zini x = (−b ± √D)/(2a) formulasi beradi.',
        'Tenglamada faqat sonlar bo‘lsa, grafik chizish tezroq. Parametr bo‘lsa, diskriminant yordam beradi: x² + 6x + k = 0 ning ildizi bitta bo‘lishi uchun 36 − 4k = 0, ya’ni k = 9. Simmetriya o‘qi — x = −b/(2a), ildizlar yig‘indisi — −b/a, ko‘paytmasi — c/a. a manfiy bo‘lsa, tarmoqlar pastga qaraydi.',
      ],
      en: [
        'A quadratic has three forms, and each answers its own question. `ax² + bx + c` tells you where the graph crosses the y-axis, `a(x − h)² + k` where the vertex is, and `a(x − p)(x − q)` where the zeros are. The discriminant counts the real roots; the roots themselves come from x = (−b ± √D)/(2a).',
        'If x is the only letter in the equation, graphing is faster. If there is a parameter, use the discriminant: x² + 6x + k = 0 has one root when 36 − 4k = 0, so k = 9. The axis of symmetry is x = −b/(2a), the roots add up to −b/a and multiply to c/a. With a negative a, the parabola opens downward.',
      ],
    },
    {
      ru: [
        'В `a · bˣ` всё решает основание: b больше 1 — рост, b между 0 и 1 — убывание. Если проценты начисляют n раз в год, пишут `P(1 + r/n)^(nt)`. Вклад 1000 $ под 12 % с начислением каждый месяц — это 1 % двенадцать раз: 1000 · 1,01¹² ≈ 1126,83 $, а не 1120 $.',
        'Модель узнают по таблице: одинаковая разность соседних значений — линейная, одинаковое отношение — экспоненциальная. «Вырос на 200 %» значит «стал втрое больше», а не вдвое. Отрицательный показатель переворачивает число: 2⁻³ = 1/8. Дробный — это корень: 8 в степени 1/3 равно 2.',
      ],
      uz: [
        '`a · bˣ` da hammasini asos hal qiladi: b 1 dan katta bo‘lsa, o‘sish, 0 bilan 1 orasida bo‘lsa, kamayish. Foiz yiliga n marta qo‘shilsa, `P(1 + r/n)^(nt)` yoziladi. 1000 $ li omonatga yiliga 12 %, lekin har oy qo‘shilsa, bu o‘n ikki marta 1 %: 1000 · 1,01¹² ≈ 1126,83 $ chiqadi, 1120 $ emas.',
        'Modelni jadvaldan bilasiz: qo‘shni qiymatlar farqi bir xil bo‘lsa, chiziqli, nisbati bir xil bo‘lsa, eksponensial. «200 % ga oshdi» — ikki emas, uch baravar bo‘ldi degani. Manfiy ko‘rsatkich sonni ag‘daradi: 2⁻³ = 1/8. Kasr ko‘rsatkich esa ildiz: 8 ning 1/3 darajasi 2 ga teng.',
      ],
      en: [
        'In `a · bˣ` the base decides: growth if b is above 1, decay if it is between 0 and 1. Interest that is added n times a year makes it `P(1 + r/n)^(nt)`. Compounded monthly, $1,000 at 12% earns 1% twelve times: 1,000 · 1.01¹² ≈ $1,126.83 rather than $1,120.',
        'A table gives the model away: equal differences between neighbors mean linear, equal ratios exponential. “Increased by 200%” means three times as much, not twice. A negative exponent turns a number over: 2⁻³ = 1/8. A fractional one is a root: 8 to the power 1/3 is 2.',
      ],
    },
    {
      ru: [
        'Изменения подряд перемножайте: +20 %, потом −10 % — это 1,2 · 0,9 = 1,08, то есть +8 %. Стандартное отклонение говорит о разбросе: у 4, 5, 6 и 1, 5, 9 среднее одно, но у второго набора отклонение больше. Добавьте число, равное среднему, — среднее не изменится, а разброс станет меньше.',
        'Связь — ещё не причина: продажи мороженого и число солнечных ожогов растут вместе, но виновато солнце. Вывод по выборке верен только для тех, из кого её набрали наугад: опрос в одной школе ничего не говорит обо всём городе. Чем больше выборка, тем меньше погрешность.',
      ],
      uz: [
        'Ketma-ket o‘zgarishlarni ko‘paytiring: +20 %, keyin −10 % bu 1,2 · 0,9 = 1,08, ya’ni +8 %. Standart og‘ish sonlar qanchalik tarqoqligini aytadi: 4, 5, 6 va 1, 5, 9 ning o‘rtachasi bir xil, lekin ikkinchisida og‘ish katta. Qatorga o‘rtachaga teng yana bitta son qo‘shsangiz, o‘rtacha o‘zgarmaydi, tarqoqlik esa kamayadi.',
        'Bog‘liqlik hali sabab emas: muzqaymoq savdosi va oftobda kuyish birga ko‘payadi, lekin aybdor — quyosh. Tanlanma kimlar orasidan tasodifiy olinsa, xulosa faqat o‘shalarga tegishli: bitta maktabdagi so‘rov butun shahar haqida hech narsa demaydi. Tanlanma qancha katta bo‘lsa, xatolik shuncha kichik.',
      ],
      en: [
        'Multiply changes that follow one another: +20%, then −10% is 1.2 · 0.9 = 1.08, or +8%. The standard deviation measures spread: 4, 5, 6 and 1, 5, 9 have the same mean, but the second set has the larger deviation. Add a number equal to the mean, and the mean stays put while the spread shrinks.',
        'Two things that rise together need not cause each other: ice cream sales and sunburn both go up, and the sun is to blame. A sample speaks only for the group it was randomly drawn from, so a survey at one school says nothing about the whole city. The larger the sample, the smaller the margin of error.',
      ],
    },
    {
      ru: [
        'Справка на экзамене содержит площади, объёмы, теорему Пифагора и два особых треугольника. Их лучше знать наизусть: при углах 30°, 60°, 90° стороны x, x√3 и 2x, при 45°, 45°, 90° — x, x и x√2. У подобных фигур площади относятся как квадраты сторон: стороны втрое больше — площадь больше в 9 раз.',
        'В прямоугольном треугольнике синус одного острого угла равен косинусу другого: `sin x° = cos(90° − x°)`, и об этом спрашивают напрямую. Переводя градусы в радианы, умножайте на π/180. А центр и радиус окружности находят, выделяя квадрат: к x² + 10x добавьте 25 и получите (x + 5)².',
      ],
      uz: [
        'Imtihondagi ma’lumot varag‘ida yuza va hajm formulalari, Pifagor teoremasi va ikkita maxsus uchburchak bor. Ularni yoddan bilgan yaxshi: burchaklar 30°, 60°, 90° bo‘lsa, tomonlar x, x√3 va 2x; 45°, 45°, 90° bo‘lsa, x, x va x√2. O‘xshash shakllarda yuza tomon kvadratidek o‘sadi: tomon 3 baravar katta bo‘lsa, yuza 9 baravar katta.',
        'To‘g‘ri burchakli uchburchakda bir o‘tkir burchakning sinusi ikkinchisining kosinusiga teng: `sin x° = cos(90° − x°)`, buni to‘g‘ridan to‘g‘ri so‘rashadi. Gradusni radianga o‘tkazish uchun π/180 ga ko‘paytiring. Aylananing markazi va radiusini to‘la kvadrat ajratib topasiz: x² + 10x ga 25 ni qo‘shsangiz, (x + 5)² chiqadi.',
      ],
      en: [
        'The exam’s reference sheet has areas, volumes, the Pythagorean theorem and two special triangles. Those are worth knowing by heart: with angles of 30°, 60° and 90° the sides are x, x√3 and 2x; with 45°, 45° and 90° they are x, x and x√2. In similar figures, areas grow with the square: sides 3 times as long, area 9 times as large.',
        'In a right triangle, the sine of one acute angle is the cosine of the other: `sin x° = cos(90° − x°)`, and the exam asks about this directly. To turn degrees into radians, multiply by π/180. To find the center and radius of a circle, complete the square: add 25 to x² + 10x and you have (x + 5)².',
      ],
    },
    {
      ru: [
        'Введите формулу в калькулятор экзамена и нажмите на график: он подпишет вершину и нули. Без калькулятора выбирайте подходящий вид: с вершиной — для наибольшего и наименьшего значения, со скобками-множителями — для нулей. Сумма нулей равна −b/a, так что вершина стоит на половине этого числа.',
        'Парабола y = x² − 4x + c касается прямой y = 3, если у x² − 4x + c − 3 = 0 ровно один корень: 16 − 4(c − 3) = 0, поэтому c = 7. Экспоненту находят по двум значениям. При f(0) = 5 и f(2) = 45 число за два шага выросло в 9 раз, за один — в 3: f(x) = 5 · 3ˣ.',
      ],
      uz: [
        'Formulani imtihon kalkulyatoriga kiritib, grafikni bosing: u uchi va nollarini ko‘rsatadi. Kalkulyatorsiz mos yozuvni tanlang: eng katta yoki eng kichik qiymat uchun uchi ko‘rinadigan yozuv, nollar uchun ko‘paytuvchilarga ajratilgan yozuv. Nollar yig‘indisi −b/a ga teng, parabolaning uchi shu sonning yarmida turadi.',
        'x² − 4x + c − 3 = 0 ning ildizi roppa-rosa bitta bo‘lsa, y = x² − 4x + c parabola y = 3 chizig‘iga urinadi: 16 − 4(c − 3) = 0, demak, c = 7. Eksponensial funksiya ikki qiymatidan topiladi. f(0) = 5 va f(2) = 45 bo‘lsa, ikki qadamda 9 baravar, bir qadamda 3 baravar oshgan: f(x) = 5 · 3ˣ.',
      ],
      en: [
        'Type the formula into the exam’s calculator and click the graph: it labels the vertex and the zeros. Without it, pick the right form: vertex form for the largest or smallest value, factored form for the zeros. The zeros add up to −b/a, so the vertex lies at half of that.',
        'The parabola y = x² − 4x + c just touches the line y = 3 if x² − 4x + c − 3 = 0 has exactly one root: 16 − 4(c − 3) = 0, so c = 7. An exponential function follows from two of its values. With f(0) = 5 and f(2) = 45 it grew ninefold in two steps, so threefold in one: f(x) = 5 · 3ˣ.',
      ],
    },
    {
      ru: [
        'На дугу в 80° опираются центральный угол 80° и вписанный 40°. Если вписанный угол опирается на диаметр, он прямой, и работает теорема Пифагора. Перпендикуляр из центра делит хорду пополам: при радиусе 13 и расстоянии 5 половина хорды — √(169 − 25) = 12, а вся хорда 24.',
        'Лежит ли точка внутри, покажет подстановка: слева вышло меньше r² — внутри, больше — снаружи. Поле ответа не принимает π, поэтому вопрос звучит так: «площадь равна kπ, чему равно k?» Введите только число. Уравнение окружности калькулятор строит как есть, даже без выделенных квадратов: так удобно проверить центр.',
      ],
      uz: [
        '80° li yoyga 80° li markaziy va 40° li ichki chizilgan burchak tiraladi. Ichki chizilgan burchak diametrga tiralsa, u to‘g‘ri burchak, demak, Pifagor teoremasi ishlaydi. Markazdan tushirilgan perpendikulyar vatarni teng ikkiga bo‘ladi: radius 13, masofa 5 bo‘lsa, yarim vatar √(169 − 25) = 12, butun vatar 24.',
        'Nuqta ichkaridami, o‘rniga qo‘yib bilasiz: chapda r² dan kichik son chiqsa, ichkarida, katta chiqsa, tashqarida. Javob maydoni π ni qabul qilmaydi, shuning uchun savol «yuza kπ ga teng, k nechaga teng?» deb beriladi. Faqat sonni kiriting. Kalkulyator aylana tenglamasini qanday bo‘lsa, shunday chizadi: markazni tekshirish qulay.',
      ],
      en: [
        'An arc of 80° belongs to a central angle of 80° and an inscribed one of 40°. An inscribed angle on a diameter is a right angle, so the Pythagorean theorem applies. The perpendicular from the center cuts a chord in half: with radius 13 and distance 5, half the chord is √(169 − 25) = 12 and the whole one 24.',
        'Is a point inside? Put in its x and y: less than r² on the left means inside; more means outside. The answer field takes no π, so the question reads “the area is kπ; what is the value of k?” Type the number alone. The calculator graphs a circle’s equation as it stands, which is a quick way to check the center.',
      ],
    },
    {
      ru: [
        'Опрос дал 40 % с погрешностью 3 процентных пункта. Значит, среди всех доля, вероятно, между 37 % и 43 %, но не обязательно ровно 40 %. Вывод относится только к тем, из кого брали выборку. А говорить «одно вызвало другое» можно лишь после эксперимента, где людей распределили по группам случайно.',
        '«Хотя бы раз» считайте через обратное. Шестёрка не выпала за два броска с вероятностью 5/6 · 5/6 = 25/36, значит, хотя бы одна выпала с вероятностью 11/36. Если вынутое не возвращают, второй знаменатель меньше: из 3 красных и 7 синих шаров два красных подряд — это 3/10 · 2/9 = 1/15.',
      ],
      uz: [
        'So‘rov 40 % natija berdi, xatolik chegarasi 3 foiz bandi. Demak, hamma orasidagi ulush, ehtimol, 37 % bilan 43 % orasida, lekin aynan 40 % bo‘lishi shart emas. Tanlanma kimlar orasidan olinsa, xulosa faqat o‘shalarga tegishli. «Biri ikkinchisiga sabab bo‘ldi» deyish uchun esa odamlar guruhlarga tasodifiy bo‘lingan tajriba kerak.',
        '«Kamida bir marta» ehtimolligini teskarisidan hisoblang. Kubik ikki marta tashlanganda 6 tushmaslik ehtimolligi 5/6 · 5/6 = 25/36, demak, kamida bir marta tushishi 11/36. Olingan narsa qaytarilmasa, ikkinchi maxraj kichrayadi: 3 ta qizil va 7 ta ko‘k shardan ketma-ket ikkita qizil olish 3/10 · 2/9 = 1/15.',
      ],
      en: [
        'A survey finds 40% with a margin of error of 3 percentage points. So the share among everybody is probably between 37% and 43%, not necessarily 40% exactly. The result covers only the group the sample came from. And “this caused that” needs an experiment in which people were put into groups at random.',
        'Work out “at least one” from its opposite. Two rolls without a six have the probability 5/6 · 5/6 = 25/36, so at least one six has 11/36. If nothing is put back, the second denominator is smaller: with 3 red and 7 blue balls, two reds in a row have 3/10 · 2/9 = 1/15.',
      ],
    },
    {
      ru: [
        'Единицы подсказывают действие. Машина тратит 6 литров на 100 км: на 250 км уйдёт 6/100 · 250 = 15 литров, километры сокращаются. Плотность — это граммы в кубическом сантиметре, поэтому 40 см³ алюминия при 2,7 г/см³ весят 2,7 · 40 = 108 г. Если единицы ответа не сошлись, формула неверна.',
        'Проценты не обратимы. Если A на 25 % больше B, то B меньше A на 20 %: разница та же, но делят её на другое число. Смотрите, с чем сравнивают: это и есть 100 %. А рост с 40 % до 50 % — это 10 процентных пунктов, но 25 процентов.',
      ],
      uz: [
        'Qaysi amal kerakligini birliklar aytadi. Mashina 100 km ga 6 litr sarflaydi: 250 km ga 6/100 · 250 = 15 litr ketadi, kilometrlar qisqaradi. Zichlik — bir kub santimetrdagi gramm, shuning uchun 2,7 g/sm³ zichlikdagi 40 sm³ alyuminiy 2,7 · 40 = 108 g keladi. Javobning birligi to‘g‘ri chiqmasa, formula xato.',
        'Foizni teskarisiga o‘girib bo‘lmaydi. A B dan 25 % katta bo‘lsa, B A dan 20 % kichik: farq o‘sha, lekin boshqa songa bo‘linadi. Nima bilan solishtirilayotganiga qarang: 100 % o‘sha. 40 % dan 50 % ga o‘sish esa 10 foiz bandi, lekin 25 foiz.',
      ],
      en: [
        'Units tell you what to do. A car uses 6 liters per 100 km, so 250 km take 6/100 · 250 = 15 liters: the kilometers cancel. Density is grams in a cubic centimeter, so 40 cm³ of aluminum at 2.7 g/cm³ weigh 2.7 · 40 = 108 g. If the units of your answer come out wrong, the formula is wrong too.',
        'Percent comparisons don’t work backwards. If A is 25% more than B, then B is 20% less than A: the difference is the same, but it is divided by another number. What comes after “than” is the 100%. And going from 40% to 50% is 10 percentage points, but 25 percent.',
      ],
    },
  ],
});
