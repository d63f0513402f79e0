import { statSync } from 'node:fs';
import { basename, join, sep } from 'node:path';

function decodedPath(address: string): string {
  try {
    return decodeURIComponent(new URL(address).pathname);
  } catch {
    return ''; // a broken percent sequence names no file
  }
}

function isFile(path: string): boolean {
  try {
    return statSync(path).isFile();
  } catch {
    return false; // missing, or a name that no file can have
  }
}

/** The file that answers a request; `index.html` if the address names no file in the folder. */
export function pageFile(folder: string, address: string): string {
  const path = join(folder, decodedPath(address));
  return path.startsWith(folder + sep) && isFile(path) ? path : join(folder, 'index.html');
}

export function withPolicy(file: string, answer: Response, policy: string): Response {
  // The sandbox page, which runs learners' code, has its own policy in a meta tag.
  if (!/\.html$/i.test(file) || basename(file) === 'sandbox.html') return answer;
  const headers = new Headers(answer.headers);
  headers.set('Content-Security-Policy', policy);
  headers.set('X-Content-Type-Options', 'nosniff');
  return new Response(answer.body, { status: answer.status, headers });
}
