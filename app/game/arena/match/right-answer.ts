/** The right answer as text. For "true or false", a cross alone would mean "wrong". */
export function rightAnswer(
  t: (key: 'ex.tfTrue' | 'ex.tfFalse') => string,
  correct: string,
): string {
  if (correct === '✓') return `✓ ${t('ex.tfTrue')}`;
  if (correct === '✗') return `✗ ${t('ex.tfFalse')}`;
  return correct;
}
