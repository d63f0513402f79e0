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

/** Removes strings and comments, which are translated, so that the rest can be compared. */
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

/**
 * Removes what is translated in a formula: strings, and words with small letters, which are names
 * of sheets. Functions and cell addresses are written in capitals.
 */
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
