import type {
  ClassDetail,
  ClassList,
  ClassSummary,
  StudentDetail,
} from '../../app/core/engine/school-cabinet';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import type { Call } from '../route';
import { activeSince, authorsCoursesAmong, classRow, pupilCard, pupilsOf } from './pupil-figures';
import { reachClass, reachPupil } from './reach';

type Asked<Params = undefined> = Pick<Call<'staff', { params: Params }>, 'user' | 'params'>;

// 7-А stands before 10-А.
const byName = new Intl.Collator('ru', { numeric: true });

/** Owners see all classes of their school, everybody else those that they teach. */
export function listClasses(server: Server, { user }: Pick<Call<'staff'>, 'user'>): ClassList {
  const { id, role, schoolId } = user;
  const school = server.db.get<{ name: string }>('SELECT name FROM schools WHERE id = ?', schoolId);
  const classes =
    role === 'owner' && school
      ? summaries(server, 'classes.schoolId', schoolId)
      : summaries(server, 'classes.teacherId', id);
  return { ...(school && { school }), classes };
}

export function showClass(server: Server, { user, params }: Asked<{ id: string }>): ClassDetail {
  const { id, note, courses } = reachClass(server, user, params.id);
  const { students, ...summary } = summaries(server, 'classes.id', id)[0]!;
  const assigned: string[] = JSON.parse(courses);
  const pupils = pupilsOf(server, id).map((pupil) => classRow(server, pupil));
  const learnt = pupils.flatMap(({ progress }) => Object.keys(progress));
  return {
    class: { ...summary, note, courses: assigned },
    students: pupils,
    authorsCourses: authorsCoursesAmong(server, [...assigned, ...learnt]),
  };
}

export function showPupil(server: Server, { user, params }: Asked<{ id: string }>): StudentDetail {
  return pupilCard(server, reachPupil(server, user, params.id));
}

function summaries(
  server: Server,
  column: 'classes.id' | 'classes.schoolId' | 'classes.teacherId',
  value: User['schoolId'],
): ClassSummary[] {
  const rows = server.db.all<ClassSummary & { teacher: string | null }>(
    `SELECT classes.id, classes.name, classes.ageGroup, classes.createdAt, teachers.name AS teacher,
       count(pupils.id) AS students, count(iif(pupils.activeAt >= $since, 1, NULL)) AS active7,
       count(iif(max(pupils.createdAt, coalesce(pupils.activeAt, 0)) < $since, 1, NULL)) AS idle7
     FROM classes
       LEFT JOIN users AS teachers ON teachers.id = teacherId
       LEFT JOIN users AS pupils ON pupils.classId = classes.id AND pupils.role = 'student'
     WHERE ${column} = $value GROUP BY classes.id ORDER BY classes.id`,
    { since: activeSince(server), value },
  );
  return rows
    .map(({ teacher, ...row }) => ({ ...row, ...(teacher && { teacher }) }))
    .sort((a, b) => byName.compare(a.name, b.name) || b.createdAt - a.createdAt);
}
