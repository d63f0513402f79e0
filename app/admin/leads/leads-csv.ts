import { csvCell, csvFile } from '../../core/csv';
import { saveFile } from '../../core/device/actions';
import type { Lead } from '../../core/engine/admin-panel';

const columns = [
  'kind',
  'partner',
  'name',
  'phone',
  'org',
  'size',
  'course',
  'city',
  'message',
  'status',
  'note',
] as const;

/** The CSV format that partners' own programs read: commas, and a header without quotes. */
export function leadsCsv(leads: readonly Lead[]): string {
  const rows = leads.map((lead) => [
    lead.createdAt ? new Date(lead.createdAt).toISOString() : '',
    ...columns.map((column) => lead[column]),
  ]);
  const lines = [['date', ...columns].join(), ...rows.map((row) => row.map(csvCell).join())];
  return `\uFEFF${lines.join('\n')}`;
}

/** The date is in UTC, like the times in the file. */
export function leadsFileName(now: number): string {
  return `orvix-leads-${new Date(now).toISOString().slice(0, 10)}.csv`;
}

export function saveLeads(leads: readonly Lead[]) {
  void saveFile(leadsFileName(Date.now()), csvFile(leadsCsv(leads)));
}
