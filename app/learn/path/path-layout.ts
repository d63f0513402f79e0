import { pathOffsets } from '../../ui/path-offsets';

export const lessonSize = 82;
export const chestSize = 72;
/** Height of the 3D edge below a node, by which it is higher than wide. */
export const nodeEdge = 8;

const gap = 18;
const lessonRoom = lessonSize + nodeEdge + gap;
/** Room for the bubble above the current lesson, and above a chest that can be opened. */
const bubble = 44;
const chestBubble = 28;

export interface PathPlace {
  /** The node's centre, from the middle of the column. */
  x: number;
  /** The node's top, from the top of the unit's path. */
  y: number;
  size: number;
}

/**
 * Where the lessons of a unit and its chest stand. The chest has a place but no lesson number, so
 * the next unit begins with the same `x` as this chest.
 */
export function layOutUnit(first: number, lessons: number, current: number, done = false) {
  let y = 0;
  const places = Array.from({ length: lessons + 1 }, (_, i): PathPlace => {
    const size = i < lessons ? lessonSize : chestSize;
    if (first + i === current && i < lessons) y += bubble;
    if (i === lessons && done) y += chestBubble;
    const place = { x: pathOffsets[(first + i) % pathOffsets.length]!, y, size };
    y += size + nodeEdge + gap;
    return place;
  });
  return { places, height: y };
}

/** The most places that a window shows before it is scrolled. The headers take the room of two. */
export const placesInView = () => innerHeight / lessonRoom - 2;

export const placeStyle = ({ x, y, size }: PathPlace) => ({
  top: y,
  left: `calc(50% + ${x - size / 2}px)`,
});
