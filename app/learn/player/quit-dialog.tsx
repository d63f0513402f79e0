import { useI18n } from '../../core/text';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { leaveTo } from './lesson-home';

interface QuitDialogProps {
  /** Where it leads out of the session; nothing is asked without it. */
  to: string | undefined;
  onStay: () => void;
}

/** Asks before a session is left, as all that was done in it gets lost. */
export function QuitDialog({ to, onStay }: QuitDialogProps) {
  const { t } = useI18n();
  return (
    <ConfirmDialog
      open={to !== undefined}
      title={t('lesson.quitTitle')}
      text={t('lesson.quitText')}
      confirm={t('lesson.quit')}
      cancel={t('lesson.stay')}
      danger
      onConfirm={() => to && leaveTo(to)}
      onCancel={onStay}
    />
  );
}
