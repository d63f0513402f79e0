import { Users } from 'lucide-react';
import type { ClassSummary } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { AgeGroupChip } from '../../ui/age-group-chip';
import { formatDate } from '../../ui/format';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import { Sheet } from '../../ui/sheet';
import styles from './move-sheet.module.css';

interface MoveSheetProps {
  open: boolean;
  classes: readonly ClassSummary[];
  busy: boolean;
  onChoose: (classId: string) => void;
  onClose: () => void;
}

export function MoveSheet({ open, classes, busy, onChoose, onClose }: MoveSheetProps) {
  const { t, locale } = useI18n<'staff'>();
  /** Every school year has a class 7-А: the date tells them apart. */
  const sinceWhen = ({ name, createdAt }: ClassSummary) =>
    createdAt > 0 && classes.filter((other) => other.name === name).length > 1
      ? t('teacher.classSince', { date: formatDate(createdAt, locale) })
      : undefined;
  return (
    <Sheet open={open} closeButton label={t('teacher.move')} onClose={busy ? undefined : onClose}>
      <h2 className={styles.title}>{t('teacher.move')}</h2>
      <div className={page.card} aria-busy={busy}>
        {classes.map((summary) => (
          <ListRow
            key={summary.id}
            icon={<Users size={22} aria-hidden="true" />}
            label={summary.name}
            hint={sinceWhen(summary)}
            onClick={() => onChoose(summary.id)}
          >
            <AgeGroupChip group={summary.ageGroup} />
          </ListRow>
        ))}
      </div>
    </Sheet>
  );
}
