import type { AddressInfo } from 'node:net';
import { createApp } from './app';
import { readSettings } from './settings';

const settings = readSettings(process.env);
const app = createApp(settings);

// Ctrl+C reaches this process twice when a script started it: closing again does no harm.
async function stop() {
  await app.close();
  process.exit(0);
}
process.on('SIGINT', stop);
process.on('SIGTERM', stop);

try {
  const { host, port, tlsCert } = settings;
  await app.listen({ host, port });
  const scheme = tlsCert ? 'https' : 'http';
  // Port 0 asks the system for a free one.
  const { port: actual } = app.server.address() as AddressInfo;
  console.log(`Orvix Learning is running at ${scheme}://${host}:${actual}`);
} catch (error) {
  console.error(`The server could not start: ${(error as Error).message}`);
  await app.close();
  process.exit(1);
}
