import { courseLoaders, loadGlossary } from '../app/core/catalog/loaders';
import { contentLocales } from '../app/core/engine/learn/course-tools';

const editions = contentLocales.flatMap((locale) =>
  Object.entries(courseLoaders[locale]).map(([id, load]) => ({ locale, id, load })),
);

/** What a device fetches to learn a course in one of its languages. */
export const courseFiles = await Promise.all(
  editions.map(async ({ load, ...place }) => ({
    ...place,
    text: JSON.stringify((await load()).default),
  })),
);

export const glossaryText = JSON.stringify((await loadGlossary()).default);
