import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';

/** Shown without a server: authors' courses need one. */
export function NeedsServer() {
  const { t } = useI18n();
  return <EmptyState page title={t('market.title')} text={t('errors.needServer')} />;
}
