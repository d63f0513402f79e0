/*
 * Builds the English text of the interface design course as plain data, with no logic of its own.
 * Exercises are created first, then wrapped into lessons, lessons into units, and the units into
 * one course object, which is the default export. Everything runs once, when the module loads,
 * because the builder calls are nested in top-level constants. A lesson teaches in its paragraphs
 * and example, and its exercises then ask about the same facts, so a number changed in one place
 * usually has to change in the others. The right answers are marked by position, which makes the
 * order of the options part of the data.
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
 * In a makeChoice call the number after the options is the index of the right one. Here it is
 * always 0, so the right answer is written first, and reordering the options without changing the
 * index would mark a wrong one as right. makeOrder has no index: its steps are listed in the
 * correct order. makeInput takes a list of accepted spellings, hence 'line-height' beside
 * 'lineHeight' and 'leading'. Sums must agree between text, options and explanation: 16 px × 1.5
 * gives 24 px in the example, 20 × 1.5 gives 30 px in the question. The 22, 17 and 14 px sizes
 * describe the app's own exercises, so they go stale if its styles change.
 */
const basics = makeUnit('Interface basics', [
  makeLesson(
    'Pretty isn’t the same as easy',
    [
      'Lola has toothache. The clinic’s app is beautiful, but it won’t show a free slot until she has signed up, so she gives up. Buttons, colours and fonts are the interface, or UI. The whole journey from sore tooth to booked appointment is the user experience, or UX.',
      'So design starts with a person: who they are, where they are and what they need. Lola is on a bus with one hand free, which rules out a long form. Then show your screens to real people. You’re a poor judge of your own work, because you know where everything is.',
    ],
    'Who: Lola. Where: on a bus. Needs: a dentist on Saturday.',
    [
      makeChoice(
        'Four people complain about a clinic’s app. Who would be helped by a different button colour?',
        ['“I can’t see where to book”', '“My thumb can’t reach the button”', '“I keep hitting the one next to it”', '“I don’t understand the word on it”'],
        0,
        'Colour draws attention to something that’s already on the screen. The others are bothered by where the button is, what it says or how close its neighbour is.',
      ),
      makeChoice(
        'Aziza is designing an app for hiring scooters. Which note tells her to keep the map on the phone itself?',
        ['Temur loses his signal on the way', 'Temur rides home after dark', 'Temur wears gloves in winter', 'Temur’s battery runs down quickly'],
        0,
        'Without a connection, a map from the internet won’t open. The other notes are useful too: they ask for large buttons, a dark theme and an app that saves power.',
      ),
      makeOrder(
        'Malika is booking a doctor in an app. Put the steps in order so that none of them is wasted',
        ['See the free slots', 'Pick a time that suits', 'Leave a phone number', 'Get a confirmation'],
        'The time comes first. If no slot suits her, nobody needs her number.',
      ),
      makeTrueFalse(
        'A designer buys a ticket in her own app in 20 seconds. A newcomer will need about the same.',
        false,
        'She knows where every button is, and a newcomer has to look for them. You’ll only learn how long that takes by watching.',
      ),
      makeMatch(
        'Match each complaint with what to change in the app',
        [
          ['“I can’t read the price”', 'make the text darker'],
          ['“My address again?”', 'remember the last order'],
          ['“Did my order go through?”', 'show a confirmation'],
          ['“Oops! How do I undo that?”', 'add a way to cancel'],
        ],
        'Only the pale price is about looks. The other three complaints are about the steps people go through.',
      ),
    ],
  ),
  makeLesson(
    'What people see first',
    [
      'The eye goes to whatever is big, high in contrast or standing alone. The order in which things get noticed is called visual hierarchy, and the designer sets it. In this app’s exercises the question is the biggest, the answers are smaller, and the label above the question is tiny.',
      'A screen has one main action, so it gets one bright button. If everything is bright, nothing stands out. Keep related things together, in the order people think: first where to, then how much. To check, squint at the screen. Whatever you can still see is the main thing.',
    ],
    'Question 22 px, answers 17 px, label above the question 14 px',
    [
      makeChoice(
        'A taxi app has three identical yellow buttons: “Order”, “Promo code” and “Share”. How do you make “Order” the main one?',
        ['Tone down the other two', 'Give the words more contrast', 'Use larger words on the buttons', 'Leave more space between them'],
        0,
        'We notice what differs from its neighbours. If all three change in the same way, they go on fighting for attention.',
      ),
      makeChoice(
        'There are four lines of text on a white poster. Which one will people notice last?',
        ['The small light grey one', 'The small black one', 'The large light grey one', 'The large black one'],
        0,
        'Neither size nor contrast helps it. That’s fine for things people rarely need, such as a licence number.',
      ),
      makeOrder(
        'Sardor is calling a taxi. In what order will he need these parts of the app?',
        ['Where to', 'The price of the ride', 'The “Order” button', 'The number plate'],
        'The price depends on the address, and a car is only assigned after the order. A good screen follows your train of thought.',
      ),
      makeTrueFalse(
        'On a concert poster the singer’s name, the date, the address and the house rules are all equally large. That makes the date quicker to find.',
        false,
        'When everything is large, the eye has nowhere to land. Shrink the rules, and you find the date faster.',
      ),
      makeChoice(
        'On a teahouse menu, each price stands next to its dish but is thin and pale. Guests don’t notice it. What helps?',
        ['Make the prices bold and dark', 'Move the prices closer to the dishes', 'Leave more space between the dishes', 'Put the expensive dishes first'],
        0,
        'The price is in the right place; what it lacks is contrast. Even closer to the dish, it would be just as pale.',
      ),
    ],
  ),
  makeLesson(
    'Text people finish reading',
    [
      'Text is easy to read when the letters aren’t tiny, the lines aren’t long and the contrast is good. On a phone, 16 px is usual for body text. About 45 to 80 characters make a comfortable line. When a long one ends, the eye can’t find the start of the next. And pale grey letters vanish in sunlight.',
      'Lines need air between them. That’s line spacing, or line-height in CSS: for body text, about one and a half times the size of the letters. And never report an error by colour alone. Not everybody can tell red from green, but everybody understands words and an icon.',
    ],
    'This text: 16 px × 1.5 → 24 px',
    [
      makeChoice(
        'Somebody opens a recipe on a wide monitor. Each line has 150 characters, and the start of the next one is hard to find. What helps?',
        ['Making the text column narrower', 'Making the letters darker', 'Splitting the recipe into paragraphs', 'Making the heading larger'],
        0,
        'A narrow column makes shorter lines, so the next one starts nearby. Dark letters, paragraphs and headings are good things, but they don’t shorten a line.',
      ),
      makeChoice(
        'Somebody enters 31 February, and the field gets a red border. Which words should you add for people who can’t tell red from green?',
        ['“There’s no such day”', '“Day of arrival”', '“This field is required”', '“For example, 12.05”'],
        0,
        'The red border says “there’s a mistake here”, so the words must say so too. A label and an example are needed before anybody makes a mistake.',
      ),
      makeInput(
        'The lines are so tight that the tail of a “g” touches the word below. Which CSS property moves them apart? It starts with “line”',
        ['line-height', 'line height', 'lineHeight', 'line spacing', 'leading'],
        'line-height sets how tall a line is. Its cousin letter-spacing moves letters apart, not lines.',
      ),
      makeTrueFalse(
        'The rules of a water park are printed in light grey on white. By the pool on a sunny day, they’re as easy to read as black ones.',
        false,
        'In the sun, pale letters melt into the background. That’s exactly where people read these rules, so contrast beats soft colours.',
      ),
      makeChoice(
        'The letters of an article are 20 px, and the line height is one and a half times that. How much is it?',
        ['30 px', '20 px', '45 px', '40 px'],
        0,
        '20 × 1.5 = 30. At 20 px the lines would touch, and at 40 px the text would fall apart into stripes.',
      ),
    ],
  ),
  makeLesson(
    'A button that answers',
    [
      'One picture of a button isn’t enough. It can be normal (default), under the mouse (hover), reached with the Tab key (focus), unavailable (disabled) or busy waiting (loading). Afterwards it reports success or an error. If nothing changes when you press it, you assume you missed.',
      'Don’t hide the focus outline: without it, people who use the keyboard don’t know where they are. As soon as a button is pressed, show that it’s loading and ignore a second press, or two orders go out. And next to a disabled button, say what’s missing.',
    ],
    'hover → focus → loading → success',
    [
      makeChoice(
        'Lola moves through a page with the Tab key. She wanted to press “Pay”, but Enter pressed “Cancel”. What was missing before that?',
        ['A focus outline round the button', 'A loading sign on the button', 'A hint about what to fill in', 'A receipt with the order number'],
        0,
        'Enter presses the button that Tab has reached, and only the outline shows which one that is. A loading sign comes after the press.',
      ),
      makeChoice(
        'Aziza moves the mouse over a course card, and nothing changes, so she can’t tell whether it can be clicked. Which state did the designer forget?',
        ['hover', 'focus', 'disabled', 'loading'],
        0,
        'The hover state appears under the mouse. The focus state is for people who use the Tab key.',
      ),
      makeOrder(
        'Somebody sends a message on the metro. The connection drops, then comes back. Put what the app showed in order',
        ['“Send”', '“Sending…”', '“No connection. Try again?”', '“Sent”'],
        'The app has to try before it knows there’s no connection. “Try again” saves typing the message twice.',
      ),
      makeMatch(
        'This is a “Book” button. Match each state with what’s going on',
        [
          ['hover', 'the mouse is over it'],
          ['focus', 'the Tab key has reached it'],
          ['disabled', 'no time has been picked yet'],
          ['loading', 'the booking is on its way'],
        ],
        'You can’t press it when it’s disabled or loading. In the first case it’s waiting for you, in the second you’re waiting for it.',
      ),
      makeTrueFalse(
        'The “Buy ticket” button is disabled until you choose a seat. The words “Choose a seat” next to it are useful.',
        true,
        'A grey button without a reason looks broken. A few words point to the next step.',
      ),
    ],
  ),
]);

