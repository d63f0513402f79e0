/*
 * Builds the English text of a four-unit course on targeted advertising when the module loads. The
 * calls nest: exercises are created first, gathered into a lesson with its theory and example, and
 * lessons are gathered into a unit. Each unit is held in a constant, and the last statements join
 * the four constants in teaching order into one course object for export. What ties the units
 * together is vocabulary and numbers, since later lessons rely on terms such as lead, CPA and
 * Lookalike audience that earlier ones explain.
 */
import { type Course, makeChoice, makeGap, makeInput, makeLesson, makeMatch, makeMulti, makeOrder, makeTrueFalse, makeUnit } from '../../../app/content/dsl';

/**
 * In a makeChoice call, the number after the options is the zero-based position of the right one.
 * It is 0 throughout this course, because the right option is written first and the distractors
 * follow. Moving options around without changing that number would point it at a distractor. For
 * example, the optician comparing goals has “Messages” at position 0, since 9 bookings beat 5, 2
 * and 1 for the same $50.
 */
const firstCampaign = makeUnit('Your first campaign', [
  makeLesson(
    'Where targeting begins',
    [
      'Targeting means choosing who will see your ad. You choose by signals: city and age, interests, behaviour, and context, which is what somebody is reading right now. Every platform has its own list of signals and its own rules, and both change.',
      'But first decide what you’re after. The goal “reach” introduces you to as many people as possible, “traffic” brings them to your site, “messages” to your chat, and “conversions” to the target action: a booking, an enquiry, a payment. The platform finds exactly what you ask for. Ask for clicks, and you’ll get people who love clicking.',
    ],
    'Driving school. Target action: booking a trial drive with an instructor',
    [
      makeChoice(
        'A travel agency shows its seaside ad to four groups. Which of them was chosen by context?',
        ['Reading an article on beaches now', 'Compared flight prices this week', 'Keen on travelling and diving', 'Live in Tashkent, aged 30 to 45'],
        0,
        'Context is the page that’s open this very minute. Flight prices are behaviour, diving is an interest, and city and age describe the person.',
      ),
      makeChoice(
        'An optician needs eye test bookings. The shop tried four goals and spent $50 on each. Which one should it keep?',
        ['“Messages”: 40 chats, 9 bookings', '“Conversions”: 12 forms, 5 bookings', '“Traffic”: 900 clicks, 2 bookings', '“Reach”: 20,000 people, 1 booking'],
        0,
        'That’s 9 bookings for the same $50. “Conversions” is usually closest to a booking, but these people like to ask first.',
      ),
      makeInput(
        'A driving school’s ads are there to get people to book a trial drive. What do you call the step an ad wants people to take? Type two words; the second one is “action”',
        ['target action', 'target', 'conversion action', 'desired action'],
        'Everybody has their own target action: a booking for a driving school, a paid tour for a travel agency. You choose it before you launch.',
      ),
      makeMatch(
        'A wedding photographer is launching four campaigns. Which goal suits each one?',
        [
          ['Reach', 'half the town should hear the name'],
          ['Traffic', 'people should look through albums on the site'],
          ['Messages', 'couples should ask about dates in the chat'],
          ['Conversions', 'couples should book a shoot on the site'],
        ],
        'You can look through an album and leave. If you need bookings, that’s what the goal has to say.',
      ),
      makeTrueFalse(
        'A click on the travel agency’s ad now costs half as much. So every tour it sells costs half as much in advertising too.',
        false,
        'The new clicks may come from people who aren’t planning a trip. Then there are more clicks, and just as many tours.',
      ),
    ],
  ),
  makeLesson(
    'Cold and warm audiences',
    [
      'A cold audience has never heard of you. A warm one has already watched your video, visited your site or written to you. Tell a cold audience who you are and how you can help. A warm one knows that and needs a reason to decide.',
      'Showing ads to people who’ve already been in touch with you is called retargeting. It works if your site remembers its visitors correctly, if they’ve agreed to that where the law asks for it, and if the platform’s rules allow it. Leave out those who’ve already bought: “Your first lesson is free” will only annoy them.',
    ],
    'Cold: “Learn to park in 10 lessons”. Warm: “You watched our lesson. Your first drive is free”',
    [
      makeChoice(
        'A photographer runs this ad: “We’re still holding 12 June for you.” Who is it for?',
        [
          'People who asked about 12 June and vanished',
          'People who paid for a shoot on 12 June',
          'Guests at a wedding on 12 June',
          'People who found someone else for 12 June',
        ],
        0,
        'They’ve chosen the day and only need to decide. Those who paid have it already, others found someone else, and guests don’t need a photographer.',
      ),
      makeInput(
        'Somebody looked at a mountain tour on a site and left. That evening, the same tour turned up in their feed. What is such advertising called? Add two letters to the front of “targeting”',
        ['retargeting', 're-targeting', 'retarget', 'remarketing'],
        'It’s retargeting: “re” means “again”. A cold audience won’t see ads like this.',
      ),
      makeChoice(
        'A language centre offers: “Bring a friend to your course, and you both get a discount.” Everybody who has visited its site sees the ad, and some ask: “Which course?” Who should be excluded?',
        ['People who aren’t students yet', 'People who are already students', 'People who came from an ad', 'People who visited twice'],
        0,
        'An offer for insiders is being seen by outsiders. Students are usually left out of ads for newcomers, but here it’s the other way round: the ad is for students.',
      ),
      makeTrueFalse(
        'An optician opened yesterday, and nobody knows the shop yet. Retargeting will bring in its first customers.',
        false,
        'There’s nobody to remind yet. First, ads to a cold audience introduce the shop, and some of those people will warm up.',
      ),
      makeMatch(
        'Some of these people know a travel agency better than others. Which ad does each need?',
        [
          ['Has never heard of the agency', '“Where to take children in autumn: 5 ideas”'],
          ['Watched its video about hotels', '“40 families on what these hotels are like”'],
          ['Chose a tour and hasn’t paid', '“Two places are left for 8 May”'],
          ['Is back from a trip', '“The sea in summer, mountains in winter?”'],
        ],
        'First an introduction, then proof, a reminder and a new purchase. “8 May” only means something to a person who has chosen that day.',
      ),
    ],
  ),
  makeLesson(
    'Picture, offer, call to action',
    [
      'The creative is everything people see: a picture or video and the text. The offer is what you’re proposing, and on what terms. The call to action says what to do next. One chain works well: problem, solution, proof, action.',
      'Promise only what you can prove. Nobody can check “the best in town”, but “320 of our pupils passed this year” is fine if you keep count. And look at your phone at arm’s length. If you can’t read the text in the picture, there’s too much of it.',
    ],
    '“Scared of city traffic? 10 lessons with an instructor, the first drive is free. Book now” → next, people choose a day',
    [
      makeChoice(
        'An optician’s ad has four lines. Which one is the call to action?',
        [
          '“Choose a time for your eye test”',
          '“Do your eyes hurt by the evening?”',
          '“A free eye test with every frame”',
          '“1,400 pairs of glasses in a year”',
        ],
        0,
        'A call to action tells you what to do. Sore eyes are the problem, the free test is the offer, and 1,400 pairs are the proof.',
      ),
      makeChoice(
        'A driving school has 400 pupils, and 320 of them passed their test first time. What can it honestly write?',
        [
          '“4 in 5 of our pupils pass first time”',
          '“With us, it’s 4 times easier to pass first time”',
          '“4 in 5 drivers in this town learnt with us”',
          '“Only 1 in 4 of our pupils fails first time”',
        ],
        0,
        '320 out of 400 is 4 in 5, so 1 in 5 fails. These figures say nothing about other schools or the rest of the town.',
      ),
      makeOrder(
        'Put the photographer’s ad together: problem, solution, proof, action',
        [
          '“Afraid you’ll look like statues in your photos?”',
          '“We’ll go for a walk first, and you’ll forget the camera”',
          '“Here are 30 couples who were afraid too”',
          '“Choose a day for your walk”',
        ],
        'Until you name the problem, nobody knows what the walk is for. And it’s too early to invite people who don’t believe you yet.',
      ),
      makeTrueFalse(
        'An optician put the address, the opening hours and the prices of nine frames into one picture. The more there is in it, the easier it is to decide on a phone.',
        false,
        'On a phone, all that turns into tiny ants. One frame with its price is enough, and the page can tell the rest.',
      ),
      makeChoice(
        'A language centre’s ad says: “Silent in video calls? Our speaking club meets on Tuesdays, 6 people to a group. Book a place.” Which link of the chain is missing?',
        ['The proof', 'The problem', 'The solution', 'The action'],
        0,
        'The problem is silence, the solution is the club, and the action is booking a place. Why should anybody believe it? A student’s review would help.',
      ),
    ],
  ),
  makeLesson(
    'The first money is for testing',
    [
      'Your first money buys knowledge, not profit: you find out which idea works. Write down the sum and a stopping rule before you launch, such as “I’ll switch off any ad group that has spent $25 without a single lead”. Later you’ll be tempted to wait just one more day, and then another.',
      'Test two or three ideas at a time. Share $60 among twelve, and each gets $5 and teaches you nothing. And don’t jump to conclusions: one or two leads may be luck. How much money you need depends on the CPA, the price of one target action.',
    ],
    'Same audience, same text, $30 each: in one photo the couple is laughing, in the other they’re dancing',
    [
      makeChoice(
        'A photographer has $120 for a test. A lead will cost about $4, and each idea should get at least 10 leads. How many ideas is there money for?',
        ['3', '12', '30', '10'],
        0,
        'One idea takes 10 × 4 = $40, and 120 / 40 = 3. 30 is the number of leads in all.',
      ),
      makeInput(
        'A driving school has $140 for a test. It keeps $20 in reserve and shares the rest equally among 4 ad groups. How many dollars does one group get? Type only the number',
        ['30'],
        '140 − 20 = 120, and 120 / 4 = 30. With the same money, the groups can be compared.',
        'amount, no spaces',
      ),
      makeChoice(
        'A language centre switches off any ad group that has spent $25 without a lead. Which group has to go?',
        ['“Students”: $28, 0 leads', '“Parents”: $30, 2 leads', '“Engineers”: $20, 0 leads', '“Doctors”: $26, 1 lead'],
        0,
        '“Engineers” has no leads either, but it hasn’t spent its $25 yet. The same rule holds for everybody.',
      ),
      makeInput(
        'An optician expects one booking to cost $6 and has $90 for ads. How many bookings will there be if the forecast is right? Type only the number',
        ['15'],
        '90 / 6 = 15. If there are fewer, each booking has cost more than expected.',
      ),
      makeTrueFalse(
        'In two hours, a photo of a waterfall brought a travel agency 2 leads, and a photo of a hotel brought 1. The waterfall works twice as well, so it’s time to switch off the hotel.',
        false,
        'One lead more in two hours is chance. By the evening, it may be the other way round.',
      ),
    ],
  ),
]);

