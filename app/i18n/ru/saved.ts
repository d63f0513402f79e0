// In its own file, because the studio needs only this one of the admin panel's texts.
export const saved = 'Настройки сохранены';
