// The studio shows it too, and fetches no other text of the administration.
export const saved = 'Настройки сохранены';
