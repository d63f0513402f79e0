import { TriangleAlert } from 'lucide-react';
import { ageGroups } from '../../core/engine/account/age';
import type { AdminStats } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { ageGroupLabel, ageGroupRanges } from '../../ui/age-group';
import { formatNumber } from '../../ui/format';
import { Panel } from '../panel';
import styles from './audience.module.css';

interface AudienceProps {
  audience: NonNullable<AdminStats['audience']>;
}

export function Audience({ audience }: AudienceProps) {
  const { t, locale } = useI18n<'staff'>();
  const { groups, locales, deleted, withoutBirthDate } = audience;
  const number = (n: number) => formatNumber(n, locale);
  const parts = [...ageGroups, 'none' as const];
  const total = parts.reduce((sum, group) => sum + groups[group], 0) || 1;
  const facts = [
    ...Object.entries(locales).map(([code, n]) => `${code.toUpperCase()}: ${number(n)}`),
    `${t('admin.deleted')}: ${deleted}`,
  ];
  return (
    <Panel title={t('admin.audience')}>
      <div className={styles.bar} aria-hidden="true">
        {parts
          .filter((group) => groups[group] > 0)
          .map((group) => (
            <i
              key={group}
              data-group={group}
              style={{ width: `${(groups[group] / total) * 100}%` }}
            />
          ))}
      </div>
      <ul className={styles.legend}>
        {ageGroups.map((group) => (
          <li key={group}>
            <i data-group={group} />
            <span>
              {ageGroupLabel(group, locale)} ({ageGroupRanges[group]}):{' '}
              <b>{number(groups[group])}</b>
            </span>
          </li>
        ))}
        {groups.none > 0 && (
          <li>
            <i data-group="none" />
            <span>
              {t('admin.noGroup')}: <b>{number(groups.none)}</b>
            </span>
          </li>
        )}
      </ul>
      <p className={styles.facts}>{facts.join('\u00a0· ')}</p>
      {withoutBirthDate > 0 && (
        <p className={styles.warning}>
          <TriangleAlert size={18} aria-hidden="true" />
          {t('admin.noBirthWarn', { n: number(withoutBirthDate) })}
        </p>
      )}
    </Panel>
  );
}
