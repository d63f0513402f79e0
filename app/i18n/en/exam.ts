import type { exam as ru } from '../ru/exam';

export const exam: typeof ru = {
  noExam: 'This course has no exam yet',
  title: 'Final exam',
  text: '{n} questions from the whole course. You need {p}% correct to pass.',
  start: 'Start exam',
  online: 'You need an internet connection for the exam',
  passed: 'Exam passed!',
  failed: 'Not passed yet',
  score: 'Result: {p}%',
  getCert: 'Get certificate',
  question: 'Question {n} of {total}',
  finish: 'Finish',
  answered: '{n} of {total} answered',
  submitting: 'Checking…',
  testTitle: 'Unit test',
  testText: '{n} questions. Get {p}% right and the unit is done.',
  demoNote: 'You’re learning without a server, so this will be a demo certificate.',
  tips: 'The unit guides have all the key points.',
};
