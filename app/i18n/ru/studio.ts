export const studio = {
  subtitle: 'Твои курсы, видео и доход',
};
