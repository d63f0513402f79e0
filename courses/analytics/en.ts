/*
 * Builds the English text of the analytics course as plain data, running nested maker calls once,
 * when the module loads. Exercises are made first, as arguments of their lesson; lessons are
 * gathered into four unit constants, and those go into one Course object, which is the default
 * export. No state is shared between the calls, so a lesson can be edited alone, but argument
 * position carries the meaning throughout. Choices and gaps name their right answer by index, so
 * options, index and explanation have to change together.
 */
import {
  type Course,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeMatch,
  makeMulti,
  makeOrder,
  makeSort,
  makeTrueFalse,
  makeUnit,
} from '../../app/content/dsl';

/**
 * A lesson takes a title, two paragraphs, an example, its exercises and, for SQL lessons, a
 * language tag. In each choice here the right option stands first and the index is 0, so moving an
 * option without changing the index marks a wrong one as correct. Wrong options often come from a
 * definite slip: in the party question the mean is (4 × 10 + 70) ÷ 5 = 22, a rise of 12, while 15
 * is 60 ÷ 4. Input answers list each accepted spelling, as with 390 and 390,000 for the point
 * halfway between 360 and 420.
 */
const firstSteps = makeUnit('First answers from data', [
  makeLesson(
    'Question first, numbers second',
    [
      'Analysis starts with a question that a decision hangs on. “Let’s look at sales” isn’t one. “How many guests come before ten in the morning?” is: the answer tells you whether to open the café earlier. You measure the answer with a metric, a figure with an exact counting rule, such as the share of orders that were paid.',
      'You can count people, or you can count events: a visit, a view, a payment. One person creates many events in a day, so decide in advance who or what you count, and over which period. Check the data too: if two days were never recorded, the total will be wrong.',
    ],
    `Question: who came back after a week?
Event: opening the app
We count: learners, not visits
Period: 1 to 30 September`,
    [
      makeChoice(
        'A baker wonders whether to bake on Sundays too. Which question should the analysis start with?',
        [
          'How many people would come on a Sunday?',
          'Which kind of bread do people buy most?',
          'At what time of day is the shop busiest?',
          'What does bread cost at the bakery next door?',
        ],
        0,
        'The decision hangs on this answer. The others help to choose the bread, the opening hours or the price, but they don’t tell the baker whether Sundays are worth it.',
      ),
      makeChoice(
        'In one day, Temur opened a shop’s app three times and paid for two orders. A report counts payments only. What does it show?',
        ['2 events, 1 user', '3 events, 1 user', '5 events, 1 user', '1 event, 1 user'],
        0,
        'Every payment is an event of its own, so there are two, both by the same person. With the visits counted too, it would be 3 + 2 = 5 events.',
      ),
      makeInput(
        'The average bill and the share of customers who return are figures that tell you how a café is doing. What are such figures called? The word begins with “met”',
        ['metrics', 'metric'],
        'A metric turns “business is good” into a number that you can compare with last month.',
      ),
      makeTrueFalse(
        'In one evening, 500 clip views were recorded. There may have been only 40 viewers.',
        true,
        'One viewer watches many clips, and every view is a new event.',
      ),
      makeMatch(
        'Match each word with an example from an online shop',
        [
          ['User', 'Malika'],
          ['Event', 'a payment at 18:05'],
          ['Metric', 'the share of orders that were paid'],
          ['Period', '1 to 31 March'],
        ],
        'An event happens at one moment. A metric boils many events down to one number.',
      ),
    ],
  ),
  makeLesson(
    'Mean and median',
    [
      'To find the mean, add all the numbers up and divide by how many there are. But a single huge number drags it along. Four people waited 5 to 7 minutes for a bus, and the fifth waited 46. The mean is 14 minutes, though hardly anybody waited that long.',
      'The median is the number in the middle once they all stand in order. It doesn’t care how big the biggest one is, so for prices, incomes and times it’s often more honest. With an even count, take the two middle numbers and find the point halfway between them.',
    ],
    `Waited for a bus: 5, 6, 6, 7, 46 minutes
Mean: 70 ÷ 5 = 14
Median: 6`,
    [
      makeInput(
        'Five friends took 12, 15, 10, 14 and 90 minutes to get to the cinema. Find the median',
        ['14'],
        'In order: 10, 12, 14, 15, 90. The middle one is 14, and the friend who got lost doesn’t change that.',
      ),
      makeChoice(
        'Four children at a party are all 10 years old. Lola works out their median age, Temur the mean. Then a grandfather joins them, aged 70. Whose number grows more, and by how much?',
        ['Temur’s, by 12', 'Temur’s, by 15', 'Lola’s, by 12', 'Lola’s, by 15'],
        0,
        'Together they are 4 × 10 + 70 = 110 years old, so the mean of the five is 22, which is 12 more. The median is still 10. You get 15 if you share the extra 60 years among four people and forget the grandfather.',
      ),
      makeInput(
        'Over three days, Lola solved 8, 5 and 11 problems. How many is that a day on average?',
        ['8', 'eight'],
        'That’s 24 problems in three days: 24 ÷ 3 = 8.',
      ),
      makeInput(
        'The same trainers cost 300, 420, 360 and 900 thousand UZS in different shops. What is the median price, in thousands?',
        ['390', '390,000'],
        'In order: 300, 360, 420, 900. There are two numbers in the middle, 360 and 420, and halfway between them is 390.',
      ),
      makeTrueFalse(
        'Nine pizzas arrived in 25 to 35 minutes, and the tenth took six hours. That one pizza made the median time several times longer.',
        false,
        'The median is still somewhere between 25 and 35 minutes. It’s the mean that has about doubled.',
      ),
    ],
  ),
  makeLesson(
    'Your first SQL queries',
    [
      'SQL is the language for asking a database questions. A query reads almost like a sentence: SELECT name FROM users WHERE age > 18 means “get the names from the users table where the age is over 18”. SELECT names the columns, FROM names the table, and WHERE keeps only the rows that fit.',
      'In a condition, text goes in single quotes and numbers stand as they are. ORDER BY sets the order of the rows: smallest first by default (ASC), largest first with the word DESC. A query like this never changes the data in the table.',
    ],
    `SELECT name, city
FROM users
WHERE age >= 18;`,
    [
      makeInput(
        'You need only the name and city columns from a table. Which SQL word goes in front of them?',
        ['select'],
        'SELECT lists the columns. The other columns stay out of the answer.',
      ),
      makeChoice(
        'A query about learners has the condition WHERE score > 90. What does it decide?',
        ['Which learners to show', 'Which columns to show', 'Which order to use', 'Which table to open'],
        0,
        'Only those with more than 90 points are in the answer. WHERE doesn’t put the best first: ORDER BY sets the order. And it’s SELECT that picks the columns.',
      ),
      makeInput('Which word is missing from this query: SELECT title … books?', ['from'], 'FROM says which table the column comes from: title from books.'),
      makeChoice(
        'The city column says where people were born, and the home column says where they live. What does this query return?',
        [
          'The names of people born in Bukhara',
          'The names of people living in Bukhara',
          'The ages of people born in Bukhara',
          'The ages of people living in Bukhara',
        ],
        0,
        'WHERE looks at city, and that’s where people were born. SELECT takes one column, name. To find those who live in Bukhara, use the home column.',
        `SELECT name
FROM users
WHERE city = 'Bukhara';`,
        'sql',
      ),
      makeGap(
        'Put the best results first',
        'SELECT name, score FROM users\nORDER BY score ___;',
        ['DESC', 'ASC', 'MAX', 'MIN'],
        0,
        'DESC means from largest to smallest, and ASC the other way round. MAX doesn’t sort rows: it finds the one largest number.',
        true,
      ),
    ],
    'sql',
  ),
  makeLesson(
    'Groups and totals',
    [
      'How many orders does each city have? GROUP BY city puts the rows of one city together, and a function works out a result for every group. COUNT(*) counts rows, even if some of their cells are empty. SUM adds up, AVG finds the average and MAX the largest value.',
      'After SELECT, such a query has the column you group by, and the results. WHERE filters rows before grouping: it can keep only May, for instance. HAVING filters the finished groups: it can drop the cities with fewer than ten orders.',
    ],
    `SELECT course, COUNT(*)
FROM lessons
GROUP BY course;`,
    [
      makeChoice(
        'The orders table has 5 columns and 40 orders. They were made by 25 customers, and 32 orders have a comment. What does SELECT COUNT(*) FROM orders return?',
        ['40', '32', '25', '5'],
        0,
        'COUNT(*) counts rows, and a row is an order. The star isn’t about columns here. COUNT(comment) would return 32, because it skips empty cells.',
      ),
      makeInput(
        'You want the number of orders for each city. Which two SQL words go in front of city to put the rows into groups?',
        ['group by'],
        'GROUP BY city turns every city into one row with its result.',
      ),
      makeChoice(
        'The price column has the prices of three pizzas: 40, 50 and 90 thousand. The size column has their sizes: 20, 25 and 45 centimetres. Which function returns 30?',
        ['AVG(size)', 'SUM(size)', 'AVG(price)', 'SUM(price)'],
        0,
        '20 + 25 + 45 = 90, and 90 ÷ 3 = 30, the average size. SUM(size) would return 90, and the average price is 60 thousand.',
      ),
      makeTrueFalse(
        'You want totals for each city, for May only. HAVING removes the other months before the rows are grouped.',
        false,
        'Before grouping, it’s WHERE that filters rows. HAVING comes later and chooses among the finished groups.',
      ),
      makeMatch(
        'What does the owner of a café learn from each function?',
        [
          ['COUNT(*)', 'how many orders there were'],
          ['SUM(price)', 'how much all the orders brought in'],
          ['AVG(price)', 'what an order costs on average'],
          ['MAX(price)', 'what the most expensive order cost'],
        ],
        'COUNT counts rows. The other three look at the numbers in the price column.',
      ),
    ],
    'sql',
  ),
]);

