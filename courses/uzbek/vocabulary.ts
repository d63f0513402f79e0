import { makeVocabEntry, type VocabEntry } from '../../app/content/kit';

/** The course isn't offered in Uzbek, so the Uzbek translation, the word itself, is never shown. */
function word(text: string, ru: string, en: string): VocabEntry {
  return makeVocabEntry(text, undefined, ru, text, en);
}

/** Numbers are written in digits, whatever the language. */
function number(text: string, digits: string): VocabEntry {
  return word(text, digits, digits);
}

export const uzbekVocabulary = {
  tea: word('choy', 'чай', 'tea'),
  city: word('shahar', 'город', 'city'),
  garden: word('bog‘', 'сад', 'garden'),
  room: word('xona', 'комната', 'room'),
  snow: word('qor', 'снег', 'snow'),
  tenInWords: word('o‘n', 'десять', 'ten'),

  hi: word('Salom', 'привет', 'hi'),
  hello: word('Assalomu alaykum', 'здравствуйте', 'hello (polite)'),
  goodbye: word('Xayr', 'пока', 'goodbye'),
  seeYou: word('Ko‘rishguncha', 'до встречи', 'see you'),
  thanks: word('Rahmat', 'спасибо', 'thank you'),
  welcome: word('Arzimaydi', 'не за что', 'you’re welcome'),
  sorry: word('Kechirasiz', 'извините', 'excuse me'),
  please: word('Iltimos', 'пожалуйста (в просьбе)', 'please'),

  i: word('men', 'я', 'I'),
  you: word('sen', 'ты', 'you (to a friend)'),
  heOrShe: word('u', 'он, она', 'he, she'),
  we: word('biz', 'мы', 'we'),
  youPolite: word('siz', 'вы', 'you (polite or several)'),
  they: word('ular', 'они', 'they'),

  one: number('bir', '1'),
  two: number('ikki', '2'),
  three: number('uch', '3'),
  four: number('to‘rt', '4'),
  five: number('besh', '5'),
  six: number('olti', '6'),
  seven: number('yetti', '7'),
  eight: number('sakkiz', '8'),
  nine: number('to‘qqiz', '9'),
  ten: number('o‘n', '10'),
  twenty: number('yigirma', '20'),
  hundred: number('yuz', '100'),

  father: word('ota', 'отец', 'father'),
  mother: word('ona', 'мать', 'mother'),
  olderBrother: word('aka', 'старший брат', 'older brother'),
  youngerBrother: word('uka', 'младший брат', 'younger brother'),
  olderSister: word('opa', 'старшая сестра', 'older sister'),
  youngerSister: word('singil', 'младшая сестра', 'younger sister'),
  grandmother: word('buvi', 'бабушка', 'grandmother'),
  grandfather: word('bobo', 'дедушка', 'grandfather'),

  bread: word('non', 'хлеб', 'bread'),
  water: word('suv', 'вода', 'water'),
  milk: word('sut', 'молоко', 'milk'),
  pilaf: word('osh', 'плов', 'pilaf'),
  apple: word('olma', 'яблоко', 'apple'),

  yesterday: word('kecha', 'вчера', 'yesterday'),
  today: word('bugun', 'сегодня', 'today'),
  tomorrow: word('ertaga', 'завтра', 'tomorrow'),
  monday: word('dushanba', 'понедельник', 'Monday'),
  friday: word('juma', 'пятница', 'Friday'),
  sunday: word('yakshanba', 'воскресенье', 'Sunday'),

  market: word('bozor', 'рынок', 'market'),
  shop: word('do‘kon', 'магазин', 'shop'),
  pharmacy: word('dorixona', 'аптека', 'pharmacy'),
  hotel: word('mehmonxona', 'гостиница', 'hotel'),
  stop: word('bekat', 'остановка', 'bus stop'),

  expensive: word('qimmat', 'дорого', 'expensive'),
  cheap: word('arzon', 'дёшево', 'cheap'),
  price: word('narx', 'цена', 'price'),
  money: word('pul', 'деньги', 'money'),
  thousand: word('ming', 'тысяча', 'thousand'),

  work: word('ishlayman', 'я работаю', 'I work'),
  live: word('yashayman', 'я живу', 'I live'),
  write: word('yozaman', 'я пишу', 'I write'),
  read: word('o‘qiyman', 'я читаю', 'I read'),
  sleep: word('uxlayman', 'я сплю', 'I sleep'),

  who: word('kim', 'кто', 'who'),
  what: word('nima', 'что', 'what'),
  where: word('qayerda', 'где', 'where'),
  when: word('qachon', 'когда', 'when'),
  why: word('nega', 'почему', 'why'),
  howMuch: word('qancha', 'сколько', 'how much'),
};
