import { csvFile, toCsv } from '../../core/csv';
import { saveFile } from '../../core/device/actions';
import type { AuditEntry } from '../../core/engine/admin-panel';

export function saveAudit(entries: readonly AuditEntry[]) {
  const text = toCsv([
    ['time', 'actor', 'action', 'target', 'detail', 'ip'],
    ...entries.map(({ at, actor, action, targetType = '', targetId = '', detail, ip }) => [
      new Date(at).toISOString(),
      actor,
      action,
      `${targetType}:${targetId}`,
      JSON.stringify(detail),
      ip,
    ]),
  ]);
  void saveFile('Orvix-audit.csv', csvFile(text));
}
