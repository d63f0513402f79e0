import type { CatalogRow } from '../../app/content/catalog-row';

export const security: CatalogRow = {
  id: 'security',
  category: 'security',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#22B5A5',
  icon: 'shield-check',
  hero: 'irbis',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Пароли', uz: 'Parollar', en: 'Passwords' },
    { ru: 'Фишинг', uz: 'Fishing', en: 'Phishing' },
    { ru: 'Безопасные сети', uz: 'Xavfsiz tarmoqlar', en: 'Safe networks' },
  ],
  title: { ru: 'Кибербезопасность', uz: 'Kiberxavfsizlik', en: 'Cyber security' },
  description: {
    ru: 'Как защитить аккаунты, устройства и деньги: надёжные пароли, уловки мошенников и безопасный интернет.',
    uz: 'Akkaunt, qurilma va pulni qanday himoya qilish mumkin: ishonchli parollar, firibgarlar hiylalari va xavfsiz internet.',
    en: 'Protect your accounts, devices and money: strong passwords, scammers’ tricks and safe browsing.',
  },
};
