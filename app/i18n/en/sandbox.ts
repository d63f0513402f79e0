import type { sandbox as ru } from '../ru/sandbox';

export const sandbox: typeof ru = {
  run: 'Run',
  reset: 'Reset',
  output: 'Output',
  console: 'Console',
  pyLoading: 'Loading Python: about 10 MB, first time only…',
  pyOffline: 'Python isn’t loaded yet. Go online and run your code again.',
  running: 'The program is still running…',
  examples: 'Examples',
  preview: 'Page preview',
  empty: 'Your result will appear here',
};
