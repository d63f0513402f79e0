import type { Proofs } from '../proof';

/** Python functions that read formulas as the page shows them and calculate with fractions. */
const reader = `
import re
from fractions import Fraction as F

figures = [F(str(n)) for n in figures]
raised = str.maketrans("⁰¹²³⁴⁵⁶⁷⁸⁹", "0123456789")
signs = {"−": "-", "·": "*", "^": "**", "≤": "<=", "≥": ">="}

def value(text, **letters):
    text = text.split(" = ")[-1]
    text = re.sub("[⁰¹²³⁴⁵⁶⁷⁸⁹]+", lambda found: "**" + found[0].translate(raised), text)
    for sign, code in signs.items():
        text = text.replace(sign, code)
    text = re.sub(r"(?<=[\\da-zπ)])(?=[a-zπ(])", "*", text)
    return eval(re.sub(r"\\d+", r"F(\\g<0>)", text), {"F": F, **letters})

def squared(text):
    return value(re.sub(r"(√?)(\\d+)", lambda n: f"({n[2] if n[1] else int(n[2]) ** 2})", text))
`;

/** Gives these names to the numbers of the prompt and prints the answer calculated from them. */
function calculated(names: string, answer: string): string {
  return `${reader}
${names} = figures
print(${answer})`;
}

/** Prints every option that meets the condition. */
function holds(names: string, condition: string): string {
  return `${reader}
${names} = figures
for part in parts:
    if ${condition}:
        print(part)`;
}

/** Reads a table with totals: the row of the young, that of the older and that of both. */
const table = `${reader}
rows = [[int(n) for n in line.split()[-3:]] for line in snippet.splitlines()[1:]]
young, older, both = rows
assert [a + b for a, b in zip(young, older)] == both
assert all(row[0] + row[1] == row[2] for row in rows)
`;

const chosen = (answer: string) => `${table}
for part in parts:
    if value(part) == ${answer}:
        print(part)`;

