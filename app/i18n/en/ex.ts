import type { ex as ru } from '../ru/ex';

export const ex: typeof ru = {
  choose: 'Choose the answer',
  multi: 'Choose all correct answers',
  tfTrue: 'True',
  tfFalse: 'False',
  tfPrompt: 'True or false?',
  input: 'Type the answer',
  order: 'Put in order',
  match: 'Match the pairs',
  gap: 'Fill in the gap',
  build: 'Build the answer',
  listen: 'Listen and choose',
  sort: 'Sort into groups',
  listenAgain: 'Listen',
  listenSlow: 'Listen slowly',
  tapToRemove: 'Tap to remove',
  tts: 'No sound? Read it',
  placeholder: 'Your answer',
  pairsLeft: 'Pairs left: {n}',
  yourOrder: 'Your answer',
  options: 'Options',
};
