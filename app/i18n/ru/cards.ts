export const cards = {
  know: 'know',
  again: 'again',
  flip: 'flip',
  done: 'done',
  left: 'left',
};
