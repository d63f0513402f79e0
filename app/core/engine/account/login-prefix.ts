import { toLatin } from '../latin';

/** A name as a part of a login, with dots between its words: "7-А класс" is "7.a.klass". */
export function transliterateLogin(text: string): string {
  return toLatin(text.toLowerCase())
    .replace(/[^a-z\d]+/g, '.')
    .replace(/^\.|\.$/g, '')
    .slice(0, 20);
}

/** What the logins of a class begin with until its teacher chooses something else. */
export function defaultLoginPrefix(schoolName: string, className: string): string {
  const [firstWord = ''] = schoolName.split(/\s/);
  const school = transliterateLogin(firstWord).replaceAll('.', '').slice(0, 12) || 'orvix';
  return `${school}.${transliterateLogin(className)}`;
}

/** Makes a typed prefix fit for logins; the server appends `.01`, `.02` and so on. */
export function cleanLoginPrefix(typed: string): string {
  const prefix = typed
    .toLowerCase()
    .replace(/[^a-z\d.-]/g, '')
    .replace(/([.-])[.-]+/g, '$1')
    .replace(/^[.-]/, '')
    .slice(0, 34)
    .replace(/[.-]$/, '');
  // Digits alone could be somebody's phone number.
  return /[a-z]/.test(prefix) ? prefix : 'orvix';
}
