import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';

/** Without a server there are no courses of authors. */
export function NeedsServer() {
  const { t } = useI18n();
  return <EmptyState page title={t('market.title')} text={t('errors.needServer')} />;
}
