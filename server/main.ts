import { createApp } from './app';
import { readSettings } from './settings';

const settings = readSettings(process.env);
const app = createApp(settings);

async function stop() {
  await app.close();
  process.exit(0);
}
process.once('SIGINT', stop);
process.once('SIGTERM', stop);

try {
  const { host, port, tlsCert } = settings;
  await app.listen({ host, port });
  const scheme = tlsCert ? 'https' : 'http';
  console.log(`Orvix Learning is running at ${scheme}://${host}:${port}`);
} catch (error) {
  console.error(`The server could not start: ${(error as Error).message}`);
  await app.close();
  process.exit(1);
}
