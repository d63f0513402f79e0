import { useRef, useState } from 'react';
import { call } from '../../core/api/call';
import { cleanLoginPrefix } from '../../core/engine/account/login-prefix';
import type { IssuedCredentials } from '../../core/engine/school-cabinet';
import { useRequestId } from '../../core/request-id';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { correctedInput } from '../../ui/form/correct-text';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { toastError } from '../../ui/form/form-errors';
import styles from '../../ui/new-account-sheet.module.css';
import { Sheet } from '../../ui/sheet';
import { type PastedNames, pastedNames, withNamesOnly } from './pasted-names';

interface NameListSheetProps {
  open: boolean;
  classId: string;
  prefix: string;
  onPrefix: (prefix: string) => void;
  /** `isRest`: some lines couldn't be sent and are still in the field. */
  onCreated: (credentials: IssuedCredentials[], isRest: boolean) => void;
  onClose: () => void;
}

/** Turns pasted names into accounts, up to 60 at a time. What isn't sent stays in the field. */
export function NameListSheet({
  open,
  classId,
  prefix,
  onPrefix,
  onCreated,
  onClose,
}: NameListSheetProps) {
  const { t } = useI18n<'staff'>();
  const [text, setText] = useState('');
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<'names'>();
  const { withId, answered } = useRequestId();
  const params = { id: classId };
  const firstLogin = cleanLoginPrefix(prefix);

  /** The last request without an answer: its accounts may exist; a retry returns their logins. */
  const unanswered = useRef<{ text: string; prefix: string; pasted: PastedNames }>(undefined);

  const keepLeft = ({ left, repeated }: PastedNames) => {
    setText(left.join('\n'));
    const others = left.length - repeated;
    const causes = [
      repeated > 0 && t('teacher.listRepeated', { n: repeated }),
      others > 0 && t('teacher.listLeft', { n: others }),
    ];
    showErrors(left.length > 0 ? { names: causes.filter(Boolean).join(' ') } : {});
  };

  const readList = async () => {
    const last = unanswered.current;
    if (last?.text === text && last.prefix === prefix) return last.pasted;
    const { students } = await call('GET /api/teacher/classes/:id', { params });
    return pastedNames(
      text,
      students.map(({ name }) => name),
    );
  };

  const create = () =>
    run(
      async () => {
        const pasted = await readList();
        const { names } = pasted;
        if (names.length === 0) return { pasted, created: [] };
        unanswered.current = { text, prefix, pasted };
        const body = withId({ students: names.map((name) => ({ name })), prefix });
        const { created } = await call('POST /api/teacher/classes/:id/students', {
          params,
          body,
          timeout: 60_000,
        });
        return { pasted, created };
      },
      ({ pasted, created }) => {
        answered();
        unanswered.current = undefined;
        keepLeft(pasted);
        if (created.length === 0) return;
        useAppStore.getState().toast(t('teacher.created', { n: created.length }), 'success');
        onCreated(created, pasted.left.length > 0);
      },
      (error) => toastError(t, error),
    );

  return (
    <Sheet
      open={open}
      onClose={busy ? undefined : onClose}
      closeButton
      label={t('teacher.addList')}
    >
      <Form form={form} onSubmit={create}>
        <h2>{t('teacher.addList')}</h2>
        <FormField
          label={t('teacher.students')}
          htmlFor="names"
          hint={t('teacher.listHint')}
          error={errors.names}
        >
          <textarea
            id="names"
            rows={8}
            value={text}
            disabled={busy}
            placeholder={t('teacher.listPlaceholder')}
            data-autofocus
            onPaste={(event) => {
              const pasted = event.clipboardData?.getData('text') ?? '';
              if (!pasted.includes('\n')) return;
              // Shows the names that the accounts will get, while they can still be corrected.
              event.preventDefault();
              const field = event.currentTarget;
              const { selectionStart, selectionEnd } = field;
              field.setRangeText(withNamesOnly(pasted), selectionStart, selectionEnd, 'end');
              setText(field.value);
              clearErrors('names');
            }}
            onInput={(event) => {
              setText(event.currentTarget.value);
              clearErrors('names');
            }}
          />
        </FormField>
        <FormField
          label={t('teacher.loginPrefix')}
          htmlFor="prefix"
          hint={`${firstLogin}.01, ${firstLogin}.02 …`}
        >
          <input
            id="prefix"
            className={styles.login}
            value={prefix}
            maxLength={34}
            disabled={busy}
            autoComplete="off"
            autoCapitalize="none"
            spellcheck={false}
            {...correctedInput((typed) => typed.toLowerCase().replace(/[^a-z\d.-]/g, ''), onPrefix)}
          />
        </FormField>
        <Button type="submit" size="lg" block loading={busy} disabled={text.trim() === ''}>
          {t('teacher.createLogins')}
        </Button>
      </Form>
    </Sheet>
  );
}
