export type SandboxLang = 'web' | 'js' | 'python';

interface SandboxExample {
  name: string;
  code: string;
}

const card = `<style>
  body {
    font-family: sans-serif;
    background: #eef1ff;
  }
  .card {
    max-width: 320px;
    margin: 8vh auto;
    padding: 20px;
    border-radius: 20px;
    background: #fff;
    text-align: center;
  }
  button {
    padding: 12px 24px;
    border: 0;
    border-radius: 12px;
    background: #ffd27a;
    font-size: 16px;
  }
</style>

<div class="card">
  <h1>Привет, Orvix!</h1>
  <p>Это моя первая карточка.</p>
  <button onclick="this.textContent = 'Получилось!'">Нажми меня</button>
</div>
`;

const flexbox = `<style>
  .row {
    display: flex;
    flex-wrap: wrap;
    gap: 12px;
  }
  .box {
    flex: 1;
    padding: 32px;
    border-radius: 12px;
    font: 24px sans-serif;
    text-align: center;
  }
</style>

<div class="row">
  <div class="box" style="background: #ffd27a">1</div>
  <div class="box" style="background: #8fe3d8">2</div>
  <div class="box" style="background: #b9c6ff">3</div>
</div>
`;

const loops = `const names = ["Азиза", "Тимур", "Севара"];

for (const name of names) {
  console.log("Привет, " + name + "!");
}

console.log("Всего учеников:", names.length);
`;

const functions = `function xpForLevel(level) {
  return 15 * (level - 1) * (level + 4);
}

for (let level = 1; level <= 5; level++) {
  console.log("Уровень " + level + ": " + xpForLevel(level) + " XP");
}
`;

const greeting = `for i in range(1, 4):
    print("Привет, Python!", i)
`;

const dictionary = `scores = {
    "Азиза": 92,
    "Тимур": 78,
    "Севара": 88,
}

best = max(scores, key=scores.get)
print("Лучший результат:", best)

total = sum(scores.values())
print("В среднем:", total / 3)
`;

/** The names aren't translated. The editor starts with the first example of a language. */
export const sandboxExamples: Record<SandboxLang, [SandboxExample, ...SandboxExample[]]> = {
  web: [
    { name: 'Карточка', code: card },
    { name: 'Flexbox', code: flexbox },
  ],
  js: [
    { name: 'Циклы', code: loops },
    { name: 'Функции', code: functions },
  ],
  python: [
    { name: 'Привет', code: greeting },
    { name: 'Словарь', code: dictionary },
  ],
};
