import { expect, test } from 'vitest';
import { loadTexts, type TextGroup, type TextLocale } from './dictionary';

type Tree = { [key: string]: string | Tree };

const flatten = (tree: Tree, prefix = ''): [string, string][] =>
  Object.entries(tree).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[prefix + key, value]] : flatten(value, `${prefix}${key}.`),
  );

const groups: TextGroup[] = ['start', 'learner', 'game', 'studio', 'staff'];

async function textsOf(locale: TextLocale) {
  const [texts] = await Promise.all(groups.map((group) => loadTexts(locale, group)));
  return new Map(flatten(texts as Tree));
}

const slots = (text = '') => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');

const languages = [
  { locale: 'ru', forms: [3], strange: /["']/ },
  // Uzbek words keep their form after a number.
  { locale: 'uz', forms: [1, 3], strange: /["'“”`ʻʼ]|\p{Script=Cyrillic}|[og]’|[^og]‘/iu },
  { locale: 'en', forms: [2], strange: /["'«»]|\p{Script=Cyrillic}/u },
] as const;

test.each(languages)(
  '$locale has every text, with its slots and in its own letters',
  async ({ locale, forms, strange }) => {
    const russian = await textsOf('ru');
    const texts = await textsOf(locale);
    expect([...texts.keys()].sort()).toEqual([...russian.keys()].sort());

    const faults = [...texts].filter(([key, text]) => {
      if (key === 'lang.ru') return text !== 'Русский';
      if (key.startsWith('plural.'))
        return !forms.some((count) => count === text.split('|').length);
      return text.trim() === '' || strange.test(text) || slots(text) !== slots(russian.get(key));
    });
    expect(faults).toEqual([]);
  },
);
