import { catalogEntry } from '../../../core/catalog/catalog';
import type { Certificate } from '../../../core/engine/calls';
import { ageGroupRanges } from '../../../ui/age-group';
import { drawMascot } from '../../../ui/art/drawings';
import { loadHero } from '../../../ui/art/hero';
import {
  disc,
  displayFont,
  fitFont,
  gradient,
  height,
  loadImage,
  loadMark,
  middle,
  roundRectPath,
  starStamp,
  textFont,
  turned,
  width,
} from './canvas-tools';
import type { CertificateTexts } from './certificate-texts';
import { drawConfetti } from './confetti';
import { type CertificatePalette, drawCertificateMarks, drawIssuerBlock } from './issuer-block';

const ink = '#1C2150';
const rainbow = ['#2CC5B4', '#FFC93C', '#FF6B81', '#4C7DFF'];

const kidsPalette: CertificatePalette = {
  ink,
  dim: 'rgba(28,33,80,.62)',
  accent: '#E8467C',
  brand: '#3E63DD',
  qrFg: ink,
  light: true,
  disclaimerWidth: 1460,
};

const factPills = [
  { fill: '#CDF4EF', outline: '#2CC5B4' },
  { fill: '#FFEBB0', outline: '#F2B01E' },
  { fill: '#FFD6DE', outline: '#FF6B81' },
];

/** Bright, with confetti, a medal and the course's mascot. */
export async function drawKidsCertificate(
  context: CanvasRenderingContext2D,
  certificate: Certificate,
  texts: CertificateTexts,
) {
  const { t, title, platform, score, hours, date, inCapitals } = texts;
  const ages = { ages: ageGroupRanges.kids };
  const heroId = catalogEntry(certificate.course)?.hero ?? 'humo';
  const [mark, hero] = await Promise.all([loadMark(), heroPicture(heroId, 330).catch(() => null)]);
  drawGround(context, certificate.id);

  disc(context, middle, 160, 84);
  context.fillStyle = ink;
  context.fill();
  if (mark) context.drawImage(mark, 815, 98, 124, 124);

  roundRectPath(context, 447, 266, 860, 64, 32);
  context.fillStyle = gradient(context, [447, 0, 1307, 0], '#FF6B81', '#F2704A');
  context.fill();
  for (const x of [485, 1269]) starStamp(context, x, 298, 12, '#FFFFFF');
  context.textAlign = 'center';
  context.font = `700 26px ${displayFont}`;
  context.letterSpacing = '3px';
  context.fillText(inCapitals(t('cert.kidsBadge', ages)), middle, 307);
  context.letterSpacing = '0px';

  const heading = t('cert.kidsHeading');
  fitFont(context, heading, (size) => `700 ${size}px ${displayFont}`, 70, 930);
  context.fillStyle = gradient(context, [427, 0, 1327, 0], '#3E63DD', '#8E6CFF');
  context.fillText(heading, middle, 428);

  context.font = `500 31px ${textFont}`;
  context.fillStyle = 'rgba(28,33,80,.78)';
  context.fillText(t('cert.kidsConfirms'), middle, 486);

  fitFont(context, certificate.name, (size) => `700 ${size}px ${displayFont}`, 78, 940);
  context.fillStyle = ink;
  context.fillText(certificate.name, middle, 592);
  drawWave(context);

  context.font = `500 31px ${textFont}`;
  context.fillStyle = 'rgba(28,33,80,.8)';
  context.fillText(t('cert.completed'), middle, 692);

  fitFont(context, title, (size) => `600 ${size}px ${displayFont}`, 52, 940);
  context.fillStyle = gradient(context, [427, 0, 1327, 0], '#E8467C', '#F2704A');
  context.fillText(title, middle, 764);

  fitFont(context, platform, (size) => `400 ${size}px ${textFont}`, 28, 1000);
  context.fillStyle = 'rgba(28,33,80,.7)';
  context.fillText(platform, middle, 812);

  // `date`, not `fullDate`: with its caption the date is too wide for the pill in every language.
  const facts = [score, hours, date];
  for (const [i, { fill, outline }] of factPills.entries()) {
    const x = middle + (i - 1) * 345;
    roundRectPath(context, x - 150, 846, 300, 62, 31);
    context.fillStyle = fill;
    context.fill();
    context.strokeStyle = outline;
    context.lineWidth = 3;
    context.stroke();
    fitFont(context, facts[i]!, (size) => `700 ${size}px ${textFont}`, 25, 270);
    context.fillStyle = ink;
    context.fillText(facts[i]!, x, 886);
  }

  if (hero) context.drawImage(hero, 46, 420, 330, 330);
  drawMedal(context, 1549, 560, 104);
  drawIssuerBlock(context, certificate, texts, kidsPalette);
  context.font = `600 21px ${textFont}`;
  context.fillStyle = '#E8467C';
  context.fillText(t('cert.kidsNote', ages), middle, 1090);
  drawCertificateMarks(context, certificate, true);
}

