import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { EmptyState } from '../ui/empty-state';
import { navigate } from '../ui/router';

/** Shown to children in place of every screen that sells something. */
export default function KidsGate() {
  const { t } = useI18n();
  return (
    <EmptyState
      page
      title={t('kidsGate.title')}
      text={t('kidsGate.text')}
      mood="happy"
      action={
        <Button size="lg" block onClick={() => navigate('/learn', { replace: true })}>
          {t('kidsGate.back')}
        </Button>
      }
    />
  );
}
