import { cleanLine } from '../../app/core/engine/account/names';
import { Refusal } from './refusal';

// What people type into forms, as others get to see it.

/** What something is called. */
export function readTitle(typed: string): string {
  const title = cleanLine(typed);
  if (title.length < 1 || title.length > 80) throw new Refusal('badRequest');
  return title;
}

/** An address on the web, or nothing. */
export function readLink(typed: string): string {
  const text = typed.trim();
  // "https://" alone is only the beginning of one.
  const isLink = /^https:\/\/[^\s/]\S*$/i.test(text) && URL.canParse(text);
  if (text && !isLink) throw new Refusal('badRequest');
  return text;
}
