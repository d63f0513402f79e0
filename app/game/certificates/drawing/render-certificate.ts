import type { UiLocale } from '../../../core/engine/account/profile';
import type { Certificate } from '../../../core/engine/calls';
import { loadTextGroups } from '../../../core/text';
import { certificateLanguage } from '../certificate-course';
import { height, width } from './canvas-tools';
import { certificateTexts, loadCertificateFonts } from './certificate-texts';
import { drawKidsCertificate } from './kids-design';
import { drawCertificate } from './standard-design';

/** Resolves to the finished canvas: an A4 page at 150 dots an inch. */
export async function renderCertificate(certificate: Certificate, locale: UiLocale) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d')!;
  const language = certificateLanguage(certificate, locale);
  await loadTextGroups(language, 'game');
  const texts = certificateTexts(certificate, language);
  await loadCertificateFonts(certificate, texts);
  const draw = certificate.ageGroup === 'kids' ? drawKidsCertificate : drawCertificate;
  await draw(context, certificate, texts);
  return canvas;
}