/**
 * This unit takes over once ads are running: it reads frequency, finds the step where people drop
 * out, sets up events and then raises the budget. It uses leads, creatives, ad groups and
 * retargeting without introducing them again, so it depends on coming after firstCampaign. Like
 * that unit, it has four lessons with five exercises each and passes no closing list to makeUnit.
 */
const measuring = makeUnit('Measuring and growing', [
  makeLesson(
    'When people are tired of your ad',
    [
      'Impressions are how many times your ad appeared on a screen. Reach is how many different people saw it. Divide impressions by reach, and you get the frequency: how often one person saw it on average. There’s no ideal frequency for everybody. You can remind people of a last-minute tour more often than of a six-month course.',
      'If frequency goes up and results go down, the ad is burning out: everybody it could convince has already answered. First check the dates, as it may just be a holiday. If that’s not it, try a new idea, not a new border around the old photo.',
    ],
    '9,000 impressions / 3,000 people = a frequency of 3',
    [
      makeInput(
        'A travel agency’s ad was shown 12,000 times, and 4,000 people saw it. What is its frequency? Type only the number',
        ['3', '3x'],
        '12,000 / 4,000 = 3. That’s an average: some saw it once, and some seven times.',
      ),
      makeChoice(
        'A driving school compares its ads in March and in April. Which one has burnt out?',
        [
          '“Parking”: frequency 2 and 5, leads 20 and 8',
          '“Night drive”: frequency 2 and 2, leads 20 and 9',
          '“Day one”: frequency 2 and 5, leads 20 and 21',
          '“The test”: frequency 5 and 5, leads 20 and 19',
        ],
        0,
        'Only here did frequency rise while leads fell. People don’t see “Night drive” more often than before, so something else is wrong with it.',
      ),
      makeChoice(
        'In the last week of December, a language centre gets half as many leads as usual. The frequency is still 2. What should it do first?',
        [
          'Compare with the same week last year',
          'Make a new video for the same people',
          'Show the same video to other people',
          'Show the same video half as often',
        ],
        0,
        'Few people start a course just before the holidays. Frequency hasn’t risen, so the video is probably innocent.',
      ),
      makeInput(
        'A photographer wants 1,500 people to see an ad 4 times each on average. How many impressions does that take? Type only the number',
        ['6000'],
        '1,500 × 4 = 6,000. Impressions are reach multiplied by frequency.',
      ),
      makeMatch(
        'Somebody at the optician’s is talking about an ad. What is each sentence about?',
        [
          ['Impressions', '“It came up 8,000 times this week”'],
          ['Reach', '“2,000 different people noticed it”'],
          ['Frequency', '“That makes 4 times each”'],
          ['Burnout', '“They see it more and more, and book less”'],
        ],
        '8,000 / 2,000 = 4. Impressions, reach and frequency belong together, but only a look back tells you about burnout.',
      ),
    ],
  ),
  makeLesson(
    'Where people get lost',
    [
      'The way to a sale is like a funnel: impressions, clicks, leads, sales. Find the step where more people drop out than usual. Clicks but no leads? Check the page, the offer and whether you’re inviting the right people. Leads but no sales? Listen to how they’re answered.',
      'Compare periods of the same length, and count leads in the same way. Remember that people think about a tour for weeks, and that trackers miss some sales. And if sales rise after a new ad, the ad needn’t be the reason. Perhaps the school holidays have begun.',
    ],
    'Clicks went from 200 to 400, but leads are still at 10: look at the page and at who is clicking',
    [
      makeChoice(
        'In April, a driving school had 20,000 impressions, 400 clicks, 40 leads and 20 payments. In May it had 20,000 impressions, 400 clicks, 40 leads and 5 payments. What should it check first?',
        ['How leads are answered', 'What the ad looks like', 'How the page is built', 'Who is in the audience'],
        0,
        'Up to the lead, nothing has changed: people get lost after it. Perhaps nobody calls them back until the third day.',
      ),
      makeChoice(
        'A travel agency got 50 forms and 30 messages in April, and 45 and 35 in May. For April it counted only forms as leads, for May both. How did the number of leads really change?',
        ['It stayed the same', 'It rose by 30', 'It rose by 35', 'It fell by 5'],
        0,
        '50 + 30 = 80, and 45 + 35 = 80. The rise of 30 only appeared because they began to count differently.',
      ),
      makeOrder(
        'A bride is scrolling through her feed. Put her steps in order, from impression to sale',
        ['A photographer’s ad comes up in her feed', 'She taps it and an album opens', 'She asks if 12 June is free', 'She pays the deposit'],
        'Impression, click, lead, sale. There are fewer people at every step.',
      ),
      makeTrueFalse(
        'An optician launched a new ad at the end of August, and in September twice as many children’s glasses were sold. So the ad doubled sales.',
        false,
        'In September, children are back at their desks and notice that they can’t see the board. Sales a year earlier will show what the ad added.',
      ),
      makeGap(
        'At a language centre nothing has changed: same ad, same audience, same course. What should it check?',
        'As many people click as before, but there are suddenly no leads: first open the ___.',
        ['page with the form', 'picture in the ad', 'list of interests', 'report on frequency'],
        0,
        'People get to the page and are stuck there. Perhaps the button stopped working after the site was updated.',
      ),
    ],
  ),
  makeLesson(
    'The pixel: the eyes of your ads',
    [
      'A platform sees the click but not what happened next. The pixel, a few lines of code built into your site, tells it. It passes on events: PageView (opened a page), AddToCart (put something in the basket), Lead (left their details), Purchase (bought). From them, the system learns to find similar people and collects audiences for retargeting.',
      'An event must fire once, and at the right moment. Purchase belongs on the “Thank you for your order” page, not on the button: people may press that three times and never pay. Test your events in the platform’s tool before you launch. Tell visitors about the pixel, and ask for their consent to cookies where the law says so.',
    ],
    'Form sent → “Thank you” page opens → Lead fires → the system looks for similar people',
    [
      makeChoice(
        'The pixel counted 40 enquiries, but only 10 arrived: the Lead event fires as soon as the booking form is opened. Where should Lead go?',
        [
          'On the page after the form is sent',
          'On the page after the course is paid',
          'On the form’s button that says “Send”',
          'On the page with the course prices',
        ],
        0,
        'Only people whose form was sent see that page. You can press the button without having typed your number, and a paid course is no longer an enquiry.',
      ),
      makeTrueFalse(
        'On a photographer’s site, the Lead event fires as soon as a page opens. With data like this, the system will learn to find people who book a shoot.',
        false,
        'It will learn to find people who open pages. To the system, a lead is whatever you report as a lead.',
      ),
      makeMatch(
        'What did somebody do on a travel agency’s site if the pixel passed on this event?',
        [
          ['PageView', 'opened the page of a mountain tour'],
          ['AddToCart', 'put a tour for two in the basket'],
          ['Lead', 'left a number to be called back'],
          ['Purchase', 'paid and received the tickets'],
        ],
        'Each event brings the trip closer. A Lead is only an enquiry: there’s no money behind it yet.',
      ),
      makeChoice(
        'The law asks for consent to cookies. A visitor to an optician’s site pressed “Refuse”. What should the site do?',
        [
          'Leave the pixel off for this visitor',
          'Leave the pixel off until they buy',
          'Use the pixel but show them no ads',
          'Use the pixel but hide their name',
        ],
        0,
        'No means no: without consent, the pixel collects nothing. Buying something isn’t consent, and hiding the name doesn’t replace it.',
      ),
      makeOrder(
        'A language centre is getting its site ready for ads. Put the steps in order',
        ['Put the pixel on the site', 'Set up an event for booking a lesson', 'Make a booking and see the event arrive', 'Launch the campaign'],
        'Without a pixel there’s nothing to send an event. And without a test, the ads may spend a week learning from nothing.',
      ),
    ],
  ),
  makeLesson(
    'Similar people, bigger budgets',
    [
      'Give the platform a list of your customers, and it will find people like them. That’s called a Lookalike audience. It’s only as good as the list: 300 pupils who paid are worth more than 5,000 passers-by who opened your site once.',
      'You can grow vertically: the same ad, more money. Or horizontally: new audiences, cities, creatives. Raise the budget bit by bit, by 20% for instance. After a big jump, the system may start learning again, and leads get dearer. After each step, check what a result costs.',
    ],
    'List of customers → Lookalike audience → budget $50 → $60 → $72 a day',
    [
      makeChoice(
        'A language centre is filling its children’s groups and wants a Lookalike audience. Which list should it use?',
        [
          'Parents of 300 pupils in children’s groups',
          'Adults who took the IELTS course, 600 people',
          'Companies that have their staff taught, 400',
          'Members of the speaking club, 500 people',
        ],
        0,
        'There are customers in every list, but it’s parents who pay for a children’s course. Size doesn’t help if they’re the wrong people.',
      ),
      makeChoice(
        'A travel agency’s ad does well at $50 a day. Now the agency wants to grow horizontally and has $60 a day to spare. Which step is right?',
        ['An ad in a new city at $60', 'The same ad at $60 a day', 'An ad in a new city at $200', 'The same ad at $200 a day'],
        0,
        'Horizontal growth means going to new people. The same ad at $60 would be careful vertical growth, and the agency doesn’t have $200.',
      ),
      makeTrueFalse(
        'A photographer has two lists: 300 couples who booked a shoot and 10,000 chance visitors to the site. The second makes a better Lookalike audience, since it’s longer.',
        false,
        'The system would find even more chance visitors. Couples who paid show it whom to look for.',
      ),
      makeMatch(
        'A driving school wants more pupils. What is each of its steps called?',
        [
          ['Vertical growth', 'the same ad with $5 more a day'],
          ['Horizontal growth', 'a new group: parents of teenagers'],
          ['Lookalike audience', 'people similar to last year’s pupils'],
          ['Retargeting', 'ads to those who opened the price list'],
        ],
        'You grow upwards with money and sideways with new people. Anybody who has opened the price list isn’t new.',
      ),
      makeInput(
        'An eye test booking used to cost an optician $8. After a jump in the budget, it costs $10. By how many per cent has the price gone up? Type only the number',
        ['25'],
        'It’s $2 more, and 2 / 8 × 100 = 25%. You compare with the old price, not the new one.',
        'how many per cent',
      ),
    ],
  ),
]);

