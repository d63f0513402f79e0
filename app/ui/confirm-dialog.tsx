import { Button } from './button';
import styles from './confirm-dialog.module.css';
import { Sheet } from './sheet';

type ConfirmDialogProps = {
  open: boolean;
  title: string;
  text?: string;
  confirm: string;
  cancel: string;
  /** The action deletes or leaves something: its button is red and isn't focused at first. */
  danger?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

export function ConfirmDialog({
  open,
  title,
  text,
  confirm,
  cancel,
  danger,
  onConfirm,
  onCancel,
}: ConfirmDialogProps) {
  return (
    <Sheet open={open} onClose={onCancel} label={title} center>
      <div className={styles.dialog}>
        {/* Focused in place of a red button: a stray Enter must not delete or leave anything. */}
        <h2 tabIndex={danger ? -1 : undefined} data-autofocus={danger || undefined}>
          {title}
        </h2>
        {text && <p>{text}</p>}
        <Button block variant={danger ? 'danger' : 'primary'} onClick={onConfirm}>
          {confirm}
        </Button>
        <Button block variant="ghost" onClick={onCancel}>
          {cancel}
        </Button>
      </div>
    </Sheet>
  );
}
