import { auth } from './uz/auth';
import { bd } from './uz/bd';
import { common } from './uz/common';
import { errors } from './uz/errors';
import { grp } from './uz/grp';
import { guest } from './uz/guest';
import { install } from './uz/install';
import { legal } from './uz/legal';
import { native } from './uz/native';
import { onb } from './uz/onb';
import { plural } from './uz/plural';

export const texts = { auth, bd, common, errors, grp, guest, install, legal, native, onb, plural };