/**
 * The label example is a template literal because it spans two lines, and its second line starts
 * at the margin since any indentation would become part of the text. The contrast question accepts
 * '4.5:1', '4.5' and '4.5 to 1', and its extra last string shows the format with 7:1, which
 * doesn't give the answer away. Worked numbers to keep in step: 360 − 16 − 16 − 8 leaves 320 px,
 * so each of two cards is 160 px wide; with steps of 8, the gap after 40 is 48. The label question
 * doubles 16 to 32, so that a label sits closer to its own field than to the previous one.
 */
const system = makeUnit('Accessibility and systems', [
  makeLesson(
    'So that everybody can do it',
    [
      'Some people listen to a site: a screen reader reads it out. Others get around with the keyboard. Accessibility means that the site works for them too. A button should be a real button, a label should be tied to its field, and a picture should be described in its alt attribute. Mere decoration gets an empty alt, and the screen reader skips it.',
      'Contrast matters too. At level AA, the WCAG rules ask for at least 4.5:1 for normal text and 3:1 for large text. You can’t judge that by eye: what you can read on a new phone in the shade may vanish on an old one. Any contrast checker will tell you the number.',
    ],
    `<label for="email">E-mail</label>
<input id="email" type="email">`,
    [
      makeChoice(
        'A screen reader says “edit text” but not what to type there. What needs fixing?',
        ['Tie the label to the field', 'Give the label more contrast', 'Describe the picture in words', 'Show the focus outline'],
        0,
        'Your eyes can tell which label belongs to which field, but a screen reader needs the label tag. The other things help people too, yet the field would still have no name.',
      ),
      makeInput(
        'A pharmacy’s site has a photo of a box. Which HTML attribute should hold “Vitamin C, 30 tablets”, so that people can hear it? Type only the name',
        ['alt'],
        'Screen readers read out the alt text. It also appears in place of a picture that won’t load.',
      ),
      makeChoice(
        'Instead of a real “Buy” button, a page has a picture that only reacts to the mouse. Who can’t buy?',
        [
          'People who only use the keyboard',
          'People who can’t tell red from green',
          'People who can only read large text',
          'People with a slow internet connection',
        ],
        0,
        'You can get to a real button with Tab and press Enter. A picture knows nothing of either.',
      ),
      makeInput(
        'A product description is set in normal-size text. What contrast does it need for WCAG AA, at least?',
        ['4.5:1', '4.5', '4.5 to 1'],
        'Normal text needs 4.5:1. For a large heading 3:1 is enough, as its letters are thicker and easier to see.',
        'for example, 7:1',
      ),
      makeTrueFalse(
        'A teahouse menu has swirls drawn around it. If their alt is left empty, people who listen to the site miss nothing important.',
        true,
        'An empty alt tells the screen reader to pass by in silence. Otherwise it would announce every swirl.',
      ),
    ],
  ),
  makeLesson(
    'Watch and say nothing',
    [
      'A prototype looks like an app: the screens open, but there’s nothing behind them yet. Give people something real to do: “Buy two tickets for Saturday.” Don’t say “Open the programme and tap Saturday”. That leads them by the hand, and you won’t learn whether they’d have found the programme.',
      'Then keep quiet. If you tell them where the button is, you’ll never know that it can’t be seen. Write down where they went wrong, where they got stuck and how long it took. Trust what they do over what they say: praise is often just politeness. Fix what got in the way and test again.',
    ],
    'Find the course “Cyber security” and start its first lesson',
    [
      makeChoice(
        'You want to know whether people can order a delivery in a pharmacy app. Which task do you give them?',
        ['Get some cough syrup sent to your home', 'Tap “Delivery” and enter your address', 'Find out when the pharmacy closes', 'Find the cheapest vitamin C'],
        0,
        'With this task, people either find “Delivery” by themselves or get stuck. Telling them to tap “Delivery” already shows the way.',
      ),
      makeChoice(
        'In a test, Temur couldn’t work out how to take a spare pizza out of his basket, and somebody showed him. What can’t you find out now?',
        [
          'Whether it’s easy to remove an item',
          'Whether the total is easy to find',
          'Whether the basket is easy to notice',
          'Whether he’ll notice the “Pay” button',
        ],
        0,
        'He knows where to press now, so you’ll never learn if he’d have managed alone. The total and the “Pay” button can still be tested.',
      ),
      makeOrder(
        'How do you test a prototype? Put the steps in order',
        ['Think up a task', 'Watch people do it', 'Fix what got in their way', 'Test the new version'],
        'A new version can confuse people too, so the testing starts again.',
      ),
      makeTrueFalse(
        'Five people called a prototype easy to use, though only two managed to buy a ticket. The prototype is ready for the developers.',
        false,
        'Praise is cheap, and three out of five went home without a ticket. First find out where they got stuck.',
      ),
      makeChoice(
        'Four out of five people tapped the photo of a pizza, but only its name opens it. What should you change?',
        ['Let the photo open the pizza', 'Underline the name like a link', 'Make the photo a little smaller', 'Set the name in larger letters'],
        0,
        'People have shown you what they expect of a photo. A bigger name or a smaller photo won’t stop them tapping the photo.',
      ),
    ],
  ),
  makeLesson(
    'Grid and spacing',
    [
      'Spacing isn’t a matter of guesswork. A handy step is 8 px: 8, 16, 24, 32. For small details, like the gap between an icon and a number, 4 will do. Spacing also shows what belongs together: 8 px from a label to its own field, 24 from the field to the next label.',
      'A finger is wider than a mouse pointer. Google recommends a touch area of at least 48 dp on Android, and Apple 44 pt on the iPhone. The icon itself can be smaller, as the space around it reacts too. The units dp and pt come out at nearly the same size on any screen.',
    ],
    'label · 8 · field · 24 · label',
    [
      makeChoice(
        'All the spacing on a site is a multiple of 8 px. The cards are 40 px apart, and that feels cramped. Which gap comes next?',
        ['48 px', '44 px', '56 px', '80 px'],
        0,
        'The next step after 40 is 48. 44 isn’t a multiple of 8, and with 56 or 80 you’d skip a step.',
      ),
      makeTrueFalse(
        'On Android a basket icon is only 24 dp, but the whole 48 dp square around it can be tapped. That’s enough for a finger.',
        true,
        'A finger hits the area, not the drawing, so the icon can stay small.',
      ),
      makeChoice(
        'In a form, there are 16 px between a label and its field, and 16 px between the field and the next label. People type their name where the city goes. How much space should there be between the field and the next label?',
        ['32 px', '16 px', '8 px', '4 px'],
        0,
        'A label seems to belong to whatever is closer. At 8 or 4 px the wrong label would stick to the field, and at 16 px people have to guess.',
      ),
      makeMatch(
        'Match each size with its use',
        [
          ['48 dp', 'a touch area on Android'],
          ['44 pt', 'a touch area on the iPhone'],
          ['8 px', 'the usual step for spacing'],
          ['4 px', 'between an icon and a number'],
        ],
        '48 dp and 44 pt are made for fingers, 8 and 4 px for eyes.',
      ),
      makeInput(
        'A screen is 360 px wide, with 16 px of space on each side. A row holds 2 equal cards with 8 px between them. How wide is a card? Type only the number',
        ['160'],
        '360 − 16 − 16 − 8 leaves 320 px for both cards, which is 160 each.',
      ),
    ],
  ),
  makeLesson(
    'One colour for every screen',
    [
      'If a colour was typed into 60 screens by hand, changing it means 60 edits. So a decision gets a name, called a token: “main button = #F4B942”. Screens look the colour up by its name, and a new colour shows up everywhere at once.',
      'Tokens go into components: a button, a field, a card. A button has variants (normal, “Delete”) and states (loading, error). Rules say when to use which. Together that’s a design system. It needs looking after: merge what’s nearly the same, and when you add something, add it for everybody.',
    ],
    'gold = #F4B942, the main button',
    [
      makeChoice(
        'A “Buy” button is grey until you choose a size, and then it turns gold. What has changed about it?',
        ['Its state', 'Its variant', 'Its component', 'Its rule'],
        0,
        'It’s the same button, first waiting for your choice and then ready. Those are states of one component; a variant is picked by the designer.',
      ),
      makeMatch(
        'Match each part of a design system with an example',
        [
          ['Token', 'corner radius = 14 px'],
          ['Variant', 'a red “Delete” button'],
          ['State', 'a button waiting for the server'],
          ['Rule', 'one main button per screen'],
        ],
        'The designer picks a variant. A state changes by itself while people press and wait.',
      ),
      makeTrueFalse(
        'A system has five buttons. For one page, somebody draws a sixth that’s almost the same. Now the system is easier to use.',
        false,
        'Now everybody has to wonder which of the two to take. Better to use an existing button, or change it for everybody.',
      ),
      makeChoice(
        'A shop has 40 product cards, all built from its design system. Each of them needs a “Favourite” heart. Where do you add it?',
        ['In the card component', 'In the token for the card colour', 'In the rules about cards', 'In the loading state'],
        0,
        'All 40 cards repeat one component, so the heart turns up on each of them. A token only holds a value, such as a colour.',
      ),
      makeOrder(
        'A company has five sites, each with its own buttons. How does it get a common button? Put the steps in order',
        ['Collect all the old buttons', 'Decide which variants are needed', 'Build a common component', 'Put it in place of the old ones'],
        'Without a list of the old buttons, it’s easy to forget a variant. And you can only replace them with something that exists.',
      ),
    ],
  ),
]);

