import { expect, test } from 'vitest';
import { type ContentLocale, makeChoice, makeInput } from '../../app/content/dsl';
import { referenceFaults } from './stands-alone';

const gone = 'is not there when the exercise comes back';

test.each<[ContentLocale, string, string | undefined]>([
  ['ru', 'Что делает пример выше?', `«пример выше» ${gone}`],
  ['ru', 'Вспомни правило из теории.', `«из теории» ${gone}`],
  ['ru', 'В теории вероятностей сумма равна единице.', undefined],
  ['uz', 'Darsdagi misol nimani chiqaradi?', `«Darsdagi misol» ${gone}`],
  ['uz', 'Yuqoridagi kodda nechta qator bor?', `«Yuqoridagi kodda» ${gone}`],
  ['uz', 'Tepadagi burchak 40° ga teng.', undefined],
  ['en', 'Use the rule from the lesson.', `«from the lesson» ${gone}`],
  ['en', 'In the theory of games both may win.', undefined],
  ['en', 'Which of the previous questions was right?', undefined],
  ['en', 'What does this code print?', '«this code», but the exercise has none'],
  ['en', 'What does the call len("a") in this code give?', undefined],
])('what a prompt may point at (%s: %s)', (locale, prompt, fault) => {
  expect(referenceFaults(makeInput(prompt, ['a'], ''), locale)).toEqual(
    fault ? [`prompt: ${fault}`] : [],
  );
});

test('an explanation must not count the shuffled options', () => {
  const exercise = makeChoice('', ['a', 'b'], 0, 'Первый вариант верен.');
  expect(referenceFaults(exercise, 'ru')).toEqual([
    'explanation: «Первый вариант» means nothing, as the options are shuffled',
  ]);
});
