import type { CodeLang } from '../../app/content/dsl';

const strings = String.raw`([fFrRbB]{0,2})(["'])(?:\\.|(?!\2).)*\2`;

const comments: Partial<Record<CodeLang, string>> = {
  python: '#.*',
  bash: '#.*',
  js: '//.*',
  sql: '--.*',
  css: String.raw`/\*[^]*?\*/`,
  // The text between two tags is translated too.
  html: '<!--[^]*?-->|(?<=>)[^<>]+(?=<)',
};

/** What is left of code when its translated texts are taken out: the strings and the comments. */
export function codeSkeleton(code: string, lang: CodeLang): string {
  const comment = comments[lang];
  if (!comment) return code;
  return code
    .replace(new RegExp(`${strings}|${comment}`, 'g'), (found, prefix = '', quote = '') => {
      const values = /f/i.test(prefix) ? (found.match(/\{[^}]*\}/g) ?? []) : [];
      return prefix + quote + values.join('') + quote;
    })
    .replace(/[ \t]+$/gm, '');
}

/** Functions and addresses stand in capitals; the texts and the names of sheets are translated. */
export function formulaSkeleton(formula: string): string {
  return formula.replace(/"[^"]*"/g, '""').replace(/\p{L}*\p{Ll}\p{L}*/gu, '');
}

export function codeSpans(text: string): string[] {
  return [...text.matchAll(/`([^`]+)`/g)].map(([, code = '']) => code);
}

/** The numbers of a text; 1 000, 1,000 and 1000 are the same one, as are 2,5 and 2.5. */
export function figuresOf(text: string): string[] {
  const numbers = text.match(/\d+(?:[.,]\d+|[ \u00a0\u202f]\d{3}(?!\d))*/g) ?? [];
  return numbers.map((number) => number.replace(/\D/g, ''));
}