/** The mascot without its shadow on the ground: it floats here. */
async function heroPicture(id: string, size: number) {
  const drawing = drawMascot(await loadHero(id), 'happy', null, '');
  const figure = drawing.replace(/<ellipse class="hero-shadow"[^>]*>/, '');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 124" width="${size}" height="${size}">${figure}</svg>`;
  return loadImage(`data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`);
}

function drawGround(context: CanvasRenderingContext2D, id: string) {
  const light = context.createRadialGradient(middle, 620, 200, middle, 620, 1100);
  light.addColorStop(0, '#FFFCF2');
  light.addColorStop(1, '#FFEBBF');
  context.fillStyle = light;
  context.fillRect(0, 0, width, height);
  drawConfetti(context, id);

  roundRectPath(context, 34, 34, 1686, 1172, 56);
  context.strokeStyle = gradient(context, [0, 0, width, height], ...rainbow, rainbow[0]!);
  context.lineWidth = 18;
  context.stroke();

  roundRectPath(context, 62, 62, 1630, 1116, 40);
  context.strokeStyle = 'rgba(28,33,80,.32)';
  context.lineWidth = 3;
  context.lineCap = 'round';
  context.setLineDash([1, 15]);
  context.stroke();
  context.setLineDash([]);
}

function drawWave(context: CanvasRenderingContext2D) {
  context.beginPath();
  for (let x = 497; x <= 1257; x += 4) context.lineTo(x, 628 + 6 * Math.sin(x / 17));
  context.strokeStyle = gradient(context, [497, 0, 1257, 0], ...rainbow);
  context.lineWidth = 7;
  context.lineCap = 'round';
  context.stroke();
}

function drawMedal(context: CanvasRenderingContext2D, x: number, y: number, radius: number) {
  for (const [color, angle] of [
    ['#FF6B81', -0.32],
    ['#4C7DFF', 0.32],
  ] as const) {
    turned(context, x, y + 0.5 * radius, angle, () => {
      context.beginPath();
      context.moveTo(-0.24 * radius, 0);
      context.lineTo(0.24 * radius, 0);
      context.lineTo(0.24 * radius, 1.25 * radius);
      context.lineTo(0, 1.05 * radius);
      context.lineTo(-0.24 * radius, 1.25 * radius);
      context.fillStyle = color;
      context.fill();
    });
  }
  const face = 0.94 * radius;
  context.fillStyle = gradient(context, [x, y - radius, x, y + radius], '#FFE08A', '#F2A93B');
  for (let i = 0; i < 18; i++) {
    const angle = (i / 18) * 2 * Math.PI;
    disc(context, x + face * Math.cos(angle), y + face * Math.sin(angle), 0.13 * radius);
    context.fill();
  }
  disc(context, x, y, face);
  context.fill();
  disc(context, x, y, 0.74 * radius);
  context.strokeStyle = '#FFF3C4';
  context.lineWidth = 5;
  context.stroke();
  starStamp(context, x, y, 0.46 * radius, '#FFFFFF', '#D4891E');
}
