import { app } from './en/app';
import { firstView } from './en/first-view';
import { welcome } from './en/welcome';

export const texts = { ...firstView, app, welcome };
