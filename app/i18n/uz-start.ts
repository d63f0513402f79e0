import { auth } from './uz/auth';
import { bd } from './uz/bd';
import { common } from './uz/common';
import { errors } from './uz/errors';
import { grp } from './uz/grp';
import { guest } from './uz/guest';
import { install } from './uz/install';
import { kidsGate } from './uz/kidsGate';
import { legal } from './uz/legal';
import { native } from './uz/native';
import { nav } from './uz/nav';
import { onb } from './uz/onb';
import { time } from './uz/time';

export const texts = {
  auth,
  bd,
  common,
  errors,
  grp,
  guest,
  install,
  kidsGate,
  legal,
  native,
  nav,
  onb,
  time,
};
