/** The prefix and 16 characters of 0-9 and a-z. */
export function randomId(prefix = ''): string {
  const bytes = new Uint8Array(10);
  globalThis.crypto?.getRandomValues(bytes);
  const digits = Array.from(bytes, (byte) =>
    // In a web view without `crypto` all bytes are 0, so `Math.random` takes their place.
    (byte || Math.floor(Math.random() * 256)).toString(36).padStart(2, '0'),
  );
  return prefix + digits.join('').slice(0, 16);
}
