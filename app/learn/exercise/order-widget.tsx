import { useState } from 'react';
import type { OrderExercise } from '../../content/dsl';
import { TilePicker } from './tile-picker';
import type { WidgetProps } from './widget';

export function OrderWidget({ ex, setAnswer, status, lang }: WidgetProps<OrderExercise>) {
  const [picked, setPicked] = useState<number[]>([]);
  return (
    <TilePicker
      vertical
      numbered
      lang={lang}
      tokens={ex.items}
      picked={picked}
      setPicked={(next) => {
        setPicked(next);
        setAnswer(next.length === ex.items.length ? next.map((index) => ex.items[index]!) : null);
      }}
      status={status}
    />
  );
}
