import { ads } from './ru/ads';
import { arena } from './ru/arena';
import { author } from './ru/author';
import { blitz } from './ru/blitz';
import { cards } from './ru/cards';
import { catalog } from './ru/catalog';
import { cert } from './ru/cert';
import { ex } from './ru/ex';
import { exam } from './ru/exam';
import { filter } from './ru/filter';
import { glossary } from './ru/glossary';
import { hearts } from './ru/hearts';
import { heroes } from './ru/heroes';
import { kidsGate } from './ru/kidsGate';
import { lang } from './ru/lang';
import { langs } from './ru/langs';
import { league } from './ru/league';
import { learn } from './ru/learn';
import { lesson } from './ru/lesson';
import { market } from './ru/market';
import { nav } from './ru/nav';
import { offer } from './ru/offer';
import { parent } from './ru/parent';
import { pay } from './ru/pay';
import { practice } from './ru/practice';
import { pro } from './ru/pro';
import { profile } from './ru/profile';
import { quests } from './ru/quests';
import { ref } from './ru/ref';
import { repair } from './ru/repair';
import { result } from './ru/result';
import { sandbox } from './ru/sandbox';
import { settings } from './ru/settings';
import { shop } from './ru/shop';
import { soon } from './ru/soon';
import { studio } from './ru/studio';
import { time } from './ru/time';
import { toast } from './ru/toast';
import { videos } from './ru/videos';
import { voices } from './ru/voices';

export const texts = {
  ads,
  arena,
  author,
  blitz,
  cards,
  catalog,
  cert,
  ex,
  exam,
  filter,
  glossary,
  hearts,
  heroes,
  kidsGate,
  lang,
  langs,
  league,
  learn,
  lesson,
  market,
  nav,
  offer,
  parent,
  pay,
  practice,
  pro,
  profile,
  quests,
  ref,
  repair,
  result,
  sandbox,
  settings,
  shop,
  soon,
  studio,
  time,
  toast,
  videos,
  voices,
};
