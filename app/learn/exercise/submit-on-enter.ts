/** Enter on something that is chosen already checks the answer instead of choosing it again. */
export function submitOnEnter(onSubmit: () => void) {
  return (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== 'Enter') return;
    event.preventDefault();
    onSubmit();
  };
}
