/** Whether the texts are code or its output, such as `int("5")` and `12000`, and not sentences. */
export function looksLikeCode(texts: string[]): boolean {
  // Texts in quotes and arguments of functions are removed: they may be any words.
  const bare = texts.map((text) =>
    text.replace(/"[^"]*"|'[^']*'/g, '""').replace(/([a-z]\w*)\([^()]*\)/gi, '$1()'),
  );
  return (
    bare.some((text) => /[\d"=()[\]{}<>_*]/.test(text)) &&
    bare.every((text) => !/\p{Script=Cyrillic}|(?:\p{L}{2,}[,.!?]?|\d) \p{L}{2,}|[‘’]/u.test(text))
  );
}

/** Git commands are code in every course, though they read like words. */
export function areCommands(texts: string[]): boolean {
  return texts.every((text) => text.startsWith('git '));
}
