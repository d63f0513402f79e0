import { useEffect, useState } from 'react';
import { useI18n } from '../../core/text';
import { sheetCloseStack } from '../../ui/back-button';
import { Sheet } from '../../ui/sheet';
import { FindDialog } from './find-dialog';
import { onQuickFind, openQuickFind } from './open-signal';

const isTyping = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  (target.isContentEditable || target.matches('input, textarea, select'));

function onKey(event: KeyboardEvent) {
  const { key, ctrlKey, metaKey, altKey } = event;
  // With a Cyrillic layout, the K key types "л".
  const isShortcut = (ctrlKey || metaKey) && /^[kл]$/i.test(key);
  const isSlash = key === '/' && !ctrlKey && !metaKey && !altKey && !isTyping(event.target);
  if (!isShortcut && !isSlash) return;
  event.preventDefault();
  // A sheet that is open may hold what can't be shown again, such as new passwords.
  if (sheetCloseStack.length === 0) openQuickFind();
}

/** Takes staff to any pupil, class or section, from wherever they are in the app. */
export default function QuickFind() {
  const { t } = useI18n<'staff'>();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  useEffect(() => onQuickFind(() => setOpen(true)), []);
  useEffect(() => {
    addEventListener('keydown', onKey);
    return () => removeEventListener('keydown', onKey);
  }, []);

  return (
    <Sheet open={open} wide label={t('find.title')} onClose={close}>
      <FindDialog onClose={close} />
    </Sheet>
  );
}
