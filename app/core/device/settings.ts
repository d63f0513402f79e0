export interface Settings {
  theme: 'auto' | 'light' | 'dark';
  sound: boolean;
  haptics: boolean;
  textScale: 1 | 1.12 | 1.25;
  reminder: { on: boolean; h: number; m: number };
  motion: 'full' | 'reduced';
}

export const defaultSettings: Settings = {
  theme: 'auto',
  sound: true,
  haptics: true,
  textScale: 1,
  reminder: { on: false, h: 19, m: 0 },
  motion: 'full',
};
