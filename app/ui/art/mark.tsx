import file from '../../public/mark.svg?raw';

const drawing = file.replace(/<\/?svg[^>]*>/g, '');

/** The product's logo, as inline SVG: an image file would be requested at every start. */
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
