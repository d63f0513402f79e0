import { app } from './uz/app';
import { firstView } from './uz/first-view';
import { plural } from './uz/plural';
import { toast } from './uz/toast';
import { welcome } from './uz/welcome';

export const texts = { ...firstView, app, plural, toast, welcome };
