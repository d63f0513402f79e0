import { ChevronDown, Plus } from 'lucide-react';
import { memo, useEffect, useId, useState } from 'react';
import { randomId } from '../../core/device/ids';
import {
  blankLesson,
  lessonCount,
  studioSizeLimits as limits,
  type StudioCourseDoc,
  type StudioLesson,
} from '../../core/engine/studio/course-doc';
import {
  afterDeletion,
  type Change,
  changeUnit,
  removeLesson,
  removeUnit,
  swapLessons,
  swapUnits,
} from '../../core/engine/studio/edits';
import type { StudioIssue } from '../../core/engine/studio/issues';
import type { LessonPlace } from '../../core/engine/studio/translations';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { AddLink } from './add-link';
import { lessonTitleId, unitTitleId } from './lesson-part';
import { LessonRow } from './lesson-row';
import { focusSoon } from './list-focus';
import { MoveTools } from './move-tools';
import styles from './structure-tree.module.css';

const newLesson = () => ({ ...blankLesson(), key: randomId() });

interface StructureTreeProps {
  doc: StudioCourseDoc;
  sel: LessonPlace;
  choose: (lesson: StudioLesson | undefined) => void;
  edit: (change: Change<StudioCourseDoc>) => void;
  /** Changes the course and all its translations alike. */
  both: (change: Change<StudioCourseDoc>) => void;
  issues: readonly StudioIssue[];
  /** Unfolded on phones from the start, to write the title of a unit. */
  startsOpen: boolean;
}

function hasSameLook(before: StructureTreeProps, after: StructureTreeProps): boolean {
  const look = ({ units }: StudioCourseDoc) =>
    JSON.stringify(
      units.map(({ title, lessons }) => [
        title,
        lessons.map(({ title, video }) => [title, !video]),
      ]),
    );
  return (
    before.sel.u === after.sel.u &&
    before.sel.l === after.sel.l &&
    before.issues === after.issues &&
    (before.doc === after.doc || look(before.doc) === look(after.doc))
  );
}

/**
 * Names, orders, adds and deletes units and lessons. On phones it unfolds above the lesson.
 * Memoised: in a long course, each letter typed in a lesson would render it again.
 */
export const StructureTree = memo(function StructureTree({
  doc,
  sel,
  choose,
  edit,
  both,
  issues,
  startsOpen,
}: StructureTreeProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const [isOpen, setOpen] = useState(startsOpen);
  const [deleting, setDeleting] = useState<{ u: number; l?: number }>();
  const { units } = doc;
  const count = lessonCount(doc);
  const selected = units[sel.u]?.lessons[sel.l];
  // Closes the dialog when another device moves lessons: its place would be another one's.
  const order = units.flatMap(({ lessons }) => lessons.map(({ n, key }) => n ?? key)).join();
  useEffect(() => setDeleting(undefined), [order]);
  const withIssues = new Set(
    issues.flatMap(({ unit, lesson }) => [`${unit}`, `${unit}/${lesson}`]),
  );

  const open = (lesson: StudioLesson) => {
    // Pressed again, the same lesson keeps its editor, and with it a film that is on its way.
    if (lesson !== selected) choose(lesson);
    setOpen(false);
  };
  const addLesson = (u: number) => {
    const lesson = newLesson();
    edit(changeUnit(u, (unit) => ({ ...unit, lessons: [...unit.lessons, lesson] })));
    open(lesson);
    focusSoon(lessonTitleId);
  };
  const addUnit = () => {
    const lesson = newLesson();
    const unit = { title: '', lessons: [lesson], key: randomId() };
    edit((course) => ({ ...course, units: [...course.units, unit] }));
    choose(lesson);
    focusSoon(unitTitleId(units.length));
  };
  const remove = () => {
    const { u, l } = deleting!;
    const change = l === undefined ? removeUnit(u) : removeLesson({ u, l });
    both(change);
    const next = afterDeletion(sel, units.length);
    choose(change(doc).units[next.u]?.lessons[next.l]);
    setDeleting(undefined);
  };

  return (
    <section className={styles.structure} aria-label={t('studio.structure')}>
      <h2 className={styles.head}>
        {t('studio.structure')}
        <small>
          {count}/{limits.lessons}
        </small>
      </h2>
      <button
        type="button"
        className={styles.opener}
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => setOpen(!isOpen)}
      >
        <span>
          <small>
            {t('studio.structure')} · {count}/{limits.lessons}
          </small>
          {selected && (
            <b>
              {sel.u + 1}.{sel.l + 1} {selected.title || t('studio.untitled')}
            </b>
          )}
        </span>
        <ChevronDown size={24} aria-hidden="true" />
      </button>
      <div id={id} className={styles.tree} data-open={isOpen}>
        {units.map(({ title, lessons }, u) => (
          <div key={u} className={styles.unit} data-item>
            <div className={styles.title}>
              <input
                id={unitTitleId(u)}
                value={title}
                maxLength={limits.title}
                autoComplete="off"
                placeholder={t('studio.unitPh', { n: u + 1 })}
                aria-label={t('studio.unitPh', { n: u + 1 })}
                data-missing={!title.trim() && withIssues.has(`${u}`)}
                onInput={({ currentTarget: { value } }) =>
                  edit(changeUnit(u, (unit) => ({ ...unit, title: value })))
                }
              />
              <MoveTools
                isFirst={u === 0}
                isLast={u === units.length - 1}
                canDelete={units.length > 1}
                onMove={(by) => both(swapUnits(u, u + by))}
                onDelete={() => setDeleting({ u })}
              />
            </div>
            {lessons.map((lesson, l) => (
              <LessonRow
                key={l}
                place={{ u, l }}
                lesson={lesson}
                hasIssues={withIssues.has(`${u}/${l}`)}
                onOpen={() => open(lesson)}
                tools={
                  u === sel.u &&
                  l === sel.l && (
                    <MoveTools
                      isFirst={l === 0}
                      isLast={l === lessons.length - 1}
                      canDelete={units.length > 1 || lessons.length > 1}
                      onMove={(by) => both(swapLessons(u, l, l + by))}
                      onDelete={() => setDeleting({ u, l })}
                    />
                  )
                }
              />
            ))}
            {lessons.length < limits.lessonsPerUnit && count < limits.lessons && (
              <AddLink text={t('studio.addLesson')} onClick={() => addLesson(u)} />
            )}
          </div>
        ))}
        {units.length < limits.units && count < limits.lessons && (
          <Button
            block
            size="sm"
            variant="secondary"
            icon={<Plus size={18} aria-hidden="true" />}
            onClick={addUnit}
          >
            {t('studio.addUnit')}
          </Button>
        )}
      </div>
      <ConfirmDialog
        open={deleting !== undefined}
        danger
        title={t(deleting?.l === undefined ? 'studio.delUnit' : 'studio.delLesson')}
        text={t('studio.delText')}
        confirm={t('common.delete')}
        cancel={t('common.cancel')}
        onConfirm={remove}
        onCancel={() => setDeleting(undefined)}
      />
    </section>
  );
}, hasSameLook);
