import { useState } from 'react';
import { call } from '../../core/api/call';
import type { AuthorApplicationRow } from '../../core/engine/studio/market';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorText } from '../../ui/form/form-errors';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import styles from './reject-sheet.module.css';

interface RejectSheetProps {
  author: AuthorApplicationRow;
  onClose: () => void;
  onRejected: () => void;
}

/** Sends an application back, or takes the studio away from an author. */
export function RejectSheet({ author, onClose, onRejected }: RejectSheetProps) {
  const { t } = useI18n<'staff' | 'studio'>();
  const { form, busy, run } = useForm();
  const [note, setNote] = useState('');
  const { id, name, status } = author;
  const isAuthor = status === 'approved';
  const action = t(isAuthor ? 'author.admRevoke' : 'author.admReject');

  const reject = () =>
    run(
      () => call('POST /api/admin/authors/:id/reject', { params: { id }, body: { note } }),
      onRejected,
      (error) => useAppStore.getState().toast(errorText(t, error), 'error'),
    );

  return (
    <Sheet open closeButton label={t('author.admReject')} onClose={busy ? undefined : onClose}>
      <Form form={form} onSubmit={reject}>
        <h2 className={styles.title}>
          {action} · {name}
        </h2>
        {isAuthor && <p>{t('author.admRevokeText')}</p>}
        <FormField
          label={t('author.admNote')}
          hint={t('author.admNoteHint')}
          htmlFor="rejection-note"
        >
          <textarea
            id="rejection-note"
            rows={3}
            maxLength={300}
            data-autofocus
            value={note}
            onInput={(event) => setNote(event.currentTarget.value)}
          />
        </FormField>
        <SheetFoot>
          <Button type="submit" variant="danger" block loading={busy}>
            {action}
          </Button>
        </SheetFoot>
      </Form>
    </Sheet>
  );
}
