/** What the page can ask of the program; each message carries one value. */
export const messages = {
  reminder: 'orvix:reminder',
  notice: 'orvix:notice',
  open: 'orvix:open',
} as const;

export interface DesktopNotice {
  title: string;
  body: string;
}

export function desktopNotice(title: unknown, body: unknown): DesktopNotice {
  return { title: String(title ?? '').slice(0, 80), body: String(body ?? '').slice(0, 240) };
}
