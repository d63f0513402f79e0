import { Users } from 'lucide-react';
import type { ClassSummary } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { AgeGroupChip } from '../../ui/age-group-chip';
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
  const { t } = useI18n<'staff'>();
  return (
    <Sheet open={open} closeButton label={t('teacher.move')} onClose={busy ? undefined : onClose}>
      <h2 className={styles.title}>{t('teacher.move')}</h2>
      <div className={page.card} aria-busy={busy}>
        {classes.map(({ id, name, ageGroup }) => (
          <ListRow
            key={id}
            icon={<Users size={22} aria-hidden="true" />}
            label={name}
            onClick={() => onChoose(id)}
          >
            <AgeGroupChip group={ageGroup} />
          </ListRow>
        ))}
      </div>
    </Sheet>
  );
}
