import type { AgeGroup } from '../../content/dsl';
import type { DayKey } from './days';

// What staff see of their classes and pupils. Times are in milliseconds, accuracy is a whole
// percentage, and scores go from 0 to 1.

export interface ClassSummary {
  id: string;
  name: string;
  ageGroup: AgeGroup;
  /** 0 for classes made before this was stored. */
  createdAt: number;
  students: number;
  /** How many of them have learnt in the last 7 days. */
  active7: number;
  /** How many haven't. Accounts made in these 7 days don't count as idle. */
  idle7: number;
  /** Who teaches it. */
  teacher?: string;
}

export interface ClassList {
  school?: { name: string };
  classes: ClassSummary[];
}

export interface ClassChanges {
  name?: string;
  ageGroup?: AgeGroup;
  note?: string;
  /** The courses that its pupils see first, in this order. */
  courses?: string[];
}

/** What a pupil signs in with. */
interface SignInNames {
  login?: string;
  phone?: string;
}

export interface ClassStudentRow extends SignInNames {
  id: string;
  name: string;
  level: number;
  xp: number;
  weekXp: number;
  streak: number;
  lessons: number;
  accuracy: number | null;
  /** When they last learnt. */
  lastActive: number | null;
  createdAt: number;
  /** Lessons done by course. */
  progress: Record<string, number>;
  /** Courses done to the end. */
  completed: string[];
}

export interface ClassDetail {
  class: Omit<ClassSummary, 'students'> & { note: string; courses: string[] };
  /** Sorted by name. */
  students: ClassStudentRow[];
  /** Authors' courses of the class, or begun by its pupils: the catalogue doesn't know them. */
  authorsCourses: { id: string; title?: string; lessons: number }[];
}

export interface StudentDetail {
  student: SignInNames & {
    id: string;
    name: string;
    group: AgeGroup;
    /** Null, like `className`, for a pupil who is in no class. */
    classId: string | null;
    className: string | null;
    lessons: number;
    streak: number;
    accuracy: number | null;
    lastActive: number | null;
  };
  /** The last 14, oldest first. */
  days: { day: DayKey; xp: number }[];
  /** Mistakes that wait for a review, by course. */
  weak: { course: string; title?: string; count: number }[];
  /** `title` belongs to authors' courses, which have no row in the catalogue. */
  courses: {
    id: string;
    title?: string;
    done: number;
    total: number;
    complete: boolean;
    exam: number | null;
  }[];
  certificates: {
    id: string;
    course: string;
    title: string | null;
    score: number;
    issuedAt: number;
  }[];
}

export interface StudentSearchHit extends SignInNames {
  id: string;
  name: string;
  className: string | null;
}

export interface NewStudent extends SignInNames {
  name: string;
  birthDate?: DayKey;
}

/** What staff hand to the account's owner. The server keeps only a hash of the password. */
export interface IssuedCredentials {
  id: string;
  name: string;
  login: string;
  password: string;
}

export interface SchoolTeacherRow {
  id: string;
  name: string;
  login: string;
  role: 'teacher' | 'owner';
  blocked: boolean;
  classes: number;
  students: number;
  active7: number;
  /** When they last used the application. */
  lastSeen: number | null;
}

export interface SchoolOverview {
  school?: { name: string; city?: string };
  totals: {
    /** Without those who have left: they are in no class, and haven't learnt for months. */
    students: number;
    active7: number;
    weekLessons: number;
    certificates: number;
    /** How many of these students are in no class. */
    unassigned: number;
  };
  teachers: SchoolTeacherRow[];
  courses: { id: string; title?: string; learners: number; completed: number }[];
}
