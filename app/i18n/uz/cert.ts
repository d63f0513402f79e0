import type { cert as ru } from '../ru/cert';

export const cert: typeof ru = {
  authorLine: 'kurs muallifi — {a} · Orvix Learning platformasi',
  title: 'Sertifikatlar',
  empty: 'Kursning yakuniy imtihonini topshir — birinchi sertifikating shu yerda chiqadi.',
  heading: 'Sertifikat',
  confirms: 'shu bilan tasdiqlanadiki,',
  completed: 'quyidagi onlayn kursni muvaffaqiyatli tugatdi',
  platform: 'Orvix Learning ta’lim platformasida',
  score: 'Yakuniy imtihon: {p}%',
  hours: 'Hajmi: ≈ {h} soat',
  levelNote:
    'Sertifikat kurs tugatilganini tasdiqlaydi. U til bilish darajasini ham, imtihon natijasini ham (CEFR, HSK, SAT) bildirmaydi.',
  date: 'Berilgan sana',
  number: 'Raqami',
  verify: 'Haqiqiyligini tekshirish:',
  png: 'PNG yuklab olish',
  pdf: 'PDF yuklab olish',
  disclaimer:
    'Sertifikat Orvix Learning platformasidagi onlayn kurs tugatilganini tasdiqlaydi. U davlat namunasidagi ta’lim hujjati emas va malaka bermaydi. Ish beruvchilar va boshqa tashkilotlar uni o‘z xohishiga ko‘ra hisobga olishi mumkin.',
  demo: 'Demo-sertifikat: serversiz berilgan, haqiqiyligini tekshirib bo‘lmaydi.',
  partnerSchool: 'Hamkor maktab: {school}',
  issuers: '«KESTRUN SYSTEMS» MChJ',
  issuedBy: 'Beruvchi tashkilot',
  revoked: 'Sertifikat bekor qilingan',
  kidsHeading: 'Yosh o‘quvchi sertifikati',
  kidsConfirms: 'Tabriklaymiz! Sertifikat egasi',
  kidsBadge: 'Bolalar sertifikati · {ages} yosh',
  kidsChip: 'Bolalar',
  kidsNote: 'Kursni o‘ynab o‘rgangan bolalar guruhi o‘quvchisiga berildi.',
};
