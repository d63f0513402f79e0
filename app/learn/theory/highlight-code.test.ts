import { expect, test } from 'vitest';
import { highlightCode } from './highlight-code';

test('a language that nobody knows is coloured like any other code', () => {
  const code = '# note\nreturn f(1)';
  expect(highlightCode(code, 'constructor')).toEqual(highlightCode(code, 'unknown'));
  expect(highlightCode(code, 'constructor')).toContainEqual({ cls: 'tk-k', text: 'return' });
});
