import { expect, type Locator, type Page } from '@playwright/test';
import type { ContentLocale, Exercise } from '../app/content/dsl';
// The right answers are read from the courses, because the page only shows the questions.
import { courseLoaders } from '../app/core/catalog/loaders';

/** All exercises of a course, to find and answer the one that the page shows. */
export async function exercisesOf(courseId: string, locale: ContentLocale = 'ru') {
  const { default: course } = await courseLoaders[locale][courseId]!();
  return course.units.flatMap(({ lessons }) => lessons.flatMap(({ exercises }) => exercises));
}

/** Removes markup and white space, to compare the texts of a course with those on the page. */
const plain = (text: string) => text.replace(/[`*\s]/g, '');

function answerTexts(ex: Exercise): string[] {
  switch (ex.type) {
    case 'tf':
    case 'input':
      return [];
    case 'order':
      return ex.items;
    case 'match':
      return ex.pairs.flat();
    case 'build':
      return [...ex.tokens, ...ex.distractors];
    case 'sort':
      return ex.items.map(([text]) => text);
    default:
      return ex.options;
  }
}

/** What can be read of the exercise before it is answered. */
function shownTexts(ex: Exercise): string[] {
  const question = ex.type === 'listen' ? [] : [ex.prompt];
  const code = 'code' in ex && typeof ex.code === 'string' ? [ex.code] : [];
  const sentence = ex.type === 'gap' ? ex.text.split('___') : [];
  return [...question, ...code, ...sentence, ...answerTexts(ex)].map(plain);
}

/** The exercise on the page; undefined where nothing is asked. */
export async function shownExercise(
  page: Page,
  exercises: readonly Exercise[],
): Promise<Exercise | undefined> {
  const text = plain(await page.getByRole('main').innerText());
  const length = (ex: Exercise) => shownTexts(ex).join('').length;
  return exercises
    .filter((ex) => shownTexts(ex).every((part) => text.includes(part)))
    .sort((a, b) => length(b) - length(a))[0];
}

export type Press = (target: Locator) => Promise<void>;

export const byClick: Press = (target) => target.click();
/** Taps elsewhere first: the page takes two quick taps in one place for a double tap. */
export const byTouch: Press = async (target) => {
  await target.page().touchscreen.tap(1, 1);
  await target.tap();
};
/** Presses Tab until the element has the focus, then Enter. */
export const byKeyboard: Press = async (target) => {
  const keyboard = target.page().keyboard;
  for (let i = 0; i < 60; i++) {
    if (await target.evaluate((element) => element === document.activeElement)) {
      return keyboard.press('Enter');
    }
    await keyboard.press('Tab');
  }
  throw new Error(`The keyboard doesn't reach ${target}`);
};

/** Gives the right answer, or a wrong one, without checking it yet. */
export async function answer(page: Page, ex: Exercise, press = byClick, right = true) {
  const main = page.getByRole('main');
  const radio = (name: string) => main.getByRole('radio', { name, exact: true });
  // The tiles to choose from lie below the ones that are placed.
  const pool = main.getByRole('group').last();
  const place = async (texts: readonly string[]) => {
    for (const name of right ? texts : texts.toReversed()) {
      await press(pool.getByRole('button', { name, exact: true, disabled: false }).first());
    }
  };
  switch (ex.type) {
    case 'choice':
    case 'gap':
    case 'listen':
      return press(radio(ex.options[right ? ex.answer : (ex.answer + 1) % ex.options.length]!));
    case 'tf':
      return press(main.getByRole('radio').nth(ex.truth === right ? 0 : 1));
    case 'multi':
      for (const [index, name] of ex.options.entries()) {
        if (ex.answers.includes(index) !== right) continue;
        await press(main.getByRole('checkbox', { name, exact: true }));
      }
      return;
    case 'input':
      if ((await main.getByRole('textbox').count()) === 0) return place([...ex.answers[0]!]);
      return main.getByRole('textbox').pressSequentially(right ? ex.answers[0]! : 'не знаю');
    case 'order':
      return place(ex.items);
    case 'build':
      return place(ex.tokens);
    case 'match': {
      const item = (name: string) =>
        main.getByRole('button', { name, exact: true, disabled: false });
      if (!right) {
        await press(item(ex.pairs[0]![0]).first());
        await press(item(ex.pairs[1]![1]).last());
      }
      for (const [left, rightText] of ex.pairs) {
        await press(item(left).first());
        await press(item(rightText).last());
      }
      return;
    }
    case 'sort':
      for (const [text, category] of ex.items) {
        const name = ex.categories[right ? category : (category + 1) % ex.categories.length]!;
        const group = main.getByRole('group', { name: text, exact: true });
        await press(group.getByRole('button', { name, exact: true }));
      }
  }
}

/** The last button of a lesson's page, which checks the answer or goes on. */
export function wayOn(page: Page): Locator {
  return page.getByRole('main').getByRole('button').last();
}

interface Playing {
  press?: Press;
  /** Presses the button that checks the answer and, after the feedback, goes on. */
  goOn?: () => Promise<void>;
  /** Whether to answer correctly, by the number of the exercise in this session, counted from 0. */
  isRight?: (count: number) => boolean;
  /** Called before each answer and again once its feedback is shown. */
  look?: (exercise: Exercise) => Promise<void>;
}

/** Plays from the first exercise to the result. Gives back what was asked, in order. */
export async function playToEnd(
  page: Page,
  exercises: readonly Exercise[],
  { press = byClick, goOn = () => press(wayOn(page)), isRight = () => true, look }: Playing = {},
): Promise<Exercise[]> {
  const asked: Exercise[] = [];
  const check = page.getByRole('button', { name: 'Проверить' });
  const result = page.getByText('Точность');
  for (;;) {
    await expect(check.or(result)).toBeVisible();
    if (await result.isVisible()) return asked;
    const exercise = (await shownExercise(page, exercises))!;
    await look?.(exercise);
    await answer(page, exercise, press, isRight(asked.length));
    await goOn();
    await expect(page.getByRole('status').getByRole('heading')).toBeVisible();
    await look?.(exercise);
    asked.push(exercise);
    await goOn();
  }
}

/** Goes on through all results of a session, until the page has left them. */
export async function leaveResults(page: Page, press = byClick) {
  const next = page.getByRole('button', { name: 'Дальше' });
  while (await next.isVisible()) {
    // The page leaves a session a moment after the last press. Another one would hit what follows.
    const pressed = await next.elementHandle();
    await press(next);
    await pressed?.waitForElementState('hidden');
  }
}
