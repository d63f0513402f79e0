import { ChevronDown } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { ageRules, isValidDate } from '../../core/engine/account/age';
import { pad2 } from '../../core/engine/days';
import { useI18n } from '../../core/text';
import { monthNames } from '../../ui/format';
import styles from './birth-date-picker.module.css';

interface BirthDatePickerProps {
  /** `YYYY-MM-DD` or empty. Only the initial value is used. */
  value: string;
  /** Called with an empty text until all three parts are chosen and make a real date. */
  onChange: (date: string) => void;
  invalid?: boolean;
  id?: string;
}

interface Parts {
  day: string;
  month: string;
  year: string;
}

const isWhole = ({ day, month, year }: Parts) => Boolean(day && month && year);

function dateOf(parts: Parts): string {
  const date = `${parts.year}-${pad2(Number(parts.month))}-${pad2(Number(parts.day))}`;
  return isWhole(parts) && isValidDate(date) ? date : '';
}

const numbers = (from: number, count: number, step = 1) =>
  Array.from({ length: count }, (_, i) => String(from + i * step));

export function BirthDatePicker({
  value,
  onChange,
  invalid = false,
  id = 'bd',
}: BirthDatePickerProps) {
  const { t, locale } = useI18n();
  const [parts, setParts] = useState<Parts>(() => {
    const [year = '', month, day] = value.split('-');
    return { day: String(Number(day) || ''), month: String(Number(month) || ''), year };
  });
  useEffect(() => onChange(dateOf(parts)), []);

  const isWrong = invalid || (isWhole(parts) && !dateOf(parts));
  const part = (name: keyof Parts, label: string, options: ReactNode) => (
    <div className={styles.part}>
      <select
        name={`bday-${name}`}
        autoComplete={`bday-${name}`}
        aria-label={label}
        aria-invalid={isWrong}
        value={parts[name]}
        onChange={(event) => {
          const next = { ...parts, [name]: event.currentTarget.value };
          setParts(next);
          onChange(dateOf(next));
        }}
      >
        <option value="">{label}</option>
        {options}
      </select>
      <ChevronDown size={16} aria-hidden="true" />
    </div>
  );
  const plain = (values: string[]) =>
    values.map((number) => <option key={number}>{number}</option>);
  const newestYear = new Date().getFullYear() - ageRules.min;

  return (
    // biome-ignore lint/a11y/useSemanticElements: the form field around it has the visible label
    <div className={styles.date} role="group" id={id} aria-label={t('bd.label')}>
      {part('day', t('bd.day'), plain(numbers(1, 31)))}
      {part(
        'month',
        t('bd.month'),
        monthNames(locale).map((month, i) => (
          <option key={month} value={i + 1}>
            {month}
          </option>
        )),
      )}
      {part('year', t('bd.year'), plain(numbers(newestYear, ageRules.max - ageRules.min + 1, -1)))}
    </div>
  );
}
