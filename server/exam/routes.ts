import { type Route, route } from '../route';
import { startBody, startExam, submitBody, submitExam } from './exams';

export const examRoutes: Route[] = [
  route('POST /api/exam/start', 'user', startExam, { body: startBody }),
  route('POST /api/exam/submit', 'user', submitExam, { body: submitBody }),
];
