/**
 * Answers that the code of a course's exercises doesn't simply print, by lesson and exercise, counted
 * from 0. A proof works out the right answer, a line for each part of it, from the texts of the
 * exercise in the language that is checked. It is a Python program, which prints the answer and finds
 * the texts as names, or a function, which gives the answer and may run other code (`run-code.ts`):
 *
 *     '4/3': ({ snippet }) => js(snippet),
 *     '5/2': filling((code) => page('<p id="a"></p>', `${code}; console.log(a.textContent)`), '7'),
 *     '6/1': filling((query) => sql('CREATE TABLE …; INSERT INTO …', query), 'Lola|3'),
 *     '7/4': filling((command) => shell(`${command}\ngit branch --show-current`), 'menu'),
 *     '8/0': ({ spans: [text = ''] }) => formula('Lola | 80\nTemur | 20', text),
 *
 * A lesson's number alone (`'4'`) is the proof of its example, which is the `snippet`: the proof gives
 * what the example shows, in the order of the results that its comments promise. A comment promises
 * one if it is a value (`// 12`, `-- 'Lola'`), or anything behind an arrow (`=A1*2 → 12`).
 */
export type Proofs = Readonly<Record<string, Proof>>;

type Answer = string | boolean;

export type Proof = string | ((texts: ProofTexts) => Answer | Promise<Answer>);

export interface ProofTexts {
  snippet: string;
  /** The sentence of a gap; `___` alone in other exercises. */
  text: string;
  prompt: string;
  /** The code between backticks in the prompt, and its numbers. */
  spans: string[];
  figures: number[];
  /** What is to be matched or sorted. */
  given: string[];
  /** What there is to choose from, in no telling order. */
  parts: string[];
}

/** Fills every option into the sentence, or takes it by itself, and gives those that show this. */
export function filling(
  run: (filled: string) => string | Promise<string>,
  shown: string | ((result: string) => boolean),
): Proof {
  const fits = typeof shown === 'string' ? (result: string) => result === shown : shown;
  return async ({ text, parts }) => {
    const right = await Promise.all(
      parts.map(async (part) => {
        try {
          return fits(await run(text.replace('___', () => part)));
        } catch {
          return false; // It doesn't run at all.
        }
      }),
    );
    return parts.filter((_, i) => right[i]).join('\n');
  };
}

/**
 * The same for Python: prints the options after which the condition holds. `shown` has what was printed, `error` the name of what went wrong.
 */
export function fitting(setup: string, condition: string): string {
  return `
for part in parts:
    shown = []
    filled = text.replace("___", part)
    scope = {"shown": shown, "print": shown.append, "input": lambda: "12", "filled": filled, "error": None}
    exec(${JSON.stringify(setup)}, scope)
    try:
        exec(filled, scope)
    except BaseException as problem:
        scope["error"] = type(problem).__name__
    try:
        if eval(${JSON.stringify(condition)}, scope):
            print(part)
    except BaseException:
        pass`;
}
