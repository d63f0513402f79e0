import { expect, test } from 'vitest';
import { courseExercises } from '../learn/course-tools';
import { type ExerciseRef, exerciseRef, flattenLessons, type LessonId } from '../learn/refs';
import { firstOpenLesson, isLessonDone } from '../progress/course-progress';
import type { CourseRecord } from '../progress/game-state';
import { rand01 } from '../random';
import { cleanDoc } from './clean-doc';
import {
  outlineFromDoc,
  type StudioCourseDoc,
  type StudioExercise,
  type StudioLesson,
} from './course-doc';
import {
  type Change,
  changeLesson,
  changeUnit,
  removeExercise,
  removeLesson,
  removeUnit,
  swapExercises,
  swapLessons,
  swapUnits,
} from './edits';
import { numberByPlace, numberCourse } from './numbers';

const id = 'x-growing';
const tf = (prompt: string, key?: string): StudioExercise => ({
  type: 'tf',
  prompt,
  truth: true,
  ...(key && { key }),
});
const lesson = (title: string, key?: string): StudioLesson => ({
  title,
  theory: [title],
  exercises: [tf(`${title}: 1`, key && `${key}a`), tf(`${title}: 2`, key && `${key}b`)],
  ...(key && { key }),
});
const courseOf = (doc: StudioCourseDoc) => ({ id, units: doc.units });

/** Saves a page's course as the server does, with only what the page would send. */
const save = (page: StudioCourseDoc, stored?: StudioCourseDoc) =>
  numberCourse(cleanDoc(JSON.parse(JSON.stringify(page)), new Set()), stored);
const load = ({ units }: StudioCourseDoc): StudioCourseDoc => ({ units });

test('through 1,000 edits on two devices, what was learnt stays with its lesson', () => {
  let step = 0;
  const pick = (count: number) => Math.floor(rand01(`growing ${step++}`) * count);
  let stored = save({
    units: ['A', 'B', 'C'].map((title) => ({ title, lessons: [lesson(title)] })),
  });
  let live = stored;
  const devices = [load(stored), load(stored)];
  const learners = [0, 1, 2].map(() => ({
    done: {} as CourseRecord['done'],
    lessons: new Set<string>(),
    mistakes: new Map<ExerciseRef, string>(),
  }));
  let deepest = 0;

  for (let edit = 0; edit < 1000; edit++) {
    const device = pick(10) === 0 ? 1 : 0;
    const doc = devices[device]!;
    const u = pick(doc.units.length);
    const { lessons } = doc.units[u]!;
    const l = pick(lessons.length);
    const exercises = lessons[l]?.exercises.length ?? 0;
    const name = `${edit}`;
    const add: Change<StudioCourseDoc> = changeUnit(u, (unit) => ({
      ...unit,
      lessons: [...unit.lessons, lesson(name, name)],
    }));
    const changes: Change<StudioCourseDoc>[] = [
      ...(lessons.length < 8 ? [add, add] : []),
      swapLessons(u, l, pick(lessons.length)),
      swapUnits(u, pick(doc.units.length)),
      changeLesson({ u, l }, swapExercises(0, pick(exercises))),
      changeLesson({ u, l }, (own) => ({
        ...own,
        exercises: [...own.exercises, tf(name, `e${name}`)],
      })),
      changeLesson({ u, l }, removeExercise(pick(exercises))),
      ...(doc.units.length > 2 ? [removeLesson({ u, l }), removeUnit(u)] : []),
      ...(doc.units.length < 8
        ? [
            (course: StudioCourseDoc) => ({
              units: [
                ...course.units,
                { title: name, lessons: [lesson(name, name)], key: `u${name}` },
              ],
            }),
          ]
        : []),
    ];
    devices[device] = changes[pick(changes.length)]!(doc);

    if (pick(3) === 0) stored = save(devices[device]!, stored);
    // Devices load the latest version only now and then, so they also edit old ones.
    if (pick(20) === 0) devices[pick(2)] = load(stored);
    if (pick(5) === 0) live = stored;

    const course = courseOf(live);
    const all = flattenLessons(course);
    const outlines = new Map([[id, outlineFromDoc(live)]]);
    const learner = learners[pick(3)]!;
    const learnt = all[pick(all.length)]!;
    learner.done[learnt.id] = { best: 1, times: 1, at: edit };
    learner.lessons.add(learnt.lesson.title);
    const asked = courseExercises(course);
    const missed = asked[pick(asked.length)];
    if (missed) learner.mistakes.set(missed.ref, missed.ex.prompt);

    for (const { done, lessons, mistakes } of learners) {
      const record = { done, skipped: [] };
      const ticked = all.filter(({ n }) => isLessonDone(id, record, n, outlines));
      const known = all.filter((own) => lessons.has(own.lesson.title));
      expect(ticked).toEqual(known);
      const next = all.find((own) => !lessons.has(own.lesson.title));
      expect(firstOpenLesson(id, record, outlines)).toBe(next?.n);
      for (const { ref, ex } of asked) {
        if (mistakes.has(ref)) expect(ex.prompt).toBe(mistakes.get(ref));
      }
      deepest = Math.max(deepest, ticked.length);
    }
  }
  expect(deepest).toBeGreaterThan(10);
});

test('a course from before there were numbers keeps its places, also for a page that knows none', () => {
  const old: StudioCourseDoc = {
    units: [
      { title: 'One', lessons: [lesson('A'), lesson('B')] },
      { title: 'Two', lessons: [lesson('C')] },
    ],
  };
  const live = numberByPlace(old);
  const names = (doc: StudioCourseDoc) =>
    Object.fromEntries(flattenLessons(courseOf(doc)).map((own) => [own.lesson.title, own.id]));
  const places: Record<string, LessonId> = { A: `${id}/0`, B: `${id}/1`, C: `${id}/2` };
  expect(names(live)).toEqual(places);
  expect(courseExercises(courseOf(live)).at(-1)?.ref).toBe(exerciseRef(id, 2, 1));

  // New lessons get numbers above all places: a deleted one may have been learnt at any of them.
  const [one, two] = old.units as [StudioCourseDoc['units'][0], StudioCourseDoc['units'][0]];
  const edited = { units: [two, { ...one, lessons: [lesson('New'), ...one.lessons] }] };
  const once = save(edited, live);
  expect(names(once)).toEqual({ ...places, New: `${id}/150` });
  expect(once.units.map(({ n }) => n)).toEqual([1, 0]);
  // A page of an older version sends no numbers: a renamed lesson is recognised by its place.
  const renamed = { units: [two, { ...one, lessons: [lesson('Newer'), ...one.lessons] }] };
  expect(names(save(renamed, once))).toEqual({ ...places, Newer: `${id}/150` });
  const deleted = save(old, once);
  expect(names(save(renamed, deleted))).toEqual({ ...places, Newer: `${id}/151` });
});

test('a program that saves again and again with new keys leaves the course small, and its lesson the same', () => {
  let stored: StudioCourseDoc | undefined;
  let made = 0;
  const sizes = [1, 2].map(() => {
    for (let i = 0; i < 200; i++) {
      const exercises = Array.from({ length: 25 }, () => tf('Same', `e${made++}`));
      const only = { ...lesson('Lesson', 'lesson'), exercises };
      stored = save({ units: [{ title: 'Unit', key: 'unit', lessons: [only] }] }, stored);
    }
    return Object.keys(stored!.given!.keys).length;
  });
  expect(sizes[1]).toBe(sizes[0]);
  expect(stored!.given).toMatchObject({ units: 1, lessons: 1 });
});
