/** Whether nobody has touched the page yet. Browsers that can't tell count as touched. */
export const isJustOpened = () => navigator.userActivation?.hasBeenActive === false;
