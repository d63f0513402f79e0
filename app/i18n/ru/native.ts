export const native = {
  reminderOn: 'Напоминание включено',
  reminderDenied: 'Разреши уведомления от Orvix Learning в настройках телефона',
  noTts: 'На телефоне нет голоса, который прочитает этот текст',
};
