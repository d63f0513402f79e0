import { useI18n } from '../core/text';
import { Button } from './button';
import { EmptyState } from './empty-state';
import { navigate } from './router';

/** Stands in place of every screen that sells something when a child is signed in. */
export default function KidsGate() {
  const { t } = useI18n();
  return (
    <EmptyState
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
