import { type Course, makeChoice, makeGap, makeInput, makeLesson, makeMatch, makeMulti, makeSort, makeTrueFalse, makeUnit } from '../../../app/content/dsl';

const phones = `       iPhone  Android  Total
18–29      36       24     60
30–49      12       28     40
Total      48       52    100`;

const lines = makeUnit('Equations and lines', [
  makeLesson(
    'Linear equations',
    [
      'Solving an equation means getting x on its own. Whatever you do to the left side, do to the right. In 5x − 4 = 11, add 4 to get 5x = 15, then divide by 5: x = 3. Multiplying undoes a division, so x/4 = 2 gives x = 8. Expand parentheses first: 2(x + 1) = 2x + 2. If x is on both sides, gather it on one.',
      'Checking is easy: put your number in place of x, and both sides should come out equal. Usually one number works. Sometimes x disappears altogether. If you are left with 6 = 6, any number works, so there are infinitely many solutions. If you are left with 6 = 8, there are none.',
      'Exam wording: “solve for x” and “what is the value of x” both want the number itself. “What value of k” means that another letter is unknown, and x may be given. Watch for “what is the value of 2x”: it doesn’t ask for x.',
    ],
    `3x + 5 = 20
3x = 15
x = 5
Check: 3 · 5 + 5 = 20`,
    [
      makeInput('Solve 4x + 7 = 39. What is x?', ['8'], 'Subtract 7 from both sides to get 4x = 32, then divide by 4.'),
      makeChoice(
        'Solve 3(x − 4) = 15',
        ['x = 9', 'x = 1', 'x = 5', 'x = 19/3'],
        0,
        'Divide both sides by 3: x − 4 = 5, so x = 9. If you expand instead, multiply the 4 by 3 as well, not just x.',
      ),
      makeChoice(
        'For what value of x is 4x − 3 = 2x + 9?',
        ['x = 6', 'x = 3', 'x = 2', 'x = 1'],
        0,
        'Subtract 2x and add 3: 2x = 12. A term changes its sign when it moves to the other side.',
      ),
      makeTrueFalse(
        'The equation 2(x + 5) = 2x + 10 has infinitely many solutions.',
        true,
        'Expand the left side and you get 2x + 10, just like on the right. Any number will do.',
      ),
      makeGap('Finish solving x/3 + 2 = 6', 'x/3 = 4, so x = ___', ['12', '7', '1', '4/3'], 0, 'Here x is divided by 3. To get back to x, multiply 4 by 3.'),
      makeInput(
        'The number x = 3 is a solution of kx − 5 = 16. What is k?',
        ['7'],
        'Put 3 in place of x: 3k − 5 = 16. The rest is an ordinary equation, 3k = 21.',
      ),
    ],
  ),
  makeLesson(
    'Systems of equations',
    [
      'A system is two equations with one shared answer: the same x and y must fit both. You can substitute: if y = x + 2, write x + 2 for y in the other equation. Or you can add: put x + y = 9 and x − y = 3 together, and y cancels out, leaving 2x = 12. In a problem about tickets, one equation counts the tickets and the other the money.',
      'On a graph each equation is a line, and the solution is the point where the lines cross. The lines y = 3x + 1 and y = 3x − 2 are parallel: the number in front of x is the same, but the other isn’t. They never meet, so there is no solution. If both equations give the same line, there are infinitely many.',
      'Exam wording: “the solution to the system is (x, y)” gives you a point that fits both equations. “At how many points do the graphs intersect” asks for the number of solutions. “What is the value of x + y” can often be answered without finding x.',
    ],
    `x + y = 9,  x − y = 3
Add: 2x = 12, x = 6
Substitute: 6 + y = 9
y = 3`,
    [
      makeChoice(
        'Solve the system x + y = 14, x − y = 4. What is x?',
        ['9', '5', '18', '10'],
        0,
        'Add the equations: 2x = 18, so x = 9. The 5 is y, and 18 still has to be halved.',
      ),
      makeInput('A system has two equations, y = 4 and 3x + 2y = 29. What is x?', ['7'], 'Put 4 in place of y: 3x + 8 = 29. That leaves 3x = 21.'),
      makeChoice(
        'At what value of x do the lines y = 3x − 1 and y = x + 9 cross?',
        ['5', '4', '2', '14'],
        0,
        'Where they cross, they share y: 3x − 1 = x + 9, so 2x = 10. The 14 is y at that point.',
      ),
      makeChoice(
        'How many solutions does the system y = 2x + 3, y = 2x − 5 have?',
        ['None', 'One', 'Two', 'Infinitely many'],
        0,
        'Both equations have a 2 in front of x, but the other numbers differ. Such lines are parallel and never meet.',
      ),
      makeTrueFalse(
        'The lines y = x + 1 and y = 7 − x cross at (3, 4). So x = 3, y = 4 solves the system made of these two equations.',
        true,
        'The point lies on both lines, so its numbers fit both equations: 4 = 3 + 1 and 4 = 7 − 3.',
      ),
      makeInput(
        'An adult ticket costs $12 and a child’s ticket $7. A group buys 10 tickets for $90. How many of them are for adults?',
        ['4'],
        'Ten children’s tickets would cost $70. That is $20 short, and each adult ticket adds $5.',
      ),
    ],
  ),
  makeLesson(
    'Lines on a graph',
    [
      'A line is written as y = mx + b. The number m is the slope: how much y changes when x goes up by 1. The number b shows where the line crosses the y-axis. So y = 4x − 1 climbs 4 with every step and crosses the y-axis at (0, −1).',
      'Do you know two points? Divide the difference in y by the difference in x, and you have m. Parallel lines share the same m; for perpendicular lines, the two slopes multiply to −1. A line crosses the x-axis where y = 0. A taxi fare is a line too: b is the starting fee, m the price of each kilometer.',
      'Exam wording: “the y-intercept” is the point with x = 0, “the x-intercept” the one with y = 0. “What is the best interpretation of 3” wants the meaning of that number in the story, not a calculation.',
    ],
    `y = 3x + 2
m = 3, b = 2
Points: (1, 5) and (3, 11)
m = (11 − 5) / (3 − 1) = 3`,
    [
      makeChoice(
        'What is the slope of the line y = 5 − 2x?',
        ['−2', '2', '5', '5/2'],
        0,
        'y stands alone on the left, so the slope is the number in front of x, sign included. The 5 shows where the line crosses the y-axis.',
      ),
      makeInput(
        'A line passes through (1, 3) and (4, 15). What is its slope?',
        ['4'],
        'While x goes up by 3, y goes up by 12. That makes 12 / 3 for each step.',
      ),
      makeChoice(
        'Which line passes through (0, 4) and (2, 10)?',
        ['y = 3x + 4', 'y = 6x + 4', 'y = 3x + 10', 'y = 6x + 10'],
        0,
        'At x = 0 the line is at 4, and that is the number without x. It climbs 6 in two steps, so 3 in one.',
      ),
      makeInput(
        'A taxi charges a starting fee of $3 and another $2 per kilometer. How many dollars does a ride of 9 km cost?',
        ['21'],
        'Nine kilometers come to $18, and the starting fee is paid once.',
      ),
      makeTrueFalse(
        'The lines y = 4x + 1 and y = 4x − 6 are parallel.',
        true,
        'Both climb 4 with every step but start at different heights, so they never meet.',
      ),
      makeChoice(
        'Where does the line y = 2x − 6 cross the x-axis?',
        ['(3, 0)', '(0, −6)', '(−6, 0)', '(0, 3)'],
        0,
        'On the x-axis y is always 0, and 2x − 6 = 0 gives x = 3. At (0, −6) the line crosses the other axis.',
      ),
    ],
  ),
  makeLesson(
    'Inequalities and absolute value',
    [
      'You solve an inequality much like an equation: 2x + 1 < 9 gives 2x < 8, then x < 4. There is one trap. Multiply or divide both sides by a negative number and the sign turns around: −3x < 6 becomes x > −2. Adding and subtracting leave it alone.',
      'The absolute value |x| is the distance from x to zero, and |x − 2| the distance from x to 2. That is why |x − 2| = 3 has two solutions, 5 and −1. Every number between −3 and 3 fits |x| < 3. Mind the ends: with ≤ the number itself counts; with < it doesn’t.',
      'Exam wording: “at least 5” is ≥ 5, “at most 5” is ≤ 5, and “more than 5” leaves 5 out. “Integer” means a whole number, and negative ones count too.',
    ],
    `2x + 3 ≤ 11,  2x ≤ 8,  x ≤ 4
−3x < 12,  x > −4
|x − 2| = 5:  x = 7, x = −3`,
    [
      makeChoice(
        'Solve 3x − 4 < 11',
        ['x < 5', 'x > 5', 'x < 7/3', 'x > 7/3'],
        0,
        'Add 4 to get 3x < 15, then divide by 3. That is a positive number, so the sign stays as it is.',
      ),
      makeChoice(
        'Solve −2x ≥ 8',
        ['x ≤ −4', 'x ≥ −4', 'x ≤ 4', 'x ≥ 4'],
        0,
        'Dividing by −2 turns the sign around. Try a number: at x = −5 the left side is 10, and that is more than 8.',
      ),
      makeTrueFalse(
        'If a < b, then −5a > −5b.',
        true,
        'Both sides were multiplied by a negative number, so the sign turned. For example, 1 < 2, but −5 > −10.',
      ),
      makeInput('The equation |x − 3| = 7 has two solutions. What is their sum?', ['6'], 'At a distance of 7 from 3 you find 10 and −4. Together they make 6.'),
      makeChoice(
        'How many integers satisfy −2 ≤ x < 4?',
        ['6', '5', '7', '4'],
        0,
        'They are −2, −1, 0, 1, 2 and 3. The left end counts; the right end doesn’t.',
      ),
      makeInput('What is the smallest integer x for which 5x − 3 > 24?', ['6'], 'You need 5x > 27. At x = 5 the left side is only 25; at x = 6 it is 30.'),
    ],
  ),
]);

