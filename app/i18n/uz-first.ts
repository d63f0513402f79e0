import { app } from './uz/app';
import { firstView } from './uz/first-view';
import { welcome } from './uz/welcome';

export const texts = { ...firstView, app, welcome };
