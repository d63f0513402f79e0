import type { ContentLocale } from '../../app/content/dsl';
import { catalogEntry } from '../../app/core/catalog/catalog';
import { type Edition, findingIn } from './edition';
import type { Finding } from './finding';
import { type CourseText, textsOf } from './texts';

type LanguageText = Pick<CourseText, 'name' | 'kind' | 'lang' | 'text'>;

/** Checks the letters, apostrophes, quotation marks and markup of every text. */
export function checkLanguage(edition: Edition): Finding[] {
  const teachesRussian = catalogEntry(edition.id)?.track === 'russian';
  return textsOf(edition).flatMap((text) =>
    languageFaults(text, edition.locale, teachesRussian).map((fault) =>
      findingIn(edition, text.place, `${text.name}: ${fault}`),
    ),
  );
}

export function languageFaults(
  text: LanguageText,
  locale: ContentLocale,
  teachesRussian = false,
): string[] {
  return [
    ...(locale === 'ru' ? russianScriptFaults(text) : []),
    ...(locale !== 'ru' && !teachesRussian ? cyrillicFaults(text) : []),
    ...apostropheFaults(text, locale),
    ...quoteFaults(text, locale, teachesRussian),
    ...markupFaults(text),
  ];
}

function russianScriptFaults({ kind, text }: LanguageText): string[] {
  const words = text.replace(/\\[a-z]/g, ' ').match(/[\p{L}\d]+/gu) ?? [];
  const mixed = words.filter(
    (word) => /\p{Script=Cyrillic}/u.test(word) && /\p{Script=Latin}/u.test(word),
  );
  // A text without a word in small letters may be just a name: `JSON`.
  const foreign =
    kind === 'prose' && !/\p{Script=Cyrillic}/u.test(text) && /(?<!\p{L})\p{Ll}/u.test(text);
  return [
    ...mixed.map((word) => `Cyrillic and Latin letters in one word, «${word}»`),
    ...(foreign ? [`no Russian in «${text}»`] : []),
  ];
}

/** Excel's Russian names for functions and errors, which its course shows in every language. */
const russianFormulas =
  /(?<!\p{L})(?:СУММ|СРЗНАЧ|МИН|МАКС|СЧЁТ|СУММЕСЛИМН|СЧЁТЕСЛИМН|ИНДЕКС|ПОИСКПОЗ)(?!\p{L})|#(?:Н\/Д|ССЫЛКА!|ИМЯ\?|ДЕЛ\/0!)/gu;

function cyrillicFaults({ text }: LanguageText): string[] {
  const words = text.replace(russianFormulas, '').match(/\p{Script=Cyrillic}+/gu) ?? [];
  return words.map((word) => `Cyrillic letters, «${word}»`);
}

/** Uzbek has two signs: ‘ belongs to the letters o‘ and g‘, ’ stands everywhere else. */
function apostropheFaults({ kind, text }: LanguageText, locale: ContentLocale): string[] {
  if (kind === 'code' && locale !== 'uz') return [];
  return [...text.matchAll(/(\p{L}+)(['’‘ʻʼ´])(\p{L}+)/gu)].flatMap(
    ([word, before = '', sign = '', after = '']) => {
      const stringPrefix = sign === "'" && /^[frb]{1,2}$/i.test(before);
      // Uzbek endings follow names and abbreviations after an apostrophe: Django’da, SEO’da.
      const nameWithEnding =
        /^\p{Lu}(\p{L}{4}|\p{Lu}+$)/u.test(before) && /^(da|ga|ni|lar)/.test(after);
      const letter = /[og]$/i.test(before);
      const right = letter ? '‘' : '’';
      const english = after === 'clock';
      const either = letter && sign === '’' && (locale !== 'uz' || nameWithEnding || english);
      return sign === right || either || stringPrefix
        ? []
        : [`the apostrophe of «${word}» should be ${right}`];
    },
  );
}

/** Strings of spreadsheet formulas, as in `=IF(A1>2,"yes","no")`, also alone as an option. */
const stringsOfFormulas = /(?<=^|[`=<>&(,;{])"[^"]*"(?=$|[`&),;}])/g;

function quoteFaults({ kind, lang, text }: LanguageText, locale: ContentLocale, russian: boolean) {
  if (kind === 'code') return [];
  // Where a lesson shows code, straight quotation marks are those of a string.
  let wrong = lang === 'text' ? '"' : '';
  // An option may be a sentence in the taught language, with that language's marks.
  if (kind === 'prose') wrong += locale !== 'en' ? '„“”' : russian ? '„' : '„«»';
  const right = locale === 'en' ? '“ and ”' : '« and »';
  const words = text.replace(/`[^`]+`/g, '').replace(stringsOfFormulas, '');
  return [...new Set(words)]
    .filter((sign) => wrong.includes(sign))
    .map((sign) => `the quotation mark ${sign} should be ${right}`);
}

/** Only prompts and paragraphs render `code` and **bold**. Elsewhere learners see the signs. */
function markupFaults({ name, kind, lang, text }: LanguageText): string[] {
  if (kind === 'code') return [];
  const marked = name === 'prompt' || name.includes('paragraph');
  const backticks = text.split('`').length - 1;
  const plain = text.replace(/`[^`]+`/g, '');
  const bold = /\*\*[^*]+\*\*/;
  if (!marked) {
    return backticks > 0 || bold.test(plain) ? ['shows ` or ** as they are, without effect'] : [];
  }
  const faults: string[] = [];
  if (backticks % 2 === 1) faults.push('a backtick without its partner');
  if (text.includes('``')) faults.push('an empty code span');
  // Where a lesson shows code, a single ** is an operator.
  const rest = plain.replace(new RegExp(bold, 'g'), '');
  if (lang === 'text' && rest.includes('**')) faults.push('a ** without its partner');
  return faults;
}
