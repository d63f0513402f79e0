import { useState } from 'react';
import type { ChoiceExercise } from '../../content/dsl';
import { shuffleIndices } from '../../core/shuffle';
import { OptionList } from './option-list';
import type { WidgetProps } from './widget';

export function ChoiceWidget({
  ex,
  answer,
  setAnswer,
  status,
  onSubmit,
}: WidgetProps<ChoiceExercise>) {
  const [order] = useState(() => shuffleIndices(ex.options.length));
  return (
    <OptionList
      options={ex.options}
      order={order}
      selected={typeof answer === 'number' ? [answer] : []}
      onPick={setAnswer}
      status={status}
      correct={[ex.answer]}
      onSubmit={onSubmit}
    />
  );
}
