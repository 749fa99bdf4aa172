/*
 * Holds path data, with `line` for strokes and `solid` for fills. Outlines used in several icons
 * are constants, joined to other parts as plain strings. That works because each part starts with
 * an absolute `M`, so it does not depend on where the part before it ended. `Icons` spreads this
 * set first, so an equal key in a later set would replace the one here.
 */
import { circle, dot } from './drawing';

/**
 * For stroking: half of the 1.75 stroke lies outside the radius, so the ring reaches 9.875 from
 * the centre, nearly as far as `disc`.
 */
const ring = circle(12, 12, 9);
const disc = circle(12, 12, 10);
/**
 * A closed outline and not two strokes, because it is cut out of `disc`: under the even-odd rule,
 * an area inside both outlines stays empty.
 */
const cross =
  'M13.4 12L16.2 9.2L14.8 7.8L12 10.6L9.2 7.8L7.8 9.2L10.6 12L7.8 14.8L9.2 16.2L12 13.4L14.8 16.2L16.2 14.8z';
/**
 * Also an outline to cut out, unlike the open line of `Checkmark`.
 */
const tick = 'M6.6 12.9L10.8 17.1L17.5 9.4L15.9 8L10.6 14.1L8 11.5z';

/** The icons for arrows, marks and controls. */
export const signs = {
  ArrowLeft: { line: 'M20 12H4M10 6l-6 6 6 6' },
  ArrowRight: { line: 'M4 12h16M14 6l6 6-6 6' },
  ArrowUp: { line: 'M12 20V4M6 10l6-6 6 6' },
  BackArrow: { line: 'M22 12H2M10 4l-8 8 8 8' },
  Back: { line: 'M15.5 4.5L8 12l7.5 7.5' },
  ChevDown: { line: 'M4.5 8.5L12 16l7.5-7.5' },
  ChevUp: { line: 'M4.5 15.5L12 8l7.5 7.5' },
  ChevRight: { line: 'M8.5 4.5L16 12l-7.5 7.5' },
  LogIn: { line: 'M13.5 3.5h6v17h-6M3 12h12M11 8l4 4-4 4' },
  LogOut: { line: 'M10.5 3.5h-6v17h6M9 12h12M17 8l4 4-4 4' },
  Expanded: { line: 'M4 8h16l-8 9z', solid: 'M4 8h16l-8 9z' },
  QELArrowLink: { line: 'M8.5 4.5L16 12l-7.5 7.5' },
  VOQArrowLink: { line: 'M3 12h18M17 8l4 4-4 4' },
  Checkmark: { line: 'M5 12.5l4.8 4.8L19.5 7' },
  Checkmark2: { line: 'M3 12.5l6 6L21 6' },
  CheckmarkTiny: { solid: disc + tick },
  Close: { line: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  Close2: { line: 'M7.5 7.5l9 9M16.5 7.5l-9 9' },
  ModalClose: { line: 'M4 4l16 16M20 4L4 20' },
  Times: { line: `${ring}M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4` },
  TimesSolid: { solid: disc + cross },
  Plus: { line: 'M12 4.5v15M4.5 12h15' },
  Minimize: { line: 'M4.5 12h15' },
  Contract: { line: 'M20 4l-6 6M14 4.8V10h5.2M4 20l6-6M10 19.2V14H4.8' },
  BorderCircle: { line: ring },
  FilledCircle: { solid: disc },
  Menu: { line: 'M4 6.5h16M4 12h16M4 17.5h16' },
  Search: { line: `${circle(10.5, 10.5, 6.5)}M15.3 15.3L21 21` },
  Download: { line: 'M12 3.5v12M6.8 10.5l5.2 5.2 5.2-5.2M4 20.5h16' },
  Flip: { line: 'M8 20V4M4 8l4-4 4 4M16 4v16M12 16l4 4 4-4' },
  Pencil: { line: 'M4 20l1.2-4.8L16.5 4 20 7.5 8.8 18.8zM13.8 6.7l3.5 3.5' },
  Edit: { line: 'M12 4.5H4.5v15h15V12M9 15l.8-3.2L18 3.5 20.5 6l-8.3 8.2z' },
  Warning: { line: `M12 3.5L2.5 20h19zM12 9.5v5${dot(12, 17.2)}` },
  About: { line: `${ring}M12 11.2v5.3${dot(12, 7.8)}` },
  AboutVOQ: { line: `M12 2.5l9.5 9.5-9.5 9.5L2.5 12zM12 11.2v5${dot(12, 7.8)}` },
  FAQ2: { line: `${ring}M9.3 9.6a2.7 2.7 0 1 1 4.2 2.3c-1 .6-1.5 1.1-1.5 2${dot(12, 16.8)}` },
  Faq: {
    line: `M3.5 4h17v12.5H13L8.5 21v-4.5h-5zM9.7 8.3a2.3 2.3 0 1 1 3.6 1.9c-.9.6-1.3.9-1.3 1.5${dot(12, 13.8)}`,
  },
};
