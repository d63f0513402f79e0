import { Calculator } from 'lucide-react';
import { useState } from 'react';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { CountUp } from '../../ui/count-up';
import { FormField } from '../../ui/form/field';
import { SelectFrame } from '../../ui/form/select-frame';
import { WholeNumberInput } from '../../ui/form/whole-number-input';
import { formatMoney } from '../../ui/format';
import styles from './earn-calculator.module.css';
import { type Month, monthlyIncome, type StudioTerms } from './studio-terms';

interface EarnCalculatorProps {
  terms: StudioTerms;
  steps: readonly number[];
  firstPrice: number;
}

const fields = [
  { name: 'sales', label: 'studio.earn.cSales', min: 0, max: 100_000 },
  { name: 'learners', label: 'studio.earn.cLearners', min: 0, max: 100_000 },
  { name: 'lessons', label: 'studio.earn.cLessons', min: 1, max: 150 },
] as const;

export function EarnCalculator({ terms, steps, firstPrice }: EarnCalculatorProps) {
  const { t, locale } = useI18n<'studio'>();
  const [isOpen, setOpen] = useState(false);
  const [month, setMonth] = useState<Month>({
    price: firstPrice,
    sales: 10,
    learners: 50,
    lessons: 20,
  });
  const { fromSales, fromPool, total } = monthlyIncome(month, terms);
  const money = (sum: number) => formatMoney(sum, locale);

  if (!isOpen) {
    return (
      <Button
        variant="secondary"
        size="sm"
        icon={<Calculator size={20} aria-hidden="true" />}
        onClick={() => setOpen(true)}
      >
        {t('studio.earn.calc')}
      </Button>
    );
  }
  return (
    <section className={styles.calculator}>
      <h3>
        <Calculator size={20} aria-hidden="true" />
        {t('studio.earn.calc')}
      </h3>
      <div className={styles.fields}>
        <FormField label={t('studio.earn.cPrice')} htmlFor="earn-price">
          <SelectFrame>
            <select
              id="earn-price"
              value={month.price}
              onChange={(event) => setMonth({ ...month, price: Number(event.currentTarget.value) })}
            >
              {steps.map((price) => (
                <option key={price} value={price}>
                  {money(price)}
                </option>
              ))}
            </select>
          </SelectFrame>
        </FormField>
        {fields.map(({ name, label, min, max }) => (
          <FormField key={name} label={t(label)} htmlFor={`earn-${name}`}>
            <WholeNumberInput
              id={`earn-${name}`}
              value={month[name]}
              min={min}
              max={max}
              onChange={(value) => setMonth({ ...month, [name]: value })}
            />
          </FormField>
        ))}
      </div>
      <dl className={styles.sums}>
        <div>
          <dt>{t('studio.earn.rSales')}</dt>
          <dd>
            <Sum value={fromSales} />
          </dd>
        </div>
        <div>
          <dt>{t('studio.earn.rPool')}</dt>
          <dd>
            <Sum value={fromPool} />
          </dd>
        </div>
        <div className={styles.total}>
          <dt>{t('studio.earn.rTotal')}</dt>
          <dd>
            <Sum value={total} />
          </dd>
        </div>
      </dl>
      <p className={styles.note}>{t('studio.earn.note')}</p>
    </section>
  );
}

function Sum({ value }: { value: number }) {
  const { locale } = useI18n();
  return (
    <CountUp from={value} to={value} duration={300} format={(sum) => formatMoney(sum, locale)} />
  );
}
