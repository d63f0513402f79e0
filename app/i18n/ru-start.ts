import { auth } from './ru/auth';
import { bd } from './ru/bd';
import { common } from './ru/common';
import { errors } from './ru/errors';
import { grp } from './ru/grp';
import { guest } from './ru/guest';
import { install } from './ru/install';
import { legal } from './ru/legal';
import { native } from './ru/native';
import { onb } from './ru/onb';
import { plural } from './ru/plural';

export const texts = { auth, bd, common, errors, grp, guest, install, legal, native, onb, plural };
