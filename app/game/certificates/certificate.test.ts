import { expect, onTestFinished, test, vi } from 'vitest';
import type { Certificate } from '../../core/engine/calls';
import { formatDate } from '../../ui/format';
import { certificateLanguage, certificateTitle, issueDay } from './certificate-course';
import { pdfOf } from './certificate-files';
import { wrapText } from './drawing/canvas-tools';
import { certificateRandom } from './drawing/confetti';

const certificate: Certificate = {
  id: 'DEMO-LOGIC',
  course: 'logic',
  name: 'Anna',
  score: 1,
  hours: 2.5,
  issuedAt: 0,
  ageGroup: null,
};

test('the document counts its bytes, also those of the picture', async () => {
  const jpeg = new Uint8Array(100_000).fill(0xe2);
  const pdf = pdfOf(jpeg, { width: 1754, height: 1240 });
  expect(pdf.size).toBe(100_808);
  const text = Buffer.from(await pdf.arrayBuffer()).toString('latin1');
  expect(text.indexOf('xref\n0 7')).toBe(100_591);
  expect(text).toMatch(/startxref\n100591\n%%EOF$/);
  const offsets = [...text.matchAll(/^(\d{10}) 00000 n $/gm)].map(([, offset]) => Number(offset));
  expect(offsets).toEqual([19, 68, 125, 255, 100_427, 100_507]);
  for (const [i, offset] of offsets.entries()) {
    expect(text.slice(offset)).toMatch(new RegExp(`^${i + 1} 0 obj\n`));
  }
});

test('a certificate has the same confetti everywhere', () => {
  const random = certificateRandom('DEMO-LOGIC');
  expect([random(), random(), random()]).toEqual([0.8353, 0.9437, 0.4823]);
});

test('the reader gets the certificate in a language of the course', () => {
  const authors = { ...certificate, course: 'x1', titles: { uz: 'Taom' } };
  expect(certificateLanguage(authors, 'en')).toBe('uz');
  expect(certificateTitle(authors, 'uz')).toBe('Taom');
  // The English course is taught in Russian and Uzbek.
  const english = { ...certificate, course: 'english' };
  expect(certificateLanguage(english, 'en')).toBe('ru');
  expect(certificateLanguage({ ...english, locale: 'uz' }, 'en')).toBe('uz');
  expect(certificateTitle({ ...certificate, course: 'gone' }, 'en')).toBe('gone');
});

test('a certificate names the day that it had in Tashkent, wherever it is opened', () => {
  const late = { ...certificate, issuedAt: Date.UTC(2026, 2, 1, 20) };
  onTestFinished(() => void vi.unstubAllEnvs());
  for (const place of ['America/New_York', 'Asia/Tashkent', 'Asia/Tokyo']) {
    vi.stubEnv('TZ', place);
    expect(formatDate(issueDay(late), 'en'), place).toBe('2 March 2026');
  }
});

test('a word that is wider than the line stands alone', () => {
  const context = { measureText: (line: string) => ({ width: line.length }) as TextMetrics };
  expect(wrapText(context, 'aa bb unbreakable c', 5)).toEqual(['aa bb', 'unbreakable', 'c']);
});
