import type { ads as ru } from '../ru/ads';

export const ads: typeof ru = {
  more: 'Batafsil',
  label: 'Reklama',
  skip: 'Reklamani yopish',
  skipIn: '{n} soniyadan keyin yopish',
  reward: 'Yuraklarga {n} soniya qoldi',
  rewardReady: 'Yuraklar seniki: +{n}',
  rewardDone: '{n} qo‘shildi',
  claim: 'Yuraklarni olish: +{n}',
  giveUp: 'Mukofotsiz yopish',
  loading: 'Video yuklanmoqda…',
  unavailable: 'Hozir video yo‘q. Keyinroq urinib ko‘r.',
  claimFailed: 'Yuraklar qo‘shilmadi. Yana urinib ko‘r.',
  soundOn: 'Ovozni yoqish',
  soundOff: 'Ovozni o‘chirish',
  houseSchoolTitle: 'OVX School — Orvixning Toshkentdagi hamkor maktabi',
  houseSchoolText: 'Ko‘pchilik bo‘lib o‘qish yoqsa, o‘qituvchi bilan darslarga kel.',
  houseSchoolCta: 'Maktab bilan tanishish',
  houseRefTitle: 'Birga o‘qish maroqliroq',
  houseRefText: 'Do‘stingni chaqir: u o‘qishni boshlaydi, sen mukofot olasan.',
  houseRefCta: 'Do‘stni taklif qilish',
};
