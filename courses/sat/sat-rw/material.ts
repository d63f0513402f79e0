import { makeChoice, makeGap } from '../../../app/content/dsl';

// The exam's own English: the same passages, sentences and options for learners of every language,
// lesson by lesson. An edition adds what it asks and why the answer is right, which always is the
// first option.

type Asked = [prompt: string, explanation: string];

const gap =
  (text: string, options: string[]) =>
  (...[prompt, explanation]: Asked) =>
    makeGap(prompt, text, options, 0, explanation);

const choice =
  (options: string[], passage?: string) =>
  (...[prompt, explanation]: Asked) =>
    makeChoice(prompt, options, 0, explanation, passage, 'passage');

export const agreement = {
  example: `The box of old letters IS under the bed.
Everybody in both classes KNOWS this song.
There ARE two keys on the table.
The soup and the salad ARE ready.`,
  list: gap('The list of new students ___ on the door.', ['hangs', 'hang', 'have hung', 'hanging']),
  each: choice([
    'Each of the players has a locker.',
    'Each of the players have a locker.',
    'Each of the players are getting a locker.',
    'Each of the players were given a locker.',
  ]),
  shoes: gap('The shoes beside the door ___ to my brother.', ['belong', 'belongs', 'has belonged', 'belonging']),
  nobody: choice([
    'Nobody in these old photos looks happy.',
    'Nobody in these old photos look happy.',
    'The people in this old photo looks happy.',
    'My aunt, like both her sisters, look happy.',
  ]),
  there: gap('There ___ three reasons for the delay.', ['are', 'is', 'has been', 'being']),
};

export const punctuation = {
  example: `The shop was closed; we ordered online.
Bring three things: a pen, a snack, and a ticket.
The cat washed its paws.
It’s nearly midnight.`,
  bus: choice([
    'The bus was late; we walked home.',
    'The bus was late, we walked home.',
    'The bus was late we walked home.',
    'The bus was late: and we walked home.',
  ]),
  phone: gap('The phone lost ___ signal in the tunnel.', ['its', 'it’s', 'it is', 'its’']),
  students: choice(['the students’ project', 'the student’s project', 'the students project', 'the students’s project']),
  rain: choice([
    'When the rain stopped, the game went on.',
    'When the rain, stopped the game went on.',
    'When the rain stopped the game, went on.',
    'When, the rain stopped the game went on.',
  ]),
  packing: 'Pack these three things for the trip ___ a flashlight, a warm jacket, and a map.',
};

export const tenses = {
  example: `By noon the snow HAD MELTED.
She OPENED the door, SMILED, and SAT down.
The man WHO called me is my uncle.
The man WHOM I called is my uncle.`,
  train: gap('By the time we reached the station, the train ___ left.', ['had', 'has', 'have', 'will have']),
  lamp: gap('Malika closed the book, turned off the lamp, and ___ to sleep.', ['went', 'goes', 'is going', 'has gone']),
  box: choice([
    'He found the key, opened the box, and laughed.',
    'He found the key, opens the box, and laughed.',
    'He finds the key, opened the box, and laughs.',
    'He found the key, opened the box, and laughs.',
  ]),
  company: gap('The company thanked ___ drivers for a safe year.', ['its', 'their', 'it’s', 'they’re']),
  race: choice([
    'The girl who won the race is my cousin.',
    'The girl whom won the race is my cousin.',
    'The girl whose won the race is my cousin.',
    'The girl which won the race is my cousin.',
  ]),
};

export const boundaries = {
  dog: choice(['The dog barked.', 'Because the dog barked all night.', 'A dog that barks at every car.', 'The dog barking at the mail carrier.']),
  late: choice(['It was late, we went home.', 'It was late, so we went home.', 'It was late; we went home.', 'It was late. We went home.']),
  walking: choice([
    'Walking to school, Lola saw a rainbow.',
    'Walking to school, a rainbow appeared.',
    'Walking to school, Lola’s phone rang.',
    'Walking to school, it started to rain.',
  ]),
  hobbies: choice([
    'She likes reading, running, and cooking.',
    'She likes reading, to run, and cooking.',
    'She likes to read, running, and to cook.',
    'She likes reading, running, and to cook.',
  ]),
  engineer: ['The engineer', 'who designed the bridge', 'won', 'an award'],
};

