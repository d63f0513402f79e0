import { spawnSync } from 'node:child_process';
import { filling, type Proof, type Proofs } from '../proof';
import { shell, sql } from '../run-code';

const people = `
CREATE TABLE users (id, name, city, age, score);
INSERT INTO users VALUES (1, 'Lola', 'Qarshi', 17, 95), (2, 'Temur', 'Xiva', 30, 70), (3, 'Aziza', 'Nukus', 18, 80);
CREATE TABLE orders (user_id, customer, day, amount, total);
INSERT INTO orders VALUES (1, 'Lola', 1, 5, 900), (2, 'Temur', 1, 7, 100), (1, 'Lola', 2, 6, 500);`;

/** Creates the table `many`: a row for each `i` from 1 to `count`, with columns made from it. */
function rows(count: number, columns: string): string {
  return `CREATE TABLE many AS WITH RECURSIVE numbers(i) AS
(SELECT 1 UNION ALL SELECT i + 1 FROM numbers WHERE i < ${count}) SELECT ${columns} FROM numbers;`;
}

function column(table: string, name: string, values: (number | string)[]): string {
  return `CREATE TABLE ${table} (${name}); INSERT INTO ${table} VALUES ${values.map((value) => `(${value})`).join()};`;
}

function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const upper = sorted[Math.floor(sorted.length / 2)] ?? 0;
  const lower = sorted[Math.ceil(sorted.length / 2) - 1] ?? 0;
  return (lower + upper) / 2;
}

function mean(values: number[]): number {
  return values.reduce((a, b) => a + b, 0) / values.length;
}

/** The prompt's last number as a percentage of the number at this place. */
const shareOf =
  (place: number): Proof =>
  ({ figures }) =>
    String((100 * (figures.at(-1) ?? 0)) / (figures[place] ?? 0));

/** The option that matches this pattern, which has the words of every language. */
function saying(parts: string[], words: RegExp): string {
  return parts.find((part) => words.test(part)) ?? '';
}

const runs: Proof = ({ snippet }) => sql(people, snippet);

/** Creates customers: those with a higher number bought later, more often and for more money. */
const customers = (count: number) =>
  `${rows(count, 'i AS customer, i AS day, i AS buys, i AS total')} ALTER TABLE many RENAME TO customer_stats;`;

const hasPandas = spawnSync('python3', ['-c', 'import pandas']).status === 0;

/** Runs Python with pandas and a small table, `df`. */
function pandas(code: string): Promise<string> {
  return shell(`cat > learners.csv <<'END'
name,course,points,price
Lola,sql,120,10
Temur,sql,80,20
Aziza,web,150,60
Jasur,web,90,70
Malika,git,40,80
Sardor,git,50,90
END
cp learners.csv sales.csv
head -4 learners.csv > costs.csv
python3 - <<'END'
import pandas as pd
df = pd.read_csv("learners.csv")
${code}
END`);
}

/** pandas isn't a dependency of the project: without it, only the example's syntax is checked. */
const inPandas: Proofs = hasPandas
  ? {
      '11': ({ snippet }) => pandas(snippet),
      '11/0': filling((code) => pandas(`print(len(${code}))`), '3'),
      '11/1': filling((code) => pandas(`print(${code})`), '55.0'),
      '11/5': async ({ parts }) => {
        const days = 'df = pd.DataFrame({"day": range(31, 0, -1)})';
        const shown = await pandas(`${days}\nprint(*df.head()["day"])`);
        return shown === '31 30 29 28 27' ? saying(parts, /27.+31/) : '';
      },
    }
  : { '11': ({ snippet }) => shell(`python3 -m ast > /dev/null <<'END'\n${snippet}\nEND`) };

