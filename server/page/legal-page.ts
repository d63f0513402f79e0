import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type LegalDoc, legalDocs } from '../../app/core/engine/account/legal-docs';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { legal as en } from '../../app/i18n/en/legal';
import { legal as ru } from '../../app/i18n/ru/legal';
import { legal as uz } from '../../app/i18n/uz/legal';
import type { Server } from '../data/server';
import type { Answer } from '../http/answer';
import { Refusal } from '../http/refusal';
import { languageLinks, pathIn, webPage } from '../http/web-page';
import type { Call } from '../route';

const titles = { ru: ru.doc, uz: uz.doc, en: en.doc };

const others = { ru: 'Другие документы', uz: 'Boshqa hujjatlar', en: 'Other documents' };

const missing: Record<UiLocale, string> = {
  ru: 'Текст этого документа ещё не опубликован.',
  uz: 'Bu hujjat matni hali e’lon qilinmagan.',
  en: 'The text of this document has not been published yet.',
};

/**
 * The operator's own texts: `terms.uz.html` holds the body of the Uzbek terms, in paragraphs, lists
 * and headings from h2 on. A first paragraph with the edition and its date is set small.
 */
export function showLegalPage(locale: UiLocale) {
  return async (
    { settings }: Server,
    { params }: Call<'anyone', { params: { doc: string } }>,
  ): Promise<Answer> => {
    const doc = legalDocs.find((id) => id === params.doc);
    if (!doc) throw new Refusal('notFound');
    const folder = settings.legal || join(settings.data, 'legal');
    const text = await readFile(join(folder, `${doc}.${locale}.html`), 'utf8').catch(() => null);
    const title = titles[locale][doc];
    return webPage(settings, locale, {
      title,
      head: languageLinks(locale, `/legal/${doc}`),
      body: `<article class="text"><h1>${title}</h1>${text ?? `<p>${missing[locale]}</p>`}</article>
${otherDocs(locale, doc)}`,
      status: text === null ? 404 : 200,
    });
  };
}

function otherDocs(locale: UiLocale, current: LegalDoc): string {
  const links = legalDocs
    .filter((doc) => doc !== current)
    .map(
      (doc) => `<li><a href="${pathIn(locale, `/legal/${doc}`)}">${titles[locale][doc]}</a></li>`,
    );
  return `<section><h2 class="text documents">${others[locale]}</h2><ul class="card links">${links.join('')}</ul></section>`;
}
