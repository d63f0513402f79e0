import { call } from '../../core/api/call';
import { forwardReminder, setNativeStudyInfo } from '../../core/device/actions';
import { useAppStore } from '../../core/store';
import { errorCode } from '../../ui/form/form-errors';

let unanswered: string | undefined;

/** If the answer got lost, the next try fails with `unauthorized`: the account is already gone. */
async function deleteOnServer(userId: string, password?: string) {
  try {
    await call('DELETE /api/me', { body: { password } });
  } catch (error) {
    const code = errorCode(error);
    if (code === 'unauthorized' && unanswered === userId) return;
    unanswered = code === 'network' ? userId : undefined;
    throw error;
  }
}

/** Deletes the account, and then everything that this device knows of the person. */
export async function deleteAccount(userId: string, password?: string) {
  await deleteOnServer(userId, password);
  const { settings, forgetAccount } = useAppStore.getState();
  // Clears what the desktop program and the mobile wrapper keep outside of the page.
  forwardReminder(false, settings.reminder.h, settings.reminder.m);
  setNativeStudyInfo({
    lastDay: '',
    streak: 0,
    name: '',
    today: '',
    xpToday: 0,
    goal: 0,
    next: '',
    course: '',
  });
  forgetAccount(userId);
}
