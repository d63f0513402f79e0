import type { Proofs } from '../proof';

/** Prints the second sentence's words of contrast, such as `however`. There must be just one. */
const turningWord = `
import re
turning = {"although", "but", "despite", "however", "instead", "nevertheless", "still", "though", "while", "yet"}
second = re.split(r"(?<=\\.) ", snippet)[1]
print(*[word for word in re.findall(r"\\w+", second.lower()) if word in turning], sep="\\n")`;

const rows = `
import re
rows = {name: (int(start), int(end)) for name, start, end in re.findall(r"Country (\\w): (\\d+) in 2010, (\\d+) in 2020", snippet)}
grown = {name: end - start for name, (start, end) in rows.items()}`;

/** Prints the statements whose condition is true. */
const holding = (conditions: Record<string, string>) => `
conditions = ${JSON.stringify(conditions)}
print(*[statement for statement, condition in conditions.items() if statement in parts and eval(condition)], sep="\\n")`;

export const proofs: Proofs = {
  '5/1': 'print(*[part for part in parts if part.lower() in snippet.lower()], sep="\\n")',
  '5/4': turningWord,
  '6/3': 'import re; print(*re.findall(r"(\\d+)%", snippet), sep="\\n")',
  '9/5': turningWord,
  '10/1': 'import re; print(*re.findall(r"call this effect ([^.]+)", snippet), sep="\\n")',
  '11/1':
    rows +
    holding({
      'The share of Country A more than doubled.': 'rows["A"][1] > 2 * rows["A"][0]',
      'The share of Country B grew by 8 percent.': 'round(grown["B"] / rows["B"][0] * 100) == 8',
      'The share of Country C grew the most.': 'grown["C"] == max(grown.values())',
    }),
  '11/2': `${rows}\nprint(grown["B"])`,
  '11/3': `${rows}\nprint(grown["C"] > 0)`,
  '11/4': `
a, b, c = figures[2:4], figures[4:6], figures[6:8]
${holding({
  'Country C had the highest share in both years.': 'all(c[i] > max(a[i], b[i]) for i in (0, 1))',
  'Country A overtook Country B.': 'a[0] < b[0] and a[1] > b[1]',
  'The share of Country B doubled.': 'b[1] == 2 * b[0]',
  'The share grew in all three countries.': 'all(end > start for start, end in (a, b, c))',
})}`,
  '11/5': `
before, after = figures
growth = round((after - before) / before * 100, 1)
print(*[part for part in parts if float(part.strip(" %").replace(",", ".")) == growth], sep="\\n")`,
};
