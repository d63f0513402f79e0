import { expect, test } from 'vitest';
import { makeTrueFalse } from '../../app/content/dsl';
import { editionWith } from './fixture';
import { checkPinyin, pinyinFault } from './pinyin';

test.each([
  ['你好', 'nǐ hǎo'],
  ['不是', 'bú shì'],
  ['一起', 'yìqǐ'],
  ['一月', 'yī yuè'],
  ['朋友', 'péngyou'],
  ['听不懂', 'tīng bu dǒng'],
  ['听得见', 'tīng de jiàn'],
  ['哪儿', 'nǎr'],
  ['女儿', 'nǚ’ér'],
  ['还', 'huán'],
  ['马马虎虎', 'mǎ mǎ hū hū'],
  ['单先生在北京。', 'Shàn xiānsheng zài Běijīng.'],
  ['我叫 Lola', 'wǒ jiào Lola'],
])('right: %s %s', (text, note) => {
  expect(pinyinFault(text, note)).toBeUndefined();
});

test.each([
  ['你好', 'ní hǎo'],
  ['你好', 'nǐ hao'],
  ['不是', 'bù shì'],
  ['一起', 'yīqǐ'],
  ['女儿', 'nǔ’ér'],
  ['银行', 'yínxíng'],
  ['你好', 'nǐ'],
])('wrong: %s %s', (text, note) => {
  expect(pinyinFault(text, note)).toContain(`not «${note}»`);
});

test('pinyin is found in vocabulary lines and in texts', () => {
  const statement = 'Say **谢谢** (xiéxie), 茶 (tea) or 你好 (nǐ hǎo).';
  const edition = editionWith('en', [makeTrueFalse(statement, true, '')]);
  const [lesson] = edition.course.units[0]?.lessons ?? [];
  if (lesson) lesson.example = '妈妈 · māmā — mum';
  expect(checkPinyin(edition).map(({ text }) => text)).toEqual([
    'the pinyin of «妈妈» is «mā ma», not «māmā»',
    'the pinyin of «谢谢» is «xiè xiè», not «xiéxie»',
  ]);
});