export const context = {
  speech: choice(['lasting', 'fleeting', 'rapid', 'minor'], 'Although the speech was brief, its effect on the audience was ___.'),
  handwriting: choice(['illegible', 'eligible', 'legible', 'intelligible'], 'The doctor’s handwriting was so ___ that nobody could read the note.'),
  evidence: choice(['scarce', 'abundant', 'compelling', 'consistent'], 'Because the evidence was ___, the scientists hesitated to draw a conclusion.'),
  law: gap('The new law was meant to ___ pollution, but the air grew even dirtier.', ['curb', 'aggravate', 'sustain', 'permit']),
};

const bees =
  'Bees carry pollen from flower to flower, and many crops depend on these visits. Without them, apple trees would bear little fruit. When bees disappear from a region, farmers can lose part of their harvest, and shoppers may find fewer apples at the market.';

const studying =
  'Many students do all their studying on the night before an exam. Psychologists, however, have found that people usually remember more when the same hours are spread over several days. Between sessions we forget a little, and the effort of recalling the material makes the memory stronger.';

export const ideas = {
  bees,
  studying,
  main: choice(
    [
      'Bees help to produce the food that people buy and eat.',
      'Apple trees bear little fruit without bees.',
      'Every crop in the world depends on bees.',
      'Farmers should raise more bees than before.',
    ],
    bees,
  ),
  detail: choice(['Apples', 'Honey', 'Wheat', 'Rice'], bees),
  role: choice(
    [
      'It sets the results of research against a common habit.',
      'It gives another example of the same habit.',
      'It explains why students put off studying.',
      'It describes how a memory test was carried out.',
    ],
    studying,
  ),
  title: choice(['Why Our Food Needs Bees', 'How Bees Make Their Honey', 'The Best Way to Grow Apples', 'Why Flowers Attract Bees'], bees),
};

const lanes =
  'After a small town added bike lanes to its main street, the shops there counted more visitors on foot and by bike, and their sales rose by 12% in one year. The mayor concluded that the lanes had brought the shops new customers, and she now wants to build more of them across the town.';

export const inferences = {
  lanes,
  conclusion: choice(
    [
      'Sales were lower before the lanes were added.',
      'Sales would have fallen without the new lanes.',
      'Most customers now come to the shops by bike.',
      'Bike lanes raise sales on any shopping street.',
    ],
    lanes,
  ),
  weaker: choice(
    [
      'Sales grew just as fast on streets without bike lanes.',
      'Many cyclists say they now stop at the shops.',
      'The lanes were finished two weeks ahead of schedule.',
      'Sales on the street had not changed for years before.',
    ],
    lanes,
  ),
};

export const transitions = {
  example: `The recipe looked simple. STILL, it took three hours.
The road was flooded. THEREFORE, the bus turned back.
Some birds cannot fly. FOR EXAMPLE, penguins swim instead.`,
  forecast: gap('The forecast promised sunshine. ___, it rained all day.', ['However', 'Therefore', 'For instance', 'Similarly']),
  museum: gap('The museum cut its ticket price in half. ___, far more people came.', ['As a result', 'In contrast', 'For example', 'Nevertheless']),
  yogurt: gap('Many English words come from other languages. ___, “yogurt” comes from Turkish.', ['For instance', 'However', 'As a result', 'Likewise']),
  battery: gap('This phone is cheaper than my old one. ___, its battery lasts longer.', ['In addition', 'For this reason', 'In other words', 'For example']),
};

const moons = `While researching moons, a student took these notes:
• Mars has two moons, Phobos and Deimos.
• Phobos, the larger of the two, is about 22 kilometers wide.
• Earth has one moon.
• Earth’s moon is about 3,475 kilometers wide.`;

const curie = `While researching Marie Curie, a student took these notes:
• She shared the 1903 Nobel Prize in Physics with Pierre Curie and Henri Becquerel.
• She won the 1911 Nobel Prize in Chemistry alone.
• Nobody before her had won two Nobel Prizes.
• Her daughter Irène won a Nobel Prize in 1935.`;

export const synthesis = {
  difference: choice(
    [
      'Earth’s moon is far wider than Phobos, a moon of Mars.',
      'Phobos, the larger moon of Mars, is about 22 kilometers wide.',
      'Mars and Earth each have at least one moon.',
      'Earth has a moon that is about 3,475 kilometers wide.',
    ],
    moons,
  ),
  introduction: choice(
    [
      'Phobos, about 22 kilometers wide, is a moon of Mars.',
      'Phobos is larger than Deimos but smaller than Earth’s moon.',
      'Unlike Phobos, Earth’s moon is thousands of kilometers wide.',
      'Deimos is not as wide as Phobos.',
    ],
    moons,
  ),
  first: choice(
    [
      'Marie Curie was the first person to win two Nobel Prizes.',
      'Marie Curie won the 1911 Nobel Prize in Chemistry alone.',
      'Marie Curie and her daughter Irène both won Nobel Prizes.',
      'Marie Curie won a Nobel Prize in Physics in 1903.',
    ],
    curie,
  ),
  shared: choice(
    [
      'In 1903, Marie Curie was one of three winners of a Nobel Prize.',
      'In 1911, Marie Curie received a Nobel Prize in Chemistry.',
      'Marie Curie won Nobel Prizes in both Physics and Chemistry.',
      'Irène, the daughter of Marie Curie, won a Nobel Prize in 1935.',
    ],
    curie,
  ),
};

