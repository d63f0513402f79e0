/**
 * Answers that the code of a course's exercises doesn't simply print, by lesson and exercise. Each
 * program is Python and prints the right answer, a line for each part of it. It finds the texts of
 * the exercise in the language that is checked: the `snippet`, the sentence of a gap (`text`), the
 * `figures` and the code `spans` of the prompt, the texts `given` to match or to sort, and the
 * `parts` to choose from in no telling order.
 */
export type Proofs = Readonly<Record<string, string>>;

/**
 * Fills every option into the sentence, or runs it by itself, and prints those after which the
 * condition holds. `shown` has what was printed, `error` the name of what went wrong.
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
