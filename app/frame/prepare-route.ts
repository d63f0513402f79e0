import { useAppStore } from '../core/store';
import { loadProfile } from '../core/store/user-storage';
import { currentRoute } from '../ui/router';
import { homePath, isStart } from './guards';
import { prepareScreen } from './route-screen';
import { rowFor } from './routes';

export const prepareRoute = (path: string) =>
  prepareScreen(rowFor(path).row, useAppStore.getState().locale);

/** Loads a signed-in user's first screen, so that it is drawn without a spinner before it. */
export async function prepareFirstScreen(userId: string) {
  const { path } = currentRoute();
  await prepareRoute(isStart(path) ? homePath(loadProfile(userId)) : path);
}
