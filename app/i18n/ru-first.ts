import { app } from './ru/app';
import { firstView } from './ru/first-view';
import { plural } from './ru/plural';
import { toast } from './ru/toast';
import { welcome } from './ru/welcome';

export const texts = { ...firstView, app, plural, toast, welcome };
