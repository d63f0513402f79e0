import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useOneRequest } from '../../core/one-request';
import styles from './form.module.css';

/** What every form does alike: one request at a time, and all errors beside their fields. */
export function useForm<Field extends string>() {
  const form = useRef<HTMLFormElement>(null);
  const { busy, run } = useOneRequest();
  const [errors, setErrors] = useState<Partial<Record<Field | 'form', string>>>({});

  /** Replaces the errors, and focuses the first field that has one. */
  function showErrors(found: typeof errors) {
    flushSync(() => setErrors(found));
    const wrong = form.current?.querySelector<HTMLElement>(
      ':is(input, select, textarea)[aria-invalid="true"]:enabled',
    );
    const button = form.current?.querySelector<HTMLElement>('[type="submit"]');
    if (Object.keys(found).length > 0) (wrong ?? button)?.focus();
  }

  /** Removes the errors of fields that were changed, and the one of the whole form. */
  function clearErrors(...fields: string[]) {
    setErrors((shown) => {
      const rest = Object.entries(shown).filter(([at]) => at !== 'form' && !fields.includes(at));
      return Object.fromEntries(rest) as typeof errors;
    });
  }

  return { form, busy, errors, showErrors, clearErrors, run };
}

interface FormProps {
  form: RefObject<HTMLFormElement | null>;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** Without the browser's own checks: their messages don't fit the app's language and look. */
export function Form({ form, onSubmit, children }: FormProps) {
  return (
    <form
      ref={form}
      className={styles.form}
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      {children}
    </form>
  );
}
