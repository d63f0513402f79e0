import type { ReactNode } from 'react';
import { openLink } from '../core/device/actions';

interface OutsideLinkProps {
  address: string;
  className?: string;
  children: ReactNode;
}

/** A link that opens outside the app, also in the desktop program and the mobile wrapper. */
export function OutsideLink({ address, className, children }: OutsideLinkProps) {
  return (
    <a
      className={className}
      href={address}
      target="_blank"
      rel="noopener noreferrer"
      onClick={(event) => {
        event.preventDefault();
        openLink(address);
      }}
    >
      {children}
    </a>
  );
}
