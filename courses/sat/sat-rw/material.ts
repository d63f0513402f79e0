import { makeChoice, makeGap } from '../../../app/content/dsl';

// The English parts of the exercises, the same for learners of every language: passages, sentences
// and options, the right one first. Each language's edition adds the questions and explanations.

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
  pancakes: gap('The smell of fresh pancakes ___ me every Sunday.', ['wakes', 'wake', 'woken', 'waking']),
  robots: choice([
    'Each of the robots knows one joke.',
    'Each of the robots know one joke.',
    'Each of the robots are learning one joke.',
    'Each of the robots have learned one joke.',
  ]),
  keys: gap('The keys in this drawer ___ nothing at all.', ['open', 'opens', 'to open', 'opening']),
  nobody: choice([
    'Nobody in these old photos looks happy.',
    'Nobody in these old photos look happy.',
    'The people in this old photo looks happy.',
    'My aunt, like both her sisters, look happy.',
  ]),
  cats: gap('There ___ three cats in the teacher’s chair.', ['are', 'is', 'been', 'being']),
};

export const punctuation = {
  example: `The shop was closed; we ordered online.
Bring three things: a pen, a snack, and a ticket.
The cat washed its paws.
It’s nearly midnight.`,
  cake: choice([
    'The cake was warm; nobody waited.',
    'The cake was warm, nobody waited.',
    'The cake was warm nobody waited.',
    'The cake was warm: and nobody waited.',
  ]),
  octopus: gap('The octopus can’t find one of ___ socks.', ['its', 'it’s', 'it is', 'its’']),
  cousins: choice(['my cousins’ bicycle', 'my cousin’s bicycle', 'my cousins bicycle', 'my cousins’s bicycle']),
  uncle: choice([
    'When the music stopped, my uncle kept dancing.',
    'When the music, stopped my uncle kept dancing.',
    'When the music stopped my uncle, kept dancing.',
    'When, the music stopped my uncle kept dancing.',
  ]),
  desert: 'Pack three things for the desert ___ a hat, plenty of water, and a sense of humor.',
};

export const tenses = {
  example: `By noon the snow HAD MELTED.
She OPENED the door, SMILED, and SAT down.
The man WHO called me is my uncle.
The man WHOM I called is my uncle.`,
  firefighters: gap('By the time the firefighters arrived, the cat ___ climbed down.', ['had', 'has', 'was', 'is']),
  fridge: gap('Malika opened the fridge, looked inside, and ___ the door again.', ['closed', 'closes', 'close', 'closing']),
  magician: choice([
    'The magician bowed, smiled, and vanished.',
    'The magician bowed, smiles, and vanished.',
    'The magician bows, smiled, and vanishes.',
    'The magician bowed, smiled, and vanishes.',
  ]),
  zoo: gap('The zoo is looking for ___ only penguin.', ['its', 'their', 'it’s', 'they’re']),
  neighbor: choice([
    'The neighbor who sings at night is a dentist.',
    'The neighbor whom sings at night is a dentist.',
    'The neighbor whose sings at night is a dentist.',
    'The neighbor which sings at night is a dentist.',
  ]),
};

export const boundaries = {
  dog: choice(['The dog sneezed.', 'Because the dog ate my homework.', 'The dog that ate my homework.', 'The dog running off with my homework.']),
  movie: choice(['The movie was boring, we left.', 'The movie was boring, so we left.', 'The movie was boring; we left.', 'The movie was boring. We left.']),
  camel: choice([
    'Walking to school, Lola met a camel.',
    'Walking to school, a camel met Lola.',
    'Walking to school, Lola’s phone rang.',
    'Walking to school, it started to rain.',
  ]),
  cat: choice([
    'My cat enjoys eating, sleeping, and judging me.',
    'My cat enjoys eating, sleeping, and to judge me.',
    'My cat enjoys to eat, sleeping, and judging me.',
    'My cat enjoys eating, sleep, and judging me.',
  ]),
  inventor: ['The inventor', 'who hated stairs', 'built', 'an elevator'],
};

