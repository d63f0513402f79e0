import { studioColors } from '../core/engine/studio/course-doc';
import { IconTile } from './art/icons';

/** The colour of an author's course is data from outside: only known colours get into a style. */
export function studioColor(color: string): string {
  return studioColors.find((known) => known === color) ?? studioColors[0];
}

interface StudioTileProps {
  icon: string;
  color: string;
  size?: 'sm' | 'md' | 'lg';
}

/** The tile of an author's course. */
export function StudioTile({ color, ...rest }: StudioTileProps) {
  return <IconTile {...rest} color={studioColor(color)} />;
}
