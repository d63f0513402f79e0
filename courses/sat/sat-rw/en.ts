/*
 * Assembles the whole course at import time, with its explanations, prompts and answer feedback in
 * English. Exercises come from two sources: the dsl builders, where options and answers are
 * written in place, and the helpers from the material module, which receive just a prompt and an
 * explanation and so must bring their own options. Lessons gather exercises, units gather lessons,
 * and the course object at the bottom gathers the units. Because of that split, an explanation
 * here often talks about options that are defined in the material module, and an edit on one side
 * has to be checked against the other.
 */
import { type Course, makeChoice, makeInput, makeLesson, makeMatch, makeMulti, makeOrder, makeTrueFalse, makeUnit } from '../../../app/content/dsl';
import { agreement, boundaries, context, data, ideas, inferences, pairs, punctuation, structure, synthesis, tenses, transitions } from './material';

/**
 * Each lesson takes a title, two paragraphs of theory, an example and six exercises, in that
 * order. Exercises lean on the theory above them: the `makeInput` question about the blank works
 * only because the second paragraph says a colon needs a finished thought before it. Its prompt
 * rules out a dash, which could also fit there, and its answer list accepts “a colon”, “colon” and
 * “:”. Its passage is the fifth argument, so the fourth must be filled even when it is empty.
 * `makeOrder` gets its pieces straight from `boundaries.inventor`. Template-literal examples start
 * at the left margin because indentation would become part of the text.
 */
