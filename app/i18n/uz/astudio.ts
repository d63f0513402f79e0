import type { astudio as ru } from '../ru/astudio';

export const astudio: typeof ru = {
  gStudio: 'Studiya va ulushlar',
  studioEnabled: 'Studiya va kurslar do‘koni yoqilgan',
  studioAutoApprove: 'Kurslarni tekshiruvsiz chiqarish',
  studioSalePct: 'Sotuvdan muallif ulushi, %',
  studioLessonRate: 'O‘tilgan dars uchun muallifga, so‘m',
  studioPoolPct: 'Obunachidan mualliflar ulushi, ko‘pi bilan, %',
  studioMinPayout: 'Muallifga eng kam to‘lov, so‘m',
  studioMinPrice: 'Kursning eng past narxi, so‘m',
  studioMaxPrice: 'Kursning eng yuqori narxi, so‘m',
  studioMaxCourses: 'Bitta muallifdagi kurslar, ko‘pi bilan',
  studioMaxVideoMb: 'Bitta video hajmi, ko‘pi bilan, MB',
  studioQuotaMb: 'Muallifning videolar uchun joyi, MB',
};
