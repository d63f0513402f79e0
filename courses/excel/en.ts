import { type Course, makeChoice, makeGap, makeInput, makeLesson, makeMatch, makeMulti, makeOrder, makeTrueFalse, makeUnit } from '../../app/content/dsl';

const basics = makeUnit('Cells and formulas', [
  makeLesson(
    'Cells and ranges',
    [
      'In a spreadsheet, columns have letters and rows have numbers. Put the two together and you have a cell’s address, letter first: B2 is in column B, row 2. Several cells side by side are a range. You write its first cell, a colon and its last cell: A1:A5.',
      'A cell holds a number, a text or a date. Its format decides how you see it: 0.5 or 50%. But if you choose the format “Text” and then type numbers, they become text too, and the spreadsheet won’t add them up.',
    ],
    `B2     one cell
A1:A5  5 cells of column A
A1:E1  5 cells of row 1
A1:C3  a square of 9 cells`,
    [
      makeChoice(
        'Lola typed a price into column D, in the seventh row. What is the address of that cell?',
        ['D7', 'G4', 'D4', 'G7'],
        0,
        'The letter names the column, the number the row. G4 is the other way round: the seventh column and the fourth row.',
      ),
      makeInput(
        'The cells B3:B12 hold one mark each. How many marks are there? Type only the number',
        ['10'],
        'Row 3 and row 12 both count: 12 − 3 + 1 = 10. If you just subtract, you lose a cell.',
      ),
      makeChoice(
        'Temur needs three cells of row 2, starting with C2. How does he write this range?',
        ['C2:E2', 'C2:C4', 'C2:F2', 'C2:C5'],
        0,
        'That is C2, D2 and E2. C2:C4 has three cells too, but it runs down the column, and C2:F2 already has four.',
      ),
      makeChoice(
        'A cell already holds the number 5. Jasur chooses the percentage format for it. What does it show now?',
        ['500%', '5%', '50%', '0.05%'],
        0,
        'A format only changes the looks: 1 is 100%, so 5 is 500%. To see 5%, you need 0.05 in the cell.',
      ),
      makeMatch(
        'Match each word with an example',
        [
          ['Column', 'D'],
          ['Row', '5'],
          ['Cell', 'D5'],
          ['Range', 'D5:D9'],
        ],
        'The letter names a column, the number a row, and both together a cell. You can tell a range by its colon.',
      ),
      makeTrueFalse(
        'Cell F3 is in the sixth row and the third column.',
        false,
        'It’s the other way round: F is the sixth column, and 3 is the number of the row.',
      ),
    ],
  ),
  makeLesson(
    'Your first formulas',
    [
      'A formula starts with =. Without it, the cell just shows what you typed. After it come numbers, addresses and signs: + and −, * to multiply, / to divide, ^ for powers. Change a number in a cell, and every formula that uses it works out its answer again.',
      'The order is the same as in maths: brackets first, then powers, then multiplying and dividing, and adding and subtracting last. So =2+3*4 gives 14, but =(2+3)*4 gives 20.',
    ],
    `A1  4
B1  6
=A1+B1 → 10
=A1*B1 → 24
=(A1+B1)/2 → 5
=A1^2 → 16`,
    [
      makeChoice(
        'Lola types exactly this into an empty cell: 8+3. What does the cell show?',
        ['8+3', '11', '83', '=8+3'],
        0,
        'There is no = at the start, so this is plain text to the spreadsheet. The formula =8+3 would show 11.',
      ),
      makeInput(
        'What does a cell with the formula =20-4*3 show? Type only the number',
        ['8'],
        'Multiplying comes first: 4 * 3 = 12, then 20 − 12 = 8. Working from left to right would give 48.',
      ),
      makeInput(
        'A1 holds 8 and B1 holds 2. What does the formula =(A1-B1)^2 show? Type only the number',
        ['36'],
        'Brackets first: 8 − 2 = 6. Then the power: 6 squared is 36.',
      ),
      makeChoice(
        'A1 holds the price of a kilo of rice, B1 the price of a kilo of meat. Which formula gives the price of a kilo of rice and half a kilo of meat?',
        ['=A1+B1/2', '=(A1+B1)/2', '=A1+B1*2', '=(A1+B1)*2'],
        0,
        'Dividing comes before adding, so only the price of the meat is halved. With brackets, you would pay for half a kilo of each.',
      ),
      makeTrueFalse(
        'C1 holds the formula =A1*B1. Aziza corrects the price in A1. She can leave the formula in C1 alone.',
        true,
        'The formula takes whatever A1 holds now, and it updates its answer at once.',
      ),
      makeGap(
        'A1 holds the edge of a cube, 5 metres. Complete the formula for its volume',
        '=A1___',
        ['^3', '^2', '*3', '*2'],
        0,
        'The volume of a cube is its edge to the power of 3: 5^3 = 125. With *, you would only multiply 5 by 3, and ^2 gives the area of one face.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Sums, averages and other functions',
    [
      'A function is a ready-made formula with a name. The brackets tell it what to work with: =SUM(B2:B5) adds every cell from B2 to B5, =SUM(B2,B5) only those two. SUM adds, AVERAGE finds the average, MIN picks the smallest number and MAX the largest. COUNT counts the cells that hold numbers and skips texts and empty cells.',
      'Excel in another language has other names for its functions. In Russian they are СУММ, СРЗНАЧ, МИН, МАКС and СЧЁТ. You can still share the file: everybody sees the names of their own language. Whether a comma or a semicolon separates the arguments depends on regional settings, in Excel and in Google Sheets. This course uses English names and commas.',
    ],
    `B2:B5  12, 20, 8, 16
=SUM(B2:B5) → 56
=AVERAGE(B2:B5) → 14
=MAX(B2:B5)-MIN(B2:B5) → 12
=COUNT(B2:B5) → 4`,
    [
      makeChoice(
        'The cells C2:C30 hold what you spent each day. Which formula shows what the first and the last day cost together?',
        ['=SUM(C2,C30)', '=SUM(C2:C30)', '=MAX(C2,C30)', '=MAX(C2:C30)'],
        0,
        'Commas stand between single cells, here the first and the last one. A colon would add up all the days.',
      ),
      makeInput(
        'Temur got 60, 90, 80 and 90 points in four tests. They are in B2:B5. What does =AVERAGE(B2:B5) show? Type only the number',
        ['80'],
        'The sum is 320, and there are four tests: 320 / 4 = 80.',
      ),
      makeChoice(
        'The six cells A1:A6 hold 10, 0, 25, 0, 5 and the word “no”. What does =COUNT(A1:A6) show?',
        ['5', '6', '3', '40'],
        0,
        'COUNT counts the cells with numbers, and zero is a number too. It skips the word, so the answer is 5, not 6. SUM would give 40.',
      ),
      makeInput(
        'It was 12 degrees in the morning, 27 at noon and 19 in the evening. These numbers are in D1:D3. What does =MAX(D1:D3)-MIN(D1:D3) show? Type only the number',
        ['15'],
        'The largest number is 27, the smallest 12. They are 15 degrees apart.',
      ),
      makeTrueFalse(
        'Sardor typed =SUM(A1:A9) in English Excel. His mother opens the file in Russian Excel and sees =СУММ(A1:A9) there.',
        true,
        'Excel shows the names of functions in its own language. The result stays the same.',
      ),
      makeMatch(
        'A1:A3 hold the numbers 4, 9 and 2. What does each function return for this range?',
        [
          ['SUM', '15'],
          ['AVERAGE', '5'],
          ['MIN', '2'],
          ['MAX', '9'],
        ],
        'The sum is 15 and the average 15 / 3 = 5. MIN and MAX pick one of the numbers themselves.',
      ),
    ],
  ),
  makeLesson(
    'Copying formulas',
    [
      'Write a formula once and drag it down. The addresses in it move along: one row further down, =A2*B2 becomes =A3*B3. That is how one formula fills a whole column.',
      'Some addresses must stay where they are, such as the cell with the tax rate. The sign $ locks them: in $F$1, neither the column nor the row moves, in $F1 only the column is locked, in F$1 only the row. In Excel, you needn’t type the $: put the cursor on the address and press F4. B1 turns into $B$1, then B$1, then $B1, and then it’s B1 again.',
    ],
    `B2:B4  100, 250, 400
F1     0.12
=B2*(1+$F$1) → 112
=B3*(1+$F$1) → 280
=B4*(1+$F$1) → 448`,
    [
      makeChoice(
        'C2 holds the formula =A2*B2. Malika copies it to D2. What is in D2 now?',
        ['=B2*C2', '=A3*B3', '=A2*B2', '=B3*C3'],
        0,
        'The formula moved one column to the right, and both addresses moved with it. The numbers would change if she copied it down.',
      ),
      makeChoice(
        'The prices are in column E. You will copy a formula both down and to the right. How do you write E2 in it so that the column stays and the row changes?',
        ['$E2', '$E$2', 'E$2', 'E2'],
        0,
        'A $ locks the part that comes after it, here the letter of the column. In $E$2, the row wouldn’t move either.',
      ),
      makeTrueFalse(
        'D2 holds =$B2. If you copy it to E2, E2 will hold =$B2 too.',
        true,
        'The formula moved to the right, but column B is locked, and the row is still the same.',
      ),
      makeInput(
        'Cell J2 holds the formula =F2*$G$1. Somebody copies it to J3. Which formula is in J3 now? Type all of it, with the = and without spaces',
        ['=F3*$G$1'],
        'F2 moved down a row and became F3. $G$1 is locked and doesn’t change.',
      ),
      makeGap(
        'The prices are in column B. E1 holds the word “Discount”, and E2 the discount itself. Complete the formula so that you can drag it down',
        '=B2*(1-___)',
        ['$E$2', '$E$1', 'E2', 'E1'],
        0,
        'There is one discount for all prices, so its address is locked. Without the $ signs, E2 would turn into the empty cell E3 one row down, and E1 holds only a word.',
        true,
      ),
      makeChoice(
        'Aziza is typing a formula in Excel on Windows, and the cursor is on the address $C$5. How many times must she press F4 so that only the row stays locked?',
        ['Once', 'Twice', 'Three times', 'Four times'],
        0,
        'C$5 comes right after $C$5. It would take two presses from C5, without the $ signs.',
      ),
    ],
  ),
]);

const dataSets = makeUnit('Big tables', [
  makeLesson(
    'Formulas with conditions',
    [
      'IF chooses between two answers. =IF(B2>=60,"pass","fail") checks the condition: if it holds, you see the first answer, otherwise the second. With several conditions, AND wants all of them to hold, while one is enough for OR. Text in a formula stands in straight quotation marks.',
      'COUNTIF counts the cells that meet a condition: =COUNTIF(B2:B5,">=60") tells you how many people passed. SUMIF adds: first you say where to look, then what to look for, and last which numbers to add.',
    ],
    `B2:B5  72, 45, 60, 90
=IF(B2>=60,"pass","fail") → pass
=COUNTIF(B2:B5,">=60") → 3
D2:D4  food, taxi, food
E2:E4  40, 25, 30
=SUMIF(D2:D4,"food",E2:E4) → 70`,
    [
      makeChoice(
        'A ticket costs 45,000 UZS, and 20,000 less for children under 12. B2 holds a child’s age: 12. What does =45000-IF(B2<12,20000,0) show?',
        ['45000', '25000', '20000', '0'],
        0,
        '12 isn’t less than 12, so the condition doesn’t hold, and IF takes what stands at the end: 0. There is no discount. With <=, you would see 25000.',
      ),
      makeInput(
        'You need 50 points to pass the exam. C2 holds 50. What does =IF(C2>=50,1,0) show? Type only the number',
        ['1'],
        'The sign >= means “greater than or equal to”, so 50 will do, and IF takes what comes right after the condition: 1.',
      ),
      makeChoice(
        'The amounts of your orders are in one column. Which function tells you how much money the orders over 500 brought in?',
        ['SUMIF', 'COUNTIF', 'IF', 'AND'],
        0,
        'SUMIF adds up the amounts that meet the condition. COUNTIF would only tell you how many such orders there were.',
      ),
      makeChoice(
        'A table lists goods: where from (column A), where to (B), their weight (C) and their price (D). What does =SUMIF(B:B,"Bukhara",C:C) work out?',
        ['The weight of goods to Bukhara', 'The weight of goods from Bukhara', 'The price of goods to Bukhara', 'The price of goods from Bukhara'],
        0,
        'SUMIF looks for “Bukhara” in column B, among the cities that goods are sent to, and adds up the weights from column C. For goods from Bukhara, it would need column A.',
      ),
      makeTrueFalse(
        'A1 holds 5 and B1 holds 20. The formula =AND(A1>10,B1>10) returns TRUE.',
        false,
        'AND wants both conditions to hold, and 5 isn’t greater than 10. One of them would be enough for OR.',
      ),
      makeGap(
        'B2 holds the temperature: over 25 is “hot”, anything else “cool”. C2 holds the speed of the wind: over 10 is “windy”, anything else “calm”. Complete the formula for the wind',
        '=IF(C2>10,"windy",___)',
        ['"calm"', '"windy"', '"cool"', '"hot"'],
        0,
        'The last place is for the answer when the condition doesn’t hold, and for the wind that is “calm”. “Cool” belongs to the rule for the temperature.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Looking things up',
    [
      'VLOOKUP finds a row by its key and takes what you need from it, for example a price by its product code. You tell it four things: what to find, in which table, which column of it has the answer, and 0 (or FALSE) for “exact matches only”. It looks for the key in the first column of the table. If the key isn’t there, you see the error #N/A.',
      'Newer versions have XLOOKUP as well. You tell it what to find, where to look and where to take the answer from: =XLOOKUP(102,A2:A4,C2:C4). The key can be in any column, even to the right of the answer, and there are no columns to count.',
    ],
    `Code | Product | Price
101 | tea | 18
102 | coffee | 45
103 | honey | 60
=VLOOKUP(102,A2:C4,3,0) → 45
=XLOOKUP(102,A2:A4,C2:C4) → 45`,
    [
      makeChoice(
        'A2:B5 hold products and prices: teapot 90, teaspoon 20, tea 30, tea towel 60. What does =VLOOKUP("tea",A2:B5,2,0) return?',
        ['30', '90', '20', '60'],
        0,
        'The zero at the end asks for an exact match, so only the row with the plain word “tea” will do. The teapot comes first, but a similar start isn’t enough.',
      ),
      makeInput(
        'A table fills B2:E40: codes in B, products in C, shelves in D, prices in E. Which column number does VLOOKUP need to get the price? Type only the number',
        ['4'],
        'You count from where the table itself begins: B, C, D, E. On the whole sheet, E is the fifth column, but this table starts at B.',
      ),
      makeTrueFalse(
        'Column A holds names, column B phone numbers. With the table A2:B90, VLOOKUP can find a phone number by its name, but not a name by its phone number.',
        true,
        'VLOOKUP looks for the key in the first column of the table only, and here that column holds the names.',
      ),
      makeChoice(
        'Product codes are in A2:A9, prices in B2:B9. The code 101 is there, with the price 18, but there is no code 999. What do =VLOOKUP(999,A2:B9,2,0) and =VLOOKUP(101,A2:B9,2,0) return, in this order?',
        ['#N/A and 18', '18 and #N/A', '0 and 18', '18 and 0'],
        0,
        'There is no code 999, so the first formula answers with the error #N/A, not with a zero. The zero in its brackets only asks for an exact match.',
      ),
      makeChoice(
        'The columns of a guest list are room, surname and city, in this order. Which task can XLOOKUP do, but not VLOOKUP?',
        ['Find a room by the surname', 'Find a city by the surname', 'Find a surname by the room', 'Find a city by the room'],
        0,
        'The room is to the left of the surname, and VLOOKUP only takes answers from the right of the key. It can find the city by the surname: the table just has to start with the surnames.',
      ),
      makeMatch(
        'What goes where in the brackets of VLOOKUP? Match each place with its job',
        [
          ['First', 'what to find'],
          ['Second', 'the whole table'],
          ['Third', 'the number of the answer’s column'],
          ['Fourth', 'exact or approximate'],
        ],
        'First “what” and “where”, then where the answer is, and last how exact the match must be.',
      ),
    ],
  ),
  makeLesson(
    'A tidy table',
    [
      'Sorting changes the order of the rows, for example to put the largest amounts at the top. Select all the columns first, or the numbers will move and the names will stay behind. A filter leaves the order alone. It hides the rows you don’t need, and they come back when you remove it.',
      'Conditional formatting colours cells by a rule, such as everything below the target. The numbers stay as they are. A drop-down list prevents mistakes while people type: they pick one of the ready answers, so everybody spells it the same way.',
    ],
    `Sorting: largest amounts first
Filter: only Samarkand
Colour: red if the amount is below 100
Drop-down list: yes, no`,
    [
      makeChoice(
        'A table has 300 orders: 60 from Khiva, 200 from Tashkent and the rest from Bukhara. Aziza switches on the filter “Khiva” and then changes it to “Tashkent”. How many orders does she see?',
        ['200', '60', '300', '0'],
        0,
        'A filter doesn’t delete anything. “Khiva” only hid the orders from Tashkent, and the new filter brought them back and hid the others.',
      ),
      makeTrueFalse(
        'Column A holds names, column B points. If you select and sort only the points, they will stay beside their names.',
        false,
        'Only the points move, and people end up with someone else’s result. That’s why you select both columns.',
      ),
      makeChoice(
        'Sardor switches on conditional formatting: marks below 3 are red, 3 is yellow, 4 is blue and 5 is green. Then he corrects a 2 to a 4. Which colour is the cell now?',
        ['Blue', 'Red', 'Yellow', 'Green'],
        0,
        'Conditional formatting watches the number: a new mark gets a new colour. The cell would stay red if somebody had coloured it by hand.',
      ),
      makeChoice(
        '500 people will fill in a survey with four columns: surname, phone, district, comment. Which of them suits a drop-down list?',
        ['District', 'Surname', 'Phone', 'Comment'],
        0,
        'There are few districts, and they come up again and again: if people pick one from a list, they all spell it the same way. Surnames, phone numbers and comments are different for everybody.',
      ),
      makeOrder(
        'Malika is preparing a sales report. Put the steps in order',
        ['Correct the typing errors in the data', 'Work out totals from the clean data', 'Sort the finished totals', 'Show this order in a chart'],
        'An error left in at the start would spoil the totals, and the chart with them. So the data are checked first.',
      ),
      makeGap(
        'Jasur wants dates that have passed to turn red by themselves. Complete the advice',
        'Try ___ here: you set the rule just once.',
        ['conditional formatting', 'a drop-down list', 'sorting', 'a filter'],
        0,
        'Conditional formatting colours cells by a rule, for example all dates before today. A filter would only hide the other dates.',
      ),
    ],
  ),
  makeLesson(
    'Charts and pivot tables',
    [
      'The question decides the chart. How did it change over time? A line. Where is there more and where less? Columns. What shares make up the whole? A pie, but only if there are few of them. Label the axes and the units: 50 what, thousands or pieces?',
      'A pivot table gives you totals without formulas. Drag the field “City” to the rows, “Month” to the columns and “Amount” to the values, and thousands of sales turn into one small table. A field among the filters can leave you with a single year, for example.',
    ],
    `How did sales grow? A line
Which shop sold more? Columns
How is the budget split? A pie
What did each city sell each month?
A pivot table`,
    [
      makeChoice(
        'All year, Lola has noted when guests come to her café. Which chart shows how their number changes from morning to evening?',
        ['A line of the hours', 'A line of the months', 'A pie of the hours', 'A pie of the months'],
        0,
        'A line shows how a number changes over time, and time here means the hours of the day. A line of the months would tell her how the year went.',
      ),
      makeChoice(
        'Temur builds a pivot table from 5,000 sales: “Product” in the rows, “City” in the columns, “Amount” in the values. What does he see in one of its cells?',
        ['Income from tea in Khiva', 'Income from tea in May', 'Number of tea sales in Khiva', 'Number of tea sales in May'],
        0,
        'Each cell is where a product and a city meet, and its amounts are already added up. For the income in May, he needs the field “Month”.',
      ),
      makeMatch(
        'Aziza is building a pivot table of her sales. Match each area with what it gives her',
        [
          ['Rows', 'cities one below the other'],
          ['Columns', 'months from left to right'],
          ['Values', 'sums of sales in the middle'],
          ['Filters', 'only one year is counted'],
        ],
        'Rows and columns split the sales into groups, the values give each group’s total, and the filter leaves out the rest.',
      ),
      makeTrueFalse(
        'A shop has 25 kinds of tea. A pie chart is the best way to show which one sells slightly better than the others.',
        false,
        'Twenty-five thin slices all look the same. In columns sorted by height, you see the difference at once.',
      ),
      makeChoice(
        'Four branches earned almost the same in May. Which chart shows best who is ahead?',
        ['Columns for the branches', 'Columns for the products', 'A pie of the branches', 'A pie of the products'],
        0,
        'Columns stand side by side, so you see even a small difference in height. Nobody can tell four almost equal slices of a pie apart.',
      ),
      makeMulti(
        'People who don’t know your table will see your chart. What does it need so that they understand it?',
        ['A title', 'Labels on the axes', 'Units of measurement', 'A new colour for every column'],
        [0, 1, 2],
        'The labels say what is shown and how it is measured. If every column has another colour, people look for a meaning that isn’t there.',
      ),
    ],
  ),
]);

const advanced = makeUnit(
  'Formulas for serious work',
  [
    makeLesson(
      'Several conditions and lookup by place',
      [
        'SUMIFS adds the numbers for which every condition holds. The column with the numbers comes first, then pairs of “where to look, what to find”: `=SUMIFS(C:C,A:A,"Khiva",B:B,"site")`. AVERAGEIFS is built the same way, and COUNTIFS needs only the pairs. A comparison goes into quotation marks as a whole.',
        'MATCH tells you the place of a value in a list, and the 0 at its end asks for an exact match. INDEX takes what stands at that place. Together they look things up in any direction, even in old versions of Excel: `=INDEX(A:A,MATCH(205,D:D,0))` finds a city by its code.',
      ],
      `City | Channel | Amount | Code
Khiva | site | 90 | 204
Bukhara | site | 60 | 205
Khiva | market | 120 | 206
=SUMIFS(C:C,A:A,"Khiva",B:B,"site") → 90
=COUNTIFS(C:C,">=90") → 2
=INDEX(A:A,MATCH(205,D:D,0)) → Bukhara`,
      [
        makeChoice(
          'Each row is one purchase: column A says how many pieces were bought, column B at which price. Which formula tells you how many pieces were sold in all at the price of 5?',
          ['=SUMIFS(A2:A90,B2:B90,5)', '=SUMIFS(B2:B90,A2:A90,5)', '=COUNTIFS(A2:A90,5)', '=COUNTIFS(B2:B90,5)'],
          0,
          'In SUMIFS, the numbers to add come first: it adds up the pieces and checks the price. In SUMIF, with its single condition, the order is different, so it’s easy to mix them up.',
        ),
        makeChoice(
          'The table fills columns A, B and C. What does the formula return?',
          ['65', '40', '115', '135'],
          0,
          'Both conditions hold in two rows: 40 + 25 = 65. All of Khiva is 135, and the whole site is 115.',
          `Khiva | site | 40
Khiva | market | 70
Termez | site | 50
Khiva | site | 25

=SUMIFS(C:C,A:A,"Khiva",B:B,"site")`,
          'text',
        ),
        makeGap(
          'The amounts of your orders are in column C. Count the orders of 100 or less',
          '=COUNTIFS(C2:C90,___)',
          ['"<=100"', '"<100"', '">=100"', '">100"'],
          0,
          'Orders of exactly 100 count too, so you need <=. With <, they would be left out.',
          true,
        ),
        makeInput(
          'What does the formula `=MATCH("plum",{"pear";"quince";"plum"},0)` return? Type only the number',
          ['3'],
          'MATCH returns a place in the list, and it counts from one: the plum is third.',
        ),
        makeTrueFalse(
          'Column A holds names, column F passport numbers. Together, INDEX and MATCH can find a name by its number.',
          true,
          'MATCH finds the place of the number in column F, and INDEX takes the name from the same place in column A. They don’t care if the key is on the left or on the right.',
        ),
        makeMatch(
          'Match each function with the question that it answers',
          [
            ['SUMIFS', 'How much money went on tea in May?'],
            ['COUNTIFS', 'How many times was tea bought in May?'],
            ['MATCH', 'At which place in the list is tea?'],
            ['INDEX', 'What is fifth in the list?'],
          ],
          'SUMIFS adds up money, COUNTIFS counts purchases. MATCH goes from a value to its place, and INDEX from a place to its value.',
        ),
        makeChoice(
          'D1 holds a heading, D2 the code 206 and D3 the code 204. What does `=MATCH(206,D2:D90,0)` return?',
          ['1', '2', '0', '206'],
          0,
          'MATCH counts places from the start of the range, and this one starts at D2. So the code 206 is first, although it is in row 2.',
        ),
      ],
    ),
    makeLesson(
      'Texts and dates',
      [
        '`TRIM` removes extra spaces. `LEFT` and `RIGHT` take characters from the start and from the end, and `MID` from the middle: `MID(A2,4,2)` takes two characters, starting with the fourth. The sign `&` joins texts, and TEXTJOIN joins a whole list, with commas for example.',
        'To a spreadsheet, a date is the number of a day, so you can subtract dates. NETWORKDAYS counts working days, without Saturdays and Sundays. EDATE moves a date by whole months. EOMONTH moves it in the same way and then takes the last day of that month. TEXT turns a number or a date into text by a pattern: `TEXT(7,"000")` gives 007, and the pattern “#,##0” groups thousands. The letters in a date pattern depend on regional settings: German ones want jjjj instead of yyyy.',
      ],
      `A1  "  Lola  "
A2  "UZ-3805"
A3  2026-02-10
=TRIM(A1) → Lola
=RIGHT(A2,4) → 3805
=EOMONTH(A3,0) → 2026-02-28
=EDATE(A3,3) → 2026-05-10
=TEXT(A3,"yyyy-mm") → 2026-02`,
      [
        makeChoice(
          'What does `=RIGHT("Bukhara",3)` return?',
          ['ara', 'Buk', 'har', 'kha'],
          0,
          'RIGHT takes three characters from the end. LEFT would take the first three, Buk.',
        ),
        makeInput(
          'The code of a customer is hidden in an order number. The formula `=MID("904815627",4,4)` takes it out. Which code is it? Type only the number',
          ['8156'],
          'The fourth character is 8. From there, it takes four characters: 8, 1, 5, 6.',
        ),
        makeTrueFalse(
          'A2 holds the date of your exam, B2 today’s date. If you subtract B2 from A2, you get the number of days you have left.',
          true,
          'Each date is the number of a day, so the difference is a number of days. If you see a strange date instead, change the cell’s format to a number.',
        ),
        makeChoice(
          'Which date does `=EOMONTH(DATE(2027,2,10),1)` return? February 2027 has 28 days',
          ['2027-03-31', '2027-02-28', '2027-03-10', '2027-03-28'],
          0,
          'EOMONTH moves the date by a month, to March, and takes the last day of March. You would get 10 March from EDATE, and the last day of February with a 0 instead of the 1.',
        ),
        makeGap(
          'A name from a survey has extra spaces before and after it. Remove them',
          '=___(A2)',
          ['TRIM', 'MID', 'TEXT', 'TEXTJOIN'],
          0,
          'TRIM removes the spaces at both ends and leaves single ones between words. MID takes characters from the middle, but you must tell it where to start and how many to take.',
          true,
        ),
        makeMatch(
          'Match each function with something that it can return',
          [
            ['NETWORKDAYS', 'the working days until your holiday'],
            ['EDATE', 'the date 3 months from now'],
            ['TEXT', 'number 7 written as 007'],
            ['TEXTJOIN', 'all names with commas between them'],
          ],
          'TEXT changes how one value looks, while TEXTJOIN makes one text out of many.',
        ),
        makeChoice(
          'How many days does `=DATE(2027,3,8)-DATE(2027,2,26)` show? February 2027 has 28 days',
          ['10', '11', '12', '13'],
          0,
          'From 26 to 28 February it is two days, plus eight in March. You get 11 if you count 26 February too, and it would be 12 if February had 30 days.',
        ),
      ],
    ),
    makeLesson(
      'One formula, a whole table',
      [
        'In Excel 365, in Excel 2021 and later and in Google Sheets, one formula can fill many cells. `UNIQUE(A1:A3)` lists the values without repeats, in the order in which they first appear. `SORT(A1:B3,2,-1)` sorts a table by its second column, and −1 means “largest first”. `FILTER(A1:A3,B1:B3>40,"none")` keeps what meets the condition. Its two ranges are equally long.',
        'You can put functions inside one another, and the innermost one works first. If a filled cell is in the way of the result, Excel shows `#SPILL!`: clear the space. If FILTER finds nothing, you get `#CALC!`. To see a word instead of the error, add it as the third argument.',
      ],
      `tea | 30
honey | 90
tea | 50
=UNIQUE(A1:A3) → tea, honey
=SORT(A1:B3,2,-1) → honey 90, tea 50, tea 30
=FILTER(A1:A3,B1:B3>99,"none") → none
=SORT(UNIQUE(FILTER(A1:A3,B1:B3>40))) → honey, tea`,
      [
        makeChoice(
          'A1:A5 hold the letters B, A, B, C, A. What does `=UNIQUE(A1:A5)` return?',
          ['B, A, C', 'A, B, C', 'C, B, A', 'B, C, A'],
          0,
          'Each letter stays once, in the order in which they first appear. Only SORT would put them in alphabetical order.',
        ),
        makeChoice(
          'Columns A, B and C hold names, points and ages. Who comes first after `=SORT(A2:C9,3,1)`?',
          ['Whoever is the youngest of all', 'Whoever is the oldest of all', 'Whoever has the most points', 'Whoever has the fewest points'],
          0,
          'The 3 picks the third column, the ages, and 1 puts the smallest first. For the largest first, you need −1.',
        ),
        makeTrueFalse(
          'UNIQUE needs the cells D1:D5 for its result, but somebody’s phone number is in D3. Excel will show the error #SPILL! instead of the result.',
          true,
          'A formula doesn’t delete other people’s data. Take the number out of D3, and the result appears by itself.',
        ),
        makeGap(
          'Names are in A2:A10, with an amount beside each of them in column B. Keep the names of those who spent more than 100',
          '=FILTER(A2:A10,___>100)',
          ['B2:B10', 'B2:B9', 'B1:B10', 'B1:B9'],
          0,
          'Every name needs the amount from its own row, so the amounts run from row 2 to row 10 as well. B1:B9 is just as long, but one row off: people would get someone else’s amount.',
          true,
        ),
        makeInput(
          'How many numbers does `=FILTER({4;9;12;8;15},{4;9;12;8;15}>8)` return? Type only the number',
          ['3'],
          '9, 12 and 15 are greater than 8. The 8 itself doesn’t count: it isn’t greater than 8.',
        ),
        makeChoice(
          'Malika uses FILTER to find orders over 500, with 0 as the third argument. There are no such orders. What does she see?',
          ['The number 0', 'The word “none”', 'The error #CALC!', 'An empty cell'],
          0,
          'The third argument is the answer for when nothing is found. Without it, she would see the error. This zero doesn’t ask for an exact match, as it does in MATCH.',
        ),
        makeOrder(
          'SORT is on the outside, UNIQUE is in its brackets, and FILTER is in the brackets of UNIQUE. In which order do they work?',
          ['FILTER', 'UNIQUE', 'SORT'],
          'Each function needs the finished result of the one in its brackets. So the innermost one begins.',
        ),
      ],
    ),
    makeLesson(
      'A table without errors',
      [
        'It’s easier to keep errors out than to hunt for them. Data validation accepts only what you allow: numbers from 1 to 5, dates that aren’t in the past, or answers from a list. Sheet protection guards your formulas, while people can still type into the cells that you unlocked beforehand.',
        'IFERROR turns an error into plain words: `=IFERROR(XLOOKUP(D2,A:A,B:B),"none")`. And conditional formatting finds suspicious cells for you. The rule `=COUNTIF(A:A,A1)>1` marks repeats, and `=B1<TODAY()` marks deadlines that have passed: TODAY returns today’s date.',
      ],
      undefined,
      [
        makeChoice(
          'In a table of prices, everybody may type the number of items, but nobody should be able to change the formulas. What will help?',
          ['Sheet protection', 'Data validation', 'A filter on the column', 'Conditional formatting'],
          0,
          'Unlock the cells for the numbers and protect the sheet: the formulas stay locked. Data validation checks what people type, but doesn’t guard formulas.',
        ),
        makeGap(
          'The code in D2 isn’t in the list. Show the word “none” instead of #N/A',
          '=___(XLOOKUP(D2,A:A,B:B),"none")',
          ['IFERROR', 'IF', 'FILTER', 'TEXT'],
          0,
          'IFERROR shows what the lookup found, or your text if there is an error. IF would return #N/A itself: it gets an error instead of a condition.',
          true,
        ),
        makeChoice(
          'People may order two tickets at most from one phone. Column A holds the phone number for each ticket. Which rule highlights those who ordered more?',
          ['=COUNTIF(A:A,A1)>2', '=COUNTIF(A:A,A1)>1', '=COUNTIF(A:A,A1)=2', '=COUNTIF(A:A,A1)=1'],
          0,
          'The formula counts how often the number in A1 occurs in the whole column. Twice is allowed. With >1, it would also highlight those who ordered exactly two tickets.',
        ),
        makeTrueFalse(
          'A teacher unlocked the cells for the answers and protected the sheet. Now her pupils can’t type their answers.',
          false,
          'Protection only affects locked cells. The pupils can fill in the answers, and the formulas stay safe.',
        ),
        makeMulti(
          'Sardor is setting up data validation for a survey. Which conditions can it check?',
          ['An age from 7 to 99', 'A date that isn’t in the past', 'A city from a ready list', 'A name in bold type'],
          [0, 1, 2],
          'Validation looks at what people type: a number, a date, a word from a list. Bold type is only decoration.',
        ),
        makeChoice(
          'Column B holds deadlines. The rule `=B1>=TODAY()` colours them green. Which deadlines turn green?',
          ['Today’s and later ones', 'Tomorrow’s and later ones', 'Today’s and earlier ones', 'Yesterday’s and earlier ones'],
          0,
          'The sign >= means “today or later”. With >, today’s deadline would stay as it is.',
        ),
        makeMatch(
          'Match each error with its cause',
          [
            ['#N/A', 'what you look for isn’t in the list'],
            ['#DIV/0!', 'a number is divided by zero'],
            ['#VALUE!', 'a word is added to a number'],
            ['#REF!', 'a cell of the formula was deleted'],
          ],
          'The code tells you where to look: at the key, the divisor, the kind of data or the address.',
        ),
      ],
    ),
  ],
  [
    'SUMIFS adds under several conditions, and INDEX with MATCH looks things up in any direction.',
    'TRIM cleans up texts, and you can subtract dates because each one is the number of a day.',
    'With UNIQUE, SORT and FILTER, one formula fills many cells.',
    'Data validation keeps errors out, and IFERROR explains them in words.',
  ],
);

const course: Course = { id: 'excel', units: [basics, dataSets, advanced] };

export default course;