const grammar = makeUnit('Grammar and punctuation', [
  makeLesson(
    'Verb and subject',
    [
      'A verb agrees with its subject: the dog barks, but the dogs bark. The exam likes to put other words between the two. In “The price of the tickets is high”, what is high? The price, not the tickets. So find the subject first, then skip everything that stands between it and the verb.',
      '“Each”, “everyone”, and “nobody” are singular, however many people they cover. On the exam, so are “team” and “family”: a team is one thing. After “there”, look ahead: “there is a key”, but “there are keys”. Two subjects joined by “and” are plural: “Lola and Temur are here”.',
    ],
    agreement.example,
    [
      agreement.pancakes(
        'What gets me out of bed on Sundays? Fill in the verb',
        'There are many pancakes but only one smell, so it “wakes” me. “Waking” would need an “is”.',
      ),
      agreement.robots(
        'In which sentence does the verb agree with its subject?',
        '“Each” takes the robots one by one, so it goes with “knows”. “Robots” is closer to the verb, but it isn’t the subject.',
      ),
      agreement.keys(
        'Choose the verb that goes with its subject',
        'There are several keys, so they “open”. “Drawer” is closer to the verb, but it isn’t the subject.',
      ),
      makeTrueFalse(
        'On the exam, “The team are ready” counts as correct.',
        false,
        'The exam treats a team as one thing: the team is ready. In Britain you will hear both.',
      ),
      agreement.nobody(
        'Which sentence has the right verb form?',
        'It is “nobody looks”, even with ten people in the photo. The others should say “people look” and “my aunt looks”.',
      ),
      agreement.cats(
        'Choose the verb after “there”',
        'Three cats come next, so it is “are”. People do say “there’s three”, but the exam counts it as a mistake.',
      ),
    ],
  ),
  makeLesson(
    'Punctuation marks',
    [
      'A comma closes an opening that starts with “when”, “if”, or “because”: “If it rains, we stay home.” Two commas set off a detail you could leave out: “My cat, Pixel, is asleep.” But a comma alone can’t join two full sentences. A semicolon can: “It was cold; we stayed home.”',
      'A colon opens a list or an explanation, and it needs a finished thought before it: “Buy two things: rice and salt.” An apostrophe shows an owner: “the girl’s bag” belongs to one girl, “the girls’ bag” to several. “Its” shows an owner too, but “it’s” is short for “it is”.',
    ],
    punctuation.example,
    [
      punctuation.cake(
        'Which sentence joins its two parts correctly?',
        'Both parts could stand alone, and a semicolon may join them. A comma is too weak for that, and a colon doesn’t go before “and”.',
      ),
      punctuation.octopus(
        'Whose socks are they? Fill in the missing word',
        'The socks belong to the octopus: “its”. “It’s” means “it is”, and “its’” isn’t a word at all.',
      ),
      punctuation.cousins(
        'Three cousins share one bicycle. How do you write that?',
        'With several owners, the apostrophe comes after the s. “My cousin’s bicycle” belongs to just one.',
      ),
      makeTrueFalse(
        'In “My favorite subjects are lunch and music”, a colon after “are” would be a mistake.',
        true,
        'A colon needs a finished thought before it, and “My favorite subjects are” leaves you waiting.',
      ),
      punctuation.uncle(
        'Where is the comma in the right place?',
        'The opening ends with “stopped”. Put the comma any later, and it is your uncle that the music stops.',
      ),
      makeInput(
        'Which mark, other than a dash, fits the blank? Type its name.',
        ['a colon', 'colon', ':'],
        'The thought before the blank is finished, and a list follows. That is a job for a colon.',
        '',
        punctuation.desert,
      ),
    ],
  ),
  makeLesson(
    'Tenses and pronouns',
    [
      'If a story begins in the past, keep it there: “She came in, sat down, and smiled.” When one thing happened even earlier than the rest, use the past perfect: “had” and the third form of the verb. In “When I arrived, the film had started”, the film came first.',
      'On the exam, a company is “it”, not “they”. Use “who” for somebody who acts, as in “the boy who called”, and “whom” for somebody on the receiving end: “the boy whom I called”. “Which” is for things. And when you only imagine something, “if” takes “were”: “If I were you, I would wait.”',
    ],
    tenses.example,
    [
      tenses.firefighters(
        'The cat was down before anybody came to help. Fill in the missing word',
        'Climbing down came first, so it takes the past perfect: “had climbed”. “Has” would tie it to the present.',
      ),
      tenses.fridge('Finish the story in the tense it began in', '“Opened”, “looked”, “closed”: the whole sad story is in the past.'),
      tenses.magician(
        'Which sentence stays in one tense?',
        '“Bowed”, “smiled”, “vanished”: three past forms. In the others, the magician turns up in the present as well.',
      ),
      tenses.zoo(
        'Whose penguin is it? Choose the word that points back to the zoo',
        'There is one zoo, so it is “its”. “Their” is for several owners, “it’s” means “it is”, and “they’re” means “they are”.',
      ),
      tenses.neighbor(
        'Which sentence is correct?',
        'The neighbor does the singing, so “who” is right. “Whom” is for somebody on the receiving end, and “which” is for things.',
      ),
      makeTrueFalse(
        'On the exam, “If I were a cat, I would sleep until noon” counts as correct.',
        true,
        'The speaker isn’t a cat and only imagines it. That calls for “were”, even after “I”.',
      ),
    ],
  ),
  makeLesson(
    'Sentence boundaries',
    [
      'A full sentence has a subject, a verb, and a finished thought. “Because the bus was late” is a fragment: you want to ask what happened next. The opposite mistake is to glue two full sentences together with a comma or with nothing. Put a period or a semicolon between them, or a comma with “and”, “but”, or “so”.',
      'An opening phrase describes whoever is named right after the comma. In “Running home, my hat fell off”, the hat is running! Better: “Running home, I lost my hat.” And in a list, give every part the same form: “He likes singing, dancing, and painting.”',
    ],
    `Fragment: Because the elevator was broken.
Repaired: Because the elevator was broken, we walked up.
Only a comma: The soup was hot, I waited.
Repaired: The soup was hot, so I waited.`,
    [
      boundaries.dog(
        'Which of these is a full sentence?',
        'The dog sneezed, and that’s that. After “because”, you are left waiting, and the other two have no main verb.',
      ),
      boundaries.movie(
        'In which sentence is the comma not enough?',
        'Both parts could stand alone. The comma needs the help of “so”. A semicolon or a period would do without it.',
      ),
      boundaries.camel(
        'In which sentence is it Lola who walks to school?',
        'Whoever stands right after the comma is walking. In the others, that is a camel, a phone, and a mysterious “it”.',
      ),
      boundaries.cat(
        'In which sentence do all of the cat’s hobbies have the same form?',
        '“Eating”, “sleeping”, “judging”: all end in -ing. “To judge”, “to eat”, and a bare “sleep” break the row.',
      ),
      makeTrueFalse(
        '“The lights went out, but the music kept playing” joins its two parts correctly.',
        true,
        'Each part could stand alone, and a comma together with “but” may join them.',
      ),
      makeOrder('Put the sentence together', boundaries.inventor, 'The part with “who” belongs right after the person it describes.'),
    ],
  ),
]);

