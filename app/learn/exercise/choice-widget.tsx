import type { ChoiceExercise } from '../../content/dsl';
import { OptionList } from './option-list';
import type { WidgetProps } from './widget';

type ChoiceWidgetProps = Omit<WidgetProps, 'ex'> & {
  ex: Pick<ChoiceExercise, 'options' | 'answer'>;
};

/** Options of which one can be picked, also used by the gap and listening widgets. */
export function ChoiceWidget({
  ex,
  answer,
  setAnswer,
  status,
  order,
  quick,
  mono,
  lang,
}: ChoiceWidgetProps) {
  return (
    <OptionList
      mono={mono}
      lang={lang}
      rows={quick}
      options={ex.options}
      order={order}
      selected={typeof answer === 'number' ? [answer] : []}
      onPick={setAnswer}
      status={status}
      correct={[ex.answer]}
    />
  );
}
