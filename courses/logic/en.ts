/*
 * Builds the English text of the logic course as one nested value: units hold lessons, and lessons
 * hold two paragraphs of theory, an optional worked example and a run of exercises. The builders
 * from the dsl module are called inside one another, so exercises are made first, then the lesson
 * around them, then the unit. Answers sit beside their questions as positions, pairs or accepted
 * strings, and a closing explanation argues for the answer. Wording, answer and explanation
 * therefore have to change together. Nothing is computed from the puzzles: the sums appear only as
 * text.
 */
import {
  type Course,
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
 * In makeChoice and makeGap the right option stands first and the number after the list is its
 * zero-based position, so moving options means changing that 0. makeMulti takes several positions:
 * [0, 2] marks the first and third conclusions about Rex. makeSort pairs an item with a group
 * position, and makeOrder lists steps in their correct order. makeInput lists accepted spellings,
 * as in '4' and 'four' for 15 − (8 + 6 − 3). Wrong options often encode a slip: 60 comes from 40 +
 * 20 instead of 40 × 2. Worked examples are template literals, so indenting their continuation
 * lines would put spaces into the text.
 */
const course: Course = {
  id: 'logic',
  units: [
    makeUnit('Rules and conclusions', [
      makeLesson(
        'What comes next?',
        [
          'A pattern is the rule behind a sequence of numbers. To find it, compare neighbours. In 2, 5, 8, 11 you add 3 each time; in 2, 6, 18 you multiply by 3. Steps can also take turns: add 1, add 4, then add 1 again.',
          'If you always add the same number, it is an arithmetic sequence. If you always multiply by the same number, it is a geometric one. 1, 4, 9 are squares: 1 × 1, 2 × 2, 3 × 3. And in the Fibonacci sequence, each number is the sum of the two before it.',
        ],
        `4, 7, 10, 13 → +3 → 16
3, 6, 12, 24 → ×2 → 48
1, 4, 9 → 4 × 4 → 16
1, 1, 2, 3, 5 → 3 + 5 → 8`,
        [
          makeInput(
            'Every evening Lola puts the same number of coins into her money box. First there were 7 coins, then 12, 17 and 22. How many will there be tomorrow evening?',
            ['27'],
            'She adds 5 coins each evening, and 22 + 5 = 27.',
          ),
          makeChoice(
            'A magic pot multiplies the porridge in it by the same number every minute. There were 5 bowls, then 10, 20 and 40. How many bowls will there be a minute later?',
            ['80', '60', '120', '160'],
            0,
            'The porridge doubles every time: 40 × 2 = 80. Adding another 20 would give 60, but what gets added is growing too.',
          ),
          makeChoice(
            'Sardor lays tiles in squares, each a tile wider than the last. They take 4, 9, 16 and 25 tiles. How many does the next square take?',
            ['36', '34', '49', '64'],
            0,
            'The next square is 6 tiles wide, and 6 × 6 = 36. The jump is different each time: 5, 7, 9, and now 11.',
          ),
          makeInput(
            'The next Fibonacci number opens the safe. On its door you read 1, 1, 2, 3, 5, 8, 13. Which number do you enter?',
            ['21'],
            'In this sequence you add the last two numbers: 8 + 13 = 21.',
          ),
          makeGap(
            'A rocket is ready for take-off. The numbers on the board go down in equal steps, but one has gone dark. Which one?',
            '50, 43, ___, 29, 22',
            ['36', '35', '37', '46'],
            0,
            'Each step takes away 7, and 43 − 7 = 36. Check the next step too: 36 − 7 = 29.',
          ),
          makeTrueFalse(
            'One side of the street has only odd house numbers, and none is left out: 5, 7, 9. The next house is number 10.',
            false,
            'Odd numbers go up in twos, so the next house is number 11. Number 10 is across the road.',
          ),
        ],
      ),
      makeLesson(
        'True or false',
        [
          'A statement is a sentence that is either true or false. “A day has 24 hours” is true and “a whale is a fish” is false, so both are statements. Questions, requests and exclamations aren’t: nobody can answer “That’s a lie!” to “What time is it?”',
          'Simple statements can be joined. AND needs both parts to be true. OR needs only one. NOT turns everything round: true becomes false, and false becomes true.',
        ],
        `5 > 3 AND 2 > 7 → false
5 > 3 OR 2 > 7 → true
1 > 4 OR 2 > 7 → false
NOT (2 > 7) → true`,
        [
          makeChoice(
            'Four friends are looking at an elephant. Lola: “Has it gone to sleep?” Temur: “Give it a banana!” Malika: “An elephant is lighter than a mouse.” Jasur: “Wow, what an elephant!” Who made a statement?',
            ['Malika', 'Lola', 'Temur', 'Jasur'],
            0,
            'What Malika said is false, since elephants are heavier. But if you can call a sentence false, it is a statement.',
          ),
          makeTrueFalse(
            'A robot opens the door only when it hears something true. You tell it: “8 is more than 5, and 3 is more than 9.” The door opens.',
            false,
            'The two parts are joined by “and”, and 3 isn’t more than 9. One false part spoils it, and the robot doesn’t move.',
          ),
          makeTrueFalse(
            'Jasur bets an ice cream: “4 is more than 7, or 6 is more than 1.” He wins the ice cream.',
            true,
            'With “or”, one true part is enough, and 6 really is more than 1.',
          ),
          makeChoice(
            'The board says “2 + 2 = 5”. That is false. So what is the statement “It is not true that 2 + 2 = 5”?',
            ['True', 'False', '4', 'Neither true nor false'],
            0,
            'The word “not” turns false into true. Nobody is asking what 2 + 2 makes.',
          ),
          makeMatch(
            'What does each pair come to?',
            [
              ['true AND true', 'True: both parts are true'],
              ['true AND false', 'False: one part lets it down'],
              ['false OR true', 'True: one part is enough'],
              ['false OR false', 'False: both parts are false'],
            ],
            'AND is strict and wants both parts. OR is kind and makes do with one.',
          ),
          makeSort(
            'Which of these are statements?',
            ['Statement', 'Not a statement'],
            [
              ['A week has 7 days', 0],
              ['7 − 2 = 4', 0],
              ['Close the window, please', 1],
              ['Who ate the cake?', 1],
            ],
            '7 − 2 is 5, but a false equation is still a statement. A request or a question is neither true nor false.',
          ),
        ],
      ),
      makeLesson(
        'If … then',
        [
          '“If it’s raining, the road is wet” promises one thing: where there is rain, there is a wet road. A wet road doesn’t prove rain: a street cleaner may have wet it. And if it isn’t raining, the rule says nothing about the road at all.',
          'Two moves are safe. Forwards: the “if” part is true, so the “then” part is true as well. Backwards: the “then” part is false, so the “if” part must be false too. The road is dry, so it isn’t raining. The classic mistake is to swap the two parts of the rule.',
        ],
        `If the cat is home, its bowl is empty
Empty bowl → is the cat home? Unclear
Full bowl → the cat is out`,
        [
          makeChoice(
            'If the digits of a number add up to a multiple of 3, the number divides by 3. The digits of 741 add up to 12. Which of these divides 741 with no remainder?',
            ['3', '4', '6', '12'],
            0,
            '12 is a multiple of 3, so the rule works and 741 divides by 3. The sum 12 also divides by 4, 6 and 12, but the rule promised nothing about those.',
          ),
          makeChoice(
            'If Sardor has eaten a doughnut, there is sugar on his nose. If he has eaten a pancake, there is jam on his chin. Now his nose is clean, but there is jam on his chin. What does the detective know for certain?',
            ['There was no doughnut', 'There was a pancake', 'There was no pancake', 'There was a doughnut'],
            0,
            'A doughnut would have left sugar on his nose. The jam proves nothing: Sardor could have eaten it with a spoon.',
          ),
          makeTrueFalse(
            '“If you are an owl, you are awake at night. Lola is awake at night. So Lola is an owl.” This reasoning is correct.',
            false,
            'Night guards are awake too, and so is anyone with one chapter left to read. The rule leads from owls to being awake, not the other way round.',
          ),
          makeOrder(
            'Build the argument: first the general rule, then one case, then the conclusion',
            ['All dragons love tea', 'Biscuit is a dragon', 'So Biscuit loves tea'],
            'Dragons don’t exist, but the reasoning still holds: the last line follows from the other two.',
          ),
          makeGap(
            'Every square is a rectangle. Malika draws a shape that is not a rectangle. What do you know for certain?',
            'Her shape is not a ___',
            ['square', 'circle', 'triangle', 'rhombus'],
            0,
            'A square would have been a rectangle. Her shape could still be a circle, triangle or rhombus, because the rule says nothing about them.',
          ),
          makeMulti(
            '“If Rex is out for a walk, the hook for his lead is empty.” Which conclusions are right?',
            [
              'Rex is out in the park, so the hook is empty',
              'The hook is empty, so Rex is out in the park',
              'The lead is on the hook, so Rex isn’t out',
              'Rex isn’t out, so the lead is on the hook',
            ],
            [0, 2],
            'An empty hook doesn’t mean a walk. Rex may have dragged his lead under the sofa to chew it.',
          ),
        ],
      ),
      makeLesson(
        'Euler diagrams',
        [
          'A set is a collection: the numbers {2, 4, 6}, or everyone who has a bike. You draw it as a circle. The overlap of two circles holds whatever is in both. That part is the intersection, written ∩. Everything together is the union, written ∪. An empty set is written ∅.',
          'How many are there in two circles altogether? Add them up and take away the overlap once, or it gets counted twice. Say 6 children draw, 5 sing, and 2 do both: 6 + 5 − 2 = 9 children.',
        ],
        `25 children: 12 play chess, 10 sing, 4 do both
At least one: 12 + 10 − 4 = 18
Neither: 25 − 18 = 7`,
        [
          makeInput(
            'In the yard, 8 children can ride a bike and 6 can ride a scooter. 3 of them can ride both. How many children can ride at least one of the two?',
            ['11'],
            '8 + 6 = 14, but that counts three children twice: 14 − 3 = 11.',
          ),
          makeInput(
            'There are 15 children in the yard: 8 can ride a bike, 6 can ride a scooter, and 3 of them can ride both. How many can’t ride either?',
            ['4', 'four'],
            '8 + 6 − 3 = 11 children can ride something, which leaves 15 − 11 = 4.',
          ),
          makeChoice(
            'One circle holds everything that is alive, the other everything that flies. What belongs in the overlap?',
            ['A butterfly', 'A plane', 'A fish', 'A ship'],
            0,
            'A butterfly is alive, and it flies. A plane only flies, a fish is only alive, and a ship lies outside both circles.',
          ),
          makeTrueFalse(
            'Aziza has 5 cat stickers and 4 shiny stickers. On two of them, the cat is shiny. If you add 5 and 4, the shiny cats are counted twice.',
            true,
            'They are among the cats and among the shiny ones. So she doesn’t have 9 stickers but 9 − 2 = 7.',
          ),
          makeMatch(
            'Match each sign with its meaning',
            [
              ['∪', 'Everything from both sets'],
              ['∩', 'Only what the sets share'],
              ['∅', 'Nothing in it at all'],
              ['{cat, dog}', 'A set with two things in it'],
            ],
            '∪ looks like a cup, and everything goes in. ∩ is a cup turned over, with only the shared things under it.',
          ),
          makeChoice(
            'Lola has the cards {1, 2, 3, 5} and Temur has {2, 3, 4}. What is the intersection of these sets?',
            ['{2, 3}', '{1, 5}', '{4}', '{1, 2, 3, 4, 5}'],
            0,
            'The intersection keeps only what both of them have: 2 and 3. All the cards together are the union.',
          ),
        ],
      ),
    ]),
    makeUnit('Choices, chances and riddles', [
      makeLesson(
        'How many ways?',
        [
          'When you choose one thing and then another, multiply the choices. 3 T-shirts and 2 caps make 3 × 2 = 6 outfits. In a code, digits can repeat, so every place has 10 choices. If nothing may repeat, each place has one choice fewer than the place before.',
          'That is why 3 books can stand in a row in 3 × 2 × 1 = 6 ways. It is written 3! and read “three factorial”. And 4 friends shake hands 4 × 3 ÷ 2 = 6 times: each of them shakes 3 hands, but every handshake takes two people.',
        ],
        `3 T-shirts, 2 caps: 3 × 2 = 6
C, A, T in a row: 3 × 2 × 1 = 6
4 shake hands: 4 × 3 ÷ 2 = 6`,
        [
          makeInput(
            'A snowman has 4 hats and 3 scarves. Every day he puts on one hat and one scarf. For how many days can he have a new look?',
            ['12'],
            'Each of the 4 hats goes with any of the 3 scarves: 4 × 3 = 12. Let’s hope spring isn’t early.',
          ),
          makeInput(
            '4 friends (a cat, a dog, a parrot and a tortoise) line up for a photo. How many different line-ups are there?',
            ['24'],
            'There are 4 who could stand first, then 3, then 2, and the last place goes to whoever is left: 4 × 3 × 2 × 1 = 24.',
          ),
          makeInput(
            '6 robots meet, and each shakes hands once with every other robot. How many handshakes is that?',
            ['15'],
            'The first robot shakes 5 hands, the second 4 new ones, and so on: 5 + 4 + 3 + 2 + 1 = 15. Taking 6 × 5 = 30 counts every handshake twice.',
          ),
          makeChoice(
            'A door needs a two-digit number. The box holds one each of the digits 3, 5, 7 and 8. How many different numbers can you make?',
            ['12', '16', '24', '8'],
            0,
            'You have 4 choices for the first digit and 3 for the second: 4 × 3 = 12. To get 16 you would need numbers like 33, but there is only one 3 in the box.',
          ),
          makeChoice(
            'Jasur has forgotten the code for his bike lock. It has 3 digits, each from 0 to 5, and they can repeat. How many codes are there in all?',
            ['216', '125', '120', '18'],
            0,
            'From 0 to 5 there are 6 digits, not 5: 6 × 6 × 6 = 216. It would be 120 if no digit could repeat.',
          ),
          makeTrueFalse(
            'There are only 5 books on a shelf. If you put them in a new order every day, the orders last for 120 days.',
            true,
            '5 × 4 × 3 × 2 × 1 = 120. Five books would keep you busy for four months.',
          ),
        ],
      ),
      makeLesson(
        'Probability',
        [
          'Probability tells you what share of the outcomes are good ones: divide the good ones by all outcomes. Every outcome must be equally likely. A dice has 6 sides and one of them is a six, so the probability of a six is 1/6. Earlier throws don’t matter, because dice and coins have no memory.',
          'Something impossible has the probability 0. Something certain has 1, which is 100 per cent, and it never gets higher. If the chance of rain is 20 per cent, the chance of no rain is 80: together they make 100.',
        ],
        `A bag of 10 balls: 7 red, 3 blue
Taking a red one: 7/10 = 70%
Taking a blue one: 3/10 = 30%`,
        [
          makeChoice(
            'An ordinary coin has just landed on heads 2 times in a row. What is the probability that it lands on heads now?',
            ['1/2', '1/4', '3/4', '1/8'],
            0,
            'A coin has two sides and no memory, so the chances are equal again. 1/8 is the probability of three heads in a row, counted from the very first throw.',
          ),
          makeChoice(
            'Malika is one throw away from winning: she needs more than 4 on a dice. What is the probability?',
            ['2/6', '3/6', '4/6', '1/6'],
            0,
            'More than 4 means 5 or 6, two sides out of six. The 4 itself doesn’t count. You can also write 2/6 as 1/3.',
          ),
          makeInput(
            'A bag holds 10 sweets that all feel the same, and 4 of them have a nut inside. You take one without looking. What is the probability of a nut, in per cent? Type only the number',
            ['40'],
            '4 out of 10 is the same as 40 out of 100, and that is 40 per cent.',
          ),
          makeTrueFalse(
            '“There’s a 120 per cent probability that we’ll win!” shouts a fan. A probability can be that high.',
            false,
            '100 per cent already means “we are certain to win”. Nothing is more certain than certain.',
          ),
          makeChoice(
            'The probability of rain is 35 per cent, and Lola has left her umbrella at home. What is the probability that it doesn’t rain?',
            ['65%', '75%', '50%', '35%'],
            0,
            'It either rains or it doesn’t, and together that is 100 per cent: 100 − 35 = 65. Two outcomes don’t have to be fifty-fifty.',
          ),
          makeMatch(
            'You throw an ordinary dice. Match each event with its probability',
            [
              ['You get a 7', '0'],
              ['You get a 3', '1/6'],
              ['You get an even number', '1/2'],
              ['You get less than 7', '1'],
            ],
            'There is no 7 on a dice, and every side is less than 7. Three of the six sides are even, and that is half.',
          ),
        ],
      ),
      makeLesson(
        'Truth-tellers and liars',
        [
          'Truth-tellers and liars live on an island. Truth-tellers always tell the truth, liars always lie, and they look just the same. You will never hear “I am a liar” there: from a truth-teller it would be a lie, and from a liar it would be the truth.',
          'So who are you talking to? Suppose it is a truth-teller and look for a contradiction. If you find one, you’ve met a liar. Check that role as well: now everything must fit. A liar’s sentence is false as a whole: in “A and B”, at least one part is wrong.',
        ],
        `“I’m a truth-teller,” says Bim
Anyone would say that. Who is he?`,
        [
          makeChoice(
            'Everyone on an island is either a truth-teller, who never lies, or a liar, who always does. Bom says: “Bim told me, ‘I’m a liar.’” What do you know for certain?',
            ['Bom is a liar', 'Bim is a liar', 'Bom is a truth-teller', 'Bim is a truth-teller'],
            0,
            'Nobody there says “I am a liar”: from a truth-teller it would be a lie, and from a liar it would be true. So Bom made it up, and Bim could be either.',
          ),
          makeChoice(
            'Truth-tellers always tell the truth and liars always lie. Bim says: “At least one of us, Bom or me, is a liar.” Who is who?',
            ['Bim: truth-teller, Bom: liar', 'Bim: liar, Bom: truth-teller', 'Bim: liar, Bom: liar', 'Bim: truth-teller, Bom: truth-teller'],
            0,
            'If Bim were a liar, there would be a liar among them, and his words would be true. So Bim tells the truth, and the liar is Bom.',
          ),
          makeTrueFalse(
            'The liars on an island always lie. But give one a sack of gold, and he will honestly show you where the treasure is buried.',
            false,
            'Always means always, gold or no gold. At least you know where there’s no need to dig.',
          ),
          makeChoice(
            'A truth-teller always tells the truth. He says: “The treasure is under the palm tree or in the cave. It isn’t in the cave.” Where is the treasure?',
            ['Under the palm tree', 'In the cave', 'In both of those places', 'In neither of those places'],
            0,
            'Both sentences are true. There were two places, the cave is out, and the palm tree is left. Grab a spade!',
          ),
          makeOrder(
            'An islander says something puzzling, and in fact he is a liar. How do you prove it? Put the steps in order',
            ['Suppose he is a truth-teller', 'Find a contradiction', 'Now take him for a liar instead', 'Check that everything fits'],
            'Start with the truth-teller, because then you can take his words as true. Only a contradiction allows you to call him a liar.',
          ),
          makeChoice(
            'Truth-tellers always tell the truth and liars always lie. Ike: “Mike is a truth-teller.” Mike: “One of us is a truth-teller and the other is a liar.” Who is who?',
            ['Ike: liar, Mike: liar', 'Ike: truth-teller, Mike: truth-teller', 'Ike: liar, Mike: truth-teller', 'Ike: truth-teller, Mike: liar'],
            0,
            'If Ike told the truth, Mike would be a truth-teller too. But then Mike would be lying, because they would be the same. So Ike lies, and Mike is a liar as well.',
          ),
        ],
      ),
      makeLesson(
        'How to crack a riddle',
        [
          'Understand what is given and what is asked, choose a method, carry it out, and check your answer. There are plenty of methods: draw a picture or a table, try smaller numbers, go through the cases. If you know how it ended, work backwards: undo every step, the last one first.',
          'Going through the cases also helps with scales, when one coin is lighter than the rest. Sort the coins into three equal piles and weigh two of them. If one side goes up, the light coin is there. If the scales balance, it is in the third pile. One weighing has checked three piles!',
        ],
        `A number ×2, then +3, makes 13
Back: 13 − 3 = 10, 10 ÷ 2 = 5`,
        [
          makeInput(
            'A troll on a bridge doubles your coins, then takes 8 as a toll. You come off the bridge with 12 coins. How many did you have at first?',
            ['10', 'ten'],
            'Work backwards. Before the toll you had 12 + 8 = 20 coins, and before the doubling 20 ÷ 2 = 10.',
          ),
          makeInput(
            'You have 3 coins that look the same, but one is a fake and weighs less. There are scales with two pans. What is the smallest number of weighings that is sure to find the fake?',
            ['1', 'one', 'once'],
            'Put one coin in each pan. If one is lighter, that’s the fake. If they balance, it’s the coin on the table.',
          ),
          makeChoice(
            'One of 9 coins weighs less than the others, though they all look the same. There are scales with two pans. If you are clever about it, how many weighings do you need to find the light coin for certain?',
            ['2', '3', '4', '8'],
            0,
            'Make piles of 3 and weigh two of them. Now you know which pile has the light coin, and you do the same with its three coins. Cutting the heap in half each time would take 3 weighings.',
          ),
          makeOrder(
            'Malika has a tricky problem to solve. Put her steps in order',
            ['Understand the question', 'Think of a method', 'Solve it with that method', 'Check that the answer fits'],
            'You can’t choose a method before you know the question, and you can only check an answer once you have one.',
          ),
          makeChoice(
            'Lola is queuing for ice cream. Counting from the front, she is number 5. Counting from the back, she is number 4. How many people are in the queue?',
            ['8', '9', '10', '7'],
            0,
            '5 + 4 counts Lola twice, so it’s 9 − 1 = 8. Draw the queue as dots, and you’ll see it at once.',
          ),
          makeGap(
            'You think of a number, add 3, multiply by 2 and say the result. How does the magician know your number so quickly?',
            'He undoes the steps ___',
            ['backwards', 'forwards', 'from the middle', 'at random'],
            0,
            'You multiplied last, so that goes first: divide by 2, then take away 3. The other way round gives a different number.',
          ),
        ],
      ),
    ]),
    makeUnit(
      'Proofs and graphs',
      [
        makeLesson(
          'AND, OR, NOT',
          [
            'AND needs both parts to be true; OR needs at least one. If both are true, OR is true as well. One statement is either true or false, so two statements give 4 cases, and every new one doubles them. A truth table lists all the cases.',
            'NOT turns AND into OR, and OR into AND. These are De Morgan’s laws. If “there will be rain and wind” is false, there will be no rain or there will be no wind. To say “neither rain nor wind” would be a mistake, because one of them may still come. And the opposite of “all” isn’t “none”. It is “at least one isn’t”.',
          ],
          `A  B   A and B   A or B
T  T      T        T
T  F      F        T
F  T      F        T
F  F      F        F
T = true, F = false`,
          [
            makeChoice(
              'To go on the ride, you have to be at least 8 years old and at least 130 cm tall. Aziza is 7 years old and 135 cm tall. Can she go on it?',
              ['No, she isn’t old enough', 'No, she isn’t tall enough', 'Yes, one of the two is enough', 'Yes, she meets both conditions'],
              0,
              'The two conditions are joined by “and”, so both must hold. Aziza is tall enough, but she isn’t 8 yet.',
            ),
            makeChoice(
              'Anyone in red or with a balloon gets a free ice cream. Lola is in red and has a balloon, Temur is in red, Sardor has a balloon, and Malika is in blue with no balloon. Who gets an ice cream?',
              ['Lola, Temur and Sardor', 'Only Temur and Sardor', 'Only Lola', 'Temur, Sardor and Malika'],
              0,
              '“Or” means “at least one”. Having both is fine too, so Lola doesn’t miss out.',
            ),
            makeChoice(
              '“All the ginger cats in this street like milk,” says the postman. He is wrong. So what must be true?',
              ['Some ginger cat doesn’t like milk', 'Some black cat doesn’t like milk', 'Some ginger cat likes milk', 'Some black cat likes milk'],
              0,
              'One ginger cat that doesn’t like milk is enough to make “all” false. The postman said nothing about black cats.',
            ),
            makeMatch(
              'The party doesn’t go to plan. Match each sentence with its opposite',
              [
                ['There will be tea and cake', 'There will be no tea or no cake'],
                ['There will be tea or cake', 'There will be neither tea nor cake'],
                ['All the guests came', 'Somebody didn’t come'],
                ['At least one guest came', 'Nobody came'],
              ],
              'To spoil “both”, it’s enough to lose one of them. To spoil “at least one”, you have to lose them all.',
            ),
            makeTrueFalse(
              'It is not true that Sardor has both a cat and a dog. So he has neither a cat nor a dog.',
              false,
              'Sardor may well have a cat, just no dog. If “both” is false, at least one of them is missing.',
            ),
            makeInput(
              'A truth table has one row for each case. For one statement it needs 2 rows: true and false. How many rows does it need for 3 statements?',
              ['8', 'eight'],
              'Every new statement doubles the cases: 2, 4, 8.',
            ),
            makeSort(
              'It is sunny today, and there is no wind. Which of these are true?',
              ['True', 'False'],
              [
                ['It’s sunny and windy', 1],
                ['It’s sunny or windy', 0],
                ['It isn’t windy', 0],
                ['It isn’t sunny', 1],
              ],
              '“And” needs both sun and wind, while “or” is happy with the sun alone.',
            ),
          ],
        ),
        makeLesson(
          'Invariants',
          [
            'An invariant is something that stays the same whatever you do. If it has one value at the start and would need another at the end, you can’t get there, and there is no need to try all the moves. Often it’s about odd and even. Two odd numbers add up to an even one; add a third, and the sum is odd again.',
            'Some numbers are on a board. You rub out any two and write down their sum, until only one is left. There are fewer and fewer numbers, but their total never changes, so you know the answer in advance. Or flip two light switches: there are now two more lights on, two fewer, or just as many. Even stays even, and odd stays odd.',
          ],
          undefined,
          [
            makeChoice(
              'Temur adds up 5 odd numbers, all of them less than 10. Which sum is possible?',
              ['25', '51', '24', '36'],
              0,
              'Pairs of odd numbers make even sums, but the fifth number has no partner, so the sum is odd. And 51 is too much: five nines are only 45.',
            ),
            makeInput(
              'The numbers 2, 3, 5 and 8 are on a board. You rub out any two and write their sum instead. You go on until only one number is left. Which one?',
              ['18'],
              'The total on the board never changes: 2 + 3 + 5 + 8 = 18. The order is up to you.',
            ),
            makeTrueFalse(
              '6 friends tip their sweets into one bowl. Each of them brought an odd number of sweets. The bowl now holds an even number.',
              true,
              'Put the friends into pairs. Each pair has an even number of sweets between them.',
            ),
            makeChoice(
              'A chess knight lands on the other colour with every move. It stands on a black square and makes 8 moves. Where is it certain to end up?',
              ['On a black square', 'On a white square', 'On the square where it started', 'On either colour, depending on its route'],
              0,
              'After 1 move the square is white, after 2 it’s black, and so on in turn. 8 is even, so the square is black, but it may be a different black square.',
            ),
            makeChoice(
              'All 5 lamps are off, and each has its own switch. On every move you flip two different switches. What is the largest number of lamps you can have on at once?',
              ['4', '5', '3', '2'],
              0,
              'A move changes the number of lit lamps by 2 or not at all. It starts at 0, so it stays even and never gets to 5.',
            ),
            makeMulti(
              'Which numbers always have an even sum?',
              ['Two even numbers', 'Two odd numbers', 'Four odd numbers', 'An even and an odd number'],
              [0, 1, 2],
              'Every two odd numbers make an even one. Next to an even number, an odd one has no partner.',
            ),
            makeGap(
              'You rub 3 and 4 off the board and write 7 instead. Then you do the same with two other numbers. What never changes?',
              'The ___ of the numbers on the board',
              ['sum', 'count', 'product', 'order'],
              0,
              '3 + 4 is 7, so the total stays as it was. But with every move there is one number fewer.',
            ),
          ],
        ),
        makeLesson(
          'The pigeonhole principle',
          [
            'If there are more pigeons than pigeonholes, at least two pigeons share a hole. That is the pigeonhole principle. It doesn’t say which hole, but it proves that there is one. The trick is to see what the pigeons are and what the holes are. Take 5 people and 4 seasons: two of them were born in the same season.',
            'And if there are far more pigeons? Share them out equally and put the rest anywhere. With 10 pigeons and 4 holes, there are 2 in each hole and 2 left over, so some hole has at least 3. In short: divide 10 by 4 and round up.',
          ],
          undefined,
          [
            makeInput(
              'How many people do you need to be certain that two of them were born on the same day of the week? Give the smallest number',
              ['8', 'eight'],
              'Seven people could still take one day each. The eighth has to share a day with somebody.',
            ),
            makeChoice(
              'A drawer is full of socks in three colours. It’s dark, and you can’t see a thing. How many socks must you take to be sure of two in the same colour?',
              ['4', '2', '3', '6'],
              0,
              'Three socks could all be different. The fourth has to repeat one of the three colours.',
            ),
            makeTrueFalse(
              'A school has 400 pupils. Without looking at the list, you can promise that two of them share a birthday.',
              true,
              'A year has at most 366 days, and there are 400 pupils. There aren’t enough days to go round.',
            ),
            makeChoice(
              'There are 30 children in a class. Their teacher doesn’t know their birthdays, but she says: “At least … of you were born in the same month.” What is the biggest number she can say and be sure of it?',
              ['3', '2', '12', '18'],
              0,
              'With no more than 2 birthdays in each of the 12 months, there would be at most 24 children. There are 30, so some month has at least 3.',
            ),
            makeChoice(
              'Take any 4 whole numbers. Two of them leave the same remainder when you divide them by 3. If the numbers are the pigeons, what are the holes?',
              ['The remainders 0, 1 and 2', 'The remainders 0, 1, 2 and 3', 'The remainders 1, 2 and 3', 'The remainders from 0 to 9'],
              0,
              'Each number goes into the hole with its remainder. Four numbers and three holes mean that two have to share.',
            ),
            makeInput(
              'A hedgehog puts 17 apples into 5 baskets. What is the smallest number of apples that can be in the fullest basket?',
              ['4', 'four'],
              'With no more than 3 apples in each basket, there would be at most 15. There are 17, so some basket has at least 4.',
            ),
            makeMulti(
              'Which of these must be true?',
              [
                'Of 3 gloves, two are for the same hand',
                'Of 7 throws of a dice, two are the same',
                'Of 11 numbers, two end in the same digit',
                'Of 8 people, two were born on a Monday',
              ],
              [0, 1, 2],
              'Two of the 8 people do share a day of the week, but nobody can promise which one. It may be a Wednesday.',
            ),
          ],
        ),
        makeLesson(
          'Graphs and routes',
          [
            'A graph is made of dots and lines, like towns and roads. The dots are called vertices, the lines are edges, and the number of edges at a vertex is its degree. Every edge has two ends, so all the degrees together make twice the number of edges. That is even, so the number of vertices with an odd degree is always even.',
            'Königsberg had 7 bridges, and people wondered whether they could cross each one exactly once. Euler proved that they couldn’t. Such a route exists if the graph is all in one piece and has 0 or 2 odd vertices. If there are 2, you start at one and finish at the other. Drawing a figure without lifting your pencil is the same problem.',
          ],
          undefined,
          [
            makeChoice(
              'Beavers have joined four islands with bridges, and you can get from any island to any other. A and C have 2 bridges each, B and D have 3 each. Can you cross every bridge exactly once?',
              ['Yes, from B to D', 'Yes, from A to C', 'Yes, from A back to A', 'No, there is no such route'],
              0,
              'Only B and D have an odd number of bridges: you start on one and finish on the other. If you set off from A, some bridge is always left over.',
            ),
            makeInput(
              'A lake has 9 bridges, and each joins two islands. Every island has a sign with the number of its bridges. What do you get if you add up all the signs?',
              ['18'],
              'Every bridge has two ends, so it is counted on two islands: 9 × 2 = 18.',
            ),
            makeTrueFalse(
              'Friends shake hands at a party. The number of people who shake hands an odd number of times is always even.',
              true,
              'Each handshake involves two people, so everyone’s numbers add up to an even total. That takes an even number of odd numbers.',
            ),
            makeChoice(
              'There are 7 children in a club, and each of them has the same number of friends there. What can that number be?',
              ['4', '3', '5', '8'],
              0,
              'Friendship takes two, so all these numbers must add up to an even total. 7 × 3 and 7 × 5 are odd, and 8 friends is too many: there are only 6 others.',
            ),
            makeMatch(
              'You are looking at a road map. What is what?',
              [
                ['Graph', 'The whole map of towns and roads'],
                ['Vertex', 'One town'],
                ['Edge', 'A road between two towns'],
                ['Degree of a vertex', 'How many roads leave a town'],
              ],
              'A town is a dot, and a road is a line between two dots. To a graph, the length of a road and its bends don’t matter.',
            ),
            makeChoice(
              'Old Königsberg had 4 parts, and an odd number of bridges led to each of them. So nobody could cross every bridge exactly once on a walk. What is the smallest number of new bridges that would have made it possible?',
              ['1', '2', '3', '4'],
              0,
              'A bridge between two parts makes their numbers even. That leaves two odd parts, one to start in and one to finish in.',
            ),
            makeGap(
              'A figure made of lines is all in one piece. When can you draw it without lifting your pencil or going over a line twice?',
              'If the number of dots with an odd number of lines is 0 or ___',
              ['2', '1', '3', '4'],
              0,
              'One such dot is the start and the other is the end. It can’t be 1 or 3, because the number of odd dots is always even.',
            ),
          ],
        ),
      ],
      [
        'NOT turns AND into OR, and “all” into “at least one isn’t”.',
        'An invariant never changes, so it shows where you can’t get to.',
        'More pigeons than holes? Then two of them share a hole.',
        'You can travel every edge once only if 0 or 2 vertices are odd.',
      ],
    ),
  ],
};

/**
 * The builder calls run once, when this module is first loaded, and importers then share the same
 * course object, so a change made to it by one would be seen by the others. Being a default
 * export, it is named by whoever imports it. The Course annotation on the constant has the
 * compiler check the shape, but not the puzzles: an index pointing at the wrong option still
 * type-checks. After editing numbers, rework the sum by hand, as in 17 apples in 5 baskets, where
 * 5 × 3 = 15 falls short and the answer is 4.
 */
export default course;
