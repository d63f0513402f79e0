const folder = 'https://cdn.jsdelivr.net/pyodide/v0.26.4/full/';

const names = [
  'pyodide.js',
  'pyodide.asm.js',
  'pyodide.asm.wasm',
  'python_stdlib.zip',
  'pyodide-lock.json',
];

const loaderDigest = 'sha384-i3R37b3tF+HWudsUf1VSEOY2YxwSNMqY8DQa9Z0O3xh+NkJ9o+yjcGyIi5huj+nB';

/**
 * Python for the sandbox. The browser keeps these files for the app, but not for a frame without an
 * origin, which would fetch 10 MB for every run.
 */
export async function loadPythonFiles(): Promise<Record<string, ArrayBuffer>> {
  const files = names.map(async (name) => {
    const integrity = name === 'pyodide.js' ? loaderDigest : '';
    const answer = await fetch(folder + name, { integrity, credentials: 'omit' });
    if (!answer.ok) throw new Error(`${name} did not arrive`);
    return [name, await answer.arrayBuffer()] as const;
  });
  return Object.fromEntries(await Promise.all(files));
}
