import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { findXvfb } from '../scripts/setup.mjs';

/**
 * A port for a program that a test starts. It is random, because the system may name the same free
 * port to two tests before either uses it. It is below the range from which the system gives ports
 * to the connections of other tests.
 */
export const randomPort = () => 20_000 + Math.floor(Math.random() * 12_000);

/** Starts a virtual screen for windows, or uses the computer's own if there is no Xvfb. */
export async function openScreen() {
  const xvfb = findXvfb();
  if (!xvfb) return { name: process.env.DISPLAY, close: () => {} };
  const options = ['-displayfd', '1', '-screen', '0', '1400x900x24', '-nolisten', 'tcp'];
  const screen = spawn(xvfb, options, { stdio: ['ignore', 'pipe', 'ignore'] });
  const [number] = await once(screen.stdout, 'data');
  return { name: `:${String(number).trim()}`, close: () => void screen.kill() };
}
