import { type ReactNode, useId } from 'react';
import { FormField } from './field';
import styles from './text-field.module.css';

interface TextFieldProps {
  /** Only needed where something leads to the field, such as a list of missing entries. */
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
  /** The language of the text, where it isn't the page's. */
  lang?: string;
  readOnly?: boolean;
  /** The field gets the focus when its sheet opens. */
  'data-autofocus'?: boolean;
}

/** A field for free text, such as a title, without the browser's autofill. */
export function TextField({ id, label, hint, error, onChange, ...typed }: TextFieldProps) {
  const usualId = useId();
  const fieldId = id ?? usualId;
  // Cast, because the types don't allow one element that is either an input or a text area.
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
