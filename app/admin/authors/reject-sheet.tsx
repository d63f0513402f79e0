import { useState } from 'react';
import { call } from '../../core/api/call';
import type { AuthorApplicationRow } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Form, useForm } from '../../ui/form/form';
import { TextField } from '../../ui/form/text-field';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import styles from './reject-sheet.module.css';

interface RejectSheetProps {
  author: AuthorApplicationRow;
  onClose: () => void;
  onFail: (error: unknown) => void;
}

/** Sends an application back, or takes the studio away from an author. */
export function RejectSheet({ author, onClose, onFail }: RejectSheetProps) {
  const { t } = useI18n<'staff' | 'studio'>();
  const { form, busy, run } = useForm();
  const [note, setNote] = useState('');
  const { id, name, status, at } = author;
  const isAuthor = status === 'approved';
  const action = t(isAuthor ? 'author.admRevoke' : 'author.admReject');

  const reject = () =>
    run(
      () =>
        call('POST /api/admin/authors/:id/reject', { params: { id }, body: { note, status, at } }),
      onClose,
      onFail,
    );

  return (
    <Sheet open closeButton label={t('author.admReject')} onClose={busy ? undefined : onClose}>
      <Form form={form} onSubmit={reject}>
        <h2 className={styles.title}>
          {action} · {name}
        </h2>
        {isAuthor && <p>{t('author.admRevokeText')}</p>}
        <TextField
          label={t('author.admNote')}
          hint={t('author.admNoteHint')}
          rows={3}
          value={note}
          maxLength={300}
          data-autofocus
          onChange={setNote}
        />
        <SheetFoot>
          <Button type="submit" variant="danger" block loading={busy}>
            {action}
          </Button>
        </SheetFoot>
      </Form>
    </Sheet>
  );
}
