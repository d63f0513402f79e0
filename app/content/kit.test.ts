import { expect, test } from 'vitest';
import { languageKit, makeVocabEntry, stripDiacritics, type Triple } from './kit';

const hello = makeVocabEntry('你好', 'nǐ hǎo', 'привет', 'salom', 'hello');
const thanks = makeVocabEntry('谢谢', '', 'спасибо', 'rahmat', 'thanks');
const tip: Triple = ['совет', 'maslahat', 'tip'];
const kit = languageKit('uz', 'zh-CN');

test('exercises speak to the learner in the language of the kit', () => {
  expect(kit.whatMeans(hello, [thanks], tip)).toEqual({
    type: 'choice',
    prompt: '«你好» nimani anglatadi?',
    options: ['salom', 'rahmat'],
    answer: 0,
    explanation: 'maslahat',
    say: '你好',
    sayLang: 'zh-CN',
  });
  expect(kit.match([hello, thanks], tip)).toMatchObject({
    pairs: [
      ['你好 · nǐ hǎo', 'salom'],
      ['谢谢', 'rahmat'],
    ],
    sayLeft: true,
  });
  expect(kit.listen(hello, [thanks], tip)).toMatchObject({
    say: '你好',
    options: ['salom', 'rahmat'],
  });
  expect(kit.listenWord(hello, [thanks], tip)).toMatchObject({ options: ['你好', '谢谢'] });
  const phrase: Triple = ['ру', 'o‘z (你 bilan boshla)', 'en'];
  expect(kit.build(phrase, ['你', '好'], ['吗'], '你好', tip)).toMatchObject({
    prompt: '«o‘z» iborasini yig‘ (你 bilan boshla).',
    distractors: ['吗'],
    say: '你好',
  });
});

test('a word that would give the answer away is spoken afterwards', () => {
  expect(kit.howSay(hello, [thanks], tip)).toMatchObject({ say: '你好', sayAfter: true });
  expect(kit.whatMeans(hello, [thanks], tip)).not.toHaveProperty('sayAfter');
});

test('an empty note is left out', () => {
  expect(thanks).not.toHaveProperty('note');
});

test('pinyin compares without its tone marks', () => {
  expect(stripDiacritics('nǐ hǎo, lǜ')).toBe('ni hao, lu');
});
