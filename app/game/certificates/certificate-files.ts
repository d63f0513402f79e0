import type { Certificate } from '../../core/engine/calls';

export function certificateFileName({ course, id }: Certificate, ending: 'png' | 'pdf'): string {
  return `Orvix-Learning-${course}-${id}.${ending}`;
}

export function canvasBlob(
  canvas: HTMLCanvasElement,
  type = 'image/png',
  quality = 0.95,
): Promise<Blob> {
  return new Promise((resolve, reject) => {
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('toBlob'))), type, quality);
  });
}

/** A PDF of one A4 page that the picture fills. */
export async function certificatePdf(canvas: HTMLCanvasElement): Promise<Blob> {
  const jpeg = await canvasBlob(canvas, 'image/jpeg', 0.93);
  return pdfOf(new Uint8Array(await jpeg.arrayBuffer()), canvas);
}

export function pdfOf(
  jpeg: Uint8Array<ArrayBuffer>,
  { width, height }: { width: number; height: number },
): Blob {
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  // In bytes: the table at the end says at which byte each object begins.
  let length = 0;
  const write = (...parts: (string | Uint8Array<ArrayBuffer>)[]) => {
    for (const part of parts) {
      const bytes = typeof part === 'string' ? new TextEncoder().encode(part) : part;
      chunks.push(bytes);
      length += bytes.length;
    }
  };
  const page = 'q 842 0 0 595 0 0 cm /Im0 Do Q';
  const objects = [
    ['<< /Type /Catalog /Pages 2 0 R >>'],
    ['<< /Type /Pages /Kids [3 0 R] /Count 1 >>'],
    [
      '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 842 595] /Resources << /XObject << /Im0 4 0 R >> >> /Contents 5 0 R >>',
    ],
    [
      `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${jpeg.length} >>\nstream\n`,
      jpeg,
      '\nendstream',
    ],
    [`<< /Length ${page.length} >>\nstream\n${page}\nendstream`],
    ['<< /Title (Orvix Learning Certificate) /Producer (Orvix Learning) >>'],
  ];

  // Bytes beyond ASCII tell programs that the file is binary and must not be converted as text.
  write('%PDF-1.4\n%âãÏÓ\n');
  const offsets = objects.map((body, i) => {
    const offset = length;
    write(`${i + 1} 0 obj\n`, ...body, '\nendobj\n');
    return offset;
  });
  const table = length;
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`);
  write(`xref\n0 7\n0000000000 65535 f \n${entries.join('')}`);
  write(`trailer\n<< /Size 7 /Root 1 0 R /Info 6 0 R >>\nstartxref\n${table}\n%%EOF`);
  return new Blob(chunks, { type: 'application/pdf' });
}
