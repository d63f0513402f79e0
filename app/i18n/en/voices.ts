import type { voices as ru } from '../ru/voices';

export const voices: typeof ru = {
  title: 'Voices',
  intro: 'Hear how each language sounds on this device.',
  listen: 'Listen',
  slow: 'Slowly',
  hear: 'Listen',
  hearSlow: 'Listen slowly',
  lang: {
    'en-US': 'English',
    'zh-CN': 'Chinese (Mandarin)',
    'ru-RU': 'Russian',
    'uz-UZ': 'Uzbek',
  },
  status: {
    audio: 'Prepared audio',
    native: 'Device voice',
    approx: 'Approximate',
    bridge: 'App voice',
    none: 'No voice',
  },
  statusHelp: {
    audio: 'These words were recorded in advance and sound the same on every device.',
    native: 'A voice of this language on your device reads the words.',
    approx: 'A voice of a similar language reads the words, so the pronunciation isn’t exact.',
    bridge: 'The app’s own voice reads the words.',
    none: 'There’s no voice here to read the words aloud yet.',
  },
  voice: 'Voice: {name}.',
  noTts: 'This browser can’t read aloud. Open the page in another one.',
  fixTitle: 'How to get better sound',
  fixAndroid:
    'Android: open Settings, search for “Text-to-speech” and download the voice of your language.',
  fixWindows: 'Windows: open Settings → Time & language → Speech and add a voice.',
  fixIos: 'iPhone and iPad: open Settings → Accessibility → Spoken Content → Voices.',
  fixUz: 'Many devices have no Uzbek voice. A Turkish or Russian one reads the words instead.',
  list: 'Voices on this device: {n}',
  approxNote:
    'This device has no voice for “{lang}”. A similar one reads the words, so the pronunciation isn’t exact.',
  noneNote: 'This device has no voice for “{lang}”. Read the word from the text.',
  check: 'Check voices',
  toastNone: 'No voice for this language',
};