const powersAndShapes = makeUnit('Powers, percents and shapes', [
  makeLesson(
    'Quadratic equations',
    [
      'A quadratic equation looks like ax² + bx + c = 0. First try to factor it: x² − 5x + 6 = (x − 2)(x − 3). A product is zero when one of its factors is, so the roots are 2 and 3. It won’t factor? Work out the discriminant, b² − 4ac. Above zero means two roots, exactly zero means one, below zero means no real roots.',
      'If x² has no number in front, the roots add up to b with its sign changed and multiply to c. For x² − 5x + 6 = 0 that makes 5 and 6. The parabola y = ax² + bx + c has its vertex at x = −b/(2a), halfway between the roots. Spot a difference of squares at once: x² − 25 = (x − 5)(x + 5).',
      'Exam wording: “real solutions” are roots you can mark on the number line, and “no real solutions” hints at the discriminant. “Which expression is equivalent to” asks you to factor or expand, not to solve.',
    ],
    `x² − 7x + 10 = 0
(x − 2)(x − 5) = 0
x = 2 or x = 5
2 + 5 = 7,  2 · 5 = 10`,
    [
      makeInput(
        'What is the sum of the roots of x² − 9x + 14 = 0?',
        ['9'],
        'x² has no number in front, so the sum is the number in front of x with its sign changed. To check: the roots are 2 and 7.',
      ),
      makeChoice(
        'Which expression tells you how many real roots ax² + bx + c = 0 has?',
        ['b² − 4ac', '−b/(2a)', '−b/a', 'c/a'],
        0,
        'That is the discriminant: what counts is whether it is above or below zero. −b/(2a) tells you where the vertex is.',
      ),
      makeTrueFalse(
        'The discriminant of x² + 2x + 5 = 0 is −16. So the equation has no real roots.',
        true,
        'To find the roots you take the square root of the discriminant, and a negative number has no real one. The parabola never touches the x-axis.',
      ),
      makeChoice(
        'Factor x² − 49',
        ['(x − 7)(x + 7)', '(x − 7)(x − 7)', '(x − 49)(x + 1)', '(x − 49)(x − 1)'],
        0,
        'It is a difference of squares, as 49 = 7². With opposite signs −7x and 7x cancel; with two minus signs you are left with −14x.',
      ),
      makeInput('What is the x-coordinate of the vertex of the parabola y = x² − 8x + 3?', ['4'], 'Work out −b/(2a). Here b = −8 and a = 1, which gives 8/2.'),
      makeChoice(
        'At what values of x does the parabola y = x² − 2x − 15 cross the x-axis?',
        ['−3 and 5', '−5 and 3', '−15 and 1', '−1 and 15'],
        0,
        'You need two numbers that add up to 2 and multiply to −15. But −5 and 3 add up to −2: their signs are the wrong way around.',
      ),
    ],
  ),
  makeLesson(
    'Powers and growth',
    [
      'To multiply powers of the same base, add the exponents: 3² · 3⁴ = 3⁶. To divide them, subtract. For a power of a power, multiply: (3²)⁴ = 3⁸. Any nonzero number to the power 0 is 1. To simplify a root, take a square out of it: √50 = √25 · √2 = 5√2.',
      'There are two kinds of growth to tell apart. Add the same number each time, and the growth is linear: 100, 110, 120. Multiply by the same number, and it is exponential: 100, 200, 400. “Up 5% a year” means multiply by 1.05; “down 5%” means multiply by 0.95. After x years, 200 turns into 200 · 1.05ˣ or 200 · 0.95ˣ.',
      'Exam wording: “increases by 20% each year” means times 1.2, “decreases by 20%” times 0.8. “The initial value” is what you have at x = 0. “Exponential decay” is shrinking by the same percentage each time.',
    ],
    `2³ · 2² = 2⁵ = 32
(2³)² = 2⁶ = 64
+20% twice: 50 · 1.2² = 72
×2 three times: 50 · 2³ = 400`,
    [
      makeChoice('What is 2³ · 2⁴?', ['2⁷', '2¹²', '4⁷', '4¹²'], 0, 'Three factors of 2 and four more make seven. The base stays the same.'),
      makeInput('What is 12⁰?', ['1'], 'Any nonzero number to the power 0 is 1. The zero here is an exponent, so nothing is multiplied by it.'),
      makeInput(
        'A town has 20,000 people and grows by 10% every year. How many people will it have in 2 years? Type only the number',
        ['24200'],
        'After a year there are 22,000, and 10% of that is 2,200. Adding 2,000 twice gets the second year wrong.',
      ),
      makeChoice(
        'The number of followers is f(x) = 300 · 1.2ˣ, where x is the number of months. What kind of model is it?',
        ['Exponential growth', 'Exponential decay', 'Linear growth', 'Linear decrease'],
        0,
        'Every month the number is multiplied by 1.2, so it rises by 20%. Linear growth would add the same number each month.',
      ),
      makeTrueFalse('(5³)² = 5⁶', true, 'Three factors of 5, taken twice, make six. The exponents are multiplied: 3 · 2 = 6.'),
      makeChoice('Simplify √72', ['6√2', '2√6', '36√2', '2√36'], 0, '72 = 36 · 2, and √36 = 6. To check: 6 · 6 · 2 = 72.'),
    ],
  ),
  makeLesson(
    'Percents and statistics',
    [
      'Percents are easiest as multiplication. After 30% off, 70% of the price is left: 200 · 0.7 = 140. For a percent increase, divide the rise by the old number: from 50 to 60 it is 10 / 50 = 0.2, which is 20%. To share in the ratio 1 : 3, make 4 equal parts, one for one person and three for the other.',
      'The mean is the sum of the numbers divided by how many there are. The median is the middle one once they stand in order. The range is the largest minus the smallest. A single outlier, a number far from the rest, pulls the mean a long way but hardly moves the median.',
      'Exam wording: “percent increase” compares with the old value. “What percent of 80 is 20” puts 80 under the fraction line. “Average” on its own is the mean, and “which must be true” about an outlier is usually about mean and median.',
    ],
    `$120 − 25%: 120 · 0.75 = $90
40 to 52: 12/40 = 0.3 = 30%
1 2 3 5 9: mean 4, median 3`,
    [
      makeInput(
        'An $80 backpack is 15% off. How many dollars does it cost now?',
        ['68'],
        'You pay 85% of the price: 80 · 0.85 = 68. The discount itself is $12.',
      ),
      makeInput(
        'A ticket went up from $40 to $50. By what percent did the price rise?',
        ['25'],
        'Divide the rise of $10 by the old price: 10 / 40 = 0.25. Dividing by the new one gives 20%, which is wrong.',
      ),
      makeChoice(
        'What is the mean of 3, 8, 6, 21, 12?',
        ['10', '8', '12', '18'],
        0,
        'The sum is 50, and there are five numbers. The 8 is the median and 18 is the range.',
      ),
      makeInput('What is the median of 3, 8, 6, 21, 12?', ['8'], 'Put them in order first: 3, 6, 8, 12, 21. The one in the middle is 8, not 6.'),
      makeChoice(
        'Lola and Temur share $150 in the ratio 2 : 3. How many dollars does Temur get?',
        ['90', '60', '50', '100'],
        0,
        'There are 5 parts of $30 each. Temur gets three of them, Lola two.',
      ),
      makeTrueFalse(
        'In the list 2, 3, 4, 5, 6, the 6 is replaced by 600. The mean rises a lot, but the median stays the same.',
        true,
        'The 4 is still in the middle. The sum has become huge, and the mean goes up with it.',
      ),
    ],
  ),
  makeLesson(
    'Triangles and circles',
    [
      'The angles of any triangle add up to 180°. In a right triangle with legs a and b and hypotenuse c, a² + b² = c². The area of a rectangle is ab, that of a triangle ah/2, where h is the height onto side a. The area of a circle is πr², its circumference 2πr. You will often leave π in the answer as it is.',
      'The sides of a right triangle tell you about its angles. The sine is the opposite leg over the hypotenuse, the cosine the adjacent leg over the hypotenuse, the tangent the opposite leg over the adjacent one. Remember the sines of 30°, 45° and 60°: 1/2, √2/2 and √3/2. Angles are also measured in radians: 180° is π.',
      'Exam wording: “in terms of π” wants an answer such as 9π, not a decimal. “Right triangle” promises an angle of 90°. The exam gives you a reference sheet with the basic formulas, but you will be faster if you know them.',
    ],
    `Legs 6 and 8: √(36 + 64) = 10
r = 5: πr² = 25π, 2πr = 10π
Leg 6 opposite A: sin A = 6/10`,
    [
      makeChoice(
        'The legs of a right triangle are 5 and 12. How long is the hypotenuse?',
        ['13', '17', '7', '√119'],
        0,
        '25 + 144 = 169, and √169 = 13. You add the squares of the legs, not the legs themselves.',
      ),
      makeInput(
        'Two angles of a triangle are 48° and 67°. How many degrees is the third?',
        ['65'],
        'Those two make 115° together. It takes another 65° to reach 180°.',
      ),
      makeInput(
        'A circle has a radius of 6. What is its area? Leave π in your answer, as in 10π',
        ['36π', '36pi', '36 π', '36 pi'],
        'The area is πr², and 6² = 36. The answer field of the exam itself takes no π: there you are asked only for the number before it.',
      ),
      makeChoice(
        'What is sin 60°?',
        ['√3/2', '1/2', '√2/2', '√3'],
        0,
        'From 0° to 90° the sine keeps growing: 1/2 at 30°, √2/2 at 45°, √3/2 at 60°. It is never more than 1.',
      ),
      makeChoice(
        'The leg opposite angle A is 8, the other leg is 15 and the hypotenuse is 17. What is sin A?',
        ['8/17', '15/17', '8/15', '15/8'],
        0,
        'The sine is the opposite leg over the hypotenuse. 15/17 is the cosine and 8/15 the tangent.',
      ),
      makeMatch(
        'Find the formula for each one. The sides are a and b, the height onto side a is h, the radius is r',
        [
          ['Area of a circle', 'πr²'],
          ['Circumference of a circle', '2πr'],
          ['Area of a triangle', 'ah/2'],
          ['Area of a rectangle', 'ab'],
        ],
        'On the exam these are on the reference sheet. To tell the circle’s two apart: areas come in square units, and πr² is the one with a square.',
      ),
    ],
  ),
]);

