import { auth } from './ru/auth';
import { bd } from './ru/bd';
import { common } from './ru/common';
import { errors } from './ru/errors';
import { grp } from './ru/grp';
import { guest } from './ru/guest';
import { install } from './ru/install';
import { kidsGate } from './ru/kidsGate';
import { legal } from './ru/legal';
import { native } from './ru/native';
import { nav } from './ru/nav';
import { onb } from './ru/onb';
import { time } from './ru/time';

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
