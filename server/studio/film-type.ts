const webmStart = Buffer.from([0x1a, 0x45, 0xdf, 0xa3]);
/** QuickTime's own films, and pictures in the same wrapping. */
const otherBrands = ['qt  ', 'heic', 'heix', 'mif1', 'msf1', 'avif', 'avis'];

/** By its first bytes: names and types are only what somebody says. */
export function filmType(bytes: Uint8Array): 'video/webm' | 'video/mp4' | undefined {
  const start = Buffer.from(bytes.subarray(0, 64));
  if (start.subarray(0, 4).equals(webmStart)) {
    return start.includes('webm') ? 'video/webm' : undefined;
  }
  const isMp4 = start.toString('latin1', 4, 8) === 'ftyp';
  const brand = start.toString('latin1', 8, 12);
  return isMp4 && brand.length === 4 && !otherBrands.includes(brand) ? 'video/mp4' : undefined;
}