export const proofs: Proofs = {
  '1/0': ({ figures }) => String(median(figures)),
  '1/1': ({ figures: [child = 0, guest = 0], parts }) => {
    const before = Array<number>(4).fill(child);
    const grown = (measure: typeof mean) => measure([...before, guest]) - measure(before);
    if (grown(median) >= grown(mean)) return '';
    return saying(parts, new RegExp(`(Тимура|Temur).* ${grown(mean)}\\b`));
  },
  '1/2': ({ figures }) => String(mean(figures)),
  '1/3': ({ figures }) => String(median(figures)),
  '1/4': ({ figures: [fast = 0, slow = 0] }) =>
    median([...Array(5).fill(fast), ...Array(4).fill(slow), 360]) > 2 * slow,
  '2': runs,
  '2/3': ({ snippet, parts }) => {
    const city = /'(.+)'/.exec(snippet)?.[1] ?? '';
    const users = `CREATE TABLE users (name, age, city, home);
INSERT INTO users VALUES ('Lola', 17, '${city}', 'Xiva'), ('Temur', 30, 'Xiva', '${city}');`;
    const named = parts.filter((part) => part.includes(city.slice(0, 6)));
    return sql(users, snippet) === 'Lola'
      ? saying(named, /^Имена.*родился|tug‘ilganlarning ismi|names.*born/)
      : '';
  },
  '2/4': filling((query) => sql(people, query), 'Lola|95\nAziza|80\nTemur|70'),
  '3': ({ snippet }) => sql(column('lessons', 'course', ["'sql'", "'web'", "'sql'"]), snippet),
  '3/0': ({ figures: [, all = 0, , commented = 0] }) =>
    sql(
      rows(all, `CASE WHEN i <= ${commented} THEN 'Thanks' END AS comment`),
      'SELECT COUNT(*) FROM many',
    ),
  '3/2': ({ figures, parts }) => {
    const [prices, sizes] = [figures.slice(0, 3), figures.slice(3, 6)];
    const pizzas = `CREATE TABLE pizzas (price, size);
INSERT INTO pizzas VALUES ${prices.map((price, i) => `(${price}, ${sizes[i]})`)};`;
    const fits = (part: string) => Number(sql(pizzas, `SELECT ${part} FROM pizzas`));
    return parts.filter((part) => fits(part) === figures.at(-1)).join('\n');
  },
  '3/3': () => {
    const sales = `CREATE TABLE sales (city, month, total);
INSERT INTO sales VALUES ('Xiva', 5, 10), ('Xiva', 4, 7), ('Nukus', 5, 20), ('Nukus', 5, 30);`;
    const query = 'SELECT city, SUM(total) FROM sales';
    const before = sql(sales, `${query} WHERE month = 5 GROUP BY city`);
    return sql(sales, `${query} GROUP BY city HAVING month = 5`) === before;
  },
  '6': runs,
  '6/0': ({ parts }) => {
    const shown = sql(
      `${people} UPDATE orders SET user_id = 3`,
      'SELECT name FROM users INNER JOIN orders ON users.id = orders.user_id',
    );
    const names = { Lola: /Лола|Lola/, Temur: /Тимур|Temur/, Aziza: /Азиза|Aziza/ };
    return parts
      .filter((part) =>
        Object.entries(names).every(([name, word]) => word.test(part) === shown.includes(name)),
      )
      .join('\n');
  },
  '6/1': ({ parts }) => {
    const tables = `CREATE TABLE users (id, name); CREATE TABLE orders (user_id, total);
INSERT INTO users VALUES (1, 'Malika'), (2, 'Jasur'); INSERT INTO orders VALUES (1, 0);`;
    const query = "SELECT name, IFNULL(total, 'NULL') FROM users LEFT JOIN orders ON id = user_id";
    return sql(tables, query) === 'Malika|0\nJasur|NULL' ? saying(parts, /0, .*NULL/) : '';
  },
  '6/2': filling(
    (query) => sql(people, `${query.replace(';', '')} ORDER BY total`),
    'Temur|100\nLola|500\nLola|900',
  ),
  '6/4': ({ figures: [all = 0, buyers = 0] }) =>
    sql(
      `${rows(all, 'i AS id')} CREATE TABLE orders AS SELECT id AS buyer FROM many WHERE id <= ${buyers}`,
      'SELECT COUNT(DISTINCT id) FROM many LEFT JOIN orders ON id = buyer',
    ) === String(all),
  '7/1': shareOf(0),
  '8/1': shareOf(0),
  '9/0': shareOf(0),
  '9/1': shareOf(0),
  '9/3': ({ figures, parts }) => {
    const steps = [
      /^(Регистр|Ro‘yxat|Signing)/,
      /^(Первый|Birinchi|The first)/,
      /^(Возвр|Ikkinchi|Ret)/,
      /^(Оплат|Tarif|Pay)/,
    ];
    const left = steps.map((_, i) => (figures[i + 1] ?? 0) / (figures[i] ?? 0));
    return saying(parts, steps[left.indexOf(Math.min(...left))] ?? /^$/);
  },
  '10/1': ({ figures: [day = 0, month = 0] }) => String((100 * day) / month),
  ...inPandas,
  '12': runs,
  '12/0': ({ figures, parts }) => {
    const [buyers = 0, purchases = 0] = [...figures].sort((a, b) => a - b);
    const table = rows(purchases, `i % ${buyers} AS customer, i AS amount`);
    const count = (query: string) => sql(table, query).split('\n').length;
    const grouped = count('SELECT SUM(amount) FROM many GROUP BY customer');
    const windowed = count('SELECT SUM(amount) OVER (PARTITION BY customer) FROM many');
    return saying(parts, new RegExp(`\\b${windowed}\\b.*\\b${grouped}\\b`));
  },
  '12/1': ({ snippet, figures: [day] }) => {
    const values = /-- (\(.+)/.exec(snippet)?.[1];
    const table = `CREATE TABLE sales (day, x); INSERT INTO sales VALUES ${values}`;
    const totals = sql(table, snippet)
      .split('\n')
      .map((row) => row.split('|'));
    return totals.find(([shown]) => shown === String(day))?.[1] ?? '';
  },
  '12/2': filling(
    (numbers) => sql(people, `SELECT ${numbers} FROM orders ORDER BY customer, day`),
    '1\n2\n1',
  ),
  '12/4': () => {
    const query = 'SELECT day FROM orders';
    sql(people, query);
    try {
      sql(people, `${query} WHERE ROW_NUMBER() OVER (PARTITION BY customer ORDER BY day) = 1`);
      return true;
    } catch {
      return false;
    }
  },
  '12/5': ({ figures }) =>
    sql(
      column('results', 'points', figures.slice(0, 4)),
      'SELECT RANK() OVER (ORDER BY points DESC) FROM results',
    )
      .split('\n')
      .at(-1) ?? '',
  '12/6': ({ figures, spans }) =>
    sql(
      `CREATE TABLE sales (day, amount); INSERT INTO sales VALUES ${figures.map((sold, day) => `(${day}, ${sold})`)}`,
      `SELECT ${spans.join(' ')} FROM sales`,
    )
      .split('\n')
      .at(-1) ?? '',
  '13': ({ snippet }) => {
    const shown = sql(people, snippet);
    if (shown !== '1|2') throw new Error(`the new customers are «${shown}»`);
    return shown;
  },
  '13/0': ({ snippet, parts }) => {
    const shop = `CREATE TABLE books (title, price); CREATE TABLE magazines (title, price);
INSERT INTO books VALUES ('A', 10), ('B', 20);
INSERT INTO magazines VALUES ('C', 10), ('D', 80), ('E', 20), ('F', 90);`;
    const right = /^Журналы.* книги|kitobdan.* jurnal|^Magazines.* book/;
    return sql(shop, snippet) === 'D\nE\nF' ? saying(parts, right) : '';
  },
  '13/1': filling((query) => sql(people, query), '1'),
  '13/2': () =>
    sql(
      people,
      `WITH may AS (SELECT * FROM orders WHERE day = 1), vip AS (SELECT * FROM may WHERE total > 500)
SELECT COUNT(*) FROM vip`,
    ) === '1',
  '13/3': ({ figures, spans }) =>
    String(sql(column('books', 'price', figures), spans.join(' ')).split('\n').length),
  '14/2': ({ figures: [share = 0, margin = 0], parts }) =>
    saying(parts, new RegExp(`\\b${share - margin}\\b.*\\b${share + margin}\\b`)),
  '14/3': () => {
    const width = (people: number) => 1 / Math.sqrt(people);
    let times = 1;
    while (width(times) > width(1) / 2) times += 1;
    return String(times);
  },
  '14/5': ({ figures, parts }) => {
    const overlapping = (part: string) => {
      const [one = [], other = []] = (part.match(/\b[ABC]\b/g) ?? []).map((version) => {
        const place = 2 * 'ABC'.indexOf(version);
        return figures.slice(place, place + 2);
      });
      return Math.max(one[0] ?? 0, other[0] ?? 0) < Math.min(one[1] ?? 0, other[1] ?? 0);
    };
    return parts.filter(overlapping).join('\n');
  },
  '15': ({ snippet }) => {
    const latest = sql(customers(10), snippet).split('\n').at(-1);
    if (latest !== '10|5|5|5') throw new Error(`the best customer has ${latest}`);
    return latest;
  },
  '15/2': () =>
    sql(customers(10), 'SELECT day, NTILE(5) OVER (ORDER BY day) FROM customer_stats')
      .split('\n')
      .at(-1) === '10|1',
  '15/4': filling(
    (groups) => sql(customers(10), `SELECT ${groups} FROM customer_stats`),
    '1\n1\n2\n2\n3\n3\n4\n4\n5\n5',
  ),
  '15/5': ({ figures: [all = 0] }) =>
    sql(
      customers(all),
      `SELECT DISTINCT COUNT(*) FROM
(SELECT NTILE(5) OVER (ORDER BY total) AS part FROM customer_stats) GROUP BY part`,
    ),
};
