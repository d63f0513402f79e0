/*
 * Holds the Russian advertising vocabulary of the `target` course as two constant lists, with no
 * logic of its own. An entry ties an id and a course id to a display term, a list of match strings
 * and a one-sentence definition. The match strings are kept apart from the term because the text
 * to look for can differ from the heading: the term Выгорание рекламы carries the match выгора.
 * The import is type-only, so it disappears on compilation and loads nothing at run time.
 */
import type { GlossaryTerm } from '../../../app/content/dsl';

/**
 * Ids are unique within this list, and `course` is 'target' on each entry, the same id that uz.ts
 * gives its course. Some match strings stop before the word ending, so that they are the shared
 * beginning of the inflected forms: частот begins частота, частоты and частотой, while the full
 * word частота does not occur in частоты. A new stem should stay long enough not to begin
 * unrelated words. `readonly` protects the array at compile time only; nothing is frozen at run
 * time.
 */
export const glossaryTerms: readonly GlossaryTerm[] = [
  {
    id: 'targeting',
    course: 'target',
    term: 'Таргетинг',
    match: ['таргетинг'],
    def: 'Выбор тех, кто увидит рекламу: по городу, возрасту, интересам, поведению.',
  },
  {
    id: 'retargeting',
    course: 'target',
    term: 'Ретаргетинг',
    match: ['ретаргетинг'],
    def: 'Реклама для тех, кто уже был на сайте, смотрел видео или писал тебе.',
  },
  {
    id: 'creative',
    course: 'target',
    term: 'Креатив',
    match: ['креатив'],
    def: 'То, что человек видит в рекламе: картинка или видео вместе с текстом.',
  },
  {
    id: 'offer',
    course: 'target',
    term: 'Оффер',
    match: ['оффер'],
    def: 'Что именно предлагает реклама и на каких условиях.',
  },
  {
    id: 'reach',
    course: 'target',
    term: 'Охват',
    match: ['охват'],
    def: 'Сколько человек увидели рекламу хотя бы один раз.',
  },
  {
    id: 'frequency',
    course: 'target',
    term: 'Частота',
    match: ['частот'],
    def: 'Сколько раз один человек в среднем видел рекламу: показы, делённые на охват.',
  },
  {
    id: 'burnout',
    course: 'target',
    term: 'Выгорание рекламы',
    match: ['выгора'],
    def: 'Рекламу видят всё чаще, а откликаются на неё всё реже.',
  },
  {
    id: 'pixel',
    course: 'target',
    term: 'Пиксель',
    match: ['пиксел'],
    def: 'Код на сайте, который сообщает рекламной площадке, что сделал человек.',
  },
  {
    id: 'lookalike',
    course: 'target',
    term: 'Похожая аудитория',
    match: ['Lookalike'],
    def: 'Люди, которых площадка нашла по сходству с твоим списком, например с покупателями.',
  },
];

/**
 * A separate named export: code that reads only `glossaryTerms` does not get the entry for хук.
 */
export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'retarget',
    course: 'target',
    term: 'Ретаргетинг',
    match: ['ретаргетинг'],
    def: 'Реклама для тех, кто уже был на сайте, смотрел видео или писал тебе.',
  },
  {
    id: 'hook',
    course: 'target',
    term: 'Хук',
    match: ['хук'],
    def: 'Первые секунды видео, которые не дают его пролистнуть.',
  },
];
