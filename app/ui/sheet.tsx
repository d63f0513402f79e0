import { X } from 'lucide-react';
import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useI18n } from '../core/text';
import { sheetCloseStack } from './back-button';
import { IconButton } from './button';
import { focusTitle } from './focus-title';
import { pullDown } from './pull-down';
import { fitSpareEntry } from './router';
import styles from './sheet.module.css';

/** For each open sheet, the element that had the focus before and gets it back on closing. */
const openers = new Map<() => void, Element | null>();

const focusable =
  'button:enabled, [href], input:enabled, textarea:enabled, select:enabled, [tabindex]:not([tabindex="-1"])';

type SheetProps = {
  open: boolean;
  /** Without it neither Escape nor a press beside the sheet does anything, and there is no grip. */
  onClose?: () => void;
  /** For a sheet in which no other button closes it. */
  closeButton?: boolean;
  /** The dialog's name for assistive technology. */
  label?: string;
  /** A centred card on phones too. */
  center?: boolean;
  /** Up to 720 px wide. */
  wide?: boolean;
  children?: ReactNode;
};

export function Sheet({ open, ...rest }: SheetProps) {
  return open ? createPortal(<OpenSheet {...rest} />, document.body) : null;
}

function OpenSheet({
  onClose,
  closeButton,
  label,
  center,
  wide,
  children,
}: Omit<SheetProps, 'open'>) {
  const { t } = useI18n();
  const sheet = useRef<HTMLDivElement>(null);
  const pressedBeside = useRef(false);
  useOnTop(sheet, onClose);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes the sheet with Escape
    <div
      className={styles.overlay}
      data-center={center || undefined}
      role="presentation"
      // Selecting text may begin inside and end beside the sheet: that must not close it.
      onPointerDown={(event) => {
        pressedBeside.current = event.target === event.currentTarget;
      }}
      onClick={(event) => {
        if (pressedBeside.current && event.target === event.currentTarget) onClose?.();
      }}
    >
      <div
        ref={sheet}
        className={styles.sheet}
        data-wide={wide || undefined}
        role="dialog"
        aria-modal="true"
        aria-label={label}
        tabIndex={-1}
      >
        {onClose && !center && (
          <div
            className={styles.grip}
            onPointerDown={(event) => pullDown(event, sheet.current!, () => onClose?.())}
          />
        )}
        {children}
        {closeButton && (
          <IconButton
            className={styles.close}
            label={t('common.close')}
            disabled={!onClose}
            onClick={onClose}
          >
            <X size={22} aria-hidden="true" />
          </IconButton>
        )}
      </div>
    </div>
  );
}

/**
 * Makes a dialog modal while it is rendered: keys, Tab and the phone's back button reach nothing
 * else. Escape and the back button call `onClose`, or do nothing without it.
 */
export function useOnTop(dialog: RefObject<HTMLElement | null>, onClose?: () => void) {
  // The parent may pass a new function with every render; the dialog keeps its place in the stack.
  const close = useRef(onClose);
  close.current = onClose;

  useLayoutEffect(() => {
    const element = dialog.current!;
    const entry = () => close.current?.();
    openers.set(entry, document.activeElement);
    sheetCloseStack.push(entry);
    fitSpareEntry();

    const onKey = (event: KeyboardEvent) => {
      if (sheetCloseStack.at(-1) !== entry) return;
      if (event.key === 'Escape' && close.current && !event.isComposing) {
        event.stopImmediatePropagation();
        close.current();
      } else if (event.key === 'Tab') {
        keepFocusInside(element, event);
      }
    };
    document.addEventListener('keydown', onKey, true);

    const timer = setTimeout(() => {
      if (element.contains(document.activeElement)) return;
      const controls = element.querySelectorAll<HTMLElement>(
        '[data-autofocus], button:enabled, input:enabled',
      );
      const first = [...controls].find((control) => control.getClientRects().length > 0);
      (first ?? element).focus();
    }, 30);

    return () => {
      clearTimeout(timer);
      document.removeEventListener('keydown', onKey, true);
      const wasOnTop = sheetCloseStack.at(-1) === entry;
      sheetCloseStack.splice(sheetCloseStack.indexOf(entry), 1);
      const opener = openers.get(entry) ?? null;
      openers.delete(entry);
      // A sheet that was opened from this one may still be open: it takes over this one's opener.
      for (const [other, from] of openers) {
        if (element.contains(from)) openers.set(other, opener);
      }
      // Without scrolling: for a button in the sticky top bar, the page would jump up.
      if (wasOnTop && opener instanceof HTMLElement) {
        if (opener.isConnected && opener !== document.body) opener.focus({ preventScroll: true });
        else focusTitle();
      }
      // Delayed: the same press often opens another sheet or screen, which uses the spare entry.
      setTimeout(fitSpareEntry);
    };
  }, []);
}

/** The focus trap of a dialog: past its last button, Tab leads to the first again. */
function keepFocusInside(sheet: HTMLElement, event: KeyboardEvent) {
  const elements = [...sheet.querySelectorAll<HTMLElement>(focusable)].filter(
    (element) => element.getClientRects().length > 0,
  );
  const first = elements[0];
  const last = elements.at(-1);
  if (!first || !last) return;
  const current = document.activeElement;
  // Not only the first and the last button: a title above them may have the focus.
  const way = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const staysInside =
    current !== sheet &&
    sheet.contains(current) &&
    elements.some((element) => current!.compareDocumentPosition(element) & way);
  if (staysInside) return;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
}
