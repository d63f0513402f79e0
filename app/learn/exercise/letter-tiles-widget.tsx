import { useState } from 'react';
import type { InputExercise } from '../../content/dsl';
import { letterTiles } from './letter-tiles';
import { TilePicker } from './tile-picker';
import type { WidgetProps } from './widget';

export function LetterTilesWidget({ ex, setAnswer, status }: WidgetProps<InputExercise>) {
  const [tiles] = useState(() => letterTiles(ex));
  const [picked, setPicked] = useState<number[]>([]);
  return (
    <TilePicker
      mono
      tokens={tiles}
      picked={picked}
      setPicked={(next) => {
        setPicked(next);
        setAnswer(next.map((index) => tiles[index]).join('') || null);
      }}
      status={status}
    />
  );
}
