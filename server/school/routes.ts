import { type Route, route } from '../route';
import { listClasses, showClass, showPupil } from './class-pages';
import { showSchool } from './overview';

export const schoolRoutes: Route[] = [
  route('GET /api/teacher/classes', 'staff', listClasses),
  route('GET /api/teacher/classes/:id', 'staff', showClass),
  route('GET /api/teacher/students/:id', 'staff', showPupil),
  route('GET /api/teacher/school', 'school', showSchool),
];
