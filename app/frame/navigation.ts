import {
  BookOpen,
  Dumbbell,
  GraduationCap,
  type LucideIcon,
  PenLine,
  Shield,
  User,
} from 'lucide-react';
import type { Profile, Role } from '../core/engine/account/profile';
import { staffHomePath } from '../core/engine/account/profile';
import { isTeacherOrOwner } from '../core/engine/learn/access';
import type { TextKey } from '../i18n/dictionary';

export interface NavItem {
  path: string;
  icon: LucideIcon;
  key: TextKey;
}

const learn: NavItem = { path: '/learn', icon: BookOpen, key: 'nav.learn' };
const play: NavItem = { path: '/practice', icon: Dumbbell, key: 'nav.play' };
const profile: NavItem = { path: '/profile', icon: User, key: 'nav.profile' };
const studio: NavItem = { path: '/studio', icon: PenLine, key: 'author.tab' };
const admin: NavItem = { path: '/admin', icon: Shield, key: 'nav.admin' };

const cabinet = (role: Role): NavItem => ({
  path: staffHomePath(role),
  icon: GraduationCap,
  key: role === 'owner' ? 'nav.school' : 'nav.teacher',
});

export function navItemsFor(role: Role | undefined, author: Profile['author']): NavItem[] {
  if (role === 'admin') return [admin, learn, play, profile];
  if (isTeacherOrOwner(role)) return [cabinet(role), learn, profile];
  return author === 'approved' ? [learn, play, studio, profile] : [learn, play, profile];
}

const tabs: [tab: string, roots: string[]][] = [
  ['/studio', ['/studio']],
  ['/admin', ['/admin']],
  ['/learn', ['/learn', '/courses', '/course/', '/guide', '/market', '/x/']],
  ['/practice', ['/practice', '/sandbox', '/videos', '/glossary', '/league', '/quests', '/arena']],
  [
    '/profile',
    ['/profile', '/settings', '/achievements', '/heroes', '/certificate', '/invite', '/shop'],
  ],
];

/** The tab that is marked current on a path. */
export function activeTab(path: string, role: Role | undefined): string {
  if (path.startsWith('/teacher')) return staffHomePath(role);
  return tabs.find(([, roots]) => roots.some((root) => path.startsWith(root)))?.[0] ?? path;
}
