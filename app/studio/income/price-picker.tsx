import { TriangleAlert } from 'lucide-react';
import type { AuthorTerms } from '../../core/engine/studio/course-card';
import { authorShare, bigCourseLessons, bigPrice } from '../../core/engine/studio/course-doc';
import { useI18n } from '../../core/text';
import { ChoiceChips } from '../../ui/form/choice-chips';
import { formatMoney } from '../../ui/format';
import styles from './price-picker.module.css';
import { offeredPrices, useStudioTerms } from './studio-terms';

interface PricePickerProps {
  /** 0: free. */
  value: number;
  onChange: (price: number) => void;
  terms?: Partial<AuthorTerms>;
  /** How many lessons the course has. */
  lessons?: number;
}

export function PricePicker({ value, onChange, terms: given, lessons = 0 }: PricePickerProps) {
  const { t, locale } = useI18n<'studio'>();
  const terms = useStudioTerms(given);
  const { steps } = offeredPrices(terms);
  const money = (sum: number) => formatMoney(sum, locale);
  return (
    <div className={styles.picker}>
      <ChoiceChips
        label={t('studio.fPrice')}
        options={[
          { value: 0, label: t('studio.price.free') },
          ...steps.map((price) => ({ value: price, label: money(price) })),
        ]}
        value={value}
        onChange={onChange}
      />
      {value > 0 && !steps.includes(value) && (
        <p data-tone="bad">
          {t('studio.priceRange', { min: money(terms.minPrice), max: money(terms.maxPrice) })}
        </p>
      )}
      <p>
        {value > 0
          ? t('studio.price.net', { sum: money(authorShare(value, terms.salePct)) })
          : t('studio.freeHint')}
      </p>
      {value > 0 && <p>{t('studio.earn.notYet')}</p>}
      {value >= bigPrice && lessons < bigCourseLessons && (
        <p data-tone="warn">
          <TriangleAlert size={16} aria-hidden="true" />
          {t('studio.price.big', { price: money(bigPrice), n: bigCourseLessons, have: lessons })}
        </p>
      )}
    </div>
  );
}
