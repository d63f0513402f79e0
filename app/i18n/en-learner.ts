import { ads } from './en/ads';
import { arena } from './en/arena';
import { author } from './en/author';
import { blitz } from './en/blitz';
import { cards } from './en/cards';
import { catalog } from './en/catalog';
import { cert } from './en/cert';
import { ex } from './en/ex';
import { exam } from './en/exam';
import { filter } from './en/filter';
import { glossary } from './en/glossary';
import { hearts } from './en/hearts';
import { heroes } from './en/heroes';
import { kidsGate } from './en/kidsGate';
import { lang } from './en/lang';
import { langs } from './en/langs';
import { league } from './en/league';
import { learn } from './en/learn';
import { lesson } from './en/lesson';
import { market } from './en/market';
import { nav } from './en/nav';
import { offer } from './en/offer';
import { parent } from './en/parent';
import { pay } from './en/pay';
import { practice } from './en/practice';
import { pro } from './en/pro';
import { profile } from './en/profile';
import { quests } from './en/quests';
import { ref } from './en/ref';
import { repair } from './en/repair';
import { result } from './en/result';
import { sandbox } from './en/sandbox';
import { settings } from './en/settings';
import { shop } from './en/shop';
import { soon } from './en/soon';
import { studio } from './en/studio';
import { time } from './en/time';
import { toast } from './en/toast';
import { videos } from './en/videos';
import { voices } from './en/voices';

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
