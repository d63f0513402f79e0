import type { native as ru } from '../ru/native';

export const native: typeof ru = {
  reminderOn: 'Eslatma yoqildi',
  reminderDenied: 'Telefon sozlamalarida Orvix Learning bildirishnomalariga ruxsat ber',
  noTts: 'Telefoningda bu matnni o‘qiydigan ovoz yo‘q',
};
