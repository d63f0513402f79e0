/**
 * Answers that the code of an exercise doesn't simply print, by exercise reference. Each program is
 * Python and prints the right answer, a line for each part of it. It finds the texts of the exercise
 * in the language that is checked: the `snippet`, the sentence of a gap (`text`), the `figures` and
 * the code `spans` of the prompt, the texts `given` to match or to sort, and the `parts` to choose
 * from in no telling order.
 */
export const proofs: Readonly<Record<string, string>> = {
  'python/0/2': fitting('', 'len(shown) == 1'),
  'python/1/4': fitting('', 'answer == input()'),
  'python/2/2': fitting('', 'all(eval(filled, {"points": n}) == (7 < n < 12) for n in range(20))'),
  'python/3/0': 'print(*range(5), sep=", ")',
  'python/3/3': `
import contextlib, io
shown = io.StringIO()
with contextlib.redirect_stdout(shown):
    exec(snippet)
print(len(shown.getvalue().splitlines()))`,
  'python/4/2': fitting(
    'class Rooms(dict):\n    __missing__ = lambda self, key: key == 7\nrooms = Rooms()',
    'eval(filled) is True',
  ),
  'python/4/4': fitting('colors = ["red", "blue", "green"]', 'shown == ["green"]'),
  'python/6/1': fitting('name = "Orvix"', 'name in eval(filled)'),
  'python/7/1': `
for left in given:
    for part in parts:
        try:
            eval(part)
        except Exception as problem:
            if type(problem).__name__ == left and part not in given:
                print(part)`,
  'python/7/2': fitting('', 'len(shown) == 2'),
  'python/8/0': fitting('from math import sqrt', 'eval(filled) == 3'),
  'python/8/1': fitting('', 'callable(randint)'),
  'python/9/0': fitting(
    `
def diary(mode):
    with open("diary", "w") as file:
        file.write("old")
    with open("diary", mode) as file:
        file.write("new")
    with open("diary") as file:
        return file.read()`,
    'diary(eval(filled)) == "oldnew"',
  ),
  'python/9/2': fitting('import io; file = io.StringIO("diary")', 'text == "diary"'),
  'python/10/4': fitting('import json; learner = {"xp": 5}', 'json.loads(text) == learner'),
  'python/11/1': fitting(
    '',
    'type("Pet", (), {key: it for key, it in globals().items() if key[0] != "f"})("Rex").xp == 0',
  ),
  'python/12/1': fitting('nums = [5, 10, 12, 30]', 'eval(filled) == [10, 12, 30]'),
  'python/12/2': 'print(len(eval(spans[0])))',
  'python/13/3': fitting('mine = {1, 2}; yours = {2, 3}', 'common == {2}'),
  'python/14/1': fitting('nums = [3, 1, 2]', 'nums == [1, 2, 3]'),
  'python/14/2': fitting(
    'words = ["bear", "fox", "zebra"]',
    'eval(filled) == ["fox", "bear", "zebra"]',
  ),
  'python/14/3': 'print(eval(spans[0])[0])',
  'python/14/5': 'words = parts; print(*eval(spans[0]), sep="\\n")',
  'python/15/1': fitting(
    'from datetime import date, timedelta; today = date(2026, 12, 30)',
    'deadline == date(2027, 1, 13)',
  ),
  'python/16/3': fitting('', 'total([1, 2, 3]) == 6'),
  'python/17/2': fitting('', 'error == "ValueError"'),
  'python/17/3': fitting(
    'class GameError(Exception): pass',
    'exec("try:\\n    raise GameError\\n" + filled + "\\n    pass") is None',
  ),
  'python/18/3': fitting('box = iter([7, 9])', 'first == 7'),
  'python/19/4': fitting('greet = 1; loud = lambda wrapped: wrapped + 1', 'greet == 2'),
};

/**
 * Fills every option into the sentence, or runs it by itself, and prints those after which the
 * condition holds. `shown` has what was printed, `error` the name of what went wrong.
 */
function fitting(setup: string, condition: string): string {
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
