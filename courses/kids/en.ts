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

const computer = makeUnit(
  'How a computer thinks',
  [
    makeLesson(
      'A computer’s three steps',
      [
        'A computer works in three steps. First you give it something: you press a key, move the mouse or talk into the microphone. That’s input. Then it thinks. Then it answers, on the screen, through the speakers or on paper from the printer. That’s output.',
        'The part that thinks is the processor. It’s like a brain. Memory holds what the computer needs right now. And the disk keeps your games and drawings, even when the computer is off.',
      ],
      `Input: you press the letter K
Thinking: the processor sees that it’s a K
Output: a K appears on the screen`,
      [
        makeSort(
          'Which of these do you use to talk to a computer, and which does it use to answer?',
          ['Input', 'Output'],
          [
            ['Keyboard', 0],
            ['Mouse', 0],
            ['Speakers', 1],
            ['Printer', 1],
          ],
          'Input goes from you to the computer. Output comes from the computer to you.',
        ),
        makeChoice(
          'You’re playing chess with a computer. Which part of it thinks up the next move?',
          ['The processor', 'The screen', 'The disk', 'The keyboard'],
          0,
          'The processor works out the move. The screen only shows it.',
        ),
        makeOrder(
          'You tell a phone: “Play some music!” What happens first, next and last?',
          ['The microphone hears you', 'The processor works out what you want', 'A song plays'],
          'First comes input, then the phone thinks, and output comes last.',
        ),
        makeTrueFalse(
          'You save a drawing on the disk and turn the computer off. Tomorrow the drawing will still be there.',
          true,
          'A disk remembers without electricity. Your drawing will wait for you.',
        ),
        makeChoice(
          'Malika barks into a microphone to make a sound for her puppy game. To a computer, what is a microphone?',
          ['Input', 'Output', 'Memory', 'A processor'],
          0,
          'The sound goes from Malika to the computer, so it’s input. When the puppy barks from the speakers, that’s output.',
        ),
        makeMatch(
          'Who does what inside a computer?',
          [
            ['Processor', 'Works things out'],
            ['Memory', 'Holds what is needed right now'],
            ['Disk', 'Keeps your games, even at night'],
            ['Screen', 'Shows the picture'],
          ],
          'Memory forgets everything when the computer is turned off. The disk remembers.',
        ),
      ],
    ),
    makeLesson(
      'An algorithm is a plan',
      [
        'An algorithm is an exact plan, step by step. A pancake recipe, the way to school, the rules of hide-and-seek: they are all algorithms.',
        'A computer does every step in order, exactly as it’s written. It can’t guess what you mean. Tell it to put on its shoes and then its socks, and the socks will be over the shoes!',
      ],
      `My morning
1. Wake up
2. Wash
3. Have breakfast
4. Go to school`,
      [
        makeChoice(
          'Lola writes to her grandma: “Open Telegram. Find me. Tap the camera.” What has Lola made?',
          ['An algorithm', 'A processor', 'A disk', 'A printer'],
          0,
          'It has steps, and they are in order, so it’s an algorithm. Grandma does them one by one and sees Lola.',
        ),
        makeOrder(
          'You have guests! How do you make tea?',
          ['Put water in the kettle', 'Boil it', 'Pour the hot water on the tea leaves', 'Pour the tea into cups'],
          'Every step needs the one before it. An empty kettle can’t boil, and there’s no tea without hot water.',
        ),
        makeTrueFalse(
          'The steps of a program are mixed up. Never mind, the computer will put them right by itself.',
          false,
          'A computer doesn’t guess, it obeys. It does exactly what is written.',
        ),
        makeOrder('A robot is going out to play. What does it do first, next and last?', ['Put on its socks', 'Put on its shoes', 'Tie its shoelaces']),
        makeMulti(
          'Find all the algorithms',
          ['A pie recipe', 'The rules of hide-and-seek', 'The way to the park', 'The word “holidays”'],
          [0, 1, 2],
          'An algorithm has steps. “Holidays” is a lovely word, but it doesn’t tell you what to do.',
        ),
        makeChoice(
          'A robot’s program says: “Open the door. Close the door.” The door is closed, and the robot is still at home! Which step is missing in between?',
          ['Go outside', 'Knock on the door', 'Wave your hand', 'Turn the key'],
          0,
          'Nobody said anything about going out, so the robot stayed. You have to write down even the easiest step.',
        ),
      ],
    ),
    makeLesson(
      'Zeros and ones',
      [
        'Signals run around inside a computer. If there’s a current, that’s 1. If there’s none, that’s 0. Numbers, letters, pictures and music are all made of these two digits. This is called binary code. A single 0 or 1 is a bit, and 8 bits make a byte.',
        'How do you read a binary number? From right to left, its places are worth 1, 2, 4: double every time. Add up the places that have a one. In 110, those are 4 and 2, and that makes 6!',
      ],
      `Binary number → ordinary number
0 → 0
1 → 1
10 → 2
11 → 3
100 → 4
101 → 5`,
      [
        makeChoice(
          'A computer writes down a whole cartoon in binary code. How many different digits does it need?',
          ['Two', 'One', 'Eight', 'Ten'],
          0,
          'Zero and one are enough, but it needs lots and lots of them. Ten digits are for us humans.',
        ),
        makeInput(
          'Imagine that a bit is a little lamp. How many lamps are there in one byte?',
          ['8', 'eight'],
          'A byte is 8 bits, so there are eight lamps.',
          'a number',
        ),
        makeMatch(
          'Read the binary numbers',
          [
            ['1', 'one'],
            ['10', 'two'],
            ['11', 'three'],
            ['100', 'four'],
          ],
          'The places are worth 4, 2 and 1. In 11, you add 2 and 1, and that’s three.',
        ),
        makeTrueFalse(
          'The song you like best on your phone is written in zeros and ones too.',
          true,
          'A song, a photo of a cat, this very sentence: it’s all zeros and ones.',
        ),
        makeInput(
          'The door of a secret base has a binary lock: 101. Which ordinary number is that?',
          ['5', 'five'],
          'The ones are in the places worth 4 and 1, and 4 + 1 = 5. The door is open!',
          'a number',
        ),
        makeChoice(
          'The smallest piece of data has room for just a 0 or a 1. What is it called?',
          ['A bit', 'A byte', 'A disk', 'A code'],
          0,
          'It’s a bit. A byte is bigger: it has room for eight bits.',
        ),
      ],
    ),
    makeLesson(
      'A picture made of squares',
      [
        'A picture on a screen is a mosaic of tiny coloured squares called pixels. The more pixels there are, the sharper the picture. With too few of them, a cat’s ears look like stairs!',
        'Every pixel shines red, green and blue, or RGB for short. If all three are on, the pixel is white. If all are off, it’s black. And red and green together make yellow!',
      ],
      `Mixing RGB light
red + green = yellow
green + blue = light blue
all three = white
none = black`,
      [
        makeChoice(
          'What is a cat’s picture on a screen made of?',
          ['Pixels', 'Drops of paint', 'Scraps of paper', 'Letters'],
          0,
          'A picture on a screen is a mosaic of pixels. They are so small that you can hardly see a single one.',
        ),
        makeInput(
          'A screen shines in three colours: R is red, G is green. Which letter stands for blue?',
          ['B', 'RGB'],
          'Blue begins with B. Together, the three colours are RGB.',
          'a letter',
        ),
        makeTrueFalse(
          'To show white snow, a pixel turns on red, green and blue all at once.',
          true,
          'All three colours together make white. It doesn’t work with paint, but it does with light!',
        ),
        makeMatch(
          'A pixel mixes its lights. What do you see?',
          [
            ['Red and green', 'Yellow'],
            ['Green and blue', 'Light blue'],
            ['All three colours', 'White'],
            ['No colour at all', 'Black'],
          ],
          'The more light there is, the brighter the colour. Without light, it’s dark.',
        ),
        makeChoice(
          'You have four photos of the same puppy. Which one shows its whiskers best?',
          ['The one with 9000 pixels', 'The one with 900 pixels', 'The one with 5000 pixels', 'The one with 99 pixels'],
          0,
          'More pixels make a sharper picture. With 99, you wouldn’t even know it’s a puppy.',
        ),
        makeGap(
          'Finish the hint for your little brother',
          'A tiny coloured square on a screen is called a ___.',
          ['pixel', 'processor', 'plan', 'byte'],
          0,
          'It’s a pixel. A processor thinks, a plan has steps, and a byte is eight bits.',
        ),
      ],
    ),
  ],
  [
    'Input, thinking, output: that’s how a computer does everything.',
    'An algorithm is an exact plan, step by step. The order matters!',
    'Everything in a computer is written in zeros and ones.',
    'Pictures are made of pixels, and pixels shine red, green and blue.',
  ],
);

