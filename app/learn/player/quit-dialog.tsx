import { useI18n } from '../../core/text';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { leaveTo } from './lesson-home';

interface QuitDialogProps {
  /** The path to go to after leaving the session. */
  to: string;
  onStay: () => void;
}

/** Asks before a session is left, as all that was done in it gets lost. */
export function QuitDialog({ to, onStay }: QuitDialogProps) {
  const { t } = useI18n();
  return (
    <ConfirmDialog
      open
      title={t('lesson.quitTitle')}
      text={t('lesson.quitText')}
      confirm={t('lesson.quit')}
      cancel={t('lesson.stay')}
      danger
      onConfirm={() => leaveTo(to)}
      onCancel={onStay}
    />
  );
}
