let check = () => false;

/** Whoever holds work that would go with the page says here whether there is some. */
export function setUnsavedCheck(hasWork: () => boolean) {
  check = hasWork;
}

/** The page isn't loaded again by itself then. */
export function hasUnsavedWork(): boolean {
  return check();
}
