import { type ReactNode, useEffect, useRef, useState } from 'react';
import { createPortal, flushSync } from 'react-dom';
import styles from './printout.module.css';

/** All printouts on the page. Only the last one is printed. */
const printouts: object[] = [];

interface PrintoutProps {
  /** For a sheet: printed in place of the page's own printout, even if that is added later. */
  inSheet?: boolean;
  content: () => ReactNode;
  onPrinted?: () => void;
}

/**
 * Content that is printed in place of the page, also by the browser's own menu. It is rendered
 * directly into the body: inside a sheet, which scrolls, only the first page would be printed.
 */
export function Printout({ inSheet, content, onPrinted }: PrintoutProps) {
  const [isPrinting, setPrinting] = useState(false);
  const self = useRef({});
  const printed = useRef(onPrinted);
  printed.current = onPrinted;

  useEffect(() => {
    const { dataset } = document.documentElement;
    const begin = () => {
      if (printouts.at(-1) !== self.current) return;
      flushSync(() => setPrinting(true));
      dataset.printout = '';
    };
    const end = () => {
      if (printouts.at(-1) !== self.current) return;
      delete dataset.printout;
      setPrinting(false);
      printed.current?.();
    };
    if (inSheet) printouts.push(self.current);
    else printouts.unshift(self.current);
    addEventListener('beforeprint', begin);
    addEventListener('afterprint', end);
    return () => {
      printouts.splice(printouts.indexOf(self.current), 1);
      removeEventListener('beforeprint', begin);
      removeEventListener('afterprint', end);
      delete dataset.printout;
    };
  }, []);

  return isPrinting && createPortal(<div className={styles.paper}>{content()}</div>, document.body);
}
