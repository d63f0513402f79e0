import { courseTitleOf } from '../../core/course-title';
import { csvFile, toCsv } from '../../core/csv';
import { saveFile } from '../../core/device/actions';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import type { I18n, TextKey } from '../../core/text';
import { byWeekXp, courseColumns, signInName } from './student-rows';

/** Every pupil of the class, the best of the week first. */
export function classCsv(detail: ClassDetail, { t, L }: Pick<I18n<TextKey<'staff'>>, 't' | 'L'>) {
  const columns = courseColumns(detail);
  return toCsv([
    [
      t('teacher.name'),
      t('teacher.login'),
      t('teacher.level'),
      'XP',
      t('teacher.weekXp'),
      t('teacher.streak'),
      t('teacher.lessons'),
      t('teacher.accuracy'),
      t('teacher.lastActive'),
      ...columns.map(({ id, title }) => `${L(courseTitleOf(id, title))}, %`),
    ],
    ...byWeekXp(detail.students).map((student) => [
      student.name,
      signInName(student),
      student.level,
      student.xp,
      student.weekXp,
      student.streak,
      student.lessons,
      student.accuracy,
      student.lastActive ? new Date(student.lastActive).toISOString().slice(0, 10) : null,
      ...columns.map(({ id, lessons }) =>
        Math.round(((student.progress[id] ?? 0) / lessons) * 100),
      ),
    ]),
  ]);
}

// biome-ignore lint/suspicious/noControlCharactersInRegex: file names can't have these characters
const unfitForFiles = /[/\\:*?"<>|\x00-\x1f\x7f]/g;

export const classFileName = (name: string) => `Orvix-${name.replace(unfitForFiles, '-')}.csv`;

export function saveClass(detail: ClassDetail, texts: Parameters<typeof classCsv>[1]) {
  void saveFile(classFileName(detail.class.name), csvFile(classCsv(detail, texts)));
}
