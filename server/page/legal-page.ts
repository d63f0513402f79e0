import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { legalDocs } from '../../app/core/engine/account/legal-docs';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { legal as en } from '../../app/i18n/en/legal';
import { legal as ru } from '../../app/i18n/ru/legal';
import { legal as uz } from '../../app/i18n/uz/legal';
import type { Server } from '../data/server';
import type { Answer } from '../http/answer';
import { Refusal } from '../http/refusal';
import { webPage } from '../http/web-page';
import type { Call } from '../route';

const titles = { ru: ru.doc, uz: uz.doc, en: en.doc };

const missing: Record<UiLocale, string> = {
  ru: 'Текст этого документа ещё не опубликован.',
  uz: 'Bu hujjat matni hali e’lon qilinmagan.',
  en: 'The text of this document has not been published yet.',
};

/** The operator's own texts: `terms.uz.html` holds the body of the Uzbek terms. */
export function showLegalPage(locale: UiLocale) {
  return async ({ settings }: Server, { params }: Call<'anyone'>): Promise<Answer> => {
    const doc = legalDocs.find((id) => id === params.doc);
    if (!doc) throw new Refusal('notFound');
    const folder = settings.legal || join(settings.data, 'legal');
    const title = titles[locale][doc];
    try {
      const body = await readFile(join(folder, `${doc}.${locale}.html`), 'utf8');
      return webPage(locale, title, body);
    } catch {
      return webPage(locale, title, `<p>${missing[locale]}</p>`, { status: 404 });
    }
  };
}
