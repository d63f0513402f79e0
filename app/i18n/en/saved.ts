export const saved = 'Settings saved';
