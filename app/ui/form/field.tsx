import { CircleAlert } from 'lucide-react';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import styles from './field.module.css';

type FormFieldProps = {
  label?: ReactNode;
  hint?: ReactNode;
  /** Takes the place of the hint. */
  error?: ReactNode;
  /** The id of the control that the label belongs to. */
  htmlFor?: string;
  children?: ReactNode;
};

export function FormField({ label, hint, error, htmlFor, children }: FormFieldProps) {
  const field = useRef<HTMLDivElement>(null);

  const invalid = Boolean(error);
  const described = Boolean(error || hint);

  // The caller renders the control, so its ARIA attributes for errors and hints are set here.
  useLayoutEffect(() => {
    const control = htmlFor && field.current?.querySelector(`#${CSS.escape(htmlFor)}`);
    if (!control) return undefined;
    if (invalid) control.setAttribute('aria-invalid', 'true');
    if (described) control.setAttribute('aria-describedby', `${htmlFor}-note`);
    return () => {
      if (invalid) control.removeAttribute('aria-invalid');
      if (described) control.removeAttribute('aria-describedby');
    };
  }, [htmlFor, invalid, described]);

  return (
    <div className={styles.field} ref={field}>
      {label && (
        <label className={styles.label} htmlFor={htmlFor}>
          {label}
        </label>
      )}
      {children}
      {error ? (
        <p className={styles.error} role="alert" id={htmlFor && `${htmlFor}-note`}>
          <CircleAlert size={16} strokeWidth={2.2} aria-hidden="true" />
          {error}
        </p>
      ) : (
        hint && (
          <p className={styles.hint} id={htmlFor && `${htmlFor}-note`}>
            {hint}
          </p>
        )
      )}
    </div>
  );
}
