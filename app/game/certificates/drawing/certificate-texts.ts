import type { UiLocale } from '../../../core/engine/account/profile';
import type { Certificate } from '../../../core/engine/calls';
import { useAppStore } from '../../../core/store';
import { type TextKey, translate } from '../../../core/text';
import type { TextValues } from '../../../core/text-lookup';
import { decimalText, formatDate } from '../../../ui/format';
import { certificateTitle, issueDay } from '../certificate-course';

/** The certificate's texts in its language, except those of the issuer's block. */
export function certificateTexts(certificate: Certificate, language: UiLocale) {
  const { score, hours, author } = certificate;
  const t = (key: TextKey<'game'>, values?: TextValues) => translate(language, key, values);
  const date = formatDate(issueDay(certificate), language);
  return {
    t,
    title: `«${certificateTitle(certificate, language)}»`,
    platform: author ? t('cert.authorLine', { a: author }) : t('cert.platform'),
    score: t('cert.score', { p: Math.round(score * 100) }),
    hours: t('cert.hours', { h: decimalText(hours, language) }),
    date,
    fullDate: `${t('cert.date')}: ${date}`,
    inCapitals: (text: string) => text.toLocaleUpperCase(language),
  };
}

export type CertificateTexts = ReturnType<typeof certificateTexts>;

const faces = [
  '700 80px "Unbounded Variable"',
  '600 40px "Unbounded Variable"',
  '400 30px "Onest Variable"',
  '700 30px "Onest Variable"',
];

/**
 * Web fonts load after the first view, in one file per alphabet. Only the real text tells the
 * browser which files are needed. A font that can't be loaded is replaced by one of the device's.
 */
export async function loadCertificateFonts({ name }: Certificate, texts: CertificateTexts) {
  const { t, title, platform, hours, fullDate } = texts;
  const school = useAppStore.getState().profile?.school?.name;
  const written = [
    name,
    title,
    platform,
    hours,
    fullDate,
    school,
    t('cert.issuers'),
    t('cert.disclaimer'),
  ];
  await import('../../../ui/fonts.css').catch(() => {});
  await Promise.allSettled(faces.map((face) => document.fonts.load(face, written.join(' '))));
}
