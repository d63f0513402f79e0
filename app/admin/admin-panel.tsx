import { useState } from 'react';
import { adminSections } from '../core/admin-sections';
import { useI18n } from '../core/text';
import page from '../ui/page.module.css';
import { useRoute } from '../ui/router';
import { AdminNav } from './admin-nav';
import styles from './admin-panel.module.css';
import { HeadToolsPlace } from './head-tools';
import { sectionScreens } from './screens';

/** What administrators run the platform from: `/admin/users` is one of its sections. */
export default function AdminPanel() {
  const { t } = useI18n<'staff'>();
  const { path } = useRoute();
  const [tools, setTools] = useState<HTMLElement | null>(null);
  const section = adminSections.find((id) => id === path.split('/')[2]) ?? 'overview';
  const Section = sectionScreens[section];
  return (
    <div className={page.page}>
      <header className={styles.head}>
        <h1>{t('admin.title')}</h1>
        <div ref={setTools} className={styles.tools} />
      </header>
      <AdminNav section={section} />
      <HeadToolsPlace value={tools}>
        <Section key={section} />
      </HeadToolsPlace>
    </div>
  );
}