const robot = makeUnit(
  'Steering a robot',
  [
    makeLesson(
      'Commands for a robot',
      [
        'Meet Chip the robot! He stands on a board of squares and knows three commands. With forward(), he moves one square. With right() or left(), he turns but stays where he is. Commands in order are called a program.',
        'Chip does them one after another, from top to bottom. So think of the whole way first: draw squares on paper and follow them with your finger. Then write the commands.',
      ],
      `Chip’s program
forward()
forward()
right()
forward()
Chip moved 2 squares, turned and moved 1 more`,
      [
        makeChoice(
          'Chip turned left, then moved two squares. Which program was it?',
          ['left(), forward(), forward()', 'forward(), forward(), left()', 'forward(), left(), forward()', 'left(), forward()'],
          0,
          'Chip does the commands in order: first the turn, then two moves. One forward() is one square.',
        ),
        makeInput(
          'Chip’s program is forward(), forward(), forward(). How many squares does he move?',
          ['3', 'three'],
          'One forward() is one square. There are three commands, so it’s three squares.',
          'a number',
        ),
        makeBuild(
          'Chip wants to fetch a ball. He moves one square, turns right and moves one more. Build his program',
          ['forward()', 'right()', 'forward()'],
          ['left()'],
          'He moves, turns and moves again, so the turn goes in the middle.',
          { code: true },
        ),
        makeTrueFalse(
          'Chip starts with the command he likes best today and does the others later.',
          false,
          'A robot doesn’t choose. He goes through his program from top to bottom, one command after another.',
        ),
        makeBuild(
          'Chip moves two squares and turns left to wave to you. Build his program',
          ['forward()', 'forward()', 'left()'],
          ['jump()', 'sleep()'],
          'Two squares are two forward() commands, and the turn comes last.',
          { code: true },
        ),
        makeChoice(
          'Chip is standing in front of a maze. What do you do before you write his program?',
          ['Find the way on paper', 'Run the program', 'Correct a mistake', 'Give Chip the first command'],
          0,
          'First the way, then the commands. There is nothing to run or correct yet, because there is no program.',
        ),
      ],
    ),
    makeLesson(
      'Do it again!',
      [
        'Chip has to move ten squares. Writing forward() ten times is boring! A loop helps: it tells the robot how many times to repeat something. A loop can hold several commands too, and Chip repeats the whole group.',
        'How does he walk round a square? It has 4 sides and 4 corners. So, 4 times: walk along one side and turn at the corner. A triangle has only 3 sides, so 3 times is enough.',
      ],
      `repeat 4 times:
    forward()
    right()
Chip has drawn a square!`,
      [
        makeChoice(
          'Chip watered 30 tulips, but he was given only one water() command. What helped him?',
          ['A loop', 'A condition', 'A pixel', 'A byte'],
          0,
          'A loop repeated one command thirty times. A condition helps to choose, not to repeat.',
        ),
        makeInput(
          'Chip walks once round a square flower bed. He walks along one side and turns at the corner. How many times does he do that?',
          ['4', 'four', 'four times'],
          'A square has four sides, and there’s a corner after each one.',
          'a number',
        ),
        makeGap(
          'Chip is drawing a triangle. With step(), he walks along a whole side, and with turn(), he turns at the corner. How many times does he do both?',
          'repeat ___ times:\n    step()\n    turn()',
          ['3', '4', '5', '10'],
          0,
          'A triangle has three sides and three corners. For a square, it’s four times.',
          true,
        ),
        makeTrueFalse(
          'Chip is dancing: he jumps, claps and spins, and he does it all five times. One loop is enough for that.',
          true,
          'A loop can hold as many commands as you like. Chip repeats the whole dance five times.',
        ),
        makeInput(
          'A robot frog has this program: repeat 5 times: jump(). How many times does it jump?',
          ['5', 'five', 'five times'],
          'There’s one jump in the loop, and it’s repeated five times. Ribbit!',
          'a number',
        ),
        makeChoice(
          'The flag is 8 steps away. Which program takes Chip there and is the shortest?',
          ['repeat 8 times: step()', 'repeat 8 times: turn()', 'repeat 6 times: step()', 'step(), step(), step(), step(), step(), step(), step(), step()'],
          0,
          'Eight commands in a row get him to the flag too, but the loop is shorter. And what if it were 80 steps? With a loop, one line is enough!',
        ),
      ],
    ),
    makeLesson(
      'If this, then that',
      [
        'Chip can choose! For that he needs a condition, which is a question with the answer yes or no. Is there a wall ahead? If yes, Chip does one thing. If no, he does another.',
        'You do the same. If it’s raining, you take an umbrella. If not, you leave it at home. If the light is red, you stop. In a program, the question comes after “if”. After “else” comes what to do when the answer is no.',
      ],
      `if wall_ahead():
    right()
else:
    forward()`,
      [
        makeChoice(
          'A robot vacuum turns at a chair leg and drives on where the floor is clear. What helps it choose?',
          ['A condition', 'A loop', 'A bug', 'A pixel'],
          0,
          'A condition is a question: is there a leg ahead? If yes, the vacuum turns. If no, it drives on. A loop only repeats.',
        ),
        makeTrueFalse('“Is the ball red?” This question can be a condition.', true, 'The answer is yes or no. “What colour is the ball?” wouldn’t work.'),
        makeChoice(
          'Here is a program: if wall_ahead(): right(), else: forward(). Chip sees a wall. What does he do?',
          ['He turns right', 'He moves forward', 'He turns left', 'He stops'],
          0,
          'There’s a wall, so the answer is yes, and Chip does the command after “if”. He moves forward only when there’s no wall.',
        ),
        makeGap(
          'Chip is learning to cross the road. Finish the rule',
          'If the light is red, ___.',
          ['stop', 'walk', 'run', 'spin'],
          0,
          'Everybody stops at a red light, people and robots alike. When it’s green, you can go.',
        ),
        makeMatch(
          'If this happens, what do you do?',
          [
            ['It’s raining', 'Open an umbrella'],
            ['The room is dark', 'Turn on the light'],
            ['You’re thirsty', 'Pour some water'],
            ['The battery is empty', 'Charge it'],
          ],
          'First the condition, then what to do. Look how many ifs there are in your day!',
        ),
        makeBuild(
          'Chip takes a coin, but only if there is one. Build his program',
          ['if', 'coin():', 'take()'],
          ['repeat', 'sleep()'],
          'First comes “if”, then the question about the coin, and then what to do.',
          { code: true },
        ),
      ],
    ),
    makeLesson(
      'Catching bugs',
      [
        'A mistake in a program is called a bug, like a little beetle. Every programmer has them, even the best in the world! Finding a bug and fixing it is called debugging.',
        'Be a detective. First, go through the program in your head, step by step. Find the place where the robot went wrong. Fix one thing and check again. If you change everything at once, you won’t know what helped.',
      ],
      `Goal: the flag, 2 squares straight ahead
forward()
left() ← a bug!
forward()
The fix: take left() out`,
      [
        makeChoice(
          'A robot cook put salt in a cake instead of sugar, because the program said so. What do we call such a mistake?',
          ['A bug', 'A bit', 'A loop', 'A pixel'],
          0,
          'A bug is a mistake in a program. It’s not the robot’s fault: it did exactly what it was told.',
        ),
        makeTrueFalse(
          'Jasur’s mum has been writing programs for 20 years. There are no bugs in them any more.',
          false,
          'Every programmer has bugs. Jasur’s mum just catches hers faster.',
        ),
        makeOrder('Chip has gone to the wrong flag. How do you catch the bug?', [
          'Go through the program in your head',
          'Find where Chip went wrong',
          'Fix that place',
          'Check again',
        ]),
        makeChoice(
          'The flag is two squares straight ahead of Chip. His program is forward(), left(), forward(). What doesn’t belong?',
          ['left()', 'Both forward() commands', 'One forward() command', 'Nothing'],
          0,
          'It’s two steps straight to the flag, and he needs both. But because of the turn, Chip went somewhere else.',
        ),
        makeGap(
          'What is the detective doing? Finish the sentence',
          'Finding a bug and fixing it is called ___.',
          ['debugging', 'memory', 'input', 'a command'],
          0,
          'It’s debugging. All programmers do it, every single day.',
        ),
        makeMulti(
          'A robot footballer has scored in its own goal. What helps you find the bug?',
          ['Reading the program step by step', 'Checking after every change', 'Showing the program to a friend', 'Changing all the commands at once'],
          [0, 1, 2],
          'If you change everything at once, new bugs appear, and the old one hides. And a friend often sees what you don’t.',
        ),
      ],
    ),
  ],
  [
    'A program is commands in order. Plan the way first.',
    'A loop repeats commands as many times as you say.',
    'A condition is a question with the answer yes or no.',
    'Every programmer has bugs. Look step by step and fix one thing at a time.',
  ],
);

const course: Course = { id: 'kids', units: [computer, robot] };

export default course;
