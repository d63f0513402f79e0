import qrcode from 'qrcode-generator';
import { catalogEntry } from '../../../core/catalog/catalog';
import type { Certificate } from '../../../core/engine/calls';
import { useAppStore } from '../../../core/store';
import { withoutProtocol } from '../../../ui/format';
import { verifyAddress } from '../certificate-course';
import {
  displayFont,
  fitFont,
  height,
  middle,
  roundRectPath,
  textFont,
  turned,
  wrapText,
} from './canvas-tools';
import type { CertificateTexts } from './certificate-texts';

export interface CertificatePalette {
  ink: string;
  /** Captions and the disclaimer. */
  dim: string;
  /** The certificate's number. */
  accent: string;
  /** The product's name. */
  brand: string;
  qrFg: string;
  /** The background is light, so the QR code's panel gets an outline. */
  light?: true;
  disclaimerWidth: number;
}

/** Who has issued the certificate, and how to check it. */
export function drawIssuerBlock(
  context: CanvasRenderingContext2D,
  certificate: Certificate,
  { t }: CertificateTexts,
  palette: CertificatePalette,
) {
  const { ink, dim, accent, brand } = palette;
  const write = (line: string, x: number, y: number, font: string, color: string) => {
    context.font = font;
    context.fillStyle = color;
    context.fillText(line, x, y);
  };

  context.textAlign = 'left';
  write(t('cert.issuedBy'), 130, 950, `400 22px ${textFont}`, dim);
  const school = useAppStore.getState().profile?.school?.name;
  const issuers = t('cert.issuers').split(' · ');
  if (school && !certificate.demo) issuers.push(t('cert.partnerSchool', { school }));
  for (const [i, line] of issuers.entries()) {
    // A school's full name can be long, and must end before what stands on the right.
    fitFont(context, line, (size) => `700 ${size}px ${textFont}`, 26, 1160);
    write(line, 130, 990 + 38 * i, context.font, ink);
  }
  write('Orvix Learning', 130, 1090, `600 24px ${displayFont}`, brand);

  const address = verifyAddress(certificate);
  context.textAlign = 'right';
  write(t('cert.verify'), 1390, 950, `400 20px ${textFont}`, dim);
  write(withoutProtocol(address), 1390, 984, `600 22px ${textFont}`, ink);
  write(t('cert.number'), 1390, 1030, `400 20px ${textFont}`, dim);
  write(certificate.id, 1390, 1064, `700 26px ${textFont}`, accent);
  drawCode(context, address, palette);

  const category = catalogEntry(certificate.course)?.category;
  const isLevelCourse = category === 'languages' || category === 'exams';
  const note = isLevelCourse ? ` ${t('cert.levelNote')}` : '';
  context.textAlign = 'center';
  context.font = `400 17px ${textFont}`;
  // Up to three lines, centred vertically between the QR code's panel and the frame.
  const lines = wrapText(context, t('cert.disclaimer') + note, palette.disclaimerWidth);
  for (const [i, line] of lines.entries()) {
    write(line, middle, 1150 + 20 * i - 10 * (lines.length - 1), context.font, dim);
  }
}

function drawCode(
  context: CanvasRenderingContext2D,
  address: string,
  { light, qrFg }: CertificatePalette,
) {
  roundRectPath(context, 1410, 886, 228, 228, 16);
  context.fillStyle = '#fff';
  context.fill();
  if (light) {
    context.strokeStyle = 'rgba(28,33,80,.18)';
    context.lineWidth = 2;
    context.stroke();
  }
  const code = qrcode(0, 'M');
  code.addData(address, 'Byte');
  code.make();
  const count = code.getModuleCount();
  const cell = 200 / count;
  // Rounded up, or fine gaps would show between neighbouring cells.
  const size = Math.ceil(cell);
  context.fillStyle = qrFg;
  for (let row = 0; row < count; row++) {
    for (let column = 0; column < count; column++) {
      if (!code.isDark(row, column)) continue;
      context.fillRect(1424 + column * cell, 900 + row * cell, size, size);
    }
  }
}

/** Writes REVOKED or DEMO across a certificate that proves nothing. */
export function drawCertificateMarks(
  context: CanvasRenderingContext2D,
  { revoked, demo }: Certificate,
  isLight = false,
) {
  if (!revoked && !demo) return;
  turned(context, middle, height / 2, -0.32, () => {
    context.textAlign = 'center';
    context.font = `800 220px ${displayFont}`;
    const demoColor = isLight ? 'rgba(28,33,80,.07)' : 'rgba(244,239,226,.08)';
    context.fillStyle = revoked ? 'rgba(239,84,102,.22)' : demoColor;
    context.fillText(revoked ? 'REVOKED' : 'DEMO', 0, 70);
  });
}
