import type { Proofs } from '../proof';

/**
 * A Python function that tells whether a program would guess a password early: one word or row of
 * keys, even with digits and signs after it, a repeated text, or a song that everybody knows. Signs
 * in place of letters, such as `@` for `a`, don't help.
 */
const guessing = `
import re

def found_early(password):
    plain = password.lower().translate(str.maketrans("@$", "as"))
    plain = re.sub(r"(?<=[a-z])0(?=[a-z])", "o", plain)
    song = re.sub(r"[^a-z]", "", plain) == "happybirthdaytoyou"
    return song or re.fullmatch(r"[a-z]+[\\d!]*|(.+?)(-?\\1)+", plain)
`;

/** A Python function that returns an address's registered domain, the end of its host name. */
const addresses = `
from urllib.parse import urlsplit

def owner(address):
    host = urlsplit(address if "//" in address else "//" + address).hostname
    return ".".join(host.split(".")[-2:])
`;

export const proofs: Proofs = {
  '0/0': `${guessing}
print(*(part for part in parts if not found_early(part) and min(map(len, parts)) >= figures[0]))`,
  '4/0': ({ parts, prompt }) =>
    parts
      .map((address) => new URL(address))
      .filter(({ protocol, host }) => protocol === 'https:' && prompt.includes(host))
      .map(({ origin }) => origin)
      .join('\n'),
  '5/0': `${addresses}
print(*(part for part in parts if part == owner(spans[0])))`,
  '5/3': `${addresses}
import re
real = [owner(span) for span in spans]
names = [part for part in parts if part not in given]
[genuine] = [name for name in names if re.search("Настоящ|Haqiqiy|real", name)]
[fake] = [name for name in names if name != genuine]
for address in given:
    print(genuine if owner(address) in real else fake)`,
  '8/4': `${guessing}
print(*(part for part in parts if not found_early(part)))`,
};
