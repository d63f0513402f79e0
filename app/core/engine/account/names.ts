const surname =
  /(ов|ев|ёв|ова|ева|ёва|ин|ина|ын|ына|ский|ская|ой|ova|eva|ov|ev|yev|yeva|in|ina|skiy|skaya)$/i;

/** Names are entered in either order; a surname is known by its ending. */
export function firstName(fullName: string): string {
  const [first = '', second] = fullName.trim().split(/\s+/);
  return second && surname.test(first) && !surname.test(second) ? second : first;
}
