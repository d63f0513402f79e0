import type { exam as ru } from '../ru/exam';

export const exam: typeof ru = {
  noExam: 'noExam',
  title: 'title',
  text: 'text',
  start: 'start',
  online: 'online',
  passed: 'passed',
  failed: 'failed',
  score: 'score',
  getCert: 'getCert',
  question: 'question',
  finish: 'finish',
  answered: 'answered',
  submitting: 'submitting',
  testTitle: 'testTitle',
  testText: 'testText',
  demoNote: 'demoNote',
  tips: 'tips',
};
