import type { AgeGroup } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { ageGroupLabel, ageGroupRanges, groupLevelKey } from '../../ui/age-group';
import { Chip } from '../../ui/chip';
import { formatDate } from '../../ui/format';
import styles from './age-group-facts.module.css';

interface AgeGroupFactsProps {
  group: AgeGroup;
  birth: string | null;
}

export function AgeGroupFacts({ group, birth }: AgeGroupFactsProps) {
  const { t, locale } = useI18n();
  const born =
    birth && t('settings.birth', { date: formatDate(Date.parse(`${birth}T00:00`), locale) });
  return (
    <div className={styles.facts}>
      <b>{t('settings.group')}</b>
      <Chip>
        {ageGroupLabel(group, locale)} · {ageGroupRanges[group]}
      </Chip>
      <p>
        {t(groupLevelKey(group))}
        {born && ` · ${born}`}
        <br />
        {t(birth ? 'grp.locked' : 'grp.bySchool')}
      </p>
    </div>
  );
}
