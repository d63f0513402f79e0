export const onb = {
  course: 'С чего начнём?',
  courseHint: 'Курс можно сменить в любой момент',
  sayCourse: 'Выбирай — и сразу первый урок!',
  showAll: 'Показать все курсы ({n})',
};
