import { makeVocabEntry, type VocabEntry } from '../../app/content/kit';

function russianWord(text: string, uz: string, en: string): VocabEntry {
  return makeVocabEntry(text, undefined, text, uz, en);
}

/** Numbers are written in digits, whatever the language. */
function russianNumber(text: string, digits: string): VocabEntry {
  return russianWord(text, digits, digits);
}

export const russianVocabulary = {
  mum: russianWord('мама', 'oyi', 'mum'),
  house: russianWord('дом', 'uy', 'house'),
  nose: russianWord('нос', 'burun', 'nose'),
  bag: russianWord('сумка', 'sumka', 'bag'),
  water: russianWord('вода', 'suv', 'water'),
  bread: russianWord('хлеб', 'non', 'bread'),

  hi: russianWord('привет', 'salom (do‘stga)', 'hi (to a friend)'),
  hello: russianWord('здравствуйте', 'assalomu alaykum (hurmat bilan)', 'hello (polite)'),
  goodMorning: russianWord('доброе утро', 'xayrli tong', 'good morning'),
  thanks: russianWord('спасибо', 'rahmat', 'thank you'),
  please: russianWord('пожалуйста', 'iltimos, arzimaydi', 'please, you’re welcome'),
  sorry: russianWord('извините', 'kechirasiz', 'excuse me, sorry'),
  bye: russianWord('пока', 'xayr (do‘stga)', 'bye (to a friend)'),
  goodbye: russianWord('до свидания', 'xayr (hurmat bilan)', 'goodbye (polite)'),

  i: russianWord('я', 'men', 'I'),
  you: russianWord('ты', 'sen', 'you (one friend)'),
  he: russianWord('он', 'u (erkak)', 'he'),
  she: russianWord('она', 'u (ayol)', 'she'),
  student: russianWord('студент', 'talaba (yigit)', 'student (male)'),

  one: russianNumber('один', '1'),
  two: russianNumber('два', '2'),
  three: russianNumber('три', '3'),
  four: russianNumber('четыре', '4'),
  five: russianNumber('пять', '5'),
  six: russianNumber('шесть', '6'),
  seven: russianNumber('семь', '7'),
  eight: russianNumber('восемь', '8'),
  nine: russianNumber('девять', '9'),
  ten: russianNumber('десять', '10'),
  twenty: russianNumber('двадцать', '20'),
  hundred: russianNumber('сто', '100'),

  family: russianWord('семья', 'oila', 'family'),
  dad: russianWord('папа', 'dada', 'dad'),
  brother: russianWord('брат', 'aka, uka', 'brother'),
  sister: russianWord('сестра', 'opa, singil', 'sister'),
  grandmother: russianWord('бабушка', 'buvi', 'grandmother'),
  grandfather: russianWord('дедушка', 'bobo', 'grandfather'),

  tea: russianWord('чай', 'choy', 'tea'),
  pilaf: russianWord('плов', 'osh', 'pilaf'),
  milk: russianWord('молоко', 'sut', 'milk'),
  apple: russianWord('яблоко', 'olma', 'apple'),

  today: russianWord('сегодня', 'bugun', 'today'),
  tomorrow: russianWord('завтра', 'ertaga', 'tomorrow'),
  yesterday: russianWord('вчера', 'kecha', 'yesterday'),
  monday: russianWord('понедельник', 'dushanba', 'Monday'),
  friday: russianWord('пятница', 'juma', 'Friday'),
  sunday: russianWord('воскресенье', 'yakshanba', 'Sunday'),

  school: russianWord('школа', 'maktab', 'school'),
  market: russianWord('рынок', 'bozor', 'market'),
  pharmacy: russianWord('аптека', 'dorixona', 'pharmacy'),
  shop: russianWord('магазин', 'do‘kon', 'shop'),
  hospital: russianWord('больница', 'kasalxona', 'hospital'),

  money: russianWord('деньги', 'pul', 'money'),
  price: russianWord('цена', 'narx', 'price'),
  expensive: russianWord('дорого', 'qimmat', 'expensive'),
  cheap: russianWord('дёшево', 'arzon', 'cheap'),

  read: russianWord('читать', 'o‘qimoq (kitob)', 'to read'),
  work: russianWord('работать', 'ishlamoq', 'to work'),
  understand: russianWord('понимать', 'tushunmoq', 'to understand'),
  speak: russianWord('говорить', 'gapirmoq', 'to speak'),

  who: russianWord('кто', 'kim', 'who'),
  what: russianWord('что', 'nima', 'what'),
  where: russianWord('где', 'qayerda', 'where'),
  when: russianWord('когда', 'qachon', 'when'),
  why: russianWord('почему', 'nega', 'why'),
  howMany: russianWord('сколько', 'qancha, nechta', 'how many, how much'),
} satisfies Record<string, VocabEntry>;
