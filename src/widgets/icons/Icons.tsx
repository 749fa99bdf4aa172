import type { ComponentType, SVGProps } from 'react';
import { CloseSolid } from './CloseSolid';
import { DiamondLine } from './DiamondLine';
import { activities } from './drawings/activities';
import { checkIn } from './drawings/checkIn';
import type { Drawing } from './drawings/drawing';
import { fleets } from './drawings/fleets';
import { onBoard } from './drawings/onBoard';
import { signs } from './drawings/signs';
import { travel } from './drawings/travel';

const drawings = { ...signs, ...travel, ...onBoard, ...activities, ...checkIn, ...fleets };

export type IconKey = keyof typeof drawings | 'CloseSolid' | 'DiamondLine';

export type IconDrawing = ComponentType<SVGProps<SVGSVGElement>>;

/** Creates an icon component from a drawing. Features use it for icons that need not load with the first screen. */
export const drawn =
  ({ line, solid, color: ownColor = 'currentColor' }: Drawing): IconDrawing =>
  ({ color = ownColor, ...svgProps }) => (
    <svg viewBox="0 0 24 24" aria-hidden="true" {...svgProps}>
      {solid && <path d={solid} fill={color} fillRule="evenodd" />}
      {line && (
        <path
          d={line}
          fill="none"
          stroke={color}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </svg>
  );

/** Every icon by name: `<Icons.Wallet width={24} />`. Icons inherit the text colour. */
export const Icons = {
  ...Object.fromEntries(Object.entries(drawings).map(([name, drawing]) => [name, drawn(drawing)])),
  CloseSolid,
  DiamondLine,
} as Record<IconKey, IconDrawing>;
