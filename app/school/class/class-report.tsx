import type { ReactNode } from 'react';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { ageGroupLabel } from '../../ui/age-group';
import { formatDate } from '../../ui/format';
import styles from './class-report.module.css';

interface ClassReportProps {
  detail: ClassDetail;
  /** The figures and the table of the chosen tab. */
  children: ReactNode;
}

/** The printed report of a class, to be handed in or pinned up. */
export function ClassReport({ detail: { class: own }, children }: ClassReportProps) {
  const { locale } = useI18n();
  const school = useAppStore((state) => state.profile?.school?.name);
  const facts = [school, formatDate(Date.now(), locale), ageGroupLabel(own.ageGroup, locale)];
  return (
    <div className={styles.report}>
      <h1>{own.name}</h1>
      <p>{facts.filter(Boolean).join(' · ')}</p>
      {children}
    </div>
  );
}
