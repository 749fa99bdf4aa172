/*
 * Shows the layouts of this folder with plain cells as their content. Grids that work with
 * children alone are listed in one table and rendered in a loop, while layouts that need props
 * have examples of their own. Several of them change with the screen's width, so the window has to
 * be resized to see their other forms.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Body2 } from '../typography/Typography';
import { AccentImageLayout } from './AccentImageLayout';
import { CardGrid } from './CardGrid';
import { CompactFormGrid } from './CompactFormGrid';
import { ContentPanel } from './ContentPanel';
import { FormGrid } from './FormGrid';
import { Grid } from './Grid';
import { HeaderBar } from './HeaderBar';
import { NarrowWideGrid } from './NarrowWideGrid';
import { ResponsiveRow } from './ResponsiveRow';
import { ShowAtBreakpoint } from './ShowAtBreakpoint';
import { SplitGrid } from './SplitGrid';
import { TileGrid } from './TileGrid';

const Cell = styled('div')({ background: theme.insetBorderColor, padding: '0.5rem' });

/**
 * One set of elements is shared by the grids, which works because React elements are descriptions
 * that can be rendered in several places.
 */
const cells = ['One', 'Two', 'Three', 'Four'].map(name => <Cell key={name}>{name}</Cell>);

/**
 * The property name becomes both the caption and the React key. A layout added here has to work
 * without props other than children.
 */
const grids = {
  Grid,
  FormGrid,
  CompactFormGrid,
  NarrowWideGrid,
  SplitGrid,
  CardGrid,
  TileGrid,
  ResponsiveRow,
};

export const Grids = () =>
  Object.entries(grids).map(([name, Layout]) => (
    <div key={name}>
      <Body2 margin="1rem 0 0.25rem">{name}</Body2>
      <Layout>{cells}</Layout>
    </div>
  ));

/**
 * The first bar fills the three slots in the app header's look. The second has a centre alone, and
 * `chat` keeps the letter case of the name.
 */
export const Bars = () => (
  <>
    <HeaderBar
      variant="header"
      left={<Icon IconComponent={<Icons.BackArrow />} width={26} height={20} square />}
      center="My itinerary"
      right={<Icon IconComponent={<Icons.Bell />} width={24} height={24} square />}
    />
    <HeaderBar chat center="Rosa Lindqvist" />
  </>
);

/**
 * The same breakpoint is used plainly and inverted, to compare the two.
 */
export const ByScreenWidth = () => (
  <>
    <ShowAtBreakpoint breakpoint="TABLET">From the tablet on</ShowAtBreakpoint>
    <ShowAtBreakpoint breakpoint="TABLET" invert>
      On phones
    </ShowAtBreakpoint>
  </>
);

/**
 * The accent picture is an empty SVG in a data URL, so the example loads nothing over the network.
 */
export const Panels = () => (
  <>
    <ContentPanel>
      <Cell>A panel of content</Cell>
    </ContentPanel>
    <AccentImageLayout accentImage="data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg'/>">
      <Cell>Content beside a picture</Cell>
    </AccentImageLayout>
  </>
);
