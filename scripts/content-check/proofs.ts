/**
 * Answers that the code of an exercise doesn't simply print, by exercise reference. Each program
 * prints the right answer, a line for each part of it. It finds the exercise's `snippet`, the code
 * `spans` of its prompt and the `parts` to choose from, in the language that is checked.
 */
export const proofs: Readonly<Record<string, string>> = {
  'python/3/3': `
import contextlib, io
shown = io.StringIO()
with contextlib.redirect_stdout(shown):
    exec(snippet)
print(len(shown.getvalue().splitlines()))`,
  'python/12/2': 'print(len(eval(spans[0])))',
  'python/14/3': 'print(eval(spans[0])[0])',
  'python/14/5': 'words = parts; print(*eval(spans[0]), sep="\\n")',
};
