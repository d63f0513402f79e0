import { Check, X } from 'lucide-react';
import type { TrueFalseExercise } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { OptionList } from './option-list';
import type { WidgetProps } from './widget';

/** By option index. True and false are never shuffled. */
const values = [true, false];

export function TrueFalseWidget({
  ex,
  answer,
  setAnswer,
  status,
  quick,
}: WidgetProps<TrueFalseExercise>) {
  const { t } = useI18n();
  return (
    <OptionList
      options={[t('ex.tfTrue'), t('ex.tfFalse')]}
      icons={[Check, X]}
      rows={quick}
      order={[0, 1]}
      selected={typeof answer === 'boolean' ? [values.indexOf(answer)] : []}
      onPick={(option) => setAnswer(values[option]!)}
      status={status}
      correct={[values.indexOf(ex.truth)]}
    />
  );
}
