import { liveCourses } from './catalog/course-facts';
import { saveJson } from './device/storage';

// Remembers through the sign-in what a visitor came for. All but the invitation code is forgotten
// when the tab closes.

/** The invitation code of the link that led here; it waits on the device until an account is made. */
export const referralKey = 'ovx.ref';

/** An invitation code in the address is kept for the registration, which may come days later. */
export function rememberInvitation() {
  const codeIn = (query = '') => new URLSearchParams(query).get('ref');
  const code = codeIn(location.hash.split('?')[1]) || codeIn(location.search);
  if (code) saveJson(referralKey, code.toUpperCase().slice(0, 12));
}

const afterLoginKey = 'ovx.after';
const wantedCourseKey = 'ovx.wantCourse';

function read(key: string): string | undefined {
  try {
    return sessionStorage.getItem(key) ?? undefined;
  } catch {
    return undefined; // private modes refuse access
  }
}

function write(key: string, value: string | undefined) {
  try {
    if (value === undefined) sessionStorage.removeItem(key);
    else sessionStorage.setItem(key, value);
  } catch {
    // The page that the visitor wanted is forgotten, but the sign-in works.
  }
}

export const rememberAfterLogin = (path: string) => write(afterLoginKey, path);

export function takeAfterLogin(): string | undefined {
  const path = read(afterLoginKey);
  write(afterLoginKey, undefined);
  return path;
}

export function rememberWantedCourse(id: string) {
  if (liveCourses.includes(id)) write(wantedCourseKey, id);
}

export function peekWantedCourse(): string | undefined {
  const id = read(wantedCourseKey);
  return id && liveCourses.includes(id) ? id : undefined;
}

export function takeWantedCourse(): string | undefined {
  const id = peekWantedCourse();
  write(wantedCourseKey, undefined);
  return id;
}
