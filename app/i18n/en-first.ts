import { app } from './en/app';
import { firstView } from './en/first-view';
import { plural } from './en/plural';
import { toast } from './en/toast';
import { welcome } from './en/welcome';

export const texts = { ...firstView, app, plural, toast, welcome };
