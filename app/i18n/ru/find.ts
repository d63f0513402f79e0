export const find = {
  title: 'Быстрый поиск',
  placeholder: 'Ученик, класс или раздел',
  placeholderAdmin: 'Пользователь или раздел',
  recent: 'Недавнее',
  sections: 'Разделы',
  classes: 'Классы',
  students: 'Ученики',
  users: 'Пользователи',
  actions: 'Действия',
  empty: 'Ничего не нашлось',
  hint: '↑ ↓ — выбрать, Enter — открыть, Esc — закрыть',
  addStudentTo: 'Добавить ученика в «{name}»',
};
