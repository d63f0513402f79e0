import { useEffect } from 'react';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';

/** Fields keep as much of a pasted text as they have room for. Whoever pastes a chapter must hear of it. */
export function useCutPaste() {
  const { t } = useI18n<'studio'>();
  useEffect(() => {
    const check = ({ target, clipboardData }: ClipboardEvent) => {
      if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement)) return;
      const { maxLength: n, value, selectionStart, selectionEnd } = target;
      const replaced = (selectionEnd ?? 0) - (selectionStart ?? 0);
      const pasted = clipboardData?.getData('text').replaceAll('\r\n', '\n') ?? '';
      if (n < 0 || value.length - replaced + pasted.length <= n) return;
      useAppStore.getState().toast(t('studio.cutPaste', { n }), 'error');
    };
    document.addEventListener('paste', check);
    return () => document.removeEventListener('paste', check);
  }, [t]);
}
