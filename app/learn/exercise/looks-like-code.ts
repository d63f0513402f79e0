/** Whether all texts are code or its output, such as `int("5")` and `12000`, and none a sentence. */
export function looksLikeCode(texts: string[]): boolean {
  // What stands in quotes, or is handed to a function, may be any words.
  const bare = texts.map((text) =>
    text.replace(/"[^"]*"|'[^']*'/g, '""').replace(/([a-z]\w*)\([^()]*\)/gi, '$1()'),
  );
  return (
    bare.some((text) => /[\d"=()[\]{}<>_*]/.test(text)) &&
    bare.every((text) => !/\p{Script=Cyrillic}|(?:\p{L}{2,}[,.!?]?|\d) \p{L}{2,}|[‘’]/u.test(text))
  );
}

/** Commands for a terminal: code in every lesson, though they may read as words. */
export function areCommands(texts: string[]): boolean {
  return texts.every((text) => text.startsWith('git '));
}
