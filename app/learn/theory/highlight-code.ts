const keywords = {
  python:
    'def return if elif else for while in import from as class try except finally with and or not True False None lambda pass break continue raise is print len range self',
  js: 'const let var function return if else for while of in new class async await try catch true false null undefined import export from document console fetch this',
  sql: 'SELECT FROM WHERE GROUP BY ORDER JOIN LEFT INNER ON AS AND OR COUNT SUM AVG LIMIT HAVING DESC ASC DISTINCT NOT NULL IN LIKE',
  bash: 'git npm cd ls pip install',
};

export const codeKeywords: Record<string, ReadonlySet<string>> = Object.fromEntries(
  Object.entries(keywords).map(([lang, words]) => [lang, new Set(words.split(' '))]),
);

/** Keyword, string, number, comment, function name, attribute. */
export type TokenClass = 'tk-k' | 'tk-s' | 'tk-n' | 'tk-c' | 'tk-f' | 'tk-a';

export type CodePiece = string | { cls: TokenClass; text: string };

/** `classes` follow the order of the pattern's groups: the group that matched decides the class. */
interface Grammar {
  pattern: RegExp;
  classes: TokenClass[];
}

const html: Grammar = {
  pattern: /(<!--[\s\S]*?-->)|(<\/?[a-z][\w-]*)|(\s[a-z-]+(?==))|("[^"]*"|'[^']*')|(\/?>)/gi,
  classes: ['tk-c', 'tk-k', 'tk-a', 'tk-s', 'tk-k'],
};

const css: Grammar = {
  pattern:
    /(\/\*[\s\S]*?\*\/)|([.#]?[a-z][\w-]*(?=\s*\{))|([a-z-]+(?=\s*:))|(#[\da-f]{3,8}|\d+(?:\.\d+)?(?:px|fr|%|rem|em)?)|("[^"]*")/gi,
  classes: ['tk-c', 'tk-k', 'tk-a', 'tk-n', 'tk-s'],
};

// The last alternative takes tokens such as `2px`, so that no number or word is found in them.
const code: Grammar = {
  pattern:
    /((?:#|\/\/|--).*)|(f?"(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\\n])*'|`[^`]*`)|(\d+(?:\.\d+)?(?![\p{L}\d_]))|([\p{L}_][\p{L}\d_]*)|[\p{L}\d_]+/gu,
  classes: ['tk-c', 'tk-s', 'tk-n'],
};

/** Signs that begin a comment elsewhere, but not in this language: `//` divides in Python. */
const noComment: Record<string, string[]> = {
  sql: ['#'],
  python: ['//', '--'],
  bash: ['//', '--'],
};

/** Cuts code into coloured and plain pieces. Joined, they are the code again. */
export function highlightCode(source: string, lang = 'text'): CodePiece[] {
  if (lang === 'text') return [source];
  const language = lang === 'javascript' ? 'js' : lang;
  const grammar = language === 'html' ? html : language === 'css' ? css : code;
  const pieces: CodePiece[] = [];
  let end = 0;
  for (const match of source.matchAll(grammar.pattern)) {
    const [text, ...groups] = match;
    const group = groups.findIndex((taken) => taken !== undefined);
    const after = match.index + text.length;
    const cls =
      grammar === code && (group === 0 || group === 3)
        ? classInCode(text, language, source[after] === '(')
        : grammar.classes[group];
    if (!cls) continue;
    if (match.index > end) pieces.push(source.slice(end, match.index));
    pieces.push({ cls, text });
    end = after;
  }
  if (end < source.length) pieces.push(source.slice(end));
  return pieces;
}

/** The class of a comment or a word; undefined for plain text. */
function classInCode(text: string, lang: string, isCalled: boolean): TokenClass | undefined {
  // `Object.hasOwn`, because an author may call a language `constructor`.
  if (/^(#|\/\/|--)/.test(text)) {
    const plain = Object.hasOwn(noComment, lang) ? noComment[lang]! : ['--'];
    return plain.some((sign) => text.startsWith(sign)) ? undefined : 'tk-c';
  }
  const words = codeKeywords[Object.hasOwn(codeKeywords, lang) ? lang : 'js']!;
  if (words.has(text) || (lang === 'sql' && words.has(text.toUpperCase()))) return 'tk-k';
  return isCalled ? 'tk-f' : undefined;
}
