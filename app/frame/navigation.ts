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
import type { Tab } from './screen-row';

export interface NavItem {
  tab: Tab;
  path: string;
  icon: LucideIcon;
  key: TextKey;
}

const learn: NavItem = { tab: 'learn', path: '/learn', icon: BookOpen, key: 'nav.learn' };
const play: NavItem = { tab: 'practice', path: '/practice', icon: Dumbbell, key: 'nav.play' };
const profile: NavItem = { tab: 'profile', path: '/profile', icon: User, key: 'nav.profile' };
const studio: NavItem = { tab: 'studio', path: '/studio', icon: PenLine, key: 'author.tab' };
const admin: NavItem = { tab: 'admin', path: '/admin', icon: Shield, key: 'nav.admin' };

const cabinet = (role: Role): NavItem => ({
  tab: 'staff',
  path: staffHomePath(role),
  icon: GraduationCap,
  key: role === 'owner' ? 'nav.school' : 'nav.teacher',
});

export function navItemsFor(role: Role | undefined, author: Profile['author']): NavItem[] {
  if (role === 'admin') return [admin, learn, play, profile];
  if (isTeacherOrOwner(role)) return [cabinet(role), learn, profile];
  return author === 'approved' ? [learn, play, studio, profile] : [learn, play, profile];
}