/**
 * Pairs in a match are written already matched, and makeOrder takes its steps in the right order,
 * so the arrays themselves are the answer key and sorting them would change it. The optional last
 * text of makeInput, such as “how many per cent”, tells the learner what form to type: the
 * retention answer is 30, from 36 ÷ 120 = 0.3, with no per cent sign listed. In a gap, ___ marks
 * the slot, and the closing true goes with templates that are code. The example blocks start at
 * the left margin because indentation inside backticks becomes part of the string.
 */
const conclusions = makeUnit('Links and conclusions', [
  makeLesson(
    'Which chart to choose',
    [
      'Choose the chart to suit the question. A line shows how a number changed day by day. Bars are good for comparing cities or products. A scatter plot shows whether two numbers go together, such as height and shoe size. And a histogram shows how many people fall into each range: 0 to 20 points, 20 to 40, and so on.',
      'Label the axes: what is measured, and in which units. Start the axis of a bar chart at zero, or 100 next to 95 may look twice as big. Leave out 3D and shadows: the bars in front look taller than those behind, so comparing gets harder.',
    ],
    `Sales by day: a line
Sales by city: bars`,
    [
      makeChoice(
        'Every day for a year, Malika wrote down how many steps she took and how long she slept. Which chart shows how her sleep changed from day to day?',
        ['A line: date and sleep', 'A line: date and steps', 'Bars: month and steps', 'Dots: steps and sleep'],
        0,
        'A line leads the eye from date to date, so you see at once when she slept less. Dots would answer another question: whether steps and sleep go together.',
      ),
      makeChoice(
        'Malika marks on a chart how many minutes she reads each day. The point for 3 May is level with the number 20. What should the axis with this number say?',
        ['Reading time, minutes', 'Reading time, days', 'Reading date, days of May', 'Reading per day, pages'],
        0,
        'A label says what is measured and in which unit: 20 is minutes of reading. The days of May are on the other axis.',
      ),
      makeInput(
        'Two shops sold 95 and 100 bicycles. At which number should the axis start for the bars to show the difference honestly? Answer in digits.',
        ['0', 'from 0', 'zero'],
        'We compare bars by their length. If they start at 90, the second is twice as long, though the difference is only 5 bicycles.',
      ),
      makeMatch(
        'Match each question with a chart',
        [
          ['How did the temperature change this week?', 'a line'],
          ['Which of five cities has the most cafés?', 'bars'],
          ['Do height and shoe size go together?', 'a scatter plot'],
          ['How many learners got 0–20, 21–40, 41–60 points?', 'a histogram'],
        ],
        'Change is a line, comparison is bars, a link is dots, and ranges are a histogram.',
      ),
      makeTrueFalse(
        'The bars are now 3D and seen slightly from the side. That makes their heights easier to compare.',
        false,
        'The bars in front look bigger than those behind. On a flat drawing, nothing plays tricks on you.',
      ),
    ],
  ),
  makeLesson(
    'Linked isn’t caused',
    [
      'When two numbers rise together, that’s a correlation. It doesn’t say that one caused the other. In hot weather people buy more ice cream, and more of them get sunburnt. But ice cream burns nobody: both numbers have one common cause, the weather.',
      '“Before and after” can fool you too: meanwhile the season may have changed, other customers may have come, or a holiday may have begun. An experiment helps to find the cause: people are split into two groups at random, and only one group gets the change.',
    ],
    `Ice cream sells well in hot weather.
More people get sunburnt in hot weather.
Common cause: the weather.`,
    [
      makeChoice(
        'In a survey, children with good marks read more, sleep longer and never skip breakfast. How many causes of good marks has the survey proved?',
        ['0', '1', '2', '3'],
        0,
        'It found three links, but not a single cause: both the habits and the marks may depend on how the family feels about learning.',
      ),
      makeChoice(
        'A lakeside café changed its menu on 1 June, but its revenue stayed the same. What could have hidden a gain from the new menu?',
        ['A café opened next door in June', 'Tourists arrived in June', 'Ingredients got cheaper in June', 'The rent went up in June'],
        0,
        'A new neighbour takes guests away, and the menu may have brought in just as many. Tourists would only have raised revenue. Ingredients and rent change profit, not revenue.',
      ),
      makeInput(
        'On the same days, a city sells out of both fans and cold lemonade. It’s the weather. What is it like on those days?',
        [
          'hot',
          'very hot',
          'really hot',
          'too hot',
          'it’s hot',
          'it is hot',
          'it’s very hot',
          'it’s really hot',
          'hot and sunny',
          'hot weather',
          'heat',
          'heatwave',
          'warm',
        ],
        'Lemonade doesn’t make anybody buy a fan. In the heat, people want both.',
      ),
      makeTrueFalse(
        'A random half of a site’s visitors saw a new button, the rest the old one. This can show whether the button affects sales.',
        true,
        'Random halves are alike in everything but the button. So a difference in sales can be put down to it.',
      ),
      makeChoice(
        'In the same weeks, a school canteen is empty and the daytime queues at a funfair get longer. What is behind both?',
        ['Holidays', 'Rain', 'Payday', 'A football match'],
        0,
        'In the holidays, children don’t eat at school and are free during the day. Payday might make the queues longer, but it wouldn’t empty the canteen.',
      ),
    ],
  ),
  makeLesson(
    'Joining tables',
    [
      'Names are in the users table, purchases in the orders table. A key links them. users.id is a primary key: everybody has a number of their own. orders.user_id is a foreign key: it says whose order it is. JOIN connects rows whose numbers match, and the condition comes after the word ON.',
      'INNER JOIN, or simply JOIN, keeps only the pairs. LEFT JOIN keeps every row of the left table. Where there is no order, you see NULL, which means “no value”. That isn’t zero, and it isn’t empty text. This is how you find people who haven’t bought anything yet.',
    ],
    `SELECT name, total
FROM users
JOIN orders ON users.id = user_id;`,
    [
      makeChoice(
        'The users table has Lola, Temur and Aziza. Aziza has made three orders, Lola and Temur none. Who is in the answer after an INNER JOIN with orders?',
        ['Only Aziza', 'Lola, Temur and Aziza', 'Lola and Temur', 'Nobody'],
        0,
        'INNER JOIN takes only those who have a match. Aziza’s name will be there three times, once for each order.',
      ),
      makeChoice(
        'Malika has one order, a gift for 0 UZS. Jasur hasn’t ordered anything yet. What do they have in the total column after a LEFT JOIN from users to orders?',
        ['Malika 0, Jasur NULL', 'Malika NULL, Jasur 0', 'Both 0', 'Both NULL'],
        0,
        'LEFT JOIN keeps them both. Malika does have an order, and zero is its real total. Jasur has no order, so there’s NULL in place of a total.',
      ),
      makeGap(
        'Tell the database by which condition to join the rows',
        'SELECT name, total FROM users\nJOIN orders\n  ___ users.id = user_id;',
        ['ON', 'BY', 'IN', 'AS'],
        0,
        'The joining condition comes after ON: the numbers in both tables match. BY never stands alone, only in a pair such as GROUP BY or ORDER BY.',
        true,
      ),
      makeMatch(
        'A school has the tables pupils and marks. Match each word with an example',
        [
          ['Primary key', 'a pupil’s number in the pupils table'],
          ['Foreign key', 'a pupil’s number in the marks table'],
          ['NULL', 'the mark hasn’t been given yet'],
          ['JOIN', 'a mark appears next to the name'],
        ],
        'The pupils table has every number once. The marks table repeats it with every mark that the pupil gets.',
      ),
      makeTrueFalse(
        'Out of 50 customers, 30 have orders. After a LEFT JOIN from customers to orders, all 50 are in the answer.',
        true,
        'LEFT JOIN never loses rows of the left table. Twenty customers have NULL in place of an order.',
      ),
    ],
    'sql',
  ),
  makeLesson(
    'Cohorts: who came back',
    [
      'A cohort is a group of people who did the same thing in the same period: everybody who signed up in March, for example. You keep following them: what share came back after 1, 7 and 30 days? That share is called retention. If 200 people came and 50 of them returned on day seven, retention is 25%.',
      'To compare cohorts, choose the event that starts the count, split people by its date, count those who returned and put the shares side by side. Retention went up after an update? Don’t thank the update yet: perhaps the newcomers came from another advert, or the holidays began.',
    ],
    `Signed up on 1 March: 200 people
Came back on day 7: 50
Retention: 50 ÷ 200 = 25%`,
    [
      makeChoice(
        'A shop has a cohort for every month. Malika first bought something on 2 April, Jasur on 28 April and Sardor on 1 May. Malika and Sardor live in the same city. Who is in the same cohort?',
        ['Malika and Jasur', 'Malika and Sardor', 'Jasur and Sardor', 'All three of them'],
        0,
        'One event in one period makes a cohort: here it’s a first purchase in April. Jasur and Sardor are only three days apart, but May is another cohort.',
      ),
      makeInput(
        'On Monday a game got 120 new players. On day seven, 36 of them came back. What is the retention in per cent?',
        ['30'],
        '36 ÷ 120 = 0.3, which is 30%.',
        'how many per cent',
      ),
      makeTrueFalse(
        'In June an app got games. To see whether newcomers return more often now, it helps to compare the May cohort with the June one.',
        true,
        'May’s newcomers started without games, June’s with them. The difference in retention tells you where to look for the cause.',
      ),
      makeOrder(
        'Put the steps of a cohort analysis in order',
        [
          'Choose the event that starts the count',
          'Split people by the month of that event',
          'Find the share of each cohort that returned',
          'Compare the shares with each other',
        ],
        'Without an event, you can’t split people. And you can only compare shares that you’ve worked out.',
      ),
      makeChoice(
        'After a game’s update, retention of newcomers rose from 20 to 26%. Everybody got the update, but only those who came from adverts return more often. What should be checked first?',
        ['Whether the adverts changed', 'Whether the holidays began', 'Whether the counting changed', 'Whether the game got faster'],
        0,
        'New adverts may have brought other people, who enjoy the game more. Holidays, a new way of counting or a faster game would have raised retention for all newcomers.',
      ),
    ],
  ),
]);

