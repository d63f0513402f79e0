const webmStart = Buffer.from([0x1a, 0x45, 0xdf, 0xa3]);
/** Files that begin like MP4 and are something else: QuickTime's films, and pictures. */
const otherBrands = ['qt  ', 'heic', 'heix', 'mif1', 'msf1', 'avif', 'avis'];

/** Recognises a film by its first bytes: name and type are only what the sender says. */
export function filmType(bytes: Uint8Array): 'video/webm' | 'video/mp4' | undefined {
  const start = Buffer.from(bytes.subarray(0, 64));
  if (start.subarray(0, 4).equals(webmStart)) {
    return start.includes('webm') ? 'video/webm' : undefined;
  }
  const isMp4 = start.toString('latin1', 4, 8) === 'ftyp';
  const brand = start.toString('latin1', 8, 12);
  return isMp4 && brand.length === 4 && !otherBrands.includes(brand) ? 'video/mp4' : undefined;
}
