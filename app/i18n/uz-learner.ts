import { ads } from './uz/ads';
import { arena } from './uz/arena';
import { author } from './uz/author';
import { blitz } from './uz/blitz';
import { cards } from './uz/cards';
import { catalog } from './uz/catalog';
import { cert } from './uz/cert';
import { ex } from './uz/ex';
import { exam } from './uz/exam';
import { filter } from './uz/filter';
import { glossary } from './uz/glossary';
import { hearts } from './uz/hearts';
import { heroes } from './uz/heroes';
import { kidsGate } from './uz/kidsGate';
import { lang } from './uz/lang';
import { langs } from './uz/langs';
import { league } from './uz/league';
import { learn } from './uz/learn';
import { lesson } from './uz/lesson';
import { market } from './uz/market';
import { nav } from './uz/nav';
import { offer } from './uz/offer';
import { parent } from './uz/parent';
import { pay } from './uz/pay';
import { practice } from './uz/practice';
import { pro } from './uz/pro';
import { profile } from './uz/profile';
import { quests } from './uz/quests';
import { ref } from './uz/ref';
import { repair } from './uz/repair';
import { result } from './uz/result';
import { sandbox } from './uz/sandbox';
import { settings } from './uz/settings';
import { shop } from './uz/shop';
import { soon } from './uz/soon';
import { studio } from './uz/studio';
import { time } from './uz/time';
import { toast } from './uz/toast';
import { videos } from './uz/videos';
import { voices } from './uz/voices';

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
