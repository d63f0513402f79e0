import { mayAuthor } from '../data/authors';
import type { Server } from '../data/server';
import { findUser, type User } from '../data/users';
import { Refusal } from '../http/refusal';
import type { CourseRow } from './versions';

export function findCourse({ db }: Server, id: string): CourseRow | undefined {
  return db.get('SELECT * FROM studioCourses WHERE id = ?', id);
}

export function authorOf(server: Server, { authorId }: CourseRow): User | undefined {
  return authorId ? findUser(server, 'id', authorId) : undefined;
}

/** Authors may change their courses, and so may the owner of their school and administrators. */
export function mayChange(server: Server, user: User, course: CourseRow): boolean {
  if (user.role === 'admin') return true;
  if (user.id === course.authorId) return mayAuthor(server, user);
  const { schoolId } = user;
  return user.role === 'owner' && !!schoolId && authorOf(server, course)?.schoolId === schoolId;
}

export function reachCourse(server: Server, user: User, id: string): CourseRow {
  const course = findCourse(server, id);
  if (!course) throw new Refusal('notFound');
  if (!mayChange(server, user, course)) throw new Refusal('forbidden');
  return course;
}
