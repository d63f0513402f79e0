import { adminGroupOf, adminSections, adminUserPath } from '../../core/admin-sections';
import { pushRecent, type RecentItem } from '../../core/device/recent';
import type { Role } from '../../core/engine/account/profile';
import type { AdminUserRow } from '../../core/engine/admin-panel';
import type { ClassSummary, StudentSearchHit } from '../../core/engine/school-cabinet';
import { isFound } from '../../core/engine/searchable';
import type { I18n, TextKey } from '../../core/text';
import { matchRoute } from '../../ui/router';

export interface FindRow {
  key: string;
  kind: 'class' | 'student' | 'user' | 'section' | 'action' | 'addStudent';
  /** The address that the row opens. */
  go: string;
  title: string;
  sub?: string;
}

export interface FindGroup {
  title: string;
  rows: readonly FindRow[];
}

type Texts = Pick<I18n<TextKey<'staff'>>, 't' | 'p'>;

/** What the rows depend on besides the query and the server's search. */
export interface FindContext extends Texts {
  role: Role;
  path: string;
  classes: readonly ClassSummary[];
  hasStudio: boolean;
}

const mostClasses = 6;

const line = (...parts: (string | false | null | undefined)[]) => parts.filter(Boolean).join(' · ');

export function studentRow({ id, name, className, login, phone }: StudentSearchHit): FindRow {
  const go = `/teacher/student/${encodeURIComponent(id)}`;
  return { key: `s${id}`, kind: 'student', go, title: name, sub: line(className, login ?? phone) };
}

export function userRow({ id, name, phone, login, school }: AdminUserRow): FindRow {
  const go = adminUserPath(id);
  return { key: `u${id}`, kind: 'user', go, title: name, sub: line(phone ?? login, school) };
}

const recentKinds = ['class', 'student', 'user'] as const;

export function rememberRow({ kind, go, title, sub }: FindRow) {
  if (recentKinds.some((known) => known === kind)) pushRecent({ go, title, sub, kind });
}

const recentRow = ({ go, title, sub, kind }: RecentItem): FindRow => ({
  key: `r${go}`,
  kind: recentKinds.find((known) => known === kind) ?? 'section',
  go,
  title,
  sub,
});

const section = (go: string, title: string, sub?: string): FindRow => ({
  key: `x${go}`,
  kind: 'section',
  go,
  title,
  sub,
});

function sectionRows({ role, hasStudio, t }: FindContext): FindRow[] {
  if (role === 'admin') {
    return [
      ...adminSections.map((id) =>
        section(`/admin/${id}`, t(`admin.${id}`), t(`admin.grp_${adminGroupOf(id).id}`)),
      ),
      section('/learn', t('nav.learn')),
      section('/settings', t('settings.title')),
    ];
  }
  const isOwner = role === 'owner';
  return [
    section('/teacher', t('teacher.classes')),
    ...(isOwner ? [section('/teacher/school', t('teacher.overview'), t('teacher.teachers'))] : []),
    ...(hasStudio ? [section('/teacher/studio', t('author.tab'))] : []),
    section('/learn', t('teacher.learnTitle')),
    section('/profile', t('nav.profile')),
    section('/settings', t('settings.title')),
  ];
}

function actionRows({ role, path, classes, t }: FindContext): FindRow[] {
  if (role === 'admin') return [];
  const id = matchRoute('/teacher/class/:id', path)?.id;
  const here = classes.find((known) => known.id === id);
  const newClass: FindRow = {
    key: 'new-class',
    kind: 'action',
    go: '/teacher?new=1',
    title: t('teacher.newClass'),
  };
  if (!here) return [newClass];
  const newStudent: FindRow = {
    key: 'new-student',
    kind: 'addStudent',
    go: `${path}?add=1`,
    title: t('find.addStudentTo', { name: here.name }),
  };
  return [newStudent, newClass];
}

const classRows = ({ role, classes, p }: FindContext): FindRow[] =>
  classes.map(({ id, name, students, teacher }) => ({
    key: `c${id}`,
    kind: 'class',
    go: `/teacher/class/${encodeURIComponent(id)}`,
    title: name,
    sub: line(`${students} ${p('student', students)}`, role === 'owner' && teacher),
  }));

/** What is listed below the search field; `found` is the server's part of it. */
export function findGroups(
  context: FindContext,
  query: string,
  recent: readonly RecentItem[],
  found: readonly FindRow[],
): FindGroup[] {
  const { role, t } = context;
  const fits = (text: string) => isFound(query, text);
  const sections = sectionRows(context);
  const actions = actionRows(context);
  const groups = query.trim()
    ? [
        { title: t(role === 'admin' ? 'find.users' : 'find.students'), rows: found },
        {
          title: t('find.classes'),
          rows: classRows(context)
            .filter(({ title }) => fits(title))
            .slice(0, mostClasses),
        },
        { title: t('find.actions'), rows: actions.filter(({ title }) => fits(title)) },
        {
          title: t('find.sections'),
          rows: sections.filter(({ title, sub = '' }) => fits(`${title} ${sub}`)),
        },
      ]
    : [
        { title: t('find.recent'), rows: recent.map(recentRow) },
        { title: t('find.actions'), rows: actions },
        {
          title: t('find.classes'),
          rows: classRows(context)
            .filter(({ go }) => !recent.some((item) => item.go === go))
            .slice(0, mostClasses),
        },
        { title: t('find.sections'), rows: sections },
      ];
  return groups.filter(({ rows }) => rows.length > 0);
}
