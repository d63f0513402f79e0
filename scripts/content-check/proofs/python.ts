import { fillingInPython, type Proofs } from '../proof';

export const proofs: Proofs = {
  '0/2': fillingInPython('', 'len(shown) == 1'),
  '1/4': fillingInPython('', 'answer == input()'),
  '2/2': fillingInPython('', 'all(eval(filled, {"points": n}) == (7 < n < 12) for n in range(20))'),
  '3/0': 'print(*range(5), sep=", ")',
  '3/3': `
import contextlib, io
shown = io.StringIO()
with contextlib.redirect_stdout(shown):
    exec(snippet)
print(len(shown.getvalue().splitlines()))`,
  '4/2': fillingInPython(
    'class Rooms(dict):\n    __missing__ = lambda self, key: key == 7\nrooms = Rooms()',
    'eval(filled) is True',
  ),
  '4/4': fillingInPython('colors = ["red", "blue", "green"]', 'shown == ["green"]'),
  '6/1': fillingInPython('name = "Orvix"', 'name in eval(filled)'),
  '7/1': `
for left in given:
    for part in parts:
        try:
            eval(part)
        except Exception as problem:
            if type(problem).__name__ == left and part not in given:
                print(part)`,
  '7/2': fillingInPython('', 'len(shown) == 2'),
  '8/0': fillingInPython('from math import sqrt', 'eval(filled) == 3'),
  '8/1': fillingInPython('', 'callable(randint)'),
  '9/0': fillingInPython(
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
  '9/2': fillingInPython('import io; file = io.StringIO("diary")', 'text == "diary"'),
  '10/4': fillingInPython('import json; learner = {"xp": 5}', 'json.loads(text) == learner'),
  '11/1': fillingInPython(
    '',
    'type("Pet", (), {key: it for key, it in globals().items() if key[0] != "f"})("Rex").xp == 0',
  ),
  '12/1': fillingInPython('nums = [5, 10, 12, 30]', 'eval(filled) == [10, 12, 30]'),
  '12/2': 'print(len(eval(spans[0])))',
  '13/3': fillingInPython('mine = {1, 2}; yours = {2, 3}', 'common == {2}'),
  '14/1': fillingInPython('nums = [3, 1, 2]', 'nums == [1, 2, 3]'),
  '14/2': fillingInPython(
    'words = ["bear", "fox", "zebra"]',
    'eval(filled) == ["fox", "bear", "zebra"]',
  ),
  '14/3': 'print(eval(spans[0])[0])',
  '14/5': 'words = parts; print(*eval(spans[0]), sep="\\n")',
  '15/1': fillingInPython(
    'from datetime import date, timedelta; today = date(2026, 12, 30)',
    'eval(filled) == date(2027, 1, 13)',
  ),
  '16/3': fillingInPython('', 'total([1, 2, 3]) == 6'),
  '17/2': fillingInPython('', 'error == "ValueError"'),
  '17/3': fillingInPython(
    'class GameError(Exception): pass',
    'exec("try:\\n    raise GameError\\n" + filled + "\\n    pass") is None',
  ),
  '18/3': fillingInPython('box = iter([7, 9])', 'first == 7'),
  '19/4': fillingInPython('greet = 1; loud = lambda wrapped: wrapped + 1', 'greet == 2'),
};
