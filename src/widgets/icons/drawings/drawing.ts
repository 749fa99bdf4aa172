/**
 * An icon on a 24 by 24 grid, with a margin of 3. `line` is stroked and `solid` is filled. It inherits the text
 * colour unless it has its own.
 */
export interface Drawing {
  line?: string;
  solid?: string;
  color?: string;
}

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A rectangle with rounded corners. */
export const box = (x: number, y: number, width: number, height: number, radius = 2) => {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
};

export const dot = (x: number, y: number) => `M${x} ${y}v.01`;
