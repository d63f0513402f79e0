import { useState } from 'react';
import { call } from '../../core/api/call';
import { courseCatalog } from '../../core/catalog/catalog';
import { isPlayable } from '../../core/engine/learn/current-course';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { toastError } from '../../ui/form/form-errors';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import { ToggleChips } from '../../ui/toggle-chips';
import styles from './class-courses-sheet.module.css';
import { mergeChoice } from './merge-choice';

interface ClassCoursesSheetProps {
  detail: ClassDetail;
  onClose: () => void;
}

const offered = courseCatalog.filter(isPlayable);
const offeredAmong = (courses: readonly string[]) =>
  courses.filter((id) => offered.some((course) => course.id === id));

/** Chooses the courses of a class. They keep the order in which they were chosen. */
export function ClassCoursesSheet({ detail: { class: own }, onClose }: ClassCoursesSheetProps) {
  const { t, L } = useI18n<'staff'>();
  /** The latest choice, and the courses that the class had when it was made. */
  const [changed, setChanged] = useState<{ chosen: string[]; before: string[] }>();
  const { busy, run } = useOneRequest();
  const stored = offeredAmong(own.courses);
  const mergeWith = (now: string[]) =>
    changed ? mergeChoice(changed.chosen, changed.before, now) : now;
  // The page may have been hours old, and is loaded again while courses are chosen.
  const chosen = mergeWith(stored);

  const save = () =>
    run(
      async () => {
        const params = { id: own.id };
        // A colleague may have chosen others while this sheet was open.
        const { class: now } = await call('GET /api/teacher/classes/:id', { params });
        const courses = mergeWith(offeredAmong(now.courses));
        await call('PATCH /api/teacher/classes/:id', { params, body: { courses } });
      },
      () => {
        useAppStore.getState().toast(t('toast.saved'), 'success');
        onClose();
      },
      (error) => toastError(t, error),
    );

  return (
    <Sheet open onClose={busy ? undefined : onClose} closeButton label={t('teacher.assign')}>
      <div className={styles.sheet}>
        <h2>{t('teacher.assign')}</h2>
        <p>{t('teacher.assignHint')}</p>
        <ToggleChips
          label={t('teacher.courses')}
          options={offered.map(({ id, title }) => ({ value: id, label: L(title) }))}
          value={chosen}
          onChange={(next) => setChanged({ chosen: next, before: stored })}
        />
        <SheetFoot>
          <Button size="lg" block loading={busy} onClick={save}>
            {t('common.save')}
          </Button>
        </SheetFoot>
      </div>
    </Sheet>
  );
}
