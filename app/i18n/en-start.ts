import { auth } from './en/auth';
import { bd } from './en/bd';
import { common } from './en/common';
import { errors } from './en/errors';
import { grp } from './en/grp';
import { guest } from './en/guest';
import { install } from './en/install';
import { legal } from './en/legal';
import { native } from './en/native';
import { onb } from './en/onb';
import { plural } from './en/plural';

export const texts = { auth, bd, common, errors, grp, guest, install, legal, native, onb, plural };
