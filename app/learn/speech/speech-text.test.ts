import { expect, test } from 'vitest';
import { audioKey, isSpeakable, parseVocabLine, prepareSpeechText } from './speech-text';

test.each([
  ['marks and emoji go, digits stay', '**Hi** `x` 👍🏽 7️ ⭐', 'en-US', undefined, 'Hi x 7'],
  ['signs are read as words', '50% & more', 'en-US', undefined, '50 percent and more'],
  ['pinyin is not read', '你好 (nǐ hǎo)，再见（zàijiàn） · hi', 'zh-CN', undefined, '你好 ，再见'],
  ['Uzbek signs', "Ma'no, o'zbek, G‘ijduvon", 'uz-UZ', undefined, 'Maʼno, oʻzbek, Gʻijduvon'],
  [
    'Uzbek for a Turkish voice',
    'O‘zbekiston choy xalq sheʼr',
    'uz',
    'tr',
    'özbekiston çoy halk şer',
  ],
  ['Uzbek for a Russian voice', 'Yo‘l shahar yoshlar juda', 'uz', 'ru', 'йул шахар ёшлар джуда'],
] as const)('%s', (_, text, lang, via, spoken) => {
  expect(prepareSpeechText(text, lang, via)).toBe(spoken);
});

test('a recording has the name that its maker gives it', () => {
  expect(audioKey('en-US', 'A & B')).toBe('en/1a3a1734e36d1b');
});

test('only texts with letters or digits can be spoken', () => {
  expect(['да', '7', '你好', '', '🎉 … !'].map(isSpeakable)).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
});

test.each([
  ['A: 你好 · nǐ hǎo — hello', { text: '你好', note: 'nǐ hǎo', meaning: 'hello' }],
  ['went — пошёл – поехал', { text: 'went', meaning: 'пошёл – поехал' }],
  ['well-known', { text: 'well-known' }],
  ['2 + 2 = 4', { text: '2 + 2 = 4', plain: true }],
  ['B:', { text: 'B:', plain: true }],
])('the vocabulary line %s', (line, parts) => {
  expect(parseVocabLine(line)).toEqual(parts);
});
