import type { CatalogRow } from '../../app/content/catalog-row';

export const git: CatalogRow = {
  id: 'git',
  category: 'programming',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#F2704A',
  icon: 'git-branch',
  hero: 'bitbek',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Коммиты', uz: 'Kommitlar', en: 'Commits' },
    { ru: 'Ветки', uz: 'Tarmoqlar', en: 'Branches' },
    { ru: 'Пул-реквесты', uz: 'Pull requestlar', en: 'Pull requests' },
  ],
  title: { ru: 'Git и GitHub', uz: 'Git va GitHub', en: 'Git and GitHub' },
  description: {
    ru: 'Инструменты для командной работы над кодом: история изменений, ветки, разбор конфликтов и код-ревью.',
    uz: 'Kod ustida jamoa bo‘lib ishlash vositalari: o‘zgarishlar tarixi, tarmoqlar, ziddiyatlarni hal qilish va kodni ko‘rib chiqish.',
    en: 'The tools for working on code as a team: change history, branches, resolving conflicts and code review.',
  },
};
