import { useI18n } from '../core/text';
import styles from './school-tabs.module.css';

const tabs = [
  { id: 'overview', path: '/teacher/school' },
  { id: 'classes', path: '/teacher' },
] as const;

/** Links between an owner's two pages. */
export function SchoolTabs({ active }: { active: (typeof tabs)[number]['id'] }) {
  const { t } = useI18n<'staff'>();
  return (
    <nav className={styles.tabs} aria-label={t('teacher.titleOwner')}>
      {tabs.map(({ id, path }) => (
        <a key={id} href={`#${path}`} aria-current={id === active ? 'page' : undefined}>
          {t(`teacher.${id}`)}
        </a>
      ))}
    </nav>
  );
}
