import type { SVGProps } from 'react';

/** A close mark that stays visible on any picture. */
export const CloseSolid = (props: SVGProps<SVGSVGElement>) => (
  <svg viewBox="0 0 20 20" aria-hidden="true" {...props}>
    <circle cx="10" cy="10" r="10" fill="#000000" opacity="0.6" />
    <path d="M6 6l8 8M14 6l-8 8" stroke="#FFFFFF" strokeWidth={1.75} strokeLinecap="round" />
  </svg>
);
