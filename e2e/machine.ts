import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { findXvfb } from '../scripts/setup.mjs';

export async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  await once(server, 'close');
  return port;
}

/** Starts a virtual screen for windows, or uses the computer's own if there is no Xvfb. */
export async function openScreen() {
  const xvfb = findXvfb();
  if (!xvfb) return { name: process.env.DISPLAY, close: () => {} };
  const options = ['-displayfd', '1', '-screen', '0', '1400x900x24', '-nolisten', 'tcp'];
  const screen = spawn(xvfb, options, { stdio: ['ignore', 'pipe', 'ignore'] });
  const [number] = await once(screen.stdout, 'data');
  return { name: `:${String(number).trim()}`, close: () => void screen.kill() };
}
