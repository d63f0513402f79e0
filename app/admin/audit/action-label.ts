import type { I18n, TextKey } from '../../core/text';

/** A later server may log actions that have no text here: they show as they are. */
export function actionLabel(t: I18n<TextKey<'staff'>>['t'], action: string): string {
  const key = `auditAct.${action.replace('.', '_')}`;
  const text = t(key as TextKey<'staff'>);
  return text === key ? action : text;
}
