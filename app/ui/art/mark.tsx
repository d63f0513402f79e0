import file from '../../public/mark.svg?raw';

const drawing = file.replace(/<\/?svg[^>]*>/g, '');

/** The product's mark. Drawn in place: as a file it would be asked for at each start. */
export function Mark({ size }: { size: number }) {
  return (
    <svg
      viewBox="0 0 48 48"
      width={size}
      height={size}
      aria-hidden="true"
      dangerouslySetInnerHTML={{ __html: drawing }}
    />
  );
}
