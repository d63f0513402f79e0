import type { plural as ru } from '../ru/plural';

export const plural: typeof ru = {
  course: 'курс|курса|курсов',
  day: 'день|дня|дней',
  lesson: 'урок|урока|уроков',
  coin: 'монета|монеты|монет',
  question: 'вопрос|вопроса|вопросов',
  student: 'ученик|ученика|учеников',
  friend: 'друг|друга|друзей',
  minute: 'минута|минуты|минут',
  task: 'задание|задания|заданий',
  heart: 'сердце|сердца|сердец',
};
