import { call } from '../../core/api/call';
import type { ClientErrorGroup } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { FoldOut } from '../../ui/fold-out';
import { relativeTime } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { Hint } from '../hint';
import styles from './errors-section.module.css';

/** Errors that learners' devices have reported. */
export function ErrorsSection() {
  const { t } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('admin-errors', () =>
    call('GET /api/admin/client-errors'),
  );
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) {
    return <EmptyState title={t('admin.errorsEmpty')} text={t('admin.errorsHint')} mood="happy" />;
  }
  return (
    <>
      <Hint>{t('admin.errorsHint')}</Hint>
      <div className={styles.list}>
        {data.items.map((group) => (
          <FoldOut key={group.id} title={group.msg} note={<Chip>{`×${group.count}`}</Chip>}>
            <Report group={group} />
          </FoldOut>
        ))}
      </div>
    </>
  );
}

function Report({ group }: { group: ClientErrorGroup }) {
  const { locale } = useI18n();
  const { lastAt, platform, ver, url = '', stack, ua } = group;
  const facts = [relativeTime(lastAt, locale), platform || '—', ver || '—', url];
  return (
    <div className={styles.report}>
      <p>{facts.join('\u00a0· ')}</p>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: for scrolling by keyboard */}
      {stack && <pre tabIndex={0}>{stack}</pre>}
      {ua && <p>{ua}</p>}
    </div>
  );
}
