import { studioColors } from '../core/engine/studio/course-doc';
import { IconTile } from './art/icons';

interface StudioTileProps {
  icon: string;
  color: string;
  size?: 'sm' | 'md' | 'lg';
}

/** The tile of an author's course. Its colour comes from outside: only those on offer get into a style. */
export function StudioTile({ color, ...rest }: StudioTileProps) {
  return (
    <IconTile {...rest} color={studioColors.find((known) => known === color) ?? studioColors[0]} />
  );
}
