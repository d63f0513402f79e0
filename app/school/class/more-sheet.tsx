import { Download, ListPlus, Printer } from 'lucide-react';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Sheet } from '../../ui/sheet';
import { saveClass } from './class-csv';
import styles from './more-sheet.module.css';

interface MoreSheetProps {
  open: boolean;
  detail: ClassDetail;
  onList: () => void;
  onClose: () => void;
}

/** The less frequent tasks of a class: a pasted list, export and print. */
export function MoreSheet({ open, detail, onList, onClose }: MoreSheetProps) {
  const texts = useI18n<'staff'>();
  const { t } = texts;
  const isEmpty = detail.students.length === 0;
  return (
    <Sheet open={open} onClose={onClose} closeButton label={t('nav.more')}>
      <div className={styles.sheet}>
        <h2>{t('nav.more')}</h2>
        <Button
          variant="secondary"
          block
          icon={<ListPlus size={20} aria-hidden="true" />}
          onClick={onList}
        >
          {t('teacher.addList')}
        </Button>
        <Button
          variant="secondary"
          block
          icon={<Download size={20} aria-hidden="true" />}
          disabled={isEmpty}
          onClick={() => {
            saveClass(detail, texts);
            onClose();
          }}
        >
          {t('teacher.exportCsv')}
        </Button>
        <Button
          variant="secondary"
          block
          icon={<Printer size={20} aria-hidden="true" />}
          disabled={isEmpty}
          onClick={() => {
            onClose();
            window.print();
          }}
        >
          {t('teacher.printReport')}
        </Button>
      </div>
    </Sheet>
  );
}