/**
 * This unit passes a third argument, four takeaways in the same order as the four lessons, so a
 * moved lesson should take its line along. The p-value gap leaves out the closing true because its
 * template is a sentence; its answer 20 restates 0.05 as one in 20. In the funnel choice the steps
 * lose 600, 80, 80 and 60 people, which makes signing up the answer; new figures must keep one
 * clear largest loss. makeMulti lists several right indexes, makeSort gives each item the index of
 * its group, and makeBuild takes the words in order, then extra wrong ones.
 */
const product = makeUnit(
  'Measuring a live product',
  [
    makeLesson(
      'A/B tests',
      [
        'An A/B test compares two versions fairly: a random half of the people see the old one (A), the other half the new one (B). Change one thing only, or you won’t know what helped. Conversion is the share of people who took the step you wanted: 80 sign-ups from 1,000 visitors is 8%.',
        'The order is: an idea, the size of the groups, the launch, the check for significance. A difference usually counts as significant if the p-value is below 0.05. And don’t stop the test early, even if B takes the lead: in the first days the leader often changes by pure chance.',
      ],
      `A “Start”: 1,000 visitors, 80 sign-ups, 8%
B “Try it”: 1,000 visitors, 95 sign-ups, 9.5%
The difference is 1.5 points. Is it significant?`,
      [
        makeChoice(
          'Half of a site’s visitors should see a new button. How do you choose that half?',
          ['Toss a coin for every visitor', 'Take those who come in the evening', 'Take those who use a phone', 'Take the regular customers'],
          0,
          'A coin splits visitors at random, so the groups are alike in everything but the button. Evening visitors or regular customers buy differently from the rest even without it.',
        ),
        makeInput(
          'Version B was seen by 400 people, and 50 of them signed up. What is the conversion in per cent?',
          ['12.5'],
          '50 ÷ 400 = 0.125, which is 12.5%.',
          'a number',
        ),
        makeTrueFalse(
          'A test is planned for two weeks. On the second day B is ahead, so the test can end now.',
          false,
          'Two days bring few people, and the leader can easily change. Wait until the groups are as big as planned.',
        ),
        makeGap(
          'Which limit for the p-value do most people choose?',
          'A difference usually counts as significant if equal versions would show it in fewer than one test in ___.',
          ['20', '5', '50', '100'],
          0,
          'The usual limit is 0.05: that’s 5 tests out of 100, or one in 20. One test in 5 would be 0.2.',
        ),
        makeChoice(
          'A button’s new text has won its test and is now in version A, still in the old colour. Next you want to know whether a new colour helps. What is the button in version B like?',
          ['New text, new colour', 'Old text, new colour', 'New text, old colour', 'Old text, old colour'],
          0,
          'The versions should differ only in colour, so both have the new text. With the old text, two things would change at once, and you couldn’t tell which one mattered.',
        ),
        makeOrder(
          'Put the stages of an A/B test in order',
          [
            'Say what might help, and why',
            'Work out how many people you need',
            'Show the groups different versions',
            'Check whether the difference is significant',
          ],
          'You work out the number of people before the launch. Otherwise, it’s tempting to stop on the first lucky day.',
        ),
      ],
    ),
    makeLesson(
      'Funnels: where people leave',
      [
        'The road to a purchase is like a funnel: with every step there are fewer people. 1,000 opened the site, 300 signed up, 150 did a lesson, 15 paid. The conversion of a step is counted from the step before: 150 out of 300 is 50%. End to end, you count from the very start: 15 out of 1,000, or 1.5%.',
        'Find the step that loses the most people and start there. A long form, a slow page or a hidden button may be in the way. Compare the funnels of phones and computers, of adverts and search: one overall number hides that something works well in one place and is broken in another.',
      ],
      `1,000 visitors → 300 sign-ups (30%) → 150 lessons (50%) → 15 payments (10%)
From visit to payment: 15 out of 1,000 = 1.5%`,
      [
        makeInput(
          '250 people signed up, and 100 of them finished the first lesson. What is the conversion of this step in per cent?',
          ['40'],
          '100 ÷ 250 = 0.4, which is 40%.',
          'how many per cent',
        ),
        makeInput(
          '2,000 people opened a site, 500 signed up, 12 paid. What is the conversion from visit to payment in per cent?',
          ['0.6'],
          '12 ÷ 2,000 = 0.006, which is 0.6%. Divide by 500, and you get the conversion from sign-up to payment.',
          'how many per cent',
        ),
        makeOrder('Put the steps of the funnel in order, from hello to money', ['Open the site', 'Sign up', 'Do the first lesson', 'Pay for a plan']),
        makeChoice(
          '1,000 people opened a site, 400 signed up, 320 did a lesson, 240 returned for a second one, 180 paid for a plan. Which step should be improved first?',
          ['Signing up', 'The first lesson', 'Returning for the second lesson', 'Paying for a plan'],
          0,
          '600 people out of 1,000 never signed up. Each of the later steps loses 80 people at most.',
        ),
        makeTrueFalse(
          'On a site, 20% of visitors sign up. Even so, the form may hardly work on phones.',
          true,
          'It may be 35% on computers and 5% on phones. The overall number hides this, so funnels are compared by device.',
        ),
        makeMulti(
          'What makes people give up halfway through signing up?',
          ['The form has twelve fields', 'The page takes ten seconds to load', 'You have to scroll to find the button', 'You can sign in with one tap'],
          [0, 1, 2],
          'Every extra field and every second is a reason to leave. Signing in with one tap does the opposite: it helps.',
        ),
      ],
    ),
    makeLesson(
      'Key numbers on one screen',
      [
        'A dashboard is a screen with the key numbers. Keep them few, about five: if you watch everything, you miss what matters. For a learning app they are DAU (how many people came in a day), MAU (how many in a month), retention, conversion to payment and the average streak (how many days in a row they learn). DAU divided by MAU is called stickiness: it tells you how often people come back.',
        'A number alone says nothing: are 5,200 orders a lot? Put last month or the plan next to it. And don’t mistake a pleasant number for a useful one. Total downloads never fall, even if nobody opens the app. To see its value, ask whether people did what they came for. Nobody learns a subject in one visit, so for a learning app it matters who returned after a week.',
      ],
      `DAU: how many people came in a day
MAU: how many people came in a month
Stickiness: DAU ÷ MAU
Retention: the share that returned on day 7`,
      [
        makeMatch(
          'Match each metric with what it shows',
          [
            ['DAU', 'how many people came today'],
            ['MAU', 'how many people came in a month'],
            ['Retention', 'what share of newcomers returned'],
            ['Conversion to payment', 'what share of people paid'],
          ],
          'The D in DAU is for daily, the M in MAU is for monthly. Retention and conversion are shares, counted in per cent.',
        ),
        makeInput(
          'An app has 300 people on a normal day and 1,500 people in a month. What is its stickiness (DAU ÷ MAU) in per cent?',
          ['20'],
          '300 ÷ 1,500 = 0.2, which is 20%.',
          'how many per cent',
        ),
        makeTrueFalse(
          'A screen shows one number: “Orders in May: 5,200”. It doesn’t tell you whether May was a good month.',
          true,
          'If April had 8,000, things are going badly. If it had 3,000, they’re going great. The number needs a comparison.',
        ),
        makeChoice(
          'An app helps parents to enrol a child in first grade, which they do only once. Which metric tells you best whether it’s useful?',
          [
            'The share that finished enrolling',
            'The share that returned after a week',
            'The share that came from adverts',
            'The number of downloads in a year',
          ],
          0,
          'If parents have enrolled their child, the app has helped, and they needn’t return. Where one visit isn’t enough, as in learning, you count those who return.',
        ),
        makeChoice(
          'A company has 12 departments, and they watch 60 metrics, of which 24 change every day. About how many metrics should go on the main screen if it has to be clear at a glance?',
          ['5', '12', '24', '60'],
          0,
          'You can take in five numbers at a glance, but among twelve the key ones get lost. Departments can have screens of their own: the other metrics wait there for a question.',
        ),
        makeSort(
          'What is the metric about: people’s interest in the app, or money?',
          ['Interest', 'Money'],
          [
            ['Lessons per person in a week', 0],
            ['The share that returned after a month', 0],
            ['Revenue in a month', 1],
            ['The average amount of a purchase', 1],
          ],
          'People can learn every day and never pay. That’s why interest and money are watched separately.',
        ),
      ],
    ),
    makeLesson(
      'Tables in pandas',
      [
        'pandas is a Python library for tables. You import it under the short name pd. `pd.read_csv("learners.csv")` loads a file and gives you a DataFrame, a table with rows and columns. `df.head()` shows the first 5 rows, so you can check that the table looks right.',
        'Much of it is like SQL. `df["points"].mean()` finds the average, as AVG does. `df.groupby("course")` makes groups, like GROUP BY. `df[df["points"] > 100]` keeps the rows that fit a condition, like WHERE, and a name alone in the brackets takes a column, like SELECT. In SQL, it’s LIMIT that takes only the first rows.',
      ],
      `import pandas as pd

df = pd.read_csv("learners.csv")
print(df.head())
print(df.groupby("course")["points"].mean())
print(df[df["points"] > 100])`,
      [
        makeChoice(
          'A café’s sales have been loaded from the file sales.csv into the table df. Its costs are still in the file costs.csv. How do you load them into pandas?',
          ['pd.read_csv("costs.csv")', 'pd.read_csv("sales.csv")', 'df.to_csv("costs.csv")', 'df.to_csv("sales.csv")'],
          0,
          'read_csv reads a file and returns a table. to_csv does the opposite: df.to_csv("costs.csv") would write the sales over the costs.',
        ),
        makeGap(
          'Find the average price',
          'df["price"].___()',
          ['mean', 'median', 'sum', 'max'],
          0,
          'The mean is the average. median would return the number in the middle, and sum would add all the prices up.',
          true,
        ),
        makeMatch(
          'Match each piece of pandas with the part of an SQL query that does the same',
          [
            ['df["name"]', 'SELECT name'],
            ['df[df["age"] > 18]', 'WHERE age > 18'],
            ['df.groupby("city")', 'GROUP BY city'],
            ['df.head(3)', 'LIMIT 3'],
          ],
          'A column, a condition, groups, the first rows: pandas does what SQL does.',
        ),
        makeTrueFalse(
          'Every learner has a name, a course and points. In a DataFrame, each learner can take up one row of three columns.',
          true,
          'A DataFrame is an ordinary table: each person has a row, and what you know about them stands in columns.',
        ),
        makeBuild(
          'Import pandas under the short name pd',
          ['import', 'pandas', 'as', 'pd'],
          ['from', 'using'],
          'The word as gives the library a short name. Now you write pd.read_csv, not pandas.read_csv.',
          { code: true },
        ),
        makeChoice(
          'The table df has one row for each day of May, with the latest days at the top. Which days does df.head() return?',
          ['27 to 31 May', '22 to 31 May', '1 to 5 May', '1 to 10 May'],
          0,
          'With no number in the brackets, head takes 5 rows from the top, and that’s where the last days of the month are. You’d get 1 to 5 May if the table began with the first day.',
        ),
      ],
      'python',
    ),
  ],
  [
    'A/B test: random groups, one change, no early stop',
    'Mend the step that loses the most people',
    'Few metrics, each with a comparison',
    'pandas does with tables what SQL does',
  ],
);

