import type { Proofs } from '../proof';

/** The start of a Python proof. `read` understands an option by a few words in each language. */
const reading = `
import re
from fractions import Fraction
from itertools import combinations, combinations_with_replacement, permutations, product

def read(text, meanings):
    found = [(match.start(), value) for words, value in meanings.items() for match in re.finditer(words, text, re.I)]
    return [value for _, value in sorted(found)]

truths = {"истин|rost|true": True, "лож|yolg‘on|false": False}
roles = {"рыцар|rostgo‘y|truth-teller": True, "лжец|yolg‘onchi|liar": False}
`;

/**
 * Tries every case that the puzzle allows and prints the options that are true in all of them. A
 * case is a dictionary of variables. `claims` has a pattern for each option and, as Python code,
 * what that option claims.
 */
function certain(cases: string, claims: Record<string, string>, setup = ''): string {
  return `${reading}${setup}
cases = ${cases}
for words, claim in ${JSON.stringify(claims)}.items():
    [part] = [part for part in parts if re.search(words, part)]
    said = [int(number) for number in re.findall("[0-9]+", part)]
    if cases and all(eval(claim, {**globals(), "said": said}, case) for case in cases):
        print(part)`;
}

/** All combinations of true and false for these names that the rule allows. */
function worlds(names: string, rule: string): string {
  const values = `product([True, False], repeat=${names.split(' ').length})`;
  const every = `(dict(zip(${JSON.stringify(names)}.split(), values)) for values in ${values})`;
  return `[case for case in ${every} if eval(${JSON.stringify(rule)}, globals(), case)]`;
}

/** Whether the conclusion holds in all of these cases. */
function follows(cases: string, conclusion: string): string {
  return `${reading}
print(all(eval(${JSON.stringify(conclusion)}, {}, case) for case in ${cases}))`;
}

/** Prints the option with the roles of two islanders, if only these fit what the islanders say. */
function islanders(rule: string): string {
  return `${reading}
solutions = [[one, other] for one, other in product([True, False], repeat=2) if ${rule}]
print(*(part for part in parts if [read(part, roles)] == solutions))`;
}

/** The options with the same value as the fraction. */
const sameValue = (fraction: string, setup = '') => `${reading}${setup}
print(*(part for part in parts if Fraction(part) == ${fraction}))`;

/**
 * Prints how many weighings are sure to find a false coin: tries every number of coins in each pan
 * and assumes the worst result.
 */
const weighings = `
from functools import cache
@cache
def needed(coins):
    if coins < 2:
        return 0
    pans = ((left, right) for left in range(1, coins + 1) for right in range(coins - left + 1))
    worst = (max(needed(pile) for pile in (left, right, coins - left - right)) for left, right in pans if left < coins)
    return 1 + min(worst)
print(needed(figures[0]))`;

/** Tries every way to put things into boxes and prints how many the fullest box has at least. */
const fullestBox = (things: string, boxes: string) => `
from functools import cache
@cache
def fullest(things, boxes):
    if boxes == 1:
        return things
    return min(max(first, fullest(things - first, boxes - 1)) for first in range(things + 1))
print(fullest(${things}, ${boxes}))`;

/**
 * Functions for graphs. `starts` finds where a walk over every edge can begin, and `degrees` counts
 * the edges at each place.
 */
const walks = `
def goes_on(place, left):
    if not left:
        return True
    return any(
        goes_on(sum(edge) - place, left[:i] + left[i + 1:]) for i, edge in enumerate(left) if place in edge
    )

def starts(edges):
    return {place for edge in edges for place in edge if goes_on(place, edges)}

def degrees(edges):
    return [sum(edge.count(place) for edge in edges) for place in range(4)]
`;

