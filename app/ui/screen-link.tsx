import type { ReactNode } from 'react';
import { hasScreen } from './router';

interface ScreenLinkProps {
  to: string;
  className?: string;
  children: ReactNode;
}

/** Leads to the screen, or only shows its content where the app has no such screen. */
export function ScreenLink({ to, className, children }: ScreenLinkProps) {
  return hasScreen(to) ? (
    <a className={className} href={`#${to}`}>
      {children}
    </a>
  ) : (
    <span className={className}>{children}</span>
  );
}
