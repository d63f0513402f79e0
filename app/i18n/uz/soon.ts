import type { soon as ru } from '../ru/soon';

export const soon: typeof ru = {
  notify: 'Tayyor bo‘lsa, xabar olish',
  subscribed: 'Tayyor bo‘lganda xabar beramiz',
  pilot: 'Hozir sinov davri, ba’zi narsalar o‘zgarishi mumkin',
  thanks: 'Rahmat! Sen ilovani yaxshilashga yordam beryapsan.',
  schoolCoursesTitle: 'Maktabing kurslari',
  schoolCoursesText: 'O‘qituvchilaring tuzgan kurslar shu yerda chiqadi.',
  studioTitle: 'Mualliflar studiyasi',
  studioText: 'Tez orada Orvix Learningda o‘z kursingni yaratasan.',
  studio1: 'Tayyor topshiriqlardan dars tuz',
  studio2: 'Video va misollar qo‘sh',
  studio3: 'Kursingni Orvix Learning o‘quvchilari bilan ulash',
  studio4: 'Ular qanday o‘qiyotganini kuzat',
};
