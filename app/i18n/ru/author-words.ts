// Texts about authors and their studio for learners. The others are in author.ts and studio.ts.
export const author = {
  title: 'Стать автором',
  pending: 'Заявка на проверке',
  myStudio: 'Моя студия',
  rowText: 'Создавай курсы для учеников Orvix',
  tab: 'Студия',
};

export const studio = {
  subtitle: 'Курсы, видео и доход',
};
