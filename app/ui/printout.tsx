import { type ReactNode, useEffect, useRef, useState } from 'react';
import { createPortal, flushSync } from 'react-dom';
import styles from './printout.module.css';

/** Who would be printed; the last one is. */
const waiting: object[] = [];

interface PrintoutProps {
  /** It stands over the page, whose own printout may come later and still waits behind it. */
  inSheet?: boolean;
  content: () => ReactNode;
  onPrinted?: () => void;
}

/**
 * What goes on paper in place of the page, also when the browser's own menu prints it. It stands
 * directly under the body: from inside a sheet, which scrolls, only the first page would come out.
 */
export function Printout({ inSheet, content, onPrinted }: PrintoutProps) {
  const [isPrinting, setPrinting] = useState(false);
  const self = useRef({});
  const printed = useRef(onPrinted);
  printed.current = onPrinted;

  useEffect(() => {
    const { dataset } = document.documentElement;
    const begin = () => {
      if (waiting.at(-1) !== self.current) return;
      flushSync(() => setPrinting(true));
      dataset.printout = '';
    };
    const end = () => {
      if (waiting.at(-1) !== self.current) return;
      delete dataset.printout;
      setPrinting(false);
      printed.current?.();
    };
    if (inSheet) waiting.push(self.current);
    else waiting.unshift(self.current);
    addEventListener('beforeprint', begin);
    addEventListener('afterprint', end);
    return () => {
      waiting.splice(waiting.indexOf(self.current), 1);
      removeEventListener('beforeprint', begin);
      removeEventListener('afterprint', end);
      delete dataset.printout;
    };
  }, []);

  return isPrinting && createPortal(<div className={styles.paper}>{content()}</div>, document.body);
}