/**
 * Correct answers to `makeChoice` and `makeMulti` are zero-based positions in the option list: 0
 * picks “The one that adds less to the text”, and [0, 1, 2] leaves out “Adding what you know about
 * the subject”. Reordering the options without the numbers would mark the wrong ones. `makeMatch`
 * instead keeps each word beside its meaning, so whole pairs can move. A passage goes fourth in
 * `makeTrueFalse` and fifth in `makeInput`. `inferences.lanes` serves two questions, so changing
 * its sales figure also means changing the accepted answer “12”, and dropping its comparison with
 * “more” would spoil the true-or-false item.
 */
const reading = makeUnit('Reading and logic', [
  makeLesson(
    'Words in context',
    [
      'A sentence has a blank, and the options are hard words. Don’t look at them yet. The sentence itself holds a clue: “but” and “although” promise the opposite, “because” gives a cause, and “so … that” gives a result. Think of a simple word that would fit, then choose the option closest to it.',
      'Read the whole sentence again with your choice in it. A word you know can mean something else here: a sharp rise is a sudden one, and nobody gets cut. Three verbs are worth learning now, as scientific texts are fond of them: “corroborate” (confirm), “undermine” (weaken), and “anticipate” (expect).',
    ],
    `The path looked easy, but it was TREACHEROUS.
but → not easy at all → dangerous
scrutinize = examine closely
deter = scare off`,
    [
      context.nap(
        'Which word fits the blank?',
        '“Although” promises a contrast: the nap was soon over, but its effect stayed. “Fleeting” means “quickly gone”.',
      ),
      context.handwriting(
        'What kind of handwriting defeats every reader?',
        '“Illegible” means “impossible to read”. “Legible” is the opposite, and “eligible” is “having a right to something”.',
      ),
      context.detective(
        'What kind of evidence saves a cat from a detective?',
        '“Scarce” means “hardly any”. With plenty of evidence (“abundant”) or convincing evidence (“compelling”), the cat would be in trouble.',
      ),
      context.pigeons(
        'The sign didn’t work. What was it for? Choose the verb',
        'The pigeons moved in, but the plan was to scare them off: “deter”. “Entice” would mean “attract”.',
      ),
      makeMatch(
        'Match each word with its meaning',
        [
          ['scrutinize', 'look at every detail'],
          ['corroborate', 'back up with new evidence'],
          ['undermine', 'make weaker little by little'],
          ['anticipate', 'see coming'],
        ],
        '“Corroborate” and “undermine” pull in opposite directions: one gives a claim support, and the other takes it away.',
      ),
      makeTrueFalse(
        'In “The mayor promised to address the noise problem”, “address” means “deal with”.',
        true,
        'The mayor will do something about the noise. Nobody is writing it a letter.',
      ),
    ],
  ),
  makeLesson(
    'Main ideas and details',
    [
      'The main idea covers the whole text; a detail covers one corner of it. A detail can be perfectly true and still be the wrong answer to a question about the main idea. An option that is too wide is wrong as well: if the author writes “many”, an option with “every” claims more than the text does.',
      'For a question about a detail, find the line that mentions it and add nothing of your own. For a question about what a sentence does, look at its neighbors. It may give an example, name a cause, or argue with the sentence before it. Words like “but” and “however” signal disagreement.',
    ],
    `Main idea: libraries lend more than books.
Detail: at one of them, you can borrow a guitar.
What the detail does: it gives an example.`,
    [
      ideas.main(
        'What is the main idea of the text?',
        'Crops, harvests, the market: it is all about food. That bees carry pollen is true, but it is only a detail.',
      ),
      ideas.detail(
        'Which food does the text mention?',
        'Apples are the only food the author names. Bees may remind you of honey, but the text never mentions it.',
      ),
      makeTrueFalse(
        'Even people who grow nothing may feel it when the bees are gone.',
        true,
        'The last sentence mentions shoppers, and they may find fewer apples.',
        ideas.bees,
      ),
      ideas.role(
        'What does the second sentence do?',
        'Students have a habit, and psychologists have found something that speaks against it. The reasons come in the third sentence.',
      ),
      makeInput(
        'Which word in the second sentence shows that it goes against the first?',
        ['however', '"however"'],
        '“However” announces a contrast: students do one thing, and psychologists have found that another works better.',
        '',
        ideas.studying,
      ),
      ideas.title('Which title suits the whole text?', 'The text links bees to what we eat. The pollen is only where it begins, and farmers get no advice.'),
    ],
  ),
  makeLesson(
    'Inferences and evidence',
    [
      'An inference isn’t written in the text, but it follows from it. “All the tickets were gone by noon”: so nobody could buy one in the evening. Did people like the concert? We can’t know. The less you have to add, the safer the inference. Be careful with “always” and “never”, as they claim a lot.',
      'One thing comes after another, but did the first cause the second? Jasur wore new shoes, and his team won. If it wins just as often without them, the shoes had little to do with it: that fact weakens the claim. If it had lost every game before, the claim gets stronger.',
    ],
    `Claim: tea helped Lola fall asleep.
Weaker, if she falls asleep just as fast without tea.
Stronger, if without tea she is awake until midnight.`,
    [
      inferences.conclusion(
        'Which conclusion follows from the text?',
        'Sales rose, so they must have been lower before. What would have happened without the lanes, or on other streets, is a guess.',
      ),
      inferences.weaker(
        'Which fact would weaken the mayor’s conclusion most?',
        'If sales grow just as fast where there are no lanes, something else is probably behind it.',
      ),
      makeTrueFalse(
        'The words “more visitors on foot and by bike” show that something on the street has changed.',
        true,
        '“More” compares: there were fewer such visitors before the lanes.',
        inferences.lanes,
      ),
      makeInput(
        'By what percent did sales rise? Type only the number.',
        ['12'],
        'The figure belongs to sales. How many more visitors came, the text doesn’t say.',
        '',
        inferences.lanes,
      ),
      makeChoice(
        'You have to draw a conclusion from a text, and two answers look right. Which one do you take?',
        [
          'The one that adds less to the text',
          'The one that sounds more certain',
          'The one that says more about the subject',
          'The one that repeats more of the text',
        ],
        0,
        'The less you have to add, the safer the conclusion. Repeated words prove nothing: traps like to borrow them, too.',
      ),
      makeMulti(
        'What helps you draw a conclusion from a text?',
        [
          'Finding the words that lead to it',
          'Asking whether there is another cause',
          'Being wary of the word “always”',
          'Adding what you know about the subject',
        ],
        [0, 1, 2],
        'What you know may well be true, but it isn’t what this author said.',
      ),
    ],
  ),
  makeLesson(
    'Transitions',
    [
      'A transition tells you how a sentence is related to the one before. “However”, “nevertheless”, and “on the other hand” turn against it. “As a result” and “consequently” name what follows from it. “In addition” and “moreover” bring one more point, “for instance” gives an example, and “meanwhile” means “at the same time”.',
      'Cover the blank with a finger and read both sentences. Say what you would put between them: “but”, “so”, “for example”, or “also”? Only then look at the options. If two of them mean the same, neither can be right, since a question has only one right answer.',
    ],
    transitions.example,
    [
      transitions.alarm(
        'Which transition fits the blank?',
        'The alarm did its best, and the sleeper slept on. That is a contrast. With “therefore”, the alarm would be to blame.',
      ),
      transitions.bakery(
        'Why is the line so long? Choose the transition',
        'People came for free cakes, so the line grew. That is a result. “Nevertheless” would mean “in spite of that”.',
      ),
      transitions.yogurt(
        'Choose the transition that leads on to “yogurt”',
        '“Yogurt” is one of those many words, which makes it an example. “Likewise” would compare it with something.',
      ),
      makeMatch(
        'Match each transition with what comes after it',
        [
          ['Nevertheless', 'a thought that goes against the last one'],
          ['Consequently', 'a result'],
          ['Moreover', 'one more point'],
          ['Meanwhile', 'something that happens at the same time'],
        ],
        '“Meanwhile” is only about time. One event doesn’t cause the other or argue with it.',
      ),
      transitions.battery(
        'The phone has two good points. Choose the transition between them',
        'The price and the battery are separate points. A low price doesn’t make a battery last, so “for this reason” is wrong.',
      ),
      makeTrueFalse(
        'A text begins: “City life is exciting. On the other hand, …” Next comes something against city life.',
        true,
        'City life has had its praise. “On the other hand” now turns to the other side.',
      ),
    ],
  ),
]);

