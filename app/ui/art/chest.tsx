import closed from './chest.svg?raw';
import opened from './chest-open.svg?raw';

/** Both drawings stand on the same floor, so one can take the other's place. */
export function Chest({ open, className }: { open?: boolean; className?: string }) {
  return (
    <span
      className={className}
      aria-hidden="true"
      dangerouslySetInnerHTML={{ __html: open ? opened : closed }}
    />
  );
}