export const proofs: Proofs = {
  '0/0': `
[step] = {after - before for before, after in zip(figures, figures[1:])}
print(figures[-1] + step)`,
  '0/1': `
[factor] = {after // before for before, after in zip(figures, figures[1:]) if after % before == 0}
print(figures[-1] * factor)`,
  '0/2': `
sides = [round(number ** 0.5) for number in figures]
if [side * side for side in sides] == figures and sides == list(range(sides[0], sides[0] + 4)):
    print((sides[-1] + 1) ** 2)`,
  '0/3': `
if all(a + b == c for a, b, c in zip(figures, figures[1:], figures[2:])):
    print(figures[-2] + figures[-1])`,
  '0/4': `
for part in {*parts} - {text}:
    row = [int(number) for number in text.replace("___", part).split(",")]
    if len({after - before for before, after in zip(row, row[1:])}) == 1:
        print(part)`,
  '0/5': 'print(figures[-1] == next(n for n in range(figures[-2] + 1, 99) if n % 2))',
  '1/1': 'a, b, c, d = figures; print(a > b and c > d)',
  '1/2': 'a, b, c, d = figures; print(a > b or c > d)',
  '1/3': `${reading}
print(*(part for part in parts if read(part, truths) == [not 2 + 2 == 5]))`,
  // An option's reason says how many parts decide the result: both, or one that is enough.
  '1/4': `${reading}
for left in given:
    values = read(left, truths)
    result = all(values) if re.search(" (И|VA|AND) ", left) else any(values)
    for part in parts:
        reason = part.partition(": ")[2]
        if reason and read(part, truths)[0] == result:
            if (2 if re.search("обе|ikkala|both", reason) else 1) == values.count(result):
                print(part)`,
  '2/0': 'print(*(part for part in parts if 741 % int(part) == 0 and 741 in figures))',
  '2/1': certain(
    worlds(
      'doughnut pancake sugar jam',
      'doughnut <= sugar and pancake <= jam and not sugar and jam',
    ),
    {
      'Пончика не|Ponchik yemagan|no doughnut': 'not doughnut',
      'Блин был|Quymoq yegan|was a pancake': 'pancake',
      'Блина не|Quymoq yemagan|no pancake': 'not pancake',
      'Пончик был|Ponchik yegan|was a doughnut': 'doughnut',
    },
  ),
  '2/2': follows(worlds('owl awake', 'owl <= awake and awake'), 'owl'),
  '2/4': certain(
    worlds('square circle triangle rhombus rectangle', 'square <= rectangle and not rectangle'),
    {
      'квадрат|kvadrat|square': 'not square',
      'круг|doira|circle': 'not circle',
      'треугольник|uchburchak|triangle': 'not triangle',
      'ромб|romb|rhombus': 'not rhombus',
    },
  ),
  '2/5': certain(worlds('walk lead', 'walk <= (not lead)'), {
    '^(Рекс гуляет|Reks parkda|Rex is out)': 'walk <= (not lead)',
    '^(Крючок|Ilgak|The hook)': '(not lead) <= walk',
    '^(Поводок|Tasma|The lead)': 'lead <= (not walk)',
    '^(Рекс не|Reks sayrda emas|Rex isn’t)': '(not walk) <= lead',
  }),
  '3/0': `
first, second, both = figures
print(len({*range(first), *range(first - both, first - both + second)}))`,
  '3/1': `
everyone, first, second, both = figures
print(everyone - len({*range(first), *range(first - both, first - both + second)}))`,
  '3/3': `
cats, shiny = set(range(5)), set(range(3, 7))
print(figures[:2] == [len(cats), len(shiny)] and len(cats) + len(shiny) == len(cats | shiny) + 2)`,
  '3/5': `
second = next(i for i, card in enumerate(figures) if i and card < figures[i - 1])
print("{" + ", ".join(map(str, sorted({*figures[:second]} & {*figures[second:]}))) + "}")`,
  '4/0': `${reading}
print(len(list(product(*map(range, figures)))))`,
  '4/1': `${reading}
print(len(list(permutations(range(figures[0])))))`,
  '4/2': `${reading}
print(len(list(combinations(range(figures[0]), 2))))`,
  '4/3': `${reading}
print(len(set(permutations(figures, 2))))`,
  '4/4': `${reading}
places, low, high = figures
print(len(list(product(range(low, high + 1), repeat=places))))`,
  '4/5': `${reading}
print(len(list(permutations(range(figures[0])))) == figures[1])`,
  '5/0': sameValue(
    'Fraction(sum(throw[-1] == "H" for throw in throws), len(throws))',
    'throws = [throw for throw in product("HT", repeat=figures[0] + 1) if "T" not in throw[:-1]]',
  ),
  '5/1': sameValue('Fraction(sum(side > figures[0] for side in range(1, 7)), 6)'),
  '5/2': 'print(100 * figures[1] // figures[0])',
  '5/3': 'print(0 <= figures[0] <= 100)',
  '5/4': 'print(f"{100 - figures[0]}%")',
  '5/5': `${reading}
for left in given:
    number = int((re.findall("[0-9]", left) or [0])[0])
    if re.search("меньше|kichik|less", left):
        sides = [side for side in range(1, 7) if side < number]
    else:
        sides = [side for side in range(1, 7) if (side == number if number else side % 2 == 0)]
    print(*(part for part in parts if part not in given and Fraction(part) == Fraction(len(sides), 6)))`,
  '6/0': certain(worlds('bom bim', 'bom == (bim == (not bim))'), {
    'Бом — лж|Bom — yolg|Bom is a liar': 'not bom',
    'Бим — лж|Bim — yolg|Bim is a liar': 'not bim',
    'Бом — р|Bom — rost|Bom is a truth': 'bom',
    'Бим — р|Bim — rost|Bim is a truth': 'bim',
  }),
  '6/1': islanders('one == (not one or not other)'),
  '6/3': certain(worlds('palm cave', '(palm or cave) and not cave'), {
    'пальм|Palma|palm': 'palm and not cave',
    '^(В пещере|G‘orda|In the cave)': 'cave',
    'и там|Ikkala|both': 'palm and cave',
    'нигде|Hech|neither': 'not palm and not cave',
  }),
  '6/5': islanders('one == other and other == (one != other)'),
  '7/0': `
toll, rest = figures
print(*(coins for coins in range(1000) if 2 * coins - toll == rest))`,
  '7/1': weighings,
  '7/2': weighings,
  '7/4': `
front, back = figures
print(*(people for people in range(front, 99) if people - front + 1 == back))`,
  '7/5': certain(
    '[{"number": number, "result": (number + figures[0]) * figures[1]} for number in range(20)]',
    {
      'конц|oxir|backwards': 'result / figures[1] - figures[0] == number',
      'начал|bosh|forwards': '(result - figures[0]) / figures[1] == number',
    },
  ),
  '8/0': certain('[{"old": figures[2] >= figures[0], "tall": figures[3] >= figures[1]}]', {
    'роста|bo‘yi|tall': 'not tall',
    'не хватает лет|yoshi|old enough': 'not old',
    'одного|bitta|one of': 'old and tall',
    'оба|ikkala|both': 'old and tall',
  }),
  '8/1': `${reading}
guests = {"Лол|Lola": (True, True), "Тимур|Temur": (True, False), "Сардор|Sardor": (False, True), "Малик|Malika": (False, False)}
lucky = [red or balloon for red, balloon in guests.values()]
print(*(part for part in parts if [bool(re.search(name, part)) for name in guests] == lucky))`,
  '8/2': certain(
    '[{"cats": cats} for n in range(1, 4) for cats in product(product(["ginger", "black"], [True, False]), repeat=n) if ("ginger", False) in cats]',
    {
      'рыжий кот не|malla .*tirmaydi|ginger cat doesn’t': '("ginger", False) in cats',
      'чёрный кот не|qora .*tirmaydi|black cat doesn’t': '("black", False) in cats',
      'рыжий кот люб|malla .*tiradi|ginger cat likes': '("ginger", True) in cats',
      'чёрный кот люб|qora .*tiradi|black cat likes': '("black", True) in cats',
    },
  ),
  '8/3': `${reading}
meanings = {
    "^Будут и|^Choy ham, tort ham bo‘ladi|be tea and": lambda one, other: one and other,
    "^Будет чай|^Choy yoki|be tea or": lambda one, other: one or other,
    "все гости|hammasi|^All": lambda one, other: one and other,
    "из гостей|kimdir|^At least": lambda one, other: one or other,
    "чая или|bo‘lmaydi yoki|no tea or": lambda one, other: not one or not other,
    "ни чая|tort ham bo‘lmaydi|neither": lambda one, other: not one and not other,
    "^Кто-то не|^Kimdir|^Somebody": lambda one, other: not one or not other,
    "^Никто|^Hech kim|^Nobody": lambda one, other: not one and not other,
}
def meaning(text):
    [claim] = [claim for words, claim in meanings.items() if re.search(words, text)]
    return [claim(*case) for case in product([True, False], repeat=2)]
of_food = lambda text: bool(re.search("торт|tort|cake", text))
for left in given:
    opposite = [not value for value in meaning(left)]
    print(*(part for part in parts if part not in given and of_food(part) == of_food(left) and meaning(part) == opposite))`,
  '8/4': follows(worlds('cat dog', 'not (cat and dog)'), 'not cat and not dog'),
  '8/5': `${reading}
print(len(list(product([True, False], repeat=figures[-1]))))`,
  '8/6': `${reading}
sun, wind = True, False
meanings = {
    " (и|va|and) ": sun and wind,
    " (или|yoki|or) ": sun or wind,
    "Не ветр|Shamolli emas|isn’t windy": not wind,
    "Не солн|Quyoshli emas|isn’t sunny": not sun,
}
for item in given:
    print(*(part for part in parts if part not in given and read(part, truths) == read(item, meanings)))`,
  '9/0': `
numbers, limit = figures
sums = {0}
for _ in range(numbers):
    sums = {total + odd for total in sums for odd in range(1, limit, 2)}
print(*(part for part in parts if int(part) in sums))`,
  '9/1': `
def last(board):
    if len(board) == 1:
        return {*board}
    pairs = ((i, j) for j in range(len(board)) for i in range(j))
    return {end for i, j in pairs for end in last([*board[:i], *board[i + 1:j], *board[j + 1:], board[i] + board[j]])}
print(*last(figures))`,
  '9/2': `
sums = {0}
for _ in range(figures[0]):
    sums = {total + odd for total in sums for odd in range(1, 20, 2)}
print(all(total % 2 == 0 for total in sums))`,
  '9/3': certain(
    '[{"x": x, "y": y} for x, y in squares]',
    {
      '^(На белой клетке|Oq katakka|On a white)': '(x + y) % 2 == 1',
      '^(На чёрной|Qora|On a black)': '(x + y) % 2 == 0',
      'начал|Boshlagan|started': 'x == y == 0',
    },
    `
squares = {(0, 0)}
for _ in range(figures[0]):
    jumps = {(x + dx, y + dy) for x, y in squares for dx in (-2, -1, 1, 2) for dy in (-2, -1, 1, 2) if abs(dx) != abs(dy)}
    squares = {(x, y) for x, y in jumps if 0 <= x < 8 and 0 <= y < 8}`,
  ),
  '9/4': `${reading}
seen, new = set(), {(False,) * figures[0]}
while new:
    seen |= new
    pairs = list(combinations(range(figures[0]), 2))
    new = {tuple(on != (i in pair) for i, on in enumerate(lamps)) for lamps in new for pair in pairs} - seen
print(max(map(sum, seen)))`,
  '9/5': certain('[{"numbers": numbers} for numbers in product(range(1, 5), repeat=4)]', {
    '^(Два чётных|Ikkita juft|Two even)': 'sum(2 * n for n in numbers[:2]) % 2 == 0',
    '^(Два нечётных|Ikkita toq|Two odd)': 'sum(2 * n + 1 for n in numbers[:2]) % 2 == 0',
    'Четыре|To‘rtta|Four': 'sum(2 * n + 1 for n in numbers) % 2 == 0',
    '^(Чётное|Bitta juft|An even)': '(2 * numbers[0] + 2 * numbers[1] + 1) % 2 == 0',
  }),
  '9/6': certain(
    '[{"before": [3, 4, *rest], "after": [7, *rest]} for rest in product(range(1, 9), repeat=2)]',
    {
      'умма|yig‘indisi|sum': 'sum(before) == sum(after)',
      'оличество|^soni|count': 'len(before) == len(after)',
      'роизведение|ko‘paytmasi|product': 'prod(before) == prod(after)',
      'орядок|tartibi|order': 'before == after',
    },
    'from math import prod',
  ),
  '10/0': `${reading}
print(next(people for people in range(2, 99) if not any(combinations(range(7), people))))`,
  '10/1': `${reading}
draws = lambda socks: combinations_with_replacement(range(3), socks)
print(next(socks for socks in range(2, 99) if all(len(set(draw)) < socks for draw in draws(socks))))`,
  '10/2': 'print(figures[0] > 366)',
  '10/3': fullestBox('figures[0]', '12'),
  '10/4': `${reading}
remainders = sorted({number % figures[1] for number in range(99)})
print(*(part for part in parts if [int(n) for n in re.findall("[0-9]+", part)] == remainders))`,
  '10/5': fullestBox('figures[0]', 'figures[1]'),
  // Two things must be alike as soon as there are more things than different kinds.
  '10/6': certain('[{}]', {
    'перчат|qo‘lqop|gloves': 'not any(combinations(range(2), said[0]))',
    'кубик|Kubik|dice': 'not any(combinations(range(6), said[0]))',
    'кончаются|raqam|digit': 'not any(combinations(range(10), said[0]))',
    'понедельник|dushanba|Monday': 'all(days.count(0) > 1 for days in [[1] * said[0]])',
  }),
  '11/0': certain(
    '[{"begin": starts(edges)} for edges in graphs]',
    {
      'с Б на Г|B dan D|B to D': 'begin == {1, 3}',
      'с А на В|A dan C|A to C': 'begin == {0, 2}',
      'снова|yana|back': '0 in begin',
      'Нет|Yo‘q|No': 'not begin',
    },
    `${walks}
pairs = list(combinations(range(4), 2))
graphs = []
for edges in combinations_with_replacement(pairs, 5):
    joined = {0}
    for _ in range(3):
        joined |= {place for edge in edges if joined & {*edge} for place in edge}
    if degrees(edges) == [2, 3, 2, 3] and len(joined) == 4:
        graphs.append(edges)`,
  ),
  '11/1': `${reading}
bridges = list(combinations(range(9), 2))[:figures[0]]
print(sum(sum(island in bridge for bridge in bridges) for island in range(9)))`,
  '11/2': `${walks}
from itertools import combinations
pairs = list(combinations(range(4), 2))
parties = [shakes for n in range(7) for shakes in combinations(pairs, n)]
print(all(sum(degree % 2 for degree in degrees(shakes)) % 2 == 0 for shakes in parties))`,
  // Can everybody have this many friends? The Havel–Hakimi algorithm: whoever still needs most gets
  // those who need most among the others.
  '11/3': `
def possible(friends):
    wishes = [friends] * figures[0]
    while wishes[0] > 0 and sum(wish > 0 for wish in wishes) > wishes[0]:
        first, *others = wishes
        wishes = sorted([wish - (i < first) for i, wish in enumerate(others)], reverse=True)
    return not any(wishes)
print(*(part for part in parts if possible(int(part))))`,
  '11/5': `${walks}
from itertools import combinations, combinations_with_replacement
bridges = [(0, 1), (0, 1), (0, 2), (0, 2), (0, 3), (1, 3), (2, 3)]
pairs = list(combinations(range(4), 2))
walkable = lambda more: any(starts([*bridges, *new]) for new in combinations_with_replacement(pairs, more))
print(next(more for more in range(9) if walkable(more)))`,
  '11/6': `${walks}
from itertools import combinations
pairs = list(combinations(range(4), 2))
figures = [lines for n in range(1, 7) for lines in combinations(pairs, n)]
counts = {sum(degree % 2 for degree in degrees(lines)) for lines in figures if starts(lines)}
print(*(part for part in parts if part != text and int(part) in counts))`,
};
