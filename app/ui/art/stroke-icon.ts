import { createElement, type SVGProps } from 'react';

interface IconDrawing {
  name: string;
  node: [tag: string, attributes: Record<string, string>][];
}

interface StrokeIconProps extends SVGProps<SVGSVGElement> {
  size?: number | string;
}

const isNamed = (props: object) =>
  Object.keys(props).some((name) => /^(aria-|role$|title$)/.test(name));

/**
 * The build replaces the icon library's own function with this one, see scripts/page-build.ts. The
 * original is much larger, and computes fixed attributes again with every render.
 */
export default function createStrokeIcon({ name, node }: IconDrawing) {
  return ({ size = 24, className = '', children, ...rest }: StrokeIconProps) =>
    createElement(
      'svg',
      {
        xmlns: 'http://www.w3.org/2000/svg',
        width: size,
        height: size,
        viewBox: '0 0 24 24',
        fill: 'none',
        stroke: 'currentColor',
        strokeWidth: 2,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        'aria-hidden': isNamed(rest) ? undefined : true,
        ...rest,
        className: `lucide-${name} ${className}`,
      },
      ...node.map(([tag, attributes]) => createElement(tag, attributes)),
      children,
    );
}
