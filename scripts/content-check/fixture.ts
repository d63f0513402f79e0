import {
  type ContentLocale,
  type Course,
  type Exercise,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeUnit,
} from '../../app/content/dsl';
import type { Edition } from './edition';

const texts = {
  ru: {
    unit: 'Основы',
    lesson: 'Повторы',
    theory: 'Цикл for повторяет команды столько раз, сколько нужно.',
    prints: 'Что выведет код?',
    sum: 'Складываются 1 и 2.',
    word: 'Какое слово начинает повтор?',
    fill: 'Дополни строку.',
    more: 'Так начинается цикл.',
  },
  uz: {
    unit: 'Asoslar',
    lesson: 'Takrorlash',
    theory: 'For sikli buyruqlarni kerakli marta takrorlaydi.',
    prints: 'Kod nimani chiqaradi?',
    sum: '1 bilan 2 qo‘shiladi.',
    word: 'Takrorlash qaysi so‘zdan boshlanadi?',
    fill: 'Satrni to‘ldir.',
    more: 'Sikl shunday boshlanadi.',
  },
} as const;

/** One lesson of a Python course in two languages, without a fault. */
export function smallCourse(): [ru: Edition, uz: Edition] {
  return [smallEdition('ru'), smallEdition('uz')];
}

function smallEdition(locale: 'ru' | 'uz'): Edition {
  const t = texts[locale];
  const code = 'total = 0\nfor n in range(3):\n    total += n\nprint(total)';
  const exercises: Exercise[] = [
    makeChoice(t.prints, ['6', '3', '012'], 1, t.sum, code, 'python'),
    makeInput(t.word, ['for'], t.more),
    makeGap(t.fill, '___ n in range(3):', ['for', 'if'], 0, t.more, true),
  ];
  const lesson = makeLesson(t.lesson, [t.theory], 'print(1 + 2)  # 3', exercises, 'python');
  return editionOf(locale, { id: 'small', units: [makeUnit(t.unit, [lesson])] });
}

export function editionOf(locale: ContentLocale, course: Course): Edition {
  return { id: course.id, locale, course };
}

/** A Python lesson of these exercises alone. */
export function editionWith(locale: ContentLocale, exercises: Exercise[]): Edition {
  const lesson = makeLesson('', [], 'pass', exercises, 'python');
  return editionOf(locale, { id: 'small', units: [makeUnit('', [lesson])] });
}
