/** What was right, to be read: a cross alone would say "wrong". */
export function rightAnswer(
  t: (key: 'ex.tfTrue' | 'ex.tfFalse') => string,
  correct: string,
): string {
  if (correct === '✓') return `✓ ${t('ex.tfTrue')}`;
  if (correct === '✗') return `✗ ${t('ex.tfFalse')}`;
  return correct;
}