const harderTopics = makeUnit(
  'The harder topics',
  [
    makeLesson(
      'Functions and parabolas',
      [
        'f(3) means: put 3 in place of x. You work f(g(3)) out from the inside: first g(3), then f of the result. A quadratic function can be written in three ways. a(x − h)² + k shows the vertex, (h, k). a(x − p)(x − q) shows the zeros, p and q. ax² + bx + c shows that you get c at x = 0.',
        'If a is above zero, the parabola opens upward and the vertex is its lowest point. If a is below zero, it opens downward and the vertex is the highest. The vertex lies halfway between the zeros. The graph of f(x − 2) is shifted 2 to the right; f(x + 2), 2 to the left; f(x) + 2, up by 2. And 5 · 3ˣ triples with every step.',
        'Exam wording: **is defined by** — is given by this formula; **vertex form** — the form that shows the vertex; **factored form** — the form that shows the zeros; **minimum value** — the lowest y, not its x; **zeros** — where the function is 0; **translated left** — shifted to the left.',
      ],
      `f(x) = (x − 1)² − 4
Vertex (1, −4), opens upward
Zeros: x = −1 and x = 3
f(0) = 1 − 4 = −3`,
      [
        makeChoice(
          'Where is the vertex of the parabola y = 2(x − 3)² − 5?',
          ['(3, −5)', '(−3, −5)', '(3, 5)', '(−3, 5)'],
          0,
          'The part in parentheses is zero at x = 3, not at −3. What remains of the formula then is −5.',
        ),
        makeInput('A function is defined by f(x) = x² − 2x + 4. What is f(−3)?', ['19'], 'The square of −3 is 9, and −2 · (−3) is 6. That makes 9 + 6 + 4.'),
        makeInput(
          'Given f(x) = 3x − 2 and g(x) = x², what is f(g(3))?',
          ['25'],
          'Start inside: g(3) = 9. Then f(9) = 27 − 2. If you start with f you get 49, but that is g(f(3)).',
        ),
        makeChoice(
          'At what value of x does f(x) = (x − 2)(x − 8) have its minimum?',
          ['5', '2', '10', '−9'],
          0,
          'The zeros are 2 and 8, and the vertex is halfway. The minimum value is −9, but the question is where it is.',
        ),
        makeTrueFalse(
          'The graph of y = (x + 4)² is the graph of y = x² shifted 4 to the left.',
          true,
          'The vertex is where x + 4 is zero, at x = −4. A plus inside the parentheses moves the graph left.',
        ),
        makeMulti(
          'What is true about the parabola y = −(x − 1)² + 9?',
          ['It opens downward', 'The greatest value of y is 9', 'It passes through (4, 0)', 'It crosses the y-axis at y = 9'],
          [0, 1, 2],
          'At x = 0 you get −1 + 9 = 8, not 9. The 9 belongs to the vertex, at x = 1.',
        ),
        makeMatch(
          'How does each function change as x goes up?',
          [
            ['3 · 2ˣ', 'It doubles with every step'],
            ['80 · (1/2)ˣ', 'It halves with every step'],
            ['2x + 3', 'It gains 2 with every step'],
            ['x² − 3', 'First it falls, then it rises'],
          ],
          'With x as an exponent, the function is multiplied each time. With x only multiplied by a number, it changes by the same amount. And x² makes a parabola.',
        ),
      ],
    ),
    makeLesson(
      'Circles and arcs',
      [
        'A circle with center (h, k) and radius r is (x − h)² + (y − k)² = r². On the right is the square of the radius. If there are no parentheses, build them: to x² − 6x add 9, the square of half of 6, and you have (x − 3)². Add the same number on the right. For the distance from the center to a point on the circle, use the Pythagorean theorem.',
        'An angle of 90° at the center cuts out a quarter of the circle: the arc is a quarter of 2πr, the sector a quarter of πr². Any other angle works the same way: divide it by 360°. In radians 180° is π, so 60° is π/3. A tangent is at right angles to the radius it touches. An inscribed angle is half of the central angle on the same arc.',
        'Exam wording: **center** — the middle point; **arc** — a piece of the circle’s edge; **sector** — a slice of it; **central angle** — has its vertex at the center; **inscribed angle** — has its vertex on the circle; **tangent** — a line that touches it once; **chord** — joins two of its points; **radians** — angles counted in parts of π.',
      ],
      `x² + y² − 4x + 2y − 20 = 0
(x − 2)² + (y + 1)² = 20 + 5
Center (2, −1)
r = √25 = 5`,
      [
        makeChoice(
          'What are the center and the radius of the circle (x − 2)² + (y + 5)² = 36?',
          ['(2, −5), r = 6', '(−2, 5), r = 6', '(2, −5), r = 36', '(−2, 5), r = 36'],
          0,
          'At the center both squares are zero: x = 2, y = −5. On the right is r², so the radius is √36.',
        ),
        makeInput(
          'What is the radius of the circle x² + y² − 6x + 8y − 24 = 0?',
          ['7'],
          'Move 24 to the right and complete the squares with 9 and 16: 24 + 9 + 16 = 49. That is r².',
        ),
        makeInput(
          'A circle has a radius of 9. An arc with a central angle of 80° has a length of kπ. What is k?',
          ['4'],
          'All the way around is 18π. The angle takes 80/360 of it, or 2/9, and 2/9 of 18 is 4.',
        ),
        makeChoice(
          'A circle has a radius of 6. What is the area of a sector with an angle of 60°?',
          ['6π', '2π', '36π', '12π'],
          0,
          'The whole circle is 36π, and 60° is a sixth of it. The 2π is the length of the arc, not an area.',
        ),
        makeMatch(
          'Match each angle with its measure in radians',
          [
            ['45°', 'π/4'],
            ['60°', 'π/3'],
            ['120°', '2π/3'],
            ['270°', '3π/2'],
          ],
          'π is 180°. Divide the angle by 180° and multiply by π: 45/180 = 1/4.',
        ),
        makeTrueFalse(
          'At A, line AB touches a circle with center O. So triangle OAB has a right angle at A.',
          true,
          'OA is the radius to the point where they touch. A tangent always meets that radius at 90°.',
        ),
        makeChoice(
          'A circle has its center at (1, 2), and the point (7, 10) lies on it. What is the radius?',
          ['10', '14', '100', '196'],
          0,
          'From the center to the point it is 6 across and 8 up. √(36 + 64) = 10, and 100 is the square of the radius.',
        ),
      ],
    ),
    makeLesson(
      'Probability from a table',
      [
        'A probability is the number of cases that fit divided by the number of all cases. If 5 of 20 cards are blue, the probability of a blue one is 5/20 = 1/4. In a table, first find out which group you are choosing from. “Of the students” and “given that it is a student” mean the same: divide by the number of students, not by everybody in the table.',
        'If two events don’t affect each other, multiply their probabilities: two heads in a row is 1/2 · 1/2 = 1/4. “It won’t happen” is 1 minus “it will”. A probability times the number of tries says how often to expect something. And the share in a random sample is a good guess at the share among everybody.',
        'Exam wording: **selected at random** — everyone has the same chance; **given that** — choose only from this group; **two-way table** — counts by two features; **independent** — one doesn’t affect the other; **random sample** — some people picked by chance; **margin of error** — how far off the estimate may be.',
      ],
      `          Tea  Coffee  Total
Students   30      10     40
Teachers    5      15     20
Total      35      25     60

Tea: 35/60 = 7/12
Tea, if student: 30/40 = 3/4
Student, if tea: 30/35 = 6/7`,
      [
        makeChoice(
          'The table shows the ages and phones of 100 people. One of them is selected at random. What is the probability that they have an iPhone?',
          ['12/25', '13/25', '3/5', '3/4'],
          0,
          '48 of the 100 people have an iPhone, and 48/100 = 12/25. Everybody could be picked, so you divide by 100.',
          phones,
          'text',
        ),
        makeInput(
          'The table shows the ages and phones of 100 people. Someone aged 30–49 is selected at random. What is the probability that they have an Android? Type a fraction in lowest terms, such as 1/4',
          ['7/10', '0.7'],
          'There are 40 people of that age, and 28 of them have an Android. 28/40 reduces to 7/10.',
          'fraction',
          phones,
        ),
        makeChoice(
          'The table shows the ages and phones of 100 people. One of the iPhone owners is selected at random. What is the probability that they are 18–29 years old?',
          ['3/4', '3/5', '9/25', '9/13'],
          0,
          'There are 48 iPhone owners, and 36 of them are that young: 36/48 = 3/4. The other answers divide 36 by 60, by 100 and by 52.',
          phones,
          'text',
        ),
        makeTrueFalse(
          'In the table, two shares are equal: iPhone owners among people aged 18–29, and people aged 18–29 among iPhone owners.',
          false,
          'Both times you start with the 36 young iPhone owners, but 36/60 is 60%, while 36/48 is 75%.',
          phones,
        ),
        makeInput(
          'A coin is tossed three times. What is the probability of three heads? Type a fraction, such as 1/3',
          ['1/8', '0.125'],
          'The tosses don’t affect each other: 1/2 · 1/2 · 1/2 = 1/8.',
          'fraction',
        ),
        makeInput(
          'September has 30 days, and the probability of rain is 0.3 on each of them. How many rainy days should you expect?',
          ['9'],
          'Multiply the probability by the number of days: 0.3 · 30. It may turn out differently, but that is the best guess.',
        ),
        makeChoice(
          'Of 60 students selected at random, 18 bring lunch from home. The school has 900 students. About how many of them bring lunch from home?',
          ['270', '630', '162', '738'],
          0,
          '18 out of 60 is 30%, and 30% of 900 is 270. The 162 comes from taking 18 people for 18%.',
        ),
      ],
    ),
    makeLesson(
      'Units and models',
      [
        'Convert units one at a time. A kilometer has 1,000 meters and an hour 3,600 seconds, so 90 km/h is 90 · 1,000 / 3,600 = 25 m/s. Be careful with areas: a meter has 100 centimeters, but a square meter has 100 · 100 = 10,000 square centimeters.',
        'In the model C = 20 + 3t, 20 is the start, and 3 is added for every unit of t. If the same number is added each time, the growth is linear; if you multiply by the same number, it is exponential. “Doubles every 5 years” is written as 2^(t/5). Don’t add percents that follow one another: +10% and −10% make 1.1 · 0.9 = 0.99, which is 1% less.',
        'Exam wording: **per** — for each; **convert** — change into another unit; **rate of change** — how much is added each time; **linear model** — adds the same amount; **exponential model** — multiplies by the same number; **doubles every 5 years** — is multiplied by 2 once in 5 years.',
      ],
      `108 km/h = 108 · 1,000 / 3,600
= 30 m/s

$200 + 30% = $260
$260 − 30% = $182: −9%`,
      [
        makeInput(
          'A bus is going at 72 km/h. How many meters per second is that?',
          ['20', '20 m/s', '20m/s', '20 meters per second', '20 metres per second'],
          'In an hour the bus covers 72,000 meters. Divide by 3,600 seconds.',
          'm/s',
        ),
        makeChoice(
          'How many square centimeters are there in 3 square meters?',
          ['30,000', '300', '3,000', '300,000'],
          0,
          'A square meter is 100 by 100 centimeters, or 10,000 square centimeters. Multiplying by 100 once converts only a length.',
        ),
        makeChoice(
          'Renting a bike for h hours costs C = 40 + 5h dollars. What does the 5 stand for?',
          ['The price of each hour', 'The fee that is paid once', 'The number of hours', 'The price of the whole rental'],
          0,
          'One more hour adds exactly $5 to C. What you pay once is the $40: that is the price at h = 0.',
        ),
        makeInput(
          'A price goes up by 20%, then the new price goes down by 20%. By what percent is it now lower than it was at first?',
          ['4', '4% lower', 'by 4%'],
          '$100 becomes $120, and 20% of that is $24. You end up with $96.',
          'percent',
        ),
        makeChoice(
          'There are 500 bacteria at first, and their number doubles every 3 hours. How many are there after t hours?',
          ['500 · 2^(t/3)', '500 · 2^(3t)', '500 · 3^(t/2)', '500 · 3^(2t)'],
          0,
          'In t hours they double t/3 times. To check, put in t = 3: it should give 1,000.',
        ),
        makeTrueFalse(
          'A tree grows 30 cm every year. Its height is growing linearly.',
          true,
          'The same length is added every year. In exponential growth, it would add more from year to year.',
        ),
        makeSort(
          'Which model fits?',
          ['Linear', 'Exponential'],
          [
            ['Taxi: +$2 per kilometer', 0],
            ['Deposit: +12% every year', 1],
            ['Candle: −2 cm every hour', 0],
            ['Phone: 20% cheaper every year', 1],
            ['Video: three times the views every day', 1],
            ['Piggy bank: +$15 a week', 0],
          ],
          'If the same number is added or taken away each time, the model is linear. Percents and “three times” multiply, so they are exponential.',
        ),
      ],
    ),
  ],
  [
    'The form of a quadratic shows you its vertex, its zeros or its value at x = 0.',
    'A circle’s equation ends in r². Arcs and sectors are a share of the circle, angle / 360°.',
    'A condition changes the denominator: divide by the group you are choosing from.',
    'Convert areas twice. Adding the same amount is linear; multiplying is exponential.',
  ],
);

const course: Course = { id: 'sat-math', units: [lines, powersAndShapes, harderTopics] };

export default course;
