import { X } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { useI18n } from '../../core/text';
import { IconButton } from '../../ui/button';
import { AddLink } from './add-link';
import styles from './field-list.module.css';
import { focusSoon, removeItem } from './list-focus';

interface FieldListProps<Row> {
  label: string;
  rows: readonly Row[];
  least: number;
  most: number;
  addText: string;
  hint?: string;
  onAdd: () => void;
  onRemove: (index: number) => void;
  /** The fields of a row; the first one gets the id. */
  children: (row: Row, index: number, id: string) => ReactNode;
}

/** Rows of fields, with buttons to add and remove rows. */
export function FieldList<Row>({
  label,
  rows,
  least,
  most,
  addText,
  hint,
  onAdd,
  onRemove,
  children,
}: FieldListProps<Row>) {
  const { t } = useI18n();
  const id = useId();
  return (
    <fieldset className={styles.list} data-list>
      <legend>{label}</legend>
      {rows.map((row, i) => (
        <div key={i} className={styles.row} data-item>
          {children(row, i, `${id}-${i}`)}
          {rows.length > least && (
            <IconButton
              label={t('common.delete')}
              onClick={(event) => removeItem(event.currentTarget, () => onRemove(i))}
            >
              <X size={18} aria-hidden="true" />
            </IconButton>
          )}
        </div>
      ))}
      <div className={styles.foot}>
        {rows.length < most && (
          <AddLink
            text={addText}
            onClick={() => {
              onAdd();
              focusSoon(`${id}-${rows.length}`);
            }}
          />
        )}
        {hint && <small>{hint}</small>}
      </div>
    </fieldset>
  );
}
