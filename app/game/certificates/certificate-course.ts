import { catalogEntry } from '../../core/catalog/catalog';
import { siteUrl } from '../../core/device/page-config';
import type { UiLocale } from '../../core/engine/account/profile';
import type { Certificate } from '../../core/engine/calls';
import { localMidnight, platformOffsetMs } from '../../core/engine/days';
import { uiLocales } from '../../core/text-lookup';

const allLanguages = uiLocales.map(({ id }) => id);

const hasTitles = ({ titles }: Certificate) => titles && Object.keys(titles).length > 0;

/** The languages in which the certificate can be issued: those of the course. */
export function certificateLanguages(certificate: Certificate): UiLocale[] {
  const { titles, course } = certificate;
  if (hasTitles(certificate)) return allLanguages.filter((locale) => titles?.[locale]);
  const offered = catalogEntry(course)?.locales;
  return offered?.length ? [...offered] : allLanguages;
}

/** The reader's language if the course has it, else the one that the certificate names. */
export function certificateLanguage(certificate: Certificate, locale: UiLocale): UiLocale {
  const languages = certificateLanguages(certificate);
  if (languages.includes(locale)) return locale;
  if (certificate.locale && languages.includes(certificate.locale)) return certificate.locale;
  return languages[0] ?? 'ru';
}

export function certificateTitle(certificate: Certificate, language: UiLocale): string {
  const { titles = {}, course } = certificate;
  if (hasTitles(certificate)) {
    return titles[language] || Object.values(titles).find(Boolean) || course;
  }
  const title = catalogEntry(course)?.title;
  return title ? title[language] || title.ru : course;
}

/**
 * The day of issue, for `formatDate`. In another time zone than Tashkent's, the moment itself could
 * give another date than the page that checks the certificate.
 */
export function issueDay({ issuedAt, demo }: Certificate): number {
  if (demo) return issuedAt;
  return localMidnight(new Date(issuedAt + platformOffsetMs).toISOString().slice(0, 10));
}

/** Where anybody can check the certificate. */
export function verifyAddress({ id }: Certificate): string {
  return `${siteUrl()}/verify/${id}`;
}
