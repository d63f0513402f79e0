import type { CatalogRow } from '../../../app/content/catalog-row';
import { satDisclaimer } from '../disclaimer';

export const satMath: CatalogRow = {
  id: 'sat-math',
  category: 'exams',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#4C7DFF',
  icon: 'sigma',
  hero: 'humo',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Алгебра', uz: 'Algebra', en: 'Algebra' },
    { ru: 'Функции', uz: 'Funksiyalar', en: 'Functions' },
    { ru: 'Геометрия', uz: 'Geometriya', en: 'Geometry' },
  ],
  title: { ru: 'Основы SAT Math', uz: 'SAT Math asoslari', en: 'SAT Math foundations' },
  description: {
    ru: 'Алгебра, функции, данные и геометрия в стиле Digital SAT: с пошаговыми разборами и английскими терминами экзамена. Это начало подготовки, а не полный курс.',
    uz: 'Digital SAT uslubida algebra, funksiyalar, ma’lumotlar va geometriya: bosqichma-bosqich yechimlar va imtihonning inglizcha atamalari bilan. Bu tayyorgarlikning boshlanishi, to‘liq kurs emas.',
    en: 'Core algebra, functions, data and geometry in the style of the Digital SAT, with step-by-step explanations. A start to your preparation, not a full course.',
  },
  disclaimer: satDisclaimer,
};
