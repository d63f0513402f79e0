import type { ex as ru } from '../ru/ex';

export const ex: typeof ru = {
  choose: 'Javobni tanla',
  multi: 'Barcha to‘g‘ri javoblarni tanla',
  tfTrue: 'To‘g‘ri',
  tfFalse: 'Noto‘g‘ri',
  tfPrompt: 'To‘g‘rimi, noto‘g‘rimi?',
  input: 'Javobni yoz',
  order: 'Tartib bilan joylashtir',
  match: 'Juftini top',
  gap: 'Bo‘sh joyni to‘ldir',
  build: 'Bo‘laklardan javob tuz',
  listen: 'Eshit va tanla',
  sort: 'Guruhlarga ajrat',
  listenAgain: 'Eshitish',
  listenSlow: 'Sekin eshitish',
  tapToRemove: 'Olib tashlash uchun bos',
  tts: 'Ovoz yo‘qmi? O‘qib ol',
  placeholder: 'Javobing',
  pairsLeft: '{n} ta juft qoldi',
  yourOrder: 'Javobing',
  options: 'Variantlar',
};
