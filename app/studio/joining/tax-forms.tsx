import { type AuthorTaxForm, authorTaxForms } from '../../core/engine/studio/author';
import { useI18n } from '../../core/text';
import styles from './tax-forms.module.css';

interface TaxFormsProps {
  value: AuthorTaxForm;
  onChange: (form: AuthorTaxForm) => void;
}

export function TaxForms({ value, onChange }: TaxFormsProps) {
  const { t } = useI18n<'studio'>();
  return (
    <fieldset className={styles.forms} aria-describedby="tax-hint">
      <legend>{t('author.tax')}</legend>
      {authorTaxForms.map((form) => (
        <label key={form}>
          <input
            type="radio"
            name="tax"
            checked={form === value}
            onChange={() => onChange(form)}
            aria-describedby={`tax-${form}`}
            aria-labelledby={`tax-${form}-name`}
          />
          <span>
            <b id={`tax-${form}-name`}>{t(`author.tax_${form}`)}</b>
            <small id={`tax-${form}`}>{t(`author.tax_${form}Text`)}</small>
          </span>
        </label>
      ))}
      <p id="tax-hint">{t('author.taxHint')}</p>
    </fieldset>
  );
}
