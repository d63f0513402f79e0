// Copies everything the server remembers into a new folder, also while it runs:
// npm run backup [-- <folder for backups>]
import { join, resolve } from 'node:path';
import { backUp, backupFolder } from '../server/data/backup';
import { readSettings } from '../server/settings';

try {
  const { data } = readSettings(process.env);
  const [folder = join(data, backupFolder)] = process.argv.slice(2);
  const name = new Date().toISOString().slice(0, 19).replaceAll(':', '-');
  const target = resolve(folder, name);
  backUp(data, target);
  console.log(`The backup is in ${target}`);
} catch (error) {
  console.error(`There is no backup: ${(error as Error).message}`);
  process.exitCode = 1;
}