export const proofs: Proofs = {
  '0/0': calculated('a, b, c', '(c - b) / a'),
  '0/1': holds('a, b, c', 'a * (value(part) - b) == c'),
  '0/2': holds('a, b, c, d', 'a * value(part) - b == c * value(part) + d'),
  '0/3': calculated('a, b, c, d', 'a == c and a * b == d'),
  '0/4': `${reader}
a, b, c = figures
step = [int(n) for n in re.findall(r"\\d+", text)]
for part in parts:
    if part != text and value(part) / a + b == c and step == [a, c - b]:
        print(part)`,
  '0/5': calculated('x, b, c', '(c + b) / x'),
  '1/0': holds('total, difference', 'value(part) - (total - value(part)) == difference'),
  '1/1': calculated('y, a, b, c', '(c - b * y) / a'),
  '1/2': holds('a, b, c', 'a * value(part) - b == value(part) + c'),
  '1/4': calculated('b, c, *points', 'points == 2 * [(c - b) / 2, (c + b) / 2]'),
  '1/5': calculated(
    'adult, child, tickets, paid',
    '*[n for n in range(11) if adult * n + child * (tickets - n) == paid]',
  ),
  '2/0': holds('b, m', 'value(part) == (b - m * 1) - (b - m * 0)'),
  '2/1': calculated('x1, y1, x2, y2', '(y2 - y1) / (x2 - x1)'),
  '2/2': holds('x1, y1, x2, y2', 'value(part, x=x1) == y1 and value(part, x=x2) == y2'),
  '2/3': calculated('start, each, way', 'start + each * way'),
  '2/4': calculated('m1, b1, m2, b2', 'm1 == m2 and b1 != -b2'),
  '2/5': holds('m, b', 'value(part) == (b / m, 0)'),
  '3/0': holds(
    'a, b, c',
    'all(value(part, x=F(x, 3)) == (a * F(x, 3) - b < c) for x in range(-60, 60))',
  ),
  '3/1': holds('a, b', 'all(value(part, x=x) == (-a * x >= b) for x in range(-20, 20))'),
  '3/2': calculated('n, m', 'all(-n * a > -m * b for b in range(-9, 9) for a in range(-9, b))'),
  '3/3': calculated('a, b', 'sum(x for x in range(-50, 50) if abs(x - a) == b)'),
  '3/4': holds('a, b', 'value(part) == sum(-a <= x < b for x in range(-50, 50))'),
  '3/5': calculated('a, b, c', 'min(x for x in range(-50, 50) if a * x - b > c)'),
  '4/0': calculated('b, c, _', 'sum(x for x in range(-50, 50) if x * x - b * x + c == 0)'),
  '4/1': `${reader}
for part in parts:
    sign = lambda a, b, c: (lambda n: (n > 0) - (n < 0))(value(part, a=F(a), b=F(b), c=F(c)))
    # Two roots, 1 and 2; one, 3; none, as 2x² + 1 is never 0.
    if [sign(2, -6, 4), sign(1, -6, 9), sign(2, 0, 1)] == [1, 0, -1]:
        print(part)`,
  '4/2': calculated('b, c, _, d', 'b * b - 4 * c == -d < 0'),
  '4/3': holds('n,', 'all(value(part, x=x) == x * x - n for x in range(9))'),
  '4/4': calculated('b, c', 'min(range(-50, 50), key=lambda x: x * x - b * x + c)'),
  '4/5': holds(
    'b, c',
    'all(value(x) ** 2 - b * value(x) - c == 0 for x in re.findall(r"−?\\d+", part))',
  ),
  '5/0': holds('a, b', 'value(part) == a ** 3 * b ** 4'),
  '5/1': calculated('n,', 'n ** 0'),
  '5/2': calculated('people, more, years', 'people * (1 + more / 100) ** int(years)'),
  '5/4': calculated('a, b', '(a ** 3) ** 2 == b ** 6'),
  '5/5': holds('n,', 'squared(part) == n'),
  '6/0': calculated('price, off', 'price * (100 - off) / 100'),
  '6/1': calculated('old, new', '(new - old) / old * 100'),
  '6/2': holds('*numbers,', 'value(part) == sum(numbers) / len(numbers)'),
  '6/3': calculated('*numbers,', 'sorted(numbers)[len(numbers) // 2]'),
  '6/4': holds('total, a, b', 'value(part) == total / (a + b) * b'),
  '6/5': calculated(
    '*old, out, new',
    'sum(old) + new - out > 10 * sum(old) and sorted(old)[2] == sorted([*old[:-1], new])[2]',
  ),
  '7/0': holds('a, b', 'squared(part) == a * a + b * b'),
  '7/1': calculated('a, b', '180 - a - b'),
  '7/2': calculated('r, _', 'f"{r * r}π"'),
  // The squares of the sines of these angles.
  '7/3': holds('angle,', 'squared(part) == {30: F(1, 4), 45: F(1, 2), 60: F(3, 4)}[angle]'),
  '7/4': holds('a, b, c', 'value(part) == a / c and a * a + b * b == c * c'),
  '8/0': holds('a, h, k', 'value(part) == (h, -k)'),
  '8/1': calculated('b, c, x', 'x * x + b * x + c'),
  '8/2': calculated('a, b, x', 'a * x ** 2 - b'),
  '8/3': holds('p, q', 'value(part) == min(range(-50, 50), key=lambda x: (x - p) * (x - q))'),
  '8/4': calculated('a, left', 'all((x - left + a) ** 2 == x ** 2 for x in range(9))'),
  '9/0': holds('a, b, c', '(value(part.split(", r")[0]), value(part) ** 2) == ((a, -b), c)'),
  '9/1': calculated(
    'a, b, c, _',
    '*[r for r in range(50) if r * r == (a / 2) ** 2 + (b / 2) ** 2 + c]',
  ),
  '9/2': calculated('r, angle', '2 * r * angle / 360'),
  '9/3': holds('r, angle', 'value(part, π=1) == r * r * angle / 360'),
  '9/4': `${reader}
radians = [part for part in parts if "π" in part]
for angle in given:
    for part in radians:
        if value(part, π=180) == int(angle[:-1]):
            print(part)`,
  '9/6': holds('x1, y1, x2, y2', 'squared(part) == (x2 - x1) ** 2 + (y2 - y1) ** 2'),
  '10/0': chosen('F(both[0], both[2])'),
  '10/1': `${table}
print(F(older[1], older[2]))`,
  '10/2': chosen('F(young[0], both[0])'),
  '10/3': `${table}
print(F(young[0], young[2]) == F(young[0], both[0]))`,
  '10/4': `${reader}
from itertools import product
throws = list(product("HT", repeat=3))
print(F(throws.count(("H", "H", "H")), len(throws)))`,
  '10/5': calculated('days, chance', 'days * chance'),
  '10/6': holds('asked, some, all_of_them', 'value(part) == all_of_them * some / asked'),
  '11/0': calculated('speed,', 'speed * 1000 / 3600'),
  '11/1': holds('metres,', 'int(re.sub(r"\\D", "", part)) == metres * 100 * 100'),
  '11/3': calculated('up, down', '100 - (100 + up) * (100 - down) / 100'),
  '11/4': holds(
    'start, hours',
    'all(value(part, t=n * hours) == start * 2 ** n for n in range(4))',
  ),
};
