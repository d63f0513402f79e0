/*
 * Builds a set of Chinese words, each stored under a short English key with its characters, its
 * pinyin and its meanings in Russian, Uzbek and English, in that order. Each entry goes through
 * the imported builder, aliased to word, either directly or through a small helper for numerals,
 * whose meaning reads the same in all three languages. The table is built once, when the module
 * loads, and code elsewhere picks entries by key.
 */
import { type VocabEntry, makeVocabEntry as word } from '../../app/content/kit';

/** Numbers are written in digits, whatever the language. */
function sameMeaningEntry(text: string, note: string, meaning: string): VocabEntry {
  // The one meaning fills the Russian, Uzbek and English positions alike, so
  // sameMeaningEntry('十五', 'shíwǔ', '15') becomes word('十五', 'shíwǔ', '15', '15', '15'). Use it
  // only where the three texts are identical; a word that differs in even one language needs a
  // direct call to word.
  return word(text, note, meaning, meaning, meaning);
}

/**
 * The arguments are told apart by position alone, and all of them are strings, so a Russian and an
 * Uzbek meaning in swapped places still look like valid code. The object has no type annotation,
 * which lets TypeScript infer the exact keys: a misspelled key fails to compile where it is used,
 * and renaming one means changing its users too. Pinyin follows the spoken tone, not the
 * dictionary tone of each character: 一 alone is yī, but 一百 is yìbǎi, and 不客气 starts with bú. A
 * syllable without a mark has the neutral tone, as in xièxie. The first four entries are one
 * syllable in tones one to four: tāng, táng, tǎng, tàng.
 */
export const chineseVocabulary = {
  soup: word('汤', 'tāng', 'суп', 'sho‘rva', 'soup'),
  sugar: word('糖', 'táng', 'сахар', 'shakar', 'sugar'),
  lie: word('躺', 'tǎng', 'лежать', 'yotmoq', 'to lie down'),
  hot: word('烫', 'tàng', 'горячий', 'qaynoq', 'very hot'),

  thanks: word('谢谢', 'xièxie', 'спасибо', 'rahmat', 'thank you'),
  hello: word('你好', 'nǐ hǎo', 'здравствуй', 'salom', 'hello'),
  welcome: word('不客气', 'bú kèqi', 'не за что', 'arzimaydi', 'you’re welcome'),
  sorry: word('对不起', 'duìbuqǐ', 'извини', 'kechirasiz', 'sorry'),
  goodbye: word('再见', 'zàijiàn', 'до свидания', 'xayr', 'goodbye'),
  noMatter: word('没关系', 'méi guānxi', 'ничего страшного', 'hechqisi yo‘q', 'that’s all right'),

  i: word('我', 'wǒ', 'я', 'men', 'I'),
  you: word('你', 'nǐ', 'ты', 'sen', 'you'),
  he: word('他', 'tā', 'он', 'u', 'he'),
  name: word('名字', 'míngzi', 'имя', 'ism', 'name'),
  teacher: word('老师', 'lǎoshī', 'учитель', 'o‘qituvchi', 'teacher'),
  student: word('学生', 'xuésheng', 'ученик', 'o‘quvchi', 'student'),

  one: sameMeaningEntry('一', 'yī', '1'),
  two: sameMeaningEntry('二', 'èr', '2'),
  three: sameMeaningEntry('三', 'sān', '3'),
  four: sameMeaningEntry('四', 'sì', '4'),
  five: sameMeaningEntry('五', 'wǔ', '5'),
  six: sameMeaningEntry('六', 'liù', '6'),
  seven: sameMeaningEntry('七', 'qī', '7'),
  eight: sameMeaningEntry('八', 'bā', '8'),
  nine: sameMeaningEntry('九', 'jiǔ', '9'),
  ten: sameMeaningEntry('十', 'shí', '10'),

  dad: word('爸爸', 'bàba', 'папа', 'dada', 'dad'),
  mum: word('妈妈', 'māma', 'мама', 'oyi', 'mum'),
  olderBrother: word('哥哥', 'gēge', 'старший брат', 'aka', 'older brother'),
  olderSister: word('姐姐', 'jiějie', 'старшая сестра', 'opa', 'older sister'),
  youngerBrother: word('弟弟', 'dìdi', 'младший брат', 'uka', 'younger brother'),
  youngerSister: word('妹妹', 'mèimei', 'младшая сестра', 'singil', 'younger sister'),

  tea: word('茶', 'chá', 'чай', 'choy', 'tea'),
  water: word('水', 'shuǐ', 'вода', 'suv', 'water'),
  rice: word('米饭', 'mǐfàn', 'рис', 'guruch', 'rice'),
  apple: word('苹果', 'píngguǒ', 'яблоко', 'olma', 'apple'),

  today: word('今天', 'jīntiān', 'сегодня', 'bugun', 'today'),
  tomorrow: word('明天', 'míngtiān', 'завтра', 'ertaga', 'tomorrow'),
  yesterday: word('昨天', 'zuótiān', 'вчера', 'kecha', 'yesterday'),
  now: word('现在', 'xiànzài', 'сейчас', 'hozir', 'now'),

  mountain: word('山', 'shān', 'гора', 'tog‘', 'mountain'),
  person: word('人', 'rén', 'человек', 'odam', 'person'),
  fire: word('火', 'huǒ', 'огонь', 'olov', 'fire'),
  door: word('门', 'mén', 'дверь', 'eshik', 'door'),
  fish: word('鱼', 'yú', 'рыба', 'baliq', 'fish'),
  horse: word('马', 'mǎ', 'лошадь', 'ot', 'horse'),

  look: word('看', 'kàn', 'смотреть', 'ko‘rmoq', 'to watch'),
  listen: word('听', 'tīng', 'слушать', 'tinglamoq', 'to listen'),
  like: word('喜欢', 'xǐhuan', 'любить', 'yoqtirmoq', 'to like'),
  learn: word('学', 'xué', 'изучать', 'o‘rganmoq', 'to learn'),

  book: word('书', 'shū', 'книга', 'kitob', 'book'),
  phone: word('手机', 'shǒujī', 'телефон', 'telefon', 'phone'),
  cat: word('猫', 'māo', 'кошка', 'mushuk', 'cat'),
  dog: word('狗', 'gǒu', 'собака', 'it', 'dog'),
  friend: word('朋友', 'péngyou', 'друг', 'do‘st', 'friend'),

  money: word('钱', 'qián', 'деньги', 'pul', 'money'),
  expensive: word('贵', 'guì', 'дорогой', 'qimmat', 'expensive'),
  cheap: word('便宜', 'piányi', 'дешёвый', 'arzon', 'cheap'),
  buy: word('买', 'mǎi', 'покупать', 'sotib olmoq', 'to buy'),
  fifteen: sameMeaningEntry('十五', 'shíwǔ', '15'),
  twenty: sameMeaningEntry('二十', 'èrshí', '20'),
  hundred: sameMeaningEntry('一百', 'yìbǎi', '100'),

  home: word('家', 'jiā', 'дом', 'uy', 'home'),
  left: word('左边', 'zuǒbian', 'слева', 'chapda', 'on the left'),
  right: word('右边', 'yòubian', 'справа', 'o‘ngda', 'on the right'),
  where: word('哪儿', 'nǎr', 'где', 'qayerda', 'where'),
};
