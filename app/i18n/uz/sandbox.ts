import type { sandbox as ru } from '../ru/sandbox';

export const sandbox: typeof ru = {
  run: 'run',
  reset: 'reset',
  output: 'output',
  console: 'console',
  pyLoading: 'pyLoading',
  pyOffline: 'pyOffline',
  examples: 'examples',
  preview: 'preview',
  empty: 'empty',
};
