/**
 * The form in which texts are compared when people search: capitals, ё and е, and the many signs for
 * the Uzbek apostrophe, which people also leave out, make no difference.
 */
export function searchable(text: string): string {
  return text
    .normalize('NFC')
    .toLowerCase()
    .replace(/ё/g, 'е')
    .replace(/['`´‘’ʹʻʼ′]/g, '');
}