/**
 * The lesson on chance passes undefined where the example would go; dropping it would shift the
 * exercises into the wrong position. The running total question lists its rows out of day order:
 * sorted by day they give 50, 50 + 20 = 70, then 70 − 30 = 40, so 70 is right for day 2 and 40 is
 * what reading the rows as listed would give. In the RFM query the ascending ORDER BY day puts the
 * latest purchases into group 5; with DESC the best score would go to the customers who have been
 * away longest.
 */
const deeper = makeUnit(
  'Advanced queries and sound conclusions',
  [
    makeLesson(
      'Window functions',
      [
        'GROUP BY squeezes a group into one row. A window function also works on a group, but every row stays. `SUM(amount) OVER (PARTITION BY customer)` writes next to each purchase what that customer has spent in all. `ORDER BY` inside `OVER` gives a running total: 50, 70, 100.',
        '`ROW_NUMBER()` numbers the rows one by one: the first purchase gets 1. `RANK()` gives equal rows the same place and skips the next: 1, 1, 3. `LAG(x)` takes x from the row before, which is how you find the growth in a day. You can’t write a window function in `WHERE`: let an outer query choose from the finished answer.',
      ],
      `SELECT customer, day,
  ROW_NUMBER() OVER (
    PARTITION BY customer
    ORDER BY day
  ) AS n,
  SUM(amount) OVER (
    PARTITION BY customer
    ORDER BY day
  ) AS total
FROM orders;`,
      [
        makeChoice(
          'A table has 100 purchases by 20 customers. Two queries work out each customer’s total: the first with a window function, the second with GROUP BY. How many rows do they return?',
          ['The first 100, the second 20', 'The first 20, the second 100', 'Both of them 20', 'Both of them 100'],
          0,
          'A window writes the total next to each purchase, and every row stays. GROUP BY squeezes a customer’s purchases into one row.',
        ),
        makeChoice(
          'Which total does the answer show for day 2?',
          ['70', '40', '20', '50'],
          0,
          'The window adds up the days in order: 50, then 50 + 20 = 70. The 30 was paid back only on the third day, so 40 belongs there.',
          `-- sales (day, x):
-- (1,50), (3,-30), (2,20)
SELECT day, SUM(x)
  OVER (ORDER BY day)
FROM sales;`,
          'sql',
        ),
        makeGap(
          'Number the purchases so that the count starts from 1 for every customer',
          'ROW_NUMBER() OVER (\n  ___ customer\n  ORDER BY day\n)',
          ['PARTITION BY', 'GROUP BY', 'ORDER BY', 'WHERE'],
          0,
          'PARTITION BY splits the rows into parts, and the count starts again in each of them. GROUP BY would squeeze a customer’s purchases into one row, and it can’t stand inside OVER.',
          true,
        ),
        makeMatch(
          'Match each function with what it gives',
          [
            ['ROW_NUMBER', 'one number after another, even if points are equal'],
            ['RANK', 'the same place for two people with equal points'],
            ['LAG(x)', 'x from the row before'],
            ['SUM(x) OVER (ORDER BY day)', 'the total from the first day to this one'],
          ],
          'With 9, 9 and 7 points, ROW_NUMBER gives 1, 2, 3, and RANK gives 1, 1, 3.',
        ),
        makeTrueFalse(
          'You only want each customer’s first purchase. The condition ROW_NUMBER() OVER (PARTITION BY customer ORDER BY day) = 1 can go straight into WHERE.',
          false,
          'WHERE does its work before there are any numbers. Number the rows in an inner query, then pick those with number 1.',
        ),
        makeChoice(
          'The four best results at an olympiad are 90, 80, 80 and 70 points. Which place does RANK() give to the person with 70?',
          ['4', '3', '2', '1'],
          0,
          'Two people share second place, and third place is skipped. The function DENSE_RANK() would give place 3.',
        ),
        makeInput(
          'In three days a shop sold 40, 47 and 62 books. What is `amount - LAG(amount)` `OVER (ORDER BY day)` on the last day?',
          ['15'],
          'LAG takes yesterday’s 47 books: 62 − 47 = 15.',
        ),
      ],
      'sql',
    ),
    makeLesson(
      'A query inside a query',
      [
        'Which books cost more than average? First you need the average. A subquery in brackets finds it: `WHERE price > (SELECT AVG(price) FROM books)`. A subquery can also stand after `FROM`, as a temporary table, and among the columns, if it returns a single value.',
        'With many brackets, a query is hard to read. A CTE gives the subquery a name: `WITH vip AS (...)`, and from there on vip works like a table, as many times as you like. You can list several such steps with commas between them, and each one sees those before it.',
      ],
      `WITH first_orders AS (
  SELECT MIN(day) AS first_day
  FROM orders
  GROUP BY customer
)
SELECT first_day, COUNT(*)
FROM first_orders
GROUP BY first_day
ORDER BY first_day;`,
      [
        makeChoice(
          'There are two tables, books and magazines. What does this query find?',
          [
            'Magazines dearer than the average book',
            'Magazines dearer than the average magazine',
            'Books dearer than the average magazine',
            'Books dearer than the average book',
          ],
          0,
          'The titles come from magazines, but the subquery works out the average price in books. To compare magazines with magazines, the brackets would need magazines too.',
          `SELECT title FROM magazines
WHERE price > (
  SELECT AVG(price) FROM books
);`,
          'sql',
        ),
        makeGap(
          'Give the subquery the name vip',
          '___ vip AS (\n  SELECT * FROM orders\n  WHERE total > 500\n)\nSELECT COUNT(*) FROM vip;',
          ['WITH', 'CREATE', 'SET', 'SELECT'],
          0,
          'WITH opens a step and gives it a name for as long as the query runs. CREATE makes something that stays in the database, and the next word says what: CREATE TABLE.',
          true,
        ),
        makeTrueFalse(
          'After WITH comes a step called may, then one called vip. Inside vip you can write FROM may.',
          true,
          'A step sees everything that comes before it. That’s how a long calculation is put together from short parts.',
        ),
        makeInput(
          'The books table has four prices: 10, 30, 20 and 60. How many rows does `SELECT * FROM books` `WHERE price >` `(SELECT AVG(price)` `FROM books)` return?',
          ['1', 'one', 'one row'],
          'The average is 120 ÷ 4 = 30. Only 60 is above it: a price of 30 equals the average, so it doesn’t fit.',
        ),
        makeChoice(
          'A query has three different subqueries, one inside another. Why give them names with CTEs?',
          ['To read them one by one', 'To avoid writing them twice', 'To save them in the database', 'To remove repeats from the answer'],
          0,
          'With names, the steps follow each other and no longer stand in brackets inside brackets. You won’t write any less: the subqueries are different, and each is needed once.',
        ),
        makeOrder(
          'How many new customers come each day? Put the steps of the query in order',
          [
            'Take the table with all the orders',
            'Find the day of each customer’s first order',
            'Group the customers who share a first day',
            'Count the customers in each group',
          ],
          'A new customer is one who orders for the first time. So you find the first days before you group by them.',
        ),
        makeMulti(
          'Where in a query can a subquery stand?',
          ['In a condition after WHERE', 'After FROM, as a table', 'Among the columns, if it’s one value', 'In place of the word SELECT itself'],
          [0, 1, 2],
          'A subquery stands in for a value or a table. Nothing can stand in for the command SELECT: the choosing starts with it.',
        ),
      ],
      'sql',
    ),
    makeLesson(
      'Chance or effect?',
      [
        'Toss a coin ten times, and you won’t always get five heads. It’s the same in a test: groups differ a little by chance. The p-value tells you how often such a difference, or a bigger one, would turn up if the versions were really equal. You choose the limit α in advance, usually 0.05. If p is below it, the difference is significant. But significant doesn’t mean big: a rise from 5 to 5.01% may not be worth the work.',
        'A survey gave 40% ± 3 points: the confidence interval is 37 to 43%, the values that are plausible. To make it half as wide, you need four times as many people. If the intervals of two versions overlap a lot, it’s too early to decide. Power is the chance of noticing an effect that is there: in small groups, it’s low. And don’t go looking for luck: if you watch twenty metrics, or wait for a good day, chance can easily pass for success.',
      ],
      undefined,
      [
        makeChoice(
          'A new button was compared with the old one, and the limit is 0.05. Sign-ups rose by 3 points, p = 0.2. Purchases rose by 2 points, p = 0.03. Which difference is significant?',
          ['Only the one in purchases', 'Only the one in sign-ups', 'Both of them', 'Neither of them'],
          0,
          'It’s significant if p is below the limit. If the buttons were equal, purchases would differ this much or more in 3 tests out of 100. Sign-ups differ more, but chance would do that in 20 tests out of 100.',
        ),
        makeTrueFalse(
          'A new font raised the share of buyers from 5 to 5.01%, and the result is significant. So the shop will be noticeably richer.',
          false,
          'The difference is tiny: one purchase per 10,000 visitors. Significance doesn’t measure usefulness.',
        ),
        makeChoice(
          'In a survey, 40% of a class want to go hiking. The margin is 10 percentage points either way. What is the interval?',
          ['30 to 50%', '35 to 45%', '36 to 44%', '20 to 60%'],
          0,
          'You add and subtract points like ordinary numbers: 40 − 10 = 30 and 40 + 10 = 50. If you take 10% of 40, you get 36 to 44.',
        ),
        makeInput(
          'A survey of 100 people gave too wide an interval. How many times as many people do you need to make it half as wide?',
          ['4', '4x', 'four', 'four times', '4 times as many', 'four times as many'],
          'The width depends on the square root of the number of people. To divide it by 2, multiply the people by 2 × 2 = 4.',
          'a number',
        ),
        makeMatch(
          'Match each word with its meaning',
          [
            ['p-value', 'how often chance alone gives such a gap'],
            ['α', 'the limit that was chosen before the test'],
            ['Confidence interval', '37 to 43% in place of one number'],
            ['Power', 'the chance of noticing an effect that is there'],
          ],
          'You choose α before the test and learn the p-value after it. Then you compare them.',
        ),
        makeChoice(
          'The confidence interval for the share of purchases is 2 to 4% in version A, 7 to 11% in version B and 8 to 12% in version C. Which conclusion comes too early?',
          ['C is better than B', 'C is better than A', 'B is better than A', 'A is the worst of all'],
          0,
          'The intervals of B and C nearly coincide: either may turn out better, though both ends are higher for C. But B and C are well ahead of A.',
        ),
        makeMulti(
          'What makes the result of a test hard to trust?',
          [
            'It was stopped on the first good day',
            'Out of twenty metrics, only one good one was shown',
            'The size of the groups was worked out in advance',
            'There were seven people in each group',
          ],
          [0, 1, 3],
          'Chance brings good days and good metrics too, and seven people are few. Working out the size in advance protects you from such mistakes.',
        ),
      ],
    ),
    makeLesson(
      'RFM: what to offer whom',
      [
        'Every customer gets three scores from 1 to 5. R is how recently they bought, F is how often, M is how much they spent. 5 is the best score: for R it means the latest purchases, as such customers come back more readily. The function NTILE(5) gives the scores: it splits rows that stand in order into five equal groups.',
        'The three scores tell you what to do. 5-5-5 are your best customers: they don’t need a discount, so show them new things before anybody else. 1-5-5 used to buy a lot and have gone quiet: remind them of yourself and ask what went wrong. 5-1-1 are newcomers: help them to a second purchase.',
      ],
      `-- r = 5: bought lately
SELECT customer,
NTILE(5) OVER (ORDER BY day) AS r,
NTILE(5) OVER (ORDER BY buys) AS f,
NTILE(5) OVER (ORDER BY total) AS m
FROM customer_stats;`,
      [
        makeMatch(
          'Match each sign with the question that it answers',
          [
            ['R', 'When was the last purchase?'],
            ['F', 'How many purchases were there?'],
            ['M', 'How much money was spent?'],
            ['NTILE(5)', 'Which of five groups is the customer in?'],
          ],
          'R, F and M are recency, frequency and monetary value.',
        ),
        makeChoice(
          'A customer used to buy often and spend a lot, but hasn’t come for a year. Which RFM segment is that if 5 is the best score?',
          ['R = 1, F = 5, M = 5', 'R = 5, F = 1, M = 5', 'R = 5, F = 5, M = 1', 'R = 1, F = 1, M = 5'],
          0,
          'The fives are for frequency and money, but the last purchase was long ago, so R = 1. F = 1 is for those who bought seldom, and this customer came often.',
        ),
        makeTrueFalse(
          'In RFM, 5 is the best score, and Malika has R = 1. So she bought something very recently.',
          false,
          'R = 1 is for those who haven’t bought anything for the longest time. A recent purchase earns a 5.',
        ),
        makeChoice(
          'In a bookshop, Aziza’s scores are 5-5-5. What should the shop offer her?',
          ['New books before anybody else', '30% off everything in the shop', 'Help with choosing a second book', 'A present for coming back'],
          0,
          'Aziza is one of the best customers: she needs no discount, but it’s nice to be first. The help is for newcomers (5-1-1), and it’s those who have gone quiet (1-5-5) that need winning back.',
        ),
        makeGap(
          'Split the customers into equal groups by what they spent, with 20% in each',
          '___ OVER (ORDER BY total)',
          ['NTILE(5)', 'NTILE(4)', 'NTILE(10)', 'NTILE(20)'],
          0,
          'At 20% each, there are five groups: 100 ÷ 20 = 5. The brackets say how many groups you want, so NTILE(20) would make twenty groups of 5%.',
          true,
        ),
        makeInput('A shop has 400 customers. How many are in each group if NTILE(5) gives the scores?', ['80'], 'The groups are equal: 400 ÷ 5 = 80.'),
        makeChoice(
          'Temur bought a book yesterday, Lola a year ago. Why does Temur get the higher R score: what does the shop expect?',
          ['Temur will return sooner', 'Lola will return sooner', 'Temur will spend more', 'Lola will spend more'],
          0,
          'People who bought something lately come back more readily, so a purchase made yesterday earns a higher R. Money has a score of its own, M.',
        ),
      ],
      'sql',
    ),
  ],
  [
    'A window works on groups but keeps every row',
    'WITH names the steps of a long query',
    'Significant doesn’t mean big',
    'RFM: how recently, how often, how much',
  ],
);

/**
 * The array order is the order of study, and later units lean on earlier ones: the dashboard
 * lesson reuses retention from the cohort lesson, the pandas lesson compares itself with SELECT,
 * WHERE and GROUP BY, and window functions are explained against GROUP BY. The unit constants have
 * to be declared above this line, since reading a const before its declaration has run throws an
 * error. A new unit stays out of the course until it is added here. The Course annotation makes
 * the compiler check the whole object at this point.
 */
const course: Course = { id: 'analytics', units: [firstSteps, conclusions, product, deeper] };

/**
 * A default export has no fixed name, so an importing module picks its own. The units can be
 * reached only through this object, because their constants aren’t exported.
 */
export default course;
