import type { Proofs } from '../proof';

export const proofs: Proofs = {
  '2/2': `
numbers = ["один два три четыре", "bir ikki uch to‘rt", "one two three four"]
[words] = [line.split() for line in numbers if line.split()[0] in parts]
for binary in given:
    print(words[int(binary, 2) - 1])`,
  '2/4': `
[binary] = figures
print(int(str(binary), 2))`,
  '3/4': `
import re
print(max(parts, key=lambda part: int(re.search(r"\\d+", part).group())))`,
  // After a whole triangle, the robot has turned round once: three times 120 degrees.
  '5/2': `print(*(part for part in parts if int(part) * (180 - 60) == 360))`,
  '5/4': `print(*figures)`,
  // The option without a loop has no number. Its commands show which word means a step.
  '5/5': `
import re
distance, = figures
[step] = [part.split(",")[0] for part in parts if not re.search(r"\\d", part)]
def steps(program):
    repeats = re.search(r"\\d+", program)
    return program.count(step) * (int(repeats.group()) if repeats else 1)
print(min((part for part in parts if steps(part) == distance), key=len))`,
};
