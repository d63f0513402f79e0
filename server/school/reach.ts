import type { AgeGroup } from '../../app/content/dsl';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { Refusal } from '../http/refusal';

// Whom staff may see and change. An id that there isn't and one that is somebody else's are answered
// alike: nobody learns which pupils another school has.

/** A row of the table `classes`. */
export interface ClassRow {
  id: string;
  schoolId: string | null;
  teacherId: string | null;
  name: string;
  ageGroup: AgeGroup;
  note: string;
  /** A JSON list. */
  courses: string;
  createdAt: number;
}

type Staff = Pick<User, 'id' | 'role' | 'schoolId'>;

export function reachClass({ db }: Server, staff: Staff, id: string): ClassRow {
  const found = db.get<ClassRow>('SELECT * FROM classes WHERE id = ?', id);
  if (!found || !isTheirs(staff, found)) throw new Refusal('notFound');
  return found;
}

export function reachPupil({ db }: Server, staff: Staff, id: string): User {
  const found = db.get<User & { teacherId: string | null }>(
    `SELECT users.*, teacherId FROM users LEFT JOIN classes ON classes.id = classId
     WHERE users.id = ? AND role = 'student'`,
    id,
  );
  if (!found || !isTheirs(staff, found)) throw new Refusal('notFound');
  const { teacherId, ...pupil } = found;
  return pupil;
}

function isTheirs(
  { id, role, schoolId }: Staff,
  record: Pick<ClassRow, 'schoolId' | 'teacherId'>,
): boolean {
  if (role === 'admin' || record.teacherId === id) return true;
  return role === 'owner' && schoolId !== null && record.schoolId === schoolId;
}
