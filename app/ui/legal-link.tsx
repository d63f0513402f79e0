import type { ReactNode } from 'react';
import { siteUrl } from '../core/device/page-config';
import type { LegalDoc } from '../core/engine/account/legal-docs';
import type { UiLocale } from '../core/engine/account/profile';
import { useI18n } from '../core/text';
import { OutsideLink } from './outside-link';

export function legalDocUrl(doc: LegalDoc, locale: UiLocale): string {
  return `${siteUrl()}${locale === 'ru' ? '' : `/${locale}`}/legal/${doc}`;
}

export function LegalLink({ doc, children }: { doc: LegalDoc; children?: ReactNode }) {
  const { t, locale } = useI18n();
  return (
    <OutsideLink address={legalDocUrl(doc, locale)}>
      {children ?? t(`legal.doc.${doc}`)}
    </OutsideLink>
  );
}
