import type { GlossaryTerm } from '../../../app/content/dsl';

export const glossaryExtra: readonly GlossaryTerm[] = [
  {
    id: 'er',
    course: 'smm',
    term: 'ER (вовлечённость)',
    match: ['вовлечённост'],
    def: 'Сколько лайков, комментариев, сохранений и репостов приходится на сто человек, увидевших пост.',
  },
  {
    id: 'err',
    course: 'smm',
    term: 'ERR',
    match: ['ERR'],
    def: 'Средние просмотры поста в процентах от числа подписчиков. Показывает, читают ли канал.',
  },
  {
    id: 'reach',
    course: 'smm',
    term: 'Охват',
    match: ['охват'],
    def: 'Сколько разных людей увидели пост. Кто увидел его трижды, считается один раз.',
  },
  {
    id: 'reels',
    course: 'smm',
    term: 'Reels',
    match: ['Reels'],
    def: 'Короткие вертикальные видео в Instagram. Их видят и те, кто на тебя не подписан.',
  },
  {
    id: 'seeding',
    course: 'smm',
    term: 'Посев',
    match: ['посев'],
    def: 'Платный пост о тебе в чужом канале или сообществе.',
  },
  {
    id: 'utm',
    course: 'smm',
    term: 'UTM-метка',
    match: ['UTM'],
    def: 'Хвост ссылки, по которому видно, откуда пришёл человек.',
  },
];