/**
 * makeMulti takes a list of right indexes, so [0, 1, 2] leaves the fourth option wrong and [0, 1,
 * 2, 3] accepts them all. In makeGap the ___ in the sentence marks where the option goes.
 * makeBuild keeps the pieces of the answer, in order, apart from the extra pieces that only
 * mislead. The heading question depends on two conditions at once: blue at 3.6:1 and brown at
 * 6.2:1 both pass the 3:1 limit for large text, and blue wins as the lighter one; gold at 1.8:1
 * and turquoise at 2.2:1 fail. A changed hex value means working out its ratio again. The last
 * array gives one closing line per lesson, in lesson order.
 */
const handover = makeUnit(
  'From a question to a finished screen',
  [
    makeLesson(
      'Ask about last time',
      [
        'If you ask “Would you use an app like this?”, people will say yes to be polite. Ask what they’ve already done: “How did you find a tutor last time?” Then you’ll hear facts: whom they asked, how long it took, why they gave up.',
        'People use a product to get something done. They order water so that there’s always some to drink at home, not to browse a catalogue. Understand the job, and you’ll see which features are useless. You don’t need a hundred conversations: five interviews with similar people usually bring out the most common problems.',
      ],
      `Good: “How did you find a tutor last time?”
Bad: “Would you look for a tutor in an app?”`,
      [
        makeChoice(
          'You’re planning an app for sharing rides and want to know what price people are used to. Which question gets you that fact?',
          [
            'How much did your last trip cost?',
            'How much would you pay for a seat?',
            'Who travelled with you last time?',
            'How long did you wait for a car last time?',
          ],
          0,
          'People remember the price of their last trip, but what they “would pay” is a guess. Companions and waiting are facts too, just not about the price.',
        ),
        makeTrueFalse(
          'Eight out of ten people said that they’d subscribe to a fruit box. So nearly all of them will sign up once it exists.',
          false,
          'Saying “I’d subscribe” costs nothing. Ask where they bought fruit last week, and for how much.',
        ),
        makeGap(
          'What is Mum really trying to do? Fill the gap',
          'On Saturdays, Mum reads restaurant reviews to ___.',
          ['find a place for a family dinner', 'compare the number of stars', 'get to work on time', 'open a map of the city'],
          0,
          'Reviews and stars are only tools. If the app just suggested a good place, Mum could do without them.',
        ),
        makeMulti(
          'Dilnoza tells you how she gets to work. Which of these things really happened?',
          [
            'I waited 40 minutes for a bus yesterday',
            'I was late on Wednesday and took a taxi',
            'I took a photo of the timetable at the stop',
            'I’d use a map of the buses if I had one',
          ],
          [0, 1, 2],
          'She’s never had a map of the buses, so that’s a dream. The photo of the timetable shows what she’s missing.',
        ),
        makeOrder(
          'A shop wants to know why people abandon their baskets. Put the steps of the research in order',
          ['Decide what to ask about', 'Talk to people who left a basket', 'Group the stories that are alike', 'Choose what to fix first'],
          'You can only see which stories are alike after the conversations. Then start with the one that comes up most.',
        ),
        makeInput(
          'How many interviews with similar people are usually enough to hear the most common problems?',
          ['5', 'five', '5-8', '5–8', '5 to 8'],
          'Five will do: after that, the stories repeat. If people differ a lot, like doctors and patients, talk to each group.',
          'number',
        ),
      ],
    ),
    makeLesson(
      'Boxes first, paint later',
      [
        'A wireframe is a screen made of grey boxes. It shows what goes where, and nobody minds redrawing it. A mock-up adds colours, fonts and pictures. And a prototype links the screens: tap “Menu” and the menu opens.',
        'In Figma, you draw a screen inside a frame. A button that keeps coming back becomes a component: change the main one, and all its copies change. Auto Layout puts things in a row or a column with equal gaps, like flexbox in CSS. If a word gets longer, the button stretches and its neighbours move over.',
      ],
      `An exercise screen in boxes:
[x]  [=====-----]  [♥ 5]
What does this code print?
[ answer 1 ]  [ answer 2 ]
[        Check         ]`,
      [
        makeChoice(
          'A client is happy with what goes where and now wants to see one screen with its colours and fonts. What do you show them?',
          ['A mock-up', 'A wireframe', 'A prototype', 'A palette'],
          0,
          'A mock-up turns the grey boxes into a screen in full colour that stands still. A prototype is for moving between screens, and a palette has colours but no screen.',
        ),
        makeMatch(
          'Match each word with what the client sees',
          [
            ['Wireframe', 'grey boxes in place of pictures'],
            ['Mock-up', 'a still screen in full colour'],
            ['Prototype', 'screens you can move between'],
            ['Component', 'the same button everywhere'],
          ],
          'A wireframe shows places, a mock-up shows looks, and a prototype shows the way through.',
        ),
        makeTrueFalse(
          'The buttons on 40 Figma screens are copies of one component. Somebody rounds the corners of the main one. The copies get rounder too.',
          true,
          'Copies follow the main component. Otherwise you’d have to open all 40 screens.',
        ),
        makeOrder(
          'Put these versions of a weather screen in order, from the roughest to the most finished',
          ['Pencil rectangles on paper', 'Grey boxes with the real words', 'A mock-up with colours and icons', 'An app with today’s weather'],
          'The further you get, the more a change costs. That’s why the big decisions are made in pencil.',
        ),
        makeChoice(
          'You want to draw a phone screen in Figma, 390 px wide. What sets its edges?',
          ['Frame', 'Component', 'Auto Layout', 'Prototype'],
          0,
          'A frame is as big as the screen, and everything is drawn inside it. Auto Layout only arranges what’s already there.',
        ),
        makeChoice(
          'Three cards stand in a row in Figma, without Auto Layout. You delete the middle one. What happens to the one on the right?',
          ['It stays where it was', 'It moves into the gap', 'It becomes twice as wide', 'It’s deleted with the other'],
          0,
          'Without Auto Layout, each card only knows its own spot, so a hole is left in the row. With it, the card would have moved over by itself.',
        ),
      ],
    ),
    makeLesson(
      'Every colour has a job',
      [
        'In a palette each colour has a role: background, text, accent, “right”, “wrong”. The accent is saved for the main thing. In this app, gold invites you to the next step, so you see the “Check” button straight away. If the headings were gold too, everything would be calling you at once.',
        'Contrast runs from 1:1, for two equal colours, to 21:1, for black and white. WCAG AA asks for at least 4.5:1 for normal text and 3:1 for large text, which starts at 24 px, or about 19 px in bold. And don’t leave colour on its own: in this app, a right answer also gets a tick.',
      ],
      `Dark theme: background #0D1330,
text #F2F3FB, accent #F4B942,
right #2CC5B4, wrong #EF5466`,
      [
        makeInput(
          'White letters on a white background can’t be seen at all. What’s their contrast? Type only the number: …:1',
          ['1', '1:1'],
          'The colours are equal, so it’s 1:1. Black and white have the most contrast, 21:1.',
          'number',
        ),
        makeTrueFalse(
          'A price is printed in normal-size letters, light gold #F4B942 on white #FFFFFF. That’s enough contrast for WCAG AA.',
          false,
          'With #F4B942 on #FFFFFF you get just 1.8:1, and you need 4.5:1. On a dark background, the same gold is a pleasure to read.',
        ),
        makeMatch(
          'Match each colour role with the place that needs it',
          [
            ['Accent', 'the “Check” button'],
            ['“Right”', 'an answer with a tick'],
            ['“Wrong”', 'an answer with a cross'],
            ['Background', 'the space around the cards'],
          ],
          'Roles stay the same from screen to screen, so people come to understand a colour without words.',
        ),
        makeChoice(
          'A large heading on white has to pass WCAG AA. Which is the lightest colour that does?',
          ['Blue #5B7CFF, 3.6:1', 'Gold #F4B942, 1.8:1', 'Turquoise #2CC5B4, 2.2:1', 'Brown #85570A, 6.2:1'],
          0,
          'Large text only needs 3:1. Brown passes too, but it’s darker. For small letters blue won’t do, as they need 4.5:1.',
        ),
        makeMulti(
          'A chart has two lines, a red one and a green one. What helps people who confuse these colours?',
          ['Names written next to the lines', 'Dashes for one of the lines', 'Different markers on the points', 'A richer shade of green'],
          [0, 1, 2],
          'You can see shapes and words without any colour. A richer green still looks like the red to them.',
        ),
        makeChoice(
          'In an app, red is only used for errors and deleting. The client would like a red “Buy” button. What’s the risk?',
          ['The button will look dangerous', 'The button will get lost on white', 'Errors will begin to look smaller', 'The letters will melt into the button'],
          0,
          'In this app red already means “careful”, so fingers will stop. The main action needs the accent colour.',
        ),
      ],
    ),
    makeLesson(
      'Handing over to developers',
      [
        'You can’t build a site from one beautiful picture. Developers need tokens: the names and values of colours, spacing and fonts. In CSS a token is a variable, and its name starts with two hyphens: --gold. That way the design and the code speak the same language.',
        'Draw the things that get forgotten, too: an empty list, loading, an error, a very long name. Show how it all fits on a phone and on a computer. And when a page is ready, sit down with the developer and compare it with the mock-up, before anybody else sees it.',
      ],
      `Tokens of this app:
--bg: #0d1330;
--text-1: #f2f3fb;
--gold: #f4b942;
--display: "Unbounded Variable";`,
      [
        makeChoice(
          'A basket usually holds three items, with “Pay” below them. Aziza has put in 80 for her café and can’t find the button. Which state did the designer forget?',
          ['A long list', 'An empty list', 'A loading list', 'A network error'],
          0,
          'The button has slid down with the list. Draw a basket of 80 items, and you see at once that “Pay” should stay fixed at the bottom of the screen.',
        ),
        makeMulti(
          'What does a developer need to build a product card?',
          ['How it looks without a photo', 'How it looks with a long name', 'How it looks on phones and computers', 'The tokens for colours and spacing'],
          [0, 1, 2, 3],
          'All of it. Whatever isn’t in the design, developers will make up without you, each in their own way.',
        ),
        makeTrueFalse(
          'A site has only been designed for phones. Two developers will build the same desktop page from that design.',
          false,
          'One will stretch the cards, the other will put them four to a row. A wide screen needs its own mock-up, or at least a rule.',
        ),
        makeBuild(
          'Write a token in CSS: the variable --gold, the colour #f4b942',
          ['--gold:', '#f4b942;'],
          ['gold:', 'var(--gold);'],
          'The name starts with two hyphens. The word var comes later, when you want to use the colour.',
          { code: true },
        ),
        makeOrder('How does a page get from the design to people? Put the steps in order', [
          'Draw all the states',
          'Hand the design to the developer',
          'Compare the page with the design',
          'Open the page to everybody',
        ]),
        makeMatch(
          'A food delivery app: match each state with what to show',
          [
            ['Empty', '“Your first dinner will appear here”'],
            ['Loading', 'grey bars in place of the dishes'],
            ['Offline', '“Check your internet” and “Try again”'],
            ['Success', 'a tick and the order number'],
          ],
          'In every state, people can tell what’s going on and what to do next.',
        ),
      ],
    ),
  ],
  [
    'People first, screens second',
    'Boxes, then a mock-up, then a prototype',
    'Contrast from 4.5:1, and never colour alone',
    'Developers need tokens and every state',
  ],
);

