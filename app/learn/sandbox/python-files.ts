const version = '0.26.4';
const folder = `https://cdn.jsdelivr.net/pyodide/v${version}/full/`;

const names = [
  'pyodide.js',
  'pyodide.asm.js',
  'pyodide.asm.wasm',
  'python_stdlib.zip',
  'pyodide-lock.json',
];

const loaderDigest = 'sha384-i3R37b3tF+HWudsUf1VSEOY2YxwSNMqY8DQa9Z0O3xh+NkJ9o+yjcGyIi5huj+nB';

async function loadFile(name: string, store: Cache | undefined): Promise<ArrayBuffer> {
  const address = folder + name;
  const known = await store?.match(address);
  if (known) return known.arrayBuffer();
  const integrity = name === 'pyodide.js' ? loaderDigest : '';
  const answer = await fetch(address, { integrity, credentials: 'omit' });
  if (!answer.ok) throw new Error(`${name} did not arrive`);
  // If the device is full, the file is fetched again each time.
  await store?.put(address, answer.clone()).catch(() => {});
  return answer.arrayBuffer();
}

/**
 * Fetches Python for the sandbox and caches it. The app does this because browsers cache nothing
 * for a frame without an origin, so the sandbox itself would fetch 10 MB for every run.
 */
export async function loadPythonFiles(): Promise<Record<string, ArrayBuffer>> {
  // `caches` exists only on secure addresses, and private windows may refuse to open it.
  const store = await globalThis.caches?.open(`python-${version}`).catch(() => undefined);
  const files = names.map(async (name) => [name, await loadFile(name, store)] as const);
  return Object.fromEntries(await Promise.all(files));
}
