import { useLayoutEffect, useRef } from 'react';
import { type AdminSection, adminGroupOf, adminNavGroups } from '../core/admin-sections';
import { useI18n } from '../core/text';
import styles from './admin-nav.module.css';

/** The groups, and below them the sections of the group that is open. */
export function AdminNav({ section }: { section: AdminSection }) {
  const { t } = useI18n<'staff'>();
  const nav = useRef<HTMLElement>(null);
  const group = adminGroupOf(section);

  // On phones both rows scroll sideways: brings the current group and section into view.
  useLayoutEffect(() => {
    for (const link of nav.current!.querySelectorAll<HTMLElement>('[aria-current]')) {
      const row = link.parentElement!;
      row.scrollLeft = link.offsetLeft - (row.clientWidth - link.offsetWidth) / 2;
    }
  }, [section]);

  return (
    <nav ref={nav} className={styles.nav} aria-label={t('admin.title')}>
      <div className={styles.groups}>
        {adminNavGroups.map(({ id, sections }) => (
          <a
            key={id}
            href={`#/admin/${sections[0]}`}
            aria-current={id === group.id ? 'page' : undefined}
          >
            {t(`admin.grp_${id}`)}
          </a>
        ))}
      </div>
      {group.sections.length > 1 && (
        // biome-ignore lint/a11y/useSemanticElements: a fieldset is for fields
        <div className={styles.sections} role="group" aria-label={t(`admin.grp_${group.id}`)}>
          {group.sections.map((id) => (
            <a key={id} href={`#/admin/${id}`} aria-current={id === section ? 'page' : undefined}>
              {t(`admin.${id}`)}
            </a>
          ))}
        </div>
      )}
    </nav>
  );
}
