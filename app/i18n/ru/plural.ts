// The words `course` and `lesson` are in first-view.ts.
export const plural = {
  day: 'день|дня|дней',
  coin: 'монета|монеты|монет',
  question: 'вопрос|вопроса|вопросов',
  student: 'ученик|ученика|учеников',
  friend: 'друг|друга|друзей',
  minute: 'минута|минуты|минут',
  task: 'задание|задания|заданий',
  heart: 'сердце|сердца|сердец',
};
