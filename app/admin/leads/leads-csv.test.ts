import { expect, test } from 'vitest';
import { leadsCsv, leadsFileName } from './leads-csv';

test('leads become a file whose formulas stay text, with days in UTC', () => {
  const csv = leadsCsv([
    {
      id: 'l1',
      createdAt: Date.UTC(2026, 1, 28, 21),
      kind: 'b2b',
      name: '=1+1',
      phone: '+998901234567',
      message: 'Школа "Варақ";\nна 40 учеников',
      status: 'new',
      note: '',
    },
  ]);
  expect(csv).toBe(
    '\uFEFFdate,kind,partner,name,phone,org,size,course,city,message,status,note\n' +
      `"2026-02-28T21:00:00.000Z","b2b","","'=1+1","+998901234567","","","","",` +
      '"Школа ""Варақ"";\nна 40 учеников","new",""',
  );
  // In Tashkent it is two in the morning of the next day.
  expect(leadsFileName(Date.UTC(2026, 1, 28, 21))).toBe('orvix-leads-2026-02-28.csv');
});
