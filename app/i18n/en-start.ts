import { auth } from './en/auth';
import { bd } from './en/bd';
import { common } from './en/common';
import { errors } from './en/errors';
import { grp } from './en/grp';
import { guest } from './en/guest';
import { install } from './en/install';
import { kidsGate } from './en/kidsGate';
import { legal } from './en/legal';
import { native } from './en/native';
import { nav } from './en/nav';
import { onb } from './en/onb';
import { time } from './en/time';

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
