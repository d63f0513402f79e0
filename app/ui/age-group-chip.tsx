import type { AgeGroup } from '../content/dsl';
import { useAppStore } from '../core/store';
import { ageGroupLabel, ageGroupRanges } from './age-group';
import styles from './age-group-chip.module.css';
import { Chip } from './chip';

/** Plain, with the group's colour in a small square: a coloured chip would look chosen. */
export function AgeGroupChip({ group }: { group: AgeGroup }) {
  const locale = useAppStore((state) => state.locale);
  return (
    <Chip icon={<span className={styles.colour} data-group={group} />}>
      {ageGroupLabel(group, locale)} · {ageGroupRanges[group]}
    </Chip>
  );
}
