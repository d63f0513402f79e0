import { useRef } from 'react';
import { call } from '../../core/api/call';
import type { ClassSummary } from '../../core/engine/school-cabinet';
import { isFound } from '../../core/engine/searchable';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { type FindRow, studentRow, userRow } from './find-rows';

const classesStayFresh = 30_000;
let known: { userId: string; at: number; classes: ClassSummary[] } | undefined;

/** The person's classes; fetched anew when the dialog opens, but not more than twice a minute. */
export function useClasses(wanted: boolean): readonly ClassSummary[] {
  const userId = useAppStore((state) => state.session?.userId);
  const own = known?.userId === userId ? known : undefined;
  const { data } = useFetched(userId && wanted ? 'classes' : undefined, async () => {
    if (own && Date.now() - own.at < classesStayFresh) return own.classes;
    const { classes } = await call('GET /api/teacher/classes');
    known = { userId: userId!, at: Date.now(), classes };
    return classes;
  });
  return data ?? own?.classes ?? [];
}

const shortest = 2;
const mostUsers = 6;
const pauseInTyping = 180;

const noRows: FindRow[] = [];

async function findUsers(q: string): Promise<FindRow[]> {
  const { items } = await call('GET /api/admin/users', { query: { q } });
  return items.slice(0, mostUsers).map(userRow);
}

async function findStudents(q: string): Promise<FindRow[]> {
  const { students } = await call('GET /api/teacher/search', { query: { q } });
  return students.map(studentRow);
}

/**
 * People whose name, login or phone fits, searched for on the server once the typing pauses: a
 * school's pupils, or all users for an administrator.
 */
export function useFoundPeople(inSchool: boolean, typed: string) {
  const text = typed.trim();
  const isLongEnough = text.length >= shortest;
  const { data, error, waiting } = useFetched(isLongEnough ? text : undefined, async (signal) => {
    await new Promise((resolve) => setTimeout(resolve, pauseInTyping));
    if (signal.aborted) return noRows;
    return inSchool ? findStudents(text) : findUsers(text);
  });

  // Until the next answer comes, rows of the last one that still fit stay in sight.
  const last = useRef(noRows);
  if (data || error || !isLongEnough) last.current = data ?? noRows;
  const fits = ({ title, sub = '' }: FindRow) => isFound(text, `${title} ${sub}`);
  return { rows: data ?? last.current.filter(fits), error, waiting };
}
