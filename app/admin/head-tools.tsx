import { createContext, type ReactNode, useContext } from 'react';
import { createPortal } from 'react-dom';

const Place = createContext<HTMLElement | null>(null);

export const HeadToolsPlace = Place.Provider;

/** Puts a section's most frequent tasks beside the panel's title. */
export function HeadTools({ children }: { children: ReactNode }) {
  const place = useContext(Place);
  return place && createPortal(children, place);
}
