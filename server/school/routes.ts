import { type Route, route } from '../route';
import { listClasses, showClass, showPupil } from './class-pages';
import { changeClass, classBody, classChangesBody, createClass, deleteClass } from './classes';
import { showSchool } from './overview';
import {
  addPupils,
  givePupilPassword,
  moveBody,
  movePupil,
  nameBody,
  pupilsBody,
  removePupil,
  renamePupil,
  searchPupils,
  searchQuery,
} from './pupils';
import { addTeacher, blockBody, blockTeacher, giveTeacherPassword, teacherBody } from './teachers';

export const schoolRoutes: Route[] = [
  route('GET /api/teacher/classes', 'staff', listClasses),
  route('POST /api/teacher/classes', 'staff', createClass, { body: classBody }),
  route('GET /api/teacher/classes/:id', 'staff', showClass),
  route('PATCH /api/teacher/classes/:id', 'staff', changeClass, { body: classChangesBody }),
  route('DELETE /api/teacher/classes/:id', 'staff', deleteClass),

  route('POST /api/teacher/classes/:id/students', 'staff', addPupils, { body: pupilsBody }),
  route('DELETE /api/teacher/classes/:id/students/:studentId', 'staff', removePupil),
  route('GET /api/teacher/students/:id', 'staff', showPupil),
  route('PATCH /api/teacher/students/:id', 'staff', renamePupil, { body: nameBody }),
  route('POST /api/teacher/students/:id/password', 'staff', givePupilPassword),
  route('POST /api/teacher/students/:id/move', 'staff', movePupil, { body: moveBody }),
  route('GET /api/teacher/search', 'staff', searchPupils, { query: searchQuery }),

  route('GET /api/teacher/school', 'school', showSchool),
  route('POST /api/teacher/teachers', 'school', addTeacher, { body: teacherBody }),
  route('PATCH /api/teacher/teachers/:id', 'school', blockTeacher, { body: blockBody }),
  route('POST /api/teacher/teachers/:id/password', 'school', giveTeacherPassword),
];
