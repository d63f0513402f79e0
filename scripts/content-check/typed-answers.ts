import type { ContentLocale, InputExercise } from '../../app/content/dsl';
import { groupDigits } from '../../app/core/engine/numbers';

type Form = (answer: string, locale: ContentLocale) => string[];

/** The list of accepted answers that follows from the first one. */
const forms: Record<string, Form> = {
  n: (n) => [n],
  pct2: (n) => [n, `${n}%`],
  pct3: (n) => [n, `${n}%`, `${n} %`],
  dec2: (n) => [n, comma(n)],
  dec4: (n) => [n, comma(n), `${n}%`, `${comma(n)}%`],
  usd: (n) => [n, `${n} $`],
  grpS: (n) => [n, groupDigits(n, ' ')],
  grpL: (n, locale) => [n, groupDigits(n, locale === 'en' ? ',' : ' ')],
};

function comma(decimal: string): string {
  return decimal.replace('.', ',');
}

/** `text3` is a list of three texts, every other form a number in one or more spellings. */
export function typedAnswerFault(
  form: string,
  { answers }: Pick<InputExercise, 'answers'>,
  { locale }: { locale: ContentLocale },
): string | undefined {
  if (form.startsWith('text')) {
    const wanted = Number(form.slice(4));
    if (answers.length === wanted) return undefined;
    return `${answers.length} accepted answers, should be ${wanted}`;
  }
  const [first = ''] = answers;
  if (!/^-?\d+(\.\d+)?$/.test(first)) return `the first accepted answer «${first}» is no number`;
  const wanted = forms[form]?.(first, locale) ?? [];
  if (wanted.join('|') === answers.join('|')) return undefined;
  return `accepts ${answers.join(' | ')}, should accept ${wanted.join(' | ')}`;
}
