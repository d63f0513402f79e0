import { type ReactNode, useEffect, useState } from 'react';

/** Renders its children a frame later, so that what the person waits for appears first. */
export function NextFrame({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);
  return isShown && children;
}
