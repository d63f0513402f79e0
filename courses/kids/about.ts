import type { CatalogRow } from '../../app/content/catalog-row';

export const kids: CatalogRow = {
  id: 'kids',
  category: 'kids',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#22B573',
  icon: 'puzzle',
  hero: 'humo',
  audience: ['kids'],
  skills: [
    { ru: 'Алгоритмы', uz: 'Algoritmlar', en: 'Algorithms' },
    { ru: 'Логика', uz: 'Mantiq', en: 'Logic' },
    { ru: 'Компьютер', uz: 'Kompyuter', en: 'Computers' },
  ],
  title: { ru: 'Первые шаги в IT', uz: 'IT olamiga ilk qadam', en: 'First steps in IT' },
  description: {
    ru: 'Как компьютер хранит картинки и звуки и как управлять роботом: команды, повторы, условия и поиск ошибок.',
    uz: 'Kompyuter rasm va tovushlarni qanday saqlaydi, robotni qanday boshqarish mumkin: buyruqlar, takrorlash, shartlar va xatolarni topish.',
    en: 'How a computer keeps pictures and sounds, and how to steer a robot: commands, repeats, conditions and finding mistakes.',
  },
};
