import type { ReactNode } from 'react';
import { openLink } from '../core/device/bridge';
import { siteUrl } from '../core/device/page-config';
import type { LegalDoc } from '../core/engine/account/legal-docs';
import type { UiLocale } from '../core/engine/account/profile';
import { useI18n } from '../core/text';

export function legalDocUrl(doc: LegalDoc, locale: UiLocale): string {
  return `${siteUrl()}${locale === 'ru' ? '' : `/${locale}`}/legal/${doc}`;
}

export function LegalLink({ doc, children }: { doc: LegalDoc; children?: ReactNode }) {
  const { t, locale } = useI18n();
  const url = legalDocUrl(doc, locale);
  return (
    <a
      href={url}
      target="_blank"
      rel="noopener noreferrer"
      onClick={(event) => {
        // The desktop window and the mobile wrapper open it in the system's browser.
        event.preventDefault();
        openLink(url);
      }}
    >
      {children ?? t(`legal.doc.${doc}`)}
    </a>
  );
}
