import type { ex as ru } from '../ru/ex';

export const ex: typeof ru = {
  choose: 'choose',
  multi: 'multi',
  tfTrue: 'tfTrue',
  tfFalse: 'tfFalse',
  tfPrompt: 'tfPrompt',
  input: 'input',
  order: 'order',
  match: 'match',
  gap: 'gap',
  build: 'build',
  listen: 'listen',
  sort: 'sort',
  listenAgain: 'listenAgain',
  listenSlow: 'listenSlow',
  tapToRemove: 'tapToRemove',
  tts: 'tts',
  placeholder: 'placeholder',
  pairsLeft: 'pairsLeft',
  yourOrder: 'yourOrder',
  options: 'options',
};
