import { box, circle, dot } from './drawing';

/** The kinds of activities in the daily planner, and its controls. */
export const activities = {
  Celebration: {
    line: `M3.5 20.5L8 8l8 8zM12 8c1.5-1.2 1.8-2.8 1-4.5M16 12c1.2-1 2.8-1.3 4.5-.7M14.5 9.5L19 5${dot(19.5, 16)}${dot(8.5, 4)}`,
  },
  Exercise: { line: `${box(5, 6.5, 3, 11, 1)}${box(16, 6.5, 3, 11, 1)}M8 12h8M2.5 9.5v5M21.5 9.5v5` },
  ShoppingBag: { line: 'M5.5 8h13l1 12.5h-15zM9 11V6.5a3 3 0 0 1 6 0V11' },
  Nightlife: { line: `M3 5h11l-5.5 7.5zM8.5 12.5v7M6 19.5h5${circle(16, 17.5, 2)}M18 17.5V7l3 1.5` },
  Bus: {
    line: `${box(4.5, 3.5, 15, 14.5)}M4.5 11.5h15M7.5 18v2.5M16.5 18v2.5${dot(8, 14.8)}${dot(16, 14.8)}`,
  },
  Lodge: { line: `M3 5v14M3 15.5h18V19M11 15.5V9h7a3 3 0 0 1 3 3v3.5${circle(7, 11.5, 1.5)}` },
  Mountain: { line: 'M2.5 19.5L9.5 6l4.5 8.5 2.5-4 5 9zM7 11l2.5 2 2.5-2' },
  Thermometer: { line: 'M10 14V5a2 2 0 0 1 4 0v9a4 4 0 1 1-4 0zM12 10v7.5' },
  Wheelchair: { line: `${circle(10, 4.5, 1.5)}M10 8v6h6l2.5 5.5 2-.8M10 10.5h5M7 11.3a5 5 0 1 0 7.3 6` },
  Filter: { line: 'M3.5 6.5h17M7 12h10M10 17.5h4' },
  More: { solid: `${circle(12, 5, 1.9)}${circle(12, 12, 1.9)}${circle(12, 19, 1.9)}` },
  Progress: { line: 'M12 3.5a8.5 8.5 0 1 0 8.5 8.5' },
  Trash: { line: 'M4 6.5h16M9 6.5v-3h6v3M6 6.5l1 14h10l1-14M10 10.5v6M14 10.5v6' },
};
