import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';

export interface PythonProgram {
  id: string;
  /** `values` evaluates the spans after the code, `parse` only reads a piece of code. */
  mode: 'run' | 'values' | 'parse';
  code: string;
  spans?: string[];
  /** What `input()` gives, one text after the other. */
  typed?: string[];
  /** Variables that are set before the program starts. */
  names?: Record<string, unknown>;
}

export interface PythonResult {
  id: string;
  output?: string;
  error?: { name: string; text: string } | null;
  /** Comments after a statement, with what the line printed or which value it assigned. */
  promises?: { text: string; printed: string | null; values: string[] }[];
  /** For each span: how its value may be written, and its type's name; empty if it has no value. */
  values?: string[][];
}

const script = fileURLToPath(new URL('run-python.py', import.meta.url));
/** How long Python may take for one program. Generous, as a busy machine is slow. */
const silence = 60_000;

/** Runs all programs in one process. If one hangs, a new process runs those after it. */
export async function runPython(
  programs: PythonProgram[],
  round: 0 | 1,
): Promise<Map<string, PythonResult>> {
  const results = new Map<string, PythonResult>();
  let rest = programs;
  while (rest.length > 0) {
    await runUntilStuck(rest, round, results);
    const [stuck] = rest.filter(({ id }) => !results.has(id));
    if (stuck) results.set(stuck.id, { id: stuck.id, error: { name: 'OutOfTime', text: 'hangs' } });
    rest = rest.filter(({ id }) => !results.has(id));
  }
  return results;
}

async function runUntilStuck(
  programs: PythonProgram[],
  round: number,
  results: Map<string, PythonResult>,
): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'course-check-'));
  const python = spawn(process.platform === 'win32' ? 'python' : 'python3', [script, `${round}`], {
    cwd: folder,
    // Without the user's own settings. The seed decides the order of a set, so it differs by round.
    env: {
      PATH: process.env.PATH,
      SystemRoot: process.env.SystemRoot,
      PYTHONUTF8: '1',
      PYTHONDONTWRITEBYTECODE: '1',
      PYTHONHASHSEED: `${round + 1}`,
    },
    stdio: ['pipe', 'pipe', 'pipe'],
  });
  const stuck = setTimeout(() => python.kill('SIGKILL'), silence);
  let complaint = '';
  python.stderr.on('data', (text) => {
    complaint += text;
  });
  createInterface(python.stdout).on('line', (line) => {
    stuck.refresh();
    // Other output comes from processes that a program has started.
    if (!line.startsWith('{"id"')) return;
    const result = JSON.parse(line) as PythonResult;
    results.set(result.id, result);
  });
  try {
    await new Promise<void>((resolve, reject) => {
      python.on('error', reject);
      python.on('close', (code) => (code ? reject(new Error(complaint)) : resolve()));
      python.stdin.on('error', () => {}); // The `close` event reports the error.
      python.stdin.end(JSON.stringify(programs));
    });
  } finally {
    clearTimeout(stuck);
    rmSync(folder, { recursive: true, force: true });
  }
}
