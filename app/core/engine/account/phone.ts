/** The number in the form +998901234567, or null when it can't be one. */
export function normalizePhone(typed: string): string | null {
  const kept = typed.replace(/[^\d+]/g, '').replace(/^00/, '+');
  const digits = kept.replace(/\+/g, '');
  if (!kept.startsWith('+') && digits.length === 9) return `+998${digits}`;
  if (digits.length < 10 || digits.length > 15) return null;
  // After a plus, 998 is certainly Uzbekistan's code, and its numbers have 12 digits.
  if (kept.startsWith('+') && digits.startsWith('998') && digits.length !== 12) return null;
  return `+${digits}`;
}
