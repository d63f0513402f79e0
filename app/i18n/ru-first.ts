import { app } from './ru/app';
import { firstView } from './ru/first-view';
import { welcome } from './ru/welcome';

export const texts = { ...firstView, app, welcome };