const vents =
  'Biologists long assumed that large groups of animals could live only on food made with the help of sunlight. In 1977, however, explorers found crowds of clams, crabs, and worms around hot springs on the dark floor of the Pacific Ocean. Bacteria there make food from chemicals in the water, and the other creatures live on what the bacteria produce.';

const games =
  'Critics often call video games a waste of time. Yet studies have linked fast action games to sharper visual attention. These results cover only certain games, and they do not prove that playing helps people in everyday life.';

export const structure = {
  vents,
  games,
  purpose: choice(
    [
      'To show how a discovery upset an old belief',
      'To explain how explorers reach the ocean floor',
      'To urge readers to protect life in the ocean',
      'To compare animals of the ocean with those on land',
    ],
    vents,
  ),
  opening: choice(
    [
      'It states a belief that the rest of the text proves wrong.',
      'It presents the discovery that the text is about.',
      'It explains how animals live without sunlight.',
      'It names a question that nobody has answered.',
    ],
    vents,
  ),
  order: choice(
    [
      'An old belief, a surprising find, an explanation',
      'A problem, a proposed solution, its results',
      'A question, two possible answers, a choice between them',
      'A discovery, an objection to it, a new experiment',
    ],
    vents,
  ),
  ending: choice(
    ['It limits what the studies show.', 'It rejects the studies as mistaken.', 'It repeats what the critics say.', 'It adds a further benefit of games.'],
    games,
  ),
};

const roads = `Text 1
Every morning, thousands of drivers are stuck in traffic. The city should widen its main roads: with more lanes, the jams will disappear for good.
Text 2
Wider roads bring relief at first. Soon, though, easier driving tempts more people to take the car, and the jams return. Planners call this effect induced demand.`;

const reading = `Text 1
Whatever people read, they understand it better on paper than on a screen.
Text 2
When people read to learn facts, studies have indeed found a small advantage for paper. With stories, however, they have found little or no difference between the two.`;

export const pairs = {
  roads,
  answer: choice(
    [
      'More people would soon drive and fill up the new lanes.',
      'Wider roads would cost the city too much.',
      'The jams will end once the roads are wide enough.',
      'Drivers should leave home earlier in the morning.',
    ],
    roads,
  ),
  relation: choice(
    [
      'Text 2 questions a prediction made in Text 1.',
      'Text 2 offers an example that supports Text 1.',
      'Text 2 describes how to carry out the plan in Text 1.',
      'Text 2 blames drivers for a problem that Text 1 denies.',
    ],
    roads,
  ),
  limit: choice(
    [
      'That holds for factual texts but not for stories.',
      'On the contrary, screens are better for learning facts.',
      'That is true, and the advantage is greatest with stories.',
      'What people read on makes no difference with any text.',
    ],
    reading,
  ),
};

const shares = `Share of electricity from renewable sources, in percent
Country A: 20 in 2010, 46 in 2020
Country B: 35 in 2010, 43 in 2020
Country C: 60 in 2010, 62 in 2020
A researcher claims: “The lower a country’s share was in 2010, the more it grew by 2020.”`;

export const data = {
  shares,
  support: choice(
    [
      'Country A began lowest and gained 26 points; Country C began highest and gained 2.',
      'Country C had the highest share in 2010 and still had the highest share in 2020.',
      'All three countries had higher shares in 2020 than they had had ten years earlier.',
      'In 2020, the share was 46% in Country A, 43% in Country B, and 62% in Country C.',
    ],
    shares,
  ),
  accurate: choice(
    [
      'The share of Country A more than doubled.',
      'The share of Country B grew by 8 percent.',
      'The share of Country C grew the most.',
      'Country C produced the most electricity.',
    ],
    shares,
  ),
  statements: [
    'Country C had the highest share in both years.',
    'Country A overtook Country B.',
    'The share of Country B doubled.',
    'The share grew in all three countries.',
  ],
};
