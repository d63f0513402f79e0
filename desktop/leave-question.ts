import type { MessageBoxSyncOptions } from 'electron';

const words = {
  ru: {
    message: 'Закрыть окно?',
    detail: 'Последние изменения ещё не сохранены и пропадут.',
    buttons: ['Остаться', 'Закрыть'],
  },
  uz: {
    message: 'Oyna yopilsinmi?',
    detail: 'Oxirgi o‘zgarishlar hali saqlanmagan va yo‘qoladi.',
    buttons: ['Qolish', 'Yopish'],
  },
  en: {
    message: 'Close the window?',
    detail: 'The latest changes aren’t saved yet and will be lost.',
    buttons: ['Stay', 'Close'],
  },
};

/** The question before a window with unsaved work is closed, in the system's language. */
export function leaveQuestion(language: string): MessageBoxSyncOptions {
  const known = (['uz', 'en'] as const).find((start) => language.toLowerCase().startsWith(start));
  return { type: 'warning', ...words[known ?? 'ru'], defaultId: 0, cancelId: 0, noLink: true };
}
