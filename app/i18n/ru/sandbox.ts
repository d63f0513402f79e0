export const sandbox = {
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