/**
 * Lessons here have seven exercises each, and the unit alone passes a third argument: four
 * takeaways, one per lesson in the same order. Figures in the data lesson are repeated in prompts,
 * answers and explanations, so they must change together with `data.shares` and `data.statements`.
 * Country B goes from 35 to 43, which is 8 points; Country A passes double, since 2 × 20 = 40 and
 * it reaches 46. From 6% to 8.5% is 2.5 points, and 2.5 / 6 gives 41.7%; the wrong option 29.4%
 * comes from dividing by 8.5. The answer [0, 1, 3] depends on the order of `data.statements`.
 */
const advanced = makeUnit(
  'Advanced question types',
  [
    makeLesson(
      'Answers from notes',
      [
        'You see a student’s notes and a goal, such as “emphasize a similarity”. The facts in all four options are usually true. So don’t look for the fullest answer; look for the one that meets the goal. Read the goal before the notes, and you will see at once that you can ignore half of them.',
        'To show a difference, name both things and say how they differ. If the readers have never heard of something, first tell them what it is. And keep three words apart when you read about research: the aim is what people wanted to know, the method is how they tested it, and the findings are what they learned.',
      ],
      `Goal: emphasize a similarity between soccer and basketball

Right: Both soccer and basketball are played with a ball.
Wrong: A soccer team has eleven players. (Only soccer.)`,
      [
        synthesis.difference(
          'The goal is to emphasize a difference between two moons. Which sentence meets it?',
          'A difference needs both moons and a comparison. The size of one moon is true, but it compares nothing.',
        ),
        synthesis.introduction(
          'Your readers have never heard of Phobos. Which sentence introduces it?',
          'First they need to know what it is: a moon of Mars. Comparing it with other moons can wait.',
        ),
        synthesis.first(
          'The goal is to show what nobody had done before Marie Curie. Which sentence meets it?',
          'Nobody before her had won two. Winning one prize alone was nothing new.',
        ),
        synthesis.shared(
          'The goal is to emphasize that Marie Curie shared a prize. Which sentence meets it?',
          'One of three winners means that she shared it. The prize in Chemistry was hers alone.',
        ),
        makeTrueFalse(
          'One answer uses two notes and meets the goal. Another repeats all four notes and misses it. The longer one is right.',
          false,
          'Nobody counts the notes. The answer that meets the goal is right.',
        ),
        makeOrder(
          'How do you answer a question with notes? Put the steps in order',
          ['Read the goal', 'Find the notes that it needs', 'Choose the sentence built on them', 'Check that sentence against the notes'],
          'The goal decides which notes you need. The check at the end catches a wrong name or number.',
        ),
        makeMatch(
          'Match each goal with what the answer has to contain',
          [
            ['emphasize a similarity', 'what two things have in common'],
            ['present the aim', 'what the researchers wanted to know'],
            ['describe the method', 'how the researchers tested it'],
            ['present the findings', 'what the researchers learned'],
          ],
          'The aim comes before the work, the method is the work itself, and the findings come after it.',
        ),
      ],
    ),
    makeLesson(
      'Structure and purpose',
      [
        'Some questions ask not what a text is about but what it does. Then the options begin with verbs. “Illustrate” means “show by an example”, “refute” means “prove wrong”, and “advocate” means “speak up for something”. Those who “concede” admit that the other side has a point.',
        'Give every sentence a label of two or three words: old belief, new find, explanation. That is the structure. Look for the turn near “but”, “yet”, and “however”. And check how strong the verb in an option is: somebody who reports a mistake isn’t attacking anyone.',
      ],
      `Complaint: rain ruins weekends.
Objection: without it, no rice would grow.
Explanation: rice needs a lot of water.
Purpose: to show what rain is good for.`,
      [
        structure.purpose(
          'What is the main purpose of the text?',
          'It moves from an old belief to a find that proved it wrong. Nobody was asking a question or solving a problem.',
        ),
        structure.opening(
          'What does the first sentence do?',
          'It tells you what biologists used to think. The discovery arrives in the second sentence, with “however”.',
        ),
        structure.order(
          'How is the text built?',
          '“Long assumed” is the old belief, “found” is the surprise, and the third sentence explains what the animals live on.',
        ),
        makeTrueFalse(
          'The author accuses the biologists of carelessness.',
          false,
          'The author calmly reports that a belief has changed. There is no blame anywhere in the text.',
          structure.vents,
        ),
        structure.ending(
          'What does the last sentence do?',
          '“Only certain games” and “do not prove” mark how far the results go. The author still takes the studies seriously.',
        ),
        makeInput(
          'Which word in the second sentence shows that it goes against the first?',
          ['yet', '"yet"'],
          '“Yet” means “even so” here. Critics complain, and the studies have found something good.',
          'word',
          structure.games,
        ),
        makeMatch(
          'Match each verb with what the author does',
          [
            ['illustrate', 'gives a case that makes the idea clear'],
            ['refute', 'proves that a claim is wrong'],
            ['concede', 'grants the other side part of its case'],
            ['advocate', 'urges people to support an idea'],
          ],
          '“Refute” and “concede” are easy to mix up. One knocks a claim down, and the other gives it some credit.',
        ),
      ],
    ),
    makeLesson(
      'Paired texts',
      [
        'Two short texts deal with the same subject. The question is usually how the second author would answer the first. Sum up each text in one sentence of your own. Then decide: does the second author agree, disagree, or say “yes, but”?',
        'The second text can support a claim with a new fact, contradict it, qualify it (agree, but with a limit), or explain it by naming a cause. The traps repeat, too: an idea of the first author is credited to the second, an idea appears in neither text, or “always” replaces a careful “sometimes”.',
      ],
      `Text 1: Homework is a waste of time.
Text 2: Short tasks help you remember a lesson.
Author 2 would answer: “Not if it is short.”`,
      [
        pairs.answer(
          'What would the author of Text 2 say about the plan to widen the roads?',
          'Text 2 says that easy driving attracts more drivers, and the jams come back. It never mentions the cost.',
        ),
        makeInput(
          'What is the effect called that Text 2 describes? Type two words.',
          ['induced demand', '"induced demand"'],
          '“Induced” means “brought about”: the wider road itself brings about the traffic that fills it.',
          'term',
          pairs.roads,
        ),
        pairs.relation('How is Text 2 related to Text 1?', 'Text 1 promises that the jams will disappear for good. Text 2 expects them back soon.'),
        makeTrueFalse(
          'Both authors agree that the city needs more buses.',
          false,
          'It may be a good idea, but neither of them writes about buses.',
          pairs.roads,
        ),
        pairs.limit(
          'How would the author of Text 2 answer Text 1?',
          '“Indeed” agrees, and “however” sets a limit: with stories, there is hardly a difference. That makes it a “yes, but”.',
        ),
        makeMatch(
          'What does Text 2 do with a claim in Text 1? Match each verb with its meaning',
          [
            ['supports', 'adds another fact in its favor'],
            ['contradicts', 'says the opposite'],
            ['qualifies', 'agrees, but names an exception'],
            ['explains', 'says why it is so'],
          ],
          '“Qualify” has nothing to do with passing an exam here. It means setting a limit: true, but not always.',
        ),
        makeMulti(
          'How would the second author respond to the first? Which answers to that question are traps?',
          [
            'An idea that only the first text contains',
            'A sensible idea that appears in neither text',
            '“Always” where the second author wrote “sometimes”',
            'The second author’s idea in different words',
          ],
          [0, 1, 2],
          'A right answer often says what the author said, only in other words. Don’t let that scare you off.',
        ),
      ],
    ),
    makeLesson(
      'Data in a table',
      [
        'A table is full of true numbers, but only some of them support the claim in the question. Take the claim apart: who is compared, in what, and when? Growth needs both years, because one number can’t show it. A claim about several countries needs more than one of them.',
        'A share rises from 10% to 15%. That is 5 percentage points: 15 − 10. But the share itself has grown by 50%, since 5 is half of 10. And a share is not an amount: a small country may get nearly all its electricity from wind and sun, and it still won’t be much electricity.',
      ],
      `Claim: the share of people who walk grew the most.
Compare: every group’s share at the start and at the end.
On foot +9, by bike +3, by car −12 points.`,
      [
        data.support(
          'Which answer supports the researcher’s claim?',
          'The claim ties the starting share to the growth, so the answer needs both. The others leave out one of the two.',
        ),
        data.accurate(
          'Which statement is true of the data?',
          'Twice 20 is 40, and Country\u00a0A reached 46. Country B gained 8 points, not 8 percent. Amounts of electricity aren’t given at all.',
        ),
        makeInput(
          'By how many percentage points did the share of Country\u00a0B grow? Type only the number.',
          ['8'],
          '43 − 35 = 8. For points, you only subtract.',
          'number',
          data.shares,
        ),
        makeTrueFalse(
          'The data support the statement that the share of Country\u00a0C grew.',
          true,
          'It went from 60 to 62. That isn’t much, but it is growth, and the statement promises no more.',
          data.shares,
        ),
        makeMulti(
          'Share of electricity from renewable sources, 2010 → 2020: Country\u00a0A 20 → 46%, Country\u00a0B 35 → 43%, Country\u00a0C 60 → 62%. Which statements are true?',
          data.statements,
          [0, 1, 3],
          'Country A began below Country B and ended above it. To double, 35% would have to reach 70%.',
        ),
        makeChoice(
          'A share rises from 6% to 8.5%. By about what percent has it grown?',
          ['41.7%', '2.5%', '29.4%', '25%'],
          0,
          'It gained 2.5, which is a little less than half of 6. The 2.5 itself counts points.',
        ),
        makeMatch(
          'Match each trap with an example',
          [
            ['the wrong year', 'you are asked about 2020 and give the number for 2010'],
            ['points taken for percent', 'a rise from 10% to 15% is called growth of 5%'],
            ['a share taken for an amount', 'a larger share, and therefore more electricity'],
            ['true but beside the point', 'you are asked about growth, and the answer is about size'],
          ],
          'Every trap holds a true number. The mistake lies in what is made of it.',
        ),
      ],
    ),
  ],
  [
    'Notes: read the goal first. The right answer is the one that meets it, not the fullest one.',
    'Structure: label every sentence, then check that the verb in the answer isn’t too strong.',
    'Two texts: sum up each in a sentence. Does the second author agree, disagree, or set a limit?',
    'Data: take the claim apart and find a number for each part. Points and percent are not the same.',
  ],
);

/**
 * The units are evaluated above this line because `const` values can't be read before they are
 * initialized, so a new unit has to be declared earlier and then added to this array; declaring it
 * alone leaves it out of the course. The array runs from grammar through reading to the advanced
 * question types, and the later exercises count on earlier lessons: the structure lesson, for
 * example, asks for the word that signals a turn, a skill first practiced with “however” in the
 * reading unit.
 */
const course: Course = { id: 'sat-rw', units: [grammar, reading, advanced] };
/**
 * This is the module's one export. The three units stay local, so other code reaches them through
 * `units` on the course and their constant names can change freely.
 */
export default course;
