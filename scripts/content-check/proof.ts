/**
 * Proofs of a course's answers, by lesson and exercise, counted from 0. Where Python code simply
 * prints the answer, none is needed. A proof calculates the right answer, one line for each part of
 * it, from the exercise's texts in the language that is being checked. It is either a Python
 * program, which finds these texts as variables and prints the answer, or a function, which returns
 * the answer and may run other code (see `run-code.ts`):
 *
 *     '4/3': ({ snippet }) => js(snippet),
 *     '5/2': filling((code) => page('<p id="a"></p>', `${code}; console.log(a.textContent)`), '7'),
 *     '6/1': filling((query) => sql('CREATE TABLE …; INSERT INTO …', query), 'Lola|3'),
 *     '7/4': filling((command) => shell(`${command}\ngit branch --show-current`), 'menu'),
 *     '8/0': ({ spans: [text = ''] }) => formula('Lola | 80\nTemur | 20', text),
 *
 * A lesson's number alone (`'4'`) is the proof of the lesson's example, which it gets as `snippet`.
 * It returns what the example shows. That must contain, in the same order, the results that the
 * example's comments promise: every comment that is only a value (`// 12`, `-- 'Lola'`), and
 * everything after an arrow (`=A1*2 → 12`).
 */
export type Proofs = Readonly<Record<string, Proof>>;

type Answer = string | boolean;

export type Proof = string | ((texts: ProofTexts) => Answer | Promise<Answer>);

export interface ProofTexts {
  snippet: string;
  /** The sentence of a gap exercise; only `___` in all others. */
  text: string;
  prompt: string;
  /** The code between backticks in the prompt, and its numbers. */
  spans: string[];
  figures: number[];
  /** What is to be matched or sorted. */
  given: string[];
  /** The options or tiles to choose from, sorted so that their order doesn't tell the answer. */
  parts: string[];
}

/** Runs every option, filled into the sentence if there is one. Returns those that give `shown`. */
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
          return false; // Code that fails is a wrong option.
        }
      }),
    );
    return parts.filter((_, i) => right[i]).join('\n');
  };
}

/**
 * The same for Python: a program that prints the options after which the condition is true. In the
 * condition, `shown` lists what was printed, and `error` is the name of the exception.
 */
export function fillingInPython(setup: string, condition: string): string {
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
