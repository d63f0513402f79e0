import type { LocalizedText } from '../../app/content/dsl';

export const satDisclaimer: LocalizedText = {
  ru: 'SAT® — зарегистрированный товарный знак College Board. College Board не связан с Orvix Learning и не одобрял этот курс.',
  uz: 'SAT® — College Board’ning ro‘yxatdan o‘tgan tovar belgisi. College Board Orvix Learning bilan bog‘liq emas va bu kursni ma’qullamagan.',
  en: 'SAT® is a registered trademark of College Board, which is not affiliated with Orvix Learning and has not endorsed this course.',
};
