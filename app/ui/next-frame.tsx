import { type ReactNode, useEffect, useState } from 'react';

/** Its children are drawn a frame later, so that what a person waits for is there first. */
export function NextFrame({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);
  return isShown && children;
}