/**
 * Arguments are positional, so a lesson without an example passes undefined to keep its exercises
 * in fourth place; lessons with a stylesheet add 'css' after them. In makeSort the number beside
 * each item is the index of its heading: 0 for 'Helps', 1 for 'Gets in the way'. The CSS gaps end
 * with true, and one uses \n because a single-quoted string can't run over several lines. Check
 * the sums when editing: 90 123 45 6 has 8 digits of the 9 needed, 12 ÷ 15 is 80%, and 15 people
 * in groups of 5 make three sessions, of which only the last two can test fixes.
 */
const everyday = makeUnit(
  'Everyday design',
  [
    makeLesson(
      'Painless forms',
      [
        'Every extra field is a reason to leave. Put the fields in one column with labels above them: a label inside a field is gone after the first letter. `type="tel"` brings up a keyboard for phone numbers, `inputmode="numeric"` one for codes. Let autofill do its work. And on the button, say what will happen: “Book”, not “OK”.',
        'Put an error next to its field and say how to fix it. Not “Invalid format” but “After +998 we need 9 digits”. Check a field when people leave it, not after every letter. And never wipe what they’ve typed: not everybody will fill in a form twice.',
      ],
      undefined,
      [
        makeChoice(
          'Lola entered the number +998 90 123 45 6. Which message helps her?',
          [
            'After +998 we need 9 digits. You have 8',
            'After +998 we need 9 digits. You have 10',
            'The number must start with the code +998',
            'There’s a letter in it. Please use digits',
          ],
          0,
          'One digit went missing, and the message says just that. “Invalid format” wouldn’t tell her what to fix.',
        ),
        makeTrueFalse(
          'Malika types the first letter of her e-mail, and the form says “Invalid address”. That gets the form filled in faster.',
          false,
          'Malika hasn’t done anything wrong yet. Check the address when she moves on to the next field.',
        ),
        makeChoice(
          'A form signs children up for swimming. Groups go by age, and each has a time of its own. Which field can be cut?',
          ['Preferred time', 'Date of birth', 'A parent’s phone number', 'The child’s name'],
          0,
          'The time comes with the group, and the date of birth decides the group. The phone is for telling parents that a class is off.',
        ),
        makeMulti(
          'What helps people fill in a delivery address faster on a phone?',
          ['Autofill', 'Labels above the fields', 'Fields in a single column', 'Two fields in each row'],
          [0, 1, 2],
          'Two fields in a row are cramped on a narrow screen, and it’s easy to skip the second. You can go down a column without thinking.',
        ),
        makeChoice(
          'Jasur has already booked a football pitch. Now he has typed in his card number. What should the main button say?',
          ['Pay 120,000 UZS', 'Book for 18:00', 'Choose another time', 'Show the pitch on a map'],
          0,
          'The button names what’s about to happen: money leaves his card. The pitch is his already, so there’s nothing left to book.',
        ),
        makeMatch(
          'What should open on a phone for each field?',
          [
            ['Phone number', 'digits and +'],
            ['E-mail', 'letters and @'],
            ['Day of the visit', 'a calendar'],
            ['Surname', 'letters, the first a capital'],
          ],
          'With the right keys at hand, nobody has to switch keyboards.',
        ),
        makeSort(
          'What helps people fill in a form, and what gets in the way?',
          ['Helps', 'Gets in the way'],
          [
            ['An error stands under its field', 0],
            ['The label vanishes as you type', 1],
            ['You can paste your card number', 0],
            ['After an error, every field is empty', 1],
          ],
          'A good form gives you nothing to remember and asks for nothing twice.',
        ),
      ],
    ),
    makeLesson(
      'Movement with a purpose',
      [
        'An answer within 0.1 seconds feels instant. People wait a second without losing their train of thought. After 10 seconds they’re doing something else. So a quick answer needs no loading sign, which would only flicker. If it takes longer than a second, show that work is going on. If it takes really long, show how much is left.',
        'Animation shows where things come from. It needs just 150–300 ms. ease-out starts fast and slows down gently; ease-in does the opposite. Movement makes some people dizzy. They switch on “Reduce motion” on their phone, and a site learns of it through `prefers-reduced-motion`. And instead of asking “Are you sure?”, offer “Undo”.',
      ],
      `.toast {
  transition:
    transform 200ms ease-out,
    opacity 200ms ease-out;
}

@media (
  prefers-reduced-motion: reduce
) {
  * {
    animation: none !important;
    transition: none !important;
  }
}`,
      [
        makeChoice(
          'A film takes four minutes to download. What should you show all that time?',
          ['A percentage bar', 'A spinning circle', 'The word “Loading”', 'Nothing'],
          0,
          'That’s a long wait, and a bar says how much is left. A circle or a word looks the same at the start and at the end.',
        ),
        makeTrueFalse(
          'A café app’s menu takes two seconds to unfold, so that everybody sees how lovely it is. That suits the waiter who opens it all day long.',
          false,
          'By evening those seconds have turned into minutes. For a menu, 150–300 ms is plenty.',
        ),
        makeChoice(
          'Now and then people delete a message by accident. Which words rescue it without holding everybody else up?',
          ['“Undo”', '“Are you sure?”', '“Important”', '“Mark as read”'],
          0,
          'Only the person who slipped has to press “Undo”. Everybody would have to answer “Are you sure?”, and soon they’d confirm without reading.',
        ),
        makeMatch(
          'Match each time with what people think',
          [
            ['An answer in 0.1 seconds', '“Done already!”'],
            ['An answer in 1 second', '“It had to think for a bit”'],
            ['An answer in 10 seconds', '“I’ll go and make some tea”'],
            ['An animation of 200 ms', '“The card came from the right”'],
          ],
          'The limits of 0.1, 1 and 10 seconds come from long-established usability research. New phones haven’t made people more patient.',
        ),
        makeMulti(
          'Somebody who gets dizzy has switched on “Reduce motion”. What should stop?',
          [
            'Cards that fly in from the side',
            'A background that moves as you scroll',
            'A whole page that suddenly zooms in',
            'A pressed button that changes colour',
          ],
          [0, 1, 2],
          'It’s big things moving or growing that make people dizzy. A colour stays put, and without it you can’t tell that your press worked.',
        ),
        makeChoice(
          'A card is swiped off the screen. It sets off slowly and flies away faster and faster. What is this kind of movement called?',
          ['ease-in', 'ease-out', 'linear', 'step-end'],
          0,
          'ease-in speeds up, which suits things that leave. Things that arrive need ease-out: they come in fast and stop gently.',
        ),
        makeGap(
          'Complete the condition for people who ask for less movement',
          '@media (\n  prefers-reduced-motion:\n  ___\n) {',
          ['reduce', 'no-preference', 'none', 'stop'],
          0,
          'When this setting is on, the system tells the site “reduce”. With no-preference, the person doesn’t mind either way.',
          true,
        ),
      ],
      'css',
    ),
    makeLesson(
      'One site, many screens',
      [
        'Start with the phone: a narrow screen soon shows you what’s unnecessary. Then add columns. The width at which the layout changes is called a breakpoint. Put it where the page starts to break. That’s often around 600, 900 and 1200 px, but it’s the content that decides, not the model of phone.',
        'Make buttons large, and put the main actions at the bottom, where a thumb can reach. On a monitor, don’t stretch text across the whole width: 60–80 characters in a line are enough. And drag the edge of the window. There are many sizes between a phone and a monitor, and that’s usually where pages break.',
      ],
      `.cards {
  display: grid;
  gap: 16px;
}
@media (min-width: 600px) {
  .cards { grid-template-columns:
    1fr 1fr; }
}
@media (min-width: 900px) {
  .cards { grid-template-columns:
    1fr 1fr 1fr; }
}

article { max-width: 70ch; }`,
      [
        makeChoice(
          'A site’s menu fits on one line if the screen is at least 900 px wide. Any narrower and it breaks in two. From what width should this menu be used?',
          ['From 900 px', 'From 600 px', 'From 768 px', 'From 1200 px'],
          0,
          'A breakpoint belongs where things break. From 600 or 768 px the menu would still break on tablets, and from 1200 px, small laptops would miss out for no reason.',
        ),
        makeTrueFalse(
          'A site was checked on a 390 px phone and a 1440 px monitor. So everything is in its place on a tablet too.',
          false,
          'A tablet’s width lies in between, where the layout may still break. Drag the edge of the window to see where.',
        ),
        makeChoice(
          'Cards stand in 1 column, from 600 px in 2 and from 900 px in 3. How many columns are there on a laptop that’s 1280 px wide?',
          ['3', '2', '1', '4'],
          0,
          '1280 is past 900, so there are three columns. A fourth won’t appear by itself: it would need a breakpoint of its own.',
        ),
        makeMulti(
          'You’re holding your phone in one hand. Which buttons of a taxi app belong at the bottom, under your thumb?',
          ['“Where to?”', '“Order”', '“Call the driver”', '“Delete account”'],
          [0, 1, 2],
          'The bottom is for what you need on a ride. Deleting should be further away, where nobody hits it by accident.',
        ),
        makeChoice(
          'A table of prices is wider than a phone, and people have to push the page from side to side. What should you do?',
          [
            'Show each row of the table as a card',
            'Make the touch areas of the prices larger',
            'Move the “Buy” button to the bottom',
            'Set the table in very small letters',
          ],
          0,
          'Cards stand one below the other, none wider than the screen. Tiny letters would fit, but nobody could read them. And buttons or touch areas don’t make a table narrower.',
        ),
        makeMatch(
          'Match each problem with what fixes it',
          [
            ['Fingers hit the wrong link', 'make the touch area larger'],
            ['A line has 170 characters', 'limit the width of the text'],
            ['Thumbs can’t reach a button', 'move it to the bottom'],
            ['Cards are squeezed into strips', 'remove one of the columns'],
          ],
          'Fingers struggle on phones, long lines turn up on monitors, and cards often get squeezed on tablets.',
        ),
        makeGap(
          'These styles are for screens that are 900 px wide or more',
          '@media (___: 900px) {',
          ['min-width', 'max-width', 'min-height', 'max-height'],
          0,
          'min-width is the smallest width that will do. max-width would be the opposite: the styles would work up to 900 px.',
          true,
        ),
      ],
      'css',
    ),
    makeLesson(
      'Numbers instead of “I like it”',
      [
        'Give people something real to do and ask them to think aloud: “Looking for the price… funny, it’s nowhere.” Five people at a time are usually enough to see the common problems. Fix those and invite the next five. Start with what stops people from finishing, then take what bothers many of them, and leave the little things for last.',
        'Measure four things. Success: what share of people managed it. Time: how long the task took. Errors: how often they pressed the wrong thing. And SUS, a score from 0 to 100 worked out from ten short questions. The average is about 68. Your score isn’t a percentage: it just tells you whether your product is easier to use than most.',
      ],
      undefined,
      [
        makeChoice(
          'Aziza has come to test a ticket app and hasn’t seen a single screen yet. What do you ask right now?',
          [
            'How did you buy tickets in the past?',
            'Have you noticed the button on the right?',
            'How easy was the task for you?',
            'What are you thinking at the moment?',
          ],
          0,
          'What she’s used to will explain a lot of what she does on the screen. Ask for her thoughts during the task, and afterwards how easy it was.',
        ),
        makeInput(
          'Over three tests, 15 people tried to buy a ticket, and 12 of them managed it. What percentage is that?',
          ['80'],
          '12 ÷ 15 = 0.8, or 80%. That’s the success rate of the task.',
          'per cent',
        ),
        makeTrueFalse(
          'An app has a SUS score of 68. So 68% of people managed its tasks.',
          false,
          'SUS adds up what people answered about how easy it was. The share who managed is counted separately, and 68 is just an average score.',
        ),
        makeChoice(
          '15 people are coming to a test, 5 at a time. After each session you fix what you found. How many times do fixes get tested on people?',
          ['2', '3', '5', '0'],
          0,
          'The first five find the problems, and the second and third groups test the fixes. If everybody comes at once, nobody is left to test a single fix.',
        ),
        makeMatch(
          'Match each metric with a test result',
          [
            ['Success', '9 out of 10 bought a ticket'],
            ['Time', 'buying it took 40 seconds'],
            ['Errors', 'the wrong date was pressed twice'],
            ['SUS', 'it came to 74 points out of 100'],
          ],
          'You can see success, time and errors by watching. For SUS, people answer questions.',
        ),
        makeMulti(
          'Buying a ticket used to take 70 seconds. With a new form it takes 40. What else should you compare before you celebrate?',
          ['How many people managed it', 'How many mistakes people made', 'Whether the task was the same', 'How many days the form took to draw'],
          [0, 1, 2],
          'Giving up is quick, and so is buying the wrong ticket. And with an easier task, 40 seconds mean nothing.',
        ),
        makeOrder(
          'Five people tried out a shop. Put what you found in order, starting with what to fix first',
          ['Nobody was able to pay', 'Four found the price after a long search', 'One chose the wrong size, then corrected it', 'One spotted an extra comma'],
          'Without payment there is no shop. After that, it depends on how many people have the problem and how badly.',
        ),
      ],
    ),
  ],
  [
    'Labels on top, errors say how to fix them',
    'Answers in 0.1 s, animation of 150–300 ms',
    'Phone first, main actions near the thumb',
    'Five people at a time, average SUS about 68',
  ],
);

/**
 * The array sets the order of the units, from the basics to everyday practice. A unit constant
 * becomes part of the course only by being listed here. Later units lean on earlier ones: contrast
 * of 4.5:1 is taught in the second unit and used again in the third, and the focus on real tasks
 * in testing returns in the fourth. The Course annotation has the compiler check the object here,
 * so a mismatch is reported in this module and not where the course is loaded.
 */
const course: Course = { id: 'design', units: [basics, system, handover, everyday] };

/**
 * This is the module's only export. The unit constants stay private, so they can be renamed or
 * split freely as long as the course object keeps its shape. An importer chooses its own name for
 * a default export, so renaming the constant breaks nobody, whereas switching to a named export
 * would.
 */
export default course;
