import type { voices as ru } from '../ru/voices';

export const voices: typeof ru = {
  title: 'Ovozlar',
  intro: 'Bu qurilmada tillar qanday yangrashini eshitib ko‘r.',
  listen: 'Eshitish',
  slow: 'Sekin',
  hear: 'Eshitish',
  hearSlow: 'Sekin eshitish',
  lang: {
    'en-US': 'Ingliz tili',
    'zh-CN': 'Xitoy tili (putunxua)',
    'ru-RU': 'Rus tili',
    'uz-UZ': 'O‘zbek tili',
  },
  status: {
    audio: 'Tayyor yozuv',
    native: 'Qurilma ovozi',
    approx: 'Taxminiy',
    bridge: 'Ilova ovozi',
    none: 'Ovoz yo‘q',
  },
  statusHelp: {
    audio: 'So‘zlar oldindan yozib olingan va har qanday qurilmada bir xil yangraydi.',
    native: 'So‘zlarni qurilmangdagi shu tilning ovozi o‘qiydi.',
    approx: 'So‘zlarni o‘xshash tilning ovozi o‘qiydi, shuning uchun talaffuz aniq emas.',
    bridge: 'So‘zlarni ilovaning o‘z ovozi o‘qiydi.',
    none: 'Hozircha so‘zlarni o‘qib beradigan ovoz yo‘q.',
  },
  voice: 'Ovoz: {name}.',
  noTts: 'Bu brauzer matnni o‘qib bera olmaydi. Sahifani boshqa brauzerda och.',
  fixTitle: 'Ovozni qanday yaxshilash mumkin',
  fixAndroid:
    'Android: sozlamalarda «Nutq sintezi» bo‘limini top va kerakli tilning ovozini yuklab ol.',
  fixWindows: 'Windows: Settings → Time & language → Speech bo‘limini och va ovoz qo‘sh.',
  fixIos: 'iPhone va iPad: Settings → Accessibility → Spoken Content → Voices bo‘limini och.',
  fixUz:
    'O‘zbekcha ovoz hamma qurilmada ham yo‘q. Unda so‘zlarni turkcha yoki ruscha ovoz o‘qiydi.',
  list: 'Qurilmadagi ovozlar: {n}',
  approxNote:
    '«{lang}» uchun bu qurilmada ovoz yo‘q. So‘zlarni o‘xshash ovoz o‘qiydi, talaffuz aniq emas.',
  noneNote: '«{lang}» uchun bu qurilmada ovoz yo‘q. So‘zni matndan o‘qi.',
  check: 'Ovozlarni tekshirish',
  toastNone: 'Bu til uchun ovoz yo‘q',
};