/**
 * This unit goes back over earlier topics in more practical detail, with six exercises per lesson
 * instead of five. It also passes makeUnit a third argument, a list of four closing lines, one for
 * each lesson and in the same order. A lesson that is added, moved or rewritten needs its line
 * changed too. For instance, the hook's 1–3 seconds appears both in the Reels lesson and in the
 * third closing line.
 */
const practice = makeUnit(
  'Pro targeting',
  [
    makeLesson(
      'Retargeting',
      [
        'Most people leave a site without buying. Retargeting brings them back: collect those who visited your site, watched your videos or wrote to you on Instagram. They already know you, so a sale usually costs less.',
        'Sort them by how far they got: had a look, made a choice, began to order. The further, the more specific your ad. Tell the first about yourself and remind the last of their own order. And set a window, the number of days you’ll remember somebody. A week is enough for glasses, while a wedding takes months.',
      ],
      `Segment: began a booking in the last 7 days, didn’t finish
Ad: “Your eye test is waiting. Just choose a time”`,
      [
        makeChoice(
          'On a language centre’s site, somebody chose an evening group, typed their name and closed the page. Which ad should they see?',
          [
            '“The evening group starts on Wednesday. Finish signing up”',
            '“English in the evening. See how much fun our lessons are”',
            '“Evening or morning? Find the right group in 5 minutes”',
            '“You’re in the evening group. See you on Wednesday”',
          ],
          0,
          'They’ve chosen a group and only have to finish signing up. It’s too late to introduce the centre, and too early to expect them in class.',
        ),
        makeTrueFalse(
          '600 people watched a travel agency’s video about Bukhara to the end but never opened its site. They, too, can be collected for retargeting.',
          true,
          'The platform remembers who watched the video. This audience doesn’t need a site.',
        ),
        makeOrder(
          'Put the visitors to a driving school’s site in order, from coldest to warmest',
          ['Opened the price list', 'Chose an instructor and a time', 'Began to type in a card number'],
          'The more steps they’ve taken, the closer they are to buying. For the last ones, a short reminder will do.',
        ),
        makeChoice(
          'A travel agency sells last-minute tours, which leave a week after people choose them. Its ad “Your tour is still waiting” follows them for half a year. How long should the window be?',
          ['7 days', '30 days', '90 days', '180 days'],
          0,
          'After a week, the plane has left and the reminder is no longer true. A window of 90 or 180 days would suit a wedding photographer, as choosing one takes months.',
        ),
        makeMulti(
          'An optician is collecting people for retargeting. Who can be included?',
          [
            'People who visited the shop’s site',
            'People who watched the shop’s videos',
            'People who wrote to it on Instagram',
            'People who follow the optician next door',
          ],
          [0, 1, 2],
          'The neighbour’s followers may wear glasses, but they’ve never been in touch with this shop. To this optician, they’re a cold audience.',
        ),
        makeInput(
          '2,000 people visited a driving school’s site, and nobody booked. Retargeting brought back 3% of them, and everybody who came back left an enquiry. How many enquiries was that? Type only the number',
          ['60'],
          '3% of 2,000 is 2,000 × 3 / 100 = 60. Some of them might have come back anyway.',
          'number',
        ),
      ],
    ),
    makeLesson(
      'Campaign, ad group, ad',
      [
        'An ad account has three floors. The campaign knows the goal. The ad group, which Meta calls an ad set, knows who sees the ads, where, and for how much money. The ad is the picture and the text. To change the city, go to the group; to change the photo, go to the ad.',
        'In a test, change one thing. If you change the photo and the audience together, you may get more leads without learning why. And don’t breed ad groups: ten hungry ones learn less than two that are well fed.',
      ],
      `Campaign: trial drives
├─ Group: aged 18–25, Tashkent
│  ├─ Ad: “Parking”
│  └─ Ad: “Day one”
└─ Group: Lookalike audience`,
      [
        makeOrder(
          'A travel agency has tidied up its ad account. Put the levels in order, from the top down',
          ['Campaign “Summer tour sales”', 'Group “Parents, Tashkent”', 'Ad “A castle made of sand”'],
          'The goal, then the people, then the picture. One group may have several ads.',
        ),
        makeMatch(
          'An optician is changing its advertising. On which level is each change made?',
          [
            ['Campaign', 'we now want bookings, not clicks'],
            ['Ad group', 'we now invite people aged 40–60'],
            ['Ad', 'the photo now shows a red frame'],
          ],
          'The campaign holds the goal, the group holds the people and the money, and the ad is what you see on the screen.',
        ),
        makeTrueFalse(
          'A language centre has been inviting students and now wants to show the same ad to their parents. The goal is the same, but a new audience needs a new campaign.',
          false,
          'A second group in the same campaign is enough. A new goal would need a new campaign.',
        ),
        makeChoice(
          'A photographer’s first group: brides aged 20–25, photo “Dance”, $10 a day. Now only age is to be tested. What should the second group be?',
          ['Aged 26–30, “Dance”, $10', 'Aged 26–30, “Rings”, $10', 'Aged 26–30, “Dance”, $20', 'Aged 20–25, “Rings”, $10'],
          0,
          'Only the age is different. Change the photo or the budget as well, and you can’t explain the result.',
        ),
        makeGap(
          'An optician has already found the best photo and is now testing what attracts people more: a discount or a gift. What should differ between the two ads?',
          'In this test, we change ___.',
          ['only the offer', 'only the photo', 'the offer and the photo', 'the photo and the headline'],
          0,
          'The offer is being tested, so that’s what changes. If the photos differ as well, you can’t explain why the discount won.',
        ),
        makeChoice(
          'A travel agency’s campaign has two groups with three ads each. The first group should move from Tashkent to Samarkand, and the second one must stay as it is. Where do you change the city?',
          ['In the first group', 'In its three ads', 'In the campaign', 'In the account settings'],
          0,
          'The city belongs to the group, so it changes for all three of its ads at once. An ad itself has no city.',
        ),
      ],
    ),
    makeLesson(
      'Ads for Reels and Stories',
      [
        'A thumb flicks past a video or stops, and it makes up its mind in 1–3 seconds. Whatever you manage to show by then is your hook: a question, a surprising shot, or the result first. A logo that fills the screen has never stopped a thumb.',
        'Ads do better when they look like an ordinary video. A customer can even film one on their own phone, which is called UGC. Add subtitles, since many people watch without sound. And at the end, say what to do: that’s the call to action, or CTA.',
      ],
      `0–2 s: “I stalled 11 times in my first lesson”
2–12 s: the instructor shows how to pull away smoothly
12–15 s: “Try it: your first drive is free”`,
      [
        makeChoice(
          'A photographer has thought up four ways to begin a video. Which one shows the result first?',
          [
            'Happy tears over a wedding album',
            'A drone chasing the bride’s bouquet',
            '“Do you hate being photographed too?”',
            'The photographer packing at 6 a.m.',
          ],
          0,
          'The album is what people book a shoot for. The drone is a surprise, the question is a hook of its own, and packing is only preparation.',
        ),
        makeTrueFalse(
          'An ad for a tour runs in Stories, and many people see it on the bus without sound. With subtitles, more of them will learn the price that the presenter mentions.',
          true,
          'Without subtitles, they’d only see the presenter opening and closing her mouth.',
        ),
        makeOrder(
          'Put the optician’s video together: hook, core, call to action',
          ['“Do road signs look blurred at night?”', 'A lens is swapped, and the sign turns sharp', '“Choose a time for your eye test”'],
          'The question stops people, the lens convinces them, and the call tells them what to do. Without the first, nobody sees the rest.',
        ),
        makeMatch(
          'A language centre is taking its ad apart. What is what?',
          [
            ['Hook', '“You make this mistake every day”'],
            ['UGC', 'a student filmed a lesson on her phone'],
            ['CTA', '“Book a trial lesson”'],
            ['Social proof', '“840 people are studying with us this year”'],
          ],
          'The hook opens, the CTA closes. UGC is about who filmed it, and the 840 students show that others have already trusted the centre.',
        ),
        makeChoice(
          'A driving school’s video opens with a good question, and nearly everybody stays until second 3. Then a logo spins for 5 seconds, and people leave. What should change?',
          ['What comes right after the hook', 'The question asked in the hook', 'The call to action at the end', 'The audience that sees the video'],
          0,
          'The hook did its job, and nobody got as far as the call to action. Show the answer to the question instead of the logo.',
        ),
        makeInput(
          'A photographer is editing an ad for Reels. In how many seconds must the hook stop the viewer? Type it in figures',
          ['3', '2', 'three', '1-3', '1–3', '1–3 seconds', '1 to 3'],
          'The hook has 1–3 seconds. If the album appears after ten seconds, few people will see it.',
          'how many seconds',
        ),
      ],
    ),
    makeLesson(
      'Why was the ad rejected?',
      [
        'The platform checks an ad before it runs. What usually gets rejected: promises of an exact result, “before and after” photos of bodies, hints at something personal (“Put on weight?”) and banned goods. The rules differ and change, so read them on the platform itself.',
        'Rejected? No harm done. Read the reason, put that very thing right and send the ad again. The harm comes from sending the same ad over and over: repeated violations can cost you the whole account.',
      ],
      `Rejected: “Speak English in 30 days, guaranteed”
Fine: “English from scratch. Your first lesson is free”`,
      [
        makeChoice(
          'A platform rejected four of an optician’s ads, each for a reason of its own. Which one hinted at something personal?',
          [
            '“You can’t see well. Time for glasses”',
            '“Eyes like an eagle in 7 days, guaranteed”',
            '“Her face before and after our lenses”',
            '“Pills for tired eyes, no prescription”',
          ],
          0,
          'It tells people what’s wrong with them. The others promise a result, compare “before and after” and sell medicine.',
        ),
        makeTrueFalse(
          'Last year, every pupil of a driving school passed. Even so, its ad “You’ll pass first time, guaranteed” may be rejected.',
          true,
          'Last year is no promise that the next pupil will pass. The school can write how many people did.',
        ),
        makeOrder(
          'A travel agency’s ad was rejected. Put the steps in order',
          ['Read which rule was broken', 'Put that part right', 'Send the ad for review again'],
          'If you correct things at random, you may spoil what was good and leave what was bad.',
        ),
        makeMulti(
          'A travel agency is preparing an ad for a tour. What will help it to pass the review?',
          [
            'The price is the same as on the tour’s page',
            'The photo shows the hotel people will stay at',
            'It says: “The best holiday of your life”',
            'The terms of the discount are next to it',
          ],
          [0, 1, 3],
          'The price, the hotel and the terms can be checked. Whether it’s the best holiday of your life, nobody can check.',
        ),
        makeChoice(
          'A photographer’s ad: “A shoot for $90. No stiff poses, lots of laughter.” The page says $120. The platform writes: “The ad’s promise doesn’t match the page.” What must be put right?',
          ['The price in the ad', 'The words about laughter', 'The photo in the ad', 'The name of the page'],
          0,
          'The ad promises $90, but the page asks for $120, and that’s what the platform wrote about. It had nothing against the laughter or the photo, so they can stay.',
        ),
        makeGap(
          'A language centre gives no diplomas or certificates and can’t answer for other people’s progress. Finish the headline so that it passes the review',
          '“English from scratch: ___”',
          ['your first lesson is free', 'get a university diploma', 'speak within a month', 'everybody gets a certificate'],
          0,
          'The centre can certainly give a free lesson. A diploma, a certificate and fluency within a month are promises that it can’t keep.',
        ),
      ],
    ),
  ],
  [
    'The further somebody got, the more specific the reminder',
    'Campaign: the goal. Group: people and money. Ad: the picture. Test one change at a time',
    'Your hook gets 1–3 seconds',
    'If an ad is rejected, fix the cause before you send it again',
  ],
);

