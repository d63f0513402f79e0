import { dayMs } from '../../app/core/engine/days';
import type { StudioCourseMeta } from '../../app/core/engine/studio/course-card';
import type { StudioCourseDoc, StudioLesson } from '../../app/core/engine/studio/course-doc';
import { newId } from '../../server/data/secrets';
import { findCourse } from '../../server/studio/reach';
import { type CourseVersion, publish, writeVersion } from '../../server/studio/versions';
import type { Seed } from './seed';

type Written = Pick<CourseVersion, 'doc'> & Partial<Pick<CourseVersion, 'tr'>>;

/** Writes courses of authors, which can then be sent for review or published. */
export function courseWriter({ server, clock }: Seed) {
  const { db } = server;
  return (
    authorId: string,
    daysAgo: number,
    about: Partial<StudioCourseMeta>,
    { doc, tr = {} }: Written,
  ) => {
    clock.now = Date.now() - daysAgo * dayMs;
    const id = newId(server, 'x-', 12);
    const draft = { meta: { ...usual, ...about }, doc, tr, langs: [] };
    db.run(
      `INSERT INTO studioCourses (id, authorId, state, createdAt, updatedAt)
       VALUES (?, ?, 'draft', ?, ?)`,
      id,
      authorId,
      clock.now,
      clock.now,
    );
    writeVersion(server, id, 'draft', draft);
    const send = () => {
      writeVersion(server, id, 'sent', draft);
      const sql = `UPDATE studioCourses SET state = 'review', submittedAt = ? WHERE id = ?`;
      db.run(sql, clock.now, id);
    };
    return {
      id,
      send,
      publish() {
        send();
        publish(server, findCourse(server, id)!, draft);
      },
    };
  };
}

const usual: StudioCourseMeta = {
  title: '',
  description: '',
  category: 'design',
  color: '#4C7DFF',
  icon: 'book-open',
  locale: 'uz',
  audience: ['teens', 'adults'],
  hours: 1,
  visibility: 'public',
  price: 0,
};

export type Short = [
  title: string,
  theory: string,
  statement: string,
  truth: boolean,
  question: string,
  options: string[],
];

/** Each lesson asks two questions; of the options the first is right. */
export function course(title: string, lessons: Short[]): StudioCourseDoc {
  return {
    units: [
      {
        title,
        lessons: lessons.map(
          ([title, theory, statement, truth, question, options]): StudioLesson => ({
            title,
            theory: [theory],
            exercises: [
              { type: 'tf', prompt: statement, truth },
              { type: 'choice', prompt: question, options, answer: 0 },
            ],
          }),
        ),
      },
    ],
  };
}