export const context = {
  nap: choice(['lasting', 'fleeting', 'abrupt', 'delayed'], 'Although the nap was brief, its effect on the tired baker was ___.'),
  handwriting: choice(['illegible', 'legible', 'eligible', 'ineligible'], 'The doctor’s handwriting was so ___ that nobody could read the note.'),
  detective: choice(['scarce', 'abundant', 'compelling', 'severe'], 'Because the evidence against the cat was ___, the detective let it go.'),
  pigeons: gap('The sign was meant to ___ pigeons, but they soon built a nest on it.', ['deter', 'entice', 'shelter', 'identify']),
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
      'Bees carry pollen from flower to flower when they visit crops.',
      'Bees are disappearing from the regions where apples grow.',
      'Farmers ought to protect the bees that visit their crops.',
    ],
    bees,
  ),
  detail: choice(['Apples', 'Honey', 'Cherries', 'Almonds'], bees),
  role: choice(
    [
      'It sets research against a common habit.',
      'It backs up a common habit with research.',
      'It shows how research changed a common habit.',
      'It criticizes research into a common habit.',
    ],
    studying,
  ),
  title: choice(['Why Our Food Needs Bees', 'How Bees Carry Pollen', 'Why Bees Are Disappearing', 'How Farmers Can Help Bees'], bees),
};

const lanes =
  'After a small town added bike lanes to its main street, the shops there counted more visitors on foot and by bike, and their sales rose by 12% in one year. The mayor concluded that the lanes had brought the shops new customers, and she now wants to build more of them across the town.';

export const inferences = {
  lanes,
  conclusion: choice(
    [
      'Sales were lower before the lanes were added.',
      'Sales were lower on the streets without lanes.',
      'Sales would be lower today without the lanes.',
      'Sales were lower than the shops had expected.',
    ],
    lanes,
  ),
  weaker: choice(
    [
      'Sales grew just as fast on streets without bike lanes.',
      'Sales grew more slowly on streets without bike lanes.',
      'Many cyclists say they now stop at the shops.',
      'The lanes were finished two weeks ahead of schedule.',
    ],
    lanes,
  ),
};

export const transitions = {
  example: `The recipe looked simple. STILL, it took three hours.
The road was flooded. THEREFORE, the bus turned back.
Some birds cannot fly. FOR EXAMPLE, penguins swim instead.`,
  alarm: gap('My alarm rang five times. ___, I slept until noon.', ['However', 'Therefore', 'For instance', 'Similarly']),
  bakery: gap('The bakery gave away free samples. ___, the line reached the street.', ['As a result', 'In contrast', 'For example', 'Nevertheless']),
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
      'Mars, with its two moons, has more of them than Earth does.',
      'Phobos circles Mars, just as Earth’s moon circles Earth.',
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
      'To show how a discovery solved an old problem',
      'To show how a discovery confirmed an old belief',
      'To show how a discovery answered an old question',
    ],
    vents,
  ),
  opening: choice(
    [
      'It states a belief that the rest of the text refutes.',
      'It names a problem that the rest of the text solves.',
      'It asks a question that the rest of the text answers.',
      'It gives a warning that the rest of the text explains.',
    ],
    vents,
  ),
  order: choice(
    [
      'An old belief, a surprising find, an explanation',
      'An old belief, an explanation, a surprising find',
      'An open question, a surprising find, an answer',
      'A surprising find, an explanation, an open question',
    ],
    vents,
  ),
  ending: choice(
    ['It limits what the studies show.', 'It rejects what the studies show.', 'It confirms what the studies show.', 'It repeats what the studies show.'],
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
      'The jams would ease, but only for a while.',
      'The jams would ease, but at too high a cost.',
      'The jams would ease, but only on the main roads.',
      'The jams would ease, but only after years of work.',
    ],
    roads,
  ),
  relation: choice(
    [
      'Text 2 questions a prediction from Text 1.',
      'Text 2 confirms a prediction from Text 1.',
      'Text 2 solves a problem from Text 1.',
      'Text 2 explains a term from Text 1.',
    ],
    roads,
  ),
  limit: choice(
    [
      'That holds for factual texts but not for stories.',
      'That holds for stories but not for factual texts.',
      'That holds for factual texts and for stories alike.',
      'That holds neither for factual texts nor for stories.',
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
      'Country C began highest with a share of 60%; Country A began lowest with 20%.',
      'Country A ended second and gained 26 points; Country C ended highest and gained 2.',
      'Country C began highest and ended highest; Country A began lowest and ended second.',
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