/**
 * The lessons in this unit pass `undefined` where others have an example. The arguments go by
 * position, so the placeholder keeps the exercises in fourth place; dropping it would put the
 * exercise list where the example belongs. Each lesson has seven exercises, and as in the practice
 * unit, four closing lines follow, one per lesson in the same order.
 */
const algorithm = makeUnit(
  'Working with the algorithm',
  [
    makeLesson(
      'Whose sale is it?',
      [
        'Somebody clicked on a tour ad on Monday and paid on Thursday. Does the ad get the credit? That depends on the attribution window. Meta’s is usually 7 days after a click and 1 day after a view, but check your settings. Google Analytics counts by its own rules, and a CRM counts payments. So three reports show three numbers, and that’s normal.',
        'Ask the algorithm for something close to money, not for clicks, or it will find people who love clicking. But it needs examples. According to Meta, an ad set needs about 50 of your target events a week in order to learn. Not that many purchases? Choose a step that happens more often, such as starting a checkout.',
      ],
      undefined,
      [
        makeChoice(
          'A travel agency’s window is 7 days after a click and 1 day after a view. Four people bought a tour. Whose purchase won’t be credited to the ad?',
          ['Saw it on 2 May, bought on 5 May', 'Saw it on 2 May, bought on 3 May', 'Clicked on 2 May, bought on 5 May', 'Clicked on 2 May, bought on 8 May'],
          0,
          'Three days had passed since the view, and the window is 1 day. A click gets 7 days, so 8 May is still in time.',
        ),
        makeChoice(
          'In a week, a language centre’s ad set brought 900 clicks. 120 people opened the form, 60 sent it, and 8 paid for a course. Learning takes about 50 events a week. Which event should the centre choose?',
          ['Sending the form', 'Paying for a course', 'Opening the form', 'Clicking on the ad'],
          0,
          'Paying is closest to money, but 8 examples are too few. With 60, sending the form is the closest step that happens often enough.',
        ),
        makeTrueFalse(
          'How many bookings did a photographer’s ads bring? Meta’s report says 14, Google Analytics says 9 and the CRM says 11. So at least one of them must be broken.',
          false,
          'Each has its own rules: one counts views, one only clicks, and one waits for the money. The numbers aren’t supposed to match.',
        ),
        makeInput(
          'A driving school’s ad set got 35 bookings in a week and is still learning. How many events a week does Meta recommend? Type only the number',
          ['50'],
          'Meta’s guideline is about 50 events a week per ad set. This one is about 15 short.',
        ),
        makeMatch(
          'An optician is deciding what to ask the algorithm for. Whom will it find in each case?',
          [
            ['Clicks', 'people who click on anything'],
            ['Video views', 'people who watch to the end'],
            ['Leads', 'people who don’t mind forms'],
            ['Purchases', 'people who often pay online'],
          ],
          'These are different people, even if all of them wear glasses. The algorithm takes your wish literally.',
        ),
        makeChoice(
          'A travel agency has 5 ad sets with 10 leads a week each. An ad set needs about 50, and there’s no more money. What should the agency do?',
          ['Merge the 5 ad sets into one', 'Merge the 5 ad sets into two', 'Change the photo in all 5 ad sets', 'Add a sixth ad set to the 5'],
          0,
          '5 × 10 = 50: a single ad set has enough examples. Two would get about 25 each, and a sixth would take money from the others.',
        ),
        makeMulti(
          'Meta reports 30 payments for a driving school, and the CRM has 22. What could explain the difference?',
          [
            'Meta counted people who only saw the ad',
            'The event fired twice when people reloaded the page',
            'Some pupils got a refund, and the CRM took them off',
            'The ads ran both in Reels and in Stories',
          ],
          [0, 1, 2],
          'Views and repeats add payments to one report, and refunds remove them from the other. Where the ad was shown doesn’t change the count.',
        ),
      ],
    ),
    makeLesson(
      'Test ideas, not buttons',
      [
        'These days, the algorithm often picks the audience without you. It’s the creative that tells it whom to invite: a video about the fear of crossroads is watched by people who fear crossroads. So test different ideas: another offer, another worry, another format, another opening shot. A blue button instead of a red one isn’t an idea.',
        'In a fair test, both variants get similar people, the same money and the same days, and only one thing differs. Meta’s A/B test tool splits the audience so that nobody sees both. Wait until there are enough conversions, then compare CPA. A high CTR only tells you that people click.',
      ],
      undefined,
      [
        makeChoice(
          'A driving school asked its beginners what they fear most. It’s stalling at the lights while somebody behind them honks. Which headline tests this worry?',
          [
            '“Green light, and the car won’t move?”',
            '“Narrow yard, and no room to park?”',
            '“At work till six, and no time to learn?”',
            '“Test on Friday, and you forgot the route?”',
          ],
          0,
          'Beginners will recognise their fear in it. The yard, the time and the test matter too, but they’re ideas for other tests.',
        ),
        makeChoice(
          'A photographer tested four videos. Which one won by CPA?',
          [
            '“Veil”: CTR 1%, 1,200,000 UZS, 10 bookings',
            '“Dance”: CTR 4%, 600,000 UZS, 3 bookings',
            '“Tears”: CTR 2%, 900,000 UZS, 6 bookings',
            '“Rings”: CTR 3%, 400,000 UZS, 2 bookings',
          ],
          0,
          '1,200,000 / 10 = 120,000 UZS a booking. “Dance” got the most clicks for its impressions, but each booking cost 200,000.',
        ),
        makeTrueFalse(
          'A travel agency showed a photo of the sea from Monday to Friday and one of the mountains at the weekend. The mountains brought more leads. So people would rather go to the mountains.',
          false,
          'At the weekend, people simply have more time to choose a holiday. Both photos have to run on the same days.',
        ),
        makeInput(
          'An optician spent 1,200,000 UZS on a video, and it sold 24 pairs of glasses. What did the ad cost per sale, in UZS? Type only the number',
          ['50000'],
          '1,200,000 / 24 = 50,000. That’s the CPA: spend divided by sales.',
          'amount',
        ),
        makeMulti(
          'A language centre is comparing two versions of a video’s opening shot. What must be the same?',
          ['The budget', 'The days it runs', 'The audience', 'The opening shot'],
          [0, 1, 2],
          'The opening shot is what’s being tested, so it has to differ. Everything else is kept equal so as not to help either side.',
        ),
        makeMatch(
          'Take an optician’s video apart. What job does each part do?',
          [
            ['Opening shot', 'keeps people from scrolling on'],
            ['Offer', 'names the product and the terms'],
            ['Review', 'settles a doubt'],
            ['Call to action', 'points to the next step'],
          ],
          'If people scroll on at once, change the opening shot. If they watch to the end and then leave, check the offer or the call to action.',
        ),
        makeChoice(
          'A photographer put two videos into one ad set, and by the evening Meta had given the first nearly all the money. Now they should be compared fairly. How should the videos be shown?',
          [
            'To different people, on the same days',
            'To different people, on different days',
            'To the same people, on the same days',
            'To the same people, one after the other',
          ],
          0,
          'That’s how an A/B test does it: everybody sees only one video, and the days are shared. Somebody who saw both may have booked because of either.',
        ),
      ],
    ),
    makeLesson(
      'Advantage+ and bids',
      [
        'In Advantage+, Meta chooses the people, the placements and the combinations of pictures and text without you. What’s left to you is strong ideas, correct events and clean data. If wrong phone numbers count as leads, the system will find you more of them. A major edit (budget, audience, event, creative) may start the learning all over again.',
        'A bid strategy says what to protect. “Lowest cost” (now “highest volume”) spends the whole budget on as many results as it can. “Cost cap” (now “cost per result goal”) keeps their average cost near your figure. “Target ROAS” watches revenue per UZS spent, and “bid cap” limits each single bid. Set a cap too low, and your ads hardly run.',
      ],
      undefined,
      [
        makeChoice(
          'A language centre is ready to pay 80,000 UZS per student on average. One may cost more, another less. Which strategy will take care of that?',
          ['Cost cap', 'Lowest cost', 'Bid cap', 'Target ROAS'],
          0,
          'It keeps the average cost of a result. “Lowest cost” would spend the whole budget even if a student cost more than 80,000.',
        ),
        makeTrueFalse(
          'A travel agency switched on Advantage+, and now the system chooses the people. So the agency no longer needs to look after the events on its site.',
          false,
          'Those events are what the system chooses by. If Purchase fires without a purchase, the system will march confidently in the wrong direction.',
        ),
        makeMatch(
          'Four owners explain what they want from their ads. Which strategy suits each?',
          [
            ['Lowest cost', '“Spend it all and get me more leads”'],
            ['Cost cap', '“A lead should cost 40,000 on average”'],
            ['Target ROAS', '“I want 6 UZS of revenue for 1 UZS of ads”'],
            ['Bid cap', '“Never offer more than 900 in an auction”'],
          ],
          'The two caps are easily mixed up. One is about the average cost of a result, the other about the bid in each auction.',
        ),
        makeChoice(
          'An eye test booking usually costs an optician about 60,000 UZS. The shop set a cost cap of 20,000, and the ads almost stopped running. What should it do?',
          ['Raise the cap to 60,000', 'Raise the cap to 24,000', 'Add 600,000 to the budget', 'Wait for another 20 days'],
          0,
          'Bookings for 20,000 don’t exist, nor for 24,000, so the system stays out of the auctions. It isn’t even spending the old budget, so a bigger one won’t help.',
        ),
        makeMulti(
          'A driving school’s ads have finally finished learning. Which edits may make them start again?',
          [
            'The budget is now three times as big',
            'Payments are now the goal instead of leads',
            'All the videos have been replaced',
            'The campaign has been given a new name',
          ],
          [0, 1, 2],
          'Only the staff see the name. Money, event and videos change the task itself, and what was learnt fits it less well.',
        ),
        makeGap(
          'A travel agency wants each UZS it spends on ads to bring in 5 UZS of revenue. Which strategy is that?',
          'Target ___: 5 UZS of revenue for 1 UZS of ads',
          ['ROAS', 'CTR', 'CPM', 'CPC'],
          0,
          'ROAS compares revenue with ad spend. CTR is about clicks, and CPM and CPC are the prices of impressions and of a click.',
        ),
        makeChoice(
          'A photographer only works in Samarkand. Out of 100 leads, 60 are from other cities, and there are more every day. All of them answer the phone. What should be reported to Meta as the event?',
          ['Leads from Samarkand', 'Leads with a real number', 'Leads of every kind', 'Clicks from Samarkand'],
          0,
          'The system looks for people like those it hears about. All one hundred leads have a real number, and a click isn’t a lead yet.',
        ),
      ],
    ),
    makeLesson(
      'Where growth should stop',
      [
        'Expand only what pays for itself. Upwards: add to the budget bit by bit. Sideways: take new audiences, cities, placements, formats and fresh creatives. The first to respond are those who need you most; the rest take more persuading. So as the budget grows, each new sale usually costs more than the last.',
        'Work out the marginal CPA, the price of the extra sales alone. The budget went from 1,000,000 to 1,400,000 UZS, and sales from 20 to 24. The four extra ones cost 100,000 each. If a sale brings 80,000 in profit, you lose 20,000 on each new one, though the average still looks fine. The exception is a customer who will come back for more.',
      ],
      undefined,
      [
        makeChoice(
          'A travel agency notes its CPA and the profit per tour, in UZS. People buy each tour once. Which ad should be expanded?',
          [
            '“Mountains”: CPA 200,000, profit 320,000',
            '“Sea”: CPA 300,000, profit 250,000',
            '“Cities”: CPA 150,000, profit 140,000',
            '“Spa”: CPA 400,000, profit 390,000',
          ],
          0,
          'Only “Mountains” brings in more than it costs: 320,000 − 200,000 = 120,000. “Cities” has the lowest CPA, but even that is above the profit.',
        ),
        makeMatch(
          'A language centre is expanding its advertising. What has it added in each case?',
          [
            ['Budget', '600,000 a day instead of 500,000'],
            ['Geography', 'Samarkand and Bukhara as well as Tashkent'],
            ['Audience', 'parents are invited as well as students'],
            ['Format', 'the same offer was made into a video'],
          ],
          'The budget grows upwards, the rest sideways. Add one at a time, and you’ll see what worked.',
        ),
        makeTrueFalse(
          'For 2,000,000 UZS of ads, a driving school got 40 pupils. So for 20,000,000 it will get 400.',
          false,
          'There may not be that many people nearby who want to learn. The further you go, the more each new pupil costs.',
        ),
        makeChoice(
          'A language centre raised its budget from 2,000,000 to 3,000,000 UZS, and its new students went from 40 to 50. What did each extra student cost?',
          ['100,000', '60,000', '50,000', '75,000'],
          0,
          'It added 1,000,000 and got 10 more students: 1,000,000 / 10 = 100,000. 60,000 is the average for all fifty.',
        ),
        makeMulti(
          'A photographer adds to the budget every week. Which news says that it’s time to stop?',
          [
            'A new booking costs more than it brings in',
            'Frequency is rising, but bookings aren’t',
            'There are no free Saturdays until autumn',
            'A booking still costs as much as before',
          ],
          [0, 1, 2],
          'If the price hasn’t risen, there’s room to grow. Selling Saturdays that don’t exist, on the other hand, earns you bad reviews.',
        ),
        makeChoice(
          'An extra customer costs an optician 150,000 UZS. One purchase brings 100,000 in profit, and the customer buys 3 times a year. The shop can afford to wait a year. Should it go on growing?',
          ['Yes: a year brings in 300,000', 'Yes: the first purchase pays for the ad', 'No: it loses 50,000 on each customer', 'Yes: a year brings in 450,000'],
          0,
          '3 × 100,000 = 300,000, which is twice the cost. The first purchase does make a loss, but two more will follow.',
        ),
        makeInput(
          'An extra tour costs a travel agency 365,000 UZS in ads and brings 290,000 in profit. How much does it lose on each such tour, in UZS? Type only the number',
          ['75000'],
          '365,000 − 290,000 = 75,000. It’s time to go back to the old budget.',
          'amount',
        ),
      ],
    ),
  ],
  [
    'Reports count differently, and the algorithm needs examples close to money',
    'Test different ideas under equal conditions, and choose by CPA',
    'Your events tell the system whom to look for, so keep them accurate',
    'Grow as long as an extra sale brings in more than it costs',
  ],
);

/**
 * The order of this array is the order of the course, and it matters because later units use terms
 * explained in earlier ones. A new unit needs its own constant and an entry here; declaring it
 * alone leaves it out of the course. The `Course` annotation has the compiler check the object at
 * this point, and `id` is the same string as in the catalogue entry.
 */
const course: Course = { id: 'target', units: [firstCampaign, measuring, practice, algorithm] };

/**
 * Only the assembled course leaves the module. The unit constants aren't exported, so they can be
 * renamed or split without touching any importer, and an importer can choose its own local name
 * for the default export.
 */
export default course;
