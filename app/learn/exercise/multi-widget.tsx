import type { MultiExercise } from '../../content/dsl';
import { OptionList } from './option-list';
import type { WidgetProps } from './widget';

export function MultiWidget({
  ex,
  answer,
  setAnswer,
  status,
  order,
  mono,
  lang,
}: WidgetProps<MultiExercise>) {
  const selected = Array.isArray(answer) ? (answer as number[]) : [];
  return (
    <OptionList
      multi
      mono={mono}
      lang={lang}
      options={ex.options}
      order={order}
      selected={selected}
      onPick={(option) => {
        const others = selected.filter((index) => index !== option);
        const picked = others.length < selected.length ? others : [...selected, option];
        setAnswer(picked.length > 0 ? picked : null);
      }}
      status={status}
      correct={ex.answers}
    />
  );
}
