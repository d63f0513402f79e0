import { type ReactNode, useId } from 'react';
import { FormField } from './field';
import styles from './text-field.module.css';

interface TextFieldProps {
  /** For what leads to it. */
  id?: string;
  label: string;
  hint?: ReactNode;
  /** Takes the place of the hint. */
  error?: ReactNode;
  value: string;
  onChange: (text: string) => void;
  maxLength: number;
  placeholder?: string;
  type?: 'url';
  /** For texts of several lines: how many are seen at once. */
  rows?: number;
  /** Of the text, where it isn't the page's. */
  lang?: string;
  readOnly?: boolean;
  /** The sheet that it is in begins here. */
  'data-autofocus'?: boolean;
}

/** A text of the person's own, such as a title: nothing that browsers could fill in. */
export function TextField({ id, label, hint, error, onChange, ...typed }: TextFieldProps) {
  const usualId = useId();
  const fieldId = id ?? usualId;
  // The types know the attributes of one element, not of either.
  const Input = (typed.rows ? 'textarea' : 'input') as 'textarea';
  return (
    <FormField label={label} hint={hint} error={error} htmlFor={fieldId}>
      <Input
        {...typed}
        id={fieldId}
        className={styles.text}
        autoComplete="off"
        onInput={(event) => onChange(event.currentTarget.value)}
      />
    </FormField>
  );
}
