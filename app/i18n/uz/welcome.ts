import type { welcome as ru } from '../ru/welcome';

export const welcome: typeof ru = {
  start: 'Boshlash',
  haveAccount: 'Akkauntim bor',
  title: 'Oz-oz o‘rganib dono bo‘lur',
  text: 'Kuniga besh daqiqa: dasturlash, tillar, dizayn va yana ko‘p narsa.',
  stats: '{courses} ta {cw} · {lessons} ta {lw}',
  demo: 'Demo: natijalaring faqat shu qurilmada saqlanadi',
};
