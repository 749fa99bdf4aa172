import type { SVGProps } from 'react';

/** An ornament under a title. */
export const DiamondLine = (props: SVGProps<SVGSVGElement>) => (
  <svg viewBox="0 0 92 5" {...props}>
    <title>Diamond Line</title>
    <path d="M0 2.5h41M51 2.5h41" stroke="#CCCCCC" />
    <path d="M46 0l2.5 2.5L46 5l-2.5-2.5z" fill="#9B9B9B" />
  </svg>
);
